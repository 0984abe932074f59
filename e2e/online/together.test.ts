import { afterAll, beforeAll, expect, it } from 'vitest';
import type { Id } from '../../src/game/content/shared/constants';
import type { TestRealm } from '../../tools/realm/testRealm';
import type { ScriptedPlayer } from '../player';
import {
  chooseRealm,
  createCharacter,
  enterWorld,
  fitPlug,
  logIn,
  meetOnRealm,
  playOnline,
  realmWithGame,
  register,
  shows,
  visitRealm,
  writeBugReport,
} from './screens';

// One evening of two friends, in order. Setting the scene is done on the realm; all else with keys and mouse.
let realm: TestRealm;
let anya: ScriptedPlayer;
let bram: ScriptedPlayer;
let pullBramsPlug: (pulled: boolean) => Promise<void>;

const idOf = ({ page }: ScriptedPlayer): Promise<Id> => page.evaluate(() => window.__game.world.playerId);

function unitOnRealm(id: Id) {
  const unit = realm.live.world.ctx.entities.get(id);
  if (!unit) throw new Error(`The realm has no unit ${id}`);
  return unit;
}

async function say({ page }: ScriptedPlayer, line: string): Promise<void> {
  await page.keyboard.press('Enter');
  await page.keyboard.type(line);
  await page.keyboard.press('Enter');
}

const meetWolf = (...players: ScriptedPlayer[]): Promise<Id> => meetOnRealm(realm, 'forest_wolf', 4, ...players);

beforeAll(async () => {
  realm = await realmWithGame();
  [anya, bram] = [await visitRealm(realm), await visitRealm(realm)];
  pullBramsPlug = await fitPlug(bram.page);
  for (const [player, name, cls] of [
    [anya, 'Anya', 'mage'],
    [bram, 'Bram', 'warrior'],
  ] as const) {
    await playOnline(player.page);
    await register(player.page, name);
    await chooseRealm(player.page);
    await createCharacter(player.page, name, cls, 3);
    await enterWorld(player);
    realm.live.world.setPlayerLevel(10, await idOf(player));
  }
});
afterAll(async () => {
  for (const player of [anya, bram]) await player?.leave();
  await realm.stop();
});

it('shows each the other: look, gear, walk, jump and words', async () => {
  const anyaId = await idOf(anya);
  const outside = (id: Id) => {
    const unit = window.__game.world.entities.get(id);
    return [unit?.name, unit?.modularAppearance, unit?.equippedItems, unit?.mainhandItemId];
  };
  await bram.until((id) => window.__game.renderer.views.get(id), anyaId);
  const seen = await bram.page.evaluate(outside, anyaId);
  expect(seen).toEqual(await anya.page.evaluate(outside, anyaId));
  expect(seen[1]).toEqual(await anya.page.evaluate(() => JSON.parse(localStorage.qel_appearance)));

  const { x, y, z } = await anya.me();
  const where = { id: anyaId, x, y, z };
  const leap = bram.until((at) => (window.__game.world.entities.get(at.id)?.pos.y ?? 0) > at.y + 0.3, where);
  await anya.hold('Space', 1.5);
  await leap;
  await anya.hold('w', 0.6);
  await bram.until(({ id, x, z }) => {
    const drawn = window.__game.renderer.views.get(id)?.group.position;
    return drawn && Math.hypot(drawn.x - x, drawn.z - z) > 2;
  }, where);

  await say(anya, 'Wolves?');
  await shows(bram.page, '#chatlog', 'Anya says: Wolves?');
  await say(bram, '/w Anya After you.');
  await shows(anya.page, '#chatlog', 'After you.');
});

it('lets both fight one wolf, and only its tapper loot it', async () => {
  const anyaId = await idOf(anya);
  const wolfId = await meetWolf(anya, bram);
  const wolf = unitOnRealm(wolfId);
  wolf.hp = wolf.maxHp = 150;
  await anya.target(wolfId);
  await anya.cast('fireball');
  await bram.until((id) => window.__game.world.entities.get(id)?.castingAbility === 'fireball', anyaId);
  await expect.poll(() => wolf.tappedById).toBe(anyaId);
  await bram.fight(wolfId);

  // What a wolf leaves is left to chance.
  Object.assign(wolf, { lootable: true, loot: { copper: 77, items: [] } });
  const purse = ({ page }: ScriptedPlayer) => page.evaluate(() => window.__game.world.copper);
  const before = { anya: await purse(anya), bram: await purse(bram) };
  await bram.loot(wolfId);
  await bram.page.evaluate((id) => window.__game.world.lootCorpse(id), wolfId);
  await bram.wait(0.5);
  await anya.loot(wolfId);
  await anya.until((copper) => window.__game.world.copper === copper + 77, before.anya);
  expect(await purse(bram)).toBe(before.bram);
});

it('sends a bug report with a picture that shows something', async () => {
  await writeBugReport(anya, 'The wolf was too easy.');
  const brightness = await anya.page.$eval('.bug-shot-img', async (image: HTMLImageElement) => {
    await image.decode();
    const pen = new OffscreenCanvas(8, 8).getContext('2d');
    pen?.drawImage(image, 0, 0, 8, 8);
    return Math.max(...(pen?.getImageData(0, 0, 8, 8).data.filter((_, index) => index % 4 < 3) ?? []));
  });
  expect(brightness).toBeGreaterThan(20);
  await anya.page.click('.report-actions button');
  await shows(anya.page, '#chatlog', 'has been sent. Thank you');
  await anya.page.keyboard.press('Escape');
  expect([...anya.faults, ...bram.faults]).toEqual([]);
});

it('goes on with the same unit after the line was cut in a fight', async () => {
  const bramId = await idOf(bram);
  const wolfId = await meetWolf(bram);
  Object.assign(unitOnRealm(wolfId), { hp: 5000, maxHp: 5000 });
  await bram.target(wolfId);
  await bram.page.keyboard.press('j');
  await bram.until(() => window.__game.world.player.inCombat);
  await pullBramsPlug(true);
  await bram.page.waitForFunction(() => /in \d+ s \(attempt [3-8]/.test(document.body.textContent));
  await pullBramsPlug(false);
  await bram.page.waitForSelector('#reconnect-overlay', { state: 'detached' });
  expect(await idOf(bram)).toBe(bramId);
  unitOnRealm(wolfId).hp = 1;
  await bram.fight(wolfId);
  expect((await bram.page.innerText('#chatlog')).match(/Wolves\?/g)).toHaveLength(1);
});

it('keeps one who logged out through a restart, which the other sits out in his page', async () => {
  const keepsakes = () => {
    const { world, hud } = window.__game;
    const { pos, level, cooldowns } = world.player;
    const place = [Math.round(pos.x), Math.round(pos.z)];
    const { inventory, copper, talents } = world;
    const bar = hud.actionBars.actions;
    return {
      place,
      level,
      inventory,
      copper,
      talents,
      quests: [...world.questLog],
      resting: cooldowns.has('blink'),
      bar,
    };
  };
  const { world } = realm.live;
  const anyaId = await idOf(anya);
  world.ctx.players.get(anyaId)?.questLog.set('q_wolves', { questId: 'q_wolves', counts: [2], state: 'active' });
  unitOnRealm(anyaId).cooldowns.set('blink', 600);
  await anya.open('talents-window');
  await anya.page.click('[data-spec="frost"] .ts-view-talents');
  await anya.page.keyboard.press('Escape');
  await anya.until(
    () => window.__game.world.talentSpec === 'frost' && !window.__game.world.player.inCombat,
    undefined,
    30,
  );
  await anya.page.evaluate(() => window.__game.hud.actionBars.removeAbility('fireball'));
  const left = await anya.page.evaluate(keepsakes);
  expect(left).toMatchObject({ level: 10, resting: true, quests: [['q_wolves', { counts: [2] }]] });

  await anya.open('options-menu');
  await Promise.all([anya.page.waitForEvent('load'), anya.page.click('#options-menu >> text=Log Out')]);
  await bram.until((id) => !window.__game.world.entities.has(id), anyaId);

  await realm.pause();
  await bram.page.waitForSelector('#reconnect-overlay');
  await realm.start();
  await bram.page.waitForSelector('#reconnect-overlay', { state: 'detached' });

  await anya.page.evaluate(() => localStorage.clear());
  await anya.page.reload();
  await playOnline(anya.page);
  await logIn(anya.page, 'Anya');
  await chooseRealm(anya.page);
  await enterWorld(anya);
  expect(await anya.page.evaluate(keepsakes)).toEqual(left);
  await say(bram, '/w Anya Still here.');
  await shows(anya.page, '#chatlog', 'Still here.');
});

it('gives the character to a second tab, and the first says so and stays out', async () => {
  const stored = await bram.page.evaluate(() => JSON.stringify(localStorage));
  await anya.page.evaluate((all) => void Object.assign(localStorage, JSON.parse(all)), stored);
  await anya.page.reload();
  // The marker of his entry leads past the list of realms.
  await anya.page.click('#btn-play:enabled');
  await anya.page.click('#btn-charselect-enter:has-text("Take Over")');
  await shows(bram.page, '#disconnect-overlay', 'another window');
  expect(await bram.page.evaluate(() => [window.__game.online?.connected, localStorage.qel_last_character])).toEqual([
    false,
    undefined,
  ]);
  // The browser itself complains of every socket and request that found the realm down, or was under way as it went.
  const ofThePage = (fault: string) => !/^WebSocket|ERR_(CONNECTION|SOCKET)_/.test(fault);
  expect([...anya.faults, ...bram.faults].filter(ofThePage)).toEqual([]);
});
