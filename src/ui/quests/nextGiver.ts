// Where to look for work when a land has none left.
import { travelPortalsOf, zoneAt } from '../../game/content/activeWorld';
import { isInstanceSpace } from '../../game/content/instances/space';
import { questCatches } from '../../game/content/professions/angling';
import { distXZ, type Point } from '../../game/content/shared/geometry';
import { own } from '../../game/content/shared/records';
import { questDefs } from '../../game/content/zones/allQuests';
import { isTradeQuest } from '../../game/content/zones/quest';
import { isQuestForLater } from '../../game/content/zones/questStrength';
import type { ZoneDef } from '../../game/content/zones/zoneDef';
import { questGuide } from '../../game/sim/quests/questGuide';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import { type QuestGiverMarker, questGiverMarkers } from '../map/questPlaces';

/** Farther than any land. */
const OUTGROWN = 1e5; // yards

const zoneOf = ({ x, z }: Point): ZoneDef => zoneAt(x, z);

/** A quest of the story that a player of this level does alone. Not everybody fishes or rides. */
function isForOne(questId: string, level: number): boolean {
  const quest = own(questDefs, questId);
  const isPastime = questCatches.some((fish) => fish.questId === questId);
  if (!quest || isPastime || quest.suggestedPlayers || quest.requiresRidingTrained || isTradeQuest(quest)) return false;
  return !isQuestForLater(quest, level);
}

/**
 * For a player who has done all that he can where he is: who begins the story of the nearest other land that suits him.
 * Lands that he has outgrown come last.
 */
export function nextGiver(world: GameWorld): QuestGiverMarker | undefined {
  const { player, cfg, questLog } = world;
  const { level, pos: here } = player;
  const isBusy = [...questLog.values()].some(({ questId, state }) => state === 'ready' || isForOne(questId, level));
  if (questGuide() || isInstanceSpace(here.x) || isBusy) return undefined;
  const givers = questGiverMarkers(world, cfg.world).filter(({ quests }) =>
    quests.some(({ questId, kind }) => kind === 'available' && isForOne(questId, level)),
  );
  if (givers.some(({ pos }) => zoneOf(pos) === zoneOf(here))) return undefined;
  const farness = ({ pos, quests }: QuestGiverMarker): number => {
    const { hub, welcomeQuestId, levelRange } = zoneOf(pos);
    const beginsStory = quests.some(({ questId }) => questId === welcomeQuestId);
    return (level > levelRange[1] ? OUTGROWN : 0) + distXZ(hub, here) - Number(beginsStory);
  };
  return givers
    .filter(({ pos }) => zoneOf(pos).levelRange[0] <= level + 1)
    .sort((a, b) => farness(a) - farness(b))
    .at(0);
}

/** Where he goes to get there: a closed land is entered and left by its passage only. */
export function wayOn(world: GameWorld): Point | undefined {
  const there = nextGiver(world)?.pos;
  const here = world.player.pos;
  const isClosed = (point: Point) => zoneOf(point).sealedSouthBorder === true;
  if (!there || isClosed(there) === isClosed(here)) return there;
  const ends = travelPortalsOf(world.cfg.world).flatMap(({ a, b }) => [a, b]);
  return ends.find((end) => isClosed(end) === isClosed(here)) ?? there;
}
