import { hasCustomTopology } from '../../content/activeWorld';
import { LOG_COLORS } from '../../content/shared/colors';
import { fnv1aHash, SeededRandom } from '../../content/shared/random';
import { groundHeight } from '../../content/terrain/height';
import { createMarket } from '../economy/market';
import { createPostOffice } from '../economy/postOffice';
import { DungeonFinder } from '../finder/dungeonFinder';
import { createPartyRegistry } from '../groups/party';
import { createDungeonInstances } from '../instances/copies';
import { createDelveRuns } from '../instances/delves/run';
import { createRiftRuns } from '../instances/rifts/run';
import { isBrood } from '../mobs/brood';
import { classicRules } from '../profile/profileRules';
import { createVcupState } from '../pvp/vcup/match';
import { Askings } from '../social/askings';
import { removeEntityIndexes } from './population/decay';
import { SpatialGrid } from './spatialGrid';
import type { WorldConfig, WorldContext } from './worldContext';
import type { WorldEvent } from './worldEvent';

/** A world that starts anew goes on in the rifts' order, and doesn't open the same ones again. */
const RIFTS_COUNT_EVERY_MS = 600_000;

/** Who has just come into the world has nearer cares. */
const FIRST_RIFT_AFTER = 600; // seconds

/** An empty world's state, and the few operations that rules may not write for themselves. */
export function createContext(cfg: WorldConfig, emit: (event: WorldEvent) => void): WorldContext {
  const ctx: WorldContext = {
    emit,
    error: (pid, text) => emit({ type: 'error', text, pid }),
    notice: (pid, text) => emit({ type: 'log', text, color: LOG_COLORS.notice, pid }),
    changedHands: (...pids) => cfg.onHandover?.(pids),
    resolve(pid) {
      const meta = ctx.players.get(pid);
      const e = meta && ctx.entities.get(pid);
      return meta && e ? { meta, e } : null;
    },
    addEntity(entity) {
      ctx.entities.set(entity.id, entity);
      if (isBrood(entity)) ctx.brood.add(entity);
      ctx.rebucket(entity);
    },
    dropEntity: (id) => removeEntityIndexes(ctx, id),
    rebucket(entity) {
      ctx.grid.update(entity);
      if (entity.kind === 'player') ctx.playerGrid.update(entity);
    },
    groundPos: (x, z) => ({ x, y: groundHeight(x, z, cfg.seed), z }),

    time: 0,
    tickCount: 0,
    nextId: 1,
    rng: new SeededRandom(cfg.seed),
    idleRng: new SeededRandom(cfg.seed ^ fnv1aHash('idle')),
    cfg,
    gameProfile: cfg.rules?.profile ?? cfg.gameProfile ?? 'qel-classic',
    rules: cfg.rules ?? classicRules,
    devCommands: cfg.devCommands ?? false,
    primaryId: -1,
    entities: new Map(),
    players: new Map(),
    grid: new SpatialGrid(),
    playerGrid: new SpatialGrid(),
    mobScanCounters: { threatEntryVisits: 0, pathSearches: 0 },
    engagedPids: new Set(),
    worldContent: cfg.world,
    stationPlacements: cfg.world.services.stations,
    groundAoEs: [],
    pendingProjectiles: [],
    frozenOrbs: [],
    escortRuns: new Map(),
    brood: new Set(),
    delayedEvents: [],
    pendingMobRespawns: [],
    faultyUntil: new Map(),
    riftPortalIds: [],
    riftPortalNextAt: FIRST_RIFT_AFTER,
    riftPortalSpawnCount: Math.floor((cfg.lockoutNowMs?.() ?? 0) / RIFTS_COUNT_EVERY_MS),
    riftOpening: null,
    riftZoneNextAt: new Map(),
    dungeonDoorIds: [],
    bankerIds: [],
    readyChecks: new Map(),
    channelSubs: new Map(),
    pendingLootRolls: new Map(),
    deedRuntime: {
      encounters: new Map(),
      menderTainted: new Set(),
      wolfKills: new Map(),
      bloatPending: new Map(),
    },
    deedDirtyPids: new Set(),
    deedDirtyKeys: new Map(),
    ghostInstanceBindings: new Map(),
    wakings: new Map(),
    worldBossEntityIds: [],
    worldBossNextAt: [],
    chatTokens: new Map(),
    kal7RuntimeMobTemplates: new Map(),
    utcDay: '',
    resetDay: '',
    nextLootRollId: 1,
    nextArenaMatchId: 1,
    nextBgMatchId: 1,
    nextBgProposalId: 1,
    nextRiftInstanceId: 1,
    nextCommissionOrderId: 1,
    commissionOrderBoardRev: 0,
    postOffice: createPostOffice(),
    market: createMarket(),
    party: createPartyRegistry(),
    dungeonFinder: new DungeonFinder(),
    instances: createDungeonInstances(),
    dungeonResetLocks: new Map(),
    delveRuns: createDelveRuns(),
    delvePetStash: new Map(),
    riftInstances: createRiftRuns(),
    riftEvents: [],
    naturalRiftPortals: [],
    duels: new Map(),
    trades: new Map(),
    duelInvites: new Map(),
    tradeInvites: new Map(),
    askings: new Askings(() => ctx.time),
    cardDuels: new Map(),
    cardDuelQueue: [],
    vcup: hasCustomTopology(cfg.world) ? null : createVcupState(),
    commissionOrderBoard: [],
    lentFighters: new Map(),
    arenaMatches: new Map(),
    devuCatMatches: new Map(),
    arenaQueue1v1: [],
    arenaQueue2v2: [],
    arenaQueueFiesta: [],
    arenaQueueDevu3: [],
    arenaQueueDevu5: [],
    bgMatches: new Map(),
    bgQueue: [],
    bgProposals: [],
    bgOutcomes: [],
    arenaBusySlots: new Set(),
    fiestaBotPids: [],
    devuBusySlots: new Set(),
    bgBusySlots: new Set(),
    bgProposalLockouts: new Map(),
  };
  return ctx;
}
