// The Wildheart Basin: a valley under an open sky, on the very ground that feet stand on.

import { Color, Group } from 'three';
import {
  WILDHEART_TRAILS,
  wildheartFloor,
  wildheartProps,
  wildheartTrailX,
} from '../../../game/content/instances/wildheartField';
import type { BuiltInterior } from '../buildInterior';
import { drawAt, torchStyles } from '../dressings';
import { Fires } from '../fires';
import { KitPlacements } from '../kitPlacements';
import { ensureDungeonKit, loadPack } from '../moulds';
import { buildWildheartFireflies, buildWildheartStreams, buildWildheartWater } from './fieldWater';
import { buildWildheartGrass } from './grass';
import {
  addFieldTorch,
  buildWildheartArenaRing,
  buildWildheartCanopyRidge,
  buildWildheartLandmark,
  buildWildheartRimRibs,
} from './landmarks';
import { buildWildheartTrees, loadFieldPlants } from './plants';
import { buildWildheartSoil, buildWildheartTrail } from './soil';

const LIMESTONE = new Color(0xfff4cc);

/** Where it burns, how high over the ground, and how wide its pool of light is. In pairs, on the way to the priest. */
const TORCHES = [
  // Before the gate's posts, which are as wide as the way between them is high.
  [10, 11.4, 3.2, 0.75],
  [18, 205, 2.1, 0.9],
  [9, 227, 4.2, 1.1],
] as const;

export async function buildWildheartField(lowGfx: boolean): Promise<BuiltInterior> {
  await Promise.all([ensureDungeonKit(), loadPack('wildheart'), loadFieldPlants()]);
  const torch = torchStyles.wildheart;
  const cast = new KitPlacements(new Color(torch.flame), [900, 901], () => 1);
  const fires = new Fires(lowGfx);

  for (const landmark of wildheartProps) buildWildheartLandmark(cast, landmark);
  buildWildheartRimRibs(cast, lowGfx);
  buildWildheartCanopyRidge(cast, lowGfx);
  buildWildheartArenaRing(cast);
  placeOldPaving(cast);
  for (const [x, z, raise, glow] of TORCHES)
    for (const side of [-1, 1]) addFieldTorch(cast, fires, torch, side * x, z, raise, glow);
  // A fire over the shrine, seen from the gate.
  const [top, fireZ] = [wildheartFloor(0, 237) + 17.2 * 1.15, 237 + 4.5 * 1.15];
  fires.flame(0, top, fireZ, 4.5, torch);
  fires.light(0, top + 3, fireZ, torch.light, 200, 26);

  const group = new Group().add(
    cast.build(),
    fires.build(),
    buildWildheartSoil(lowGfx),
    ...WILDHEART_TRAILS.map(buildWildheartTrail),
    buildWildheartWater(),
    buildWildheartStreams(),
    buildWildheartFireflies(lowGfx),
    ...buildWildheartTrees(lowGfx),
    buildWildheartGrass(lowGfx),
  );
  group.name = 'interior:wildheart_basin';
  return { group, lights: fires.sites, hearths: fires.hearths };
}

/** What is left of the way in. */
function placeOldPaving(cast: KitPlacements): void {
  for (let k = 0; k < 60; k++) {
    const z = -14 + 0.95 * k;
    const x = 5 * (drawAt(k, 41) - 0.5) + wildheartTrailX(0, z);
    const kind = drawAt(k, 42) < 0.5 ? 'floor_tile_small_broken_A' : 'floor_tile_small';
    const size = 0.75 + 0.5 * drawAt(k, 44);
    cast.add(kind, x, wildheartFloor(x, z) + 0.03, z, 2 * Math.PI * drawAt(k, 43), size, { tint: LIMESTONE });
  }
}
