import { weaponKindOf } from '../../content/items/weaponSkins';
import { type Id, type School, TICK_SECONDS } from '../../content/shared/constants';
import { armorMitigation } from '../../content/shared/formulas';
import { distXZ, type Point } from '../../content/shared/geometry';
import { fireSetProcs, runWeaponProcs } from '../classes/gearProcs';
import { countCastForProcs } from '../classes/procs';
import type { Entity, Swing } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { critFactor, extraMissChance, missChance } from './chances';
import { cue } from './cues';
import { damageDoneMult, dealDamage, reportAvoided } from './damage';
import { enterCombat } from './engagement';
import { weaponCritChance } from './melee';
import { statConversionFactors } from './playerStats';
import { isHostileTo, pvpController } from './relations';
import { effectiveArmor } from './stats';

export const PROJECTILE_SPEED = 26; // yards a second
/** After this long a projectile lands wherever its target has run. */
const LONGEST_FLIGHT = 3; // seconds
const WAND_RANGE = 30; // yards

/** It homes on its target and has no height. */
export interface PendingProjectile extends Point {
  sourceId: Id;
  targetId: Id;
  ttl: number;
  /** Shot at another player, or at his pet. */
  atRival: boolean;
  resolve(source: Entity, target: Entity): void;
}

export interface RangedProfile extends Swing {
  name: string;
  minRange: number;
  maxRange: number;
  /** The school of a wand's bolts; absent for a bow. */
  wand?: School;
}

export function launchProjectile(
  ctx: WorldContext,
  source: Entity,
  target: Entity,
  resolve: PendingProjectile['resolve'],
  { x, z }: Point = source.pos,
): void {
  const atRival = pvpController(ctx, target) !== null && isHostileTo(ctx, source, target);
  const ids = { sourceId: source.id, targetId: target.id };
  ctx.pendingProjectiles.push({ ...ids, x, z, ttl: LONGEST_FLIGHT, atRival, resolve });
}

/** False once it has landed or fizzled. */
function fly(ctx: WorldContext, projectile: PendingProjectile): boolean {
  const source = ctx.entities.get(projectile.sourceId);
  const target = ctx.entities.get(projectile.targetId);
  const isOver = !source || !target || source.dead || target.dead;
  if (isOver || (projectile.atRival && !isHostileTo(ctx, source, target))) return false;
  const step = PROJECTILE_SPEED * TICK_SECONDS;
  const distance = distXZ(projectile, target.pos);
  projectile.ttl -= TICK_SECONDS;
  if (distance <= step || projectile.ttl <= 0) {
    projectile.resolve(source, target);
    return false;
  }
  projectile.x += ((target.pos.x - projectile.x) * step) / distance;
  projectile.z += ((target.pos.z - projectile.z) * step) / distance;
  return true;
}

/** A projectile that an impact launches, such as a bounce, starts to move with the next tick. */
export function updateProjectiles(ctx: WorldContext): void {
  const flying = ctx.pendingProjectiles;
  const count = flying.length;
  let kept = 0;
  for (let i = 0; i < flying.length; i++) {
    if (i >= count || fly(ctx, flying[i])) flying[kept++] = flying[i];
  }
  flying.length = kept;
}

/** Null unless the main hand holds one. It shoots at any distance up to its range, with the weapon's own numbers. */
export function wandOf(unit: Entity, school: School): RangedProfile | null {
  if (weaponKindOf(unit.mainhandItemId) !== 'wand') return null;
  return { ...unit.weapon, name: 'Wand', minRange: 0, maxRange: WAND_RANGE, wand: school };
}

function landShot(ctx: WorldContext, shooter: Entity, target: Entity, weapon: RangedProfile): void {
  const { wand, name: ability } = weapon;
  const school = wand ?? 'physical';
  const drawn = { attackAnimationStarted: true };
  if (ctx.rng.chance(missChance(shooter, target) + extraMissChance(shooter))) {
    reportAvoided(ctx, shooter, target, 'miss', school, ability, drawn);
    enterCombat(ctx, shooter, target);
    return;
  }
  const fromPower = (shooter.rangedPower / statConversionFactors.attackPowerPerDamageSecond) * weapon.speed;
  let blow = (ctx.rng.range(weapon.min, weapon.max) + fromPower) * damageDoneMult(shooter, school);
  const crit = ctx.rng.chance(weaponCritChance(ctx, shooter, target));
  if (crit) blow *= critFactor(ctx, shooter, target, 'swing');
  if (!wand) blow *= 1 - armorMitigation(effectiveArmor(target), shooter.level);
  // A wand's bolt is no spell: it wakes no mirror and no proc that waits for one.
  const marks = { crit, weapon: true, ranged: !wand, direct: !wand, ...drawn };
  dealDamage(ctx, shooter, target, Math.max(1, Math.round(blow)), { school, ability, ...marks });
  if (crit) fireSetProcs(ctx, shooter, target, 'weaponCrit');
  if (!wand) runWeaponProcs(ctx, shooter, target, 'weaponHit');
}

/** A shot can miss, but can't be dodged, parried or blocked. */
export function fireRangedShot(ctx: WorldContext, shooter: Entity, target: Entity, weapon: RangedProfile): void {
  if (weapon.wand) cue(ctx, shooter, target, weapon.wand, 'projectile', { wand: true });
  else {
    cue(ctx, shooter, target, 'physical', 'projectile', { attackAnimation: 'ranged-shot' });
    countCastForProcs(ctx, shooter, 'auto_shot', target);
  }
  launchProjectile(ctx, shooter, target, () => landShot(ctx, shooter, target, weapon));
}
