// The two castles have several floors over each other's edges; by them maps and their titles are told apart.

import type { Interior } from './interiors';

export type Storey = 'undercroft' | 'state' | 'residence' | 'tower' | 'ground' | 'solar';

export function storeyForLift(kind: Interior['kind'], lift: number): Storey | null {
  if (kind === 'dawnhold') return lift < 2 ? 'ground' : 'solar';
  if (kind !== 'lastkeep') return null;
  if (lift < 1.6) return 'undercroft';
  if (lift < 5) return 'state';
  return lift < 7 ? 'residence' : 'tower';
}
