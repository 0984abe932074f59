import '../../game/language/en/communityWindows';
import { textHtml } from '../../game/language/format';
import '../../game/language/en/store';
import { hudWallet } from '../../game/session/wallets/hudWallet';
import type { HudServices, HudWindow } from '../hud/services';
import { within } from '../kit/elements';
import { isFocusFree, setDialogA11y } from '../kit/focus';
import { delegate } from '../kit/repaint';
import { tabKeyTarget } from '../kit/tabs';
import { uiIconHtml } from '../kit/uiIcons';
import { Armory } from './armory';
import { RewardsTab } from './rewardsTab';
import './storeRewardsWindow.css';

type StoreTab = 'store' | 'rewards';
const tabs: readonly StoreTab[] = ['store', 'rewards'];
const POLL_MS = 15_000;
const COUNTDOWN_MS = 30_000;

/** The store with its Armory, and the daily rewards beside it; where nothing is sold, the rewards alone. */
export class StoreRewardsWindow implements HudWindow {
  private tab: StoreTab = 'store';
  private poll = 0;
  private countdownPoll = 0;
  private openerFocus: HTMLElement | null = null;
  private readonly armory: Armory;
  private readonly rewards: RewardsTab;

  constructor(
    private readonly hud: HudServices,
    readonly root: HTMLElement,
  ) {
    this.armory = new Armory(
      hud,
      () => this.bodyOf('store'),
      (loading) => this.syncStoreLoading(loading),
    );
    this.rewards = new RewardsTab(
      hud,
      () => this.bodyOf('rewards'),
      () => this.armory.forgetPainting(),
    );
    this.wire();
  }

  get isOpen(): boolean {
    return this.root.style.display === 'block';
  }

  get storeEnabled(): boolean {
    return Boolean(this.hud.store?.sorviumHooks);
  }

  toggle(): void {
    if (this.isOpen) {
      this.close();
      return;
    }
    this.openerFocus = this.hud.focus.activeFocusable();
    this.hud.closeOtherWindows(this.root);
    if (!this.storeEnabled) this.tab = 'rewards';
    this.root.style.display = 'block';
    this.ensureShell();
    this.renderCurrent('open');
    this.poll = window.setInterval(() => this.renderCurrent(), POLL_MS);
    this.countdownPoll = window.setInterval(() => this.rewards.paintCountdowns(), COUNTDOWN_MS);
  }

  openTab(tab: StoreTab): void {
    this.tab = tab;
    if (this.isOpen) this.renderCurrent();
    else this.toggle();
  }

  close(): void {
    if (this.isOpen) {
      clearInterval(this.poll);
      clearInterval(this.countdownPoll);
      this.root.style.display = 'none';
      this.rewards.closeSpinOverlay();
      this.armory.closeInspect();
      this.hud.hideTooltip();
      if (isFocusFree(this.root)) this.hud.focus.restore(this.openerFocus);
    }
    this.openerFocus = null;
  }

  refreshIfChanged(): void {
    this.armory.refreshIfChanged();
    this.rewards.refreshIfChanged();
  }

  relocalize(): void {
    this.armory.closeInspect();
    this.armory.forgetPainting();
    this.root.replaceChildren();
    if (!this.isOpen) return;
    this.ensureShell();
    this.renderCurrent();
  }

  /** The HUD has heard of another balance. */
  takeBalance(balance: number | null): void {
    this.armory.takeBalance(balance);
  }

  resetArmoryPreviewForGraphicsRebuild(): void {
    this.armory.resetPreview();
  }

  restoreArmoryPreviewAfterGraphicsRebuild(): void {
    this.armory.restorePreview();
  }

  // The shell

  private get body(): HTMLElement | null {
    return this.root.querySelector('.qel-store-body');
  }

  private bodyOf(tab: StoreTab): HTMLElement | null {
    return this.isOpen && this.tab === tab ? this.body : null;
  }

  private renderCurrent(reason?: 'open'): void {
    if (!this.isOpen) return;
    this.ensureShell();
    this.syncTabs();
    const isStore = this.tab === 'store';
    if (reason === 'open')
      within(this.root, isStore ? '#qel-store-tab-store' : '[data-close]').focus({ preventScroll: true });
    if (isStore) {
      this.rewards.retire();
      void this.armory.renderStore();
    } else {
      this.armory.retire();
      void this.rewards.render();
    }
  }

  private ensureShell(): void {
    setDialogA11y(this.root, { labelledBy: 'daily-rewards-title' });
    const store = this.storeEnabled;
    if (this.body && this.root.dataset.storeEnabled === String(store)) return;
    if (!store) this.tab = 'rewards';
    this.root.dataset.storeEnabled = String(store);
    this.armory.forgetPainting();
    this.root.innerHTML = this.titleHtml(store) + (store ? this.tabsHtml() : '') + this.loadingHtml(store);
  }

  private titleHtml(store: boolean): string {
    const part = store ? 'qelStore' : 'dailyRewards';
    return `<div class="panel-title"><span id="daily-rewards-title">${textHtml(`hudChrome.${part}.title`)}</span>
      <button type="button" class="x-btn" data-close data-focus-key="close" aria-label="${textHtml(`hudChrome.${part}.close`)}">${uiIconHtml('close')}</button></div>`;
  }

  private tabsHtml(): string {
    const tab = (name: StoreTab) =>
      `<button type="button" role="tab" id="qel-store-tab-${name}" data-qel-store-tab="${name}" data-focus-key="tab:${name}"
        aria-controls="qel-store-panel">${textHtml(`hudChrome.qelStore.${name}Tab`)}</button>`;
    return `<div class="tab-strip qel-store-tabs"><div role="tablist" aria-label="${textHtml('hudChrome.qelStore.tabsLabel')}">${tabs.map(tab).join('')}</div>
      <span data-qel-store-loading role="status" aria-live="polite" aria-busy="false" aria-label="${textHtml('hudChrome.qelStore.loading')}">${uiIconHtml('spinner')}</span></div>`;
  }

  private loadingHtml(store: boolean): string {
    const spinner = uiIconHtml('spinner');
    return store
      ? `<div class="dr-body qel-store-body" id="qel-store-panel" role="tabpanel" aria-labelledby="qel-store-tab-store" data-scroll>
        <p class="dr-note" aria-hidden="true">${spinner}${textHtml('hudChrome.qelStore.loading')}</p></div>`
      : `<div class="dr-body qel-store-body" data-scroll><p class="dr-note" role="status" aria-live="polite">${spinner}${textHtml('hudChrome.dailyRewards.loading')}</p></div>`;
  }

  private wire(): void {
    const { root } = this;
    delegate(root, 'click', '[data-qel-store-tab]', (tab) => this.selectTab(tab, false));
    delegate(root, 'keydown', '[data-qel-store-tab]', (tab, event) => {
      const strip = [...root.querySelectorAll<HTMLElement>('[data-qel-store-tab]')];
      const pressed = event.key === 'Enter' || event.key === ' ';
      const target = pressed ? strip.indexOf(tab) : tabKeyTarget(event.key, strip.indexOf(tab), strip.length);
      if (target === null) return;
      event.preventDefault();
      // The arrows also steer the character.
      event.stopPropagation();
      this.selectTab(strip[target], true);
    });
    delegate(root, 'click', '[data-buy-sorvium]', () => this.armory.openSorviumFromStore());
    delegate(root, 'click', '[data-armory-skin]', ({ dataset }) => {
      const row = this.armory.armoryRowById(dataset.armorySkin);
      if (row) this.armory.openArmoryInspect(row);
    });
    delegate(
      root,
      'click',
      '[data-spin]:not(:disabled)',
      (button) => void this.rewards.spin(button as HTMLButtonElement),
    );
    delegate(root, 'click', '[data-wallet-connect]', () => hudWallet.act());
  }

  private selectTab({ dataset }: HTMLElement, byKeyboard: boolean): void {
    const tab = tabs.find((each) => each === dataset.qelStoreTab);
    if (!tab) return;
    if (tab !== this.tab && this.body) this.body.scrollTop = 0;
    this.tab = tab;
    this.syncTabs();
    if (byKeyboard) within(this.root, `#qel-store-tab-${tab}`).focus();
    this.renderCurrent();
  }

  private syncTabs(): void {
    if (!this.storeEnabled) this.tab = 'rewards';
    this.root.classList.toggle('store-active', this.storeEnabled && this.tab === 'store');
    if (!this.storeEnabled) return;
    this.body?.setAttribute('aria-labelledby', `qel-store-tab-${this.tab}`);
    for (const tab of this.root.querySelectorAll<HTMLElement>('[data-qel-store-tab]')) {
      const isSelected = tab.dataset.qelStoreTab === this.tab;
      tab.classList.toggle('active', isSelected);
      tab.ariaSelected = String(isSelected);
      tab.tabIndex = isSelected ? 0 : -1;
    }
  }

  private syncStoreLoading(loading: boolean): void {
    this.root.querySelector('[data-qel-store-loading]')?.setAttribute('aria-busy', String(loading));
  }
}
