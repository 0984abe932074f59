// Each watched unit's news of a tick, worked out and written as JSON once, however many are to hear it.
import { zoneAt } from '../../../src/game/content/activeWorld';
import { type InteriorSite, interiorSiteAt } from '../../../src/game/content/instances/interiors';
import { isInstanceSpace } from '../../../src/game/content/instances/space';
import type { Id } from '../../../src/game/content/shared/constants';
import type { Point } from '../../../src/game/content/shared/geometry';
import type { ZoneDef } from '../../../src/game/content/zones/zoneDef';
import { FAR_PLACE_TICKS, PLACE_SCALE } from '../../../src/game/session/protocol';
import type { Entity } from '../../../src/game/sim/world/entity';
import type { WorldContext } from '../../../src/game/sim/world/worldContext';
import { isDueForLook, Ledger } from './ledger';

/** Yards in one tick, beyond which a unit was put there and didn't run: everybody is told at once. */
const JUMP_DISTANCE = 2.5;

/** What a map shows whole. */
export type Place = ZoneDef | InteriorSite;

export function placeAt({ x, z }: Point): Place | null {
  return isInstanceSpace(x) ? interiorSiteAt(x, z) : zoneAt(x, z);
}

/** Whom a player is sent for the whole place that he is in. A world boss is as large as a hill. */
export function isFixture({ kind, template }: Entity): boolean {
  return kind === 'npc' || kind === 'object' || template?.worldBoss === true;
}

function hasJumped({ pos }: Entity, from: Point): boolean {
  return (pos.x - from.x) ** 2 + (pos.z - from.z) ** 2 > JUMP_DISTANCE ** 2;
}

/** What a watcher must look at: nothing, its place if he is near, or all of it. */
export const NEWS = { none: 0, step: 1, more: 2 };

export class UnitTrack {
  watchers = 0;
  /** Its player has sent a command, or something has happened to him: all of it is looked at in this tick. */
  stirred = true;
  /** It has left the world. */
  gone = false;
  stealthed = false;
  /** In yards, beside the rest so that a watcher's loop needn't reach for the unit. */
  x = 0;
  z = 0;
  /** This tick's changed fields; its place for those who are near, and for those who are far. Empty: no news. */
  change = '';
  nearPlace = '';
  farPlace = '';
  /** More than a step also when it hides or has gone. */
  news = NEWS.more;
  /** Its five numbers as they stand. */
  place = '';
  private readonly ledger: Ledger;
  private readonly rounded = { x: NaN, y: NaN, z: NaN, facing: NaN };
  private movedInRound = 0;
  private wholeText = '';

  constructor(
    readonly unit: Entity,
    ctx: WorldContext,
    round: number,
  ) {
    this.ledger = new Ledger(unit, 'public');
    this.update(ctx, round);
  }

  /** For a client to whom it comes. */
  get whole(): string {
    this.wholeText ||= this.ledger.whole();
    return this.wholeText;
  }

  update({ time }: WorldContext, round: number): void {
    const { unit, rounded } = this;
    this.change = this.ledger.catchUp(time, this.stirred || isDueForLook(unit.id, round));
    this.stirred = false;
    if (this.change) this.wholeText = '';
    this.stealthed = unit.stealthed;
    const jumped = hasJumped(unit, this);
    this.x = unit.pos.x;
    this.z = unit.pos.z;

    const x = Math.round(unit.pos.x * PLACE_SCALE);
    const y = Math.round(unit.pos.y * PLACE_SCALE);
    const z = Math.round(unit.pos.z * PLACE_SCALE);
    const facing = Math.round(unit.facing * PLACE_SCALE);
    const moved = x !== rounded.x || y !== rounded.y || z !== rounded.z || facing !== rounded.facing;
    if (moved) {
      rounded.x = x;
      rounded.y = y;
      rounded.z = z;
      rounded.facing = facing;
      this.movedInRound = round;
      this.place = [unit.id, x, y, z, facing].join();
    }
    const farTurn = (round + unit.id) % FAR_PLACE_TICKS === 0 && round - this.movedInRound < FAR_PLACE_TICKS;
    this.farPlace = farTurn || jumped ? this.place : '';
    // Also on its far turn: somebody who has come near since may have missed its last step.
    this.nearPlace = moved || farTurn ? this.place : '';
    const more = this.change || this.farPlace || this.stealthed;
    this.news = more ? NEWS.more : this.nearPlace ? NEWS.step : NEWS.none;
  }
}

export class UnitTracks {
  /** Snapshots so far. Whatever has its turn goes by it, since a turn that goes by ticks may fall on one without a snapshot. */
  round = 0;
  readonly byId = new Map<Id, UnitTrack>();
  /** Units that anybody may have to be told of at once: new ones, and those that jumped or stepped out of hiding. */
  readonly sudden: Entity[] = [];
  /** By their place. */
  readonly fixtures = new Map<Place, Entity[]>();
  private readonly places = new WeakMap<Entity, Place | null>();
  /** Ids only grow. */
  private firstUnseenId: Id = 0;
  private population = 0;

  constructor(private readonly ctx: WorldContext) {}

  /** Only for the watcher who has just been given it; he must count himself among its watchers. */
  trackOf(unit: Entity): UnitTrack {
    const track = this.byId.get(unit.id) ?? new UnitTrack(unit, this.ctx, this.round);
    this.byId.set(unit.id, track);
    return track;
  }

  stir(id: Id): void {
    const track = this.byId.get(id);
    if (track) track.stirred = true;
  }

  /** Of a fixture, which stays in the place where it was first met. */
  placeOf(fixture: Entity): Place | null {
    let place = this.places.get(fixture);
    if (place === undefined) {
      place = placeAt(fixture.pos);
      this.places.set(fixture, place);
    }
    return place;
  }

  /** After a tick, before anybody is told of it. */
  update(): void {
    const { ctx, sudden } = this;
    const round = ++this.round;
    sudden.length = 0;
    for (const unit of ctx.entities.values()) {
      const track = this.byId.get(unit.id);
      const jumped = hasJumped(unit, track ?? unit.prevPos);
      if (jumped || unit.id >= this.firstUnseenId || (track?.stealthed && !unit.stealthed)) sudden.push(unit);
    }
    // Whoever comes has a new id, and whoever goes leaves one fewer.
    if (ctx.nextId !== this.firstUnseenId || ctx.entities.size !== this.population) this.listFixtures();
    this.firstUnseenId = ctx.nextId;
    this.population = ctx.entities.size;

    for (const [id, track] of this.byId) {
      track.gone = ctx.entities.get(id) !== track.unit;
      track.news = NEWS.more;
      if (track.gone || track.watchers === 0) this.byId.delete(id);
      else track.update(ctx, round);
    }
  }

  private listFixtures(): void {
    const { ctx, fixtures } = this;
    for (const [place, list] of fixtures) {
      // Floors and rooms come and go.
      if (list.length === 0) fixtures.delete(place);
      list.length = 0;
    }
    for (const unit of ctx.entities.values()) {
      const place = isFixture(unit) ? this.placeOf(unit) : null;
      if (place && !fixtures.get(place)?.push(unit)) fixtures.set(place, [unit]);
    }
  }
}
