// What besieges Highwatch is itself running from something, or paid by it.

import { keyedById } from '../keyedById';
import { collect, forEveryone, givenBy, kill, type QuestDef } from '../quest';

export const garrisonQuests = keyedById<QuestDef>({
  q_highwatch_summons: {
    name: 'The Watch on the Peaks',
    giverNpcId: 'brother_aldric_fen',
    turnInNpcId: 'captain_thessaly',
    text:
      'The third voice is on the mountain, $N, and the captain at Highwatch has been writing for help since ' +
      'harvest. Take the north gate and keep to the straight road, through the pass and up until your ears ache. ' +
      'Her summonses lie just south of the well there; take one to her, or she will think you have come for the ' +
      'view. I shall get a lift with the turnips.',
    completionText:
      'Somebody read one! I had them put out by the well because the couriers stopped coming back for more. Welcome ' +
      'to Highwatch, $N. We have ogres to the east, a storm to the west, the dead to the north and cats to the ' +
      'south. Your priest got here an hour ago and says it is worse than I think.',
    objectives: [collect('highwatch_summons', 1, 'Highwatch Summons')],
    xpReward: 500,
    copperReward: 500,
    itemRewards: {},
    minLevel: 12,
  },
  q_stalkers: {
    name: 'Stalkers on the Ridge',
    ...givenBy('captain_thessaly'),
    text:
      'Everything we eat comes up the south road, and the stalkers have come down off the tops to sit beside it. I ' +
      'lost two men last week bringing in a load of onions. I had to write to their mothers and make it sound like ' +
      'a battle. The cats lie on the ridges either side of the road, south of the wall. Kill twelve, $N. Bind ' +
      'whatever they open; it does not stop by itself.',
    completionText:
      'Twelve, and the carts came in whole. They never used to hunt so low. I should like to know what is up there ' +
      'that a stalker would rather not live next to.',
    objectives: [kill('ridge_stalker', 12, 'Ridge Stalker slain')],
    xpReward: 2200,
    copperReward: 1000,
    itemRewards: {},
  },
  q_stalker_pelts: {
    name: 'First Frost at Highwatch',
    ...givenBy('quartermaster_bree'),
    text:
      'First frost last night, and the crown has sent me forty pairs of summer boots. I have a sentry who cannot ' +
      'tell me how many toes he has without looking. Stalker fur, turned inward, is the only thing for it. Go down ' +
      'the south road to the ridges and bring me eight pelts, and put a hat on.',
    completionText:
      'Oh, that is good thick stuff. That is sixteen feet seen to, and I had enough over from the tails for a pair ' +
      "in your size. No, don't thank me, just wear them.",
    objectives: [collect('ridge_stalker_pelt', 8, 'Ridge Stalker Pelt')],
    xpReward: 2300,
    copperReward: 1000,
    itemRewards: forEveryone('ridgestalker_treads'),
  },
  q_stalkers_return: {
    name: 'The Stalkers Return',
    ...givenBy('captain_thessaly'),
    text:
      'There are more of them. You cleared the ridge, and by morning the next lot had come down and were lying in ' +
      'the same warm hollows. The whole mountain is emptying itself onto my road. I am sorry, $N; I hate giving the ' +
      'same order twice. Go south again, both ridges, fourteen this time. And look at their backs for me.',
    completionText:
      'Clawed from behind, all of them, and by one paw. Then they are not just leaving, they are being shoved. I ' +
      'know that paw, $N. I had hoped he had died of spite.',
    objectives: [kill('ridge_stalker', 14, 'Ridge Stalker slain')],
    xpReward: 2400,
    copperReward: 1100,
    itemRewards: {},
    requiresQuest: 'q_stalkers',
    minLevel: 13,
  },
  q_stalker_cloaks: {
    name: 'Cloaks for the Watch',
    ...givenBy('quartermaster_bree'),
    text:
      'Now that they can feel their feet, they have noticed the rest. The night watch has one cloak among ten and ' +
      'hands it along the wall like a baby. I want ten more pelts from the ridges south of here, $N, big ones, with ' +
      'the shoulders on. If the captain is sending you that way anyhow, it is hardly even a favour.',
    completionText:
      'Ten cloaks. I shall sew their names in, and they will grumble, and each of them will check that his is spelt ' +
      'right. Have some soup before you go.',
    objectives: [collect('ridge_stalker_pelt', 10, 'Ridge Stalker Pelt')],
    xpReward: 2400,
    copperReward: 1200,
    itemRewards: {},
    requiresQuest: 'q_stalker_pelts',
    minLevel: 13,
  },
  q_old_cragmaw: {
    name: 'Old Cragmaw',
    ...givenBy('captain_thessaly'),
    text:
      'Old Cragmaw had the summit for twenty years, and something has turned him out of it. Now he is taking it out ' +
      'on every cat below him, and they on us. He has denned at the far east end of Stalker Ridge, south-east of ' +
      'the wall. He has killed five of mine, $N, each of whom went alone. Take a friend. When he is nearly done he ' +
      'gets very much worse.',
    completionText:
      'Frost-burn on his pads, and his whiskers singed by lightning. So that is what it takes to move him. I can ' +
      'strike the south off my list; it is the first time the list has got shorter.',
    objectives: [kill('old_cragmaw', 1, 'Old Cragmaw slain')],
    xpReward: 2700,
    copperReward: 1500,
    itemRewards: {},
    requiresQuest: 'q_stalkers_return',
    suggestedPlayers: 2,
  },
  q_kobold_tunnels: {
    name: 'Deeprock Trouble',
    ...givenBy('loremaster_caddis'),
    text:
      'The Deeprock tunnelers dig downward. All the authorities agree; it is in the name. Yet this year they are ' +
      'digging up and out, as far off as Eastbrook, and one gallery is now nine yards from my cellar, where the ' +
      'folios are. Their burrows lie south-west of the wall. Kindly remove twelve, $N, and note which way they are ' +
      'facing.',
    completionText:
      'Away from the north, every one? Then it is not a migration but a rout, and I have been wrong in print. How ' +
      'exhilarating. It is years since that happened.',
    objectives: [kill('deeprock_kobold', 12, 'Deeprock Tunneler slain')],
    xpReward: 2500,
    copperReward: 1200,
    itemRewards: {},
    minLevel: 14,
  },
  q_glowing_wax: {
    name: 'Strange Wax',
    ...givenBy('quartermaster_bree'),
    text:
      "One of the lads brought back a tunneler's candle, and it has been alight on my shelf for nine days without " +
      'getting shorter. Do you know what I spend on candles? Get me six lumps of that wax from the burrows to the ' +
      'south-west. Keep away from their foreman, the one with the powder kegs. He is more than one of you.',
    completionText:
      'It is warm. It is warm all the way through, and it goes in and out a bit, like breathing. Caddis says it is ' +
      'not wax, it is something that has seeped from between scales. I think we shall go on buying candles.',
    objectives: [collect('glowing_wax', 6, 'Glowing Wax')],
    xpReward: 2500,
    copperReward: 1200,
    itemRewards: {},
    requiresQuest: 'q_kobold_tunnels',
  },
  q_ogre_edges: {
    name: 'Ogres at the Foothills',
    ...givenBy('scout_maren_highwatch'),
    text:
      'Ogres. Usually three or four, arguing. Now dozens, in the foothills, facing the same way. Somebody has had a ' +
      'word. Take the north-east road and you will smell them before the second bend. Thin them by twelve, $N. One ' +
      'blow in five will ring your head like a pan, so start every fight with something to spare.',
    completionText:
      'Twelve. Went through their pockets after. New coin, all the same minting, and they have been trying to eat ' +
      "it. Ogres don't get hired. Somebody is hiring ogres.",
    objectives: [kill('thornpeak_ogre', 12, 'Thornpeak Ogre slain')],
    xpReward: 2900,
    copperReward: 1400,
    itemRewards: {},
    minLevel: 15,
  },
  q_ogre_totems: {
    name: 'Totems of War',
    ...givenBy('scout_maren_highwatch'),
    text:
      'Each clan plants a totem when it joins a war. No totem, no clan: they forget what they came for and go home. ' +
      'There are seven round the war-camp, at the end of the north-east road. Pull six. The crushers there are ' +
      "three people's work apiece, so this is creeping, not fighting. Go round the outside. Think like a rock.",
    completionText:
      'Six. Old skulls, new paint. Eye shut, mouth open, and this time it has fangs and a long neck. Same firm as ' +
      'the marsh, $N. Head office.',
    objectives: [collect('ogre_war_totem', 6, 'Ogre War Totem')],
    xpReward: 2800,
    copperReward: 1400,
    itemRewards: {},
    requiresQuest: 'q_ogre_edges',
  },
  q_ogre_bounty: {
    name: "The Captain's Bounty",
    ...givenBy('captain_thessaly'),
    text:
      'Maren tells me that four clans have wandered off, and that one ogre is going round fetching them back by the ' +
      'ear. Brakka. He put the hole in my east wall last spring, with his head, to see if he could. There is a ' +
      'bounty, and I have put my own pay to it. He keeps just north of the road in the foothills, north-east of ' +
      'here. Take help if you can find it, $N.',
    completionText:
      'The masons have asked if they may have the skull. They want to build it into the repair. I ought to have ' +
      'said no.',
    objectives: [kill('brakka_wallbreaker', 1, 'Brakka the Wallbreaker slain')],
    xpReward: 3000,
    copperReward: 1500,
    itemRewards: {},
    requiresQuest: 'q_ogre_totems',
    rev: 1,
  },
  q_crushers: {
    name: 'Break the War-Camp',
    ...givenBy('captain_thessaly'),
    text:
      'Drogmar has kept his best back: crushers, in iron, drilled to walk through a gate. If they come, we shall ' +
      'hold for about as long as it takes to say so. So we go to them. The war-camp is at the end of the north-east ' +
      'road. Take two others, $N, draw them out singly, and kill ten. They will knock the weapon from your hand; ' +
      'have a plan for that.',
    completionText:
      'Ten. I have been doing that sum every night for a month, and this is the first time it has come out with any ' +
      'of us left over.',
    objectives: [kill('ogre_crusher', 10, 'Thornpeak Crusher slain')],
    xpReward: 3600,
    copperReward: 2000,
    itemRewards: {},
    minLevel: 16,
    suggestedPlayers: 3,
  },
  q_drogmar: {
    name: 'Warlord Drogmar',
    ...givenBy('captain_thessaly'),
    text:
      'Drogmar sent me terms this morning. He spelt them out in goats. He is being paid to keep our eyes on the ' +
      'east while something is finished in the north, and he is the only ogre alive who can hold a thought that ' +
      'long. He has the great tent at the back of the war-camp. Take two with you, $N, and be quick: the longer he ' +
      'fights, the harder he hits.',
    completionText:
      'They are leaving. You can see them from the wall, going off in all directions, hitting each other. It is ' +
      'beautiful. Take what you like from his hoard, $N, and then help me turn this garrison round to face north.',
    objectives: [kill('warlord_drogmar', 1, 'Warlord Drogmar slain')],
    xpReward: 4000,
    copperReward: 2500,
    itemRewards: { warrior: 'drogmars_skullcleaver', mage: 'ogre_bonecharm_staff', rogue: 'gutripper_shiv' },
    requiresQuest: 'q_crushers',
    suggestedPlayers: 3,
  },
  q_elementals: {
    name: 'The Mountain Wakes',
    ...givenBy('loremaster_caddis'),
    text:
      'Stormcrag has begun to walk about. Not all of it; pieces, some eight feet high, with weather in them. Harbin ' +
      "holds that elementals are a mountain's dreams. If so, this one is sleeping badly. Follow the north-west road " +
      'to its end and break up twelve, $N. They numb the legs, so do not count on running away. I did, and it took ' +
      'all afternoon.',
    completionText:
      'And the fragments went on twitching in time with each other? About once in four breaths? That is a pulse. ' +
      'Oh, bother. I shall have to cite Harbin.',
    objectives: [kill('stormcrag_elemental', 12, 'Stormcrag Elemental slain')],
    xpReward: 3600,
    copperReward: 1800,
    itemRewards: {},
    minLevel: 16,
  },
  q_shard_cores: {
    name: 'Cores of the Storm',
    ...givenBy('loremaster_caddis'),
    text:
      'One cannot publish on twitching. I need the cores, the bright knot in the middle where the storm is kept. ' +
      'With six I can lay them out on the floor and see which way they roll. Back north-west to Stormcrag, $N. ' +
      'Carry them in separate pockets, and do not shake hands with anyone on the way home.',
    completionText:
      'They roll north-east, all six, and stop in a line that points from the crag at the old sanctum. The mountain ' +
      'is not the sleeper, $N. The mountain is the blanket. Though if this goes on, the blanket will get up too: ' +
      'the herdsmen call it Thunzharr.',
    objectives: [collect('storm_core', 6, 'Storm Core')],
    xpReward: 3700,
    copperReward: 1800,
    itemRewards: {},
    requiresQuest: 'q_elementals',
  },
  q_kazzix: {
    name: 'The Shardlord',
    ...givenBy('loremaster_caddis'),
    text:
      'There is one elemental that has a name, and answers to it, which raises questions I have not time for. ' +
      'Kazzix was split from the summit on the night the sanctum was sealed, and his heartshard should have kept ' +
      'the sound of it, as amber keeps a fly. He is beyond Stormcrag, north-west past the second field of them. ' +
      'Dress warmly, $N; his touch goes on biting.',
    completionText:
      'Hush. There: hammers, and a great many people praying, and under that something turning over. They did not ' +
      'kill it. The histories all say that they killed it. Have these leggings; I shall be indoors for some time, ' +
      'correcting things.',
    objectives: [collect('kazzix_heartshard', 1, "Kazzix's Heartshard")],
    xpReward: 3800,
    copperReward: 2000,
    itemRewards: forEveryone('stormshard_leggings'),
    minLevel: 17,
  },
});
