// The client's copy of what it may know of the realm's world. Only snapshots change it, and nothing here ever ticks.

import { computeTalentMods } from '../content/classes/talentMods';
import type { Id } from '../content/shared/constants';
import { refreshKnownAbilities } from '../sim/casting/known';
import { journalOf } from '../sim/deeds/reliquary';
import type { PartyInfoView } from '../sim/groups/partyView';
import type { DelveRunView } from '../sim/instances/delves/views';
import { type SocialInfo, withNews } from '../sim/social/socialInfo';
import { createContext } from '../sim/world/createContext';
import type { Entity } from '../sim/world/entity';
import type { PlayerRecord } from '../sim/world/playerRecord';
import { createPlayerRecord } from '../sim/world/population/createPlayerRecord';
import { readings } from '../sim/world/readings';
import type { Viewer } from '../sim/world/viewer';
import type { SeatConfig, WorldContext } from '../sim/world/worldContext';
import type { WorldEvent } from '../sim/world/worldEvent';
import { Activities } from './activities';
import { withChangedFields } from './changedFields';
import { createClientEntity, decodeUnit } from './clientEntity';
import { DelveGround } from './delveGround';
import { Echoes } from './echoes';
import { EventQueue } from './eventQueue';
import { Gliding } from './gliding';
import { withPartyNews } from './partyWire';
import { FAR_PLACE_TICKS, PLACE_LENGTH, PLACE_SCALE, type SnapFrame, type WireUnit } from './protocol';
import { RiftGround } from './riftGround';
import { type SentReading, SOME_FIELDS, sentReadings, type WireDeadlines } from './selfReadings';
import { StableTimers } from './stableTimers';
import { unpack } from './wireValues';

const readingsByName = new Map<string, SentReading>(sentReadings.map((reading) => [reading.name, reading]));
const NOTHING: readonly never[] = [];

/** It is a `Viewer`, so that the questions which the rules answer for a `World` can be put to it as well. */
export class Mirror implements Viewer {
  /** Holds the units and the clock. Its record holds those readings that a record has under the same name. */
  readonly ctx: WorldContext;
  readonly record: PlayerRecord;
  pid: Id = -1;
  /** Before the first snapshot a blank one. */
  unit: Entity = createClientEntity(-1);
  /** By the name of the reading or query. Before the first snapshot they are those of a new character. */
  readonly values: Record<string, unknown> = {};
  party: PartyInfoView | null = null;
  social: SocialInfo | null = null;
  readonly timers = new StableTimers(this);
  readonly echoes = new Echoes();
  readonly activities = new Activities();
  private readonly riftGround = new RiftGround();
  private readonly delveGround = new DelveGround();
  readonly gliding = new Gliding(this);
  readonly events = new EventQueue();
  /** Readings that run by the clock, as they were sent. */
  private readonly timed = new Map<SentReading, unknown>();
  private learntAtLevel = 0;

  constructor(cfg: SeatConfig) {
    this.ctx = createContext(cfg, () => {});
    this.record = createPlayerRecord(-1, cfg.playerClass, '', 0);
    for (const { name, read } of sentReadings) this.values[name] = read(this);
  }

  get playerId(): Id {
    return this.pid;
  }

  get entities(): Map<Id, Entity> {
    return this.ctx.entities;
  }

  /** `pid` counts from a reset on: a restarted realm gives him another, and till then the old unit is the one shown. */
  apply(snap: SnapFrame, pid: Id, nowMs: number): void {
    const { ctx, entities } = this;
    const { tick, time, self } = snap;
    const before = snap.reset ? this.forgetAll(pid) : null;
    this.timers.prepareSnapshotTimers(snap, time);
    this.gliding.noteSnapshot(tick, nowMs);
    ctx.time = time;
    ctx.tickCount = tick;

    for (const id of snap.went ?? NOTHING) this.remove(id);
    const newcomers = snap.came?.map((wire) => this.add(wire, before?.get(wire.id)));
    this.unit = entities.get(this.pid) ?? this.unit;
    for (const wire of snap.changed ?? NOTHING) this.change(wire);
    for (const wire of self?.units ?? NOTHING) this.change(wire);
    this.move(snap.near, 1);
    this.move(snap.far, FAR_PLACE_TICKS);
    if (self?.place) this.gliding.move(this.unit, ...self.place, tick, 1);
    for (const unit of newcomers ?? NOTHING)
      this.gliding.move(unit, unit.pos.x, unit.pos.y, unit.pos.z, unit.facing, tick, 0);
    this.echoes.holdOrYield(this.unit);

    const events = snap.events && (unpack(snap.events) as WorldEvent[]);
    for (const event of events ?? NOTHING) {
      if (event.type === 'socialNews') this.social = withNews(this.social, event);
      else this.activities.follow(event);
    }
    // The news is in the reading now, and nothing to react to.
    this.events.push(events?.filter(({ type }) => type !== 'socialNews'));
    this.takeReadings(self?.readings);
    if (self?.party !== undefined) this.party = self.party && withPartyNews(this.party, self.party);
    this.riftGround.follow(this.activities.riftFloor, entities);
    this.delveGround.follow((this.values.delveRun as DelveRunView | null | undefined) ?? null);
  }

  private forgetAll(pid: Id): Map<Id, Entity> {
    const { ctx, record } = this;
    const before = new Map(ctx.entities);
    ctx.entities.clear();
    ctx.players.clear();
    ctx.players.set(pid, record);
    this.pid = record.entityId = pid;
    this.learntAtLevel = 0;
    this.party = null;
    this.timers.forgetSchedules();
    this.echoes.clear();
    this.gliding.reset();
    return before;
  }

  private add(wire: WireUnit, known: Entity | undefined): Entity {
    let unit = createClientEntity(wire.id);
    decodeUnit(unit, wire, this.ctx.time);
    // The same one as before the connection was lost stays the same object, for all who hold on to it.
    if (known?.templateId === unit.templateId && known.name === unit.name) {
      for (const field in known) if (!(field in unit)) Reflect.set(known, field, undefined);
      unit = Object.assign(known, unit);
    }
    this.entities.set(unit.id, unit);
    return unit;
  }

  private remove(id: Id): void {
    const unit = this.entities.get(id);
    if (unit) this.gliding.forget(unit);
    this.entities.delete(id);
  }

  private change(wire: WireUnit): void {
    const unit = this.entities.get(wire.id);
    if (unit) decodeUnit(unit, wire, this.ctx.time);
    if (wire.id !== this.pid) return;
    this.timers.takeSchedules(wire);
    this.echoes.hear(wire);
  }

  private move(places: readonly number[] = NOTHING, ticks: number): void {
    for (let at = 0; at < places.length; at += PLACE_LENGTH) {
      const unit = this.entities.get(places[at]);
      if (!unit) continue;
      const x = places[at + 1] / PLACE_SCALE;
      const y = places[at + 2] / PLACE_SCALE;
      const z = places[at + 3] / PLACE_SCALE;
      this.gliding.move(unit, x, y, z, places[at + 4] / PLACE_SCALE, this.ctx.tickCount, ticks);
    }
  }

  private takeReadings(sent: Record<string, unknown> = {}): void {
    const { ctx, record, unit, values } = this;
    for (const name in sent) {
      if (name.endsWith(SOME_FIELDS)) {
        const whole = name.slice(0, -SOME_FIELDS.length);
        values[whole] = withChangedFields(Object(values[whole]), Object(sent[name]));
        continue;
      }
      const reading = readingsByName.get(name);
      if (!reading) continue;
      const wire = unpack(sent[name]);
      const value = reading.form ? reading.form.fromWire(wire, ctx.time) : wire;
      values[name] = value;
      if (reading.timed) this.timed.set(reading, wire);
      if (reading.followsEvents) Reflect.set(this.activities, name, value);
      if (name === 'nodeCooldowns') this.timers.takeNodeDeadlines(wire as WireDeadlines, ctx.time);
      if (name in record && name in readings) Reflect.set(record, name, value);
    }
    for (const [{ name, form }, wire] of this.timed) values[name] = form?.fromWire(wire, ctx.time);
    // A record keeps them in its journal.
    if (sent.reliquaryMarks) journalOf(record).marks = values.reliquaryMarks as Set<string>;

    const lent = 'vcupKit' in sent || 'fiestaMods' in sent;
    const learns = ctx.rules.takeReadings(record, values) || sent.talents || sent.questsDone || lent;
    if (unit.level === this.learntAtLevel && !learns) return;
    this.learntAtLevel = unit.level;
    record.talentMods = computeTalentMods(record.cls, record.talents, unit.level);
    refreshKnownAbilities(ctx, record, false);
  }
}
