import { byId, within } from '../../../ui/kit/elements';
import { type TextKey, translate } from '../../language/translate';
import { localizeApiError } from '../../session/api/errorText';

export const input = (id: string): HTMLInputElement => byId<HTMLInputElement>(id);
export const isEmailAddress = (text: string): boolean => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text);

export function onClick(id: string, act: () => void): void {
  byId(id).addEventListener('click', act);
}

/** The line under a form that says how it went. */
export class MessageLine {
  constructor(private readonly id: string) {}

  clear(): void {
    this.write('', '');
  }
  say(key: TextKey): void {
    this.write(translate(key), 'is-success');
  }
  hint(key: TextKey): void {
    this.write(translate(key), '');
  }
  refuse(key: TextKey): void {
    this.write(translate(key), 'is-error');
  }
  fail(error: unknown): void {
    this.write(localizeApiError(error), 'is-error');
  }

  private write(text: string, style: string): void {
    const line = byId(this.id);
    line.textContent = text;
    for (const name of ['is-success', 'is-error']) line.classList.toggle(name, name === style);
    if (text) line.scrollIntoView({ block: 'nearest' });
  }
}

/** Runs a button's call. The button rests meanwhile, so that nothing is sent twice; a failure goes to the line. */
export async function whileBusy(button: HTMLButtonElement, line: MessageLine, work: () => unknown): Promise<void> {
  if (button.disabled) return;
  const hadFocus = document.activeElement === button;
  button.disabled = true;
  line.clear();
  try {
    await work();
  } catch (error) {
    line.fail(error);
  } finally {
    button.disabled = false;
    if (hadFocus && [document.body, button].includes(document.activeElement as HTMLElement)) button.focus();
  }
}

export function onSubmit(formId: string, line: MessageLine, work: () => unknown, after?: () => void): void {
  const form = byId<HTMLFormElement>(formId);
  // The browser's own bubbles would speak its language, not the player's.
  form.noValidate = true;
  form.addEventListener('submit', (event) => {
    event.preventDefault();
    void whileBusy(within<HTMLButtonElement>(form, '[type=submit]'), line, work).then(after);
  });
}

/** Marks a field that has its own error line, or takes the mark away. Answers `valid`. */
export function markField(id: string, valid: boolean): boolean {
  const field = input(id);
  field.classList.toggle('user-invalid-fallback', !valid);
  if (valid) field.removeAttribute('aria-invalid');
  else field.setAttribute('aria-invalid', 'true');
  byId(`${id}-error`).hidden = valid;
  return valid;
}

/** One field takes both: six digits are the app's code, anything else is tried as a recovery code. */
export function splitSecondFactor(typed: string): [code: string, recoveryCode: string] {
  const bare = typed.replace(/\s/g, '');
  return /^\d{6}$/.test(bare) ? [bare, ''] : ['', bare];
}
