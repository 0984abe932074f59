// One piece of KAL7 equipment as every window shows it: character, bags, workshop, codex and the village's stall.
import { KAL7_PENETRATION, KAL7_PENETRATION_DEFENSE } from '../../../game/content/kal7/gear/affixes';
import {
  type Kal7AttributePair,
  type Kal7EquipmentDef,
  kal7EquipmentById,
  kal7RankRequiredLevel,
} from '../../../game/content/kal7/gear/equipment';
import { type Kal7Rarity, kal7RankRarity } from '../../../game/content/kal7/gear/ranks';
import type { Kal7EquipmentInstance } from '../../../game/content/kal7/playerState';
import { kal7VisualItem } from '../../../game/content/kal7/visuals';
import type { EquipSlot } from '../../../game/content/shared/constants';
import { localizeContentName } from '../../../game/language/contentNames';
import { escapeHtml, textHtml } from '../../../game/language/format';
import { type TextKey, translate } from '../../../game/language/translate';
import type { Kal7ProfilePayload } from '../../../game/sim/kal7/payload';
import { kal7GearAttributes, kal7ItemPenetration } from '../../../game/sim/kal7/stats/gear';
import { signOf, tooltipLine } from '../../tooltips/itemParts';
import { kal7PieceIconUrl } from '../goodsIcons';
import { isKal7StatusActive, kal7StatusLabel, kal7StatusValueText } from '../statusText';
import '../../../game/language/en/kal7/goods';

export const kal7SlotKeys = ['weapon', 'necklace', 'ring', 'talisman', 'chest', 'helmet', 'gloves', 'boots'] as const;
/** Armour from head to foot on one side, what one holds and the jewels on the other. */
export const KAL7_PAPERDOLL = { left: [6, 5, 7, 8], right: [1, 4, 2, 3] } as const;
const visualSlots: readonly EquipSlot[] = ['mainhand', 'neck', 'ring1', 'offhand', 'chest', 'helmet', 'gloves', 'feet'];

export interface Kal7StatusValue {
  readonly statusId: number;
  readonly value: number;
}

export interface Kal7EquipmentView {
  readonly itemId: number;
  readonly key: string;
  readonly slotId: number;
  readonly tier: number;
  readonly grade: number;
  readonly requiredLevel: number;
  /** None: nobody makes it. */
  readonly craftingRarity?: Kal7Rarity;
  readonly enhancement: number;
  readonly attributes: readonly Kal7AttributePair[];
  readonly runtimeAttributes: readonly Kal7StatusValue[];
  /** The classic item whose model it has; null where the class's body or a painted icon shows it. */
  readonly visualItemId: string | null;
  readonly visualSlot: EquipSlot;
  readonly item: Kal7EquipmentDef;
}

function runtimeAttributesOf(item: Kal7EquipmentDef, instance?: Kal7EquipmentInstance): Kal7StatusValue[] {
  const sums = new Map<number, number>();
  for (const [statusId, value] of kal7GearAttributes(item, instance)) {
    if (isKal7StatusActive(statusId)) sums.set(statusId, (sums.get(statusId) ?? 0) + value);
  }
  const { penetrationBps, penetrationDefenseBps } = kal7ItemPenetration(item, instance);
  if (penetrationBps > 0) sums.set(KAL7_PENETRATION, penetrationBps);
  if (penetrationDefenseBps > 0) sums.set(KAL7_PENETRATION_DEFENSE, penetrationDefenseBps);
  return [...sums].map(([statusId, value]) => ({ statusId, value }));
}

export function kal7EquipmentView(item: Kal7EquipmentDef, instance?: Kal7EquipmentInstance): Kal7EquipmentView {
  const { itemId, key, equipSlot, tier, grade, catalogRank, starter } = item;
  return {
    itemId,
    key,
    slotId: equipSlot,
    tier,
    grade,
    requiredLevel: starter ? item.requiredLevel : kal7RankRequiredLevel(catalogRank),
    craftingRarity: starter ? undefined : kal7RankRarity(catalogRank),
    enhancement: instance?.enhancement ?? 0,
    attributes: kal7GearAttributes(item, instance),
    runtimeAttributes: runtimeAttributesOf(item, instance),
    visualItemId: kal7VisualItem(item),
    visualSlot: visualSlots[equipSlot - 1],
    item,
  };
}

export function kal7WornPiece(state: Kal7ProfilePayload, slotId: number): Kal7EquipmentView | undefined {
  const item = kal7EquipmentById(state.kal7Equipment?.[slotId] ?? 0);
  return item && kal7EquipmentView(item, state.kal7EquipmentInstances?.[item.itemId]);
}

export const kal7SlotLabel = (slotId: number): string =>
  translate(`hudChrome.kal7.equipmentSlots.${kal7SlotKeys[slotId - 1]}`);

export function kal7PieceName({ item, enhancement }: Kal7EquipmentView): string {
  const name = localizeContentName(item.name);
  return enhancement > 0 ? `${name} +${enhancement}` : name;
}

/** A piece has the colour of its crafting rarity, in its name and round its icon. */
const qualityClass = ({ craftingRarity = 'common' }: Kal7EquipmentView): string => `q-${craftingRarity}`;

export function kal7PieceNameHtml(view: Kal7EquipmentView): string {
  return `<span class="item-name ${qualityClass(view)}">${escapeHtml(kal7PieceName(view))}</span>`;
}

export function kal7PieceIconHtml(view: Kal7EquipmentView): string {
  const source = escapeHtml(kal7PieceIconUrl(view.item));
  return `<img class="item-icon ${qualityClass(view)}" src="${source}" alt="" draggable="false">`;
}

export function kal7RarityName(rarity: Kal7Rarity): string {
  return translate(rarity === 'mythic' ? 'game.milestone.mythic' : (`itemUi.quality.${rarity}` satisfies TextKey));
}

export function kal7AttributeLinesHtml(values: readonly Kal7StatusValue[], className = 'tt-stat'): string {
  return values
    .map(({ statusId, value }) => {
      const text = `${kal7StatusLabel(statusId)}: +${kal7StatusValueText(statusId, value)}`;
      return `<div class="${className}">${escapeHtml(text)}</div>`;
    })
    .join('');
}

export function kal7EquipmentTooltipHtml(view: Kal7EquipmentView): string {
  const { craftingRarity } = view;
  const origin = craftingRarity
    ? textHtml('hudChrome.kal7.equipmentCraftingRarity', { rarity: kal7RarityName(craftingRarity) })
    : textHtml('hudChrome.kal7.equipmentStarter');
  return `<div class="tt-title">${kal7PieceNameHtml(view)}</div>
    <div class="tt-sub">${textHtml('hudChrome.kal7.equipmentVisualShell')}</div>
    <div class="tt-sub">${origin}</div>${kal7AttributeLinesHtml(view.runtimeAttributes)}`;
}

/** What each attribute would gain or lose. */
export function kal7AttributeChanges(piece: Kal7EquipmentView, worn?: Kal7EquipmentView): Kal7StatusValue[] {
  const changes = new Map(piece.runtimeAttributes.map(({ statusId, value }) => [statusId, value]));
  for (const { statusId, value } of worn?.runtimeAttributes ?? [])
    changes.set(statusId, (changes.get(statusId) ?? 0) - value);
  return [...changes].flatMap(([statusId, value]) => (value === 0 ? [] : [{ statusId, value }]));
}

/** Below a piece's own lines: the one that it would replace. */
export function kal7WornPieceHtml(piece: Kal7EquipmentView, worn: Kal7EquipmentView): string {
  const changes = kal7AttributeChanges(piece, worn).map(({ statusId, value }) => {
    const text = `${kal7StatusLabel(statusId)}: ${signOf(value)}${kal7StatusValueText(statusId, Math.abs(value))}`;
    return `<div class="${value > 0 ? 'tt-green' : 'tt-red'}">${escapeHtml(text)}</div>`;
  });
  return `<div class="tt-cmp">${tooltipLine('tt-cmp-head', 'itemUi.tooltip.currentlyEquipped')}
    <div class="tt-cmp-body"><div class="tt-title">${kal7PieceNameHtml(worn)}</div>
    ${kal7AttributeLinesHtml(worn.runtimeAttributes)}</div>
    ${changes.length > 0 ? tooltipLine('tt-cmp-head', 'itemUi.tooltip.ifYouEquip') : ''}${changes.join('')}</div>`;
}
