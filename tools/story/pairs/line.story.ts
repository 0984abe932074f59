// In the midst of every state his line fails, or he opens the page anew: what he is shown then is what he is.
import { beforeAll, expect, it, vi } from 'vitest';
import { builtinWorld } from '../../../src/game/content/builtinWorld';
import { loadFieldGround } from '../../../src/game/content/contests/field/loadField';
import { type PlayerClass, TICK_SECONDS } from '../../../src/game/content/shared/constants';
import { createVcupState } from '../../../src/game/sim/pvp/vcup/match';
import type { World } from '../../../src/game/sim/world/world';
import { enterSecondGame, rejoin } from '../../realm/wire/played/secondGameTable';
import { layTable, type Player as Online, type Table } from '../../realm/wire/testClients';
import { expectSameReadings, expectSameUnits } from '../../realm/wire/testReplay';
import { contradictions, equip, meadow, type Pair } from './pairing';
import type { State } from './state';
import { states } from './states';
import { begin, eachState, formParty } from './together';

/** So often a realm looks at all that a player may read. */
const READING_TICKS = 10;
const RETRY_SECONDS = 60;

beforeAll(async () => {
  await loadFieldGround();
  Object.assign(builtinWorld, meadow().cfg.world);
});

function worldOf({ realm }: Table, { characterId }: Online): World {
  return (realm.running.realms.holding(characterId) ?? realm.live).world;
}

/** `unseen`: ticks of its world that a realm has shown nobody. It counts its looks without them. */
async function expectSame(table: Table, player: Online, at: string, unseen = 0): Promise<void> {
  const { session } = player;
  const seat = worldOf(table, player).seat(session.playerId);
  do await table.step();
  while ((seat.tickCount - unseen + seat.playerId) % READING_TICKS > 0);
  expectSameUnits(session, seat, at);
  expectSameReadings(session, seat, at);
}

/** Whenever his page tries again. */
async function regainLine(table: Table, { session }: Online): Promise<void> {
  for (let tries = 0; tries < RETRY_SECONDS && !session.connected; tries++) {
    vi.advanceTimersByTime(1000);
    await table.step();
  }
}

/** A race goes by the page's own clock, and a friend who leaves by his own page. */
const rows = eachState.filter(([, name]) => name !== 'racing' && name !== 'left by his leader');

it.each(rows)('%s, %s: he is shown what he is', async (game, name) => {
  const table = await layTable();
  const state: State = states[name];
  const enter = (who: string, cls: PlayerClass) =>
    game === 'kal7' ? enterSecondGame(table, who, 'warrior') : table.join(who, cls);
  const hero = await enter('Hero', state.cls ?? 'druid');
  const friend = await enter('Friend', 'mage');
  const world = worldOf(table, hero);
  const [self, other] = [hero, friend].map(({ session }) => equip(world, session.playerId));
  const pair: Pair = { ...self, friend: other, guests: [] };
  Object.assign(world.ctx, { vcup: createVcupState() }).cfg.fiestaBots = true;
  await table.step(2);
  if (state.grouped) formParty(pair);
  const { tickCount } = world;
  begin(pair, state);
  const unseen = world.tickCount - tickCount;
  await table.step(Math.ceil((state.takes ?? 0.1) / TICK_SECONDS));
  expect(state.holds(pair)).toBe(true);
  await expectSame(table, hero, 'at first', unseen);

  hero.socket.terminate();
  await table.step(40);
  await regainLine(table, hero);
  await expectSame(table, hero, 'with his line back', unseen);
  expect(contradictions(pair)).toEqual([]);

  const page = game === 'kal7' ? await rejoin(table, hero) : table.open(hero, hero.cls, 'reloaded');
  await table.step(2);
  await expectSame(table, page, 'on a new page', unseen);

  await table.realm.restart();
  await regainLine(table, page);
  await expectSame(table, page, 'after the realm’s restart');
});
