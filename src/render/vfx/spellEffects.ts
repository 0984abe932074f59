// Joins the spell effects to the renderer: tells them where bodies are, and runs their frame.
import type { Object3D, Vector3 } from 'three';
import { audioEngine } from '../../game/audio/audioEngine';
import type { Id, PlayerClass } from '../../game/content/shared/constants';
import { distXZ } from '../../game/content/shared/geometry';
import type { FootingMap } from '../../game/content/terrain/footing';
import { onDemand } from '../../game/files/onDemand';
import { isFoe } from '../../game/sim/pvp/opponents';
import type { Entity } from '../../game/sim/world/entity';
import type { GroundCircleView } from '../../game/sim/world/views';
import { placeOfJoint } from '../characters/jointPlace';
import { findNode } from '../characters/skinning';
import { inCategory } from '../measuring/renderCategory';
import { attackTurn } from '../melee/attackTurn';
import { girthToward } from '../melee/footwork';
import { wayToLanding } from '../melee/landing';
import type { Frame, PictureSystem, Stage } from '../stage';
import { AbilityFxLayer } from './abilityFxLayer';
import { type AbilityVfxDeps, AbilityVfxDirector } from './abilityVfxDirector';
import { BladeTrails } from './bladeTrails';
import { BodyEffects } from './bodyEffects';
import { beginBodies, keepInSight } from './draw/bodiesInSight';
import { groundOf } from './draw/drape';
import { sharedVfxTextures } from './draw/sharedVfxTextures';
import { getVfxSpriteAtlas } from './draw/spriteAtlas';
import { throwLight } from './flashes';
import { warnOfCast, warnOfCleave } from './ground/comingBlows';
import { drawEncounterMarks } from './ground/encounterMarks';
import { zoneBodies } from './ground/groundZones';
import { HeldVisuals } from './heldVisuals';
import type { Hand, VfxHost } from './host';
import { ShowLoader } from './shows/showLoader';
import { lookupSpellVisualSpec } from './visuals/visualDefs';

const HELD_RANGE = 60; // yards
const NIGHT_DIMMING = 0.22;
/** Areas that the world lists are renewed with each tick, and fade in this time once it doesn't. */
const LISTED_AREA_SECONDS = 0.3;
/** Sparks fly from this share of the way from a body's middle to its skin. */
const CONTACT_DEPTH = 0.7;

const hands = new WeakMap<Object3D, Record<Hand, Object3D | null>>();

function hostOf(stage: Stage): VfxHost {
  const { views, sim } = stage;
  const host: VfxHost = {
    camera: stage.camera,
    groundAt: groundOf(stage.seed),
    anchorOf: (id, heightFraction, out) => stage.anchorOf(id, heightFraction, out),
    heightOf: (id) => (views.get(id)?.height ?? 2) * (views.get(id)?.liveScale ?? 1),
    facingOf: (id) => views.get(id)?.group.rotation.y ?? sim.entities.get(id)?.facing ?? 0,
    handOf(id: Id, hand: Hand, out: Vector3): boolean {
      const view = views.get(id);
      const model = view?.onScreen && view.distance < HELD_RANGE ? view.visual?.model : undefined;
      if (model && !hands.has(model))
        hands.set(model, { left: findNode(model, 'handslotl'), right: findNode(model, 'handslotr') });
      const joint = model && hands.get(model)?.[hand];
      if (joint) {
        placeOfJoint(joint, out);
        return true;
      }
      if (!stage.anchorOf(id, 0.62, out)) return false;
      out.x += 0.5 * Math.sin(host.facingOf(id));
      out.z += 0.5 * Math.cos(host.facingOf(id));
      return true;
    },
    lightPulse: (...flash) => throwLight(stage.lightPulses, stage.camera, ...flash),
    setAuraGlow: (id, colour, level) => views.get(id)?.visual?.setAuraGlow(colour, level),
    bodyLean: (id, radians, seconds) => views.get(id)?.visual?.leanInto(radians, seconds),
    addShake: (strength) => stage.addShake(strength),
    screenImpact: ({ x, y, z }, strength) => stage.screenRipple(x, y, z, strength),
    abilityAudio(moment, abilityId, { x, y, z }, options) {
      const spec = lookupSpellVisualSpec(abilityId);
      if (!spec) return;
      const { palette, power, archetype, finisher } = spec;
      audioEngine.abilityAudio(moment, palette, power, x, y, z, { abilityId, archetype, finisher, ...options });
    },
    necromancyAudio: (kind, { x, y, z }, id) => audioEngine.necromancy(kind, x, y, z, id),
  };
  return host;
}

function depsOf(stage: Stage, { groundAt }: VfxHost): AbilityVfxDeps {
  return {
    get localPlayerId() {
      return stage.sim.playerId;
    },
    entity: (id) => stage.views.get(id)?.entity ?? stage.sim.entities.get(id),
    isFoe(id) {
      const unit = stage.sim.entities.get(id);
      return unit !== undefined && isFoe(stage.sim, unit);
    },
    triggerAttack(id, abilityId, spin, seconds) {
      const visual = stage.views.get(id)?.visual;
      visual?.playAttack(spin ? null : abilityId, seconds, attackTurn(stage.sim, id));
      if (spin) visual?.spinOnce();
    },
    aimBlow(id, victimId) {
      const view = stage.views.get(id);
      const seconds = view?.onScreen ? (view.visual?.animator.secondsToBlow ?? 0) : 0;
      if (view && seconds > 0) view.footwork.victim = stage.views.get(victimId) ?? null;
      return seconds;
    },
    toContact(point, id, sourceId) {
      const view = stage.views.get(id);
      const from = stage.views.get(sourceId)?.group.position;
      if (!view || !from) return;
      const share = Math.min(0.5, (CONTACT_DEPTH * girthToward(view, from)) / (distXZ(point, from) || 1));
      point.x += (from.x - point.x) * share;
      point.z += (from.z - point.z) * share;
    },
    animHold: (id, seconds) => stage.views.get(id)?.visual?.hitStop(seconds),
    throwBack(id, sourceId, yards) {
      const view = stage.views.get(id);
      const from = stage.views.get(sourceId)?.group.position;
      const way = view && from && wayToLanding(stage.seed, groundAt, view.group.position, from, yards);
      if (way) view.footwork.throwBack(way);
    },
    screenFlash: (strength) => stage.screenFlash(strength),
  };
}

const spiritCode = onDemand('the spirits', () => import('./spirits/spiritPuppetPool'));

export class SpellEffects implements PictureSystem {
  readonly fx: AbilityFxLayer;
  readonly director: AbilityVfxDirector;
  readonly showLoader: ShowLoader;
  readonly ready: Promise<void>;
  private readonly held: HeldVisuals;
  private readonly bodies: BodyEffects;
  private readonly blades = new BladeTrails();
  private readonly units: Entity[] = [];
  private listedAt = -1;
  private warm = false;
  /** Classes that have been seen, and whose spirits haven't been asked for. */
  private readonly spiritless = new Set<PlayerClass>();

  constructor(
    private readonly stage: Stage,
    footing: Pick<FootingMap, 'at'>,
  ) {
    this.fx = new AbilityFxLayer(hostOf(stage));
    this.director = new AbilityVfxDirector(this.fx, depsOf(stage, this.fx.host));
    this.showLoader = new ShowLoader(stage, this.director);
    this.showLoader.onClassSeen = (playerClass) => {
      this.spiritless.add(playerClass);
      // Before somebody raises the first storm.
      zoneBodies();
    };
    this.held = new HeldVisuals(this.fx, this.director);
    this.bodies = new BodyEffects(this.fx.recipes, stage.sim, footing);
    const { uniforms, group } = this.fx;
    const { noise, decals } = sharedVfxTextures();
    uniforms.uNoise.value = noise;
    uniforms.uDecals.value = decals;
    this.ready = getVfxSpriteAtlas().then((atlas) => {
      uniforms.uAtlas.value = atlas;
    });
    this.fx.overlay.mesh.onAfterRender = () => {
      this.warm = uniforms.uAtlas.value !== null;
    };
    stage.scene.add(inCategory('vfx', group));
  }

  sync(frame: Frame): void {
    const { fx, units } = this;
    const { sim, views } = this.stage;
    const { playerId, player } = sim;
    fx.setQuality(frame.levels.vfx);
    fx.uniforms.uGain.value = 1 - NIGHT_DIMMING * frame.nightAmount;
    this.keepListedAreas();
    fx.beginFrame(frame.dt, frame.reducedMotion);
    beginBodies(fx.uniforms, fx.sequencer.landed, frame.dt);
    units.length = 0;
    for (const view of views.values()) {
      const { entity, visual } = view;
      // Who runs from a dragon has it behind the camera, and its cone under his feet.
      if (entity.castingAbility !== null) warnOfCast(fx, entity);
      if (entity.template?.cleave) warnOfCleave(fx, entity, playerId);
      if (entity.auras.length > 0) drawEncounterMarks(fx, entity);
      if (!visual || !view.onScreen || view.distance > HELD_RANGE) continue;
      this.bodies.sync(view, visual, frame.dt);
      this.blades.follow(visual, view.height * view.liveScale);
      if (entity.dead) continue;
      // The player, his target and whoever is after him are the last whose visuals are cut.
      const { id, aggroTargetId } = entity;
      if (id === playerId || id === player.targetId || aggroTargetId === playerId) units.unshift(entity);
      else units.push(entity);
    }
    for (const { id } of units) {
      const view = views.get(id);
      if (view) keepInSight(fx.uniforms, fx.host.camera, view);
    }
    this.showLoader.look();
    if (this.spiritless.size > 0) this.warmSpirits();
    this.director.shows?.draw(frame.dt);
    this.held.draw(units, frame.dt);
    this.blades.draw(frame.dt, fx.strips);
    fx.cones.updateCharge(player, frame.focus, fx.host.facingOf(playerId), frame.dt, fx.ground);
    if (!this.warm) this.prewarmSpawn(frame);
    fx.endFrame(frame.dt, frame.frustum);
  }

  dispose(): void {
    this.showLoader.dispose();
    this.fx.dispose();
    const { uAtlas, uNoise, uDecals } = this.fx.uniforms;
    for (const { value } of [uAtlas, uNoise, uDecals]) value?.dispose();
  }

  private warmSpirits(): void {
    const { fx, stage, spiritless } = this;
    const code = spiritCode();
    if (!code) return;
    fx.spirits ??= new code.SpiritPuppetPool(fx, (root) => stage.compileGate(root));
    for (const playerClass of spiritless) void fx.spirits.warmForClass(playerClass);
    spiritless.clear();
  }

  /** Drivers finish a program, and take a texture, only at its first draw: one unseen piece of each kind goes ahead. */
  private prewarmSpawn({ focus }: Frame): void {
    this.fx.overlay.push(focus.x, focus.y, focus.z, 0, 0.1, 'glowSoft', 0);
    this.fx.air.brush('ring', 0, 0, 0).billboard(focus, 0.1);
  }

  /** Until their shows are there. */
  private keepListedAreas(): void {
    const { sim } = this.stage;
    if (sim.time === this.listedAt) return;
    this.listedAt = sim.time;
    const { loaded } = this.showLoader;
    if (!loaded.has('paladin')) this.keep('consecration', sim.activeConsecrations);
    if (loaded.has('mage')) return;
    this.keep('rings_of_frost', sim.activeFrostRings);
    this.keep('temporal_hourglass', sim.activeTemporalHourglasses);
  }

  private keep(abilityId: string, areas: readonly (GroundCircleView & { innerRadius?: number })[]): void {
    const spec = lookupSpellVisualSpec(abilityId);
    if (spec)
      for (const area of areas) this.fx.zones.keep(spec, -1, area, area.radius, LISTED_AREA_SECONDS, area.innerRadius);
  }
}
