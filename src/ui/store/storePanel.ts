import { artAddress } from '../../game/files/artAddress';
import { escapeHtml, formatNumber, textHtml } from '../../game/language/format';
import '../../game/language/en/store';
import { translate } from '../../game/language/translate';
import { type NativeRail, RAIL_DECIMALS, type Rail } from '../../game/session/api/storeRecords';
import type { Amount } from '../../game/session/sorvium/amounts';
import { isDiscount } from '../../game/session/sorvium/sorviumClient';
import { hudWallet } from '../../game/session/wallets/hudWallet';
import { within } from '../kit/elements';
import { isFocusFree, setDialogA11y } from '../kit/focus';
import { delegate } from '../kit/repaint';
import { uiIconHtml } from '../kit/uiIcons';
import { PlainWindow } from '../windows/plainWindow';
import { SMALL_COIN } from './currencyChips';
import { type BuyRow, type StoreView, storeViewModel } from './storeViewModel';
import './storePanel.css';

interface PendingPurchase {
  rail: Rail;
  sku: string;
}
interface BodyFocus {
  kind: 'wallet' | 'sku' | 'rail';
  value: string;
}

const HERO_COIN = artAddress('/sorvium/sorvium_coin_hero_3q.webp');
const EMPTY_VIEW = storeViewModel({ available: false, balance: null, skus: [] });
const railTexts = {
  stripe: 'hudChrome.sorvium.railStripe',
  qel: 'hudChrome.sorvium.railQel',
  usdc: 'hudChrome.sorvium.railUsdc',
  sol: 'hudChrome.sorvium.railSol',
} as const;
const rails = Object.keys(railTexts) as Rail[];
const railPictures: Record<NativeRail, string> = {
  qel: artAddress('/ui/currency/qel_token.webp'),
  usdc: artAddress('/ui/currency/rail_usdc.webp'),
  sol: artAddress('/ui/currency/rail_sol.webp'),
};
const walletTexts: Partial<Record<string, [line: string, button: string]>> = {
  connected_unlinked: ['connectedUnlinked', 'verify'],
  linked_disconnected: ['linkedDisconnected', 'reconnect'],
  linked_connected: ['linkedConnected', 'manage'],
  mismatched: ['mismatched', 'verify'],
};

const whole = (amount: number) => formatNumber(amount, { maximumFractionDigits: 0 });
const dollars = (usd: number) => formatNumber(usd, { style: 'currency', currency: 'USD' });

function formatBaseUnits(amount: Amount, decimals: number, digits: number): string {
  if (amount === null || amount === undefined) return '--';
  return formatNumber(Number(amount) / 10 ** decimals, { maximumFractionDigits: digits });
}

/** What the player pays on that rail, to the last digit. */
function buyPriceLabel(row: BuyRow, rail: Rail): string {
  const amount = rail === 'stripe' ? null : row[`${rail}AmountBase`];
  if (rail === 'stripe' || amount === null) return dollars(row.usd);
  const decimals = RAIL_DECIMALS[rail];
  return `${formatBaseUnits(amount, decimals, decimals)} ${translate(railTexts[rail])}`;
}

function packArt(sorvium: number): string {
  const size = sorvium < 1000 ? 'single' : sorvium < 2000 ? 'small' : 'large';
  return `<img class="sorvium-pack-art" src="${artAddress(`/sorvium/pack_${size}.webp`)}" alt="" draggable="false">`;
}

const railIconHtml = (rail: Rail) =>
  rail === 'stripe'
    ? uiIconHtml('card')
    : `<img src="${railPictures[rail]}" alt="" aria-hidden="true" draggable="false">`;

/** Where Sorvium is bought, by card or from a wallet. One purchase runs at a time. */
export class StorePanel extends PlainWindow {
  private renderSeq = 0;
  private currentView: StoreView | null = null;
  private refreshing = false;
  private refreshFailed = false;
  private selectedRail: Rail = 'stripe';
  private pendingPurchase: PendingPurchase | null = null;
  private purchaseError: string | null = null;
  private paintedWallet = '';

  override open(): void {
    if (this.isOpen) this.hud.bringWindowToFront(this.root);
    else super.open();
  }

  protected override beside(): HTMLElement[] {
    const store = this.hud.loadedWindow('dailyRewards');
    return store ? [store.root] : [];
  }

  protected begin(): void {
    void this.render('open');
  }

  async render(reason?: 'open', focus?: BodyFocus | null): Promise<void> {
    const seq = ++this.renderSeq;
    this.ensureShell();
    if (reason === 'open') within(this.root, '[data-close]').focus({ preventScroll: true });
    let mark = focus ?? this.captureBodyFocus();
    this.syncRefreshing(true);
    const { store } = this.hud;
    const hear = store?.sorviumBalance.ask();
    const snapshot = (await store?.sorviumHooks?.snapshot().catch(() => null)) ?? null;
    if (!this.isOpen || seq !== this.renderSeq) return;
    const usable = snapshot?.available ? snapshot : null;
    this.refreshFailed = usable === null;
    if (usable || !this.currentView) {
      if (usable && usable.balance !== null) usable.balance = hear?.(usable.balance) ?? usable.balance;
      const view = usable ? storeViewModel(usable) : EMPTY_VIEW;
      const changed = JSON.stringify(view) !== JSON.stringify(this.currentView);
      // Only while there was nothing to choose: later another way to pay is the player's to take.
      if (this.currentView?.buyDisabled !== false && !view.rails[this.selectedRail])
        this.selectedRail = rails.find((rail) => view.rails[rail]) ?? this.selectedRail;
      this.currentView = view;
      mark = this.captureBodyFocus() ?? mark;
      this.syncRefreshing(false, this.refreshFailed);
      if (changed) this.paint(view);
    } else this.syncRefreshing(false, true);
    this.restoreBodyFocus(mark);
    if (this.refreshFailed) this.announce(translate('hudChrome.sorvium.unavailable'));
    else if (!this.pendingPurchase && !this.purchaseError) this.announce('');
  }

  /** The HUD has heard of another balance. */
  takeBalance(balance: number | null): void {
    const view = this.currentView;
    if (balance === null || !view?.hasBalance || view.balance === balance) return;
    this.currentView = { ...view, balance };
    if (this.isOpen) this.repaintBody();
  }

  refreshIfChanged(): void {
    if (!this.currentView || this.walletLineHtml() === this.paintedWallet) return;
    this.repaintBody();
    // Another wallet holds other sums.
    void this.render();
  }

  override relocalize(): void {
    this.root.replaceChildren();
    super.relocalize();
  }

  private get body(): HTMLElement | null {
    return this.root.querySelector('.sorvium-body');
  }

  private ensureShell(): void {
    if (this.body) return;
    setDialogA11y(this.root, { labelledBy: 'sorvium-title' });
    this.root.innerHTML = `${this.titleHtml()}<div class="sorvium-body" data-scroll></div>`;
    this.wire();
    if (this.currentView) this.paint(this.currentView);
    else this.paintLoading();
  }

  private titleHtml(): string {
    return `<div class="panel-title"><span id="sorvium-title">${textHtml('hudChrome.sorvium.title')}</span>
      <span class="sorvium-refresh" data-refresh-status aria-hidden="true">${uiIconHtml('spinner')}<b>!</b></span>
      <span class="visually-hidden" role="status" aria-live="polite" aria-atomic="true" data-announce></span>
      <button type="button" class="x-btn" data-close data-focus-key="close" aria-label="${textHtml('hudChrome.sorvium.close')}">${uiIconHtml('close')}</button></div>`;
  }

  private paintLoading(): void {
    if (this.body) this.body.innerHTML = `<p class="sorvium-note">${textHtml('hudChrome.sorvium.loading')}</p>`;
  }

  private paint(view: StoreView): void {
    if (!this.body) return;
    this.paintedWallet = this.walletLineHtml();
    this.body.innerHTML = `${this.balanceHtml(view)}${this.paintedWallet}${this.buyHtml(view)}
      <p class="sorvium-small sorvium-test">${textHtml('hudChrome.sorvium.testMoney')}</p>
      <p class="sorvium-small">${textHtml('hudChrome.sorvium.disclosure')}</p>`;
  }

  private repaintBody(): void {
    const focus = this.captureBodyFocus();
    if (this.currentView) this.paint(this.currentView);
    this.restoreBodyFocus(focus);
  }

  private balanceHtml(view: StoreView): string {
    const amount = view.balance === null ? '--' : whole(view.balance);
    return `<section class="sorvium-balance"><img src="${HERO_COIN}" alt="" draggable="false">
      <div><span class="muted">${textHtml('hudChrome.sorvium.balanceLabel')}</span>
      <b data-sorvium-balance>${textHtml('hudChrome.sorvium.balanceUnit', { amount })}</b></div>${this.walletBalancesHtml(view)}</section>`;
  }

  private walletBalancesHtml({ disabled, walletBalances }: StoreView): string {
    if (disabled) return '';
    const { solLamports, usdcBaseUnits, qelBaseUnits } = walletBalances;
    return `<ul class="sorvium-wallet-balances">
      <li>${textHtml('hudChrome.sorvium.solBalance', { amount: formatBaseUnits(solLamports, RAIL_DECIMALS.sol, 4) })}</li>
      <li>${textHtml('hudChrome.sorvium.usdcBalance', { amount: formatBaseUnits(usdcBaseUnits, RAIL_DECIMALS.usdc, 2) })}</li>
      <li>${textHtml('hudChrome.sorvium.qelBalance', { amount: formatBaseUnits(qelBaseUnits, RAIL_DECIMALS.qel, 2) })}</li></ul>`;
  }

  private walletLineHtml(): string {
    const { enabled, kind } = hudWallet.status();
    if (!enabled) return '';
    const [line, button] = walletTexts[kind] ?? ['unlinked', 'connect'];
    const text = (name: string) => textHtml(`hudChrome.qelStore.wallet.${name}` as 'hudChrome.qelStore.wallet.title');
    return `<section class="sorvium-wallet"><h3 class="section">${text('title')}</h3><p>${text(line)}</p>
      <button type="button" class="btn" data-sorvium-wallet>${text(button)}</button></section>`;
  }

  private buyHtml(view: StoreView): string {
    if (view.disabled) return '';
    const native = view.rails.sol || view.rails.usdc || view.rails.qel;
    const error =
      this.purchaseError && !this.pendingPurchase
        ? `<p class="sorvium-error" role="alert">${escapeHtml(this.purchaseError)}</p>`
        : '';
    const packs = view.buyDisabled
      ? `<p class="sorvium-note" role="status">${textHtml('hudChrome.sorvium.buyUnavailable')}</p>`
      : `<div class="sorvium-packs">${view.buyRows.map((row, index) => this.packHtml(view, row, index + 1)).join('')}</div>`;
    return `<section class="sorvium-buy"><h3 class="section">${textHtml('hudChrome.sorvium.buyTitle')}</h3>
      <div class="sorvium-rails" role="group" aria-label="${textHtml('hudChrome.sorvium.railLabel')}">
      ${rails.map((rail) => this.railHtml(view, rail)).join('')}</div>
      ${native ? '' : `<p class="sorvium-small">${textHtml('hudChrome.sorvium.railNativeUnavailable')}</p>`}
      <span class="muted">${textHtml('hudChrome.sorvium.amountLabel')}</span>${error}${packs}</section>`;
  }

  private railHtml(view: StoreView, rail: Rail): string {
    const { qelDiscountBps: bps } = view;
    const percent = isDiscount(bps) ? formatNumber(bps / 100, { maximumFractionDigits: 2 }) : null;
    const badge =
      rail === 'qel' && percent !== null
        ? `<small>${textHtml('hudChrome.sorvium.railQelDiscount', { percent })}</small>`
        : '';
    const disabled = !view.rails[rail] || this.pendingPurchase ? 'disabled' : '';
    return `<button type="button" class="sorvium-rail" data-rail="${rail}" aria-pressed="${rail === this.selectedRail}" ${disabled}>
      ${railIconHtml(rail)}<span>${textHtml(railTexts[rail])}</span>${badge}</button>`;
  }

  private packHtml(view: StoreView, row: BuyRow, tier: number): string {
    const price = buyPriceLabel(row, this.selectedRail);
    const amount = whole(row.sorvium);
    const pending = this.isPending(row.sku);
    return `<button type="button" class="sorvium-pack${pending ? ' pending' : ''}" data-pack-tier="${tier}" data-sku="${escapeHtml(row.sku)}"
      aria-label="${textHtml('hudChrome.sorvium.skuRow', { usd: price, sorvium: amount })}" ${this.skuDisabled(view, row) ? 'disabled' : ''}>
      ${packArt(row.sorvium)}<span class="sorvium-pack-amount"><img src="${SMALL_COIN}" alt="" draggable="false">${textHtml('hudChrome.sorvium.storeCost', { amount })}</span>
      <span class="sorvium-pack-price">${escapeHtml(price)}</span><span class="sorvium-pack-buy">${this.buyLabelHtml(pending)}</span></button>`;
  }

  private buyLabelHtml(pending: boolean): string {
    return pending
      ? uiIconHtml('spinner') + textHtml('hudChrome.sorvium.checkoutPendingButton')
      : textHtml('hudChrome.sorvium.buyButton');
  }

  private isPending(sku: string): boolean {
    return this.pendingPurchase?.sku === sku && this.pendingPurchase.rail === this.selectedRail;
  }

  private skuDisabled(view: StoreView, row: BuyRow): boolean {
    const rail = this.selectedRail;
    if (this.pendingPurchase || this.refreshing || this.refreshFailed) return true;
    return rail === 'stripe' ? !row.stripeConfigured : !view.rails[rail] || !row[`${rail}Affordable`];
  }

  private syncSkuAvailability(view: StoreView): void {
    for (const button of this.root.querySelectorAll<HTMLButtonElement>('[data-sku]')) {
      const row = view.buyRows.find(({ sku }) => sku === button.dataset.sku);
      button.disabled = !row || this.skuDisabled(view, row);
    }
  }

  private syncRefreshing(active: boolean, failed = false): void {
    this.refreshing = active;
    this.body?.setAttribute('aria-busy', String(active));
    const mark = within(this.root, '[data-refresh-status]');
    mark.classList.toggle('active', active);
    mark.classList.toggle('failed', failed);
    mark.title = failed ? translate('hudChrome.sorvium.unavailable') : '';
    if (this.currentView) this.syncSkuAvailability(this.currentView);
  }

  private wire(): void {
    if (this.root.dataset.wired) return;
    this.root.dataset.wired = 'true';
    delegate(this.root, 'click', '[data-sorvium-wallet]', () => hudWallet.act());
    delegate(this.root, 'click', '[data-rail]:not(:disabled)', ({ dataset }) => {
      const rail = rails.find((each) => each === dataset.rail) ?? 'stripe';
      if (!this.currentView?.rails[rail]) return;
      this.selectedRail = rail;
      this.purchaseError = null;
      this.repaintBody();
    });
    delegate(this.root, 'click', '[data-sku]:not(:disabled)', ({ dataset }) => void this.buy(dataset.sku ?? ''));
  }

  private async buy(sku: string): Promise<void> {
    const hooks = this.hud.store?.sorviumHooks;
    if (this.pendingPurchase || !sku || !hooks) return;
    const rail = this.selectedRail;
    const focus = this.captureBodyFocus() ?? { kind: 'sku', value: sku };
    this.purchaseError = null;
    this.syncPendingPurchase(rail, sku);
    try {
      await hooks.buy(rail, sku);
    } catch (error) {
      this.purchaseError = (error instanceof Error && error.message) || translate('hudChrome.sorvium.checkoutFailed');
      this.announce(this.purchaseError);
    } finally {
      this.pendingPurchase = null;
    }
    if (this.currentView) this.paint(this.currentView);
    if (!this.isOpen) return;
    this.restoreBodyFocus(focus);
    await this.render(undefined, focus);
  }

  /** At once, before anything is asked of anybody: a second click must not buy a second pack. */
  private syncPendingPurchase(rail: Rail, sku: string): void {
    this.pendingPurchase = { rail, sku };
    this.root.querySelector('.sorvium-error')?.remove();
    for (const button of this.root.querySelectorAll<HTMLButtonElement>('[data-rail], [data-sku]')) {
      button.disabled = true;
      if (button.dataset.sku !== sku) continue;
      button.classList.add('pending');
      within(button, '.sorvium-pack-buy').innerHTML = this.buyLabelHtml(true);
    }
    this.announce(translate('hudChrome.sorvium.checkoutPending'));
  }

  private captureBodyFocus(): BodyFocus | null {
    const focused = document.activeElement;
    if (!(focused instanceof HTMLElement) || !this.body?.contains(focused)) return null;
    const { sku, rail, sorviumWallet } = focused.dataset;
    if (sku) return { kind: 'sku', value: sku };
    if (rail) return { kind: 'rail', value: rail };
    return sorviumWallet === undefined ? null : { kind: 'wallet', value: '' };
  }

  private restoreBodyFocus(focus: BodyFocus | null): void {
    const { body } = this;
    // The checkout has come over the panel, or the player has gone on while his wallet was asked.
    if (!focus || !body || !isFocusFree(this.root)) return;
    const control = (selector: string) => body.querySelector<HTMLElement>(`${selector}:not(:disabled)`);
    const wanted =
      focus.kind === 'wallet'
        ? control('[data-sorvium-wallet]')
        : control(`[data-${focus.kind}="${CSS.escape(focus.value)}"]`);
    (wanted ?? control(`[data-rail="${this.selectedRail}"]`))?.focus({ preventScroll: true });
  }

  private announce(text: string): void {
    // A purchase may end while the window is closed, and empty for a change of language.
    this.root.querySelector('[data-announce]')?.replaceChildren(text);
  }
}
