// Wyrmwatch was built to watch the dragons and has spent its strength on the dead of its own old garrison. One scout
// has worked out why they march: they are still trying to finish the war that they lost at the caldera.

import { keyedById } from '../keyedById';
import { collect, forEveryone, givenBy, interact, kill, type QuestDef, talkTo } from '../quest';

export const drakelandsQuests = keyedById<QuestDef>({
  q_dk_ash_on_the_wind: {
    name: 'Ash on the Wind',
    ...givenBy('gatecaptain_brannoc'),
    text:
      'See that grey on your sleeve, $N? Some of it is mountain and some is the last garrison. Four hundred marched ' +
      'north from the Last Keep, and what the dragons left of them has started getting up. They hold the road where ' +
      "it enters the Cinder Dunes, north past the Gatewood. Break ten, and don't look at the badges.",
    completionText: 'You looked at the badges. Everybody does, $N. Yes, it is the same as mine.',
    objectives: [kill('ashbone_raider', 10, 'Ashbone Raider slain')],
    xpReward: 3800,
    copperReward: 1800,
    itemRewards: {},
    minLevel: 16,
  },
  q_dk_trolls_on_the_road: {
    name: 'Trolls on the Road',
    ...givenBy('quartermaster_sela'),
    text:
      'Item: one supply train, overdue. Item: one mule, returned without it, and will not discuss the matter. Item: ' +
      'a troll, seen from the wall in my hat. They camp at Trollmoot, north through the dunes and then the west ' +
      'fork. Strike eight of them off, $N, and I can risk ordering another train.',
    completionText:
      'Eight trolls, written off. No hat? Never mind, $N. I should only have thought about where it had been.',
    objectives: [kill('dune_troll', 8, 'Dune Troll slain')],
    xpReward: 4200,
    copperReward: 2000,
    itemRewards: {},
    minLevel: 16,
  },
  q_dk_scorched_stores: {
    name: 'Scorched Stores',
    ...givenBy('quartermaster_sela'),
    text:
      'The mule has been persuaded to retrace its steps, and it seems the trolls only got the last wagon. The others ' +
      'were set alight from above and ran on by themselves. Four crates fell off along the north road, between the ' +
      'Gatewood and the dunes. Fetch them, $N. Use your sleeves.',
    completionText:
      'Biscuit, twice baked. Salt pork, cooked. Boots, one pair, somehow improved. You had better have those, $N.',
    objectives: [interact('scorched_supply_crate', 4, 'Scorched supply crate recovered')],
    xpReward: 4000,
    copperReward: 1900,
    itemRewards: forEveryone('cinderwalk_treads'),
    requiresQuest: 'q_dk_trolls_on_the_road',
    minLevel: 17,
  },
  q_dk_banners_over_the_dunes: {
    name: 'Banners over the Dunes',
    ...givenBy('gatecaptain_brannoc'),
    text:
      "Raiders don't keep step unless someone is calling it. Their old sergeants stand at the grave fields in the " +
      'dunes to the north, bawling up the rest by name. Silence five warcallers, $N. Then plant our banner at all ' +
      'three fields: by the road, out toward Bloodglass, and short of Trollmoot. It means "stand down". They used to ' +
      'know that.',
    completionText:
      "The wall reports that they halted at the banners, $N, saluted, and went round. I can't fault the drill.",
    objectives: [
      kill('ashbone_warcaller', 5, 'Ashbone Warcaller slain'),
      interact('wyrmwatch_warning_banner', 3, 'Warning banner planted'),
    ],
    xpReward: 4800,
    copperReward: 2600,
    itemRewards: {},
    requiresQuest: 'q_dk_ash_on_the_wind',
    minLevel: 17,
  },
  q_dk_watcher_at_the_wargate: {
    name: 'The Watcher at the Wargate',
    giverNpcId: 'gatecaptain_brannoc',
    turnInNpcId: 'scout_yerrin',
    text:
      'One of my scouts says I am fighting the wrong enemy. She said it in front of the men, so I posted her to the ' +
      'old wargate, in the far dunes west of the Last Keep. That was five months ago, and I begin to think she had a ' +
      'point. Find Yerrin, $N. You need not tell her I said so.',
    completionText:
      "He said I had a point, didn't he? It's all over your face, $N. Lie down here and look which way the tracks go.",
    objectives: [talkTo('scout_yerrin', 'Find Scout Yerrin')],
    xpReward: 2400,
    copperReward: 950,
    itemRewards: {},
    requiresQuest: 'q_dk_banners_over_the_dunes',
    minLevel: 18,
  },
  q_dk_marrow_and_ash: {
    name: 'Marrow and Ash',
    ...givenBy('scout_yerrin'),
    text:
      'Not one of the dead has ever marched on Wyrmwatch. They form up, go north, get burnt, blow back on the wind ' +
      'and form up again. Each carries a brand with his last order seared into it, but the fire has left only ' +
      "scraps. Take six from the raiders or their warcallers, $N, and we'll lay them side by side.",
    completionText:
      '"Hold ... until ... the nest ... is cold." Sixty years, and nobody has relieved them. There is only one way ' +
      'to do it, $N.',
    objectives: [collect('ashbone_war_brand', 6, 'Ashbone War-Brand')],
    xpReward: 4400,
    copperReward: 2200,
    itemRewards: {},
    requiresQuest: 'q_dk_watcher_at_the_wargate',
  },
  q_dk_scales_of_the_maw: {
    name: 'Scales of the Maw',
    ...givenBy('scout_yerrin'),
    text:
      'Before I send anyone at the nest I want to know how old its keeper is, and her brood will show it: every ' +
      'clutch has one more ring in the scale. Go north to the caldera with a friend, $N, and get three off the ' +
      'broodguards. Give the eggs a wide berth. One hatches if you breathe on it, and it wakes the next.',
    completionText: "Three hundred rings. It's the same dragon, $N. I had been hoping for a granddaughter.",
    objectives: [collect('emberwing_scale', 3, 'Emberwing Scale')],
    xpReward: 5000,
    copperReward: 2600,
    itemRewards: {},
    requiresQuest: 'q_dk_watcher_at_the_wargate',
    minLevel: 19,
    suggestedPlayers: 2,
  },
  q_dk_matriarch_of_the_maw: {
    name: 'Matriarch of the Maw',
    giverNpcId: 'scout_yerrin',
    turnInNpcId: 'gatecaptain_brannoc',
    text:
      'Cindraleth lies on her clutch just north-west of the caldera. When she shouts, every egg near her opens, so ' +
      "deal with the whelps first. Keep out from in front of her, and don't stun her unless you want her tail for an " +
      'answer. Two of you, $N. Afterwards tell Brannoc; it takes an officer to dismiss a parade.',
    completionText:
      'I went up on the wall and gave the order, $N. Felt a fool. Then four hundred spears went down in the sand, ' +
      'all together. Tell Yerrin her bunk is aired.',
    objectives: [kill('cindraleth_maw_matriarch', 1, 'Cindraleth the Maw Matriarch slain')],
    xpReward: 6000,
    copperReward: 3600,
    itemRewards: forEveryone('mawscale_pauldrons'),
    requiresQuest: 'q_dk_scales_of_the_maw',
    minLevel: 19,
    suggestedPlayers: 2,
  },
});

/** The table is written in the order of the story. */
export const drakelandsQuestOrder: string[] = Object.keys(drakelandsQuests);
