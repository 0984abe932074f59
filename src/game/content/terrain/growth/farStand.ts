// What can be seen from miles away on one square of the land: its trees and rocks, and whatever is as tall as a house.

import { activeWorld, hasCustomTopology } from '../../activeWorld';
import { builtinWorld, worldBounds } from '../../builtinWorld';
import { BEACON_STAIR } from '../../models/beaconStair';
import { decorModels } from '../../models/decor';
import { GREAT_TREE_SIZE, greatTreeLook } from '../../models/greatTrees';
import { dyesFor } from '../../models/villageLooks';
import type { Point, Pos } from '../../shared/geometry';
import { eastbrookTownLayout } from '../../towns/eastbrookTownLayout';
import { fenbridgeTownLayout } from '../../towns/fenbridgeTownLayout';
import { hasEastbrook, hasFenbridge } from '../../towns/fixtures';
import { placeGreatTree } from '../../towns/greatTrees';
import { type PlacedDecor, placedDecor } from '../../towns/placedDecor';
import type { Dimensions, TownLayout } from '../../towns/town';
import { type BiomeId, type Bounds, zoneAtOrNear } from '../../zones/zoneDef';
import { biomeAt, lookOf } from '../biomes';
import { floorHeight } from '../height';
import { terrainHeight } from '../lattice';
import { type ScatterItem, scatterInBounds } from './scatter';
import { dressingPlacements, type UndergrowthItem } from './undergrowth';

export interface FarStandParams extends Bounds {
  seed: number;
  dense: boolean;
}

/** One model as it looks in one land, or in its town. */
export interface TallKind {
  id: string;
  url: string;
  /** The model's own, in yards. */
  size: Dimensions;
  /** Of the tallest, in yards. */
  height: number;
  /** Factors on its colours, by the names of its parts. */
  dyes: Record<string, number>;
}

export interface FarBuilding extends Pos {
  rot: number;
  /** Factors on its model. */
  wide: number;
  high: number;
  /** A place in the list of kinds. */
  kind: number;
}

export interface FarStand {
  trees: ScatterItem[];
  bushes: UndergrowthItem[];
  /** Of the ground under each of the trees, and then of the bushes. */
  heights: Float32Array;
  buildings: FarBuilding[];
  /** All that there are in the world: the same in every answer, until its land is edited. */
  kinds: readonly TallKind[];
}

/** Yards. What is lower is lost among the trees. */
const SEEN_FROM_AFAR = 7;

/** The land's own, as castles are: no prop stands for it. */
const oldBeacon: PlacedDecor = {
  key: 'oldBeacon',
  x: BEACON_STAIR.x,
  y: BEACON_STAIR.ground,
  z: BEACON_STAIR.z,
  rot: 0,
  scale: 1,
  drop: 0,
};

interface Rooted extends Point {
  key: string;
}

/** Of the built-in land, whatever map lies in its place. */
function homeBiome({ x, z }: Point): BiomeId {
  const { minX, maxX, minZ, maxZ } = worldBounds;
  const isBeyond = x < minX || x > maxX || z < minZ || z > maxZ;
  return isBeyond ? biomeAt(x, z) : lookOf(zoneAtOrNear(builtinWorld.zones, x, z));
}

/** Pictures are painted of what stands in the built-in land. Where a custom map wants others, a thing keeps its own. */
function paintedBiomes(things: readonly Rooted[]): (thing: Rooted) => BiomeId {
  const painted = new Set(things.map((thing) => `${thing.key}-${homeBiome(thing)}`));
  return (thing) => {
    const here = biomeAt(thing.x, thing.z);
    return painted.has(`${thing.key}-${here}`) ? here : homeBiome(thing);
  };
}

class TallThings {
  readonly kinds: TallKind[] = [];
  readonly buildings: FarBuilding[] = [];

  constructor(
    readonly seed: number,
    readonly world = activeWorld(),
  ) {
    const highOf = ({ scale, stretch }: PlacedDecor) => scale * (stretch?.[1] ?? 1);
    const decor = [...placedDecor(world, seed), ...(hasCustomTopology(world) ? [] : [oldBeacon])].filter(
      (piece) => decorModels[piece.key].size[1] * highOf(piece) >= SEEN_FROM_AFAR,
    );
    const greatTrees = (world.props.greatTrees ?? []).map((tree) => ({ ...tree, key: 'greatTree' }));
    const biomeOf = paintedBiomes([...decor, ...greatTrees]);
    for (const piece of decor) {
      const { key, x, y, z, rot, scale, stretch } = piece;
      const { url, size } = decorModels[key];
      const [width, height, depth] = size;
      const [wider, , deeper] = stretch ?? [1, 1, 1];
      const biome = biomeOf(piece);
      this.add(
        { id: `${key}-${biome}`, url, size: { width, height, depth }, dyes: dyesFor(key, biome) },
        { x, y, z, rot, wide: scale * Math.max(wider, deeper), high: highOf(piece) },
      );
    }
    for (const tree of greatTrees) {
      const placed = placeGreatTree(tree, seed);
      if (!placed) continue;
      const { s, ...stand } = placed;
      const biome = biomeOf(tree);
      const { model: url, leaves: Leaves, bark: Bark } = greatTreeLook(biome);
      const kind = { id: `greatTree-${biome}`, url, size: GREAT_TREE_SIZE, dyes: { Leaves, Bark } };
      this.add(kind, { ...stand, wide: s, high: s });
    }
    if (hasEastbrook(world)) this.addTown(eastbrookTownLayout);
    if (hasFenbridge(world)) this.addTown(fenbridgeTownLayout);
  }

  private addTown({ buildings }: Pick<TownLayout, 'buildings'>): void {
    for (const { assetId: url, position, rotation: rot, nativeDimensions: size } of buildings) {
      const { x, z } = position;
      const name = url.replace(/^.*\/|\.glb$/g, '');
      const id = [name, size.width, size.height, size.depth].join('-');
      const placed = { x, y: floorHeight(x, z, this.seed), z, rot, wide: 1, high: 1 };
      this.add({ id, url, size, dyes: {} }, placed);
    }
  }

  private add(kind: Omit<TallKind, 'height'>, building: Omit<FarBuilding, 'kind'>): void {
    const height = kind.size.height * building.high;
    if (height < SEEN_FROM_AFAR) return;
    let index = this.kinds.findIndex(({ id }) => id === kind.id);
    if (index < 0) index = this.kinds.push({ ...kind, height }) - 1;
    this.kinds[index].height = Math.max(this.kinds[index].height, height);
    this.buildings.push({ ...building, kind: index });
  }
}

let tall: TallThings | undefined;

function tallThings(seed: number): TallThings {
  if (tall?.seed !== seed || tall.world !== activeWorld()) tall = new TallThings(seed);
  return tall;
}

export const tallKinds = (seed: number): readonly TallKind[] => tallThings(seed).kinds;

export function findFarStand({ seed, dense, ...area }: FarStandParams): FarStand {
  const { buildings, kinds } = tallThings(seed);
  const { minX, maxX, minZ, maxZ } = area;
  const trees = scatterInBounds(seed, area);
  const bushes = dressingPlacements(seed, area, dense).filter(({ kind }) => kind.startsWith('bush'));
  return {
    trees,
    bushes,
    heights: Float32Array.from([...trees, ...bushes], ({ x, z }) => terrainHeight(x, z, seed)),
    buildings: buildings.filter(({ x, z }) => x >= minX && x < maxX && z >= minZ && z < maxZ),
    kinds,
  };
}
