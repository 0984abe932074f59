import './statusLine.css';
import { LANGUAGE_CHANGE_EVENT } from '../../language/page';
import { type TextKey, translate } from '../../language/translate';

interface StatusLine {
  /** Null hides it. */
  show(key: TextKey | null): void;
  remove(): void;
}

/** One quiet line about the game's pace, with a button that sends it away. It follows the language. */
export function createStatusLine(
  id: 'gpu-notice' | 'perf-nudge' | 'update-notice',
  dismissKey: TextKey,
  onDismiss: () => void,
): StatusLine {
  const root = document.createElement('div');
  const message = document.createElement('span');
  const dismiss = document.createElement('button');
  root.id = id;
  root.className = 'status-line';
  root.hidden = true;
  root.setAttribute('role', 'status');
  root.setAttribute('aria-live', 'polite');
  message.className = `${id}-message`;
  dismiss.className = `${id}-dismiss`;
  dismiss.type = 'button';
  root.append(message, dismiss);
  let shown: TextKey | null = null;
  const render = (): void => {
    root.hidden = shown === null;
    if (shown) message.textContent = translate(shown);
    dismiss.textContent = translate(dismissKey);
  };
  dismiss.addEventListener('click', onDismiss);
  document.addEventListener(LANGUAGE_CHANGE_EVENT, render);
  document.body.append(root);
  return {
    show(key) {
      shown = key;
      render();
    },
    remove() {
      document.removeEventListener(LANGUAGE_CHANGE_EVENT, render);
      root.remove();
    },
  };
}
