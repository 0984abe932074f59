import { byId } from '../../kit/elements';
import { hasBox } from '../../kit/focus';
import { fitInto, SCREEN_MARGIN } from './placement';
import './tooltip.css';

const RIGHT_OF_POINTER = 14; // style pixels
const ABOVE_POINTER = 10;
const LONG_PRESS_MS = 950;
/** Pixels from which a held finger is on its way elsewhere. */
const PRESS_SLOP = 12;

/** The one tooltip of the page: beside a control, at the pointer, or in its corner for what is in the world. */
export class Tooltip {
  private readonly root = byId('tooltip');
  private owner: { control: HTMLElement; html: () => string } | null = null;
  private html = '';
  private width = 0;
  private height = 0;
  private x = 0;
  private y = 0;
  /** What the pointer rests on in the world: a steady hover paints once, and never over what the keys have since asked for. */
  private hovered = '';
  private tellsOfWorld = false;
  private peeked = false;

  constructor(
    private readonly uiScale: () => number,
    private readonly isMobileLayout: () => boolean,
  ) {}

  attach(control: HTMLElement, html: () => string): void {
    let pressed = false;
    let longPress = 0;
    let pressX = 0;
    let pressY = 0;
    const show = (x: number, y: number) => {
      this.paintAt(html(), x, y);
      this.owner = { control, html };
    };
    const showBeside = () => {
      // Whatever is measured after painting has the browser lay out the page once more.
      const { right, top, height } = control.getBoundingClientRect();
      const window = control.closest('.window')?.getBoundingClientRect();
      const middle = top + height / 2;
      show(right, middle);
      if (window) this.leaveWindow(window, middle);
    };
    const endPress = () => {
      clearTimeout(longPress);
      pressed = false;
    };
    const leave = () => {
      clearTimeout(longPress);
      if (this.owner?.control === control) this.hide();
    };
    control.addEventListener('pointerdown', (event) => {
      pressed = true;
      if (!this.isMobileLayout() || event.pointerType === 'mouse') return;
      clearTimeout(longPress);
      this.peeked = false;
      this.hide();
      pressX = event.clientX;
      pressY = event.clientY;
      longPress = window.setTimeout(() => {
        show(event.clientX, event.clientY);
        this.peeked = true;
      }, LONG_PRESS_MS);
    });
    control.addEventListener('pointermove', ({ pointerType, clientX, clientY }) => {
      if (pointerType !== 'mouse' && Math.hypot(clientX - pressX, clientY - pressY) > PRESS_SLOP)
        clearTimeout(longPress);
    });
    control.addEventListener('focusin', () => {
      if (control.dataset.suppressFocusTooltip === 'true') delete control.dataset.suppressFocusTooltip;
      else if (pressed) pressed = false;
      else showBeside();
    });
    const follow = (event: MouseEvent) => {
      // What a curtain uncovered under a pointer at rest hasn't been asked about.
      if (this.isMobileLayout() || document.body.classList.contains('pointer-rests')) return;
      if (this.owner?.control === control) this.moveTo(event.clientX, event.clientY);
      else show(event.clientX, event.clientY);
    };
    control.addEventListener('mouseenter', follow);
    control.addEventListener('mousemove', follow);
    control.addEventListener('mouseleave', leave);
    control.addEventListener('focusout', leave);
    control.addEventListener('pointerup', endPress);
    control.addEventListener('pointercancel', endPress);
  }

  paintAt(html: string, x: number, y: number): void {
    this.owner = null;
    this.paint(html, false);
    if (!html) return;
    this.width = this.root.offsetWidth;
    this.height = this.root.offsetHeight;
    this.moveTo(x, y);
  }

  /** The style sheet holds the corner, so nothing is measured in the middle of a frame. */
  showInCorner(signature: string, html: () => string): void {
    if (signature === this.hovered) return;
    this.hovered = signature;
    this.owner = null;
    this.root.style.transform = '';
    this.paint(html(), true);
    this.tellsOfWorld = true;
  }

  /** For a thing of the world that is too small to be told of far away in the corner. */
  showAtPointer(html: string, x: number, y: number): void {
    if (html !== this.hovered) this.paintAt(html, x, y);
    else if (this.tellsOfWorld) this.moveTo(x, y);
    else return;
    this.hovered = html;
    this.tellsOfWorld = true;
  }

  clearWorldHover(): void {
    this.hovered = '';
    if (this.tellsOfWorld) this.hide();
  }

  hide(): void {
    this.owner = null;
    this.hovered = '';
    this.paint('', false);
  }

  /** Keeps a tooltip true while the pointer rests: time runs out, and controls vanish without a `mouseleave`. */
  refreshSoon(): void {
    // It measures, so it waits until the frame is laid out.
    if (this.owner) setTimeout(() => this.refresh());
  }

  private refresh(): void {
    const { owner } = this;
    if (!owner) return;
    if (!hasBox(owner.control)) {
      this.hide();
      return;
    }
    const html = owner.html();
    if (html === this.html) return;
    this.paintAt(html, this.x, this.y);
    this.owner = owner;
  }

  consumePeek(): boolean {
    const { peeked } = this;
    this.peeked = false;
    return peeked;
  }

  /** Who steps from one control to the next wants to see where he may go on: it stands beside the window that has room there. */
  private leaveWindow(window: DOMRect, y: number): void {
    const needed = (this.width + RIGHT_OF_POINTER + SCREEN_MARGIN) * this.uiScale();
    if (innerWidth - window.right >= needed) this.moveTo(window.right, y);
    else if (window.left >= needed) this.moveTo(window.left - (this.width + 2 * RIGHT_OF_POINTER) * this.uiScale(), y);
  }

  private paint(html: string, inCorner: boolean): void {
    this.tellsOfWorld = false;
    this.root.classList.toggle('mob-tooltip', inCorner);
    if (html === this.html) return;
    this.html = html;
    this.root.innerHTML = html;
    this.root.style.display = html ? 'block' : 'none';
  }

  private moveTo(x: number, y: number): void {
    this.x = x;
    this.y = y;
    const scale = this.uiScale();
    let left = fitInto(x / scale + RIGHT_OF_POINTER, this.width, innerWidth / scale);
    const top = fitInto(y / scale - this.height - ABOVE_POINTER, this.height, innerHeight / scale);
    // Pressed into the corner, it would hide the very thing it tells of.
    if (left < x / scale && top + this.height > y / scale)
      left = fitInto(x / scale - RIGHT_OF_POINTER - this.width, this.width, innerWidth / scale);
    this.root.style.transform = `translate(${Math.round(left)}px, ${Math.round(top)}px)`;
  }
}
