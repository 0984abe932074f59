// The runs of the rifts: a fixed number, free until somebody goes in. Only records and questions.

import { buildRiftFloor } from '../../../content/instances/rifts/buildRiftFloor';
import type { RiftFloor } from '../../../content/instances/rifts/riftFloor';
import { riftOrigin } from '../../../content/instances/rifts/riftInterior';
import type { RiftManifest } from '../../../content/instances/rifts/riftManifest';
import { RIFT_SLOTS, riftSlotAt } from '../../../content/instances/space';
import type { Id, RiftTier } from '../../../content/shared/constants';
import type { Point } from '../../../content/shared/geometry';
import type { TextValues } from '../../../content/shared/placeholders';
import type { Entity } from '../../world/entity';
import { logLine } from '../../world/replies';
import type { RiftFloorState } from '../../world/views';
import type { WorldContext } from '../../world/worldContext';
import type { CombatExit } from '../copies';
import type { LockpickSession } from '../delves/lock';

export interface RiftPortal {
  id: Id;
  eventId: string;
  tier: RiftTier;
  zoneId: string;
  zoneName: string;
  riftName: string;
  seed: number;
  baseLevel: number;
  /** World times. */
  openedAt: number;
  expiresAt: number;
  position: Point;
}

/** A race: every party that goes through its portal has a run of its own. */
export interface RiftEvent extends Omit<RiftPortal, 'id'> {
  ordinal: number;
  /** Null once the portal has gone. */
  portalId: Id | null;
  status: 'open' | 'active' | 'cleared' | 'collapsed';
  contentId: string;
  contentHash: string;
  /** Somebody has gone in: nothing of it changes any more. */
  contentLocked: boolean;
  upgradeStatus: 'pending' | 'heuristic' | 'ready' | 'fallback';
  upgrade: RiftManifest | null;
  assetPipeline: { status: string; jobId: string | null; requestIds: string[] };
  firstClear: {
    partyKey: string;
    memberIds: Id[];
    memberNames: string[];
    duration: number;
    clearedAt: number;
  } | null;
}

export interface RiftDeathZone extends Point {
  radius: number;
  remaining: number;
  total: number;
  bossId: Id;
  detonateText?: string;
}

interface FloorState {
  /** Null while the run is free. */
  floor: RiftFloor | null;
  /** What its players are told of it, once somebody has asked. */
  view: RiftFloorState | null;
  mobIds: Id[];
  objectIds: Id[];
  bossId: Id | null;
  bossDiedAtTick: number | null;
  minibossId: Id | null;
  /** Where the way down will open, in the world's frame. */
  descentAt: Point | null;
  descentOpen: boolean;
  descentId: Id | null;
  exitId: Id | null;
  cacheId: Id | null;
  beaconId: Id | null;
  pylonIds: Id[];
  litPylons: Set<Id>;
  pylonTotal: number;
  puzzleSolved: boolean;
  /** All are slain, and its visitors have heard what else the way down asks of them. */
  toldWhatIsLeft: boolean;
  boulderIds: Id[];
  boulderPads: Point[];
  /** From the way in inward, which is their order. */
  seqRuneIds: Id[];
  seqStep: number;
  /** World time from which the runes listen again. */
  seqResetAt: number;
  /** By player, the rune under his feet: only a new step counts. */
  treadRunes: Map<Id, Id>;
  iceGoalId: Id | null;
  rollerIds: Id[];
  gateId: Id | null;
  switchId: Id | null;
  gateOpen: boolean;
  orbId: Id | null;
  orbActive: boolean;
  bossDeathZones: RiftDeathZone[];
  combatExitMemory: Map<Id, CombatExit>;
  lockpick: LockpickSession | null;
}

export interface RiftInstance extends FloorState {
  readonly slot: number;
  /** 0 while it is free; no other run ever has the same. */
  instanceId: number;
  /** Null for a rift that was entered by its seed. */
  eventId: string | null;
  /** Null while it is free. */
  partyKey: string | null;
  memberIds: Set<Id>;
  /** By `characterKey`: who comes back to the world while it lasts stands in it again. */
  enteredBy: Set<string>;
  /** Whose clients believe him to be on its floor. */
  shownTo: Set<Id>;
  startedAt: number;
  finishedAt: number | null;
  outcome: 'active' | 'won' | 'lost' | 'abandoned';
  upgrade: RiftManifest | null;
  seed: number;
  baseLevel: number;
  floorIndex: number;
  floorCount: number;
  returnPos: Point;
  tier: RiftTier | null;
  portalId: Id | null;
  /** It was decided. */
  rewarded: boolean;
  /** A creature of it has died, or a cache was opened. */
  progressed: boolean;
  /** Seconds without members on its floor. */
  emptyFor: number;
  /** By player, the world time until which no boulder strikes him again. */
  boulderGrace: Map<Id, number>;
}

export const emptyFloor = (): FloorState => ({
  floor: null,
  view: null,
  mobIds: [],
  objectIds: [],
  bossId: null,
  bossDiedAtTick: null,
  minibossId: null,
  descentAt: null,
  descentOpen: false,
  descentId: null,
  exitId: null,
  cacheId: null,
  beaconId: null,
  pylonIds: [],
  litPylons: new Set(),
  pylonTotal: 0,
  puzzleSolved: false,
  toldWhatIsLeft: false,
  boulderIds: [],
  boulderPads: [],
  seqRuneIds: [],
  seqStep: 0,
  seqResetAt: -Infinity,
  treadRunes: new Map(),
  iceGoalId: null,
  rollerIds: [],
  gateId: null,
  switchId: null,
  gateOpen: true,
  orbId: null,
  orbActive: false,
  bossDeathZones: [],
  combatExitMemory: new Map(),
  lockpick: null,
});

export const freeRiftRun = (): Omit<RiftInstance, 'slot'> => ({
  instanceId: 0,
  eventId: null,
  partyKey: null,
  memberIds: new Set(),
  enteredBy: new Set(),
  shownTo: new Set(),
  startedAt: 0,
  finishedAt: null,
  outcome: 'abandoned',
  upgrade: null,
  seed: 0,
  baseLevel: 1,
  floorIndex: 0,
  floorCount: 1,
  returnPos: { x: 0, z: 0 },
  tier: null,
  portalId: null,
  rewarded: false,
  progressed: false,
  emptyFor: 0,
  boulderGrace: new Map(),
  // Last: with a spread before so many fields Node 20 takes thirty times as long, and every world begins with all its runs.
  ...emptyFloor(),
});

export const createRiftRuns = (): RiftInstance[] =>
  Array.from({ length: RIFT_SLOTS }, (_, slot) => ({ slot, ...freeRiftRun() }));

export function floorOfRun(run: RiftInstance): RiftFloor {
  run.floor ??= buildRiftFloor(run.seed, run.baseLevel, run.floorIndex, run.upgrade);
  return run.floor;
}
export const originOfRun = ({ slot, floorIndex }: RiftInstance): Point => riftOrigin(slot, floorIndex);

/** From the floor's own frame into the world's. */
export function placeOnFloor(run: RiftInstance, { x, z }: Point): Point {
  const origin = originOfRun(run);
  return { x: origin.x + x, z: origin.z + z };
}

const REACH = { x: 40, z: 160 }; // yards about a floor's origin

export function isOnFloor(run: RiftInstance, { x, z }: Point, floorIndex = run.floorIndex): boolean {
  const origin = riftOrigin(run.slot, floorIndex);
  return Math.abs(x - origin.x) <= REACH.x && Math.abs(z - origin.z) <= REACH.z;
}

/** The run on whose floor a point lies. */
export function riftRunAt(ctx: WorldContext, point: Point): RiftInstance | null {
  const slot = riftSlotAt(point.x);
  const run = slot === null ? undefined : ctx.riftInstances[slot];
  return run?.partyKey && isOnFloor(run, point) ? run : null;
}

export function riftRunOf(ctx: WorldContext, pid: Id): RiftInstance | null {
  const unit = ctx.entities.get(pid);
  return unit ? riftRunAt(ctx, unit.pos) : null;
}

export const claimedRuns = (ctx: WorldContext): RiftInstance[] =>
  ctx.riftInstances.filter(({ partyKey }) => partyKey !== null);

/** The members whose bodies, living, dead or spirits, are on the current floor. */
export function membersPresent(ctx: WorldContext, run: RiftInstance): Entity[] {
  const present: Entity[] = [];
  for (const pid of run.memberIds) {
    const unit = ctx.entities.get(pid);
    if (unit && isOnFloor(run, unit.pos)) present.push(unit);
  }
  return present;
}

export const livingPresent = (ctx: WorldContext, run: RiftInstance): Entity[] =>
  membersPresent(ctx, run).filter(({ dead }) => !dead);

export function tellPresent(
  ctx: WorldContext,
  run: RiftInstance,
  color: string,
  text: string,
  values?: TextValues,
): void {
  for (const { id } of membersPresent(ctx, run)) logLine(ctx, id, color, text, values);
}

export const riftEventOf = (ctx: WorldContext, eventId: string | null | undefined): RiftEvent | null =>
  ctx.riftEvents.find((event) => event.eventId === eventId) ?? null;

/** Whether anybody of the run fights on its floor. */
export function isPartyFighting(ctx: WorldContext, run: RiftInstance): boolean {
  const fights = (unit: Entity) => !unit.dead && (unit.inCombat || ctx.engagedPids.has(unit.id));
  return membersPresent(ctx, run).some(fights);
}
