import { soundEffects } from '../../game/audio/soundEffects';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import type { HudServices } from '../hud/services';
import { dismissItemPrompt } from './bags/itemPrompt';
import { GoodsWindow } from './goodsWindow';
import './counterWindow.css';

/** What the world has to say of a counter takes a moment to arrive online; after that the player has walked away. */
const GRACE_MS = 1500;

/** A window at a counter, with the bags beside it. */
export abstract class CounterWindow extends GoodsWindow {
  /** On the page's body while it is open, as in its row: it places the bags. */
  protected abstract readonly bodyClass: string;
  private openedAt = 0;

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    root.parentElement?.addEventListener(
      'keydown',
      (event) => event.key === 'Tab' && this.isOpen && this.crossOver(event),
    );
  }

  /** The world tells of a counter's goods only while the player stands there. */
  protected abstract isThere(world: GameWorld): boolean;
  /** Sets itself to how it begins. */
  protected abstract begin(): void;

  open(): void {
    if (this.isOpen) return;
    const { hud, root } = this;
    hud.closeOtherWindows(root, hud.windows.bags.root);
    dismissItemPrompt();
    this.openedAt = performance.now();
    this.begin();
    document.body.classList.add(this.bodyClass);
    this.show();
    // It is opened like a bag, also where the bags lie open already.
    if (hud.windows.bags.isOpen) soundEffects.bagOpen();
    else hud.windows.bags.open();
    this.focusFrame();
  }

  toggle(): void {
    if (this.isOpen) this.close();
    else this.open();
  }

  override close(): void {
    // A deposit that the bags are still asking about has nowhere to go any more.
    if (this.isOpen) dismissItemPrompt();
    super.close();
    document.body.classList.remove(this.bodyClass);
  }

  override refreshIfChanged(): void {
    if (!this.isOpen) return;
    if (this.isThere(this.hud.world())) super.refreshIfChanged();
    else if (performance.now() - this.openedAt > GRACE_MS) this.close();
  }

  /** Tab leads from the counter into the bags and back again, past all that stands between them on the page. */
  private crossOver(event: KeyboardEvent): void {
    const { focus, windows } = this.hud;
    const pair = [this.root, windows.bags.root];
    const from = pair.find((window) => window.contains(document.activeElement));
    const to = pair.find((window) => window !== from);
    if (!from || !to || !windows.bags.isOpen) return;
    const [last, first] = event.shiftKey ? [0, -1] : [-1, 0];
    if (focus.focusablesIn(from).at(last) !== document.activeElement) return;
    event.preventDefault();
    focus.focusablesIn(to).at(first)?.focus();
  }

  /** The bags show what this counter takes, and that changes with its tabs. */
  protected modeChanged(): void {
    this.hud.windows.bags.refreshIfChanged();
  }
}
