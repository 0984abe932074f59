// An account without an address couldn't be recovered. Its player gives one, or logs out.
import { byId } from '../../../../ui/kit/elements';
import { ApiError } from '../../../session/api/request';
import { showTopView } from '../../screens/topViews';
import { api } from '../api';
import { input, isEmailAddress, MessageLine, onClick, onSubmit } from '../forms';
import { button, LONGEST, messageLine, mount, submitButton, text } from '../markup';
import { forgetAccount } from '../signedIn';
import { openLogin } from '../signIn/loginPanel';
import '../../../language/en/wallets';

const MARKUP = `<dialog id="recovery-email-modal" class="start-modal panel ridge front" aria-labelledby="recovery-email-title">
  <form id="recovery-email-form">
    ${text('h2', 'auth.recovery.title', 'id="recovery-email-title" class="auth-title"')}
    ${text('p', 'auth.recovery.body', 'class="auth-hint"')}
    <div class="auth-field">
      ${text('label', 'auth.recovery.label', 'for="recovery-email-input"')}
      <div class="auth-input"><input id="recovery-email-input" class="field" type="email" autocomplete="email"></div>
    </div>
    ${messageLine('id="recovery-email-error"')}
    <div class="auth-actions">
      ${button('auth.recovery.logOut', 'id="btn-recovery-email-logout"')}
      ${submitButton('auth.recovery.save', 'id="btn-recovery-email-submit"')}
    </div>
  </form>
</dialog>`;

const line = new MessageLine('recovery-email-error');
/** A browser closes a dialog at the second Escape whatever the page says. */
let answered = false;

const modal = () => byId<HTMLDialogElement>('recovery-email-modal');

/**
 * The flag has to be set before the dialog closes, or the close listener would take it for an
 * unwanted closing and open the dialog again.
 */
function close(): void {
  answered = true;
  modal().close();
}

/**
 * The address is trimmed first, and length and form are checked on what is left. An error other
 * than 409 is thrown on to onSubmit, and the dialog stays open for another try.
 */
async function submit(): Promise<void> {
  const field = input('recovery-email-input');
  const email = field.value.trim();
  if (email.length > LONGEST.email || !isEmailAddress(email)) {
    line.refuse('auth.recovery.invalid');
    field.focus();
    return;
  }
  try {
    await api.setInitialEmail(email);
  } catch (error) {
    if (!(error instanceof ApiError) || error.status !== 409) throw error;
    // It has one already, from another window perhaps.
    api.noteEmailKnown();
  }
  close();
}

/**
 * The request to the realm isn't awaited and its failure is dropped, so a player without a
 * connection gets out too. It is started before the account is forgotten here.
 */
function logOut(): void {
  void api.logout().catch(() => {});
  forgetAccount();
  close();
  showTopView('#hero-view');
  openLogin();
}

export function wireRecoveryEmailForm(): void {
  mount(document.body, MARKUP);
  onSubmit('recovery-email-form', line, submit);
  onClick('btn-recovery-email-logout', logOut);
  // This holds off the first Escape; the listener below opens the dialog again when the browser
  // closes it all the same.
  modal().addEventListener('cancel', (event) => event.preventDefault());
  modal().addEventListener('close', () => answered || modal().showModal());
}

/**
 * The form is mounted at the first call and reused after that. A call while it is open changes
 * nothing, so what he has typed isn't lost.
 */
export function askForRecoveryEmail(): void {
  if (!document.getElementById('recovery-email-modal')) wireRecoveryEmailForm();
  if (modal().open) return;
  // Has to be taken back before showing: a true left from an earlier answer would let Escape
  // dismiss the dialog.
  answered = false;
  byId<HTMLFormElement>('recovery-email-form').reset();
  line.clear();
  modal().showModal();
  input('recovery-email-input').focus();
}
