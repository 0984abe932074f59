// The second game: five classes that grow for 250 levels, and fight by themselves when asked to.

import { kal7ClassByKey, kal7Classes } from '../../content/kal7/classes';
import { kal7MountDef } from '../../content/kal7/collections/mounts';
import { KAL7_EQUIP_SLOTS, kal7EquipmentById, kal7StarterItem } from '../../content/kal7/gear/equipment';
import { KAL7_MAX_LEVEL, kal7KeptProgress, kal7XpToNextLevel } from '../../content/kal7/levelTable';
import { kal7MobAccuracy } from '../../content/kal7/mobCurves';
import { kal7MobTemplate } from '../../content/kal7/mobTemplates';
import type { Kal7SavedState } from '../../content/kal7/playerState';
import { kal7SkillIdOf, kal7UltimateClassOf } from '../../content/kal7/skills/skillAbilities';
import { hasMoveInput } from '../../content/shared/moveInput';
import { secondClassName } from '../../content/shared/profileClasses';
import { isRecord } from '../../content/shared/records';
import { dealDamage } from '../combat/damage';
import { pullFamilyNearby } from '../mobs/packs';
import { addMobTemplates } from '../mobs/templates';
import type { ProfileRules } from '../profile/profileRules';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';
import { kal7RespawnSeconds, updateAutoBattle } from './autoplay/autoBattle';
import { updateKal7Strength } from './autoplay/strength';
import {
  fightsKal7Already,
  runsUpToKal7Foe,
  startKal7Retaliation,
  startKal7TargetCombat,
  updateKal7Retaliation,
} from './autoplay/targetCombat';
import { noteKal7JourneyDefeat } from './campaign/autoQuest';
import { kal7Interact, takeKal7Object, tickKal7Story, usesKal7Portal } from './campaign/campaign';
import { kal7FoeGrounds } from './campaign/encounters';
import { finishKal7ObjectCast, isKal7QuestObject } from './campaign/pickups';
import { kal7RepeatableQuestAtBoard, kal7TalkToNpc } from './campaign/quests';
import { kal7Journal } from './campaign/tracker';
import { castKal7Skill, castKal7Ultimate, explainKal7Refusal } from './combat/attacks';
import { clearKal7ControlsFrom, kal7OutgoingDamageFactor, tickKal7Controls } from './combat/controls';
import { resolveKal7Damage } from './combat/damage';
import { landKal7Impacts } from './combat/impacts';
import {
  kal7OpenWorldAggression,
  makeKal7Peace,
  mayFightKal7Player,
  noteKal7PlayerDeath,
  tickKal7Marks,
} from './combat/openWorldFights';
import { kal7DefenderStats, kal7ShieldedShare, kal7StatusValues } from './combat/sides';
import { kal7Commands, kal7Queries } from './commands';
import { convertKal7LootMaterial, kal7GatherSeconds } from './gathering';
import { assignKal7Drop, kal7KillExperience, kal7LootChance, rewardKal7Kill } from './kills';
import { drinkWhenLow, kal7PotionWorth, noteKal7Potion } from './potions';
import { grantKal7Xp, refreshKal7Skills } from './progress/knownAbilities';
import { kal7Messages } from './progress/messages';
import { parseKal7SavedState } from './savedState';
import { reapplyKal7Stats } from './stats/applyStats';

addMobTemplates(kal7MobTemplate);

const FIRST_CLASS = 1;

/** Shares of the maximum restored each second. */
const RESTING = 0.04;
/** With less, the last third of a great fight is plain blows alone. */
const FIGHTING_MANA = 0.02;
const REGEN_SECONDS = 2;

/** In the order in which they are kept. */
const savedFields = [
  'autoBattle',
  'kal7AutoPotion',
  'kal7DisabledAutoSkills',
  'kal7Quests',
  'kal7ArcQuests',
  'kal7AutoQuest',
  'kal7ArcRewards',
  'kal7DungeonTickets',
  'kal7SkillLevels',
  'kal7SkillResources',
  'kal7AchievementClears',
  'kal7Currencies',
  'kal7Equipment',
  'kal7EquipmentInstances',
  'kal7Materials',
  'kal7Mounts',
  'kal7Spirits',
  'kal7Training',
  'kal7Codex',
] as const;

function welcome(_ctx: WorldContext, record: PlayerRecord, _unit: Entity, profileClass: string | undefined): void {
  const classId = kal7ClassByKey(profileClass ?? '')?.classId ?? FIRST_CLASS;
  record.kal7ClassId = classId;
  record.kal7Equipment = {};
  record.kal7EquipmentInstances = {};
  for (const slot of [1, 5] as const) {
    const item = kal7StarterItem(classId, slot);
    if (!item) continue;
    const { itemId } = item;
    record.kal7EquipmentInstances[itemId] = { itemId, enhancement: 0 };
    record.kal7Equipment[slot] = itemId;
  }
  record.equipment = {};
}

function save(record: PlayerRecord, unit: Entity, now: number): unknown {
  const state: Record<string, unknown> = { classId: record.kal7ClassId, kal7UltGauge: unit.kal7UltGauge };
  for (const field of savedFields) if (record[field] !== undefined) state[field] = structuredCopy(record[field]);
  if (record.kal7MarkedUntil !== undefined) state.markedUntil = record.kal7MarkedUntil;
  if (record.kal7AutoQuest) state.kal7AutoQuest = { ...record.kal7AutoQuest, route: undefined };
  // Who comes back stands before the trial again, and has done nothing in it: the same ticket lets him in.
  const { kal7DungeonTickets: tickets, kal7TicketAtStake } = record;
  if (tickets && kal7TicketAtStake) state.kal7DungeonTickets = { ...tickets, count: tickets.count + 1 };
  const cooldown = (record.kal7SpiritSkillReadyAt ?? 0) - now;
  if (cooldown > 0) state.kal7SpiritSkillCooldownRemaining = cooldown;
  return state;
}

const structuredCopy = (value: unknown): unknown => JSON.parse(JSON.stringify(value));

function applyKal7SavedState(record: PlayerRecord, stored: unknown, classId: number): Kal7SavedState {
  const state = parseKal7SavedState(stored, classId, true);
  for (const field of savedFields) Object.assign(record, { [field]: state[field] });
  return state;
}

function load(ctx: WorldContext, record: PlayerRecord, unit: Entity, stored: unknown): void {
  const storedClass = isRecord(stored) ? kal7Classes.find(({ classId }) => classId === stored.classId) : undefined;
  record.kal7ClassId = storedClass?.classId ?? record.kal7ClassId ?? FIRST_CLASS;
  const { level, xp } = kal7KeptProgress(unit.level, record.xp, record.lifetimeXp);
  unit.level = level;
  record.xp = xp;
  const state = applyKal7SavedState(record, stored, record.kal7ClassId);
  unit.kal7UltGauge = state.kal7UltGauge;
  const markedUntil = isRecord(stored) ? stored.markedUntil : undefined;
  unit.pkMarked = typeof markedUntil === 'number' && markedUntil > record.playtimeSeconds;
  record.kal7MarkedUntil = unit.pkMarked ? (markedUntil as number) : undefined;
  record.kal7SpiritSkillReadyAt = ctx.time + (state.kal7SpiritSkillCooldownRemaining ?? 0);
}

const lastRead = new WeakMap<PlayerRecord, unknown>();

function takeReadings(record: PlayerRecord, { kal7PlayerState }: Readonly<Record<string, unknown>>): boolean {
  if (!isRecord(kal7PlayerState) || lastRead.get(record) === kal7PlayerState) return false;
  lastRead.set(record, kal7PlayerState);
  for (const field of savedFields) Object.assign(record, { [field]: kal7PlayerState[field] });
  record.kal7ClassId = Number(kal7PlayerState.classId);
  return true;
}

/** A blow takes long, and the next would begin by itself: what the player presses meanwhile comes before it. */
function holdPress(ctx: WorldContext, pid: number, abilityId: string, targetId: number | null | undefined): boolean {
  const unit = ctx.entities.get(pid);
  if (!unit || unit.castingAbility !== null) return false;
  unit.queuedCastAbility = abilityId;
  unit.queuedCastTargetId = targetId;
  unit.queuedCastAim = null;
  return true;
}

/** Answers true for its own abilities, whether or not he may use them now. */
function kal7CastCommand(
  ctx: WorldContext,
  pid: number,
  abilityId: string,
  targetId: number | null | undefined,
): boolean {
  const ultimateOf = kal7UltimateClassOf(abilityId);
  const skillId = kal7SkillIdOf(abilityId);
  if (ultimateOf === undefined && skillId === undefined) return false;
  const own = ctx.players.get(pid)?.kal7ClassId;
  const attempt =
    skillId !== undefined
      ? castKal7Skill(ctx, pid, skillId, targetId)
      : ultimateOf === own
        ? castKal7Ultimate(ctx, pid, targetId)
        : ({ ok: false, reason: 'wrong-class' } as const);
  if (attempt.ok || (attempt.reason === 'on-gcd' && holdPress(ctx, pid, abilityId, targetId))) return true;
  const foeId = targetId ?? ctx.entities.get(pid)?.targetId ?? null;
  // It is meant for when he is there. He is on his way, or will be: the attack that a press begins is told right after it.
  const isEarly = attempt.reason === 'out-of-range' && (targetId === undefined || runsUpToKal7Foe(ctx, pid, foeId));
  if (isEarly && holdPress(ctx, pid, abilityId, foeId)) return true;
  if (ultimateOf !== undefined && attempt.reason === 'no-mp') ctx.error(pid, kal7Messages.gaugeNotFull);
  else explainKal7Refusal(ctx, pid, attempt.reason, targetId);
  return true;
}

function kal7MobBasicHit(ctx: WorldContext, mob: Entity, target: Entity): boolean {
  if (!target.kal7) return false;
  if (mob.dead || target.dead) return true;
  const { template } = mob;
  const raw = template
    ? template.dmgBase + template.dmgPerLevel * (mob.level - (template.statAnchorLevel ?? 1))
    : mob.weapon.min;
  const roll = (): number => Math.floor(ctx.rng.next() * 10000);
  const outcome = resolveKal7Damage({
    rawDamage: Math.max(1, Math.floor(raw * kal7OutgoingDamageFactor(mob) * kal7ShieldedShare(target))),
    channel: 'physical',
    attacker: { accuracy: kal7MobAccuracy(mob.level), critical: 0, criticalOutcome: 10 },
    defender: kal7DefenderStats(target),
    targetKind: mob.mobBoss ? 'boss' : 'monster',
    attackKind: 'basic',
    hitRoll: roll(),
    criticalRoll: roll(),
    buildBalance: { attackerLevel: mob.level, defenderLevel: target.level },
  });
  dealDamage(ctx, mob, target, outcome.damage, {
    school: 'physical',
    crit: outcome.critical,
    direct: true,
    weapon: true,
    final: true,
  });
  return true;
}

function regenerate(_ctx: WorldContext, unit: Entity): boolean {
  if (unit.dead) return true;
  if (!unit.inCombat) unit.hp = Math.min(unit.maxHp, unit.hp + Math.ceil(unit.maxHp * RESTING * REGEN_SECONDS));
  const mana = unit.maxResource * (unit.inCombat ? FIGHTING_MANA : RESTING) * REGEN_SECONDS;
  unit.resource = Math.min(unit.maxResource, unit.resource + Math.ceil(mana));
  return true;
}

function tick(ctx: WorldContext): void {
  for (const record of ctx.players.values()) {
    const unit = ctx.entities.get(record.entityId);
    if (unit) updateKal7Strength(unit, record);
  }
  tickKal7Story(ctx);
  tickKal7Controls(ctx);
  updateKal7Retaliation(ctx);
  updateAutoBattle(ctx);
  for (const record of ctx.players.values()) {
    const unit = ctx.entities.get(record.entityId);
    if (unit) drinkWhenLow(ctx, unit, record);
  }
  landKal7Impacts(ctx);
  tickKal7Marks(ctx);
}

export const kal7Rules: ProfileRules = {
  profile: 'kal7-gameplay-port',
  maxLevel: KAL7_MAX_LEVEL,
  xpToNextLevel: kal7XpToNextLevel,
  className: secondClassName,
  hasDeeds: false,
  hasRestedBonus: false,
  hasTalents: false,
  hasHeroicLoot: false,
  wornPieces: ({ kal7Equipment = {} }) =>
    Object.entries(KAL7_EQUIP_SLOTS).map(([slot, id]) => [
      slot.replace(/^./, (first) => first.toUpperCase()),
      kal7EquipmentById(kal7Equipment[id])?.name,
    ]),
  chosenMount: ({ kal7Mounts }) => kal7MountDef(kal7Mounts?.equippedMountId ?? '')?.classicMountKey ?? null,
  journal: kal7Journal,
  commands: kal7Commands,
  queries: kal7Queries,
  welcome,
  save,
  load,
  takeReadings,
  recalculate: (ctx, unit) => {
    const record = ctx.players.get(unit.id);
    if (record) reapplyKal7Stats(ctx, record);
    return true;
  },
  learnAbilities: (ctx, record) => {
    refreshKal7Skills(ctx, record);
    return true;
  },
  gainExperience: (ctx, record, earned, fromKill) => {
    grantKal7Xp(ctx, record, earned, fromKill ? 'hunting' : 'reward');
    return true;
  },
  clearings: kal7FoeGrounds,
  respawnSeconds: kal7RespawnSeconds,
  killExperience: kal7KillExperience,
  onKill: rewardKal7Kill,
  dropChance: kal7LootChance,
  assignDrop: assignKal7Drop,
  cast: kal7CastCommand,
  startAttack: (ctx, pid, arriving) => {
    if (!(arriving && fightsKal7Already(ctx, pid))) startKal7TargetCombat(ctx, pid);
    return true;
  },
  ownAttacks: true,
  pull: (ctx, mob, foe) => {
    pullFamilyNearby(ctx, mob, foe);
    return true;
  },
  swing: kal7MobBasicHit,
  onStruck: (ctx, source, target, damage) => {
    if (target.kind !== 'player') return;
    kal7OpenWorldAggression(ctx, source, target, damage);
    // Whoever steers is on his way, perhaps on his mount: he fights back once he stands.
    const record = ctx.players.get(target.id);
    if (record && !hasMoveInput(record.moveInput)) startKal7Retaliation(ctx, target.id, source.id);
  },
  mayFight: mayFightKal7Player,
  onPlayerDeath: (ctx, victim, killer) => {
    noteKal7PlayerDeath(ctx, victim, killer);
    noteKal7JourneyDefeat(ctx, victim);
  },
  clearEffectsFrom: (ctx, unit, opponentId, foes) => {
    clearKal7ControlsFrom(ctx, unit, opponentId, foes);
    makeKal7Peace(unit, opponentId);
  },
  regenerate,
  potion: kal7PotionWorth,
  onPotion: noteKal7Potion,
  isForAnother: (unit, pid) => unit.ownerId !== pid && isKal7QuestObject(unit),
  talk: (ctx, pid, npcTemplateId) => kal7TalkToNpc(ctx, npcTemplateId, pid),
  interact: kal7Interact,
  takeObject: (ctx, pid, object) => takeKal7Object(ctx, pid, object),
  boardQuest: kal7RepeatableQuestAtBoard,
  travel: (ctx, player) => {
    const record = ctx.players.get(player.id);
    return !record || usesKal7Portal(ctx, player, record);
  },
  finishGathering: finishKal7ObjectCast,
  gatherSeconds: kal7GatherSeconds,
  onGathered: (unit, record, node, rarity, quantity) =>
    void convertKal7LootMaterial(record, node, rarity, quantity, kal7StatusValues(unit)),
  tick,
};
