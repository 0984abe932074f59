// From a tick to one snapshot for each client.
import type { Id } from '../../../src/game/content/shared/constants';
import { pack } from '../../../src/game/session/wireValues';
import type { PartyRecord } from '../../../src/game/sim/groups/party';
import type { Entity } from '../../../src/game/sim/world/entity';
import type { Viewer } from '../../../src/game/sim/world/viewer';
import type { WorldContext } from '../../../src/game/sim/world/worldContext';
import type { WorldEvent } from '../../../src/game/sim/world/worldEvent';
import { forEachListener } from './eventAudience';
import { PartyFeed } from './partyFeed';
import { PersonalFields } from './personalFields';
import { SelfLedger } from './selfLedger';
import { Sight } from './sight';
import { SnapshotParts } from './snapshotParts';
import { UnitTracks } from './unitTracks';

/** One connection's stream of snapshots. It begins with a reset, and each later one builds on all before it. */
export class Stream {
  /** The last input that has been seen. */
  ack = 0;
  readonly sight: Sight;
  readonly self: SelfLedger;
  pets: Entity[] = [];
  /** The party whose last edition he has been sent. */
  party: PartyRecord | null = null;
  /** So that he is told once of an event that concerns him in several ways. */
  lastEvent: WorldEvent | null = null;
  begun = false;

  constructor(
    readonly viewer: Viewer,
    tracks: UnitTracks,
    readonly send: (text: string) => void,
    readonly parts = new SnapshotParts(),
  ) {
    this.sight = new Sight(viewer, tracks, this.parts);
    this.self = new SelfLedger(viewer);
  }
}

/** Something of the player who is told may have changed: not by a refusal, nor by where friends and guild are just now. */
function mayTouchHim(event: WorldEvent): boolean {
  return event.type !== 'error' && (event.type !== 'socialNews' || event.people === undefined);
}

export class Snapshots {
  /** By the player who is sent it: what he sees himself, or what another sees whom he watches. */
  private readonly streams = new Map<Id, Stream>();
  /** By the player who is watched, those who watch him. */
  private readonly watchers = new Map<Id, Stream[]>();
  private readonly tracks: UnitTracks;
  private readonly personal: PersonalFields;
  private readonly parties: PartyFeed;

  constructor(private readonly ctx: WorldContext) {
    this.tracks = new UnitTracks(ctx);
    this.personal = new PersonalFields(ctx);
    this.parties = new PartyFeed(ctx);
  }

  /** In place of the one that he had. */
  open(viewer: Viewer, send: (text: string) => void): Stream {
    const stream = new Stream(viewer, this.tracks, send, this.close(viewer.pid));
    this.streams.set(viewer.pid, stream);
    return stream;
  }

  /** In place of his own: what `watched` sees. */
  follow(pid: Id, watched: Viewer, send: (text: string) => void): Stream {
    const stream = new Stream(watched, this.tracks, send, this.close(pid));
    this.streams.set(pid, stream);
    this.watchers.set(watched.pid, [...(this.watchers.get(watched.pid) ?? []), stream]);
    return stream;
  }

  /** Answers what he has not been told yet. */
  close(pid: Id): SnapshotParts | undefined {
    const stream = this.streams.get(pid);
    if (!stream) return undefined;
    stream.sight.close();
    this.streams.delete(pid);
    const others = this.watchers.get(stream.viewer.pid)?.filter((watcher) => watcher !== stream) ?? [];
    if (others.length > 0) this.watchers.set(stream.viewer.pid, others);
    else this.watchers.delete(stream.viewer.pid);
    return stream.parts;
  }

  /** His own stream, unless he watches another, and those of whoever watches him. */
  private visit(pid: Id, tell: (stream: Stream) => void): void {
    const own = this.streams.get(pid);
    if (own?.viewer.pid === pid) tell(own);
    if (this.watchers.size > 0) this.watchers.get(pid)?.forEach(tell);
  }

  /** Something of his may have changed. */
  stir(pid: Id): void {
    this.visit(pid, ({ self }) => {
      self.stirred = true;
    });
  }

  /**
   * After each tick, with its events. `isHeldUp`: an earlier snapshot is still on its way out, and behind it this one would only
   * be late. Then the events wait for the next, and that tells all that has changed since the last.
   */
  broadcast(events: readonly WorldEvent[], isHeldUp = false): void {
    const { ctx, streams, tracks, personal, tellPersonally } = this;
    for (const event of events) {
      if (event.pid !== undefined && mayTouchHim(event)) this.stir(event.pid);
      this.route(event);
    }
    if (isHeldUp) return;
    for (const { viewer, sight, self, begun } of streams.values()) {
      const { unit } = viewer;
      // What he can no longer see he can't keep as his target. Before the tracks, so that this snapshot says so.
      if (begun && unit.targetId !== null && !sight.mayTarget(unit.targetId)) unit.targetId = null;
      if (self.stirred) for (const id of [unit.id, ...unit.summonedIds]) tracks.stir(id);
    }
    tracks.update();
    for (const stream of streams.values()) stream.sight.tell();
    for (const { unit } of tracks.byId.values()) {
      if (unit.kind !== 'mob') continue;
      if (unit.ownerId !== null) this.visit(unit.ownerId, ({ pets }) => pets.push(unit));
      personal.update(unit, tellPersonally, tracks.round);
    }

    const head = `{"t":"snap","tick":${ctx.tickCount},"time":${Number(ctx.time.toFixed(6))},"ack":`;
    for (const stream of streams.values()) {
      const { parts, sight, viewer } = stream;
      for (const unit of sight.newcomers) personal.introduce(unit, viewer.pid, tellPersonally);
      stream.self.tell(parts, stream.pets, tracks.byId.get(viewer.pid)?.change !== '', tracks.round);
      this.parties.tell(stream);
      stream.send(parts.take(head + stream.ack + (stream.begun ? '' : ',"reset":true')));
      stream.pets = [];
      stream.begun = true;
    }
  }

  private readonly tellPersonally = (pid: Id, unit: Entity, json: string): void => {
    this.visit(pid, ({ sight, parts }) => {
      if (sight.has(unit.id)) parts.units.push(json);
    });
  };

  private route(event: WorldEvent): void {
    let json = '';
    const tell = (stream: Stream): void => {
      if (stream.lastEvent === event) return;
      stream.lastEvent = event;
      json ||= JSON.stringify(pack(event));
      stream.parts.events.push(json);
    };
    forEachListener(this.ctx, event, (pid) => this.visit(pid, tell));
  }
}
