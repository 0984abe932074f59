import { BoxGeometry, Color, Matrix4, type Mesh, MeshBasicMaterial, Vector3 } from 'three';
import { describe, expect, it, vi } from 'vitest';
import { installWorld, zoneAt } from '../../game/content/activeWorld';
import { builtinWorld } from '../../game/content/builtinWorld';
import { runAtOnce } from '../../game/content/shared/steps';
import { buildTerrainChunk, type ChunkParams } from '../../game/content/terrain/chunk';
import { dressingKindFor } from '../../game/content/terrain/growth/undergrowth';
import { terrainEditsMutated, terrainHeight } from '../../game/content/terrain/lattice';
import { roadDistance } from '../../game/content/terrain/roads';
import { graphicsProfile } from '../../game/settings/graphics';
import { ZoneBuildWorkerPool } from './chunkWorkers';
import { TerrainView } from './ground';
import { GhostPool } from './plants/occluders';
import { Plant } from './plants/plant';
import { PlantBatch } from './plants/plantBatch';
import { growTufts, TUFT_STRIDE } from './plants/tufts';
import { bakeSwellGate, waterGapRegions, wetGridIndices } from './water/waterSheet';

const SEED = 20061;
const params = (x0: number, z0 = 0): ChunkParams => ({
  x0,
  z0,
  size: 64,
  spacing: 2,
  seed: SEED,
  withSplat: true,
  skirtSpan: 2,
  lowShade: false,
});

describe('the worker pool', () => {
  it('serves urgent jobs first, and answers null for all once its last worker has died', async () => {
    const worker = { postMessage: vi.fn(), terminate: vi.fn(), onmessage: vi.fn(), onerror: vi.fn() };
    const pool = new ZoneBuildWorkerPool([worker as unknown as Worker]);
    const jobs = [1, 2, 3].map((x0) => pool.buildChunk(params(x0), { urgent: x0 === 3 }));
    worker.onmessage({ data: { id: 1, ok: true, kind: 'chunk' } });
    expect(worker.postMessage.mock.calls.map(([{ id, x0 }]) => [id, x0])).toEqual([
      [1, 1],
      [2, 3],
    ]);
    worker.onerror();
    const answers = await Promise.all([...jobs, pool.buildChunk(params(4))]);
    expect(answers.map(Boolean)).toEqual([true, false, false, false]);
  });

  it('hands out what was begun before anybody asked, once and only for the land as it was', async () => {
    const worker = { postMessage: vi.fn(), terminate: vi.fn(), onmessage: vi.fn() };
    const pool = new ZoneBuildWorkerPool([worker as unknown as Worker]);
    const answer = () => worker.onmessage({ data: { id: 0, ok: true, kind: 'chunk' } });
    pool.begin([{ ...params(0), kind: 'chunk' }]);
    answer();
    expect(await pool.buildChunk(params(0))).not.toBeNull();
    expect(worker.postMessage).toHaveBeenCalledTimes(1);
    void pool.buildChunk(params(0));
    answer();
    pool.begin([{ ...params(64), kind: 'chunk' }]);
    answer();
    pool.learnEdits(undefined, false);
    const built = worker.postMessage.mock.calls.length;
    void pool.buildChunk(params(64));
    expect(worker.postMessage).toHaveBeenCalledTimes(built + 1);
  });

  it('looks for far woods with one worker at most, and never while ground is wanted', () => {
    const asked: string[] = [];
    const workers = ['a', 'b'].map((name) => ({
      postMessage: ({ kind }: { kind: string }) => void asked.push(`${name}:${kind}`),
      terminate() {},
      onmessage: (_: unknown) => {},
    }));
    const pool = new ZoneBuildWorkerPool(workers as unknown as Worker[]);
    const woods = { seed: SEED, dense: false, minX: 0, maxX: 64, minZ: 0, maxZ: 64 };
    void pool.findFarStand(woods);
    void pool.findFarStand(woods);
    void pool.buildChunk(params(0));
    void pool.buildChunk(params(64));
    expect(asked).toEqual(['a:far-stand', 'b:chunk']);
    workers[0].onmessage({ data: { ok: false } });
    workers[1].onmessage({ data: { ok: false } });
    expect(asked.slice(2)).toEqual(['a:chunk', 'b:far-stand']);
  });
});

describe('the near ground, built without workers', () => {
  const view = () =>
    new TerrainView(
      SEED,
      { ...graphicsProfile(), levels: { ...graphicsProfile().levels, terrainDetail: 1 } },
      new MeshBasicMaterial(),
      100,
    );

  it('covers every point near a moving camera exactly once', async () => {
    const terrain = view();
    await terrain.ensureZone(zoneAt(0, 0), () => {}, { priority: { x: 0, z: 0 } });
    for (const z of [0, 40, 80]) {
      terrain.update(0, z);
      const boxes = (terrain.group.children as Mesh[])
        .filter(({ visible }) => visible)
        .map(({ geometry }) => geometry.boundingBox);
      for (const [x, dz] of [
        [1, 1],
        [-63, 65],
        [65, -63],
        [1, 91],
      ]) {
        expect(
          boxes.filter((box) => box && box.min.x < x && x < box.max.x && box.min.z < z + dz && z + dz < box.max.z),
        ).toHaveLength(1);
      }
      await vi.waitFor(() => expect(terrain.pendingChunks).toBe(0));
      expect(terrain.fineChunkAt(0, z + 90)).not.toBeNull();
    }
    terrain.dispose();
  });

  it('comes first where it is asked for, and then as far as it reaches', async () => {
    const terrain = view();
    const readyFar = async (within?: number) => {
      terrain.update(200, 200, within);
      await vi.waitFor(() => expect(terrain.pendingChunks).toBe(0));
      return terrain.readyFar;
    };
    expect(await readyFar(20)).toBeLessThan(100);
    expect(await readyFar()).toBeGreaterThanOrEqual(100);
    terrain.dispose();
  });

  it('also takes up an edit that comes while it is being built', async () => {
    const world = { ...builtinWorld, terrainEdits: [...builtinWorld.terrainEdits] };
    installWorld(world);
    const terrain = view();
    const standing = terrain.ensureZone(zoneAt(0, 0), () => {}, { priority: { x: 0, z: 0 } });
    await new Promise((begun) => setTimeout(begun, 5));
    const touched = { minX: 0, maxX: 60, minZ: 0, maxZ: 60 };
    world.terrainEdits.push({ x: 30, z: 30, radius: 30, delta: 40, falloff: 'flat' });
    terrainEditsMutated(touched);
    terrain.rebuildRegion(touched);
    await standing;
    terrain.update(0, 0);
    await vi.waitFor(() => expect(terrain.pendingChunks).toBe(0));
    const { positions = [] } = terrain.fineChunkAt(30, 30) ?? {};
    const corner = positions.findIndex((_, i) => i % 3 === 0 && positions[i] === 30 && positions[i + 2] === 30);
    expect(positions[corner + 1]).toBe(terrainHeight(30, 30, SEED));
    installWorld(null);
    terrain.dispose();
  });

  it('fails those who wait when it is thrown away', async () => {
    const terrain = view();
    const waiting = terrain.ensureZone(zoneAt(0, 0), () => {}, { priority: { x: 0, z: 0 } });
    terrain.cancelStreaming();
    await expect(waiting).rejects.toThrow('cancelled');
  });
});

describe('water', () => {
  it('leaves out dry cells and lies still beside them', () => {
    const depths = [-2, -2, 0.2, 3, 3, -2, -2, 0.2, 3, 3];
    expect(wetGridIndices(depths, 5, 2)).toHaveLength(3 * 6);
    expect([...bakeSwellGate(depths, 5, 2, 0.3)].slice(0, 5)).toEqual([0, 0, 0, 0, 1]);
  });

  it('fills exactly what no zone covers', () => {
    const world = { minX: 0, maxX: 20, minZ: 0, maxZ: 10 };
    expect(waterGapRegions([{ ...world, maxX: 8 }], world)).toEqual([{ ...world, minX: 8 }]);
    expect(waterGapRegions([world], world)).toEqual([]);
  });
});

describe('plants', () => {
  const oak = (x: number, z = 0) =>
    new Plant('oak_1', 'core', x, 0, z, 1, { turn: 0, leaves: new Color(), solid: new Color() });

  it('fades the tree before the camera, not its neighbour, and brings it back', () => {
    const pool = new GhostPool(() => new MeshBasicMaterial(), false);
    const trees = [oak(0, 6), oak(5, 6)];
    const look = (eyeZ: number) =>
      pool.updateOccluderFades(trees, new Vector3(0, 5, eyeZ), new Vector3(0, 1.3, 0), 0.05, false);
    for (let frame = 0; frame < 10; frame++) look(9);
    look(-9);
    expect(trees.map(({ ghosted }) => ghosted)).toEqual([true, false]);
    for (let frame = 0; frame < 3; frame++) look(-9);
    expect(trees[0].ghosted).toBe(false);
    // Its leaves hide half the picture, though not the player.
    const beside = oak(4.6, 9);
    pool.updateOccluderFades([beside], new Vector3(0, 5, 9), new Vector3(0, 1.3, 0), 0.05, false);
    expect(beside.ghosted).toBe(true);
  });

  it('clears the bush that hides a hero, and leaves those that he can be seen over', () => {
    const pool = new GhostPool(() => new MeshBasicMaterial(), false);
    const bushes = [1, 5, -2].map(
      (z) => new Plant('bush_1', 'bush', 0, 0, z, 0.9, { turn: 0, leaves: new Color(), solid: new Color() }),
    );
    pool.updateOccluderFades(bushes, new Vector3(0, 3.1, 7.3), new Vector3(0, 1.3, 0), 0.05, false);
    expect(bushes.map(({ ghosted }) => ghosted)).toEqual([true, false, false]);
  });

  it('lays a boulder on the slope that it rests on, with no side in the air', () => {
    const boulder = new Plant('rock_1', 'rock', 9, 5, 0, 1, {
      turn: 1,
      leaves: new Color(),
      solid: new Color(),
      rise: [0.6, -0.3],
    });
    const place = new Matrix4().fromArray(boulder.matrix);
    for (const [x, z] of [
      [1, 0],
      [0, 1],
      [-1, 1],
    ]) {
      const foot = new Vector3(x, 0, z).applyMatrix4(place);
      expect(foot.y).toBeCloseTo(5 + 0.6 * (foot.x - 9) - 0.3 * foot.z);
    }
  });

  it('packs those that throw shadows first, losing none', () => {
    const batch = new PlantBatch(
      [{ geometry: new BoxGeometry(), surface: 'Bark', picture: null }],
      () => new MeshBasicMaterial(),
      4,
    );
    for (const x of [1, 2, 3, 4, 5]) batch.add(oak(x), 1, x % 2 === 0);
    expect([0, 1, 2, 3].map((slot) => batch.meshes[0].instanceMatrix.array[slot * 16 + 12])).toEqual([2, 4, 3, 1]);
  });

  it('keeps grass off the road', () => {
    const ground = buildTerrainChunk(params(0, -64));
    const tufts = runAtOnce(growTufts(16, -48, ground, SEED, 1));
    const more = runAtOnce(growTufts(32, -48, ground, SEED, 1));
    const all = [...tufts, ...more];
    const distances = all.flatMap((x, at) => (at % TUFT_STRIDE === 0 ? [roadDistance(x, all[at + 2])] : []));
    expect(Math.min(...distances)).toBeGreaterThan(1.5);
    expect(Math.min(...distances)).toBeLessThan(4);
  });

  it('keeps grass out of the stones round a fire', () => {
    const [x, z] = [-250, 881];
    expect(builtinWorld.props.campfires).toContainEqual([x, z]);
    const tufts = runAtOnce(growTufts(-256, 880, buildTerrainChunk(params(-256, 832)), SEED, 1));
    const distances = [...tufts].flatMap((foot, at) =>
      at % TUFT_STRIDE === 0 ? [Math.hypot(foot - x, tufts[at + 2] - z)] : [],
    );
    expect(Math.min(...distances)).toBeGreaterThan(0.7);
    expect(Math.min(...distances)).toBeLessThan(3);
  });

  it('leaves no clump on the lawn of the ball game', () => {
    const tufts = runAtOnce(growTufts(-16, -112, buildTerrainChunk(params(-64, -128)), SEED, 1));
    const heights = [...tufts].filter((_, at) => at % TUFT_STRIDE === TUFT_STRIDE - 2);
    expect(heights.length).toBeGreaterThan(50);
    expect(Math.max(...heights)).toBeLessThan(0.3);
  });

  it.each([
    ['vale', 0.459, 'bushFlowers'],
    ['vale', 0.46, 'fern'],
    ['marsh', 0.3, 'fern'],
    ['peaks', 0.99, 'fern'],
  ] as const)('in the %s a roll of %d is a %s', (biome, roll, kind) => expect(dressingKindFor(biome, roll)).toBe(kind));
});
