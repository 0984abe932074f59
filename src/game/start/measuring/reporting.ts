// What begins once the world is shown: reports to the server, the notices, and the advice.
import { zoneContaining } from '../../content/activeWorld';
import { showGpuNotice } from '../../perf/notices/gpuNotice';
import { startPerfNudgeWatch } from '../../perf/notices/perfNudge';
import { watchForUpdates } from '../../perf/notices/updateNotice';
import { startPerfReporter } from '../../perf/report/perfReporter';
import { configuredOrigin, defaultOrigin, findDesktopBridge } from '../../session/origin';
import { drawsInSoftware } from '../../settings/graphics';
import { isPageHidden } from '../../settings/pageHidden';
import type { RunningWorld } from '../runningWorld';

export async function startReporting(game: RunningWorld): Promise<void> {
  const { perf, settings, online, world } = game;
  const desktopShell = findDesktopBridge() !== undefined;

  // Who plays on a realm has its client already.
  const api = online && (await import('../online/api')).api;
  startPerfReporter({
    perf,
    settings,
    base: online?.base ?? (configuredOrigin || defaultOrigin),
    tokenProvider: () => api?.token || null,
    characterIdProvider: () => online?.characterId ?? null,
    worldTelemetryProvider: () => ({
      zoneId: zoneContaining(world.player.pos.x, world.player.pos.z)?.id ?? 'nowhere',
      simEntities: world.entities.size,
    }),
    desktopShell,
    shellHidden: isPageHidden,
  });
  watchForUpdates();
  showGpuNotice({
    softwareRendering: drawsInSoftware(),
    // Only the shell can see a second card.
    discreteInactive: false,
    desktopShell,
    onWindows: /Windows/.test(navigator.userAgent),
  });
  startPerfNudgeWatch({ perf, cardInUse: () => game.renderer.screen.identity.glRenderer, desktopShell });
}
