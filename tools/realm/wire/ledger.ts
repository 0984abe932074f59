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

type Read = (unit: Entity, values: unknown[]) => void;

/** Written out in full, since a realm reads thousands of fields a tick, and one whose name is in a variable takes long to find. */
function readerOf(fields: readonly UnitField[], settled: boolean): Read {
  const lines = fields.map(({ name }, index) => `values[${index}] = unit.${name};`);
  return new Function('unit', 'values', lines.filter((_, index) => fields[index].settled === settled).join('')) as Read;
}

const blank = createClientEntity(0);
const listOf = (fields: readonly UnitField[]) => ({
  fields,
  firstSettled: fields.findIndex(({ settled }) => settled),
  readLively: readerOf(fields, false),
  readSettled: readerOf(fields, true),
  blanks: fields.map(({ name, form }) => (form ? form.toWire(blank[name], 0, blank) : blank[name])),
});
const lists = { public: listOf(publicFields), owner: listOf(ownerFields) };
/** Of the unit that is just being looked at. */
const values: unknown[] = [];

export class Ledger {
  /** In their wire forms, field by field; copies that nobody changes. */
  private readonly told: unknown[];
  private readonly list;

  constructor(
    private readonly unit: Entity,
    audience: keyof typeof lists,
  ) {
    this.list = lists[audience];
    this.told = [...this.list.blanks];
  }

  /** The JSON of a wire unit with what has changed, or an empty text. `thorough`: settled fields are looked at anyway. */
  catchUp(time: number, thorough: boolean): string {
    const { unit, list, told } = this;
    const { fields, firstSettled } = list;
    let changes = '';
    list.readLively(unit, values);
    for (let index = 0; index < fields.length; index++) {
      if (index === firstSettled) {
        if (!thorough && !changes) break;
        list.readSettled(unit, values);
      }
      const { key, form } = fields[index];
      if (form?.stillHolds?.(values[index], told[index], time, unit)) continue;
      const value = form ? form.toWire(values[index], time, unit) : values[index];
      if (value === told[index] || isSame(value, told[index])) continue;
      const packed = pack(value);
      told[index] = unpack(packed);
      changes += `,"${key}":${JSON.stringify(packed)}`;
    }
    return changes && `{"id":${unit.id}${changes}}`;
  }

  /** The same for a client who knows nothing of the unit yet. */
  whole(): string {
    const wire: Record<string, unknown> = { id: this.unit.id };
    const { fields, blanks } = this.list;
    fields.forEach(({ key }, index) => {
      if (!isSame(this.told[index], blanks[index])) wire[key] = pack(this.told[index]);
    });
    return JSON.stringify(wire);
  }
}
