import { BoxGeometry, Group, InstancedMesh, Mesh, MeshBasicMaterial, PointLight, Scene, Texture } from 'three';
import { expect, it } from 'vitest';
import type { Screen } from '../pacing/screen';
import { BuildLedger } from './buildLedger';
import { censusTarget } from './censusTarget';
import { createDrawStats } from './drawStats';
import { HitchAligner } from './hitchAligner';
import { inCategory } from './renderCategory';
import { gpuMemoryByLabel, RenderDiagnosticsSampler } from './renderDiagnostics';
import { measureSceneCensus } from './sceneCensus';

const meshes = (count: number, material = new MeshBasicMaterial()) =>
  new Group().add(...Array.from({ length: count }, () => new Mesh(new BoxGeometry(), material)));

/** Counts a call for each mesh that would be drawn, and another for its shadow. */
function stage(scene: Scene) {
  const render = { calls: 0, triangles: 0, points: 0, lines: 0 };
  const info = {
    render,
    memory: { textures: 3, geometries: 4 },
    programs: [],
    autoReset: false,
    reset: () => Object.assign(render, { calls: 0, triangles: 0 }),
  };
  const drawn = { lights: 0, failing: false, discarded: 0 };
  const screen = {
    webgl: { info, shadowMap: { enabled: true } },
    drawOnce(withShadows: boolean) {
      if (drawn.failing) throw new Error('lost');
      drawn.lights = 0;
      scene.traverseVisible((object) => {
        if (object instanceof PointLight && object.layers.mask !== 0) drawn.lights++;
        if (object instanceof Mesh && object.layers.mask !== 0) render.calls += withShadows ? 2 : 1;
      });
    },
    discardOutOfBand: () => drawn.discarded++,
  } as unknown as Screen;
  const context = { atMs: 0, tier: 'low', playerPosition: { x: 0, y: 0, z: 0 }, cameraPosition: { x: 0, y: 0, z: 0 } };
  return { drawn, take: () => measureSceneCensus(censusTarget(screen, scene), context) };
}

it('finds what each category draws, and puts all back', () => {
  const scene = new Scene();
  const hidden = Object.assign(inCategory('terrain', meshes(5)), { visible: false });
  const lit = inCategory('props', meshes(3)).add(new PointLight());
  scene.add(inCategory('terrain', meshes(2)), hidden, lit, meshes(1), new PointLight());
  const { drawn, take } = stage(scene);
  const census = take();
  expect(census).toMatchObject({ baseline: { calls: 12 }, shadow: { measured: true, calls: 6, callsShare: 0.5 } });
  expect(census.rows.map(({ category, roots, visibleRoots, calls }) => [category, roots, visibleRoots, calls])).toEqual(
    [
      ['props', 1, 1, 6],
      ['terrain', 2, 1, 4],
      ['unknown', 1, 1, 2],
    ],
  );
  expect([census.renders, census.residual.calls, hidden.visible, drawn.discarded]).toEqual([5, 0, false, 1]);

  drawn.failing = true;
  expect(take).toThrow('lost');
  drawn.failing = false;
  expect(take().baseline.calls).toBe(12);
});

it('never takes a light away, which would link every program anew', () => {
  const scene = new Scene();
  scene.add(inCategory('props', meshes(1)).add(new PointLight()));
  const screen = { webgl: { info: {} } } as Screen;
  const [root] = censusTarget(screen, scene).children();
  root.setVisible(false);
  const shown = stage(scene);
  shown.take();
  expect([root.visible, shown.drawn.lights]).toEqual([false, 1]);
  root.setVisible(true);
  expect(shown.take().baseline.calls).toBe(2);
});

it('books builds by kind, and keeps the slowest', () => {
  const ledger = new BuildLedger(2);
  for (const ms of [-1, Number.NaN, Number.POSITIVE_INFINITY]) ledger.record('zone:a', ms, 0);
  ledger.record('zone-wall:terrain', 900, 1);
  ledger.record('zone:a', 5, 10);
  ledger.record('view:mob', 2, 11);
  ledger.record('view:mob', 3, 12);
  expect(ledger.frameSpend).toMatchObject({ totalMs: 10, zoneMs: 5, viewMs: 5, count: 3, firstAtMs: 10 });
  ledger.beginFrame();
  const { kinds, worstFrame, slowest } = ledger.snapshot();
  expect(Object.keys(kinds)).toEqual(['zone-wall:terrain', 'zone:a', 'view:mob']);
  expect(worstFrame).toEqual({ ms: 10, count: 3, atMs: 10 });
  expect(slowest.map(({ ms }) => ms)).toEqual([5, 3]);
});

it("pairs a frame's length with the work of the frame before", () => {
  const aligner = new HitchAligner();
  aligner.atStart(10, 0, 0, 0);
  expect(aligner.atEnd(0, 16, 40, 2, 50, 0)).toBeNull();
  aligner.atStart(11, 0, 7, 0);
  expect(aligner.atEnd(60, 60, 1, 0, 3, 0)).toMatchObject({
    frameMs: 60,
    programs: 11,
    zoneBuildMs: 7,
    submitMs: 40,
    createdViews: 2,
    rendererMs: 50,
  });
  expect(aligner.atEnd(76, 16, 1, 0, 3, 0)).toBeNull();
});

it('counts the draws of a frame, and none from beside it', () => {
  const stats = createDrawStats();
  const counters = { calls: 100, triangles: 0, points: 0, lines: 0 };
  expect(stats.beginFrame(counters).calls).toBe(0);
  expect(stats.beginFrame({ ...counters, calls: 130 }).calls).toBe(30);
  stats.noteOutOfBand();
  expect(stats.beginFrame({ ...counters, calls: 40 }).calls).toBe(40);
});

it('estimates draws and memory, each thing once', () => {
  const map = Object.assign(new Texture(), { image: { width: 64, height: 64 }, generateMipmaps: false });
  const material = new MeshBasicMaterial({ map });
  const scene = new Scene();
  const town = inCategory('props', meshes(2, material));
  const crowd = inCategory('entity:mob', new Group()).add(new InstancedMesh(new BoxGeometry(), material, 3));
  scene.add(town, crowd);
  const host = { scene, counters: () => ({ programs: 4, textures: 1 }), isShutDown: () => false };
  const sampler = new RenderDiagnosticsSampler(host, true);
  expect(sampler.collect()).toMatchObject({ programDelta: 4, categories: { 'entity:mob': { triangles: 36 } } });
  expect(sampler.collect()).toMatchObject({ programDelta: 0, newMaterials: [], firstVisibleObjects: [] });
  const memory = gpuMemoryByLabel([
    { label: 'town', objects: [town] },
    { label: 'crowd', objects: [crowd], bytes: 0 },
  ]);
  expect(Object.keys(memory)).toEqual(['town: geometry', 'town: textures', 'crowd: geometry']);
  expect(memory['town: textures']).toBe(64 * 64 * 4);
});
