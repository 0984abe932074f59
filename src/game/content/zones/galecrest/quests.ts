// The Old Beacon has never gone out, and still ships are wrecked. A second light walks the far shore, carried by the
// man who kept the Beacon before.

import { keyedById } from '../keyedById';
import { collect, forEveryone, givenBy, interact, kill, type QuestDef, talkTo } from '../quest';

export const galecrestQuests = keyedById<QuestDef>({
  q_gc_down_the_windway: {
    name: 'Down the Windway',
    giverNpcId: 'watcher_maren',
    turnInNpcId: 'harbormaster_odile',
    text:
      'From here I count the sails that round the point, and Odile counts the ones that tie up. This month I make it ' +
      "twelve and she makes it seven. One of us needs spectacles, $N, and I hope it's me. Take my tally west along " +
      'the downs to Wickharbor. The wind will do most of the walking.',
    completionText:
      "Twelve. She's never been out by so much as a dinghy. That is five ships gone between the point and my quay, " +
      '$N, in clear weather, with the Beacon burning.',
    objectives: [talkTo('harbormaster_odile', 'Report to Harbormaster Odile')],
    xpReward: 2600,
    copperReward: 1000,
    itemRewards: {},
    minLevel: 19,
  },
  q_gc_wool_off_the_downs: {
    name: 'Wool off the Downs',
    ...givenBy('harbormaster_odile'),
    text:
      'I am sending every boat I have to search, and the crews will be wet for a week. Only one thing keeps a man ' +
      "alive in that: raw ram's wool, with the grease left in. The rams are on the Howling Downs, east of town. They " +
      'have been leaning into this wind since birth, $N, so expect a firm opinion. Six fleeces.',
    completionText:
      "Phew. Yes, that's the stuff; the boats will be able to find each other by it. The knitters did you a pair as " +
      'well, $N. Keep them outdoors.',
    objectives: [collect('galecrest_ram_wool', 6, 'Greasy Ram Wool')],
    xpReward: 4600,
    copperReward: 2200,
    itemRewards: forEveryone('wickspun_treads'),
    requiresQuest: 'q_gc_down_the_windway',
  },
  q_gc_scuttlers_in_the_pots: {
    name: 'Scuttlers in the Pots',
    ...givenBy('harbormaster_odile'),
    text:
      'Our crab pots are coming up cut open from the outside. The shoal scuttlers have grown as big as calves this ' +
      "year, and now they're out of the sea and all over the cliff road north of town. I don't care to think what " +
      'they have been fattening on. Smash ten, $N, and tell me if you find any buttons.',
    completionText:
      "Brass, with an anchor. That's off the Kittiwake, the third of the five. I'm obliged to you, $N. I would " +
      'rather know, though not by much.',
    objectives: [kill('shoal_scuttler', 10, 'Shoal Scuttler slain')],
    xpReward: 4600,
    copperReward: 2400,
    itemRewards: {},
    requiresQuest: 'q_gc_down_the_windway',
  },
  q_gc_keeper_of_the_flame: {
    name: 'The Keeper of the Flame',
    giverNpcId: 'harbormaster_odile',
    turnInNpcId: 'keeper_bram',
    text:
      "A master who's lost on this coast steers for the light and he is safe. So either five good masters ignored " +
      'it, or there is something wrong with the light. Nobody has ever said that to Bram and I am not going to be ' +
      "the first. The Old Beacon is down the south-west road, $N. You're new; he may make allowances.",
    completionText:
      "Wrong with the... Sit down, $N, before I push you. There is nothing the matter with my light. But I'll grant " +
      'you it has not been the only one.',
    objectives: [talkTo('keeper_bram', 'Find Keeper Bram')],
    xpReward: 2600,
    copperReward: 1000,
    itemRewards: {},
    requiresQuest: 'q_gc_scuttlers_in_the_pots',
    minLevel: 20,
  },
  q_gc_lanterns_on_the_shear: {
    name: 'Lanterns on the Shear',
    ...givenBy('keeper_bram'),
    text:
      'A sailor needs the Beacon and the four storm-lanterns on the Shear, all in a row, to know where the cliff is. ' +
      'Those lanterns are built to burn under water, and every night somebody opens their little doors. Go north out ' +
      'of Wickharbor by the cliff road, $N, and light all four. Look at how they were put out.',
    completionText:
      "Wicks trimmed square and the glass wiped after? That's no wrecker, $N. That is how I was taught to do it, and " +
      'only one man ever taught it.',
    objectives: [interact('shear_storm_lantern', 4, 'Storm-lantern relit')],
    xpReward: 4800,
    copperReward: 2200,
    itemRewards: {},
    requiresQuest: 'q_gc_keeper_of_the_flame',
  },
  q_gc_wind_against_the_wick: {
    name: 'Wind Against the Wick',
    ...givenBy('keeper_bram'),
    text:
      'For forty years the wind has tried to get at my flame from outside, and I respect that. Now it comes up the ' +
      'stairs, in lumps, and tries the handle. Those gale wisps are being sent. They gather far to the north, ' +
      'between the Mirror Tarn and the riding school. Scatter eight, $N, and mind the horses.',
    completionText:
      "She's standing up straight as a soldier again. I took my back off the door for the first time in a week, $N, " +
      "and found I'd worn the paint away.",
    objectives: [kill('gale_wisp', 8, 'Gale Wisp scattered')],
    xpReward: 5000,
    copperReward: 2600,
    itemRewards: {},
    requiresQuest: 'q_gc_keeper_of_the_flame',
  },
  q_gc_the_far_shore: {
    name: 'The Far Shore',
    giverNpcId: 'keeper_bram',
    turnInNpcId: 'salvager_edda',
    text:
      "From the lamp room I can see the Wreckfields, and there's a light walks there at night, just my height and " +
      'just my colour. A ship that took it for mine would go straight on the rocks. A woman called Edda camps there, ' +
      "at the north end of the cliff road. Ask her who carries it, $N. I'm afraid I know.",
    completionText:
      "Tall fellow, keeper's coat, been dead a good while? He goes by about eleven. I'd have complained, $N, only he " +
      'has been so good for business.',
    objectives: [talkTo('salvager_edda', 'Find Salvager Edda')],
    xpReward: 2800,
    copperReward: 1100,
    itemRewards: {},
    requiresQuest: 'q_gc_lanterns_on_the_shear',
    minLevel: 20,
  },
  q_gc_dead_mens_cargo: {
    name: "Dead Men's Cargo",
    ...givenBy('salvager_edda'),
    text:
      'I never took from a wreck with anyone left to claim it, and now the crews get up and stand by their goods. It ' +
      "makes a thief of me. Lay six deckhands to rest, $N; they're north of my fire and along the shore to the east. " +
      'Then fetch the three crates off the north road. I want to see the bills of lading.',
    completionText:
      "Lamp oil, lamp oil and lamp oil. He isn't wrecking just anybody, $N. He is picking the ships that supply the " +
      'Beacon, and keeping it for his own.',
    objectives: [
      kill('drowned_deckhand', 6, 'Drowned Deckhand laid to rest'),
      interact('wreckfield_flotsam_crate', 3, 'Flotsam Crate salvaged'),
    ],
    xpReward: 5400,
    copperReward: 2800,
    itemRewards: {},
    requiresQuest: 'q_gc_the_far_shore',
  },
  q_gc_the_wreck_warden: {
    name: 'The Wreck Warden',
    ...givenBy('salvager_edda'),
    text:
      "His name was Garrow. He let the Beacon go out for one hour, forty years back, and his own son's ship struck; " +
      "the town agreed to forget it, and he walked into the sea. He thinks he's lighting the boy home. You'll find " +
      'him just east of here, among the ribs. It will take two, $N. Put the lamp out last.',
    completionText:
      "Only one light on the coast tonight. Look, Bram's dipped it, three times; that's what they do for a keeper. " +
      "I'll be poorer, $N, and I find I don't mind.",
    objectives: [kill('the_wreck_warden', 1, 'The Wreck Warden felled')],
    xpReward: 6200,
    copperReward: 3800,
    itemRewards: forEveryone('wreck_wardens_mantle'),
    requiresQuest: 'q_gc_dead_mens_cargo',
    minLevel: 20,
    suggestedPlayers: 2,
  },
});

/** The table is written in the order of the story. */
export const galecrestQuestOrder: string[] = Object.keys(galecrestQuests);
