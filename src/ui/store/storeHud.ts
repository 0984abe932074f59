import '../../game/language/en/communityWindows';
import { translate } from '../../game/language/translate';
import type { Rail, SpendAnswer } from '../../game/session/api/storeRecords';
import type { CosmeticStoreSnapshot } from '../../game/session/sorvium/sorviumClient';
import type { StoreSnapshot } from '../../game/session/sorvium/storeSnapshot';
import { hudWallet } from '../../game/session/wallets/hudWallet';
import type { HudOverlay, HudServices } from '../hud/services';
import { byId } from '../kit/elements';
import { delegate } from '../kit/repaint';
import { BalanceCache } from './balanceCache';
import { qelBalanceHtml, sorviumLauncherHtml } from './currencyChips';
import { type PromoCard, type PromoLabels, storePromoCard } from './storePromoCard';

/** What a realm that sells something does for the store's windows. */
export interface SorviumHooks {
  balance(): Promise<number | null>;
  snapshot(): Promise<StoreSnapshot>;
  /** Rejects with the text to show. */
  buy(rail: Rail, sku: string): Promise<void>;
  storeSnapshot(): Promise<CosmeticStoreSnapshot>;
  spend(itemId: string, kind: string, costSorvium: number): Promise<SpendAnswer>;
}

const promoLabels = (): PromoLabels => ({
  open: translate('hudChrome.qelStore.title'),
  close: translate('hudChrome.qelStore.close'),
  season: translate('hudChrome.qelStore.seasonOne'),
  title: translate('hudChrome.qelStore.armoryTitle'),
  cta: translate('hudChrome.qelStore.title'),
});

/** Wallet, Sorvium and store, as the rest of the HUD sees them. Offline play never fetches it. */
export class StoreHud implements HudOverlay {
  /** Null where nothing is sold. */
  sorviumHooks: SorviumHooks | null = null;
  /** The one balance that chip, window and store show. */
  readonly sorviumBalance = new BalanceCache({
    enabled: () => this.sorviumHooks !== null,
    read: async () => this.sorviumHooks?.balance() ?? null,
    now: Date.now,
    onChanged: () => this.showBalance(),
  });
  private promoCard: PromoCard | null = null;

  constructor(private readonly hud: HudServices) {
    const { root } = hud.windows.bags;
    delegate(root, 'click', '[data-sorvium-launcher]', () => this.openSorvium());
    delegate(root, 'click', '[data-wallet-action]', () => hudWallet.act());
    hudWallet.onChange(() => this.repaintBags());
  }

  openShop(hooks: SorviumHooks): void {
    this.sorviumHooks = hooks;
    this.attachStorePromoCard();
    this.repaintBags();
  }

  /** Once an entry into the world, so that a dismissed card stays away until the next. */
  attachStorePromoCard(): void {
    if (this.promoCard || !this.sorviumHooks || !this.hud.profile.wearsSkins) return;
    this.promoCard = storePromoCard(byId('chatlog-wrap'), {
      labels: promoLabels(),
      returnFocusTo: () => document.querySelector<HTMLElement>('#daily-rewards-button'),
      onOpenStore: () => this.openQelStore(),
      onDismiss: () => {
        this.promoCard = null;
      },
    });
  }

  /** For the bags' money row, before the coins. */
  chipsHtml(): string {
    if (!this.sorviumHooks) return qelBalanceHtml(hudWallet);
    this.sorviumBalance.refresh();
    return qelBalanceHtml(hudWallet) + sorviumLauncherHtml(this.sorviumBalance.balance);
  }

  /** The bags are being opened, which show what the wallet holds. */
  refreshQelBalance(): void {
    hudWallet.refresh();
  }

  openQelStore(): void {
    this.hud.withWindow('dailyRewards', (window) => window.openTab('store'));
  }

  openSorvium(): void {
    this.hud.withWindow('sorvium', (window) => window.open());
  }

  /** Asks at once. An answer that got lost changes nothing. */
  async refreshSorvium(): Promise<void> {
    const hear = this.sorviumBalance.ask();
    const balance = await this.sorviumHooks?.balance().catch(() => null);
    if (typeof balance === 'number') hear(balance);
  }

  relocalize(): void {
    this.promoCard?.relocalize(promoLabels());
    this.repaintBags();
  }

  private showBalance(): void {
    this.repaintBags();
    const { balance } = this.sorviumBalance;
    this.hud.loadedWindow('sorvium')?.takeBalance(balance);
    this.hud.loadedWindow('dailyRewards')?.takeBalance(balance);
  }

  private repaintBags(): void {
    const { bags } = this.hud.windows;
    if (bags.isOpen) bags.render();
  }
}
