import { keyedById } from '../keyedById';
import type { NpcDef } from '../npcDef';

export const drakelandsNpcs = keyedById<NpcDef>({
  gatecaptain_brannoc: {
    name: 'Gatecaptain Brannoc',
    title: 'Commander of Wyrmwatch',
    pos: { x: 407, z: 1895 },
    facing: 2.6,
    color: 0x8c3a2a,
    greeting: 'Forty soldiers, one well and a wooden roof, in dragon country. State your business.',
    questIds: [
      'q_dk_ash_on_the_wind',
      'q_dk_banners_over_the_dunes',
      'q_dk_watcher_at_the_wargate',
      'q_dk_matriarch_of_the_maw',
    ],
  },
  quartermaster_sela: {
    name: 'Quartermaster Sela',
    title: 'Keeper of the Garrison Stores',
    pos: { x: 398, z: 1908 },
    facing: -0.6,
    color: 0xa8824a,
    greeting: "If it isn't on my list, we haven't got it. If it is on my list, it has probably burnt.",
    questIds: ['q_dk_trolls_on_the_road', 'q_dk_scorched_stores'],
  },
  scout_yerrin: {
    name: 'Scout Yerrin',
    title: 'Far-Dune Watcher',
    pos: { x: 494, z: 2100 },
    facing: -2.4,
    color: 0xb09a6e,
    greeting: 'Get down. You make a lovely shape against the sky.',
    questIds: [
      'q_dk_watcher_at_the_wargate',
      'q_dk_marrow_and_ash',
      'q_dk_scales_of_the_maw',
      'q_dk_matriarch_of_the_maw',
    ],
  },
});
