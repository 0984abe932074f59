import '../../game/language/en/cupWindows';
import '../../game/language/en/touchControls';
import { musicPlayer } from '../../game/audio/music';
import { soundEffects } from '../../game/audio/soundEffects';
import { haptics } from '../../game/input/touch/haptics';
import { bindTouchTap } from '../../game/input/touch/tapBinders';
import { textHtml } from '../../game/language/format';
import { type TextKey, translate } from '../../game/language/translate';
import { panelButtons, WINDOW_BUTTONS } from '../hud/overlays/sideBar';
import type { HudServices, HudWindow } from '../hud/services';
import { byId, makeElement } from '../kit/elements';
import { type FocusHandle, setDialogA11y } from '../kit/focus';
import { applyUiIcons, type UiIconName } from '../kit/uiIcons';
import { titleBarHtml } from '../windows/goodsWindow';

/** What has a place on the strip of quick actions. */
const ON_STRIP = ['map', 'bags', 'social', 'questlog', 'char', 'spellbook', 'options'];
/** Where the window's own name is too long for a small button. */
const SHORT_NAMES: Record<string, TextKey> = {
  valecup: 'hudChrome.vcup.mobileLabel',
  leaderboard: 'hudChrome.mobile.leaderboard',
};

/** All that has no place on the strip. One may walk on while it is open. */
export class MobileMoreMenu implements HudWindow {
  private trap: FocusHandle | null = null;
  private readonly grid;
  /** The ways out of the game. Beside a minimap as small as this one there is no room for it. */
  private readonly tray = byId('community-menu');

  constructor(
    private readonly hud: HudServices,
    readonly root: HTMLElement,
  ) {
    root.innerHTML = `${titleBarHtml(
      `<span>${textHtml('hud.core.mobileMore')}</span>`,
      translate('hud.options.returnToGame'),
    )}<div class="more-grid" data-scroll></div>`;
    root.querySelector('[data-close]')?.setAttribute('id', 'mobile-more-close');
    this.relocalize();
    this.grid = root.querySelector('.more-grid') as HTMLElement;
    document.addEventListener('pointerdown', ({ target }) => {
      const isOutside = () => !root.contains(target as Node) && !byId('mobile-more').contains(target as Node);
      if (this.isOpen && isOutside()) this.close(false);
    });
  }

  get isOpen(): boolean {
    return this.root.classList.contains('open');
  }

  toggle(): void {
    if (this.isOpen) this.close();
    else this.open();
  }

  open(): void {
    this.render();
    this.root.classList.add('open');
    this.sync(true);
  }

  close(restoreFocus = true): void {
    if (!this.isOpen) return;
    this.root.classList.remove('open');
    byId('minimap-wrap').append(this.tray);
    this.hud.hideTooltip();
    this.sync(false, restoreFocus);
  }

  /** Each has the id of its button on the side bar, but for the first syllable. */
  refreshIfChanged(): void {
    for (const button of this.grid.children) {
      const onSideBar = document.getElementById(button.id.replace('mobile-', 'mm-'));
      this.hud.writer.toggleClass(button, 'calling', onSideBar?.classList.contains('calling') ?? false);
    }
  }

  relocalize(): void {
    setDialogA11y(this.root, { label: translate('hud.core.mobileMore') });
    this.root.querySelector('[data-close]')?.setAttribute('aria-label', translate('hud.options.returnToGame'));
    const title = this.root.querySelector('.panel-title > span');
    if (title) title.textContent = translate('hud.core.mobileMore');
    if (this.isOpen) this.render();
  }

  private sync(open: boolean, restoreFocus = true): void {
    const trigger = byId('mobile-more');
    document.body.classList.toggle('mobile-more-open', open);
    byId('mobile-controls').classList.toggle('expanded', open);
    trigger.classList.toggle('active', open);
    trigger.setAttribute('aria-expanded', String(open));
    this.root.setAttribute('aria-hidden', String(!open));
    this.trap?.release(false);
    this.trap = open ? this.hud.focus.open({ root: () => this.root, returnFocusTo: trigger }) : null;
    if (open) this.trap?.focusFirst('#mobile-more-close');
    else if (restoreFocus) this.hud.focus.restore(trigger, byId('mobile-menu-anchor'));
  }

  private render(): void {
    const { hud } = this;
    this.grid.replaceChildren();
    for (const [action, id, icon, name] of [...WINDOW_BUTTONS, ...hud.profile.buttons, ...panelButtons(true)]) {
      if (ON_STRIP.includes(action) || !hud.answersTo(action)) continue;
      this.add(id.replace('mm-', 'mobile-'), icon, hud.profile.names[action] ?? SHORT_NAMES[action] ?? name, () =>
        hud.toggleWindow(action),
      );
    }
    // The chest on the picture can be switched off.
    if (hud.optionsHooks?.online) {
      const name = hud.store?.sorviumHooks ? 'hudChrome.qelStore.storeTab' : 'hudChrome.dailyRewards.title';
      this.add('mobile-rewards', 'chest', name, () => hud.toggleWindow('dailyRewards'));
    }
    this.add('mobile-edit-bars', 'swap', 'hudChrome.barEditor.title', () => hud.toggleWindow('barEditor'));
    this.addSwitch('mobile-music', 'music', 'hud.options.music', musicPlayer.enabled, (on) =>
      musicPlayer.setEnabled(on),
    );
    // No iPhone lets a page do that.
    if ('vibrate' in navigator)
      this.addSwitch('mobile-haptics', 'vibrate', 'hudChrome.mobile.haptics', haptics.on, (on) => haptics.set(on));
    applyUiIcons(this.grid);
    this.grid.append(this.tray);
  }

  private add(id: string, icon: UiIconName, name: TextKey, run: () => void): HTMLElement {
    const button = makeElement('button', { type: 'button', id, 'data-icon': icon });
    button.append(makeElement('span', { class: 'mobile-label' }, translate(name)));
    bindTouchTap(button, () => {
      soundEffects.click();
      haptics.pulse(10);
      this.close();
      run();
    });
    return this.grid.appendChild(button);
  }

  private addSwitch(id: string, icon: UiIconName, name: TextKey, on: boolean, set: (on: boolean) => void): void {
    this.add(id, icon, name, () => set(!on)).setAttribute('aria-pressed', String(on));
  }
}
