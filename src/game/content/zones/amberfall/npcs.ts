import { keyedById } from '../keyedById';
import type { NpcDef } from '../npcDef';

export const amberfallNpcs = keyedById<NpcDef>({
  reeve_ottoline: {
    name: 'Reeve Ottoline',
    title: 'Reeve of Lanternmere',
    pos: { x: -358, z: 2070 },
    facing: -0.6,
    color: 0xc08848,
    greeting: 'Welcome to Lanternmere, where the harvest never ends and neither does the work.',
    questIds: ['q_af_goldmelt_road', 'q_af_foxes_in_the_lamplight', 'q_af_orchard_call'],
  },
  waywatcher_sorrel: {
    name: 'Waywatcher Sorrel',
    title: 'Watcher of the Goldmelt',
    pos: { x: -351, z: 1846 },
    facing: 2.8,
    color: 0x9a7d5a,
    greeting: 'This is where the snow gives up and the gold begins. I never tire of watching it lose.',
    questIds: ['q_af_goldmelt_road'],
  },
  ferrymaster_caddow: {
    name: 'Ferrymaster Caddow',
    title: 'Keeper of the Lantern Ferries',
    pos: { x: -356, z: 2098 },
    facing: 0.2,
    color: 0x6a7d8a,
    greeting: 'When the fog is down on the Mere, steer by my lanterns and trust nothing else that floats.',
    questIds: ['q_af_lanterns_on_the_water', 'q_af_what_took_the_moorings', 'q_af_the_meredark'],
  },
  orchardist_pomeline: {
    name: 'Orchardist Pomeline',
    title: 'Keeper of the Gilded Rows',
    pos: { x: -428, z: 1996 },
    facing: 1.2,
    color: 0x8a9a4a,
    greeting: 'Tread lightly. These roots were old when the town was a puddle, and they bear a grudge.',
    questIds: ['q_af_orchard_call', 'q_af_sprites_and_spigots', 'q_af_amber_from_the_herd'],
  },
});
