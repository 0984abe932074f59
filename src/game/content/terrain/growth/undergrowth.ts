// Where bushes, ferns and mushrooms grow between the trees. They stand in groves, and nobody bumps into them.
import { activeWorld, hasCustomTopology } from '../../activeWorld';
import type { Point } from '../../shared/geometry';
import { fractalNoise, hash01 } from '../../shared/noise';
import { smoothstep } from '../../shared/numbers';
import { touchesProp } from '../../towns/propColliders';
import type { UndergrowthKind } from '../../zones/place';
import type { BiomeId, Bounds } from '../../zones/zoneDef';
import { biomeAt, biomeLooks } from '../biomes';
import { slopeAt } from '../height';
import { terrainHeight } from '../lattice';
import { EMBER_BELTS, emberNorth } from '../paint/farGrounds';
import { placeDeciding, placesNear } from '../paint/places';
import { roadsideDistance } from '../roads';
import { crowdsSpot, inDressingExclusion } from '../spots';
import { currentWaterLevel } from '../water';
import { zoneGrowingAt } from './openCountry';

export interface UndergrowthItem extends Point {
  kind: UndergrowthKind;
  /** Its point of the grid, from which all its chances follow. */
  i: number;
  j: number;
}

const KINDS: readonly UndergrowthKind[] = ['bush', 'bushFlowers', 'fern', 'mushroom'];

/** A roll below the first mark is a bush, below the second a flowering one, below the third a fern, else a mushroom. */
const MARKS: Partial<Record<BiomeId, number[]>> = {
  vale: [0.36, 0.46, 0.8],
  // Reeds stand where elsewhere bushes would, and toadstools have places of their own.
  marsh: [0.08, 0.08, 0.75],
  beach: [1, 1, 1],
  desert: [1, 1, 1],
  volcano: [1, 1, 1],
  dusk: [0.16, 0.4, 1],
  fen: [0.08, 0.48, 0.72],
  amber: [0.1, 0.52, 0.86],
  night: [0.08, 0.56, 0.76],
  haunt: [0.24, 0.24, 0.6],
  jungle: [0.16, 0.38, 0.88],
  garden: [0.12, 0.52, 0.82],
  gale: [0.3, 0.62, 0.9],
};
const USUAL_MARKS = [0.62, 0.62, 1];

export function dressingKindFor(biome: BiomeId, roll: number): UndergrowthKind {
  if (biome === 'cave') return roll < 0.5 ? 'mushroom' : 'fern';
  return KINDS[(MARKS[biome] ?? USUAL_MARKS).filter((mark) => roll >= mark).length];
}
const STEP = 3.4; // yards
const DENSITY = 0.65; // in the vale; other biomes by their number of plants

function isOpenGround(x: number, z: number, seed: number, biome: BiomeId, chance: number): boolean {
  const hub = zoneGrowingAt(x, z, chance)?.hub;
  if (!hub || Math.hypot(x - hub.x, z - hub.z) < hub.radius + 4 || roadsideDistance(x, z) < 4) return false;
  if (activeWorld().camps.some(({ center, radius }) => (x - center.x) ** 2 + (z - center.z) ** 2 < (0.6 * radius) ** 2))
    return false;
  if (biome === 'fen' && hash01(Math.floor(x / 16), Math.floor(z / 16), 97) > 0.4) return false;
  const driest = biomeLooks[biome].boggy ? 0.3 : 1.2;
  if (terrainHeight(x, z, seed) < currentWaterLevel() + driest || slopeAt(x, z, seed) > 0.7) return false;
  return (hasCustomTopology() || !inDressingExclusion(x, z)) && !touchesProp(seed, x, z, 1.2);
}

function undergrowthAt(
  x: number,
  z: number,
  seed: number,
  roll: (salt: number) => number,
  dense: boolean,
): UndergrowthKind | null {
  // Asking for the height makes the ground, which far from every place is worth putting off.
  const own = placesNear(x, z).length > 0 && placeDeciding('undergrowth', x, z, terrainHeight(x, z, seed))?.undergrowth;
  if (own) {
    if (roll(41) >= own.density || terrainHeight(x, z, seed) < currentWaterLevel() + 0.3) return null;
    if (roadsideDistance(x, z) < 3 || crowdsSpot(x, z) || touchesProp(seed, x, z, 0.3)) return null;
    return own.kinds[Math.floor(roll(44) * own.kinds.length)] ?? null;
  }
  if (roll(49) > 0.15 + 0.85 * smoothstep(0.5, 0.66, fractalNoise(0.03 * x, 0.03 * z, 88, 2))) return null;
  const biome = biomeAt(x, z);
  const density = (DENSITY * (dense ? 1.15 : 1) * biomeLooks[biome].plants) / biomeLooks.vale.plants;
  const bare =
    biome === 'garden' ||
    biome === 'peaks' ||
    biome === 'frost' ||
    (biome === 'ember' && emberNorth(z) > EMBER_BELTS.dunes);
  if (bare || roll(41) > density || !isOpenGround(x, z, seed, biome, roll(61))) return null;
  return dressingKindFor(biome, roll(44));
}

/** Of the grid points inside a rectangle; its lower edges count as inside. */
export function dressingPlacements(seed: number, area: Bounds, dense: boolean): UndergrowthItem[] {
  const items: UndergrowthItem[] = [];
  for (let i = Math.ceil(area.minX / STEP); i * STEP < area.maxX; i++) {
    for (let j = Math.ceil(area.minZ / STEP); j * STEP < area.maxZ; j++) {
      const roll = (salt: number) => hash01(i, j, salt);
      const [x, z] = [(i + roll(42) - 0.5) * STEP, (j + roll(43) - 0.5) * STEP];
      const kind = undergrowthAt(x, z, seed, roll, dense);
      if (kind) items.push({ kind, x, z, i, j });
    }
  }
  return items;
}
