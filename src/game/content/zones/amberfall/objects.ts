import { points } from '../../towns/plan';
import type { GroundObjectKind } from '../assembly';

export const amberfallGroundObjects: GroundObjectKind[] = [
  {
    itemId: 'amberfall_sap_bucket',
    name: 'Sap-Tap Bucket',
    positions: points([-424, 2000], [-438, 1986], [-450, 2014], [-414, 2014]),
  },
  { itemId: 'mere_ferry_lantern', name: 'Ferry Lantern', positions: points([-338, 2102], [-320, 2124], [-300, 2148]) },
];
