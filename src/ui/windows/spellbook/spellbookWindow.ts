import { soundEffects } from '../../../game/audio/soundEffects';
import type { KnownAbility } from '../../../game/content/abilities/ability';
import { escapeHtml, textHtml } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import { iconImageUrl } from '../../../icons/images';
import { ringPageOf } from '../../bars/ringSlots';
import { repaint } from '../../kit/repaint';
import { uiIconHtml } from '../../kit/uiIcons';
import { abilityCostLine } from '../../tooltips/abilityNumbers';
import { abilityDisplayName, classDisplayName } from '../../tooltips/phrases';
import { previewResolvedAbility } from '../../tooltips/reader';
import { FollowingWindow } from '../followingWindow';
import { knownSignature, type SpellbookRow, spellbookModel } from './spellbookModel';
import './spellbook.css';

/** The first row is no ability, but goes on and off the bar like one. */
const ATTACK = 'attack';

const nameOf = (id: string) => (id === ATTACK ? translate('abilityUi.actionBar.attackName') : abilityDisplayName(id));

export class SpellbookWindow extends FollowingWindow {
  protected readonly titleId = 'spellbook-title';
  private rowToggles: HTMLButtonElement[] = [];

  /** A change of the bar alone touches only the toggles. */
  refreshIfChanged(): void {
    if (this.signature() === this.lastSig) this.refreshHotbarControls();
    else this.render();
  }

  render(): void {
    const rows = this.rows();
    this.lastSig = this.signature();
    const reset = `<button type="button" class="x-btn spellbook-reset" data-reset-bar data-focus-key="reset"
      aria-label="${textHtml('abilityUi.spellbook.resetBarAria')}">${textHtml('abilityUi.spellbook.resetBar')}</button>`;
    const subtitle = textHtml('abilityUi.spellbook.classSubtitle', { className: this.className() });

    repaint(
      this.root,
      `<div class="panel-title">
        <span><span id="spellbook-title">${textHtml('abilityUi.spellbook.title')}</span><span class="spellbook-class">${subtitle}</span></span>
        <div class="panel-title-actions">
          ${this.hud.actionBars.hasFormBars ? reset : ''}
          <button type="button" class="x-btn" data-close data-focus-key="close"
            aria-label="${textHtml('abilityUi.spellbook.close')}">${uiIconHtml('close')}</button>
        </div>
      </div>
      <div class="spell-list" role="list" data-scroll>
        ${this.attackRowHtml()}
        ${rows.map((row) => this.abilityRowHtml(row)).join('')}
        ${rows.length === 0 ? `<div class="spell-sub">${textHtml('abilityUi.spellbook.empty')}</div>` : ''}
        ${this.belowRowsHtml()}
      </div>
      <div class="spell-foot muted">${textHtml('abilityUi.spellbook.hint')}</div>`,
    );

    for (const row of this.root.querySelectorAll<HTMLElement>('.spell-row')) this.wireRow(row);
    this.root.querySelector('[data-reset-bar]')?.addEventListener('click', () => {
      this.changeBar(() => this.hud.actionBars.resetActiveBar());
    });
    this.rowToggles = [...this.root.querySelectorAll<HTMLButtonElement>('.spell-hotbar-toggle')];
    this.refreshHotbarControls();
  }

  protected rows(): SpellbookRow[] {
    const { cfg, known, talentSpec, player } = this.hud.world();
    return spellbookModel(cfg.playerClass, known, talentSpec, player.level);
  }

  protected className(): string {
    return classDisplayName(this.hud.world().cfg.playerClass);
  }

  protected attackRowHtml(): string {
    return rowHtml(ATTACK, { summary: translate('abilityUi.actionBar.attackTooltip'), assignable: true });
  }

  /** What else can be done with an ability that he knows. */
  protected moreHtml(_known: KnownAbility): string {
    return '';
  }

  protected belowRowsHtml(): string {
    return '';
  }

  refreshHotbarControls(): void {
    const { hasFreeSlot } = this.hud.actionBars;
    for (const toggle of this.rowToggles) {
      const id = toggle.dataset.abilityId ?? '';
      const onBar = this.isOnBar(id);
      if (toggle.getAttribute('aria-pressed') !== String(onBar)) {
        const label = onBar ? 'hudChrome.spellbook.removeFromBarAria' : 'hudChrome.spellbook.addToBarAria';
        toggle.textContent = onBar ? '-' : '+';
        toggle.classList.toggle('remove', onBar);
        toggle.setAttribute('aria-pressed', String(onBar));
        toggle.setAttribute('aria-label', translate(label, { name: nameOf(id) }));
      }
      const disabled = id !== ATTACK && !onBar && !hasFreeSlot;
      if (toggle.disabled !== disabled) toggle.disabled = disabled;
      const page = this.mobilePage(id);
      if (page === null) delete toggle.dataset.mobilePage;
      else toggle.dataset.mobilePage = String(page + 1);
    }
  }

  /** On which page of the thumb's ring the ability stands. */
  private mobilePage(id: string): number | null {
    const at = this.hud.isMobileLayout() ? this.hud.actionBars.actions.findIndex((action) => action?.id === id) : -1;
    return at < 0 ? null : ringPageOf(at + 1);
  }

  protected signature(): string {
    const { known, talentSpec, player } = this.hud.world();
    return `${talentSpec} ${player.level} ${knownSignature(known)}`;
  }

  private isOnBar(id: string): boolean {
    return id === ATTACK ? this.hud.actionBars.attackOnBar : this.hud.actionBars.hasAbility(id);
  }

  private abilityRowHtml({ def, known }: SpellbookRow): string {
    if (!known) {
      const when = def.requiresQuest ? 'abilityUi.spellbook.learnByQuest' : 'abilityUi.spellbook.learnLevel';
      return rowHtml(def.id, { summary: translate(when, { level: def.learnLevel }), locked: true });
    }
    return rowHtml(def.id, {
      // It breaks between its parts alone.
      summary: abilityCostLine(known).replace(/(?<!·) /g, '\u00a0'),
      rank: def.ranks && known.rank,
      assignable: this.hud.actionBars.isAssignableAction({ type: 'ability', id: def.id }),
      more: this.moreHtml(known),
    });
  }

  private wireRow(row: HTMLElement): void {
    const id = row.dataset.abilityId ?? '';
    const bars = this.hud.actionBars;
    this.hud.attachTooltip(row, () => this.tooltipHtml(id, row));
    row.addEventListener('dragstart', (event) => {
      this.hud.hideTooltip();
      bars.beginDrag(event, id === ATTACK ? ATTACK : { type: 'ability', id });
    });
    row.querySelector('.spell-hotbar-toggle')?.addEventListener('click', () => {
      if (this.hud.consumePeek()) return;
      this.changeBar(() => {
        if (id === ATTACK) bars.setAttackOnBar(!bars.attackOnBar);
        else if (bars.hasAbility(id)) bars.removeAbility(id);
        else bars.addAbility(id);
      });
    });
  }

  private changeBar(change: () => void): void {
    change();
    soundEffects.click();
    this.refreshHotbarControls();
  }

  private tooltipHtml(id: string, row: HTMLElement): string {
    const ability = previewResolvedAbility(id, this.hud.world());
    if (!ability) {
      return `<div class="tt-title">${escapeHtml(nameOf(id))}</div><div class="tt-desc">${textHtml('abilityUi.actionBar.attackTooltip')}</div>`;
    }
    const full = row.querySelector<HTMLButtonElement>('.spell-hotbar-toggle')?.disabled
      ? `<div class="tt-red">${textHtml('abilityUi.spellbook.barFull')}</div>`
      : '';
    return this.hud.abilityTooltip(ability) + full;
  }
}

interface RowLook {
  summary: string;
  rank?: number;
  locked?: boolean;
  assignable?: boolean;
  more?: string;
}

function rowHtml(id: string, { summary, rank, locked = false, assignable = false, more = '' }: RowLook): string {
  const toggle = `<button type="button" class="spell-hotbar-toggle" data-ability-id="${id}" data-focus-key="toggle-${id}"
    ${id === ATTACK ? 'data-attack-toggle="1"' : ''}></button>`;
  return `<div class="spell-row${locked ? ' locked' : ''}" role="listitem" tabindex="0" draggable="${assignable}"
      data-ability-id="${id}" data-focus-key="${id}">
    <img class="icon" alt="" draggable="false" src="${iconImageUrl('ability', id)}">
    <div class="spell-words">
      <div class="spell-name">${escapeHtml(nameOf(id))}${rank ? ` <small>${textHtml('abilityUi.tooltip.rank', { rank })}</small>` : ''}</div>
      <div class="spell-sub">${escapeHtml(summary)}</div>
    </div>
    ${more}${assignable ? toggle : ''}
  </div>`;
}
