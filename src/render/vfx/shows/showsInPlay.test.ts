// The great shows where play is untidy: at a wall, on a bridge, in a crowd, for one who comes late, and at a death.
import { expect, test } from 'vitest';
import { builtinWorld } from '../../../game/content/builtinWorld';
import { dawnholdCastleLayout } from '../../../game/content/castles/dawnhold';
import type { PlayerClass } from '../../../game/content/shared/constants';
import { groundHeight } from '../../../game/content/terrain/height';
import { currentWaterLevel } from '../../../game/content/terrain/water';
import { stopCast } from '../../../game/sim/casting/advanceCast';
import { dealDamage } from '../../../game/sim/combat/damage';
import { placeOnGround } from '../../../game/sim/movement/ground';
import { World } from '../../../game/sim/world/world';
import type { AbilityFxLayer } from '../abilityFxLayer';
import { GROUND_LIFT, groundOf } from '../draw/drape';
import { schoolLook } from '../visuals/palettes';
import { lookupSpellVisualSpec } from '../visuals/visualDefs';
import type { ShowStage } from './base/showStage';
import { audience, theatre } from './testTheatre';

const lasting = { name: '', duration: 30, remaining: 30, value: 0, school: 'holy' } as const;

function onTheGround({ ground }: ShowStage | AbilityFxLayer, axis: 'getX' | 'getY'): number[] {
  const { position } = ground.mesh.geometry.attributes;
  return Array.from({ length: ground.vertexCount }, (_, k) => position[axis](k));
}

test('who walks up to a falling meteor sees the rock where the others do, and not again once it is broken', async () => {
  const { world, cast, watchTick, frame, drawn, stage } = await theatre('mage', 'fire');
  const late = await audience(world, ['mage']);
  const rockHeight = ({ solids }: ShowStage) => {
    const rock = solids.group.children.find(({ visible, renderOrder }) => visible && renderOrder < 3);
    return (rock as ShowStage['air']['mesh'] | undefined)?.geometry.attributes.aRowY.getW(0) ?? Number.NaN;
  };
  cast('meteor');
  for (let tick = 0; tick < 32; tick++) {
    const events = world.tick();
    watchTick(events);
    if (tick >= 20) late.watchTick(events);
  }
  expect(Math.abs(rockHeight(late.stage) - rockHeight(stage))).toBeLessThan(0.3);
  expect(onTheGround(late.stage, 'getX')).toEqual(onTheGround(stage, 'getX'));

  // The event is there, and the snapshot still shows the cast.
  stage.onCastStop({ type: 'castStop', entityId: world.playerId, success: false });
  frame();
  expect(drawn()).toEqual([]);
  stopCast(world.ctx, world.player);
  late.watchTick(world.tick());
  expect(late.drawn()).toEqual([]);
});

test('an area climbs no castle wall that it touches, and lies on the planks of a dock', async () => {
  const seed = 1;
  const world = new World({
    seed,
    playerClass: 'mage',
    playerName: 'Ilse',
    world: { ...builtinWorld, camps: [], npcs: {} },
  });
  const { wx0, wz0, pad, walkAbs } = dawnholdCastleLayout;
  const [x, z] = [wx0 + 20, wz0 + 5];
  placeOnGround(world.ctx, world.player, x, z);
  expect([groundHeight(x, z, seed), groundHeight(x, wz0, seed)]).toEqual([expect.closeTo(pad.h), walkAbs]);
  const { stage, fx, route, frame } = await audience(world, ['mage'], groundOf(seed));
  const sourceId = world.playerId;
  route({ type: 'spellfxAt', fx: 'meteorFall', school: 'fire', ability: 'meteor', sourceId, x, z, radius: 8 });
  frame();
  expect(Math.max(...onTheGround(stage, 'getY'))).toBeCloseTo(pad.h + GROUND_LIFT, 1);

  // Nor does what the records lay down: a ring, a scorch, a warning, the aim and a cone.
  fx.rings.spawn({ x, y: pad.h, z }, 8, 1, 0, 1);
  fx.decals.spawn({ x, y: pad.h, z }, 8, 0, 'char', 1);
  fx.zones.warn(sourceId, { x, z }, 8, 1);
  fx.reticle.setAim({ x, z, radius: 8, school: 'fire', dimmed: false });
  fx.cones.wave({ x, z, facing: Math.PI, arc: 90 }, 6, 1, schoolLook('fire'));
  frame(0.3);
  expect(Math.max(...onTheGround(fx, 'getY'))).toBeCloseTo(pad.h + 0.5, 1);

  fx.clear();
  fx.reticle.setAim({ x: -70, z: 68, radius: 3, school: 'fire', dimmed: false });
  frame();
  expect(Math.min(...onTheGround(fx, 'getY'))).toBeGreaterThan(currentWaterLevel() + 0.5);
});

test('on a bridge a seal and a ring lie on the planks, not in the river', async () => {
  const bridge = (_x: number, _z: number, _level?: number, under = -9) => (under > 0 ? 0 : -4);
  const { world, frame, stage, fx } = await theatre('paladin', 'holy', bridge);
  fx.rings.spawn({ x: 0, y: 1, z: 0 }, 2, 1, 0, 1);
  world.player.auras.push({ ...lasting, id: 'divine_ascension', kind: 'divine_ascension', sourceId: world.playerId });
  frame();
  for (const batch of [stage, fx]) expect(Math.min(...onTheGround(batch, 'getY'))).toBeCloseTo(GROUND_LIFT);
});

test('the player’s own area is the last to lose its slot', async () => {
  const { world, route, frame, stage } = await theatre('mage', 'frost');
  const blizzard = { type: 'spellfxAt', fx: 'nova', school: 'frost', ability: 'blizzard', z: 0, radius: 7 } as const;
  route({ ...blizzard, sourceId: world.playerId, x: -30 });
  for (let k = 0; k < 12; k++) route({ ...blizzard, sourceId: 900 + k, x: k });
  frame();
  expect(Math.min(...onTheGround(stage, 'getX'))).toBe(-37);
});

test.each<[ability: string, PlayerClass, spec: string]>([
  ['consecration', 'paladin', 'protection'],
  ['aegis_first_dawn', 'paladin', 'holy'],
  ['blizzard', 'mage', 'frost'],
  ['frozen_orb', 'mage', 'frost'],
  ['drain_life', 'warlock', 'destruction'],
])('%s goes with its caster’s death', async (ability, cls, spec) => {
  const { world, wolf, cast, play, drawn } = await theatre(cls, spec);
  cast(ability);
  play(2.6);
  expect(drawn().length).toBeGreaterThan(0);
  dealDamage(world.ctx, wolf, world.player, 9e4, { school: 'physical', ability: null });
  play(0.1);
  expect([world.player.dead, drawn().length]).toEqual([true, 0]);
});

test.each<[ability: string, PlayerClass, spec: string, next: string, seconds: number]>([
  ['blizzard', 'mage', 'frost', 'fire', 3.4],
  ['frozen_orb', 'mage', 'frost', 'fire', 1.4],
  ['rune_of_power', 'mage', 'frost', 'fire', 4],
  ['rain_of_fire', 'warlock', 'destruction', 'demonology', 1.4],
])(
  '%s goes at once with a change of talents, also for one who came late',
  async (ability, cls, spec, next, seconds) => {
    const { world, wolf, cast, play, watchTick, drawn } = await theatre(cls, spec);
    const late = await audience(world, [cls]);
    const tickForBoth = () => {
      const events = world.tick();
      watchTick(events);
      late.watchTick(events);
    };
    cast(ability);
    // Talents are not changed in a fight.
    placeOnGround(world.ctx, wolf, 60, 60);
    play(0.2);
    for (const until = world.time + seconds; world.time < until; ) tickForBoth();
    const before = [drawn().length, late.drawn().length];
    expect(Math.min(...before)).toBeGreaterThan(0);
    world.player.inCombat = false;
    world.applyTalents({ spec: next, rows: {} });
    // What has already struck the ground glows on for a moment.
    for (let ticks = ability === 'rain_of_fire' ? 20 : 1; ticks > 0; ticks--) tickForBoth();
    expect([drawn().length, late.drawn().length]).toEqual([0, 0]);
  },
);

test.each<[ability: string, PlayerClass, spec: string]>([
  ['aegis_first_dawn', 'paladin', 'holy'],
  ['veilbound_march', 'paladin', 'protection'],
  ['valkyrs_calling', 'paladin', 'retribution'],
  ['umbral_anchor', 'warlock', 'affliction'],
  ['frostjaw_trap', 'hunter', 'survival'],
])('all that %s sets off on the ground has a look', async (ability, cls, spec) => {
  const { world, cast } = await theatre(cls, spec);
  cast(ability);
  const cues = Array.from({ length: 200 }, () => world.tick())
    .flat()
    .filter((event) => event.type === 'spellfxAt');
  expect(cues.length).toBeGreaterThan(0);
  expect(cues.filter((cue) => !lookupSpellVisualSpec(cue.ability ?? ''))).toEqual([]);
});
