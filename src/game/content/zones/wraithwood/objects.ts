import { points } from '../../towns/plan';
import type { GroundObjectKind } from '../assembly';

export const wraithwoodGroundObjects: GroundObjectKind[] = [
  {
    itemId: 'gallowmere_grave_candle',
    name: 'Grave-Candle',
    positions: points([370, 1384], [324, 1452], [394, 1466], [340, 1498]),
  },
  { itemId: 'silkbound_remains', name: 'Silkbound Remains', positions: points([432, 1516], [446, 1536], [438, 1544]) },
];
