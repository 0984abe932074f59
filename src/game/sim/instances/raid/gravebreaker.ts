import { TICK_SECONDS } from '../../../content/shared/constants';
import { distXZ, facingToward, wrapAngle } from '../../../content/shared/geometry';
import { applyAura, removeAuras } from '../../auras/applyAura';
import { hasLostControl } from '../../auras/control';
import { findAura } from '../../auras/find';
import { makeAura } from '../../auras/makeAura';
import { armorMitigationFor } from '../../combat/chances';
import { dealDamage } from '../../combat/damage';
import { effectiveArmor } from '../../combat/stats';
import { deedOnSplashHit } from '../../deeds/encounters';
import { flash } from '../../mobs/cues';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import { instanceAt } from '../copies';
import { type Fight, livingOf } from './encounterState';
import { yell, yells } from './speech';
import { GRAVEBREAKER } from './tuning';

/** Stands on him from the charge until the blow, and runs out with his swing: by it everybody sees where and when. */
export const GRAVEBREAKER_AURA = 'nythraxis_gravebreaker';
const NAME = 'Gravebreaker';
const YELLS_EVERY = 3;
/** By so much the aura may differ from his swing, in seconds. */
const SLACK = 2 * TICK_SECONDS;

/** Only just after a swing, so that whoever stands beside the tank has the time to step away. */
export function chargeGravebreaker({ ctx, boss, state }: Fight): void {
  state.gravebreakerTimer -= TICK_SECONDS;
  if (state.gravebreakerTimer > 0 || boss.swingTimer < GRAVEBREAKER.warning) return;
  state.gravebreakerTimer += GRAVEBREAKER.every;
  state.gravebreakerCharged = true;
  const more = { undispellable: true };
  applyAura(ctx, boss, makeAura(boss, GRAVEBREAKER_AURA, NAME, 'tally', boss.swingTimer, 0, 'physical', more));
  flash(ctx, boss, 'physical', 'windup', 'gravebreaker');
}

/** A miss leaves him charged for the next swing. While he can't swing, or reaches nobody, the blow hangs in the air. */
export function followSwing({ boss }: Fight): void {
  const charge = findAura(boss, GRAVEBREAKER_AURA);
  if (!charge) return;
  if (boss.swingTimer > charge.remaining + SLACK) charge.remaining = charge.duration = boss.swingTimer;
  charge.permanent = boss.swingTimer < SLACK || hasLostControl(boss);
}

export function lowerBlade({ ctx, boss, state }: Fight): void {
  state.gravebreakerCharged = false;
  removeAuras(ctx, boss, ({ id }) => id === GRAVEBREAKER_AURA);
}

/** The charged swing breaks over all who stand in front of him, and not only over the one whom it struck. */
export function gravebreakerSplash(ctx: WorldContext, boss: Entity, struck: Entity, swing: number): void {
  const state = boss.nythraxis;
  const copy = instanceAt(ctx, boss.pos);
  if (!state?.gravebreakerCharged || !copy) return;
  const fight = { ctx, copy, boss, state };
  lowerBlade(fight);
  state.gravebreakerCasts++;
  if (state.gravebreakerCasts % YELLS_EVERY === 0) yell(fight, yells.gravebreaker);
  flash(ctx, boss, 'physical', 'nova', 'gravebreaker');
  for (const unit of livingOf(fight)) {
    if (unit === struck || distXZ(unit.pos, boss.pos) > GRAVEBREAKER.radius) continue;
    const aside = Math.abs(wrapAngle(facingToward(boss.pos, unit.pos, boss.facing) - boss.facing));
    if (aside > GRAVEBREAKER.halfAngle) continue;
    const blow = swing * GRAVEBREAKER.factor * (1 - armorMitigationFor(boss, unit, effectiveArmor(unit)));
    dealDamage(ctx, boss, unit, Math.max(1, Math.round(blow)), { school: 'physical', ability: NAME, area: true });
    deedOnSplashHit(ctx, boss);
  }
}
