// A whole set of uncommon gear for any specialisation. The game has no such set, so it is made here, by the game's own
// budget: every piece is worth what a piece of its slot is worth at the wearer's level.

import { classDefs } from '../../../src/game/content/classes/classDefs';
import {
  gearStatBudget,
  gearWeaponDps,
  qualityLevelOffset,
  rescaleWeaponDamage,
  spreadStatBudget,
} from '../../../src/game/content/items/budget';
import type { ItemDef, ItemStats } from '../../../src/game/content/items/item';
import { itemDefs } from '../../../src/game/content/items/itemDefs';
import { type BodySlot, type Grade, gradedArmor } from '../../../src/game/content/items/tables/gradedRows';
import { BY_SLOT } from '../../../src/game/content/items/tables/rows';
import type { EquipSlot, PlayerClass } from '../../../src/game/content/shared/constants';
import { MAX_LEVEL } from '../../../src/game/content/shared/formulas';
import { recalcPlayer } from '../../../src/game/sim/combat/stats';
import type { WorldContext } from '../../../src/game/sim/world/worldContext';

type Piece = Omit<ItemDef, 'id'>;
type Held = Pick<ItemDef, 'kind' | 'slot'> & Partial<Piece>;

const weapon = (speed: number, more?: Partial<Piece>, dagger?: true): Held => ({
  kind: 'weapon',
  slot: 'mainhand',
  weapon: { min: 76, max: 124, speed, dagger },
  ...more,
});
const SWORD = weapon(2.4);
const DAGGER = weapon(1.8, {}, true);
const TWO_HANDER = weapon(3.3, { hand: 'twohand' });
const STAFF = weapon(3);
const TOME: Held = { kind: 'held_offhand', slot: 'offhand' };
/** As thick as the best shield that a vendor sells. */
const { blockValue, stats: shieldStats } = itemDefs.highwatch_wallshield;
const SHIELD: Held = { kind: 'armor', slot: 'offhand', shield: true, blockValue, stats: { armor: shieldStats?.armor } };

/** Which way the stats lean, and what is in each hand. */
type Style = [lean: ItemStats, mainhand: Held, offhand?: Held];
const STRONG = { str: 3, sta: 2 };
const AGILE = { agi: 3, sta: 2 };
const STURDY = { sta: 3, str: 2 };
const CASTER: Style = [{ int: 3, spi: 2 }, STAFF, TOME];
/** His health is his mana. */
const WARLOCK: Style = [{ int: 3, sta: 2 }, STAFF, TOME];

const STYLES: Record<PlayerClass, Record<string, Style>> = {
  warrior: { arms: [STRONG, TWO_HANDER], fury: [STRONG, SWORD, SWORD], prot: [STURDY, SWORD, SHIELD] },
  paladin: { holy: CASTER, protection: [STURDY, SWORD, SHIELD], retribution: [STRONG, TWO_HANDER] },
  hunter: {
    beast_mastery: [AGILE, SWORD, SWORD],
    marksmanship: [AGILE, SWORD, SWORD],
    survival: [AGILE, SWORD, SWORD],
  },
  rogue: { assassination: [AGILE, DAGGER, DAGGER], combat: [AGILE, SWORD, SWORD], subtlety: [AGILE, DAGGER, DAGGER] },
  priest: { discipline: CASTER, holy: CASTER, shadow: CASTER },
  shaman: { elemental: CASTER, enhancement: [STRONG, SWORD, SWORD], restoration: CASTER },
  mage: { fire: CASTER, frost: CASTER, arcane: CASTER },
  warlock: { affliction: WARLOCK, demonology: WARLOCK, destruction: WARLOCK },
  druid: { balance: CASTER, feral: [STURDY, STAFF, TOME], restoration: CASTER },
};

function carried(held: Held, lean: ItemStats, level: number): Piece {
  const piece = { name: 'Trial Gear', quality: 'uncommon', sellValue: 0, ...held } as const;
  const itemLevel = level + qualityLevelOffset.uncommon;
  const armor = held.stats?.armor && Math.round((held.stats.armor * level) / MAX_LEVEL);
  const stats = spreadStatBudget({ armor, ...lean }, gearStatBudget(piece, itemLevel));
  const blows = held.weapon && { ...held.weapon, ...rescaleWeaponDamage(held.weapon, gearWeaponDps(piece, itemLevel)) };
  return { ...piece, stats, weapon: blows };
}

function outfit(cls: PlayerClass, spec: string, level: number): [EquipSlot, Piece][] {
  const [lean, mainhand, offhand] = STYLES[cls][spec];
  const grade: Grade = ['uncommon', level];
  const ring = carried({ kind: 'armor', slot: 'ring' }, lean, level);
  const pieces = (Object.keys(BY_SLOT) as BodySlot[]).map((slot): [EquipSlot, Piece] => [
    slot,
    gradedArmor('Trial Gear', grade, slot, classDefs[cls].armor, lean, 0),
  ]);
  pieces.push(['neck', carried({ kind: 'armor', slot: 'neck' }, lean, level)], ['ring1', ring], ['ring2', ring]);
  pieces.push(['mainhand', carried(mainhand, lean, level)]);
  // A second weapon gets the budget of the hand it is in, or two weapons would be worth more than sword and shield.
  if (offhand) pieces.push(['offhand', carried({ ...offhand, slot: 'offhand' }, lean, level)]);
  return pieces;
}

/** The pieces are entered into the item table of this process. */
export function wearOutfit(ctx: WorldContext, pid: number, spec: string): void {
  const who = ctx.resolve(pid);
  if (!who) throw new Error(`no player has the id ${pid}`);
  const { e: unit, meta: record } = who;
  for (const [slot, piece] of outfit(record.cls, spec, unit.level)) {
    const id = `trial_${record.cls}_${spec}_${unit.level}_${slot}`;
    Object.assign(itemDefs, { [id]: { id, ...piece } });
    record.equipment[slot] = id;
  }
  recalcPlayer(ctx, unit);
}
