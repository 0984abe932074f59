import { keyedById } from '../keyedById';
import type { NpcDef } from '../npcDef';

export const palmreachNpcs = keyedById<NpcDef>({
  strandwatcher_pell: {
    name: 'Strandwatcher Pell',
    title: 'Watcher of the Tanglemouth',
    pos: { x: -416, z: 722 },
    facing: 1,
    color: 0xc9b07a,
    greeting: "Hear that? Birds, frogs, something eating a bird. It's when it stops that you run.",
    questIds: ['q_pr_down_to_drifthaven'],
  },
  salvage_boss_ryna: {
    name: 'Salvage-Boss Ryna',
    title: 'Mistress of the Wreck Line',
    pos: { x: -296, z: 816 },
    facing: -0.8,
    color: 0xb46a3c,
    greeting: "What the sea drops on this beach is mine, $C. You walked here, so you're free to go.",
    questIds: ['q_pr_down_to_drifthaven', 'q_pr_wreck_line_cargo', 'q_pr_scuttler_cull', 'q_pr_the_lost_navigator'],
  },
  pearlmother_isha: {
    name: 'Pearl-Mother Isha',
    title: 'Elder of the Divers',
    pos: { x: -293, z: 810 },
    facing: 0.6,
    color: 0x8fb8b0,
    greeting: 'Sixty years I have held my breath for a living. I can wait while you find your words.',
    questIds: ['q_pr_boars_in_the_gardens', 'q_pr_the_man_who_went_in'],
  },
  hermit_okku: {
    name: 'Okku',
    title: 'The Man Who Went In',
    pos: { x: -397, z: 1068 },
    facing: -0.24,
    color: 0x6f8a5a,
    greeting: 'I went in. People make a great deal of it. The trick was not coming out.',
    questIds: ['q_pr_the_man_who_went_in', 'q_pr_canopy_silk', 'q_pr_what_the_drums_guard', 'q_pr_idol_guardian'],
  },
});
