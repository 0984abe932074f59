import { reliquaryKeepers } from '../instances/delves/keepers';
import { warfareVendorItems } from '../items/tables/warfareItems';
import { townSpot } from './eastbrook/npcs';
import { keyedById } from './keyedById';
import type { NpcDef } from './npcDef';

/** People who stand in a zone without belonging to its story: the keepers of arenas and delves. */
export const townGuests = keyedById<NpcDef>({
  fury: {
    name: 'FURY',
    title: 'Honor Quartermaster',
    ...townSpot('fury'),
    color: 0xb52a2a,
    greeting: 'I take no coin. Come back when a foe has yielded to you.',
    questIds: [],
    vendorItems: warfareVendorItems,
    warfareVendor: true,
  },
  ...reliquaryKeepers,
});

/** One of her stands at every graveyard. */
export const spiritHealer: NpcDef = {
  id: 'spirit_healer',
  name: 'The Pale Keeper',
  title: 'Warden of the Dead',
  pos: { x: 0, z: 0 },
  facing: Math.PI,
  color: 0xfff4d0,
  greeting: 'Rest now, spirit. I can return you to your body, but the crossing back leaves you weak.',
  questIds: [],
  dynamic: true,
};
