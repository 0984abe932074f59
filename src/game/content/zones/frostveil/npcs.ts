/*
 * Sets out the people of the snow country: where they stand, what they say and which quests they
 * have a part in. Two of them stand in Icemantle and the others out along the way, at places that
 * other tables also rely on.
 */
import { keyedById } from '../keyedById';
import type { NpcDef } from '../npcDef';

/**
 * Four quests are listed under two people: the snowline report, the lights, the silent trapline
 * and Wren's walk home. Rename such an id in both lists. Kaldra stands about 4 from the hearth at
 * (-30, 1560), just off its cinders, and Maeve less than 2 from the door of the inn at (-42,
 * 1554), so they should follow if Icemantle is laid out anew.
 */
export const frostveilNpcs = keyedById<NpcDef>({
  warden_kaldra: {
    name: 'Warden Kaldra',
    title: 'Warden of Icemantle',
    pos: { x: -27, z: 1557 },
    facing: 2.4,
    color: 0x4a6a90,
    greeting: 'Shut the gate behind you. Warmth is rationed here. So is talk.',
    questIds: [
      'q_fv_snowline_report',
      'q_fv_wolves_at_the_door',
      'q_fv_lights_over_steps',
      'q_fv_howl_above',
      'q_fv_frostmane_tyrant',
    ],
  },
  hearthkeeper_maeve: {
    name: 'Hearthkeeper Maeve',
    title: 'Keeper of the Hearth-Lodge',
    pos: { x: -39.5, z: 1558 },
    facing: 0.8,
    color: 0xb85a3a,
    greeting: "Boots off, hands to the fire. I'll count your fingers after.",
    questIds: ['q_fv_winter_pelts', 'q_fv_ember_caches', 'q_fv_silent_trapline'],
  },
  scout_einna: {
    name: 'Scout Einna',
    title: 'Snowline Scout',
    pos: { x: -12, z: 1502 },
    facing: -0.4,
    color: 0xc8d4d8,
    greeting: 'Walk in my footprints. The rest of that white is only a rumour.',
    questIds: ['q_fv_snowline_report'],
  },
  aurorist_veyla: {
    name: 'Aurorist Veyla',
    title: 'Reader of the Lights',
    pos: { x: 27, z: 1738 },
    facing: -2.2,
    color: 0x5ab8a4,
    greeting: 'Look up, not at me. There! Did you see it cross something out?',
    questIds: ['q_fv_lights_over_steps', 'q_fv_aurora_motes', 'q_fv_rime_unbound', 'q_fv_seeing_wren_home'],
  },
  trapper_brosk: {
    name: 'Trapper Brosk',
    title: 'Shiverfen Trapper',
    pos: { x: -82, z: 1744 },
    facing: 1.6,
    color: 0x6e563c,
    greeting: "Hm. A visitor. Don't put your foot there. Nor there, neither.",
    questIds: ['q_fv_silent_trapline', 'q_fv_sprung_traps', 'q_fv_seeing_wren_home'],
  },
});
