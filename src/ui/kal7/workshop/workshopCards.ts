import type { Kal7Layer } from '../../../game/content/kal7/gear/affixes';
import { KAL7_PENETRATION, kal7Layers, kal7PenetrationStatus } from '../../../game/content/kal7/gear/affixes';
import { KAL7_CERTAIN } from '../../../game/content/kal7/gear/enhancing';
import type { Kal7AttributePair } from '../../../game/content/kal7/gear/equipment';
import { type Kal7MaterialKey, type Kal7Materials, kal7MaterialLabelKey } from '../../../game/content/kal7/materials';
import { escapeHtml, formatNumber, textHtml } from '../../../game/language/format';
import { type TextKey, translate, type Values } from '../../../game/language/translate';
import { uiIconHtml } from '../../kit/uiIcons';
import { formatFixed } from '../../tooltips/itemParts';
import { kal7PieceIconHtml, kal7PieceName, kal7PieceNameHtml } from '../character/equipmentView';
import { type Kal7GoodsKey, kal7GoodsIconHtml } from '../goodsIcons';
import { isKal7StatusActive, kal7StatusLabel, kal7StatusValueText } from '../statusText';
import type {
  Kal7CampaignOrder,
  Kal7EquipmentRecipeRow,
  Kal7RecipeRow,
  Kal7WorkshopItem,
  MaterialNeed,
  RisingAttribute,
} from './workshopView';

type Word = TextKey extends infer Key ? (Key extends `hudChrome.kal7.progression.${infer Name}` ? Name : never) : never;

export const word = (name: Word, values?: Values): string => translate(`hudChrome.kal7.progression.${name}`, values);
export const wordHtml = (name: Word, values?: Values): string => textHtml(`hudChrome.kal7.progression.${name}`, values);
const lineHtml = (className: string, name: Word, values?: Values): string =>
  `<p class="${className}">${wordHtml(name, values)}</p>`;

export const materialName = (key: Kal7MaterialKey): string => translate(kal7MaterialLabelKey(key));

interface ButtonSpec {
  readonly act: string;
  readonly data: Readonly<Record<string, string | number | boolean>>;
  readonly focusKey: string;
  readonly label: string;
  readonly aria?: string;
  readonly enabled?: boolean;
  readonly primary?: boolean;
}

function buttonHtml({ act, data, focusKey, label, aria, enabled = true, primary = true }: ButtonSpec): string {
  const marks = Object.entries(data).map(([name, value]) => `data-${name}="${escapeHtml(String(value))}"`);
  return `<button type="button" class="btn${primary && enabled ? ' btn-primary' : ''}" data-forge="${act}" ${marks.join(' ')}
    data-focus-key="${escapeHtml(focusKey)}"${aria ? ` aria-label="${escapeHtml(aria)}"` : ''}${enabled ? '' : ' disabled'}>${escapeHtml(label)}</button>`;
}

/** What is needed, with its picture; red while there is too little. */
export function needHtml(icon: Kal7GoodsKey, text: string, isEnough: boolean): string {
  return `<span class="kal7-need${isEnough ? '' : ' short'}">${kal7GoodsIconHtml(icon)}${escapeHtml(text)}</span>`;
}

/** It bears the piece's tooltip: on the whole card that would lie over what one is about to choose. */
export function kal7WorkshopItemRowHtml({ item, equipped }: Kal7WorkshopItem): string {
  const worn = equipped ? `<small class="kal7-worn">${uiIconHtml('check')}${wordHtml('equipped')}</small>` : '';
  return `<header class="kal7-forge-item" data-piece="${item.itemId}"><span class="crafting-recipe-socket">${kal7PieceIconHtml(item)}</span>
    <span>${kal7PieceNameHtml(item)}${worn}</span></header>`;
}

function risingHtml(rising: readonly RisingAttribute[]): string {
  const rows = rising.map(({ statusId, current, next, delta }) => {
    const written = (value: number) => escapeHtml(kal7StatusValueText(statusId, value));
    return `<li><span>${escapeHtml(kal7StatusLabel(statusId))}</span><b>${written(current)}</b>
      ${uiIconHtml('next')}<b>${written(next)}</b><i>+${written(delta)}</i></li>`;
  });
  return `<ul class="kal7-rising">${rows.join('')}</ul>`;
}

export function kal7AttributePreviewHtml({ enhancementAttributes: rising }: Kal7WorkshopItem): string {
  return rising.length > 0 ? `<div><h4>${wordHtml('attributePreview')}</h4>${risingHtml(rising)}</div>` : '';
}

function pipsHtml(level: number, max: number): string {
  const pips = Array.from({ length: max }, (_, index) => `<i class="${index < level ? 'lit' : ''}"></i>`);
  return `<span class="kal7-pips" aria-hidden="true">${pips.join('')}</span>`;
}

function failureText({ destroysOnFailure, wardAvailable }: Kal7WorkshopItem): string {
  if (!destroysOnFailure) return word('safeFailure');
  return `${word('destructiveFailure')} ${word(wardAvailable ? 'wardProtection' : 'noWardProtection')}`;
}

function safetyHtml(row: Kal7WorkshopItem): string {
  const kind = !row.destroysOnFailure ? 'safe' : row.wardAvailable ? 'warded' : 'danger';
  return `<p class="kal7-safety ${kind}">${escapeHtml(failureText(row))}</p>`;
}

function chanceText({ successBps }: Kal7WorkshopItem): string {
  const chance = formatNumber((successBps / KAL7_CERTAIN) * 100, { maximumFractionDigits: 1 });
  return word('successChance', { chance });
}

export interface ForgeQuestion {
  readonly title: string;
  readonly body: string;
  readonly verb: string;
}

/** Null where the piece survives a failure. */
export function questionBeforeEnhancing(row: Kal7WorkshopItem): ForgeQuestion | null {
  if (!row.destroysOnFailure || row.wardAvailable) return null;
  const verb = word('enhance');
  return { title: `${verb}: ${kal7PieceName(row.item)}`, body: `${failureText(row)} ${chanceText(row)}`, verb };
}

/** Null where he can wear the new piece at once, or loses none that he wears. */
export function questionBeforeForging(row: Kal7EquipmentRecipeRow, level: number): ForgeQuestion | null {
  const { item, previousItem, meltsWorn } = row;
  if (!previousItem || !meltsWorn || level >= item.requiredLevel) return null;
  const body = word('forgeTooEarly', { previous: kal7PieceName(previousItem), level: item.requiredLevel });
  return { title: word('createsEquipment', { item: kal7PieceName(item) }), body, verb: word('create') };
}

export function renderKal7EnhanceCard(row: Kal7WorkshopItem, { solarScroll = 0 }: Kal7Materials): string {
  const { item, maxEnhancement: max, nextEnhancement, successBps } = row;
  const level = lineHtml('kal7-level', 'enhancementLevel', { level: item.enhancement, max });
  const isTop = nextEnhancement === undefined;
  const share = successBps / KAL7_CERTAIN;
  const odds = isTop
    ? lineHtml('kal7-top', 'maxEnhancement')
    : `<div class="kal7-odds" style="--chance:${share}"><span class="bar"><span class="fill"></span></span>
        <p>${escapeHtml(chanceText(row))}</p></div>${safetyHtml(row)}`;
  const button = buttonHtml({
    act: 'enhance',
    data: { item: item.itemId },
    focusKey: `enhance:${item.itemId}`,
    label: word('enhance'),
    aria: `${word('enhance')}: ${kal7PieceName(item)}`,
    enabled: !isTop && solarScroll > 0,
  });
  const cost = isTop ? '' : needHtml('solarScroll', word('enhanceCost'), solarScroll > 0);
  return `<article class="crafts-row kal7-forge-card">${kal7WorkshopItemRowHtml(row)}
    <div class="kal7-ladder">${pipsHtml(item.enhancement, max)}${level}</div>${odds}
    ${kal7AttributePreviewHtml(row)}<footer>${cost}${button}</footer></article>`;
}

function effectListHtml(pairs: readonly Kal7AttributePair[], slotId: number): string {
  if (pairs.length === 0) return lineHtml('muted', 'noCurrentEffects');
  const rows = pairs.map(([storedId, value]) => {
    const statusId = storedId === 0 ? kal7PenetrationStatus(slotId) : storedId;
    const isIdle = statusId < KAL7_PENETRATION && !isKal7StatusActive(statusId);
    const idle = isIdle ? ` <small class="muted">${wordHtml('inactiveEffect')}</small>` : '';
    const text = `${kal7StatusLabel(statusId)}: +${kal7StatusValueText(statusId, value)}`;
    return `<li>${escapeHtml(text)}${idle}</li>`;
  });
  return `<ul>${rows.join('')}</ul>`;
}

const pendingHtml = (layer: Kal7Layer): string =>
  `<span class="kal7-need short">${wordHtml('pendingOtherLayer', { layer: word(layer) })}</span>`;

const rollCosts = { enchantment: 'rollCostEnchantment', blessing: 'rollCostBlessing' } as const;

export function renderKal7LayerRollCard(row: Kal7WorkshopItem, layer: Kal7Layer, wallet: Kal7Materials): string {
  const { item, pending } = row;
  const { itemId, slotId } = item;
  const { material, flag } = kal7Layers[layer];
  const isSupported = row[flag];
  const held = wallet[material] ?? 0;
  const cost = isSupported ? word(rollCosts[layer]) : word('layerUnsupported', { layer: word(layer) });
  const current = `<div class="kal7-effects"><h4>${wordHtml('currentEffects')}</h4>${effectListHtml(row[layer], slotId)}</div>`;
  const head = `<article class="crafts-row kal7-forge-card">${kal7WorkshopItemRowHtml(row)}`;

  if (pending?.layer === layer) {
    const answer = (accept: boolean) =>
      buttonHtml({
        act: 'resolve',
        data: { item: itemId, layer, roll: pending.rollId, accept },
        focusKey: `resolve:${layer}:${itemId}:${accept ? 'accept' : 'keep'}`,
        label: word(accept ? 'acceptPreview' : 'keepCurrent'),
        primary: accept,
      });
    return `${head}<div class="kal7-compare">${current}
      <div class="kal7-effects fresh"><h4>${wordHtml('preview')}</h4>${effectListHtml(pending.affixes, slotId)}</div></div>
      <footer>${answer(false)}${answer(true)}</footer></article>`;
  }
  const isPending = pending !== undefined;
  const line = isPending
    ? pendingHtml(pending.layer)
    : isSupported
      ? needHtml(material, cost, held > 0)
      : `<span class="kal7-need short">${escapeHtml(cost)}</span>`;
  const roll = buttonHtml({
    act: 'roll',
    data: { item: itemId, layer },
    focusKey: `roll:${layer}:${itemId}`,
    label: word('roll'),
    aria: `${word('roll')}. ${cost}`,
    enabled: isSupported && !isPending && held > 0,
  });
  return `${head}${current}<footer>${line}${roll}</footer></article>`;
}

const materialNeedHtml = ({ key, held, needed }: MaterialNeed): string =>
  needHtml(
    key,
    word('materialCost', { held: formatFixed(held), needed: formatFixed(needed), material: materialName(key) }),
    held >= needed,
  );

export function materialRecipeHtml(row: Kal7RecipeRow, copper: number): string {
  const { recipeId, output, outputCount: count, copperCost } = row;
  const coins = `<span class="kal7-need${copper >= copperCost ? '' : ' short'}">${wordHtml('copperCost', { amount: formatFixed(copperCost) })}</span>`;
  const button = buttonHtml({
    act: 'make',
    data: { recipe: recipeId },
    focusKey: `make:${recipeId}`,
    label: word('create'),
    aria: word('createEquipmentAria', { item: materialName(output) }),
    enabled: row.affordable,
  });
  return `<article class="crafts-row kal7-recipe"><span class="crafting-recipe-socket">${kal7GoodsIconHtml(output)}</span>
    <div><h4>${wordHtml('creates', { count, material: materialName(output) })}</h4>
      <p class="kal7-needs">${row.materials.map(materialNeedHtml).join('')}${coins}</p></div>${button}</article>`;
}

export function equipmentRecipeHtml(row: Kal7EquipmentRecipeRow, level: number): string {
  const { recipeId, item, previousItem, metal, darksteelCost, darksteelHeld } = row;
  const previous = previousItem
    ? word('previousItemCost', { item: kal7PieceName(previousItem) })
    : word('noPreviousItem');
  const darksteel = word('darksteelCost', { held: formatFixed(darksteelHeld), needed: formatFixed(darksteelCost) });
  const isTooEarly = level < item.requiredLevel;
  const pending = row.pendingLayer ? pendingHtml(row.pendingLayer) : '';
  const button = buttonHtml({
    act: 'make',
    data: { recipe: recipeId },
    focusKey: `make:${recipeId}`,
    label: word('create'),
    aria: word('createEquipmentAria', { item: kal7PieceName(item) }),
    enabled: row.affordable,
  });
  return `<article class="crafts-row kal7-recipe" data-once data-forged="${item.itemId}"><span class="crafting-recipe-socket">${kal7PieceIconHtml(item)}</span>
    <div><h4>${wordHtml('createsEquipment', { item: kal7PieceName(item) })}
        <small class="${isTooEarly ? 'kal7-too-early' : 'muted'}">${textHtml('itemUi.tooltip.requiresLevel', { level: item.requiredLevel })}</small></h4>
      <p class="kal7-needs">${materialNeedHtml(metal)}${needHtml('darksteel', darksteel, darksteelHeld >= darksteelCost)}
        <span class="kal7-need">${previousItem ? kal7PieceIconHtml(previousItem) : ''}${escapeHtml(previous)}</span>${pending}</p>${risingHtml(row.gains)}</div>${button}</article>`;
}

const orderVerbs: Partial<Record<Kal7CampaignOrder['kind'], Word>> = {
  'craft-receipt': 'campaignCraft',
  'refine-receipt': 'campaignRefine',
  'salvage-receipt': 'campaignSalvage',
};

export function campaignOrderHtml(order: Kal7CampaignOrder): string {
  const { title, text, current, goal, materialHeld: held, materialNeeded: needed, affordable } = order;
  const button = buttonHtml({
    act: 'order',
    data: {},
    focusKey: 'order',
    label: word(orderVerbs[order.kind] ?? 'campaignCraft'),
    enabled: affordable,
  });
  return `<article class="kal7-order parchment"><div><h3 class="section">${wordHtml('campaignProfession')}</h3>
      <p><b>${escapeHtml(title)}</b> ${escapeHtml(text)}</p>
      <p class="kal7-needs"><span>${wordHtml('campaignProfessionProgress', { current, goal })}</span>
        <span class="kal7-need${affordable ? '' : ' short'}">${wordHtml('campaignProfessionMaterials', { held, needed })}</span></p>
      <small class="muted">${wordHtml('campaignProfessionHint')}</small></div>${button}</article>`;
}
