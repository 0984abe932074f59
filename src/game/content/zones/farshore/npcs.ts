/*
 * Sets out the people of the island: where they stand, what they say and which quests they have a
 * part in. The quests name these people by key, and the people name the quests by id, so the two
 * tables have to agree in both directions. A quest that begins with one person and ends with
 * another is therefore listed under both.
 */
import { keyedById } from '../keyedById';
import type { NpcDef } from '../npcDef';

/**
 * `questIds` holds quests to hand in as well as quests to give. `q_fs_bell_at_the_landing` is
 * given by Tam and ends with Coalfast, so it stands in both lists; `q_fs_song_before_the_break`
 * and `q_fs_the_great_break` are shared by Coalfast and Ollun in the same way. The lists follow
 * the order of the quest table. `facing` is in radians, so `Math.PI / 2` is a quarter turn.
 */
export const farshoreNpcs = keyedById<NpcDef>({
  warden_coalfast: {
    name: 'Warden Coalfast',
    title: 'Redoubt Commander',
    pos: { x: 306, z: 66 },
    facing: 0,
    color: 0x4a4e58,
    greeting:
      "I have sent to the mainland eleven times, $C, and you are what has come. I don't mean that unkindly. Stand " +
      "where I can see you, and don't lean on the wall.",
    questIds: [
      'q_fs_bell_at_the_landing',
      'q_fs_hold_the_riftfields',
      'q_fs_song_before_the_break',
      'q_fs_the_great_break',
    ],
  },
  riftwatch_ollun: {
    name: 'Riftwatch Ollun',
    title: 'Breach Scholar',
    pos: { x: 372, z: 2 },
    facing: Math.PI,
    color: 0x7a5ea8,
    greeting:
      'Hush a moment. No, that was only a gull. They sing before they open, you see, the breaks, about a third below ' +
      'a kettle, and I am the only one who hears it.',
    questIds: ['q_fs_song_before_the_break', 'q_fs_stalkers_off_the_light', 'q_fs_the_great_break'],
  },
  quartermaster_edda: {
    name: 'Quartermaster Edda',
    title: 'Redoubt Armorer',
    pos: { x: 298, z: 74 },
    facing: Math.PI / 2,
    color: 0x8a6a48,
    greeting:
      'Every spear in this redoubt used to be something else, $C. That one was a boathook, and that one was my bed. ' +
      "Don't leave anything lying about that you are fond of.",
    questIds: ['q_fs_steel_for_the_redoubt'],
  },
  mender_saul: {
    name: 'Mender Saul',
    title: 'Field Surgeon',
    pos: { x: 309, z: 79 },
    facing: -Math.PI / 2,
    color: 0xd8d0c0,
    greeting:
      'If you can stand, you will have to wait. If you can stand and carry a bucket, you are a nurse. I was the ' +
      "island's horse doctor until the spring.",
    questIds: ['q_fs_moss_and_mending'],
  },
  bellkeeper_tam: {
    name: 'Bellkeeper Tam',
    title: 'Watchbell Keeper',
    pos: { x: 254, z: 18.5 },
    facing: Math.PI / 2,
    color: 0xb8923e,
    greeting:
      'Welcome to the Farshore, $C! One stroke means a boat, two mean a break, and three mean run. If you hear four, ' +
      'I have fallen on the rope.',
    questIds: ['q_fs_bell_at_the_landing', 'q_fs_the_three_bells'],
  },
  fisher_nell: {
    name: 'Frightened Nell',
    title: 'Gullhaven Fisher',
    pos: { x: 297.5, z: 81 },
    facing: 0,
    color: 0x6a94a8,
    greeting:
      "Did you come by the shore? Did you see a blue boat, or a man, or a piece of a blue boat? No, I can't bear to know. " +
      'Yes, I can.',
    questIds: ['q_fs_bram_come_home'],
  },
});
