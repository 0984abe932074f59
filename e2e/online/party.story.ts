// Two browsers on a realm, from the invitation to a report. Setting the scene is done on the realm; all else by hand.
import { afterAll, beforeAll, expect, test } from 'vitest';
import { dealDamage } from '../../src/game/sim/combat/damage';
import { countItem } from '../../src/game/sim/items/bags';
import type { GameWorld } from '../../src/game/sim/world/gameWorld';
import { addMob, teleport } from '../../src/game/sim/world/testWorld';
import type { TestRealm } from '../../tools/realm/testRealm';
import { savedFieldsOf } from '../givenCharacter';
import type { ScriptedPlayer } from '../player';
import { chooseRealm, enterWorld, realmWithGame, returnAs, visitRealm } from './screens';

const FIELD = { x: -14, z: 52 };
const BLADE = 'redbrook_blade';

interface Friend {
  player: ScriptedPlayer;
  page: ScriptedPlayer['page'];
  /** On the realm. */
  seat: GameWorld;
  accountId: number;
}
let realm: TestRealm;
let anya: Friend;
let bram: Friend;

const frameOf = ({ seat }: Friend, state = '') => `.party-frame[data-pid="${seat.playerId}"]${state}`;

async function choose({ page }: Friend, selector: string, act: string): Promise<void> {
  await page.click(selector, { button: 'right' });
  await page.click(`#ctx-menu [data-act="${act}"]`);
}

async function enter(name: string, cls: 'priest' | 'warrior', aside: number): Promise<Friend> {
  const given = { cls, level: 2, at: { x: FIELD.x + aside, z: FIELD.z }, facing: 0, quests: { q_wolves: [0] } };
  const character = realm.addCharacter(name, cls, savedFieldsOf(given));
  const player = await visitRealm(realm, { width: 1280, height: 720 });
  await returnAs(player.page, character, `${name}_account`);
  await chooseRealm(player.page);
  await enterWorld(player);
  const seat = realm.live.world.seat(realm.live.pidOf(character.characterId) ?? -1);
  return { player, page: player.page, seat, accountId: character.accountId };
}

/** Anya marks a wolf, Bram sees it, brings it down and loots its blade. */
async function hunt(): Promise<void> {
  const { world } = realm.live;
  const wolf = addMob(world, 'forest_wolf', { x: FIELD.x + 2, z: FIELD.z + 3 }, 2, { aggroRadius: 0 });
  wolf.moveSpeed = 0;
  await anya.player.until((id) => window.__game.world.entities.has(id), wolf.id);
  await anya.player.target(wolf.id);
  await choose(anya, '#target-frame .hp', 'm7');
  await bram.player.until((id) => window.__game.world.markerFor(id) === 7, wolf.id);
  dealDamage(world.ctx, bram.seat.player, wolf, 1e6, { school: 'fire' });
  wolf.loot = { copper: 10, items: [{ itemId: BLADE, count: 1 }] };
  await bram.player.until((id) => window.__game.world.entities.get(id)?.lootable, wolf.id);
  // On a busy machine the realm may still have him a step too far off.
  while (wolf.loot) await bram.player.loot(wolf.id);
}

beforeAll(async () => {
  realm = await realmWithGame();
  for (const { id, kind } of [...realm.live.world.entities.values()])
    if (kind === 'mob') realm.live.world.ctx.dropEntity(id);
  anya = await enter('Anya', 'priest', 0);
  bram = await enter('Bram', 'warrior', 3);
});
afterAll(async () => {
  for (const friend of [anya, bram]) await friend?.player.leave();
  await realm.stop();
});

test('she invites him from his menu, and each sees the other’s frame, also from far off', async () => {
  await anya.player.until((id) => window.__game.renderer.views.get(id)?.visual, bram.seat.playerId, 30);
  await anya.player.click(bram.seat.playerId, 'right');
  await anya.page.click('#ctx-menu [data-act="invite"]');
  await bram.page.click('#prompt-stack .btn-primary');
  await bram.page.waitForSelector(frameOf(anya, '.leads'));

  teleport(realm.live.world, bram.seat.player, { x: 0, z: 560 });
  await anya.page.waitForSelector(frameOf(bram, '.oor'));
  await anya.player.until((id) => !window.__game.world.entities.has(id), bram.seat.playerId);
  await anya.page.click(frameOf(bram));
  await anya.page.waitForSelector('#error-line:has-text("Bram is out of sight.")');
  teleport(realm.live.world, bram.seat.player, { x: FIELD.x + 3, z: FIELD.z });
  await anya.page.waitForSelector(frameOf(bram, ':not(.oor)'));
});

test('she heals him through his frame, and the heal shows before it lands', async () => {
  await anya.player.until((id) => window.__game.world.entities.has(id), bram.seat.playerId);
  anya.seat.targetEntity(null);
  Object.assign(bram.seat.player, { hp: 10, combatTimer: 0 });
  await anya.page.hover(frameOf(bram));
  await anya.player.cast('lesser_heal');
  await anya.page.waitForSelector(`${frameOf(bram)} .pfm-incoming:not([style*="scaleX(0)"])`, { state: 'attached' });
  expect(anya.seat.player).toMatchObject({ castTargetId: bram.seat.playerId, targetId: null });
  await anya.page.waitForSelector(frameOf(bram, ':not(.wounded)'));
});

test('they share a marked wolf and roll for its blade, and then she hands one out', async () => {
  const blades = () => [anya, bram].map(({ seat }) => countItem(realm.live.world.ctx, seat.playerId, BLADE));
  for (const record of realm.live.world.ctx.players.values()) record.autoEquip = false;
  await hunt();
  await anya.page.click('.loot-roll .greed.btn');
  await bram.page.waitForSelector('.loot-roll-vote-chip.greed');
  await bram.page.keyboard.press('F6');
  await bram.page.keyboard.press('Enter');
  await anya.page.waitForSelector('#chatlog >> text=/Bram wins/');
  for (const { seat } of [anya, bram]) {
    expect([seat.copper, seat.xp > 0, seat.questLog.get('q_wolves')?.counts]).toEqual([5, true, [1]]);
  }
  expect(blades()).toEqual([0, 1]);

  await anya.page.evaluate(() => window.__game.hud.withWindow('lootSettings', (window) => window.open()));
  await anya.page.selectOption('#ls-method', '0');
  await hunt();
  await anya.page.waitForSelector('.loot-roll.master');
  expect(await bram.page.$('.loot-roll')).toBeNull();
  await anya.page.check(`.ml-pick[value="${anya.seat.playerId}"]`);
  await anya.page.click('.ml-roll');
  await bram.page.waitForSelector('#chatlog >> text=/Anya assigned/');
  expect(blades()).toEqual([1, 1]);
});

test('she inspects him, and reports him', async () => {
  const { page } = anya;
  await choose(anya, frameOf(bram), 'info');
  await page.waitForSelector('#inspect-window [data-slot="mainhand"]');
  await page.waitForSelector('#inspect-model-preview canvas');
  await page.keyboard.press('Escape');

  await choose(anya, frameOf(bram), 'report');
  await page.fill('#report-details', '<b>He took the blade.</b>');
  await page.click('#report-submit');
  await page.waitForSelector('#chatlog >> text=/Your report of Bram/');
  expect(realm.store.playerReports.exportOf(anya.accountId)).toMatchObject([{ target: 'Bram', reason: 'harassment' }]);
  expect([...anya.player.faults, ...bram.player.faults]).toEqual([]);

  await choose(anya, frameOf(bram), 'report');
  await page.click('#report-submit');
  await page.waitForSelector('#report-error:has-text("already reported")');
});
