// Short-lived companions that strike for their owner at a steady beat. They take no orders and use no creature's mind.

import { type Id, type School, TICK_SECONDS, TIMER_EPSILON } from '../../content/shared/constants';
import { angleToward, type Point } from '../../content/shared/geometry';
import type { MobTemplate } from '../../content/zones/mob';
import { findAura } from '../auras/find';
import { cue } from '../combat/cues';
import { dealDamage } from '../combat/damage';
import { hostilesInRadius } from '../combat/relations';
import { dropFromThreat } from '../mobs/threat';
import { travelToward } from '../movement/steering';
import type { Entity } from '../world/entity';
import { createMob } from '../world/population/units';
import type { WorldContext } from '../world/worldContext';

const FIRST_BOLT = 0.5; // seconds
const SEARCH_AGAIN = 0.25; // seconds
const BESIDE = 1.5; // yards
const BITE_DISTANCE = 2.2; // yards

const GUARDIAN_BODY: Omit<MobTemplate, 'id' | 'name' | 'scale' | 'color'> = {
  family: 'demon',
  minLevel: 1,
  maxLevel: 20,
  hpBase: 60,
  hpPerLevel: 20,
  dmgBase: 1,
  dmgPerLevel: 0,
  attackSpeed: 2,
  armorPerLevel: 10,
  moveSpeed: 0,
  aggroRadius: 0,
  loot: [],
};

export interface GuardianState {
  /** An owner has one guardian for each key. */
  key: string;
  /** The ability that called it. */
  grantedBy: string;
  remaining: number;
  attackTimer: number;
  attackInterval: number;
  minDamage: number;
  maxDamage: number;
  spellPowerCoeff?: number;
  school: School;
  abilityId: string;
  abilityName: string;
  preferredTargetId: Id | null;
  /** From the owner, not from the guardian. */
  maxRange: number;
  /** An aura of the owner that its targets must carry. */
  requiredTargetAuraId?: string;
  dismissWhenUntargeted: boolean;
  /** A beast that runs to this side of its prey; absent for one that stays by its owner and hurls bolts. */
  runs?: { speed: number; bearing: number };
}

export type GuardianSpec = Omit<GuardianState, 'attackTimer'> & Pick<MobTemplate, 'name' | 'scale' | 'color'>;

export function guardiansOf(ctx: WorldContext, owner: Entity): Entity[] {
  return [...ctx.entities.values()].filter((unit) => unit.guardianState && unit.ownerId === owner.id);
}

export function dismissTalentGuardian(ctx: WorldContext, guardian: Entity): false {
  dropFromThreat(ctx, guardian.id);
  ctx.dropEntity(guardian.id);
  return false;
}

export function spawnTalentGuardian(
  ctx: WorldContext,
  owner: Entity,
  { name, scale, color, ...state }: GuardianSpec,
): Entity {
  for (const old of guardiansOf(ctx, owner)) if (old.guardianState?.key === state.key) dismissTalentGuardian(ctx, old);
  const template = { ...GUARDIAN_BODY, id: `guardian_${state.key}`, name, scale, color };
  if (state.runs) template.family = 'beast';
  const guardian = createMob(
    ctx.nextId++,
    template,
    owner.level,
    ctx.groundPos(owner.pos.x + BESIDE, owner.pos.z + BESIDE),
  );
  guardian.ownerId = owner.id;
  guardian.hostile = false;
  guardian.guardianState = { ...state, attackTimer: Math.min(FIRST_BOLT, state.attackInterval) };
  ctx.addEntity(guardian);
  cue(ctx, owner, guardian, state.school, 'echoBurst');
  return guardian;
}

function selectGuardianTarget(ctx: WorldContext, owner: Entity, state: GuardianState): Entity | undefined {
  const { requiredTargetAuraId: mark } = state;
  const enemies = hostilesInRadius(ctx, owner, owner.pos, state.maxRange).filter(
    (unit) => !mark || findAura(unit, mark, owner.id),
  );
  return enemies.find((unit) => unit.id === state.preferredTargetId) ?? enemies[0];
}

const goal: Point = { x: 0, z: 0 };

function runToPrey(ctx: WorldContext, beast: Entity, { runs, preferredTargetId }: GuardianState): void {
  const prey = ctx.entities.get(preferredTargetId ?? -1);
  if (!runs || !prey) return;
  goal.x = prey.pos.x + Math.sin(runs.bearing) * BITE_DISTANCE;
  goal.z = prey.pos.z + Math.cos(runs.bearing) * BITE_DISTANCE;
  if (travelToward(ctx, beast, goal, runs.speed)) beast.facing = angleToward(beast.pos, prey.pos);
}

/** False when the guardian is gone. */
export function updateTalentGuardian(ctx: WorldContext, guardian: Entity): boolean {
  const state = guardian.guardianState;
  if (!state) return true;
  const owner = ctx.entities.get(guardian.ownerId ?? -1);
  state.remaining -= TICK_SECONDS;
  if (!owner || owner.dead || guardian.dead || state.remaining <= TIMER_EPSILON)
    return dismissTalentGuardian(ctx, guardian);
  runToPrey(ctx, guardian, state);
  state.attackTimer -= TICK_SECONDS;
  if (state.attackTimer > TIMER_EPSILON) return true;

  const target = selectGuardianTarget(ctx, owner, state);
  if (!target && state.dismissWhenUntargeted) return dismissTalentGuardian(ctx, guardian);
  state.attackTimer += target ? state.attackInterval : Math.min(SEARCH_AGAIN, state.attackInterval);
  if (!target) return true;
  const { school, abilityId, abilityName: ability } = state;
  guardian.facing = angleToward(guardian.pos, target.pos);
  if (state.runs) state.preferredTargetId = target.id;
  else cue(ctx, guardian, target, school, 'projectile');
  const amount =
    ctx.rng.range(state.minDamage, state.maxDamage) + Math.round(owner.spellPower * (state.spellPowerCoeff ?? 0));
  dealDamage(ctx, guardian, target, amount, { school, ability, abilityId, indirect: true });
  return ctx.entities.has(guardian.id);
}
