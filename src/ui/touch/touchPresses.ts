import { TAP_SLOP } from '../../game/input/touch/tapBinders';
import type { HudServices } from '../hud/services';
import { byId } from '../kit/elements';
import { bindMobileFrameLongPress } from './longPress';

const FRAMES = ['player-frame', 'target-frame', 'pet-frame', 'party-frames', 'petbar', 'chatlog-tabs'];

/** What every control of the HUD needs to be worked by fingers, without knowing of them. */
export class TouchPresses {
  private readonly downs = new Map<number, PointerEvent>();
  /** Frames that have yet to come into being, such as a party's. */
  private readonly unbound = new Set(FRAMES);
  private byFinger = false;
  private opensMenu = false;

  constructor(private readonly hud: HudServices) {
    document.addEventListener('pointerdown', (event) => this.onDown(event), true);
    document.addEventListener('pointerup', (event) => this.onUp(event));
    document.addEventListener('pointercancel', ({ pointerId }) => this.downs.delete(pointerId));
    window.addEventListener('click', (event) => this.onClick(event), true);
    window.addEventListener('contextmenu', (event) => this.onContextMenu(event), true);
  }

  private onDown(event: PointerEvent): void {
    this.byFinger = event.pointerType !== 'mouse';
    if (!this.byFinger || !this.hud.isMobileLayout()) return;
    this.downs.set(event.pointerId, event);
    if (this.unbound.size > 0) this.bindFrames();
    // A tooltip stays until the next touch, and the guard against the lift that ended its press with it.
    this.hud.consumePeek();
    this.hud.hideTooltip();
  }

  private bindFrames(): void {
    // Held, an effect tells what it does.
    const options = { isMobileLayout: () => this.hud.isMobileLayout(), ignoreSelector: '.aura' };
    for (const id of this.unbound) {
      const frame = document.getElementById(id);
      if (!frame) continue;
      this.unbound.delete(id);
      bindMobileFrameLongPress(frame, (x, y, target) => this.openMenu(x, y, target), options);
    }
  }

  /** The browser makes no click while another finger is down, and the thumb on the joystick always is. */
  private onUp({ pointerId, clientX, clientY, isPrimary }: PointerEvent): void {
    const down = this.downs.get(pointerId);
    this.downs.delete(pointerId);
    if (!down || isPrimary || !(down.target instanceof Element) || !byId('ui').contains(down.target)) return;
    if (Math.hypot(clientX - down.clientX, clientY - down.clientY) > TAP_SLOP) return;
    const click = { bubbles: true, cancelable: true, detail: 1, clientX, clientY, view: window };
    down.target.dispatchEvent(new MouseEvent('click', click));
  }

  /** The lift after a long look at something is no tap on it. */
  private onClick(event: MouseEvent): void {
    if (event.detail === 0 || !this.hud.isMobileLayout() || !this.hud.consumePeek()) return;
    event.preventDefault();
    event.stopImmediatePropagation();
  }

  /** Some phones send this in the middle of a long press, and to much of the game it is a second way to click. */
  private onContextMenu(event: MouseEvent): void {
    if (!this.byFinger || this.opensMenu || !this.hud.isMobileLayout()) return;
    event.preventDefault();
    event.stopImmediatePropagation();
  }

  private openMenu(clientX: number, clientY: number, target: Element): void {
    this.opensMenu = true;
    target.dispatchEvent(new MouseEvent('contextmenu', { bubbles: true, cancelable: true, clientX, clientY }));
    this.opensMenu = false;
  }
}
