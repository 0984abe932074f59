// One tick of a creature's mind.

import { TICK_SECONDS } from '../../content/shared/constants';
import { hasLostControl } from '../auras/control';
import { aggroMob } from '../combat/engagement';
import { isDelveCompanion, updateDelveCompanion } from '../instances/delves/companion';
import { updateFearMovement } from '../movement/steering';
import { updatePet } from '../pets/updatePet';
import type { AiState, Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { calmWander, wander } from './calmWander';
import { stepMobCharge } from './charges';
import { updateCorpse } from './dying';
import { evadeMob, runHome } from './evading';
import { flee, updateMobAttack } from './fighting';
import { counterStun, interruptMechanics, runMobMechanics, stepRunningMechanics } from './mechanics';
import { noticedPlayer } from './senses';
import { isInert } from './templates';

const NOTICE_PERIOD = 4; // ticks
/** What never fights back is whole again this long after the last blow. */
const DUMMY_REST_SECONDS = 10;

const STEPS: Record<AiState, (ctx: WorldContext, mob: Entity) => void> = {
  idle: rest,
  chase: fight,
  attack: fight,
  flee: (ctx, mob) => flee(ctx, mob),
  evade: (ctx, mob) => runHome(ctx, mob),
  dead: (ctx, mob) => updateCorpse(ctx, mob),
};

export function updateMob(ctx: WorldContext, mob: Entity): void {
  // His escort moves him.
  if (mob.escortId !== undefined) return;
  if (isDelveCompanion(mob)) updateDelveCompanion(ctx, mob);
  else if (mob.ownerId !== null) updatePet(ctx, mob);
  else if (mob.dead) updateCorpse(ctx, mob);
  else {
    mob.combatTimer += TICK_SECONDS;
    if (mob.template?.ambient) calmWander(ctx, mob);
    else if (mob.auras.length > 0 && hasLostControl(mob)) endure(ctx, mob);
    else if (!stepMobCharge(ctx, mob) && !stepRunningMechanics(ctx, mob)) STEPS[mob.aiState](ctx, mob);
  }
}

function endure(ctx: WorldContext, mob: Entity): void {
  interruptMechanics(ctx, mob);
  counterStun(ctx, mob);
  updateFearMovement(ctx, mob);
}

function rest(ctx: WorldContext, mob: Entity): void {
  if (ctx.devuCatMatches.has(mob.id)) return;
  if (mob.inCombat && mob.combatTimer >= DUMMY_REST_SECONDS) evadeMob(ctx, mob);
  if (isInert(mob)) return;
  const looks = mob.hostile && (ctx.tickCount + mob.id) % NOTICE_PERIOD === 0;
  const player = looks ? noticedPlayer(ctx, mob) : null;
  if (!player || !aggroMob(ctx, mob, player, true)) wander(ctx, mob);
}

function fight(ctx: WorldContext, mob: Entity): void {
  if (updateMobAttack(ctx, mob) === 'runAttackMechanics' && !mob.dead) runMobMechanics(ctx, mob);
}
