import { distXZ } from '../../../content/shared/geometry';
import { applyAura, removeAuras } from '../../auras/applyAura';
import { makeAura } from '../../auras/makeAura';
import { dealDamage } from '../../combat/damage';
import { flash, warnOfMechanic } from '../../mobs/cues';
import type { Entity } from '../../world/entity';
import { type Fight, isHeroic, livingOf, passed } from './encounterState';
import { yell, yells } from './speech';
import { RETRY, SOUL_REND } from './tuning';

export const SOUL_REND_AURA = 'nythraxis_soul_rend';
const NAME = 'Soul Rend';

const rowOf = (fight: Fight) => (isHeroic(fight) ? SOUL_REND.heroic : SOUL_REND.normal);

export function tickSoulRend(fight: Fight): void {
  const { state } = fight;
  state.soulRendTimer = passed(state.soulRendTimer);
  if (state.soulRendTimer > 0) return;
  if (state.deathlessCastRemaining > 0 || state.soulRendMarks.length > 0) state.soulRendTimer = RETRY;
  else castSoulRend(fight);
}

/** Marks some of those whom he isn't fighting. */
function castSoulRend(fight: Fight): void {
  const { ctx, boss, state } = fight;
  const candidates = livingOf(fight).filter(({ id }) => id !== boss.aggroTargetId);
  state.soulRendTimer = candidates.length > 0 ? SOUL_REND.every : SOUL_REND.retry;
  if (candidates.length === 0) return;
  yell(fight, yells.soulRend);
  warnOfMechanic(ctx, boss, NAME);
  for (let marks = rowOf(fight).marks; marks > 0 && candidates.length > 0; marks--) {
    const [victim] = candidates.splice(ctx.rng.int(0, candidates.length - 1), 1);
    state.soulRendMarks.push({ playerId: victim.id, remaining: SOUL_REND.seconds });
    applyAura(
      ctx,
      victim,
      makeAura(boss, SOUL_REND_AURA, NAME, 'vulnerability', SOUL_REND.seconds, 0, 'shadow', { undispellable: true }),
    );
    ctx.emit({ type: 'spellfx', sourceId: boss.id, targetId: victim.id, school: 'shadow', fx: 'projectile' });
  }
}

/** Each marked player takes his whole health, divided among those marked who stand with him. */
export function resolveSoulRend(fight: Fight): void {
  const { ctx, boss, state } = fight;
  if (state.soulRendMarks.length === 0) return;
  for (const mark of state.soulRendMarks) mark.remaining = passed(mark.remaining);
  if (state.soulRendMarks.some(({ remaining }) => remaining > 0)) return;
  const marked = state.soulRendMarks
    .map(({ playerId }) => ctx.entities.get(playerId))
    .filter((unit): unit is Entity => unit !== undefined && !unit.dead);
  state.soulRendMarks = [];
  const { share } = rowOf(fight);
  // All shares are counted before anybody falls out of them.
  const blows = marked.map((unit) => {
    const sharers = marked.filter((other) => distXZ(other.pos, unit.pos) <= SOUL_REND.shareRadius).length;
    return { unit, amount: Math.ceil((unit.maxHp * share) / sharers) };
  });
  for (const { unit, amount } of blows) {
    removeAuras(ctx, unit, ({ id }) => id === SOUL_REND_AURA);
    dealDamage(ctx, boss, unit, amount, { school: 'shadow', ability: NAME, final: true, indirect: true });
    flash(ctx, unit, 'shadow', 'nova', SOUL_REND_AURA);
  }
}
