import { makeElement } from '../../../ui/kit/elements';
import { BUTTON } from '../../input/gamepad/padButtons';
import { translate } from '../../language/translate';
import { loadingScreen } from './loadingScreen';
import { clearResumeMarker } from './resumeMarker';

const LONGEST_MESSAGE = 200;
const READ_FIRST_MS = 1000;

export function technicalErrorMessage(error: unknown): string {
  return (error instanceof Error ? error.message : String(error)).slice(0, LONGEST_MESSAGE);
}

/** The game behind may still listen, and would open the chat by Enter. */
function keepKeysFor(button: HTMLButtonElement): void {
  addEventListener(
    'keydown',
    (event) => {
      event.stopPropagation();
      if (event.repeat) event.preventDefault();
      button.focus();
    },
    true,
  );
}

/** Pads are read by the game's frames, which may have ended, or never begun. */
function answerByPad(button: HTMLButtonElement): void {
  let wasDown = true;
  const look = (): void => {
    const isDown = navigator.getGamepads().some((pad) => pad?.buttons[BUTTON.A]?.pressed);
    if (isDown && !wasDown) button.click();
    wasDown = isDown;
    requestAnimationFrame(look);
  };
  // Some browsers keep pads from a page with a plain address.
  if ('getGamepads' in navigator) look();
}

/** Whoever was fighting or typing a moment ago has to see first what has happened. */
export function enableOnceRead(button: HTMLButtonElement, onEnabled?: () => void): void {
  button.disabled = true;
  setTimeout(() => {
    button.disabled = false;
    onEnabled?.();
  }, READ_FIRST_MS);
}

/** The end of the road, with a way back. The first message stays: later ones are only its consequences. */
export function showDisconnectOverlay(
  message: string,
  { keepResumeMarker = false, buttonLabel = translate('errors.returnToLogin') } = {},
): void {
  if (!keepResumeMarker) clearResumeMarker();
  loadingScreen.hide();
  if (document.getElementById('disconnect-overlay')) return;
  const button = makeElement('button', { type: 'button', class: 'btn btn-primary' }, buttonLabel);
  button.addEventListener('click', () => location.reload());
  const panel = makeElement('div', { class: 'panel ridge' }, makeElement('p', {}, message), button);
  document.body.append(
    makeElement(
      'div',
      {
        id: 'disconnect-overlay',
        class: 'fatal-overlay',
        role: 'alertdialog',
        'aria-modal': 'true',
        'aria-label': message,
      },
      panel,
    ),
  );
  // There is nothing left that the browser could ask about, and a pad can't answer it.
  addEventListener('beforeunload', (event) => event.stopImmediatePropagation(), true);
  keepKeysFor(button);
  answerByPad(button);
  enableOnceRead(button, () => button.focus());
}

export function showBuildFailure(error: unknown): void {
  console.error(error);
  showDisconnectOverlay(translate('loading.rendererFailed', { error: technicalErrorMessage(error) }), {
    buttonLabel: translate('errors.reload'),
  });
}
