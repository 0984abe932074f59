// Where to look for work when a land has none left.
import { travelPortalsOf, zoneAt } from '../../game/content/activeWorld';
import { distXZ, type Point } from '../../game/content/shared/geometry';
import { own } from '../../game/content/shared/records';
import { questDefs } from '../../game/content/zones/allQuests';
import { isTradeQuest } from '../../game/content/zones/quest';
import type { ZoneDef } from '../../game/content/zones/zoneDef';
import { questGuide } from '../../game/sim/quests/questGuide';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import { type QuestGiverMarker, questGiverMarkers } from '../map/questPlaces';

const zoneOf = ({ x, z }: Point): ZoneDef => zoneAt(x, z);

/** A quest of the story, to be done alone. */
function isForOne(questId: string): boolean {
  const quest = own(questDefs, questId);
  return quest !== undefined && !quest.suggestedPlayers && !quest.requiresRidingTrained && !isTradeQuest(quest);
}

/** For a player who has done all that his land offers: who begins the story of the nearest other that suits him. */
export function nextGiver(world: GameWorld): QuestGiverMarker | undefined {
  const { player, cfg, questLog } = world;
  if (questGuide() || [...questLog.keys()].some(isForOne)) return undefined;
  const givers = questGiverMarkers(world, cfg.world).filter(({ quests }) =>
    quests.some(({ questId, kind }) => kind === 'available' && isForOne(questId)),
  );
  if (givers.some(({ pos }) => zoneOf(pos) === zoneOf(player.pos))) return undefined;
  const suits = ({ pos }: QuestGiverMarker): boolean => {
    const [from, to] = zoneOf(pos).levelRange;
    return from <= player.level + 1 && player.level <= to;
  };
  const farness = ({ pos, quests }: QuestGiverMarker): number => {
    const { hub, welcomeQuestId } = zoneOf(pos);
    return distXZ(hub, player.pos) - Number(quests.some(({ questId }) => questId === welcomeQuestId));
  };
  return givers
    .filter(suits)
    .sort((a, b) => farness(a) - farness(b))
    .at(0);
}

/** Where he goes to get there: to the passage, if one leads from his land to that one. */
export function wayTo({ pos }: QuestGiverMarker, { player, cfg }: GameWorld): Point {
  const ends = travelPortalsOf(cfg.world).flatMap(({ a, b }) => [
    { near: a, far: b },
    { near: b, far: a },
  ]);
  const way = ends.find(({ near, far }) => zoneOf(near) === zoneOf(player.pos) && zoneOf(far) === zoneOf(pos));
  return way?.near ?? pos;
}
