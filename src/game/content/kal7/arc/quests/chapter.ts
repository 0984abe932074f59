// What the quests of one map have in common: their ids, their places in the story and what they pay.

import { clamp01 } from '../../../shared/numbers';
import { kal7XpToNextLevel } from '../../levelTable';
import type { Kal7MaterialKey } from '../../materials';
import { type Kal7ArcMap, kal7ArcMap } from '../arcMaps';
import {
  type Kal7AcceptGrants,
  type Kal7ArcQuestDef,
  type Kal7ArcStage,
  type Kal7Beat,
  type Kal7QuestRewards,
  kal7StageTarget,
} from '../arcQuest';
import { kal7MapRank } from '../ore';
import { kal7ArcPerson } from '../people';

export interface ChapterQuest {
  readonly title: string;
  readonly purpose: string;
  /** Absent: it hangs at the noticeboard. */
  readonly giver?: string;
  /** The giver, when absent. */
  readonly turnIn?: string;
  readonly stages: readonly Kal7ArcStage[];
  readonly accept: string;
  readonly reveal: string;
  /** Who says that; the giver, when absent. */
  readonly revealer?: string;
  /** How many stages lie behind him when he hears that; a half is midway through one. */
  readonly revealAt?: number;
  /** What the one says to whom a stage sends him. */
  readonly answer?: string;
  readonly complete: string;
  readonly grants?: Kal7AcceptGrants;
  readonly unlocks?: readonly string[];
}

export interface Chapter {
  readonly mapId: string;
  /** What the land yields, as the workshop and the noticeboard take it. */
  readonly goods: { readonly key: `material-${string}`; readonly name: string };
  readonly quests: readonly Kal7ArcQuestDef[];
}

const MAIN_QUESTS = 6;
const REPEATABLE_ORDER = 8;
const POOL = 3;
const BOARD = 'Noticeboard';

/** Tomes rise with the land, as the levels of skills that they are read for do. */
const TOMES: readonly Kal7MaterialKey[] = [
  'knowledgeTomeCommon',
  'knowledgeTomeRare',
  'knowledgeTomeEpic',
  'knowledgeTomeLegendary',
];
const MAPS_PER_TOME = 5;

/** What the levels of a map ask for, or those that lie between two shares of its band. */
export function kal7MapXp({ levelMin, levelMax }: Kal7ArcMap, from = 0, to = 1): number {
  const levels = levelMax + 1 - levelMin;
  const gainedBy = (share: number, level: number): number => clamp01(share * levels - (level - levelMin));
  let total = 0;
  for (let level = levelMin; level <= levelMax; level++)
    total += (gainedBy(to, level) - gainedBy(from, level)) * kal7XpToNextLevel(level);
  return total;
}

function boundTo(itemId: string, quantity: number) {
  return { itemId, quantity, binding: 'character' };
}

function rewardsOf(map: Kal7ArcMap, order: number, goods: string, boardAsksFor: number): Kal7QuestRewards {
  const xp = kal7MapXp(map);
  const copperFormula = '500*mapSequence^2';
  if (order <= MAIN_QUESTS) {
    return {
      // The story raises him evenly, however much its first levels ask for.
      xp: Math.ceil(kal7MapXp(map, (order - 1) / MAIN_QUESTS, order / MAIN_QUESTS)),
      copperFormula,
      items: [boundTo('sunStone', 1)],
      materials: [boundTo(goods, 2)],
    };
  }
  if (order !== REPEATABLE_ORDER) {
    const tome = TOMES[Math.floor((map.sequence - 1) / MAPS_PER_TOME)];
    return { xp: Math.ceil(xp / 40), copperFormula, items: [boundTo('energy', 100), boundTo(tome, 1)] };
  }
  const { metal, darksteelCost } = kal7MapRank(map);
  return {
    xp: Math.ceil(xp / 20),
    items: [boundTo('energy', 100), boundTo('darksteel', darksteelCost / 2)],
    materials: [boundTo(metal, 25), ...(boardAsksFor > 0 ? [boundTo(goods, boardAsksFor)] : [])],
    tickets: [
      { ticketId: 'mount-ticket-dawn', quantity: 1 },
      { ticketId: 'spirit-ticket-dawn', quantity: 1 },
    ],
  };
}

/** Six of the story, then errands; the eighth hangs at the noticeboard and comes back every day. */
export function chapter(
  mapId: string,
  [goodsKey, goodsName]: readonly [`material-${string}`, string],
  rows: readonly ChapterQuest[],
): Chapter {
  const map = kal7ArcMap(mapId);
  if (!map) throw new Error(`No campaign map ${mapId}`);
  const quests = rows.map((row, index): Kal7ArcQuestDef => {
    const order = index + 1;
    const { giver = '', turnIn = giver, revealer = giver, stages, title, purpose, answer, grants, unlocks } = row;
    const group = order <= MAIN_QUESTS ? 'main' : order === REPEATABLE_ORDER ? 'repeatable' : 'side';
    const delivery = stages.find(({ kind }) => kind === 'deliver-local-materials');
    const rewards = rewardsOf(map, order, goodsKey, delivery?.goal ?? 0);
    const speaker = (npcId: string): string => kal7ArcPerson(npcId)?.name ?? BOARD;
    const beat = (name: Kal7Beat, npcId: string, text = row[name]) => ({ beat: name, speaker: speaker(npcId), text });
    const asked = stages.find(({ kind }) => kind === 'talk' || kind === 'deliver');
    const answers = asked && answer ? [beat('reveal', kal7StageTarget(asked) ?? '', answer)] : [];
    return {
      questId: `M${String(map.sequence).padStart(2, '0')}-Q${String(order).padStart(2, '0')}`,
      mapId,
      order,
      group,
      title,
      purpose,
      giverNpcId: giver,
      turnInNpcId: turnIn,
      ...(group !== 'main' && { levelRange: [map.levelMin, map.levelMax] as const }),
      repeatability: group === 'repeatable' ? 'daily' : 'once-per-character',
      ...(group === 'repeatable' && { objectivePoolSelection: POOL }),
      stages,
      dialogue: [beat('accept', giver), beat('reveal', revealer), ...answers, beat('complete', turnIn)],
      revealAt: row.revealAt ?? (group === 'repeatable' ? 1 : Math.max(1, stages.length - 1)),
      ...(grants && { onAcceptGrants: grants }),
      rewards: unlocks ? { ...rewards, systemUnlocks: unlocks } : rewards,
    };
  });
  return { mapId, goods: { key: goodsKey, name: goodsName }, quests };
}
