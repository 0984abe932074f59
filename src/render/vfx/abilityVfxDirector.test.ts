// The effects, fed by a real world.
import { Frustum, Matrix4, type Mesh, PerspectiveCamera } from 'three';
import { expect, test, vi } from 'vitest';
import { abilityDefs, abilityList } from '../../game/content/abilities/abilityDefs';
import { buildAbilityAtRank } from '../../game/content/abilities/known';
import { type PlayerClass, TICK_SECONDS } from '../../game/content/shared/constants';
import { angleToward, distXZ, wrapAngle } from '../../game/content/shared/geometry';
import { interruptMechanics } from '../../game/sim/mobs/mechanics';
import type { Aura } from '../../game/sim/world/aura';
import { addMob, testWorld } from '../../game/sim/world/testWorld';
import type { WorldEvent } from '../../game/sim/world/worldEvent';
import { AbilityFxLayer } from './abilityFxLayer';
import { AbilityVfxDirector } from './abilityVfxDirector';
import { drawCcBand, strongestCrowdControl } from './crowdControl';
import { GROUND_LIFT } from './draw/drape';
import { warnOfCast, warnOfCleave } from './ground/comingBlows';
import { HeldVisuals } from './heldVisuals';
import type { VfxHost } from './host';
import { PARTICLE_CAPACITY } from './vfxEmitter';
import { schoolLook } from './visuals/palettes';
import { lookupSpellVisualSpec } from './visuals/visualDefs';

const FRAMES_A_TICK = 3;

function scene(playerClass: PlayerClass = 'mage', groundAt = (_x: number, _z: number) => 0) {
  const world = testWorld({ playerClass, level: 8 });
  const wolf = addMob(world, 'forest_wolf', { x: 0, z: 24 }, 1);
  Object.assign(wolf, { hp: 9000, maxHp: 9000, moveSpeed: 0 });
  world.player.targetId = wolf.id;
  const camera = new PerspectiveCamera(60, 1.6, 0.3, 900);
  camera.position.set(0, 12, -40);
  camera.lookAt(0, 0, 10);
  camera.updateMatrixWorld();
  const frustum = new Frustum().setFromProjectionMatrix(
    new Matrix4().multiplyMatrices(camera.projectionMatrix, camera.matrixWorldInverse),
  );
  const anchorOf: VfxHost['anchorOf'] = (id, share, out) => {
    const unit = world.entities.get(id);
    if (unit) out.copy(unit.pos).y += 2 * share;
    return unit !== undefined;
  };
  const ignore = () => {};
  const impacts: number[] = [];
  const shakes: number[] = [];
  const fx = new AbilityFxLayer({
    camera,
    groundAt,
    anchorOf,
    handOf: (id, _hand, out) => anchorOf(id, 0.6, out),
    heightOf: () => 2,
    facingOf: () => 0,
    lightPulse: ignore,
    setAuraGlow: ignore,
    addShake: (strength) => shakes.push(strength),
    screenImpact: ignore,
    abilityAudio: (moment) => moment === 'impact' && impacts.push(fx.time),
  });
  const triggerAttack = vi.fn();
  const aimBlow = vi.fn(() => 0);
  const director = new AbilityVfxDirector(fx, {
    localPlayerId: world.playerId,
    entity: (id) => world.entities.get(id),
    isFoe: (id) => world.entities.get(id)?.hostile === true,
    triggerAttack,
    aimBlow,
    toContact: ignore,
    animHold: ignore,
    throwBack: ignore,
    screenFlash: ignore,
  });
  const held = new HeldVisuals(fx, director);
  const hits: number[] = [];
  const route = (event: WorldEvent) => {
    if (event.type === 'spellfx') director.handleSpellfx(event);
    if (event.type === 'spellfxAt') director.handleSpellfxAt(event);
    if (event.type === 'castStop') director.onCastStop(event);
    if (event.type === 'damage') director.onDamage(event);
    if (event.type === 'damage') hits.push(fx.time + director.beginBlow(event));
  };
  const frame = (dt = TICK_SECONDS / FRAMES_A_TICK) => {
    fx.beginFrame(dt, false);
    for (const unit of world.entities.values()) warnOfCast(fx, unit);
    held.draw(
      [...world.entities.values()].filter(({ dead }) => !dead),
      dt,
    );
    fx.endFrame(dt, frustum);
  };
  const play = (seconds: number) => {
    for (let tick = 0; tick < seconds / TICK_SECONDS; tick++) {
      world.tick().forEach(route);
      for (let k = 0; k < FRAMES_A_TICK; k++) frame();
    }
  };
  const drawCalls = () => fx.group.children.filter(({ visible }) => visible).length;
  const cue = (sourceId: number, targetId: number, ability = 'fireball', kind = 'projectile') =>
    director.handleSpellfx({ type: 'spellfx', sourceId, targetId, school: 'fire', fx: kind, ability });
  const crowd = (size: number) =>
    Array.from({ length: size }, (_, k) => addMob(world, 'forest_wolf', { x: (k % 10) - 5, z: 5 + k / 10 }));
  return {
    world,
    wolf,
    fx,
    director,
    triggerAttack,
    aimBlow,
    impacts,
    shakes,
    hits,
    frame,
    play,
    drawCalls,
    cue,
    crowd,
  };
}

const aura = (id: string, kind: Aura['kind'], remaining: number): Aura => ({
  id,
  name: id,
  kind,
  remaining,
  duration: 10,
  value: 0,
  sourceId: -1,
  school: 'frost',
});

test.each([8, 24])('over %i yards a bolt gathers, flies, and lands with its damage', (yards) => {
  const { world, wolf, fx, play, impacts, hits, triggerAttack } = scene();
  wolf.pos.z = yards;
  world.castAbility('fireball');
  play(0.5);
  expect(fx.overlay.count).toBeGreaterThan(0);
  play(4);
  expect(triggerAttack).toHaveBeenCalledExactlyOnceWith(world.playerId, 'fireball', undefined);
  expect(impacts).toHaveLength(1);
  expect(Math.abs(impacts[0] - hits[0])).toBeLessThan(0.1);
});

test("a creature's bolt hurts at once, and is told to wait for its arrival", () => {
  const { world, play, impacts, hits } = scene();
  const petSpell = { name: 'Ashbolt', school: 'fire', min: 1, max: 1, range: 24, every: 9 } as const;
  const caster = addMob(world, 'vale_bandit', { x: 22, z: 0 }, 8, { petSpell });
  Object.assign(caster, { aiState: 'chase', aggroTargetId: world.playerId, hitBonus: 1 }).threat.set(world.playerId, 1);
  play(1.5);
  expect([hits.length, impacts.length]).toEqual([1, 1]);
  expect(Math.abs(impacts[0] - hits[0])).toBeLessThan(0.05);
});

test('who runs, dives or steadies himself swings and shouts nothing', () => {
  const { world, cue, triggerAttack } = scene();
  for (const id of ['sprint', 'cold_blood', 'dash', 'sport_dive', 'sport_second_wind', 'ghost_wolf'])
    cue(world.playerId, world.playerId, id, 'selfCast');
  expect(triggerAttack).not.toHaveBeenCalled();
  cue(world.playerId, world.playerId, 'recklessness', 'selfCast');
  expect(triggerAttack).toHaveBeenCalledOnce();
});

test("a strike's sparks and its number both wait for the body's blow", () => {
  const { world, wolf, play, impacts, hits, aimBlow } = scene('rogue');
  aimBlow.mockReturnValue(0.3);
  Object.assign(wolf, { swingTimer: 9 }).pos.z = 2;
  world.player.hitBonus = 1;
  world.castAbility('sinister_strike');
  play(1);
  expect(hits[0]).toBeCloseTo(0.3);
  expect(Math.abs(impacts[0] - hits[0])).toBeLessThan(0.05);
});

test('a plain shot and a blow on the next swing are seen, each once', () => {
  const hunter = scene('hunter');
  hunter.world.player.autoAttack = true;
  hunter.play(1.5);
  expect(hunter.triggerAttack).toHaveBeenCalledExactlyOnceWith(hunter.world.playerId, 'auto_shot');
  expect(hunter.impacts).toHaveLength(1);

  const { world, wolf, play, director } = scene('warrior');
  wolf.pos.z = 2;
  Object.assign(world.player, { resource: 100, autoAttack: true });
  world.castAbility('heroic_strike');
  play(1);
  expect(director.statsSnapshot().heroic_strike.claimed).toBe(1);
});

test('of fifty casts in a second forty are admitted, in five draw calls; what is aimed at the player is seen all the same', () => {
  const { world, wolf, fx, frame, cue, crowd, drawCalls } = scene();
  fx.setQuality(0);
  const started = vi.spyOn(fx.sequencer, 'start');
  const casters = crowd(51);
  const spells = [
    ['fireball', 'projectile'],
    ['frost_nova', 'nova'],
    ['holy_light', 'selfCast'],
  ];
  let mostCalls = 0;
  for (let k = 0; k < 50; k++) {
    cue(casters[k].id, wolf.id, ...spells[k % 3]);
    frame();
    mostCalls = Math.max(mostCalls, drawCalls());
  }
  expect(started.mock.calls.map(([{ tier }]) => tier)).toEqual([...new Array(20).fill(0), ...new Array(20).fill(1)]);
  expect(mostCalls).toBe(5);
  cue(casters[50].id, world.playerId);
  cue(world.playerId, wolf.id);
  expect(started).toHaveBeenCalledTimes(42);
  for (let k = 0; k < 120; k++) frame(0.1);
  expect([drawCalls(), fx.sequencer.slots.some(({ active }) => active)]).toEqual([0, false]);
});

test('three thousand particles are one draw call, and a thousand bursts grow nothing', () => {
  const { fx, frame, drawCalls } = scene();
  const bytes = () =>
    fx.group.children.map((batch) =>
      Object.values((batch as Mesh).geometry.attributes).map(({ array }) => array.byteLength),
    );
  const before = bytes();
  const burst = (count: number) => fx.burstAt({ x: 0, y: 1, z: 5 }, schoolLook('fire'), count, 1, 'embers');
  burst(3000);
  frame();
  expect([fx.emitter.cloud.count, drawCalls()]).toEqual([3000, 1]);
  for (let k = 0; k < 1000; k++) burst(60);
  expect(fx.emitter.activeCount).toBe(PARTICLE_CAPACITY);
  frame();
  expect(bytes()).toEqual(before);
  fx.clear();
  frame();
  expect(drawCalls()).toBe(0);
});

test('a thirteenth bolt puts out the first, and none outlives its caster', () => {
  const { wolf, fx, director, frame, cue, crowd, impacts } = scene();
  const casters = crowd(13);
  for (const { id } of casters) cue(id, wolf.id);
  director.onDeath(casters[5].id);
  expect(fx.trails.slots.activeCount).toBe(11);
  for (let k = 0; k < 90; k++) frame();
  expect(impacts).toHaveLength(11);
});

test('all that lies on the ground follows the slope', () => {
  const hill = (x: number, z: number) => 0.4 * x + Math.sin(0.3 * z);
  const { world, wolf, fx, director, frame, cue } = scene('mage', hill);
  const at = { type: 'spellfxAt', x: 3, z: 9, school: 'fire', radius: 7, sourceId: wolf.id } as const;
  cue(world.playerId, world.playerId, 'frost_nova', 'nova');
  director.handleSpellfxAt({ ...at, fx: 'runeCircle', duration: 2 });
  director.handleSpellfxAt({ ...at, fx: 'tick', ability: 'rain_of_fire' });
  fx.reticle.setAim({ ...at, dimmed: false });
  wolf.auras.push(aura('frost_nova_root', 'root', 5));
  frame(0.2);
  const points = fx.ground.mesh.geometry.attributes.position;
  expect(fx.ground.vertexCount).toBeGreaterThan(1000);
  for (let k = 0; k < fx.ground.vertexCount; k++)
    expect(points.getY(k)).toBeCloseTo(hill(points.getX(k), points.getZ(k)) + GROUND_LIFT, 3);
});

test("a dragon's breath is marked on the ground that it will burn, and goes nowhere else", () => {
  const { world, fx, frame, play } = scene();
  Object.assign(world.player, { hp: 9000, maxHp: 9000 });
  const mute = { engageShout: undefined, arcCleave: undefined };
  const dragon = addMob(world, 'drakemaw_broodlord', { x: 4, z: 0 }, 20, mute);
  const points = fx.ground.mesh.geometry.attributes.position;
  /** The farthest that the ground is marked from it, and the most degrees to either side. */
  const marked = () => {
    const all = Array.from({ length: fx.ground.vertexCount }, (_, k) => ({ x: points.getX(k), z: points.getZ(k) }));
    const far = all.filter((point) => distXZ(dragon.pos, point) > 11);
    const aside = far.map((point) => Math.abs(wrapAngle(angleToward(dragon.pos, point) - dragon.facing)));
    return [Math.max(...far.map((point) => distXZ(dragon.pos, point))), (Math.max(...aside) * 180) / Math.PI];
  };
  dragon.breathTimer = 0;
  play(1);
  expect(marked().map(Math.round)).toEqual([13, 30]);

  play(1.1);
  expect(dragon.castingAbility).toBeNull();
  expect(fx.cones.slots.all.filter(({ active }) => active)).toMatchObject([{ range: 13, arc: 60 }]);
  expect(fx.rings.slots.all.filter(({ active }) => active)).toEqual([]);

  dragon.breathTimer = 0;
  play(0.5);
  fx.clear();
  interruptMechanics(world.ctx, dragon);
  frame();
  expect(marked()[0]).toBe(-Infinity);
});

test('a great cast marks all that it will strike, for as long as it is under way', () => {
  const { world, fx, frame } = scene();
  const lord = addMob(world, 'rift_boss_frost', { x: 4, z: 0 }, 20);
  const points = fx.ground.mesh.geometry.attributes.position;
  const reach = () =>
    Math.max(0, ...Array.from({ length: fx.ground.vertexCount }, (_, k) => Math.abs(points.getX(k) - lord.pos.x)));
  Object.assign(lord, { castingAbility: 'rift_whiteout', castTotal: 2.5, castRemaining: 1 });
  frame();
  expect(reach()).toBe(14);
  interruptMechanics(world.ctx, lord);
  frame();
  expect(reach()).toBe(0);
});

test('before a cleaver the ground warns all but the one whom he fights', () => {
  const { world, fx } = scene();
  const knight = addMob(world, 'knight_commander_olen', { x: 4, z: 0 }, 13);
  const isMarkedFor = (playerId: number) => {
    fx.beginFrame(0, false);
    warnOfCleave(fx, knight, playerId);
    return fx.ground.vertexCount > 0;
  };
  const other = world.playerId + 1;
  expect([isMarkedFor(world.playerId), isMarkedFor(other)]).toEqual([false, false]);
  knight.aggroTargetId = world.playerId;
  expect([isMarkedFor(world.playerId), isMarkedFor(other)]).toEqual([false, true]);
});

test('the circle of a heavy blow goes when its striker is held', () => {
  const { world, fx, play } = scene();
  const aoePulse = { radius: 14, every: 99, min: 1, max: 1, name: 'Pulse' };
  const brute = addMob(world, 'forest_wolf', { x: 2, z: 0 }, 20, { aoePulse });
  brute.pulseTimer = 0;
  play(1);
  expect([brute.windup !== undefined, fx.zones.dangers.activeCount]).toEqual([true, 1]);
  brute.auras.push(aura('hammer', 'stun', 5));
  play(0.1);
  expect([brute.windup, fx.zones.dangers.activeCount]).toEqual([undefined, 0]);
});

test('held effects end in the frame their state does, and eight control marks are the most', () => {
  const { world, wolf, fx, frame, drawCalls, crowd } = scene();
  wolf.auras.push(aura('frost_nova_root', 'root', 5), aura('fireball', 'dot', 5));
  Object.assign(world.player, { castingAbility: 'healing_touch', castTotal: 2, castRemaining: 1 });
  frame();
  expect(drawCalls()).toBe(3);
  wolf.auras.length = 0;
  world.player.castingAbility = null;
  frame();
  expect(drawCalls()).toBe(0);
  for (const unit of crowd(10)) unit.auras.push(aura('stomp_stun', 'stun', 2));
  frame();
  expect(fx.overlay.count).toBe(8 * 4);
});

test('a shape is marked on the ground for as long as it lasts, and hiding never is', () => {
  const { world, fx, frame } = scene('druid');
  const marked = (...auras: Aura[]) => {
    world.player.auras = auras.map((held) => ({ ...held, permanent: true, sourceId: world.playerId }));
    frame();
    return fx.ground.vertexCount > 0;
  };
  expect(marked(aura('bear_form', 'form_bear', Infinity))).toBe(true);
  expect(marked()).toBe(false);
  expect(marked(aura('prowl', 'stealth', Infinity))).toBe(false);
});

test('new roots break the ground under their victim, and a dying bloat bursts', () => {
  const { world, wolf, fx, director } = scene('druid');
  wolf.auras.push({ ...aura('entangling_roots', 'root', 9), name: 'Entangling Roots', sourceId: world.playerId });
  director.onAuraGained({ type: 'aura', targetId: wolf.id, name: 'Entangling Roots', gained: true });
  expect([fx.rings.slots.activeCount, fx.decals.slots.activeCount]).toEqual([1, 1]);
  const played = vi.spyOn(fx.recipes, 'play');
  const bloat = addMob(world, 'bog_bloat', { x: 3, z: 8 }, 8);
  const cue = { type: 'spellfx', sourceId: bloat.id, targetId: bloat.id, school: 'nature', fx: 'nova' } as const;
  director.handleSpellfx({ ...cue, ability: 'deathThroes' });
  expect(played.mock.calls.map(([name]) => name)).toContain('detonate');
});

test('a lich burns brighter once he holds five souls', () => {
  const { world, fx, frame } = scene('warlock');
  const streams = vi.spyOn(fx.recipes, 'stream');
  for (const stacks of [4, 5]) {
    world.player.auras = [aura('lich_form', 'form_lich', 9), { ...aura('souls', 'soul_fragments', 9), stacks }];
    frame();
  }
  expect(streams.mock.calls.map(([name]) => name)).toEqual(['lichAura', 'lichAuraFull']);
});

test('a long cooldown lights its bearer as long as it lasts, and a flash on him fades in its own colour', () => {
  const { world, fx, frame } = scene();
  const glow = vi.spyOn(fx.host, 'setAuraGlow');
  const seen = (seconds: number) => {
    frame(seconds);
    const [, colour, level] = glow.mock.lastCall ?? [];
    return [colour, (level ?? 0) > 0.3];
  };
  const { accent: ice } = lookupSpellVisualSpec('icy_veins') ?? {};
  world.player.auras = [{ ...aura('icy_veins', 'buff_haste', 9), sourceId: world.playerId }];
  expect(seen(1)).toEqual([ice, true]);
  fx.glowPulse(world.playerId, 0xff0000, 2, false);
  expect(seen(0.1)).toEqual([0xff0000, true]);
  expect([seen(1), seen(0.1)].at(-1)).toEqual([ice, true]);
  world.player.auras = [];
  expect(seen(2)).toEqual([ice, false]);
});

test('who asks for less motion sees the signs over the stunned stand still', () => {
  const { wolf, fx } = scene();
  const stun = aura('stomp_stun', 'stun', 2);
  const places = (reducedMotion: boolean) => {
    fx.beginFrame(0.2, reducedMotion);
    drawCcBand(fx, wolf.id, stun);
    const places = Object.values(fx.overlay.mesh.geometry.attributes).at(-1)?.array.slice(0, 24);
    fx.endFrame(0.2, new Frustum());
    return places;
  };
  expect(places(true)).toEqual(places(true));
  expect(places(false)).not.toEqual(places(false));
});

test('a charged cone shows the stages behind it, unless it also grew wider', () => {
  const { world, fx } = scene();
  const drawn = (castingAbility: string, castRemaining: number) => {
    const caster = Object.assign(world.player, { castingAbility, castTotal: 2.4, castRemaining });
    fx.beginFrame(0.1, false);
    fx.cones.updateCharge(caster, caster.pos, 0, 1, fx.ground);
    return fx.ground.vertexCount;
  };
  expect(drawn('glacial_front', 0.1)).toBeGreaterThan(drawn('glacial_front', 2.3));
  expect(drawn('dragons_breath', 0.1)).toBe(drawn('cone_of_cold', 0.1));
});

test('a stun shows before a root, and of two roots the longer', () => {
  const [short, long, stun] = [aura('a', 'root', 2), aura('b', 'root', 8), aura('c', 'stun', 0.5)];
  expect([[short, long, stun], [short, long], [aura('d', 'dot', 9)]].map(strongestCrowdControl)).toEqual([
    stun,
    long,
    null,
  ]);
});

test('an area stands while it pulses, and no longer', () => {
  const { world, fx, play } = scene('warlock');
  const known = buildAbilityAtRank({ ...abilityDefs.rain_of_fire, ruinCost: undefined }, 8);
  world.record.known.unshift({ ...known, cost: 0 });
  world.castAbilityAt('rain_of_fire', { x: 0, z: 10 });
  for (play(1.2); world.ctx.groundAoEs.length > 0; play(0.1)) expect(fx.zones.zones.activeCount).toBe(1);
  expect(world.time).toBeGreaterThan(3);
  play(1.5);
  expect(fx.zones.zones.activeCount).toBe(0);
});

test('a storm that is called down stands there before its first blow, and only once', () => {
  const { world, fx, play } = scene('druid');
  world.record.known.unshift({ ...buildAbilityAtRank(abilityDefs.hurricane, 20), cost: 0 });
  world.castAbilityAt('hurricane', { x: 0, z: 10 });
  for (const seconds of [0.3, 3]) {
    play(seconds);
    expect(fx.zones.zones.activeCount).toBe(1);
  }
});

test('more storms than there is room for leave those that stand in peace', () => {
  const { fx, frame, crowd } = scene();
  for (const [k, caster] of crowd(20).entries())
    Object.assign(caster, { castingAbility: 'hurricane', channeling: true, castAim: { x: 5 * k, z: 0 } });
  for (let k = 0; k < 30; k++) frame();
  expect(Math.min(...fx.zones.zones.all.map(({ age }) => age))).toBeGreaterThan(0.4);
});

test('smoke stands where it was thrown, for as long as it slows', async () => {
  const { world, fx, cue, play } = scene('rogue');
  cue(world.playerId, world.playerId, 'smoke_screen', 'selfCast');
  const { x, z } = world.player.pos;
  play(0.5);
  await vi.dynamicImportSettled();
  world.player.pos.x += 9;
  play(5);
  const [smoke] = fx.zones.zones.all.filter(({ active }) => active);
  expect([smoke?.cloth.x, smoke?.cloth.z, smoke?.cloth.radius]).toEqual([x, z, 6]);
  expect(fx.air.vertexCount).toBeGreaterThan(40);
  play(1);
  expect([fx.zones.zones.activeCount, fx.air.vertexCount]).toEqual([0, 0]);
});

test('every ability plays to its end, draws something, and draws no broken number', () => {
  const { world, wolf, fx, frame, cue, drawCalls } = scene();
  const batches = fx.group.children.map(
    (batch) => Object.values((batch as Mesh).geometry.attributes).at(-1)?.array ?? [],
  );
  for (const { id } of abilityList) {
    cue(world.playerId, wolf.id, id, 'selfCast');
    frame(0.16);
    frame(0.1);
    expect(drawCalls(), id).toBeGreaterThan(0);
    expect(
      batches.some((numbers) => numbers.some(Number.isNaN)),
      id,
    ).toBe(false);
    for (let k = 0; k < 14; k++) frame(0.5);
    expect(drawCalls(), id).toBe(0);
  }
});

test("in a hail of bolts the player's own, and the one aimed at him, still land", () => {
  const { world, wolf, fx, cue, crowd } = scene();
  cue(world.playerId, wolf.id);
  cue(wolf.id, world.playerId);
  for (const { id } of crowd(30)) cue(id, wolf.id);
  const sources = fx.trails.slots.all.map(({ launch }) => launch?.sourceId);
  const casters = fx.sequencer.slots.map(({ active, casterId }) => active && casterId);
  for (const list of [sources, casters]) expect(list).toEqual(expect.arrayContaining([world.playerId, wolf.id]));
});

test('a channel grows tick by tick and closes with its show; after a break it begins anew', () => {
  const { world, wolf, fx, frame, cue, impacts } = scene();
  const { ticks = 0 } = abilityDefs.mind_flay.channel ?? {};
  const light = vi.spyOn(fx, 'pulseLight');
  const tick = () => {
    light.mockClear();
    cue(world.playerId, wolf.id, 'mind_flay', 'beam');
    const [[, , intensity]] = light.mock.calls;
    frame(0.5);
    return intensity;
  };
  const first = tick();
  frame(10);
  const lights = Array.from({ length: ticks }, tick);
  expect(lights).toEqual(lights.map((_, k) => first + 0.5 * k));
  expect(impacts).toHaveLength(1);
});

test('a harm is a debuff also between two players, and is seen on its bearer though its record names no look for it', () => {
  const { world, fx, director, frame } = scene();
  const rival = world.seat(world.addPlayer('warrior', 'Rival')).player;
  const lasting = { name: '', value: 0.5, duration: 8, remaining: 8, school: 'physical', sourceId: rival.id } as const;
  const harm: Aura = { ...lasting, id: 'pummel', kind: 'vulnerability' };
  expect(director.isDebuff(world.player, harm)).toBe(true);
  for (const sourceId of [harm.sourceId, 1e6])
    expect(director.isDebuff(world.player, { ...harm, kind: 'absorb', sourceId })).toBe(false);
  world.player.auras = [harm];
  frame();
  expect(fx.overlay.count).toBeGreaterThan(0);
});

test("a pet's jet is a body of water for as long as it channels, also for who saw no cue", () => {
  const { world, wolf, fx, frame } = scene();
  const jet = { castingAbility: 'water_jet', channeling: true, castTargetId: world.playerId, castTotal: 4 };
  Object.assign(wolf, jet);
  frame(0.2);
  expect(Math.min(fx.strips.vertexCount, fx.emitter.activeCount)).toBeGreaterThan(0);
  wolf.castingAbility = null;
  frame();
  expect(fx.strips.vertexCount).toBe(0);
});

test('a cue of units that are gone, of an unknown kind or with a radius that is no number draws no broken number', () => {
  const { wolf, fx, director, frame, cue } = scene();
  for (const kind of ['projectile', 'selfCast', 'nova', 'beam', 'bubbleBeam', 'sentenceBurst', 'unheard_of'])
    for (const ability of ['bloodhook', 'drain_life', 'faultline', 'water_jet']) {
      cue(-7, wolf.id, ability, kind);
      cue(wolf.id, -7, ability, kind);
      for (const radius of [Number.NaN, 0, 4])
        director.handleSpellfxAt({ type: 'spellfxAt', x: 0, z: 5, school: 'fire', fx: kind, ability, radius });
      frame(0.3);
      for (const { geometry } of fx.group.children as Mesh[])
        expect(Object.values(geometry.attributes).at(-1)?.array.some(Number.isNaN), kind).toBe(false);
    }
});

test('a blessing shows its caster how far it went, and only him', () => {
  const { world, wolf, fx, play, cue } = scene();
  const radii = () => fx.reaches.slots.all.filter(({ active }) => active).map(({ to }) => to);
  cue(wolf.id, wolf.id, 'prayer_of_healing', 'selfCast');
  play(0.6);
  expect(radii()).toEqual([]);
  cue(world.playerId, world.playerId, 'prayer_of_healing', 'selfCast');
  play(0.6);
  expect(radii()).toEqual([30]);
});

test('a hail of critical hits flashes the screen at most three times a second', () => {
  const { world, wolf, fx, director, play } = scene();
  const flashes: number[] = [];
  director.deps.screenFlash = () => flashes.push(fx.time);
  const ids = { sourceId: world.playerId, targetId: wolf.id };
  for (let blow = 0; blow < 10; blow++) {
    director.onDamage({
      type: 'damage',
      ...ids,
      amount: 5,
      crit: true,
      school: 'fire',
      ability: 'fireball',
      kind: 'hit',
    });
    play(0.1);
  }
  expect(flashes).toHaveLength(3);
});

test('others’ spells together shake the camera no more than a few do, and one’s own is felt whole', () => {
  const { fx, shakes } = scene();
  const at = fx.host.camera.position;
  for (let k = 0; k < 60; k++) fx.shakeAt(at, 0.2);
  expect(shakes.reduce((sum, strength) => sum + strength)).toBeLessThan(0.8);
  fx.shakeAt(at, 0.2, true);
  expect(shakes.at(-1)).toBe(0.2);
});
