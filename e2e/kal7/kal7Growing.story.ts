// The second game's character grows through its windows, by mouse and keys.
import { afterAll, beforeAll, expect, it } from 'vitest';
import { ScriptedPlayer } from '../player';

const QUERY = 'gfx=low&profile=kal7-gameplay-port';
const SWORD = 210_101_000;
const NEXT_SWORD = 210_102_000;
let player: ScriptedPlayer;

const equipForTheForge = () =>
  player.page.evaluate((sword) => {
    const { world } = window.__game;
    const record = world.ctx.players.get(world.playerId);
    if (!record) throw new Error('nobody there');
    record.kal7EquipmentInstances = { [sword]: { itemId: sword, enhancement: 0 } };
    record.kal7Equipment = { 1: sword };
    record.kal7Materials = {
      solarScroll: 3,
      lunarSeal: 2,
      dawnTear: 1,
      metalUncommon: 50,
      herbLeaf: 2,
      solarShard: 2,
      noirsoulHerbRare: 1,
      unihornRare: 5,
    };
    record.kal7Currencies = { energy: 200, darksteel: 2000 };
    world.setPlayerLevel(34);
  }, SWORD);

const stateOf = () => player.page.evaluate(() => window.__game.world.kal7PlayerState());
const press = (key: string) => player.page.click(`[data-focus-key="${key}"]`);
/** The answer comes up under the pointer, where a quick second click would be taken for the first. */
const answerRoll = async (key: string) => {
  await player.page.waitForTimeout(800);
  await press(key);
};

beforeAll(async () => {
  player = await ScriptedPlayer.visit({ width: 1280, height: 720, query: QUERY });
  await player.enter('warrior', 'Torvald');
  await equipForTheForge();
});
afterAll(() => player.leave());

it('strengthens a sword, rolls both layers and melts it into the next, while the character’s numbers follow', async () => {
  const { page } = player;
  await page.keyboard.press('c');
  const power = async () => Number((await page.textContent('[data-kal7-stat=combatPower] b'))?.replace(/\D/g, ''));
  const before = await power();
  await page.keyboard.press('t');
  for (const _ of [1, 2, 3]) await press(`enhance:${SWORD}`);
  await page.waitForSelector('.kal7-result-card.kind-enhancement');
  expect(await page.isDisabled(`[data-focus-key="enhance:${SWORD}"]`)).toBe(true);
  const stronger = await power();
  expect(stronger).toBeGreaterThan(before);

  await press('forge:enchantment');
  await press(`roll:enchantment:${SWORD}`);
  await answerRoll(`resolve:enchantment:${SWORD}:keep`);
  await press(`roll:enchantment:${SWORD}`);
  await answerRoll(`resolve:enchantment:${SWORD}:accept`);
  await press('forge:blessing');
  await press(`roll:blessing:${SWORD}`);
  await answerRoll(`resolve:blessing:${SWORD}:accept`);
  await press('forge:crafting');
  await press(`make:equipment-${NEXT_SWORD}`);
  expect(await power()).toBeGreaterThan(stronger);
  const state = await stateOf();
  expect(state?.kal7Equipment).toEqual({ 1: NEXT_SWORD });
  expect(state?.kal7EquipmentInstances?.[NEXT_SWORD]).toMatchObject({
    enhancement: 3,
    affixes: { enchantment: expect.any(Array), blessing: expect.any(Array) },
  });
  await page.keyboard.press('t');
});

it('trains in all three ways by keys, and claims what his level is worth', async () => {
  const { page } = player;
  await page.click('#mm-training');
  await page.focus('#training-window [data-focus-key="tab:constitution"]');
  for (const next of ['ArrowRight', 'End']) {
    await press('branch:1');
    await page.keyboard.press('F6');
    await page.focus('#training-window [role=tab][aria-selected=true]');
    await page.keyboard.press(next);
  }
  await press('branch:1');
  await page.waitForSelector('.kal7-result-card.kind-training');
  expect((await stateOf())?.kal7Training).toMatchObject({
    constitution: [1, 0, 0, 0, 0, 0, 0],
    innerForce: [1, 0, 0, 0],
    solitude: { conceptionVessel: expect.any(Array) },
  });
  await page.click('#mm-deeds');
  await press('claim-20101');
  await press('claim-20102');
  await page.waitForSelector('.deed-card:last-child .deed-renown');
  expect(player.faults).toEqual([]);
});
