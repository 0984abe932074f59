import type { FocusHandle } from '../kit/focus';
import { BaseWindow } from './baseWindow';

/** A window that its key opens and closes, shown by a class of its own. */
export abstract class PlainWindow extends BaseWindow {
  /** Whether Tab stays inside it, and picks no target meanwhile. */
  protected readonly trapsFocus: boolean = false;
  private trap: FocusHandle | null = null;

  /** Has just been shown: sets itself to how it begins, and paints. */
  protected abstract begin(): void;
  abstract render(): void;

  /** Windows that stay open with it even where there is room for one. */
  protected beside(): HTMLElement[] {
    return [];
  }

  override get isOpen(): boolean {
    return this.root.classList.contains('open');
  }

  protected override setShown(on: boolean): void {
    this.root.classList.toggle('open', on);
  }

  toggle(): void {
    if (this.isOpen) this.close();
    else this.open();
  }

  open(): void {
    const opener = this.hud.focus.activeFocusable();
    this.hud.closeOtherWindows(this.root, ...this.beside());
    this.appear(opener);
    if (this.trapsFocus) this.trap ??= this.hud.focus.open({ root: () => this.root });
    this.begin();
    // Unless it has chosen a control itself.
    if (!this.root.contains(document.activeElement)) this.focusFrame();
  }

  override close(): void {
    super.close();
    this.trap?.release(false);
    this.trap = null;
  }

  relocalize(): void {
    if (this.isOpen) this.render();
  }
}
