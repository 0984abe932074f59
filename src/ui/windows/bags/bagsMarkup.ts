import { type InventoryEntry, isBound, isLocked } from '../../../game/content/items/item';
import { itemDefs } from '../../../game/content/items/itemDefs';
import { BACKPACK_SLOTS } from '../../../game/content/items/stacks';
import { escapeHtml, textHtml } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import { uiIconHtml } from '../../kit/uiIcons';
import { questItemProgress } from '../../tooltips/itemBlocks';
import { itemDisplayName, itemIconHtml, stackCountHtml } from '../../tooltips/itemParts';
import { BAG_CHIPS, BAG_SORTS, type BagChip, type BagFilter, bagGridModel } from './bagGridModel';

function socketLabel(name: string, slots: number): string {
  return textHtml('hudChrome.bags.bagSocketAria', { name, slots: translate('itemUi.tooltip.bagSlots', { slots }) });
}

export function bagBarHtml({ bags, inventory, bagCapacity: total }: GameWorld): string {
  const used = inventory.length;
  const sockets = bags.map((itemId, socket) =>
    itemId
      ? `<button type="button" class="bag-item bag-socket" data-socket="${socket}" data-focus-key="bagsocket:${socket}"
          aria-label="${socketLabel(itemDisplayName(itemId), itemDefs[itemId]?.bagSlots ?? 0)}">${itemIconHtml(itemId)}</button>`
      : `<span class="bag-item bag-socket empty" data-socket="${socket}" role="img" aria-label="${textHtml('hudChrome.bags.socketEmpty')}"></span>`,
  );
  return `<div class="bag-bar">
    <span class="bag-item bag-socket backpack" role="img" aria-label="${socketLabel(translate('hudChrome.bags.backpack'), BACKPACK_SLOTS)}">${itemIconHtml('backpack')}</span>
    ${sockets.join('')}
    <span class="bag-capacity${used > total ? ' over' : ''}" role="img"
      aria-label="${textHtml('hudChrome.bags.capacityAria', { used, total })}">${textHtml('hudChrome.bags.capacity', { used, total })}</span>
  </div>`;
}

/** `place` tells one window's focus keys from another's. */
export function chipsHtml(place: string, groupAria: string, chosen: BagChip, questStacks = 0): string {
  const chips = BAG_CHIPS.map((chip) => {
    const count = chip === 'quest' ? questStacks : 0;
    const label = count > 0 ? ` aria-label="${textHtml('hudChrome.bags.filterQuestCountAria', { count })}"` : '';
    const badge = count > 0 ? `<span class="bag-chip-count" aria-hidden="true">${count}</span>` : '';
    return `<button type="button" class="chip bag-chip" data-chip="${chip}" data-focus-key="${place}chip:${chip}"
      aria-pressed="${chip === chosen}"${label}>${textHtml(`hudChrome.bags.filter.${chip}`)}${badge}</button>`;
  });
  return `<div class="bag-chips" role="group" aria-label="${escapeHtml(groupAria)}">${chips.join('')}</div>`;
}

export function searchAndSortHtml(place: string, searchAria: string, sortAria: string, filter: BagFilter): string {
  const sorts = BAG_SORTS.map(
    (sort) =>
      `<option value="${sort}"${sort === filter.sort ? ' selected' : ''}>${textHtml(`hudChrome.bags.sort.${sort}`)}</option>`,
  );
  return `<input type="search" class="field bag-search" data-focus-key="${place}-search" value="${escapeHtml(filter.search)}"
      placeholder="${textHtml('hudChrome.bags.searchPlaceholder')}" aria-label="${escapeHtml(searchAria)}">
    <select class="field bag-sort" data-focus-key="${place}-sort" aria-label="${escapeHtml(sortAria)}">${sorts.join('')}</select>`;
}

/** A finger has neither Shift nor Ctrl: with this pressed, its next tap asks what to do. */
export function moreButtonHtml(pressed: boolean): string {
  return `<button type="button" class="btn bag-more-btn${pressed ? ' btn-primary' : ''}" data-focus-key="bag-more-btn" aria-pressed="${pressed}"
    aria-label="${textHtml('hudChrome.mobile.bagsMoreAria')}">${uiIconHtml('more')}</button>`;
}

/** `more`: markup of a further tool. */
export function filterBarHtml(inventory: readonly InventoryEntry[], filter: BagFilter, more = ''): string {
  const questStacks = inventory.filter(({ itemId }) => itemDefs[itemId]?.kind === 'quest').length;
  return `<div class="bag-filter-bar">
    ${chipsHtml('bag', translate('hudChrome.bags.filterGroupAria'), filter.chip, questStacks)}
    <div class="bag-tools">
      ${searchAndSortHtml('bag', translate('hudChrome.bags.searchAria'), translate('hudChrome.bags.sortAria'), filter)}
      <button type="button" class="btn bag-sort-btn" data-focus-key="bag-sort-btn"
        aria-label="${textHtml('hudChrome.bags.sortButtonAria')}">${uiIconHtml('sort')}${textHtml('hudChrome.bags.sortButton')}</button>${more}
    </div>
  </div>`;
}

function badgeHtml({ itemId, instance }: InventoryEntry, questLog?: GameWorld['questLog']): string {
  const progress = questLog && itemDefs[itemId] && questItemProgress(itemDefs[itemId], questLog);
  if (progress)
    return `<span class="bi-badge quest">${progress.current >= progress.required ? uiIconHtml('check') : '!'}</span>`;
  if (isLocked(instance)) return `<span class="bi-badge">${uiIconHtml('lock')}</span>`;
  if (isBound(instance)) return `<span class="bi-badge">${uiIconHtml('bound')}</span>`;
  if (instance?.enchant) return `<span class="bi-badge">${uiIconHtml('enchant-rune')}</span>`;
  return instance?.signer ? `<span class="bi-badge">${uiIconHtml('makers-mark')}</span>` : '';
}

/** The inside of a stack's cell, wherever it lies. */
export function stackFaceHtml(stack: InventoryEntry, questLog?: GameWorld['questLog']): string {
  return itemIconHtml(stack.itemId, stack.instance) + badgeHtml(stack, questLog) + stackCountHtml(stack.count);
}

export function stackLabel({ itemId, count, instance }: InventoryEntry): string {
  const known = isLocked(instance)
    ? 'hudChrome.bags.itemAriaLocked'
    : isBound(instance)
      ? 'hudChrome.bags.itemAriaBound'
      : 'itemUi.bags.itemAria';
  const values = { item: itemDisplayName(itemId), id: itemId, count };
  return translate(itemDefs[itemId] ? known : 'itemUi.bags.unknownItemAria', values);
}

type IsRefused = (stack: InventoryEntry) => boolean;

function stackCellHtml(stack: InventoryEntry, world: GameWorld, positional: boolean, isRefused: IsRefused): string {
  const index = world.inventory.indexOf(stack);
  const id = escapeHtml(stack.itemId);
  const refused = isRefused(stack);
  const unusable = refused && !itemDefs[stack.itemId];
  return `<button type="button" class="bag-item${refused ? ' refused' : ''}"${unusable ? ' aria-disabled="true"' : ''} draggable="true" data-cell data-first data-stack="${index}"
    data-item="${id}" ${positional ? `data-bag-index="${index}"` : ''} data-focus-key="bag:${id}:${index}"
    aria-label="${escapeHtml(stackLabel(stack))}">${stackFaceHtml(stack, world.questLog)}</button>`;
}

/** What the counter beside the bags refuses is shown faint, and so is what this version of the game doesn't know. */
export function bagGridHtml(world: GameWorld, filter: BagFilter, isRefused: IsRefused): string {
  const { state, positional, rows, emptyCells } = bagGridModel(world.inventory, filter, world.bagCapacity);
  if (state !== 'items') {
    const noMatch = filter.chip === 'quest' ? 'hudChrome.bags.noQuestItems' : 'hudChrome.bags.noMatch';
    return `<p class="goods-empty bag-empty">${textHtml(state === 'empty' ? 'itemUi.bags.empty' : noMatch)}</p>`;
  }
  const cells = rows.map((row) => {
    if ('stack' in row) return stackCellHtml(row.stack, world, positional, isRefused);
    return row.section === 'quest'
      ? `<h3 class="section bag-section">${textHtml('hudChrome.bags.questSection')}</h3>`
      : '<hr class="bag-section">';
  });
  const free = Array.from(
    { length: emptyCells },
    (_, at) => `<span class="bag-item empty" data-bag-index="${rows.length + at}"></span>`,
  );
  return [...cells, ...free].join('');
}
