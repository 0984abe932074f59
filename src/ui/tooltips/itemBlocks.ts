// The parts of an item's tooltip that only some items have: procs, a set, a quest, a copy's own stats and maker.
import { tickCount } from '../../game/content/abilities/power';
import type { ItemDef, ItemInstance, Stats, WeaponProc, WeaponProcEffect } from '../../game/content/items/item';
import { itemDefs } from '../../game/content/items/itemDefs';
import { itemSetDefs } from '../../game/content/items/sets';
import type { Equipment } from '../../game/content/items/wearing';
import { enchantDefs } from '../../game/content/professions/enchants';
import type { School } from '../../game/content/shared/constants';
import { questDefs } from '../../game/content/zones/allQuests';
import { objectiveTargetCount, type QuestLogEntry } from '../../game/content/zones/quest';
import { contentText } from '../../game/language/contentText';
import { escapeHtml, textHtml } from '../../game/language/format';
import { type TextKey, translate, translateOptional } from '../../game/language/translate';
import { localizeSimLabel } from '../../game/language/worldText';
import { uiIconHtml } from '../kit/uiIcons';
import { enchantName } from './craftWords';
import { formatFixed, formatSigned, tooltipLine } from './itemParts';

type QuestLog = ReadonlyMap<string, QuestLogEntry>;

const PROC_TRIGGER_KEYS: Record<WeaponProc['trigger'], TextKey> = {
  weaponHit: 'hudChrome.itemProc.onMeleeHit',
  spellDamage: 'hudChrome.itemProc.onSpellDamage',
  heal: 'hudChrome.itemProc.onHeal',
};

export function statLine(stat: string, value: number | undefined, key: TextKey = 'itemUi.tooltip.stat'): string {
  if (!value) return '';
  const label = translateOptional(`itemUi.stats.${stat}`) ?? stat;
  return tooltipLine(value > 0 ? 'tt-green' : 'tt-red', key, { value: formatSigned(value), stat: label });
}

const schoolName = (school: School) => translate(`hudChrome.itemProc.school.${school}`);

function procEffectText(procName: string, effect: WeaponProcEffect): string {
  if (effect.kind === 'attackSlow') {
    return translate('hudChrome.itemProc.attackSlow', {
      pct: formatFixed((effect.mult - 1) * 100),
      duration: effect.duration,
    });
  }
  if (effect.kind === 'chainArc') {
    const { jumps, damage } = effect;
    const school = schoolName(effect.school);
    const key = jumps > 0 ? 'hudChrome.itemProc.chainArc' : 'hudChrome.itemProc.bolt';
    return translate(key, { name: localizeSimLabel(procName), school, jumps, damage: formatFixed(damage) });
  }
  const { kind, name, perTick, duration } = effect;
  const total = formatFixed(Math.max(1, Math.round(perTick)) * tickCount(effect));
  return translate(`hudChrome.itemProc.${kind}`, {
    name: localizeSimLabel(name),
    total,
    duration,
    ...(kind === 'dot' && { school: schoolName(effect.school) }),
  });
}

export function itemProcBlock({ kind, weaponProcs = [] }: ItemDef): string {
  const lines = weaponProcs.map(({ name, trigger, chance, effects }) => {
    const effect = effects.map((each) => procEffectText(name, each)).join(' ');
    return tooltipLine('tt-green', PROC_TRIGGER_KEYS[trigger], { chance: formatFixed(chance * 100), effect });
  });
  return kind === 'weapon' ? lines.join('') : '';
}

export function itemSetBlock({ set: id = '' }: ItemDef, equipment: Equipment): string {
  const set = itemSetDefs[id];
  if (!set) return '';
  const have = Object.values(equipment).filter((itemId) => itemDefs[itemId]?.set === id).length;
  const total = Object.values(itemDefs).filter((item) => item.set === id && !item.heroicOf).length;
  const text = (field: string) => contentText({ kind: 'itemSet', id, field });
  const tiers = set.bonuses.map(({ pieces }) =>
    tooltipLine(`tt-set-bonus${have >= pieces ? ' active' : ''}`, 'hudChrome.itemSet.bonusLine', {
      pieces,
      bonus: text(`bonus${pieces}`),
    }),
  );
  return tooltipLine('tt-set-name', 'hudChrome.itemSet.header', { name: text('name'), have, total }) + tiers.join('');
}

const collectingObjective = (questId: string, id: string): number =>
  questDefs[questId]?.objectives.findIndex(({ type, itemId }) => type === 'collect' && itemId === id) ?? -1;

/** The quest in the log that collects a quest's item, since a later one may ask for it again; else its own. */
function questAskingFor({ id, questId }: ItemDef, log: QuestLog): string {
  if (!questId || log.has(questId)) return questId ?? '';
  return [...log.keys()].find((other) => collectingObjective(other, id) >= 0) ?? questId;
}

/** How far the objective that collects this item has come; null when no quest in the log collects it. */
export function questItemProgress(
  item: ItemDef,
  log: QuestLog,
): { objectiveIndex: number; current: number; required: number } | null {
  const questId = questAskingFor(item, log);
  const entry = log.get(questId);
  const quest = questDefs[questId];
  const objectiveIndex = collectingObjective(questId, item.id);
  if (!entry || objectiveIndex < 0) return null;
  return {
    objectiveIndex,
    current: entry.counts[objectiveIndex] ?? 0,
    required: objectiveTargetCount(quest, entry, objectiveIndex),
  };
}

export function questItemStoryHtml(item: ItemDef, log: QuestLog): string {
  if (item.kind !== 'quest') return '';
  const questId = questAskingFor(item, log);
  const lines: string[] = [];
  if (questDefs[questId]) {
    const quest = contentText({ kind: 'quest', id: questId, field: 'title' });
    lines.push(tooltipLine('tt-quest-name', 'itemUi.tooltip.relatedQuest', { quest }));
  }
  const progress = questItemProgress(item, log);
  if (progress) {
    const label = contentText({ kind: 'questObjective', questId, objectiveIndex: progress.objectiveIndex });
    lines.push(tooltipLine('tt-sub', 'itemUi.tooltip.questProgress', { label, ...progress }));
  }
  lines.push(tooltipLine('tt-desc', 'itemUi.tooltip.questRules'));
  if (!log.has(questId)) lines.push(tooltipLine('tt-desc', 'itemUi.tooltip.questOrphaned'));
  return lines.join('');
}

/** Rolled stats include the enchantment's bonus; it is shown apart, as far as it is known. */
export function itemStatLinesHtml(instance: ItemInstance | undefined): string {
  const enchant = enchantDefs.get(instance?.enchant ?? '');
  const enchantBonus: Partial<Stats> = enchant?.statBonus ?? {};
  let explained = false;
  const lines = Object.entries(instance?.rolled?.stats ?? {}).map(([stat, value]) => {
    const enchanted = Math.max(0, Math.min(value, enchantBonus[stat as keyof Stats] ?? 0));
    explained ||= enchanted > 0;
    return statLine(stat, enchanted, 'hudChrome.itemTooltip.statEnchanted') + statLine(stat, value - enchanted);
  });
  if (instance?.enchant && !explained) lines.push(tooltipLine('tt-signed', 'hudChrome.itemTooltip.enchantedFallback'));
  if (enchant)
    lines.push(`<div class="tt-signed">${uiIconHtml('enchant-rune')}${escapeHtml(enchantName(enchant))}</div>`);
  return lines.join('');
}

export function makersMarkHtml(instance: ItemInstance | undefined, item: ItemDef): string {
  const name = instance?.signer;
  if (!name) return '';
  if (item.kind === 'junk') return tooltipLine('tt-signed', 'hudChrome.crafting.gatheredBy', { name });
  return `<div class="tt-signed tt-makers-mark">${uiIconHtml('makers-mark')}${textHtml('hudChrome.crafting.makersMark', { name })}</div>`;
}
