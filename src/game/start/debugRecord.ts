import { modularCacheStats } from '../../render/characters/assembly';
import { audioEngine } from '../audio/audioEngine';
import { musicPlayer } from '../audio/music';
import { fixDayPhase } from '../content/shared/dayCycle';
import { mobTemplates } from '../content/zones/allMobs';
import type { LoadSummary } from '../perf/loadProfile';
import type { PrewarmStats, RendererPerfStats } from '../perf/rendererStats';
import { readDeviceProfile } from '../settings/device';
import { graphicsProfile } from '../settings/graphics';
import { detectBrowserEngine } from '../settings/motion';
import { tierOfPreset } from '../settings/presets';
import type { SettingsStore } from '../settings/settings';
import { CLIENT } from '../settings/version';
import { groundSolverStats } from '../sim/movement/groundSolver';
import type { World } from '../sim/world/world';
import { createInteractionController } from './controls/interaction';
import type { RunningWorld } from './runningWorld';

function pictureFacts(stats: RendererPerfStats): Record<string, unknown> {
  const { tier, pixelRatio, renderScale, effectiveRenderScale, calls, triangles, geometries, textures, programs } =
    stats;
  const { views, pooledVisuals, glVendor, glRenderer, contextLost, contextRestored } = stats;
  const { renderBudget: budget, lastFrame } = stats;
  const { levels } = stats.qualityBuckets;
  const [heaviest] = Object.entries(lastFrame.renderDiagnostics.categories).sort(
    ([, a], [, b]) => b.triangles - a.triangles,
  );
  return {
    tier,
    pixelRatio,
    renderScale,
    effectiveRenderScale,
    calls,
    triangles,
    geometries,
    textures,
    programs,
    views,
    pooledVisuals,
    glVendor,
    glRenderer,
    contextLost,
    contextRestored,
    governorMode: budget.mode,
    governorReason: budget.reason,
    governorPressure: budget.pressure,
    lastSubmitStallMs: budget.lastSubmitStallMs,
    recentSubmitStalls: budget.recentSubmitStalls,
    grassLevel: levels.grass,
    foliageLevel: levels.foliage,
    lightingLevel: levels.lighting,
    frameMs: lastFrame.phaseMs.total,
    submitMs: lastFrame.phaseMs.submit,
    visibleViews: lastFrame.visibleViews,
    candidateViews: lastFrame.candidateViews,
    createdViews: lastFrame.createdViews,
    createdViewTypes: lastFrame.createdViewTypes.join(','),
    grassTufts: lastFrame.foliage.grassVisibleTufts,
    heaviestCategory: heaviest?.[0] ?? '',
    heaviestTriangles: heaviest?.[1].triangles ?? 0,
  };
}

/** The facts that go with a load profile and with each checkpoint of the entry. */
export function diagnosticsContext(settings: SettingsStore, game: RunningWorld | null): Record<string, unknown> {
  const device = readDeviceProfile();
  const preset = settings.get('graphicsPreset');
  const base = {
    ...CLIENT,
    native: device.nativeApp,
    platform: device.platform,
    engine: detectBrowserEngine(navigator.userAgent).engine,
    preset,
    presetLabel: tierOfPreset(preset) ?? 'custom',
    viewport: `${innerWidth}x${innerHeight}`,
    screen: `${screen.width}x${screen.height}`,
    devicePixelRatio,
    hardwareConcurrency: device.hardwareConcurrency,
    ...(device.deviceMemory !== undefined && { deviceMemoryGb: device.deviceMemory }),
  };
  if (!game) return base;
  const { constrainedMemory, iosMemoryProfile, tightMemory, dynamicShadows, shadowMap, msaaSamples, pixelRatioCap } =
    graphicsProfile();
  const profile = { constrainedMemory, iosMemoryProfile, tightMemory, dynamicShadows, shadowMap, msaaSamples };
  return { ...base, ...profile, dprCap: pixelRatioCap, ...pictureFacts(game.renderer.perfStats()) };
}

function debugRecord(game: RunningWorld) {
  const { input, hud, perf, settings, online } = game;
  // Typed for the scripted player, who mostly plays offline. On a realm it has only what every `GameWorld` has.
  const world = game.world as World;
  return {
    sim: world,
    world,
    get renderer() {
      return game.renderer;
    },
    input,
    hud,
    perf,
    settings,
    online,
    get gamepad() {
      return game.gamepad;
    },
    controller: createInteractionController(game),
    audio: audioEngine,
    music: musicPlayer,
    MOBS: mobTemplates,
    modularCacheStats,
    groundSolverStats,
    lockpickEngage: world.lockpickEngage,
    lockpickAction: world.lockpickAction,
    fixDayPhase,
  };
}

declare global {
  interface Window {
    /** For the console and the scripted player; there from the moment the world is revealed. */
    __game: ReturnType<typeof debugRecord>;
    __loadProfile?: { context: Record<string, unknown>; summary: LoadSummary; prewarm: PrewarmStats | null };
  }
}

export function publishDebugRecord(game: RunningWorld, summary: LoadSummary): void {
  window.__game = debugRecord(game);
  const prewarm = game.renderer.lastPrewarmStats;
  window.__loadProfile = { context: diagnosticsContext(game.settings, game), summary, prewarm };
  console.info(`[load-profile] ${JSON.stringify(summary)}`);
}
