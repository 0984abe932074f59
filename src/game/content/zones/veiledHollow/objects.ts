import { points } from '../../towns/plan';
import type { GroundObjectKind } from '../assembly';

export const veiledHollowGroundObjects: GroundObjectKind[] = [
  { itemId: 'hollow_sealstone', name: 'The Hollow Sealstone', positions: points([125, 1085]) },
  { itemId: 'monument_overlook', name: 'Weathered Monument', positions: points([-118, 990]) },
  { itemId: 'monument_court', name: 'Sunken Monument', positions: points([112, 1096]) },
  { itemId: 'monument_north', name: 'Forgotten Monument', positions: points([160, 1228]) },
];
