import { distXZ } from '../../content/shared/geometry';
import { escortDefs } from '../../content/zones/allZones';
import { ESCORT_REACH, offersEscort, ownEscortId } from '../../sim/quests/escorts';
import type { Entity } from '../../sim/world/entity';
import type { GameWorld } from '../../sim/world/gameWorld';

const POST_IN_SIGHT = 15; // yards

/** Somebody who waits for this player alone, within his reach. */
export function ownEscortWaits({ player, entities }: GameWorld): boolean {
  const escortId = ownEscortId(player.id);
  return [...entities.values()].some(
    (unit) => unit.escortId === escortId && !unit.dead && distXZ(player.pos, unit.pos) < ESCORT_REACH,
  );
}

/** Whom he can set out with from where he stands. */
export function escortInReach(world: GameWorld): Entity | undefined {
  const { player, entities } = world;
  return [...entities.values()].find(
    (unit) => distXZ(player.pos, unit.pos) < ESCORT_REACH && offersEscort(world, unit),
  );
}

/** `away`: the player has come for somebody who is on the road with another, or not back yet. */
export function escortStartState(world: GameWorld): 'start' | 'away' | 'none' {
  if (escortInReach(world)) return 'start';
  const { player, entities, questLog } = world;
  let state: 'away' | 'none' = 'none';
  for (const { id, questId, start } of Object.values(escortDefs)) {
    if (questLog.get(questId)?.state !== 'active') continue;
    const npc = [...entities.values()].find((unit) => unit.escortId === id && !unit.dead);
    if (npc && offersEscort(world, npc)) continue;
    const isNear = npc !== undefined && distXZ(player.pos, npc.pos) < ESCORT_REACH;
    if (isNear || distXZ(player.pos, start) <= POST_IN_SIGHT) state = 'away';
  }
  return state;
}
