// What one client has been told of himself: his exact place, his and his pets' private fields, his readings.
import { sentReadings } from '../../../src/game/session/selfReadings';
import { ownerFields } from '../../../src/game/session/unitFields';
import { isSame, pack, unpack } from '../../../src/game/session/wireValues';
import type { Entity } from '../../../src/game/sim/world/entity';
import type { Viewer } from '../../../src/game/sim/world/viewer';
import { Ledger } from './ledger';
import type { SnapshotParts } from './snapshotParts';

/** Readings that nothing of his own doing has stirred are looked at once in this many ticks. */
const QUIET_TICKS = 10;
const UNTOLD = Symbol('untold');

export class SelfLedger {
  /** He has sent a command, or something has happened to him: all his readings are looked at in this tick. */
  stirred = true;
  private readonly units = new Map<Entity, Ledger>();
  private readonly readings: unknown[] = sentReadings.map(() => UNTOLD);
  private place = [NaN, NaN, NaN, NaN];

  constructor(private readonly viewer: Viewer) {}

  /** `newcomers` came into his sight in this tick; `pets` are all that have him as their owner. */
  tell(parts: SnapshotParts, newcomers: readonly Entity[], pets: readonly Entity[]): void {
    const { unit: own } = this.viewer;
    const place = [own.pos.x, own.pos.y, own.pos.z, own.facing];
    if (!isSame(place, this.place)) parts.place = JSON.stringify(place);
    this.place = place;

    for (const unit of this.units.keys()) {
      if (newcomers.includes(unit) || (unit !== own && !pets.includes(unit))) this.units.delete(unit);
    }
    this.tellOfUnit(parts, own);
    for (const pet of pets) this.tellOfUnit(parts, pet);
    this.tellReadings(parts);
  }

  private tellOfUnit(parts: SnapshotParts, unit: Entity): void {
    let ledger = this.units.get(unit);
    if (!ledger) {
      ledger = new Ledger(unit, ownerFields);
      this.units.set(unit, ledger);
    }
    const change = ledger.catchUp(this.viewer.ctx.time);
    if (change) parts.units.push(change);
  }

  private tellReadings(parts: SnapshotParts): void {
    const { viewer, readings: told } = this;
    const { time, tickCount } = viewer.ctx;
    const all = this.stirred || (tickCount + viewer.pid) % QUIET_TICKS === 0;
    this.stirred = false;
    for (let index = 0; index < sentReadings.length; index++) {
      const { name, read, form, timed, followsEvents } = sentReadings[index];
      if (!(all || timed) || (followsEvents && told[index] !== UNTOLD)) continue;
      const value = form ? form.toWire(read(viewer), time, viewer) : read(viewer);
      if (isSame(value, told[index])) continue;
      const packed = pack(value);
      told[index] = unpack(packed);
      parts.readings.push(`"${name}":${JSON.stringify(packed)}`);
    }
  }
}
