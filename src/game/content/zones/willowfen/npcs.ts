import { keyedById } from '../keyedById';
import type { NpcDef } from '../npcDef';

export const willowfenNpcs = keyedById<NpcDef>({
  waykeeper_pell: {
    name: 'Waykeeper Pell',
    title: 'Keeper of the Amberfen Steps',
    pos: { x: -377, z: 214 },
    facing: 0.6,
    color: 0xa8b878,
    greeting: "Mind the last step. It isn't there, and hasn't been since the spring.",
    questIds: ['q_wf_across_the_fenway'],
  },
  bridgewright_alden: {
    name: 'Bridgewright Alden',
    title: 'Master of the Fenway',
    pos: { x: -359, z: 354 },
    facing: 2.9,
    color: 0x8a6f4d,
    greeting: 'One village, one bridge, one man who knows what holds it up. You may imagine how I sleep.',
    questIds: ['q_wf_across_the_fenway', 'q_wf_rope_chewers', 'q_wf_mind_the_moorings', 'q_wf_witch_of_willowweep'],
  },
  netter_maris: {
    name: 'Netter Maris',
    title: 'Eel-Netter of Bridgemere',
    pos: { x: -354, z: 364 },
    facing: -0.8,
    color: 0x6f9aa0,
    greeting: "I'd shake your hand, love, but you would be smelling it till harvest.",
    questIds: ['q_wf_eels_for_the_smokehouse', 'q_wf_toll_and_tangle'],
  },
  mother_sedge: {
    name: 'Mother Sedge',
    title: 'Fen-Witch of Willowweep',
    pos: { x: -414, z: 446 },
    facing: 1.2,
    color: 0x7d8a5a,
    greeting: 'Come in under the willow. I knew you were on your way: the frogs went quiet in a straight line.',
    questIds: ['q_wf_witch_of_willowweep', 'q_wf_wisplight_charms', 'q_wf_croakers_hush'],
  },
});
