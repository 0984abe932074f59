// The same story on both sides: what a player did to a `World` is done again, tick by tick, to a second one and through
// a session to a realm. Whatever the session then shows must be what that world shows.
import { expect, vi } from 'vitest';
import type { PlayerClass } from '../../../src/game/content/shared/constants';
import { distXZ } from '../../../src/game/content/shared/geometry';
import type { GameSession } from '../../../src/game/session/gameSession';
import { sentReadings } from '../../../src/game/session/selfReadings';
import { ownerFields, publicFields } from '../../../src/game/session/unitFields';
import { lootShownTo } from '../../../src/game/session/wireForms';
import { pack } from '../../../src/game/session/wireValues';
import type { CommandName } from '../../../src/game/sim/world/commands';
import type { Entity } from '../../../src/game/sim/world/entity';
import type { GameWorld } from '../../../src/game/sim/world/gameWorld';
import { readings } from '../../../src/game/sim/world/readings';
import type { World } from '../../../src/game/sim/world/world';
import { Adventurer } from '../../story/adventurer';
import { layTable } from './testClients';

type Given = [name: CommandName, args: unknown[]];

/** What a story may do that no player can, such as setting a level; done to each world before its first tick. */
export type Preparation = (world: World, pid: number) => void;

function record(cls: PlayerClass, play: (hero: Adventurer) => void, prepare?: Preparation): Given[][] {
  const hero = new Adventurer(cls);
  const world = hero.host;
  const { run, tick } = Object.getPrototypeOf(world) as World;
  const ticks: Given[][] = [[]];
  prepare?.(world, world.playerId);
  world.tick();
  world.run = (pid, name, args) => {
    ticks[ticks.length - 1].push([name, structuredClone(args)]);
    return run.call(world, pid, name, args) as never;
  };
  world.tick = () => {
    ticks.push([]);
    return tick.call(world);
  };
  play(hero);
  return ticks;
}

/** A map's entries by their names: in which order they came about means nothing. */
function byKey(value: object): object {
  const entries = Reflect.get(value, '$map') as [unknown, unknown][] | undefined;
  return entries ? Object.fromEntries(entries.map(([key, held]) => [JSON.stringify(key), held])) : value;
}

/** Where two values differ by more than the wire's rounding, or null. */
function difference(got: unknown, wanted: unknown, path: string): string | null {
  if (got === wanted) return null;
  if (typeof got === 'number' && typeof wanted === 'number' && Math.abs(got - wanted) < 0.006) return null;
  if (typeof got !== 'object' || typeof wanted !== 'object' || !got || !wanted) {
    return `${path} is ${JSON.stringify(got)}, not ${JSON.stringify(wanted)}`;
  }
  const [mine, theirs] = [got, wanted].map(byKey);
  for (const key of new Set([...Object.keys(mine), ...Object.keys(theirs)])) {
    const found = difference(Reflect.get(mine, key), Reflect.get(theirs, key), `${path}.${key}`);
    if (found) return found;
  }
  return null;
}

function expectSame(got: unknown, wanted: unknown, path: string): void {
  const found = got === wanted ? null : difference(pack(got), pack(wanted), path);
  if (found) expect.fail(found);
}

/** A field as far as a player is to know it. It says by itself what is held back, and doesn't ask the wire's forms. */
function knowable(unit: Entity, name: keyof Entity, pid: number): unknown {
  if (name === 'auras')
    return unit.auras.map(({ id, kind, remaining, value, stacks, sourceId }) => ({
      id,
      kind,
      remaining,
      value,
      stacks,
      sourceId,
    }));
  if (name === 'loot') return lootShownTo(unit.loot, pid);
  if (name === 'abilityCharges')
    return [...(unit.abilityCharges ?? [])].map(([id, { charges, recharge }]) => [id, charges, recharge]);
  if (name === 'paladinDevotion') return unit.paladinDevotion?.value;
  if (name === 'guardianState') return unit.guardianState !== undefined;
  return /(Timer|Remaining)$/.test(name) && unit[name] !== undefined ? Math.max(0, unit[name] as number) : unit[name];
}

export function expectSameUnits(session: GameSession, world: GameWorld, at: string): void {
  const { playerId: pid, player } = world;
  for (const unit of world.entities.values()) {
    const shown = session.entities.get(unit.id);
    const yards = distXZ(unit.pos, player.pos);
    const path = `${at}: ${unit.name} ${unit.id}`;
    if (!shown && yards < 120) expect.fail(`${path} is missing`);
    if (!shown) continue;
    if (unit.kind === 'mob' && unit.ownerId !== pid && yards > 160) expect.fail(`${path} is too far to be seen`);
    if (yards < 30) expectSame([shown.pos, shown.facing], [unit.pos, unit.facing], `${path} place`);
    else if (distXZ(shown.pos, unit.pos) > 4) expect.fail(`${path} is not where it was four ticks ago`);
    const his = unit.id === pid || unit.ownerId === pid;
    for (const { name } of his ? [...publicFields, ...ownerFields] : publicFields) {
      // A target out of his sight is dropped; one that he has just chosen is shown before it is confirmed.
      if (unit.id === pid && name === 'targetId' && !session.entities.has(unit.targetId ?? pid)) continue;
      expectSame(knowable(shown, name, pid), knowable(unit, name, pid), `${path} ${name}`);
    }
  }
  for (const id of session.entities.keys()) if (!world.entities.has(id)) expect.fail(`${at}: ${id} should have gone`);
}

/** The last is up to ten seconds old, counted from when each side was last asked. */
const UNLIKE: string[] = [
  'entities',
  'player',
  'cfg',
  'realm',
  'socialInfo',
  'bankInfo',
  'deedStats',
] satisfies (keyof GameWorld)[];

export function expectSameReadings(session: GameSession, world: GameWorld, at: string): void {
  const read = (from: GameWorld, name: string) => {
    const member = Reflect.get(from, name);
    return typeof member === 'function' ? member() : member;
  };
  for (const name of new Set([...Object.keys(readings), ...sentReadings.map((reading) => reading.name)])) {
    if (name !== 'known' && !UNLIKE.includes(name))
      expectSame(read(session, name), read(world, name), `${at}: ${name}`);
  }
  const castable = (from: GameWorld) =>
    from.known.map(({ def, rank }) => {
      const { cost, cooldown, castTime, def: resolved } = from.resolvedAbility(def.id) ?? {};
      return [def.id, rank, resolved?.id, cost, cooldown, castTime];
    });
  expectSame(castable(session), castable(world), `${at}: abilities`);
  for (const id of [...world.questLog.keys(), ...world.questsDone, 'q_boars']) {
    expectSame(session.questState(id), world.questState(id), `${at}: ${id}`);
  }
}

/** Answers the world as the story has left it. */
export async function expectSameOnBothSides(
  cls: PlayerClass,
  play: (hero: Adventurer) => void,
  prepare?: Preparation,
): Promise<World> {
  const ticks = record(cls, play, prepare);
  const table = await layTable();
  const world = new Adventurer(cls).host;
  world.ctx.cfg.lockoutNowMs = table.world.ctx.cfg.lockoutNowMs;
  const player = table.open(table.realm.addCharacter(world.player.name, cls), cls);
  const { session, socket, events } = player;
  await table.settle();
  // A realm knows that he is new.
  world.sendWelcome();
  prepare?.(world, world.playerId);
  prepare?.(table.world, table.unitOf(player).id);

  for (const given of [[], ...ticks]) {
    for (const [name, args] of given) {
      world.run(world.playerId, name, args as never);
      Reflect.apply(session[name], session, args);
      if (name === 'setMoveInput') session.sendInput();
    }
    const told = world.tick();
    await table.step();
    vi.advanceTimersByTime(0);
    socket.heard.length = 0;

    const at = `tick ${world.tickCount}`;
    const { playerId: pid } = world;
    const his = (event: object) =>
      ['pid', 'sourceId', 'targetId', 'entityId'].some((field) => Reflect.get(event, field) === pid);
    expectSame(events.splice(0).filter(his), told.filter(his), `${at}: events`);
    // Every tenth tick a realm looks at all his readings, and else whenever he has done something.
    const acted = given.some(([name]) => name !== 'setMoveInput');
    if (!acted && (world.tickCount + pid) % 10 !== 0) continue;
    expectSameUnits(session, world, at);
    expectSameReadings(session, world, at);
  }

  await table.realm.restart();
  expect(table.savedOf(player)).toEqual(JSON.parse(JSON.stringify(world.saveCharacter(world.playerId))));
  return world;
}
