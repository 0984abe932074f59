import type { Id } from '../../../content/shared/constants';
import { turnOn } from '../../combat/engagement';
import { flash } from '../../mobs/cues';
import { mobTemplateOf } from '../../mobs/templates';
import type { Entity } from '../../world/entity';
import { createCopyMob } from '../claim';
import { type Fight, isHeroic, passed } from './encounterState';
import { ADD_THREAT, CAST_SPIRITS, RAISE_FALLEN, ROYAL_GUARD, SPIRIT_CHANNEL, SPIRITS } from './tuning';

/** Whom the king fights, else whom he hates most. */
export function preyOf({ ctx, boss }: Fight): Entity | undefined {
  const ids: Id[] = [...boss.threat].sort((a, b) => b[1] - a[1]).map(([id]) => id);
  if (boss.aggroTargetId !== null) ids.unshift(boss.aggroTargetId);
  return ids.map((id) => ctx.entities.get(id)).find((unit) => unit?.kind === 'player' && !unit.dead);
}

function callAdd(fight: Fight, templateId: string, x: number, z: number): void {
  const { ctx, copy, boss } = fight;
  const template = mobTemplateOf(templateId);
  if (!template) return;
  const add = createCopyMob(ctx, copy, template, ctx.groundPos(x, z), { summonedAdd: true });
  Object.assign(add.spawnPos, boss.spawnPos);
  add.tappedById = boss.tappedById;
  boss.summonedIds.push(add.id);
  ctx.addEntity(add);
  const prey = preyOf(fight);
  if (prey) turnOn(add, prey, ADD_THREAT);
}

export function tickRaiseFallen(fight: Fight): void {
  const { ctx, boss, state } = fight;
  state.raiseFallenTimer = passed(state.raiseFallenTimer);
  if (state.raiseFallenTimer > 0) return;
  state.raiseFallenTimer = RAISE_FALLEN.every;
  const { x, z } = boss.spawnPos;
  for (const aside of RAISE_FALLEN.places) callAdd(fight, ROYAL_GUARD, x + aside, z + RAISE_FALLEN.ahead);
  flash(ctx, boss, 'shadow');
}

/** His dead court comes to him, but never twice at once. */
export function beginSpirits(fight: Fight): void {
  const { ctx, boss, state } = fight;
  if (!isHeroic(fight)) return;
  const isSpirit = (unit: Entity | undefined) => SPIRITS.some(({ templateId }) => templateId === unit?.templateId);
  if (boss.summonedIds.some((id) => isSpirit(ctx.entities.get(id)) && !ctx.entities.get(id)?.dead)) return;
  state.heroicSummonChannelRemaining = SPIRIT_CHANNEL;
}

export function tickSpirits(fight: Fight): void {
  const { ctx, boss, state } = fight;
  state.heroicSummonChannelRemaining = passed(state.heroicSummonChannelRemaining);
  showCast(boss, CAST_SPIRITS, SPIRIT_CHANNEL, state.heroicSummonChannelRemaining, true);
  if (state.heroicSummonChannelRemaining > 0) return;
  clearCast(boss);
  for (const { templateId, x, z } of SPIRITS) callAdd(fight, templateId, boss.pos.x + x, boss.pos.z + z);
  flash(ctx, boss, 'shadow');
}

/** The fight drives these bars itself. */
export function showCast(unit: Entity, ability: string, total: number, remaining: number, channeling: boolean): void {
  unit.castingAbility = ability;
  unit.castTotal = total;
  unit.castRemaining = remaining;
  unit.channeling = channeling;
}

export function clearCast(unit: Entity): void {
  unit.castingAbility = null;
  unit.castRemaining = 0;
  unit.castTargetId = null;
  unit.channeling = false;
}
