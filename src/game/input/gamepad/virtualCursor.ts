const PIXELS_A_SECOND = 900;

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
    for (const type of ['mousedown', 'mouseup', button === 0 ? 'click' : 'contextmenu'])
      this.send(element, type, { button });
  }

  /** Whoever is left and entered hears of it as from a mouse: inside out, then outside in. */
  private enter(element: Element | null): void {
    const old = this.hovered;
    if (element !== old) {
      this.hovered = element;
      old?.classList.remove('pad-hover');
      if (old) this.send(old, 'mouseout', { relatedTarget: element });
      for (let left = old; left; left = left.parentElement)
        if (!element || !left.contains(element)) this.send(left, 'mouseleave', { bubbles: false });
      element?.classList.add('pad-hover');
      if (element) this.send(element, 'mouseover');
      const entered: Element[] = [];
      for (let inner = element; inner; inner = inner.parentElement)
        if (!old || !inner.contains(old)) entered.unshift(inner);
      for (const each of entered) this.send(each, 'mouseenter', { bubbles: false });
    }
    if (element) this.send(element, 'mousemove');
  }

  private send(element: Element, type: string, more: MouseEventInit = {}): void {
    const place = { clientX: this.x, clientY: this.y };
    element.dispatchEvent(new MouseEvent(type, { bubbles: true, cancelable: true, view: window, ...place, ...more }));
  }
}
