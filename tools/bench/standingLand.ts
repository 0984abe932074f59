import type { ScriptedPlayer } from '../../e2e/player';

/** Until all that can be seen from here stands, or a slow machine would count less of it. */
export function landStands({ page }: ScriptedPlayer): Promise<void> {
  return page.evaluate(async () => {
    const { zones, land, scenery } = window.__game.renderer;
    const isAtWork = () => {
      const { preparing, queued } = zones.stats();
      return preparing.length + queued + land.terrain.pendingChunks > 0 || land.foliage.isGrowing;
    };
    for (let frames = 0; frames < 20; frames = isAtWork() ? 0 : frames + 1) {
      await scenery.dressing.ready;
      await new Promise(requestAnimationFrame);
    }
  });
}
