// Directions in the texts are those of the player's compass: north is +z, east is -x.

import { keyedById } from '../keyedById';
import { collect, givenBy, interact, type QuestDef, WORK_ORDER_CADENCE_TICKS } from '../quest';
import { cryptQuests } from './cryptQuests';
import { garrisonQuests } from './garrisonQuests';
import { sanctumQuests } from './sanctumQuests';

const errands = keyedById<QuestDef>({
  q_prof_workorder_apothecary: {
    name: 'Apothecary Work Order',
    ...givenBy('alchemist_verane'),
    text:
      'The garrison takes goldleaf for frostbite, for coughs and, I suspect, for something to do. I require six ' +
      'sprigs. It grows in the marsh, down the south road; take a sickle. Six means six. I have been brought five ' +
      'and a story, and I have been brought seven, which is worse.',
    completionText:
      'Six. How restful you are, $N. Here is the sum agreed. I shall be out again within the half hour, at the rate ' +
      'they cough.',
    objectives: [collect('goldleaf_herb', 6, 'Goldleaf Herb delivered')],
    xpReward: 100,
    copperReward: 45,
    itemRewards: {},
    repeatable: true,
    shareable: false,
    repeatCadenceTicks: WORK_ORDER_CADENCE_TICKS,
  },
  q_riding_lessons: {
    name: 'Riding Lessons',
    ...givenBy('stablemaster_marla'),
    text:
      'Anyone who has paid me knows how to ride. Then we tell the legs. Walk on through the gap in the fence, just ' +
      'south of me, and stand on the mark before the arch. I lend you the Valorsteed. Seven jumps and home under ' +
      'the arch in twenty seconds, $N. He will not jump unless you do. Heels down, and no screaming; it only ' +
      'encourages him.',
    completionText:
      "There's a clever rider! Who's a clever rider? Stand, now. Stand. I would give you an apple, but I am told " +
      'people prefer money. He is for sale, by the way, and he has already told the others that you are his.',
    objectives: [interact('train_valorsteed', 1, 'Tame the Valorsteed')],
    xpReward: 3000,
    copperReward: 5000,
    itemRewards: {},
    minLevel: 20,
    requiresRidingTrained: true,
  },
});

export const thornpeakQuests: Record<string, QuestDef> = {
  ...garrisonQuests,
  ...sanctumQuests,
  ...cryptQuests,
  ...errands,
};

/** The tables are written in the order of the story. */
export const thornpeakQuestOrder: string[] = Object.keys(thornpeakQuests);
