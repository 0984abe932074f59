// The last king of Thornpeak: three phases, from the first blow until he is dead or whole again.
import { applyAura, removeAuras } from '../../auras/applyAura';
import { makeAura } from '../../auras/makeAura';
import { flash } from '../../mobs/cues';
import { startEvade } from '../../mobs/evading';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import { type DungeonInstance, playersOf } from '../copies';
import type { EncounterRules } from '../encounters';
import { heroicKey, lockoutNowMs, raidResetMs } from '../lockouts';
import { RAID_ARENA } from '../raidDoors';
import { darkenWardstones, endRage, startWardstoneChannel, tickRage, tickRageTimer } from './deathlessRage';
import { DREAD_CURSE_AURA, tickDreadCurse } from './dreadCurse';
import { bossOf, type Fight, isHeroic, livingOf, NythraxisEncounter, participantsOf, passed } from './encounterState';
import { chargeGravebreaker, followSwing, lowerBlade } from './gravebreaker';
import { resolveSoulRend, SOUL_REND_AURA, tickSoulRend } from './soulRend';
import { companionOf, speak, speeches } from './speech';
import { beginSpirits, tickRaiseFallen, tickSpirits } from './summons';
import { releaseEverybody, startTransition, TRANSITION_STUN, tickTransition } from './transition';
import { BOSS, FINAL_STAND, PHASE, WARDSTONE } from './tuning';

const isOfTheFight = (aura: string): boolean => [SOUL_REND_AURA, TRANSITION_STUN, DREAD_CURSE_AURA].includes(aura);

function fightOf(ctx: WorldContext, copy: DungeonInstance): Fight | null {
  const boss = bossOf(ctx, copy);
  return boss?.nythraxis ? { ctx, copy, boss, state: boss.nythraxis } : null;
}

function updateNythraxis(ctx: WorldContext, copy: DungeonInstance): void {
  const fight = fightOf(ctx, copy);
  if (!fight || fight.state.phase === 'dead') return;
  const { boss, state } = fight;
  noteParticipants(fight);
  // He has given up by himself, or nobody is left whom he could fight.
  if (boss.aiState === 'idle' || boss.aiState === 'evade') {
    resetNythraxisEncounter(fight);
    return;
  }
  const living = livingOf(fight);
  if (living.length === 0) {
    resetNythraxisEncounter(fight);
    startEvade(ctx, boss);
    return;
  }
  holdTheHall(fight, living);
  followSwing(fight);
  state.soulRendLockout = passed(state.soulRendLockout);
  resolveSoulRend(fight);
  if (state.phase === 'transition') tickTransition(fight);
  else tickPhase(fight);
}

function tickPhase(fight: Fight): void {
  const { boss, state } = fight;
  if (isHeroic(fight)) tickDreadCurse(fight);
  const health = boss.hp / Math.max(1, boss.maxHp);
  if (state.phase === 1 && health <= PHASE.transitionAt) {
    startTransition(fight);
    return;
  }
  if (state.phase === 2 && !state.finalStand && health <= FINAL_STAND.at) makeFinalStand(fight);
  if (state.deathlessStunRemaining > 0) {
    state.deathlessStunRemaining = passed(state.deathlessStunRemaining);
    if (state.deathlessStunRemaining === 0) beginSpirits(fight);
  } else if (state.heroicSummonChannelRemaining > 0) tickSpirits(fight);
  else if (state.deathlessCastRemaining > 0) tickRage(fight);
  else {
    chargeGravebreaker(fight);
    if (state.phase === 1) tickRaiseFallen(fight);
    else {
      tickSoulRend(fight);
      tickRageTimer(fight);
    }
  }
}

function noteParticipants(fight: Fight): void {
  const { attemptParticipantIds: ids } = fight.state;
  for (const { id } of participantsOf(fight)) if (!ids.includes(id)) ids.push(id);
  ids.sort((a, b) => a - b);
}

/**
 * Behind the shut door nobody gets out of the fight: he and his follow through the whole hall, and when those are dead
 * whom they hate, they come for the others.
 */
function holdTheHall(fight: Fight, living: readonly Entity[]): void {
  const { ctx, boss } = fight;
  for (const id of [boss.id, ...boss.summonedIds]) {
    const mob = ctx.entities.get(id);
    if (!mob || mob.dead || mob.aiState === 'evade') continue;
    mob.leashAnchor = mob.pos;
    for (const unit of living) if (!mob.threat.has(unit.id)) mob.threat.set(unit.id, 0);
  }
}

function makeFinalStand(fight: Fight): void {
  const { ctx, boss, state } = fight;
  state.finalStand = true;
  boss.enraged = true;
  speak(fight, speeches.finalStand);
  const { seconds, haste } = FINAL_STAND;
  applyAura(ctx, boss, makeAura(boss, 'nythraxis_final_stand', 'Final Stand', 'buff_haste', seconds, haste, 'shadow'));
  flash(ctx, boss, 'shadow');
}

/** What the fight has put on anybody goes with it. */
function clearFight(fight: Fight): void {
  const { ctx, boss } = fight;
  endRage(fight);
  lowerBlade(fight);
  for (const pid of ctx.players.keys()) {
    const unit = ctx.entities.get(pid);
    if (unit) removeAuras(ctx, unit, ({ id, sourceId }) => sourceId === boss.id && isOfTheFight(id));
  }
  releaseEverybody(fight);
  darkenWardstones(fight);
}

export function resetNythraxisEncounter(fight: Fight): void {
  const { ctx, copy, boss } = fight;
  clearFight(fight);
  const companion = companionOf(fight);
  if (companion) {
    ctx.dropEntity(companion.id);
    copy.objectIds = copy.objectIds.filter((id) => id !== companion.id);
  }
  boss.nythraxis = undefined;
}

/** All who came, the fallen too, are done with him until the next reset. */
function recordNythraxisKill(fight: Fight): void {
  const { ctx, copy, state } = fight;
  const until = raidResetMs(lockoutNowMs(ctx));
  const key = isHeroic(fight) ? heroicKey(RAID_ARENA) : RAID_ARENA;
  const present = new Set(playersOf(ctx, copy));
  for (const pid of state.attemptParticipantIds) {
    const record = ctx.players.get(pid);
    if (record) present.add(record);
  }
  for (const record of present) record.raidLockouts.set(key, until);
}

export const nythraxisRules: EncounterRules = {
  onPull(ctx, copy, mob) {
    if (mob.templateId !== BOSS || mob.nythraxis) return;
    mob.nythraxis = new NythraxisEncounter();
    speak({ ctx, copy, boss: mob, state: mob.nythraxis }, speeches.intro);
  },
  update: updateNythraxis,
  onMobDeath(ctx, copy, mob) {
    const fight = mob.templateId === BOSS ? fightOf(ctx, copy) : null;
    if (!fight) return;
    fight.state.phase = 'dead';
    speak(fight, speeches.death);
    clearFight(fight);
    recordNythraxisKill(fight);
  },
  isEngaged(ctx, copy) {
    const fight = fightOf(ctx, copy);
    return fight !== null && fight.state.phase !== 'dead';
  },
  useObject(ctx, copy, pid, object: Entity) {
    if (object.objectItemId !== WARDSTONE) return null;
    const fight = fightOf(ctx, copy);
    const player = ctx.entities.get(pid);
    return fight !== null && player !== undefined && startWardstoneChannel(fight, object, player);
  },
};
