// One pixel that is no number can blacken the whole picture, since the glow spreads it. So nothing may draw one.
import { afterAll, beforeAll, expect, it } from 'vitest';
import { dungeonDefs } from '../../src/game/content/instances/dungeonDefs';
import { dungeonInstanceOrigin } from '../../src/game/content/instances/space';
import { lookInside } from '../instances/interiorStation';
import { goAndSee, passUnnoticed } from '../lands/zoneStation';
import { touredZones } from '../lands/zoneViews';
import { ScriptedPlayer } from '../player';
import { type View, view } from '../view';

const ALL_ROUND = [0, 0.5, 1, 1.5].map((turns) => turns * Math.PI);
/** Yards into the crypt, and how steeply one looked down there when it happened. */
const CRYPT = { along: [8, 16, 24, 32, 40, 48, 56, 64, 70, 76, 82], pitch: 0.4 };

let player: ScriptedPlayer;
beforeAll(async () => {
  player = await ScriptedPlayer.visit({ width: 1280, height: 720, query: 'gfx=medium' });
  await player.enter();
  await passUnnoticed(player);
});
afterAll(() => player.leave());

/** Channels of the scene's picture, before glow and grade, whose exponent says that they hold no finite number. */
function notNumbers(): Promise<number> {
  return player.page.evaluate(() => {
    const { webgl, screen } = window.__game.renderer;
    if (!screen.post) throw new Error('No picture of the scene is kept');
    const { sceneTarget: target } = screen.post;
    const halves = new Uint16Array(4 * target.width * target.height);
    webgl.readRenderTargetPixels(target, 0, 0, target.width, target.height, halves);
    if (!halves.some((half) => half > 0)) throw new Error('Nothing is drawn');
    return halves.reduce((sum, half) => sum + ((half & 0x7c00) === 0x7c00 ? 1 : 0), 0);
  });
}

/** Only the camera turns, and each way takes one frame: software draws no more than one in some seconds. */
function lookRound(yaw: number): Promise<void> {
  return player.page.evaluate(async (camYaw) => {
    const { input, renderer } = window.__game;
    input.camYaw = camYaw;
    renderer.snapCamera();
    await new Promise(requestAnimationFrame);
  }, yaw);
}

async function findFaults(places: [string, View][], go: typeof goAndSee): Promise<string[]> {
  const faults: string[] = [];
  for (const [name, place] of places) {
    await go(player, place);
    await player.setDrawing(true);
    for (const turn of ALL_ROUND) {
      await lookRound(place.facing + turn);
      const count = await notNumbers();
      if (count > 0) faults.push(`${name}, ${turn.toFixed(2)} from ahead: ${count}`);
    }
    await player.setDrawing(false);
  }
  return faults;
}

it('draws only numbers in every town', async () => {
  const towns = touredZones.map(({ zone, square }): [string, View] => [zone.id, square]);
  expect(await findFaults([['eastbrook_vale', view(2, -2, 0)], ...towns], goAndSee)).toEqual([]);
});

it('draws only numbers in the crypt', async () => {
  const { x, z } = dungeonInstanceOrigin(dungeonDefs.hollow_crypt.index, 0);
  await player.page.evaluate((camPitch) => void Object.assign(window.__game.input, { camPitch }), CRYPT.pitch);
  const places = CRYPT.along.map((yards): [string, View] => [`${yards} yards in`, view(x, z + yards, 0)]);
  expect(await findFaults(places, lookInside)).toEqual([]);
});
