import { expect, it, onTestFinished } from 'vitest';
import { refusals } from '../../../src/game/session/api/refusals';
import { testRealm } from '../testRealm';
import { Table } from '../wire/testClients';
import { BOUNDS, type BoundedKind } from './room';

/** Tables of which an account can fill no more than a few rows, or which are the staff's or the realm's own. */
const BOUNDED_BY_NUMBER = `accounts address_accounts admin_history blocked_addresses card_purchases character_looks characters
  collections detection_versions due_times filter_words guild_banks guild_events guild_looks guilds homes household_bytes households identities kept_at kept_bytes letters
  listings loose_files map_assets owned_skins population quotes realms recovery_codes reward_address_bans reward_bans
  reward_days reward_events reward_payouts reward_scores roles second_factors sorvium_ledger stand_in_checkouts
  stand_in_funds stand_in_references stand_in_transactions swag_claims ties tokens wallet_handoffs wallets`;

/** For one test, in bytes. */
function bound(kind: BoundedKind, one: number, all: number): void {
  const before = { ...BOUNDS[kind] };
  Object.assign(BOUNDS[kind], { one, all });
  onTestFinished(() => void Object.assign(BOUNDS[kind], before));
}

async function realmOfTwo() {
  const realm = await testRealm();
  onTestFinished(() => realm.stop());
  return { realm, store: realm.store, ann: realm.addCharacter('Ann'), bob: realm.addCharacter('Bob') };
}

it('knows a bound for every table', async () => {
  const { store } = await realmOfTwo();
  const sql = "SELECT name FROM sqlite_master WHERE type = 'table' AND name NOT LIKE 'sqlite_%' ORDER BY name";
  const tables = store.db.all<{ name: string }>(sql).map(({ name }) => name);
  expect(tables).toEqual([...BOUNDED_BY_NUMBER.split(/\s+/), ...Object.keys(BOUNDS)].sort());
  for (const kind of Object.keys(BOUNDS)) {
    const counted = "SELECT count(*) AS count FROM sqlite_master WHERE type = 'trigger' AND name = ?";
    expect(store.db.count(counted, `${kind}_gone`), kind).toBe(1);
  }
});

it('lets the oldest go: first of him who sends too much, then of all', async () => {
  const { store, ann, bob } = await realmOfTwo();
  const incident = { channel: 'say', term: '', action: '', muteSeconds: 0 } as const;
  const write = (accountId: number, message: string) =>
    store.chatFilter.note(accountId, { ...incident, message: message + '.'.repeat(872 - message.length) });
  const kept = ({ accountId }: { accountId: number }) =>
    store.chatFilter.incidentsOf(accountId, -1).map(({ message }) => message.replaceAll('.', ''));

  bound('chat_incidents', 3000, 5000);
  write(bob.accountId, 'b1');
  for (const message of ['a1', 'a2', 'a3', 'a4', 'a5']) write(ann.accountId, message);
  expect([kept(ann), kept(bob)]).toEqual([['a5', 'a4', 'a3'], ['b1']]);
  for (const message of ['b2', 'b3']) write(bob.accountId, message);
  expect([kept(ann), kept(bob)]).toEqual([
    ['a5', 'a4', 'a3'],
    ['b3', 'b2'],
  ]);
  expect([store.room.used('chat_incidents', bob.accountId), store.room.used('chat_incidents')]).toEqual([2000, 5000]);
});

it('refuses what would be too much of a player’s own, and gives back what he deletes', async () => {
  const { store, ann, bob } = await realmOfTwo();
  let file = 0;
  const create = ({ accountId }: { accountId: number }, bytes: number) =>
    store.maps.create(accountId, 'A map', { file: String(++file), byteSize: bytes - 128 });
  const names = ({ accountId }: { accountId: number }) => store.maps.ofAccount(accountId).length;

  bound('maps', 1000, 1500);
  const id = create(ann, 600);
  expect(() => create(ann, 500)).toThrow(refusals.noRoom);
  expect(() => store.maps.update({ id, accountId: ann.accountId }, '', { file: 'x', byteSize: 900 })).toThrow();
  create(bob, 900);
  expect(() => create(ann, 200)).toThrow(refusals.noRoom);
  store.maps.update({ id, accountId: ann.accountId }, '', { file: 'x', byteSize: 100 });
  create(ann, 200);
  expect([names(ann), names(bob), store.room.used('maps')]).toEqual([2, 1, 1328]);
  bound('maps', 10, 10);
  store.maps.update({ id, accountId: ann.accountId }, '', { file: 'y', byteSize: 100 });
  store.maps.delete(id);
  expect(store.room.used('maps', ann.accountId)).toBe(200);
});

it('has what can be made anew, and what the banned have left, make way for others’ own', async () => {
  const { realm, store, ann, bob } = await realmOfTwo();
  const cat = realm.addCharacter('Cat');
  const raise = ({ characterId }: typeof ann) =>
    store.db.run('UPDATE characters SET level = 2 WHERE id = ?', characterId);
  const ban = ({ accountId }: typeof ann) => store.standings.change(accountId, { bannedAt: realm.running.now() });
  let file = 0;
  const stored = () => ({ file: String(++file), byteSize: 1000 - 128 });

  bound('cards', 1000, 2000);
  const publish = (character: typeof ann, name: string) => {
    realm.advance(1000);
    store.cards.publish({ id: character.characterId, accountId: character.accountId, name }, stored(), 'en');
    return [ann, bob, cat].map(({ accountId }) => store.cards.ofAccount(accountId).length);
  };
  for (const character of [ann, bob]) raise(character);
  publish(ann, 'Ann');
  publish(bob, 'Bob');
  expect(() => publish(cat, 'Cat')).toThrow(refusals.noRoom);
  ban(bob);
  expect(publish(cat, 'Cat')).toEqual([1, 0, 1]);
  expect(publish(bob, 'Bob')).toEqual([1, 1, 0]);

  bound('maps', 1000, 1000);
  bound('map_asset_files', 1000, 1000);
  const build = ({ accountId }: typeof ann) => {
    store.maps.create(accountId, 'A map', stored());
    store.maps.holdAsset(accountId, 'A model', `sha of ${accountId}`, stored());
    return [ann, bob].map(
      (each) => [store.maps.ofAccount(each.accountId), store.maps.assetsOf(each.accountId)].flat().length,
    );
  };
  build(bob);
  realm.advance(29 * 24 * 3_600_000);
  expect(() => build(ann)).toThrow(refusals.noRoom);
  realm.advance(2 * 24 * 3_600_000);
  expect(build(ann)).toEqual([2, 0]);
});

it('leaves room for others, however many accounts a household has', async () => {
  const { realm, store } = await realmOfTwo();
  const residentOf = (address: string, n: number) => {
    const { accountId } = realm.addCharacter(`Home${'abcdefghijklm'[n]}`);
    store.accounts.noteSignIn(accountId, address);
    return accountId;
  };
  // Through a proxy that nobody has named.
  const household = [0, 1, 2].map((n) => residentOf('127.0.0.1', n));
  const stranger = residentOf('192.0.2.2', 3);
  const network = Array.from({ length: 9 }, (_, n) => residentOf(`2001:db8:7:${n}00::1`, 4 + n));
  let file = 0;
  const stored = () => ({ file: String(++file), byteSize: 1000 - 128 });
  const ways = {
    map: (accountId: number) => store.maps.create(accountId, 'A map', stored()),
    model: (accountId: number) => store.maps.holdAsset(accountId, 'A model', `sha ${file}`, stored()),
  };
  /** Who had room, of those who tried one after the other. */
  const keep = (way: keyof typeof ways, accounts: number[]) =>
    accounts.filter((accountId) => {
      try {
        return ways[way](accountId);
      } catch (error) {
        expect(error).toMatchObject({ message: refusals.noRoom });
        return false;
      }
    });

  bound('maps', 1000, 4000);
  bound('map_asset_files', 4000, 4000);
  for (const way of ['map', 'model'] as const)
    expect(keep(way, [...household, stranger]), way).toEqual([household[0], household[1], stranger]);
  // Who has some may still change them.
  const [{ id }] = store.maps.ofAccount(household[0]);
  store.maps.update({ id, accountId: household[0] }, 'Another name', stored());
  store.db.exec('DELETE FROM maps');
  bound('maps', 1000, 10_000);
  expect(keep('map', [...network, stranger])).toEqual([...network.slice(0, 8), stranger]);

  // Of what only tells of something, such a household loses its own.
  bound('chat_incidents', 4000, 6000);
  const incident = { channel: 'say', term: '', action: '', muteSeconds: 0, message: '.'.repeat(872) } as const;
  for (const accountId of [stranger, ...Array(9).fill(household).flat()]) store.chatFilter.note(accountId, incident);
  expect([store.room.used('chat_incidents', stranger), store.room.used('chat_incidents')]).toEqual([1000, 3000]);
});

it('counts for a household what its people keep, and forgets it with their home', async () => {
  const { realm, store, ann, bob } = await realmOfTwo();
  const counted = () => {
    const sql = "SELECT household, bytes FROM household_bytes WHERE kind = 'maps' ORDER BY household";
    return store.db.all<{ household: string; bytes: number }>(sql).map(({ household, bytes }) => [household, bytes]);
  };
  const save = (accountId: number, byteSize: number) =>
    store.maps.create(accountId, 'A map', { file: `${accountId} ${byteSize}`, byteSize: byteSize - 128 });
  for (const { accountId } of [ann, bob]) store.accounts.noteSignIn(accountId, '192.0.2.1');
  const id = save(ann.accountId, 1000);
  save(ann.accountId, 2000);
  save(bob.accountId, 4000);
  store.maps.delete(id);
  expect(counted()).toEqual([['192.0.2.1', 6000]]);
  realm.advance(1000);
  store.accounts.noteSignIn(bob.accountId, '2001:db8:7::1');
  save(bob.accountId, 8000);
  expect(counted()).toEqual([
    ['192.0.2.1', 2000],
    ['20010db8000700', 12_000],
  ]);
  realm.advance(91 * 24 * 3_600_000);
  store.observations.forgetOld();
  expect(counted()).toEqual([]);
});

it('leaves the last of a disk to those who play', async () => {
  const { realm, store, ann } = await realmOfTwo();
  const newcomer = realm.client();
  await newcomer.register('Early', 'a long password', '');
  store.room.freeBytes = () => 1000;

  await expect(realm.client().register('Late', 'a long password', '')).rejects.toThrow(refusals.noRoom);
  await expect(newcomer.createCharacter('Early', 'mage')).rejects.toThrow(refusals.noRoom);
  await expect(newcomer.submitBugReport({ description: 'Full', screenshot: null, meta: {} })).rejects.toThrow(
    refusals.noRoom,
  );
  await realm.client().login('Early', 'a long password');
  const table = new Table(realm);
  await table.dial(ann);
  await table.step();
  await realm.pause();
  await realm.start();
  expect(table.savedOf(ann)).not.toBeNull();
});

it('keeps the latest letters of an account and of a household, and every other’s', async () => {
  const { realm, store, ann, bob } = await realmOfTwo();
  const write = (id: number, email: string) => realm.running.mail.send('dataExported', { id, username: '', email });
  const kept = () => realm.mail().map((text) => text.split('\n')[0]);
  write(bob.accountId, 'bob@example.org');
  for (let letter = 0; letter < 25; letter++) write(ann.accountId, `ann${letter}@example.org`);
  expect([kept().length, ...kept().slice(0, 2)]).toEqual([21, 'To: bob@example.org', 'To: ann5@example.org']);
  const household = Array.from({ length: 11 }, (_, n) => realm.addCharacter(`Mate${'abcdefghijk'[n]}`).accountId);
  for (const accountId of household) store.accounts.noteSignIn(accountId, '192.0.2.1');
  for (let letter = 0; letter < 20; letter++) for (const accountId of household) write(accountId, 'mate@example.org');
  expect([kept().length, kept()[0]]).toEqual([221, 'To: bob@example.org']);
});
