import '../../language/en/onlineScreens';
import { makeElement, within } from '../../../ui/kit/elements';
import { LANGUAGE_CHANGE_EVENT, markText } from '../../language/page';
import { translate } from '../../language/translate';
import { enableOnceRead } from '../arrival/fatalOverlay';

const COUNTDOWN_BEAT_MS = 250;

let countdown: ReturnType<typeof setInterval> | undefined;

function createReconnectingOverlay(): HTMLElement {
  const spinner = makeElement('i', { class: 'reconnect-spinner' });
  const leave = makeElement('button', { type: 'button', class: 'btn' });
  markText(leave, 'errors.returnToLogin');
  leave.addEventListener('click', () => location.reload());
  enableOnceRead(leave);
  const panel = makeElement('div', { class: 'panel ridge' }, spinner, makeElement('p'), leave);
  return document.body.appendChild(
    makeElement('div', { id: 'reconnect-overlay', class: 'fatal-overlay', role: 'status' }, panel),
  );
}

/** The picture stays behind it, so that the player sees what he is coming back to. */
export function showReconnectingOverlay(attempt: number, maxAttempts: number, nextAttemptAt: number): void {
  const line = within(document.getElementById('reconnect-overlay') ?? createReconnectingOverlay(), 'p');
  const write = (): void => {
    const seconds = Math.ceil((nextAttemptAt - Date.now()) / 1000);
    const key = seconds > 0 ? 'loading.reconnectingAttempt' : 'loading.reconnectingNow';
    const text = translate(key, { attempt, maxAttempts, seconds });
    if (line.textContent !== text) line.textContent = text;
  };
  write();
  clearInterval(countdown);
  countdown = setInterval(write, COUNTDOWN_BEAT_MS);
}

export function hideReconnectingOverlay(): void {
  clearInterval(countdown);
  document.getElementById('reconnect-overlay')?.remove();
}

export function createSpectateBadge(): { update(name: string | null): void } {
  const attributes = { id: 'spectate-badge', class: 'panel', role: 'status', 'aria-live': 'polite', hidden: '' };
  const badge = document.body.appendChild(makeElement('div', attributes));
  let watched: string | null = null;
  const write = (): void => {
    badge.hidden = watched === null;
    badge.textContent = watched && translate('hudChrome.spectate.banner', { name: watched });
  };
  document.addEventListener(LANGUAGE_CHANGE_EVENT, write);
  return {
    update(name) {
      if (name === watched) return;
      watched = name;
      write();
    },
  };
}
