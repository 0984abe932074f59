import { mobTemplates } from './allMobs';
import type { MobTemplate } from './mob';
import type { QuestDef, QuestObjective } from './quest';

/** Common creatures come one at a time and may be a little above one's level; who has a name is met at his own. */
const COMMON_SHARE = 0.9;

const levelAgainst = ({ minLevel, maxLevel, rare, elite, boss }: MobTemplate): number =>
  rare || elite || boss ? maxLevel : Math.round((COMMON_SHARE * (minLevel + maxLevel)) / 2);

/** Where several kinds serve, one goes for the weakest. */
function levelOf({ type, targetMobId, itemId }: QuestObjective, questId: string): number {
  const gives = ({ loot }: MobTemplate) => loot.some((row) => row.itemId === itemId && row.questId === questId);
  const foes = Object.values(mobTemplates).filter((mob) => (type === 'kill' ? mob.id === targetMobId : gives(mob)));
  return foes.length > 0 ? Math.min(...foes.map(levelAgainst)) : 1;
}

const levels = new Map<string, number>();

/** The level from which one wins its fights alone. What friends are suggested for is theirs to judge. */
export function levelForQuest({ id, objectives, suggestedPlayers }: QuestDef): number {
  const fights = suggestedPlayers ? [] : objectives;
  const level = levels.get(id) ?? Math.max(1, ...fights.map((objective) => levelOf(objective, id)));
  levels.set(id, level);
  return level;
}
