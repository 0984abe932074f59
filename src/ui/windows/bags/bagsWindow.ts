import { soundEffects } from '../../../game/audio/soundEffects';
import { type InventoryEntry, isLocked, isWearable } from '../../../game/content/items/item';
import { itemDefs } from '../../../game/content/items/itemDefs';
import { BACKPACK_SLOTS } from '../../../game/content/items/stacks';
import { canWear } from '../../../game/content/items/wearing';
import { textHtml } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import { readRecord, writeJson } from '../../../game/settings/storage';
import { moneyHtml } from '../../hud/moneyHtml';
import type { HudServices, MenuItem } from '../../hud/services';
import { byId, within } from '../../kit/elements';
import { setDialogA11y } from '../../kit/focus';
import { delegate, repaint, wireGridKeys } from '../../kit/repaint';
import { askBeforeToolUse } from '../../tooltips/charmPrompt';
import { hintLines, stackTooltip } from '../../tooltips/item';
import { itemDisplayName, tooltipLine, wearerOf } from '../../tooltips/itemParts';
import { GoodsWindow, titleBarHtml } from '../goodsWindow';
import { type BagFilter, bagFilterFrom } from './bagGridModel';
import { bagBarHtml, bagGridHtml, filterBarHtml, moreButtonHtml } from './bagsMarkup';
import { wireFilterBar } from './filterBar';
import { type HeldStack, holdStack, ITEM_DRAG_TYPE, itemDrag, wireDropTargets } from './itemDrag';
import { handlingItems, hasItemMenu, itemMenuOf } from './itemMenu';
import { type ItemActionContext, refusalText, resolveItemAction } from './resolveItemAction';
import { askToDiscard, askToSplit, depositStack, isSplittable, sellStack, withStack } from './stackActions';
import './bags.css';

const STACK = '[data-stack]';

export class BagsWindow extends GoodsWindow {
  /** The next food that is clicked goes to the pet. */
  pendingPetFeed = false;
  private filter = bagFilterFrom(readRecord('qel_bag_filter') ?? {});
  /** The stacks as painted: a click means what the player saw, not what has slid into that cell since. */
  private shown: HeldStack[] = [];
  /** The bags before they were sorted, until the sorted ones are here: a realm takes a moment. */
  private unsorted: string | null = null;
  /** The next tap asks what to do with the stack. */
  protected asksNext = false;

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    this.wireFilter();
    this.wireStacks();
    this.wireDragging();
  }

  open(): void {
    if (this.isOpen) return;
    this.show();
    this.hud.store?.refreshQelBalance();
    soundEffects.bagOpen();
  }

  toggle(): void {
    if (this.isOpen) this.close();
    else {
      this.hud.closeOtherWindows(this.root);
      this.open();
    }
  }

  override close(): void {
    if (this.isOpen) soundEffects.bagClose();
    this.pendingPetFeed = this.asksNext = false;
    this.unsorted = null;
    super.close();
  }

  offerFood(on: boolean): void {
    this.pendingPetFeed = on;
    if (on) this.open();
    if (this.isOpen) this.render();
  }

  protected signature(): unknown {
    const { inventory, bags, copper, questLog } = this.hud.world();
    return [inventory, bags, copper, [...questLog.keys()], this.bagMode()];
  }

  protected paint(): void {
    const world = this.hud.world();
    const hasFilter = world.inventory.length > 0;
    // With its controls gone, a filter could never be taken off again.
    if (!hasFilter) this.filter = bagFilterFrom();
    setDialogA11y(this.root, { label: translate('itemUi.bags.title') });
    const more = this.hud.isMobileLayout() ? moreButtonHtml(this.asksNext) : '';
    const errand = this.asksNext
      ? 'hudChrome.mobile.bagsMoreChoose'
      : this.pendingPetFeed && 'hudChrome.petFeed.choose';
    const html = `${titleBarHtml(`<span>${textHtml('itemUi.bags.title')}</span>`, translate('itemUi.bags.close'))}
      ${bagBarHtml(world)}${hasFilter ? filterBarHtml(world.inventory, this.filter, more) : ''}
      ${errand ? `<p class="bag-errand">${textHtml(errand)}</p>` : ''}
      ${this.contentHtml()}
      <div class="money">${this.chipsHtml()}${moneyHtml(world.copper)}</div>`;
    repaint(this.root, html, () => {
      this.fillGrid();
      this.tooltips('.bag-socket', ({ dataset }) => this.socketTooltip(dataset.socket));
      this.tooltips('.bag-sort-btn', () => tooltipLine('tt-desc', 'hudChrome.bags.sortButtonHint'));
      this.wireMore();
    });
  }

  protected chipsHtml(): string {
    return this.hud.store?.chipsHtml() ?? '';
  }

  /** What scrolls: the grid of the stacks. */
  protected contentHtml(): string {
    return '<div class="bag-grid" data-scroll></div>';
  }

  protected wireMore(): void {}

  private fillGrid(): void {
    const world = this.hud.world();
    this.shown = world.inventory.map((_, index) => holdStack(world.inventory, index));
    const grid = within(this.root, '.bag-grid');
    grid.classList.remove('bag-grid-settle');
    grid.innerHTML = bagGridHtml(world, this.filter, (stack) => this.isRefused(stack));
    // Of a double click the second would take off again what the first has put on, or use what has moved up. New bags are
    // different: they are put on by one quick click after the other.
    for (const cell of this.isAtCounter() ? [] : grid.querySelectorAll<HTMLElement>(STACK))
      cell.toggleAttribute('data-once', itemDefs[this.stackOf(cell).seen.itemId]?.kind !== 'bag');
    if (this.unsorted !== null && this.unsorted !== JSON.stringify(world.inventory)) {
      this.unsorted = null;
      grid.classList.add('bag-grid-settle');
    }
    this.tooltips(STACK, (cell) => this.cellTooltip(this.stackOf(cell)));
  }

  private stackOf(cell: HTMLElement): HeldStack {
    return this.shown[Number(cell.dataset.stack)];
  }

  private bagMode(): ItemActionContext {
    const { hud } = this;
    const bank = hud.loadedWindow('bank');
    return {
      tradeOpen: hud.loadedWindow('trade')?.isOpen,
      mailAttach: hud.loadedWindow('mailbox')?.isSendTab,
      marketSell: hud.loadedWindow('market')?.isSellTab,
      vendorOpen: hud.windows.vendor.isOpen,
      guildBankDeposit: bank?.guildTabActive,
      bankDeposit: bank?.personalTabActive,
      bankOpen: bank?.isOpen,
      petFeed: this.pendingPetFeed,
    };
  }

  /** Whether a window beside the bags takes what is clicked. */
  private isAtCounter(): boolean {
    const { petFeed: _, ...counters } = this.bagMode();
    return Object.values(counters).includes(true);
  }

  /** The bank keeps even what this version of the game doesn't know. */
  private keepsUnknown({ bankDeposit, vendorOpen }: ItemActionContext): boolean {
    return !!bankDeposit && !vendorOpen;
  }

  private isRefused({ itemId, instance }: InventoryEntry): boolean {
    const item = itemDefs[itemId];
    const mode = this.bagMode();
    if (!item) return !this.keepsUnknown(mode);
    return this.isAtCounter() && resolveItemAction(item, mode, instance).code === 'blocked';
  }

  private socketTooltip(socket: string | undefined): string {
    if (socket === undefined) {
      return (
        tooltipLine('tt-title', 'hudChrome.bags.backpack') +
        tooltipLine('tt-stat', 'itemUi.tooltip.bagSlots', { slots: BACKPACK_SLOTS })
      );
    }
    const world = this.hud.world();
    const itemId = world.bags[Number(socket)];
    if (!itemId) return tooltipLine('tt-desc', 'hudChrome.bags.socketEmpty');
    return stackTooltip(world, { itemId }) + hintLines(translate('hudChrome.bags.unequipHint'));
  }

  private cellTooltip({ seen }: HeldStack): string {
    const tooltip = stackTooltip(this.hud.world(), seen);
    const item = itemDefs[seen.itemId];
    if (!item) return tooltip;
    const { code, hint } = resolveItemAction(item, this.bagMode(), seen.instance);
    const wears = canWear(wearerOf(this.hud.world()), item);
    const isInVain = code === 'use' && isWearable(item) && !wears;
    const atCounter = this.isAtCounter();
    const deposits = code === 'bankDeposit' || code === 'guildBankDeposit';
    const tapAsks = this.hud.isMobileLayout() && this.offersMenu(seen);
    return (
      tooltip +
      hintLines(
        hint && !tapAsks && !isInVain && translate(hint),
        (this.offersMenu(seen) || (item.kind !== 'quest' && this.isPadInHand())) &&
          translate(this.wearsByMouse(seen) ? 'hudChrome.itemMenu.altHint' : 'hudChrome.itemMenu.hint'),
        code === 'vendorSell' && seen.count > 1 && translate('itemUi.tooltip.clickSellPart'),
        deposits && isSplittable(seen) && translate('hudChrome.bank.depositPartialHint'),
        !atCounter && wears && translate('hudChrome.bags.dragEquipHint'),
        !atCounter && !item.noDiscard && translate('hudChrome.bags.dragDestroyHint'),
        item.kind !== 'quest' && translate(`hudChrome.bags.${isLocked(seen.instance) ? 'unlockHint' : 'lockHint'}`),
        this.hud.chat.isInputOpen
          ? translate('hudChrome.itemShare.linkHint')
          : !atCounter && seen.count > 1 && translate('itemUi.bags.splitHint'),
      )
    );
  }

  private setFilter(change: Partial<Record<keyof BagFilter, unknown>>): void {
    this.filter = bagFilterFrom({ ...this.filter, ...change });
    writeJson('qel_bag_filter', this.filter);
  }

  private wireFilter(): void {
    wireFilterBar(this.root, {
      setFilter: (change) => this.setFilter(change),
      render: () => this.render(),
      fillGrid: () => this.fillGrid(),
    });
    delegate(this.root, 'click', '.bag-sort-btn', () => {
      const world = this.hud.world();
      soundEffects.cardShuffle();
      this.unsorted = JSON.stringify(world.inventory);
      world.sortInventory();
      soundEffects.click();
      this.setFilter(bagFilterFrom());
      this.render();
    });
    delegate(this.root, 'click', '.bag-more-btn', () => {
      soundEffects.click();
      this.askNext(!this.asksNext);
    });
  }

  /** Whether the next tap, in the bags or on what stands beside them, means a part of a stack. It then has been made. */
  takeAskNext(): boolean {
    const asks = this.asksNext;
    if (asks) this.askNext(false);
    return asks;
  }

  private askNext(on: boolean): void {
    this.asksNext = on;
    this.render();
  }

  private wireStacks(): void {
    wireGridKeys(this.root);
    for (const type of ['click', 'contextmenu'] as const) {
      delegate(this.root, type, STACK, (cell, { button, altKey, shiftKey, ctrlKey, metaKey }) => {
        const asksAll = this.asksNext || (type === 'contextmenu' && this.isPadInHand());
        // A finger has no second button, so its tap asks first where there is more than one thing to do.
        const mayAsk = type === 'contextmenu' || this.hud.isMobileLayout();
        const wears = button === 2 && this.wearsByMouse(this.stackOf(cell).seen);
        const asks = wears ? altKey : mayAsk && !shiftKey;
        if (ctrlKey || metaKey) this.toggleLock(this.stackOf(cell));
        else if (asksAll) this.askWhatToDo(cell);
        else if (!asks || !this.openItemMenu(cell)) this.runBagAction(this.stackOf(cell), shiftKey);
      });
    }
    // The chat field closes when it loses the focus, and with it the line that the link was meant for.
    delegate(this.root, 'mousedown', STACK, (_, event) => event.shiftKey && event.preventDefault());
    delegate(this.root, 'keydown', STACK, (cell, event) => {
      if (event.key === 'Delete') this.discard(this.stackOf(cell));
      if (event.key !== 'Enter' || !(event.ctrlKey || event.metaKey)) return;
      event.preventDefault();
      this.toggleLock(this.stackOf(cell));
    });
    delegate(this.root, 'click', 'button[data-socket]', ({ dataset }) => {
      this.hud.world().unequipBag(Number(dataset.socket));
      this.acted();
    });
  }

  /** False where the click has only one meaning. */
  private openItemMenu(cell: HTMLElement, more: readonly MenuItem[] = []): boolean {
    const stack = this.stackOf(cell);
    // By the cell, not the pointer: the menu key has none.
    const { left, bottom } = cell.getBoundingClientRect();
    const own = this.offersMenu(stack.seen)
      ? itemMenuOf(this.hud, stack, { x: left, y: bottom }, () => this.runBagAction(stack, false))
      : [];
    const items = [...own, ...more];
    if (items.length > 0) this.hud.openMenu(itemDisplayName(stack.seen.itemId), items, left, bottom);
    return items.length > 0;
  }

  /** Many put things on with the second button, so there the menu waits behind Alt. Some browsers keep Shift for their own. */
  private wearsByMouse({ itemId }: InventoryEntry): boolean {
    const hasMouse = !this.hud.isMobileLayout() && !this.isPadInHand();
    return hasMouse && canWear(wearerOf(this.hud.world()), itemDefs[itemId]);
  }

  private isPadInHand(): boolean {
    return this.hud.bindings.labelInHand !== null;
  }

  /** With all that a keyboard's hands do by Shift and Ctrl. */
  private askWhatToDo(cell: HTMLElement): void {
    const stack = this.stackOf(cell);
    if (!this.openItemMenu(cell, this.handlingOf(stack))) this.runBagAction(stack, false);
    if (this.asksNext) this.askNext(false);
  }

  private handlingOf(stack: HeldStack): MenuItem[] {
    const item = itemDefs[stack.seen.itemId];
    const counter =
      item && this.isAtCounter() ? resolveItemAction(item, this.bagMode(), stack.seen.instance).code : null;
    return handlingItems(stack.seen, counter, {
      part: () => this.runBagAction(stack, true),
      lock: () => this.toggleLock(stack),
    });
  }

  private offersMenu(seen: InventoryEntry): boolean {
    return !Object.values(this.bagMode()).includes(true) && hasItemMenu(seen);
  }

  private runBagAction(stack: HeldStack, shift: boolean): void {
    const { hud } = this;
    const { itemId, instance } = stack.seen;
    const item = itemDefs[itemId];
    const mode = this.bagMode();
    if (hud.consumePeek() || (shift && item && hud.chat.insertLink('item', itemId))) return;
    const done = () => this.acted();
    if (!item) {
      if (this.keepsUnknown(mode)) depositStack(hud, this.root, stack, 'bankDeposit', shift, done);
      return;
    }
    const action = resolveItemAction(item, mode, instance);
    if (shift && !this.isAtCounter()) {
      if (stack.seen.count > 1) askToSplit(hud, this.root, stack, done);
    } else if (action.code === 'blocked') hud.showError(refusalText(action.refusal));
    else if (action.code === 'trade') hud.loadedWindow('trade')?.addItem(stack.seen);
    else if (action.code === 'mailAttach') hud.loadedWindow('mailbox')?.stageParcel(itemId, instance);
    else if (action.code === 'marketSell') hud.loadedWindow('market')?.stageMarketSell(itemId, instance);
    else if (action.code === 'vendorSell') sellStack(hud, this.root, stack, shift, done);
    else if (action.code === 'bankDeposit' || action.code === 'guildBankDeposit')
      depositStack(hud, this.root, stack, action.code, shift, done);
    else if (action.code === 'discardQuest') this.discard(stack);
    else if (action.code === 'petFeed') {
      withStack(hud, stack, (ref) => hud.world().feedPet(itemId, ref));
      this.offerFood(false);
      this.acted();
    } else if (item.use?.type === 'toolEffect') hud.withWindow('professions', (window) => window.openAtGathering());
    else if (!askBeforeToolUse(hud, hud.world(), itemId)) {
      const world = hud.world();
      withStack(hud, stack, (ref) =>
        action.code === 'equipBag' ? world.equipBag(itemId, undefined, ref) : world.useItem(itemId, ref),
      );
      this.acted();
    }
  }

  private toggleLock(stack: HeldStack): void {
    const { itemId, instance } = stack.seen;
    if (itemDefs[itemId]?.kind === 'quest') return;
    withStack(this.hud, stack, (ref) => this.hud.world().setItemLocked(itemId, !isLocked(instance), ref));
    soundEffects.click();
    this.acted();
  }

  private discard(stack: HeldStack): void {
    askToDiscard(this.hud, this.root, stack, () => this.acted());
  }

  private wireDragging(): void {
    const { hud, root } = this;
    delegate(root, 'dragstart', STACK, (cell, event) => {
      const { vendorOpen, tradeOpen } = this.bagMode();
      if (vendorOpen || tradeOpen || !event.dataTransfer) return event.preventDefault();
      const stack = this.stackOf(cell);
      const { itemId } = stack.seen;
      itemDrag.current = { from: 'bags', stack };
      event.dataTransfer.setData(ITEM_DRAG_TYPE, itemId);
      event.dataTransfer.effectAllowed = 'copyMove';
      hud.actionBars.beginDrag(event, { type: 'item', id: itemId });
      hud.windows.char.markDropTargets(itemId);
      hud.hideTooltip();
    });
    const clearMarks = () => root.querySelector('.drop-target')?.classList.remove('drop-target');
    const endDrag = () => {
      itemDrag.current = null;
      clearMarks();
      hud.windows.char.markDropTargets(null);
    };
    document.addEventListener('dragend', endDrag);
    root.addEventListener('dragleave', clearMarks);

    wireDropTargets(
      root,
      '[data-bag-index], [data-socket], #bags',
      (target, dragged) => {
        if (dragged.from === 'body') return true;
        const fits = target.dataset.socket ? itemDefs[dragged.stack.seen.itemId]?.kind === 'bag' : target !== root;
        target.classList.toggle('drop-target', fits);
        return fits;
      },
      ({ dataset }, dragged) => {
        const world = hud.world();
        if (dragged.from === 'body') world.unequipItem(dragged.slot);
        else {
          withStack(hud, dragged.stack, (ref) => {
            if (dataset.socket) world.equipBag(dragged.stack.seen.itemId, Number(dataset.socket), ref);
            else world.moveInventoryStack(ref.slotIndex, Number(dataset.bagIndex));
          });
        }
        endDrag();
        this.acted();
      },
    );
    wireDropTargets(
      byId('game-canvas'),
      '#game-canvas',
      (_, { from }) => from === 'bags',
      (_, dragged) => dragged.from === 'bags' && this.discard(dragged.stack),
    );
  }
}
