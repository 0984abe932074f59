// Cards that write `/dev` lines. It is a convenience and no lock: the world decides about every line.
import { escapeHtml, textHtml } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import type { HudServices, HudWindow } from '../../hud/services';
import { within } from '../../kit/elements';
import { setDialogA11y } from '../../kit/focus';
import { delegate, repaint } from '../../kit/repaint';
import { uiIconHtml } from '../../kit/uiIcons';
import {
  DEV_CATEGORIES,
  type DevCardId,
  type DevCategory,
  type DevValues,
  devCommandCardHtml,
  devCommandLine,
  matchesCard,
} from './devCards';
import { ItemPicker } from './itemPicker';
import './devCommands.css';
import '../../../game/language/en/devCommands';

export class DevCommandWindow implements HudWindow {
  private category: DevCategory = 'player';
  private query = '';
  private notice = '';
  private returnFocus: HTMLElement | null = null;

  constructor(
    private readonly hud: HudServices,
    readonly root: HTMLElement,
  ) {
    new ItemPicker(root);
    root.classList.add('dev-command-window');
    delegate(root, 'click', '[data-dev-run]', (button) => this.run(button.dataset.devRun as DevCardId));
    delegate(root, 'click', '[data-dev-category]', (tab) => {
      this.category = tab.dataset.devCategory as DevCategory;
      this.query = '';
      this.render();
    });
    delegate(root, 'input', '[data-dev-search]', (field) => {
      this.query = (field as HTMLInputElement).value;
      within(root, '.dev-command-grid').innerHTML = this.cardsHtml();
    });
  }

  get isOpen(): boolean {
    return this.root.classList.contains('open');
  }

  toggle(): void {
    if (this.isOpen) this.close();
    else if (this.hud.world().devCommandsAvailable) this.open();
  }

  close(): void {
    if (!this.isOpen) return;
    this.root.classList.remove('open');
    this.hud.focus.restore(this.returnFocus);
  }

  relocalize(): void {
    if (this.isOpen) this.render();
  }

  private open(): void {
    this.returnFocus = this.hud.focus.activeFocusable();
    this.hud.closeOtherWindows(this.root);
    this.root.classList.add('open');
    this.render();
    this.root.focus();
  }

  private values(): DevValues {
    const fields = [...this.root.querySelectorAll<HTMLInputElement>('[data-dev-field]')];
    return Object.fromEntries(fields.map(({ dataset, value }) => [dataset.devField, value]));
  }

  /** The fields stay as they are: a command is often sent twice. */
  private run(id: DevCardId): void {
    const command = devCommandLine(id, this.values());
    if (command) this.hud.world().chat(command);
    this.notice = command ? translate('devCommand.sent', { command }) : translate('devCommand.invalidValues');
    within(this.root, '.dev-command-footer output').textContent = this.notice;
  }

  private cardsHtml(): string {
    const cards = DEV_CATEGORIES[this.category].filter((id) => matchesCard(id, this.query)).map(devCommandCardHtml);
    return cards.join('') || `<p class="dev-command-empty muted">${textHtml('devCommand.noMatches')}</p>`;
  }

  private render(): void {
    const allowed: DevCategory[] = this.hud.world().accountAdmin
      ? (Object.keys(DEV_CATEGORIES) as DevCategory[])
      : ['player'];
    if (!allowed.includes(this.category)) this.category = 'player';
    const tabs = allowed.map(
      (id) => `<button type="button" data-dev-category="${id}" data-focus-key="tab-${id}"
        aria-pressed="${id === this.category}">${textHtml(`devCommand.categories.${id}`)}</button>`,
    );
    setDialogA11y(this.root, { label: translate('devCommand.dialogLabel') });
    repaint(
      this.root,
      `<header class="panel-title dev-command-header">
        <span>${textHtml('devCommand.title')}
          <small class="muted">${textHtml('devCommand.kicker')} · ${textHtml('devCommand.subtitle')}</small></span>
        <button type="button" class="x-btn" data-close data-dev-close data-focus-key="close"
          aria-label="${textHtml('devCommand.closeAria')}">${uiIconHtml('close')}</button>
      </header>
      <div class="dev-command-toolbar">
        <nav class="dev-command-tabs" aria-label="${textHtml('devCommand.categoryNavAria')}">${tabs.join('')}</nav>
        <input type="search" class="field dev-command-search" data-dev-search data-focus-key="filter" value="${escapeHtml(this.query)}"
          aria-label="${textHtml('devCommand.filterLabel')}" placeholder="${textHtml('devCommand.filterPlaceholder')}">
      </div>
      <div class="dev-command-grid">${this.cardsHtml()}</div>
      <footer class="dev-command-footer">
        <span class="muted">${textHtml('devCommand.serverRequirement')}</span>
        <output aria-live="polite">${escapeHtml(this.notice)}</output>
      </footer>`,
    );
  }
}
