import { fenbridgeTownLayout as town } from '../../towns/fenbridgeTownLayout';
import { points } from '../../towns/plan';
import type { GroundObjectKind } from '../assembly';
import { mirefenProps } from './props';

export const mirefenGroundObjects: GroundObjectKind[] = [
  { itemId: 'murloc_hut', name: 'Mudfin Hut', positions: points(...mirefenProps.mudHuts) },
  {
    itemId: 'fen_muster_order',
    name: 'Fenbridge Muster Order',
    positions: town.repeated.musterOrders.map(({ position }) => ({ ...position })),
  },
  {
    itemId: 'lost_caravan_goods',
    name: 'Lost Caravan Goods',
    positions: points([1, 192], [-3, 206], [-6, 221], [-8, 237], [-7, 252], [-3, 268], [2, 283]),
  },
  {
    itemId: 'rusted_censer',
    name: 'Rusted Censer',
    positions: points([96, 429], [103, 430], [99, 434], [106, 437], [97, 440], [104, 441]),
  },
  { itemId: 'bastion_ward_stone', name: 'Bastion Ward Stone', positions: points([43, 512], [48, 517]) },
  { itemId: 'unknown_alien_weaponry', name: 'Smoldering Meteor Debris', positions: points([151.8, 294.2]) },
];
