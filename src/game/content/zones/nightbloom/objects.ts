import { points } from '../../towns/plan';
import type { GroundObjectKind } from '../assembly';

export const nightbloomGroundObjects: GroundObjectKind[] = [
  {
    itemId: 'gloamfield_nightbloom',
    name: 'Nightbloom Blossom',
    positions: points([-436, 1486], [-448, 1502], [-428, 1508], [-456, 1478]),
  },
  { itemId: 'vigil_star_chart', name: 'Star-Cut Stone', positions: points([-262, 1534], [-282, 1546], [-266, 1548]) },
  {
    itemId: 'barrow_grave_offering',
    name: 'Scattered Grave Offering',
    positions: points([-346, 1662], [-378, 1664], [-352, 1674], [-368, 1668]),
  },
];
