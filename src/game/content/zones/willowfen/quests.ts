// Everybody in Bridgemere is a little sleepy, and everything that should be tied up is adrift. A very large toad is
// singing, just too low to be heard.

import { keyedById } from '../keyedById';
import { collect, forEveryone, givenBy, interact, kill, type QuestDef, talkTo } from '../quest';

export const willowfenQuests = keyedById<QuestDef>({
  q_wf_across_the_fenway: {
    name: 'Across the Fenway',
    giverNpcId: 'waykeeper_pell',
    turnInNpcId: 'bridgewright_alden',
    text:
      "Eleven travellers have gone down these steps since market day and I've had no word that one of them arrived. " +
      'I did mean to go and ask. I got as far as my boots, and then it was Thursday. Would you, $N? Follow the road ' +
      "north and over the Fenway, and tell Bridgewright Alden. He's the one who is still worrying.",
    completionText:
      "All eleven are at the inn, $N, face down in their soup, and perfectly well. It's going round. I keep a tack " +
      'in my shoe against it, and I advise you to do the same.',
    objectives: [talkTo('bridgewright_alden', 'Report to Bridgewright Alden')],
    xpReward: 2600,
    copperReward: 950,
    itemRewards: {},
    minLevel: 18,
  },
  q_wf_rope_chewers: {
    name: 'The Rope-Chewers',
    ...givenBy('bridgewright_alden'),
    text:
      "The Fenway hangs on two hundred fathoms of rope, and the bogtoads have started chewing it. They don't " +
      'swallow. They just sit there working their jaws, like a man trying to stay awake in chapel. I lose a strand ' +
      'an hour. Go to the Lilymoors, south-east of the bridge, or Bogshine Pools, south-west, and kill ten, $N.',
    completionText:
      "Reeds stuffed in their ears, you say? All ten? Then they weren't after my bridge at all, $N, they were after " +
      "the wadding. What can a toad hear that I can't?",
    objectives: [kill('bogtoad', 10, 'Bogtoad slain')],
    xpReward: 4600,
    copperReward: 2200,
    itemRewards: {},
    requiresQuest: 'q_wf_across_the_fenway',
  },
  q_wf_eels_for_the_smokehouse: {
    name: 'Eels for the Smokehouse',
    ...givenBy('netter_maris'),
    text:
      'My eels have stopped wriggling, $N. They lie on top of the water with a silly look and the toads pick them ' +
      "off like washing. A bogtoad keeps its dinner in its cheek for a day or two, so they're hardly used. Try the " +
      'pools either side of the Fenway road, south of the moat, and get me six fat ones. The smoke takes care of the ' +
      'rest.',
    completionText:
      "Hark at that, this one's snoring. Into the smokehouse, my lad, you'll never know the difference. I made these " +
      "waders out of his uncles, and they've not let in a drop.",
    objectives: [collect('plump_fen_eel', 6, 'Plump Fen Eel')],
    xpReward: 4400,
    copperReward: 2200,
    itemRewards: forEveryone('eelskin_mudwaders'),
    requiresQuest: 'q_wf_across_the_fenway',
  },
  q_wf_mind_the_moorings: {
    name: 'Mind the Moorings',
    ...givenBy('bridgewright_alden'),
    text:
      'Four punts went off by themselves last night, one with the miller in it. The lines were cut, and I want them ' +
      "back before anyone notices that they were the same lines that steady the bridge. They've washed up along the " +
      "moat just south of here, to left and right of the Fenway. Bring all four, $N. Walk, don't run; she feels it.",
    completionText:
      'Spliced and made fast. These were sawn with a willow leaf, $N, by somebody about so high. The miller has been ' +
      "found, by the way. He hasn't been told he was away.",
    objectives: [interact('fenway_mooring_line', 4, 'Cut Mooring Line recovered')],
    xpReward: 4400,
    copperReward: 2100,
    itemRewards: {},
    requiresQuest: 'q_wf_across_the_fenway',
  },
  q_wf_witch_of_willowweep: {
    name: 'The Witch of Willowweep',
    giverNpcId: 'bridgewright_alden',
    turnInNpcId: 'mother_sedge',
    text:
      "I am a practical man and I don't hold with witches. But the tack has stopped working, and this morning I " +
      'dropped off with a mallet in the air. If the toads can hear something, Mother Sedge will know what. Cross the ' +
      'bridge, take the road round the east side of the moat and go north to Willowweep. Say I asked nicely, $N.',
    completionText:
      'Alden never asked nicely in his life, but it was kind of you to carry it. Put your palm on the water, $N. ' +
      'Feel that shiver? That is one note, and it has been going since the new moon.',
    objectives: [talkTo('mother_sedge', 'Find Mother Sedge')],
    xpReward: 2800,
    copperReward: 1000,
    itemRewards: {},
    requiresQuest: 'q_wf_rope_chewers',
    minLevel: 19,
  },
  q_wf_toll_and_tangle: {
    name: 'Toll and Tangle',
    ...givenBy('netter_maris'),
    text:
      'While the tollman had his forty winks, the willow sprites rolled off all three of his chests. They want the ' +
      "pennies to bang together, if you please, to keep themselves up. See off eight, $N; they're on both banks of " +
      "the moat. Two chests are by the west road going north. The third's in the west pond, so you'll be swimming.",
    completionText:
      'Every penny there, and a newt. I almost feel for the little beggars, $N. A willow that falls asleep in summer ' +
      "doesn't always wake, and they've nowhere else to live.",
    objectives: [
      kill('willow_sprite', 8, 'Willow Sprite driven off'),
      interact('bridgemere_toll_chest', 3, 'Toll-Chest recovered'),
    ],
    xpReward: 5400,
    copperReward: 2800,
    itemRewards: {},
    requiresQuest: 'q_wf_eels_for_the_smokehouse',
    minLevel: 19,
  },
  q_wf_wisplight_charms: {
    name: 'Wisplight Charms',
    ...givenBy('mother_sedge'),
    text:
      'What you feel is a lullaby, and nobody walks up to the singer with their eyes open. Not without help. A lily ' +
      'wisp carries a bead of morning in it, the very first minute, when you remember what you have to do that day. ' +
      'Nobody could sleep with that round their neck. They bob about just east of my tent, $N. Pop enough to bring ' +
      'me six.',
    completionText:
      "Threaded on nettle, for good measure. There: horrid, isn't it? You have just thought of three letters you " +
      'ought to have answered. Keep it next to the skin.',
    objectives: [collect('wisplight_globe', 6, 'Wisplight Globe')],
    xpReward: 4800,
    copperReward: 2400,
    itemRewards: {},
    requiresQuest: 'q_wf_witch_of_willowweep',
  },
  q_wf_croakers_hush: {
    name: "The Croaker's Hush",
    ...givenBy('mother_sedge'),
    text:
      'He sings for a mate, poor lump, and the last lady of his size died before the bridge was built. So he will go ' +
      'on, lower and lower, until every heart in the fen slows down to listen. The Drowsy Croaker sits under his ' +
      'lily pad on the Flats, west of here. Go two together, $N, so that each can pinch the other.',
    completionText:
      "Such a racket! Every bird in the fen has three weeks to make up. They'll be cross as wasps in Bridgemere, $N, " +
      'and never know what they owe you. I shall miss him a little, at bedtime.',
    objectives: [kill('drowsy_croaker', 1, 'The Drowsy Croaker slain')],
    xpReward: 6200,
    copperReward: 3800,
    itemRewards: forEveryone('lilybed_mantle'),
    requiresQuest: 'q_wf_wisplight_charms',
    minLevel: 20,
    suggestedPlayers: 2,
  },
});

/** The table is written in the order of the story. */
export const willowfenQuestOrder: string[] = Object.keys(willowfenQuests);
