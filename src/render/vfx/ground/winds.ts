// Winds that stay for a while: a storm with its cloud and its funnels, and the whirl that a spell stirs over the ground.
import type { Vector3 } from 'three';
import { FULL_TURN, lerp } from '../../../game/content/shared/numbers';
import type { Cloth } from '../draw/drape';
import { TAPERS, vectors } from '../draw/shapeBatch';
import type { SpellVisual } from '../visuals/spellVisual';
import { DUST, daylight, drawEdge, part, type StandingZone, type ZoneBody, type ZoneStage } from './zoneStage';

/** Yards, for an area of eight; a smaller one has smaller winds. */
const FUNNEL = { height: 8, foot: 0.4, mouth: 2.6, sway: 1, rows: 10 };
/** Their shares of that width: none is like the others. */
const FUNNELS = [1, 0.72, 0.55];
const FULL_SIZE = 8;
/** Radians a second: about the area's middle, and about themselves. */
const SPIN = { round: 0.6, self: 8, gusts: 1.9 };
const SKIRT = 3; // puffs of dust about a funnel's foot
const TORN = 12; // leaves in a funnel
const GRASS = [0x86a83c, 0xc2b25a, 0x5c7a2c];
/** Yards. */
const CLOUD = { puffs: 14, height: 7.4, size: 2.7 };
const THUNDER = 0x8796a4;
/** Seconds from one bolt to the next, and for which it is seen. */
const LIGHTNING = { every: 0.9, seen: 0.16, colour: 0x9fc8ff, jag: 0.6, width: 0.5 };
/** Bands of wind about the area: yards high, radians long. */
const GUSTS = { count: 5, height: 1.5, span: 1.9, cells: 15 };
const CARRIED = 26; // motes in a whirl

const [foot, at, toEye] = vectors(3);
const fork = vectors(11);

/** The middle of a funnel at a share of its height: it bends like a rope. */
function bend(out: Vector3, share: number, size: number, clock: number): Vector3 {
  const sway = FUNNEL.sway * size * share;
  const angle = 1.9 * clock + 2.4 * share + foot.x;
  return out.set(
    foot.x + sway * Math.sin(angle),
    foot.y + FUNNEL.height * size * share,
    foot.z + sway * Math.cos(angle),
  );
}

/** Yards, for the widest funnel. */
const girth = (share: number): number => lerp(FUNNEL.foot, FUNNEL.mouth, share ** 1.6);

function drawFunnel(
  { air, overlay, host }: ZoneStage,
  spec: SpellVisual,
  k: number,
  size: number,
  clock: number,
  alpha: number,
): void {
  toEye.subVectors(host.camera.position, foot).setY(0).normalize();
  const light = daylight();
  const width = size * FUNNELS[k];
  if (air.brush('funnel', spec.accent, 0.22 + 0.6 * light, alpha, light, 0.37 * k).grid(2, FUNNEL.rows, 0))
    for (let row = 0; row <= FUNNEL.rows; row++) {
      const share = row / FUNNEL.rows;
      const { x, y, z } = bend(at, share, size, clock);
      for (let side = -1; side <= 1; side++) {
        const off = 1.25 * side * width * girth(share);
        air.vertex(x + off * toEye.z, y, z - off * toEye.x, side, 2 * share - 1);
      }
    }
  for (let puff = 0; puff < SKIRT; puff++) {
    const angle = 0.5 * SPIN.self * clock + (FULL_TURN * puff) / SKIRT;
    const out = 0.7 * width;
    at.set(foot.x + out * Math.sin(angle), foot.y + 0.3 * size, foot.z + out * Math.cos(angle));
    air.brush('billow', DUST, light, 0.7 * alpha, 0.15, 0.31 * k + 0.17 * puff).billboard(at, out + 0.25, 0);
  }
  for (let leaf = 0; leaf < TORN; leaf++) {
    const rise = part(0.55 * clock + 0.271 * leaf + 0.3 * k);
    const angle = SPIN.self * clock + 2.4 * leaf;
    const { x, y, z } = bend(at, 0.8 * rise, size, clock);
    const out = 1.25 * width * girth(0.8 * rise) + 0.2;
    const sin = Math.sin(angle);
    const cos = Math.cos(angle);
    const hidden = sin * toEye.x + cos * toEye.z < -0.2 ? 0.45 : 1;
    const colour = spec.mote === 'leaf' ? GRASS[leaf % GRASS.length] : spec.accent;
    const shown = alpha * hidden * Math.min(1, 8 * rise, 4 * (1 - rise));
    overlay.push(
      x + out * sin,
      y,
      z + out * cos,
      colour,
      0.3 + 0.2 * part(0.37 * leaf),
      spec.mote,
      shown,
      1.5 * light,
      angle,
    );
  }
}

/** Answers how bright the cloud is lit. */
function drawLightning({ air, reducedMotion }: ZoneStage, { cloth, age }: StandingZone, alpha: number): number {
  const strikes = age / LIGHTNING.every;
  const since = LIGHTNING.every * part(strikes);
  if (reducedMotion || strikes < 1 || since > LIGHTNING.seen) return 0;
  const which = Math.floor(strikes) + part(cloth.x);
  const angle = 2.4 * which;
  const reach = cloth.radius * (0.2 + 0.6 * part(0.618 * which));
  const [x, z] = [cloth.x + reach * Math.sin(angle), cloth.z + reach * Math.cos(angle)];
  const level = cloth.heightAt(x, z);
  for (let k = 0; k < fork.length; k++) {
    const up = k / (fork.length - 1);
    const off = k === 0 ? 0 : LIGHTNING.jag;
    const crook = FULL_TURN * part(437.5 * Math.sin(which + k));
    fork[k].set(x + off * Math.sin(crook) + up, level + CLOUD.height * up, z + off * Math.cos(crook));
  }
  const fades = 1 - since / LIGHTNING.seen;
  air
    .brush('ribbon', LIGHTNING.colour, 1.8, alpha * fades, 1.6, 0.35)
    .strip(fork, fork.length, LIGHTNING.width, TAPERS.even, 0);
  return fades;
}

/** Bands of wind that race round an area. */
export function drawGusts({ air, reducedMotion, time }: ZoneStage, cloth: Cloth, colour: number, alpha: number): void {
  const clock = reducedMotion ? 0 : time;
  const { x, z, radius } = cloth;
  for (let k = 0; k < GUSTS.count; k++) {
    const start = (FULL_TURN * k) / GUSTS.count + (SPIN.gusts + 0.2 * (k % 2)) * clock;
    const reach = radius * (0.72 + 0.25 * part(0.618 * k));
    if (!air.brush('gale', colour, 0.25 + 0.75 * daylight(), alpha, 0, 0.29 * k).grid(GUSTS.cells, 1, 0)) return;
    for (let row = 0; row <= 1; row++)
      for (let cell = 0; cell <= GUSTS.cells; cell++) {
        const along = (2 * cell) / GUSTS.cells - 1;
        const angle = start + 0.5 * GUSTS.span * along;
        const [atX, atZ] = [x + reach * Math.sin(angle), z + reach * Math.cos(angle)];
        const y = cloth.heightAt(atX, atZ) + 0.2 + 0.5 * (k % 3) + GUSTS.height * row;
        air.vertex(atX, y, atZ, along, 2 * row - 1);
      }
  }
}

/** Yards become fewer over a smaller area. */
const scaleOver = ({ radius }: Cloth): number => Math.min(1, Math.sqrt(radius / FULL_SIZE));

/** It hangs over an area, and turns with what falls from it. `gathered` grows from 0 to 1. */
export function drawCloud(
  { air, reducedMotion, time }: ZoneStage,
  cloth: Cloth,
  colour: number,
  brightness: number,
  alpha: number,
  gathered: number,
): void {
  const clock = reducedMotion ? 0 : time;
  const { x, z, radius, level } = cloth;
  const scale = scaleOver(cloth);
  for (let k = 0; k < CLOUD.puffs; k++) {
    const angle = 2.4 * k + 0.5 * SPIN.round * clock;
    const reach = 0.85 * radius * Math.sqrt((k + 0.5) / CLOUD.puffs);
    at.set(x + reach * Math.sin(angle), level + scale * (CLOUD.height + part(0.37 * k)), z + reach * Math.cos(angle));
    air
      .brush('billow', colour, brightness, alpha, 0.05, 0.173 * k)
      .billboard(at, scale * gathered * CLOUD.size * (0.8 + 0.4 * part(0.618 * k)), 0);
  }
}

export const storm: ZoneBody = (stage, zone, spec, alpha) => {
  const { x, z, radius } = zone.cloth;
  drawEdge(stage, zone, spec.color, 0.9 * alpha);
  const clock = stage.reducedMotion ? 0 : stage.time;
  const size = scaleOver(zone.cloth);
  const gathered = Math.min(1, 0.3 + 1.4 * zone.age);
  const flash = drawLightning(stage, zone, alpha);
  drawCloud(stage, zone.cloth, THUNDER, 0.75 * daylight() + 0.8 * flash, 0.8 * alpha, gathered);
  const { x: eyeX, z: eyeZ } = stage.host.camera.position;
  // The nearer ones cover the others.
  for (let pass = 0; pass < 2; pass++)
    for (let k = 0; k < FUNNELS.length; k++) {
      const angle = (FULL_TURN * k) / FUNNELS.length + SPIN.round * clock;
      const reach = radius * (0.58 + 0.12 * Math.sin(0.9 * clock + 2 * k));
      foot.set(x + reach * Math.sin(angle), 0, z + reach * Math.cos(angle));
      const isNear = (foot.x - x) * (eyeX - x) + (foot.z - z) * (eyeZ - z) > 0;
      if (isNear !== (pass === 1)) continue;
      foot.y = zone.cloth.heightAt(foot.x, foot.z);
      drawFunnel(stage, spec, k, size, clock, alpha * gathered ** 2);
    }
  drawGusts(stage, zone.cloth, spec.accent, 0.7 * alpha);
};

/** The ground turns, and what the spell scatters is carried round over it. */
export const whirl: ZoneBody = (stage, zone, spec, alpha) => {
  const { ground, overlay } = stage;
  const { x, z, radius } = zone.cloth;
  const clock = stage.reducedMotion ? 0 : stage.time;
  zone.cloth.draw(ground.brush('vortex', spec.color, 1.6, 0.8 * alpha));
  drawEdge(stage, zone, spec.color, 0.9 * alpha);
  drawGusts(stage, zone.cloth, spec.accent, 0.7 * alpha);
  for (let k = 0; k < CARRIED; k++) {
    const along = part(0.271 * k + 0.16 * clock);
    const angle = 2.4 * k + SPIN.gusts * clock + 4 * along;
    const reach = radius * (0.95 - 0.75 * along);
    const [atX, atZ] = [x + reach * Math.sin(angle), z + reach * Math.cos(angle)];
    overlay.push(
      atX,
      zone.cloth.heightAt(atX, atZ) + 0.4 + 2.2 * along * part(0.37 * k),
      atZ,
      k % 2 ? spec.accent : spec.color,
      0.45 + 0.25 * part(0.73 * k),
      spec.mote,
      alpha * Math.min(1, 6 * along, 4 * (1 - along)),
      1.6,
    );
  }
};
