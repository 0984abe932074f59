import { isTwoHander } from '../../content/items/item';
import { itemDefs } from '../../content/items/itemDefs';
import { armorMitigation } from '../../content/shared/formulas';
import { angleToward, wrapAngle } from '../../content/shared/geometry';
import { hasLostControl } from '../auras/control';
import { auraOfKind, sumAuras } from '../auras/find';
import { knowsAbility, modsOf } from '../casting/known';
import { seesTarget } from '../casting/targeting';
import { kitOf } from '../classes/classHooks';
import { fireSetProcs, runWeaponProcs } from '../classes/gearProcs';
import { addRequital } from '../classes/kits/paladin';
import { fireProcs, reflectThorns } from '../classes/procs';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { critFactor, extraMissChance, missChance, situationalCrit } from './chances';
import { damageDoneMult, dealDamage, reportAvoided } from './damage';
import { enterCombat } from './engagement';
import { statConversionFactors } from './playerStats';
import { hostilesInRadius } from './relations';
import { effectiveArmor, effectiveAttackPower, parryChance } from './stats';

const FRONT_HALF_ANGLE = Math.PI / 2;
const MOB_DODGE = 0.05;
const MOB_DODGE_PER_LEVEL = 0.005;
const CRIT_LOSS_PER_LEVEL = 0.002;
const MIN_CRIT_CHANCE = 0.005;
const DUAL_WIELD_MISS = 0.12;
const OFFHAND_FACTOR = 0.5;
const SEASONED_SOLDIER_FACTOR = 1.15;
const PROTECTION_BLOCK_FACTOR = 0.7;
export const OVERPOWER_WINDOW = 5; // seconds
const SWEEP = { reach: 5, share: 0.6 };
/** Instant strikes count attack power as if the weapon had this speed, so that slow weapons don't win by default. */
const NORMAL_SPEED = { dagger: 1.8, oneHand: 2.4, twoHands: 3.4 };

export type MeleeOutcome = 'miss' | 'dodge' | 'parry' | 'block' | 'hit';

export interface SwingOptions {
  /** Absent for an instant strike. */
  autoAttackHand?: 'mainhand' | 'offhand';
  normalizedInstant?: boolean;
  weaponMult?: number;
  /** On the whole blow, its flat bonus included. */
  damageMult?: number;
  critBonus?: number;
  forceCrit?: boolean;
  cannotBeDodged?: boolean;
  abilityId?: string;
  threat?: { flat?: number; mult?: number };
}

export interface WeaponHit {
  damage: number;
  crit: boolean;
  /** Null for a plain swing. */
  abilityId: string | null;
}

export function isInFrontOf(
  unit: Pick<Entity, 'pos' | 'facing'>,
  other: Entity,
  halfAngle = FRONT_HALF_ANGLE,
): boolean {
  const { pos } = other;
  if (pos.x === unit.pos.x && pos.z === unit.pos.z) return true;
  return Math.abs(wrapAngle(angleToward(unit.pos, pos) - unit.facing)) <= halfAngle;
}

export function frontalParryBlockChance(defender: Entity, attacker: Entity): { parry: number; block: number } {
  const guards = kitOf(defender).guardsFront && !hasLostControl(defender) && isInFrontOf(defender, attacker);
  if (!guards) return { parry: 0, block: 0 };
  const block = defender.blockValue > 0 ? Math.min(1, defender.blockChance + sumAuras(defender, 'buff_block')) : 0;
  return { parry: parryChance(defender), block };
}

function dodgeChanceAgainst(attacker: Entity, target: Entity): number {
  if (target.kind === 'player') return target.dodgeChance;
  const levelsAbove = attacker.kind === 'player' ? Math.max(0, target.level - attacker.level) : 0;
  return MOB_DODGE + MOB_DODGE_PER_LEVEL * levelsAbove;
}

/** One roll decides among miss, dodge, parry, block and hit; a critical has a roll of its own. */
export function rollMeleeTable(
  ctx: WorldContext,
  attacker: Entity,
  target: Entity,
  name: string | null,
  { extraMiss = 0, cannotBeDodged = false } = {},
): MeleeOutcome {
  const guard = frontalParryBlockChance(target, attacker);
  const miss = missChance(attacker, target) + extraMissChance(attacker) + extraMiss;
  const dodge = miss + (cannotBeDodged ? 0 : dodgeChanceAgainst(attacker, target));
  const parry = dodge + guard.parry;
  const roll = ctx.rng.next();
  if (roll >= parry + guard.block) return 'hit';

  const outcome = roll < miss ? 'miss' : roll < dodge ? 'dodge' : roll < parry ? 'parry' : 'block';
  if (outcome !== 'block') {
    reportAvoided(ctx, attacker, target, outcome, 'physical', name);
    enterCombat(ctx, attacker, target);
  }
  if (outcome === 'dodge') attacker.overpowerUntil = ctx.time + OVERPOWER_WINDOW;
  if (outcome !== 'miss') kitOf(target).onDefended?.(ctx, target, outcome);
  return outcome;
}

export function blockedDamage(ctx: WorldContext, target: Entity, damage: number): number {
  const factor = modsOf(ctx, target).spec === 'protection' ? PROTECTION_BLOCK_FACTOR : 1;
  return Math.max(1, damage * factor - target.blockValue);
}

export function weaponCritChance(ctx: WorldContext, attacker: Entity, target: Entity, bonus = 0): number {
  const levelLoss = CRIT_LOSS_PER_LEVEL * Math.max(0, target.level - attacker.level);
  return Math.max(MIN_CRIT_CHANCE, attacker.critChance + bonus + situationalCrit(ctx, attacker, target) - levelLoss);
}

function weaponDamage(
  ctx: WorldContext,
  attacker: Entity,
  { autoAttackHand, normalizedInstant }: SwingOptions,
): number {
  const weapon = (autoAttackHand === 'offhand' && attacker.offhandWeapon) || attacker.weapon;
  const pawed = attacker.auras.some(({ kind }) => kind === 'form_bear' || kind === 'form_cat');
  const item = pawed ? undefined : itemDefs[attacker.mainhandItemId ?? ''];
  const twoHanded = isTwoHander(item);
  let speed = weapon.speed;
  let hand = 1;
  if (normalizedInstant) {
    speed = NORMAL_SPEED[twoHanded ? 'twoHands' : item?.weapon?.dagger ? 'dagger' : 'oneHand'];
    hand = speed / Math.max(0.1, weapon.speed);
  } else if (autoAttackHand === 'offhand') {
    hand = OFFHAND_FACTOR;
  } else if (autoAttackHand && twoHanded && knowsAbility(ctx, attacker, 'seasoned_soldier')) {
    hand = SEASONED_SOLDIER_FACTOR;
  }
  const fromPower = (effectiveAttackPower(attacker) / statConversionFactors.attackPowerPerDamageSecond) * speed;
  const mastery = twoHanded ? 1 + modsOf(ctx, attacker).global.masteryTwoHandDmgPct : 1;
  return (ctx.rng.range(weapon.min, weapon.max) * hand + fromPower) * mastery;
}

function sweepSecondEnemy(ctx: WorldContext, attacker: Entity, target: Entity, damage: number): void {
  const sweep = auraOfKind(attacker, 'sweeping_strikes');
  const isBeside = (unit: Entity) => unit !== target && seesTarget(ctx, attacker, unit);
  const second = sweep && hostilesInRadius(ctx, attacker, target.pos, SWEEP.reach).find(isBeside);
  if (!sweep || !second) return;
  dealDamage(ctx, attacker, second, damage * SWEEP.share, { school: 'physical', ability: sweep.name, indirect: true });
}

function afterMeleeHit(ctx: WorldContext, attacker: Entity, target: Entity, hit: WeaponHit, offhand: boolean): void {
  if (hit.crit) fireSetProcs(ctx, attacker, target, 'weaponCrit');
  kitOf(attacker).onWeaponHit?.(ctx, attacker, target, hit);
  if (hit.abilityId === null) addRequital(ctx, attacker, target);
  fireProcs(
    ctx,
    attacker,
    target,
    (trigger) => trigger.on === 'meleeSwingWhile' && !!auraOfKind(attacker, trigger.auraKind),
  );
  sweepSecondEnemy(ctx, attacker, target, hit.damage);
  reflectThorns(ctx, target, attacker);
  const spikes = target.template?.thorns;
  if (spikes) {
    const { value, school = 'physical', name = 'Spiked Hide' } = spikes;
    dealDamage(ctx, target, attacker, value, { school, ability: name, indirect: true });
  }
  runWeaponProcs(ctx, attacker, target, 'weaponHit', offhand ? attacker.offhandItemId : attacker.mainhandItemId);
}

/** A player's swing or strike. Null when it was missed, dodged or parried. */
export function resolveMeleeHit(
  ctx: WorldContext,
  attacker: Entity,
  target: Entity,
  bonus: number,
  name: string | null,
  options: SwingOptions = {},
): WeaponHit | null {
  const { abilityId = null, cannotBeDodged, threat } = options;
  const extraMiss = abilityId === null && attacker.dualWielding ? DUAL_WIELD_MISS : 0;
  const outcome = rollMeleeTable(ctx, attacker, target, name, { extraMiss, cannotBeDodged });
  if (outcome !== 'hit' && outcome !== 'block') return null;

  const fromWeapon = weaponDamage(ctx, attacker, options) * (options.weaponMult ?? 1) * damageDoneMult(attacker);
  let blow = (fromWeapon + bonus + sumAuras(attacker, 'imbue')) * (options.damageMult ?? 1);
  const crit = ctx.rng.chance(weaponCritChance(ctx, attacker, target, options.critBonus)) || options.forceCrit === true;
  if (crit) blow *= critFactor(ctx, attacker, target, abilityId ? 'strike' : 'swing');
  blow *= 1 - armorMitigation(effectiveArmor(target), attacker.level);
  if (outcome === 'block') blow = blockedDamage(ctx, target, blow);

  const marks = { crit, kind: outcome, threat, abilityId, weapon: true, direct: true };
  const damage = dealDamage(ctx, attacker, target, Math.max(1, Math.round(blow)), {
    school: 'physical',
    ability: name,
    ...marks,
  });
  const hit = { damage, crit, abilityId };
  afterMeleeHit(ctx, attacker, target, hit, options.autoAttackHand === 'offhand');
  return hit;
}
