import type { HudServices, HudWindow } from '../hud/services';
import { isFocusFree, setDialogA11y } from '../kit/focus';

/** A window that shows something of the world and is painted again when that has changed. */
export abstract class FollowingWindow implements HudWindow {
  /** What was painted last. Emptied, it is painted again in any case. */
  protected lastSig = '';
  private openerFocus: HTMLElement | null = null;
  protected readonly display: 'block' | 'flex' = 'block';
  /** The element in its title bar that names it. */
  protected abstract readonly titleId: string;

  constructor(
    protected readonly hud: HudServices,
    readonly root: HTMLElement,
  ) {}

  abstract refreshIfChanged(): void;

  get isOpen(): boolean {
    return this.root.style.display === this.display;
  }

  toggle(): void {
    if (this.isOpen) this.close();
    else this.open();
  }

  open(): void {
    if (this.isOpen) return;
    this.hud.closeOtherWindows(this.root);
    this.openerFocus = this.hud.focus.activeFocusable();
    setDialogA11y(this.root, { labelledBy: this.titleId });
    this.root.style.display = this.display;
    this.relocalize();
    this.firstControl()?.focus({ preventScroll: true });
  }

  close(): void {
    if (this.isOpen) {
      if (isFocusFree(this.root)) this.hud.focus.restore(this.openerFocus);
      this.root.style.display = 'none';
      this.hud.hideTooltip();
    }
    this.openerFocus = null;
  }

  relocalize(): void {
    this.lastSig = '';
    if (this.isOpen) this.refreshIfChanged();
  }

  protected firstControl(): HTMLElement | null {
    return this.root.querySelector('[data-close]');
  }
}
