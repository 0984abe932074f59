// By what an interior is dressed and lit. A dungeon's follows from the dungeon; a room that is furnished at run time
// names its own.

import type { Interior } from './interiors';
import type { RiftFloor } from './rifts/riftFloor';

export type InteriorVariant =
  | 'crypt'
  | 'bastion'
  | 'temple'
  | 'sanctum'
  | 'nythraxis'
  | 'wildheart'
  | 'lastkeep'
  | 'dawnhold'
  | 'arena'
  | 'arena_drowned'
  | 'battleground'
  | 'devu_maze'
  | 'delve_ossuary'
  | 'delve_bell'
  | 'delve_hall'
  | 'delve_finale'
  | 'delve_marsh'
  | 'delve_marsh_apse';

/** 24-bit colours: the body of a flame, its tips, and the light that it throws. */
export interface TorchStyle {
  flame: number;
  emissive: number;
  light: number;
  /** Under water nothing burns. */
  isPearl?: true;
}

export type MarshPropKind =
  | 'reed_cluster'
  | 'plank_bridge'
  | 'shrine_fragment'
  | 'corpse_candle'
  | 'bell_fragment'
  | 'broken_bell_frame'
  | 'dead_tree'
  | 'sluice_post'
  | 'root_wall'
  | 'bone_pile';

/** What a room may have beyond its walls and furniture, and where it departs from its variant. */
export interface InteriorOptions {
  variant?: InteriorVariant;
  torch?: TorchStyle;
  wallTint?: number;
  floorTint?: number;
  /** A rift's floor, which is built by rules of its own. */
  riftFloor?: RiftFloor;
}

const BY_KEY: Record<string, InteriorVariant> = { sunken_bastion: 'bastion' };
const BY_KIND: Partial<Record<Interior['kind'], InteriorVariant>> = {
  sanctum: 'sanctum',
  temple: 'temple',
  nythraxis: 'nythraxis',
  wildheart: 'wildheart',
  lastkeep: 'lastkeep',
  dawnhold: 'dawnhold',
  arena: 'arena',
  battleground: 'battleground',
  devuMaze: 'devu_maze',
  delve: 'delve_ossuary',
};

export function variantFor({ key, kind, dress }: Pick<Interior, 'key' | 'kind' | 'dress'>): InteriorVariant {
  return dress?.variant ?? BY_KEY[key] ?? BY_KIND[kind] ?? 'crypt';
}

/** The Last Keep's lowest floor, which has walls, ceilings and a light of its own. */
export const isGaol = (variant: InteriorVariant, height: number): boolean => variant === 'lastkeep' && height < 1.6;
