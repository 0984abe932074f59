import { expect, test } from 'vitest';
import type { Id } from '../../content/shared/constants';
import { EMOTE_IDS } from '../../content/shared/emotes';
import { distXZ } from '../../content/shared/geometry';
import { enterDelve } from '../instances/delves/entering';
import { enterRift } from '../instances/rifts/entering';
import { riftRunOf } from '../instances/rifts/run';
import type { Entity } from '../world/entity';
import { addMob, eventsOf, hold, run, TEST_GRAVEYARD, teleport, testWorld } from '../world/testWorld';
import type { World } from '../world/world';
import type { WorldContext } from '../world/worldContext';

/** Who reads what after the line. */
function typed(world: World, line: string): [pid: number | undefined, text: string][] {
  world.chat(line);
  return run(world, 0.5).flatMap((event) =>
    event.type === 'log' || event.type === 'error' ? [[event.pid, event.text]] : [],
  );
}

function join(world: World, name: string, z = 0): number {
  const pid = world.addPlayer('mage', name);
  teleport(world, world.entities.get(pid) as Entity, { x: 0, z });
  return pid;
}

test('a word carries 25 yards, a yell 100, and an unknown command is not said aloud', () => {
  const world = testWorld();
  const [near, far] = [join(world, 'Near', 20), join(world, 'Far', 60)];
  const listeners = (line: string) =>
    typed(world, line)
      .map(([pid]) => pid)
      .sort();
  expect(listeners('hello')).toEqual([world.playerId, near]);
  expect(listeners('/Y hello')).toEqual([world.playerId, near, far]);
  expect(listeners('/constructor hello')).toEqual([world.playerId]);
  expect(typed(world, '/wave Near')[0][1]).toBe('Tester waves at Near.');
  expect(world.player.overheadEmoteId).toBe('wave');
});

test('who speaks in a channel that he has not joined reads how to', () => {
  const world = testWorld();
  const answer = (line: string) => typed(world, line).map(([, text]) => text);
  expect([answer('/lfg hi'), answer('/leave lfg')]).toEqual([
    ['Type /join lfg first.'],
    ['You are not in the lfg channel.'],
  ]);
});

test('a whisper reaches the one who is named, and nobody whose name merely begins like it', () => {
  const world = testWorld();
  const ann = join(world, 'Ann');
  expect(typed(world, '/w Anna secret')).toEqual([[world.playerId, "There is no player named 'Anna' online."]]);
  expect(typed(world, '/w ann $& {from}')[1]).toEqual([ann, 'Tester whispers: $& {from}']);
  const [, upper] = [join(world, 'anna'), join(world, 'Anna')];
  expect(typed(world, '/w Anna hi')[1][0]).toBe(upper);
  expect(typed(world, '/w ANNA hi')[0][1]).toMatch(/^Several players match/);
});

test('a whisper to one whose connection is lost is refused, not sent into the void', () => {
  const world = testWorld();
  const record = world.ctx.players.get(join(world, 'Ann')) ?? expect.unreachable();
  record.connectionLost = true;
  expect(typed(world, '/w Ann hi')).toEqual([[world.playerId, "There is no player named 'Ann' online."]]);
  record.connectionLost = false;
  expect(typed(world, '/w Ann hi')).toHaveLength(2);
});

test('every command that the help names answers, with nothing left unfilled', () => {
  const world = testWorld({ level: 6 });
  world.targetEntity(addMob(world, 'forest_wolf', { x: 0, z: 40 }).id);
  world.tick();
  const help = typed(world, '/help').map(([, line]) => line);
  expect(help).toHaveLength(9);
  for (const command of [...(help.join(' ').match(/\/[a-z]+/g) ?? []), '/talents']) {
    if (command !== '/unstuck')
      expect(typed(world, command)[0]?.[1], command).not.toMatch(/Unknown|[{}]|undefined|NaN/);
  }
  expect(typed(world, '/consider')[0][1]).toBe('Forest Wolf is level 1 — an easy fight for you (level 6).');
});

test.each(EMOTE_IDS)('/%s is seen and read, alone and toward somebody', (id) => {
  const world = testWorld();
  world.chat(`/${id}`);
  world.chat(`/${id} Osk`);
  const lines = eventsOf(world.tick(), 'log').map(({ text }) => text);
  expect(world.player.overheadEmoteId).toBe(id);
  expect(lines).toEqual([expect.stringMatching(/^Tester \w/), expect.stringContaining('Osk')]);
});

test('a flood of lines is cut off', () => {
  const world = testWorld();
  for (let line = 0; line < 30; line++) world.chat('spam');
  expect(eventsOf(world.tick(), 'log').filter((event) => event.chat)).toHaveLength(10);
});

test.each([
  ['delve', (ctx: WorldContext, pid: Id) => enterDelve(ctx, pid, 'collapsed_reliquary', 'normal')],
  ['rift', (ctx: WorldContext, pid: Id) => enterRift(ctx, pid, { seed: 7, baseLevel: 20 })],
])('/unstuck leads out of a %s', (_where, enter) => {
  const world = testWorld({ level: 20 });
  const { ctx, player } = world;
  expect(enter(ctx, player.id)).toBe(true);
  for (const unit of [...world.entities.values()]) if (unit.kind === 'mob') ctx.dropEntity(unit.id);
  run(world, 6);
  // Thousands of yards away only by the way copies are laid out.
  expect(typed(world, '/graveyard')[0][1]).toMatch(/ \d{1,3}yd away/);
  world.unstuck();
  expect(eventsOf(run(world, 10.1), 'unstuck').at(-1)?.reason).toBe('moved_to_graveyard');
  expect([distXZ(player.pos, TEST_GRAVEYARD), riftRunOf(ctx, player.id)]).toEqual([0, null]);
});

test('/unstuck: a step cancels it; standing still it counts down once and ends at the graveyard', () => {
  const world = testWorld();
  const phases = (seconds: number) =>
    eventsOf(run(world, seconds), 'unstuck').map((event) => event.reason ?? event.seconds);
  world.unstuck();
  hold(world, { forward: true });
  expect(phases(1)).toEqual([10, 'moved']);
  hold(world, {});
  world.unstuck();
  expect(phases(15)).toEqual(['cooldown']);
  world.chat('/unstuck');
  expect(phases(10)).toEqual([10, 9, 8, 7, 6, 5, 4, 3, 2, 1, 'moved_to_graveyard']);
  expect(distXZ(world.player.pos, TEST_GRAVEYARD)).toBe(0);
});

test('who whispered is answered under his name, even after a new login, and that ends being away', () => {
  const world = testWorld();
  const ann = join(world, 'Ann');
  world.run(ann, 'chat', ['/w Tester hi']);
  world.removePlayer(ann);
  expect(typed(world, '/r hello').at(-1)?.[1]).toBe("There is no player named 'Ann' online.");
  const again = join(world, 'Ann');
  world.chat('/afk');
  expect(typed(world, '/r hello')).toContainEqual([again, 'Tester whispers: hello']);
  expect(world.player.afk).toBe(false);
});

test('no command and no key finds an opponent in stealth', () => {
  const world = testWorld();
  const sly = join(world, 'Sly', 20);
  world.duelRequest(sly);
  world.seat(sly).duelAccept();
  run(world, 4);
  const found = () => {
    world.targetEntity(null);
    world.tabTarget();
    const byKey = world.player.targetId === sly;
    world.targetEntity(sly);
    const lines = ['/nearby', '/range', '/follow Sly'].map((line) => typed(world, line)[0][1].includes('Sly'));
    return [byKey, ...lines];
  };
  world.seat(sly).player.stealthed = true;
  expect(found()).toEqual([false, false, false, false]);
  world.seat(sly).player.stealthed = false;
  expect(found().slice(0, 3)).toEqual([true, true, true]);
});

test.each<[string, (world: World) => void]>([
  ['he casts', (world) => world.castAbility('lesser_heal')],
  ['he chooses another target', (world) => world.targetEntity(addMob(world, 'forest_wolf', { x: 60, z: 60 }).id)],
])('following ends when %s', (_, act) => {
  const world = testWorld({ playerClass: 'priest' });
  const friend = join(world, 'Ann', 10);
  world.chat('/follow Ann');
  world.targetEntity(friend);
  world.targetEntity(null);
  run(world, 0.5);
  const followed = world.player.followTargetId;
  act(world);
  run(world, 0.1);
  expect([followed, world.player.followTargetId]).toEqual([friend, null]);
});
