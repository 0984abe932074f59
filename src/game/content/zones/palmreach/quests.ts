// The Pearlwake was wrecked in a flat calm, with a pearl in her hold that had been an idol's eye. Drums have been going
// in the jungle ever since, and everything that can walk is moving away from them.

import { keyedById } from '../keyedById';
import { collect, escort, forEveryone, givenBy, interact, kill, type QuestDef, talkTo } from '../quest';

export const palmreachQuests = keyedById<QuestDef>({
  q_pr_down_to_drifthaven: {
    name: 'Down to Drifthaven',
    giverNpcId: 'strandwatcher_pell',
    turnInNpcId: 'salvage_boss_ryna',
    text:
      'Drums, $N. Twelve days now, from somewhere nobody lives. They began the night the Pearlwake came ashore, and ' +
      "this morning they were nearer. I can't leave the pass, so take the road north-west to Drifthaven and tell " +
      "Ryna. She'll say it's frogs. Tell her frogs don't keep time.",
    completionText:
      "It's frogs. And if it isn't, $N, I have a ship in four hundred pieces and no time for it. Can you lift?",
    objectives: [talkTo('salvage_boss_ryna', 'Report to Salvage-Boss Ryna')],
    xpReward: 2600,
    copperReward: 1000,
    itemRewards: {},
    minLevel: 19,
  },
  q_pr_wreck_line_cargo: {
    name: 'The Wreck Line',
    ...givenBy('salvage_boss_ryna'),
    text:
      "A sound ship, a flat sea, and she turns hard over and runs up the beach as if she'd been whistled for. I want " +
      "to know what she was carrying. Three crates with the captain's own mark are lying along the wreck line, east " +
      "of here by the shore road. Bring them unopened, $N. I'll know.",
    completionText:
      'Shirts. More shirts. And a velvet box with a dent in it the size of a melon, and nothing in the dent. ' +
      'Somebody walked away from that wreck, $N.',
    objectives: [interact('pearlwake_cargo_crate', 3, 'Pearlwake Cargo recovered')],
    xpReward: 4600,
    copperReward: 2400,
    itemRewards: {},
    requiresQuest: 'q_pr_down_to_drifthaven',
  },
  q_pr_scuttler_cull: {
    name: 'Shellbacked Thieves',
    ...givenBy('salvage_boss_ryna'),
    text:
      "I lose a third of every wreck to the tide and I call that fair. I don't call it fair when the tide has legs. " +
      'Scuttlers are carrying off my copper and building a wall with it, facing inland. Crack ten, $N: east on the ' +
      'Palmstrand, or on the sand just west of the village.',
    completionText:
      "Good copper, hardly nibbled. Facing inland, though, $N. I've known crabs all my life and never saw one take " +
      'precautions.',
    objectives: [kill('tide_scuttler', 10, 'Tide Scuttler cracked')],
    xpReward: 4800,
    copperReward: 2400,
    itemRewards: {},
    requiresQuest: 'q_pr_down_to_drifthaven',
  },
  q_pr_boars_in_the_gardens: {
    name: 'Boars in the Gardens',
    ...givenBy('pearlmother_isha'),
    text:
      'Divers live on yams, whatever the songs say. Now the boars have come down out of the deep jungle, all of them ' +
      'at once, and are sleeping in our gardens with their heads under the leaves. I am sorry for them, but I am ' +
      'hungrier than I am sorry. Ten, $N, up the north road in the Emerald Tangle.',
    completionText:
      "We shall have pork with our no yams. A boar fears nothing, $N; he hasn't the imagination. Something must have " +
      'shown him.',
    objectives: [kill('thicket_boar', 10, 'Thicket Boar driven off')],
    xpReward: 4600,
    copperReward: 2400,
    itemRewards: {},
    requiresQuest: 'q_pr_down_to_drifthaven',
  },
  q_pr_the_man_who_went_in: {
    name: 'The Man Who Went In',
    giverNpcId: 'pearlmother_isha',
    turnInNpcId: 'hermit_okku',
    text:
      'Thirty years ago my brother heard those drums, put down his knife and walked into the trees. They stopped ' +
      'that same night. We have never spoken of it, because he has never come out to be spoken to. Follow the north ' +
      'road through the Tangle to the Vinefall, $N. Ask Okku what he did.',
    completionText:
      'I gave it back. A diver had taken its eye, and I gave it back. Then I stayed, $N, to see that nobody took it ' +
      'again. One afternoon I had a nap.',
    objectives: [talkTo('hermit_okku', 'Find Okku at the Vinefall')],
    xpReward: 2800,
    copperReward: 1100,
    itemRewards: {},
    requiresQuest: 'q_pr_down_to_drifthaven',
    minLevel: 20,
  },
  q_pr_canopy_silk: {
    name: 'Silk from the Canopy',
    ...givenBy('hermit_okku'),
    text:
      'It is blind and it is looking. It goes by the shaking of the ground. Walk on the idol road in those boots and ' +
      'you may as well shout. The weavers cross it all day and it never knows. Bring six hanks of their silk, $N, ' +
      'from west of here or just north. I will show you how to wrap your feet.',
    completionText: 'Over, under, round the heel. Now walk. There, $N: I did not hear you, and I can hear moss.',
    objectives: [collect('canopy_silk_hank', 6, 'Canopy Silk Hank')],
    xpReward: 5000,
    copperReward: 2600,
    itemRewards: {},
    requiresQuest: 'q_pr_the_man_who_went_in',
  },
  q_pr_the_lost_navigator: {
    name: 'The Lost Navigator',
    ...givenBy('salvage_boss_ryna'),
    text:
      "Smoke on the Palmstrand, from inside the bow. That'll be the navigator, Suli, the only one we haven't buried " +
      'or hired. She knows what was in the box. Go east to the end of the shore road and walk her back, $N. ' +
      'Everything on that beach seems to want her, so get your blow in first.',
    completionText:
      "She says the captain had it under his arm when he went over the side, and sank like an anvil. So it's in the " +
      'sea, $N, and nobody is giving it back. Have some sandals.',
    objectives: [escort('esc_pr_navigator', 'Navigator Suli seen safely to Drifthaven')],
    xpReward: 5600,
    copperReward: 3200,
    itemRewards: forEveryone('saltwalker_sandals'),
    requiresQuest: 'q_pr_wreck_line_cargo',
    minLevel: 20,
  },
  q_pr_what_the_drums_guard: {
    name: 'What the Drums Guard',
    ...givenBy('hermit_okku'),
    text:
      'There is no drummer. That is its feet. The bowls along the idol road, to the west, used to calm it: somebody ' +
      'fills them, I have never seen who. Bring me the three that are full, $N, so I can read what it is being told. ' +
      'The weavers have strung the way shut since you robbed them. Cut down eight.',
    completionText:
      'Pearls. Small ones, hundreds. The monkeys have been trying to find one that fits, $N. Even they know what ' +
      'comes next.',
    objectives: [
      kill('canopy_weaver', 8, 'Canopy Weaver cut down'),
      interact('sunken_offering_bowl', 3, 'Refilled Offering Bowl gathered'),
    ],
    xpReward: 5200,
    copperReward: 2800,
    itemRewards: {},
    requiresQuest: 'q_pr_canopy_silk',
    minLevel: 20,
  },
  q_pr_idol_guardian: {
    name: 'The Idol Guardian',
    ...givenBy('hermit_okku'),
    text:
      'With no eye to give, it will walk until it has felt every house on this coast. It is still at the Sunken ' +
      'Idol, to the west, going round and round to get its direction. Walls do not stop it, nor water. I have been ' +
      'fond of it for thirty years, $N. Take a friend, and break it.',
    completionText: 'So that is quiet. I had forgotten. Is my sister still angry, $N? I think I will come out and see.',
    objectives: [kill('idol_guardian', 1, 'The Idol Guardian broken')],
    xpReward: 6200,
    copperReward: 3800,
    itemRewards: forEveryone('sunken_idol_mantle'),
    requiresQuest: 'q_pr_what_the_drums_guard',
    minLevel: 20,
    suggestedPlayers: 2,
  },
});

/** The table is written in the order of the story. */
export const palmreachQuestOrder: string[] = Object.keys(palmreachQuests);
