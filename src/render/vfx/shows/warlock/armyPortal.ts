// The gate through which the Army of the Dead walks in.
import { ConeGeometry, SphereGeometry, TorusGeometry, Vector3 } from 'three';
import { clamp01, FULL_TURN } from '../../../../game/content/shared/numbers';
import { GROUND_LIFT } from '../../draw/drape';
import { vectors } from '../../draw/shapeBatch';
import { lives, Slots } from '../../pools/slots';
import { clearForm, HOOP, joined } from '../base/forms';
import { bubble, glass, light } from '../base/paints';
import { type Place, places } from '../base/place';
import type { ShowStage } from '../base/showStage';
import type { Show } from '../show';

const ABILITY = 'army_of_the_dead';
const MOST = 3;
const SECONDS = 2.8;
// Yards.
const RADIUS = 1.9;
const MIDDLE = 2.35;
const SEAL = { inner: 1.35, outer: 2.65, squeeze: 0.58, segments: 32 };
/** Its height against its width. */
const OVAL = 1.24;
const RUNES = 18;
const SOULS = 54;
/** The least quality at which each layer is drawn. */
const FROM = { innerRing: 0.1, runes: 0.15, membrane: 0.25, chains: 0.35, shadows: 0.45 };
/** What is left of the quality at each tier. */
const QUALITY_AT_TIER = [1, 0.4, 0];

export const GATE = clearForm(MOST, () => new TorusGeometry(RADIUS, 0.18, 12, 72));
/** A cloak with a hood, of height 1. */
const SHADE = clearForm(3 * MOST, () =>
  joined(
    new ConeGeometry(1, 0.92, 9, 1, true).translate(0, 0.46, 0),
    new SphereGeometry(1, 8, 6).scale(0.42, 0.11, 0.42).translate(0, 0.88, 0),
  ),
);
const RIM = glass(0x6a28b8, 0x9b50e3, 0.9);
const INNER_RIM = light(0xb8f2ec, 1.1);
/** A warrior, a bone mage and a gravewing. */
const SHADOWS = [
  { x: -1.05, radius: 0.46, height: 1.9, paint: bubble(0xa679dd, 1.2, 2) },
  { x: 0, radius: 0.38, height: 2.25, paint: bubble(0x75dcd6, 1.2, 2) },
  { x: 1.05, radius: 0.6, height: 1.75, paint: bubble(0x7e49bd, 1.2, 2) },
];

const [point, outer, inner, link] = vectors(4);
const [root, oval, part] = places(3);

export function necromancyArmyPortalFx(stage: ShowStage): Show {
  const { solids, air, ground, host } = stage;
  const portals = new Slots(MOST, () => ({ at: new Vector3(), facing: 0, share: 1 }));

  function drawFloorSeal(frame: Place, level: number, alpha: number): void {
    if (!ground.brush('thread', 0x7132b5, 2, 0.75 * alpha).grid(2, SEAL.segments, 0.45)) return;
    for (let step = 0; step <= SEAL.segments; step++) {
      const angle = (FULL_TURN * step) / SEAL.segments;
      for (let across = -1; across <= 1; across++) {
        const reach = (SEAL.outer + SEAL.inner + across * (SEAL.outer - SEAL.inner)) / 2;
        const { x, z } = frame.point(point, reach * Math.cos(angle), 0, SEAL.squeeze * reach * Math.sin(angle));
        ground.vertex(x, stage.host.groundAt(x, z, level) + GROUND_LIFT, z, 0, across);
      }
    }
  }

  function drawChains(time: number, alpha: number): void {
    part.within(oval).scale(0.96 + 0.04 * Math.sin(8 * time));
    air.brush('thread', 0xa672d5, 1.7, 0.85 * alpha);
    for (let k = 0; k < 6; k++) {
      const angle = (FULL_TURN * k) / 6 + 0.25;
      part.point(outer, 1.12 * RADIUS * Math.cos(angle), 1.12 * RADIUS * Math.sin(angle), 0.11);
      part.point(inner, 0.25 * RADIUS * Math.cos(angle + 0.7), 0.25 * RADIUS * Math.sin(angle + 0.7), 0.11);
      for (let along = 0; along < 0.9; along += 0.2) {
        point.lerpVectors(outer, inner, along).y -= 0.22 * Math.sin(Math.PI * along);
        link.lerpVectors(outer, inner, along + 0.144).y -= 0.22 * Math.sin(Math.PI * (along + 0.144));
        air.line(point, link, 0.09);
      }
    }
  }

  function drawSouls(count: number, time: number, alpha: number): void {
    for (let k = 0; k < count; k++) {
      const x = 0.92 * ((k % 3) - 1) + 0.18 * Math.sin(5 * time + 1.7 * k);
      root.point(point, x, 0.28 + ((0.31 * k + 1.15 * time) % 3.1), -1.8 + 3.6 * ((k / count + 0.58 * time) % 1));
      stage.sprite('glowCore', point, 0xa870ed, 0.3, 0.88 * alpha);
    }
  }

  return {
    // His gesture; the record's burst would stand in the gate.
    cues: { [ABILITY]: ({ sourceId }) => stage.gesture(sourceId, ABILITY) },
    groundCues: {
      [ABILITY]({ fx, x, z, sourceId = -1 }) {
        if (fx !== 'burst') return false;
        const facing = stage.sim.entities.get(sourceId)?.facing || 0;
        const portal = Object.assign(portals.take(SECONDS, 0, stage.concernsPlayer(sourceId)), {
          facing,
          share: QUALITY_AT_TIER[stage.admit(sourceId, ABILITY)],
        });
        host.lightPulse(
          point.copy(stage.onGround(portal.at, x, z)).setY(portal.at.y + MIDDLE),
          'shadow',
          14,
          SECONDS,
          12,
        );
        stage.sound('impact', ABILITY, portal.at);
        return true;
      },
    },
    draw(dt) {
      for (const portal of portals.all) {
        if (!lives(portal, dt)) continue;
        const { at, facing, age } = portal;
        const quality = Math.min(stage.fx.quality, portal.share);
        const alpha = Math.min(1, age / 0.12, (SECONDS - age) / 0.5);
        const time = stage.still ? 0 : age;
        root.at(at).move(0, 0.05, 0).turnY(facing);
        oval.within(root).move(0, MIDDLE, 0).scale(1, OVAL, 1);
        drawFloorSeal(root, at.y, alpha);
        solids.put(GATE, oval, RIM, 0.8 * alpha);
        if (quality >= FROM.innerRing)
          solids.put(
            HOOP,
            part
              .within(oval)
              .move(0, 0, 0.035)
              .scale(0.82 * RADIUS),
            INNER_RIM,
            0.6 * alpha,
          );
        if (quality >= FROM.membrane) {
          part
            .within(oval)
            .scale(0.82 * RADIUS)
            .scale(0.98 + 0.025 * Math.sin(6.5 * time), 1, 1);
          air.brush('maw', 0x9b50e3, 1.6, 0.86 * alpha, -6 * time, 0.9).card(part);
          drawSouls(Math.max(18, Math.round(SOULS * (0.25 + 0.75 * quality))), time, alpha);
        }
        if (quality >= FROM.runes)
          air.brush('runeTicks', 0xe4ceff, 1.6, 0.9 * alpha, RUNES).card(
            part
              .within(oval)
              .move(0, 0, 0.08)
              .turnZ(0.28 * time)
              .scale(1.2 * RADIUS),
            0.2,
          );
        if (quality >= FROM.chains) drawChains(time, alpha);
        for (let k = 0; k < SHADOWS.length && quality >= FROM.shadows; k++) {
          const { x, radius, height, paint } = SHADOWS[k];
          root.point(point, x, 0, -1.6 + 3.5 * clamp01((time - 0.12 * k) / 1.25));
          stage.onGround(point, point.x, point.z, at.y).y += 0.05 + 0.05 * Math.sin(7 * time + k);
          solids.put(SHADE, part.at(point).scale(radius, height, radius), paint, 0.22 * alpha);
        }
      }
    },
    clear: () => portals.clear(),
  };
}
