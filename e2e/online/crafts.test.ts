// The crafts' windows and the rod, behind a line on which every answer takes its time.
import { afterAll, afterEach, beforeAll, expect, it } from 'vitest';
import { eastbrookZone } from '../../src/game/content/zones/eastbrook/zone';
import { fishingPlaceAt } from '../../src/game/sim/professions/testAngling';
import { teleport } from '../../src/game/sim/world/testWorld';
import type { TestCharacter, TestRealm } from '../../tools/realm/testRealm';
import { savedFieldsOf } from '../givenCharacter';
import type { ScriptedPlayer } from '../player';
import { chooseRealm, delayLine, enterWorld, realmWithGame, returnAs, shows, visitRealm } from './screens';

/** Each way. */
const DELAY_MS = 150;

let realm: TestRealm;
let character: TestCharacter;
let player: ScriptedPlayer;

const onRealm = () => realm.live.world.seat(realm.live.pidOf(character.characterId) ?? -1);
const carried = (itemId: string) =>
  onRealm().inventory.reduce((sum, stack) => sum + (stack.itemId === itemId ? stack.count : 0), 0);
const linesWith = (text: string) => player.page.locator('#chatlog p', { hasText: text }).count();

beforeAll(async () => {
  realm = await realmWithGame();
  const cook = realm.live.world.ctx.worldContent.npcs.cook_marlow.pos;
  const given = savedFieldsOf({
    level: 20,
    at: { x: cook.x + 1, z: cook.z + 1 },
    copper: 1000,
    bags: { simple_fishing_pole: 1, spider_leg: 6, handaxe: 1, artisans_eye: 2, arcane_dust: 4 },
    saved: { craftSkills: { cooking: 25 } },
  });
  character = realm.addCharacter('Ansa', 'warrior', given);
  player = await visitRealm(realm, { width: 1100, height: 620, settings: { renderScale: 0.5 } });
  await delayLine(player.page, DELAY_MS);
  await returnAs(player.page, character, 'Ansa_account');
  await chooseRealm(player.page);
  await enterWorld(player);
});
afterEach(() => expect(player.faults).toEqual([]));
afterAll(async () => {
  await player?.leave();
  await realm.stop();
});

it('trains, slots and recharges once for a double click', async () => {
  const { page } = player;
  await player.talk('cook_marlow');
  await page.click('[data-action="train"]');
  await page.dblclick('[data-learn="recipe_ashwood_smoked_eel"]');
  await page.waitForSelector('.train-known');
  await page.keyboard.press('Escape');

  await page.keyboard.press('Shift+KeyP');
  await page.dblclick('[data-slot="logging"]');
  await page.waitForSelector('.prof-effect');
  const slot = realm.live.world.ctx.players.get(onRealm().playerId)?.toolEffectSlots.get('logging');
  Object.assign(slot ?? {}, { durability: 0 });
  await page.waitForSelector('[data-recharge]');
  await player.wait(0.7);
  await page.dblclick('[data-recharge]');
  await shows(page, '.prof-effect', '20/20');
  await page.keyboard.press('Escape');
  expect([onRealm().copper, carried('artisans_eye'), carried('arcane_dust')]).toEqual([500, 1, 2]);
  expect(await page.textContent('#error-line')).toBe('');
});

it('shows five results of a batch of five, and between them rewrites only the strip', async () => {
  const { page } = player;
  await page.keyboard.press('KeyT');
  await page.fill('.crafting-qty[data-recipe="recipe_tough_jerky"]', '5');
  const writes = await page.evaluateHandle(() => {
    const counted = { strip: 0, repaints: 0, others: 0 };
    const root = document.getElementById('crafting-window') as HTMLElement;
    new MutationObserver((changes) => {
      if (changes.some(({ target, type }) => target === root && type === 'childList')) counted.repaints++;
      else
        for (const { target } of changes) counted[(target as Element).closest('.crafting-cast') ? 'strip' : 'others']++;
    }).observe(root, { subtree: true, childList: true, attributes: true });
    return counted;
  });
  await page.click('[data-craft="recipe_tough_jerky"]');
  await shows(page, '.crafting-cast', '5 of 5');
  await page.waitForSelector('.crafting-cast', { state: 'detached' });
  const { strip, repaints, others } = await writes.jsonValue();
  expect([await linesWith('You craft'), carried('tough_jerky'), others]).toEqual([5, 5, 0]);
  expect([repaints <= 8, strip > 3 * repaints]).toEqual([true, true]);
  await page.keyboard.press('Escape');
});

it('casts from the bags, and lands the fish with the interact key', async () => {
  const { page } = player;
  const shore = fishingPlaceAt(eastbrookZone.lakes[0]) ?? expect.unreachable();
  teleport(realm.live.world, onRealm().player, shore);
  await player.until((z) => Math.abs(window.__game.world.player.pos.z - z) < 1, shore.z);
  await player.face(shore.facing);
  await player.open('bags');
  await page.click('#bags [data-stack="0"]');
  await page.waitForSelector('.castbar.urgent');
  await page.keyboard.press('KeyF');
  await player.until(() => window.__game.world.gatheringProficiency.get('fishing') === 1);
});
