import { Group, PointLight, Scene, ShaderChunk, Vector3 } from 'three';
import { describe, expect, it } from 'vitest';
import { skyAt } from '../../game/content/shared/dayCycle';
import { keyDirection, snapToShadowTexels } from './daylight';
import { FlashLightPool } from './flashLightPool';
import { lightSite, nightLightUniforms, selectNightLights } from './nightLights';
import { PointLightBudget, patchPointLightShader } from './pointLights';
import { planPostPipeline } from './postPipeline';
import { type BiomeBlend, biomeBlendAt, stepSkyBiomeBlend } from './skyBlend';
import { planSkyResidency } from './skyResidency';
import { SpaceBackdrop } from './spaceBackdrop';

describe('the key light', () => {
  it('goes from sun to moon without a jump and never grazes', () => {
    const [before, now] = [keyDirection(skyAt(0), new Vector3()), new Vector3()];
    for (let second = 1; second <= 2400; second++) {
      keyDirection(skyAt(second / 2400), now);
      expect(now.y).toBeGreaterThanOrEqual(0.2599);
      expect(now.angleTo(before)).toBeLessThan(0.25);
      before.copy(now);
    }
  });

  it('moves its shadow map by whole texels only', () => {
    const direction = new Vector3(-0.4, 0.7, 0.3).normalize();
    const right = new Vector3(direction.z, 0, -direction.x).normalize();
    const up = new Vector3().crossVectors(direction, right);
    const point = new Vector3(13.37, 2.2, -71.9);
    snapToShadowTexels(direction, point, 0.05);
    for (const axis of [right, up]) expect(point.dot(axis) / 0.05).toBeCloseTo(Math.round(point.dot(axis) / 0.05));
    expect(point.distanceTo(new Vector3(13.37, 2.2, -71.9))).toBeLessThan(0.05);
  });
});

describe('the sky', () => {
  it.each([
    [{ from: 'marsh', to: 'peaks', t: 0.5 }],
    [{ from: 'frost', to: 'gale', t: 0 }],
    [{ from: 'peaks', to: 'vale', t: 0.5 }],
    [{ from: 'marsh', to: 'marsh', t: 0 }],
  ] as BiomeBlend[][])('reaches %o with no biome popping in or out', (target) => {
    const blend: BiomeBlend = { from: 'vale', to: 'marsh', t: 0.3 };
    const share = ({ from, to, t }: BiomeBlend, biome: string) => (from === biome ? 1 - t : 0) + (to === biome ? t : 0);
    for (let step = 0; step < 200; step++) {
      const before = { ...blend };
      stepSkyBiomeBlend(blend, target, 0.1);
      for (const biome of [before.from, before.to])
        expect(Math.abs(share(blend, biome) - share(before, biome))).toBeLessThan(0.026);
    }
    expect(blend).toEqual(target);
  });

  it('is the same pair on both sides of a border', () => {
    const [south, north] = [biomeBlendAt(0, 175), biomeBlendAt(0, 185)];
    expect([south.from, south.to]).toEqual([north.from, north.to]);
    expect(south.t).toBeLessThan(north.t);
  });

  it('keeps what is near or shown', () => {
    const regions = [0, 120, 300, 900, 950].map((minZ) => ({ key: minZ, minX: 0, maxX: 1, minZ, maxZ: minZ + 1 }));
    const plan = planSkyResidency({ regions, cameraX: 0, cameraZ: 0, resident: [300, 900, 950], pinned: [950] });
    expect(plan).toEqual({ ensure: [0, 120], evict: [900] });
  });

  it('links no program for the next rift', () => {
    expect(new SpaceBackdrop().dome.material).toBe(new SpaceBackdrop().dome.material);
  });
});

describe('local light', () => {
  it('takes the nearest lamps, ordered for the shader, and none by day', () => {
    const sites = Array.from({ length: 40 }, (_, i) =>
      lightSite(400 - 10 * i, 0, 0, { radius: i % 2 ? 30 : 5, color: 0xffffff, intensity: 20 }),
    );
    const query = {
      sites,
      entityLights: [],
      entityLightCount: 0,
      x: 0,
      z: 0,
      siteStrength: 1,
      entityStrength: 1,
      time: 0,
    };
    expect(selectNightLights(query)).toBe(26);
    const column = (values: Float32Array, part: number) => Array.from({ length: 26 }, (_, i) => values[i * 4 + part]);
    expect(Math.max(...column(nightLightUniforms.uNightLightPosR.value, 0))).toBe(260);
    const nearBounds = column(nightLightUniforms.uNightLightColor.value, 3);
    expect(nearBounds).toEqual(nearBounds.toSorted((a, b) => a - b));
    expect(selectNightLights({ ...query, siteStrength: 0.001 })).toBe(0);
  });

  it('draws twenty torches with a fixed number of lights, the nearest lit', () => {
    const scene = new Scene();
    const budget = new PointLightBudget(scene, 4);
    const torches = new Group();
    for (let i = 20; i > 0; i--) torches.add(new PointLight(0xffffff, 5).translateX(3 * i));
    budget.adoptAllIn(torches);
    scene.add(torches);
    budget.sync(new Vector3(), 0.5, 0);
    const drawn = (scene.getObjectsByProperty('isPointLight', true) as PointLight[]).filter(({ layers }) =>
      layers.isEnabled(0),
    );
    expect(drawn.map(({ intensity, position }) => (intensity > 0 ? position.x : 'dark'))).toEqual([
      3,
      6,
      'dark',
      'dark',
    ]);
    expect(patchPointLightShader(ShaderChunk.lights_fragment_begin)).toBe(ShaderChunk.lights_fragment_begin);
    expect(() => patchPointLightShader('getPointLightInfo();')).toThrow('anchor order changed');
  });

  it('lights a weapon that was hidden from the start while its bearer is shown', () => {
    const scene = new Scene();
    const budget = new PointLightBudget(scene, 1);
    const bearer = new Group();
    const glow = Object.assign(new PointLight(0xffffff, 5), { visible: false, userData: { budgetDynamic: true } });
    budget.adopt(glow);
    const isLit = () => {
      for (let frame = 0; frame < 12; frame++) budget.sync(new Vector3(), 1, 0);
      return (scene.children[0] as PointLight).intensity > 0;
    };
    expect(isLit()).toBe(false);
    scene.add(bearer.add(glow));
    expect(isLit()).toBe(true);
    bearer.visible = false;
    expect(isLit()).toBe(false);
  });

  it('lets a flash die away', () => {
    const scene = new Scene();
    const pool = new FlashLightPool(scene, 1);
    pool.pulse({ x: 0, y: 0, z: 0 }, 'fire');
    pool.update(0.225);
    expect((scene.children[0] as PointLight).intensity).toBeCloseTo(1.5);
  });
});

it('plans the finish by the flags', () => {
  const all = {
    ao: true,
    aoFullRes: false,
    bloom: true,
    smaa: true,
    fxaa: true,
    msaaSamples: 4,
    brush: true,
    bloomScale: 1,
    gradeOnly: false,
  };
  expect(planPostPipeline(all)).toMatchObject({
    composerPasses: ['ao-scene', 'bloom', 'output-grade', 'screen-fx', 'smaa'],
    aoScale: 0.5,
    composerSamples: 0,
    gradeFxaa: false,
  });
  expect(planPostPipeline({ ...all, gradeOnly: true })).toMatchObject({
    composerPasses: ['render', 'output-grade'],
    gradeFxaa: true,
    supportsDynamicResolution: true,
  });
});
