import { Group, Mesh, Sphere, Texture, Vector3 } from 'three';
import { expect, it, vi } from 'vitest';
import { installWorld } from '../../game/content/activeWorld';
import { builtinWorld } from '../../game/content/builtinWorld';
import { SOWFIELD } from '../../game/content/contests/sowfield';
import type { EntityView } from '../entityView';
import type { Frame, Stage } from '../stage';
import { BALL_RADIUS, updateValeCupBall } from './cupBall';
import { shadowCasterInView } from './shadowCasters';
import { SowfieldScene } from './sowfieldScene';
import { SowfieldView } from './sowfieldView';
import { buildValeCupTeamRings } from './teamRings';

vi.mock('../assets/painted', () => ({
  canvasTexture: () => new Texture(),
  paintCanvas: () => ({}),
  fillRadial() {},
}));

const FRAME = 1 / 60;

/** Rolls a ball over level ground, through the speeds of its frames. */
function rolled(speeds: readonly number[], height = 0) {
  const [spinner, shadow] = [new Mesh(), new Mesh()];
  spinner.position.y = BALL_RADIUS;
  const root = Object.assign(new Group(), { userData: { vcSpinner: spinner, vcShadow: shadow, vcLastSpeed: 0 } });
  const group = new Group();
  const view = { group, object: { root }, liveScale: 1, onScreen: true } as unknown as EntityView;
  const dust = { kick: vi.fn(), burst: vi.fn() };
  const trail = { emit: vi.fn() };
  // Far out there is a floor at 0.
  const trace = { lastX: 101_500, lastZ: 0 };
  group.position.set(101_500, height, 0);
  for (const speed of speeds) {
    group.position.x += speed * FRAME;
    updateValeCupBall(view, trace, FRAME, 1, dust as never, trail as never);
  }
  return { dust, trail, spinner };
}

it.each([
  ['rolls slowly', [5, 5, 5], 0, { kicks: 0, bursts: 0 }],
  ['rolls fast', [7, 7], 0, { kicks: 2, bursts: 0 }],
  ['is struck', [3, 20, 20], 0, { kicks: 2, bursts: 1 }],
  ['is struck in the air', [3, 20, 20], 1, { kicks: 0, bursts: 0 }],
  ['is set down somewhere else', [0, 5000], 0, { kicks: 0, bursts: 0 }],
])('a ball that %s raises as much dust', (_, speeds, height, { kicks, bursts }) => {
  const { dust } = rolled(speeds, height);
  expect([dust.kick.mock.calls.length, dust.burst.mock.calls.length]).toEqual([kicks, bursts]);
});

it('a ball turns as far as it rolls, over its top', () => {
  const quarter = (BALL_RADIUS * Math.PI) / 2 / FRAME;
  const top = new Vector3(0, 1, 0).applyQuaternion(rolled([quarter]).spinner.quaternion);
  expect(top.x).toBeCloseTo(1);
});

it('rings show whose side a player is on, and none is left for who is hidden', () => {
  const rings = buildValeCupTeamRings();
  const views = new Map(
    [1, 2, 3, 4].map((pid) => {
      const group = new Group();
      group.position.x = 10 * pid;
      group.visible = pid !== 2;
      return [pid, { group } as EntityView];
    }),
  );
  const player = (pid: number) => ({
    pid,
    name: '',
    role: 'allrounder' as const,
    me: pid === 3,
    bot: false,
    ready: true,
  });
  const match = { team: 'B' as const, nationA: 'vale' as const, nationB: 'vale' as const, awayPalette: true };
  const model = { ...match, teamA: [player(1), player(2)], teamB: [player(3), player(4)] };
  rings.update(model, 0, FRAME, true, () => 0, views);
  const { color, position } = (rings.group.children[0] as Mesh).geometry.attributes;
  const ringOf = (slot: number) => ({
    x: position.getX(25 * slot),
    shown: color.getW(25 * slot) > 0,
    blue: color.getZ(25 * slot),
  });
  expect([0, 1, 2].map((slot) => ringOf(slot).x)).toEqual([10, 30, 40]);
  expect(ringOf(3).shown).toBe(false);
  expect(ringOf(2).blue).toBeGreaterThan(ringOf(0).blue);
  rings.update(null, 0, FRAME, true, () => 0, views);
  expect(rings.group.visible).toBe(false);
});

it('a bank behind the viewer throws its shadow into the picture only with the light at his back', () => {
  const view = { position: new Vector3(), forward: new Vector3(0, 0, 1), near: 0.3 };
  const behind = new Sphere(new Vector3(0, 0, -20), 5);
  expect(shadowCasterInView(behind, view, new Vector3(0, 0.6, -0.8))).toBe(true);
  expect(shadowCasterInView(behind, view, new Vector3(0, 0.6, 0.8))).toBe(false);
});

it('the ground stands in its own land, and not at the same place of another', async () => {
  const build = vi.spyOn(SowfieldScene, 'build').mockReturnValue(new Promise(() => {}));
  const view = new SowfieldView({ sim: {} } as Stage, () => {});
  const frame = { focus: { ...SOWFIELD.centre, y: 0 }, time: 0, index: 0 } as unknown as Frame;
  installWorld({ ...builtinWorld, zones: builtinWorld.zones.slice(0, 1) });
  view.sync(frame);
  await vi.dynamicImportSettled();
  expect(build).not.toHaveBeenCalled();
  installWorld(null);
  view.sync(frame);
  await vi.waitFor(() => expect(build).toHaveBeenCalledOnce());
});
