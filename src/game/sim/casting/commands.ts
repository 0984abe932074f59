import type { Id } from '../../content/shared/constants';
import type { Point } from '../../content/shared/geometry';
import { cancelAura } from '../auras/applyAura';
import { key, number, shape } from '../world/checks';
import { command } from '../world/command';
import type { WorldContext } from '../world/worldContext';
import { worldMessages } from '../world/worldMessages';
import { releaseEmpoweredCast } from './advanceCast';
import { resolvedAbility } from './known';
import { startCast } from './startCast';

function cast(ctx: WorldContext, pid: Id, abilityId: string, at: { targetId?: Id; aim?: Point } = {}): void {
  if (resolvedAbility(ctx, pid, abilityId)) startCast(ctx, pid, abilityId, at);
  else ctx.error(pid, worldMessages.unknownAbility);
}

export const castingCommands = {
  castAbility: command([['ability', key]], cast),
  castAbilityOn: command(
    [
      ['ability', key],
      ['target', number],
    ],
    (ctx, pid, ability, targetId) => cast(ctx, pid, ability, { targetId }),
  ),
  castAbilityAt: command(
    [
      ['ability', key],
      ['aim', shape({ x: number, z: number })],
    ],
    (ctx, pid, ability, aim) => cast(ctx, pid, ability, { aim }),
  ),
  releaseEmpoweredAbility: command([['ability', key]], releaseEmpoweredCast, { quiet: true }),
  cancelAura: command([['aura', key]], cancelAura),
};
