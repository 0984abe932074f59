// From the highest point that a player can walk to: by day and at dusk, as two presets draw it.
import { ScriptedPlayer } from '../player';
import type { Station } from '../stations';
import { view } from '../view';
import { goAndSee, ONLY_THE_WORLD, passUnnoticed } from './zoneStation';

const SUMMIT = { x: 162, z: 582 };
const WAYS = { south: Math.PI, west: -1.9, north: -0.35, east: 1.5 };
const HOURS = { day: 0.42, dusk: 0.735 };
/** All that is drawn behind the curtain is drawn in software. */
const WHILE_ENTERING = { width: 480, height: 270 };
const PICTURE = { width: 1280, height: 720 };

export const vistaStation: Station = async (fileFor) => {
  for (const preset of ['medium', 'high']) {
    const player = await ScriptedPlayer.visit({ ...PICTURE, query: `gfx=${preset}`, keepsPictures: true });
    try {
      const entering = player.enter();
      await player.page.waitForSelector('#loading-screen');
      await player.page.setViewportSize(WHILE_ENTERING);
      await entering;
      await player.page.setViewportSize(PICTURE);
      await passUnnoticed(player);
      await player.page.addStyleTag({ content: ONLY_THE_WORLD });
      await player.page.evaluate(() => Object.assign(window.__game.input, { camPitch: 0.12 }));
      for (const [way, facing] of Object.entries(WAYS)) {
        await goAndSee(player, view(SUMMIT.x, SUMMIT.z, facing));
        await player.until(() => window.__game.renderer.land.sprites?.registry.isIdle, undefined, 60);
        for (const [hour, phase] of Object.entries(HOURS)) {
          await player.page.evaluate((at) => window.__game.fixDayPhase(at), phase);
          await player.wait(0.3);
          await player.picture(fileFor(`vista-${preset}-${way}-${hour}`));
        }
      }
      for (const fault of new Set(player.faults)) console.warn(fault);
    } finally {
      await player.leave();
    }
  }
};
