// A unit as the client holds it, and how a snapshot's word on it is taken in.
import type { Id } from '../content/shared/constants';
import { mobTemplateOf } from '../sim/mobs/templates';
import { Entity } from '../sim/world/entity';
import type { WireUnit } from './protocol';
import { ownerFields, publicFields } from './unitFields';
import { unpack } from './wireValues';

const ORIGIN = { x: 0, y: 0, z: 0 };
const fieldsByKey = new Map([...publicFields, ...ownerFields].map((field) => [field.key, field]));
fieldsByKey.set('threat', { name: 'threat', key: 'threat', form: undefined });

/** What a unit is before anything is said of it. A realm sends only what differs. */
export function createClientEntity(id: Id): Entity {
  const unit = new Entity(id, ORIGIN);
  unit.petSkillTimer = 0;
  unit.petAutoTaunt = unit.petAutoWaterJet = unit.petAutoSkill = unit.petManualTauntPending = false;
  return unit;
}

export function decodeUnit(unit: Entity, wire: WireUnit, time: number): void {
  for (const key in wire) {
    const field = fieldsByKey.get(key);
    if (!field) continue;
    const value = unpack(wire[key]);
    (unit as Record<keyof Entity, unknown>)[field.name] = field.form ? field.form.fromWire(value, time) : value;
  }
  if ('templateId' in wire && unit.kind === 'mob') unit.template = mobTemplateOf(unit.templateId);
  decodeEntityExtras(unit, wire);
}

/** Marks that only one kind of unit may bear. */
export function decodeEntityExtras(unit: Entity, wire: WireUnit): void {
  if (unit.kind !== 'mob') unit.mobFamily = unit.mobElite = unit.mobBoss = undefined;
  if (unit.kind === 'player') {
    if ('pk' in wire) unit.pkMarked = wire.pk === 1;
    return;
  }
  unit.pkMarked = false;
  if ('kal7VisualClassId' in unit) delete unit.kal7VisualClassId;
  if ('kal7VisualArmorMask' in unit) delete unit.kal7VisualArmorMask;
}
