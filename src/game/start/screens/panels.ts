import { byId } from '../../../ui/kit/elements';
import { FADE_MS, prefersNoFades, showTopView, syncStage } from './topViews';

export type StartPanel =
  | '#mode-select'
  | '#login-panel'
  | '#forgot-panel'
  | '#reset-panel'
  | '#discord-choice-panel'
  | '#realm-panel'
  | '#charselect-panel'
  | '#charcreate-panel'
  | '#offline-select'
  | '#handoff-panel';

const TRANSITION_CLASSES = ['panel-transition', 'panel-fade-out', 'panel-fade-in'];

/** The step of a fade that is under way, so that a new switch can finish it cleanly. */
let pending: { timer: ReturnType<typeof setTimeout>; finish(): void } | null = null;
const arrivals = new Map<StartPanel, () => void>();

/** What a panel does at the moment it appears, such as taking over the preview. */
export function onPanelShown(selector: StartPanel, arrive: () => void): void {
  arrivals.set(selector, arrive);
}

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
  showTopView('#hero-view');
  // A phone's keyboard would stay up over the next panel.
  document.querySelector<HTMLElement>('input:focus, textarea:focus')?.blur();
  clearTimeout(pending?.timer);
  pending?.finish();
  const next = byId(selector.slice(1));
  const panels = [...document.querySelectorAll<HTMLElement>('.start-panel')];
  const shown = panels.find((panel) => !panel.hidden);
  const swap = (): void => {
    document.body.dataset.startPanel = next.id;
    for (const panel of panels) panel.hidden = panel !== next;
    byId('title-logo').hidden = next.classList.contains('stage-panel');
    syncStage();
    arrivals.get(selector)?.();
    // The control that was pressed has gone; a keyboard must not have to start over.
    const handFocus = () => focus?.focus({ preventScroll: true });
    // Whoever writes there by then would find the rest of his password in the first field.
    if (byId('hero-view').hidden) setTimeout(() => next.contains(document.activeElement) || handFocus(), FADE_MS);
    else handFocus();
  };
  if (!shown || shown === next || prefersNoFades()) swap();
  else {
    fade(shown, 'out', () => {
      swap();
      fade(next, 'in');
    });
  }
}
