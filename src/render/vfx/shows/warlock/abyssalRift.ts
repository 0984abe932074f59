// The ground opens into a whirl that drags all toward a tear in the air, and shuts again.
import { Vector3 } from 'three';
import { FULL_TURN } from '../../../../game/content/shared/numbers';
import type { Tier } from '../../admission';
import { TAPERS, vectors } from '../../draw/shapeBatch';
import { lives, Slots } from '../../pools/slots';
import { GEM, HOOP } from '../base/forms';
import { light, matter } from '../base/paints';
import { places } from '../base/place';
import type { ShowStage } from '../base/showStage';
import { ease, hash } from '../base/timing';
import type { Show } from '../show';

const ABILITY = 'abyssal_rift';
/** As long as its victims stand stunned. */
const SECONDS = 2.2;
const TEAR_HEIGHT = 3.6; // yards
const ARMS = 6;
const STONES = 14;
const HORIZON = light(0xb066ff, 1.5);
const RUBBLE = matter(0x2a1a3c, 0x4a14a0, 0.5, 0.5);

const [point] = vectors(1);
const arm = vectors(14);
const [tear, part] = places(2);

export function abyssalRift(stage: ShowStage): Show {
  const { solids, air, ground, fx } = stage;
  const rifts = new Slots(4, () => ({ at: new Vector3(), radius: 1, tier: 0 as Tier }));

  /** From the rim at 0, round and up into the tear at 1. */
  function spiral(out: Vector3, { x, y, z }: Vector3, radius: number, angle: number, along: number): Vector3 {
    const reach = radius * (1 - along) ** 1.5;
    stage.onGround(out, x + reach * Math.cos(angle + 3 * along), z + reach * Math.sin(angle + 3 * along), y);
    return out.setY(out.y + 0.25 + (TEAR_HEIGHT - 0.25) * along ** 3);
  }

  return {
    groundCues: {
      [ABILITY]({ x, z, radius, sourceId = -1 }) {
        if (!radius) return false;
        const { at, tier } = Object.assign(rifts.take(SECONDS, 0, stage.concernsPlayer(sourceId)), {
          radius,
          tier: stage.admit(sourceId, ABILITY),
        });
        stage.onGround(at, x, z);
        if (tier < 2) {
          stage.host.lightPulse(point.copy(at).setY(at.y + 2), 'shadow', 18, 1.6, 14);
          fx.screenFxAt(at, 0.3, 1, true);
          stage.sound('impact', ABILITY, at);
        }
        return stage.gesture(sourceId, ABILITY);
      },
    },
    draw(dt) {
      for (const rift of rifts.all) {
        if (!lives(rift, dt)) continue;
        const { at, radius, age, tier } = rift;
        const time = stage.still ? 0 : age;
        const open = Math.min(ease(age / 0.15), ease((SECONDS - age) / 0.45));
        ground.brush('edge', 0x9c3cff, 1.8, open, 1, 0.08 / radius).drape(at, radius);
        if (tier === 2) continue;
        ground.brush('maw', 0x7420e8, 2, 0.7 * open, 9 * time, 1.6).drape(at, radius);
        tear.at(at).move(0, TEAR_HEIGHT, 0).scale(open);
        air.brush('maw', 0xb066ff, 2, open, 14 * time, 2.5).card(
          part
            .within(tear)
            .face(stage.camera)
            .scale(1.15 * open),
        );
        for (let k = -1; k <= 1; k += 2)
          solids.put(
            HOOP,
            part
              .within(tear)
              .turnY(3 * k * time)
              .turnX(1.571 + 0.35 * k)
              .scale(1.6 + 0.2 * k),
            HORIZON,
            0.7 * open,
          );
        for (let k = 0; k < ARMS; k++) {
          for (let joint = 0; joint < arm.length; joint++)
            spiral(
              arm[joint],
              at,
              radius,
              (FULL_TURN * k) / ARMS + 1.2 * time,
              0.05 + (0.88 * joint) / (arm.length - 1),
            );
          air
            .brush('stream', 0x8a2cff, 1.8, 0.8 * open, stage.still ? 0 : -16, 6)
            .strip(arm, arm.length, 0.34, TAPERS.pointed);
        }
        for (let k = 0; k < STONES && tier === 0; k++) {
          const along = (hash(k) + 0.7 * time) % 1;
          part.at(spiral(point, at, radius, 2.4 * k, along)).turn(k + 5 * time, 3 * time, 0);
          solids.put(GEM, part.scale(open * (0.14 + 0.2 * hash(k + 0.3)) * Math.sin(Math.PI * along)), RUBBLE);
        }
      }
    },
    clear: () => rifts.clear(),
  };
}
