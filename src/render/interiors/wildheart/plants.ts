// What grows in the basin, grass aside.

import type { Object3D } from 'three';
import {
  isWildheartWild,
  wildheartFloor,
  wildheartProps,
  wildheartTrees,
} from '../../../game/content/instances/wildheartField';
import { decorModels } from '../../../game/content/models/decor';
import { dressingModel, loadDressingModels } from '../../dressing/dressingModels';
import { instancePlants } from '../../dressing/plantTemplates';
import { propBatch } from '../../dressing/propAssets';
import type { PropPlacement } from '../../dressing/zoneFeature';
import { drawAt } from '../dressings';

const TREES = ['/models/foliage/twisted_1.glb', '/models/foliage/twisted_2.glb', '/models/foliage/oak_2.glb'];
const GIANT = '/models/nature/great_banyan.glb';
const FERN = '/models/foliage/fern_1.glb';
const SHRUBS = ['palm', 'broadLeaves', 'vineTangle'] as const;
const LEAVES = [0x5c9c48, 0x4f8c44, 0x78ac4c, 0x3f7c40];
const FULL_TURN = 2 * Math.PI;

export const loadFieldPlants = (): Promise<unknown> =>
  loadDressingModels([...TREES, GIANT, FERN, ...SHRUBS.map((key) => decorModels[key].url)]);

const onGround = (x: number, z: number, rot: number, s: number, sunk = 0.1): PropPlacement => ({
  x,
  y: wildheartFloor(x, z) - sunk,
  z,
  rot,
  s,
  tint: LEAVES[Math.floor(drawAt(x, z + 5) * LEAVES.length)],
});

export function buildWildheartTrees(lowGfx: boolean): Object3D[] {
  const standing = (kind: string, size: number, sunk?: number) =>
    wildheartProps
      .filter((prop) => prop.kind === kind)
      .map(({ x, z, rot, scale }) => onGround(x, z, rot, size * scale, sunk));
  const shrubs: Record<(typeof SHRUBS)[number], PropPlacement[]> = { palm: [], broadLeaves: [], vineTangle: [] };
  for (let k = 0; k < (lowGfx ? 130 : 300); k++) {
    const [x, z] = [-70 + drawAt(k, 31) * 140, -16 + drawAt(k, 32) * 254];
    if (!isWildheartWild(x, z, 4.6)) continue;
    const key = drawAt(k, 33) < 0.12 ? 'palm' : drawAt(k, 33) < 0.82 ? 'broadLeaves' : 'vineTangle';
    if (key === 'vineTangle' && Math.abs(x) < 50) continue;
    shrubs[key].push(onGround(x, z, drawAt(k, 34) * FULL_TURN, 0.7 + drawAt(k, 35) * 0.7));
  }
  return [
    ...TREES.flatMap((url, k) => {
      const trees = wildheartTrees.filter(({ variant }) => variant === k);
      return instancePlants(
        url,
        trees.map(({ x, z, rot, scale }) => onGround(x, z, rot, scale)),
        { wind: true },
      );
    }),
    ...instancePlants(GIANT, standing('wildheart_jungle_canopy_tree', 5.6, 0.4), { wind: true }),
    ...instancePlants(FERN, standing('wildheart_giant_fern', 2.6), { wind: true }),
    ...SHRUBS.flatMap((key) =>
      dressingModel(decorModels[key].url) ? propBatch(decorModels[key].url, shrubs[key]) : [],
    ),
  ];
}
