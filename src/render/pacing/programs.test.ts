import { Group, Mesh, MeshStandardMaterial, PerspectiveCamera, PlaneGeometry, Scene, type WebGLRenderer } from 'three';
import { expect, it, vi } from 'vitest';
import { GPU_PRIORITY } from './gpuPriority';
import { GpuWorkQueue } from './gpuWorkQueue';
import { Programs } from './programs';

function setUp() {
  const program = { usedTimes: 1, isReady: () => true };
  const webgl = {
    info: { programs: [program] },
    shadowMap: { enabled: true, autoUpdate: false, needsUpdate: true },
    properties: { get: () => ({ programs: new Map([['p', program]]) }) },
    getRenderTarget: () => null,
    setRenderTarget: vi.fn(),
    initTexture: vi.fn(),
    compile: vi.fn(() => new Set([new MeshStandardMaterial()])),
    render: vi.fn(),
  };
  const scene = new Scene();
  const stage = { webgl: webgl as unknown as WebGLRenderer, scene, camera: new PerspectiveCamera() };
  const work = new GpuWorkQueue();
  const programs = new Programs({ ...stage, target: null, linksInBackground: true }, work);
  return { work, program, webgl, scene, programs };
}

const wolf = () => Object.assign(new Mesh(new PlaneGeometry(), new MeshStandardMaterial()), { castShadow: true });

it('of many things that need the same program one is compiled, for colour and for shadows, and it is kept', async () => {
  const { program, webgl, scene, programs } = setUp();
  const pack = [wolf(), wolf(), wolf()];
  const own = pack.map(({ material }) => material);
  scene.add(...pack);
  scene.fog = {} as never;
  await Promise.all(pack.map((one) => programs.prepare(one)));
  expect([webgl.compile.mock.calls.length, webgl.render.mock.calls.length]).toEqual([2, 1]);
  expect([programs.isLinked(wolf()), program.usedTimes]).toEqual([true, 2]);
  expect([pack.map(({ material }) => material), scene.fog !== null, webgl.shadowMap.needsUpdate]).toEqual([
    own,
    true,
    true,
  ]);
  await programs.prepare(wolf());
  expect(webgl.compile).toHaveBeenCalledTimes(2);
});

it('lets nobody who is to be seen wait for what is made ready in the background', async () => {
  const { work, scene, programs } = setUp();
  const [early, met] = [wolf(), wolf()];
  scene.add(early, met);
  work.covered = true;
  const background = programs.prepare(early, GPU_PRIORITY.BACKGROUND);
  await programs.prepare(met, GPU_PRIORITY.LIVE_VIEW);
  expect(programs.isLinked(wolf())).toBe(true);
  work.covered = false;
  await background;
});

it('soon stops waiting for a driver that never says when it has linked, until it does', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const { program, programs, scene } = setUp();
  program.isReady = () => false;
  const pass = async (seconds: number) => {
    for (let step = 0; step < 10 * seconds; step++) {
      await vi.advanceTimersByTimeAsync(100);
      await new Promise(setImmediate);
    }
  };
  const seen = vi.fn();
  const meet = (visitor: number) => {
    const stranger = wolf();
    stranger.material.customProgramCacheKey = () => `${visitor}`;
    scene.add(stranger);
    void programs.prepare(stranger).then(seen);
  };
  for (let visitor = 0; visitor < 3; visitor++) meet(visitor);
  await pass(7);
  for (let visitor = 3; visitor < 9; visitor++) meet(visitor);
  expect(seen).not.toHaveBeenCalled();
  await pass(2);
  expect([seen.mock.calls.length, warn.mock.calls.length]).toEqual([9, 3]);
  for (let visitor = 9; visitor < 20; visitor++) {
    meet(visitor);
    await pass(0.5);
  }
  expect([seen.mock.calls.length, warn.mock.calls.length]).toEqual([20, 3]);
  program.isReady = () => true;
  meet(20);
  await pass(0.5);
  program.isReady = () => false;
  meet(21);
  await pass(1);
  expect(seen).toHaveBeenCalledTimes(21);
  vi.useRealTimers();
  warn.mockRestore();
});

it('gives what throws no shadow no program for the shadow pass', () => {
  const { webgl, programs } = setUp();
  const [banner, pole] = [new Mesh(new PlaneGeometry(), new MeshStandardMaterial()), wolf()];
  const types: string[][] = [];
  webgl.compile.mockImplementation(() => {
    types.push(...[banner, pole].map(({ material }) => [material].flat().map(({ type }) => type)));
    return new Set();
  });
  programs.startShadowPrograms(new Group().add(banner, pole));
  expect(types).toEqual([[], ['MeshDepthMaterial']]);
  expect(banner.material).toBeInstanceOf(MeshStandardMaterial);
});

it('draws a thing by itself, and leaves everything as it was', () => {
  const { webgl, scene, programs } = setUp();
  const [house, hidden, door] = [new Group(), new Group(), wolf()];
  hidden.visible = false;
  scene.add(house, hidden.add(door, wolf()));
  const shown = () => [house, hidden, door, hidden.children[1]].map(({ visible }) => visible);
  let whileDrawn: boolean[] = [];
  webgl.render.mockImplementation(() => {
    whileDrawn = shown();
  });
  programs.touch(door);
  expect([whileDrawn, shown()]).toEqual([
    [false, true, true, false],
    [true, false, true, true],
  ]);
  // A body that is about to be put on hangs nowhere yet.
  const mount = wolf();
  webgl.render.mockImplementation(() => expect(mount.parent).toBe(scene));
  webgl.render.mockClear();
  return programs.prepare(mount).then(() => expect([webgl.render.mock.calls.length, mount.parent]).toEqual([1, null]));
});
