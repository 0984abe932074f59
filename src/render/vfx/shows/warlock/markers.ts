// What only the warlock himself sees on his victims: how long his flame still burns, and whom his eye is on.
import { Vector3 } from 'three';
import { clamp, FULL_TURN } from '../../../../game/content/shared/numbers';
import { auraOfKind, hasAuraKind } from '../../../../game/sim/auras/find';
import type { Aura } from '../../../../game/sim/world/aura';
import type { Entity } from '../../../../game/sim/world/entity';
import { vectors } from '../../draw/shapeBatch';
import { GEM, HOOP } from '../base/forms';
import { light, matter } from '../base/paints';
import { EVEN } from '../base/pictureBatch';
import { places } from '../base/place';
import type { ShowStage } from '../base/showStage';
import type { Show } from '../show';

const MOST_STAGES = 5;
/** Yards over the crown of the head: above the name. */
const EYE = { lift: 1.35, bob: 0.06 };
const THREAD_COLOURS = [0xb65dff, 0x79eed6, 0xe6d1ff];
const HALO = light(0x59f044, 1.2);
const SHARDS = [matter(0x7aff42, 0x59f044, 0.8, 1), matter(0xffa53a, 0xff7a12, 0.8, 1)];

const point = new Vector3();
const thread = vectors(29);
const [middle, part] = places(2);

/** One for each pulse that is left. The last falls at its end, so what remains tells them, also on a realm. */
export function burningPactStages({ remaining, tickInterval = 3 }: Aura): number {
  return clamp(Math.ceil(remaining / tickInterval - 1e-6), 0, MOST_STAGES);
}

export function burningPactMarkers(stage: ShowStage): Show {
  const { solids } = stage;
  return {
    auras: {
      immolate({ id }, aura) {
        if (aura.sourceId !== stage.sim.playerId || !stage.host.anchorOf(id, 0.48, point)) return false;
        const { clock: time, still } = stage;
        const phase = still ? 0 : 0.37 * (id % 11);
        const pulse = still ? 1 : 0.9 + 0.1 * Math.sin(4.2 * (time + phase));
        // It must go round a great body too.
        middle.at(point).scale(Math.max(1.15, 0.5 * stage.host.heightOf(id)));
        part
          .within(middle)
          .turnY(0.35 * time + phase)
          .turnX(Math.PI / 2 + 0.08 * Math.sin(0.8 * time + phase));
        solids.put(HOOP, part.scale(0.72), HALO, 0.4 * pulse);
        for (let k = 0, stages = burningPactStages(aura); k < stages; k++) {
          const angle = (FULL_TURN * k) / MOST_STAGES + 0.7 * time + phase;
          part.within(middle).orbit(angle, 0.7 + 0.08 * (k % 2), 0.08 + 0.12 * Math.sin(2 * angle + k));
          part.turn(still ? 0.5 : 1.2 * time + k, still ? k : 0.8 * k - 1.5 * time, 0.35);
          solids.put(GEM, part.scale(0.14 * pulse), SHARDS[k % 2]);
        }
        return true;
      },
    },
  };
}

export function fateThreadMarkers(stage: ShowStage): Show {
  const { air, sim, host } = stage;

  function drawThreads({ stacks = 1, remaining, duration }: Aura, phase: number, pulse: number): void {
    const alpha = (0.58 + 0.12 * stacks) * clamp(remaining / duration, 0.25, 1) * pulse;
    for (let k = 0; k < Math.min(stacks, THREAD_COLOURS.length); k++) {
      const turn = stage.still ? 0 : stage.clock * (k === 1 ? -0.48 : 0.55) + phase + 1.9 * k;
      for (let joint = 0; joint < thread.length; joint++) {
        const along = joint / (thread.length - 1);
        const radius = 0.12 + Math.sin(Math.PI * along) * (0.43 + 0.08 * k);
        part
          .within(middle)
          .orbit(FULL_TURN * (2 * along + k / 3) - turn, radius, 0.77 - 1.42 * along)
          .point(thread[joint]);
      }
      air.brush('thread', THREAD_COLOURS[k], 1.5, alpha, 0).strip(thread, thread.length, 0.055, EVEN, 0);
    }
  }

  function drawEye({ id }: Entity, { kind, sourceId }: Aura): boolean {
    if (sourceId !== sim.playerId || !host.anchorOf(id, 1, point)) return false;
    const primary = kind === 'affliction_eye';
    const possessed = primary && hasAuraKind(sim.player, 'affliction_possession');
    const phase = 0.65 * (id % 9);
    const time = stage.still ? 0 : stage.clock + phase;
    const pulse = 1 + 0.055 * Math.sin(3 * Math.PI * time);
    middle.at(point);
    part
      .at(point)
      .move(0, EYE.lift + EYE.bob * Math.sin(FULL_TURN * time), 0)
      .face(stage.camera);
    part.scale(0.55 * pulse * (possessed ? 1.35 : primary ? 1 : 0.82));
    air
      .brush('evilEye', possessed ? 0xbaffcf : 0xffffff, possessed ? 2.2 : 1.6, primary ? 1 : 0.72, Number(possessed))
      .card(part);
    if (possessed) air.brush('lashes', 0x79ff9c, 1.6, 0.9, 14, 0.62).card(part.scale(1.45, 0.95, 1));
    const threads = primary ? auraOfKind(sim.player, 'affliction_fate_threads') : undefined;
    if (threads) drawThreads(threads, phase, pulse);
    return true;
  }

  return { auras: { affliction_eye: drawEye, affliction_eye_secondary: drawEye } };
}
