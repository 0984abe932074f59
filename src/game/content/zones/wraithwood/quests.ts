// Gallowmere buries more people than it has. They are the quarry of a huntsman who was hanged here for riding down a
// man, and who blows his horn every night to have them up again.

import { keyedById } from '../keyedById';
import { collect, escort, forEveryone, givenBy, interact, kill, type QuestDef, talkTo } from '../quest';

export const wraithwoodQuests = keyedById<QuestDef>({
  q_ww_bells_of_gallowmere: {
    name: 'The Bells of Gallowmere',
    giverNpcId: 'lampman_cobb',
    turnInNpcId: 'sexton_marrow',
    text:
      'Did you hear a bell as you came up? Good. They ring it so folk can find the village. Did you hear a horn? Ah. ' +
      "Then you've been counted, $N, and the Sexton will want your name and your length. Straight north, and keep to " +
      "the road, even if it's your mother calling.",
    completionText:
      "Stand straight, please; I'll round it up. Don't be alarmed, $N, it is only a precaution. A good third of " +
      'those I measure never need it.',
    objectives: [talkTo('sexton_marrow', 'Report to Sexton Marrow')],
    xpReward: 2600,
    copperReward: 1000,
    itemRewards: {},
    minLevel: 19,
  },
  q_ww_silk_in_the_eaves: {
    name: 'Silk in the Eaves',
    ...givenBy('sexton_marrow'),
    text:
      'Our bell gets quieter every night. I went up to look and found it wrapped like a ham. The widowsilk spinners ' +
      "come over the roofs after dark, and I don't believe muffling bells is a spider's own idea. Kill ten, $N. Most " +
      "are in Widow's Thicket, north-east; there's another nest by the pool to the west.",
    completionText:
      "There's a note you can steer by. It was tied off with a huntsman's hitch, that silk. I have seen it once " +
      'before, on a gallows.',
    objectives: [kill('widowsilk_spinner', 10, 'Widowsilk Spinner slain')],
    xpReward: 4600,
    copperReward: 2200,
    itemRewards: {},
    requiresQuest: 'q_ww_bells_of_gallowmere',
  },
  q_ww_widows_skeins: {
    name: "The Widow's Skeins",
    ...givenBy('widow_tansy'),
    text:
      'They named the thicket after me, dear, which I thought forward. But I do go there for wicks. Cotton burns for ' +
      'the living only; a widowsilk wick can be seen from both sides. I am down to my last inch, and my hip is not ' +
      'up to being chased. Six skeins, $N, from the spinners up the north-east road.',
    completionText:
      "Lovely and clammy. I had some over from my third husband's shroud, so I have run you up a pair of these. He " +
      'only wore it twice.',
    objectives: [collect('widowsilk_skein', 6, 'Widowsilk Skein')],
    xpReward: 4800,
    copperReward: 2400,
    itemRewards: forEveryone('gravebound_silk_wraps'),
    requiresQuest: 'q_ww_bells_of_gallowmere',
  },
  q_ww_candles_at_the_bounds: {
    name: 'Candles at the Bounds',
    ...givenBy('widow_tansy'),
    text:
      'Four candles keep the wood out of Gallowmere, one on each of the old roads: south, north-east, north-west, ' +
      'and the chapel way. Something galloped round last night and blew them all out. Take this taper, $N, and light ' +
      'them again. If a voice says "allow me", don\'t.',
    completionText:
      'I can feel them from here, like four warm teeth. That is the village safe until it next occurs to him, $N. ' +
      'Have a barley sugar.',
    objectives: [interact('gallowmere_grave_candle', 4, 'Grave-candle relit')],
    xpReward: 4600,
    copperReward: 2200,
    itemRewards: {},
    requiresQuest: 'q_ww_bells_of_gallowmere',
  },
  q_ww_the_last_vicar: {
    name: 'The Last Vicar',
    giverNpcId: 'sexton_marrow',
    turnInNpcId: 'vicar_creel',
    text:
      'My register has nine hundred burials in it, for a parish of sixty, and some names come round every month. The ' +
      "first page is missing. Vicar Creel tore it out when he went to live in what's left of the Mournstone Chapel, " +
      'far north up the chapel road. Ask him for it, $N. He may be alive; he was never clear.',
    completionText:
      'I ate it, $N. It seemed the safest place. But I remember what it said, and since you have walked all this way ' +
      'through my congregation, you may as well hear.',
    objectives: [talkTo('vicar_creel', 'Find Vicar Creel')],
    xpReward: 2800,
    copperReward: 1100,
    itemRewards: {},
    requiresQuest: 'q_ww_silk_in_the_eaves',
    minLevel: 20,
  },
  q_ww_wraiths_of_the_tarn: {
    name: 'Wraiths of the Tarn',
    ...givenBy('vicar_creel'),
    text:
      'Lord Aumery ran out of deer and hunted a charcoal burner instead, and the village hanged him for it. Since ' +
      'then he hunts whoever he likes. Those he catches rise from the black tarn to be run again. They are all round ' +
      'this chapel, and north of the Glade. Give eight of them the night off, $N.',
    completionText:
      "They'll be back by the new moon, but they do so enjoy a lie-in. One of them was my organist, $N. I hope you " +
      'hit her quite hard.',
    objectives: [kill('wood_wraith', 8, 'Wood Wraith slain')],
    xpReward: 4800,
    copperReward: 2400,
    itemRewards: {},
    requiresQuest: 'q_ww_the_last_vicar',
  },
  q_ww_what_the_bark_holds: {
    name: 'What the Bark Holds',
    ...givenBy('vicar_creel'),
    text:
      'The trees we hanged him from have never got over it. They walk about the Hanging Glade, south-west of here, ' +
      'keeping his larder. Fell five shamblers, $N, and cut down the three bundles that hang there. Those are the ' +
      'jury. While he has them he can claim that the trial is still going on.',
    completionText:
      'Foreman, miller, and old Mrs Gedge. I have put the question to them and they have nodded, or at any rate ' +
      'settled. The verdict stands.',
    objectives: [
      kill('gravenbark_shambler', 5, 'Gravenbark Shambler felled'),
      interact('silkbound_remains', 3, 'Silkbound remains cut down'),
    ],
    xpReward: 5200,
    copperReward: 2800,
    itemRewards: {},
    requiresQuest: 'q_ww_the_last_vicar',
  },
  q_ww_walking_mosley_home: {
    name: 'Walking Mosley Home',
    ...givenBy('sexton_marrow'),
    text:
      'I sent my gravedigger up to the chapel on Monday to dig one grave, and the Vicar says he has done fourteen ' +
      "rather than face the walk back. I need him here. He's by the road just south of the ruin. Bring him down to " +
      'our north fence, $N, and be quick to hit whatever comes out of the trees at him.',
    completionText:
      'He has gone to bed with his spade. I had already written him in, $N, and it is the first time I have ever had ' +
      'to use the india rubber.',
    objectives: [escort('esc_ww_mosley', 'Gravedigger Mosley walked safely back to Gallowmere')],
    xpReward: 5600,
    copperReward: 3200,
    itemRewards: {},
    requiresQuest: 'q_ww_the_last_vicar',
    minLevel: 20,
  },
  q_ww_horn_of_the_huntsman: {
    name: 'The Horn of the Huntsman',
    ...givenBy('vicar_creel'),
    text:
      'Sentence having been confirmed, it wants only carrying out. He waits in his clearing, north-west of here, ' +
      'with the horn at his belt, and he has never in life or since met anything that ran toward him. Be two, $N. I ' +
      'shall read the burial service from here, loudly, and try to finish when you do.',
    completionText:
      '"...and stay there. Amen." Do you hear that? An owl, $N, an ordinary owl. I suppose I shall have to see about ' +
      'a roof.',
    objectives: [kill('pale_huntsman', 1, 'The Pale Huntsman unhorsed')],
    xpReward: 6200,
    copperReward: 3800,
    itemRewards: forEveryone('mantle_of_the_unhorsed'),
    requiresQuest: 'q_ww_what_the_bark_holds',
    minLevel: 20,
    suggestedPlayers: 2,
  },
});

/** The table is written in the order of the story. */
export const wraithwoodQuestOrder: string[] = Object.keys(wraithwoodQuests);
