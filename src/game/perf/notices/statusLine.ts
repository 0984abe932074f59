import './statusLine.css';
import { LANGUAGE_CHANGE_EVENT } from '../../language/page';
import { type TextKey, translate } from '../../language/translate';

interface StatusLine {
  /** Null hides it. */
  show(key: TextKey | null): void;
  remove(): void;
}

/** One quiet line, with a button that sends it away, and perhaps one that helps. It follows the language. */
export function createStatusLine(
  id: 'gpu-notice' | 'perf-nudge' | 'update-notice',
  dismissKey: TextKey,
  onDismiss: () => void,
  remedy?: { key: TextKey; act(): void },
): StatusLine {
  const root = document.createElement('div');
  const message = document.createElement('span');
  const help = document.createElement('button');
  const dismiss = document.createElement('button');
  root.id = id;
  root.className = 'status-line';
  root.hidden = true;
  root.setAttribute('role', 'status');
  root.setAttribute('aria-live', 'polite');
  message.className = `${id}-message`;
  dismiss.className = `${id}-dismiss`;
  help.type = dismiss.type = 'button';
  root.append(message, ...(remedy ? [help] : []), dismiss);
  let shown: TextKey | null = null;
  const render = (): void => {
    root.hidden = shown === null;
    if (shown) message.textContent = translate(shown);
    dismiss.textContent = translate(dismissKey);
    if (remedy) help.textContent = translate(remedy.key);
  };
  dismiss.addEventListener('click', onDismiss);
  help.addEventListener('click', () => remedy?.act());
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
