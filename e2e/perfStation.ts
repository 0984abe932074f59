// The tour's look at how the game tells of its own pace: overlay, page, monitor, scan and notice.

import { claimStrongCard } from './drawing/strongCard';
import { ScriptedPlayer } from './player';
import type { Station } from './stations';

const DESK = { width: 1280, height: 720 };

async function shootDesk(fileFor: (picture: string) => string): Promise<void> {
  const player = await ScriptedPlayer.visit({ ...DESK, query: 'gfx=medium' });
  const { page } = player;
  const shoot = (picture: string) => player.picture(fileFor(picture));
  const press = (label: string) => page.click(`#options-menu [data-focus-key="${label}"]`);
  try {
    await player.enter();
    await page.keyboard.press('Escape');
    await press('hudChrome.perf.title');
    await page.waitForSelector('#perf-overlay.placing');
    await press('hudChrome.perf.enabled');
    await shoot('perf-page');
    await press('preset-everything');
    await press('theme-frost');
    await page.keyboard.press('Escape');
    await player.wait(1);
    await shoot('perf-overlay-everything');
    await page.evaluate(async () => {
      const overlay = await window.__game.hud.optionsHooks?.performanceOverlay();
      overlay?.store.reset();
      overlay?.store.patch({ enabled: true, posX: 0.3, posY: 0.4, fontScale: 1.3 });
      overlay?.apply();
    });
    await player.wait(1);
    await shoot('perf-overlay-gold');
  } finally {
    await player.leave();
  }
}

async function shootScan(fileFor: (picture: string) => string): Promise<void> {
  const player = await ScriptedPlayer.visit({ ...DESK, query: 'diagnostics&gfx=medium' });
  const { page } = player;
  try {
    await player.enter();
    await claimStrongCard(player);
    await page.waitForSelector('.diag-progress[aria-valuenow="0"]', { state: 'detached' });
    await player.picture(fileFor('perf-scanning'));
    await page.waitForSelector('.diag-buttons button:nth-child(3):enabled');
    await player.picture(fileFor('perf-findings'));
  } finally {
    await player.leave();
  }
}

async function shootNotice(fileFor: (picture: string) => string): Promise<void> {
  const player = await ScriptedPlayer.visit({
    width: 844,
    height: 390,
    touch: true,
    measured: true,
    query: 'perfReport=0',
  });
  try {
    await player.enter();
    await player.page.waitForSelector('#gpu-notice:not([hidden])');
    await player.picture(fileFor('perf-notice-phone'));
  } finally {
    await player.leave();
  }
}

export const perfStation: Station = async (fileFor) => {
  await shootDesk(fileFor);
  await shootScan(fileFor);
  await shootNotice(fileFor);
};
