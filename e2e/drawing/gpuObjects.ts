import type { JSHandle } from 'playwright-core';
import type { ScriptedPlayer } from '../player';

declare global {
  interface Window {
    /** How many objects of each kind are alive on the world's 3D context. */
    aliveOnGpu(): Record<string, number>;
  }
}

export const PRESETS = { low: 1, medium: 2 };

/** Counts beneath the game and its 3D library, so that it also sees what they have lost track of. Runs in the page. */
export function watchGpuObjects(): void {
  type Method = (this: WebGL2RenderingContext, handle?: unknown) => unknown;
  const methods = WebGL2RenderingContext.prototype as unknown as Record<string, Method>;
  const kinds = ['Buffer', 'Texture', 'Program', 'Framebuffer', 'Renderbuffer', 'VertexArray'].map((kind) => {
    const alive = new Set<unknown>();
    const [create, remove] = [methods[`create${kind}`], methods[`delete${kind}`]];
    methods[`create${kind}`] = function () {
      const handle = create.call(this);
      if (this.canvas === document.getElementById('game-canvas')) alive.add(handle);
      return handle;
    };
    methods[`delete${kind}`] = function (handle) {
      alive.delete(handle);
      return remove.call(this, handle);
    };
    return { kind, alive };
  });
  window.aliveOnGpu = () => Object.fromEntries(kinds.map(({ kind, alive }) => [kind, alive.size]));
}

/** Will hold what is still alive between the end of this picture and the start of the next one, if that is watched. */
export function noteLeftovers({ page }: ScriptedPlayer): Promise<JSHandle<Record<string, number>>> {
  return page.evaluateHandle(() => {
    const { renderer } = window.__game;
    const shutdown = renderer.shutdown.bind(renderer);
    const left: Record<string, number> = {};
    renderer.shutdown = () =>
      shutdown().finally(() => {
        const alive = Object.entries(window.aliveOnGpu?.() ?? {});
        Object.assign(left, Object.fromEntries(alive.filter(([, count]) => count > 0)));
      });
    return left;
  });
}

/** Answers what the old picture has left on the card. */
export async function changeGraphics(player: ScriptedPlayer, graphicsPreset: number): Promise<Record<string, number>> {
  const left = await noteLeftovers(player);
  await player.page.evaluate(async (preset) => {
    const { renderer, hud, settings } = window.__game;
    await hud.optionsHooks?.applyGraphics({ ...settings.all(), graphicsPreset: preset });
    if (window.__game.renderer === renderer) throw new Error('The picture was not built anew');
  }, graphicsPreset);
  return left.jsonValue();
}
