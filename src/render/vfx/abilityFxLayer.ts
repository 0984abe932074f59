// Owns every pool of the spell effects and the five batches they are drawn in: five draw calls and two programs at most.

import { Color, type Frustum, Group, Vector3 } from 'three';
import type { Id } from '../../game/content/shared/constants';
import type { Pos } from '../../game/content/shared/geometry';
import { clamp01 } from '../../game/content/shared/numbers';
import type { VfxProfile } from './admission';
import { Beats } from './beats';
import { Blazes } from './blazes';
import { between, jitter } from './chance';
import { onTheGround } from './draw/bodiesInSight';
import { type Cloth, ClothPress } from './draw/drape';
import { ShapeBatch } from './draw/shapeBatch';
import { SpriteBatch } from './draw/spriteBatch';
import { createVfxUniforms } from './draw/vfxMaterial';
import { GlacialFrontVisual, GroundAimReticle } from './ground/groundAim';
import { GroundZones } from './ground/groundZones';
import type { VfxHost } from './host';
import { FlipbookPool, PillarPool, SpikePool } from './pools/airPools';
import { EntityShellPool } from './pools/entityShellPool';
import { GroundDecalPool, ReachLinePool, ShockwaveRingPool } from './pools/groundPools';
import { RibbonPool } from './pools/ribbonPool';
import { type TrailLaunch, TrailPool } from './pools/trailPool';
import { lookOf, Recipes } from './recipes';
import { emphasisTuning } from './spellMoments';
import { type SequenceStart, SpellSequencer } from './spellSequencer';
import type { SpiritPuppetPool } from './spirits/spiritPuppetPool';
import { type Look, VfxEmitter } from './vfxEmitter';
import { BURSTS, type BurstKind } from './visuals/bursts';
import { PALETTES } from './visuals/palettes';
import { isEmphasisedSpell, type SpellVisual } from './visuals/spellVisual';

/** Levels a second. */
const GLOW = { rise: 10, fall: 2.2, slowFall: 0.9 };
/** Yards from the camera; how much a fight of many may shake it; and by how much a second that is forgotten. */
const SHAKE = { range: 30, most: 0.8, calm: 0.8 };
const VOLLEY_GAP = 0.09; // seconds
const BOLT_WIDTH = 0.2; // yards
const LOST_EMBERS = 0xd8ff58;

const [from, to] = [new Vector3(), new Vector3()];
const tint = new Color();

export class AbilityFxLayer {
  readonly group = new Group();
  readonly uniforms = createVfxUniforms();
  readonly emitter = new VfxEmitter(this.uniforms);
  /** Refilled each frame; what is pushed first is the last to be dropped. */
  readonly overlay = new SpriteBatch('vfx-overlay', 1024, 8, this.uniforms);
  readonly cloths: ClothPress;
  readonly ground: ShapeBatch;
  readonly air: ShapeBatch;
  readonly strips: ShapeBatch;
  readonly flipbooks = new FlipbookPool();
  readonly pillars = new PillarPool();
  readonly spikes = new SpikePool();
  readonly rings: ShockwaveRingPool;
  readonly decals: GroundDecalPool;
  readonly reaches: ReachLinePool;
  readonly shells: EntityShellPool;
  readonly ribbons: RibbonPool;
  readonly trails: TrailPool;
  readonly recipes: Recipes;
  readonly zones: GroundZones;
  readonly blazes: Blazes;
  readonly cones: GlacialFrontVisual;
  readonly reticle: GroundAimReticle;
  readonly sequencer = new SpellSequencer(this);
  readonly beats = new Beats(this);
  /** Fetched when the first class is seen. */
  spirits: SpiritPuppetPool | null = null;
  /** By ability: the events it answered, and the pieces drawn for them. */
  readonly stats = new Map<string, { claimed: number; primitives: number }>();
  time = 0;
  quality = 1;
  reducedMotion = false;
  /** By how much others' spells have shaken the camera of late. */
  private shakeRecent = 0;
  private readonly glows = new Map<Id, { colour: number; level: number; target: number; slow: boolean }>();
  private readonly batches: (ShapeBatch | SpriteBatch)[];

  constructor(readonly host: VfxHost) {
    const { camera, groundAt } = host;
    this.ground = new ShapeBatch('vfx-ground', 12_288, 3, onTheGround(this.uniforms), camera);
    this.air = new ShapeBatch('vfx-air', 4096, 5, this.uniforms, camera);
    this.strips = new ShapeBatch('vfx-ribbons', 6144, 6, this.uniforms, camera);
    this.rings = new ShockwaveRingPool(groundAt);
    this.decals = new GroundDecalPool(groundAt);
    this.reaches = new ReachLinePool(groundAt);
    this.shells = new EntityShellPool(host);
    this.ribbons = new RibbonPool(host);
    this.trails = new TrailPool(host, this.ribbons, this.emitter);
    this.recipes = new Recipes(this.emitter, host);
    this.zones = new GroundZones(groundAt, this.emitter);
    this.blazes = new Blazes(groundAt, this.emitter);
    this.cones = new GlacialFrontVisual(groundAt, this.emitter);
    this.reticle = new GroundAimReticle(groundAt);
    this.cloths = new ClothPress(groundAt);
    this.batches = [this.ground, this.air, this.strips, this.overlay];
    this.group.name = 'vfx';
    this.group.add(this.emitter.cloud.mesh, ...this.batches.map(({ mesh }) => mesh));
  }

  setQuality(quality: number): void {
    this.quality = Number.isFinite(quality) ? clamp01(quality) : 1;
    this.emitter.setQuality(this.quality);
  }

  countPrimitive(abilityId: string, primitives: number, claimed = 0): void {
    const entry = this.stats.get(abilityId) ?? { claimed: 0, primitives: 0 };
    entry.claimed += claimed;
    entry.primitives += primitives;
    this.stats.set(abilityId, entry);
  }

  burstAt(at: Pos, look: Look, count: number, power: number, kind: BurstKind): void {
    this.emitter.spray(BURSTS[kind], at, look, power, this.emitter.scaledCount(count));
  }

  pulseLight(at: Pos, { palette }: SpellVisual, intensity: number, seconds: number, range?: number): void {
    this.host.lightPulse(at, PALETTES[palette].school, intensity, seconds, range);
  }

  /**
   * Shakes the camera, and ripples the picture, for what happens at a point. Other people's spells wear off on each other, or
   * a great fight would tremble without end; what is `precious` is always felt whole.
   */
  screenFxAt(at: Pos, shake: number, ripple: number, precious: boolean): void {
    const share = precious ? 1 : 1 - this.shakeRecent / SHAKE.most;
    if (share <= 0) return;
    const felt = shake * share * Math.max(0, 1 - this.host.camera.position.distanceTo(at) / SHAKE.range);
    if (felt > 0) this.host.addShake(felt);
    if (!precious) this.shakeRecent += felt;
    if (ripple > 0) this.host.screenImpact(at, ripple * share);
  }

  shakeAt(at: Pos, strength: number, precious = false): void {
    this.screenFxAt(at, strength, 0, precious);
  }

  /** The ground under a unit, to be drawn at once. */
  clothUnder(id: Id, radius: number): Cloth | null {
    return this.host.anchorOf(id, 0, from) ? this.cloths.lay(from.x, from.z, radius, from.y) : null;
  }

  /** Motes that stream from one unit into another. */
  siphon(fromId: Id, toId: Id, look: Look, count: number): void {
    if (fromId === toId || !this.host.anchorOf(toId, 0.6, to)) return;
    for (let k = this.emitter.scaledCount(count); k > 0 && this.host.anchorOf(fromId, between(0.3, 0.9), from); k--) {
      const seconds = between(0.4, 1);
      const rise = jitter(1.2) + 1.2;
      const [vx, vy, vz] = [(to.x - from.x) / seconds, (to.y - from.y) / seconds + rise, (to.z - from.z) / seconds];
      tint.setHex(k % 2 ? look.color : look.accent).multiplyScalar(1.7);
      this.emitter.spawn(
        from,
        vx,
        vy,
        vz,
        tint,
        between(0.35, 0.6),
        seconds,
        (2 * rise) / seconds,
        k % 3 ? 'glowCore' : look.mote,
      );
    }
  }

  /** Lights a body up at once, and lets it fade. */
  glowPulse(id: Id, colour: number, strength: number, slow: boolean): void {
    const glow = this.glowOf(id, colour, slow);
    glow.level = Math.max(glow.level, strength);
  }

  /** Keeps a body lit for this frame. What shines brighter keeps its colour, and a flash fades in its own. */
  bodyGlow(id: Id, colour: number, intensity: number): void {
    const glow = this.glows.get(id);
    if (glow && Math.max(glow.level, glow.target) > intensity) glow.target = Math.max(glow.target, intensity);
    else this.glowOf(id, colour, false).target = intensity;
  }

  /** The spell's show, with a bolt whose arrival is its impact. Answers the seconds that it will fly. */
  sequenceBolt(start: SequenceStart, { projScale, volley }: VfxProfile, speed?: number): number {
    const { spec, casterId, target, tier, precious } = start;
    const show = this.sequencer.start({ ...start, flies: true });
    if (!show) return 0;
    const { serial } = show;
    const strong = isEmphasisedSpell(spec) && tier === 0;
    // A head that is great already gains less, or it would hide whom it flies at.
    const headScale = strong ? Math.sqrt(projScale) * emphasisTuning.boltHead : projScale;
    const style = { style: PALETTES[spec.palette].bolt, speed, ...spec.bolt };
    const bolt: TrailLaunch = {
      sourceId: casterId,
      target,
      look: spec,
      style,
      width: BOLT_WIDTH * (strong ? emphasisTuning.boltWidth : projScale),
      precious,
      headScale,
      plain: tier > 0,
    };
    show.active = this.trails.spawn({
      ...bolt,
      onArrive: (at) => {
        if (style.leader) this.ribbons.spawnBoltPoints(from.set(at.x, at.y + 9, at.z), at, spec.color);
        if (show.serial === serial) this.sequencer.triggerImpact(show, at);
      },
      onTerminate: (at) => {
        if (show.serial === serial) show.active = false;
        this.burstAt(at, spec, tier === 0 ? 6 : 3, 0.35, 'smoke');
        if (tier === 0) this.burstAt(at, lookOf(spec.rim ?? LOST_EMBERS), 4, 0.3, 'embers');
      },
    });
    const follower = {
      ...bolt,
      width: 0.75 * bolt.width,
      headScale: 0.75 * headScale,
      plain: true,
      scatter: typeof target === 'number' ? 0.8 : 2.5,
    };
    for (let k = 1; k < volley; k++)
      this.trails.spawn({
        ...follower,
        delay: k * VOLLEY_GAP,
        onArrive: (at) => this.burstAt(at, spec, 6, 0.5, 'sparks'),
      });
    this.countPrimitive(spec.id, volley);
    return this.trails.flightSeconds(bolt);
  }

  /** Opens the frame with what must never be crowded out: dangers, aims, and things in flight. */
  beginFrame(dt: number, reducedMotion: boolean): void {
    this.time += dt;
    this.reducedMotion = reducedMotion;
    this.shakeRecent = Math.max(0, this.shakeRecent - SHAKE.calm * dt);
    this.uniforms.uTime.value = this.time % 3600;
    for (const batch of this.batches) batch.beginFrame();
    this.zones.update(dt, this);
    this.blazes.update(dt);
    this.reticle.update(dt, this.ground);
    this.trails.update(dt, reducedMotion, this.strips, this.overlay);
  }

  /** Closes it, once the held visuals have been drawn. */
  endFrame(dt: number, frustum: Frustum): void {
    const { ground, air } = this;
    this.beats.update(dt);
    this.sequencer.update(dt);
    this.spirits?.update(dt);
    this.decals.update(dt, ground, this.reducedMotion);
    this.reaches.update(dt, ground, this.reducedMotion);
    this.cones.update(dt, ground);
    this.pillars.update(dt, air);
    this.spikes.update(dt, air);
    this.rings.update(dt, ground, air);
    this.shells.update(dt, this.reducedMotion ? 0 : this.time, air);
    this.flipbooks.update(dt, air);
    this.ribbons.update(dt, this.strips);
    this.zones.outlineDangers(this.strips);
    this.updateGlows(dt);
    this.emitter.update(dt);
    this.emitter.prepareDraw(frustum);
    for (const batch of this.batches) batch.commit();
  }

  clear(): void {
    const { flipbooks, pillars, spikes, rings, decals, reaches, shells, trails, ribbons, zones, cones } = this;
    for (const { slots } of [flipbooks, pillars, spikes, rings, decals, reaches, shells, trails, cones]) slots.clear();
    for (const pool of [ribbons.bolts, ribbons.arcs, zones, this.blazes, this.sequencer, this.emitter]) pool.clear();
    this.beats.clear();
    this.spirits?.clear();
    for (const id of this.glows.keys()) this.host.setAuraGlow(id, 0, 0);
    this.glows.clear();
  }

  dispose(): void {
    this.clear();
    this.spirits?.dispose();
    this.group.removeFromParent();
    for (const { mesh } of [...this.batches, this.emitter.cloud]) {
      mesh.geometry.dispose();
      mesh.material.dispose();
    }
  }

  private glowOf(id: Id, colour: number, slow: boolean) {
    const glow = this.glows.get(id) ?? { colour, level: 0, target: 0, slow };
    glow.colour = colour;
    glow.slow = slow;
    this.glows.set(id, glow);
    return glow;
  }

  private updateGlows(dt: number): void {
    for (const [id, glow] of this.glows) {
      const { level, target } = glow;
      glow.level =
        level < target
          ? Math.min(target, level + GLOW.rise * dt)
          : Math.max(target, level - (glow.slow ? GLOW.slowFall : GLOW.fall) * dt);
      glow.target = 0;
      const over = target === 0 && glow.level <= 0.03;
      this.host.setAuraGlow(id, glow.colour, over ? 0 : Math.min(0.5, 0.3 * glow.level));
      if (over) this.glows.delete(id);
    }
  }
}
