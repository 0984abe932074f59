// Whom a player may attack in a contest, as his client can tell. The rules have a say of their own: `rivalry.ts`.
import type { Id } from '../../content/shared/constants';
import type { Entity } from '../world/entity';
import type { GameWorld } from '../world/gameWorld';

type Contests = Pick<GameWorld, 'duelInfo' | 'arenaInfo' | 'bgInfo' | 'cupInfo' | 'playerId' | 'time'> &
  Partial<Pick<GameWorld, 'kal7OpenWorldFoes'>>;

/** Players, and the familiar that he hunts. */
export function hostilePlayerIds(world: Contests, ids = new Set<Id>()): Set<Id> {
  ids.clear();
  addRivals(world, ids);
  for (const id of world.kal7OpenWorldFoes?.() ?? []) ids.add(id);
  ids.delete(world.playerId);
  return ids;
}

/** Where there is no contest a click on a player must not be an attack: that takes a key or a skill. */
export function isRival(world: Contests, { id, ownerId }: Pick<Entity, 'id' | 'ownerId'>): boolean {
  const ids = new Set<Id>();
  addRivals(world, ids);
  return ids.has(ownerId ?? id);
}

function addRivals({ duelInfo, arenaInfo, bgInfo, cupInfo }: Contests, ids: Set<Id>): void {
  if (duelInfo?.state === 'active') ids.add(duelInfo.otherPid);
  const match = arenaInfo?.match;
  if (match?.state === 'active') {
    for (const { pid } of match.enemies) ids.add(pid);
    if (match.devu) ids.add((match.devu.team === 'A' ? match.devu.devuB : match.devu.devuA).entityId);
  }
  const battle = bgInfo?.match;
  if (battle?.state === 'active') for (const { pid, team } of battle.players) if (team !== battle.myTeam) ids.add(pid);
  const game = cupInfo?.match;
  if (game?.team && game.phase !== 'briefing' && game.phase !== 'over')
    for (const { pid } of game.team === 'A' ? game.teamB : game.teamA) ids.add(pid);
}

const latest = { world: undefined as Contests | undefined, time: Number.NaN, ids: new Set<Id>() };

/** Asked for every unit in every frame, and worked out once a tick. */
export function isOpponent(world: Contests, { id, ownerId }: Pick<Entity, 'id' | 'ownerId'>): boolean {
  if (latest.world !== world || latest.time !== world.time) {
    latest.world = world;
    latest.time = world.time;
    hostilePlayerIds(world, latest.ids);
  }
  return latest.ids.size > 0 && latest.ids.has(ownerId ?? id);
}

/** A creature that is anybody's foe, or an opponent. */
export const isFoe = (world: Contests, unit: Entity): boolean => unit.hostile || isOpponent(world, unit);
