// Which units one client has been sent, and what he is told of them in a tick.
import type { Id } from '../../../src/game/content/shared/constants';
import { COME_RANGE, NEAR_RANGE } from '../../../src/game/session/protocol';
import { isHiddenFrom } from '../../../src/game/sim/combat/relations';
import { mappedOnField } from '../../../src/game/sim/pvp/battleground/match';
import type { Entity } from '../../../src/game/sim/world/entity';
import type { Viewer } from '../../../src/game/sim/world/viewer';
import type { SnapshotParts } from './snapshotParts';
import { isFixture, NEWS, type Place, placeAt, type UnitTrack, type UnitTracks } from './unitTracks';

/** Yards. The gap between coming and going keeps a unit at the edge from flickering. */
const GO_RANGE = 150;
/** Between two looks round nobody runs the ten yards that are left. */
const LOOK_ROUND_TICKS = 6;

export class Sight {
  /** The units that came in this tick. */
  readonly newcomers: Entity[] = [];
  private readonly tracks: UnitTrack[] = [];
  private readonly ids = new Set<Id>();
  /** Where he is. The map shows the people and things of all of it. */
  private place: Place | null = null;
  /** On a battleground also one's team and the flags. */
  private mapped: readonly Id[] = [];

  constructor(
    private readonly viewer: Viewer,
    private readonly all: UnitTracks,
    private readonly parts: SnapshotParts,
  ) {}

  has(id: Id): boolean {
    return this.ids.has(id);
  }

  /** One that he has, or is about to be sent. */
  mayTarget(id: Id): boolean {
    const unit = this.viewer.ctx.entities.get(id);
    return unit !== undefined && this.sees(unit, this.has(id) ? GO_RANGE : COME_RANGE);
  }

  close(): void {
    for (const track of this.tracks) track.watchers--;
    this.tracks.length = 0;
    this.ids.clear();
  }

  tell(): void {
    const { ctx, pid, unit: own } = this.viewer;
    const { sudden, fixtures, round } = this.all;
    const { consider } = this;
    const looksRound = this.ids.size === 0 || (round + pid) % LOOK_ROUND_TICKS === 0 || sudden.includes(own);
    if (looksRound) this.place = placeAt(own.pos);
    if (looksRound) this.mapped = mappedOnField(ctx, pid);
    this.tellOfKnown(looksRound);

    if (this.newcomers.length > 0) this.newcomers.length = 0;
    sudden.forEach(consider);
    if (!looksRound) return;
    consider(own);
    ctx.grid.forEachInRadius(own.pos.x, own.pos.z, COME_RANGE, consider);
    if (this.place) fixtures.get(this.place)?.forEach(consider);
    for (const id of own.summonedIds) consider(ctx.entities.get(id) ?? own);
    for (const id of this.mapped) consider(ctx.entities.get(id) ?? own);
  }

  private readonly consider = (unit: Entity): void => {
    if (!this.ids.has(unit.id) && this.sees(unit, COME_RANGE)) this.add(unit);
  };

  /** The realm's hottest loop: every client times every unit in his sight, every tick. */
  private tellOfKnown(looksRound: boolean): void {
    const { tracks, parts } = this;
    const { unit: own } = this.viewer;
    const { x, z } = own.pos;
    let kept = 0;
    for (const track of tracks) {
      if (track.news === NEWS.none && !looksRound) {
        tracks[kept++] = track;
        continue;
      }
      const distanceSq = (track.x - x) * (track.x - x) + (track.z - z) * (track.z - z);
      // Most run about somewhere, and say nothing else.
      if (track.news === NEWS.step && !looksRound) {
        tracks[kept++] = track;
        if (distanceSq <= NEAR_RANGE * NEAR_RANGE && track.unit !== own) parts.near.push(track.nearPlace);
        continue;
      }
      const doubtful = track.stealthed || (looksRound && distanceSq > GO_RANGE * GO_RANGE);
      if (track.gone || (doubtful && !this.sees(track.unit, GO_RANGE))) {
        track.watchers--;
        this.ids.delete(track.unit.id);
        parts.went.push(String(track.unit.id));
        continue;
      }
      tracks[kept++] = track;
      if (track.change) parts.changed.push(track.change);
      if (distanceSq > NEAR_RANGE * NEAR_RANGE) {
        if (track.farPlace) parts.far.push(track.farPlace);
      } else if (track.nearPlace && track.unit !== own) parts.near.push(track.nearPlace);
    }
    tracks.length = kept;
  }

  private sees(unit: Entity, range: number): boolean {
    const { ctx, pid, unit: own } = this.viewer;
    if (unit === own || unit.ownerId === pid) return true;
    // Most of those who are asked about are simply too far away.
    return this.reaches(unit, range) && !isHiddenFrom(ctx, own, unit) && !ctx.rules.isForAnother(unit, pid);
  }

  private reaches(unit: Entity, range: number): boolean {
    const { pos } = this.viewer.unit;
    const { x, z } = unit.pos;
    if ((x - pos.x) ** 2 + (z - pos.z) ** 2 <= range * range) return true;
    // The map draws these.
    if (this.mapped.includes(unit.id)) return true;
    return this.place !== null && isFixture(unit) && this.all.placeOf(unit) === this.place;
  }

  private add(unit: Entity): void {
    const { parts } = this;
    const track = this.all.trackOf(unit);
    track.watchers++;
    this.tracks.push(track);
    this.ids.add(unit.id);
    this.newcomers.push(unit);
    parts.came.push(track.whole);
    if (unit !== this.viewer.unit) parts.near.push(track.place);
  }
}
