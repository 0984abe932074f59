// A zone is prepared before it is seen: its sky, its ground, its water, its features. There is one preparation
// a zone, whoever asks; zones that come into view are prepared in the background, one at a time.
import { activeWorld, zoneContaining, zonesOf } from '../game/content/activeWorld';
import { clamp } from '../game/content/shared/formulas';
import type { Point } from '../game/content/shared/geometry';
import { distXZ } from '../game/content/shared/geometry';
import { zoneRectangle } from '../game/content/terrain/chunk';
import type { ZoneDef } from '../game/content/zones/zoneDef';
import { createKeyedRetry } from '../game/files/keyedRetry';
import type { RendererPerfStats, ZonePrepareStats } from '../game/perf/rendererStats';
import { ZoneTimings } from './measuring/zoneTimings';

export type Progress = (done: number, total: number) => void;
export interface ZonePrepareOptions {
  /** Absent means urgent. */
  pace?: 'idle';
  /** Where the ground must be fine, if not at the point that names the zone. */
  seenFrom?: Point;
}

/** The work itself. */
export interface ZoneBuilders {
  sky(zone: ZoneDef, at: Point, options: ZonePrepareOptions): Promise<void>;
  terrain(zone: ZoneDef, progress: Progress, options: ZonePrepareOptions & { priority: Point }): Promise<void>;
  escalate(zoneId: string): void;
  water(zone: ZoneDef, options: ZonePrepareOptions): Promise<unknown>;
  features(zone: ZoneDef): Promise<unknown>;
  /** Makes ready who lives there. */
  prewarm?(x: number, z: number): Promise<unknown>;
  prepared(zoneId: string): void;
}

/** A zone straight ahead counts as this many yards nearer, one straight behind as that many farther. */
const AHEAD_BONUS = 64;
const RECHECK_AFTER = 24; // yards of camera travel
/** Between two looks round while a land in sight couldn't be prepared. */
const LOOK_AGAIN_MS = 1000;
/** Yards. Land shows from much farther than who lives there, and the bodies of all that is in sight would fill the memory. */
const PEOPLED_WITHIN = 200;

export function nearestPointOf(zone: ZoneDef, x: number, z: number, inset = 0): Point {
  const { minX, maxX, minZ, maxZ } = zoneRectangle(zone);
  return { x: clamp(x, minX + inset, maxX - inset), z: clamp(z, minZ + inset, maxZ - inset) };
}

/** The zones within a radius, the most urgent first. */
export function orderZonesForBuild(
  zones: readonly ZoneDef[],
  x: number,
  z: number,
  radius: number,
  dirX = 0,
  dirZ = 0,
): ZoneDef[] {
  const length = Math.hypot(dirX, dirZ) || 1;
  return zones
    .map((zone) => {
      const nearest = nearestPointOf(zone, x, z);
      const distance = Math.hypot(nearest.x - x, nearest.z - z);
      const alignment = distance > 0 ? ((nearest.x - x) * dirX + (nearest.z - z) * dirZ) / length / distance : 1;
      return { zone, distance, alignment, urgency: distance - AHEAD_BONUS * alignment };
    })
    .filter(({ distance }) => distance <= Math.max(0, radius))
    .sort((a, b) => a.urgency - b.urgency || a.distance - b.distance || b.alignment - a.alignment)
    .map(({ zone }) => zone);
}

export class ZonePreparer {
  readonly preparedZones = new Set<string>();
  readonly pendingZonePrepares = new Map<string, Promise<void>>();
  private visibleZonePrepareQueue: ZoneDef[] = [];
  private visibleZonePrepareActive = false;
  private readonly checked = { x: 0, z: 0, far: 0 };
  /** When to look round although the camera rests, by the page's clock. */
  private lookAgainAt = 0;
  private readonly attempts = createKeyedRetry();
  private stopped = false;
  private lastZonePrepareStats: ZonePrepareStats | null = null;

  constructor(private readonly build: ZoneBuilders) {}

  stats(): Omit<RendererPerfStats['zoneStreaming'], 'lastPrewarm'> {
    return {
      prepared: this.preparedZones.size,
      preparing: [...this.pendingZonePrepares.keys()],
      queued: this.visibleZonePrepareQueue.length,
      last: this.lastZonePrepareStats,
    };
  }

  isZonePreparedAt(x: number, z: number): boolean {
    const zone = zoneContaining(x, z);
    return !zone || this.preparedZones.has(zone.id);
  }

  prepareZoneAt(x: number, z: number, progress: Progress = () => {}, options: ZonePrepareOptions = {}): Promise<void> {
    if (this.stopped) return Promise.resolve();
    const zone = zoneContaining(x, z);
    const finish = () => progress(1, 1);
    if (!zone) return Promise.resolve().then(finish);
    const priority = options.seenFrom ?? { x, z };
    const groundFromHere = () => this.build.terrain(zone, progress, { ...options, priority });
    if (this.preparedZones.has(zone.id)) {
      // Its sky may have been let go since, and so may ground that nobody has seen for a while.
      const ground = options.seenFrom && groundFromHere();
      return Promise.all([this.prepareZoneSky(zone, { x, z }, options), ground]).then(finish);
    }
    const running = this.pendingZonePrepares.get(zone.id);
    if (running) {
      if (options.pace === 'idle') return running;
      this.build.escalate(zone.id);
      // It may have been begun for eyes that were far away, and so with coarse ground.
      return running.then(groundFromHere).then(finish);
    }
    const isCurrent = (): boolean => this.pendingZonePrepares.get(zone.id) === preparation;
    const preparation = this.prepare(zone, { x, z }, progress, options, isCurrent).finally(() => {
      if (isCurrent()) this.pendingZonePrepares.delete(zone.id);
    });
    this.pendingZonePrepares.set(zone.id, preparation);
    return preparation;
  }

  async prepareZonesAround(x: number, z: number, radius: number, progress: Progress = () => {}): Promise<void> {
    const zones = orderZonesForBuild(zonesOf(activeWorld()), x, z, radius);
    for (const [index, zone] of zones.entries()) {
      const at = nearestPointOf(zone, x, z, 1);
      const report: Progress = (done, total) => progress((100 * (index + done / total)) / zones.length, 100);
      await this.prepareZoneAt(at.x, at.z, report, { seenFrom: { x, z } });
    }
    progress(1, 1);
  }

  /** Prepared zones that lie farther off than so many yards. */
  preparedBeyond(eye: Point, far: number): ZoneDef[] {
    return zonesOf(activeWorld()).filter(
      (zone) => this.preparedZones.has(zone.id) && distXZ(eye, nearestPointOf(zone, eye.x, eye.z)) > far,
    );
  }

  /** Called every frame; answers whether the camera had moved enough to look again. */
  queueVisibleZonePrepares(eye: Point, lookAt: Point, far: number): boolean {
    const { checked } = this;
    const isResting = distXZ(eye, checked) < RECHECK_AFTER && Math.abs(far - checked.far) < 1;
    if (isResting && performance.now() < this.lookAgainAt) return false;
    this.lookAgainAt = Infinity;
    Object.assign(checked, { x: eye.x, z: eye.z, far });
    this.visibleZonePrepareQueue = orderZonesForBuild(
      zonesOf(activeWorld()),
      eye.x,
      eye.z,
      far,
      lookAt.x - eye.x,
      lookAt.z - eye.z,
    );
    if (!this.visibleZonePrepareActive) void this.pumpVisibleZonePrepareQueue();
    return true;
  }

  /** Indoors no land comes into view. Out again, the camera looks round at once. */
  dropVisibleZonePrepares(): void {
    this.visibleZonePrepareQueue.length = 0;
    this.lookAgainAt = 0;
  }

  /** After the ground was thrown away: every zone that had some, or was getting it, starts anew. */
  restart(): void {
    const again = zonesOf(activeWorld()).filter(
      ({ id }) => this.preparedZones.has(id) || this.pendingZonePrepares.has(id),
    );
    this.preparedZones.clear();
    this.pendingZonePrepares.clear();
    for (const { id, hub } of again) {
      this.prepareZoneAt(hub.x, hub.z).catch((error) => this.warn(`Zone preparation failed: ${id}`, error));
    }
  }

  stop(): void {
    this.stopped = true;
    this.visibleZonePrepareQueue = [];
  }

  private async prepare(
    zone: ZoneDef,
    at: Point,
    progress: Progress,
    options: ZonePrepareOptions,
    isCurrent: () => boolean,
  ): Promise<void> {
    progress(0, 100);
    const timings = new ZoneTimings(zone.id);
    const sky = timings.of('sky', this.prepareZoneSky(zone, at, options));
    progress(5, 100);
    const terrainProgress: Progress = (done, total) => progress(5 + Math.round((done / Math.max(1, total)) * 83), 100);
    // The water is one long job for one worker: begun last, it would leave the others idle.
    const water = timings.of('water', this.build.water(zone, options));
    const ground = this.build.terrain(zone, terrainProgress, { ...options, priority: options.seenFrom ?? at });
    const terrain = timings.of('terrain', ground);
    // Fetched and built on this thread, while the workers make the ground.
    const features = timings.of('features', this.build.features(zone));
    await Promise.all([terrain.then(() => progress(89, 100)), water, sky, features]);
    if (this.stopped || !isCurrent()) return;
    this.lastZonePrepareStats = timings.finish();
    progress(96, 100);
    this.preparedZones.add(zone.id);
    this.build.prepared(zone.id);
    progress(100, 100);
  }

  /** A missing sky never bars the way: the dome then has no clouds. */
  private prepareZoneSky(zone: ZoneDef, at: Point, options: ZonePrepareOptions): Promise<void> {
    return this.build.sky(zone, at, options).catch((error) => this.warn(`Sky preparation failed: ${zone.id}`, error));
  }

  private async pumpVisibleZonePrepareQueue(): Promise<void> {
    this.visibleZonePrepareActive = true;
    for (let zone = this.visibleZonePrepareQueue.shift(); zone; zone = this.visibleZonePrepareQueue.shift()) {
      await this.attempts.request(zone.id, performance.now(), () => this.prepareVisibleZone(zone));
      // What only lacks its creatures is asked for again on the way.
      if (!this.preparedZones.has(zone.id)) this.lookAgainAt = performance.now() + LOOK_AGAIN_MS;
    }
    this.visibleZonePrepareActive = false;
  }

  /** Answers whether it is there. */
  private async prepareVisibleZone(zone: ZoneDef): Promise<boolean> {
    const { checked: eye } = this;
    const at = nearestPointOf(zone, eye.x, eye.z, 1);
    const isKnown = this.preparedZones.has(zone.id) || this.pendingZonePrepares.has(zone.id);
    const isNear = distXZ(at, eye) <= PEOPLED_WITHIN;
    try {
      await Promise.all([
        !isKnown &&
          this.prepareZoneAt(at.x, at.z, undefined, { pace: 'idle' }).then(() => this.checkResidency(zone.id)),
        isNear && this.build.prewarm?.(at.x, at.z),
      ]);
    } catch (error) {
      this.warn(`Visible-zone preparation failed: ${zone.id}`, error);
    }
    return this.preparedZones.has(zone.id);
  }

  /** Of two zones that share ground, as on a map of somebody's own, one may have been built for the other. */
  private checkResidency(zoneId: string): void {
    if (this.stopped || this.preparedZones.has(zoneId) || this.pendingZonePrepares.has(zoneId)) return;
    console.warn(`Visible-zone prepare resolved without residency: ${zoneId}`);
  }

  private warn(message: string, error: unknown): void {
    if (!this.stopped) console.warn(message, error);
  }
}
