// Between the king's two phases everybody is held, and a priest says what the stones are for.
import { npcDefs } from '../../../content/zones/allZones';
import { applyAura, removeAuras } from '../../auras/applyAura';
import { makeAura } from '../../auras/makeAura';
import { flash } from '../../mobs/cues';
import { travelToward } from '../../movement/steering';
import type { Entity } from '../../world/entity';
import { spawnNpc } from '../../world/population/spawning';
import { dungeonOf, placeInCopy } from '../copies';
import { endRage, lightWardstones } from './deathlessRage';
import { type Fight, livingOf, passed } from './encounterState';
import { lowerBlade } from './gravebreaker';
import { companionOf, speak, speeches } from './speech';
import { COMPANION, GRAVEBREAKER, PHASE, RAGE, SOUL_REND } from './tuning';

export const TRANSITION_STUN = 'nythraxis_transition_stun';
const TRANSITION_PAUSE = 'nythraxis_transition_pause';
const NAME = 'Shuddering Stomp';
const COMPANION_SPEED = 4;

export function startTransition(fight: Fight): void {
  const { ctx, boss, state } = fight;
  state.phase = 'transition';
  state.transitionTimer = PHASE.transitionSeconds + Math.max(0, state.dialogueBusyUntil - ctx.time);
  state.soulRendMarks = [];
  // Nobody could step away before it fell.
  lowerBlade(fight);
  endRage(fight);
  callCompanion(fight);
  flash(ctx, boss, 'physical', 'nova', TRANSITION_STUN);
  holdEverybody(fight);
  const seconds = state.transitionTimer + PHASE.stunMargin;
  applyAura(ctx, boss, makeAura(boss, TRANSITION_PAUSE, NAME, 'stun', seconds, 0));
  speak(fight, speeches.transition, true);
}

function callCompanion(fight: Fight): void {
  const { ctx, copy } = fight;
  if (companionOf(fight)) return;
  const aldric = spawnNpc(ctx, npcDefs[COMPANION], placeInCopy(copy, dungeonOf(copy).entry));
  copy.objectIds.push(aldric.id);
}

/** Also who was dead or outside when it began. */
function holdEverybody(fight: Fight): void {
  const { ctx, boss, state } = fight;
  const adds = boss.summonedIds.map((id) => ctx.entities.get(id)).filter((add) => add && !add.dead) as Entity[];
  const left = state.transitionTimer;
  for (const unit of [...livingOf(fight), ...adds]) {
    if (unit.auras.some(({ id, remaining }) => id === TRANSITION_STUN && remaining > left)) continue;
    const more = { unbreakableControl: true, undispellable: true };
    applyAura(ctx, unit, makeAura(boss, TRANSITION_STUN, NAME, 'stun', left + PHASE.stunMargin, 0, 'physical', more));
  }
}

export function tickTransition(fight: Fight): void {
  const { ctx, boss, state } = fight;
  holdEverybody(fight);
  const companion = companionOf(fight);
  const stop = { x: boss.spawnPos.x, z: boss.spawnPos.z - PHASE.companionStop };
  if (companion) travelToward(ctx, companion, stop, COMPANION_SPEED);
  state.transitionTimer = passed(state.transitionTimer);
  if (state.transitionTimer > 0) return;
  state.phase = 2;
  state.gravebreakerTimer = GRAVEBREAKER.afterTransition;
  state.soulRendTimer = SOUL_REND.first;
  state.deathlessTimer = RAGE.first;
  removeAuras(ctx, boss, ({ id }) => id === TRANSITION_PAUSE);
  releaseEverybody(fight);
  lightWardstones(fight);
}

export function releaseEverybody(fight: Fight): void {
  const { ctx, copy } = fight;
  const held = [...ctx.players.keys(), ...copy.mobIds].map((id) => ctx.entities.get(id));
  for (const unit of held) if (unit) removeAuras(ctx, unit, ({ id }) => id === TRANSITION_STUN);
}
