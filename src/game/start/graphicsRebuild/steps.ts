import type { WorldRenderer } from '../../../render/worldRenderer';
import { emptyMoveInput } from '../../content/shared/moveInput';
import { translate } from '../../language/translate';
import {
  activateGraphics,
  deriveGraphicsProfile,
  graphicsFingerprint,
  readGraphicsInputs,
} from '../../settings/graphics';
import { nextPaint } from '../../settings/pageHidden';
import { graphicsSettingsOf } from '../../settings/presets';
import { showBuildFailure } from '../arrival/fatalOverlay';
import { loadingScreen, setWorldCover } from '../arrival/loadingScreen';
import { prepareSurroundings } from '../arrival/prepareSurroundings';
import { runAssetGroupWarmers } from '../arrival/warming';
import { buildRenderer } from '../buildRenderer';
import { cancelPreviewPrewarm, startPostEntryPreviewPrewarm } from '../previewPrewarm';
import type { RunningWorld } from '../runningWorld';
import { buildGpuHitchReceipt } from './gpuHitchReceipt';
import { recycleWebgl2Context } from './recycleContext';
import { GraphicsRebuildTransaction } from './transaction';

/** The new picture stands: a small one beside it that won't come back is no reason to give it up. */
function restoreGraphicsPreviewContexts(game: RunningWorld): void {
  try {
    game.hud.windows.char.resetPreview();
    game.hud.loadedWindow('dailyRewards')?.restoreArmoryPreviewAfterGraphicsRebuild();
  } catch (error) {
    console.warn('Graphics preview restoration failed after renderer rebuild', error);
  }
}

/** New graphics for a running world: world, HUD, input and sound stay, and the canvas keeps its context. */
export function createGraphicsRebuild(game: RunningWorld): GraphicsRebuildTransaction<WorldRenderer> {
  const { world, online, settings, input, perf, diagnostics } = game;
  const surface = { canvas: game.renderer.screen.canvas, context: game.renderer.screen.gl };

  return new GraphicsRebuildTransaction<WorldRenderer>({
    captureSettings: () => graphicsSettingsOf(settings.values),
    keepIfSame(from, target) {
      const isSame = graphicsFingerprint(from) === graphicsFingerprint(target);
      if (isSame) settings.patch(graphicsSettingsOf(target));
      return isSame;
    },
    currentRenderer: () => game.renderer,
    canRecycleContext: () =>
      !surface.context.isContextLost() && surface.context.getExtension('WEBGL_lose_context') !== null,
    async pauseBehindCurtain() {
      cancelPreviewPrewarm();
      game.worldHeld = game.drawHeld = true;
      input.resetForClientTransition();
      // No frame may come to tell the realm that the keys were let go.
      online?.setMoveInput(emptyMoveInput(), null);
      online?.sendInput(performance.now(), 'forced-neutral');
      diagnostics.suspend();
      loadingScreen.show(translate('hudChrome.options.graphicsApplying'));
      setWorldCover(true);
      await nextPaint();
      await nextPaint();
    },
    resume({ graphicsPreset }) {
      diagnostics.resume(graphicsPreset);
      setWorldCover(false);
      loadingScreen.hide();
      game.worldHeld = game.drawHeld = false;
      startPostEntryPreviewPrewarm(game, false);
    },
    prepareTargetAssets(target) {
      const progress = loadingScreen.stage(0, 35, translate('hudChrome.options.graphicsApplying'));
      return runAssetGroupWarmers(deriveGraphicsProfile(readGraphicsInputs(target)), world, progress);
    },
    resetAuxiliaryRenderers() {
      game.hud.windows.char.preview.reset();
      game.hud.loadedWindow('dailyRewards')?.resetArmoryPreviewForGraphicsRebuild();
      game.hud.portraits.release();
    },
    shutdownRenderer: (renderer) => renderer.shutdown(),
    recycleContext: () => recycleWebgl2Context(surface),
    async buildRenderer(target) {
      activateGraphics(target);
      return buildRenderer(world, settings.values);
    },
    async prepareRenderer(renderer) {
      const { camYaw, camPitch, camDist } = input;
      renderer.onZonePrepared = (zoneId) => game.hud.windows.map.backgrounds.prewarmMapBg(zoneId);
      Object.assign(renderer, { camYaw, camPitch, camDist, showNameplates: game.renderer.showNameplates });
      renderer.effects.auraRings.setRings(game.renderer.effects.auraRings.rings);
      const status = translate('hudChrome.options.graphicsApplying');
      await prepareSurroundings(renderer, world.player.pos, { milestones: [35, 65, 90, 98], status });
      renderer.sync(1, 0, null, 0, null, true, false);
    },
    commit(renderer, target) {
      game.renderer = renderer;
      settings.patch(graphicsSettingsOf(target));
      perf.setRenderer(renderer);
      perf.reset();
      buildGpuHitchReceipt({ renderer: renderer.perfStats() });
      renderer.markGpuHitchReveal();
      restoreGraphicsPreviewContexts(game);
    },
    isContextLost: () => surface.context.isContextLost(),
    showFatalReload: showBuildFailure,
  });
}
