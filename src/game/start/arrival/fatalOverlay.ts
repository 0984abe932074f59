import { makeElement } from '../../../ui/kit/elements';
import { translate } from '../../language/translate';
import { loadingScreen } from './loadingScreen';
import { clearResumeMarker } from './resumeMarker';

const LONGEST_MESSAGE = 200;

export function technicalErrorMessage(error: unknown): string {
  return (error instanceof Error ? error.message : String(error)).slice(0, LONGEST_MESSAGE);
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
      { id: 'disconnect-overlay', class: 'fatal-overlay', role: 'alertdialog', 'aria-label': message },
      panel,
    ),
  );
  button.focus();
}

export function showBuildFailure(error: unknown): void {
  console.error(error);
  showDisconnectOverlay(translate('loading.rendererFailed', { error: technicalErrorMessage(error) }), {
    buttonLabel: translate('errors.reload'),
  });
}
