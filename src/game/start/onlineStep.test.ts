// A session, its frame and its picture's own position, behind a line with delay and jitter. Time is the test's own.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { enterCharacter } from '../../../tools/realm/wire/enterCharacter';
import type { Link } from '../../../tools/realm/wire/link';
import { Presence } from '../../../tools/realm/wire/presence';
import { Snapshots } from '../../../tools/realm/wire/snapshots';
import { SelfPosition } from '../../render/sync';
import { builtinWorld } from '../content/builtinWorld';
import { DEFAULT_SEED } from '../content/shared/constants';
import { distXZ, type Point } from '../content/shared/geometry';
import { emptyMoveInput, type MoveInput } from '../content/shared/moveInput';
import { MOVEMENT } from '../content/shared/movement';
import { SeededRandom } from '../content/shared/random';
import { monitorByHand } from '../perf/testSnapshot';
import { GameSession } from '../session/gameSession';
import { isBlocked } from '../sim/movement/colliders';
import { teleport } from '../sim/world/testWorld';
import { World } from '../sim/world/world';
import { LineMeasures } from './measuring/frameMeasures';
import { OnlineStep } from './onlineStep';

const FRAME_MS = 16;
/** Each way. */
const DELAY_MS = 100;
const JITTER_MS = 30;

beforeEach(
  () =>
    void vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval', 'setTimeout', 'clearTimeout', 'performance'] }),
);
afterEach(() => void vi.useRealTimers().unstubAllGlobals());

/** Delivers late, and in order. */
function slowLine(deliver: (text: string) => void, seed: number): (text: string) => void {
  const random = new SeededRandom(seed);
  let lastAtMs = 0;
  return (text) => {
    lastAtMs = Math.max(lastAtMs, Math.round(performance.now() + DELAY_MS + random.range(-JITTER_MS, JITTER_MS)));
    setTimeout(() => deliver(text), lastAtMs - performance.now());
  };
}

function scene() {
  const world = new World({ seed: DEFAULT_SEED, world: { ...builtinWorld, camps: [] } });
  const cosmetics = { mechChromaIds: [], weaponSkinIds: [], weaponSkinLoadout: {} };
  const ids = { accountId: 1, characterId: 1, tokenId: '' };
  const kept = { saved: null, look: {}, barLayout: null, cosmetics, bankBonus: [] };
  const admission = { ...ids, ...kept, name: 'Ada' };
  const viewer = enterCharacter(world, { ...admission, cls: 'mage' }) ?? expect.unreachable();
  const snapshots = new Snapshots(world.ctx);
  const presence = new Presence(1, 1, viewer, world, snapshots, () => performance.now());

  const up = slowLine((text) => presence.hear(JSON.parse(text)), 1);
  const socket = { readyState: 1, bufferedAmount: 0, send: up, close() {}, onmessage(_: { data: string }) {} };
  const down = slowLine((data) => socket.onmessage({ data }), 2);
  vi.stubGlobal('WebSocket', new Proxy(Object, { construct: () => socket }));
  const session = new GameSession('', 1, 'mage');
  presence.takeUp({ link: { sendText: down } as Link, tokenId: '', seed: '' });
  down(JSON.stringify({ t: 'welcome', pid: viewer.pid, clockMs: 0 }));
  setInterval(() => {
    presence.pressKeys(performance.now());
    snapshots.broadcast(world.tick());
  }, 50);

  const step = new OnlineStep(session);
  const self = new SelfPosition();
  /** Answers what `look` saw in each frame. */
  function play<Seen>(seconds: number, keys: Partial<MoveInput>, facing: number | null, look: () => Seen): Seen[] {
    return Array.from({ length: Math.round((seconds * 1000) / FRAME_MS) }, () => {
      vi.advanceTimersByTime(FRAME_MS);
      step.handOver({ ...emptyMoveInput(), ...keys }, facing, FRAME_MS / 1000);
      step.glide(performance.now());
      self.update(session, 0, FRAME_MS / 1000, 1, step.motionInput(performance.now()), false, false);
      return look();
    });
  }
  const drawn = () => self.position.clone();
  vi.advanceTimersByTime(500);
  play(3, {}, null, drawn);
  return { world, session, step, self, unit: viewer.unit, play, drawn };
}

/** Yards a second from frame to frame, along a heading. */
function speeds(places: Point[], heading: number): number[] {
  const along = ({ x, z }: Point) => x * Math.sin(heading) + z * Math.cos(heading);
  return places.slice(1).map((place, index) => ((along(place) - along(places[index])) * 1000) / FRAME_MS);
}

/** The start of 120 yards of open ground to the north. */
function openRun(): Point {
  for (let x = -60; x < 60; x++) {
    const free = Array.from({ length: 240 }, (_, half) => !isBlocked(DEFAULT_SEED, x, half / 2 - 70, 1));
    if (!free.includes(false)) return { x, z: -70 };
  }
  return expect.unreachable();
}

test('a player running past moves on in every frame, near and far', () => {
  const { world, session, unit, play } = scene();
  const runner = world.seat(world.addPlayer('rogue', 'Bo'));
  const start = openRun();
  teleport(world, runner.player, start);
  teleport(world, unit, { x: start.x + 3, z: start.z + 60 });
  runner.setMoveInput({ ...emptyMoveInput(), forward: true }, 0);
  play(1, {}, null, () => null);
  const seen = play(15, {}, null, () => ({
    ...(session.entities.get(runner.playerId) ?? expect.unreachable()).prevPos,
  }));
  expect(Math.min(...speeds(seen, 0))).toBeGreaterThan(0.5 * MOVEMENT.runSpeed);
  expect(Math.max(...speeds(seen, 0))).toBeLessThan(1.6 * MOVEMENT.runSpeed);
});

test.each([
  ['on foot', '', 1],
  ['riding', 'valorsteed', MOVEMENT.mountFactor],
])(
  '%s he is drawn moving while his unit still stands, and comes to rest where the realm has him',
  (_, mount, factor) => {
    const { world, session, self, unit, play, drawn } = scene();
    const start = openRun();
    teleport(world, unit, start);
    world.ctx.players.get(unit.id)?.ownedMounts.add(mount);
    unit.mountKey = mount;
    play(1, {}, 0, drawn);

    const first = play(0.15, { forward: true }, 0, drawn);
    expect([distXZ(session.player.pos, start), distXZ(first[first.length - 1], start) > 0.5]).toEqual([0, true]);
    const running = speeds(play(4, { forward: true }, 0, drawn), 0).map(
      (speed) => speed / (factor * MOVEMENT.runSpeed),
    );
    expect(Math.min(...running)).toBeGreaterThan(0.6);
    expect(Math.max(...running)).toBeLessThan(1.4);
    expect(self.prediction?.leadMs).toBeGreaterThan(DELAY_MS);
    expect(self.prediction?.leadMs).toBeLessThanOrEqual(250);

    const stopping = play(1.5, {}, 0, drawn);
    expect(Math.max(...stopping.map(({ z }) => z)) - unit.pos.z).toBeLessThan(0.4 * factor);
    expect(drawn().distanceTo(unit.pos as never)).toBeLessThan(0.01);
  },
);

test('he is drawn through no wall, and jumps at once', () => {
  const { unit, play, drawn } = scene();
  const heading = Array.from({ length: 60 }, (_, tenth) => tenth / 10).find((angle) =>
    [-0.15, 0, 0.15].every((aside) =>
      isBlocked(DEFAULT_SEED, unit.pos.x + 16 * Math.sin(angle + aside), unit.pos.z + 16 * Math.cos(angle + aside), 0),
    ),
  );
  const places = play(4, { forward: true }, heading ?? expect.unreachable(), drawn);
  expect(Math.min(...speeds(places, heading ?? 0).slice(30))).toBeLessThan(0.5 * MOVEMENT.runSpeed);
  expect(
    places.filter(({ x, y, z }) => isBlocked(DEFAULT_SEED, x, z, 0.1, { height: { y, lift: MOVEMENT.stepHeight } })),
  ).toEqual([]);

  const [{ y }] = play(1, {}, null, drawn).slice(-1);
  play(0.05, { jump: true }, null, drawn);
  play(0.1, {}, null, drawn);
  expect(drawn().y - y).toBeGreaterThan(0.2);
});

test('a turn shows at once, and stays when key or mouse is let go', () => {
  const { session, step, unit, play } = scene();
  const shown = () => step.shownFacing ?? session.player.prevFacing;
  const turning = [...play(0.4, { turnLeft: true }, null, shown), ...play(1, {}, null, shown)];
  expect(turning[0]).toBeGreaterThan(0);
  expect(Math.min(...turning.slice(1).map((facing, index) => facing - turning[index]))).toBeGreaterThan(-0.03);
  expect(unit.facing).toBeCloseTo(0.4 * Math.PI, 1);

  play(0.05, {}, -1, shown);
  expect(Math.max(...play(1, {}, null, shown).map((facing) => Math.abs(facing + 1)))).toBeLessThan(0.05);
});

test('the books say how long the line takes, and how often news comes', () => {
  const { session, step, play } = scene();
  const { perf } = monitorByHand();
  perf.netPipelineSource = session.netPipeline();
  const line = new LineMeasures(session, perf);
  const seen = play(6, { forward: true }, 0, () => {
    line.note(true, true, step.shownFacing, FRAME_MS / 1000);
    return session.echoMs;
  });
  perf.inputIntent('move');
  line.note(true, true, 0, FRAME_MS / 1000);
  const { network, input } = perf.report();
  expect(Math.abs((seen.at(-1) ?? 0) - 2 * DELAY_MS)).toBeLessThan(0.2 * 2 * DELAY_MS);
  expect(Math.round(session.serverTickHz)).toBe(20);
  expect(network).toMatchObject({ connected: true, snapInterval: expect.closeTo(50, -1) });
  expect([input.intentToSend.count, input.sendToEcho.count > 50]).toEqual([1, true]);
  expect(input.sendToEcho.p95).toBeGreaterThan(2 * DELAY_MS);
  expect(input.debug).toMatchObject({ enabled: true, moveInput: true });
});
