// The quests of all zones. They stand apart from `allZones`, so that the workers that need the land don't carry its prose.

import { amberfallQuestOrder, amberfallQuests } from './amberfall/quests';
import { drakelandsQuestOrder, drakelandsQuests } from './drakelands/quests';
import { eastbrookQuestOrder, eastbrookQuests } from './eastbrook/quests';
import { evergardenQuestOrder, evergardenQuests } from './evergarden/quests';
import { farshoreQuestOrder, farshoreQuests } from './farshore/quests';
import { frostveilQuestOrder, frostveilQuests } from './frostveil/quests';
import { galecrestQuestOrder, galecrestQuests } from './galecrest/quests';
import { glimmermereQuestOrder, glimmermereQuests } from './glimmermere/quests';
import { mirefenQuestOrder, mirefenQuests } from './mirefen/quests';
import { nightbloomQuestOrder, nightbloomQuests } from './nightbloom/quests';
import { palmreachQuestOrder, palmreachQuests } from './palmreach/quests';
import type { QuestDef } from './quest';
import { thornpeakQuestOrder, thornpeakQuests } from './thornpeak/quests';
import { veiledHollowQuestOrder, veiledHollowQuests } from './veiledHollow/quests';
import { willowfenQuestOrder, willowfenQuests } from './willowfen/quests';
import { wraithwoodQuestOrder, wraithwoodQuests } from './wraithwood/quests';

/** By the id of the zone. The order decides ties: fill, never reorder. */
export const zoneQuests: Readonly<Record<string, { quests: Record<string, QuestDef>; order: readonly string[] }>> = {
  eastbrook_vale: { quests: eastbrookQuests, order: eastbrookQuestOrder },
  mirefen_marsh: { quests: mirefenQuests, order: mirefenQuestOrder },
  thornpeak_heights: {
    quests: { ...thornpeakQuests, ...glimmermereQuests },
    order: [...thornpeakQuestOrder, ...glimmermereQuestOrder],
  },
  veiled_hollow: { quests: veiledHollowQuests, order: veiledHollowQuestOrder },
  drakelands: { quests: drakelandsQuests, order: drakelandsQuestOrder },
  frostveil: { quests: frostveilQuests, order: frostveilQuestOrder },
  amberfall: { quests: amberfallQuests, order: amberfallQuestOrder },
  willowfen: { quests: willowfenQuests, order: willowfenQuestOrder },
  nightbloom: { quests: nightbloomQuests, order: nightbloomQuestOrder },
  wraithwood: { quests: wraithwoodQuests, order: wraithwoodQuestOrder },
  palmreach: { quests: palmreachQuests, order: palmreachQuestOrder },
  evergarden: { quests: evergardenQuests, order: evergardenQuestOrder },
  galecrest: { quests: galecrestQuests, order: galecrestQuestOrder },
  farshore_isle: { quests: farshoreQuests, order: farshoreQuestOrder },
};

export const questDefs: Record<string, QuestDef> = Object.assign(
  {},
  ...Object.values(zoneQuests).map(({ quests }) => quests),
);
export const worldQuestOrder: string[] = Object.values(zoneQuests).flatMap(({ order }) => order);
