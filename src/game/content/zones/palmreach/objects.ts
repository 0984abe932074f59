import { points } from '../../towns/plan';
import type { GroundObjectKind } from '../assembly';

export const palmreachGroundObjects: GroundObjectKind[] = [
  {
    itemId: 'pearlwake_cargo_crate',
    name: 'Pearlwake Cargo Crate',
    positions: points([-352, 866], [-396, 876], [-434, 888]),
  },
  {
    itemId: 'sunken_offering_bowl',
    name: 'Refilled Offering Bowl',
    positions: points([-244, 1036], [-252, 1056], [-266, 1072]),
  },
];
