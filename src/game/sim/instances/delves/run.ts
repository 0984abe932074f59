// The runs of the delves: a fixed number of each, free until somebody goes down. Only records and questions.
import {
  type DelveDef,
  type DelveTier,
  delveDefs,
  delveList,
  delveTierOf,
} from '../../../content/instances/delves/delveDefs';
import {
  type DelveModuleDef,
  type DelveObjectKind,
  delveModules,
} from '../../../content/instances/delves/delveModules';
import { reliquaryModuleLayouts } from '../../../content/instances/delves/delveRooms';
import { delveModuleOffset } from '../../../content/instances/delves/delveSpace';
import type { DelveHallLayout } from '../../../content/instances/delves/litanyRooms';
import type { LootTier } from '../../../content/instances/delves/lockTables';
import type { RiteIntensityId, RiteShrineKind } from '../../../content/instances/delves/rite';
import { DELVE_SLOTS, delveDefAt, delveSlotAt, delveSlotOrigin } from '../../../content/instances/space';
import type { Id } from '../../../content/shared/constants';
import { distXZ, type Point } from '../../../content/shared/geometry';
import type { TextValues } from '../../../content/shared/placeholders';
import { own } from '../../../content/shared/records';
import type { Entity } from '../../world/entity';
import { logLine } from '../../world/replies';
import type { WorldContext } from '../../world/worldContext';
import { instanceKeyFor } from '../copies';
import type { LockpickSession } from './lock';
import type { DelveObjective } from './views';

export interface ChestItem {
  itemId: string;
  count: number;
}

export interface DelveObjectState {
  kind: DelveObjectKind;
  triggered: boolean;
  hp: number;
  maxHp: number;
  /** The doors that a seal holds shut. */
  linkIds: Id[];
  open: boolean;
  looted?: boolean;
  lootedTier?: LootTier;
  /** Of a warded chest: all for one. */
  pendingLoot?: ChestItem[];
  lootOwnerId?: Id;
  /** Of the reliquary: a share for each. */
  partyLoot?: Map<Id, ChestItem[]>;
  attemptAvailable?: boolean;
}

export interface NhaliaBoss {
  firedCantorPhases: number;
  cantorShieldAdds: Id[];
  markTimer: number;
  marks: (Point & { remaining: number; tickTimer: number })[];
  finalBellFired: boolean;
  bellTimer: number;
  /** Announced, and about to swing from here. */
  toll: { remaining: number; from: (Point & { vx: number })[] } | null;
  bells: { entityId: Id; remaining: number; vx: number; vz: number }[];
  /** World time at which each player may be struck by a bell again. */
  struckUntil: Map<Id, number>;
}

export interface DrownedLitanyRite {
  awaitingChoice: boolean;
  intensity: RiteIntensityId | null;
  sequence: RiteShrineKind[];
  currentIndex: number;
  mistakes: number;
  mistakesAllowed: number;
  tries: number;
  playbacks: number;
  playbackLoop: number;
  puzzleActive: boolean;
  sequencePlaying: boolean;
  playbackIndex: number;
  playbackTimer: number;
  shrineEntityIds: Map<RiteShrineKind, Id>;
  reliquaryId: Id;
  opened: boolean;
}

export interface DelveRun {
  readonly delveId: string;
  readonly slot: number;
  readonly origin: Point;
  /** Null while it is free. */
  partyKey: string | null;
  seed: number;
  tierId: string;
  bountiful: boolean;
  affixes: string[];
  modules: string[];
  moduleIndex: number;
  mobIds: Id[];
  objectIds: Id[];
  objectState: Map<Id, DelveObjectState>;
  objective: DelveObjective;
  /** Its reward has been claimed. */
  completed: boolean;
  /** Seconds without players. */
  emptyFor: number;
  /** By `characterKey`: who comes back to the world while it lasts stands in it again. */
  enteredBy: Set<string>;
  /** Likewise by `characterKey`. */
  deathsThisRun: Map<string, number>;
  deedMaxParty: number;
  raiseDeadChannel: { bossId: Id; mobId: string; count: number; remaining: number } | null;
  raiseDeadTimer: number;
  restlessPending: (Point & { at: number; mobId: string })[];
  badAirTimer: number;
  blackwaterTimer: number;
  companion: { companionId: string; entityId: Id } | null;
  /** She has fallen, and is back in the next room. */
  companionFell: boolean;
  /** By kind of line, how often it was said and when it may be said again. */
  companionBarks: Map<string, { said: number; againAt: number }>;
  companionReviveUsed: boolean;
  exitPortalOpen: boolean;
  rewardChestId: Id | null;
  surfaceExitId: Id | null;
  lockpick: LockpickSession | null;
  litanyBaptistry: { wave: number; eggsEnabled: boolean; eggSacIds: Id[] } | null;
  nhaliaBoss: NhaliaBoss | null;
  drownedLitanyRite: DrownedLitanyRite | null;
}

/** All but what names the place. */
export type DelveRunState = Omit<DelveRun, 'delveId' | 'slot' | 'origin'>;

/** What belongs to one room, and goes with it. */
export const emptyRoom = () =>
  ({
    mobIds: [],
    objectIds: [],
    objectState: new Map(),
    raiseDeadChannel: null,
    raiseDeadTimer: 0,
    restlessPending: [],
    exitPortalOpen: false,
    rewardChestId: null,
    surfaceExitId: null,
    litanyBaptistry: null,
    nhaliaBoss: null,
    drownedLitanyRite: null,
  }) satisfies Partial<DelveRunState>;

export const freeRun = ({ objective }: DelveDef): DelveRunState => ({
  partyKey: null,
  seed: 0,
  tierId: 'normal',
  bountiful: false,
  affixes: [],
  modules: [],
  moduleIndex: 0,
  objective: { kind: objective, counts: [0], complete: false },
  completed: false,
  emptyFor: 0,
  enteredBy: new Set(),
  deathsThisRun: new Map(),
  deedMaxParty: 0,
  badAirTimer: 0,
  blackwaterTimer: 0,
  companion: null,
  companionFell: false,
  companionBarks: new Map(),
  companionReviveUsed: false,
  lockpick: null,
  // Last, as in a rift's run.
  ...emptyRoom(),
});

/** The runs of a delve follow each other, in the order of their slots. */
export function createDelveRuns(): DelveRun[] {
  return delveList.flatMap((delve) =>
    Array.from({ length: DELVE_SLOTS }, (_, slot) => ({
      delveId: delve.id,
      slot,
      origin: delveSlotOrigin(delve.index, slot),
      ...freeRun(delve),
    })),
  );
}

export const delveOf = ({ delveId }: DelveRun): DelveDef => delveDefs[delveId];
export const tierOf = (run: DelveRun): DelveTier => delveTierOf(delveOf(run), run.tierId);
/** Water and bosses hurt more too. */
export const isHard = (run: DelveRun): boolean => tierOf(run).enemyLevelBonus > 0;

export const roomIdOf = ({ modules, moduleIndex }: DelveRun): string => modules[moduleIndex] ?? '';
export const moduleOf = (run: DelveRun): DelveModuleDef | undefined => own(delveModules, roomIdOf(run));
export const layoutOf = (run: DelveRun): DelveHallLayout | undefined => own(reliquaryModuleLayouts, roomIdOf(run));
export const isInLastRoom = ({ modules, moduleIndex }: DelveRun): boolean => moduleIndex === modules.length - 1;

/** From the current room's own frame into the world's, and back. */
export function placeInRoom({ origin, modules, moduleIndex }: DelveRun, { x, z }: Point): Point {
  return { x: origin.x + x, z: origin.z + delveModuleOffset(modules, moduleIndex) + z };
}
export function placeOfRoom({ origin, modules, moduleIndex }: DelveRun, { x, z }: Point): Point {
  return { x: x - origin.x, z: z - origin.z - delveModuleOffset(modules, moduleIndex) };
}

/** The run in whose part of space a point lies. */
export function delveRunAt(ctx: WorldContext, { x, z }: Point): DelveRun | null {
  const delve = delveDefAt(x);
  const slot = delve ? delveSlotAt(z) : -1;
  if (!delve || slot < 0 || slot >= DELVE_SLOTS) return null;
  const run = ctx.delveRuns[delve.index * DELVE_SLOTS + slot];
  return run?.partyKey ? run : null;
}

/** Where he stands is whose run it is: nobody gets into another's. */
export function delveRunForPlayer(ctx: WorldContext, pid: Id): DelveRun | null {
  const unit = ctx.entities.get(pid);
  return unit ? delveRunAt(ctx, unit.pos) : null;
}

/** Those who stand or lie in it. */
export function playersInside(ctx: WorldContext, run: DelveRun): Entity[] {
  const inside: Entity[] = [];
  for (const pid of ctx.players.keys()) {
    const unit = ctx.entities.get(pid);
    if (unit && Math.abs(unit.pos.x - run.origin.x) < 300 && delveRunAt(ctx, unit.pos) === run) inside.push(unit);
  }
  return inside;
}

export const livingInside = (ctx: WorldContext, run: DelveRun): Entity[] =>
  playersInside(ctx, run).filter(({ dead }) => !dead);

/** The party whose run it is, wherever its members are, unless it has outgrown the delve; and whoever else stands in it. */
export function membersOf(ctx: WorldContext, run: DelveRun): Id[] {
  const pids = [...ctx.players.keys()];
  const party = pids.filter((pid) => instanceKeyFor(ctx, pid) === run.partyKey);
  const isWhole = party.length <= delveOf(run).maxPlayers;
  return pids.filter((pid) => (isWhole && party.includes(pid)) || delveRunForPlayer(ctx, pid) === run);
}

export function tellMembers(ctx: WorldContext, run: DelveRun, color: string, text: string, values?: TextValues): void {
  for (const pid of membersOf(ctx, run)) logLine(ctx, pid, color, text, values);
}

export function enemiesLive(ctx: WorldContext, { mobIds }: DelveRun): boolean {
  return mobIds.some((id) => ctx.entities.get(id)?.dead === false);
}

export const isNear = (unit: Entity, other: { pos: Point }, yards: number): boolean =>
  distXZ(unit.pos, other.pos) <= yards;
