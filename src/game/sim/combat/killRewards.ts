import type { Id } from '../../content/shared/constants';
import { killXp } from '../../content/shared/formulas';
import { distXZ } from '../../content/shared/geometry';
import { findAura } from '../auras/find';
import { grantState } from '../auras/states';
import { setComboPoints } from '../casting/cost';
import { modsOf } from '../casting/known';
import { kitOf } from '../classes/classHooks';
import { groupMemberIds, partyOf } from '../groups/party';
import { instanceAt, instanceKeyFor } from '../instances/copies';
import { delveRunAt } from '../instances/delves/run';
import { riftRunAt } from '../instances/rifts/run';
import { generateCorpseLoot } from '../loot/corpses';
import { rollPersonalBossLoot } from '../loot/personalLoot';
import { markDeedsDirty } from '../quests/deeds';
import { onMobKilledForQuests } from '../quests/objectives';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';
import { grantExperience } from './experience';

const CREDIT_RANGE = 80; // yards
const ELITE_XP_FACTOR = 2;
/** Each one's share of the experience, by the size of the group. */
const GROUP_XP_SHARES = [1, 0.6, 0.45, 0.37, 0.32];

const KILL_SPEED = { id: 'on_kill_speed', name: 'Pursuit', kind: 'buff_speed', duration: 6 } as const;
const BLOODBATH = { id: 'bloodbath', name: 'Bloodbath', kind: 'bloodbath', duration: 8 } as const;
const BLOODBATH_MAX = 0.25;

interface Participant {
  meta: PlayerRecord;
  e: Entity;
}

/** Whose dungeon, delve or rift it is: one who has left them, or lost his line, may still be inside and strike first. */
function holdersAt(ctx: WorldContext, { pos }: Entity): Id[] {
  const place = instanceAt(ctx, pos) ?? delveRunAt(ctx, pos) ?? riftRunAt(ctx, pos);
  return place ? [...ctx.players.keys()].filter((pid) => instanceKeyFor(ctx, pid) === place.partyKey) : [];
}

/** The tapper first, then who is near of his group, or was of it when the fight began; the dead count by their corpse. */
export function killParticipants(ctx: WorldContext, mob: Entity): Participant[] {
  const tapper = mob.tappedById === null ? null : ctx.resolve(mob.tappedById);
  if (!tapper) return [];
  const isNear = ({ e, meta }: Participant) =>
    e !== tapper.e &&
    !meta.leaving &&
    e.dungeonId === mob.dungeonId &&
    distXZ(e.corpsePos ?? e.pos, mob.pos) <= CREDIT_RANGE;
  const group = new Set([...groupMemberIds(ctx, tapper.e.id), ...(mob.partedIds ?? []), ...holdersAt(ctx, mob)]);
  return [tapper, ...[...group].flatMap((pid) => ctx.resolve(pid) ?? []).filter(isNear)];
}

/** Whose deed it was. A world boss is fought by all who come: the group that struck first has no more claim to him than they. */
export function killCredit(ctx: WorldContext, mob: Entity, participants: readonly Participant[]): PlayerRecord[] {
  const group = participants.map(({ meta }) => meta);
  if (!mob.template?.worldBoss || group.length === 0) return group;
  const strangers = [...mob.bossDamagers].flatMap((pid) => ctx.players.get(pid) ?? []);
  return [...new Set([...group, ...strangers.filter(({ leaving }) => !leaving)])];
}

export function rewardKill(ctx: WorldContext, mob: Entity, participants: Participant[]): void {
  if (participants.length === 0) return;
  const records = participants.map(({ meta }) => meta);
  mob.lootRecipientIds = records.map(({ entityId }) => entityId);
  mob.lootPartyId = partyOf(ctx, records[0].entityId)?.id;
  if (mob.template?.worldBoss) rollPersonalBossLoot(ctx, mob, killCredit(ctx, mob, participants));
  else generateCorpseLoot(ctx, mob, records[0], records);

  ctx.rules.onKill(ctx, mob, records[0]);

  const grey = killXp(mob.level, Math.max(...participants.map(({ e }) => e.level))) === 0;
  const share = GROUP_XP_SHARES[participants.length - 1] ?? 1 / participants.length;
  const worth = grey ? 0 : (mob.template?.xpMult ?? 1) * (mob.mobElite ? ELITE_XP_FACTOR : 1) * share;
  for (const { e, meta } of participants) {
    const own = ctx.rules.killExperience(mob);
    const earned = own === null ? killXp(mob.level, e.level) * worth : own * share;
    const experience = e.dead ? 0 : Math.round(earned);
    if (experience > 0) grantExperience(ctx, e.id, experience, { fromKill: true });
    meta.counters.kills = (meta.counters.kills ?? 0) + 1;
    onMobKilledForQuests(ctx, meta, mob);
    markDeedsDirty(ctx, e.id);
  }
}

export function runKillTalents(ctx: WorldContext, slayer: Entity): void {
  const { global } = modsOf(ctx, slayer);
  if (global.onKillSpeedPct > 0) {
    const duration = global.onKillSpeedDuration || KILL_SPEED.duration;
    grantState(ctx, slayer, { ...KILL_SPEED, duration, value: 1 + global.onKillSpeedPct });
  }
  if (global.bloodbathPct > 0) {
    const grown = (findAura(slayer, BLOODBATH.id)?.value ?? 0) + global.bloodbathPct;
    const value = Math.min(grown, global.bloodbathMaxPct || BLOODBATH_MAX);
    const duration = global.bloodbathDuration || BLOODBATH.duration;
    grantState(ctx, slayer, { ...BLOODBATH, duration, value, stacks: Math.round(value / global.bloodbathPct) });
  }
  if (global.onKillCombo > 0) setComboPoints(ctx, slayer, Math.max(slayer.comboPoints, global.onKillCombo));
  kitOf(slayer).onKill?.(ctx, slayer);
}
