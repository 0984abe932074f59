import '../../game/language/en/communityWindows';
import { escapeHtml, textHtml } from '../../game/language/format';
import type { HudServices } from '../hud/services';
import { append, makeElement, within } from '../kit/elements';
import type { FocusHandle } from '../kit/focus';
import { delegate } from '../kit/repaint';
import { uiIconHtml } from '../kit/uiIcons';
import { type ArmoryAppearance, type ArmoryRow, weaponTypeName } from './armoryRows';
import {
  type ArmoryScene,
  armoryScenes,
  armorySkinText,
  badgeLabel,
  collectionLabel,
  rarityLabel,
  sceneLabel,
} from './armorySkins';
import { priceHtml } from './priceHtml';
import './armoryInspect.css';

type ArmoryMode = 'character' | 'weapon';

/** One stage for all weapons. It draws only while it is active. */
export interface ArmoryStage {
  setActive(active: boolean): void;
  setAppearance(appearance: ArmoryAppearance): void;
  setScene(scene: ArmoryScene): void;
  setMode(mode: ArmoryMode): void;
  setSkin(skinId: string): void;
  dispose(): void;
}

export interface ArmoryInspectDeps {
  appearance(): ArmoryAppearance;
  requestBuy(row: ArmoryRow): void;
  applySkin(skinId: string): void;
  detachSkin(weaponType: string): void;
}

const PARKED_HEIGHT = '380px';
const OFF_SCREEN = -10_000; // pixels

/** About as large as it will be shown, so that coming out of the wings makes no new picture buffers. */
function armoryStageSize(width: number, height: number, isTouch: boolean): { width: number; height: number } {
  return isTouch
    ? { width: Math.round(width * 0.5), height: Math.round(height * 0.86) }
    : { width: Math.min(560, Math.round(width * 0.5)), height: Math.min(540, Math.round(height * 0.8)) };
}

/** A weapon skin on its stage, with what is told of it and what can be done with it. */
export class ArmoryInspect {
  private overlay: HTMLElement | null = null;
  private row: ArmoryRow | null = null;
  private stage: HTMLElement | null = null;
  /** Off the screen, where the stage waits. */
  private parking: HTMLElement | null = null;
  private preview: ArmoryStage | null = null;
  private mode: ArmoryMode = 'character';
  private sceneKey: ArmoryScene = 'day';
  private openerFocus: HTMLElement | null = null;
  private trap: FocusHandle | null = null;

  constructor(
    private readonly hud: Pick<HudServices, 'picture' | 'focus'>,
    private readonly deps: ArmoryInspectDeps,
  ) {}

  get isOpen(): boolean {
    return this.overlay !== null;
  }

  get openSkinId(): string | null {
    return this.row?.skin.id ?? null;
  }

  open(row: ArmoryRow): void {
    if (this.isOpen) this.hideOverlay(false);
    else this.openerFocus = this.hud.focus.activeFocusable();
    this.row = row;
    const overlay = this.buildOverlay(row);
    this.overlay = overlay;
    document.body.append(overlay);
    this.trap = this.hud.focus.open({ root: () => this.overlay, returnFocusTo: null });
    const stage = this.ensureStage();
    if (stage) {
      this.paintStageControls();
      stage.style.removeProperty('height');
      stage.removeAttribute('aria-hidden');
      within(overlay, '.armory-inspect-slot').replaceWith(stage);
      this.directPreview();
    }
    this.paintActions();
    this.syncToggles();
    within(overlay, '.armory-inspect-close').focus({ preventScroll: true });
  }

  refresh(row: ArmoryRow | null | undefined): void {
    if (!this.isOpen || !row || row.skin.id !== this.openSkinId) return;
    this.row = row;
    this.paintActions();
  }

  close(): void {
    this.hideOverlay(true);
  }

  destroy(): void {
    this.hideOverlay(false);
    this.preview?.dispose();
    this.parking?.remove();
    this.stage?.remove();
    this.preview = this.parking = this.stage = null;
    this.openerFocus = null;
  }

  private buildOverlay({ skin }: ArmoryRow): HTMLElement {
    const { name, look, lore } = armorySkinText(skin);
    const badge = skin.badge ? `<span class="armory-badge">${escapeHtml(badgeLabel(skin.badge))}</span>` : '';
    const collection = textHtml('hudChrome.qelStore.collectionLine', { collection: collectionLabel(skin.collection) });
    const overlay = makeElement('div', { class: 'armory-inspect-overlay' });
    overlay.innerHTML = `<div class="armory-inspect panel ridge front rarity-${skin.rarity}" role="dialog" aria-modal="true" tabindex="-1"
      aria-label="${textHtml('hudChrome.qelStore.inspectAria', { item: name })}">
      <button type="button" class="x-btn armory-inspect-close" aria-label="${textHtml('hudChrome.qelStore.close')}">${uiIconHtml('close')}</button>
      <div class="armory-inspect-slot"></div>
      <div class="armory-inspect-details">
        <p class="armory-inspect-line"><span>${collection}</span><span class="armory-rarity">${escapeHtml(rarityLabel(skin.rarity))}</span>${badge}</p>
        <h2>${escapeHtml(name)}</h2>
        <p class="muted">${escapeHtml(weaponTypeName(skin.weaponType))} · ${textHtml('hudChrome.qelStore.seasonOne')}</p>
        <p>${escapeHtml(look)}</p>
        <h3 class="section">${textHtml('hudChrome.qelStore.lore')}</h3><p class="armory-lore">${escapeHtml(lore)}</p>
        <div class="armory-inspect-actions" aria-live="polite"></div>
      </div></div>`;
    within(overlay, '.armory-inspect-close').addEventListener('click', () => this.close());
    overlay.addEventListener('pointerdown', ({ target }) => {
      if (target === overlay && !isQuestionOpen()) this.close();
    });
    overlay.addEventListener('keydown', (event) => {
      // Nothing that is typed here steers the character.
      event.stopPropagation();
      if (event.key !== 'Escape' || isQuestionOpen()) return;
      event.preventDefault();
      this.close();
    });
    const act = (selector: string, run: (row: ArmoryRow) => void) =>
      delegate(overlay, 'click', selector, () => this.row && run(this.row));
    act('[data-armory-buy]', (row) => this.deps.requestBuy(row));
    act('[data-armory-apply]', (row) => this.deps.applySkin(row.skin.id));
    act('[data-armory-detach]', (row) => this.deps.detachSkin(row.skin.weaponType));
    return overlay;
  }

  private ensureStage(): HTMLElement | null {
    if (this.stage) return this.stage;
    const { width, height } = armoryStageSize(
      innerWidth,
      innerHeight,
      document.body.classList.contains('mobile-touch'),
    );
    const parking = makeElement('div', {
      class: 'armory-preview-parking',
      'aria-hidden': 'true',
      style: `left: ${OFF_SCREEN}px; width: ${width}px; height: ${height}px`,
    });
    const stage = append(parking, 'div', 'armory-inspect-stage');
    stage.setAttribute('aria-hidden', 'true');
    const canvas = makeElement('canvas', { 'data-armory-canvas': '' });
    stage.append(canvas, makeElement('div', { class: 'armory-stage-controls', 'data-armory-controls': '' }));
    document.body.append(parking);
    delegate(stage, 'click', '[data-armory-mode]', ({ dataset }) => {
      this.mode = dataset.armoryMode === 'weapon' ? 'weapon' : 'character';
      this.preview?.setMode(this.mode);
      this.syncToggles();
    });
    delegate(stage, 'click', '[data-armory-scene]', ({ dataset }) => {
      this.sceneKey = armoryScenes.find((scene) => scene === dataset.armoryScene) ?? 'day';
      this.preview?.setScene(this.sceneKey);
      this.syncToggles();
    });
    this.parking = parking;
    this.stage = stage;
    this.hud.picture.createArmoryPreview(stage, canvas, this.deps.appearance()).then(
      (preview) => {
        if (this.stage !== stage) {
          preview.dispose();
          return;
        }
        this.preview = preview;
        this.directPreview();
      },
      (error: unknown) => console.warn('The armory has no stage', error),
    );
    return stage;
  }

  /** Has the preview show what is looked at now, or rest. */
  private directPreview(): void {
    const { preview, row } = this;
    if (row) {
      preview?.setAppearance(this.deps.appearance());
      preview?.setScene(this.sceneKey);
      preview?.setMode(this.mode);
      preview?.setSkin(row.skin.id);
    }
    preview?.setActive(row !== null);
  }

  private hideOverlay(restoreFocus: boolean): void {
    this.preview?.setActive(false);
    const { overlay, stage, parking, openSkinId } = this;
    if (stage && parking) {
      stage.setAttribute('aria-hidden', 'true');
      stage.style.height = PARKED_HEIGHT;
      parking.append(stage);
    }
    this.trap?.release(false);
    overlay?.remove();
    this.overlay = this.row = this.trap = null;
    if (!restoreFocus) return;
    // Whatever was done to the skin has painted its card anew.
    const card = () => document.querySelector<HTMLElement>(`[data-armory-skin="${CSS.escape(openSkinId ?? '')}"]`);
    const opener = this.openerFocus?.isConnected ? this.openerFocus : card();
    if (overlay) opener?.focus({ preventScroll: true });
    this.openerFocus = null;
  }

  private paintStageControls(): void {
    if (!this.stage) return;
    const mode = (key: ArmoryMode, label: string) =>
      `<button type="button" data-armory-mode="${key}">${label}</button>`;
    within(this.stage, '[data-armory-controls]').innerHTML =
      `<div role="group" aria-label="${textHtml('hudChrome.qelStore.viewModeLabel')}">
      ${mode('character', textHtml('hudChrome.qelStore.tryOn'))}${mode('weapon', textHtml('hudChrome.qelStore.weaponOnly'))}</div>
      <div role="group" aria-label="${textHtml('hudChrome.qelStore.sceneLabel')}">${armoryScenes
        .map((scene) => `<button type="button" data-armory-scene="${scene}">${escapeHtml(sceneLabel(scene))}</button>`)
        .join('')}</div>`;
  }

  private syncToggles(): void {
    if (!this.stage) return;
    this.stage.dataset.scene = this.sceneKey;
    for (const button of this.stage.querySelectorAll<HTMLElement>('[data-armory-mode], [data-armory-scene]')) {
      const { armoryMode, armoryScene } = button.dataset;
      const isOn = armoryMode ? armoryMode === this.mode : armoryScene === this.sceneKey;
      button.classList.toggle('active', isOn);
      button.ariaPressed = String(isOn);
    }
  }

  private paintActions(): void {
    const { overlay, row } = this;
    if (!overlay || !row) return;
    const area = within(overlay, '.armory-inspect-actions');
    const hadFocus = area.contains(document.activeElement);
    area.innerHTML = actionsHtml(row);
    if (hadFocus)
      (area.querySelector<HTMLElement>('button:not(:disabled)') ?? within(overlay, '.armory-inspect')).focus();
  }
}

const isQuestionOpen = () => document.getElementById('confirm-dialog') !== null;

function actionsHtml({ owned, applied, canApplyNow, purchasable, costSorvium, skin }: ArmoryRow): string {
  const button = (mark: string, key: 'detach' | 'apply' | 'buySkin' | 'unavailable', isMain = true) =>
    `<button type="button" class="btn${isMain ? ' btn-primary' : ''}" ${mark}>${textHtml(`hudChrome.qelStore.${key}`)}</button>`;
  if (owned && applied)
    return `<span class="armory-pill applied">${textHtml('hudChrome.qelStore.applied')}</span>${button('data-armory-detach', 'detach', false)}`;
  if (owned) {
    const pill = `<span class="armory-pill">${textHtml('hudChrome.qelStore.owned')}</span>`;
    if (canApplyNow) return pill + button('data-armory-apply', 'apply');
    const type = weaponTypeName(skin.weaponType);
    return `${pill}<span class="muted">${textHtml('hudChrome.qelStore.equipHint', { type })}</span>`;
  }
  const price = costSorvium === null ? '' : priceHtml(costSorvium);
  return price + (purchasable ? button('data-armory-buy', 'buySkin') : button('disabled', 'unavailable', false));
}
