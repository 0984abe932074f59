import type { Object3D } from 'three';

/** What a root of the scene belongs to. Each has its row of advice in `perf/diagnosis/advice.ts`. */
export type RenderCategory =
  | 'terrain'
  | 'far'
  | 'water'
  | 'foliage'
  | 'grass'
  | 'props'
  | 'dungeon'
  | 'sky'
  | 'weather'
  | 'vfx'
  | 'ui3d'
  | 'prewarm'
  | `entity:${string}`;

/** Whatever is added to the scene itself goes through here, or its cost is nobody's. */
export function inCategory<Root extends Object3D>(category: RenderCategory, root: Root): Root {
  root.userData.renderCategory = category;
  return root;
}

export function categoryOf(object: Object3D, otherwise = 'unknown'): string {
  const { renderCategory } = object.userData;
  return typeof renderCategory === 'string' ? renderCategory : otherwise;
}
