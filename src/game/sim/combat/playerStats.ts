// A player's numbers from class, level, gear, talents and auras. Pure, so that the character sheet can ask "what if".
import { classDefs, classStats } from '../../content/classes/classDefs';
import type { TalentMods } from '../../content/classes/talents';
import type { ItemDef, ItemInstance, PrimaryStat, Stats } from '../../content/items/item';
import { itemDefs } from '../../content/items/itemDefs';
import { setBonusTotals } from '../../content/items/sets';
import { EQUIP_SLOTS, type EquipSlot, type PlayerClass } from '../../content/shared/constants';
import { ratingConversion } from '../../content/shared/formulas';
import { isForm } from '../auras/auraKinds';
import { sumAuras } from '../auras/find';
import type { Aura } from '../world/aura';
import type { Swing } from '../world/entity';

/** What a point of each attribute gives; chances are fractions. Attack power by class: `classDefs.powerPer`. */
export const statConversionFactors = {
  healthPerStamina: 10,
  manaPerIntellect: 10,
  spellPowerPerIntellect: 0.5,
  rangedPowerPerAgility: 2,
  armorPerAgility: 2,
  /** The chance of a critical strike, a dodge, a parry and a block, before anything adds to it. */
  baseChance: 0.05,
  critPerAgility: 0.0005,
  spellCritPerIntellect: 0.0005,
  dodgePerAgility: 0.0005,
  parryPerStrength: 0.0005,
  maxParry: 0.25,
  attackPowerPerDamageSecond: 14,
} as const;

const BEAR_FORM = { armorFactor: 4, healthFactor: 1.35, swingSeconds: 2.5 } as const;
export const CAT_FORM = { damageFactor: 1.1, swingSeconds: 1.5 } as const;
const FISTS: Swing = { min: 1, max: 2, speed: 2 };

export interface WornGear {
  equipment: Partial<Record<EquipSlot, string>>;
  instances: Partial<Record<EquipSlot, ItemInstance>>;
}

export function catFormAgility(level: number): number {
  return Math.max(2, Math.floor(level / 2));
}

function claws(level: number, speed: number): Swing {
  const blow = (2 + 0.6 * level) * speed;
  return { min: Math.round(blow * 0.8), max: Math.round(blow * 1.2), speed };
}

function swingOf(item: ItemDef | undefined): Swing | null {
  return item?.weapon ? { min: item.weapon.min, max: item.weapon.max, speed: item.weapon.speed } : null;
}

type GearNumber = 'spellPower' | 'critRating' | 'hasteRating' | 'hitRating' | 'pvpOffenseRating' | 'pvpDefenseRating';

function gearTotals({ equipment, instances }: WornGear) {
  const items = EQUIP_SLOTS.flatMap((slot) => itemDefs[equipment[slot] ?? ''] ?? []);
  const pieces = new Map<string, number>();
  for (const { set } of items) if (set) pieces.set(set, (pieces.get(set) ?? 0) + 1);
  return {
    sets: setBonusTotals(pieces),
    stat: (key: PrimaryStat | 'armor') =>
      items.reduce((sum, item) => sum + (item.stats?.[key] ?? 0), 0) +
      EQUIP_SLOTS.reduce((sum, slot) => sum + (instances[slot]?.rolled?.stats?.[key] ?? 0), 0),
    number: (key: GearNumber) => items.reduce((sum, item) => sum + (item[key] ?? 0), 0),
  };
}

export type PlayerStats = ReturnType<typeof playerStats>;

export function playerStats(cls: PlayerClass, level: number, worn: WornGear, mods: TalentMods, auras: Aura[]) {
  const per = statConversionFactors;
  const base = classStats(cls, level);
  const gear = gearTotals(worn);
  const { sets } = gear;
  const { stats: talents, global } = mods;
  const bearer = { auras };
  const buff = (kind: Aura['kind']) => sumAuras(bearer, kind);
  const form = auras.find(({ kind }) => isForm(kind));
  const bear = form?.kind === 'form_bear';
  const cat = form?.kind === 'form_cat';

  const attribute = (key: PrimaryStat) => {
    const flat = base[key] + gear.stat(key) + sets[key] + talents[key] + buff(`buff_${key}`);
    const factor = 1 + talents[`${key}Pct`] + (buff(`buff_${key}_pct`) + buff('buff_allstats_pct')) / 100;
    return Math.max(0, Math.floor(flat * factor + 1e-9));
  };
  const [str, ownAgility, sta, int, spi] = (['str', 'agi', 'sta', 'int', 'spi'] as const).map(attribute);
  const agi = ownAgility + (cat ? catFormAgility(level) : 0);

  const rating = (key: Exclude<GearNumber, 'spellPower'>) => gear.number(key) + sets[key];
  const share = (key: Exclude<GearNumber, 'spellPower'>) => ratingConversion(rating(key), level) / 100;
  const power = (fromAttributes: number) => {
    const flat = fromAttributes + talents.ap + sets.ap + buff('buff_ap') - buff('debuff_ap');
    return Math.max(0, flat * (1 + talents.apPct + buff('buff_ap_pct') / 100));
  };

  const armorPct = buff('buff_armor_pct') + (form?.kind === 'form_moonkin' ? (form.value2 ?? 0) : 0);
  const flatArmor = ownAgility * per.armorPerAgility + gear.stat('armor') + talents.armor + buff('buff_armor');
  const armor = flatArmor * (1 + talents.armorPct + armorPct / 100) * (bear ? BEAR_FORM.armorFactor : 1);
  const healthFactor = (1 + talents.maxHpPct + buff('buff_maxhp_pct') / 100) * (bear ? BEAR_FORM.healthFactor : 1);
  const sharedCritBonus = talents.crit + sets.crit + share('critRating') + buff('buff_crit') + buff('bloodbath');
  const haste = sets.haste + share('hasteRating');
  const { powerPer } = classDefs[cls];
  const mainhand = itemDefs[worn.equipment.mainhand ?? ''];
  const offhand = itemDefs[worn.equipment.offhand ?? ''];
  const shield = offhand?.shield ? offhand : undefined;
  const paws = bear || cat ? claws(level, (bear ? BEAR_FORM : CAT_FORM).swingSeconds) : null;
  const offhandWeapon = paws ? null : swingOf(offhand);
  const pvp = { pvpOffense: share('pvpOffenseRating'), pvpDefense: share('pvpDefenseRating') };

  return {
    stats: { str, agi, sta, int, spi, armor: Math.max(0, Math.round(armor)), ...pvp } satisfies Stats,
    maxHp: Math.max(1, Math.floor((base.health + sta * per.healthPerStamina) * healthFactor)),
    maxMana: base.mana > 0 ? Math.floor((base.mana + int * per.manaPerIntellect) * (1 + global.manaPct)) : 0,
    attackPower: power(str * powerPer.str + agi * powerPer.agi),
    rangedPower: cls === 'hunter' ? power(agi * per.rangedPowerPerAgility) : 0,
    spellPower:
      Math.round(int * per.spellPowerPerIntellect) + gear.number('spellPower') + sets.sp + buff('buff_spellpower'),
    sharedCritBonus,
    critChance: per.baseChance + agi * per.critPerAgility + sharedCritBonus,
    dodgeChance: Math.max(
      0,
      per.baseChance + agi * per.dodgePerAgility + talents.dodge + buff('buff_dodge') + buff('die_by_sword'),
    ),
    blockChance: shield ? per.baseChance : 0,
    blockValue: shield?.blockValue ?? 0,
    critRating: rating('critRating'),
    hasteRating: rating('hasteRating'),
    hitRating: rating('hitRating'),
    hitBonus: share('hitRating'),
    meleeHaste: haste + global.meleeHastePct,
    rangedHaste: haste,
    spellHaste: haste + global.spellHastePct,
    critDmgPhysBonus: global.critDmgPhysPct,
    critDmgSpellBonus: global.critDmgSpellPct,
    critDmgHealBonus: global.critDmgHealPct,
    castPushbackReduction: sets.castPushbackReduction,
    knockbackResistance: sets.knockbackResistance,
    ccDurationReduction: sets.ccDurationReduction,
    setProcs: sets.procs,
    weapon: paws ?? swingOf(mainhand) ?? { ...FISTS },
    offhandWeapon,
    dualWielding: offhandWeapon !== null,
    titansGrip: offhandWeapon !== null && offhand?.hand === 'twohand',
  };
}
