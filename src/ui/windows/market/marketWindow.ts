import '../../../game/language/en/socialWindows';
import '../../../game/language/en/counterWindows';
import { soundEffects } from '../../../game/audio/soundEffects';
import { staysWithOwner } from '../../../game/content/economy/counters';
import { ANY, MAX_NAMED, type MarketQuery } from '../../../game/content/economy/marketFacets';
import { cloneItemInstance, type ItemDef, type ItemInstance } from '../../../game/content/items/item';
import { itemDefs } from '../../../game/content/items/itemDefs';
import { clamp } from '../../../game/content/shared/numbers';
import { escapeHtml, formatMoney, formatNumber, textHtml } from '../../../game/language/format';
import { plainText } from '../../../game/language/plainText';
import { getLanguage, translate } from '../../../game/language/translate';
import type { MarketInfo, MarketRow } from '../../../game/sim/economy/views';
import type { HudServices } from '../../hud/services';
import { within } from '../../kit/elements';
import { setDialogA11y } from '../../kit/focus';
import { wireNumberFields } from '../../kit/numberFields';
import { delegate, focusByKey, keyboardFocusIn, repaint, wireGridKeys } from '../../kit/repaint';
import { focusSelectedTab, tabStripHtml, wireTabStrip } from '../../kit/tabs';
import { stackTooltip } from '../../tooltips/item';
import { itemDisplayName, slotName } from '../../tooltips/itemParts';
import { coinsIn } from '../coinFields';
import { CounterWindow } from '../counterWindow';
import { titleBarHtml } from '../goodsWindow';
import { ownedCountFor } from '../mailbox/mailboxModel';
import { renderMarketFilters } from './marketFilters';
import {
  browseHtml,
  browseStatus,
  collectHtml,
  noMerchantHtml,
  sellHtml,
  sellNote,
  sellPriceRefHtml,
  sellSumHtml,
  unitPrice,
} from './marketMarkup';
import { marketBrowseModel, marketCollectModel, marketFilterSpec, marketSellModel, noFilters } from './marketModels';
import './market.css';

type MarketTab = 'browse' | 'sell' | 'collect';
const TABS: readonly MarketTab[] = ['browse', 'sell', 'collect'];

const LONGEST_SEARCH = 40; // characters
const SEARCH_DELAY_MS = 180;
/** How long an answer may take before the question is put again. */
const ANSWER_MS = 2500;

const firstQuery = (): MarketQuery => ({ search: '', ...noFilters, sort: 'name', page: 0, collapseLowest: false });

/** The market compares the words that it is sent with the English names only. A slot finds all that is worn there. */
function goodsNamed(search: string): readonly string[] | undefined {
  const sought = plainText(search.trim());
  const isSlot = (item: ItemDef) => !!item.slot && plainText(slotName(item.slot)) === sought;
  const isNamed = ({ id }: ItemDef) => getLanguage() !== 'en' && plainText(itemDisplayName(id)).includes(sought);
  if (!sought) return undefined;
  return Object.values(itemDefs)
    .filter((item) => !staysWithOwner(item) && (isSlot(item) || isNamed(item)))
    .slice(0, MAX_NAMED)
    .map(({ id }) => id);
}

/** The World Market. The world searches, sorts and pages; only the answer is painted anew, never what the player types in. */
export class MarketWindow extends CounterWindow {
  protected readonly bodyClass = 'market-open';
  private tab: MarketTab = 'browse';
  private query = firstQuery();
  private askedAt = 0;
  private searchTimer: ReturnType<typeof setTimeout> | undefined;
  private sellItemId: string | null = null;
  private sellInstance: ItemInstance | undefined;

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    wireGridKeys(root);
    wireNumberFields(root);
    const press = (selector: string, act: (data: DOMStringMap) => void) =>
      delegate(root, 'click', selector, ({ dataset }) => {
        if (hud.consumePeek()) return;
        soundEffects.click();
        act(dataset);
      });
    press('[data-buy]', ({ buy }) => this.promptBuy(Number(buy)));
    press('[data-reclaim]', ({ reclaim }) => {
      hud.world().marketCancel(Number(reclaim));
      this.acted();
    });
    press('[data-market-page]', ({ marketPage }) => this.turnPage(marketPage === 'next' ? 1 : -1));
    press('[data-collect]', () => {
      hud.world().marketCollect();
      soundEffects.coin();
      this.acted();
    });
    press('[data-list]', () => this.listGoods());
    delegate(root, 'input', '.mkt-search', (field) => {
      this.query.search = (field as HTMLInputElement).value;
      clearTimeout(this.searchTimer);
      this.searchTimer = setTimeout(() => this.ask({ page: 0 }), SEARCH_DELAY_MS);
    });
    delegate(root, 'change', '.mkt-cheapest input', (box) =>
      this.ask({ collapseLowest: (box as HTMLInputElement).checked, page: 0 }),
    );
    delegate(root, 'input', '.mkt-price-form input', () => this.showSum());
  }

  /** Whether a click in the bags offers something for sale. Away from the Merchant he may have to eat what he clicks. */
  get isSellTab(): boolean {
    return this.isOpen && this.tab === 'sell' && this.hud.world().marketInfo !== null;
  }

  override close(): void {
    clearTimeout(this.searchTimer);
    super.close();
  }

  override refreshIfChanged(): void {
    const { marketInfo } = this.hud.world();
    if (this.isOpen && marketInfo) this.askAgain(marketInfo);
    // On the sell tab there are prices being typed.
    if (this.isSellTab && marketInfo && this.root.querySelector('.mkt-sell-note')) this.refreshSellForm(marketInfo);
    else super.refreshIfChanged();
  }

  stageMarketSell(itemId: string, instance?: ItemInstance): void {
    if (!this.isSellTab) return;
    this.pickSellItem(itemId, instance);
    soundEffects.click();
  }

  /** Who steps away from the Merchant reads so, and finds his search again when he comes back. */
  protected isThere(): boolean {
    return true;
  }

  protected begin(): void {
    this.tab = 'browse';
    this.sellItemId = null;
    this.sellInstance = undefined;
    delete this.root.dataset.painted;
    this.ask(firstQuery());
    this.hud.world().marketSellPrice(null);
  }

  protected signature(): unknown {
    return [this.tab, this.hud.world().marketInfo];
  }

  /** The world has something new to tell: that goes into the body. */
  protected paint(): void {
    const { root, tab } = this;
    const focused = keyboardFocusIn(root)?.dataset.focusKey;
    if (root.dataset.painted !== tab) this.paintFrame();
    this.renderContent();
    // What he has just pressed may be gone, with all that was like it.
    if (focused && !root.contains(document.activeElement)) {
      const pager = focused.startsWith('page:') ? ['page:prev', 'page:next'] : [];
      focusByKey(root, focused, ...pager, `tab:${tab}`);
    }
  }

  override relocalize(): void {
    delete this.root.dataset.painted;
    super.relocalize();
  }

  private paintFrame(): void {
    const { root, tab, query } = this;
    const tabs = tabStripHtml({
      ariaLabel: translate('itemUi.market.title'),
      stripClass: 'tab-strip mkt-tabs',
      tabClass: 'mkt-tab',
      selectedClass: 'sel',
      panelId: 'market-body',
      tabs: TABS.map((id) => ({ id, label: translate(`itemUi.market.${id}`) })),
      selected: tab,
    });
    const tools = `<div class="mkt-tools"><input type="search" class="field mkt-search" data-first data-focus-key="search" maxlength="${LONGEST_SEARCH}"
        placeholder="${textHtml('itemUi.market.searchPlaceholder')}" aria-label="${textHtml('itemUi.market.searchAria')}" value="${escapeHtml(query.search)}">
      <label class="mkt-cheapest"><input type="checkbox" data-focus-key="cheapest"${query.collapseLowest ? ' checked' : ''}>${textHtml('itemUi.market.cheapestOnly')}</label></div>
      <div class="mkt-filters" role="group" aria-label="${textHtml('itemUi.market.filtersAria')}"></div>`;
    const body = '<div id="market-body" role="tabpanel"></div>';
    root.dataset.painted = tab;
    setDialogA11y(root, { label: translate('itemUi.market.title') });
    repaint(
      root,
      `${titleBarHtml(`<span>${textHtml('itemUi.market.title')}</span>`, translate('itemUi.market.close'))}${tabs}
        ${tab === 'browse' ? `<div class="mkt-browse">${tools}${body}</div>` : body}
        <div class="mkt-status visually-hidden" role="status" aria-live="polite"></div>`,
      () => {
        wireTabStrip(root, 'mkt-tab', (id, byKeyboard) => this.selectTab(id, byKeyboard));
        if (tab === 'browse') this.renderFilters();
      },
    );
  }

  private selectTab(id: string, byKeyboard: boolean): void {
    const tab = TABS.find((each) => each === id);
    if (tab && tab !== this.tab) {
      this.tab = tab;
      soundEffects.click();
      this.render();
      this.modeChanged();
    }
    if (byKeyboard) focusSelectedTab(this.root, 'mkt-tab', 'sel');
  }

  private renderContent(): void {
    const { root, hud } = this;
    const info = hud.world().marketInfo;
    const body = within(root, '#market-body');
    this.nameCollectTab(info);
    hud.hideTooltip();
    if (!info) {
      body.innerHTML = noMerchantHtml();
      return;
    }
    const world = hud.world();
    if (this.tab === 'browse') {
      const model = marketBrowseModel(info, this.query);
      within(root, '.mkt-status').textContent = browseStatus(model);
      repaint(body, browseHtml(model));
      if (model.state !== 'list') return;
      this.tooltips('.mkt-row', ({ dataset }) => stackTooltip(world, model.items[Number(dataset.row)]));
    } else if (this.tab === 'collect') {
      const model = marketCollectModel(info);
      repaint(body, collectHtml(model));
      this.tooltips('[data-sale]', ({ dataset }) => stackTooltip(world, model.sales[Number(dataset.sale)]));
      this.tooltips('[data-goods]', ({ dataset }) => stackTooltip(world, model.rows[Number(dataset.goods)]));
    } else this.renderSell(info);
  }

  private nameCollectTab(info: MarketInfo | null): void {
    const model = info && marketCollectModel(info);
    const count = model ? model.waiting || Number(model.proceeds > 0) : 0;
    within(this.root, '.mkt-tab[data-tab="collect"]').textContent =
      count > 0
        ? translate('itemUi.market.collectWithCount', { count: formatNumber(count) })
        : translate('itemUi.market.collect');
  }

  // Browsing.

  private renderFilters(): void {
    renderMarketFilters(within(this.root, '.mkt-filters'), this.query, (facet, value) => {
      soundEffects.click();
      const { itemType } = this.query;
      const change: Partial<MarketQuery> = { [facet]: value, page: 0 };
      if (facet === 'itemType' && value !== itemType) {
        const spec = marketFilterSpec(value);
        // What can't be asked of these goods would find nothing, and couldn't be taken off again.
        change.subtype = ANY;
        if (!spec.armorClass) change.armorClass = ANY;
        if (!spec.primaryStat) change.primaryStat = ANY;
      }
      this.ask(change);
      this.renderFilters();
      within(this.root, `[data-market-filter-menu="${facet}"] button`).focus();
    });
  }

  private ask(change: Partial<MarketQuery>): void {
    Object.assign(this.query, change);
    this.pushQuery();
    if (this.isOpen) super.refreshIfChanged();
  }

  private pushQuery(): void {
    this.askedAt = performance.now();
    this.hud.world().marketSearch({ ...this.query, named: goodsNamed(this.query.search) });
  }

  /** A realm that has been away has forgotten what this page was looking at. */
  private askAgain(info: MarketInfo): void {
    const { search, page: _, ...asked } = this.query;
    const heard =
      info.filter === search && Object.entries(asked).every(([key, value]) => Reflect.get(info, key) === value);
    if ((heard && info.sellPriceItemId === this.sellItemId) || performance.now() - this.askedAt <= ANSWER_MS) return;
    this.pushQuery();
    this.hud.world().marketSellPrice(this.sellItemId);
  }

  private turnPage(step: 1 | -1): void {
    const { root, hud } = this;
    const page = hud.world().marketInfo?.page ?? 0;
    this.ask({ page: Math.max(0, page + step) });
    // On a phone the tools above the list scroll with it.
    for (const scroller of root.querySelectorAll('.mkt-browse, .mkt-list')) scroller.scrollTo(0, 0);
  }

  private promptBuy(id: number): void {
    const { hud } = this;
    const listing = hud.world().marketInfo?.listings.find((row) => row.id === id);
    if (!listing) return;
    const { itemId, count, price } = listing;
    const byKeys = keyboardFocusIn(this.root) !== null;
    const values = {
      item: itemDisplayName(itemId),
      count,
      price: formatMoney(price),
      each: formatMoney(unitPrice(listing)),
    };
    hud.confirmDialog(
      translate('itemUi.market.buyConfirmTitle'),
      translate(count > 1 ? 'itemUi.market.buyConfirmBodyStack' : 'itemUi.market.buyConfirmBody', values),
      translate('itemUi.market.buyConfirmAccept'),
      translate('itemUi.market.buyConfirmCancel'),
      () => {
        this.commitBuy(listing);
        // After the dialog has tried to give the focus back to a row that has been painted anew.
        if (byKeys) setTimeout(() => focusByKey(this.root, `listing:${id}`, 'search'));
      },
    );
  }

  private commitBuy({ id }: MarketRow): void {
    this.hud.world().marketBuy(id);
    this.acted();
  }

  // Selling.

  private sellModel() {
    const { sellItemId, sellInstance } = this;
    const owned = sellItemId ? ownedCountFor(this.hud.world().inventory, sellItemId) : 0;
    return marketSellModel(sellItemId, sellInstance ? 1 : owned, sellInstance);
  }

  private pickSellItem(itemId: string | null, instance?: ItemInstance): void {
    this.sellItemId = itemId;
    this.sellInstance = instance && cloneItemInstance(instance);
    this.hud.world().marketSellPrice(itemId);
    if (this.isOpen) this.render();
  }

  private renderSell(info: MarketInfo): void {
    const { hud, root, sellItemId: itemId, sellInstance: instance } = this;
    const model = this.sellModel();
    if (model.state === 'cannot-market') {
      this.sellItemId = null;
      this.sellInstance = undefined;
      hud.world().marketSellPrice(null);
    }
    within(root, '#market-body').innerHTML = sellHtml(model, info);
    if (model.state !== 'form' || !itemId) return;
    this.tooltips('.mkt-sell-pick', () => stackTooltip(hud.world(), { itemId, ...(instance && { instance }) }));
    this.refreshSellForm(info);
    this.showSum();
  }

  /** Only what the world says of the goods; never a field. */
  private refreshSellForm(info: MarketInfo): void {
    const { root, sellItemId } = this;
    const write = (selector: string, html: string) => {
      const element = root.querySelector(selector);
      if (element && element.innerHTML !== html) element.innerHTML = html;
    };
    this.nameCollectTab(info);
    write('.mkt-sell-note', escapeHtml(sellNote(info)));
    const reference = sellPriceRefHtml(info.sellPriceItemId === sellItemId ? info.sellLowestPrice : null);
    for (const selector of ['.mkt-sell-price-ref', '.mkt-sell-price-status']) write(selector, reference);
  }

  private offer(): { count: number; each: number } {
    const model = this.sellModel();
    const have = model.state === 'form' ? model.have : 1;
    const typed = Math.floor(Number(this.root.querySelector<HTMLInputElement>('.mkt-qty')?.value ?? 1)) || 1;
    return { count: clamp(typed, 1, have), each: coinsIn(within(this.root, '.mkt-price-form')) };
  }

  private showSum(): void {
    const info = this.hud.world().marketInfo;
    const { count, each } = this.offer();
    if (info) within(this.root, '.mkt-sum').innerHTML = sellSumHtml(count * each, info);
  }

  private listGoods(): void {
    const { hud, sellItemId: itemId, sellInstance: instance } = this;
    const { count, each } = this.offer();
    if (!itemId) return;
    if (each < 1) {
      hud.showError(translate('itemUi.market.minPriceError'));
      return;
    }
    if (instance) hud.world().marketListInstance(itemId, each, instance);
    else hud.world().marketList(itemId, count, each * count);
    soundEffects.coin();
    this.pickSellItem(null);
    this.acted();
  }
}
