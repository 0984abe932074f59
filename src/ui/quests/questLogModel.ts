import { own } from '../../game/content/shared/records';
import { questDefs } from '../../game/content/zones/allQuests';
import { isQuestForLater } from '../../game/content/zones/questStrength';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import { objectiveProgress } from '../map/questPlaces';

type Logged = Pick<GameWorld, 'questLog' | 'player'>;

/** What he is strong enough for comes first, and otherwise what he accepted first. */
export function questOrder({ questLog, player }: Logged): string[] {
  const canWait = (questId: string) => {
    const quest = own(questDefs, questId);
    return quest !== undefined && questLog.get(questId)?.state !== 'ready' && isQuestForLater(quest, player.level);
  };
  return [...questLog.keys()].sort((a, b) => Number(canWait(a)) - Number(canWait(b)));
}

/** By the numbers that they go by in the log, the tracker and on the map. */
export function loggedQuests(world: Logged) {
  const order = questOrder(world);
  return [...world.questLog.values()]
    .map((entry) => ({
      questId: entry.questId,
      number: order.indexOf(entry.questId) + 1,
      ready: entry.state === 'ready',
      turnInNpcId: own(questDefs, entry.questId)?.turnInNpcId ?? '',
      objectives: objectiveProgress(entry.questId, entry),
    }))
    .sort((a, b) => a.number - b.number);
}
export type LoggedQuest = ReturnType<typeof loggedQuests>[number];

export function questLogModel(world: Logged & Pick<GameWorld, 'questsDone'>, wanted: string | null) {
  const items = loggedQuests(world);
  return {
    items,
    selected: items.find(({ questId }) => questId === wanted) ?? items.at(0) ?? null,
    summary: { active: items.length, completed: world.questsDone.size },
  };
}
