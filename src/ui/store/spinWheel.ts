import { soundEffects } from '../../game/audio/soundEffects';
import { escapeHtml, formatNumber, textHtml } from '../../game/language/format';
import '../../game/language/en/store';
import { makeElement, within } from '../kit/elements';
import type { ModalFocusStack } from '../kit/focus';
import { uiIconHtml } from '../kit/uiIcons';
import './spinWheel.css';

/** In the order of the segments, clockwise from the top. */
export const wheelValues = [100, 5, 25, 10, 75, 15, 50, 20] as const;
const WHOLE_TURNS = 6;
const SPARKS = 8;
const RAYS = 12;

/** Degrees by which the wheel has turned when those points lie under the pointer. */
export function wheelLandingAngle(points: number): number {
  const index = wheelValues.indexOf(points as (typeof wheelValues)[number]);
  return 360 * WHOLE_TURNS - (Math.max(index, 0) * 360) / wheelValues.length;
}

const many = (count: number, kind: string) =>
  Array.from(
    { length: count },
    (_, index) => `<i class="${kind}" style="--turn: ${(index / count) * 360}deg"></i>`,
  ).join('');

/** Shows what the realm has drawn. Only the player closes it. */
export function openSpinOverlay(focus: ModalFocusStack, awarded: number, onClose: () => void): { close(): void } {
  const points = escapeHtml(formatNumber(awarded, { maximumFractionDigits: 0 }));
  const segments = wheelValues.map(
    (value, index) => `<span class="dr-segment" style="--i: ${index}"><b>+${value}</b></span>`,
  );
  const overlay = makeElement('div', { class: 'dr-spin-overlay' });
  overlay.innerHTML = `<div class="dr-spin-dialog" role="dialog" aria-modal="true" aria-label="${textHtml('hudChrome.dailyRewards.spinDialogTitle')}" tabindex="-1">
    <button type="button" class="x-btn dr-spin-close" aria-label="${textHtml('hudChrome.dailyRewards.spinClose')}">${uiIconHtml('close')}</button>
    <span class="dr-pointer"></span>
    <div class="dr-wheel" style="--land-angle: ${wheelLandingAngle(awarded)}deg">${segments.join('')}</div>
    <div class="dr-result" aria-live="polite"><b>${textHtml('hudChrome.dailyRewards.spinResult', { points })}</b>${many(SPARKS, 'dr-spark')}${many(RAYS, 'dr-ray')}</div></div>`;
  const trap = focus.open({ root: () => overlay });
  const close = (): void => {
    if (!overlay.isConnected) return;
    trap.release(true);
    overlay.remove();
    onClose();
  };
  overlay.addEventListener('keydown', (event) => {
    event.stopPropagation();
    if (event.key !== 'Escape') return;
    event.preventDefault();
    close();
  });
  overlay.addEventListener('pointerdown', ({ target }) => target === overlay && close());
  const button = within(overlay, '.dr-spin-close');
  button.addEventListener('click', close);
  document.body.append(overlay);
  button.focus({ preventScroll: true });
  soundEffects.cardShuffle();
  return { close };
}
