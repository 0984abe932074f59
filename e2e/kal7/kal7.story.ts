// The second game as its player meets it: one click has the first quest play itself, and the windows do the rest.
import { afterAll, beforeAll, expect, it } from 'vitest';
import { ScriptedPlayer } from '../player';

let player: ScriptedPlayer;

beforeAll(async () => {
  player = await ScriptedPlayer.visit({ width: 1280, height: 720, query: 'gfx=low&profile=kal7-gameplay-port' });
  await player.enter('warrior', 'Torvald');
});
afterAll(() => player.leave());

it('plays the first quest to its card by one click on the tracker, and goes on to the next', async () => {
  const { page } = player;
  const first = await page.getAttribute('[data-journey]', 'data-journey');
  await page.click('[data-journey]');
  await page.waitForSelector('.kal7-narrative-dialogue');
  await page.click('.qd-dialogue-skip');
  // It is gone again after a few seconds.
  const card = page.waitForSelector('.kal7-result-card.kind-mission', { timeout: 0 });
  await player.until(
    (questId) => window.__game.world.kal7PlayerState()?.kal7ArcQuests?.[questId ?? '']?.state === 'done',
    first,
    900,
  );
  await card;
  await player.until(
    (questId) => {
      const auto = window.__game.world.kal7PlayerState()?.kal7AutoQuest;
      return auto !== undefined && auto.questId !== questId;
    },
    first,
    30,
  );
});

it('pauses the journey for the player’s own keys, and takes it up again', async () => {
  const suspended = () => window.__game.world.kal7PlayerState()?.kal7AutoQuest?.suspended;
  // Somebody may just be telling him what to do next.
  await player.until(() => !window.__game.world.kal7PlayerState()?.kal7NarrativeDialogue, undefined, 30);
  await player.page.keyboard.down('w');
  await player.until(suspended);
  await player.page.keyboard.up('w');
  await player.until(() => window.__game.world.kal7PlayerState()?.kal7AutoQuest?.suspended === false, undefined, 20);
  await player.page.click('[data-journey][data-on=true]');
  await player.until(() => !window.__game.world.kal7AutoQuestActive());
});

it('buys a piece in the village, wears it from the bags, and takes a skill out of automatic use', async () => {
  const { page } = player;
  await player.standBy('kal7_m01_vila_do_vau_sara_das_ervas', { yards: 3 });
  await page.keyboard.press('f');
  await page.click('#quest-dialog [data-vendor]');
  const piece = await page.getAttribute('[data-kal7-piece]:enabled', 'data-kal7-piece');
  await page.click(`[data-kal7-piece="${piece}"]`);
  await page.click(`#bags [data-kal7-cell="gear:${piece}"]`);
  await player.until(
    (itemId) => Object.values(window.__game.world.kal7PlayerState()?.kal7Equipment ?? {}).includes(Number(itemId)),
    piece,
  );
  await page.keyboard.press('Escape');
  await page.click('.kal7-auto-skill-toggle.active');
  await player.until(() => window.__game.world.kal7PlayerState()?.kal7DisabledAutoSkills?.length === 1);
  expect(player.faults).toEqual([]);
});
