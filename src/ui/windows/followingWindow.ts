import { isTyping } from '../../game/input/keyOwner';
import { setDialogA11y } from '../kit/focus';
import { forgetOffsets, rememberOffsets } from '../kit/repaint';
import { BaseWindow } from './baseWindow';

/** A window that shows something of the world and is painted again when that has changed. */
export abstract class FollowingWindow extends BaseWindow {
  /** What was painted last. Emptied, it is painted again in any case. */
  protected lastSig = '';
  /** The element in its title bar that names it. */
  protected abstract readonly titleId: string;

  abstract refreshIfChanged(): void;

  toggle(): void {
    if (this.isOpen) this.close();
    else this.open();
  }

  open(): void {
    if (this.isOpen) return;
    this.hud.closeOtherWindows(this.root);
    setDialogA11y(this.root, { labelledBy: this.titleId });
    this.appear();
    this.relocalize();
    forgetOffsets(this.root);
    if (!isTyping()) this.firstControl()?.focus({ preventScroll: true });
  }

  override close(): void {
    if (this.isOpen) rememberOffsets(this.root);
    super.close();
  }

  relocalize(): void {
    this.lastSig = '';
    if (this.isOpen) this.refreshIfChanged();
  }

  protected firstControl(): HTMLElement | null {
    return this.root.querySelector('[data-close]');
  }
}
