import { isTyping } from '../../game/input/keyOwner';
import type { HudServices, HudWindow } from '../hud/services';
import { isFocusFree } from '../kit/focus';

/** What the bases of all windows share: one that closes gives the focus back to where it was when it opened. */
export abstract class BaseWindow implements HudWindow {
  protected readonly display: 'block' | 'flex' = 'block';
  private opener: HTMLElement | null = null;

  constructor(
    protected readonly hud: HudServices,
    readonly root: HTMLElement,
  ) {}

  get isOpen(): boolean {
    return this.root.style.display === this.display;
  }

  protected setShown(on: boolean): void {
    this.root.style.display = on ? this.display : 'none';
  }

  protected appear(opener = this.hud.focus.activeFocusable()): void {
    if (!this.isOpen) this.opener = opener;
    this.setShown(true);
  }

  /**
   * On the frame, not on a control: Tab leads into the window, while Space still jumps instead of eating the bread. What a friend
   * opens takes it from nobody who is writing: his next Enter would press a button there.
   */
  protected focusFrame(): void {
    if (!isTyping()) this.root.focus({ preventScroll: true });
  }

  close(): void {
    if (!this.isOpen) return;
    const givesBack = this.givesFocusBack();
    this.setShown(false);
    this.hud.hideTooltip();
    if (givesBack) this.hud.focus.restore(this.opener);
    this.opener = null;
  }

  protected givesFocusBack(): boolean {
    return isFocusFree(this.root);
  }
}
