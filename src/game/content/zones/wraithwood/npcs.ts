import { keyedById } from '../keyedById';
import type { NpcDef } from '../npcDef';

export const wraithwoodNpcs = keyedById<NpcDef>({
  lampman_cobb: {
    name: 'Lampman Cobb',
    title: 'Keeper of the Crowgate Lanterns',
    pos: { x: 387, z: 1283 },
    facing: 2.9,
    color: 0xc9a86a,
    greeting: "Nine lanterns I lit tonight. If you count ten, don't walk toward the tenth.",
    questIds: ['q_ww_bells_of_gallowmere'],
  },
  sexton_marrow: {
    name: 'Sexton Marrow',
    title: 'Sexton of Gallowmere',
    pos: { x: 363, z: 1436 },
    facing: -2,
    color: 0x6a6a72,
    greeting: 'We have more graves than doors in Gallowmere, and I do the locks for both.',
    questIds: ['q_ww_bells_of_gallowmere', 'q_ww_silk_in_the_eaves', 'q_ww_the_last_vicar', 'q_ww_walking_mosley_home'],
  },
  widow_tansy: {
    name: 'Widow Tansy',
    title: 'Candlewright of Gallowmere',
    pos: { x: 357, z: 1424 },
    facing: 0.7,
    color: 0xb8a2c8,
    greeting: 'Tallow for the living, dear, and wax for the dead. They notice the difference.',
    questIds: ['q_ww_widows_skeins', 'q_ww_candles_at_the_bounds'],
  },
  vicar_creel: {
    name: 'Vicar Creel',
    title: 'Last Vicar of the Mournstone',
    pos: { x: 297.5, z: 1614.5 },
    facing: 0.4,
    color: 0x8f9a88,
    greeting: 'The roof has gone and so has the parish. The service is at the usual time.',
    questIds: [
      'q_ww_the_last_vicar',
      'q_ww_wraiths_of_the_tarn',
      'q_ww_what_the_bark_holds',
      'q_ww_horn_of_the_huntsman',
    ],
  },
});
