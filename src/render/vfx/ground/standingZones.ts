// What stands in an area that stays, so that it is seen from afar and over the grass: wind, dust and smoke. All thin out over
// fighters, like every effect.
import { abilityDefs } from '../../../game/content/abilities/abilityDefs';
import { findEffect } from '../../../game/content/abilities/effect';
import { vectors } from '../draw/shapeBatch';
import { decalCells } from '../draw/sharedVfxTextures';
import type { SpellVisual } from '../visuals/spellVisual';
import { storm, whirl } from './winds';
import { DUST, daylight, drawEdge, EDGE, part, type ZoneBody } from './zoneStage';

const FISSURE = 0x4a2c16;
const PUFFS = 12;
/** Seconds: the ground is shaken with each blow. */
export const QUAKE_EVERY = findEffect(abilityDefs.earthquake.effects, 'groundAoE')?.interval ?? 1;

const BILLOWS = 20;
const SMOKE = { opens: 0.5, thins: 1.6 }; // seconds

/** So many are on their way or stand in the ground; seconds from one's launch to the next one in its place. */
const ARROWS = { count: 64, every: 1.8, flight: 0.4, height: 11, slant: 0.3, length: 1.15, width: 0.1, sunk: 0.2 };

/** Yards. */
const BANNER = { pole: 3.9, width: 0.06, length: 1.7, height: 1.15, columns: 8, waves: 0.16 };
const POLE = 0x8a6238;

const [at, toEye, tail] = vectors(3);

/** The slabs themselves are solid, and come with the shows of who shakes them. */
const dust: ZoneBody = (stage, zone, spec, alpha) => {
  const { air, ground, reducedMotion } = stage;
  const { x, z, radius } = zone.cloth;
  drawEdge(stage, zone, spec.color, 0.9 * alpha);
  zone.cloth.draw(ground.brush('decal', FISSURE, 1, 0.9 * alpha, 0, decalCells.crack));
  const light = daylight();
  for (let k = 0; k < PUFFS; k++) {
    const wave = reducedMotion ? 0.4 : part(zone.age / QUAKE_EVERY - 0.035 * k);
    const reach = 0.85 * radius * Math.sqrt((k + 0.5) / PUFFS);
    at.set(x + reach * Math.sin(2.4 * k + 1), 0, z + reach * Math.cos(2.4 * k + 1));
    at.y = zone.cloth.heightAt(at.x, at.z) + 0.2 + 2.4 * Math.sqrt(wave);
    air
      .brush('billow', DUST, light, 0.9 * alpha * Math.min(1, 9 * wave) * (1 - wave), 0.4 * wave, 0.173 * k)
      .billboard(at, 1.2 + 1.9 * wave);
  }
};

const smoke: ZoneBody = (stage, zone, spec, alpha) => {
  const { air, ground, host, time, reducedMotion } = stage;
  const { age, life } = zone;
  const { x, z, radius } = zone.cloth;
  const clock = reducedMotion ? 0 : time;
  const opened = 1 - (1 - Math.min(1, age / SMOKE.opens)) ** 3;
  const thinned = Math.max(0, 1 - (life - age) / SMOKE.thins);
  toEye
    .subVectors(host.camera.position, at.set(x, 0, z))
    .setY(0)
    .normalize();
  const light = daylight();
  // A bank of it lies over the grass, out of which the billows rise.
  zone.cloth.draw(ground.brush('mist', spec.color, light, alpha * opened * (1 - thinned), 0.03 * clock));
  drawEdge(stage, zone, spec.color, 0.6 * alpha, 0.5 * EDGE);
  // The nearer ones cover the others.
  for (let pass = 0; pass < 2; pass++)
    for (let k = 0; k < BILLOWS; k++) {
      const angle = 2.4 * k + 0.09 * clock;
      const reach = opened * radius * Math.sqrt((k + 0.6) / BILLOWS);
      const sin = Math.sin(angle);
      const cos = Math.cos(angle);
      const nearer = sin * toEye.x + cos * toEye.z;
      if (nearer > 0 !== (pass === 1)) continue;
      // Whoever stands in it is seen over what lies before him.
      const before = Math.max(0, nearer) * (reach / radius);
      const size = (0.6 + 0.4 * opened) * (2 + 0.9 * part(0.618 * k)) * (1 - 0.45 * before);
      const height = (0.7 + 1.9 * part(0.37 * k) * opened + 0.6 * thinned) * (1 - 0.85 * before);
      at.set(x + reach * sin, 0, z + reach * cos);
      at.y = zone.cloth.heightAt(at.x, at.z) + height;
      air
        .brush('billow', spec.color, light, (0.85 - 0.4 * before) * (1 - thinned), 0.5 * thinned, 0.173 * k)
        .billboard(at, size, 1.2 * size);
    }
};

/** They come down aslant, and stay in the ground until others take their place. */
const arrows: ZoneBody = (stage, zone, spec, alpha) => {
  const { air, reducedMotion } = stage;
  const { x, z, radius } = zone.cloth;
  drawEdge(stage, zone, spec.color, 0.9 * alpha);
  const light = daylight();
  for (let k = 0; k < ARROWS.count; k++) {
    const turns = reducedMotion ? 1.9 : zone.age / ARROWS.every + 1 - part(0.618 * k);
    if (turns < 1) continue;
    const dice = part(437.5 * Math.sin(k + 7.3 * Math.floor(turns)));
    const angle = 2.4 * k + 5 * dice;
    const reach = 0.95 * radius * Math.sqrt((k + dice) / ARROWS.count);
    const since = ARROWS.every * part(turns);
    const height = ARROWS.height * Math.max(0, 1 - since / ARROWS.flight) - ARROWS.sunk;
    at.set(x + reach * Math.sin(angle), 0, z + reach * Math.cos(angle));
    at.y = zone.cloth.heightAt(at.x, at.z) + height;
    at.x += ARROWS.slant * height;
    const lean = ARROWS.slant + 0.3 * (dice - 0.5);
    tail.set(at.x + lean * ARROWS.length, at.y + ARROWS.length, at.z + 0.25 * (dice - 0.5));
    const shown = alpha * Math.min(1, 5 * (ARROWS.every - since));
    air.brush('arrow', spec.accent, 1.5 * light, shown).post(at, tail, ARROWS.width);
    if (since > ARROWS.flight) continue;
    // The air that it has cut.
    at.copy(tail);
    tail.x += 2.6 * ARROWS.slant;
    tail.y += 2.6;
    air.brush('pillar', spec.accent, 1.2, 0.7 * shown, 0, 0.3 * k).post(at, tail, ARROWS.width);
  }
};

/** It turns so that its sign is always read. */
const banner: ZoneBody = (stage, zone, spec, alpha) => {
  const { air, host, time, reducedMotion } = stage;
  const { x, z } = zone.cloth;
  drawEdge(stage, zone, spec.color, 0.9 * alpha);
  const light = daylight();
  const clock = reducedMotion ? 0 : 5 * time;
  const planted = 1 - (1 - Math.min(1, 4 * zone.age)) ** 3;
  const top = zone.cloth.heightAt(x, z) + BANNER.pole * planted;
  toEye.setFromMatrixColumn(host.camera.matrixWorld, 0).setY(0).normalize();
  air.brush('vine', POLE, 1.4 * light, alpha).post(at.set(x, top - BANNER.pole, z), tail.set(x, top, z), BANNER.width);
  if (!air.brush('banner', spec.color, 1.3, alpha, light, clock).grid(BANNER.columns, 1, 0)) return;
  for (let row = 0; row <= 1; row++)
    for (let column = 0; column <= BANNER.columns; column++) {
      const along = column / BANNER.columns;
      const wave = BANNER.waves * along * Math.sin(7 * along - clock);
      const out = BANNER.length * along;
      air.vertex(
        x + out * toEye.x,
        top - 0.1 - BANNER.height * (1 - row) + wave - 0.2 * along,
        z + out * toEye.z,
        2 * along - 1,
        2 * row - 1,
      );
    }
};

export const ZONE_BODIES: Partial<Record<NonNullable<SpellVisual['zone']>, ZoneBody>> = {
  storm,
  whirl,
  heave: dust,
  smoke,
  arrows,
  banner,
};
