/*
 * Lists the four people of the Evergarden who give or take in its quests, with their place, looks
 * and greeting, keyed by id so that quests can name them in `giverNpcId` and `turnInNpcId`.
 */
import { keyedById } from '../keyedById';
import type { NpcDef } from '../npcDef';

/**
 * `questIds` holds both the quests a person gives and those handed in to them. A quest with two
 * ends is therefore listed twice: `q_eg_gate_report` under Pell and Amaranth,
 * `q_eg_who_trims_the_hedges` under Amaranth and Yew. Sorrel's position is written again in
 * `props.ts`, where a gap in the hedge is cut round her, so move both together.
 */
export const evergardenNpcs = keyedById<NpcDef>({
  gatewarden_pell: {
    name: 'Gatewarden Pell',
    title: 'Keeper of the Garden Gate',
    pos: { x: 390, z: 714 },
    facing: -2.6,
    color: 0xc9bf9a,
    greeting:
      'The garden is open, as it has been for a century. I have never found out who opens it. Keep off the grass.',
    questIds: ['q_eg_gate_report'],
  },
  head_gardener_amaranth: {
    name: 'Head Gardener Amaranth',
    title: 'Head Gardener of the Evergarden',
    pos: { x: 325, z: 810 },
    facing: 2.8,
    color: 0xb04a6e,
    greeting: 'I am Head Gardener, and I have not pulled a weed in nineteen years. There has never been one to pull.',
    questIds: ['q_eg_gate_report', 'q_eg_hungry_shapes', 'q_eg_who_trims_the_hedges'],
  },
  wickmother_sorrel: {
    name: 'Wickmother Sorrel',
    title: 'Keeper of the Hedgewick Inn',
    pos: { x: 316.5, z: 814.5 },
    facing: 0.5,
    color: 0xc98a52,
    greeting: "There's a bed made up and a pie cooling. If the hedge by your window has moved by morning, just say.",
    questIds: ['q_eg_stolen_shears', 'q_eg_gnomes_in_the_green'],
  },
  gardener_yew: {
    name: 'Gardener Yew',
    title: 'The Last Gardener',
    pos: { x: 348, z: 1160 },
    facing: -0.8,
    color: 0x4a6a42,
    greeting: 'You have brought dandelion seed in on your left boot. No, leave it. It will give me something to do.',
    questIds: ['q_eg_who_trims_the_hedges', 'q_eg_bloom_clippings', 'q_eg_four_statues', 'q_eg_bull_of_the_court'],
  },
});
