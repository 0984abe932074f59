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
    greeting: 'I take no coin. Come back when somebody has yielded to you.',
    questIds: [],
    dynamic: true,
    warfareVendor: true,
  },
  brother_halven: {
    name: 'Brother Halven',
    title: 'Reliquary Keeper',
    pos: { x: -5, z: -52 },
    facing: 0,
    color: 0xb9a98a,
    greeting: 'The stair has fallen in again, and nobody goes down until I have dug it out. The saints will keep.',
    questIds: [],
  },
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
