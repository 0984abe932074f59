import '../../../game/language/en/kal7/shared';
import { soundEffects } from '../../../game/audio/soundEffects';
import { kal7MaterialLabelKey } from '../../../game/content/kal7/materials';
import { contentText } from '../../../game/language/contentText';
import { escapeHtml, formatList, textHtml } from '../../../game/language/format';
import { type TextKey, translate } from '../../../game/language/translate';
import type { HudServices } from '../../hud/services';
import { delegate, focusByKey, keyboardFocusIn, repaint } from '../../kit/repaint';
import { tabStripHtml, wireTabStrip } from '../../kit/tabs';
import { type UiIconName, uiIconHtml } from '../../kit/uiIcons';
import { formatFixed } from '../../tooltips/itemParts';
import { FollowingWindow } from '../../windows/followingWindow';
import { titleBarHtml } from '../../windows/goodsWindow';
import { kal7GoodsIconHtml } from '../goodsIcons';
import { kal7Percent, kal7StatusLabel, kal7StatusValueText } from '../statusText';
import {
  GROWTH_TRACKS,
  type GrowthBonus,
  type GrowthBranch,
  type GrowthMaterial,
  type GrowthTrack,
  type GrowthView,
  growthView,
} from './growthView';
import '../../../game/language/en/kal7/names';
import '../../../game/language/en/kal7/training';
import './training.css';

const trackIcons: Readonly<Record<GrowthTrack, UiIconName>> = {
  constitution: 'character',
  innerForce: 'book',
  solitude: 'book',
};
const sourceKeys = {
  herbalism: 'hudChrome.kal7.growth.sourceHerbalism',
  hunting: 'hudChrome.kal7.growth.sourceHunting',
  crafting: 'hudChrome.kal7.growth.sourceCrafting',
} as const;

const branchKey = (id: number): string => `branch:${id}`;

/** Constitution and inner force, which never fail, and solitude, which may. */
export class Kal7GrowthWindow extends FollowingWindow {
  protected override readonly display = 'flex';
  protected readonly titleId = `${this.root.id}-title`;
  private system: GrowthTrack = 'constitution';

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    root.classList.add('kal7-training');
    delegate(root, 'click', '[data-branch]', ({ dataset }) => {
      if (hud.consumePeek()) return;
      this.train(Number(dataset.branch), Number(dataset.level));
    });
  }

  override open(track: GrowthTrack = this.system): void {
    const wasOpen = this.isOpen;
    this.system = track;
    if (wasOpen) this.render();
    else {
      super.open();
      soundEffects.click();
    }
  }

  refreshIfChanged(): void {
    if (this.isOpen && this.dataSignature() !== this.lastSig) this.render();
  }

  private get trackTitleKey(): TextKey {
    return `hudChrome.kal7.${this.system}.title`;
  }

  private get trackDescriptionKey(): TextKey {
    return `hudChrome.kal7.${this.system}.description`;
  }

  private buildView(): GrowthView | null {
    const state = this.hud.world().kal7PlayerState();
    return state && growthView(state, this.system);
  }

  private dataSignature(): string {
    const state = this.hud.world().kal7PlayerState();
    const { energy, darksteel } = state?.kal7Currencies ?? {};
    return JSON.stringify([
      [this.system, state?.classId, state?.playerLevel, energy, darksteel],
      [state?.kal7Materials, state?.kal7Training],
    ]);
  }

  private train(branchId: number, level: number): void {
    const world = this.hud.world();
    if (this.system === 'constitution') world.kal7TrainConstitution(branchId, level);
    else if (this.system === 'innerForce') world.kal7TrainInnerForce(branchId, level);
    else world.kal7TrainSolitude(branchId, level);
    soundEffects.click();
    this.render();
  }

  private select(track: GrowthTrack, byKeyboard: boolean): void {
    this.system = track;
    soundEffects.click();
    this.render();
    if (byKeyboard) focusByKey(this.root, `tab:${track}`);
  }

  render(): void {
    const view = this.buildView();
    const panelId = `${this.root.id}-panel`;
    const tabs = tabStripHtml({
      ariaLabel: translate('hudChrome.kal7.training.tabsAria'),
      stripClass: 'tab-strip kal7-training-tabs',
      tabClass: 'kal7-training-tab',
      selectedClass: 'sel',
      panelId,
      tabs: GROWTH_TRACKS.map((id) => ({
        id,
        label: translate(`hudChrome.kal7.${id}.title`),
        buttonId: `${this.root.id}-tab-${id}`,
      })),
      selected: this.system,
    });
    const content = view
      ? `${this.summaryHtml(view)}<div class="kal7-branches">${view.branches.map((branch) => this.branchCard(branch, view)).join('')}</div>`
      : `<p class="goods-empty">${textHtml('hudChrome.kal7.awaitingState')}</p>`;
    const title = `<span id="${this.titleId}">${textHtml('hudChrome.kal7.training.title')}</span>`;
    const focused = keyboardFocusIn(this.root) !== null;
    repaint(
      this.root,
      `${titleBarHtml(title, translate('hud.options.returnToGame'))}${tabs}
      <div id="${panelId}" class="kal7-training-panel" role="tabpanel" aria-labelledby="${this.root.id}-tab-${this.system}" data-scroll>${content}</div>`,
      () => wireTabStrip(this.root, 'kal7-training-tab', (id, byKey) => this.select(id as GrowthTrack, byKey)),
    );
    this.lastSig = this.dataSignature();
    if (focused) this.restoreFocus();
  }

  /** A branch that can't go on has a button that can't be focused. */
  private restoreFocus(): void {
    if (this.root.contains(document.activeElement)) return;
    const next = this.root.querySelector<HTMLElement>('[data-branch]:enabled');
    focusByKey(this.root, next?.dataset.focusKey, `tab:${this.system}`, 'close');
  }

  private summaryHtml({ system, darksteel, energy, tier }: GrowthView): string {
    const heading = translate(
      system === 'constitution' ? this.trackTitleKey : (`hudChrome.kal7.${system}.manual` satisfies TextKey),
    );
    const currency = system === 'solitude' ? 'darksteel' : 'energy';
    const balance = system === 'solitude' ? darksteel : energy;
    return `<div class="kal7-training-summary"><span class="kal7-emblem">${uiIconHtml(trackIcons[system])}</span>
      <div><h3>${escapeHtml(heading)}</h3><p>${textHtml(this.trackDescriptionKey)}</p></div>
      <div class="kal7-balance">${kal7GoodsIconHtml(currency)}<span><small>${textHtml(`hudChrome.kal7.growth.${currency}`)}</small>
        <b>${formatFixed(balance)}</b></span><small class="kal7-tier">${textHtml('hudChrome.kal7.growth.tier', { tier })}</small></div></div>`;
  }

  private branchCard(branch: GrowthBranch, { system, maxLevel }: GrowthView): string {
    const { id, level, nextLevel, bonuses, materials, solitude } = branch;
    const maxed = nextLevel === undefined;
    const title =
      system === 'solitude'
        ? kal7StatusLabel(bonuses[0].statusId)
        : translate(`hudChrome.kal7.${system}.branch${id}` as TextKey);
    const pips = Array.from({ length: maxLevel }, (_, index) => `<i class="${index < level ? 'lit' : ''}"></i>`);
    const odds =
      solitude && !maxed
        ? `<p class="kal7-training-odds"><span>${textHtml('hudChrome.kal7.growth.successChance', { chance: kal7Percent(solitude.successBps) })}</span>
          <span class="risk">${textHtml('hudChrome.kal7.growth.criticalFailChance', { chance: kal7Percent(solitude.criticalFailBps) })}</span></p>`
        : '';
    const needs = maxed
      ? ''
      : `<h5>${textHtml('hudChrome.kal7.growth.requirements')}</h5><ul>${materials.map(materialHtml).join('')}</ul>`;
    return `<article class="crafts-row kal7-branch${maxed ? ' maxed' : ''}${solitude?.locked ? ' locked' : ''}">
      <header><span class="kal7-branch-id">${id}</span><h4>${escapeHtml(title)}</h4>
        <small>${textHtml('hudChrome.kal7.growth.level', { level, maximum: maxLevel })}</small></header>
      <span class="kal7-branch-pips" aria-hidden="true">${pips.join('')}</span>
      ${bonuses.map((bonus) => bonusHtml(bonus, maxed)).join('')}${odds}${needs}
      <button type="button" class="btn${branch.canUpgrade ? ' btn-primary' : ''}" data-branch="${id}" data-level="${level}"
        data-focus-key="${branchKey(id)}"${branch.canUpgrade ? '' : ' disabled'}>${escapeHtml(actionText(branch))}</button></article>`;
  }
}

function bonusHtml({ statusId, current, next }: GrowthBonus, maxed: boolean): string {
  const written = (value: number) => `+${escapeHtml(kal7StatusValueText(statusId, value))}`;
  const later = maxed ? '' : `${uiIconHtml('next')}<b class="next">${written(next)}</b>`;
  return `<p class="kal7-bonus"><span>${escapeHtml(kal7StatusLabel(statusId))}</span><b>${written(current)}</b>${later}</p>`;
}

function materialHtml({ key, rarity, source, zoneIds, owned, required, enough }: GrowthMaterial): string {
  const lands = formatList(zoneIds.map((id) => contentText({ kind: 'zone', id, field: 'name' })));
  const origin = escapeHtml(translate(sourceKeys[source]) + (lands && `: ${lands}`));
  const progress = { owned: formatFixed(owned), required: formatFixed(required) };
  return `<li class="rarity-${rarity}${enough ? '' : ' missing'}">${kal7GoodsIconHtml(key)}
    <span>${textHtml(kal7MaterialLabelKey(key))}<small title="${origin}">${origin}</small></span>
    <b>${textHtml('hudChrome.kal7.growth.materialProgress', progress)}</b></li>`;
}

function actionText({ nextLevel, cost, solitude }: GrowthBranch): string {
  if (solitude?.locked) return translate('hudChrome.kal7.growth.unlockLevel', { level: solitude.unlockLevel });
  if (nextLevel === undefined) return translate('hudChrome.kal7.growth.promotionRequired');
  const price = solitude
    ? translate('hudChrome.kal7.growth.darksteelCost', { cost: formatFixed(cost) })
    : translate('hudChrome.kal7.growth.energyCost', { cost: formatFixed(cost) });
  return `${translate('hudChrome.kal7.growth.enhance')} · ${price}`;
}
