// A fight of forty in the running game, for the bench, a test and a picture.
import { fileURLToPath } from 'node:url';
import { build } from 'vite';
import { changeGraphics, PRESETS } from '../drawing/gpuObjects';
import { ScriptedPlayer } from '../player';
import type { Station } from '../stations';
import type { CrowdCost } from './inPage';

const MIDDLE = { x: 5, z: -43 };
export const FRAME_MS = { smooth: 1000 / 60, aTick: 50, twoTicks: 100 };

async function bundleForPage(): Promise<string> {
  const entry = fileURLToPath(new URL('inPage.ts', import.meta.url));
  const lib = { entry, formats: ['iife' as const], name: 'crowdInPage' };
  const [bundle] = [await build({ configFile: false, logLevel: 'warn', build: { lib, write: false } })].flat();
  if (!('output' in bundle)) throw new Error('The fighters were not bundled');
  return bundle.output[0].code;
}

export const playCrowd = (player: ScriptedPlayer, seconds: number, frameMs = FRAME_MS.aTick): Promise<CrowdCost> =>
  player.page.evaluate((job) => window.crowd.play(job.seconds, job.frameMs), { seconds, frameMs });

/** He has entered the world; when this ends the fight is on, and the shows of every class are there. */
export async function startCrowdFight(player: ScriptedPlayer): Promise<void> {
  const { page } = player;
  await page.addScriptTag({ content: await bundleForPage() });
  await page.evaluate(() => window.__game.fixDayPhase(0.5));
  await player.placeAt({ x: MIDDLE.x, z: MIDDLE.z - 13 });
  await page.evaluate((middle) => window.crowd.gather(middle), MIDDLE);
  await playCrowd(player, 5);
  await player.until(() => window.__game.renderer.effects.spells.showLoader.loaded.size >= 6, undefined, 60);
}

/** With a creature's warning circle in the thick of it. */
export async function shootCrowd(player: ScriptedPlayer, file: string): Promise<void> {
  await playCrowd(player, 4);
  await player.page.evaluate(({ x, z }) => {
    const { ctx } = window.__game.world;
    ctx.emit({ type: 'spellfxAt', x: x + 4, z: z - 5, school: 'fire', fx: 'runeCircle', radius: 4, duration: 3 });
  }, MIDDLE);
  await playCrowd(player, 1);
  await player.picture(file);
}

export const crowdStation: Station = async (fileFor) => {
  const player = await ScriptedPlayer.visit({ width: 1280, height: 720, settings: { graphicsPreset: PRESETS.medium } });
  try {
    await startCrowdFight(await player.enter('mage'));
    await shootCrowd(player, fileFor('crowd-medium'));
    await changeGraphics(player, PRESETS.low);
    await player.setDrawing(false);
    await shootCrowd(player, fileFor('crowd-low'));
  } finally {
    for (const fault of new Set(player.faults)) console.warn(fault);
    await player.leave();
  }
};
