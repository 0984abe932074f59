// What each command of the profile does, by its name on the wire.

import type { Kal7Layer } from '../../content/kal7/gear/affixes';
import { kal7Layers } from '../../content/kal7/gear/affixes';
import type { Id } from '../../content/shared/constants';
import { own } from '../../content/shared/records';
import type { ProfileRules } from '../profile/profileRules';
import { LOG_GREEN, logLine } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { setAutoBattle } from './autoplay/autoBattle';
import { stopKal7TargetCombat } from './autoplay/targetCombat';
import { kal7JourneyInputsOf, setKal7AutoQuest } from './campaign/autoQuest';
import { acknowledgeKal7Lesson } from './campaign/lessons';
import { finishKal7NarrativeBeat } from './campaign/narrative';
import { kal7CampaignProfession } from './campaign/receipts';
import { autoQuestStatusText, kal7QuestTrackerEntries } from './campaign/tracker';
import { castKal7Skill, explainKal7Refusal, type Kal7Attempt, startKal7Attack } from './combat/attacks';
import { kal7OpenWorldFoes } from './combat/openWorldFights';
import { kal7RunningSkills } from './combat/runningSkills';
import { kal7ProfilePayload } from './payload';
import { markKal7StateChanged } from './playerFields';
import { KAL7_POTION_DEFAULTS } from './potions';
import { registerAllKal7Codex, registerKal7CodexRequirement } from './progress/codex';
import { equipKal7Mount, equipKal7Spirit } from './progress/companions';
import { craftKal7Material } from './progress/crafting';
import { enhanceKal7Item, resolveKal7ItemLayer, rollKal7ItemLayer } from './progress/enhancing';
import {
  equipKal7Item,
  equipKal7StarterWeapon,
  kal7VillageEquipmentPurchase,
  unequipKal7Slot,
} from './progress/equipping';
import { kal7Messages } from './progress/messages';
import {
  combineKal7,
  confirmAllKal7Summons,
  confirmKal7Summon,
  type Kal7CollectionKind,
  kal7TicketKind,
  redeemKal7Ticket,
} from './progress/summoning';
import {
  claimKal7Achievement,
  setKal7AutoSkill,
  trainKal7Constitution,
  trainKal7InnerForce,
  trainKal7Solitude,
  upgradeKal7Skill,
} from './progress/training';

const MOST_SUMMONS = 100;

type Numbered = number | string;

function enhance(ctx: WorldContext, pid: Id, itemId: Numbered) {
  const id = Number(itemId);
  const before = ctx.players.get(pid)?.kal7EquipmentInstances?.[id]?.enhancement ?? 0;
  const result = enhanceKal7Item(ctx, pid, id);
  const outcome = !result.ok
    ? 'denied'
    : result.destroyed
      ? 'destroyed'
      : result.protected
        ? 'protected'
        : result.level > before
          ? 'success'
          : 'failure';
  ctx.emit({
    type: 'kal7EnhancementResult',
    pid,
    outcome,
    itemId: id,
    previousLevel: before,
    targetLevel: before + 1,
    level: result.ok ? result.level : before,
    chanceBps: result.ok ? result.effectiveChanceBps : 0,
  });
  return result;
}

/** However many tickets, one event tells the best of what came. */
function redeem(ctx: WorldContext, pid: Id, ticketId: Numbered, count = 1) {
  const kind = kal7TicketKind(String(ticketId));
  if (!kind || !Number.isInteger(count) || count < 1 || count > MOST_SUMMONS)
    return { ok: false, reason: 'unavailable' };
  const gradeCounts = [0, 0, 0, 0, 0, 0];
  let best: { id: string; grade: number } | undefined;
  let summons = 0;
  for (; summons < count; summons++) {
    const result = redeemKal7Ticket(ctx, pid, String(ticketId));
    if (!result.ok) {
      if (summons === 0) return result;
      break;
    }
    gradeCounts[result.grade - 1]++;
    if (!best || result.grade > best.grade) best = result;
  }
  const batch = count > 1 && { batchCount: summons, gradeCounts };
  ctx.emit({
    type: 'kal7CollectionResult',
    pid,
    collection: kind,
    collectionId: best?.id,
    grade: best?.grade,
    ...batch,
  });
  return { ok: true, ...best };
}

const combine =
  (kind: Kal7CollectionKind) =>
  (ctx: WorldContext, pid: Id, grade: number, all = false) => {
    const result = combineKal7(ctx, pid, kind, grade, all);
    if (!result.ok) return result;
    const { id, outcome, batchCount, successCount, failureCount } = result;
    const counts = { ...(batchCount !== undefined && { batchCount, successCount, failureCount }) };
    const { grade: reached } = result;
    ctx.emit({
      type: 'kal7CombinationResult',
      pid,
      collection: kind,
      collectionId: id,
      grade: reached,
      sourceGrade: grade,
      outcome,
      ...counts,
    });
    return result;
  };

const isLayer = (layer: string): layer is Kal7Layer => own(kal7Layers, layer as Kal7Layer) !== undefined;

/** What refuses by a word, and the sentence for it. */
const refusalWords: Readonly<Record<string, string>> = {
  unavailable: kal7Messages.cannotNow,
  'out-of-range': kal7Messages.tooFar,
  'too-far': kal7Messages.tooFar,
  'wrong-class': kal7Messages.wrongClass,
  'already-owned': kal7Messages.alreadyOwned,
  'not-enough-copper': kal7Messages.notEnoughMoney,
  'materials-required': kal7Messages.materialsRequired,
};
const refusalSentences: readonly string[] = [
  kal7Messages.cannotNow,
  kal7Messages.unknownItem,
  kal7Messages.alreadyEquipped,
  kal7Messages.wrongClass,
];
const [levelNeeded] = kal7Messages.levelNeeded.split('{');

/** Of those rules that answer with a text. On a realm nobody hears an answer, so it is said as well. */
function saying(ctx: WorldContext, pid: Id, answer: string): string {
  const refuses = refusalSentences.includes(answer) || answer.startsWith(levelNeeded);
  const refusal = own(refusalWords, answer) ?? (refuses ? answer : undefined);
  if (refusal) ctx.error(pid, refusal);
  // One word alone is for the caller.
  else if (answer.endsWith('.')) logLine(ctx, pid, LOG_GREEN, answer);
  return answer;
}

/** The same for a blow or a skill. */
function striking(ctx: WorldContext, pid: Id, attempt: Kal7Attempt, target?: Id | null): Kal7Attempt {
  if (!attempt.ok) explainKal7Refusal(ctx, pid, attempt.reason, target);
  return attempt;
}

export const kal7Commands = {
  auto: (ctx, pid, on: boolean) => {
    const quest = ctx.players.get(pid)?.kal7AutoQuest;
    // Switched on by his own hand, it outlasts the quest.
    if (quest && on) quest.battleOwned = false;
    setAutoBattle(ctx, pid, on ? 'battle' : 'off');
  },
  cancelRetaliation: (ctx, pid) => {
    const who = ctx.resolve(pid);
    if (who?.meta.kal7TargetCombat?.owner === 'retaliation') stopKal7TargetCombat(who.e, who.meta);
  },
  autoPotion: (ctx, pid, kind: 'health' | 'mana', percent: number) => {
    const record = ctx.players.get(pid);
    if (!record || !Number.isInteger(percent) || percent < 0 || percent > 100) return false;
    record.kal7AutoPotion = { ...KAL7_POTION_DEFAULTS, ...record.kal7AutoPotion, [kind]: percent };
    markKal7StateChanged(record);
    return true;
  },
  autoSkill: (ctx, pid, skillId: number, enabled: boolean) => setKal7AutoSkill(ctx, pid, skillId, enabled),
  quest: (ctx, pid, on: boolean, questId?: string) => setKal7AutoQuest(ctx, pid, on, questId),
  ackTutorial: (ctx, pid, questId: string) => {
    const record = ctx.players.get(pid);
    return record !== undefined && acknowledgeKal7Lesson(record, questId);
  },
  skipDialogue: (ctx, pid, dialogueId: string) => finishKal7NarrativeBeat(ctx, pid, dialogueId),
  cast: (ctx, pid, skill: number, target?: Id | null) =>
    striking(ctx, pid, castKal7Skill(ctx, pid, skill, target), target),
  basic: (ctx, pid, target?: Id | null) => striking(ctx, pid, startKal7Attack(ctx, pid, target), target),
  upgradeSkill: (ctx, pid, skillId: number, level: number) => upgradeKal7Skill(ctx, pid, skillId, level),
  trainConstitution: (ctx, pid, branch: Numbered, level: number) =>
    trainKal7Constitution(ctx, pid, Number(branch), level),
  trainInnerForce: (ctx, pid, branch: Numbered, level: number) => trainKal7InnerForce(ctx, pid, Number(branch), level),
  trainSolitude: (ctx, pid, branch: Numbered, level: number) => trainKal7Solitude(ctx, pid, Number(branch), level),
  claimAchievement: (ctx, pid, id: Numbered) => claimKal7Achievement(ctx, pid, Number(id)),
  equip: (ctx, pid) => saying(ctx, pid, equipKal7StarterWeapon(ctx, pid)),
  unequip: (ctx, pid) => saying(ctx, pid, unequipKal7Slot(ctx, pid, 1)),
  equipItem: (ctx, pid, itemId: Numbered) => saying(ctx, pid, equipKal7Item(ctx, pid, Number(itemId))),
  unequipSlot: (ctx, pid, slot: number) => saying(ctx, pid, unequipKal7Slot(ctx, pid, slot)),
  buyVillageEquipment: (ctx, pid, npcId: Id, itemId: Numbered) =>
    saying(ctx, pid, kal7VillageEquipmentPurchase(ctx, pid, npcId, Number(itemId))),
  enhanceItem: enhance,
  rollLayer: (ctx, pid, itemId: Numbered, layer: string) =>
    isLayer(layer) ? rollKal7ItemLayer(ctx, pid, Number(itemId), layer) : false,
  resolveLayer: (ctx, pid, itemId: Numbered, layer: string, rollId: Numbered, accept: boolean) =>
    isLayer(layer) && resolveKal7ItemLayer(ctx, pid, Number(itemId), layer, String(rollId), accept),
  craftMaterial: (ctx, pid, recipeId: Numbered) => craftKal7Material(ctx, pid, String(recipeId)),
  campaignProfession: (ctx, pid) => saying(ctx, pid, kal7CampaignProfession(ctx, pid)),
  registerCodex: (ctx, pid, collectionId: Numbered, requirementId: Numbered, count: number, expected: number) =>
    registerKal7CodexRequirement(ctx, pid, String(collectionId), String(requirementId), count, expected),
  registerAllCodex: (ctx, pid, collectionId: Numbered) => registerAllKal7Codex(ctx, pid, String(collectionId)),
  redeemTicket: redeem,
  confirmMount: (ctx, pid, pendingId: Numbered) => confirmKal7Summon(ctx, pid, 'mount', String(pendingId)),
  confirmAllMounts: (ctx, pid) => confirmAllKal7Summons(ctx, pid, 'mount'),
  equipMount: (ctx, pid, mountId: string | null) => equipKal7Mount(ctx, pid, mountId),
  combineMounts: combine('mount'),
  confirmSpirit: (ctx, pid, pendingId: Numbered) => confirmKal7Summon(ctx, pid, 'spirit', String(pendingId)),
  confirmAllSpirits: (ctx, pid) => confirmAllKal7Summons(ctx, pid, 'spirit'),
  equipSpirit: (ctx, pid, spiritId: string | null) => equipKal7Spirit(ctx, pid, spiritId),
  combineSpirits: combine('spirit'),
} satisfies ProfileRules['commands'] as ProfileRules['commands'];

export const kal7Queries = {
  kal7OpenWorldFoes,
  kal7ActionAbilities: ({ record }) => record.known,
  kal7PlayerState: ({ ctx, record, unit }) => kal7ProfilePayload(ctx, record, unit),
  kal7QuestTrackerEntries: ({ ctx, record }) => kal7QuestTrackerEntries(kal7JourneyInputsOf(ctx, record)),
  kal7AutoQuestActive: ({ record }) => record.kal7AutoQuest !== undefined,
  kal7QuestStatusText: ({ ctx, record }) => autoQuestStatusText(kal7JourneyInputsOf(ctx, record)),
  kal7RunningSkills: ({ unit }) => kal7RunningSkills(unit),
  kal7AutoBattleActive: ({ record }) => record.autoBattle?.mode === 'battle',
  kal7AutoPotionThresholds: ({ record }) => record.kal7AutoPotion ?? KAL7_POTION_DEFAULTS,
} satisfies ProfileRules['queries'] as ProfileRules['queries'];
