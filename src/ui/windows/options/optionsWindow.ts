import '../../../game/language/en/optionPages';
import './options.css';
import { musicPlayer } from '../../../game/audio/music';
import { type TextKey, translate } from '../../../game/language/translate';
import { openWiki } from '../../../game/settings/siteOrigin';
import { CLIENT } from '../../../game/settings/version';
import { AurasPage } from '../../alerts/aurasPage';
import type { HudServices, HudWindow } from '../../hud/services';
import { makeElement } from '../../kit/elements';
import { type FocusHandle, setDialogA11y } from '../../kit/focus';
import { focusByKey } from '../../kit/repaint';
import { applyUiIcons } from '../../kit/uiIcons';
import { PerformancePage } from '../../perfOverlay/performancePage';
import { AudioPage } from './audioPage';
import { BugReportPage } from './bugReportPage';
import { ControllerPage } from './controllerPage';
import { GraphicsPage } from './graphicsPage';
import { InterfacePage } from './interfacePage';
import { KeybindsPage } from './keybindsPage';
import type { OptionsPage, PageHost } from './page';
import { optionButton } from './rows';

const PAGES: (new (host: PageHost) => OptionsPage)[] = [
  KeybindsPage,
  ControllerPage,
  GraphicsPage,
  InterfacePage,
  AurasPage,
  AudioPage,
  PerformancePage,
];

/** The game menu, and one of its pages at a time. */
export class OptionsWindow implements HudWindow {
  private pages: OptionsPage[] = [];
  /** Null shows the menu. */
  private page: OptionsPage | null = null;
  private focus: FocusHandle | null = null;

  constructor(
    private readonly hud: HudServices,
    readonly root: HTMLElement,
  ) {
    setDialogA11y(this.root, { labelledBy: 'options-title' });
  }

  get isOpen(): boolean {
    return this.focus !== null;
  }

  open(): void {
    const { hud } = this;
    const hooks = hud.optionsHooks;
    if (this.isOpen || !hooks) return;
    const host: PageHost = {
      hud,
      root: this.root,
      hooks,
      values: () => hud.settings.values,
      set: hooks.onSettingChange,
      redraw: () => this.render(),
      showMenu: () => this.isOpen && this.show(null),
      close: () => this.close(),
    };
    this.pages = PAGES.map((Page) => new Page(host));
    if (hooks.bugReport) this.pages.push(new BugReportPage(host, hooks.bugReport));
    hooks.desktop?.refresh();
    this.focus = hud.focus.open({ root: () => this.root });
    this.root.style.display = 'block';
    this.show(null);
  }

  close(): void {
    if (!this.focus || this.page?.busy) return;
    this.page?.leave?.();
    this.page = null;
    this.root.style.display = 'none';
    this.hud.hideTooltip();
    musicPlayer.resumeFromMenu();
    this.focus.release();
    this.focus = null;
  }

  toggle(): void {
    if (this.isOpen) this.close();
    else this.open();
  }

  refreshIfChanged(): void {
    if (this.page?.isStale) this.render();
  }

  relocalize(): void {
    this.page?.relocalize?.();
    if (this.isOpen) this.render();
  }

  render(): void {
    const { root, page } = this;
    const focused = root.contains(document.activeElement)
      ? (document.activeElement as HTMLElement).dataset.focusKey
      : null;
    const scrolled = root.querySelector('.opt-body')?.scrollTop ?? 0;
    const { head, body, foot = [] } = page?.draw() ?? { body: this.menu() };
    const scroller = makeElement('div', { class: 'opt-body' }, ...body);
    root.setAttribute('aria-busy', String(page?.busy ?? false));
    root.replaceChildren(this.panelTitle(), head ?? '', scroller, page ? this.footer(page, foot) : '');
    applyUiIcons(root);
    scroller.scrollTop = scrolled;
    if (focused !== null) focusByKey(root, focused, 'back', 'close');
  }

  private show(page: OptionsPage | null): void {
    if (this.page?.busy) return;
    this.page?.leave?.();
    this.page = page;
    // The music is silent in the menu, but whoever sets its volume must hear it.
    if (page instanceof AudioPage) musicPlayer.resumeFromMenu();
    else musicPlayer.pauseForMenu();
    this.root.dataset.page = page ? (page.wide ?? 'narrow') : 'menu';
    this.root.replaceChildren();
    this.render();
    // Held by its corner, a page larger than the last would reach off the screen.
    const { left, top } = this.root.getBoundingClientRect();
    if (this.root.style.left) this.hud.placePopup(this.root, left, top);
    // Not to a switch: who believes that he is in the chat would turn it by Enter.
    this.focus?.focusFirst('.opt-body textarea');
  }

  private panelTitle(): HTMLElement {
    const iconButton = (icon: string, labelKey: TextKey, attributes: Record<string, string>) =>
      makeElement('button', {
        type: 'button',
        'data-icon': icon,
        'aria-label': translate(labelKey),
        title: translate(labelKey),
        ...attributes,
      });
    const back = iconButton('prev', 'hud.options.back', {
      class: 'x-btn back-btn',
      'data-back': '',
      'data-focus-key': 'back',
    });
    back.addEventListener('click', () => this.show(null));
    return makeElement(
      'div',
      { class: 'panel-title' },
      this.page ? back : '',
      makeElement('span', { id: 'options-title' }, translate(this.page?.titleKey ?? 'hud.options.gameMenu')),
      iconButton('close', 'hud.options.returnToGame', { class: 'x-btn', 'data-close': '', 'data-focus-key': 'close' }),
    );
  }

  private menu(): HTMLElement[] {
    const { hud } = this;
    const entry = (labelKey: TextKey, act: () => void) => optionButton(translate(labelKey), labelKey, 'opt-btn', act);
    const unstuck = (): void => {
      hud.world().unstuck();
      this.close();
    };
    const logOut = () => hud.optionsHooks?.logout();
    const askToLogOut = (): void => {
      const title = translate('hud.options.logout');
      hud.confirmDialog(title, translate('hud.options.logoutBody'), title, translate('hud.options.stay'), logOut);
    };
    const pageEntries = this.pages.map((page) => entry(page.titleKey, () => this.show(page)));
    const entries = [
      ...pageEntries.slice(0, PAGES.length),
      entry('nav.wiki', openWiki),
      ...pageEntries.slice(PAGES.length),
      entry('hudChrome.unstuck.menuButton', unstuck),
      // A realm keeps his character; an offline world is gone with its page.
      entry('hud.options.logout', hud.optionsHooks?.online ? logOut : askToLogOut),
      entry('hud.options.returnToGame', () => this.close()),
    ];
    return [
      makeElement('div', { class: 'opt-list' }, ...entries),
      makeElement('p', { class: 'opt-version' }, translate('hudChrome.options.version', CLIENT)),
    ];
  }

  private footer(page: OptionsPage, extras: HTMLElement[]): HTMLElement {
    const reset = (): void => {
      page.resetToDefaults?.();
      this.render();
    };
    // Silent, as the arrow above.
    const attributes = { type: 'button', class: 'btn', 'data-focus-key': 'foot-back' } as const;
    const back = makeElement('button', attributes, translate('hud.options.back'));
    back.disabled = page.busy ?? false;
    back.addEventListener('click', () => this.show(null));
    return makeElement(
      'div',
      { class: 'opt-foot' },
      back,
      page.resetToDefaults
        ? optionButton(translate('hud.options.resetToDefaults'), 'reset', '', reset, page.frozen)
        : '',
      ...extras,
    );
  }
}
