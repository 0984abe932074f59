import { removeAuras } from '../auras/applyAura';
import { stopCast } from '../casting/advanceCast';
import { setComboPoints } from '../casting/cost';
import { kitOf } from '../classes/classHooks';
import { deedOnDeath, deedOnKill } from '../deeds/encounters';
import { clearEntityMarker } from '../groups/markers';
import { onInstanceMobDeath } from '../instances/bossRoom';
import { onDelveMobDeath } from '../instances/delves/updateDelveRuns';
import { standUp } from '../items/using';
import { onMobDeath } from '../mobs/dying';
import { spawnKillAmbushAdd } from '../mobs/killAmbush';
import { dropFromThreat } from '../mobs/threat';
import { layDownPet } from '../pets/summoning';
import { onArenaDeath } from '../pvp/arena/matches';
import { onBattlegroundDeath } from '../pvp/battleground/kills';
import { forceDismount } from '../riding/mounts';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { killCredit, killParticipants, rewardKill, runKillTalents } from './killRewards';
import { pvpController } from './relations';
import { auraOutlivesDeath } from './spirit';

function layDownPlayer(ctx: WorldContext, player: Entity): void {
  const counters = ctx.players.get(player.id)?.counters;
  if (counters) counters.deaths = (counters.deaths ?? 0) + 1;
  forceDismount(player);
  standUp(player);
  player.autoAttack = false;
  player.queuedOnSwing = null;
  player.queuedCastAbility = null;
  player.recentDamage = undefined;
  setComboPoints(ctx, player, 0);
  removeAuras(ctx, player, (aura) => !auraOutlivesDeath(aura));
  if (player.resourceType === 'rage') player.resource = 0;
  kitOf(player).onGone?.(ctx, player);
}

/** Those whose marks the dying unit carries hear of it, each once, while the marks are still on it. */
function tellMarkers(ctx: WorldContext, unit: Entity): void {
  for (const sourceId of new Set(unit.auras.map((aura) => aura.sourceId))) {
    const source = ctx.entities.get(sourceId);
    if (source && !source.dead) kitOf(source).onMarkedDeath?.(ctx, source, unit);
  }
}

export function handleDeath(ctx: WorldContext, unit: Entity, killer: Entity | null): void {
  if (unit.dead) return;
  unit.dead = true;
  unit.hp = 0;
  if (unit.castingAbility) stopCast(ctx, unit);
  unit.leap = undefined;
  unit.climb = undefined;
  unit.valkyrsCalling = undefined;
  unit.chargeTargetId = null;
  unit.chargePath.length = 0;
  unit.ccDr.clear();
  unit.inCombat = false;
  unit.combatTimer = 99;
  // Only players, their companions and the escorted stand in threat tables.
  if (unit.kind === 'player' || unit.ownerId !== null || unit.escortId) dropFromThreat(ctx, unit.id);
  clearEntityMarker(ctx, unit.id);
  ctx.emit({ type: 'death', entityId: unit.id, killerId: killer?.id ?? -1 });
  tellMarkers(ctx, unit);

  if (unit.kind === 'player') {
    layDownPlayer(ctx, unit);
    deedOnDeath(ctx, unit);
    onArenaDeath(ctx, unit, killer);
    onBattlegroundDeath(ctx, unit, killer);
    ctx.rules.onPlayerDeath(ctx, unit, killer);
  } else if (unit.ownerId !== null) {
    layDownPet(ctx, unit);
    removeAuras(ctx, unit, () => true);
  } else {
    const participants = killParticipants(ctx, unit);
    onMobDeath(ctx, unit);
    rewardKill(ctx, unit, participants);
    deedOnKill(ctx, unit, killer, killCredit(ctx, unit, participants));
    onInstanceMobDeath(
      ctx,
      unit,
      participants.map(({ meta }) => meta),
    );
    onDelveMobDeath(ctx, unit);
    if (killer) spawnKillAmbushAdd(ctx, unit, killer);
    removeAuras(ctx, unit, () => true);
  }
  const slayer = killer && pvpController(ctx, killer);
  if (slayer && slayer !== unit && !slayer.dead) runKillTalents(ctx, slayer);
}
