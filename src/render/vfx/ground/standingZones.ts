// What stands in an area that stays, so that it is seen from afar and over the grass: wind, dust and smoke. All thin out over
// fighters, like every effect.
import type { Vector3 } from 'three';
import { abilityDefs } from '../../../game/content/abilities/abilityDefs';
import { findEffect } from '../../../game/content/abilities/effect';
import { FULL_TURN, lerp } from '../../../game/content/shared/numbers';
import { sharedUniforms } from '../../assets/air';
import type { AbilityFxLayer } from '../abilityFxLayer';
import type { Cloth } from '../draw/drape';
import { TAPERS, vectors } from '../draw/shapeBatch';
import { decalCells } from '../draw/sharedVfxTextures';
import type { SpellVisual } from '../visuals/spellVisual';

export type ZoneStage = Pick<AbilityFxLayer, 'ground' | 'air' | 'overlay' | 'host' | 'time' | 'reducedMotion'>;
export interface StandingZone {
  cloth: Cloth;
  age: number;
  life: number;
}
type ZoneBody = (stage: ZoneStage, zone: StandingZone, spec: SpellVisual, alpha: number) => void;

/** Yards, for an area of eight; a smaller one has smaller winds. */
const FUNNEL = { height: 8, foot: 0.45, mouth: 2.5, sway: 1.1, rows: 8 };
const FUNNELS = 3;
const HAZE = 8; // puffs in a funnel
const FULL_SIZE = 8;
/** Radians a second: about the area's middle, and about themselves. */
const SPIN = { round: 0.6, self: 8, gusts: 1.3 };
const TORN = 12; // leaves in a funnel
const GRASS = [0x86a83c, 0xc2b25a, 0x5c7a2c];
const DUST = 0xc0a880;
const GUSTS = { count: 6, span: 1.1 };

const PUFFS = 12;
/** Seconds: the ground is shaken with each blow. */
export const QUAKE_EVERY = findEffect(abilityDefs.earthquake.effects, 'groundAoE')?.interval ?? 1;

const BILLOWS = 20;
const SMOKE = { opens: 0.5, thins: 1.6 }; // seconds

/** What doesn't shine by itself is dark at night. */
const daylight = (): number => 1 - 0.72 * sharedUniforms.uNight.value;
const part = (value: number): number => value - Math.floor(value);

/** Yards: half the width of the line. */
const EDGE = 0.24;
/** What stands there tells of the spell, and the ground only how far it reaches. */
function drawEdge({ ground }: ZoneStage, { cloth }: StandingZone, colour: number, alpha: number, yards: number): void {
  cloth.draw(ground.brush('edge', colour, 1.6, alpha, 0, yards / cloth.radius));
}

const [foot, at, toEye] = vectors(3);
const gust = vectors(9);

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
const girth = (share: number, size: number): number => size * lerp(FUNNEL.foot, FUNNEL.mouth, share ** 1.5);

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
  air
    .brush('billow', DUST, light, 0.55 * alpha, 0.15, 0.31 * k)
    .billboard(at.copy(foot).setY(foot.y + 0.35 * size), 1.15 * size, 0);
  // Its body of haze, and the streaks that turn on it.
  for (let puff = 0; puff < HAZE; puff++) {
    const share = (puff + 0.5) / HAZE;
    const seed = 0.31 * k + 0.173 * puff;
    air
      .brush('billow', spec.accent, 0.8 * light, 0.75 * alpha * (1 - 0.5 * share), 0, seed)
      .billboard(bend(at, 0.9 * share, size, clock), 0.35 * size + 1.15 * girth(0.9 * share, size), 0);
  }
  if (air.brush('funnel', spec.accent, 0.35 + 0.75 * light, alpha, light, 0.37 * k).grid(2, FUNNEL.rows, 0))
    for (let row = 0; row <= FUNNEL.rows; row++) {
      const share = row / FUNNEL.rows;
      const { x, y, z } = bend(at, share, size, clock);
      for (let side = -1; side <= 1; side++) {
        const off = side * girth(share, size);
        air.vertex(x + off * toEye.z, y, z - off * toEye.x, side, 2 * share - 1);
      }
    }
  for (let leaf = 0; leaf < TORN; leaf++) {
    const rise = part(0.55 * clock + 0.618 * leaf + 0.3 * k);
    const angle = SPIN.self * clock + 2.4 * leaf;
    const { x, y, z } = bend(at, 0.8 * rise, size, clock);
    const out = 1.25 * girth(0.8 * rise, size) + 0.2;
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
      0.42 + 0.2 * part(0.37 * leaf),
      spec.mote,
      shown,
      1.5 * light,
      angle,
    );
  }
}

const whirlwinds: ZoneBody = (stage, zone, spec, alpha) => {
  const { age } = zone;
  const { x, z, radius } = zone.cloth;
  drawEdge(stage, zone, spec.color, 0.9 * alpha, EDGE);
  const { air, host } = stage;
  const clock = stage.reducedMotion ? 0 : stage.time;
  const size = Math.min(1, Math.sqrt(radius / FULL_SIZE)) * Math.min(1, 0.3 + 1.6 * age);
  for (let k = 0; k < FUNNELS; k++) {
    const angle = (FULL_TURN * k) / FUNNELS + SPIN.round * clock;
    const reach = radius * (0.55 + 0.12 * Math.sin(0.9 * clock + 2 * k));
    foot.set(x + reach * Math.sin(angle), 0, z + reach * Math.cos(angle));
    foot.y = host.groundAt(foot.x, foot.z);
    drawFunnel(stage, spec, k, size, clock, alpha);
  }
  // Gusts that race round the edge.
  const level = host.groundAt(x, z);
  for (let k = 0; k < GUSTS.count; k++) {
    const start = (FULL_TURN * k) / GUSTS.count + SPIN.gusts * clock;
    const reach = radius * (0.78 + 0.17 * part(0.618 * k));
    for (let point = 0; point < gust.length; point++) {
      const angle = start + (GUSTS.span * point) / gust.length;
      gust[point].set(x + reach * Math.sin(angle), level + 0.35 + 0.45 * (k % 3), z + reach * Math.cos(angle));
    }
    air.brush('ribbon', spec.accent, 1, 0.4 * alpha, 0.2, 0.3).strip(gust, gust.length, 0.4, TAPERS.pointed);
  }
};

/** The slabs themselves are solid, and come with the shows of who shakes them. */
const dust: ZoneBody = (stage, zone, spec, alpha) => {
  const { air, ground, host, reducedMotion } = stage;
  const { x, z, radius } = zone.cloth;
  drawEdge(stage, zone, spec.color, 0.9 * alpha, EDGE);
  zone.cloth.draw(ground.brush('decal', spec.color, 1.3, 0.9 * alpha, 0, decalCells.crack));
  const level = host.groundAt(x, z);
  const light = daylight();
  for (let k = 0; k < PUFFS; k++) {
    const wave = reducedMotion ? 0.4 : part(zone.age / QUAKE_EVERY - 0.035 * k);
    const reach = 0.85 * radius * Math.sqrt((k + 0.5) / PUFFS);
    at.set(x + reach * Math.sin(2.4 * k + 1), level + 0.2 + 2.4 * Math.sqrt(wave), z + reach * Math.cos(2.4 * k + 1));
    air
      .brush('billow', DUST, light, 0.9 * alpha * Math.min(1, 9 * wave) * (1 - wave), 0.4 * wave, 0.173 * k)
      .billboard(at, 0.9 + 1.3 * wave);
  }
};

const smoke: ZoneBody = (stage, zone, spec, alpha) => {
  const { air, host, time, reducedMotion } = stage;
  const { age, life } = zone;
  const { x, z, radius } = zone.cloth;
  drawEdge(stage, zone, spec.color, 0.6 * alpha, 0.5 * EDGE);
  const clock = reducedMotion ? 0 : time;
  const opened = 1 - (1 - Math.min(1, age / SMOKE.opens)) ** 3;
  const thinned = Math.max(0, 1 - (life - age) / SMOKE.thins);
  toEye
    .subVectors(host.camera.position, at.set(x, 0, z))
    .setY(0)
    .normalize();
  const level = host.groundAt(x, z);
  const light = daylight();
  for (let k = 0; k < BILLOWS; k++) {
    const angle = 2.4 * k + 0.09 * clock;
    const reach = opened * radius * Math.sqrt((k + 0.6) / BILLOWS);
    const sin = Math.sin(angle);
    const cos = Math.cos(angle);
    // Whoever stands in it is seen over what lies before him.
    const before = Math.max(0, sin * toEye.x + cos * toEye.z) * (reach / radius);
    const size = (0.6 + 0.4 * opened) * (1.5 + 0.7 * part(0.618 * k)) * (1 - 0.45 * before);
    const height = (0.55 + 2.1 * part(0.37 * k) * opened + 0.6 * thinned) * (1 - 0.75 * before);
    at.set(x + reach * sin, level + height, z + reach * cos);
    air
      .brush('billow', spec.color, light, (0.75 - 0.35 * before) * (1 - thinned), 0.5 * thinned, 0.173 * k)
      .billboard(at, size, 1.2 * size);
  }
};

export const ZONE_BODIES: Partial<Record<NonNullable<SpellVisual['zone']>, ZoneBody>> = {
  whirl: whirlwinds,
  heave: dust,
  smoke,
};
