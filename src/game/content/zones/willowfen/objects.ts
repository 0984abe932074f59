import { points } from '../../towns/plan';
import type { GroundObjectKind } from '../assembly';

export const willowfenGroundObjects: GroundObjectKind[] = [
  {
    itemId: 'fenway_mooring_line',
    name: 'Cut Mooring Line',
    positions: points([-348, 344], [-338, 348.5], [-369.5, 334.5], [-384, 350]),
  },
  {
    itemId: 'bridgemere_toll_chest',
    name: 'Sunken Toll-Chest',
    positions: points([-324, 360], [-320, 398], [-326, 428]),
  },
];
