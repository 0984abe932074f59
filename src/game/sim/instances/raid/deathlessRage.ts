// The king's one unanswerable spell, and the three stones that answer it.
import { TICK_SECONDS } from '../../../content/shared/constants';
import { distXZ } from '../../../content/shared/geometry';
import { applyAura } from '../../auras/applyAura';
import { hasLostControl } from '../../auras/control';
import { makeAura } from '../../auras/makeAura';
import { closeCastBar, stopCast } from '../../casting/advanceCast';
import { dealDamage } from '../../combat/damage';
import { deedOnRageResolved } from '../../deeds/encounters';
import { flash, warnOfMechanic } from '../../mobs/cues';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import { type Fight, isHeroic, livingOf, passed, type WardChannel } from './encounterState';
import { yell, yells } from './speech';
import { beginSpirits, clearCast, showCast } from './summons';
import { CAST_RAGE, CAST_WARD, RAGE, RETRY, WARDSTONE } from './tuning';

const NAME = 'Deathless Rage';
export const WARD_LIT = 'nythraxis_wardstone_lit';
/** While he rages: this one still has to be held. */
export const WARD_CALLS = 'nythraxis_wardstone_calls';

export function wardstonesOf({ ctx, copy }: Fight): Entity[] {
  return copy.objectIds
    .map((id) => ctx.entities.get(id))
    .filter((object): object is Entity => object?.objectItemId === WARDSTONE);
}

export function tickRageTimer(fight: Fight): void {
  const { state } = fight;
  state.deathlessTimer = passed(state.deathlessTimer);
  if (state.deathlessTimer > 0) return;
  if (state.soulRendMarks.length > 0 || state.soulRendLockout > 0) state.deathlessTimer = RETRY;
  else startRage(fight);
}

function startRage(fight: Fight): void {
  const { ctx, boss, state } = fight;
  state.deathlessTimer = RAGE.every;
  state.deathlessCastRemaining = RAGE.cast;
  state.soulRendLockout = RAGE.lockout;
  state.wardChannels = wardstonesOf(fight).map(({ id }) => ({
    objectId: id,
    playerId: null,
    remaining: RAGE.channel,
    complete: false,
  }));
  for (const stone of wardstonesOf(fight)) {
    stone.auras = [
      ...stone.auras,
      makeAura(boss, WARD_CALLS, 'Wardstone', 'tally', Infinity, 0, 'holy', { permanent: true }),
    ];
  }
  showCast(boss, CAST_RAGE, RAGE.cast, RAGE.cast, false);
  yell(fight, yells.rage);
  warnOfMechanic(ctx, boss, NAME);
  flash(ctx, boss, 'shadow', 'nova', CAST_RAGE);
}

export function tickRage(fight: Fight): void {
  const { ctx, boss, state } = fight;
  state.deathlessCastRemaining = passed(state.deathlessCastRemaining);
  showCast(boss, CAST_RAGE, RAGE.cast, state.deathlessCastRemaining, false);
  for (const channel of state.wardChannels) if (!channel.complete) tickWard(fight, channel);
  if (state.wardChannels.length > 0 && state.wardChannels.every(({ complete }) => complete)) {
    endRage(fight);
    state.deathlessStunRemaining = RAGE.stun;
    const stun = makeAura(boss, 'nythraxis_deathless_stun', `${NAME} Interrupted`, 'stun', RAGE.stun, 0, 'arcane');
    applyAura(ctx, boss, stun);
    flash(ctx, boss, 'arcane');
    return;
  }
  if (state.deathlessCastRemaining > 0) return;
  endRage(fight);
  yell(fight, yells.rageDone);
  flash(ctx, boss, 'shadow', 'nova', CAST_RAGE);
  deedOnRageResolved(ctx, boss);
  const share = isHeroic(fight) ? RAGE.heroic : RAGE.normal;
  for (const unit of livingOf(fight)) {
    const amount = Math.ceil(unit.maxHp * share);
    dealDamage(ctx, boss, unit, amount, { school: 'shadow', ability: NAME, final: true, indirect: true });
  }
  beginSpirits(fight);
}

export function endRage(fight: Fight): void {
  const { ctx, boss, state } = fight;
  state.deathlessCastRemaining = 0;
  clearCast(boss);
  for (const channel of state.wardChannels) {
    letGo(ctx, channel);
    hush(ctx, channel);
  }
  state.wardChannels = [];
}

function hush(ctx: WorldContext, { objectId }: WardChannel): void {
  const stone = ctx.entities.get(objectId);
  if (stone) stone.auras = stone.auras.filter(({ id }) => id !== WARD_CALLS);
}

function letGo(ctx: WorldContext, channel: WardChannel): void {
  const player = channel.playerId === null ? undefined : ctx.entities.get(channel.playerId);
  if (player?.castingAbility === CAST_WARD) closeCastBar(ctx, player, false);
  channel.playerId = null;
}

function tickWard({ ctx, boss }: Fight, channel: WardChannel): void {
  if (channel.playerId === null) return;
  const stone = ctx.entities.get(channel.objectId);
  const player = ctx.entities.get(channel.playerId);
  const holds =
    stone &&
    player &&
    !player.dead &&
    !hasLostControl(player) &&
    player.castingAbility === CAST_WARD &&
    distXZ(player.pos, stone.pos) <= RAGE.breakDistance;
  if (!holds) {
    letGo(ctx, channel);
    channel.remaining = RAGE.channel;
    return;
  }
  channel.remaining = passed(channel.remaining);
  // Never quite out: a bar that runs out is closed by the player's own tick, as if he had let go.
  showCast(player, CAST_WARD, RAGE.channel, Math.max(channel.remaining, 2 * TICK_SECONDS), true);
  ctx.emit({ type: 'spellfx', sourceId: stone.id, targetId: boss.id, school: 'shadow', fx: 'beam' });
  if (channel.remaining > 0) return;
  channel.complete = true;
  hush(ctx, channel);
  closeCastBar(ctx, player, true);
  ctx.emit({ type: 'spellfx', sourceId: stone.id, targetId: boss.id, school: 'arcane', fx: 'nova' });
}

/** One player holds a stone at a time. */
export function startWardstoneChannel({ ctx, boss, state }: Fight, stone: Entity, player: Entity): boolean {
  const channel = state.wardChannels.find(({ objectId }) => objectId === stone.id);
  if (state.deathlessCastRemaining <= 0 || !channel || channel.complete || channel.playerId !== null) return false;
  if (player.castingAbility === CAST_WARD || hasLostControl(player)) return false;
  if (player.castingAbility) stopCast(ctx, player);
  channel.playerId = player.id;
  channel.remaining = RAGE.channel;
  showCast(player, CAST_WARD, RAGE.channel, RAGE.channel, true);
  ctx.emit({ type: 'spellfx', sourceId: stone.id, targetId: boss.id, school: 'shadow', fx: 'beam' });
  return true;
}

/** The stones shine once the king's court has told what they are for. */
export function lightWardstones(fight: Fight): void {
  for (const stone of wardstonesOf(fight)) {
    stone.auras = [makeAura(stone, WARD_LIT, 'Wardstone', 'buff_haste', Infinity, 0, 'holy', { permanent: true })];
    Object.assign(stone, { used: true, respawnTimer: Infinity });
  }
}

export function darkenWardstones(fight: Fight): void {
  for (const stone of wardstonesOf(fight)) Object.assign(stone, { auras: [], used: false });
}
