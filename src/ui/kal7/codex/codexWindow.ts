import { soundEffects } from '../../../game/audio/soundEffects';
import { kal7EquipmentById } from '../../../game/content/kal7/gear/equipment';
import { kal7StatKeyStatusIds } from '../../../game/content/kal7/statuses';
import { escapeHtml, textHtml } from '../../../game/language/format';
import { hasTranslation, translate } from '../../../game/language/translate';
import type { HudServices } from '../../hud/services';
import { delegate, focusByKey, keyboardFocusIn, repaint } from '../../kit/repaint';
import { uiIconHtml } from '../../kit/uiIcons';
import { FollowingWindow } from '../../windows/followingWindow';
import { titleBarHtml } from '../../windows/goodsWindow';
import { kal7GoodsIconUrl, kal7PieceIconUrl } from '../goodsIcons';
import { kal7MountPortraitUrl, kal7SpiritPortraitUrl } from '../sanctuaries/collectibleVisuals';
import { kal7StatLabel, whole } from '../sanctuaries/sanctuary';
import { kal7StatusValueText } from '../statusText';
import {
  type Kal7CodexCollectionView,
  type Kal7CodexRequirementView,
  type Kal7CodexView,
  kal7CodexRequirementLabel,
  kal7CodexView,
} from './codexView';
import './codex.css';

const FILTERS = ['all', 'manual', 'automatic', 'completed'] as const;
type Filter = (typeof FILTERS)[number];

const filterKeys = {
  all: 'hudChrome.kal7.codex.filterAll',
  manual: 'hudChrome.kal7.codex.filterManual',
  automatic: 'hudChrome.kal7.codex.filterAutomatic',
  completed: 'hudChrome.kal7.codex.filterCompleted',
} as const;

const matches = (filter: Filter, { registration, completed }: Kal7CodexCollectionView): boolean =>
  filter === 'all' || (filter === 'completed' ? completed : registration === filter);

const written = (key: string): string => escapeHtml(hasTranslation(key) ? translate(key) : key);

function pictureUrl(requirement: Kal7CodexRequirementView): string | null {
  switch (requirement.kind) {
    case 'material':
      return kal7GoodsIconUrl(requirement.materialKey);
    case 'equipment': {
      const item = kal7EquipmentById(requirement.itemId);
      return item ? kal7PieceIconUrl(item) : null;
    }
    case 'mount':
      return kal7MountPortraitUrl(requirement.id);
    default:
      return kal7SpiritPortraitUrl(requirement.id);
  }
}

function pictureHtml(requirement: Kal7CodexRequirementView): string {
  const url = pictureUrl(requirement);
  return `<span class="codex-picture">${url ? `<img src="${escapeHtml(url)}" alt="" draggable="false">` : ''}</span>`;
}

/** A ledger of collections. What is once filled in it strengthens for good. */
export class Kal7CodexWindow extends FollowingWindow {
  protected override readonly display = 'flex';
  protected readonly titleId = 'kal7-codex-title';
  private filter: Filter = 'all';

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    delegate(root, 'click', '[data-filter]', ({ dataset }) => {
      this.filter = FILTERS.find((known) => known === dataset.filter) ?? 'all';
      soundEffects.click();
      this.relocalize();
    });
    delegate(root, 'click', '[data-register]', ({ dataset }) => {
      soundEffects.click();
      this.register(dataset.register ?? '', dataset.requirement);
    });
  }

  override open(): void {
    super.open();
    soundEffects.click();
  }

  refreshIfChanged(): void {
    if (!this.isOpen) return;
    const view = this.view();
    const sig = JSON.stringify([this.filter, view]);
    if (sig === this.lastSig) return;
    this.lastSig = sig;
    const { root } = this;
    const hadFocus = keyboardFocusIn(root) !== null;
    repaint(root, this.html(view));
    // The last piece registered takes its button along.
    if (hadFocus && !root.contains(document.activeElement)) focusByKey(root, `filter:${this.filter}`, 'close');
  }

  private view(): Kal7CodexView | null {
    const state = this.hud.world().kal7PlayerState();
    return state && kal7CodexView(state);
  }

  /** Without a requirement: all that is still missing. */
  private register(collectionId: string, requirementId: string | undefined): void {
    const collection = this.view()?.collections.find(({ id }) => id === collectionId);
    if (!collection) return;
    const requirement = collection.requirements.find(({ id }) => id === requirementId);
    const count = requirement ? 1 : collection.required - collection.current;
    const world = this.hud.world();
    this.hud.confirmDialog(
      translate('hudChrome.kal7.codex.confirmTitle'),
      translate('hudChrome.kal7.codex.confirmBody', { count: whole(count) }),
      translate(`hudChrome.kal7.codex.${requirement ? 'registerOne' : 'registerAll'}`),
      translate('hud.chat.context.cancel'),
      () => {
        if (requirement) world.kal7RegisterCodex(collectionId, requirement.id, 1, requirement.current);
        else world.kal7RegisterAllCodex(collectionId);
        this.refreshIfChanged();
      },
    );
  }

  private html(view: Kal7CodexView | null): string {
    const title = `<span id="${this.titleId}">${textHtml('hudChrome.kal7.codex.title')}</span>`;
    const titleBar = titleBarHtml(title, translate('itemUi.bags.close'));
    if (!view) return `${titleBar}<p class="codex-empty">${textHtml('hudChrome.kal7.awaitingState')}</p>`;
    const lesson = `<aside class="codex-lesson"><strong>${textHtml('hudChrome.kal7.codex.lessonTitle')}</strong>
      <p>${textHtml('hudChrome.kal7.codex.lessonBody')}</p></aside>`;
    if (!view.unlocked) {
      const level = whole(view.unlockLevel);
      return `${titleBar}<div class="codex-page parchment" data-scroll><div class="codex-locked"><span class="codex-seal">${uiIconHtml('lock')}</span>
        <h3>${textHtml('hudChrome.kal7.codex.lockedTitle')}</h3><p>${textHtml('hudChrome.kal7.codex.lockedBody', { level })}</p></div>${lesson}</div>`;
    }
    const counts = { completed: whole(view.completed), total: whole(view.total) };
    const filters = FILTERS.map(
      (filter) =>
        `<button type="button" data-filter="${filter}" data-focus-key="filter:${filter}" aria-pressed="${filter === this.filter}">${textHtml(filterKeys[filter])}</button>`,
    );
    const shown = view.collections.filter((collection) => matches(this.filter, collection));
    const entries = shown.map((collection) => this.collectionHtml(collection)).join('');
    return `${titleBar}<div class="codex-bar"><div class="codex-filters">${filters.join('')}</div>
        <strong style="--filled: ${(100 * view.completed) / view.total}%">${textHtml('hudChrome.kal7.codex.summary', counts)}</strong></div>
      <div class="codex-page parchment" data-scroll>${lesson}${entries ? `<div class="codex-entries">${entries}</div>` : `<p class="codex-empty">${textHtml('hudChrome.kal7.codex.noResults')}</p>`}</div>`;
  }

  private collectionHtml(collection: Kal7CodexCollectionView): string {
    const { id, titleKey, descriptionKey, registration, requiredLevel, bonuses, unlocked, completed } = collection;
    const state = completed
      ? textHtml('hudChrome.kal7.codex.completed')
      : unlocked
        ? textHtml('hudChrome.kal7.codex.inProgress')
        : textHtml('hudChrome.kal7.codex.requiresLevel', { level: whole(requiredLevel) });
    const gains = bonuses.map(
      ({ stat, amount }) =>
        `<li><b>+${kal7StatusValueText(kal7StatKeyStatusIds[stat], amount)}</b> ${escapeHtml(kal7StatLabel(stat))}</li>`,
    );
    const all = collection.canRegisterAll
      ? `<button type="button" class="btn btn-primary" data-register="${id}" data-focus-key="all:${id}">${textHtml('hudChrome.kal7.codex.registerAll')}</button>`
      : '';
    return `<article class="codex-entry${completed ? ' is-complete' : ''}${unlocked ? '' : ' is-locked'}">
      <header><h3>${written(titleKey)}</h3><span class="codex-state">${completed ? uiIconHtml('check') : unlocked ? '' : uiIconHtml('lock')}${state}</span></header>
      <p>${written(descriptionKey)}</p>
      <div class="codex-gains"><span class="muted">${textHtml(`hudChrome.kal7.codex.${registration}`)}</span><ul>${gains.join('')}</ul></div>
      <ul class="codex-needs">${collection.requirements.map((row) => this.requirementHtml(id, row)).join('')}</ul>${all}</article>`;
  }

  private requirementHtml(collectionId: string, requirement: Kal7CodexRequirementView): string {
    const { id, current, required, owned, complete, canRegister } = requirement;
    const progress = { current: whole(current), required: whole(required), owned: whole(owned) };
    const label = escapeHtml(kal7CodexRequirementLabel(requirement));
    const text = textHtml('hudChrome.kal7.codex.registerOne');
    const button = canRegister
      ? `<button type="button" class="btn" data-register="${collectionId}" data-requirement="${escapeHtml(id)}" data-focus-key="one:${collectionId}:${escapeHtml(id)}"
          aria-label="${text}: ${label}">${text}</button>`
      : '';
    return `<li class="${complete || owned > 0 ? '' : 'missing'}" style="--filled: ${(100 * current) / required}%">${pictureHtml(requirement)}
      <span><strong>${label}</strong><small>${textHtml('hudChrome.kal7.codex.requirementProgress', progress)}</small></span>${button}</li>`;
  }
}
