import { points } from '../../towns/plan';
import type { GroundObjectKind } from '../assembly';

export const eastbrookGroundObjects: GroundObjectKind[] = [
  {
    itemId: 'supply_crate',
    name: 'Stolen Supply Crate',
    positions: points([58, -58], [73, -70], [86, -82], [95, -97], [64, -76], [81, -94]),
  },
  { itemId: 'gravecaller_sigil', name: "Gravecaller's Sigil", positions: points([84, 88], [76, 92]) },
  { itemId: 'weathered_ledger_page', name: 'Weathered Ledger Page', positions: points([78, 84], [83, 88], [86, 92]) },
  { itemId: 'morthen_grimoire', name: "Morthen's Grimoire", positions: points([78, 86]) },
];
