// Each land's sky at noon and what falls from it; and rain on the marsh, seen from the dry side of its border.
import { ScriptedPlayer } from '../player';
import type { Station } from '../stations';
import { type View, view } from '../view';
import { goAndSee, ONLY_THE_WORLD, passUnnoticed } from './zoneStation';
import { touredZones } from './zoneViews';

const NOON = 0.5;
const BEFORE_THE_MARSH = view(0, 125, 0);

export const skyStation: Station = async (fileFor) => {
  const player = await ScriptedPlayer.visit({ width: 960, height: 540, query: 'gfx=medium' });
  const shoot = async (name: string, where: View) => {
    await goAndSee(player, where);
    await player.picture(fileFor(`sky-${name}`));
  };
  try {
    await player.enter();
    await passUnnoticed(player);
    await player.page.addStyleTag({ content: ONLY_THE_WORLD });
    await player.page.evaluate((noon) => {
      window.__game.fixDayPhase(noon);
      Object.assign(window.__game.input, { camPitch: 0 });
    }, NOON);
    await shoot('before-the-marsh', BEFORE_THE_MARSH);
    for (const { zone, land } of touredZones) await shoot(zone.id, land);
    for (const fault of new Set(player.faults)) console.warn(fault);
  } finally {
    await player.leave();
  }
};
