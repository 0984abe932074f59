import '../../game/language/en/delveWindows';
import { formatNumber, textHtml } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import type { HudServices } from '../hud/services';
import { makeElement } from '../kit/elements';

export interface RiftTrackerView {
  /** From 1. */
  floor: number;
  floorCount: number;
  /** Until the way back to the world closes; null where it never does, or has. */
  timerSeconds: number | null;
}

export function riftTrackerView(
  { riftFloor, riftEventExpiresAtMs }: Pick<GameWorld, 'riftFloor' | 'riftEventExpiresAtMs'>,
  now: number,
): RiftTrackerView | null {
  if (!riftFloor) return null;
  const left = riftEventExpiresAtMs === null ? 0 : Math.ceil((riftEventExpiresAtMs - now) / 1000);
  return { floor: riftFloor.floorIndex + 1, floorCount: riftFloor.floorCount, timerSeconds: left > 0 ? left : null };
}

export function clockText(seconds: number): string {
  const [hours, minutes] = [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60];
  const leading = (value: number) => formatNumber(value, { maximumFractionDigits: 0 });
  const trailing = (value: number) => formatNumber(value, { minimumIntegerDigits: 2, maximumFractionDigits: 0 });
  const rest = trailing(Math.floor(seconds) % 60);
  return hours > 0
    ? translate('hudChrome.riftTracker.clockHms', { hours: leading(hours), minutes: trailing(minutes), seconds: rest })
    : translate('hudChrome.riftTracker.clockMs', { minutes: leading(minutes), seconds: rest });
}

export class RiftTracker {
  private readonly root = makeElement('div', { id: 'rift-tracker', class: 'on-world', 'data-covers-world': '' });
  private lastSignature = '';

  constructor(
    private readonly hud: HudServices,
    stack: HTMLElement,
  ) {
    stack.append(this.root);
  }

  update(): void {
    const view = riftTrackerView(this.hud.world(), Date.now());
    const signature = view ? `${view.floor} ${view.floorCount} ${view.timerSeconds}` : '';
    if (signature === this.lastSignature) return;
    this.lastSignature = signature;
    document.body.classList.toggle('in-rift', view !== null);
    if (!view) {
      this.root.textContent = '';
      return;
    }
    const { floor, floorCount, timerSeconds } = view;
    this.root.innerHTML = `<h3 class="section">${textHtml('hudChrome.riftTracker.title')}</h3>
      <div class="qt-obj">${textHtml('hudChrome.riftTracker.floor', { current: floor, total: floorCount })}</div>
      ${timerSeconds === null ? '' : `<div class="qt-obj">${textHtml('hudChrome.riftTracker.closesIn', { time: clockText(timerSeconds) })}</div>`}`;
  }

  relocalize(): void {
    this.lastSignature = '-';
    this.update();
  }
}
