// The tour's look at the game in other hands: thumbs on a phone, and a pad from across the room.

import { openWindow } from '../hud/openWindow';
import { ScriptedPlayer } from '../player';
import type { Station } from '../stations';
import { PadPlayer } from './padPlayer';
import { Thumbs } from './thumbs';

const ABOVE_THE_TOWN = { x: 2, z: 6 };
const AMID_WOLVES = { x: -10, z: 46 };
const WINDOWS = ['talents', 'map', 'char', 'spellbook'] as const;

export const thumbStation: Station = async (fileFor) => {
  const thumbs = await Thumbs.visit({ query: 'gfx=low' });
  const { page, player, fingers } = thumbs;
  const shoot = (picture: string) => player.picture(fileFor(`thumbs-${picture}`));
  try {
    await thumbs.enter('warrior');
    await player.become({ level: 12, at: AMID_WOLVES, bags: { baked_bread: 10, wolf_fang: 5, militia_vest: 1 } });
    await thumbs.tap('#mobile-action-attack');
    await player.wait(1.5);
    await shoot('fight');
    await fingers.press(0, await fingers.middleOf('.mobile-action-slot[data-mobile-index="0"]'));
    await player.wait(0.6);
    await shoot('ring');
    await fingers.lose();

    await player.standBy('marshal_redbrook', { yards: 3 });
    await thumbs.tap('#mobile-interact');
    await thumbs.tap('#quest-dialog .qd-list-item');
    await shoot('quest');
    await thumbs.tap('#quest-dialog [data-close]');
    const trader = await player.standBy('trader_wilkes');
    await page.evaluate((id) => window.__game.hud.windows.vendor.open(id), trader);
    await player.wait(0.5);
    await shoot('trade');
    await thumbs.tap('#bags [data-close]');
    for (const name of WINDOWS) {
      await openWindow(page, name);
      await player.wait(1);
      await shoot(name);
      await page.evaluate(() => window.__game.hud.closeAll());
    }
    await page.setViewportSize({ width: 390, height: 844 });
    await player.placeAt(AMID_WOLVES);
    await thumbs.tap('#mobile-action-attack');
    await player.wait(1);
    await shoot('upright');
    await openWindow(page, 'bags');
    await player.wait(0.5);
    await shoot('upright-bags');
    for (const fault of new Set(player.faults)) console.warn(fault);
  } finally {
    await player.leave();
  }
};

export const padStation: Station = async (fileFor) => {
  const player = await ScriptedPlayer.visit({ width: 1280, height: 720, query: 'gfx=low' });
  const shoot = (picture: string) => player.picture(fileFor(`pad-${picture}`));
  try {
    await player.enterAs({ cls: 'mage', level: 14, at: ABOVE_THE_TOWN, bags: { baked_bread: 4, spring_water: 3 } });
    const hands = await PadPlayer.plugIn(player);
    const { pad } = hands;
    await player.wait(1);
    await shoot('rest');
    await pad.down('LT');
    await player.wait(0.3);
    await shoot('held');
    await pad.up('LT');
    await pad.press('LB', 'Y');
    await player.wait(0.3);
    await shoot('arranging');
    await pad.press('START');
    await pad.press('UP');
    await player.page.waitForSelector('#bags .pad-focus');
    await pad.press('DOWN');
    await player.wait(0.5);
    await shoot('bags');
    await pad.press('B');
    await pad.press('DOWN');
    await player.wait(0.3);
    await shoot('menu');
    for (const fault of new Set(player.faults)) console.warn(fault);
  } finally {
    await player.leave();
  }
};
