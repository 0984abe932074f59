// Whose kill was the first, and what it brings him.

import type { Id } from '../../../content/shared/constants';
import { fillPlaceholders } from '../../../content/shared/placeholders';
import { bumpDeedStat } from '../../quests/deeds';
import type { WorldContext } from '../../world/worldContext';
import { spawnRiftObject } from './floors';
import { dropRiftGear, riftBossLoot } from './loot';
import { RIFT_COLORS, riftMessages as text } from './messages';
import { sealRift } from './portals';
import {
  floorOfRun,
  isOnFloor,
  membersPresent,
  placeOnFloor,
  type RiftEvent,
  type RiftInstance,
  riftEventOf,
  tellPresent,
} from './run';

const CACHE_BESIDE = 4; // yards from the way home

export function claimRiftFirstClear(
  ctx: WorldContext,
  run: RiftInstance,
  memberIds: readonly Id[],
): { won: boolean; event: RiftEvent | null } {
  if (run.eventId === null) return { won: true, event: null };
  const event = riftEventOf(ctx, run.eventId);
  if (event?.status !== 'open' && event?.status !== 'active') return { won: false, event };
  const members = [...new Set(memberIds)];
  event.status = 'cleared';
  event.firstClear = {
    partyKey: run.partyKey ?? `instance:${run.instanceId}`,
    memberIds: members,
    memberNames: members.flatMap((pid) => ctx.players.get(pid)?.name ?? []),
    duration: Math.max(0, ctx.time - run.startedAt),
    clearedAt: ctx.time,
  };
  return { won: true, event };
}

function noteCompletion(ctx: WorldContext, { tier }: RiftInstance, credited: readonly Id[]): void {
  for (const pid of credited) {
    bumpDeedStat(ctx, pid, 'riftClears');
    if (tier === 'S') bumpDeedStat(ctx, pid, 'riftSRankClears');
  }
}

/** For a run whose lord has fallen. True once it is decided. */
export function finishRiftRace(ctx: WorldContext, run: RiftInstance): boolean {
  if (run.rewarded) return run.outcome !== 'active';
  const present = [...run.memberIds].filter((pid) => {
    const unit = ctx.entities.get(pid);
    // One whose spirit is outside has given his life for it.
    return unit && [unit.pos, unit.corpsePos].some((place) => place && isOnFloor(run, place));
  });
  const credited = present.length > 0 ? present : [...run.memberIds];
  noteCompletion(ctx, run, credited);
  const { won, event } = claimRiftFirstClear(ctx, run, credited);
  if (!won) {
    loseRiftRace(ctx, run);
    return true;
  }
  Object.assign(run, { rewarded: true, outcome: 'won', finishedAt: ctx.time });
  const corpse = run.bossId === null ? undefined : ctx.entities.get(run.bossId);
  if (corpse) riftBossLoot(ctx, corpse, run.baseLevel);
  if (!event) {
    if (run.portalId !== null) ctx.dropEntity(run.portalId);
    return true;
  }

  const { eventId, tier } = event;
  const winners = credited.flatMap((pid) => ctx.players.get(pid) ?? []);
  if (corpse) dropRiftGear(ctx, corpse, event, winners, event.upgrade?.rewards);
  const portalId = event.portalId ?? run.portalId;
  if (portalId !== null) sealRift(ctx, portalId, 'sealed');
  const winnerNames = event.firstClear?.memberNames ?? [];
  const clearTime = event.firstClear?.duration ?? ctx.time - run.startedAt;
  for (const pid of credited) {
    ctx.emit({ type: 'riftRaceResult', eventId, outcome: 'won', tier, winnerNames, clearTime, pid });
  }
  ctx.emit({ type: 'riftRaceWorld', eventId, tier, winnerNames, clearTime });
  const names = winnerNames.join(', ') || text.aParty;
  const line = fillPlaceholders(text.raceWon, { names, tier, seconds: clearTime.toFixed(1) });
  ctx.emit({ type: 'log', text: line, color: RIFT_COLORS.race });
  return true;
}

export function loseRiftRace(ctx: WorldContext, run: RiftInstance): void {
  Object.assign(run, { rewarded: true, outcome: 'lost', finishedAt: ctx.time });
  const event = riftEventOf(ctx, run.eventId);
  const tier = event?.tier ?? run.tier;
  if (run.eventId === null || !tier) return;
  const { memberNames: winnerNames = [], duration: clearTime = 0 } = event?.firstClear ?? {};
  for (const { id: pid } of membersPresent(ctx, run)) {
    const result = { eventId: run.eventId, outcome: 'lost', tier, winnerNames, clearTime } as const;
    ctx.emit({ type: 'riftRaceResult', ...result, pid });
  }
}

/** The way home, and for those who were first a cache with a lock. */
export function openRiftEgress(ctx: WorldContext, run: RiftInstance): void {
  if (run.exitId !== null) return;
  const { objects, layout } = floorOfRun(run);
  const at = objects.find(({ kind }) => kind === 'chest') ?? { x: 0, z: layout.dais.z + 6 };
  const place = placeOnFloor(run, at);
  const exit = spawnRiftObject(ctx, run, 'rift_exit', 'Rift Egress', place, true);
  if (run.tier) exit.riftTier = run.tier;
  run.exitId = exit.id;
  if (run.outcome !== 'lost') {
    const beside = { x: place.x - CACHE_BESIDE, z: place.z };
    run.cacheId = spawnRiftObject(ctx, run, 'rift_locked_chest', 'Sealed Rift Cache', beside, true).id;
  }
  // Who stands where it opens isn't swallowed: he must step back first.
  for (const { id } of membersPresent(ctx, run)) {
    const record = ctx.players.get(id);
    if (record) record.refusedDoorId = exit.id;
  }
  tellPresent(ctx, run, RIFT_COLORS.home, text.wayHome);
}
