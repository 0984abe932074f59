import type { HudServices } from '../hud/services';
import { byId } from '../kit/elements';

const GAP = 14; // style pixels

/** Lets the party frames step down when the player has put his target's frame, or its effects, in their place. */
export class PartyBelowTargetPainter {
  private readonly target = byId('target-frame');
  private readonly effects = byId('tf-debuffs');
  private measuredFor = '';

  constructor(
    private readonly hud: HudServices,
    private readonly frames: HTMLElement,
  ) {}

  /** The next update measures again. */
  invalidate(): void {
    this.measuredFor = '';
  }

  /** Measures only when something has happened that could move a box. */
  update(memberCount: number): void {
    const { target, effects, frames } = this;
    // Where its style sheet puts it, the target is far away; frames that the player has placed stay there.
    const mayMeet = target.classList.contains('detached') && target.style.display !== 'none';
    const active = mayMeet && !frames.classList.contains('detached');
    const key = active
      ? `${memberCount}|${frames.className}|${effects.childElementCount}|${target.style.cssText}`
      : 'off';
    if (key === this.measuredFor) return;
    this.measuredFor = key;
    frames.style.removeProperty('--below-target');
    if (!active) return;

    const own = frames.getBoundingClientRect();
    const boxes = [target, ...(effects.childElementCount > 0 ? [effects] : [])].map((box) =>
      box.getBoundingClientRect(),
    );
    const meets = (box: DOMRect) => box.left < own.right && box.right > own.left && box.top < own.bottom;
    if (!boxes.some(meets)) return;
    const bottom = Math.max(...boxes.map((box) => box.bottom)) / this.hud.uiScale();
    frames.style.setProperty('--below-target', `${(bottom + GAP).toFixed(1)}px`);
  }
}
