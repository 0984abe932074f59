// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
import { own } from '../../game/content/texts';
import { mobTemplates, questDefs } from '../../game/content/zones/allZones';
import { objectiveTargetCount, type QuestLogEntry } from '../../game/content/zones/quest';

export function questObjectiveAreas(..._: any[]): any {
  throw new Error('not built: questObjectiveAreas');
}
export function questGiverMarkers(..._: any[]): any {
  throw new Error('not built: questGiverMarkers');
}

/** The open objectives that this kind of creature serves: by dying, or by what it drops for the quest. */
export function questObjectivesForMob(questLog: ReadonlyMap<string, QuestLogEntry>, templateId: string) {
  const loot = own(mobTemplates, templateId)?.loot ?? [];
  return [...questLog.values()].flatMap((entry) => {
    const { questId } = entry;
    const quest = own(questDefs, questId);
    return (quest?.objectives ?? []).flatMap(({ type, targetMobId, itemId }, objectiveIndex) => {
      const dropsIt = loot.some((drop) => drop.itemId === itemId && (drop.questId ?? questId) === questId);
      const serves = type === 'kill' ? targetMobId === templateId : type === 'collect' && dropsIt;
      const total = quest ? objectiveTargetCount(quest, entry, objectiveIndex) : 0;
      const current = entry.counts[objectiveIndex] ?? 0;
      return serves && current < total ? [{ questId, objectiveIndex, current, total }] : [];
    });
  });
}
