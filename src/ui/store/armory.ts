import '../../game/language/en/communityWindows';
import { soundEffects } from '../../game/audio/soundEffects';
import { sanitizeAppearance } from '../../game/content/models/appearance';
import { wornArmorOf } from '../../game/content/models/worn';
import { contentText } from '../../game/language/contentText';
import { escapeHtml, textHtml } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import type { StoreItem } from '../../game/session/api/storeRecords';
import { setCrestImage } from '../../icons/crests';
import { DEFAULT_ICON_SIZE } from '../../icons/recipe';
import { fillPendingPortraits, portraitChipHtml } from '../frames/portraitChip';
import type { HudServices } from '../hud/services';
import { repaint } from '../kit/repaint';
import { ArmoryInspect } from './armoryInspect';
import { type ArmoryAppearance, type ArmoryRow, type ArmorySection, armoryRows, weaponTypeName } from './armoryRows';
import { armorySkinText, badgeLabel, collectionLabel, rarityLabel } from './armorySkins';
import { priceHtml, wholeSorvium } from './priceHtml';

/** The store's tab: the skins by collection, what is done with them, and how they are paid for. */
export class Armory {
  private storeSeq = 0;
  private storeError = false;
  private storeReady = false;
  private storeBalance: number | null = null;
  private storeItems: readonly StoreItem[] = [];
  private armorySections: ArmorySection[] = [];
  /** What of the player the sections were made from. */
  private shownOwn = '';
  private storePriceChanged = false;
  private paintedStoreBody: string | null = null;
  private armoryInspect: ArmoryInspect | null = null;
  private shownBeforeRebuild: string | null = null;

  constructor(
    private readonly hud: HudServices,
    /** Null while something else is shown, or nothing. */
    private readonly body: () => HTMLElement | null,
    private readonly syncStoreLoading: (loading: boolean) => void,
  ) {}

  /** Another weapon in the hand, or a skin put on elsewhere. */
  refreshIfChanged(): void {
    if (!this.body() || !this.storeReady || this.ownSignature() === this.shownOwn) return;
    this.afterArmoryChange(this.armoryInspect?.openSkinId);
  }

  takeBalance(balance: number | null): void {
    if (balance === null || balance === this.storeBalance || !this.storeReady) return;
    this.storeBalance = balance;
    this.afterArmoryChange(this.armoryInspect?.openSkinId);
  }

  /** What is on its way no longer counts. */
  retire(): void {
    this.storeSeq++;
    this.syncStoreLoading(false);
  }

  /** Somebody else has painted the body. */
  forgetPainting(): void {
    this.paintedStoreBody = null;
  }

  closeInspect(): void {
    this.armoryInspect?.close();
  }

  async renderStore(): Promise<void> {
    const seq = ++this.storeSeq;
    this.storeError = false;
    this.syncStoreLoading(true);
    const hear = this.hud.store?.sorviumBalance.ask();
    const snapshot = await this.hud.store?.sorviumHooks?.storeSnapshot().catch(() => null);
    if (seq !== this.storeSeq) return;
    this.syncStoreLoading(false);
    if (!this.body()) return;
    if (snapshot?.available && snapshot.balance !== null) {
      this.storeBalance = hear?.(snapshot.balance) ?? snapshot.balance;
      this.storeItems = snapshot.items;
      this.storeReady = true;
      this.rebuildArmorySections();
      // Another look at the store may have overtaken the one that follows a purchase.
      this.refreshInspect(this.armoryInspect?.openSkinId);
    } else this.storeError = !this.storeReady;
    this.repaintStore();
  }

  private repaintStore(): void {
    const body = this.body();
    if (body) this.paintStore(body);
  }

  private paintStore(body: HTMLElement): void {
    if (this.storeError || this.storeBalance === null) {
      this.replaceStoreBody(body, `<p class="dr-note" role="alert">${textHtml('hudChrome.qelStore.error')}</p>`);
      return;
    }
    const notice = this.storePriceChanged
      ? `<p class="armory-notice" role="status">${textHtml('hudChrome.qelStore.priceChanged')}</p>`
      : '';
    const elsewhere = this.hud.profile.wearsSkins
      ? ''
      : `<p class="armory-notice">${textHtml('hudChrome.qelStore.otherGame')}</p>`;
    const html = `<header class="armory-head"><div><span class="armory-eyebrow">${textHtml('hudChrome.qelStore.armoryEyebrow')}</span>
      <h2>${textHtml('hudChrome.qelStore.armoryTitle')}</h2><p>${textHtml('hudChrome.qelStore.armoryBody')}</p></div>
      <div class="armory-balance"><span class="muted">${textHtml('hudChrome.qelStore.balance')}</span><b data-store-balance>${priceHtml(this.storeBalance)}</b>
      <button type="button" class="btn btn-primary" data-buy-sorvium data-focus-key="buy">${textHtml('hudChrome.qelStore.buySorvium')}</button></div></header>
      ${notice}${elsewhere}${this.armorySections.map((section) => this.armorySectionHtml(section)).join('')}
      <p class="armory-test">${textHtml('hudChrome.sorvium.testMoney')}</p>`;
    if (!this.replaceStoreBody(body, html)) return;
    // A crest in each chip, until the faces have been taken.
    for (const image of body.querySelectorAll<HTMLImageElement>('.portrait-img:not([src])'))
      setCrestImage(image, `class_${image.closest<HTMLElement>('.portrait-chip')?.dataset.class}`, DEFAULT_ICON_SIZE);
    fillPendingPortraits(this.hud, body);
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

  armoryRowById(skinId: string | null | undefined): ArmoryRow | null {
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

  openArmoryInspect(row: ArmoryRow): void {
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

  openSorviumFromStore(): void {
    this.armoryInspect?.close();
    this.hud.store?.openSorvium();
  }

  /** Gives the stage's drawing context back. */
  resetPreview(): void {
    this.shownBeforeRebuild = this.armoryInspect?.openSkinId ?? null;
    this.armoryInspect?.destroy();
  }

  restorePreview(): void {
    const row = this.armoryRowById(this.shownBeforeRebuild);
    this.shownBeforeRebuild = null;
    if (row && this.body()) this.openArmoryInspect(row);
  }
}
