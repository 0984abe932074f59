import { type TextKey, translate } from '../../game/language/translate';
import { readRecord, remove, type StorageKey, writeJson } from '../../game/settings/storage';
import { placeAt } from '../hud/popups/placement';
import { capturePointer } from '../hud/windowGestures';
import { append } from '../kit/elements';
import { uiIconHtml } from '../kit/uiIcons';

const KEY_STEP = 10; // screen pixels
const ARROWS: Record<string, [number, number]> = {
  ArrowLeft: [-1, 0],
  ArrowRight: [1, 0],
  ArrowUp: [0, -1],
  ArrowDown: [0, 1],
};

/** How far an arrow key moves a frame, in screen pixels; with Shift, by one. */
export function arrowStep({ key, shiftKey }: KeyboardEvent): { x: number; y: number } | null {
  const direction = ARROWS[key];
  const step = shiftKey ? 1 : KEY_STEP;
  return direction ? { x: direction[0] * step, y: direction[1] * step } : null;
}

interface MovableFrameConfig {
  frame: HTMLElement;
  storageKey: StorageKey;
  unlockLabelKey: TextKey;
  lockLabelKey: TextKey;
  /** Style pixels, for a frame that is hidden and measures nothing. */
  fallbackSize: { width: number; height: number };
  uiScale(): number;
  isMobileLayout(): boolean;
  onPositioned?(): void;
}

/** A frame that the player may unlock and put elsewhere, by dragging or by the arrow keys. */
export class MovableFrame {
  /** Screen pixels; null while the frame stands where the style sheet puts it. */
  private pos: { x: number; y: number } | null = null;
  private unlocked = false;
  private grab: { pointerId: number; x: number; y: number } | null = null;
  private readonly button;

  constructor(private readonly config: MovableFrameConfig) {
    const { frame } = config;
    this.button = append(frame, 'button', 'tf-move-btn');
    this.button.innerHTML = uiIconHtml('lock');
    this.button.setAttribute('aria-keyshortcuts', Object.keys(ARROWS).join(' '));
    this.button.addEventListener('click', (event) => {
      event.stopPropagation();
      this.unlocked = !this.unlocked;
      this.relocalize();
      // Arrow keys move it now, and a mouse press has left the focus with the game.
      if (this.unlocked) this.button.focus();
    });
    this.button.addEventListener('keydown', (event) => this.onKeyMove(event));
    frame.addEventListener('pointerdown', (event) => this.onMoveStart(event));
    frame.addEventListener('click', () => this.canMove && this.button.focus());
    document.addEventListener('pointermove', (event) => {
      if (event.pointerId === this.grab?.pointerId)
        this.moveTo(event.clientX - this.grab.x, event.clientY - this.grab.y);
    });
    for (const type of ['pointerup', 'pointercancel'] as const) {
      document.addEventListener(type, (event) => {
        if (event.pointerId !== this.grab?.pointerId) return;
        this.grab = null;
        this.persist();
      });
    }
    const { x, y } = readRecord(config.storageKey) ?? {};
    if (typeof x === 'number' && typeof y === 'number') this.pos = { x, y };
    this.relocalize();
  }

  get isDetached(): boolean {
    return this.pos !== null && !this.config.isMobileLayout();
  }

  get isUnlocked(): boolean {
    return this.unlocked;
  }

  relocalize(): void {
    const { button, config, unlocked } = this;
    button.title = translate(unlocked ? config.lockLabelKey : config.unlockLabelKey);
    button.setAttribute('aria-label', button.title);
    button.setAttribute('aria-pressed', String(unlocked));
    config.frame.classList.toggle('tf-unlocked', unlocked);
  }

  /** After the screen, its scale or its layout changed. */
  reapplyPosition(): void {
    const { frame, fallbackSize, uiScale } = this.config;
    frame.classList.toggle('detached', this.isDetached);
    if (this.pos && this.isDetached) {
      const rect = frame.getBoundingClientRect();
      const hidden = { width: fallbackSize.width * uiScale(), height: fallbackSize.height * uiScale() };
      this.pos = placeAt(frame, this.pos.x, this.pos.y, uiScale(), rect.width > 0 ? rect : hidden);
    } else {
      for (const side of ['left', 'top', 'right', 'bottom']) frame.style.removeProperty(side);
    }
    this.config.onPositioned?.();
  }

  reset(): void {
    this.grab = this.pos = null;
    this.unlocked = false;
    remove(this.config.storageKey);
    this.reapplyPosition();
    this.relocalize();
  }

  private get canMove(): boolean {
    return this.unlocked && !this.config.isMobileLayout();
  }

  private moveTo(x: number, y: number): void {
    this.pos = { x, y };
    this.reapplyPosition();
  }

  private persist(): void {
    if (this.pos) writeJson(this.config.storageKey, this.pos);
  }

  private onMoveStart(event: PointerEvent): void {
    if (event.button !== 0 || !this.canMove || (event.target as Element).closest('button')) return;
    event.preventDefault();
    const { left, top } = this.config.frame.getBoundingClientRect();
    this.grab = { pointerId: event.pointerId, x: event.clientX - left, y: event.clientY - top };
    capturePointer(this.config.frame, event.pointerId);
  }

  private onKeyMove(event: KeyboardEvent): void {
    const step = arrowStep(event);
    if (!step || !this.canMove) return;
    event.preventDefault();
    event.stopPropagation();
    const { left, top } = this.config.frame.getBoundingClientRect();
    this.moveTo(left + step.x, top + step.y);
    this.persist();
  }
}
