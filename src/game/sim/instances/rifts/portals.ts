// Rifts tear open in the far lands by themselves, and close again: by their time, or because somebody was first.

import { zoneAt } from '../../../content/activeWorld';
import { buildRiftFloor } from '../../../content/instances/rifts/buildRiftFloor';
import type { RiftManifest } from '../../../content/instances/rifts/riftManifest';
import { validateRiftManifest } from '../../../content/instances/rifts/riftManifest';
import { RIFT_TIERS, riftBaseLevel, riftPlan } from '../../../content/instances/rifts/riftPlan';
import { heuristicRiftManifest, summarizeRift } from '../../../content/instances/rifts/riftSummary';
import { type Id, type RiftTier, TICK_SECONDS } from '../../../content/shared/constants';
import { distXZ, type Point } from '../../../content/shared/geometry';
import { FULL_TURN } from '../../../content/shared/numbers';
import { fillPlaceholders, type TextValues } from '../../../content/shared/placeholders';
import { fnv1aHash, SeededRandom } from '../../../content/shared/random';
import { runAtOnce, type Steps } from '../../../content/shared/steps';
import { groundHeight, slopeAt } from '../../../content/terrain/height';
import { roadsideDistance } from '../../../content/terrain/roads';
import { type ZoneDef, zoneMaxX, zoneMinX } from '../../../content/zones/zoneDef';
import { cueAt } from '../../combat/cues';
import { isBlocked } from '../../movement/colliders';
import { MinHeap } from '../../movement/minHeap';
import { straightPathWalkable } from '../../movement/paths';
import { createObject } from '../../world/population/units';
import type { WorldContext } from '../../world/worldContext';
import { RIFT_COLORS, riftMessages as text } from './messages';
import { claimedRuns, type RiftEvent, type RiftPortal, riftEventOf } from './run';

const TICKS_PER_SECOND = Math.round(1 / TICK_SECONDS);
/** Seconds. */
const LIFETIME = 7200;
const PAUSE = { afterOpening: 600, afterFailure: 60, inOneZone: 1800 };
const SPOT = { margin: 25, tries: 64, fromHub: 30, lowest: -3.8, steepest: 0.9, radius: 1.5 };
const SPAWN_SALT = 0x7ea2;
const LARGEST_SEED = 1_000_000_000;
/** Of those that are over. */
const KEPT_EVENTS = 24;

const hashOf = (content: string): string => fnv1aHash(content).toString(16).padStart(8, '0');

const tellWorld = (ctx: WorldContext, color: string, template: string, values: TextValues): void =>
  ctx.emit({ type: 'log', text: fillPlaceholders(template, values), color });

const eligibleZones = (ctx: WorldContext): ZoneDef[] =>
  ctx.worldContent.zones.filter(({ riftPortalEligible }) => riftPortalEligible);

/** It looks round once a second. What it then begins goes on by a piece a tick. */
export function updateRiftPortals(ctx: WorldContext): void {
  if (!ctx.cfg.riftPortals) return;
  if (ctx.riftOpening?.next().done) ctx.riftOpening = null;
  if (ctx.tickCount % TICKS_PER_SECOND !== TICKS_PER_SECOND / 2) return;
  for (const { id, expiresAt } of [...ctx.naturalRiftPortals].reverse()) {
    if (expiresAt <= ctx.time) sealRift(ctx, id, 'collapsed');
  }
  if (ctx.time >= ctx.riftPortalNextAt) ctx.riftOpening ??= openNextRift(ctx);
}

function* openNextRift(ctx: WorldContext): Steps {
  for (const { id: zoneId } of eligibleZones(ctx)) {
    const isTaken = ctx.naturalRiftPortals.some((portal) => portal.zoneId === zoneId);
    if (isTaken || ctx.time < (ctx.riftZoneNextAt.get(zoneId) ?? 0)) continue;
    if (yield* openRiftIn(ctx, ctx.riftPortalSpawnCount, { zoneId })) {
      ctx.riftPortalSpawnCount++;
      return;
    }
    ctx.riftPortalNextAt = ctx.time + PAUSE.afterFailure;
  }
}

function drawTier(random: SeededRandom, { riftTierWeights = {} }: ZoneDef): RiftTier {
  const total = RIFT_TIERS.reduce((sum, tier) => sum + (riftTierWeights[tier] ?? 0), 0);
  let left = random.next() * total;
  for (const tier of RIFT_TIERS) {
    left -= riftTierWeights[tier] ?? 0;
    if (left < 0) return tier;
  }
  return 'C';
}

const GATHERING = { distance: 5, rise: 2 }; // yards

/** A party gathers about it, and one comes out beside it: neither must end at the foot of a cliff. */
function hasRoomAbout(seed: number, { x, z }: Point): boolean {
  const height = groundHeight(x, z, seed);
  return [0, 1, 2, 3, 4, 5, 6, 7].every((eighth) => {
    const angle = (eighth / 8) * FULL_TURN;
    const at = { x: x + Math.sin(angle) * GATHERING.distance, z: z + Math.cos(angle) * GATHERING.distance };
    return Math.abs(groundHeight(at.x, at.z, seed) - height) <= GATHERING.rise;
  });
}

const STRIDE = 3; // yards
const MOST_STRIDES = 900;
/** Land that nobody has seen yet takes long to work out. */
const STRIDES_A_PIECE = 40;

/** From the zone's roads, on dry feet: a tear on top of a cliff is nobody's. Searched from the spot toward the hub. */
function* canBeWalkedTo(seed: number, spot: Point, { hub }: ZoneDef): Steps<boolean> {
  const places = [spot];
  const seen = new Set(['0,0']);
  const open = new MinHeap();
  open.push(0, 0);
  for (let strides = 0; open.size > 0 && strides < MOST_STRIDES; strides++) {
    if (strides % STRIDES_A_PIECE === 0) yield;
    const at = places[open.pop()];
    if (roadsideDistance(at.x, at.z) < STRIDE || distXZ(at, hub) < hub.radius) return true;
    for (const [dx, dz] of [
      [STRIDE, 0],
      [-STRIDE, 0],
      [0, STRIDE],
      [0, -STRIDE],
    ]) {
      const next = { x: at.x + dx, z: at.z + dz };
      const key = `${Math.round((next.x - spot.x) / STRIDE)},${Math.round((next.z - spot.z) / STRIDE)}`;
      if (seen.has(key)) continue;
      seen.add(key);
      if (straightPathWalkable(next, at, { seed })) open.push(distXZ(next, hub), places.push(next) - 1);
    }
  }
  return false;
}

function* findSpot(ctx: WorldContext, random: SeededRandom, zone: ZoneDef): Steps<Point | null> {
  const { seed } = ctx.cfg;
  const [minX, maxX] = [zoneMinX(zone) + SPOT.margin, zoneMaxX(zone) - SPOT.margin];
  const [minZ, maxZ] = [zone.zMin + SPOT.margin, zone.zMax - SPOT.margin];
  if (minX >= maxX || minZ >= maxZ) return null;
  for (let tries = 0; tries < SPOT.tries; tries++) {
    const at = { x: random.range(minX, maxX), z: random.range(minZ, maxZ) };
    const isFit =
      zoneAt(at.x, at.z) === zone &&
      distXZ(at, zone.hub) >= zone.hub.radius + SPOT.fromHub &&
      groundHeight(at.x, at.z, seed) >= SPOT.lowest &&
      slopeAt(at.x, at.z, seed) <= SPOT.steepest &&
      !isBlocked(seed, at.x, at.z, SPOT.radius) &&
      hasRoomAbout(seed, at);
    if (isFit && (yield* canBeWalkedTo(seed, at, zone))) return at;
  }
  return null;
}

interface Choice {
  zoneId?: string;
  /** Seconds. */
  lifetime?: number;
}

export const spawnNaturalRift = (ctx: WorldContext, ordinal: number, choice: Choice = {}): boolean =>
  runAtOnce(openRiftIn(ctx, ordinal, choice));

function* openRiftIn(ctx: WorldContext, ordinal: number, { zoneId, lifetime = LIFETIME }: Choice): Steps<boolean> {
  const zones = eligibleZones(ctx);
  const random = new SeededRandom((ctx.cfg.seed ^ Math.imul(ordinal + 1, SPAWN_SALT)) >>> 0);
  const zone = zoneId === undefined ? zones[random.int(0, zones.length - 1)] : zones.find(({ id }) => id === zoneId);
  if (!zone) return false;
  const tier = drawTier(random, zone);
  const position = yield* findSpot(ctx, random, zone);
  if (!position) return false;
  const baseLevel = riftBaseLevel(tier);
  const seed = random.int(1, LARGEST_SEED) >>> 0;
  const { name: riftName, floorCount } = riftPlan(seed, baseLevel);
  // They are kept, so that neither the manifest nor the first to go in must wait for them.
  for (let floorIndex = 0; floorIndex < floorCount; floorIndex++) {
    yield;
    buildRiftFloor(seed, baseLevel, floorIndex);
  }
  yield;
  const eventId = `rift-${ordinal + 1}-${seed.toString(36)}`;
  const contentId = `procedural-v1:${seed}:${baseLevel}`;

  const object = createObject(ctx.nextId++, ctx.groundPos(position.x, position.z), 'rift_portal', riftName);
  Object.assign(object, { riftSeed: seed, riftBaseLevel: baseLevel, riftTier: tier, riftEventId: eventId });
  ctx.addEntity(object);
  ctx.riftPortalIds.push(object.id);
  cueAt(ctx, position, 'arcane', 'burst', { sfxKey: 'rift_portal_spawn' });

  const shared = {
    eventId,
    tier,
    zoneId: zone.id,
    zoneName: zone.name,
    riftName,
    seed,
    baseLevel,
    openedAt: ctx.time,
    expiresAt: ctx.time + lifetime,
  };
  ctx.naturalRiftPortals.push({ ...shared, id: object.id, position });
  forgetEndedEvents(ctx);
  ctx.riftEvents.push({
    ...shared,
    position: { ...position },
    ordinal,
    portalId: object.id,
    status: 'open',
    contentId,
    contentHash: hashOf(`${contentId}:${riftName}:${floorCount}`),
    contentLocked: false,
    upgradeStatus: 'pending',
    upgrade: null,
    assetPipeline: { status: 'none', jobId: null, requestIds: [] },
    firstClear: null,
  });
  const manifest = heuristicRiftManifest(summarizeRift(seed, baseLevel));
  if (manifest) applyRiftManifest(ctx, eventId, manifest, 'heuristic');
  ctx.riftPortalNextAt = ctx.time + PAUSE.afterOpening;
  ctx.riftZoneNextAt.set(zone.id, ctx.time + PAUSE.inOneZone);
  const said = tier === 'A' || tier === 'S' ? text.tearsOpenAn : text.tearsOpen;
  tellWorld(ctx, RIFT_COLORS.portal, said, { tier, zone: zone.name });
  return true;
}

/** A realm runs for months: of the races that are over, only the last are remembered. */
function forgetEndedEvents(ctx: WorldContext): void {
  const isOver = ({ status, eventId, portalId }: RiftEvent) =>
    (status === 'cleared' || status === 'collapsed') &&
    portalId === null &&
    !claimedRuns(ctx).some((run) => run.eventId === eventId);
  const over = ctx.riftEvents.filter(isOver);
  const forgotten = new Set(over.slice(0, Math.max(0, over.length - KEPT_EVENTS)));
  if (forgotten.size > 0) ctx.riftEvents = ctx.riftEvents.filter((event) => !forgotten.has(event));
}

export function sealRift(ctx: WorldContext, portalId: Id, reason: 'collapsed' | 'sealed'): void {
  const portal = ctx.naturalRiftPortals.find(({ id }) => id === portalId);
  if (!portal) return;
  ctx.naturalRiftPortals = ctx.naturalRiftPortals.filter((other) => other !== portal);
  ctx.dropEntity(portalId);
  const { eventId, tier, zoneName: zone } = portal;
  const event = riftEventOf(ctx, eventId);
  if (event) {
    event.portalId = null;
    if (reason === 'collapsed' && event.status !== 'cleared') {
      event.status = claimedRuns(ctx).some((run) => run.eventId === eventId) ? 'active' : 'collapsed';
    }
  }
  if (reason === 'sealed') tellWorld(ctx, RIFT_COLORS.sealed, text.sealed, { tier, zone });
  else tellWorld(ctx, RIFT_COLORS.collapsed, text.collapses, { tier, zone });
}

/** False, and nothing has changed, for a manifest that fails its check or comes too late. */
export function applyRiftManifest(
  ctx: WorldContext,
  eventId: string,
  manifest: unknown,
  source: 'heuristic' | 'ai',
): boolean {
  const event = riftEventOf(ctx, eventId);
  if (!event || event.contentLocked || event.status === 'cleared' || event.status === 'collapsed') return false;
  const { seed, baseLevel } = event;
  const upgrade: RiftManifest | null = validateRiftManifest(manifest, riftPlan(seed, baseLevel).floorCount).value;
  if (!upgrade) return false;
  const contentHash = hashOf(JSON.stringify(upgrade));
  Object.assign(event, {
    upgrade,
    upgradeStatus: source === 'ai' ? 'ready' : 'heuristic',
    contentId: `${source}-upgrade-v1:${seed}:${baseLevel}:${contentHash}`,
    contentHash,
    riftName: upgrade.title,
  });
  const portal: RiftPortal | undefined = ctx.naturalRiftPortals.find((each) => each.eventId === eventId);
  if (portal) portal.riftName = upgrade.title;
  const object = event.portalId === null ? undefined : ctx.entities.get(event.portalId);
  if (object) object.name = upgrade.title;
  return true;
}
