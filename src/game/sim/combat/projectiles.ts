import { type Id, TICK_SECONDS } from '../../content/shared/constants';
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
import { effectiveArmor } from './stats';

export const PROJECTILE_SPEED = 26; // yards a second
/** After this long a projectile lands wherever its target has run. */
const LONGEST_FLIGHT = 3; // seconds

/** It homes on its target and has no height. */
export interface PendingProjectile extends Point {
  sourceId: Id;
  targetId: Id;
  ttl: number;
  resolve(source: Entity, target: Entity): void;
  /** Source or target died, or left, during the flight. */
  fizzle?(): void;
}

export interface RangedProfile extends Swing {
  name: string;
  minRange: number;
  maxRange: number;
}

export function launchProjectile(
  ctx: WorldContext,
  source: Entity,
  target: Entity,
  resolve: PendingProjectile['resolve'],
  { x, z }: Point = source.pos,
): void {
  ctx.pendingProjectiles.push({ sourceId: source.id, targetId: target.id, x, z, ttl: LONGEST_FLIGHT, resolve });
}

/** False once it has landed or fizzled. */
function fly(ctx: WorldContext, projectile: PendingProjectile): boolean {
  const source = ctx.entities.get(projectile.sourceId);
  const target = ctx.entities.get(projectile.targetId);
  if (!source || !target || source.dead || target.dead) {
    projectile.fizzle?.();
    return false;
  }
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

function landShot(ctx: WorldContext, archer: Entity, target: Entity, bow: RangedProfile): void {
  const drawn = { attackAnimationStarted: true };
  if (ctx.rng.chance(missChance(archer, target) + extraMissChance(archer))) {
    reportAvoided(ctx, archer, target, 'miss', 'physical', bow.name, drawn);
    enterCombat(ctx, archer, target);
    return;
  }
  const fromPower = (archer.rangedPower / statConversionFactors.attackPowerPerDamageSecond) * bow.speed;
  let blow = (ctx.rng.range(bow.min, bow.max) + fromPower) * damageDoneMult(archer);
  const crit = ctx.rng.chance(weaponCritChance(ctx, archer, target));
  if (crit) blow *= critFactor(ctx, archer, target, 'swing');
  blow *= 1 - armorMitigation(effectiveArmor(target), archer.level);
  const marks = { crit, weapon: true, ranged: true, direct: true, ...drawn };
  dealDamage(ctx, archer, target, Math.max(1, Math.round(blow)), { school: 'physical', ability: bow.name, ...marks });
  if (crit) fireSetProcs(ctx, archer, target, 'weaponCrit');
  runWeaponProcs(ctx, archer, target, 'weaponHit');
}

/** A shot can miss, but can't be dodged, parried or blocked. */
export function fireRangedShot(ctx: WorldContext, archer: Entity, target: Entity, bow: RangedProfile): void {
  cue(ctx, archer, target, 'physical', 'projectile', { attackAnimation: 'ranged-shot' });
  countCastForProcs(ctx, archer, 'auto_shot', target);
  launchProjectile(ctx, archer, target, () => landShot(ctx, archer, target, bow));
}
