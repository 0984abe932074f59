// Nobody tends the garden, except one very old man who has done it all by night for a century. He cannot keep up any
// more, and what he once clipped into shape is growing out.

import { keyedById } from '../keyedById';
import { collect, forEveryone, givenBy, interact, kill, type QuestDef, talkTo } from '../quest';

/**
 * After `q_eg_gate_report` the story forks. Sorrel's branch runs from the shears to the gnomes;
 * Amaranth's runs from the wolves to `q_eg_who_trims_the_hedges`, which opens both Yew's clippings
 * and his statues. The bull requires only the statues, so the clippings can be left undone. Keep
 * each entry below the one it requires, because `evergardenQuestOrder` is read from the keys, and
 * string keys like these keep the order they were added in. Quests handed in to someone else spell
 * out giver and receiver instead of using `givenBy`. The counts of 4 statues and 3 carts equal the
 * positions in `objects.ts`.
 */
export const evergardenQuests = keyedById<QuestDef>({
  q_eg_gate_report: {
    name: 'Word Through the Gate',
    giverNpcId: 'gatewarden_pell',
    turnInNpcId: 'head_gardener_amaranth',
    text:
      'I am instructed to report anything irregular, $N, and in thirty-one years I have not had the pleasure. But ' +
      'this morning there was a daisy in the lawn. I have put a rope round it. Kindly proceed through the arch and ' +
      'north-east to Hedgewick, and inform Head Gardener Amaranth. You might add that the hedge by my lodge has ' +
      'growled.',
    completionText:
      'A daisy. Thank you, $N; I shall enter it under Losses. It goes with the moss on Tuesday, and with the ' +
      'under-gardener whom we found up a sundial.',
    objectives: [talkTo('head_gardener_amaranth', 'Report to Head Gardener Amaranth')],
    xpReward: 2600,
    copperReward: 950,
    itemRewards: {},
    minLevel: 19,
  },
  q_eg_hungry_shapes: {
    name: 'Pruned into Hunger',
    ...givenBy('head_gardener_amaranth'),
    text:
      'My whole office is to write down each morning that the work has been done. Lately it has not. The topiary ' +
      'wolves were always clipped with their mouths shut; they have put on four inches of new growth, and it is all ' +
      'teeth. One bed of them stands north of here beneath the wall of Dawnhold, another at the North Watch beyond ' +
      'the maze. Cut ten to the ground, $N.',
    completionText:
      'Box, with a little holly in the jaw. And see here: begun on one side, very finely, and then left off. Whoever ' +
      'does our work got tired halfway through a wolf.',
    objectives: [kill('topiary_wolf', 10, 'Topiary Wolf slain')],
    xpReward: 4600,
    copperReward: 2200,
    itemRewards: {},
    requiresQuest: 'q_eg_gate_report',
  },
  q_eg_stolen_shears: {
    name: 'The Stolen Shears',
    ...givenBy('wickmother_sorrel'),
    text:
      "There's a pair of shears over every door in Hedgewick. We don't use them, it's more of a religion. Well, the " +
      "gnomes have been round in the night and had the lot, and mine were my mother's. They've a warren on each side " +
      'of the Great Maze, east and west. Get six pairs back, $N, and mind your ankles, because they have worked out ' +
      'which end is which.',
    completionText:
      "Blunt! And green to the rivet! They've been cutting things with them, $N, the little heathens. Here, take " +
      "Mother's gloves; I shan't feel the same about the set.",
    objectives: [collect('hedgewick_shears', 6, 'Stolen Hedgewick Shears')],
    xpReward: 4800,
    copperReward: 2400,
    itemRewards: forEveryone('shearkeeper_gloves'),
    requiresQuest: 'q_eg_gate_report',
  },
  q_eg_who_trims_the_hedges: {
    name: 'Who Trims the Hedges',
    giverNpcId: 'head_gardener_amaranth',
    turnInNpcId: 'gardener_yew',
    text:
      'Last night I went through the wage books, $N, back to the founding. Every gardener was paid off when the last ' +
      'lord died, but for one boy who was up a ladder at the time and was missed. That is a hundred and four years ' +
      'ago. Yet someone takes a cheese from our larder every week, and leaves a rose. The footprints go north, round ' +
      'the maze, to the Lily Basin. Please find out whether we owe him anything.',
    completionText:
      'Paid off, were they? I did think it had gone quiet. Well, nobody told me to stop, $N, and there was always ' +
      'the next bit.',
    objectives: [talkTo('gardener_yew', 'Find the gardener by the Lily Basin')],
    xpReward: 2800,
    copperReward: 1000,
    itemRewards: {},
    requiresQuest: 'q_eg_hungry_shapes',
    minLevel: 20,
  },
  q_eg_gnomes_in_the_green: {
    name: 'The Groundskeepers Grudge',
    ...givenBy('wickmother_sorrel'),
    text:
      "Now they've taken the tool carts, and left a note. It says SOMEBODY HAS TO, in very small capitals. I'm sure " +
      'they mean well, but they have pruned my washing and pollarded the cat. Chase off eight, $N, and set our three ' +
      'carts back on their wheels: two are tipped over at the warren east of the maze, and one at the west. They can ' +
      'have a grievance without having our barrows.',
    completionText:
      "One of them shouted that the old man can't lift his arms any more, and we all just sit there? What old man? " +
      "Oh, I don't like this. I feel as if I'd been rude for years.",
    objectives: [
      kill('hedge_gnome', 8, 'Hedge Gnome driven off'),
      interact('hedgewick_tool_cart', 3, 'Tool cart recovered'),
    ],
    xpReward: 5000,
    copperReward: 2600,
    itemRewards: {},
    requiresQuest: 'q_eg_stolen_shears',
    minLevel: 20,
  },
  q_eg_bloom_clippings: {
    name: 'Clippings from the Living Green',
    ...givenBy('gardener_yew'),
    text:
      "You can't keep a shape by cutting only. You have to graft a bit of good temper into it each spring, and I " +
      "take mine from the stags, who have plenty. They used to kneel for me. Now I can't catch them, and they have " +
      "forgotten what I'm for. There are some just south-east of this basin, and more on the Parterre Walk. Six " +
      'clippings in flower, $N, cut on the slant.',
    completionText:
      'On the slant, and above a bud. Who taught you that? Nobody? A hundred years I wait for an apprentice, $N, and ' +
      "it's just passing through.",
    objectives: [collect('evergarden_bloom_clipping', 6, 'Pruned Bloom Clipping')],
    xpReward: 4600,
    copperReward: 2200,
    itemRewards: {},
    requiresQuest: 'q_eg_who_trims_the_hedges',
  },
  q_eg_four_statues: {
    name: 'The Four Quiet Sisters',
    ...givenBy('gardener_yew'),
    text:
      "The old lord's four daughters laid out this garden, and each had her quarter's rules cut on her statue. I " +
      'never had my letters; I went by what the foreman said. Take me a rubbing of each, $N. One sister is inside ' +
      "Dawnhold's walls, one east of the maze, one off its south-west corner, one by the North Watch. I should like " +
      'to know, before I finish, if I have been doing it right.',
    completionText:
      'Read it again, $N. "Keep it so until we come home, or until you are tired." All four say that? Well. The ' +
      'foreman only ever told me the first half.',
    objectives: [interact('evergarden_statue_rubbing', 4, 'Garden statue visited')],
    xpReward: 5200,
    copperReward: 2600,
    itemRewards: {},
    requiresQuest: 'q_eg_who_trims_the_hedges',
    minLevel: 20,
  },
  q_eg_bull_of_the_court: {
    name: 'The Bull of the Fountain Court',
    ...givenBy('gardener_yew'),
    text:
      "Then it can all go to meadow, and I'll like to see it. All but the bull. He was my prentice piece and I put " +
      "everything I felt about the foreman into him. If he grows out he'll go through Hedgewick like a cart through " +
      'a cucumber frame. He stands in the Fountain Court, south of here at the very middle of the maze. Take another ' +
      "with you, $N, and don't leave a root.",
    completionText:
      "A bit heavy in the shoulder, he was; I always knew it. That was neatly done, $N. I believe I'll walk down to " +
      'the inn and ask for that cheese at the front door.',
    objectives: [kill('the_topiary_bull', 1, 'The Topiary Bull unmade')],
    xpReward: 6200,
    copperReward: 3800,
    itemRewards: forEveryone('fountain_court_mantle'),
    requiresQuest: 'q_eg_four_statues',
    minLevel: 20,
    suggestedPlayers: 2,
  },
});

/** The table is written in the order of the story. */
export const evergardenQuestOrder: string[] = Object.keys(evergardenQuests);
