// Stages that teach: the deed itself completes them, wherever it is done.
import { kal7StarterItem } from '../../../content/kal7/gear/equipment';
import { KAL7_COUNT_CAP } from '../../../content/kal7/materials';
import { moneyText } from '../../../content/shared/money';
import { itemMessages } from '../../items/messages';
import type { PlayerRecord } from '../../world/playerRecord';
import { lootLine } from '../../world/replies';
import type { WorldContext } from '../../world/worldContext';
import { addMaterial, addToLedger, ledgerCount, materialCount } from '../counts';
import { markKal7StateChanged } from '../playerFields';
import { takeOff } from '../progress/enhancing';
import { refreshKal7Gear } from '../progress/equipping';
import type { Kal7TutorialAction } from '../progress/tutorial';
import { claimKal7Grant } from './rewards';
import { type CurrentStage, kal7CurrentStages, recordKal7StageEvidence } from './stages';

/** Any of these phrases in a stage's lesson names the deed. */
const phrases: Readonly<Record<Kal7TutorialAction, readonly string[]>> = {
  'use-health-potion': ['poções', 'consumíveis'],
  'enhance-item': ['aprimor', 'progressão', 'readiness'],
  'equip-item': ['equipar o item inicial recuperado'],
  'craft-item': ['primeiro craft de material', 'craft avançado', 'recraft'],
  'portal-travel': ['teleporte', 'rede de waypoints', 'retorno regional'],
  'equip-spirit': ['invocar, equipar e usar um Espírito'],
  'combine-spirit': ['fusão 4→1'],
  'resolve-enchantment': ['Selo Lunar e encantamento'],
  'resolve-blessing': ['Bênção'],
  'summon-mount': ['invocar, equipar e conduzir uma Montaria'],
};

export function matchesKal7Lesson(lesson: string, action: Kal7TutorialAction, reached = 0): boolean {
  if (!phrases[action].some((phrase) => lesson.includes(phrase))) return false;
  return action !== 'enhance-item' || reached >= Number(/\+(\d+)/.exec(lesson)?.[1] ?? 1);
}

/** Which of his stages teaches this deed just now. */
export function kal7CurrentLesson(
  record: PlayerRecord,
  action: Kal7TutorialAction,
  reached?: number,
): CurrentStage | undefined {
  return kal7CurrentStages(record).find(
    ({ stage }) => stage.kind === 'system-tutorial' && matchesKal7Lesson(stage.lesson ?? '', action, reached),
  );
}

export function completeKal7TutorialStep(record: PlayerRecord, action: Kal7TutorialAction, reached?: number): boolean {
  const taught = kal7CurrentLesson(record, action, reached);
  if (!taught) return false;
  const evidence = { kind: 'stage', stageKind: 'system-tutorial', amount: taught.stage.goal ?? 1 } as const;
  return recordKal7StageEvidence(record, taught.state, evidence) !== 'blocked';
}

/** Whether the next fusion of spirits is a lesson's. */
export function isFusionLesson({ kal7ArcQuests }: Pick<PlayerRecord, 'kal7ArcQuests'>): boolean {
  const state = kal7ArcQuests?.['M10-Q03'];
  return state?.state === 'active' && state.stageIndex === 4;
}

function bestWorn(record: PlayerRecord): number {
  const worn = Object.values(record.kal7Equipment ?? {});
  return Math.max(0, ...worn.map((itemId) => record.kal7EquipmentInstances?.[itemId]?.enhancement ?? 0));
}

/** Who wears, rides or has called already what a lesson asks for only has to read it. */
export function acknowledgeKal7Lesson(record: PlayerRecord, questId: string): boolean {
  const taught = kal7CurrentStages(record).find(
    ({ state, stage }) => state.questId === questId && stage.kind === 'system-tutorial',
  );
  const isAbout = (action: Kal7TutorialAction): boolean =>
    phrases[action].some((phrase) => taught?.stage.lesson?.includes(phrase));
  if (isAbout('enhance-item')) return completeKal7TutorialStep(record, 'enhance-item', bestWorn(record));
  if (isAbout('summon-mount') && record.kal7Mounts?.equippedMountId)
    return completeKal7TutorialStep(record, 'summon-mount');
  if (isAbout('equip-spirit') && record.kal7Spirits?.equippedSpiritId)
    return completeKal7TutorialStep(record, 'equip-spirit');
  return false;
}

/** Who wears the weapon already takes it off once, or he couldn't learn to put it on. */
export function prepareKal7StarterWeaponStep(ctx: WorldContext, record: PlayerRecord): boolean {
  const lesson = kal7CurrentStages(record).find(({ state }) => state.questId === 'M01-Q03');
  if (lesson?.stage.kind !== 'system-tutorial') return false;
  const weapon = kal7StarterItem(record.kal7ClassId ?? 1, 1);
  if (!weapon || !record.kal7EquipmentInstances?.[weapon.itemId]) return false;
  if (!claimKal7Grant(record, 'support-starter-weapon')) return false;
  if (record.kal7Equipment?.[1] === weapon.itemId) {
    takeOff(record, weapon.itemId);
    refreshKal7Gear(ctx, record);
  }
  markKal7StateChanged(record);
  return true;
}

const SCROLL_PRICE = 5000;
const LESSON_LEVEL = 5;

/**
 * Who has spent the price of his first scroll too early, on one before its lesson or on gear, is given what he lacks, up to
 * that price in a lesson: by wolves alone he would earn it in a day.
 */
export function topUpKal7FirstScroll(ctx: WorldContext, record: PlayerRecord): boolean {
  const lesson = kal7CurrentStages(record).find(({ state }) => state.questId === 'M01-Q04');
  if (lesson?.stage.kind !== 'system-tutorial') return false;
  const enhances = matchesKal7Lesson(lesson.stage.lesson ?? '', 'enhance-item', 1);
  if (enhances && (materialCount(record, 'solarScroll') > 0 || bestWorn(record) > 0)) return false;
  const aid = `support-first-scroll-${lesson.state.stageIndex}`;
  const lacking = Math.max(0, SCROLL_PRICE - record.copper);
  const copper = Math.min(lacking, SCROLL_PRICE - ledgerCount(record, 'guarantees', aid));
  const needsStone = materialCount(record, 'sunStone') < 1 && claimKal7Grant(record, aid);
  if (copper <= 0 && !needsStone) return false;
  if (copper > 0) addToLedger(record, 'guarantees', aid, copper);
  record.copper += copper;
  if (needsStone) addMaterial(record, 'sunStone', 1);
  markKal7StateChanged(record);
  const given = [copper > 0 ? moneyText(copper) : '', needsStone ? 'Sun Stone' : ''].filter(Boolean);
  for (const item of given) lootLine(ctx, record.entityId, itemMessages.received, { item });
  return true;
}

/** The lesson of the fifth level must be possible with what he has. */
export function topUpKal7EnhanceStepScrolls(record: PlayerRecord): boolean {
  const state = record.kal7ArcQuests?.['M04-Q03'];
  const itemId = record.kal7Equipment?.[1];
  if (state?.state !== 'active' || state.stageIndex !== 3 || !itemId) return false;
  const missing = LESSON_LEVEL - (record.kal7EquipmentInstances?.[itemId]?.enhancement ?? 0);
  const makeable = Math.min(materialCount(record, 'sunStone'), Math.floor(record.copper / SCROLL_PRICE));
  const shortfall = missing - materialCount(record, 'solarScroll') - makeable;
  if (missing <= 0 || shortfall <= 0 || !claimKal7Grant(record, 'support-enhance-scrolls')) return false;
  addMaterial(record, 'solarScroll', Math.min(KAL7_COUNT_CAP, shortfall));
  markKal7StateChanged(record);
  return true;
}
