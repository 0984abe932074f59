import { afterAll, beforeAll, expect, it } from 'vitest';
import { relicPagesById } from '../../src/game/content/deeds/relics';
import { ScriptedPlayer } from '../player';

const RARES = relicPagesById.rare_kills;
const GREYJAW = 'slain:old_greyjaw';
const marks = RARES.relics.map(({ id }) => id).filter((id) => id !== GREYJAW);

let player: ScriptedPlayer;
beforeAll(async () => {
  player = await ScriptedPlayer.visit({ query: 'gfx=low', width: 1280, height: 720, settings: { renderScale: 0.5 } });
  await player.enterAs({
    cls: 'warrior',
    level: 20,
    saved: {
      deedStats: { counters: { kills: 8 }, itemsDiscovered: [], visited: marks, dungeonClears: {} },
      deedsEarned: { prog_level_20: '2026-01-01', exp_all_lands: '2026-01-02' },
      reliquary: { marks },
    } as object,
  });
});
afterAll(() => player?.leave());

const slay = async (templateId: string) => player.fight(await player.meet(templateId, 3, { hp: 1 }));

it('a watched deed grows, is done, and is found again through its link', async () => {
  const { page } = player;
  await page.keyboard.press('Shift+KeyZ');
  await page.click('[data-cat=combat]');
  await page.click('[data-watch=cmb_kills_10]');
  await page.keyboard.press('Escape');
  await page.waitForSelector('#deed-tracker .dt-count:has-text("8 / 10")');
  await slay('forest_wolf');
  await page.waitForSelector('#deed-tracker .dt-count:has-text("9 / 10")');
  await slay('forest_wolf');
  await page.click('#chatlog .chat-deed-link:has-text("First Blood")');
  await page.waitForSelector('.deed-card-flash.earned[data-deed=cmb_kills_10]');
});

it('the caret stays while a deed is done behind the search', async () => {
  const { page } = player;
  await page.fill('.deed-search', 'reach');
  await page.keyboard.press('ArrowLeft');
  // A friend comes, and they set off together.
  await page.evaluate(() => {
    const { sim } = window.__game;
    const friend = sim.addPlayer('priest', 'Ysolde');
    sim.partyInvite(friend);
    sim.partyAccept(friend);
  });
  await player.until(() => window.__game.world.deedsEarned.has('prog_party'));
  await player.wait(0.3);
  const field = () =>
    page.$eval('.deed-search', (input: HTMLInputElement) => [
      input === document.activeElement,
      input.value,
      input.selectionStart,
    ]);
  expect(await field()).toEqual([true, 'reach', 4]);
});

it('he wears a title and a border', async () => {
  const { page } = player;
  await page.click('[data-cat=titles]');
  await page.click('[data-title=prog_level_20]');
  await page.click('[data-border-pick=exp_all_lands]');
  const worn = () => page.evaluate(() => [window.__game.world.player.title, window.__game.world.player.border]);
  expect(await worn()).toEqual(['prog_level_20', 'exp_all_lands']);
  await page.keyboard.press('Escape');
});

it('the last relic of a pinned page lights it', async () => {
  const { page } = player;
  await page.keyboard.press('Shift+KeyX');
  await page.click('[data-nav=wilds]');
  await page.click('[data-pin=rare_kills]');
  await page.keyboard.press('Escape');
  await page.waitForSelector(`#reliquary-tracker .dt-line:has-text("${RARES.name}")`);
  await slay('old_greyjaw');
  await page.click('#chatlog .chat-relic-link:has-text("Greyjaw")');
  await page.waitForSelector('.reliquary-page-detail.is-illuminated');
  expect(player.faults).toEqual([]);
});
