import { keyedById } from '../keyedById';
import type { NpcDef } from '../npcDef';

export const galecrestNpcs = keyedById<NpcDef>({
  watcher_maren: {
    name: 'Watcher Maren',
    title: 'The Windway Watch',
    pos: { x: 194, z: 436 },
    facing: -0.6,
    color: 0x6e8a6a,
    greeting: 'Hold on to your hat and lean left. Everybody here walks like that, and so will you.',
    questIds: ['q_gc_down_the_windway'],
  },
  harbormaster_odile: {
    name: 'Harbormaster Odile',
    title: 'Harbormaster of Wickharbor',
    pos: { x: 424, z: 364 },
    facing: -2.2,
    color: 0x2e5a8c,
    greeting: 'Seven ships in and not one has paid its dues. Tell me you are cargo or tell me you are help.',
    questIds: [
      'q_gc_down_the_windway',
      'q_gc_wool_off_the_downs',
      'q_gc_scuttlers_in_the_pots',
      'q_gc_keeper_of_the_flame',
    ],
  },
  keeper_bram: {
    name: 'Keeper Bram',
    title: 'Keeper of the Old Beacon',
    pos: { x: 503, z: 309 },
    facing: -0.46,
    color: 0xd8b860,
    greeting: 'Two hundred and six stairs, four times a night. The light has never once been out for me.',
    questIds: [
      'q_gc_keeper_of_the_flame',
      'q_gc_lanterns_on_the_shear',
      'q_gc_wind_against_the_wick',
      'q_gc_the_far_shore',
    ],
  },
  salvager_edda: {
    name: 'Salvager Edda',
    title: 'Wreckfield Salvager',
    pos: { x: 360, z: 630 },
    facing: -1.8,
    color: 0x7a6650,
    greeting: 'Everything on this beach belonged to somebody. Lately they have been coming back for it.',
    questIds: ['q_gc_the_far_shore', 'q_gc_dead_mens_cargo', 'q_gc_the_wreck_warden'],
  },
});
