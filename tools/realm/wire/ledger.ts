// What has been said of some fields of one unit, so that only what has changed is said next.
import { createClientEntity } from '../../../src/game/session/clientEntity';
import { ownerFields, publicFields, type UnitField } from '../../../src/game/session/unitFields';
import { isSame, pack, unpack } from '../../../src/game/session/wireValues';
import type { Entity } from '../../../src/game/sim/world/entity';

/** What nothing has stirred is looked at once in this many ticks. */
const QUIET_TICKS = 10;

/** They take turns by their ids. */
export function isDueForLook(id: number, round: number): boolean {
  return (round + id) % QUIET_TICKS === 0;
}

type Differ = (unit: Entity, told: readonly unknown[], time: number) => boolean;
type Holds = (value: unknown, told: unknown, time: number, unit: Entity) => boolean;

function holdsFor({ form }: UnitField): Holds {
  if (!form) return isSame;
  return form.stillHolds?.bind(form) ?? ((value, told, time, unit) => isSame(form.toWire(value, time, unit), told));
}

/**
 * Whether any of them has changed; mostly none has. Written out in full, since a realm asks for thousands of fields a tick, and
 * one whose name is in a variable takes long to find.
 */
function differOf(fields: readonly UnitField[], settled: boolean): Differ {
  const tests = fields.flatMap(({ name, form, settled: isSettled }, index) => {
    if (isSettled !== settled) return [];
    const holds = `holds[${index}](unit.${name}, told[${index}], time, unit)`;
    return form ? `!${holds}` : `(unit.${name} !== told[${index}] && !${holds})`;
  });
  const write = new Function('holds', `return (unit, told, time) => ${tests.join(' || ')};`);
  return write(fields.map(holdsFor)) as Differ;
}

const blank = createClientEntity(0);
const listOf = (fields: readonly UnitField[]) => ({
  fields,
  firstSettled: fields.findIndex(({ settled }) => settled),
  livelyDiffer: differOf(fields, false),
  settledDiffer: differOf(fields, true),
  blanks: fields.map(({ name, form }) => (form ? form.toWire(blank[name], 0, blank) : blank[name])),
});
const lists = { public: listOf(publicFields), owner: listOf(ownerFields) };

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
    if (!list.livelyDiffer(unit, told, time) && !(thorough && list.settledDiffer(unit, told, time))) return '';
    const { fields, firstSettled } = list;
    let changes = '';
    for (let index = 0; index < fields.length; index++) {
      if (index === firstSettled && !thorough && !changes) break;
      const { name, key, form } = fields[index];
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
    const wire: Record<string, unknown> = { id: this.unit.id };
    const { fields, blanks } = this.list;
    fields.forEach(({ key }, index) => {
      if (!isSame(this.told[index], blanks[index])) wire[key] = pack(this.told[index]);
    });
    return JSON.stringify(wire);
  }
}
