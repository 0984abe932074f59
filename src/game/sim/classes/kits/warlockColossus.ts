// The Pyre Colossus falls where it is called, feeds its caller Ruin, and burns all around it.
import type { EffectOf } from '../../../content/abilities/effect';
import { PYRE_COLOSSUS } from '../../../content/pets/petTraits';
import { grantState } from '../../auras/states';
import type { Cast } from '../../casting/cast';
import { centreOf } from '../../casting/effects/steps';
import { cueAt } from '../../combat/cues';
import { dealDamage } from '../../combat/damage';
import { hostilesInRadius } from '../../combat/relations';
import { findNearestStandablePoint } from '../../movement/paths';
import { hasLineOfSight } from '../../movement/sight';
import { petMessages } from '../../pets/messages';
import { summonForAWhile } from '../../pets/summoning';
import type { Aura } from '../../world/aura';
import type { Entity } from '../../world/entity';
import { logLine } from '../../world/replies';
import type { WorldContext } from '../../world/worldContext';
import { gainRuin } from './warlockDestruction';

const ABILITY = 'summon_infernal';
const LOG_COLOR = '#ff7a32';
const FALL = { radius: 6, duration: 0.35 };
const PULSE = { name: 'Pyre Aura', everySeconds: 2, radius: 8, damage: 60 };

/** The colossus lasts as long as it carries this. */
const GUARDIAN = {
  id: 'pyre_guardian',
  name: 'Pyre Guardian',
  kind: 'pyre_guardian',
  school: 'fire',
  tickInterval: 1,
} as const;

export function summonPyreColossus(ctx: WorldContext, cast: Cast, { duration }: EffectOf<'summonPyreColossus'>): void {
  const { caster: warlock } = cast;
  const at = findNearestStandablePoint(ctx.cfg.seed, centreOf(cast), true);
  const colossus = summonForAWhile(ctx, warlock, PYRE_COLOSSUS, at);
  if (!colossus) return;
  grantState(ctx, warlock, { ...GUARDIAN, duration }, colossus);
  cueAt(ctx, at, 'fire', 'meteorFall', { ...FALL, sourceId: warlock.id, ability: ABILITY });
  logLine(ctx, warlock.id, LOG_COLOR, petMessages.crashes, { unit: colossus.name });
}

export function tickPyreGuardianAura(ctx: WorldContext, warlock: Entity, colossus: Entity, aura: Aura): void {
  if (warlock.dead) return;
  gainRuin(ctx, warlock, 1);
  if (Math.round(aura.duration - aura.remaining) % PULSE.everySeconds !== 0) return;
  const { radius, name: ability } = PULSE;
  cueAt(ctx, colossus.pos, 'fire', 'nova', { radius, sourceId: colossus.id, ability: ABILITY });
  for (const victim of hostilesInRadius(ctx, colossus, colossus.pos, radius)) {
    if (!hasLineOfSight(ctx, colossus, victim)) continue;
    dealDamage(ctx, colossus, victim, PULSE.damage, {
      school: 'fire',
      ability,
      abilityId: ABILITY,
      indirect: true,
      area: true,
    });
  }
}
