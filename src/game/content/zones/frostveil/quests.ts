// The aurora is writing something, and what it spells comes true on the ground below. It has got as far as the name of
// an old winter.

import { keyedById } from '../keyedById';
import { collect, escort, forEveryone, givenBy, interact, kill, type QuestDef, talkTo } from '../quest';

export const frostveilQuests = keyedById<QuestDef>({
  q_fv_snowline_report: {
    name: 'Word from the Snowline',
    giverNpcId: 'scout_einna',
    turnInNpcId: 'warden_kaldra',
    text:
      "I've marked the snowline with a stake every autumn for six years. This year I had to move the stake four " +
      "times, and this morning I couldn't find it. Warden Kaldra needs to hear that, $N. Icemantle is straight up " +
      "the road, north. Don't sit down on the way, however nice it looks.",
    completionText:
      "Four times. It stopped short of that in my grandmother's day, and she had to eat a saddle. Come in, $N.",
    objectives: [talkTo('warden_kaldra', 'Report to Warden Kaldra')],
    xpReward: 2400,
    copperReward: 900,
    itemRewards: {},
    minLevel: 16,
  },
  q_fv_wolves_at_the_door: {
    name: 'Wolves at the Door',
    ...givenBy('warden_kaldra'),
    text:
      'Wolves I understand. They keep the heights, we keep the road. Now they lie across the road and will not go ' +
      'back up, and no wood has come in for nine days. One pack is on the tarn road, north-west. The other is ' +
      'north-east, toward the Shiverfen. Ten, $N.',
    completionText: 'Thin, were they, $N? Looking over their shoulders? So something has taken the heights from them.',
    objectives: [kill('snowdrift_wolf', 10, 'Snowdrift Wolf slain')],
    xpReward: 4200,
    copperReward: 2000,
    itemRewards: {},
    requiresQuest: 'q_fv_snowline_report',
  },
  q_fv_winter_pelts: {
    name: 'Pelts for the Lodge',
    ...givenBy('hearthkeeper_maeve'),
    text:
      'Thirty-one people are sleeping in my lodge under nineteen blankets, and the arithmetic is making enemies. ' +
      'Since the wolves have come down to us, they can make themselves useful. Six thick pelts, $N, from the packs ' +
      'on either road north. The children have been promised the tails.',
    completionText:
      'Oh, you could lose a baby in that. I had enough left over to line these, $N. Put them on where I can see you ' +
      'do it.',
    objectives: [collect('thick_winter_pelt', 6, 'Thick Winter Pelt')],
    xpReward: 4200,
    copperReward: 2000,
    itemRewards: forEveryone('hearthlined_treads'),
    requiresQuest: 'q_fv_snowline_report',
  },
  q_fv_ember_caches: {
    name: 'Embers on the Tarn Road',
    ...givenBy('hearthkeeper_maeve'),
    text:
      'My hearth was lit by the first family over the pass and it has never been out. Each week we send live coals ' +
      'to the far huts in iron kettles. The last carrier met the wolves and came home faster without his load. Three ' +
      "kettles lie north-west, along the tarn road, $N. They'll keep another day at most.",
    completionText:
      "Still red in the middle. There, my dears, there, you're home. Not you; though you may stay as well.",
    objectives: [interact('hearth_ember_cache', 3, 'Ember Cache recovered')],
    xpReward: 4000,
    copperReward: 1900,
    itemRewards: {},
    requiresQuest: 'q_fv_snowline_report',
  },
  q_fv_lights_over_steps: {
    name: 'Lights over the Steps',
    giverNpcId: 'warden_kaldra',
    turnInNpcId: 'aurorist_veyla',
    text:
      'The lights used to come three nights a month. Now they are there at breakfast. I keep a woman on the Aurora ' +
      'Steps to tell me what such things mean, and she has stopped sending notes. Take the tarn road, $N, and keep ' +
      'north past the water. Bring back a short answer.',
    completionText:
      'A short answer! Very well, $N: the sky is writing, it is writing to someone, and that someone is not us.',
    objectives: [talkTo('aurorist_veyla', 'Find Aurorist Veyla')],
    xpReward: 2600,
    copperReward: 1000,
    itemRewards: {},
    requiresQuest: 'q_fv_wolves_at_the_door',
    minLevel: 17,
  },
  q_fv_silent_trapline: {
    name: 'The Silent Trapline',
    giverNpcId: 'hearthkeeper_maeve',
    turnInNpcId: 'trapper_brosk',
    text:
      'Brosk comes in every tenth day, sells his furs, says "Hm" and leaves. It\'s been sixteen, and I find I miss ' +
      'the conversation. He has a girl out there with him too, learning the trade. Their camp is in the Shiverfen, ' +
      'up the north-east road. Take a look for me, $N, and take a scarf.',
    completionText: "Maeve sent you? Hm. Counted the days, did she? Hm. Well, it's not me that's lost.",
    objectives: [talkTo('trapper_brosk', 'Find Trapper Brosk')],
    xpReward: 2600,
    copperReward: 1000,
    itemRewards: {},
    minLevel: 17,
  },
  q_fv_aurora_motes: {
    name: 'Motes of the Aurora',
    ...givenBy('aurorist_veyla'),
    text:
      'Whenever the aurora finishes a stroke, a drop falls off the end, and an ice wisp grows round it. So the whole ' +
      "text is floating about just north of my tent, in no particular order. They're harmless until struck. Collect " +
      "six motes, $N, and I'll try them in rows until they make sense.",
    completionText: '"Wake", "old", "white", "come", "down", and a comma. I do not care for any arrangement of those.',
    objectives: [collect('aurora_mote', 6, 'Aurora Mote')],
    xpReward: 4400,
    copperReward: 2200,
    itemRewards: {},
    requiresQuest: 'q_fv_lights_over_steps',
  },
  q_fv_rime_unbound: {
    name: 'Rime Unbound',
    ...givenBy('aurorist_veyla'),
    text:
      'Anything the lights shine on long enough takes the message personally. Ice that has lain quiet since the ' +
      'world was made is standing up and walking south. There are rime elementals on the shore of Glacier Tarn, and ' +
      'more just north of these Steps. Shatter eight, $N, before they find each other.',
    completionText:
      'The sky stammered just then. It uses them as we use fingers, to keep its place. You have cost it a line, $N.',
    objectives: [kill('rime_elemental', 8, 'Rime Elemental slain')],
    xpReward: 4400,
    copperReward: 2400,
    itemRewards: {},
    requiresQuest: 'q_fv_lights_over_steps',
  },
  q_fv_sprung_traps: {
    name: 'Sprites in the Traps',
    ...givenBy('trapper_brosk'),
    text:
      "Sprites. Cold's got into their reeds and made them spiteful. They've sprung my whole line and dragged the " +
      "irons off round the pool, north of here. Sent the girl to look for them, which I shouldn't have. Drive off " +
      "eight and fetch me four traps, $N. She'll have left a sign on one. I taught her that much.",
    completionText:
      'Red thread, tied twice. Means "gone for the road, being followed". Good knot, that. Never told her so.',
    objectives: [kill('fen_sprite', 8, 'Fen Sprite driven off'), interact('sprung_trap', 4, 'Trap recovered')],
    xpReward: 4800,
    copperReward: 2600,
    itemRewards: {},
    requiresQuest: 'q_fv_silent_trapline',
  },
  q_fv_howl_above: {
    name: 'The Howl on the Terraces',
    ...givenBy('warden_kaldra'),
    text:
      'Howlers drove the wolves down. That much I have from the tracks. They are twice the weight and have never ' +
      'left the top terraces, yet now they are on the lowest, north-west of the Aurora Steps. Next they will be ' +
      'here. Kill eight, $N, and look at their backs for me.',
    completionText:
      'Clawed from behind. Five marks, wider than a door. I know that hand; it is carved over our chapel.',
    objectives: [kill('terrace_howler', 8, 'Terrace Howler slain')],
    xpReward: 5000,
    copperReward: 2600,
    itemRewards: {},
    requiresQuest: 'q_fv_lights_over_steps',
    minLevel: 18,
  },
  q_fv_seeing_wren_home: {
    name: 'Seeing Wren Home',
    giverNpcId: 'trapper_brosk',
    turnInNpcId: 'aurorist_veyla',
    text:
      "Wren's on the high road, north-west of here, with her back to a rock. I'd go, but this leg was in the fourth " +
      "trap. Don't bring her to me, there's nothing here but a cold tent. Walk her to the stargazing woman on the " +
      'Steps, $N. Whatever jumps her, hit it first so it turns on you.',
    completionText:
      'She is thawing nicely, and has already corrected my firewood. Brosk said what about a knot? Tell her ' +
      'yourself, $N; I want to watch.',
    objectives: [escort('esc_fv_wren', 'Apprentice Wren seen safely to the Aurora Steps')],
    xpReward: 5400,
    copperReward: 3000,
    itemRewards: {},
    requiresQuest: 'q_fv_sprung_traps',
    minLevel: 18,
  },
  q_fv_frostmane_tyrant: {
    name: 'The Frostmane Tyrant',
    ...givenBy('warden_kaldra'),
    text:
      "My grandmother's winter had a name. They walled it into the Howling Terraces, far north-west, and called it a " +
      'story. Veyla says the sky has been calling it for a month, and it is up. While the Frostmane walks, the snow ' +
      'walks ahead of him. Take a second blade, $N. I want my spring.',
    completionText:
      'Listen. That is the eaves, dripping. Einna has found her stake. You have my thanks, $N, and a second log on ' +
      'your fire.',
    objectives: [kill('frostmane_yeti', 1, 'The Frostmane slain')],
    xpReward: 6000,
    copperReward: 3600,
    itemRewards: forEveryone('frostmane_mantle'),
    requiresQuest: 'q_fv_howl_above',
    minLevel: 19,
    suggestedPlayers: 2,
  },
});

/** The table is written in the order of the story. */
export const frostveilQuestOrder: string[] = Object.keys(frostveilQuests);
