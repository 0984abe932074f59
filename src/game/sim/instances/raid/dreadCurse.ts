import { applyAura } from '../../auras/applyAura';
import { makeAura } from '../../auras/makeAura';
import { type Fight, passed } from './encounterState';
import { DREAD_CURSE } from './tuning';

export const DREAD_CURSE_AURA = 'nythraxis_dread_curse';

/** It grows on whoever holds him, until another takes over. */
export function tickDreadCurse({ ctx, boss, state }: Fight): void {
  const target = boss.aggroTargetId === null ? undefined : ctx.entities.get(boss.aggroTargetId);
  if (target?.kind !== 'player' || target.dead) return;
  if (target.id !== state.dreadCurseTargetId) {
    state.dreadCurseTargetId = target.id;
    state.dreadCurseStacks = 0;
  }
  state.dreadCurseTimer = passed(state.dreadCurseTimer || DREAD_CURSE.every);
  if (state.dreadCurseTimer > 0) return;
  state.dreadCurseStacks = Math.min(DREAD_CURSE.most, state.dreadCurseStacks + 1);
  const { dreadCurseStacks: stacks } = state;
  const value = Math.min(1, stacks * DREAD_CURSE.step);
  const more = { stacks, undispellable: true };
  applyAura(
    ctx,
    target,
    makeAura(boss, DREAD_CURSE_AURA, 'Dread Curse', 'vulnerability', DREAD_CURSE.seconds, value, 'shadow', more),
  );
  ctx.emit({ type: 'spellfx', sourceId: boss.id, targetId: target.id, school: 'shadow', fx: 'projectile' });
}
