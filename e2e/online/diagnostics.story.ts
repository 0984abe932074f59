// On a realm: what the overlay says of the line, what the scan finds in it, and a change of graphics in mid-stride.
import { afterAll, beforeAll, expect, it } from 'vitest';
import type { TestCharacter, TestRealm } from '../../tools/realm/testRealm';
import { PRESETS } from '../drawing/gpuObjects';
import { claimStrongCard } from '../drawing/strongCard';
import type { ScriptedPlayer } from '../player';
import { chooseRealm, enterWorld, fitPlug, realmWithGame, returnAs, visitRealm } from './screens';

declare global {
  interface Window {
    /** Milliseconds that a frame takes, each way. */
    lineDelay: number;
  }
}

let realm: TestRealm;
let character: TestCharacter;
let player: ScriptedPlayer;
let pull: (out: boolean) => Promise<void>;

beforeAll(async () => {
  realm = await realmWithGame();
  character = realm.addCharacter('Ansa', 'mage');
  const query = 'diagnostics&perfTrace';
  const settings = { graphicsPreset: PRESETS.low };
  player = await visitRealm(realm, { width: 1100, height: 620, measured: true, query, settings });
  const { page } = player;
  await page.addInitScript(() => {
    window.lineDelay = 100;
    window.WebSocket = class extends WebSocket {
      override send(text: string): void {
        setTimeout(() => super.send(text), window.lineDelay);
      }
      override set onmessage(hear: (event: MessageEvent) => void) {
        super.onmessage = (event) => setTimeout(hear, window.lineDelay, event);
      }
    };
    localStorage.qel_perf_overlay = JSON.stringify({ enabled: true, posX: 1 });
  });
  await returnAs(page, character, 'Ansa_account');
  await chooseRealm(page);
  pull = await fitPlug(page);
  await enterWorld(player);
  await claimStrongCard(player);
});
afterAll(async () => {
  await player?.leave();
  await realm.stop();
});

/** What the overlay says once the smoothed figure has come to rest. */
async function shownPing(lineDelay: number): Promise<number> {
  await player.page.evaluate((delay) => {
    window.lineDelay = delay;
  }, lineDelay);
  await player.wait(10);
  const readings: number[] = [];
  while (readings.length < 9) {
    await player.wait(0.5);
    const text = await player.page.textContent('[data-metric=ping] dd');
    readings.push(Number(text?.replace(/\D/g, '')));
  }
  return readings.sort((a, b) => a - b)[4];
}

it('shows how long the line takes', async () => {
  // The page itself takes some of the time, the more the slower it draws.
  const without = await shownPing(0);
  const added = (await shownPing(100)) - without;
  console.info(`ping ${without} ms, and ${added} more with 200 ms of delay`);
  expect(Math.abs(added - 200)).toBeLessThanOrEqual(40);
});

it('reports for the account that plays', async () => {
  await player.page.waitForFunction(() => (window.__perfReporter?.state.successCount ?? 0) > 0);
  const { accountId: account_id, characterId: character_id } = character;
  const rows = realm.store.db.all('SELECT * FROM perf_reports');
  expect(rows[0]).toMatchObject({ account_id, character_id, zone_or_scenario: 'eastbrook_vale' });
});

it('finds a slow line', async () => {
  const { page } = player;
  const complete = '#qel-diagnostics-panel .diag-buttons button:nth-child(3):enabled';
  await page.waitForSelector(complete);
  await page.evaluate(() => {
    window.lineDelay = 200;
  });
  await player.wait(3);
  await page.click('#qel-diagnostics-panel .diag-buttons button');
  await page.waitForSelector(complete);
  expect(await page.locator('[data-finding="network-latency"]').count()).toBe(1);
});

it('changes the graphics of one who runs, who stays connected and runs on', async () => {
  const { page } = player;
  await page.evaluate(() => {
    window.lineDelay = 0;
  });
  const onRealm = () => realm.live.world.entities.get(realm.live.pidOf(character.characterId) ?? -1)?.pos;
  await page.locator('#qel-diagnostics-panel header button').click();
  await page.focus('#game-canvas');
  await page.keyboard.down('w');
  await player.wait(1);
  const applied = page.evaluate(async (preset) => {
    const { settings, hud } = window.__game;
    return hud.optionsHooks?.applyGraphics({ ...settings.values, graphicsPreset: preset });
  }, PRESETS.medium);
  await page.waitForSelector('#loading-screen:not([hidden])');
  await new Promise((resolve) => setTimeout(resolve, 500));
  const stopped = { ...onRealm() };
  await new Promise((resolve) => setTimeout(resolve, 500));
  expect(onRealm()).toEqual(stopped);
  expect(await applied).toBe('applied');
  await page.keyboard.up('w');
  await player.hold('w', 1);
  await player.wait(0.5);
  expect(onRealm()).not.toEqual(stopped);
  const { connected, tier } = await page.evaluate(() => ({
    connected: window.__game.online?.connected,
    tier: window.__qelGpuHitchReceipt?.effective.renderer.tier,
  }));
  expect(connected).toBe(true);
  expect(tier).toBe('medium');
});

it('says so when the line is cut', async () => {
  await pull(true);
  await player.page.waitForFunction(() => document.querySelector('.po-badges')?.textContent === 'Connection lost');
});
