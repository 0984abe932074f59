import type { Span } from '../shared/constants';
import type { AuraKind } from './auraKind';

// The vocabulary of abilities: for each kind of effect, the fields it carries. Times are seconds, distances yards,
// `pct` and `…Frac` fractions (0.2 is a fifth), `mult` multipliers (1.3 is 30% more).

type NoFields = unknown;

export interface EmpowerStage extends Span {
  range: number;
  angle?: number;
  rootDuration?: number;
  incapacitateDuration?: number;
}

/** `min` and `max` bound one roll for each hit or tick. */
interface DamageEffects {
  directDamage: Span & {
    restoreMana?: number;
    selfHealDamageFrac?: number;
    spellPowerCoeff?: number;
    damageMult?: number;
  };
  /** One instant weapon hit; several entries strike several times. */
  weaponStrike: {
    bonus: number;
    weaponMult?: number;
    normalized?: boolean;
    cannotBeDodged?: boolean;
    requiresBehind?: boolean;
  };
  /** Rides on the next main-hand swing. */
  weaponDamage: { bonus: number };
  finisherDamage: { base: number; perCombo: number; variance: number };
  /** `falloff` multiplies the amount at each jump. */
  chainDamage: Span & { jumps: number; falloff: number; radius: number; hitsPrimary?: boolean };
  /** One tick of a channel; the caster heals `healFrac` of it. */
  drainTick: Span & { healFrac: number };
  /** A finisher's `total` and `duration` are those of five combo points. */
  dot: {
    total: number;
    duration: number;
    interval: number;
    baseDuration?: number;
    perComboDuration?: number;
    baseTotal?: number;
    perComboTotal?: number;
    perCombo?: number;
    directPct?: number;
    leechPct?: number;
  };
  extendDot: { dot: string; seconds: number; maxBonus: number };
  /** The named wound deals all that is left of it at once. */
  consumeDot: { dot: string };
  /** Beyond `softCap` targets the damage is shared out. */
  aoeDamage: Span & {
    radius: number;
    softCap?: number;
    frontal?: boolean;
    frontalHalfAngle?: number;
    pullToCenter?: boolean;
    stunSec?: number;
    /** One roll for the whole blast. Without it each victim has a roll of his own. */
    canCrit?: boolean;
  };
  /** With `allyBuffPct` the pulses strengthen allies and hurt nobody. */
  groundAoE: Span & {
    radius: number;
    duration: number;
    interval: number;
    delayed?: boolean;
    devotionOnFirstHit?: number;
    slowMult?: number;
    slowDuration?: number;
    /** Share of each pulse that goes on burning. */
    igniteFrac?: number;
    orbCdr?: boolean;
    allyBuffPct?: number;
  };
  /** `angle` is the whole opening, in degrees. */
  empoweredCone: {
    angle: number;
    stages: EmpowerStage[];
    slowMult?: number;
    slowDuration?: number;
    guaranteedCritLevel?: number;
  };
}

interface ControlEffects {
  stun: { duration: number };
  /** Any damage breaks it. */
  incapacitate: { duration: number; families?: string[] };
  polymorph: { duration: number };
  root: { duration: number };
  silence: { duration: number };
  slow: { mult: number; duration: number };
  interrupt: { lockout: number };
  finisherStun: { base: number; perCombo: number };
  /** With `trap` or `ring` it waits on the ground. */
  aoeRoot: Span & {
    duration: number;
    radius: number;
    stun?: boolean;
    trap?: { armTime: number; lifetime: number };
    breakOnDamage?: Span & { maxHpPct: number };
    ring?: { innerRadius: number; duration: number };
  };
  aoeSlow: { mult: number; duration: number; radius: number };
  aoeFear: { duration: number; radius: number };
  aoeKnockback: { radius: number; distance: number; dazeMult: number; dazeDuration: number };
  taunt: NoFields;
  aoeTaunt: { radius: number };
  threatPulse: { amount: number; radius: number };
}

interface MotionEffects {
  charge: NoFields;
  feralCharge: { rootDuration: number; slowMult: number; slowDuration: number };
  blinkForward: { distance: number };
  repositionToAim: { landingAoe?: Span & { radius: number } };
  pullTarget: { stopDistance: number; travelSpeed: number; slowMult: number; slowDuration: number };
  breakControl: { sparesBosses?: boolean };
  breakRoots: NoFields;
  cleanseMovement: NoFields;
}

interface AuraEffects {
  selfBuff: {
    kind: AuraKind;
    value: number;
    duration: number;
    value2?: number;
    value3?: number;
    permanent?: boolean;
    auraId?: string;
    auraName?: string;
    healthDrainPctMax?: number;
    disableBelowHpPct?: number;
    charges?: number;
  };
  buffTarget: {
    kind: AuraKind;
    value: number;
    duration: number;
    party?: boolean;
    permanent?: boolean;
    value2?: number;
  };
  applyDebuff: { kind: AuraKind; value: number; duration: number };
  /** Counts only for the caster's own attacks. */
  debuffTargetSource: { kind: AuraKind; value: number; duration: number; auraId: string; auraName: string };
  /** `bonus` is added to every weapon hit; 0 only marks the weapon. */
  imbue: { bonus: number; duration: number };
  finisherHaste: { mult: number; basedur: number; perCombo: number };
  enrageChance: { chance: number; duration: number };
  sunder: { armor: number; maxStacks: number; perCombo?: boolean };
  faerieFire: { duration: number };
  aoeAttackPower: { amount: number; pct: number; duration: number; radius: number };
  /** `mult` stretches the time between swings. */
  aoeAttackSpeed: { mult: number; duration: number; radius: number };
  /** `exhaust` keeps a second burst off the same allies for a while. */
  aoeAllyHaste: {
    mult: number;
    duration: number;
    radius: number;
    spell?: boolean;
    exhaust?: boolean;
    groupOnly?: boolean;
  };
  aoeAllyAttackPower: { amount: number; duration: number; radius: number };
  aoeAllyDamage: { pct: number; duration: number; radius: number };
  aoeAllyMaxHp: { pct: number; duration: number; radius: number };
  aoeAllySureCrit: { charges: number; duration: number; radius: number };
  partyMeleeBuff: { attackSpeedMult: number; dmgPct: number; duration: number; radius: number };
  greaterInvisibility: { duration: number };
  consumeAura: { auras: string[]; heal?: Span; deal?: Span };
  dispel: { count: number; steal?: boolean; selfHealPctMaxOnDispel?: number; requiresDispellable?: boolean };
  cleanseSelf: NoFields;
}

interface HealingEffects {
  heal: Span & { casterMaxHpPct?: number; canCrit?: boolean };
  aoeHeal: Span & { radius: number; centerOnTarget?: boolean; playersOnly?: boolean };
  chainHeal: Span & { jumps: number; falloff: number; radius: number };
  hot: { total: number; duration: number; interval: number; pctOfMax?: number };
  absorb: { amount: number; duration: number; casterMaxHpPct?: number; spellPowerCoeff?: number; auraId?: string };
  aoeAllyAbsorb: { amount: number; duration: number; radius: number };
  selfHealPctMax: { pct: number };
  selfHotPctMax: { pct: number; duration: number; interval: number };
  selfAbsorbPctMax: { pct: number; duration: number };
  /** A shield of `mult` for each point of resource spent. */
  absorbSpentResource: { mult: number; duration: number };
  resurrectAlly: { hpFrac: number };
  massResurrectGroup: { hpFrac: number };
}

interface ResourceEffects {
  gainResource: { amount: number };
  lifeTap: { hp: number; mana: number };
  selfDamagePctCurrent: { pct: number };
  selfDamagePctMax: { pct: number };
  clearCooldowns: { abilities: string[] };
}

/** Kinds that only one class has; its kit carries them out. */
interface ClassEffects {
  frozenOrb: Span & { radius: number; duration: number; interval: number };
  valkyrsCalling: Span & { radius: number; softCap: number };
  sunGodVerdict: {
    duration: number;
    charges: number;
    singleTargetMin: number;
    singleTargetMax: number;
    areaMin: number;
    areaMax: number;
    areaRadius: number;
    areaSoftCap: number;
    stunDuration: number;
  };
  hunterShrapnel: {
    primaryMin: number;
    primaryMax: number;
    splashMin: number;
    splashMax: number;
    radius: number;
    maxTargets: number;
    spreadTotal: number;
    spreadDuration: number;
    spreadInterval: number;
  };
  hunterTrailbreak: { distance: number };
  frostjawTrap: {
    radius: number;
    armTime: number;
    lifetime: number;
    rootDuration: number;
    slowMult: number;
    slowDuration: number;
  };
  hunterPackRally: { duration: number; radius: number };
  /** `armorPct` is in percent points, unlike every other share here. */
  veilboundMarch: { duration: number; speedMult: number; armorPct: number };
  rewind: { fraction: number; maxHpFraction: number; windowSec: number; radius: number };
  temporalEcho: { duration: number };
  massTemporalEcho: { duration: number; radius: number; maxTargets: number; heal: Span };
  temporalHourglass: {
    duration: number;
    hostilePveDuration: number;
    hostilePvpDuration: number;
    groundDuration: number;
    selfRadius: number;
    captureRadius: number;
    healMaxHpPct: number;
    selfCooldownRate: number;
    allyCooldownRate: number;
  };
  paladinAegis: {
    radius: number;
    tickMin: number;
    tickMax: number;
    finalMin: number;
    finalMax: number;
    damageReduction: number;
    speedMult: number;
    speedDuration: number;
  };
  beaconOfLight: NoFields;
  grantDevotion: { amount: number };
  gainSoulFragments: { amount: number };
  divineAscension: NoFields;
  perfectMoment: NoFields;
  destructionConflagrate: NoFields;
  summonSoulwell: { duration: number };
  afflictionPossession: { duration: number };
  necromancyOssuaryMark: { duration: number; value: number; value2: number; value3: number };
  druidMarrowbreakGuard: { value: number; duration: number };
  druidOverbloom: { burst: number };
  hunterBloodhook: {
    bleedTotal: number;
    bleedDuration: number;
    bleedInterval: number;
    rangedPowerCoeff: number;
    damageMult?: number;
  };
  warlockUmbralAnchor: { duration: number; maxDistance: number };
  ruinousBrand: { duration: number; charges: number };
  duskfireClaim: { duration: number; ruin: number };
  afflictionEvilEye: NoFields;
  afflictionAccomplice: NoFields;
  afflictionSentence: { damageMult?: number; flat?: number };
  afflictionNeedle: { condemnation: number; threads: number };
  afflictionCruelPact: { hpPct: number; condemnation: number };
  afflictionViolence: { duration: number; charges: number; condemnation: number; damage: number };
  afflictionCoven: { duration: number; radius: number; count: number };
  afflictionVicarious: { duration: number; budget: number };
  afflictionLitany: { duration: number; damage: number; radius: number; maxTargets: number; icd: number };
  afflictionJudgment: { duration: number; gain: number; refund: number };
}

interface PetEffects {
  tamePet: NoFields;
  dismissPet: NoFields;
  summonPet: { templateId: string };
  summonDemon: { mobId: string };
  petBuff: { kind: AuraKind; value: number; duration: number };
  petHeal: { pct: number };
  packCommand: Span & { focus: number; ferocityDuration: number };
  unleashBeast: {
    primaryMin: number;
    primaryMax: number;
    clapMin: number;
    clapMax: number;
    secondaryClapMult: number;
    radius: number;
    frenzyDuration: number;
  };
  hunterStampede: Span & { beasts: number; duration: number; attackInterval: number; rangedPowerCoeff: number };
  summonUndead: { templateId: string; temporary?: boolean; duration?: number };
  commandUndead: NoFields;
  reapingCommand: NoFields;
  sacrificeUndead: { healPct: number };
  empowerUndeadArmy: { duration: number; damage: number; haste: number; auraId?: string };
  armyOfDead: { duration: number };
  summonPyreColossus: { duration: number };
}

interface BallGameEffects {
  ballKick: { power: number; loft: number };
  ballShoot: { power: number; loft: number };
  ballPass: { power: number; loft: number };
  sportDash: { distance: number; catchBall?: boolean };
  sportShove: { distance: number };
}

type EffectFields = DamageEffects &
  ControlEffects &
  MotionEffects &
  AuraEffects &
  HealingEffects &
  ResourceEffects &
  ClassEffects &
  PetEffects &
  BallGameEffects;

export type AbilityEffectKind = keyof EffectFields;

/** The effect of one kind, or of any of several. `rider` marks one that a talent added to the ability. */
export type EffectOf<K extends AbilityEffectKind> = { [P in K]: { type: P; rider?: boolean } & EffectFields[P] }[K];

export type AbilityEffect = EffectOf<AbilityEffectKind>;

/** Taken as plain objects: to lay each kind over each other takes the type check seconds. */
export const changedEffect = (effect: object, changes: object | undefined) =>
  ({ ...effect, ...changes }) as AbilityEffect;

export function findEffect<K extends AbilityEffectKind>(
  effects: readonly AbilityEffect[],
  ...kinds: K[]
): EffectOf<K> | undefined {
  return effects.find((effect) => (kinds as string[]).includes(effect.type)) as EffectOf<K> | undefined;
}
