// Deeds that a fight can spoil: what has happened since the boss was first pulled is remembered until he falls or is gone.
import { slainMarkTemplates } from '../../content/deeds/fights';
import type { Id } from '../../content/shared/constants';
import { own } from '../../content/shared/records';
import { pvpController } from '../combat/relations';
import { partyOf } from '../groups/party';
import { type DungeonInstance, instanceAt, playersOf } from '../instances/copies';
import { bumpDeedStat, grantDeed, grantDeedTo, markDeedsDirty, markVisited } from '../quests/deeds';
import { characterKey } from '../world/characterKey';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';

export interface DeedEncounter {
  /** By `characterKey`: a pet counts as its owner. */
  participants: Set<string>;
  deathTainted: boolean;
  splashTainted: boolean;
  rageResolved: boolean;
  addIds: Set<Id>;
}

interface BossDeeds {
  deathless?: string;
  /** With at most three players. */
  few?: string;
  addsFirst?: string;
  unsplashed?: string;
  silenced?: string;
  swift?: string;
}

const bosses: Record<string, BossDeeds> = {
  morthen: { deathless: 'dgn_morthen_deathless', few: 'dgn_morthen_three' },
  vael_the_mistcaller: { addsFirst: 'dgn_vael_alone' },
  grand_necromancer_velkhar: { addsFirst: 'dgn_velkhar_alone' },
  korzul_the_gravewyrm: { deathless: 'dgn_korzul_deathless', swift: 'dgn_korzul_swift' },
  nythraxis_scourge_of_thornpeak: {
    deathless: 'dgn_nythraxis_deathless',
    unsplashed: 'dgn_nythraxis_untouched',
    silenced: 'dgn_nythraxis_wardens',
  },
};

const FEW = 3;
const SWIFT_SECONDS = 15 * 60;
export const GIANT_LEVELS = 5;
const PACK = { mobId: 'forest_wolf', count: 3, seconds: 10 };
const BLOAT = 'bog_bloat';
const MENDER = {
  mobId: 'gravecaller_mender',
  charges: new Set(['gravecaller_cultist', 'gravecaller_summoner']),
  radius: 14, // yards
};

function encounterOf(ctx: WorldContext, boss: Entity): DeedEncounter {
  const { encounters } = ctx.deedRuntime;
  let state = encounters.get(boss.id);
  if (!state) {
    state = {
      participants: new Set(),
      deathTainted: false,
      splashTainted: false,
      rageResolved: false,
      addIds: new Set(),
    };
    encounters.set(boss.id, state);
  }
  return state;
}

const isTracked = ({ templateId }: Entity): boolean => Object.hasOwn(bosses, templateId);

export function deedOnDamage(
  ctx: WorldContext,
  source: Entity,
  target: Entity,
  amount: number,
  crit: boolean,
  kind: string,
): void {
  const player = pvpController(ctx, source);
  if (!player || player === target || amount <= 0 || ctx.arenaMatches.get(player.id)?.practice) return;
  if (source === player) {
    if (target.template?.dummy) bumpDeedStat(ctx, player.id, 'dummyDamage', amount);
    else bumpDeedStat(ctx, player.id, 'damageDealt', amount);
    if (crit && kind === 'hit' && !target.template?.dummy) bumpDeedStat(ctx, player.id, 'crits');
  }
  const record = target.kind === 'mob' && isTracked(target) ? ctx.players.get(player.id) : undefined;
  if (record) encounterOf(ctx, target).participants.add(characterKey(record));
}

export function deedOnDeath(ctx: WorldContext, fallen: Entity): void {
  const record = ctx.players.get(fallen.id);
  if (!record || ctx.arenaMatches.get(fallen.id)?.practice) return;
  bumpDeedStat(ctx, fallen.id, 'deaths');
  if (fallen.auras.some(({ id }) => id === 'resurrection_sickness')) grantDeed(ctx, record, 'hid_keepers_toll_twice');
  const copy = instanceAt(ctx, fallen.pos);
  for (const id of copy?.mobIds ?? []) {
    const mob = ctx.entities.get(id);
    if (!mob || mob.dead || !isTracked(mob) || mob.threat.size === 0) continue;
    const encounter = encounterOf(ctx, mob);
    encounter.deathTainted = true;
    encounter.participants.add(characterKey(record));
  }
}

export function deedOnBossAdds(ctx: WorldContext, boss: Entity, addIds: readonly Id[]): void {
  if (isTracked(boss)) for (const id of addIds) encounterOf(ctx, boss).addIds.add(id);
}

export function deedOnSplashHit(ctx: WorldContext, boss: Entity): void {
  encounterOf(ctx, boss).splashTainted = true;
}

export function deedOnRageResolved(ctx: WorldContext, boss: Entity): void {
  encounterOf(ctx, boss).rageResolved = true;
}

/** `credited`: those whose kill it was, the one with the right to it first. */
export function deedOnKill(
  ctx: WorldContext,
  mob: Entity,
  killer: Entity | null,
  credited: readonly PlayerRecord[],
): void {
  if (mob.template?.dummy || credited.length === 0) return;
  const { templateId } = mob;
  const first = credited[0];
  for (const { entityId: pid } of credited) {
    bumpDeedStat(ctx, pid, 'kills');
    if (slainMarkTemplates.has(templateId)) markVisited(ctx, pid, `slain:${templateId}`);
    if (mob.template?.worldBoss) bumpDeedStat(ctx, pid, 'thunzharrKills');
  }
  if (templateId === PACK.mobId) countWolf(ctx, first);
  if (templateId === BLOAT) ctx.deedRuntime.bloatPending.set(mob.id, first.entityId);
  const slayer = killer && pvpController(ctx, killer);
  const slayerRecord = slayer && ctx.players.get(slayer.id);
  if (slayerRecord && !mob.template?.worldBoss && mob.level >= slayer.level + GIANT_LEVELS)
    grantDeed(ctx, slayerRecord, 'cmb_giantslayer');
  judgeMender(ctx, mob, slayerRecord);

  const copy = instanceAt(ctx, mob.pos);
  const rewards = own(bosses, templateId);
  if (rewards) rewardBoss(ctx, mob, rewards, copy, credited);
  ctx.deedRuntime.encounters.delete(mob.id);
}

function countWolf(ctx: WorldContext, player: PlayerRecord): void {
  const { wolfKills } = ctx.deedRuntime;
  const recent = (wolfKills.get(player.entityId) ?? []).filter((at) => at > ctx.time - PACK.seconds);
  recent.push(ctx.time);
  wolfKills.set(player.entityId, recent);
  if (recent.length >= PACK.count) grantDeed(ctx, player, 'chr_vale_packbreaker');
}

/** Who harms a mender's charges first has not hushed it in time. */
function judgeMender(ctx: WorldContext, mob: Entity, slayer: PlayerRecord | null | undefined): void {
  const { menderTainted } = ctx.deedRuntime;
  const isNear = ({ templateId }: Entity) =>
    MENDER.charges.has(mob.templateId) ? templateId === MENDER.mobId : MENDER.charges.has(templateId);
  if (mob.templateId !== MENDER.mobId && !MENDER.charges.has(mob.templateId)) return;
  const others: Entity[] = [];
  ctx.grid.forEachInRadius(mob.pos.x, mob.pos.z, MENDER.radius, (unit) => {
    if (unit !== mob && unit.kind === 'mob' && !unit.dead && isNear(unit)) others.push(unit);
  });
  if (mob.templateId !== MENDER.mobId) {
    for (const mender of others) menderTainted.add(mender.id);
    return;
  }
  if (!menderTainted.delete(mob.id) && others.length > 0 && slayer)
    grantDeed(ctx, slayer, 'chr_marsh_hush_the_mending');
}

function rewardBoss(
  ctx: WorldContext,
  boss: Entity,
  { deathless, few, addsFirst, unsplashed, silenced, swift }: BossDeeds,
  copy: DungeonInstance | null,
  credited: readonly PlayerRecord[],
): void {
  const state = encounterOf(ctx, boss);
  const present = copy ? playersOf(ctx, copy) : credited;
  const pids = present.map(({ entityId }) => entityId);
  const keys = new Set([...state.participants, ...present.map(characterKey)]);
  const areAddsGone = [...state.addIds].every((id) => ctx.entities.get(id)?.dead !== false);
  if (deathless && copy?.difficulty === 'heroic' && !state.deathTainted) grantDeedTo(ctx, pids, deathless);
  if (few && keys.size <= FEW) grantDeedTo(ctx, pids, few);
  if (addsFirst && areAddsGone) grantDeedTo(ctx, pids, addsFirst);
  if (unsplashed && !state.splashTainted) grantDeedTo(ctx, pids, unsplashed);
  if (silenced && !state.rageResolved) grantDeedTo(ctx, pids, silenced);
  if (swift && copy?.claimedAt !== undefined && ctx.time - copy.claimedAt <= SWIFT_SECONDS)
    grantDeedTo(ctx, pids, swift);
}

export function deedOnDungeonClear(ctx: WorldContext, copy: DungeonInstance, players: readonly PlayerRecord[]): void {
  const key = copy.difficulty === 'heroic' ? `${copy.dungeonId}:heroic` : copy.dungeonId;
  const pids = players.map(({ entityId }) => entityId);
  for (const { entityId: pid, deedStats } of players) {
    deedStats.dungeonClears.set(key, (deedStats.dungeonClears.get(key) ?? 0) + 1);
    markDeedsDirty(ctx, pid, 'dungeonClears');
    bumpDeedStat(ctx, pid, 'dungeonFinalBossKills');
    const party = partyOf(ctx, pid);
    const isFull = party && !party.raid && party.members.length === 5 && party.members.every((id) => pids.includes(id));
    if (isFull) bumpDeedStat(ctx, pid, 'fullPartyDungeonClears');
  }
}

export function deedOnDeathThroes(ctx: WorldContext, mob: Entity, hitPids: readonly Id[]): void {
  const killer = ctx.deedRuntime.bloatPending.get(mob.id);
  ctx.deedRuntime.bloatPending.delete(mob.id);
  if (killer !== undefined && !hitPids.includes(killer)) bumpDeedStat(ctx, killer, 'bloatCleanKills');
}

/** Once a second. Whoever a boss has a grudge against takes part, though he only heals, and leaves before the end. */
export function watchEncounters(ctx: WorldContext): void {
  const { encounters, bloatPending } = ctx.deedRuntime;
  for (const [bossId, { participants }] of encounters) {
    const boss = ctx.entities.get(bossId);
    if (!boss) encounters.delete(bossId);
    for (const id of boss?.threat.keys() ?? []) {
      const unit = ctx.entities.get(id);
      const record = unit && ctx.players.get(unit.ownerId ?? id);
      if (record) participants.add(characterKey(record));
    }
  }
  for (const id of bloatPending.keys()) if (!ctx.entities.has(id)) bloatPending.delete(id);
}
