import { useState } from 'preact/hooks';
import { lookupAdminText } from '../language/adminText';
import { adminSession } from '../session/adminSession';
import { LanguageMenu } from './LanguageMenu';

/** One field for both: an app's code is six digits, and a recovery code is never that. */
export function splitSecondFactor(entry: string): { code: string; recoveryCode: string } {
  const typed = entry.trim();
  const digits = typed.replace(/\s/g, '');
  return /^\d{6}$/.test(digits) ? { code: digits, recoveryCode: '' } : { code: '', recoveryCode: typed };
}

export function AdminLoginPage() {
  const { twoFactorRequired, loginError, sessionMessage } = adminSession.current;
  const [busy, setBusy] = useState(false);

  async function submit(event: SubmitEvent): Promise<void> {
    event.preventDefault();
    const fields = new FormData(event.currentTarget as HTMLFormElement);
    const typed = (name: string) => String(fields.get(name) ?? '');
    const { code, recoveryCode } = twoFactorRequired
      ? splitSecondFactor(typed('second'))
      : { code: '', recoveryCode: '' };
    setBusy(true);
    await adminSession.login(typed('username').trim(), typed('password'), code, recoveryCode);
    setBusy(false);
  }

  return (
    <main class="login-page">
      <form class="card" onSubmit={submit}>
        <h1>{lookupAdminText('app.title')}</h1>
        <label>
          {lookupAdminText('auth.username')}
          <input name="username" autocomplete="username" autocapitalize="none" spellcheck={false} required />
        </label>
        <label>
          {lookupAdminText('auth.password')}
          <input name="password" type="password" autocomplete="current-password" required />
        </label>
        {twoFactorRequired && (
          <label>
            {lookupAdminText('auth.twoFactorLabel')}
            <input
              name="second"
              autocomplete="one-time-code"
              placeholder={lookupAdminText('auth.twoFactorPlaceholder')}
              ref={(field) => field?.focus()}
              required
            />
            <small>{lookupAdminText('auth.twoFactorHint')}</small>
          </label>
        )}
        <button type="submit" class="primary" disabled={busy}>
          {lookupAdminText('auth.signIn')}
        </button>
        <p class="form-message" role="status">
          {loginError || sessionMessage}
        </p>
      </form>
      <LanguageMenu />
    </main>
  );
}
