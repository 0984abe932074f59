import { byId } from '../../../ui/kit/elements';
import { mediaMatches } from '../../settings/device';

export type StartPanel = '#mode-select' | '#offline-select';

const FADE_MS = 150;
const TRANSITION_CLASSES = ['panel-transition', 'panel-fade-out', 'panel-fade-in'];

/** The step of a fade that is under way, so that a new switch can finish it cleanly. */
let pending: { timer: ReturnType<typeof setTimeout>; finish(): void } | null = null;

function fade(panel: HTMLElement, direction: 'in' | 'out', then?: () => void): void {
  panel.classList.add('panel-transition', `panel-fade-${direction}`);
  const finish = (): void => {
    pending = null;
    panel.classList.remove(...TRANSITION_CLASSES);
    if (direction === 'out') panel.hidden = true;
  };
  const timer = setTimeout(() => {
    finish();
    then?.();
  }, FADE_MS);
  pending = { timer, finish };
}

/** Exactly one panel shows; the body's `data-start-panel` names it for the style sheet. */
export function showStartPanel(selector: StartPanel, focus?: HTMLElement | null): void {
  clearTimeout(pending?.timer);
  pending?.finish();
  const next = byId(selector.slice(1));
  const panels = [...document.querySelectorAll<HTMLElement>('.start-panel')];
  const shown = panels.find((panel) => !panel.hidden);
  const swap = (): void => {
    document.body.dataset.startPanel = next.id;
    for (const panel of panels) panel.hidden = panel !== next;
    byId('title-logo').hidden = selector !== '#mode-select';
    // The control that was pressed has gone; a keyboard must not have to start over.
    focus?.focus({ preventScroll: true });
  };
  if (!shown || shown === next || mediaMatches('(prefers-reduced-motion: reduce)')) swap();
  else {
    fade(shown, 'out', () => {
      swap();
      fade(next, 'in');
    });
  }
}
