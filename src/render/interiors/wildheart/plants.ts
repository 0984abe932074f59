// What grows in the basin, grass aside.

import type { Object3D } from 'three';
import {
  isWildheartWild,
  WILDHEART_POOL_LEVEL,
  wildheartFloor,
  wildheartProps,
  wildheartTrees,
} from '../../../game/content/instances/wildheartField';
import { decorModels } from '../../../game/content/models/decor';
import { dressingModel, loadDressingModels } from '../../dressing/dressingModels';
import { instancePlants } from '../../dressing/plantTemplates';
import { propAssetMeshes } from '../../dressing/propAssets';
import { instancePlacements, type PropPlacement } from '../../dressing/zoneFeature';
import { drawAt } from '../dressings';

/**
 * A tree's variant number is its index in this list, so changing the order changes which model
 * stands at each place.
 */
const TREES = ['/models/foliage/twisted_1.glb', '/models/foliage/twisted_2.glb', '/models/foliage/oak_2.glb'];
const GIANT = '/models/nature/great_banyan.glb';
const FERN = '/models/foliage/fern_1.glb';
const SHRUBS = ['palm', 'broadLeaves', 'vineTangle'] as const;
const LILIES = decorModels.lilyPads.url;
const LEAVES = [0x6cb04c, 0x5ca048, 0x8cbc50, 0x4c9450];
const FULL_TURN = 2 * Math.PI;

/**
 * This has to be finished before buildWildheartTrees runs, since batchOf silently leaves out a
 * kind whose model isn't there yet.
 */
export const loadFieldPlants = (): Promise<unknown> =>
  loadDressingModels([...TREES, GIANT, FERN, LILIES, ...SHRUBS.map((key) => decorModels[key].url)]);

/**
 * The tint is drawn from the position alone, so a plant keeps its leaf colour however many others
 * are placed before it. batchOf replaces this tint with its own.
 */
const onGround = (x: number, z: number, rot: number, s: number, sunk = 0.1): PropPlacement => ({
  x,
  y: wildheartFloor(x, z) - sunk,
  z,
  rot,
  s,
  tint: LEAVES[Math.floor(drawAt(x, z + 5) * LEAVES.length)],
});

/**
 * Only even k come here, so k = 0, 4, 8 stand on the positive side and k = 2, 6, 10 on the
 * negative one.
 */
const flank = (k: number): number => (k % 4 ? -1 : 1) * (56 + drawAt(k, 31) * 22);

/** In the shade of the valley leaves are less bright than on the coast. */
const SHADED = { leaves: 0xe8eecb, lilies: 0xb4bc94 };

/**
 * The placements are copied with one common tint, and each part of the model becomes its own
 * instanced batch. A part that yields no batch adds nothing.
 */
function batchOf(url: string, placements: PropPlacement[], tint: number): Object3D[] {
  if (!dressingModel(url)) return [];
  const shaded = placements.map((place) => ({ ...place, tint }));
  return propAssetMeshes(url, { plain: true }).parts.flatMap(
    ({ geometry, material }) => instancePlacements(geometry, material, shaded, true) ?? [],
  );
}

/** Over its deep places. */
function liliesOnPool(): PropPlacement[] {
  // Sixty places are tried, and a refused one gives an empty array that flat() removes, so the
  // pool holds at most sixty.
  return Array.from({ length: 60 }, (_, k) => {
    const [x, z] = [-16 + 32 * drawAt(k, 51), 66 + 42 * drawAt(k, 52)];
    const isDeep = wildheartFloor(x, z) < WILDHEART_POOL_LEVEL - 0.35;
    // Rounding to cells of six yards makes neighbours share one draw, so lilies come in clumps.
    // Points (7, 79) and (8, 79) both ask drawAt(1, 13), and are kept or refused together.
    return isDeep && drawAt(Math.round(x / 6), Math.round(z / 6)) < 0.5
      ? { x, y: WILDHEART_POOL_LEVEL + 0.02, z, rot: drawAt(k, 53) * FULL_TURN, s: 0.7 + 0.5 * drawAt(k, 54) }
      : [];
  }).flat();
}

export function buildWildheartTrees(lowGfx: boolean): Object3D[] {
  const standing = (kind: string, size: number, sunk?: number) =>
    wildheartProps
      .filter((prop) => prop.kind === kind)
      .map(({ x, z, rot, scale }) => onGround(x, z, rot, size * scale, sunk));
  const shrubs: Record<(typeof SHRUBS)[number], PropPlacement[]> = { palm: [], broadLeaves: [], vineTangle: [] };
  // The draws depend on k alone, so the cheap graphics show the first 260 candidates of the same
  // sequence, not another arrangement.
  for (let k = 0; k < (lowGfx ? 260 : 620); k++) {
    // Every other one along the sides, where nobody fights.
    const [x, z] = [k % 2 ? -72 + drawAt(k, 31) * 144 : flank(k), -16 + drawAt(k, 32) * 254];
    if (!isWildheartWild(x, z, 4.6)) continue;
    // Both comparisons rely on the same draw: below 0.12 is a palm, from there to 0.82 broad
    // leaves, and the rest are vines.
    const key = drawAt(k, 33) < 0.12 ? 'palm' : drawAt(k, 33) < 0.82 ? 'broadLeaves' : 'vineTangle';
    // Vines in the middle of the valley are dropped, not exchanged for another shrub, so it is a
    // little barer there.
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
    ...SHRUBS.flatMap((key) => batchOf(decorModels[key].url, shrubs[key], SHADED.leaves)),
    ...batchOf(LILIES, liliesOnPool(), SHADED.lilies),
  ];
}
