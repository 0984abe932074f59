import { expect, test } from 'vitest';
import { DAY_MS } from '../../../src/game/content/community/guilds';
import { isoDay } from '../../../src/game/content/community/realmDays';
import { markVisited } from '../../../src/game/sim/quests/deeds';
import type { GameWorld } from '../../../src/game/sim/world/gameWorld';
import { setPlayerLevel } from '../../../src/game/sim/world/population/players';
import { layTable, type Player, type Table } from '../wire/testClients';

/** Two seconds: status is looked at once a second, and sent twice. */
const NEWS_TICKS = 40;
const TOMORROW = '2030-01-02';

/** What he has read since the last asking. */
const read = ({ events }: Player): string[] =>
  events.splice(0).flatMap((event) => (event.type === 'log' || event.type === 'error' ? [event.text] : []));
const ranks = ({ session }: Player) =>
  Object.fromEntries(session.socialInfo?.guild?.members.map(({ name, rank }) => [name, rank]) ?? []);

async function act(table: Table, { session }: Player, deed: (world: GameWorld) => unknown): Promise<void> {
  // No faster than a hand, or the realm would tell him to wait.
  table.realm.advance(500);
  deed(session);
  await table.step();
}

async function leave(table: Table, { session }: Player): Promise<void> {
  session.logout();
  await table.step(2);
}

async function enlist(table: Table, inviter: Player, guest: Player): Promise<void> {
  await act(table, inviter, (world) => world.guildInvite(guest.session.player.name));
  await act(table, guest, (world) => world.guildAccept());
}

test('a request waits for who is offline; friends see each other come, move, fight and go', async () => {
  const table = await layTable();
  const ann = await table.join('Ann');
  const sleeper = table.realm.addCharacter('Bo');
  await act(table, ann, (world) => world.friendAdd('bO'));
  let bo = table.open(sleeper);
  await table.step();
  expect(bo.session.socialInfo?.friendRequests).toEqual([{ name: 'Ann', cls: 'warrior', level: 1 }]);
  expect(read(bo)).toContain('Friend requests waiting in your Social window: Ann');
  await act(table, bo, (world) => world.friendAdd('Ann'));
  expect(bo.session.socialInfo).toMatchObject({ friendRequests: [], friends: [{ name: 'Ann', online: true }] });

  const seen = () => ann.session.socialInfo?.friends[0];
  const unit = table.unitOf(bo);
  unit.pos.z = 300;
  table.world.ctx.rebucket(unit);
  await act(table, bo, (world) => world.chat('/afk'));
  await table.step(NEWS_TICKS);
  expect(seen()).toMatchObject({ status: 'afk', zone: 'Mirefen Marsh' });
  const quiet = ann.session.socialInfo;
  read(ann);

  // A page that takes him up again is no news, and is itself told everything.
  bo = table.open(sleeper);
  await table.step(NEWS_TICKS);
  expect(read(ann)).toEqual([]);
  expect(ann.session.socialInfo).toBe(quiet);
  expect(bo.session.socialInfo?.friends).toHaveLength(1);

  Object.assign(unit, { inCombat: true, combatTimer: 0 });
  await table.step(NEWS_TICKS);
  expect(seen()?.status).toBe('combat');
  unit.inCombat = false;
  await leave(table, bo);
  await table.step(NEWS_TICKS);
  expect(seen()).toMatchObject({ online: false, zone: '' });
  table.open(sleeper);
  await table.step(NEWS_TICKS);
  expect(seen()?.online).toBe(true);
  expect(read(ann)).toEqual(['Bo has gone offline.', 'Bo has come online.']);
});

test('friends and guild hear of a deed that gives a title, unless the account keeps it to itself', async () => {
  const table = await layTable();
  const [ann, bo, cy] = [await table.join('Ann'), await table.join('Bo'), await table.join('Cy')];
  for (const { session } of [ann, cy]) await act(table, bo, (world) => world.friendAdd(session.player.name));
  await act(table, ann, (world) => world.friendAdd('Bo'));
  await act(table, cy, (world) => world.friendAdd('Bo'));
  const owner = Object.assign(table.realm.client(), { token: cy.token });
  expect(await owner.setDeedBroadcasts(false)).toBe(false);
  expect(await owner.deedBroadcasts()).toBe(false);
  for (const player of [ann, bo, cy]) read(player);

  for (const { session } of [ann, cy]) setPlayerLevel(table.world.ctx, session.playerId, 20);
  await table.step(5);
  expect(read(bo)).toEqual(['Ann has earned the deed As Far As It Goes.']);
  expect(read(cy).join()).not.toContain('Ann has earned');

  // Her own sheet, the pages that she has pinned and whoever stands by see how full her reliquary is.
  markVisited(table.world.ctx, ann.session.playerId, 'slain:old_greyjaw');
  const { curatorRank, relicsOwned, relicsTotal } = table.unitOf(ann);
  expect(relicsTotal).toBeGreaterThan(0);
  await table.step(NEWS_TICKS);
  expect(ann.session.reliquaryPageCompletion('rare_kills')?.owned).toBe(1);
  expect(ann.session.reliquaryCatalogCompletion()).toEqual({ owned: relicsOwned, total: relicsTotal });
  for (const { session } of [ann, bo])
    expect(session.entities.get(ann.session.playerId)).toMatchObject({ curatorRank, relicsOwned, relicsTotal });
});

test('a guild is founded, filled, handed on, and outlasts a restart', async () => {
  const table = await layTable();
  const [ann, bo, cy] = [await table.join('Ann'), await table.join('Bo'), await table.join('Cy')];
  for (const name of ['Ab', 'Two  Spaces', '<b>Bold</b>', 'Night Watch\u3164']) ann.session.guildCreate(name);
  ann.session.guildCreate('Night Watch');
  await table.settle();
  await act(table, cy, (world) => world.guildCreate('NIGHT watch'));
  expect([ann, cy].map(({ session }) => session.socialInfo?.guild?.name)).toEqual(['Night Watch', undefined]);

  await enlist(table, ann, bo);
  ann.session.guildSetMotd('Raid at eight');
  ann.session.guildEventCreate(TOMORROW, 20, 'Crypt', 'Bring water');
  await act(table, ann, (world) => world.guildLeave());
  expect(read(ann).at(-1)).toMatch(/^Hand the guild/);
  await act(table, ann, (world) => world.guildTransfer('Bo'));
  await table.step(10);
  expect(cy.session.entities.get(bo.session.playerId)?.guild).toBe('Night Watch');
  expect([ann, bo].map(({ session }) => session.socialInfo?.guild?.rank)).toEqual(['officer', 'leader']);

  for (const { session } of [ann, bo, cy]) session.close();
  await table.realm.restart();
  const back = table.open(ann);
  await table.step();
  expect(ranks(back)).toEqual({ Ann: 'officer', Bo: 'leader' });
  expect(back.session.socialInfo?.guild).toMatchObject({
    motd: 'Raid at eight',
    motdSetBy: 'Ann',
    events: [{ day: TOMORROW, hour: 20, title: 'Crypt', note: 'Bring water', createdBy: 'Ann' }],
  });
  expect((await back.session.leaderboard()).leaders.find(({ name }) => name === 'Bo')?.guild).toBe('Night Watch');

  const owner = Object.assign(table.realm.client(), { token: bo.token });
  await expect(owner.deleteCharacter(bo.characterId, 'Bo')).rejects.toThrow('hand your guild');
  await act(table, back, (world) => world.guildLeave());
  // What is in the bank would go with the guild.
  const { id = 0 } = table.realm.store.guilds.of(bo.characterId) ?? {};
  const { inventory } = table.realm.live.community.guildBank(id);
  inventory.push({ itemId: 'wolf_fang', count: 5 });
  await expect(owner.deleteCharacter(bo.characterId, 'Bo')).rejects.toThrow('leads a guild');
  inventory.pop();
  await owner.deleteCharacter(bo.characterId, 'Bo');
  expect((await back.session.guildLeaderboard()).total).toBe(0);
});

test('a guild is not handed to one whose account is closed', async () => {
  const table = await layTable();
  const ann = await table.join('Ann');
  await act(table, ann, (world) => world.guildCreate('Night Watch'));
  const { accounts, guilds } = table.realm.store;
  const gone = table.realm.addCharacter('Gone');
  guilds.join(guilds.of(ann.characterId)?.id ?? 0, gone.characterId);
  accounts.deactivate(gone.accountId);
  await act(table, ann, (world) => world.guildTransfer('Gone'));
  expect(read(ann).at(-1)).toBe('Gone is not online.');
  expect(ranks(ann)).toEqual({ Ann: 'leader' });
});

test('a guild whose leader was banned a month ago falls to its eldest officer, or else member; until then he may come back', async () => {
  const table = await layTable();
  const { guilds, standings } = table.realm.store;
  const [ann, cy, bo] = [await table.join('Ann'), await table.join('Cy'), await table.join('Bo')];
  await act(table, ann, (world) => world.guildCreate('Night Watch'));
  for (const mate of [cy, bo]) await enlist(table, ann, mate);
  await act(table, ann, (world) => world.guildPromote('Bo'));
  for (const player of [ann, bo, cy]) await leave(table, player);
  const ranksAfterBan = async (banned: Player, days: number) => {
    standings.change(banned.accountId, { bannedAt: table.realm.running.now() - days * DAY_MS });
    const page = table.open(cy);
    await table.step();
    await leave(table, page);
    return ranks(page);
  };

  expect(await ranksAfterBan(ann, 29)).toEqual({ Ann: 'leader', Bo: 'officer', Cy: 'member' });
  expect(await ranksAfterBan(ann, 31)).toEqual({ Ann: 'officer', Bo: 'leader', Cy: 'member' });
  expect(await ranksAfterBan(bo, 31)).toEqual({ Ann: 'officer', Bo: 'officer', Cy: 'leader' });
  const heir = table.open(cy);
  await table.step();
  await act(table, heir, (world) => world.guildDisband());
  expect(guilds.of(cy.characterId)).toBeUndefined();
});

test('the orders of a deleted character leave the board, also one that somebody has taken on', async () => {
  const table = await layTable();
  const [ann, bo] = [await table.join('Ann'), await table.join('Bo')];
  for (let count = 0; count < 2; count++)
    await act(table, ann, (world) => world.openCommissionOrder('recipe_ironedge_longsword', 'open'));
  await act(table, bo, (world) => world.acceptCommissionOrder(1));
  expect(bo.session.commissionOrders).toHaveLength(2);
  await leave(table, ann);
  await Object.assign(table.realm.client(), { token: ann.token }).deleteCharacter(ann.characterId, 'Ann');
  await table.step(NEWS_TICKS);
  expect(bo.session.commissionOrders).toEqual([]);
});

const DEEDS: [what: string, deed: (world: GameWorld, eventId: number) => unknown, allowed: string][] = [
  ['found', (world) => world.guildCreate('Another'), 'Stranger'],
  ['invite', (world) => world.guildInvite('Guest'), 'Leader Officer'],
  ['write the billboard', (world) => world.guildSetMotd('Mine'), 'Leader Officer'],
  ['book', (world) => world.guildEventCreate(TOMORROW, null, 'Mine', ''), 'Leader Officer'],
  ['cancel', (world, eventId) => world.guildEventRemove(eventId), 'Leader Officer'],
  ['kick a member', (world) => world.guildKick('Private'), 'Leader Officer'],
  ['kick an officer', (world) => world.guildKick('Captain'), 'Leader'],
  ['kick the leader', (world) => world.guildKick('Leader'), ''],
  ['kick a stranger', (world) => world.guildKick('Guest'), ''],
  ['promote a member', (world) => world.guildPromote('Private'), 'Leader'],
  ['promote an officer', (world) => world.guildPromote('Captain'), ''],
  ['demote an officer', (world) => world.guildDemote('Captain'), 'Leader'],
  ['demote the leader', (world) => world.guildDemote('Leader'), ''],
  ['hand over', (world) => world.guildTransfer('Private'), 'Leader'],
  ['hand to a stranger', (world) => world.guildTransfer('Guest'), ''],
  ['leave', (world) => world.guildLeave(), 'Officer Member'],
  ['disband', (world) => world.guildDisband(), 'Leader'],
  ['accept unasked', (world) => world.guildAccept(), ''],
];

test('every guild and calendar command, sent past the window by every rank', async () => {
  const table = await layTable();
  const { realm } = table;
  const { db, guilds, people } = realm.store;
  const actors = new Map<string, Player>();
  for (const name of ['Leader', 'Officer', 'Member', 'Stranger']) actors.set(name, await table.join(name));
  const guest = await table.join('Guest');
  for (const name of ['Captain', 'Private']) realm.addCharacter(name);
  const idOf = (name: string) => people.named('Eastbrook', name)?.id ?? 0;
  const state = () =>
    JSON.stringify([
      ...['guilds', 'guild_events'].map((name) => db.all(`SELECT * FROM ${name}`)),
      db.all('SELECT guild_id, guild_rank FROM characters'),
      guest.events.filter(({ type }) => type === 'guildInvite'),
    ]);
  function raiseGuild(): number {
    db.run('DELETE FROM guilds');
    const id = guilds.found('The Watch', idOf('Leader')) ?? 0;
    for (const name of ['Officer', 'Captain']) guilds.join(id, idOf(name), 'officer');
    for (const name of ['Member', 'Private']) guilds.join(id, idOf(name));
    guilds.book(id, { day: TOMORROW, hour: 1, title: 'Old' }, idOf('Leader'));
    for (const { accountId, characterId, session } of actors.values()) {
      const { meta: record, e: unit } = table.world.ctx.resolve(session.playerId) ?? expect.unreachable();
      realm.live.community.welcome({ ctx: table.world.ctx, pid: unit.id, record, unit }, accountId, characterId);
    }
    return guilds.events(id)[0].id;
  }

  for (const [what, deed, allowed] of DEEDS) {
    const succeeded: string[] = [];
    for (const [name, actor] of actors) {
      const eventId = raiseGuild();
      await act(table, guest, (world) => world.guildDecline());
      const before = state();
      actor.events.length = 0;
      await act(table, actor, (world) => deed(world, eventId));
      const refusals = actor.events.filter(({ type }) => type === 'error' || type === 'calendarResult');
      if (state() !== before) succeeded.push(name);
      else expect.soft(refusals, `${name} is told why he can't ${what}`).toHaveLength(1);
    }
    expect.soft(succeeded.join(' '), what).toBe(allowed);
  }
});

test('an invitation is for one guild, lapses, and is checked again', async () => {
  const table = await layTable();
  const [ann, bo, cy, di] = [
    await table.join('Ann'),
    await table.join('Bo'),
    await table.join('Cy'),
    await table.join('Di'),
  ];
  ann.session.guildCreate('First');
  await act(table, bo, (world) => world.guildCreate('Second'));
  for (const inviter of [ann, bo]) await act(table, inviter, (world) => world.guildInvite('Cy'));
  await act(table, cy, (world) => [world.guildAccept(), world.guildAccept()]);
  expect([ann, bo].map(ranks)).toEqual([{ Ann: 'leader', Cy: 'member' }, { Bo: 'leader' }]);

  await act(table, ann, (world) => world.guildInvite('Di'));
  for (let wait = 0; wait < 3; wait++) {
    table.realm.advance(10_000);
    await table.step();
  }
  await act(table, di, (world) => world.guildAccept());
  await act(table, bo, (world) => [world.guildInvite('Di'), world.guildLeave()]);
  await act(table, di, (world) => world.guildAccept());
  expect(read(di)).toEqual(['You have no guild invitation.', 'That invitation no longer holds.']);

  read(cy);
  await act(table, ann, (world) => [world.chat('/o for officers'), world.chat('/g for all')]);
  await act(table, cy, (world) => world.chat('/officer me too'));
  expect(read(cy)).toEqual(['[Guild] Ann: for all', 'Only officers may use that channel.']);
  expect(read(di)).toEqual([]);
});

test('the calendar takes real days of the coming year, fifty of them, and forgets the old ones', async () => {
  const table = await layTable();
  const ann = await table.join('Ann');
  await act(table, ann, (world) => world.guildCreate('Watch'));
  const book = async (day: string, hour: number | null = null, title = 'Crypt') => {
    await act(table, ann, (world) => world.guildEventCreate(day, hour, title, ''));
    return ann.events.findLast((event) => event.type === 'calendarResult')?.code;
  };
  for (const day of ['2029-12-31', '2031-01-02', '2030-02-30', '2030-2-3', 'soon'])
    expect(await book(day), day).toBe('badInput');
  for (const hour of [24, -1, 1.5]) expect(await book(TOMORROW, hour)).toBe('badInput');
  for (const title of [' ', 'x'.repeat(49)]) expect(await book(TOMORROW, 0, title)).toBe('badInput');

  const { guilds } = table.realm.store;
  const guildId = guilds.of(ann.characterId)?.id ?? 0;
  for (const daysAgo of [60, 61])
    guilds.book(guildId, { day: isoDay(Date.UTC(2030, 0, 1 - daysAgo)), hour: 0, title: 'Past' }, ann.characterId);
  for (let count = 0; count < 50; count++) expect(await book(count ? '2031-01-01' : '2030-01-01')).toBe('created');
  expect(await book(TOMORROW)).toBe('calendarFull');
  expect(ann.session.socialInfo?.guild?.events).toHaveLength(50);
  expect(guilds.events(guildId)).toHaveLength(51);
});

test('of an ignored player only whispers arrive; of a blocked one nothing, and he cannot tell', async () => {
  const table = await layTable();
  const [ann, pest] = [await table.join('Ann'), await table.join('Pest')];
  await act(table, pest, (world) => [world.guildCreate('Pests'), world.friendAdd('Ann')]);
  await act(table, ann, (world) => [world.friendAccept('Pest'), world.chat('/ignore pest')]);
  const pester = async () => {
    ann.socket.heard.length = ann.events.length = pest.events.length = 0;
    for (const line of ['aloud', '/y aloud', '/general aloud', '/w Ann hushed']) pest.session.chat(line);
    await act(table, pest, (world) => [world.guildInvite('Ann'), world.partyInvite(ann.session.playerId)]);
    const arrived = ann.events.map(({ type }) => type);
    const answers = read(pest);
    await act(table, ann, (world) => [world.guildDecline(), world.partyDecline()]);
    return { arrived, answers, onTheWire: ann.socket.heard.join() };
  };

  const ignored = await pester();
  expect(ignored.onTheWire).not.toContain('aloud');
  expect(ignored.onTheWire).toContain('hushed');
  expect(ignored.arrived).toEqual(expect.arrayContaining(['guildInvite', 'partyInvite']));

  await act(table, ann, (world) => [world.chat('/unignore Pest'), world.chat('/block Pest')]);
  expect(pest.session.socialInfo?.friends).toEqual([]);
  expect(ann.session.socialInfo).toMatchObject({ friends: [], ignored: [], blocked: [{ name: 'Pest' }] });
  const blocked = await pester();
  expect(blocked.arrived).toEqual([]);
  expect(blocked.answers).toEqual(ignored.answers);

  read(ann);
  await act(table, pest, (world) => [world.friendAdd('Ann'), world.chat('/roll')]);
  expect(ann.events).toEqual([]);
  await table.join('Annika', 'mage');
  read(pest);
  await act(table, pest, (world) => world.chat('/who ann'));
  expect(read(pest)).toEqual(['Annika, level 1 Mage, Eastbrook Vale', 'Players found: 1.']);
});

test('a blocked player cannot reach him by the finder, a commission or the billboard either', async () => {
  const table = await layTable();
  const [ann, pest] = [await table.join('Ann'), await table.join('Pest')];
  const seats = [ann, pest].map(({ session }) => table.world.seat(session.playerId));
  for (const { playerId } of seats) {
    table.world.setPlayerLevel(8, playerId);
    table.world.applyTalents({ spec: 'arms', rows: {} }, playerId);
    table.world.dungeonFinderSetRoles(['dps'], playerId);
  }
  await act(table, pest, (world) => world.guildCreate('Pests'));
  await enlist(table, pest, ann);
  await act(table, ann, (world) => [
    world.blockAdd('Pest'),
    world.dungeonFinderListingCreate('hollow_crypt_normal', []),
  ]);
  read(ann);
  await act(table, pest, (world) => {
    world.dungeonFinderApply(seats[1].dungeonFinderBoard[0].id);
    world.openCommissionOrder('recipe_ironedge_longsword', 'crafter', 'Ann');
    world.guildSetMotd('Ann smells');
  });
  const shown = () =>
    seats.map(({ dungeonFinderInfo: info, commissionOrders }) => [
      info?.myListing?.applicants.length ?? Number(info?.myApplication !== null),
      commissionOrders.length,
    ]);
  expect(read(ann)).toEqual([]);
  expect(shown().join(' ')).toBe('0,0 1,1');
  await act(table, ann, (world) => world.blockRemove('Pest'));
  expect(shown().join(' ')).toBe('1,1 1,1');
});

test.each<[string, ask: (world: GameWorld) => unknown, undo: (world: GameWorld) => unknown, RegExp]>([
  [
    'friendship',
    (world) => world.friendAdd('Ann'),
    (world) => [world.blockAdd('Ann'), world.blockRemove('Ann')],
    /be your friend/,
  ],
  [
    'a place in a group',
    (world) => world.dungeonFinderApply(1),
    (world) => world.dungeonFinderApplyCancel(),
    /applies/,
  ],
  [
    'a sword',
    (world) => world.openCommissionOrder('recipe_ironedge_longsword', 'crafter', 'Ann'),
    (world) => world.cancelCommissionOrder(world.commissionOrders.find(({ status }) => status === 'open')?.id ?? 0),
    /asks you to craft/,
  ],
])(
  'who asks for %s, takes it back and asks again is heard twice, and then told to wait',
  async (_, ask, undo, heard) => {
    const table = await layTable();
    const [ann, pest] = [await table.join('Ann'), await table.join('Pest')];
    for (const { session } of [ann, pest]) {
      table.world.setPlayerLevel(8, session.playerId);
      table.world.applyTalents({ spec: 'arms', rows: {} }, session.playerId);
      table.world.dungeonFinderSetRoles(['dps'], session.playerId);
    }
    await act(table, ann, (world) => world.dungeonFinderListingCreate('hollow_crypt_normal', []));
    read(ann);
    for (let time = 0; time < 4; time++) {
      await act(table, pest, ask);
      await act(table, pest, undo);
    }
    expect(read(ann).filter((line) => heard.test(line))).toHaveLength(2);
    expect(read(pest).join()).toMatch(/too often/);
  },
);

test('an officer who floods the calendar is slowed, and costs his guild mates little', async () => {
  const table = await layTable();
  const [ann, bo] = [await table.join('Ann'), await table.join('Bo')];
  await act(table, ann, (world) => world.guildCreate('Watch'));
  await enlist(table, ann, bo);
  bo.socket.heard.length = 0;
  for (let id = 1; id <= 100; id++) {
    ann.session.guildEventCreate(TOMORROW, null, 'T'.repeat(48), 'N'.repeat(160));
    if (id > 40) ann.session.guildEventRemove(id - 40);
  }
  await table.step();
  expect(read(ann).at(-1)).toMatch(/too often/);
  expect(bo.socket.heard.join().length).toBeLessThan(30_000);
  const stored = table.realm.store.guilds.events(table.realm.store.guilds.of(ann.characterId)?.id ?? 0);
  expect(bo.session.socialInfo?.guild?.events).toEqual(stored);
  expect(stored[0].id).toBeGreaterThan(1);
});
