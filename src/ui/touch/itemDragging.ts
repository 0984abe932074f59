import type { EquipSlot } from '../../game/content/shared/constants';
import { haptics } from '../../game/input/touch/haptics';
import { ECHO_MS } from '../../game/input/touch/tapBinders';
import { localizeSystemText } from '../../game/language/worldText';
import { itemMessages } from '../../game/sim/items/messages';
import type { HudServices } from '../hud/services';
import { capturePointer } from '../hud/windowGestures';
import { byId, makeElement } from '../kit/elements';
import { itemDrag } from '../windows/bags/itemDrag';
import { withStack } from '../windows/bags/stackActions';

const ARM_MS = 320;
const SLOP = 9; // pixels
const SLOTS = '[data-equip-slot], .action-btn, .mobile-action-slot';

interface Drag {
  pointerId: number;
  source: HTMLElement;
  from: PointerEvent;
  timer: number;
  ghost: HTMLElement | null;
  data: DataTransfer | null;
  over: Element | null;
  accepted: boolean;
  moved: boolean;
}

/** The icon of what is dragged, as it is drawn. */
function iconOf(source: HTMLElement): string {
  for (const element of [source, ...source.querySelectorAll<HTMLElement>('*')]) {
    const { backgroundImage } = getComputedStyle(element);
    if (backgroundImage.includes('url(')) return backgroundImage;
    if (element instanceof HTMLImageElement) return `url("${element.src}")`;
  }
  return 'none';
}

/**
 * Browsers don't reliably begin a drag for a finger. So a held finger sends the same events that a dragged mouse does,
 * and every source and target of the game works for both.
 */
export class TouchItemDrag {
  private drag: Drag | null = null;
  private swallowClickUntil = -1;
  private readonly ground = byId('mobile-drop-world');

  constructor(private readonly hud: HudServices) {
    document.addEventListener('pointerdown', (event) => this.onDown(event));
    document.addEventListener('pointermove', (event) => this.onMove(event));
    document.addEventListener('pointerup', (event) => this.onUp(event));
    document.addEventListener('pointercancel', ({ pointerId }) => pointerId === this.drag?.pointerId && this.end());
    // Else the window would scroll under the finger.
    byId('ui').addEventListener('touchmove', (event) => this.drag?.ghost && event.preventDefault(), { passive: false });
    document.addEventListener(
      'click',
      (event) => {
        if (event.detail === 0 || event.timeStamp > this.swallowClickUntil) return;
        event.preventDefault();
        event.stopImmediatePropagation();
      },
      true,
    );
  }

  end(): void {
    const { drag } = this;
    if (!drag) return;
    this.drag = null;
    clearTimeout(drag.timer);
    if (!drag.ghost) return;
    this.send('dragleave', drag.over, drag);
    // A source that a repaint has taken away can't tell the page that its drag is over.
    this.send('dragend', drag.source.isConnected ? drag.source : document.body, drag);
    drag.ghost.remove();
    drag.source.classList.remove('touch-drag-source');
    document.body.classList.remove('touch-item-dragging');
  }

  private onDown(event: PointerEvent): void {
    this.swallowClickUntil = -1;
    if (event.pointerType === 'mouse' || !this.hud.isMobileLayout()) return;
    const source = event.target instanceof Element && event.target.closest<HTMLElement>('#ui [draggable="true"]');
    if (!source || source.closest('#mobile-controls')) return;
    this.end();
    this.drag = {
      pointerId: event.pointerId,
      source,
      from: event,
      timer: window.setTimeout(() => this.arm(), ARM_MS),
      ghost: null,
      data: null,
      over: null,
      accepted: false,
      moved: false,
    };
  }

  private arm(): void {
    const { drag } = this;
    if (!drag) return;
    drag.data = new DataTransfer();
    if (!drag.source.isConnected || !this.send('dragstart', drag.source, drag)) {
      this.drag = null;
      return;
    }
    haptics.pulse(12);
    // An ability can't be thrown away.
    this.ground.hidden = itemDrag.stack === null;
    drag.ghost = makeElement('div', { class: 'touch-drag-ghost', 'aria-hidden': 'true' });
    drag.ghost.style.backgroundImage = iconOf(drag.source);
    document.body.append(drag.ghost);
    document.body.classList.add('touch-item-dragging');
    drag.source.classList.add('touch-drag-source');
    capturePointer(drag.source, drag.pointerId);
    this.follow(drag, drag.from);
  }

  private onMove(event: PointerEvent): void {
    const { drag } = this;
    if (event.pointerId !== drag?.pointerId) return;
    const far = Math.hypot(event.clientX - drag.from.clientX, event.clientY - drag.from.clientY) > SLOP;
    if (!drag.ghost) {
      if (far) this.end();
      return;
    }
    event.preventDefault();
    if (far && !drag.moved) this.hud.hideTooltip();
    drag.moved ||= far;
    this.follow(drag, event);
  }

  private onUp(event: PointerEvent): void {
    const { drag } = this;
    if (event.pointerId !== drag?.pointerId) return;
    if (drag.ghost) {
      event.preventDefault();
      // A hold that looked at the thing, or took it elsewhere, was no tap on it.
      this.swallowClickUntil = event.timeStamp + ECHO_MS;
      if (drag.moved) {
        this.follow(drag, event);
        if (drag.accepted) this.send('drop', drag.over, drag);
        else this.refuse(drag.over);
      }
    }
    this.end();
  }

  private follow(drag: Drag, { clientX, clientY }: PointerEvent): void {
    drag.ghost?.style.setProperty('--touch-drag-x', `${clientX}px`);
    drag.ghost?.style.setProperty('--touch-drag-y', `${clientY}px`);
    if (!drag.moved) return;
    const found = document.elementFromPoint(clientX, clientY);
    // Windows fill the screen, so a strip along its lower edge stands for the world behind them.
    const over = found && this.ground.contains(found) ? byId('game-canvas') : found;
    if (over !== drag.over) {
      this.send('dragleave', drag.over, drag);
      drag.over = over;
      this.send('dragenter', over, drag);
    }
    drag.accepted = !this.send('dragover', over, drag);
    this.ground.classList.toggle('live', over?.id === 'game-canvas');
  }

  /** The world says best why it won't have a thing worn there. */
  private refuse(over: Element | null): void {
    const slot = over?.closest<HTMLElement>(SLOTS);
    const { stack } = itemDrag;
    if (!slot) return;
    if (slot.dataset.equipSlot && stack) {
      const equipSlot = slot.dataset.equipSlot as EquipSlot;
      withStack(this.hud, stack, (ref) => this.hud.world().equipItemToSlot(stack.seen.itemId, equipSlot, ref));
    } else this.hud.showError(localizeSystemText(itemMessages.wrongEquipSlot));
  }

  /** False when somebody took the event for his own. */
  private send(type: string, target: Element | null, { data, from }: Drag): boolean {
    const { clientX, clientY } = from;
    const event = new DragEvent(type, { bubbles: true, cancelable: true, dataTransfer: data, clientX, clientY });
    return target?.dispatchEvent(event) ?? true;
  }
}
