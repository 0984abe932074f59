import type { ScriptedPlayer } from '../player';

/** Software that draws goes by the name of a good graphics card, wherever the game asks who draws. */
export function claimStrongCard({ page }: ScriptedPlayer): Promise<void> {
  return page.evaluate(() => {
    window.__game.renderer.screen.identity.glRenderer =
      'ANGLE (NVIDIA, NVIDIA GeForce RTX 4070 Direct3D11 vs_5_0 ps_5_0)';
  });
}
