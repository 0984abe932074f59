// What one client has been told of himself: his exact place, his and his pets' private fields, his readings.
import { isRecord } from '../../../src/game/content/shared/records';
import { tellChangedFields } from '../../../src/game/session/changedFields';
import { SOME_FIELDS, sentReadings } from '../../../src/game/session/selfReadings';
import { isSame, pack, unpack } from '../../../src/game/session/wireValues';
import type { Entity } from '../../../src/game/sim/world/entity';
import { NONE, type Viewer } from '../../../src/game/sim/world/viewer';
import { isDueForLook, Ledger } from './ledger';
import type { SnapshotParts } from './snapshotParts';

const UNTOLD = Symbol('untold');

const everyReading = sentReadings.map((_, index) => index);
/** Those that are looked at in every tick, though nothing has stirred. */
const restlessReadings = everyReading.filter((index) => sentReadings[index].timed || sentReadings[index].watched);

export class SelfLedger {
  /** He has sent a command, or something has happened to him: all that is his is looked at in this tick. */
  stirred = true;
  private readonly units = new Map<Entity, Ledger>();
  private readonly readings: unknown[] = sentReadings.map(() => UNTOLD);
  /** By reading, the very record that was last looked at. */
  private readonly answers: unknown[] = sentReadings.map(() => UNTOLD);
  /** By reading, the mark of others' news at the last look. */
  private readonly newsMarks: unknown[] = sentReadings.map(() => UNTOLD);
  /** By reading, the tick before which it isn't looked at again. */
  private readonly restsUntil = sentReadings.map(() => 0);
  private readonly place = [NaN, NaN, NaN, NaN];

  constructor(private readonly viewer: Viewer) {}

  /** `pets` are all that have him as their owner. `touched`: a public field of his unit has changed in this tick. */
  tell(parts: SnapshotParts, pets: readonly Entity[], touched: boolean, round: number): void {
    const { pid, unit: own } = this.viewer;
    const { stirred } = this;
    const all = stirred || isDueForLook(pid, round);
    this.stirred = false;
    this.tellPlace(parts);
    this.tellOfUnit(parts, own, all || touched);
    for (const pet of pets) this.tellOfUnit(parts, pet, true);
    if (this.units.size > pets.length + 1) {
      for (const unit of this.units.keys()) if (unit !== own && !pets.includes(unit)) this.units.delete(unit);
    }
    this.tellReadings(parts, all, stirred);
  }

  private tellPlace(parts: SnapshotParts): void {
    const { place } = this;
    const { pos, facing } = this.viewer.unit;
    if (pos.x === place[0] && pos.y === place[1] && pos.z === place[2] && facing === place[3]) return;
    place[0] = pos.x;
    place[1] = pos.y;
    place[2] = pos.z;
    place[3] = facing;
    parts.place = JSON.stringify(place);
  }

  private tellOfUnit(parts: SnapshotParts, unit: Entity, thorough: boolean): void {
    let ledger = this.units.get(unit);
    if (!ledger) {
      ledger = new Ledger(unit, 'owner');
      this.units.set(unit, ledger);
    }
    const change = ledger.catchUp(this.viewer.ctx.time, thorough);
    if (change) parts.units.push(change);
  }

  private tellReadings(parts: SnapshotParts, all: boolean, stirred: boolean): void {
    const { viewer, readings: told } = this;
    const { time, tickCount } = viewer.ctx;
    for (const index of all ? everyReading : restlessReadings) {
      const { name, read, form, newsMark, followsEvents, restTicks, othersRest, steady, byField } = sentReadings[index];
      if (followsEvents && told[index] !== UNTOLD) continue;
      if (newsMark) {
        const mark = newsMark(viewer);
        if (!stirred && mark === this.newsMarks[index]) continue;
        this.newsMarks[index] = mark;
      }
      const rest = restTicks ?? othersRest?.ticks;
      if (rest) {
        const woken = othersRest && (stirred || othersRest.isThere(viewer) !== (this.answers[index] !== null));
        if (tickCount < this.restsUntil[index] && !woken) continue;
        this.restsUntil[index] = tickCount + rest;
      }
      const answer = read(viewer);
      if ((steady || answer === NONE) && answer === this.answers[index]) continue;
      this.answers[index] = answer;
      const value = form ? form.toWire(answer, time, viewer) : answer;
      if (isSame(value, told[index])) continue;
      const before = told[index];
      if (byField && isRecord(before) && isRecord(value)) {
        parts.readings.push(`"${name}${SOME_FIELDS}":${JSON.stringify(tellChangedFields(value, before))}`);
        continue;
      }
      const packed = pack(value);
      told[index] = unpack(packed);
      parts.readings.push(`"${name}":${JSON.stringify(packed)}`);
    }
  }
}
