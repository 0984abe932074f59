// Tasks that take a while, each with somebody or something that must be let go again.
import { delveDefs } from '../../../src/game/content/instances/delves/delveDefs';
import { questDefs } from '../../../src/game/content/zones/allQuests';
import { escortDefs } from '../../../src/game/content/zones/allZones';
import { handleDeath } from '../../../src/game/sim/combat/handleDeath';
import { delveRunForPlayer, placeInRoom } from '../../../src/game/sim/instances/delves/run';
import { jumpTo } from '../../../src/game/sim/instances/delves/testDelve';
import { placeEscorts } from '../../../src/game/sim/quests/escorts';
import { acceptQuestForPlayer } from '../../../src/game/sim/quests/log';
import { run, teleport } from '../../../src/game/sim/world/testWorld';
import type { Pair } from './pairing';
import type { State } from './state';

/**
 * Two states that keep hold of something in the world: an escort who walks behind the hero, and a
 * locked chest in a delve. Each has a place, a begin that brings the state about, and a holds that
 * reads from the escort runs or the seat whether it took. Begin reports nothing when it fails, so
 * holds alone tells the caller.
 */
const DELVE = 'collapsed_reliquary';
const LAST_ROOM = { id: 'reliquary_finale', beforeChest: { x: 0, z: 63 } };

/** One of the world's own, who waits in the meadow instead. */
const [charge] = Object.values(escortDefs);
const ROAD = { start: { x: 0, z: 3 }, waypoints: [{ x: 0, z: 30 }], ambushes: [] };

function escort({ world, record, seat, guests }: Pair): void {
  const { ctx } = world;
  if (!ctx.escortRuns.has(charge.id)) {
    // This writes into the shared definition itself, so the new road stays for every world made
    // later in the same process.
    Object.assign(charge, ROAD);
    placeEscorts(ctx, [charge]);
  }
  const journey = ctx.escortRuns.get(charge.id);
  // A journey without an npc waits for its return; with the time set to now, the short run below
  // need not sit it out.
  if (journey?.npcId === null) journey.respawnAt = ctx.time;
  run(world, 0.05);
  // Whoever is put among the guests is dropped from the world at the end of tryTogether.
  if (journey?.npcId) guests.push(journey.npcId);
  if (!record.questLog.has(charge.questId)) acceptQuestForPlayer(ctx, record, questDefs[charge.questId]);
  seat.interact();
}

function workTheLock({ world, pid, seat, unit }: Pair): void {
  const { ctx } = world;
  if (!delveRunForPlayer(ctx, pid)) seat.enterDelve(DELVE, 'normal');
  const delve = delveRunForPlayer(ctx, pid);
  // Without a delve there is no chest, and holds then answers false.
  if (!delve) return;
  jumpTo(ctx, delve, LAST_ROOM.id);
  for (const id of delve.mobIds) {
    const mob = ctx.entities.get(id);
    // The creatures are handed straight to handleDeath, so no fight has to be played; those
    // already dead are skipped so that none dies twice.
    if (mob && !mob.dead) handleDeath(ctx, mob, unit);
  }
  run(world, 0.05);
  teleport(world, unit, placeInRoom(delve, LAST_ROOM.beforeChest));
  const chest = delve.objectIds.find((id) => ctx.entities.get(id)?.templateId === 'delve_locked_chest');
  if (chest !== undefined) seat.lockpickEngage(chest, 1);
}

export const taskStates = {
  escorting: {
    place: { x: 0, z: 1 },
    begin: escort,
    holds: ({ world }) => Boolean(world.ctx.escortRuns.get(charge.id)?.run),
  },
  'picking a lock': {
    shared: true,
    place: delveDefs[DELVE].doorPos,
    begin: workTheLock,
    holds: ({ seat }) => seat.lockpickState !== null,
  },
} satisfies Record<string, State>;
