// Rifts, which the islanders call breaks, are tearing the island open, and a fishing town has had to turn itself into a
// fort with whatever it had in the shed.

import { keyedById } from '../keyedById';
import { collect, escort, forEveryone, givenBy, interact, kill, type QuestDef, talkTo } from '../quest';

/**
 * Bell, Riftfields, song, stalkers and Great Break form one chain through `requiresQuest`; steel,
 * bells, moss and Bram all hang from the first quest and can be done in any order. An entry stands
 * below the one it requires, and `farshoreQuestOrder` takes its order from the keys, so moving an
 * entry changes that list as well. Quests that end with someone else spell out `giverNpcId` and
 * `turnInNpcId` in place of `givenBy`, and both people must list the id in `npcs.ts`. A new id has
 * to match there, in `requiresQuest`, and for Bram in `escorts.ts`.
 */
export const farshoreQuests = keyedById<QuestDef>({
  q_fs_bell_at_the_landing: {
    name: 'The Bell at the Landing',
    giverNpcId: 'bellkeeper_tam',
    turnInNpcId: 'warden_coalfast',
    text:
      'You walked here on purpose? Then I get to ring the small bell, which is for good news and still has the straw ' +
      "in it. The island's been splitting open since spring, $N, and things climb out of the cracks. Follow the " +
      'shore road north-west to Gullhaven and report to Warden Coalfast. Try to look like several people.',
    completionText:
      'I heard the small bell and turned out the guard, because none of us knew what it was. One volunteer. Well, ' +
      '$N, that is the largest force the mainland has sent us yet.',
    objectives: [talkTo('warden_coalfast', 'Report to Warden Coalfast')],
    xpReward: 150,
    copperReward: 60,
    itemRewards: {},
    minLevel: 2,
  },
  q_fs_hold_the_riftfields: {
    name: 'Hold the Riftfields',
    ...givenBy('warden_coalfast'),
    text:
      'The Riftfields were our barley. Now they are where the breaks open, and the wretches that crawl out are ' +
      "stripping what's left of the crop. If they finish it we starve by midwinter, walls or no walls. Take the road " +
      'to the Watch Meadow and bear north-west, $N. Kill ten, and come back; the second part is an order too.',
    completionText:
      'Both parts carried out. The reapers went in behind you and got eleven sacks. I have been writing "held" in ' +
      'the log for months, $N, and today I wrote "took".',
    objectives: [kill('breach_wretch', 10, 'Breach Wretch slain')],
    xpReward: 400,
    copperReward: 180,
    itemRewards: {},
    requiresQuest: 'q_fs_bell_at_the_landing',
  },
  q_fs_steel_for_the_redoubt: {
    name: 'Steel for the Redoubt',
    ...givenBy('quartermaster_edda'),
    text:
      "I've melted the anchors, the weathercock and the font. But those wretches have metal growing right through " +
      'them, poor brutes, and it takes an edge like nothing I ever saw. It hums a bit. Go out west to the ' +
      "Riftfields, $N, and pull me six good pieces. Don't put them in the same pocket as your compass.",
    completionText:
      "That's six spearheads, and six fishermen who can put down their oars. I beat the scraps into these for you. " +
      "If they twitch, there's a break about to open, or else it's going to rain.",
    objectives: [collect('breakscarred_steel', 6, 'Break-Scarred Steel')],
    xpReward: 450,
    copperReward: 200,
    itemRewards: forEveryone('saltforged_grips'),
    requiresQuest: 'q_fs_bell_at_the_landing',
  },
  q_fs_the_three_bells: {
    name: 'The Three Bells',
    ...givenBy('bellkeeper_tam'),
    text:
      "We've three watchbells, and each is supposed to pass the word to the next. Only they've not been tried since " +
      'the ground started moving, and a cracked bell is worse than none. Give each one a pull for me, $N. The first ' +
      "is just south of here, the second north of Gullhaven's fence. The third, I'm sorry to say, is in the " +
      'Riftfields.',
    completionText:
      "Ding, dang, and a good long dong! All sound. You'll have sent the whole town under its beds, $N, but they " +
      'needed the practice, and I timed them.',
    objectives: [interact('gullhaven_watchbell', 3, 'Watchbell rung')],
    xpReward: 400,
    copperReward: 180,
    itemRewards: {},
    requiresQuest: 'q_fs_bell_at_the_landing',
  },
  q_fs_song_before_the_break: {
    name: 'The Song Before the Break',
    giverNpcId: 'warden_coalfast',
    turnInNpcId: 'riftwatch_ollun',
    text:
      'Out on the Watch Meadow sits a man who claims he can hear a break before it opens. I had him down as cracked. ' +
      "Then I laid his notes beside my log, and he has been right nineteen times out of nineteen. Today's note just " +
      'says "Oh no". Go down the south-west road, $N, and ask Ollun to enlarge on it.',
    completionText:
      'Did I not put the rest? I beg his pardon. They have all been single notes, $N, one to a break. Since Sunday ' +
      'they have been tuning to each other, the way a choir does before it starts.',
    objectives: [talkTo('riftwatch_ollun', 'Find Riftwatch Ollun')],
    xpReward: 250,
    copperReward: 100,
    itemRewards: {},
    requiresQuest: 'q_fs_hold_the_riftfields',
    minLevel: 4,
  },
  q_fs_moss_and_mending: {
    name: 'Moss and Mending',
    ...givenBy('mender_saul'),
    text:
      "A wound from the breaks won't close unless it's packed with salt moss, and the riftspawn have grazed the " +
      'shore bare. They carry it about in their cheeks. I have nine people on my tables and moss for two. Kill six ' +
      'of the things, $N, and bring me four wads; try the Riftfields, out west, or the road to the Sundered Cliffs.',
    completionText:
      "Chewed already, which saves me a job. Hold this. Press. There, that's the cooper going to keep his leg, and " +
      "he'll tell everyone it was his constitution.",
    objectives: [kill('riftspawn', 6, 'Riftspawn slain'), collect('farshore_salt_moss', 4, 'Farshore Salt Moss')],
    xpReward: 700,
    copperReward: 350,
    itemRewards: {},
    requiresQuest: 'q_fs_bell_at_the_landing',
    minLevel: 4,
  },
  q_fs_bram_come_home: {
    name: 'Bram Come Home',
    ...givenBy('fisher_nell'),
    text:
      "He only went to lift the pots, three days ago, and I was short with him about the mud. Now Tam says there's a " +
      "boat on its side south of the Landing with somebody sitting under it. He won't dare the road alone. Walk him " +
      "home, $N, please. If anything goes for him, hit it, so it goes for you instead; I'm sorry, but I do mean " +
      'that.',
    completionText:
      'Look at the state of him! Look at his boots! Oh, you great, wet, stupid... Oh, $N, bless you. You can bring ' +
      'in all the mud you like, the pair of you.',
    objectives: [escort('esc_fs_bram', 'Fisher Bram seen safely home to Gullhaven')],
    xpReward: 800,
    copperReward: 400,
    itemRewards: {},
    requiresQuest: 'q_fs_bell_at_the_landing',
    minLevel: 5,
  },
  q_fs_stalkers_off_the_light: {
    name: 'Stalkers off the Light',
    ...givenBy('riftwatch_ollun'),
    text:
      "To find where the choir will sing I must listen at night, with a lamp to write by. But void stalkers can't " +
      'abide a lamp. They have no eyes, so I think it must be the noise it makes. They prowl west and south-west of ' +
      'this meadow, nearer every evening. Remove eight, $N, and I can get a bearing.',
    completionText:
      "One whole night's quiet, and I have it to within a yard. I rather wish I hadn't. All the little breaks are " +
      'only echoes, $N. The voice is at the Sundered Cliffs.',
    objectives: [kill('void_stalker', 8, 'Void Stalker slain')],
    xpReward: 600,
    copperReward: 300,
    itemRewards: {},
    requiresQuest: 'q_fs_song_before_the_break',
    minLevel: 5,
  },
  q_fs_the_great_break: {
    name: 'The Great Break',
    giverNpcId: 'riftwatch_ollun',
    turnInNpcId: 'warden_coalfast',
    text:
      'Something too big for its break is stuck halfway, and each time it heaves, the island cracks somewhere else. ' +
      'This morning it got its second shoulder through. It is at the end of the south road, on the Sundered Cliffs. ' +
      "Don't go alone, $N. If it ends well, tell the Warden; I shall know by the silence.",
    completionText:
      'Ollun came in an hour ago, lay down on my map and went to sleep. I was writing my twelfth letter to the ' +
      'mainland, $N. I have changed it to say that they need not trouble.',
    objectives: [kill('sundered_horror', 1, 'The Sundered Horror slain')],
    xpReward: 1100,
    copperReward: 600,
    itemRewards: forEveryone('mantle_of_the_unbroken_shore'),
    requiresQuest: 'q_fs_stalkers_off_the_light',
    minLevel: 6,
    suggestedPlayers: 2,
  },
});

/** The table is written in the order of the story. */
export const farshoreQuestOrder: string[] = Object.keys(farshoreQuests);
