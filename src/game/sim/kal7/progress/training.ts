// Growing by energy, darksteel, tomes and deeds.
import { kal7AchievementDef, kal7AchievementStatus } from '../../../content/kal7/growth/achievements';
import { kal7SkillUpgradePreview } from '../../../content/kal7/growth/skillUpgrades';
import {
  KAL7_MERIDIAN_ENERGY,
  KAL7_MERIDIAN_LEVELS,
  KAL7_SOLITUDE_LEVELS,
  type Kal7MeridianKind,
  type Kal7SolitudeOutcome,
  type Kal7TrainingState,
  kal7MeridianBranches,
  kal7MeridianMaterials,
  kal7SolitudeBranches,
  kal7SolitudeOutcome,
  scaleKal7Reward,
  solitudeTrainingStep,
} from '../../../content/kal7/growth/training';
import type { Kal7Materials } from '../../../content/kal7/materials';
import { kal7SkillLearnLevel } from '../../../content/kal7/skills/skill';
import { kal7SkillById } from '../../../content/kal7/skills/skills';
import type { Id } from '../../../content/shared/constants';
import type { WorldContext } from '../../world/worldContext';
import { kal7StatusValues } from '../combat/sides';
import { addCurrency, addMaterial, currenciesOf, hasMaterials, spendMaterials } from '../counts';
import { markKal7StateChanged } from '../playerFields';
import { reapplyKal7Stats } from '../stats/applyStats';
import { refreshKal7Skills } from './knownAbilities';

function trainingOf(training: Kal7TrainingState | undefined): Kal7TrainingState {
  return {
    version: 1,
    constitution: training?.constitution ?? kal7MeridianBranches.constitution.map(() => 0),
    innerForce: training?.innerForce ?? kal7MeridianBranches.innerForce.map(() => 0),
    ...(training?.solitude && { solitude: training.solitude }),
  };
}

export type Kal7MeridianResult =
  | { ok: true; code: 'success'; level: number; energySpent: number; materialsSpent: Kal7Materials }
  | {
      ok: false;
      code:
        | 'unavailable'
        | 'invalid-branch'
        | 'stale-level'
        | 'promotion-required'
        | 'insufficient-energy'
        | 'insufficient-materials';
      level: number;
      energySpent: 0;
    };

export function trainKal7Meridian(
  ctx: WorldContext,
  pid: Id,
  kind: Kal7MeridianKind,
  branchId: number,
  expectedLevel: number,
): Kal7MeridianResult {
  const fail = (code: Extract<Kal7MeridianResult, { ok: false }>['code'], level = 0): Kal7MeridianResult => ({
    ok: false,
    code,
    level,
    energySpent: 0,
  });
  const record = ctx.players.get(pid);
  if (!record) return fail('unavailable');
  const branch = Number.isSafeInteger(branchId) ? kal7MeridianBranches[kind][branchId - 1] : undefined;
  if (!branch) return fail('invalid-branch');
  const training = trainingOf(record.kal7Training);
  const current = training[kind][branchId - 1] ?? 0;
  if (expectedLevel !== current) return fail('stale-level', current);
  if (current >= KAL7_MERIDIAN_LEVELS) return fail('promotion-required', current);
  if (currenciesOf(record).energy < KAL7_MERIDIAN_ENERGY) return fail('insufficient-energy', current);
  const materials: Kal7Materials = Object.fromEntries(kal7MeridianMaterials(branch, current + 1));
  if (!hasMaterials(record, materials)) return fail('insufficient-materials', current);

  spendMaterials(record, materials);
  addCurrency(record, 'energy', -KAL7_MERIDIAN_ENERGY);
  record.kal7Training = { ...training, [kind]: training[kind].with(branchId - 1, current + 1) };
  reapplyKal7Stats(ctx, record);
  markKal7StateChanged(record);
  return {
    ok: true,
    code: 'success',
    level: current + 1,
    energySpent: KAL7_MERIDIAN_ENERGY,
    materialsSpent: materials,
  };
}

export function trainKal7Constitution(ctx: WorldContext, pid: Id, branchId: number, expectedLevel: number) {
  return trainKal7Meridian(ctx, pid, 'constitution', branchId, expectedLevel);
}

export function trainKal7InnerForce(ctx: WorldContext, pid: Id, branchId: number, expectedLevel: number) {
  return trainKal7Meridian(ctx, pid, 'innerForce', branchId, expectedLevel);
}

export interface Kal7SolitudeResult {
  ok: boolean;
  code:
    | Kal7SolitudeOutcome
    | 'unavailable'
    | 'invalid-branch'
    | 'stale-level'
    | 'level-locked'
    | 'max-level'
    | 'insufficient-darksteel'
    | 'insufficient-materials';
  previousLevel: number;
  level: number;
  darksteelSpent: number;
}

export function trainKal7Solitude(
  ctx: WorldContext,
  pid: Id,
  branchId: number,
  expectedLevel: number,
): Kal7SolitudeResult {
  const fail = (code: Kal7SolitudeResult['code'], level = 0): Kal7SolitudeResult => ({
    ok: false,
    code,
    previousLevel: level,
    level,
    darksteelSpent: 0,
  });
  const who = ctx.resolve(pid);
  if (!who) return fail('unavailable');
  const { meta: record, e: unit } = who;
  const branch = Number.isSafeInteger(branchId) ? kal7SolitudeBranches[branchId - 1] : undefined;
  if (!branch) return fail('invalid-branch');
  const training = trainingOf(record.kal7Training);
  const levels = training.solitude?.conceptionVessel ?? kal7SolitudeBranches.map(() => 0);
  const current = levels[branchId - 1] ?? 0;
  if (expectedLevel !== current) return fail('stale-level', current);
  if (unit.level < branch.unlockLevel) return fail('level-locked', current);
  if (current >= KAL7_SOLITUDE_LEVELS) return fail('max-level', current);
  const step = solitudeTrainingStep(branchId, current + 1);
  if (!step) return fail('invalid-branch', current);
  if (currenciesOf(record).darksteel < step.darksteelCost) return fail('insufficient-darksteel', current);
  const materials: Kal7Materials = Object.fromEntries(step.requirements.map(({ key, count }) => [key, count]));
  if (!hasMaterials(record, materials)) return fail('insufficient-materials', current);

  const outcome = kal7SolitudeOutcome(ctx.rng.next(), step);
  const level = outcome === 'success' ? current + 1 : Math.max(0, current - Number(outcome === 'critical-failure'));
  spendMaterials(record, materials);
  addCurrency(record, 'darksteel', -step.darksteelCost);
  record.kal7Training = { ...training, solitude: { conceptionVessel: levels.with(branchId - 1, level) } };
  reapplyKal7Stats(ctx, record);
  markKal7StateChanged(record);
  ctx.emit({
    type: 'kal7SolitudeTrainingResult',
    pid,
    branchId: String(branchId),
    outcome,
    previousLevel: current,
    level,
    chanceBps: step.successBps,
  });
  return { ok: true, code: outcome, previousLevel: current, level, darksteelSpent: step.darksteelCost };
}

export function setKal7AutoSkill(ctx: WorldContext, pid: Id, skillId: number, enabled: boolean): boolean {
  const who = ctx.resolve(pid);
  const skill = kal7SkillById(skillId);
  if (!who || !skill || skill.classId !== who.meta.kal7ClassId || who.e.level < kal7SkillLearnLevel(skill))
    return false;
  const disabled = new Set(who.meta.kal7DisabledAutoSkills);
  if (disabled.has(skillId) !== enabled) return true;
  if (enabled) disabled.delete(skillId);
  else disabled.add(skillId);
  who.meta.kal7DisabledAutoSkills = disabled.size > 0 ? [...disabled].sort((a, b) => a - b) : undefined;
  markKal7StateChanged(who.meta);
  return true;
}

export type Kal7UpgradeResult =
  | { ok: true; skillId: number; previousLevel: number; currentLevel: number }
  | {
      ok: false;
      reason:
        | 'missing-player'
        | 'skill-not-upgradable'
        | 'skill-locked'
        | 'stale-level'
        | 'maxed'
        | 'insufficient-resources';
    };

export function upgradeKal7Skill(
  ctx: WorldContext,
  pid: Id,
  skillId: number,
  expectedLevel: number,
): Kal7UpgradeResult {
  const who = ctx.resolve(pid);
  const classId = who?.meta.kal7ClassId;
  if (!who || classId === undefined) return { ok: false, reason: 'missing-player' };
  const { meta: record, e: unit } = who;
  const skill = kal7SkillById(skillId);
  if (skill?.classId !== classId) return { ok: false, reason: 'skill-not-upgradable' };
  if (unit.level < kal7SkillLearnLevel(skill)) return { ok: false, reason: 'skill-locked' };
  const preview = kal7SkillUpgradePreview(classId, skillId, record.kal7SkillLevels?.[skillId], record.kal7Materials);
  if (!preview) return { ok: false, reason: 'skill-not-upgradable' };
  const { currentLevel, cost } = preview;
  if (expectedLevel !== currentLevel) return { ok: false, reason: 'stale-level' };
  if (!cost) return { ok: false, reason: 'maxed' };
  if (!preview.canUpgrade) return { ok: false, reason: 'insufficient-resources' };
  spendMaterials(record, { [cost.key]: cost.count });
  record.kal7SkillLevels = { ...record.kal7SkillLevels, [skillId]: currentLevel + 1 };
  refreshKal7Skills(ctx, record);
  markKal7StateChanged(record);
  return { ok: true, skillId, previousLevel: currentLevel, currentLevel: currentLevel + 1 };
}

export type Kal7ClaimResult =
  | { ok: true; achievementId: number; groupGrade: number }
  | { ok: false; reason: 'missing-player' | 'unknown-achievement' | 'already-claimed' | 'grade-order' | 'not-cleared' };

const claimRefusals = { claimed: 'already-claimed', 'grade-order': 'grade-order', locked: 'not-cleared' } as const;

export function claimKal7Achievement(ctx: WorldContext, pid: Id, achievementId: number): Kal7ClaimResult {
  const who = ctx.resolve(pid);
  if (!who?.e.kal7) return { ok: false, reason: 'missing-player' };
  const { meta: record, e: unit } = who;
  const row = kal7AchievementDef(achievementId);
  if (!row) return { ok: false, reason: 'unknown-achievement' };
  const status = kal7AchievementStatus(row, Math.max(1, Math.floor(unit.level)), record.kal7AchievementClears);
  if (status !== 'claimable') return { ok: false, reason: claimRefusals[status] };

  const { copper, darksteel, effectPoints } = row.rewards;
  const values = kal7StatusValues(unit);
  record.copper = Math.min(Number.MAX_SAFE_INTEGER, record.copper + scaleKal7Reward(copper, 'reward-copper', values));
  addCurrency(record, 'darksteel', scaleKal7Reward(darksteel, 'darksteel', values));
  const resources = record.kal7SkillResources ?? { effectPoints: 0, skillTomes: 0 };
  record.kal7SkillResources = { ...resources, effectPoints: resources.effectPoints + effectPoints };
  if (row.knowledgeTomes) addMaterial(record, 'knowledgeTomeCommon', row.knowledgeTomes);
  record.kal7AchievementClears = { ...record.kal7AchievementClears, [row.groupId]: row.groupGrade };
  markKal7StateChanged(record);
  return { ok: true, achievementId, groupGrade: row.groupGrade };
}
