// All that a renderer measures of itself, and the report that is made of it.
import { zoneContaining } from '../../game/content/activeWorld';
import { createFrameHitchSampler, type HitchSummary } from '../../game/perf/frameHitches';
import { usedHeapBytes } from '../../game/perf/heap';
import type {
  DiagnosticsBaseline,
  RendererPerfStats,
  RendererVitals,
  ReportedFrameStats,
  SceneCensus,
} from '../../game/perf/rendererStats';
import { rounded } from '../../game/perf/samples';
import { modularCacheStats } from '../characters/assembly';
import { defaultIdleScheduler } from '../pacing/idle';
import { revealStats } from '../pacing/revealGate';
import { watchdogSnapshot } from '../pacing/watchdog';
import type { WorldRenderer } from '../worldRenderer';
import { buildLedger } from './buildLedger';
import { censusTarget } from './censusTarget';
import { HitchAligner } from './hitchAligner';
import { categoryOf } from './renderCategory';
import { gpuMemoryByLabel, RenderDiagnosticsSampler } from './renderDiagnostics';
import { measureSceneCensus } from './sceneCensus';

const BYTES_PER_MB = 1024 * 1024;

const roundedPlace = ({ x, y, z }: { x: number; y: number; z: number }) => ({
  x: rounded(x),
  y: rounded(y),
  z: rounded(z),
});

export class RendererMeter {
  readonly hitchAligner = new HitchAligner();
  readonly renderDiagnostics: RenderDiagnosticsSampler;
  private readonly hitches = createFrameHitchSampler();
  private hitchLogEnabled = false;
  private hitchSkipNextFrame = false;
  private lastStartedAt = 0;

  constructor(private readonly renderer: WorldRenderer) {
    const { scene, screen } = renderer;
    this.renderDiagnostics = new RenderDiagnosticsSampler({
      scene,
      counters: () => ({ programs: screen.programCount, textures: screen.webgl.info.memory.textures }),
      isShutDown: () => renderer.isShutDown,
      scheduleIdle: defaultIdleScheduler,
    });
  }

  beginFrame(): void {
    const { screen } = this.renderer;
    const { frameSpend } = buildLedger;
    if (this.hitchLogEnabled)
      this.hitchAligner.atStart(
        screen.programCount,
        screen.webgl.info.memory.textures,
        frameSpend.zoneMs,
        frameSpend.viewMs,
      );
    buildLedger.beginFrame();
    screen.discardOutOfBand();
  }

  endFrame(): void {
    const { clock, frame, atmosphere } = this.renderer;
    const { last, startedAt } = clock;
    const frameMs = startedAt - this.lastStartedAt;
    this.lastStartedAt = startedAt;
    last.cameraPosition.x = frame.eye.x;
    last.cameraPosition.y = frame.eye.y;
    last.cameraPosition.z = frame.eye.z;
    last.playerPosition.x = frame.focus.x;
    last.playerPosition.y = frame.focus.y;
    last.playerPosition.z = frame.focus.z;
    last.biome = atmosphere.biome;
    this.renderDiagnostics.forFrame(startedAt);
    if (!this.hitchLogEnabled) return;
    const { submit, total } = last.phaseMs;
    const heapMb = (usedHeapBytes() ?? 0) / BYTES_PER_MB;
    const sample = this.hitchAligner.atEnd(startedAt, frameMs, submit, last.createdViews, total, heapMb);
    if (sample && !this.hitchSkipNextFrame) this.hitches.frame(sample);
    this.hitchSkipNextFrame = false;
  }

  setHitchLogEnabled(on: boolean): void {
    if (on === this.hitchLogEnabled) return;
    this.hitchLogEnabled = on;
    this.hitchAligner.reset();
    this.hitches.reset();
  }

  skipNextHitch(): void {
    this.hitchSkipNextFrame = true;
  }

  hitchStats(): HitchSummary | null {
    return this.hitchLogEnabled ? this.hitches.summary() : null;
  }

  reset(): void {
    this.hitchAligner.reset();
    this.hitches.reset();
    this.renderer.clock.reset();
  }

  captureSceneCensus(): SceneCensus {
    const { screen, scene, profile, frame } = this.renderer;
    try {
      return measureSceneCensus(censusTarget(screen, scene), {
        atMs: Math.round(performance.now()),
        tier: profile.tier,
        playerPosition: roundedPlace(frame.focus),
        cameraPosition: roundedPlace(frame.eye),
      });
    } finally {
      this.skipNextHitch();
    }
  }

  /** What the scene holds when the curtain lifts, so that whatever comes later can be told from it. */
  diagnosticsBaselineForPrewarm(): DiagnosticsBaseline | null {
    if (!this.renderDiagnostics.enabled) return null;
    const { programs, textures, totalObjects, estimatedDraws, estimatedTriangles, categories } =
      this.renderDiagnostics.collect();
    const kept = Object.entries(categories).map(([name, { draws, triangles, materials }]) => [
      name,
      { draws, triangles, materials },
    ]);
    return {
      programs,
      textures,
      totalObjects,
      estimatedDraws,
      estimatedTriangles,
      categories: Object.fromEntries(kept),
    };
  }

  gpuMemory(): Record<string, number> {
    const roots = this.renderer.scene.children;
    const labels = [...new Set(roots.map((root) => categoryOf(root)))];
    return gpuMemoryByLabel(
      labels.map((label) => ({ label, objects: roots.filter((root) => categoryOf(root) === label) })),
    );
  }

  vitals(): RendererVitals {
    const { profile, screen, entities, backgroundGpuWork, frame, lights } = this.renderer;
    return {
      ...screen.stats(),
      views: entities.byId.size,
      gpuQueue: backgroundGpuWork.stats(),
      nightAmount: rounded(frame.nightAmount),
      activePointLights: lights.points.effectivePointLights || profile.maxPointLights,
    };
  }

  stats(): RendererPerfStats {
    const { profile, clock, frame, screen, land, entities, zones } = this.renderer;
    const foliage = land.foliage.perfStats();
    const { composer, ao, standardMaterials, lowPlus, leanFoliage, terrainSplat, windSway } = profile;
    const { maxPointLights, shadowMap, iosMemoryProfile } = profile;
    const features = { composer, ao, standardMaterials, lowPlus, leanFoliage, terrainSplat, windSway };
    const lastFrame: ReportedFrameStats = {
      ...structuredClone(clock.last),
      foliage: structuredClone(foliage),
      renderDiagnostics: this.renderDiagnostics.current,
      lastQualityChange: screen.qualityChange(),
    };
    const { activePointLights, ...vitals } = this.vitals();
    return {
      ...screen.stats(),
      ...vitals,
      graphicsConfigVersion: profile.graphicsConfigVersion,
      tier: profile.tier,
      autoGovernor: profile.autoGovernor,
      budget: profile.budget,
      currentZoneId: zoneContaining(frame.focus.x, frame.focus.z)?.id ?? null,
      qualityBuckets: {
        version: profile.graphicsConfigVersion,
        bands: profile.bucketBands,
        baseline: profile.bucketBaselines,
        levels: screen.graphicsBucketLevels(),
        features: {
          ...features,
          maxPointLights,
          shadowMap,
          iosMemoryProfile,
          activePointLights,
        },
      },
      pooledVisuals: entities.visualPool.size,
      pendingChunks: land.terrain.pendingChunks,
      foliage,
      gpuPrep: {
        budget: this.renderer.gpuPrepBudget.snapshot(),
        events: { ...revealStats, watchdog: watchdogSnapshot() },
      },
      prewarm: this.renderer.lastPrewarmStats,
      entryDetailHorizon: this.renderer.farRamp.snapshot(),
      phaseMs: clock.summaries(),
      renderDiagnostics: this.renderDiagnostics.current,
      lastFrame,
      buildLedger: buildLedger.snapshot(),
      lookPieces: modularCacheStats(),
      zoneStreaming: { ...zones.stats(), lastPrewarm: this.renderer.lastZonePrewarmStats },
    };
  }
}
