// Tab picks targets, so another key leads to what stands on the picture, one after the other, and back to the game.
import { byId } from '../kit/elements';
import { hasBox } from '../kit/focus';

const OPEN_WINDOWS = '[data-window-open]';
/** The most pressing first. Those of a group and the panels are there only once they have been fetched. */
const PANES = [
  'reconnect-overlay',
  'prompt-stack',
  'death-panel',
  'loot-rolls',
  'fiesta-augments',
  'race-start-btn',
  OPEN_WINDOWS,
  'party-frames',
  'target-frame',
  'player-frame',
  'chatlog-wrap',
  'target-auras-window',
  'meters-window',
  'heal-window',
  'threat-window',
  'delve-tracker',
  'bg-scoreboard',
  'gpu-notice',
  'perf-nudge',
  'update-notice',
  'desktop-update-toast',
  'qel-diagnostics-panel',
  'perf-monitor',
];
const CONTROLS = 'input, button:not(:disabled, .tf-move-btn, .party-collapse), .party-frame';

function firstStopIn(pane: HTMLElement): HTMLElement | null {
  if (pane.hidden || pane.style.display === 'none') return null;
  if (pane.matches(`.unit-frame, button, [role=button], ${OPEN_WINDOWS}`)) return pane;
  const controls = [...pane.querySelectorAll<HTMLElement>(CONTROLS)];
  return controls.find((control) => !control.closest('[hidden]') && hasBox(control)) ?? null;
}

export function focusNextPane(): void {
  const panes = PANES.flatMap((id) =>
    id === OPEN_WINDOWS ? [...document.querySelectorAll<HTMLElement>(id)] : (document.getElementById(id) ?? []),
  );
  const isWindow = (pane?: HTMLElement) => pane?.matches(OPEN_WINDOWS) ?? false;
  const present = panes.findIndex((pane) => pane.contains(document.activeElement));
  // Out of a window as well, what waits for his answer comes first.
  const waiting = isWindow(panes[present]) ? panes.slice(0, panes.findIndex(isWindow)) : [];
  const next = [...waiting, ...panes.slice(present + 1)].map(firstStopIn).find(Boolean);
  (next ?? byId('game-canvas')).focus();
}
