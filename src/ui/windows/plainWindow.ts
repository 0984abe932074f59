import type { HudServices, HudWindow } from '../hud/services';
import { type FocusHandle, isFocusFree } from '../kit/focus';

/** A window that its key opens and closes, and that gives the focus back to where it took it from. */
export abstract class PlainWindow implements HudWindow {
  /** Whether Tab stays inside it, and picks no target meanwhile. */
  protected readonly trapsFocus: boolean = false;
  private opener: HTMLElement | null = null;
  private trap: FocusHandle | null = null;

  constructor(
    protected readonly hud: HudServices,
    readonly root: HTMLElement,
  ) {}

  /** Has just been shown: sets itself to how it begins, and paints. */
  protected abstract begin(): void;
  abstract render(): void;

  /** Windows that stay open with it even where there is room for one. */
  protected beside(): HTMLElement[] {
    return [];
  }

  get isOpen(): boolean {
    return this.root.classList.contains('open');
  }

  toggle(): void {
    if (this.isOpen) this.close();
    else this.open();
  }

  open(): void {
    this.opener = this.hud.focus.activeFocusable();
    this.hud.closeOtherWindows(this.root, ...this.beside());
    this.root.classList.add('open');
    if (this.trapsFocus) this.trap ??= this.hud.focus.open({ root: () => this.root, returnFocusTo: this.opener });
    this.begin();
  }

  close(): void {
    if (this.isOpen) {
      const givesBack = isFocusFree(this.root);
      this.root.classList.remove('open');
      this.hud.hideTooltip();
      if (this.trap) this.trap.release(givesBack);
      else if (givesBack) this.hud.focus.restore(this.opener);
    }
    this.opener = this.trap = null;
  }

  relocalize(): void {
    if (this.isOpen) this.render();
  }
}
