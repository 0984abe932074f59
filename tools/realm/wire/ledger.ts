// What has been said of some fields of one unit, so that only what has changed is said next.
import { createClientEntity } from '../../../src/game/session/clientEntity';
import { ownerFields, publicFields, type UnitField } from '../../../src/game/session/unitFields';
import { isSame, pack, unpack } from '../../../src/game/session/wireValues';
import type { Entity } from '../../../src/game/sim/world/entity';

/** What nothing has stirred is looked at once in this many ticks. */
const QUIET_TICKS = 10;

/** They take turns by their ids. */
export function isDueForLook(id: number, tickCount: number): boolean {
  return (tickCount + id) % QUIET_TICKS === 0;
}

const blank = createClientEntity(0);
const blankValues = new Map(
  [publicFields, ownerFields].map((fields) => [
    fields,
    fields.map(({ name, form }) => (form ? form.toWire(blank[name], 0, blank) : blank[name])),
  ]),
);

export class Ledger {
  /** In their wire forms, field by field; copies that nobody changes. */
  private readonly told: unknown[];

  constructor(
    private readonly unit: Entity,
    private readonly fields: readonly UnitField[],
  ) {
    this.told = [...(blankValues.get(fields) ?? [])];
  }

  /** The JSON of a wire unit with what has changed, or an empty text. `thorough`: settled fields are looked at anyway. */
  catchUp(time: number, thorough: boolean): string {
    const { unit, fields, told } = this;
    let changes = '';
    for (let index = 0; index < fields.length; index++) {
      const { name, key, form, settled } = fields[index];
      if (settled && !thorough && !changes) break;
      const value = form ? form.toWire(unit[name], time, unit) : unit[name];
      if (value === told[index] || isSame(value, told[index])) continue;
      const packed = pack(value);
      told[index] = unpack(packed);
      changes += `,"${key}":${JSON.stringify(packed)}`;
    }
    return changes && `{"id":${unit.id}${changes}}`;
  }

  /** The same for a client who knows nothing of the unit yet. */
  whole(): string {
    const blanks = blankValues.get(this.fields) ?? [];
    const wire: Record<string, unknown> = { id: this.unit.id };
    this.fields.forEach(({ key }, index) => {
      if (!isSame(this.told[index], blanks[index])) wire[key] = pack(this.told[index]);
    });
    return JSON.stringify(wire);
  }
}
