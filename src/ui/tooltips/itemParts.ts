// The small pieces that every window shows an item with.
import { type ItemInstance, type ItemQuality, qualityOf } from '../../game/content/items/item';
import { itemDefs } from '../../game/content/items/itemDefs';
import type { Wearer } from '../../game/content/items/wearing';
import type { EquipSlot } from '../../game/content/shared/constants';
import { contentText } from '../../game/language/contentText';
import { escapeHtml, formatNumber, textHtml } from '../../game/language/format';
import { type TextKey, translate, type Values } from '../../game/language/translate';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import { iconImageUrl } from '../../icons/images';
import './item.css';

const MINUS = '−';

export function tooltipLine(className: string, key: TextKey, values?: Values): string {
  const text = textHtml(key, values);
  // What speaks of keys may have nothing to tell thumbs or a pad.
  return text && `<div class="${className}">${text}</div>`;
}

export function formatFixed(value: number, decimals = 0): string {
  return formatNumber(value, { minimumFractionDigits: decimals, maximumFractionDigits: decimals });
}

export const signOf = (value: number): string => (value < 0 ? MINUS : '+');

export function formatSigned(value: number, decimals = 0): string {
  return signOf(value) + formatFixed(Math.abs(value), decimals);
}

export function itemDisplayName(itemId: string): string {
  return itemDefs[itemId] ? contentText({ kind: 'item', id: itemId, field: 'name' }) : itemId;
}

export function slotName(slot: EquipSlot | 'ring'): string {
  return translate(`itemUi.slots.${slot === 'ring1' || slot === 'ring2' ? 'ring' : slot}`);
}

/** A copy may have come out better than its kind. */
export function shownQuality(itemId: string, instance?: ItemInstance): ItemQuality {
  const item = itemDefs[itemId];
  return instance?.rolled?.quality ?? (item ? qualityOf(item) : 'common');
}

/** The classes that colour an item's name (`item-name`) and the frame of its icon. */
function qualityClass(itemId: string, instance?: ItemInstance): string {
  return itemDefs[itemId]?.kind === 'quest' ? 'q-quest' : `q-${escapeHtml(shownQuality(itemId, instance))}`;
}

export function itemNameHtml(itemId: string, instance?: ItemInstance): string {
  return `<span class="item-name ${qualityClass(itemId, instance)}">${escapeHtml(itemDisplayName(itemId))}</span>`;
}

export function itemIconHtml(itemId: string, instance?: ItemInstance): string {
  const source = escapeHtml(iconImageUrl('item', itemId));
  return `<img class="item-icon ${qualityClass(itemId, instance)}" src="${source}" alt="" draggable="false">`;
}

export function stackCountHtml(count: number): string {
  return count > 1 ? `<span class="bi-count">${formatFixed(count)}</span>` : '';
}

export function wearerOf({ cfg, player, talentSpec, equipment }: GameWorld): Wearer {
  return { cls: cfg.playerClass, spec: talentSpec, level: player.level, equipment };
}
