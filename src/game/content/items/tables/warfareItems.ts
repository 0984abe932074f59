// What the honor quartermasters sell: gear for fights between players, worthless to anybody else.
import type { PlayerClass } from '../../shared/constants';
import type { ArmorType, ItemDef, ItemSlot, ItemStats } from '../item';
import { items } from './rows';

type Attribute = 'strength' | 'agility' | 'intellect';
type SetSlot = 'helmet' | 'shoulder' | 'chest' | 'waist' | 'legs' | 'gloves' | 'feet';

interface Piece {
  rating: number;
  honor: number;
  armor: Record<ArmorType, number>;
  strength: ItemStats;
  agility: ItemStats;
  intellect: ItemStats;
}

const str = (strength: number, sta: number): ItemStats => ({ str: strength, sta });
const agi = (agility: number, sta: number): ItemStats => ({ agi: agility, sta });
const int = (intellect: number, sta: number, spi: number): ItemStats => ({ int: intellect, sta, spi });

/** A set piece follows from its slot, its armour type and what its set is for. */
// biome-ignore format: a table
const pieces: Record<SetSlot, Piece> = {
  helmet: { rating: 18, honor: 900, armor: { mail: 292, leather: 168, cloth: 76 }, strength: str(6, 10), agility: agi(8, 8), intellect: int(8, 5, 3) },
  shoulder: { rating: 16, honor: 700, armor: { mail: 240, leather: 148, cloth: 56 }, strength: str(6, 8), agility: agi(6, 8), intellect: int(6, 5, 3) },
  chest: { rating: 22, honor: 1200, armor: { mail: 335, leather: 172, cloth: 90 }, strength: str(8, 12), agility: agi(8, 12), intellect: int(10, 7, 3) },
  waist: { rating: 15, honor: 450, armor: { mail: 224, leather: 100, cloth: 48 }, strength: str(5, 9), agility: agi(5, 9), intellect: int(5, 5, 4) },
  legs: { rating: 20, honor: 1050, armor: { mail: 315, leather: 132, cloth: 72 }, strength: str(8, 10), agility: agi(8, 10), intellect: int(8, 7, 3) },
  gloves: { rating: 15, honor: 550, armor: { mail: 224, leather: 104, cloth: 52 }, strength: str(5, 9), agility: agi(5, 9), intellect: int(5, 5, 4) },
  feet: { rating: 14, honor: 550, armor: { mail: 212, leather: 96, cloth: 44 }, strength: str(7, 6), agility: agi(7, 6), intellect: int(7, 3, 3) },
};

/** Names from helmet to feet. */
const sets: [set: string, armorType: ArmorType, attribute: Attribute, names: string][] = [
  ['furyforged', 'mail', 'strength', 'Warhelm Warspaulders Warplate Girdle Legguards Gauntlets Sabatons'],
  ['stormbound', 'mail', 'intellect', 'Crown Spaulders Hauberk Waistguard Legmail Handguards Greaves'],
  ['ashstalker', 'leather', 'agility', 'Cowl Shoulderguards Harness Waistband Legguards Grips Treads'],
  ['cinderweave', 'cloth', 'intellect', 'Cowl Mantle Raiment Cord Legwraps Handwraps Slippers'],
  ['thornhide', 'leather', 'intellect', 'Headdress Mantle Vestment Cinch Leggings Gloves Boots'],
];

type Row = Omit<ItemDef, 'id'>;

function ware(
  name: string,
  slot: ItemSlot,
  stats: ItemStats,
  rating: number,
  priceHonor: number,
  more?: Partial<Row>,
): Row {
  return {
    name,
    kind: 'armor',
    slot,
    quality: 'epic',
    requiredLevel: 20,
    stats,
    pvpOffenseRating: rating,
    pvpDefenseRating: rating,
    priceHonor,
    sellValue: 0,
    soulbound: true,
    ...more,
  };
}

const setPieces = sets.flatMap(([set, armorType, attribute, names]) => {
  const title = set[0].toUpperCase() + set.slice(1);
  return names.split(' ').map((piece, index): [string, Row] => {
    const slot = (Object.keys(pieces) as SetSlot[])[index];
    const { rating, honor, armor, ...patterns } = pieces[slot];
    const stats = { armor: armor[armorType], ...patterns[attribute] };
    const more = { armorType, set: `warfare_${set}` };
    return [`${set}_${piece.toLowerCase()}`, ware(`${title} ${piece}`, slot, stats, rating, honor, more)];
  });
});

const arm = (min: number, max: number, speed: number, requiredClass: PlayerClass[], dagger?: true): Partial<Row> => ({
  kind: 'weapon',
  weapon: { min, max, speed, ...(dagger && { dagger }) },
  requiredClass,
});

// biome-ignore format: a table
export const warfareGear = items({
  ...Object.fromEntries(setPieces),
  final_oath_medallion: ware('Medallion of the Final Oath', 'neck', str(6, 5), 14, 400),
  razorwind_torque: ware('Razorwind Torque', 'neck', agi(6, 5), 14, 400),
  cinder_sigil_pendant: ware('Cinder-Sigil Pendant', 'neck', int(6, 4, 1), 14, 400),
  iron_vow_band: ware('Iron Vow Band', 'ring', str(4, 6), 13, 275),
  unbroken_circle: ware('The Unbroken Circle', 'ring', str(6, 4), 13, 275),
  fleetblood_band: ware('Fleetblood Band', 'ring', agi(6, 4), 13, 275),
  last_step_signet: ware('Last-Step Signet', 'ring', agi(4, 6), 13, 275),
  ashen_focus_ring: ware('Ashen Focus Ring', 'ring', int(6, 3, 1), 13, 275),
  spellbreakers_seal: ware("Spellbreaker's Seal", 'ring', int(4, 3, 3), 13, 275),
  final_argument_greatblade: ware('Final Argument Greatblade', 'mainhand', str(8, 12), 22, 1200, arm(36, 53, 2.8, ['warrior', 'paladin', 'shaman'])),
  first_blood_razor: ware('First-Blood Razor', 'mainhand', agi(8, 12), 22, 1200, arm(21, 33, 1.7, ['rogue', 'hunter', 'druid'], true)),
  emberglass_warstaff: ware('Emberglass Warstaff', 'mainhand', int(10, 7, 3), 22, 1200, arm(39, 57, 3, ['mage', 'priest', 'warlock', 'shaman', 'paladin', 'druid'])),
});

export const warfareVendorItems = Object.keys(warfareGear);
