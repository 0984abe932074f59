import { distXZ, facingToward, wrapAngle } from '../../../content/shared/geometry';
import { armorMitigationFor } from '../../combat/chances';
import { dealDamage } from '../../combat/damage';
import { effectiveArmor } from '../../combat/stats';
import { deedOnSplashHit } from '../../deeds/encounters';
import { flash } from '../../mobs/cues';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import { instanceAt } from '../copies';
import { type Fight, livingOf, passed } from './encounterState';
import { yell, yells } from './speech';
import { GRAVEBREAKER } from './tuning';

const NAME = 'Gravebreaker';
const YELLS_EVERY = 3;

export function chargeGravebreaker({ ctx, boss, state }: Fight): void {
  state.gravebreakerTimer = passed(state.gravebreakerTimer);
  if (state.gravebreakerTimer > 0) return;
  state.gravebreakerTimer = GRAVEBREAKER.every;
  state.gravebreakerCharged = true;
  // Whoever stands beside the tank has until the next swing to step away.
  flash(ctx, boss, 'physical', 'windup', 'gravebreaker');
}

/** The charged swing breaks over all who stand in front of him, and not only over the one whom it struck. */
export function gravebreakerSplash(ctx: WorldContext, boss: Entity, struck: Entity, swing: number): void {
  const state = boss.nythraxis;
  const copy = instanceAt(ctx, boss.pos);
  if (!state?.gravebreakerCharged || !copy) return;
  const fight = { ctx, copy, boss, state };
  state.gravebreakerCharged = false;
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
