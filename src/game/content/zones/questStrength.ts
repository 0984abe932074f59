import { distXZ } from '../shared/geometry';
import { mobTemplates } from './allMobs';
import { campList, contentModules } from './allZones';
import type { MobTemplate } from './mob';
import type { QuestDef, QuestObjective } from './quest';

/** Common creatures may be a little above one's level, and more so where they come one at a time. */
const COMMON_SHARE = { crowded: 0.9, apart: 0.87 };

/** A foe with a name is met at his own level. */
function levelAgainst({ id, minLevel, maxLevel, rare, elite, boss }: MobTemplate): number {
  if (rare || elite || boss) return maxLevel;
  const camps = campList.filter(({ mobId }) => mobId === id);
  const areApart = camps.length > 0 && camps.every(({ spacing }) => spacing);
  return Math.round((COMMON_SHARE[areApart ? 'apart' : 'crowded'] * (minLevel + maxLevel)) / 2);
}

/** The foes in whose camps the things of that kind lie; none, if any lies in the open. */
function guardsOf(thingId: string | undefined): MobTemplate[] {
  const places = contentModules
    .flatMap(({ groundObjects = [] }) => groundObjects)
    .flatMap(({ itemId, positions }) => (itemId === thingId ? positions : []));
  const around = places.map((place) => campList.filter(({ center, radius }) => distXZ(center, place) < radius));
  return around.every((camps) => camps.length > 0) ? around.flat().map(({ mobId }) => mobTemplates[mobId]) : [];
}

/** Where several kinds serve, one goes for the weakest. */
function levelOf({ type, targetMobId, itemId }: QuestObjective, questId: string): number {
  const gives = ({ loot }: MobTemplate) => loot.some((row) => row.itemId === itemId && row.questId === questId);
  const foes = Object.values(mobTemplates).filter((mob) => (type === 'kill' ? mob.id === targetMobId : gives(mob)));
  const inTheWay = foes.length > 0 ? foes : guardsOf(itemId);
  return inTheWay.length > 0 ? Math.min(...inTheWay.map(levelAgainst)) : 1;
}

const levels = new Map<string, number>();

/** The level from which one wins its fights alone. What friends are suggested for is theirs to judge. */
export function levelForQuest({ id, objectives, suggestedPlayers }: QuestDef): number {
  const fights = suggestedPlayers ? [] : objectives;
  const level = levels.get(id) ?? Math.max(1, ...fights.map((objective) => levelOf(objective, id)));
  levels.set(id, level);
  return level;
}

export const isQuestForLater = (quest: QuestDef, ownLevel: number): boolean => levelForQuest(quest) > ownLevel;
