// Named builds: talents, an action bar that the client restores, and if wished the very copies of gear that were worn.

import { abilityDefs } from '../../content/abilities/abilityDefs';
import { isPlainRecord, normalizeTalentAllocation } from '../../content/classes/allocation';
import type { Loadout, LoadoutGear } from '../../content/classes/talents';
import { EQUIP_SLOTS, type EquipSlot, type Id, type PlayerClass } from '../../content/shared/constants';
import { fillTextTemplate } from '../../content/texts';
import { itemPin, wornPin } from '../items/copyPins';
import { equipInventoryItem, swapHands } from '../items/equipment';
import type { PlayerRecord } from '../world/playerRecord';
import { refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { classMessages } from './messages';
import { announceProgress, applyTalentBuild, talentChangeBlockReason } from './talents';

const MAX_LOADOUTS = 10;
const MAX_NAME_LENGTH = 24;
const BAR_SLOTS = 33;

function wornGear(record: PlayerRecord): LoadoutGear | undefined {
  const worn = EQUIP_SLOTS.filter((slot) => record.equipment[slot]);
  const entries = worn.map((slot) => [slot, { itemId: record.equipment[slot], pin: wornPin(record, slot) }]);
  return worn.length > 0 ? Object.fromEntries(entries) : undefined;
}

/** Abilities only: whatever else a stranger writes there would be kept with each save. */
function cleanBar(bar: unknown): (string | null)[] {
  const isAbility = (entry: unknown) => typeof entry === 'string' && entry in abilityDefs;
  return Array.isArray(bar) ? bar.slice(0, BAR_SLOTS).map((entry) => (isAbility(entry) ? entry : null)) : [];
}

function report(ctx: WorldContext, record: PlayerRecord, template: string, { name }: Loadout): true {
  record.wireRev += 1;
  announceProgress(ctx, record.entityId, fillTextTemplate(template, { words: name }));
  return true;
}

/** Answers its index, or -1. One of the same name is replaced, and keeps its gear unless new gear is saved. */
export function saveLoadout(
  ctx: WorldContext,
  pid: Id,
  givenName: string,
  bar: readonly (string | null)[],
  withGear = false,
): number {
  const record = ctx.players.get(pid);
  if (!record) return -1;
  const name = String(givenName ?? '')
    .trim()
    .slice(0, MAX_NAME_LENGTH);
  const refused = (why: string): number => {
    refuse(ctx, pid, why);
    return -1;
  };
  if (!name) return refused(classMessages.emptyLoadoutName);
  const existing = record.loadouts.findIndex((loadout) => loadout.name === name);
  const index = existing < 0 ? record.loadouts.length : existing;
  if (index >= MAX_LOADOUTS) return refused(classMessages.tooManyLoadouts);

  const gear = withGear ? wornGear(record) : record.loadouts[index]?.gear;
  const alloc = { spec: record.talents.spec, rows: { ...record.talents.rows } };
  record.loadouts[index] = { name, alloc, bar: cleanBar(bar), ...(gear && { gear }) };
  record.activeLoadout = index;
  report(ctx, record, classMessages.loadoutSaved, record.loadouts[index]);
  return index;
}

export function applyLoadoutGear(ctx: WorldContext, record: PlayerRecord, gear: LoadoutGear): void {
  const pid = record.entityId;
  const counts = { equipped: 0, alreadyWorn: 0, notHeld: 0, copyGone: 0, takenByOtherSlot: 0 };
  const moved = new Set<string>();
  const dress = (slot: EquipSlot, itemId: string, pin: string): keyof typeof counts => {
    if (wornPin(record, slot) === pin) return 'alreadyWorn';
    const index = record.inventory.findIndex((entry) => itemPin(entry.itemId, entry.instance) === pin);
    const otherHand = EQUIP_SLOTS.find((each) => wornPin(record, each) === pin && gear[each]?.pin !== pin);
    const held = index >= 0;
    if (held ? equipInventoryItem(ctx, pid, itemId, slot, index) : otherHand && swapHands(ctx, pid, otherHand, slot)) {
      moved.add(pin);
      return 'equipped';
    }
    if (record.inventory.some((entry) => entry.itemId === itemId)) return 'copyGone';
    return moved.has(pin) ? 'takenByOtherSlot' : 'notHeld';
  };
  for (const slot of EQUIP_SLOTS) {
    const saved = gear[slot];
    if (saved) counts[dress(slot, saved.itemId, saved.pin)] += 1;
  }
  ctx.emit({ type: 'loadoutGearResult', ...counts, pid });
}

export function applyLoadout(ctx: WorldContext, pid: Id, index: number): boolean {
  const record = ctx.players.get(pid);
  const loadout = Number.isInteger(index) ? record?.loadouts[index] : undefined;
  if (!record || !loadout) return refuse(ctx, pid, classMessages.noSuchLoadout);
  if (!applyTalentBuild(ctx, pid, loadout.alloc)) return false;
  if (loadout.gear) applyLoadoutGear(ctx, record, loadout.gear);
  record.activeLoadout = index;
  return report(ctx, record, classMessages.loadoutApplied, loadout);
}

/** Deleting the active one puts its successor's talents in force, but not its gear. */
export function deleteLoadout(ctx: WorldContext, pid: Id, index: number): boolean {
  const player = ctx.resolve(pid);
  const loadout = Number.isInteger(index) ? player?.meta.loadouts[index] : undefined;
  if (!player || !loadout) return refuse(ctx, pid, classMessages.noSuchLoadout);
  const { e: unit, meta: record } = player;
  const blocked = talentChangeBlockReason(ctx, unit);
  if (blocked) return refuse(ctx, pid, blocked);

  const rest = record.loadouts.toSpliced(index, 1);
  let active = record.activeLoadout > index ? record.activeLoadout - 1 : record.activeLoadout;
  if (record.activeLoadout === index) {
    active = Math.min(index, rest.length - 1);
    const successor = rest[active] && normalizeTalentAllocation(record.cls, rest[active].alloc, unit.level);
    if (successor && !applyTalentBuild(ctx, pid, successor)) return false;
  }
  record.loadouts = rest;
  record.activeLoadout = active;
  return report(ctx, record, classMessages.loadoutDeleted, loadout);
}

function cleanGear(stored: unknown): LoadoutGear | undefined {
  const entries = EQUIP_SLOTS.flatMap((slot) => {
    const piece = isPlainRecord(stored) ? stored[slot] : undefined;
    const sound = isPlainRecord(piece) && typeof piece.itemId === 'string' && typeof piece.pin === 'string';
    return sound ? [[slot, { itemId: piece.itemId, pin: piece.pin }]] : [];
  });
  return entries.length > 0 ? Object.fromEntries(entries) : undefined;
}

/** What is sound of a stored list. */
export function normalizeLoadouts(
  cls: PlayerClass,
  level: number,
  stored: unknown,
  storedActive: unknown,
): Pick<PlayerRecord, 'loadouts' | 'activeLoadout'> {
  const list: unknown[] = Array.isArray(stored) ? stored.slice(0, MAX_LOADOUTS) : [];
  const records = list.filter(isPlainRecord);
  const loadouts = records.map((entry): Loadout => {
    const gear = cleanGear(entry.gear);
    const name = (typeof entry.name === 'string' && entry.name.slice(0, MAX_NAME_LENGTH)) || 'Build';
    return {
      name,
      alloc: normalizeTalentAllocation(cls, entry.alloc, level),
      bar: cleanBar(entry.bar),
      ...(gear && { gear }),
    };
  });
  const active = typeof storedActive === 'number' ? list[storedActive] : undefined;
  return { loadouts, activeLoadout: isPlainRecord(active) ? records.indexOf(active) : -1 };
}
