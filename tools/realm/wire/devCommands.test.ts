import { expect, test } from 'vitest';
import { talentDefs } from '../../../src/game/content/classes/talentDefs';
import { dungeonAtX } from '../../../src/game/content/instances/space';
import { handleDeath } from '../../../src/game/sim/combat/handleDeath';
import { eventsOf, run, testWorld } from '../../../src/game/sim/world/testWorld';
import type { World } from '../../../src/game/sim/world/world';
import type { WorldEvent } from '../../../src/game/sim/world/worldEvent';
import { DEV_CATEGORIES } from '../../../src/ui/windows/dev/devCards';
import { layTable, type Player } from './testClients';

type Seen = Player['session'];
const named = (seen: Seen, name: RegExp) => [...seen.entities.values()].filter((unit) => name.test(unit.name));
const spawns = (world: World) => [...world.entities.values()].filter((unit) => unit.devSpawnOwnerId !== undefined);
const HEALER = talentDefs.mage.specs.find(({ role }) => role === 'healer')?.id;

/** Every command, in an order in which each finds what it needs, and what it must bring about. */
const LINES: [line: string, worked: (seen: Seen, world: World) => unknown][] = [
  ['level 8', (seen) => seen.player.level === 8],
  ['teleport 20 -30', (seen) => seen.player.pos.x === 20],
  ['spawn forest_wolf 99 1', (_, world) => spawns(world).length === 20],
  ['combat', (seen) => !seen.player.inCombat],
  ['despawntarget', (_, world) => spawns(world).length === 19],
  ['despawn', (_, world) => spawns(world).length === 0],
  ['give iron_ore 3', (seen) => seen.inventory.some(({ itemId, count }) => itemId === 'iron_ore' && count === 3)],
  ['gold 2', (seen) => seen.copper >= 20_000],
  ['quest q_wolves', (seen) => seen.questLog.get('q_wolves')?.state === 'ready'],
  [
    'gather mining 500',
    (seen, world) => world.ctx.players.get(seen.playerId)?.gatheringProficiency.get('mining') === 100,
  ],
  ['dungeon hollow_crypt heroic', (seen) => dungeonAtX(seen.player.pos.x)?.id === 'hollow_crypt'],
  ['raid normal', (seen) => dungeonAtX(seen.player.pos.x)?.id === 'nythraxis_boss_arena'],
  ['teleport 0 0', (seen) => seen.player.pos.x === 0],
  [`kit ${HEALER}`, (seen) => seen.talentRole === 'healer' && seen.equipment.helmet],
  ['biskit', (seen) => seen.equipment.helmet],
  ['bot Tess', (seen) => named(seen, /^Tess$/).length === 1],
  ['finderboard', (seen) => seen.dungeonFinderBoard.length === 2],
  ['finder', (seen) => named(seen, /^(Tankbot|Dpsbot\d?)$/).length === 4],
  ['finderraid', (seen) => named(seen, /^(Tank|Heal|Dps)bot/).length === 13],
  ['sandbox', (seen) => seen.partyInfo?.raid && named(seen, /^Priest2$/)[0].hp === 1500],
  ['cascade', (seen) => named(seen, /^Echo/).length === 8 && named(seen, /^Priest2$/).length === 0],
];

const SPELLINGS = [(line: string) => `/dev ${line}`, (line: string) => `  /DEV   ${line.toUpperCase()}`];
const linesOf = (events: WorldEvent[]) => events.flatMap((event) => ('text' in event ? event.text : []));

test('the table holds every card of the window', () => {
  expect(new Set(LINES.map(([line]) => line.split(' ')[0]))).toEqual(new Set(Object.values(DEV_CATEGORIES).flat()));
});

test.each([
  ['a player', true, null],
  ['a moderator', true, 'moderator'],
  ['an administrator of a realm without the switch', false, 'admin'],
])('%s is told that there is no such command, and nothing changes', async (_, devCommands, role) => {
  const table = await layTable({ devCommands });
  const character = table.realm.addCharacter('Ada', 'mage');
  if (role) table.realm.store.accounts.grant(character.accountId, role);
  const { session, events } = table.open(character, 'mage');
  // Past the first look round, which notes where he stands.
  await table.step(22);
  const state = () => ({
    ...table.world.saveCharacter(session.playerId),
    playtimeSeconds: 0,
    n: table.world.ctx.nextId,
  });
  const before = state();
  events.length = 0;
  for (const [index, [line]] of LINES.entries()) {
    table.world.ctx.chatTokens.clear();
    session.chat(SPELLINGS[index % 2](line));
    await table.step();
  }
  expect(state()).toEqual(before);
  expect(linesOf(events)).toEqual(LINES.map(() => expect.stringMatching(/^Unknown command/)));
  expect(session.devCommandsAvailable).toBe(false);
});

test('a world whose host admits nobody runs none, with the flag or without', () => {
  const world = testWorld({ config: { devCommands: true } });
  world.chat('/dev level 20');
  expect([world.player.level, world.devCommandsAvailable]).toEqual([1, false]);
});

test('for an administrator each does what it says and is logged, until his role is taken', async () => {
  const table = await layTable({ devCommands: true });
  const { realm, world } = table;
  const character = realm.addCharacter('Ada', 'mage');
  realm.store.accounts.grant(character.accountId, 'admin');
  const { session, events } = table.open(character, 'mage');
  await table.step(2);
  expect(session.devCommandsAvailable).toBe(true);
  const send = async (line: string) => {
    world.ctx.chatTokens.clear();
    events.length = 0;
    session.chat(`/dev ${line}`);
    await table.step(line === 'finderboard' ? 50 : 6);
    return linesOf(events);
  };

  for (const [line, worked] of LINES) {
    if (line === 'combat') Object.assign(table.unitOf(character), { inCombat: true, combatTimer: 0, gm: true });
    if (line === 'despawntarget') session.targetEntity(spawns(world)[0].id);
    if (line === 'finder') session.dungeonFinderSetRoles(['healer']);
    expect(await send(line), line).not.toEqual([]);
    expect(worked(session, world), line).toBeTruthy();
  }
  for (const line of ['level 0', 'level 1e1', 'give constructor', 'gold -5', 'teleport 1e9 0', 'kit arms', 'bot <b>'])
    expect(await send(line)).toEqual([expect.stringMatching(/^Usage/)]);
  expect((await world.seat(session.playerId).leaderboard()).total).toBe(1);
  expect(realm.lines).toContain(`Developer command of account ${character.accountId}: "gold 2"`);

  realm.store.db.run('DELETE FROM roles');
  await send('level 3');
  expect(session.player.level).toBe(20);

  session.logout();
  await table.step(2);
  expect([spawns(world), world.ctx.players.size]).toEqual([[], 0]);
});

test("the cheater's mark outlasts death and cancelling, and goes with its time or with 0", () => {
  const world = testWorld();
  world.setCheaterMark(2);
  world.cancelAura('cheater_mark');
  run(world, 1);
  expect(world.player.cheaterMark).toBe(true);
  run(world, 2);
  expect(world.player.cheaterMark).toBeUndefined();

  world.setCheaterMark(60);
  handleDeath(world.ctx, world.player, null);
  world.tick();
  world.setCheaterMark(0);
  expect(eventsOf(world.tick(), 'aura')).toMatchObject([{ abilityId: 'cheater_mark', gained: false }]);
});
