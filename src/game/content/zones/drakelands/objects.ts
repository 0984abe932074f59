import { points } from '../../towns/plan';
import type { GroundObjectKind } from '../assembly';

export const drakelandsGroundObjects: GroundObjectKind[] = [
  {
    itemId: 'scorched_supply_crate',
    name: 'Scorched Supply Crate',
    positions: points([372, 1968], [355, 2013], [348, 2046], [332, 2094]),
  },
  {
    itemId: 'wyrmwatch_warning_banner',
    name: 'Wyrmwatch Warning Banner',
    positions: points([350, 2090], [302, 2180], [450, 2110]),
  },
];
