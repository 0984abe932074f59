import { points } from '../../towns/plan';
import type { GroundObjectKind } from '../assembly';

export const frostveilGroundObjects: GroundObjectKind[] = [
  { itemId: 'hearth_ember_cache', name: 'Ember Cache', positions: points([8, 1598], [24, 1613], [38, 1623]) },
  {
    itemId: 'sprung_trap',
    name: 'Sprung Fen Trap',
    positions: points([-99, 1746.5], [-94.5, 1774], [-80, 1770], [-72, 1756]),
  },
];
