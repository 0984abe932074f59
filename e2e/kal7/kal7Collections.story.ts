// The second game's sanctuaries and codex, from the first ticket to the saddle, as a hand with a mouse meets them.
import { afterAll, beforeAll, expect, it } from 'vitest';
import { Thumbs } from '../hands/thumbs';
import { hiddenFromThumbs } from '../hud/windowWalk';
import { ScriptedPlayer } from '../player';

const QUERY = 'gfx=low&profile=kal7-gameplay-port';
let player: ScriptedPlayer;

/** As his campaign would have left him, with tickets enough to be sure of a rare find. */
const equipForRituals = (whose: ScriptedPlayer) =>
  whose.page.evaluate(() => {
    const { world } = window.__game;
    const record = world.ctx.players.get(world.playerId);
    if (!record) throw new Error('nobody there');
    world.setPlayerLevel(15);
    record.kal7ArcRewards = {
      systems: ['mount-summon', 'spirit-summon'],
      tickets: { 'mount-ticket-dawn': 10, 'mount-ticket-twilight': 1000, 'spirit-ticket-dawn': 10 },
    };
    record.kal7Materials = { knowledgeFragment: 25 };
  });

beforeAll(async () => {
  player = await ScriptedPlayer.visit({ width: 1280, height: 720, query: QUERY });
  await player.enter('warrior', 'Torvald');
  await equipForRituals(player);
});
afterAll(() => player.leave());

it('calls ten mounts, fuses what they are worth, takes an epic one and rides it', async () => {
  const { page } = player;
  await page.click('#mm-mount-codex');
  await page.click('#kal7-mount-tab-summon');
  await page.click('[data-focus-key="ticket:mount-ticket-dawn:10"]');
  await page.waitForSelector('.kal7-result-card.kind-collection');
  await page.click('#kal7-mount-tab-fusion');
  await page.click('[data-focus-key="combine-all:1"]');
  await page.waitForSelector('.kal7-result-card.kind-combination');

  await page.click('#kal7-mount-tab-summon');
  const awaited = '#kal7-mount-tab-confirmations:not(:text-is("Confirmations (0)"))';
  for (let hundreds = 0; hundreds < 10 && !(await page.isVisible(awaited)); hundreds++)
    await page.click('[data-focus-key="ticket:mount-ticket-twilight:100"]');
  await page.click('#kal7-mount-tab-confirmations');
  // The last of them stays on the stage.
  await page.click('[data-confirm-all-mounts] button');
  await page.click('[data-mount-action] button');
  await player.until(() => window.__game.world.player.mountKey !== '');
  expect(await page.textContent('.sanctuary-status')).toBe('Equipped');
  await page.click('#mount-sanctuary-window [data-close]');
});

it('lends the character’s own stage to a spirit, and takes it back', async () => {
  const { page } = player;
  // What the summons drew still lies on top, and would take the Escape.
  while (await page.$('.kal7-result-card')) await page.keyboard.press('Escape');
  await page.keyboard.press('c');
  await page.waitForSelector('#char-window canvas');
  await page.click('#mm-spirit');
  await page.waitForSelector('#spirit-sanctuary-window canvas');
  await page.keyboard.press('Escape');
  await page.waitForSelector('#char-window canvas');
  await page.keyboard.press('c');
});

it('fills a page of the codex, after asking', async () => {
  const { page } = player;
  await page.click('#mm-codex');
  await page.click('[data-focus-key="all:field-notes"]');
  await page.click('#confirm-dialog .btn-primary');
  await page.waitForSelector('.codex-entry.is-complete');
  expect(player.faults).toEqual([]);
});

it('has everything within reach of thumbs', async () => {
  const thumbs = await Thumbs.visit({ query: QUERY });
  const phone = thumbs.player;
  try {
    await thumbs.enter('warrior', 'Torvald');
    await equipForRituals(phone);
    for (const [action, id] of [
      ['kal7Mounts', 'mount-sanctuary-window'],
      ['kal7Spirits', 'spirit-sanctuary-window'],
      ['kal7Codex', 'codex-window'],
    ]) {
      await phone.page.evaluate((wanted) => window.__game.hud.toggleWindow(wanted), action);
      await phone.page.waitForSelector(`#${id} [data-close]`);
      const tabs = await phone.page.locator(`#${id} [role=tab]`).all();
      for (const tab of [null, ...tabs]) {
        await tab?.tap();
        expect(await hiddenFromThumbs(phone.page), id).toEqual([]);
      }
      await phone.page.tap(`#${id} [data-close]`);
    }
    expect(phone.faults).toEqual([]);
  } finally {
    await phone.leave();
  }
});
