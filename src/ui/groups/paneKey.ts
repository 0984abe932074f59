import { byId } from '../kit/elements';

/** Tab picks targets, so this key leads to what stands on the picture, one after the other, and back to the game. */
const NEXT_PANE_KEY = 'F6';
/** The most pressing first. Those of a group are there only once it has been fetched. */
const PANES = ['prompt-stack', 'loot-rolls', 'party-frames', 'target-frame', 'player-frame'];
const CONTROLS = 'input, button:enabled:not(.tf-move-btn, .party-collapse), .party-frame';

function firstStopIn(pane: HTMLElement): HTMLElement | null {
  if (pane.style.display === 'none') return null;
  return pane.matches('.unit-frame') ? pane : pane.querySelector(CONTROLS);
}

export function onPaneKey(event: KeyboardEvent): void {
  if (event.code !== NEXT_PANE_KEY || event.defaultPrevented) return;
  event.preventDefault();
  const panes = PANES.flatMap((id) => document.getElementById(id) ?? []);
  const present = panes.findIndex((pane) => pane.contains(document.activeElement));
  const next = panes
    .slice(present + 1)
    .map(firstStopIn)
    .find(Boolean);
  (next ?? byId('game-canvas')).focus();
}
