// The great shows against the rules that they picture.
import { Group, type Material } from 'three';
import { describe, expect, test, vi } from 'vitest';
import type { PlayerClass } from '../../../game/content/shared/constants';
import { pushBackCast, stopCast } from '../../../game/sim/casting/advanceCast';
import { addMob, testWorld } from '../../../game/sim/world/testWorld';
import type { WorldEvent } from '../../../game/sim/world/worldEvent';
import type { CharacterVisual } from '../../characters/characterVisual';
import { GROUND_LIFT } from '../draw/drape';
import { GEM } from './base/forms';
import { RECONCILE_SECONDS } from './channelStopLatch';
import { travelIntensity } from './druidShows';
import { SLAB } from './shamanShows';
import { MODULES, ShowLoader } from './showLoader';
import { emptyTheatre, theatre } from './testTheatre';
import { FEL_ROCK } from './warlock/felMeteors';
import { planFelMeteorShower } from './warlock/felShowerPlan';
import { STARBURST } from './warlock/sentence';

type Theatre = Awaited<ReturnType<typeof theatre>>;
type Row = [ability: string, PlayerClass, spec: string];

const lasting = { name: '', duration: 30, remaining: 30, value: 0, school: 'shadow' } as const;

function groundVertices({ stage }: Theatre): [x: number, y: number, z: number][] {
  const { position } = stage.ground.mesh.geometry.attributes;
  return Array.from({ length: stage.ground.vertexCount }, (_, k) => [
    position.getX(k),
    position.getY(k),
    position.getZ(k),
  ]);
}

describe('pictures meet the rules', () => {
  test.each<Row>([
    ['needle_of_fate', 'warlock', 'affliction'],
    ['mercy_lance', 'paladin', 'holy'],
    ['meteor', 'mage', 'fire'],
    ['sunward_disc', 'paladin', 'protection'],
  ])('%s lands with its damage', async (ability, cls, spec) => {
    const { world, cast, play, blows, impacts } = await theatre(cls, spec);
    const bounces = ability === 'sunward_disc';
    if (bounces) Object.assign(addMob(world, 'forest_wolf', { x: 8, z: 18 }, 1), { hp: 9e4, maxHp: 9e4, moveSpeed: 0 });
    cast(ability);
    play(2.9);
    expect(impacts).toHaveLength(bounces ? 2 : 1);
    for (const [k, { time }] of impacts.entries()) expect(Math.abs(time - blows[k])).toBeLessThan(0.075);
  });

  test('a meteor waits for a cast that is pushed back, and goes with one that is broken', async () => {
    const { world, cast, play, drawn, stage, impacts } = await theatre('mage', 'fire');
    const rockHeight = () => {
      const rock = stage.solids.group.children.find(({ visible, renderOrder }) => visible && renderOrder < 3);
      return (rock as (typeof stage)['air']['mesh'] | undefined)?.geometry.attributes.aRowY.getW(0);
    };
    cast('meteor');
    play(1);
    pushBackCast(world.ctx, world.player);
    play(1.05);
    // On the ground its middle is 1.25 high.
    expect(rockHeight()).toBeGreaterThan(2.5);
    play(0.3);
    expect(rockHeight()).toBeLessThan(2);
    stopCast(world.ctx, world.player);
    play(0.05);
    expect([drawn(), impacts]).toEqual([[], []]);
  });

  test('the Colossus stands where its meteor falls, and its pulses bring no second one', async () => {
    const { world, cast, play, stage, fx } = await theatre('warlock', 'destruction');
    cast('summon_infernal');
    play(0.2);
    expect(stage.solids.countOf(FEL_ROCK)).toBe(1);
    play(0.2);
    const colossus = [...world.entities.values()].find(({ ownerId }) => ownerId === world.playerId);
    const crater = fx.decals.slots.all.find(({ active }) => active)?.cloth;
    expect(
      Math.hypot((crater?.x ?? 99) - (colossus?.pos.x ?? 0), (crater?.z ?? 99) - (colossus?.pos.z ?? 0)),
    ).toBeLessThan(0.5);
    for (let ticks = 0; ticks < 50; ticks++) {
      play(0.05);
      expect(stage.solids.countOf(FEL_ROCK)).toBe(0);
    }
  });

  test.each<[...Row, radius: number]>([
    ['blizzard', 'mage', 'frost', 7],
    ['rain_of_fire', 'warlock', 'destruction', 7],
    ['rings_of_frost', 'mage', 'frost', 6],
  ])(
    '%s lies on a slope at its true radius, also for who comes late, and ends with its area',
    async (ability, cls, spec, radius) => {
      const slope = (x: number, z: number) => 0.4 * x + Math.sin(z);
      const show = await theatre(cls, spec, slope);
      show.world.player.auras.push({
        ...lasting,
        id: 'destruction_ruin',
        kind: 'destruction_ruin',
        stacks: 5,
        sourceId: 0,
      });
      show.options.hearsEvents = false;
      show.cast(ability);
      show.play(cls === 'mage' ? 2.3 : 0.3);
      show.options.hearsEvents = true;
      show.play(0.8);
      const vertices = groundVertices(show);
      expect(Math.max(...vertices.map(([x]) => x))).toBeCloseTo(radius);
      for (const [x, y, z] of vertices) expect(y).toBeCloseTo(slope(x, z) + GROUND_LIFT, 3);
      show.world.ctx.groundAoEs.length = show.wolf.auras.length = 0;
      show.play(3);
      expect(show.drawn()).toEqual([]);
    },
  );

  test('a rain is the same for all who watch, and its last rock lands within it', () => {
    const rain = { x: 3, z: 9, radius: 7, duration: 6, sourceId: 4, densityScale: 1 };
    const plan = planFelMeteorShower(rain);
    expect(plan).toEqual(planFelMeteorShower({ ...rain }));
    expect(
      [plan, planFelMeteorShower({ ...rain, densityScale: 0 }), planFelMeteorShower({ ...rain, duration: 8 })].map(
        ({ length }) => length,
      ),
    ).toEqual([33, 14, 40]);
    expect(Math.max(...plan.map(({ at, fallDuration }) => at + fallDuration))).toBeLessThan(6);
  });

  test('a Sentence grows with what was spent, and plays out on the corpse', async () => {
    const seen = [];
    for (const [level, threads] of [
      [20, 0],
      [80, 3],
      [100, 3],
    ]) {
      const { world, wolf, route, play, stage } = await theatre('warlock', 'demonology');
      route({
        type: 'spellfx',
        fx: 'sentenceBurst',
        school: 'shadow',
        sourceId: world.playerId,
        targetId: wolf.id,
        level,
        threads,
      });
      wolf.dead = true;
      wolf.corpseTimer = 60;
      route({ type: 'death', entityId: wolf.id } as WorldEvent);
      play(1);
      seen.push({ sprites: stage.sprites.count, cataclysm: stage.solids.countOf(STARBURST) });
    }
    expect(seen).toEqual([
      { sprites: 38, cataclysm: 0 },
      { sprites: 56, cataclysm: 0 },
      { sprites: 70, cataclysm: 1 },
    ]);
  });

  test('the burning pact has a shard for each pulse left, and only for its own warlock', async () => {
    const { wolf, cast, play, stage } = await theatre('warlock', 'destruction');
    cast('immolate');
    const shards = [3, 3].map((seconds) => {
      play(seconds);
      return stage.solids.countOf(GEM);
    });
    expect(shards).toEqual([5, 4]);
    for (const aura of wolf.auras) aura.sourceId = -5;
    play(0.05);
    expect(stage.solids.countOf(GEM)).toBe(0);
  });
});

describe.each<Row>([
  ['aegis_first_dawn', 'paladin', 'holy'],
  ['avenging_wrath', 'paladin', 'holy'],
  ['divine_protection', 'paladin', 'holy'],
  ['sun_gods_verdict', 'paladin', 'retribution'],
  ['ice_block', 'mage', 'frost'],
  ['blazing_barrier', 'mage', 'fire'],
  ['fireball_form', 'mage', 'fire'],
  ['temporal_hourglass', 'mage', 'arcane'],
  ['umbral_anchor', 'warlock', 'destruction'],
  ['drain_life', 'warlock', 'destruction'],
  ['shadow_word_pain', 'priest', 'shadow'],
])('%s', (ability, cls, spec) => {
  test('is drawn from its state alone, stands still under reduced motion, and ends with that state', async () => {
    const { world, views, wolf, cast, play, frame, drawn, options } = await theatre(cls, spec);
    Object.assign(options, { hearsEvents: false, reducedMotion: true });
    cast(ability);
    play(2.6);
    const first = drawn();
    expect(first.length).toBeGreaterThan(0);
    frame(0.13);
    expect(drawn()).toEqual(first);

    options.reducedMotion = false;
    for (const view of views.values()) view.distance = 200;
    play(3);
    expect(drawn()).toEqual([]);
    for (const view of views.values()) view.distance = 0;
    world.player.auras.length = wolf.auras.length = 0;
    play(0.05);
    expect(drawn()).toEqual([]);
  });
});

test.each(['ends', 'dies', 'is out of range'])(
  'a paladin whose Ascension %s stands on the ground again',
  async (how) => {
    const { world, views, frame } = await theatre('paladin', 'holy');
    const view = views.get(world.playerId);
    if (!view) throw new Error('He has no view');
    const root = new Group();
    view.visual = { root, animator: { strikeShare: null }, stoop() {} } as unknown as CharacterVisual;
    const liftAfterFrames = () => {
      for (let k = 0; k < 2; k++) {
        view.footwork.step(view, undefined, 0.016);
        frame();
      }
      return root.position.y;
    };
    world.player.auras.push({ ...lasting, id: 'divine_ascension', kind: 'divine_ascension', sourceId: world.playerId });
    expect(liftAfterFrames()).toBeGreaterThan(0.3);
    if (how === 'ends') world.player.auras.length = 0;
    else if (how === 'dies') world.player.dead = true;
    else view.distance = 200;
    expect(liftAfterFrames()).toBe(0);
  },
);

test.each([
  [8, 4],
  [20, 6],
])('at level %i a rain of fire is one shower of %i seconds, which ends with it', async (level, seconds) => {
  const { world, cast, play, stage } = await theatre('warlock', 'destruction');
  cast('rain_of_fire', level);
  while (world.ctx.groundAoEs.length === 0) play(0.05);
  play(seconds - 0.4);
  expect(stage.solids.countOf(FEL_ROCK)).toBeGreaterThan(0);
  play(0.5);
  expect(stage.solids.countOf(FEL_ROCK)).toBe(0);
  // The last craters cool.
  play(0.7);
  expect(stage.ground.vertexCount).toBe(0);
});

test('the ground heaves within the area of a quake, and lies still after it', async () => {
  const { world, wolf, cast, play, stage } = await theatre('shaman', 'elemental');
  cast('earthquake');
  play(1);
  const { aRowX, aRowZ } = (stage.solids.group.children[SLAB.index] as typeof stage.air.mesh).geometry.attributes;
  const away = Array.from({ length: stage.solids.countOf(SLAB) }, (_, k) =>
    Math.hypot(aRowX.getW(k) - wolf.pos.x, aRowZ.getW(k) - wolf.pos.z),
  );
  expect(away.length).toBeGreaterThan(10);
  expect(Math.max(...away)).toBeLessThan(8);
  while (world.ctx.groundAoEs.length > 0) play(0.05);
  play(2);
  expect(stage.solids.countOf(SLAB)).toBe(0);
});

test('a drain beam neither flickers before its snapshot comes, nor comes back with a stale one', async () => {
  const { world, wolf, route, frame, stage } = await theatre('warlock', 'destruction');
  const { player } = world;
  const beamIn = (seconds: number) =>
    new Set(
      Array.from({ length: 60 * seconds }, () => {
        frame();
        return stage.air.vertexCount > 0;
      }),
    );
  player.targetId = wolf.id;
  route({ type: 'castStart', entityId: player.id, ability: 'drain_life', time: 5 });
  expect(beamIn(0.2)).toEqual(new Set([true]));
  Object.assign(player, { castingAbility: 'drain_life', channeling: true, castTargetId: wolf.id, castRemaining: 4 });
  expect(beamIn(1)).toEqual(new Set([true]));
  route({ type: 'castStop', entityId: player.id, success: false });
  expect(beamIn(RECONCILE_SECONDS - 0.1)).toEqual(new Set([false]));
  // Another victim is another channel.
  player.castTargetId = addMob(world, 'forest_wolf', { x: 4, z: 9 }).id;
  expect(beamIn(0.05)).toEqual(new Set([true]));
  player.castingAbility = null;
  expect(beamIn(0.05)).toEqual(new Set([false]));
});

test('streaks come with speed in travel form, and never under reduced motion', () => {
  const cases: Parameters<typeof travelIntensity>[] = [
    [true, 7, false],
    [true, 9.8, true],
    [false, 12, false],
    [true, 900, false],
  ];
  expect(cases.map((given) => travelIntensity(...given))).toEqual([0, 0, 0, 0]);
  expect(travelIntensity(true, 9.8, false)).toBeCloseTo(0.8);
});

test.each<PlayerClass>(['paladin', 'mage', 'warlock'])(
  'no cue, however wrong, breaks the shows of the %s',
  async (cls) => {
    const { world, route, play, drawn, stage } = await theatre(cls, '');
    const failure = vi.spyOn(console, 'error');
    const { cues, groundCues } = Reflect.get(stage, 'tables') as Record<string, Map<string, unknown>>;
    const kinds = [
      'nova',
      'tick',
      'burst',
      'projectile',
      'selfCast',
      'meteorFall',
      'orb',
      'paladinSunwardDisc',
      'unheard of',
    ];
    for (const sourceId of [-77, world.playerId]) {
      for (const fx of kinds) {
        const common = { school: 'fire', sourceId, targetId: -78, level: Number.NaN } as const;
        for (const key of cues.keys())
          for (const named of [{ fx, ability: key }, { fx: key }])
            route({ type: 'spellfx', ...common, ...named, radius: Number.NaN });
        for (const ability of groundCues.keys())
          for (const radius of [Number.NaN, -3, Infinity, undefined])
            route({ type: 'spellfxAt', ...common, fx, ability, x: 1, z: 2, radius });
        play(0.4);
        expect(drawn().every(Number.isFinite)).toBe(true);
      }
    }
    play(12);
    expect(drawn()).toEqual([]);
    expect(failure).not.toHaveBeenCalled();
    failure.mockRestore();
  },
);

test('a show that fails is told once, and the others are still drawn', async () => {
  const { stage, cast, play, drawn } = await theatre('mage', 'frost');
  const failure = vi.spyOn(console, 'error').mockImplementation(() => {});
  const broken = () => {
    throw new Error('broken');
  };
  stage.engage(() => [{ draw: broken, cues: { ice_block: broken } }]);
  cast('ice_block');
  play(0.5);
  expect(drawn().length).toBeGreaterThan(0);
  // In its frame, and at its cue.
  expect(failure).toHaveBeenCalledTimes(2);
  failure.mockRestore();
});

test('all that the shows own on the graphics card is released with them', async () => {
  const { stage, meshes } = await theatre('warlock', 'affliction');
  const held = new Set(meshes().flatMap(({ geometry, material }) => [geometry, material as Material]));
  for (const thing of held) thing.addEventListener('dispose', () => held.delete(thing));
  stage.dispose();
  expect([held.size, stage.group.parent]).toEqual([0, null]);
});

test('a class is fetched when it is first seen, after the first step, and again if that failed', async () => {
  const world = testWorld({ playerClass: 'rogue' });
  const { fx, director, scene, seeEverybody } = emptyTheatre(world);
  const loader = new ShowLoader(scene, director);
  const warning = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const fetchMage = vi.spyOn(MODULES as Required<typeof MODULES>, 'mage').mockRejectedValueOnce(new Error('offline'));
  const lookAt = (time: number) => {
    fx.time = time;
    seeEverybody();
    loader.look();
  };
  world.addPlayer('mage', 'Ilse');
  lookAt(0.5);
  expect(fetchMage).not.toHaveBeenCalled();
  lookAt(2);
  await vi.waitFor(() => expect(warning).toHaveBeenCalled());
  lookAt(3);
  expect([fetchMage.mock.calls.length, director.shows]).toEqual([1, null]);
  lookAt(30);
  await vi.waitFor(() => expect([...loader.loaded]).toEqual(['mage']), 5000);
  vi.restoreAllMocks();
});
