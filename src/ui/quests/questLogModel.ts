import { own } from '../../game/content/shared/records';
import { questDefs } from '../../game/content/zones/allQuests';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import { objectiveProgress } from '../map/questPlaces';

/** In the order of accepting. A quest goes by its number in the log, the tracker and on the map. */
export function loggedQuests(questLog: GameWorld['questLog']) {
  return [...questLog.values()].map((entry, index) => ({
    questId: entry.questId,
    number: index + 1,
    ready: entry.state === 'ready',
    turnInNpcId: own(questDefs, entry.questId)?.turnInNpcId ?? '',
    objectives: objectiveProgress(entry.questId, entry),
  }));
}
export type LoggedQuest = ReturnType<typeof loggedQuests>[number];

export function questLogModel(world: Pick<GameWorld, 'questLog' | 'questsDone'>, wanted: string | null) {
  const items = loggedQuests(world.questLog);
  return {
    items,
    selected: items.find(({ questId }) => questId === wanted) ?? items.at(0) ?? null,
    summary: { active: items.length, completed: world.questsDone.size },
  };
}
