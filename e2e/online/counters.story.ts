// Goods between two players: face to face, by post past a restart, and over the market.
import { afterAll, beforeAll, expect, it } from 'vitest';
import type { InventoryEntry } from '../../src/game/content/items/item';
import { teleport } from '../../src/game/sim/world/testWorld';
import type { TestCharacter, TestRealm } from '../../tools/realm/testRealm';
import type { ScriptedPlayer } from '../player';
import { chooseRealm, delayLine, enterWorld, realmWithGame, returnAs, visitRealm } from './screens';

const HEIRLOOM: InventoryEntry = {
  itemId: 'thorium_warblade',
  count: 1,
  instance: { signer: 'Haldren', enchant: 'enchant_mainhand_str_1', rolled: { stats: { str: 6 } } },
};

let realm: TestRealm;
let seller: { character: TestCharacter; player: ScriptedPlayer };
let buyer: typeof seller;

const seatOf = ({ character }: typeof seller) =>
  realm.live.world.seat(realm.live.pidOf(character.characterId) ?? expect.unreachable());

async function join(name: string, saved: object, delayMs = 0): Promise<typeof seller> {
  const character = realm.addCharacter(name, 'warrior', { level: 20, autoEquip: false, ...saved });
  const player = await visitRealm(realm, { width: 1100, height: 620, settings: { renderScale: 0.5 } });
  if (delayMs > 0) await delayLine(player.page, delayMs);
  await returnAs(player.page, character, `${name}_account`);
  await chooseRealm(player.page);
  await enterWorld(player);
  return { character, player };
}

/** To a person or a thing, which the key then opens. */
async function visit(who: typeof seller, templateId: string, opened: string): Promise<void> {
  const { entities, player: unit } = seatOf(who);
  const { pos } = [...entities.values()].find((each) => each.templateId === templateId) ?? expect.unreachable();
  teleport(realm.live.world, unit, { x: pos.x + 1, z: pos.z - 2 });
  await who.player.wait(1);
  await who.player.page.keyboard.press('f');
  await who.player.page.waitForSelector(opened);
}

beforeAll(async () => {
  realm = await realmWithGame();
  seller = await join('Ansa', { copper: 5000, inventory: [HEIRLOOM, { itemId: 'iron_ore', count: 20 }] }, 150);
  buyer = await join('Bram', { copper: 50_000, inventory: [{ itemId: 'thorium_warblade', count: 1 }] });
});
afterAll(async () => {
  for (const each of [seller, buyer]) await each?.player.leave();
  await realm.stop();
});

it('trades the enchanted sword for coins, and no other', async () => {
  const [{ page }, { page: other }] = [seller.player, buyer.player];
  const { player: unit } = seatOf(buyer);
  teleport(realm.live.world, seatOf(seller).player, { x: unit.pos.x + 2, z: unit.pos.z });
  await seller.player.until((id) => window.__game.world.entities.has(id), unit.id);
  await page.evaluate((name) => window.__game.hud.openUnitMenu({ name, x: 400, y: 200 }), 'Bram');
  await page.click('#ctx-menu [data-act="trade"]');
  await other.click('#prompt-stack .btn-primary');

  await page.waitForSelector('#trade-window .trade-sides');
  await page.click('#bags [data-item="thorium_warblade"]');
  await other.waitForSelector('[data-side="theirs"] .trade-line:not(.free)');
  await other.fill('[data-coins="trade"] [data-coin="gold"]', '3');
  await page.waitForSelector('[data-side="theirs"] .trade-coins:has-text("3")');
  await page.click('#trade-window [data-accept]');
  await other.waitForSelector('[data-side="theirs"].accepted');
  await other.click('#trade-window [data-accept]');
  await other.waitForSelector('#trade-window', { state: 'hidden' });
  expect([seatOf(buyer).inventory[1], seatOf(buyer).copper, seatOf(seller).copper]).toEqual([HEIRLOOM, 20_000, 35_000]);
});

it('brings a parcel to one who was away, through a restart, and the market’s proceeds to its seller', async () => {
  const [{ page }, { page: other }] = [seller.player, buyer.player];
  await other.evaluate(() => window.__game.online?.logout());
  await expect.poll(() => realm.live.pidOf(buyer.character.characterId), { timeout: 30_000 }).toBeUndefined();

  await visit(seller, 'mailbox', '#mailbox-window .mail-tabs');
  await page.click('.mail-tab[data-tab="send"]');
  await page.fill('#mail-to', 'bram');
  await page.fill('#mail-subject', '<b>Ore</b>');
  await page.click('#bags [data-item="iron_ore"]');
  await page.fill('.mail-parcel-qty-input', '8');
  await page.click('.mail-send-btn');
  await page.waitForSelector('#chatlog:has-text("on its way")');
  await page.keyboard.press('Escape');
  await visit(seller, 'the_merchant', '#quest-dialog [data-action="market"]');
  await page.click('#quest-dialog [data-action="market"]');
  await page.click('.mkt-tab[data-tab="sell"]');
  await page.click('#bags [data-item="iron_ore"]');
  await page.fill('.mkt-qty', '12');
  await page.fill('[data-coins="mkt"] [data-coin="silver"]', '1');
  await page.fill('[data-coins="mkt"] [data-coin="copper"]', '0');
  await page.click('[data-list]');
  await page.waitForSelector('#chatlog:has-text("Listed")');
  // The letter's way is counted by the world's own clock.
  realm.live.world.ctx.time += 60;

  await realm.restart();
  // The page remembers the realm that he chose at first.
  await returnAs(other, buyer.character, 'Bram_account');
  await other.waitForSelector('#charselect-panel');
  await enterWorld(buyer.player);
  await other.waitForSelector('#mail-indicator:not([hidden])');
  await visit(buyer, 'mailbox', '.mail-row.unread');
  await other.click('.mail-row.unread:has-text("<b>Ore</b>")');
  await other.click('[data-take]');
  await other.waitForSelector('[data-delete]');
  await other.keyboard.press('Escape');
  await visit(buyer, 'the_merchant', '#quest-dialog [data-action="market"]');
  await other.click('#quest-dialog [data-action="market"]');
  await other.fill('.mkt-search', 'iron ore');
  await other.click('.mkt-row:has-text("Ansa") [data-buy]');
  await other.click('#confirm-dialog [data-ok]');
  await expect.poll(() => seatOf(buyer).inventory.find(({ itemId }) => itemId === 'iron_ore')?.count).toBe(20);

  await page.waitForSelector('#market-indicator:not([hidden])');
  await page.click('.mkt-tab[data-tab="collect"]');
  await page.click('[data-collect]');
  await expect.poll(() => seatOf(seller).copper).toBe(35_000 - 30 + 1140);
});
