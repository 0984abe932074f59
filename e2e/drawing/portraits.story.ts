// The faces of all classes are taken in idle moments. A page that draws in software leaves that out, so this one claims a
// graphics card.
import { afterAll, expect, it } from 'vitest';
import { ScriptedPlayer } from '../player';
import { changeGraphics, PRESETS } from './gpuObjects';

let player: ScriptedPlayer;
afterAll(() => player?.leave());

function claimCard(): void {
  const { prototype } = WebGL2RenderingContext;
  const { getParameter } = prototype;
  const UNMASKED_RENDERER = 0x9246;
  prototype.getParameter = function (name) {
    return name === UNMASKED_RENDERER ? 'NVIDIA GeForce RTX 4070' : getParameter.call(this, name);
  };
}

/** How many portraits went each way from the small context to the page. */
const taken = (way: 'transfer' | 'readback') =>
  player.page.evaluate(
    (kind) => window.__game.renderer.perfStats().buildLedger.kinds[kind]?.count ?? 0,
    `part:portrait-${way}`,
  );

const moreComeBy = async (way: 'transfer' | 'readback'): Promise<void> => {
  const before = await taken(way);
  await expect.poll(() => taken(way), { message: `portraits by ${way}`, timeout: 120_000 }).toBeGreaterThan(before + 1);
};

it('takes faces in advance, but not while the sheet is open, without its worker, and anew with new graphics', async () => {
  player = await ScriptedPlayer.visit({ settings: { graphicsPreset: PRESETS.low } });
  await player.page.addInitScript(claimCard);
  await player.page.reload();
  await player.enter('mage');
  await moreComeBy('transfer');

  await player.open('char-window');
  await player.wait(3); // for what was under way
  const before = await taken('transfer');
  await player.wait(4);
  expect(await taken('transfer')).toBe(before);
  await player.page.keyboard.press('c');
  await moreComeBy('transfer');

  await player.page.evaluate(() => {
    const worker = Reflect.get(Reflect.get(window.__game.hud.portraits, 'encoder'), 'worker') as Worker;
    worker.dispatchEvent(new ErrorEvent('error'));
  });
  await moreComeBy('readback');

  await changeGraphics(player, PRESETS.medium);
  await moreComeBy('transfer');
  expect(player.faults).toEqual([]);
});
