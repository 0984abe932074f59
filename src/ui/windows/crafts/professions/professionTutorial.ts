/*
 * Explains the profession tiers in a modal dialog that a world event opens. The focus trap doubles
 * as the open state: it is taken when the dialog appears and dropped when it closes.
 */
import '../../../../game/language/en/craftWindows';
import { SKILL_PER_TIER } from '../../../../game/content/professions/standing';
import { textHtml } from '../../../../game/language/format';
import { translate } from '../../../../game/language/translate';
import type { WorldEvent } from '../../../../game/sim/world/worldEvent';
import type { HudServices, HudWindow } from '../../../hud/services';
import { within } from '../../../kit/elements';
import { type FocusHandle, setDialogA11y } from '../../../kit/focus';
import { titleBarHtml } from '../../goodsWindow';
import './professions.css';

const PARAGRAPHS = ['tiers', 'colours', 'trades'] as const;
/** Above every window, and above a question. */
const LAYER = 96;

/** Shown once, when a first craft reaches its first tier. */
export class ProfessionTutorial implements HudWindow {
  private trap: FocusHandle | null = null;

  constructor(
    private readonly hud: HudServices,
    readonly root: HTMLElement,
  ) {}

  get isOpen(): boolean {
    return this.trap !== null;
  }

  /**
   * The text is built anew for each such event, even if the dialog is already open.
   */
  onEvent({ type }: WorldEvent): void {
    if (type !== 'profTierTutorial') return;
    const { root } = this;
    const dismiss = 'hudChrome.professions.tutorial.dismiss';
    const title = `<span id="profession-tutorial-title">${textHtml('hudChrome.professions.tutorial.title')}</span>`;
    const paragraphs = PARAGRAPHS.map(
      (name) =>
        `<p class="cd-para">${textHtml(`hudChrome.professions.tutorial.${name}`, { skill: SKILL_PER_TIER })}</p>`,
    );
    root.innerHTML = `${titleBarHtml(title, translate(dismiss))}<div class="cd-body">${paragraphs.join('')}</div>
      <div class="cd-actions"><button type="button" class="btn btn-primary cd-ok" data-close>${textHtml(dismiss)}</button></div>`;
    setDialogA11y(root, { modal: true, labelledBy: 'profession-tutorial-title' });
    root.style.zIndex = String(LAYER);
    root.style.display = 'block';
    // A second event while the dialog is open keeps the trap it has. Opening another would lose
    // the handle needed to release the first.
    this.trap ??= this.hud.focus.open({ root: () => root });
    // Comes after the display change, because a hidden button can't take focus.
    within(root, '.cd-ok').focus();
  }

  close(): void {
    this.root.style.display = 'none';
    // Does nothing if the dialog was never opened. Clearing the field afterwards is what makes
    // isOpen false.
    this.trap?.release(true);
    this.trap = null;
  }
}
