import { points } from '../../towns/plan';
import type { GroundObjectKind } from '../assembly';

export const galecrestGroundObjects: GroundObjectKind[] = [
  {
    itemId: 'shear_storm_lantern',
    name: 'Doused Storm-Lantern',
    positions: points([434, 452], [430, 488], [432, 532], [428, 566]),
  },
  { itemId: 'wreckfield_flotsam_crate', name: 'Flotsam Crate', positions: points([358, 650], [370, 664], [388, 684]) },
];
