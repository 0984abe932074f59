import { expect, test, vi } from 'vitest';
import type { SnapFrame } from '../../../../src/game/session/protocol';
import { dealDamage } from '../../../../src/game/sim/combat/damage';
import { groupMessages } from '../../../../src/game/sim/groups/messages';
import { countItem } from '../../../../src/game/sim/items/bags';
import { addMob, teleport } from '../../../../src/game/sim/world/testWorld';
import { layTable, type Player, type Table } from '../testClients';

async function partyBesideStranger() {
  const table = await layTable();
  const [ann, bob, eve] = [await table.join('Ann'), await table.join('Bob', 'priest'), await table.join('Eve')];
  ann.session.partyInvite(bob.session.playerId);
  await table.step();
  expect(bob.session.partyInvitation?.fromName).toBe('Ann');
  bob.session.partyAccept();
  await table.step();
  return { table, ann, bob, eve };
}

function wolfBeside(table: Table, player: Player) {
  const { x, z } = table.unitOf(player).pos;
  return addMob(table.world, 'forest_wolf', { x, z: z + 2 }, 1, { aggroRadius: 0 });
}

function killWithBlade(table: Table, player: Player, wolf = wolfBeside(table, player)) {
  dealDamage(table.world.ctx, table.unitOf(player), wolf, 1e6, { school: 'fire' });
  wolf.loot = { copper: 0, items: [{ itemId: 'redbrook_blade', count: 1 }] };
  table.world.lootCorpse(wolf.id, table.unitOf(player).id);
}

const partyNewsOf = ({ socket }: Player, from = 0) =>
  (socket.frames.slice(from) as SnapFrame[]).flatMap(({ self }) => (self?.party === undefined ? [] : [self.party]));

test('a far member’s row follows him, by its changes alone and five times a second', async () => {
  const { table, ann, bob } = await partyBesideStranger();
  const far = table.unitOf(bob);
  teleport(table.world, far, { x: 0, z: 300 });
  await table.step(20);
  const from = ann.socket.frames.length;
  await table.step(20);
  expect([ann.session.entities.has(far.id), partyNewsOf(ann, from)]).toEqual([false, []]);

  for (let tick = 0; tick < 20; tick++) {
    Object.assign(far, { hp: far.hp - 1, combatTimer: 0 });
    await table.step();
  }
  const news = partyNewsOf(ann, from);
  expect([news.length, news[4]]).toEqual([5, { rows: [{ pid: far.id, hp: expect.any(Number) }] }]);
  await table.step(4);
  expect(ann.session.partyInfo).toEqual(table.world.seat(ann.session.playerId).partyInfo);
  bob.session.partyLeave();
  await table.step();
  expect([ann.session.partyInfo, bob.session.partyInfo]).toEqual([null, null]);
});

test('a stranger beside them sees their gear, and hears none of their news', async () => {
  const { table, ann, bob, eve } = await partyBesideStranger();
  const wolf = wolfBeside(table, ann);
  const from = eve.socket.heard.length;
  Object.assign(table.unitOf(ann), { equippedInstances: { mainhand: { signer: 'Smith' } } });
  ann.session.setMarker(wolf.id, 7);
  ann.session.chat('/p secret');
  ann.session.chat('/roll');
  ann.session.chat('/ready');
  await table.step(10);
  expect([bob, eve].map(({ session }) => session.markerFor(wolf.id))).toEqual([7, null]);
  expect(eve.session.entities.get(ann.session.playerId)?.equippedInstances).toEqual({ mainhand: { signer: 'Smith' } });
  bob.session.answerReadyCheck(true);
  killWithBlade(table, ann, wolf);
  await table.step();
  for (const { session } of [ann, bob, eve]) session.submitLootRoll(1, 'need');
  await table.step(10);
  const news = /secret|rolls \d|ready ?check|lootRoll|wins|"party"|markers/i;
  expect(bob.socket.heard.join()).toMatch(/secret.*rolls \d.*Ready check.*wins/);
  expect(eve.socket.heard.slice(from).join()).not.toMatch(news);
});

test('who loses his connection keeps his place and his open roll, and not the one he has answered', async () => {
  const { table, ann, bob } = await partyBesideStranger();
  for (const _ of [1, 2]) killWithBlade(table, ann);
  bob.session.submitLootRoll(1, 'greed');
  await table.step();
  bob.socket.terminate();
  await table.step(5);
  expect(ann.session.partyInfo?.members.map(({ connected }) => connected)).toEqual([1, 0]);

  vi.advanceTimersByTime(3000);
  await table.step(6);
  expect(bob.reports.at(-1)).toBe('back');
  expect(bob.session.partyInfo).toEqual(ann.session.partyInfo);
  expect(bob.session.partyInfo?.members[1].connected).toBe(1);
  expect(bob.session.activeLootRolls().map(({ rollId }) => rollId)).toEqual([2]);
});

test('who is away for more than a minute has left his party, and reads so when he is back', async () => {
  const { table, ann, bob } = await partyBesideStranger();
  bob.socket.terminate();
  await table.step();
  table.realm.advance(60_000);
  await table.step();
  expect(ann.session.partyInfo).toBeNull();
  vi.advanceTimersByTime(3000);
  await table.step(6);
  const told = bob.events.filter((event) => event.type === 'log' && event.text === 'Bob has left the party.');
  expect([bob.reports.at(-1), told.length]).toEqual(['back', 1]);
});

test('a party ends with its realm, and who was in it reads so once when he is back', async () => {
  const { table, ann, bob, eve } = await partyBesideStranger();
  const ended = ({ events }: Player) =>
    events.filter((event) => event.type === 'log' && event.text === groupMessages.disbanded).length;
  await table.step(20);
  // What a killed realm leaves behind.
  expect(table.realm.store.characters.grouped('Eastbrook')).toEqual([ann.characterId, bob.characterId]);
  for (const turn of [1, 2]) {
    await table.realm.restart();
    vi.advanceTimersByTime(3000);
    await table.step(6);
    expect([ann, bob, eve].map(({ reports }) => reports.at(-1))).toEqual(['back', 'back', 'back']);
    expect([ann, bob, eve].map(ended), `after restart ${turn}`).toEqual([1, 1, 0]);
    expect([ann, bob].map(({ session }) => session.partyInfo)).toEqual([null, null]);
  }
});

test('what is being rolled for when the realm stops is given first to whoever would want it most', async () => {
  const { table, ann, bob } = await partyBesideStranger();
  for (const _ of [1, 2, 3]) killWithBlade(table, ann);
  await table.step();
  bob.session.submitLootRoll(1, 'greed');
  ann.session.submitLootRoll(2, 'pass');
  await table.step();
  await table.realm.restart();
  vi.advanceTimersByTime(3000);
  await table.step(6);
  const wins = bob.events.filter((event) => event.type === 'loot' && event.text.includes('Bob wins'));
  expect(wins).toHaveLength(2);
  const held = [ann, bob].map((player) => countItem(table.world.ctx, table.unitOf(player).id, 'redbrook_blade'));
  // Ann has put hers on at once.
  expect([held, ann.session.equipment.mainhand]).toEqual([[0, 2], 'redbrook_blade']);
});
