// The creatures and people of a zone, or of a hall, made ready before anybody sees them. Their bodies then wait in the pool for the
// first of their kind.
import type { Group, Object3D } from 'three';
import { activeWorld, zoneContaining } from '../../../game/content/activeWorld';
import { type InteriorSite, interiorSiteAt } from '../../../game/content/instances/interiors';
import type { Pos } from '../../../game/content/shared/geometry';
import type { ZonePrewarmStats } from '../../../game/perf/rendererStats';
import type { GraphicsProfile } from '../../../game/settings/graphics';
import type { Entity } from '../../../game/sim/world/entity';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import { type CharacterVisual, createEntityVisual } from '../../characters/characterVisual';
import { entityAssetCheck, entityBody } from '../../characters/definitions';
import { inCategory } from '../../measuring/renderCategory';
import { StillWhileHidden } from '../../stillWhileHidden';
import { GPU_PRIORITY } from '../gpuPriority';
import type { GpuWorkQueue } from '../gpuWorkQueue';
import { cooperativeIdleWait } from '../idle';
import type { Programs } from '../programs';
import { texturesUnder } from '../textureUploads';
import { warmPrewarmGroups } from './groupWarmUp';
import { interiorTemplateIds, prewarmEntity, zoneTemplateIds } from './prewarmEntity';

export interface ZonePrewarmHost {
  readonly sim: GameWorld;
  readonly scene: { add(group: Group): unknown };
  readonly programs: Programs;
  readonly backgroundGpuWork: GpuWorkQueue;
  readonly gatesCompiles: boolean;
  readonly profile: Pick<GraphicsProfile, 'constrainedMemory'>;
  readonly isShutDown: boolean;
  /** Takes a body that nobody wears. */
  poolVisual(visual: CharacterVisual): void;
}

const PER_ROW = 6;
const SPACING = 3.2; // yards
const BEHIND = 14;
const IDLE_MS = 250;
const TEXTURE_BATCH = 2;
/** Creatures come first; people who take longer than this to build wait for their programs when they are met. */
const PEOPLE_MS = 5000;

/** Of those who come in numbers several bodies wait, so that a whole pack is there at once. */
const PACK = { size: 6, bodies: 3 };
const sparesFor = (templateId: string): number =>
  activeWorld().camps.some(({ mobId, count }) => mobId === templateId && count >= PACK.size) ? PACK.bodies : 1;

export const patientIdleWait = () => cooperativeIdleWait(IDLE_MS, { maxTimeoutDeferrals: 2 });

export class ZonePrewarm {
  readonly pendingZonePrewarms = new Map<string, Promise<void>>();
  lastZonePrewarmStats: ZonePrewarmStats | null = null;
  private readonly prewarmedZonePrograms = new Set<string>();
  /** By the key of their body, which several templates may share. */
  private readonly warmedBodies = new Set<string>();

  constructor(private readonly host: ZonePrewarmHost) {}

  /** In idle time, and only what a place has that none before it had. */
  prewarmZoneAt(x: number, z: number): Promise<void> {
    const site = interiorSiteAt(x, z);
    // A whole fight's bodies at once are more than such a page can hold.
    if (site && this.host.profile.constrainedMemory) return Promise.resolve();
    const placeId = site ? `interior:${site.interior.key}` : zoneContaining(x, z)?.id;
    if (!placeId || this.host.isShutDown || this.prewarmedZonePrograms.has(placeId)) return Promise.resolve();
    const known = this.pendingZonePrewarms.get(placeId);
    if (known) return known;
    const prewarm = this.warm(placeId, site).finally(() => this.pendingZonePrewarms.delete(placeId));
    this.pendingZonePrewarms.set(placeId, prewarm);
    return prewarm;
  }

  private async warm(zoneId: string, site: InteriorSite | null): Promise<void> {
    const { host } = this;
    const startedAt = performance.now();
    // Forty bodies may hang there, each until the page has an idle moment for it.
    const group = Object.assign(new StillWhileHidden(), { name: 'zone-prewarm', visible: false });
    const { pos } = host.sim.player;
    group.position.set(pos.x, pos.y, pos.z - BEHIND);
    const visuals: CharacterVisual[] = [];
    const keys = new Map<Object3D, string>();
    const missing = new Set<string>();
    let builtAt = startedAt;
    let compiledAt = startedAt;
    try {
      let peopleMs = 0;
      for (const { unit, bodyKey } of this.strangers(zoneId, site, pos, () => peopleMs < PEOPLE_MS)) {
        missing.add(bodyKey);
        await entityAssetCheck(unit)?.catch(() => {});
        await patientIdleWait();
        if (host.isShutDown) return;
        const begunAt = performance.now();
        const visual = createEntityVisual(unit);
        if (unit.kind === 'npc') peopleMs += performance.now() - begunAt;
        if (!visual) continue;
        // It would only take up memory: its programs are there.
        if (host.profile.constrainedMemory && host.programs.isLinked(visual.root)) {
          missing.delete(bodyKey);
          host.poolVisual(visual);
          continue;
        }
        const place = visuals.push(visual) - 1;
        visual.root.position.set(((place % PER_ROW) - 2.5) * SPACING, 0, Math.floor(place / PER_ROW) * SPACING);
        group.add(visual.root);
        keys.set(visual.root, bodyKey);
      }
      builtAt = performance.now();
      host.scene.add(inCategory('prewarm', group));
      await this.warmGroup(group, (child) => missing.delete(keys.get(child) ?? ''));
      compiledAt = performance.now();
      if (host.isShutDown) return;
      const refused = [...keys.values()].filter((key) => missing.has(key));
      if (refused.length > 0) throw new Error(`No programs for ${refused.join(', ')}`);
      this.prewarmedZonePrograms.add(zoneId);
    } finally {
      for (const key of missing) this.warmedBodies.delete(key);
      group.removeFromParent();
      for (const visual of visuals) {
        visual.root.removeFromParent();
        if (host.isShutDown) visual.dispose();
        else host.poolVisual(visual);
      }
      this.lastZonePrewarmStats = {
        zoneId,
        buildMs: Math.round(builtAt - startedAt),
        compileMs: Math.round(compiledAt - builtAt),
        passMs: Math.round(performance.now() - compiledAt),
      };
    }
  }

  /** Every body that hasn't been seen yet. Who has a look of his own shares his programs with all others who have. */
  private *strangers(
    zoneId: string,
    site: InteriorSite | null,
    pos: Pos,
    hasTime: () => boolean,
  ): Generator<{ unit: Entity; bodyKey: string }> {
    const entities = [...this.host.sim.entities.values()];
    const { constrainedMemory } = this.host.profile;
    for (const kind of site ? (['mob'] as const) : (['mob', 'npc'] as const)) {
      for (const templateId of site ? interiorTemplateIds(site, entities) : zoneTemplateIds(zoneId, kind, entities)) {
        const unit = prewarmEntity(kind, templateId, pos);
        const { key, look } = entityBody(unit);
        const bodyKey = look ? 'look' : key;
        if (this.warmedBodies.has(bodyKey)) continue;
        if (!hasTime()) return;
        this.warmedBodies.add(bodyKey);
        for (let bodies = look || constrainedMemory ? 1 : sparesFor(templateId); bodies > 0; bodies--)
          yield { unit, bodyKey };
      }
    }
  }

  private warmGroup(group: Group, noteWarm: (child: Object3D) => void): Promise<void> {
    const { programs, backgroundGpuWork, gatesCompiles } = this.host;
    // Behind a curtain it would only keep the arrival waiting.
    const priority = () => (backgroundGpuWork.covered ? GPU_PRIORITY.BACKGROUND : GPU_PRIORITY.VISIBLE_PREWARM);
    return warmPrewarmGroups([group], {
      supportsAsyncCompile: gatesCompiles,
      idleSlot: patientIdleWait,
      async compileChild(child) {
        const { failed } = await programs.prepare(child, priority(), 'zone-prewarm');
        if (!failed) noteWarm(child);
      },
      async prepareChildAssets(child) {
        await programs.uploads.uploadUnder(child, priority());
        noteWarm(child);
      },
      warmChildUnits(_group, child) {
        const missing = texturesUnder(child).filter((texture) => texture.image && !programs.uploads.isReady(texture));
        const batches = [];
        for (let first = 0; first < missing.length; first += TEXTURE_BATCH) {
          const batch = missing.slice(first, first + TEXTURE_BATCH);
          batches.push({
            label: 'zone-prewarm-tex',
            run: () => Promise.all(batch.map((texture) => programs.uploads.prewarmTextureInIdle(texture, priority()))),
          });
        }
        return batches;
      },
      runUpload: (step, label = 'zone-prewarm-upload') =>
        backgroundGpuWork.run(step, priority(), label, { releaseTail: true }) as Promise<unknown>,
    });
  }
}
