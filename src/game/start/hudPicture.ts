import { Vector3 } from 'three';
import { preloadMechAssets } from '../../render/characters/definitions';
import { CharacterPreview, type CompileTurn } from '../../render/characters/preview/characterPreview';
import { PortraitStudio, portraitKey } from '../../render/characters/preview/portraitStudio';
import { GPU_PRIORITY } from '../../render/pacing/gpuPriority';
import type { WorldRenderer } from '../../render/worldRenderer';
import type { HudPicture } from '../../ui/hud/services';
import type { InputManager } from '../input/inputManager';
import { loadingScreen } from './arrival/loadingScreen';

/** The HUD's view of the picture. It asks for the renderer each time, since new graphics settings replace it. */
export function createHudPicture(renderer: () => WorldRenderer, input: InputManager): HudPicture {
  const studio = new PortraitStudio();
  const head = new Vector3();
  const inTurn: CompileTurn = (compile) =>
    renderer().backgroundGpuWork.run(compile, GPU_PRIORITY.ACTIONABLE_VIEW, 'preview-open', { releaseTail: true });
  return {
    headOnScreen(id, out) {
      if (!renderer().anchorOf(id, 1, head)) return false;
      Object.assign(out, renderer().worldToScreen(head.x, head.y, head.z));
      return true;
    },
    shownHealth: (unit) => renderer().views.get(unit.id)?.health ?? unit.hp,
    cameraYaw: () => input.camYaw,
    setGroundAimReticle: (aim) => renderer().setGroundAimReticle(aim),
    setAuraRings: (rings) => renderer().effects.auraRings.setRings(rings),
    showChatBubble: (id, text, yell) => renderer().showChatBubble(id, text, yell),
    createPreview: (container, canvas) => new CharacterPreview(container, canvas, inTurn),
    preloadMechAssets,
    createArmoryPreview: async (stage, canvas, appearance) =>
      (await import('../../render/characters/preview/armoryPreview')).createArmoryPreview(
        stage,
        canvas,
        appearance,
        inTurn,
      ),
    portraitKey,
    async capturePortrait(subject, framing, size, how) {
      // A driver that is busy with the world's first picture would hold the page until that is drawn.
      const key = portraitKey(subject);
      await loadingScreen.lifted();
      // Whoever looks different by now is asked for anew.
      return portraitKey(subject) === key ? studio.capture(subject, framing, size, how) : null;
    },
    enqueuePreview: (label, run) =>
      renderer().backgroundGpuWork.run(run, GPU_PRIORITY.BACKGROUND, label, { releaseTail: true }) as Promise<unknown>,
    releaseStudio: () => studio.release(),
    hasHeadroom: () => renderer().screen.governor.state.mode !== 'degrading',
  };
}
