// The Wildheart Basin: a valley under an open sky, on the very ground that feet stand on.

import { Color, Group, Vector3 } from 'three';
import { dungeonDefs } from '../../../game/content/instances/dungeonDefs';
import { WILDHEART_TRAILS, wildheartFloor, wildheartProps } from '../../../game/content/instances/wildheartField';
import { inCategory } from '../../measuring/renderCategory';
import type { BuiltInterior } from '../buildInterior';
import { torchStyles } from '../dressings';
import { Fires } from '../fires';
import { KitPlacements } from '../kitPlacements';
import { ensureDungeonKit, loadPack } from '../moulds';
import { buildWildheartFireflies, buildWildheartStreams, buildWildheartWater } from './fieldWater';
import { buildWildheartGrass } from './grass';
import {
  addFieldTorch,
  buildWildheartArenaRing,
  buildWildheartCanopyRidge,
  buildWildheartHead,
  buildWildheartLandmark,
  buildWildheartRimRibs,
} from './landmarks';
import { buildWildheartTrees, loadFieldPlants } from './plants';
import { buildWildheartSoil, buildWildheartTrail, followCarpet } from './soil';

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
  buildWildheartHead(cast, fires);
  for (const [x, z, raise, glow] of TORCHES)
    for (const side of [-1, 1]) addFieldTorch(cast, fires, torch, side * x, z, raise, glow);
  // A fire over the shrine, seen from the gate.
  const [top, fireZ] = [wildheartFloor(0, 237) + 17.2 * 1.15, 237 + 4.5 * 1.15];
  fires.flame(0, top, fireZ, 4.5, torch);
  fires.light(0, top + 3, fireZ, torch.light, 200, 26);

  const group = new Group();
  const soil = buildWildheartSoil(lowGfx);
  const { x, z: nearZ } = dungeonDefs.wildheart_basin.entry;
  const grass = await buildWildheartGrass(soil, group.position, new Vector3(x, 0, nearZ));
  // It holds more than hangs in the scene.
  group.addEventListener('removed', () => grass.dispose());
  group.add(
    cast.build(),
    fires.build(),
    soil.mesh,
    ...WILDHEART_TRAILS.map(buildWildheartTrail),
    buildWildheartWater(),
    buildWildheartStreams(),
    buildWildheartFireflies(lowGfx),
    ...buildWildheartTrees(lowGfx),
    inCategory('grass', grass.group),
  );
  group.name = 'interior:wildheart_basin';
  return {
    group,
    lights: fires.sites,
    hearths: fires.hearths,
    update(_time, _dt, frame) {
      followCarpet(group.position);
      grass.update(frame);
    },
  };
}
