// A king once asked that no day should dawn on which he was dead, and was taken at his word. The people have grown to
// love the night. Now he wants his morning.

import { keyedById } from '../keyedById';
import { collect, forEveryone, givenBy, interact, kill, type QuestDef, talkTo } from '../quest';

export const nightbloomQuests = keyedById<QuestDef>({
  q_nb_road_of_lanterns: {
    name: 'The Road of Lanterns',
    giverNpcId: 'lamplighter_sorrel',
    turnInNpcId: 'lira_dewsong',
    text:
      "Forty years I have lit this road, and never had to put a lamp out. But lately there's a greyness low in the " +
      "east, about the time my father used to call six o'clock. I don't like to name it. Follow the lanterns north " +
      'to Moonrest, $N, and mention it to Lira Dewsong.',
    completionText:
      'Sorrel has seen it too? I hoped it was my eyes. One hour of sun, $N, and everything that we grow here would ' +
      'be hay.',
    objectives: [talkTo('lira_dewsong', 'Find Lira Dewsong in Moonrest')],
    xpReward: 2600,
    copperReward: 950,
    itemRewards: {},
    minLevel: 19,
  },
  q_nb_striders_in_the_dark: {
    name: 'Striders in the Dark',
    ...givenBy('lira_dewsong'),
    text:
      'That grey has put the gloam striders in a panic. They hunt by the glow of whatever they are chasing, and ' +
      "they're gorging while they still can: lambs, moths, last week a bridesmaid's hat. Thin them by ten, $N. They " +
      'run north of Gloamfield, and out west beyond the Moonwell.',
    completionText:
      'The moths are back on the beds already. It is dreadful to be so frightened that one eats a hat, but I do know ' +
      'how they felt.',
    objectives: [kill('gloam_strider', 10, 'Gloam Strider slain')],
    xpReward: 4600,
    copperReward: 2200,
    itemRewards: {},
    requiresQuest: 'q_nb_road_of_lanterns',
  },
  q_nb_wool_by_moonlight: {
    name: 'Wool by Moonlight',
    ...givenBy('weaver_amelle'),
    text:
      'Lira wants covers for every bed in Gloamfield, in case of the worst. Only moonfleece will do, since it gives ' +
      "back the night that it grew in. The grazers don't hold with shearing, I'm afraid. You'll see them shining " +
      'north-east and north-west of the village, $N. Six tufts, to start.',
    completionText:
      'Enough for one bed, out of nine hundred. Well, it keeps the hands from shaking. I knitted you these while I ' +
      'was not thinking about it, $N.',
    objectives: [collect('moonfleece_tuft', 6, 'Moonfleece Tuft')],
    xpReward: 4600,
    copperReward: 2200,
    itemRewards: forEveryone('moonfleece_mitts'),
    requiresQuest: 'q_nb_road_of_lanterns',
  },
  q_nb_night_gardens: {
    name: 'The Night Gardens',
    ...givenBy('lira_dewsong'),
    text:
      'If it does come, I want something left to begin again from. The four oldest nightblooms stand in Gloamfield, ' +
      'up the north-east road, among the pools. All the rest are their children. Pick one head from each, $N, low on ' +
      'the stalk, and tell it first what you are going to do.',
    completionText:
      "Into the cellar with them, under the turnips. They are the very ones that were laid on the old king's bier, " +
      'you know. They simply never saw a reason to close.',
    objectives: [interact('gloamfield_nightbloom', 4, 'Nightbloom Blossom gathered')],
    xpReward: 4800,
    copperReward: 2200,
    itemRewards: {},
    requiresQuest: 'q_nb_road_of_lanterns',
  },
  q_nb_eyes_on_the_vigil: {
    name: 'Eyes on the Vigil',
    giverNpcId: 'lira_dewsong',
    turnInNpcId: 'astronomer_cassian',
    text:
      'Someone must know why a night that has lasted six hundred years should think of ending. Cassian counts the ' +
      'stars at the Standing Vigil, up the north-west road, and would surely have said if one were missing. Unless ' +
      'he has been too interested. Go and interrupt him, $N.',
    completionText:
      "Missing? No, no, $N, they are all there. They have moved! A whole thumb's breadth! It is the most wonderful " +
      'thing that has ever... ah. Yes, I see. The flowers.',
    objectives: [talkTo('astronomer_cassian', 'Find Astronomer Cassian at the Standing Vigil')],
    xpReward: 2800,
    copperReward: 1050,
    itemRewards: {},
    requiresQuest: 'q_nb_striders_in_the_dark',
    minLevel: 20,
  },
  q_nb_charts_of_the_stones: {
    name: 'The Charts in the Stones',
    ...givenBy('astronomer_cassian'),
    text:
      'Whoever raised this ring cut the sky into three of its stones, as it stood on three particular nights. I have ' +
      'always taken them for the same chart, done badly. One is beside me and two are on the west side: read them ' +
      "with fresh eyes, $N. The nightkin won't mind you; they have been looking up since before I came.",
    completionText:
      'The night he died, the night he was buried, and one marked "when he asks for it". That third is the sky over ' +
      'our heads, $N. Someone in the barrow has been asking.',
    objectives: [interact('vigil_star_chart', 3, 'Star chart read')],
    xpReward: 5000,
    copperReward: 2400,
    itemRewards: {},
    requiresQuest: 'q_nb_eyes_on_the_vigil',
  },
  q_nb_restless_mounds: {
    name: 'The Restless Mounds',
    ...givenBy('astronomer_cassian'),
    text:
      "The king's bargain was that no day should dawn on him dead. His household was buried with gifts to keep him " +
      'content with that, and now the wights are throwing them out of doors. Go north-east to the mounds, $N. Put ' +
      'down eight, and gather four offerings from behind the barrow.',
    completionText:
      "A cup, a comb, a toy horse, a shaving mirror. Those aren't being thrown out, $N. They are being laid out. His " +
      'servants expect him to get up.',
    objectives: [
      kill('barrow_wight', 8, 'Barrow Wight slain'),
      interact('barrow_grave_offering', 4, 'Grave offering recovered'),
    ],
    xpReward: 5400,
    copperReward: 2800,
    itemRewards: {},
    requiresQuest: 'q_nb_charts_of_the_stones',
    minLevel: 20,
  },
  q_nb_the_barrow_king: {
    name: 'The Barrow King Wakes',
    ...givenBy('astronomer_cassian'),
    text:
      'It is perfectly logical. If he is up and walking, then he is not dead, and the sun may rise. He stands in the ' +
      'ring of the Sleepless Barrow now, facing east, and every step he takes moves my stars. He must be got to lie ' +
      'down again, $N. I calculate that it needs two of you.',
    completionText:
      'Back they go, every one to its pin. I did see a bit of pink, $N, just at the last, and I am bound to record ' +
      "that it was lovely. Don't tell Lira.",
    objectives: [kill('barrow_king', 1, 'The Barrow King put to rest')],
    xpReward: 6200,
    copperReward: 3800,
    itemRewards: forEveryone('barrowshade_mantle'),
    requiresQuest: 'q_nb_restless_mounds',
    minLevel: 20,
    suggestedPlayers: 2,
  },
});

/** The table is written in the order of the story. */
export const nightbloomQuestOrder: string[] = Object.keys(nightbloomQuests);
