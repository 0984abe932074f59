import { soundEffects } from '../../game/audio/soundEffects';
import { sanitizeAppearance } from '../../game/content/models/appearance';
import { wornArmorOf } from '../../game/content/models/worn';
import { contentText } from '../../game/language/contentText';
import { escapeHtml, textHtml } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import type { StoreItem } from '../../game/session/api/storeRecords';
import { hudWallet } from '../../game/session/wallets/hudWallet';
import type { DailyRewardHistory } from '../../game/sim/world/views';
import { fillPendingPortraits, portraitChipHtml } from '../frames/portraitChip';
import type { HudServices, HudWindow } from '../hud/services';
import { within } from '../kit/elements';
import { setDialogA11y } from '../kit/focus';
import { delegate, repaint } from '../kit/repaint';
import { tabKeyTarget } from '../kit/tabs';
import { uiIconHtml } from '../kit/uiIcons';
import { ArmoryInspect } from './armoryInspect';
import { type ArmoryAppearance, type ArmoryRow, type ArmorySection, armoryRows, weaponTypeName } from './armoryRows';
import { armorySkinText, badgeLabel, collectionLabel, rarityLabel } from './armorySkins';
import {
  type DailyRewardsView,
  dailyRewardsView,
  endsInText,
  historyHtml,
  leaderboardHtml,
  spinHtml,
  summaryHtml,
  tasksHtml,
  walletHtml,
} from './dailyRewards';
import { priceHtml, wholeSorvium } from './priceHtml';
import { openSpinOverlay } from './spinWheel';
import './storeRewardsWindow.css';

type StoreTab = 'store' | 'rewards';
const tabs: readonly StoreTab[] = ['store', 'rewards'];
const POLL_MS = 15_000;
const COUNTDOWN_MS = 30_000;
const NO_HISTORY: DailyRewardHistory = { payouts: [] };

/** The store with its Armory, and the daily rewards beside it; where nothing is sold, the rewards alone. */
export class StoreRewardsWindow implements HudWindow {
  private tab: StoreTab = 'store';
  private poll = 0;
  private countdownPoll = 0;
  /** Of the rewards' fetches, which a spin and a change of tab retire, too. */
  private renderSeq = 0;
  private storeSeq = 0;
  private openerFocus: HTMLElement | null = null;
  private storeLoading = false;
  private storeError = false;
  private storeReady = false;
  private storeBalance: number | null = null;
  private storeItems: readonly StoreItem[] = [];
  private armorySections: ArmorySection[] = [];
  /** What of the player the sections were made from. */
  private shownOwn = '';
  private storePriceChanged = false;
  private paintedStoreBody: string | null = null;
  private lastHistory = NO_HISTORY;
  private spinOverlay: { close(): void } | null = null;
  private armoryInspect: ArmoryInspect | null = null;
  private shownBeforeRebuild: string | null = null;

  constructor(
    private readonly hud: HudServices,
    readonly root: HTMLElement,
  ) {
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
    this.countdownPoll = window.setInterval(() => this.paintCountdowns(), COUNTDOWN_MS);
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
      this.closeSpinOverlay();
      this.armoryInspect?.close();
      this.hud.hideTooltip();
      this.hud.focus.restore(this.openerFocus);
    }
    this.openerFocus = null;
  }

  /** Another weapon in the hand, or a skin put on elsewhere. */
  refreshIfChanged(): void {
    if (this.tab !== 'store' || !this.storeReady || this.ownSignature() === this.shownOwn) return;
    this.afterArmoryChange(this.armoryInspect?.openSkinId);
  }

  relocalize(): void {
    this.armoryInspect?.close();
    this.root.replaceChildren();
    this.paintedStoreBody = null;
    if (!this.isOpen) return;
    this.ensureShell();
    this.renderCurrent();
  }

  /** The HUD has heard of another balance. */
  takeBalance(balance: number | null): void {
    if (balance === null || balance === this.storeBalance || !this.storeReady) return;
    this.storeBalance = balance;
    this.rebuildArmorySections();
    this.repaintStore();
    this.refreshInspect(this.armoryInspect?.openSkinId);
  }

  // The shell

  private get body(): HTMLElement | null {
    return this.root.querySelector('.qel-store-body');
  }

  private renderCurrent(reason?: 'open'): void {
    if (!this.isOpen) return;
    this.ensureShell();
    this.syncTabs();
    if (this.tab === 'store') {
      this.renderSeq++;
      void this.renderStore(reason);
    } else {
      this.storeSeq++;
      this.storeLoading = false;
      this.syncStoreLoading();
      void this.render(reason);
    }
  }

  private ensureShell(): void {
    setDialogA11y(this.root, { labelledBy: 'daily-rewards-title' });
    const store = this.storeEnabled;
    if (this.body && this.root.dataset.storeEnabled === String(store)) return;
    if (!store) this.tab = 'rewards';
    this.root.dataset.storeEnabled = String(store);
    this.paintedStoreBody = null;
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
    return store
      ? `<div class="dr-body qel-store-body" id="qel-store-panel" role="tabpanel" aria-labelledby="qel-store-tab-store" data-scroll>
        <p class="dr-note" aria-hidden="true">${textHtml('hudChrome.qelStore.loading')}</p></div>`
      : `<div class="dr-body qel-store-body" data-scroll><p class="dr-note" role="status" aria-live="polite">${textHtml('hudChrome.dailyRewards.loading')}</p></div>`;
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
    delegate(root, 'click', '[data-buy-sorvium]', () => this.openSorviumFromStore());
    delegate(root, 'click', '[data-armory-skin]', ({ dataset }) => {
      const row = this.armoryRowById(dataset.armorySkin);
      if (row) this.openArmoryInspect(row);
    });
    delegate(root, 'click', '[data-spin]:not(:disabled)', (button) => void this.spin(button as HTMLButtonElement));
    delegate(root, 'click', '[data-wallet-connect]', () => hudWallet.act());
  }

  private selectTab({ dataset }: HTMLElement, byKeyboard: boolean): void {
    const tab = tabs.find((each) => each === dataset.qelStoreTab);
    if (!tab) return;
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

  // The Armory

  private async renderStore(reason?: 'open'): Promise<void> {
    if (!this.body) return;
    if (reason === 'open') within(this.root, '#qel-store-tab-store').focus({ preventScroll: true });
    const seq = ++this.storeSeq;
    this.storeLoading = true;
    this.storeError = false;
    this.syncStoreLoading();
    const snapshot = await this.hud.store?.sorviumHooks?.storeSnapshot().catch(() => null);
    if (seq !== this.storeSeq) return;
    this.storeLoading = false;
    this.syncStoreLoading();
    if (!this.isOpen || this.tab !== 'store') return;
    if (snapshot?.available && snapshot.balance !== null) {
      this.storeBalance = snapshot.balance;
      this.storeItems = snapshot.items;
      this.storeReady = true;
      this.rebuildArmorySections();
      this.hud.store?.sorviumBalance.set(snapshot.balance);
    } else this.storeError = !this.storeReady;
    this.repaintStore();
  }

  private syncStoreLoading(): void {
    this.root.querySelector('[data-qel-store-loading]')?.setAttribute('aria-busy', String(this.storeLoading));
  }

  private repaintStore(): void {
    if (this.isOpen && this.tab === 'store' && this.body) this.paintStore(this.body);
  }

  private paintStore(body: HTMLElement): void {
    if (this.storeError || this.storeBalance === null) {
      this.replaceStoreBody(body, `<p class="dr-note" role="alert">${textHtml('hudChrome.qelStore.error')}</p>`);
      return;
    }
    const notice = this.storePriceChanged
      ? `<p class="armory-notice" role="status">${textHtml('hudChrome.qelStore.priceChanged')}</p>`
      : '';
    const html = `<header class="armory-head"><div><span class="armory-eyebrow">${textHtml('hudChrome.qelStore.armoryEyebrow')}</span>
      <h2>${textHtml('hudChrome.qelStore.armoryTitle')}</h2><p>${textHtml('hudChrome.qelStore.armoryBody')}</p></div>
      <div class="armory-balance"><span class="muted">${textHtml('hudChrome.qelStore.balance')}</span><b data-store-balance>${priceHtml(this.storeBalance)}</b>
      <button type="button" class="btn btn-primary" data-buy-sorvium data-focus-key="buy">${textHtml('hudChrome.qelStore.buySorvium')}</button></div></header>
      ${notice}${this.armorySections.map((section) => this.armorySectionHtml(section)).join('')}
      <p class="armory-test">${textHtml('hudChrome.sorvium.testMoney')}</p>`;
    if (this.replaceStoreBody(body, html)) fillPendingPortraits(this.hud, body);
  }

  private replaceStoreBody(body: HTMLElement, html: string): boolean {
    if (html === this.paintedStoreBody) return false;
    this.paintedStoreBody = html;
    repaint(body, html);
    return true;
  }

  private armorySectionHtml({ collection, rarity, rows }: ArmorySection): string {
    const price = rows.find(({ costSorvium }) => costSorvium !== null)?.costSorvium ?? null;
    const priceLine =
      price === null
        ? `<span class="armory-section-price unavailable">${textHtml('hudChrome.qelStore.unavailable')}</span>`
        : `<span class="armory-section-price">${priceHtml(price)}</span>`;
    return `<section class="armory-section rarity-${rarity}"><header><span class="armory-rarity">${escapeHtml(rarityLabel(rarity))}</span>
      <h3>${textHtml('hudChrome.qelStore.collectionLine', { collection: collectionLabel(collection) })}</h3>${priceLine}</header>
      <div class="armory-cards">${rows.map((row) => this.armoryCardHtml(row)).join('')}</div></section>`;
  }

  private armoryCardHtml(row: ArmoryRow): string {
    const { skin, owned, applied, costSorvium, art } = row;
    const { name } = armorySkinText(skin);
    const badge = skin.badge ? `<span class="armory-badge">${escapeHtml(badgeLabel(skin.badge))}</span>` : '';
    const [mark, state] = applied
      ? [' applied', textHtml('hudChrome.qelStore.applied')]
      : owned
        ? ['', textHtml('hudChrome.qelStore.owned')]
        : costSorvium === null
          ? [' unavailable', textHtml('hudChrome.qelStore.unavailable')]
          : ['', priceHtml(costSorvium)];
    return `<button type="button" class="armory-card rarity-${skin.rarity}${owned ? ' owned' : ''}${applied ? ' applied' : ''}"
      data-armory-skin="${escapeHtml(skin.id)}" data-focus-key="skin:${escapeHtml(skin.id)}" aria-label="${textHtml('hudChrome.qelStore.inspectAria', { item: name })}">
      <span class="armory-card-art"><img src="${escapeHtml(art)}" alt="" loading="lazy" decoding="async" draggable="false">${badge}</span>
      ${this.armoryClassChipsHtml(row)}<span class="armory-card-type">${escapeHtml(weaponTypeName(skin.weaponType))}</span>
      <b class="armory-card-name">${escapeHtml(name)}</b><span class="armory-card-state${mark}">${state}</span></button>`;
  }

  private armoryClassChipsHtml({ eligibleClasses }: ArmoryRow): string {
    const chips = eligibleClasses.map((cls) =>
      portraitChipHtml(this.hud, {
        cls,
        name: contentText({ kind: 'class', id: cls, field: 'name' }),
        badge: false,
        deferSource: true,
      }),
    );
    return `<span class="armory-classes">${chips.join('')}</span>`;
  }

  private get appearance(): ArmoryAppearance {
    const { player, cfg } = this.hud.world();
    const { skin, skinCatalog, mainhandItemId, modularAppearance, equippedItems, helmHidden } = player;
    const cls = cfg.playerClass;
    const look = modularAppearance && {
      app: sanitizeAppearance(modularAppearance),
      worn: wornArmorOf(cls, equippedItems, helmHidden),
    };
    return { cls, skin, skinCatalog, mainhandItemId, look: look || null };
  }

  private ownSignature(): string {
    const { player, accountCosmetics } = this.hud.world();
    return JSON.stringify([player.mainhandItemId, player.skinCatalog, accountCosmetics]);
  }

  private rebuildArmorySections(): void {
    this.shownOwn = this.ownSignature();
    const { accountCosmetics } = this.hud.world();
    const context = { ...this.appearance, cosmetics: accountCosmetics };
    this.armorySections = armoryRows(this.storeBalance, this.storeItems, context);
  }

  private armoryRowById(skinId: string | null | undefined): ArmoryRow | null {
    return this.armorySections.flatMap(({ rows }) => rows).find(({ skin }) => skin.id === skinId) ?? null;
  }

  private ensureArmoryInspect(): ArmoryInspect {
    this.armoryInspect ??= new ArmoryInspect(this.hud, {
      appearance: () => this.appearance,
      requestBuy: (row) => this.requestArmoryPurchase(row),
      applySkin: (skinId) => {
        this.hud.world().changeWeaponSkin(skinId, null);
        soundEffects.cosmeticUnlock();
        this.afterArmoryChange(skinId);
      },
      detachSkin: (weaponType) => {
        this.hud.world().changeWeaponSkin(null, weaponType);
        this.afterArmoryChange(this.armoryInspect?.openSkinId);
      },
    });
    return this.armoryInspect;
  }

  private openArmoryInspect(row: ArmoryRow): void {
    this.ensureArmoryInspect().open(row);
  }

  private afterArmoryChange(skinId: string | null | undefined): void {
    this.rebuildArmorySections();
    this.repaintStore();
    this.refreshInspect(skinId);
  }

  private refreshInspect(skinId: string | null | undefined): void {
    this.armoryInspect?.refresh(this.armoryRowById(skinId));
  }

  private requestArmoryPurchase(row: ArmoryRow): void {
    const { owned, purchasable, costSorvium, affordable, skin } = row;
    if (owned || !purchasable || costSorvium === null) return;
    if (!affordable) {
      this.openNeedMoreDialog(row, costSorvium, this.storeBalance);
      return;
    }
    this.hud.confirmDialog(
      translate('hudChrome.qelStore.confirmTitle'),
      translate('hudChrome.qelStore.confirmBody', {
        item: armorySkinText(skin).name,
        cost: wholeSorvium(costSorvium),
      }),
      translate('hudChrome.qelStore.confirmPurchase'),
      translate('hudChrome.qelStore.cancel'),
      () => void this.purchaseArmorySkin(row),
    );
  }

  private async purchaseArmorySkin({ costSorvium: cost, skin }: ArmoryRow): Promise<void> {
    const { store } = this.hud;
    if (cost === null || !store?.sorviumHooks) return;
    this.storePriceChanged = false;
    const reply = await store.sorviumHooks.spend(skin.id, 'skin', cost).catch(() => null);
    if (typeof reply?.balance === 'number') store.sorviumBalance.set(reply.balance);
    const { granted, reason } = reply ?? {};
    if (!granted && reason === 'price_changed') {
      this.storePriceChanged = true;
      await this.renderStore();
      const row = this.armoryRowById(skin.id);
      if (row && row.costSorvium !== null && row.costSorvium !== cost) this.requestArmoryPurchase(row);
      return;
    }
    if (!granted && reason === 'insufficient_balance') {
      const needed = reply?.costSorvium;
      const isPrice = typeof needed === 'number' && Number.isFinite(needed) && needed > 0;
      const row = this.armoryRowById(skin.id);
      if (row) this.openNeedMoreDialog(row, isPrice ? needed : cost, reply?.balance ?? null);
      return;
    }
    await this.renderStore();
    const row = this.armoryRowById(skin.id);
    if (!granted && !row?.owned) {
      this.storeError = true;
      this.repaintStore();
      return;
    }
    if (granted) soundEffects.cosmeticUnlock();
    this.armoryInspect?.refresh(row);
  }

  private openNeedMoreDialog({ skin }: ArmoryRow, cost: number, balance: number | null): void {
    const shortfall = wholeSorvium(Math.max(0, cost - (balance ?? this.storeBalance ?? 0)));
    this.hud.confirmDialog(
      translate('hudChrome.qelStore.needMoreTitle'),
      translate('hudChrome.qelStore.needMoreBody', { item: armorySkinText(skin).name, shortfall }),
      translate('hudChrome.qelStore.buySorvium'),
      translate('hudChrome.qelStore.cancel'),
      () => this.openSorviumFromStore(),
    );
  }

  private openSorviumFromStore(): void {
    this.armoryInspect?.close();
    this.hud.store?.openSorvium();
  }

  // Before and after the graphics are built anew

  /** Gives the stage's drawing context back. */
  resetArmoryPreviewForGraphicsRebuild(): void {
    this.shownBeforeRebuild = this.armoryInspect?.openSkinId ?? null;
    this.armoryInspect?.destroy();
  }

  restoreArmoryPreviewAfterGraphicsRebuild(): void {
    const row = this.armoryRowById(this.shownBeforeRebuild);
    this.shownBeforeRebuild = null;
    if (row && this.isOpen) this.openArmoryInspect(row);
  }

  // The daily rewards

  private async render(reason?: 'open'): Promise<void> {
    const seq = ++this.renderSeq;
    if (reason === 'open') within(this.root, '[data-close]').focus({ preventScroll: true });
    const world = this.hud.world();
    const isCurrent = () => this.isOpen && seq === this.renderSeq;
    try {
      const status = await world.dailyRewards();
      const history = status.enabled === false ? NO_HISTORY : await world.dailyRewardHistory();
      if (!isCurrent()) return;
      this.lastHistory = history;
      this.hud.overlays.rewardLaunchers.takeStatus(status);
      this.paint(dailyRewardsView('status', status, history));
    } catch (error) {
      if (!isCurrent()) return;
      console.warn('The daily rewards could not be shown', error);
      this.paint(dailyRewardsView('error'));
    }
  }

  private paint(view: DailyRewardsView): void {
    const { body } = this;
    this.paintedStoreBody = null;
    if (!body) return;
    if (view.kind !== 'status') {
      const role = view.kind === 'error' ? 'alert' : 'status';
      repaint(body, `<p class="dr-note" role="${role}">${textHtml(`hudChrome.dailyRewards.${view.kind}`)}</p>`);
      return;
    }
    const { status, history } = view;
    repaint(
      body,
      `<div class="dr-columns"><div>${summaryHtml(view)}${walletHtml(view)}${spinHtml(view)}${tasksHtml(view)}</div>
      <div>${leaderboardHtml(status)}${historyHtml(history)}</div></div>`,
    );
  }

  private paintCountdowns(): void {
    for (const countdown of this.body?.querySelectorAll<HTMLElement>('[data-daily-rewards-countdown]') ?? [])
      countdown.textContent = endsInText(countdown.dataset.dailyRewardsCountdown ?? '');
  }

  private async spin(button: HTMLButtonElement): Promise<void> {
    button.disabled = true;
    // What was asked before the spin must not paint over what it gave.
    const seq = ++this.renderSeq;
    try {
      const status = await this.hud.world().spinDailyReward();
      this.hud.overlays.rewardLaunchers.takeStatus(status);
      if (!this.isOpen) return;
      this.closeSpinOverlay();
      this.spinOverlay = openSpinOverlay(this.hud.focus, status.awardedPoints ?? 0, () => {
        this.spinOverlay = null;
      });
      if (seq === this.renderSeq) this.paint(dailyRewardsView('status', status, this.lastHistory));
    } catch {
      if (this.isOpen && this.tab === 'rewards') await this.render();
    }
  }

  private closeSpinOverlay(): void {
    this.spinOverlay?.close();
  }
}
