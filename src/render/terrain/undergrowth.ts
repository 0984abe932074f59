// Bushes, ferns and mushrooms between the trees. They stand in groves, and nobody bumps into them.
import { Color } from 'three';
import { activeWorld, hasCustomTopology, zoneContaining } from '../../game/content/activeWorld';
import { fractalNoise, hash01 } from '../../game/content/shared/noise';
import { smoothstep } from '../../game/content/shared/numbers';
import { biomeAt, biomeLooks } from '../../game/content/terrain/biomes';
import { EMBER_BELTS } from '../../game/content/terrain/farGrounds';
import { slopeAt } from '../../game/content/terrain/height';
import { terrainHeight } from '../../game/content/terrain/lattice';
import { groundColourAt } from '../../game/content/terrain/palette';
import { placeDeciding, placesNear, placeValue } from '../../game/content/terrain/places';
import { roadsideDistance } from '../../game/content/terrain/roads';
import { crowdsSpot, inDressingExclusion } from '../../game/content/terrain/spots';
import { currentWaterLevel } from '../../game/content/terrain/water';
import { touchesProp } from '../../game/content/towns/propColliders';
import type { UndergrowthKind } from '../../game/content/zones/place';
import type { BiomeId, Bounds } from '../../game/content/zones/zoneDef';
import { Plant, type PlantReach } from './plant';

const KINDS: readonly UndergrowthKind[] = ['bush', 'bushFlowers', 'fern', 'mushroom'];

/** A roll below the first mark is a bush, below the second a flowering one, below the third a fern, else a mushroom. */
const MARKS: Partial<Record<BiomeId, number[]>> = {
  vale: [0.36, 0.46, 0.8],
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

const SHAPES: Record<
  UndergrowthKind,
  { model: string; reach: PlantReach; scale: number; span: number; brightness: number }
> = {
  bush: { model: 'bush_1', reach: 'bush', scale: 0.42, span: 0.5, brightness: 1.15 },
  bushFlowers: { model: 'bush_flowers_1', reach: 'bush', scale: 0.42, span: 0.4, brightness: 1.15 },
  fern: { model: 'fern_1', reach: 'small', scale: 0.7, span: 0.5, brightness: 1.5 },
  mushroom: { model: 'mushroom_1', reach: 'small', scale: 0.3, span: 0.3, brightness: 1 },
};
const BLOSSOMS: Partial<Record<BiomeId, number[]>> = {
  amber: [0xffc14a, 0xff8a4a],
  fen: [0xe8d8ff, 0xffffff],
  night: [0x9fb8ff, 0xd8a8ff],
  gale: [0xd9a0d8, 0xffe08a],
  dusk: [0xe0a0c8, 0xb8a0f0],
};
const USUAL_BLOSSOMS = [0xffffff, 0xffb8c4, 0xffe08a];
const STEP = 3.4; // yards
const DENSITY = 0.65; // in the vale; other biomes by their number of plants

const leaves = new Color();
const solid = new Color();

function isOpenGround(x: number, z: number, seed: number, biome: BiomeId): boolean {
  const hub = zoneContaining(x, z)?.hub;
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
    biome === 'garden' || biome === 'peaks' || biome === 'frost' || (biome === 'ember' && z > EMBER_BELTS.dunes);
  if (bare || roll(41) > density || !isOpenGround(x, z, seed, biome)) return null;
  return dressingKindFor(biome, roll(44));
}

/** The plants of the grid points inside a rectangle; its lower edges count as inside. */
export function buildDressing(seed: number, area: Bounds, dense: boolean): Plant[] {
  const plants: Plant[] = [];
  for (let i = Math.ceil(area.minX / STEP); i * STEP < area.maxX; i++) {
    for (let j = Math.ceil(area.minZ / STEP); j * STEP < area.maxZ; j++) {
      const roll = (salt: number) => hash01(i, j, salt);
      const [x, z] = [(i + roll(42) - 0.5) * STEP, (j + roll(43) - 0.5) * STEP];
      const kind = undergrowthAt(x, z, seed, roll, dense);
      if (!kind) continue;

      const biome = biomeAt(x, z);
      const ground = terrainHeight(x, z, seed);
      const { model, reach, scale, span, brightness } = SHAPES[kind];
      const size = scale + span * roll(45);
      groundColourAt(x, z, seed, leaves)
        .lerp(solid.setHex(biomeLooks[biome].grass).offsetHSL(0.04, 0, 0), 0.6)
        .multiplyScalar(brightness * (1 - 0.6 * placeValue('gloom', x, z, ground, 0)));
      leaves.offsetHSL((roll(1) - 0.5) * 0.03, (roll(2) - 0.5) * 0.06, (roll(3) - 0.5) * 0.05);
      const blossoms = BLOSSOMS[biome] ?? USUAL_BLOSSOMS;
      if (kind === 'bushFlowers') solid.setHex(blossoms[Math.floor(roll(48) * blossoms.length)]);
      else solid.setScalar(0.85 + 0.3 * roll(47));
      const y = ground - 0.08 * size;
      plants.push(new Plant(model, reach, x, y, z, size, { turn: roll(46) * 2 * Math.PI, leaves, solid }));
    }
  }
  return plants;
}
