// The shows without a page: a real world, views without bodies, and a camera on a slope.
import { Frustum, Mesh, PerspectiveCamera } from 'three';
import { abilityDefs } from '../../../game/content/abilities/abilityDefs';
import { buildAbilityAtRank } from '../../../game/content/abilities/known';
import { type Id, type PlayerClass, TICK_SECONDS } from '../../../game/content/shared/constants';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import { addMob, testWorld } from '../../../game/sim/world/testWorld';
import type { WorldEvent } from '../../../game/sim/world/worldEvent';
import { EntityView } from '../../entityView';
import { AbilityFxLayer } from '../abilityFxLayer';
import { AbilityVfxDirector } from '../abilityVfxDirector';
import type { VfxHost } from '../host';
import { ShowStage } from './base/showStage';
import { type LoaderStage, MODULES } from './showLoader';

const FRAMES_A_TICK = 3;
const ignore = () => {};

export function emptyTheatre(world: GameWorld, groundAt = (_x: number, _z: number) => 0) {
  const views = new Map<Id, EntityView>();
  const anchorOf: VfxHost['anchorOf'] = (id, share, out) => {
    const unit = world.entities.get(id);
    if (unit) out.copy(unit.pos).y += 2 * share;
    return unit !== undefined;
  };
  /** When each ability was heard to land. */
  const impacts: { abilityId: string; time: number }[] = [];
  const camera = new PerspectiveCamera();
  camera.position.set(6, 8, -12);
  const fx = new AbilityFxLayer({
    camera,
    groundAt,
    anchorOf,
    handOf: (id, _hand, out) => anchorOf(id, 0.6, out),
    heightOf: () => 2,
    facingOf: () => 0,
    lightPulse: ignore,
    setAuraGlow: ignore,
    addShake: ignore,
    screenImpact: ignore,
    abilityAudio: (moment, abilityId) => moment === 'impact' && impacts.push({ abilityId, time: fx.time }),
  });
  const director = new AbilityVfxDirector(fx, {
    localPlayerId: world.playerId,
    entity: (id) => world.entities.get(id),
    isFoe: (id) => world.entities.get(id)?.hostile === true,
    triggerAttack: ignore,
    aimBlow: () => 0,
    toContact: ignore,
    animHold: ignore,
    throwBack: ignore,
    screenFlash: ignore,
  });
  const scene = {
    sim: world,
    seed: world.cfg.seed,
    views,
    lowGfx: false,
    compileGate: async () => {},
  } as unknown as LoaderStage;
  const seeEverybody = () => {
    for (const id of views.keys()) if (!world.entities.has(id)) views.delete(id);
    for (const unit of world.entities.values()) {
      if (!views.has(unit.id)) views.set(unit.id, Object.assign(new EntityView(unit), { onScreen: true }));
      views.get(unit.id)?.group.position.copy(unit.pos);
    }
  };
  return { views, fx, director, scene, impacts, seeEverybody };
}

/** What one who sees this world is shown of these classes. */
export async function audience(world: GameWorld, classes: PlayerClass[], groundAt?: VfxHost['groundAt']) {
  const empty = emptyTheatre(world, groundAt);
  const { fx, director, scene, seeEverybody } = empty;
  const stage = new ShowStage(scene, director);
  for (const playerClass of classes) {
    const module = await MODULES[playerClass]?.();
    await stage.prepare();
    if (module) stage.engage(module.default);
  }
  director.shows = stage;
  const frustum = new Frustum();
  /** When each blow was dealt. */
  const blows: number[] = [];
  const options = { reducedMotion: false, hearsEvents: true };

  function route(event: WorldEvent): void {
    if (event.type === 'spellfx') director.handleSpellfx(event);
    else if (event.type === 'spellfxAt') director.handleSpellfxAt(event);
    else if (event.type === 'castStart') stage.onCastStart(event);
    else if (event.type === 'castStop') stage.onCastStop(event);
    else if (event.type === 'death') director.onDeath(event.entityId);
    else if (event.type === 'damage' && event.ability !== null) {
      director.onDamage(event);
      blows.push(fx.time);
    }
  }

  function frame(dt = TICK_SECONDS / FRAMES_A_TICK): void {
    fx.beginFrame(dt, options.reducedMotion);
    stage.draw(dt);
    fx.endFrame(dt, frustum);
  }

  function watchTick(events: WorldEvent[]): void {
    seeEverybody();
    if (options.hearsEvents) events.forEach(route);
    for (let k = 0; k < FRAMES_A_TICK; k++) frame();
  }

  const meshes = () => stage.group.getObjectsByProperty('isMesh', true).filter((mesh) => mesh instanceof Mesh);

  /** Every number that the shows have handed to the graphics card in this frame. */
  function drawn(): number[] {
    return meshes().flatMap(({ visible, geometry }) => {
      const { data } =
        Object.values<{ data?: { array: Float32Array; updateRanges: { count: number }[] } }>(geometry.attributes).find(
          (attribute) => attribute.data,
        ) ?? {};
      return visible && data ? Array.from(data.array.subarray(0, data.updateRanges[0].count)) : [];
    });
  }

  return { ...empty, stage, blows, options, route, frame, watchTick, meshes, drawn };
}

/** A caster of level 20, and a wolf that stands still and takes it. */
export async function theatre(playerClass: PlayerClass, spec: string, groundAt?: VfxHost['groundAt']) {
  const world = testWorld({ playerClass, level: 20 });
  world.applyTalents({ spec, rows: {} });
  const wolf = Object.assign(addMob(world, 'forest_wolf', { x: 0, z: 18 }, 1), { hp: 9e4, maxHp: 9e4, moveSpeed: 0 });
  const seen = await audience(world, [playerClass], groundAt);

  function play(seconds: number): void {
    for (let ticks = Math.round(seconds / TICK_SECONDS); ticks > 0; ticks--) seen.watchTick(world.tick());
  }

  /** At the wolf, or where it stands; whatever it costs. */
  function cast(abilityId: string, level = 20): void {
    const known = buildAbilityAtRank(abilityDefs[abilityId], level);
    const def = { ...known.def, requiresShield: false, ruinCost: undefined };
    world.ctx.players.get(world.playerId)?.known.unshift({ ...known, def, cost: 0 });
    Object.assign(world.player, { targetId: wolf.id, gcdRemaining: 0, hitBonus: 1 });
    if (def.targetMode) world.castAbilityAt(abilityId, wolf.pos);
    else world.castAbility(abilityId);
    world.player.autoAttack = false;
  }

  play(TICK_SECONDS);
  return { ...seen, world, wolf, play, cast };
}
