// What the dead leave behind: an echo where one fell, ground fouled by a burst corpse, a soul on its way to its master;
// and the slow heart of him who has become a lich.
import { Vector3 } from 'three';
import { FULL_TURN } from '../../../../game/content/shared/numbers';
import { TAPERS, vectors } from '../../draw/shapeBatch';
import { lives, Slots } from '../../pools/slots';
import { PLUME } from '../base/forms';
import { haze } from '../base/paints';
import { places } from '../base/place';
import type { ShowStage } from '../base/showStage';
import { ease } from '../base/timing';
import type { Show } from '../show';

const ECHO = { radius: 1.3, wisps: 9, most: 12 };
const DESECRATION = { seconds: 3, fade: 0.6, wisps: 24 };
const HEARTBEAT_SECONDS = 3;
const SOUL_SECONDS = 0.7;
const SOUL_LIGHT = haze(0x75ded8, 1.3);

const [at, point] = vectors(2);
const wake = vectors(10);
const [part] = places(1);

export function deathEchoes(stage: ShowStage): Show {
  const { ground } = stage;
  let drawn = 0;
  return {
    auras: {
      necromancy_death_echo(_necromancer, { value: x, value3: z = 0 }) {
        if (drawn++ >= ECHO.most) return true;
        const { clock: time, still } = stage;
        const pulse = still ? 1 : 0.86 + 0.14 * Math.sin(3.2 * time);
        stage.onGround(at, x, z);
        ground.brush('band', 0x7436ae, 1.8, 0.55 * pulse, 0.38 / ECHO.radius).drape(at, ECHO.radius);
        ground.brush('echoRunes', 0xd9c4ff, 1.6, 0.9 * pulse).drape(at, ECHO.radius, 0.22 * time);
        stage.solids.put(
          PLUME,
          part
            .at(at)
            .move(0, 0.05, 0)
            .turnY(-0.38 * time)
            .scale(0.38, 2.2, 0.38),
          SOUL_LIGHT,
          0.55 * pulse,
        );
        for (let k = 0; k < ECHO.wisps; k++) {
          const height = 0.2 + ((time * (0.22 + 0.04 * (k % 3)) + 0.19 * k) % 1.25);
          part.at(at).orbit((FULL_TURN * k) / ECHO.wisps + 0.42 * time, 0.42 + 0.18 * (k % 3), height);
          stage.sprite('glowCore', part.point(point), 0xb985ef, 0.26, 0.8 * pulse);
        }
        return true;
      },
    },
    draw() {
      drawn = 0;
    },
  };
}

export function desecration(stage: ShowStage): Show {
  const { ground } = stage;
  const zones = new Slots(6, () => ({ at: new Vector3(), radius: 1, bare: false }));
  return {
    groundCues: {
      // The burst itself is the record's.
      corpse_explosion({ x, z, radius, sourceId = -1 }) {
        if (!radius) return false;
        const bare = stage.director.peekTier(sourceId) === 2;
        stage.onGround(
          Object.assign(zones.take(DESECRATION.seconds, 0, stage.concernsPlayer(sourceId)), { radius, bare }).at,
          x,
          z,
        );
        return false;
      },
    },
    draw(dt) {
      for (const zone of zones.all) {
        if (!lives(zone, dt)) continue;
        const { at: middle, radius } = zone;
        const time = stage.still ? 0 : zone.age;
        const alpha =
          Math.min(1, (zone.life - zone.age) / DESECRATION.fade) *
          (stage.still ? 1 : 0.84 + 0.16 * Math.sin(3.6 * time));
        if (!zone.bare) ground.brush('maw', 0x7a18b0, 1.6, 0.35 * alpha, time, 1.2).drape(middle, radius);
        ground.brush('band', 0xa83dff, 1.6, 0.48 * alpha, 0.76).drape(middle, radius);
        if (zone.bare) continue;
        ground.brush('glyphs', 0xe3a8ff, 1.7, 0.9 * alpha, 0, radius).drape(middle, radius, 0.12 * time);
        for (let k = 0; k < DESECRATION.wisps; k++) {
          const angle = (FULL_TURN * k) / DESECRATION.wisps + 0.31 * (k % 3);
          const out = 0.72 * radius * (0.18 + ((7 * k) % DESECRATION.wisps) / DESECRATION.wisps);
          const x = middle.x + out * Math.cos(angle) + 0.08 * Math.sin(1.7 * time + k);
          const z = middle.z + out * Math.sin(angle) + 0.08 * Math.cos(1.5 * time + k);
          stage.onGround(point, x, z, middle.y).y += 0.16 + ((time * (0.42 + 0.08 * (k % 4)) + 0.17 * k) % 2.4);
          stage.sprite('magicWisp', point, 0xc667ff, 0.4, 0.8 * alpha, k);
        }
      }
    },
    clear: () => zones.clear(),
  };
}

export function lichHeart({ fx, host }: ShowStage): Show {
  let beats = -1;
  let isBeating = false;
  return {
    auras: {
      form_lich({ id, pos }) {
        if (isBeating) host.necromancyAudio?.('lichHeartbeat', pos, id);
        return false;
      },
    },
    draw() {
      const count = Math.floor(fx.time / HEARTBEAT_SECONDS);
      isBeating = count !== beats;
      beats = count;
    },
  };
}

export function soulTravel(stage: ShowStage): Show {
  const souls = new Slots(6, () => ({ from: new Vector3(), targetId: -1 }));
  return {
    groundCues: {
      soulTravel({ x, z, targetId = -1 }) {
        const { from } = Object.assign(souls.take(SOUL_SECONDS), { targetId });
        stage.onGround(from, x, z).y += 1;
        stage.host.necromancyAudio?.('soul', from, targetId);
        return true;
      },
    },
    draw(dt) {
      for (const soul of souls.all) {
        if (!soul.active || !stage.host.anchorOf(soul.targetId, 0.6, at)) soul.active = false;
        else if (lives(soul, dt)) {
          for (let k = 0; k < wake.length; k++) {
            const along = ease(soul.age / soul.life - 0.035 * (wake.length - 1 - k));
            wake[k].lerpVectors(soul.from, at, along).y += 2 * Math.sin(Math.PI * along);
          }
          stage.air.brush('thread', 0x40d8c8, 1.6, 0.8, 0.5).strip(wake, wake.length, 0.45, TAPERS.comet);
          stage.sprite('skull', wake[wake.length - 1], 0x9afff0, 0.7, 1);
        } else {
          stage.fx.glowPulse(soul.targetId, 0x40d8c8, 1.5, true);
          stage.fx.rings.spawn(at, 1.3, 0.35, 0x40d8c8, 1.6, true);
        }
      }
    },
    clear: () => souls.clear(),
  };
}
