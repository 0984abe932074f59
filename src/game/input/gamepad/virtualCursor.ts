const PIXELS_A_SECOND = 900;
/** No browser has given it to a pointer, so nothing can capture it. */
const POINTER_ID = -7;

/** A mouse pointer moved by a stick, for what has no other way to be reached. Pages hear the mouse's own events. */
export class VirtualCursor {
  x = innerWidth / 2;
  y = innerHeight / 2;
  private readonly arrow = document.createElement('div');
  private hovered: Element | null = null;

  constructor() {
    this.arrow.id = 'pad-cursor';
    this.arrow.hidden = true;
    document.body.append(this.arrow);
  }

  show(): void {
    this.arrow.hidden = false;
    this.moveBy(0, 0, 0);
  }

  hide(): void {
    if (this.arrow.hidden) return;
    this.arrow.hidden = true;
    this.enter(null);
  }

  /** Answers whether it moved. */
  moveBy(x: number, y: number, seconds: number): boolean {
    this.x = Math.min(innerWidth - 1, Math.max(0, this.x + x * PIXELS_A_SECOND * seconds));
    this.y = Math.min(innerHeight - 1, Math.max(0, this.y + y * PIXELS_A_SECOND * seconds));
    this.arrow.style.transform = `translate(${this.x}px, ${this.y}px)`;
    this.enter(document.elementFromPoint(this.x, this.y));
    return x !== 0 || y !== 0;
  }

  click(button: 0 | 2): void {
    const element = document.elementFromPoint(this.x, this.y);
    if (!element) return;
    const held = { button, buttons: button === 0 ? 1 : 2 };
    this.point(element, 'pointerdown', held);
    this.send(element, 'mousedown', held);
    this.point(element, 'pointerup', { button });
    this.send(element, 'mouseup', { button });
    // One click of a mouse: without the count it would pass for a key's.
    this.send(element, button === 0 ? 'click' : 'contextmenu', { button, detail: 1 });
  }

  /** Whoever is left and entered hears of it as from a mouse: inside out, then outside in. */
  private enter(element: Element | null): void {
    const old = this.hovered;
    if (element !== old) {
      this.hovered = element;
      old?.classList.remove('pad-hover');
      if (old) this.send(old, 'mouseout', { relatedTarget: element });
      for (let left = old; left; left = left.parentElement)
        if (!element || !left.contains(element)) {
          this.point(left, 'pointerleave', { bubbles: false });
          this.send(left, 'mouseleave', { bubbles: false });
        }
      element?.classList.add('pad-hover');
      if (element) this.send(element, 'mouseover');
      const entered: Element[] = [];
      for (let inner = element; inner; inner = inner.parentElement)
        if (!old || !inner.contains(old)) entered.unshift(inner);
      for (const each of entered) this.send(each, 'mouseenter', { bubbles: false });
    }
    if (!element) return;
    this.point(element, 'pointermove');
    this.send(element, 'mousemove');
  }

  private send(element: Element, type: string, more: MouseEventInit = {}): void {
    element.dispatchEvent(new MouseEvent(type, { ...this.manner(), ...more }));
  }

  /** Maps and menus listen to pointers. */
  private point(element: Element, type: string, more: PointerEventInit = {}): void {
    const pointer = { pointerId: POINTER_ID, pointerType: 'mouse', isPrimary: true };
    element.dispatchEvent(new PointerEvent(type, { ...this.manner(), ...pointer, ...more }));
  }

  private manner(): MouseEventInit {
    return { bubbles: true, cancelable: true, view: window, clientX: this.x, clientY: this.y };
  }
}
