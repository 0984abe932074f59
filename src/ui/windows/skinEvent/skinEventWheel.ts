import { soundEffects } from '../../../game/audio/soundEffects';
import { eventSkins, type SkinCatalog, type SkinRank, skinRanks } from '../../../game/content/items/skins';
import type { ModularLook } from '../../../game/content/models/appearance';
import { outfitList } from '../../../game/content/models/bodyParts';
import { wornArmorOf } from '../../../game/content/models/worn';
import { escapeHtml, textHtml } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import type { WorldEvent } from '../../../game/sim/world/worldEvent';
import type { HudServices, HudWindow } from '../../hud/services';
import { within } from '../../kit/elements';
import type { FocusHandle } from '../../kit/focus';
import { delegate } from '../../kit/repaint';
import { tabKeyTarget } from '../../kit/tabs';
import { uiIconHtml } from '../../kit/uiIcons';
import { chromaName, preloadMechAssets } from './mechSuit';
import { landingAngle, type SkinTier, skinTiers } from './skinChoices';
import './skinEvent.css';

const SPIN_MS = 6600;
const STILL_MS = 140;
/** Where each rank's word begins on the ring, in percent. */
const LABEL_AT: Record<SkinRank, number> = { uncommon: 4, rare: 48, epic: 69 };
const SPARKS = 8;
/** More windows and dialogs than this don't stand open at once. */
const MOST_IN_THE_WAY = 20;
const RAYS = 24;

const rankName = (rank: SkinRank) => translate(`itemUi.quality.${rank}`);

/** A cache has been opened: a wheel comes to rest on the rank that was rolled, and then one may choose. */
export class SkinEventWheel implements HudWindow {
  private trap: FocusHandle | null = null;
  private rank: SkinRank = 'uncommon';
  private catalog: SkinCatalog = 'class';
  private selected = -1;
  private revealTimer = 0;

  constructor(
    private readonly hud: HudServices,
    readonly root: HTMLElement,
  ) {
    root.className = 'modal-backdrop';
    root.hidden = true;
    root.addEventListener('mousedown', ({ target }) => target === root && this.close());
    delegate(root, 'click', '.skin-swatch', ({ dataset }) => {
      soundEffects.click();
      this.select(Number(dataset.skin));
    });
    delegate(root, 'keydown', '.skin-swatch', (swatch, event) => this.onSwatchKey(swatch, event));
    delegate(root, 'click', '.skin-lock-in', () => void this.lockIn());
  }

  get isOpen(): boolean {
    return this.trap !== null;
  }

  onEvent(event: WorldEvent): void {
    if (event.type === 'skinEvent') this.open(event.rank, { mech: event.catalog === 'mech' });
  }

  open(rank: SkinRank, { mech = false } = {}): void {
    const { hud, root } = this;
    this.rank = rank;
    this.catalog = mech ? 'mech' : 'class';
    this.selected = skinTiers(this.catalog, rank).find((tier) => tier.rank === rank)?.skins[0] ?? -1;
    for (let closed = 0; closed < MOST_IN_THE_WAY && hud.closeAll(); closed++);
    hud.closeTransient();
    root.innerHTML = this.wheelHtml();
    root.hidden = false;
    this.trap ??= hud.focus.open({ root: () => root });
    document.addEventListener('keydown', this.onKeyDown, true);
    clearTimeout(this.revealTimer);
    // The suit is fetched while the wheel turns.
    const mechAssets = mech ? preloadMechAssets(hud) : null;
    const timer = window.setTimeout(
      () => {
        if (mechAssets) void mechAssets.then(() => timer === this.revealTimer && this.renderChoices());
        else this.renderChoices();
      },
      hud.reducedMotion() ? STILL_MS : SPIN_MS,
    );
    this.revealTimer = timer;
    soundEffects.bagOpen();
  }

  close(): void {
    if (!this.trap) return;
    clearTimeout(this.revealTimer);
    this.revealTimer = 0;
    document.removeEventListener('keydown', this.onKeyDown, true);
    this.trap.release(true);
    this.trap = null;
    this.root.hidden = true;
    this.root.replaceChildren();
    soundEffects.bagClose();
  }

  relocalize(): void {
    if (this.isOpen && this.revealTimer === 0) this.renderChoices();
  }

  private readonly onKeyDown = (event: KeyboardEvent): void => {
    if (event.key !== 'Escape') return;
    event.stopPropagation();
    this.close();
  };

  /** The choices are one stop of Tab, and the arrows pick among them. */
  private onSwatchKey(swatch: HTMLElement, event: KeyboardEvent): void {
    const swatches = [...this.root.querySelectorAll<HTMLElement>('.skin-swatch')];
    const target = tabKeyTarget(event.key, swatches.indexOf(swatch), swatches.length, 'both');
    if (target === null) return;
    event.preventDefault();
    event.stopPropagation();
    this.select(Number(swatches[target].dataset.skin));
    swatches[target].focus();
  }

  private wheelHtml(): string {
    const label = (rank: SkinRank, className: string) =>
      `<text class="${className}"><textPath href="#skin-ring" startOffset="${LABEL_AT[rank]}%">${escapeHtml(rankName(rank))}</textPath></text>`;
    const many = (count: number, className: string) =>
      Array.from(
        { length: count },
        (_, index) => `<i class="${className}" style="--turn: ${(index / count) * 360}deg"></i>`,
      );
    return `<div class="skin-wheel-stage" role="dialog" aria-modal="true" aria-label="${textHtml('skinEvent.title')}">
      <span class="skin-pointer"></span>
      <div class="skin-wheel" style="--land-angle: ${landingAngle(this.rank, Math.random())}deg">
        <svg viewBox="0 0 200 200" aria-hidden="true">
          <path id="skin-ring" fill="none" d="M100 25 a75 75 0 1 1 -0.01 0"/>
          ${skinRanks.map((rank) => label(rank, 'skin-label-back') + label(rank, 'skin-label')).join('')}
        </svg>
      </div>
      <div class="skin-result" style="--rank: var(--q-${this.rank})" aria-live="polite">${escapeHtml(rankName(this.rank))}
        ${many(SPARKS, 'skin-spark').join('')}${many(RAYS, 'skin-ray').join('')}</div>
    </div>`;
  }

  private renderChoices(): void {
    this.revealTimer = 0;
    const { hud, root, rank } = this;
    const tiers = skinTiers(this.catalog, rank);
    root.innerHTML = `<div class="skin-panel panel ridge front" role="dialog" aria-modal="true" aria-label="${textHtml('skinEvent.title')}">
      <div class="skin-tiers">
        <h2 class="skin-rolled" style="color: var(--q-${rank})">${textHtml('skinEvent.rolled', { rank: rankName(rank) })}</h2>
        <div role="radiogroup" aria-label="${textHtml('skinEvent.title')}">${tiers.map((tier) => this.tierHtml(tier)).join('')}</div>
        <button type="button" class="btn btn-primary skin-lock-in">${textHtml('skinEvent.lockIn')}</button>
      </div>
      <div class="skin-look">
        <div class="skin-model"></div>
        <b class="skin-name" aria-live="polite"></b>
        <span class="muted">${textHtml('skinEvent.previewHint')}</span>
      </div>
    </div>`;
    for (const swatch of root.querySelectorAll<HTMLElement>('.skin-swatch')) {
      const skin = Number(swatch.dataset.skin);
      const { isLocked, rank: needed } = tiers.find(({ skins }) => skins.includes(skin)) ?? tiers[0];
      const hint = isLocked ? `<br>${textHtml('skinEvent.lockedHint', { rank: rankName(needed) })}` : '';
      hud.attachTooltip(swatch, () => escapeHtml(this.choiceName(skin)) + hint);
    }
    this.select(this.selected);
    root.querySelector<HTMLElement>('.skin-swatch.sel')?.focus();
    // It would lie over the choices beside it, and the name stands under the model.
    hud.hideTooltip();
  }

  private tierHtml({ rank, isLocked, skins }: SkinTier): string {
    const hint = isLocked
      ? `<small>${uiIconHtml('lock')}${textHtml('skinEvent.lockedHint', { rank: rankName(rank) })}</small>`
      : '';
    const swatch = (skin: number, index: number) => {
      const label =
        this.catalog === 'mech'
          ? escapeHtml(chromaName(skin))
          : textHtml('skinEvent.optionAria', { rank: rankName(rank), index: index + 1 });
      return `<button type="button" role="radio" class="skin-swatch${isLocked ? ' locked' : ''}" data-skin="${skin}" data-choice="${this.catalog}:${skin}"
        data-lockable="${!isLocked}" aria-label="${label}">${this.choiceThumb(skin, index + 1)}</button>`;
    };
    return `<section class="skin-tier" style="--rank: var(--q-${rank})"><h3>${escapeHtml(rankName(rank))}${hint}</h3>
      <div class="skin-swatches">${skins.map(swatch).join('')}</div></section>`;
  }

  /** Its number, until the portrait has been taken. */
  private choiceThumb(skin: number, index: number): string {
    const { cfg } = this.hud.world();
    const subject = { cls: cfg.playerClass, skin, catalog: this.catalog, look: this.lookIn(skin) };
    const url = this.hud.portraitUrl(subject, () => this.refreshChoiceThumb(skin));
    return url ? `<img src="${escapeHtml(url)}" alt="" draggable="false">` : `<span>${index}</span>`;
  }

  private refreshChoiceThumb(skin: number): void {
    const swatch = this.root.querySelector<HTMLElement>(`.skin-swatch[data-skin="${skin}"]`);
    if (swatch && !swatch.querySelector('img')) swatch.innerHTML = this.choiceThumb(skin, Number(swatch.textContent));
  }

  /** The player himself in the colours of a class skin; null for the suit, and for who goes by his class alone. */
  private lookIn(skin: number): ModularLook | null {
    const { player, cfg } = this.hud.world();
    const { modularAppearance, equippedItems, helmHidden } = player;
    if (this.catalog === 'mech' || !modularAppearance) return null;
    const app = { ...modularAppearance, outfit: outfitList[skin] };
    return { app, worn: wornArmorOf(cfg.playerClass, equippedItems, helmHidden) };
  }

  private choiceName(skin: number): string {
    if (this.catalog === 'mech') return chromaName(skin);
    const choice = eventSkins.class.find(({ index }) => index === skin);
    return choice ? rankName(choice.rank) : '';
  }

  private select(skin: number): void {
    this.selected = skin;
    const { root, hud } = this;
    for (const swatch of root.querySelectorAll<HTMLElement>('.skin-swatch')) {
      const isSelected = Number(swatch.dataset.skin) === skin;
      swatch.classList.toggle('sel', isSelected);
      swatch.ariaChecked = String(isSelected);
      swatch.tabIndex = isSelected ? 0 : -1;
    }
    within(root, '.skin-name').textContent = this.choiceName(skin);
    within<HTMLButtonElement>(root, '.skin-lock-in').disabled = !root.querySelector('.sel[data-lockable="true"]');
    const { player, cfg } = hud.world();
    const { equippedItems, helmHidden, mainhandItemId, offhandItemId, weaponSkinId } = player;
    const modularAppearance = this.lookIn(skin)?.app ?? player.modularAppearance;
    const worn = { modularAppearance, equippedItems, helmHidden, mainhandItemId, offhandItemId, weaponSkinId };
    const figure = { ...worn, weaponSkinLoadout: player.weaponSkinLoadout, skin, skinCatalog: this.catalog };
    hud.windows.char.preview.mount(within(root, '.skin-model'), cfg.playerClass, figure, 'sheet');
  }

  /** The realm has the last word on whether the skin has changed hands. */
  private async lockIn(): Promise<void> {
    const claim = this.hud.world().claimEventSkin(this.selected);
    this.close();
    if (!(await claim)) return;
    this.hud.showBanner(translate('skinEvent.unlocked'));
    soundEffects.cosmeticUnlock();
  }
}
