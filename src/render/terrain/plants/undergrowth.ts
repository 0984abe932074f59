// How bushes, ferns and mushrooms look.
import { Color } from 'three';
import { hasCustomTopology } from '../../../game/content/activeWorld';
import { hash01 } from '../../../game/content/shared/noise';
import { biomeAt, biomeLooks } from '../../../game/content/terrain/biomes';
import { dressingPlacements, type UndergrowthItem } from '../../../game/content/terrain/growth/undergrowth';
import { terrainHeight } from '../../../game/content/terrain/lattice';
import { groundColourAt } from '../../../game/content/terrain/paint/palette';
import { placeValue } from '../../../game/content/terrain/paint/places';
import type { UndergrowthKind } from '../../../game/content/zones/place';
import type { BiomeId, Bounds } from '../../../game/content/zones/zoneDef';
import { type BushPlacement, bushRingPlacements } from './gardenPlanting';
import { Plant, type PlantReach } from './plant';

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

const leaves = new Color();
const solid = new Color();

export function growUndergrowth({ kind, x, z, i, j }: UndergrowthItem, ground: number, seed: number): Plant {
  const roll = (salt: number) => hash01(i, j, salt);
  const biome = biomeAt(x, z);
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
  return new Plant(model, reach, x, y, z, size, { turn: roll(46) * 2 * Math.PI, leaves, solid });
}

/** Clipped, and so all but alike. */
function plantBush({ x, z, kind, scale, bloomTint = 0xffffff }: BushPlacement, seed: number): Plant {
  const chance = (salt: number) => hash01(x, z, salt);
  leaves.setHex(biomeLooks.garden.grass).offsetHSL(0.03 * (chance(1) - 0.5), 0, 0.04 * (chance(3) - 0.5));
  solid.setHex(bloomTint);
  const look = { turn: chance(46) * 2 * Math.PI, leaves, solid };
  const size = scale * (0.94 + 0.12 * chance(45));
  return new Plant(SHAPES[kind].model, 'bush', x, terrainHeight(x, z, seed) - 0.08, z, size, look);
}

/** The garden's hedgerows, and the rings round its beds. */
export const plantBushes = (seed: number, area: Bounds): Plant[] =>
  hasCustomTopology() ? [] : bushRingPlacements(seed, area).map((bush) => plantBush(bush, seed));

export function buildDressing(seed: number, area: Bounds, dense: boolean): Plant[] {
  return [
    ...dressingPlacements(seed, area, dense).map((item) =>
      growUndergrowth(item, terrainHeight(item.x, item.z, seed), seed),
    ),
    ...plantBushes(seed, area),
  ];
}
