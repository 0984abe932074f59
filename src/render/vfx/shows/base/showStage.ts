// What the shows draw with, and the table that hands each of them its cues, auras and casts.
import { Group, type PerspectiveCamera, type Vector3 } from 'three';
import { abilityIdByName } from '../../../../game/content/abilities/abilityDefs';
import type { Id } from '../../../../game/content/shared/constants';
import type { Pos } from '../../../../game/content/shared/geometry';
import type { Aura } from '../../../../game/sim/world/aura';
import type { Entity } from '../../../../game/sim/world/entity';
import type { GameWorld } from '../../../../game/sim/world/gameWorld';
import type { WorldEventOf } from '../../../../game/sim/world/worldEvent';
import type { AbilityFxLayer } from '../../abilityFxLayer';
import type { AbilityVfxDirector } from '../../abilityVfxDirector';
import type { Tier } from '../../admission';
import type { VfxSprite } from '../../draw/spriteAtlas';
import { SpriteBatch } from '../../draw/spriteBatch';
import type { AbilitySound, VfxHost } from '../../host';
import type { GroundCue, Show, Troupe } from '../show';
import type { LoaderStage } from '../showLoader';
import { AirPictures, GroundPictures } from './pictureBatch';
import { Place } from './place';
import { Solids } from './solids';
import { Sparks } from './sparks';

const HELD_RANGE = 70; // yards
const nowhere = new Place().scale(0);

type Table = 'cues' | 'groundCues' | 'auras' | 'casts' | 'blows';
type Tables = { [Name in Table]: Map<string, NonNullable<Show[Name]>[string]> };

export class ShowStage {
  readonly group = new Group();
  readonly sim: GameWorld;
  readonly fx: AbilityFxLayer;
  readonly host: VfxHost;
  readonly camera: PerspectiveCamera;
  readonly solids: Solids;
  readonly air: AirPictures;
  readonly ground: GroundPictures;
  readonly sprites: SpriteBatch;
  readonly sparks: Sparks;
  /** The living who are near enough, on the screen or not: a dome is seen where its maker isn't. */
  readonly units: Entity[] = [];
  /** The areas that the world lists, read once a tick. */
  readonly listed = {
    consecrations: [] as GameWorld['activeConsecrations'],
    frostRings: [] as GameWorld['activeFrostRings'],
    hourglasses: [] as GameWorld['activeTemporalHourglasses'],
  };
  /** Seconds of this frame. */
  dt = 0;
  private listedAt = -1;
  private readonly shows: Show[] = [];
  private readonly tables: Tables = {
    cues: new Map(),
    groundCues: new Map(),
    auras: new Map(),
    casts: new Map(),
    blows: new Map(),
  };
  private readonly drawnAuras = new Set<Aura>();
  private readonly drawnCasts = new Set<Id>();
  private readonly failed = new WeakSet<object>();
  private rehearses = false;

  constructor(
    readonly scene: LoaderStage,
    readonly director: AbilityVfxDirector,
  ) {
    const { fx } = director;
    this.sim = scene.sim;
    this.fx = fx;
    this.host = fx.host;
    this.camera = fx.host.camera;
    this.solids = new Solids(fx.uniforms);
    this.air = new AirPictures(fx.uniforms, this.camera);
    this.ground = new GroundPictures(fx.uniforms, this.camera, this.host.groundAt);
    this.sprites = new SpriteBatch('vfx-show-sprites', 3072, 7, fx.uniforms);
    this.sparks = new Sparks(fx.emitter);
    this.group.name = 'vfx-shows';
    this.group.add(this.solids.group, this.air.mesh, this.ground.mesh, this.sprites.mesh);
  }

  /** Under reduced motion. */
  get still(): boolean {
    return this.fx.reducedMotion;
  }

  /** Seconds, for all that spins, bobs and pulses: under reduced motion it stands at 0. */
  get clock(): number {
    return this.still ? 0 : this.fx.time;
  }

  /** Builds and compiles what the modules fetched so far will draw. */
  async prepare(): Promise<void> {
    this.solids.catchUp();
    await this.scene.compileGate(this.group);
  }

  engage(troupe: Troupe): void {
    for (const show of troupe(this)) {
      this.shows.push(show);
      for (const name of Object.keys(this.tables) as Table[])
        for (const [key, row] of Object.entries(show[name] ?? {})) this.tables[name].set(key, row as never);
    }
    this.fx.group.add(this.group);
    this.rehearses = true;
  }

  takeCue(event: WorldEventOf<'spellfx'>): boolean {
    const { cues } = this.tables;
    const row = cues.get(event.ability ?? '') ?? cues.get(event.fx);
    const targetId = event.targetId === 'area' ? event.sourceId : event.targetId;
    return row !== undefined && this.attempt(row, { ...event, targetId });
  }

  takeGroundCue(cue: GroundCue): boolean {
    if (cue.fx === 'end') {
      for (const show of this.shows) show.onAreaEnd?.(cue);
      // Its record may have begun it, before the show was fetched.
      return false;
    }
    const { groundCues } = this.tables;
    const row = groundCues.get(cue.ability ?? '') ?? groundCues.get(cue.fx);
    return row !== undefined && this.attempt(row, cue);
  }

  onBlow(blow: WorldEventOf<'damage'>): void {
    const row = blow.ability === null ? undefined : this.tables.blows.get(abilityIdByName(blow.ability) ?? '');
    if (row) this.attempt(row, blow);
  }

  onCastStart(event: WorldEventOf<'castStart'>): void {
    for (const show of this.shows) show.onCastStart?.(event);
  }

  onCastStop(event: WorldEventOf<'castStop'>): void {
    for (const show of this.shows) show.onCastStop?.(event);
  }

  onDeath(id: Id): void {
    for (const show of this.shows) show.onDeath?.(id);
  }

  /** Whether a show has drawn it in this frame. */
  covers(aura: Aura): boolean {
    return this.drawnAuras.has(aura);
  }

  coversCast(casterId: Id): boolean {
    return this.drawnCasts.has(casterId);
  }

  draw(dt: number): void {
    const { units, solids, air, ground, sprites } = this;
    const { playerId, player } = this.sim;
    this.dt = Math.max(0, dt);
    this.readLists();
    this.sparks.share = 0.35 + 0.65 * this.fx.quality;
    units.length = 0;
    this.drawnAuras.clear();
    this.drawnCasts.clear();
    solids.beginFrame();
    air.beginFrame();
    ground.beginFrame();
    sprites.beginFrame();
    for (const { entity, distance } of this.scene.views.values()) {
      if (entity.dead || distance > HELD_RANGE) continue;
      // What is set down first is the last to lose its place.
      if (entity.id === playerId || entity.id === player.targetId) units.unshift(entity);
      else units.push(entity);
    }
    for (const unit of units) {
      try {
        this.drawStates(unit);
      } catch (error) {
        this.report(this.tables, error);
      }
    }
    for (const show of this.shows) {
      try {
        show.draw?.(this.dt);
      } catch (error) {
        this.report(show, error);
      }
    }
    if (this.rehearses) this.rehearse();
    solids.commit();
    air.commit();
    ground.commit();
    sprites.commit();
  }

  clear(): void {
    for (const show of this.shows) show.clear?.();
  }

  dispose(): void {
    for (const show of this.shows) show.dispose?.();
    this.group.removeFromParent();
    this.solids.dispose();
    for (const { mesh } of [this.air, this.ground, this.sprites]) {
      mesh.geometry.dispose();
      mesh.material.dispose();
    }
  }

  /** How much of a cast's show may be drawn; on the lowest preset never all. What is aimed at the player is never dropped. */
  admit(casterId: Id, abilityId: string, targetId?: Id): Tier {
    const tier = this.director.castTier(casterId, abilityId);
    this.fx.countPrimitive(abilityId, 0, 1);
    if (tier === 2) return targetId === this.sim.playerId ? 1 : 2;
    return this.scene.lowGfx ? 1 : tier;
  }

  /** What the player casts, and what is cast at him, is the last to lose its slot. */
  concernsPlayer(casterId: Id, targetId?: Id): boolean {
    return casterId === this.sim.playerId || targetId === this.sim.playerId;
  }

  gesture(casterId: Id, abilityId: string): true {
    this.director.deps.triggerAttack(casterId, abilityId);
    return true;
  }

  sound(moment: AbilitySound, abilityId: string, at: Pos): void {
    this.host.abilityAudio?.(moment, abilityId, at);
  }

  /** A part of an area is given the `level` of the area's middle, so that it climbs no wall. */
  onGround(out: Vector3, x: number, z: number, level?: number): Vector3 {
    return out.set(x, this.host.groundAt(x, z, level), z);
  }

  sprite(sprite: VfxSprite, { x, y, z }: Pos, colour: number, size: number, alpha: number, angle = 0): void {
    if (alpha > 0) this.sprites.push(x, y, z, colour, size, sprite, alpha, 1.6, angle);
  }

  /** For this frame. */
  hideBody(id: Id): void {
    this.scene.views.get(id)?.visual?.setActive(false);
  }

  private readLists(): void {
    const { sim, listed } = this;
    if (sim.time === this.listedAt) return;
    this.listedAt = sim.time;
    listed.consecrations = sim.activeConsecrations;
    listed.frostRings = sim.activeFrostRings;
    listed.hourglasses = sim.activeTemporalHourglasses;
  }

  private drawStates(unit: Entity): void {
    const { auras, casts } = this.tables;
    for (const aura of unit.auras)
      if ((auras.get(aura.id) ?? auras.get(aura.kind))?.(unit, aura)) this.drawnAuras.add(aura);
    if (unit.castingAbility !== null && casts.get(unit.castingAbility)?.(unit)) this.drawnCasts.add(unit.id);
  }

  /** Drivers finish a program only at its first draw: one unseen piece of each kind goes ahead. */
  private rehearse(): void {
    this.rehearses = false;
    this.solids.rehearse();
    this.air.brush('glow', 0, 0, 0).card(nowhere);
    this.ground.brush('glow', 0, 0, 0).drape(this.sim.player.pos, 0.1);
    this.sprites.push(0, 0, 0, 0, 0, 'glowSoft', 0);
  }

  /** Where a show fails at an event, the ability's record draws it, and the events behind it are still heard. */
  private attempt<Event>(row: (event: Event) => unknown, event: Event): boolean {
    try {
      return row(event) === true;
    } catch (error) {
      this.report(row, error);
      return false;
    }
  }

  /** One show's fault costs neither the others nor the rest of the frame, and is told once. */
  private report(culprit: object, error: unknown): void {
    if (!this.failed.has(culprit)) console.error('A spell show failed', error);
    this.failed.add(culprit);
  }
}
