import type { AbilityEffectKind } from './effect';

/** `breakCC` is control that a blow would break, so the action bar must not start swinging after it. */
export type EffectCategory = 'damage' | 'breakCC' | 'other';

// biome-ignore format: kinds of one category share a line
const categories = {
  directDamage: 'damage', weaponStrike: 'damage', weaponDamage: 'damage', finisherDamage: 'damage',
  chainDamage: 'damage', drainTick: 'damage', dot: 'damage', consumeDot: 'damage', aoeDamage: 'damage',
  groundAoE: 'damage', empoweredCone: 'damage', aoeRoot: 'damage', frozenOrb: 'damage', valkyrsCalling: 'damage',
  hunterShrapnel: 'damage', veilboundMarch: 'damage', destructionConflagrate: 'damage', hunterBloodhook: 'damage',
  afflictionSentence: 'damage', afflictionViolence: 'damage', afflictionLitany: 'damage', packCommand: 'damage',
  unleashBeast: 'damage', hunterStampede: 'damage', reapingCommand: 'damage',
  incapacitate: 'breakCC', polymorph: 'breakCC', aoeFear: 'breakCC', temporalHourglass: 'breakCC',
  extendDot: 'other', stun: 'other', root: 'other', silence: 'other', slow: 'other', interrupt: 'other',
  finisherStun: 'other', aoeSlow: 'other', aoeKnockback: 'other', taunt: 'other', aoeTaunt: 'other',
  threatPulse: 'other', charge: 'other', feralCharge: 'other', blinkForward: 'other', repositionToAim: 'other',
  pullTarget: 'other', breakControl: 'other', breakRoots: 'other', cleanseMovement: 'other', selfBuff: 'other',
  buffTarget: 'other', applyDebuff: 'other', debuffTargetSource: 'other', imbue: 'other', finisherHaste: 'other',
  enrageChance: 'other', sunder: 'other', faerieFire: 'other', aoeAttackPower: 'other', aoeAttackSpeed: 'other',
  aoeAllyHaste: 'other', aoeAllyAttackPower: 'other', aoeAllyDamage: 'other', aoeAllyMaxHp: 'other',
  aoeAllySureCrit: 'other', partyMeleeBuff: 'other', greaterInvisibility: 'other', consumeAura: 'other',
  dispel: 'other', cleanseSelf: 'other', heal: 'other', aoeHeal: 'other', chainHeal: 'other', hot: 'other',
  absorb: 'other', aoeAllyAbsorb: 'other', selfHealPctMax: 'other', selfHotPctMax: 'other',
  selfAbsorbPctMax: 'other', absorbSpentResource: 'other', resurrectAlly: 'other', massResurrectGroup: 'other',
  gainResource: 'other', lifeTap: 'other', selfDamagePctCurrent: 'other', selfDamagePctMax: 'other',
  clearCooldowns: 'other', sunGodVerdict: 'other', hunterTrailbreak: 'other', frostjawTrap: 'other',
  hunterPackRally: 'other', rewind: 'other', temporalEcho: 'other', massTemporalEcho: 'other', paladinAegis: 'other',
  beaconOfLight: 'other', grantDevotion: 'other', gainSoulFragments: 'other', divineAscension: 'other',
  perfectMoment: 'other', summonSoulwell: 'other', afflictionPossession: 'other', necromancyOssuaryMark: 'other',
  druidMarrowbreakGuard: 'other', druidOverbloom: 'other', warlockUmbralAnchor: 'other', ruinousBrand: 'other',
  duskfireClaim: 'other', afflictionEvilEye: 'other', afflictionAccomplice: 'other', afflictionNeedle: 'other',
  afflictionCruelPact: 'other', afflictionCoven: 'other', afflictionVicarious: 'other', afflictionJudgment: 'other',
  tamePet: 'other', dismissPet: 'other', summonPet: 'other', summonDemon: 'other', petBuff: 'other',
  petHeal: 'other', summonUndead: 'other', commandUndead: 'other', sacrificeUndead: 'other',
  empowerUndeadArmy: 'other', armyOfDead: 'other', summonPyreColossus: 'other', ballKick: 'other',
  ballShoot: 'other', ballPass: 'other', sportDash: 'other', sportShove: 'other',
} as const satisfies Record<AbilityEffectKind, EffectCategory>;

type Categories = typeof categories;
/** Tables of what strengthens a blow, or lets it fly, must name each of these. */
export type DamagingKind = {
  [K in AbilityEffectKind]: Categories[K] extends 'damage' ? K : never;
}[AbilityEffectKind];
export type OtherKind = Exclude<AbilityEffectKind, DamagingKind>;

export const effectCategory = (kind: AbilityEffectKind): EffectCategory => categories[kind];
