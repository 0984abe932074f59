// Which biomes' skies are seen from a place, and how the sky moves from one pair to the next without a jump.

import { smoothstep } from '../../game/content/shared/numbers';
import { biomeAt } from '../../game/content/terrain/biomes';
import { type BiomeId, biomeList } from '../../game/content/zones/zoneDef';

export interface BiomeBlend {
  from: BiomeId;
  to: BiomeId;
  /** 0 is all `from`. */
  t: number;
}

const PROBES = 12;
const PROBE_REACH = 30; // yards

/** The biome underfoot and one neighbour, by its share of a ring of probes. The order is the same on both sides of a border. */
export function biomeBlendAt(x: number, z: number, out: BiomeBlend = { from: 'vale', to: 'vale', t: 0 }): BiomeBlend {
  const own = biomeAt(x, z);
  let other = own;
  let share = 0;
  for (let probe = 0; probe < PROBES; probe++) {
    const angle = (2 * Math.PI * probe) / PROBES + 0.13;
    const biome = biomeAt(x + Math.sin(angle) * PROBE_REACH, z + Math.cos(angle) * PROBE_REACH);
    if (biome === own || (other !== own && biome !== other)) continue;
    other = biome;
    share += 1 / PROBES;
  }
  const ownFirst = biomeList.indexOf(own) <= biomeList.indexOf(other);
  out.from = ownFirst ? own : other;
  out.to = ownFirst ? other : own;
  out.t = ownFirst ? share : 1 - share;
  return out;
}

export function skyBiomesAt(x: number, z: number): BiomeId[] {
  const { from, to } = biomeBlendAt(x, z);
  return from === to ? [from] : [from, to];
}

const RATE = 0.25; // of the whole way, a second

function drive(blend: BiomeBlend, goal: number, dt: number): boolean {
  const step = RATE * dt;
  blend.t = Math.abs(goal - blend.t) <= step ? goal : blend.t + Math.sign(goal - blend.t) * step;
  return blend.t === goal;
}

/** A pair changes only at an end, where the biome that is swapped has no share in the picture. */
export function stepSkyBiomeBlend(blend: BiomeBlend, target: BiomeBlend, dt: number): void {
  const { from, to } = target;
  if (blend.from === from && blend.to === to) {
    drive(blend, smoothstep(0, 1, target.t), dt);
    return;
  }
  if (blend.from === blend.to) blend.t = 1;
  let end = blend.t < 0.5 ? 0 : 1;
  if (blend.to === from) end = 1;
  else if (blend.from === from) end = 0;
  else if (blend.to === to) end = 1;
  else if (blend.from === to) end = 0;
  if (!drive(blend, end, dt)) return;

  const shown = end === 0 ? blend.from : blend.to;
  const shared = shown === from || shown === to;
  blend.from = shared ? from : shown;
  blend.to = shared ? to : from;
  blend.t = shared && shown !== from ? 1 : 0;
}
