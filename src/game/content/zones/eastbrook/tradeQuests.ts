/*
 * Holds the profession quests of Eastbrook as plain data: one introduction, four first
 * attunements, four ways back to a trade once left, four work orders and a change of hobby. Each
 * entry takes its giver from `givenBy` and its objectives from `gather`, `kill` or `collect`, and
 * `keyedById` turns the table into the exported record. What a finished quest does to the player's
 * trades is only named here, in `completionEffect`. An attunement and its amends quest belong
 * together through the same `pairId` string, the first with mode 'new' and the second with
 * 'return'.
 */
import { keyedById } from '../keyedById';
import { collect, gather, givenBy, kill, type QuestDef, WORK_ORDER_CADENCE_TICKS } from '../quest';

/**
 * Every `gather` quest lists its tool in `requiredItems`: the pick for ore, the sickle for herbs.
 * The amends entries write a count of 5 beside the 'archetypeAmends' resolver, and the attunement
 * texts promise 5, then 8, then 11, so the count and those four texts must change together. Amends
 * quests repeat without a cadence, while work orders and the hobby switch wait for
 * `WORK_ORDER_CADENCE_TICKS`. Alchemy is in two pairs, so a single craft does not tell which pair
 * is meant; use the whole `pairId`. Only the introduction leaves out `shareable: false`, and only
 * the hobby switch requires an earlier quest.
 */
export const eastbrookTradeQuests = keyedById<QuestDef>({
  q_prof_intro: {
    name: 'A Trade for Every Hand',
    ...givenBy('foreman_odell'),
    text:
      'Any fool can hit a wolf. Hit a rock properly and you will never go hungry. Here is a pick; the pointed end ' +
      'goes away from you. Follow the south-east road to the Copper Dig and look for split stones with a bright ' +
      'seam, round about where the road ends. Work five veins, $N. The diggers there will object, so go when you ' +
      'can argue with them.',
    completionText:
      'Blisters in all the right places. Keep the pick. Darva at the forge pays for copper, and she is nearly ' +
      'always in want of it.',
    objectives: [gather('ore', 5, 'Ore vein harvested')],
    xpReward: 150,
    copperReward: 50,
    itemRewards: {},
    requiredItems: ['copper_mining_pick'],
  },
  q_prof_attune_smith: {
    name: "The Smith's Promise",
    ...givenBy('forgemistress_darva'),
    text:
      'Blades and plate are one trade, the question and the answer. If you want it, work three veins at the ' +
      'Copper Dig, down the south-east road, and come back with the dust on you. But the forge is jealous. Leave ' +
      'it later, and coming back will cost you labour: five beasts the first time, then eight, then eleven and ' +
      'more.',
    completionText: 'Then you are a smith. A bad one, but that part is curable.',
    objectives: [gather('ore', 3, 'Ore vein harvested')],
    xpReward: 150,
    copperReward: 0,
    itemRewards: {},
    shareable: false,
    requiredItems: ['copper_mining_pick'],
    completionEffect: { type: 'attunePair', mode: 'new', pairId: 'weaponcrafting+armorcrafting' },
  },
  q_prof_attune_outfitter: {
    name: "The Outfitter's Measure",
    ...givenBy('weaver_ottilie'),
    text:
      'Hide and cloth, needle for both. Go east of the wall to Sableweb and cull four lurkers, and look at how ' +
      'they finish a corner before you do it. Then the trade is yours, if you will keep to it. Leave it later, ' +
      'and coming back will cost you labour: five beasts the first time, then eight, then eleven and more.',
    completionText: 'You did look. I can tell, because you are ashamed of your hem.',
    objectives: [kill('webwood_spider', 4, 'Sableweb Lurker culled')],
    xpReward: 150,
    copperReward: 0,
    itemRewards: {},
    shareable: false,
    completionEffect: { type: 'attunePair', mode: 'new', pairId: 'leatherworking+tailoring' },
  },
  q_prof_attune_apothecary: {
    name: 'A Recipe Worth Keeping',
    ...givenBy('cook_marlow'),
    text:
      'A stew and a potion differ only in how much you are allowed to have. I teach both. Hunt four boars out of ' +
      'the west gate, so that you know where dinner comes from. But a pot wants stirring. Leave it later, and ' +
      'coming back will cost you labour: five beasts the first time, then eight, then eleven and more.',
    completionText: 'Good. Here is the first secret: more butter. The second is the same.',
    objectives: [kill('wild_boar', 4, 'Wild Boar hunted')],
    xpReward: 150,
    copperReward: 0,
    itemRewards: {},
    shareable: false,
    completionEffect: { type: 'attunePair', mode: 'new', pairId: 'alchemy+cooking' },
  },
  q_prof_attune_bombardier: {
    name: 'A Volatile Arrangement',
    ...givenBy('tinker_gizzel'),
    text:
      'Springs and powders. Apart, two dull trades; together, look at my eyebrows. Cut three patches of herb on ' +
      'the west shore of Mirror Lake, up the north-east road, and I shall show you. Only do be sure. Leave it ' +
      'later, and coming back will cost you labour: five beasts the first time, then eight, then eleven and more.',
    completionText: 'Splendid. Now we dry them, grind them, and go and stand behind the armoury.',
    objectives: [gather('herb', 3, 'Herb patch harvested')],
    xpReward: 150,
    copperReward: 0,
    itemRewards: {},
    shareable: false,
    requiredItems: ['gathering_sickle'],
    completionEffect: { type: 'attunePair', mode: 'new', pairId: 'engineering+alchemy' },
  },
  q_prof_amends_smith: {
    name: 'Back to the Forge',
    ...givenBy('forgemistress_darva'),
    text:
      'So the other trade did not love you back. I kept your apron; I have been wiping my hands on it. Go north ' +
      'to Wolf Run and thin the wolves that worry my charcoal burners, and we shall say no more.',
    completionText: 'That will do. The bellows are where you left them.',
    objectives: [kill('forest_wolf', 5, 'Forest Wolf slain')],
    xpReward: 100,
    copperReward: 0,
    itemRewards: {},
    repeatable: true,
    shareable: false,
    resolvedObjectiveCounts: 'archetypeAmends',
    completionEffect: { type: 'attunePair', mode: 'return', pairId: 'weaponcrafting+armorcrafting' },
  },
  q_prof_amends_outfitter: {
    name: 'Threads Rejoined',
    ...givenBy('weaver_ottilie'),
    text:
      'A cut thread can be joined, but there is always a knot, and I shall always know where it is. Go east to ' +
      'Sableweb and cull the lurkers until I feel better. It takes longer each time.',
    completionText: 'There. From the front, nobody would ever guess.',
    objectives: [kill('webwood_spider', 5, 'Sableweb Lurker culled')],
    xpReward: 100,
    copperReward: 0,
    itemRewards: {},
    repeatable: true,
    shareable: false,
    resolvedObjectiveCounts: 'archetypeAmends',
    completionEffect: { type: 'attunePair', mode: 'return', pairId: 'leatherworking+tailoring' },
  },
  q_prof_amends_apothecary: {
    name: 'Back on the Stove',
    ...givenBy('cook_marlow'),
    text:
      'I am not hurt. I laid your place every evening and then ate it myself, that is all. If you want your spoon ' +
      'back, go out of the west gate to Boar Meadow and fill my larder again.',
    completionText: 'Come here. No, I am not crying, it is the onions. There are always onions.',
    objectives: [kill('wild_boar', 5, 'Wild Boar hunted')],
    xpReward: 100,
    copperReward: 0,
    itemRewards: {},
    repeatable: true,
    shareable: false,
    resolvedObjectiveCounts: 'archetypeAmends',
    completionEffect: { type: 'attunePair', mode: 'return', pairId: 'alchemy+cooking' },
  },
  q_prof_amends_bombardier: {
    name: 'The Ledger Grows',
    ...givenBy('tinker_gizzel'),
    text:
      'I keep a ledger of those who walk out, and it gathers interest. The diggers at the end of the south-east ' +
      'road have been stealing my fuses for their hats. Settle with them and I shall settle with you.',
    completionText: 'Paid in full. I would tear out the page, but it has already caught fire.',
    objectives: [kill('tunnel_rat', 5, 'Deeprock Digger exterminated')],
    xpReward: 100,
    copperReward: 0,
    itemRewards: {},
    repeatable: true,
    shareable: false,
    resolvedObjectiveCounts: 'archetypeAmends',
    completionEffect: { type: 'attunePair', mode: 'return', pairId: 'engineering+alchemy' },
  },
  q_prof_workorder_forge: {
    name: 'Forge Work Order',
    ...givenBy('forgemistress_darva'),
    text:
      'The marshal wants hinges for six gates, and I cannot make them out of his tone of voice. Bring me eight ' +
      'lumps of copper ore. The veins are at the end of the south-east road, and I sell picks, $N.',
    completionText: 'Good weight, not much rock in it. Ask again in a while; hinges are never finished.',
    objectives: [collect('copper_ore', 8, 'Copper Ore delivered')],
    xpReward: 100,
    copperReward: 16,
    itemRewards: {},
    repeatable: true,
    shareable: false,
    repeatCadenceTicks: WORK_ORDER_CADENCE_TICKS,
  },
  q_prof_workorder_kitchens: {
    name: 'Kitchens Work Order',
    ...givenBy('cook_marlow'),
    text:
      'The miners have been idle three weeks, and it has made them hungrier than work ever did. I need eight cuts ' +
      'of game meat, $N. The boars out of the west gate are made of it, if you carve them properly.',
    completionText: 'Lovely. That is luncheon. Come back before they start thinking about supper.',
    objectives: [collect('game_meat', 8, 'Game Meat delivered')],
    xpReward: 100,
    copperReward: 16,
    itemRewards: {},
    repeatable: true,
    shareable: false,
    repeatCadenceTicks: WORK_ORDER_CADENCE_TICKS,
  },
  q_prof_workorder_loom: {
    name: 'Loom Work Order',
    ...givenBy('weaver_ottilie'),
    text:
      'There is a wedding at harvest, and the bride has asked for silk without asking whose. Bring me six skeins ' +
      'from the lurkers of Sableweb, east of the wall, $N, and pick the flies out on the way.',
    completionText: 'She will look like a queen. She may find it a little hard to let go of the bouquet.',
    objectives: [collect('spider_silk', 6, 'Spider Silk delivered')],
    xpReward: 100,
    copperReward: 15,
    itemRewards: {},
    repeatable: true,
    shareable: false,
    repeatCadenceTicks: WORK_ORDER_CADENCE_TICKS,
  },
  q_prof_workorder_toolworks: {
    name: 'Toolworks Work Order',
    ...givenBy('tinker_gizzel'),
    text:
      'I need eight ironbark logs for a wheel. It is the same wheel as last time; parts of it are still coming ' +
      'down. Take a handaxe to the blazed trunks east of the wall in Sableweb, $N, or north beyond Wolf Run.',
    completionText: 'Sound and dry. This time I shall try it with the brake on.',
    objectives: [collect('ironbark_log', 8, 'Ironbark Log delivered')],
    xpReward: 100,
    copperReward: 16,
    itemRewards: {},
    repeatable: true,
    shareable: false,
    repeatCadenceTicks: WORK_ORDER_CADENCE_TICKS,
  },
  q_prof_hobby_switch: {
    name: 'A Different Pastime',
    ...givenBy('smith_haldren'),
    text:
      'A body needs one thing it does badly for pleasure. I press flowers. Tell anyone and I shall deny it. If ' +
      'you fancy a change of pastime, walk up the north-east road to Mirror Lake, cut three patches of herb along ' +
      'the shore, and think it over.',
    completionText: 'Made up your mind? Good. Leave the small blue one, if you have no use for it.',
    objectives: [gather('herb', 3, 'Herb patch harvested')],
    xpReward: 0,
    copperReward: 0,
    itemRewards: {},
    requiresQuest: 'q_prof_intro',
    repeatable: true,
    shareable: false,
    repeatCadenceTicks: WORK_ORDER_CADENCE_TICKS,
    requiredItems: ['gathering_sickle'],
    completionEffect: { type: 'switchHobby' },
  },
});
