// A castle as a map shows it.

import { type Castle, type KeepRect, towerRect, wallRects } from './keep';

export interface CastlePlan {
  id: string;
  /** The middle of its curtain walls. */
  cx: number;
  cz: number;
  /** In the order they are drawn. */
  parts: { part: 'court' | 'wall' | 'tower'; rect: { cx: number; cz: number; hw: number; hd: number } }[];
}

export function castlePlanOf({ id, layout, court, walls, towers }: Castle): CastlePlan {
  const partOf =
    (part: CastlePlan['parts'][number]['part']) =>
    ({ x0, x1, z0, z1 }: KeepRect) => ({
      part,
      rect: { cx: (x0 + x1) / 2, cz: (z0 + z1) / 2, hw: (x1 - x0) / 2, hd: (z1 - z0) / 2 },
    });
  return {
    id,
    cx: (layout.wx0 + layout.wx1) / 2,
    cz: (layout.wz0 + layout.wz1) / 2,
    parts: [
      ...(court ? [court] : []).map(partOf('court')),
      ...walls.flatMap(wallRects).map(partOf('wall')),
      ...towers.map(towerRect).map(partOf('tower')),
    ],
  };
}
