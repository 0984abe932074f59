import { signal } from '@preact/signals';
import { lookupAdminText } from '../language/adminText';
import { hasAdminPermission } from '../rights';
import {
  AdminApiError,
  adminLogin,
  clearAdminCredentials,
  endAdminToken,
  fetchAdminMe,
  readAdminToken,
  readAdminUserName,
} from './adminApi';
import { adminErrorText } from './errorText';

interface SessionState {
  token: string | null;
  name: string;
  roles: readonly string[];
  permissions: readonly string[];
  dailyRewards: boolean;
  /** Roles and permissions are known for this token. */
  permissionsLoaded: boolean;
  hydrateFailed: boolean;
  loginError: string;
  sessionMessage: string;
  twoFactorRequired: boolean;
}

const SIGNED_OUT = {
  token: null,
  roles: [],
  permissions: [],
  dailyRewards: false,
  permissionsLoaded: false,
  hydrateFailed: false,
  twoFactorRequired: false,
};

/** Whatever is read of it here redraws what shows it, whenever it changes. */
export class AdminSession {
  private readonly state = signal<SessionState>({
    ...SIGNED_OUT,
    token: readAdminToken(),
    name: readAdminUserName(),
    loginError: '',
    sessionMessage: '',
  });

  get current(): SessionState {
    return this.state.value;
  }

  get authed(): boolean {
    return this.current.token !== null;
  }

  can(permission: string): boolean {
    return hasAdminPermission(this.current.permissions, permission);
  }

  /** Of the staff's own accounts nothing is changed but by who manages the staff. */
  mayChange({ isAdmin }: { isAdmin: boolean }): boolean {
    return this.can(isAdmin ? 'staff.manage' : 'moderation.act');
  }

  async login(username: string, password: string, code = '', recoveryCode = ''): Promise<void> {
    this.change({ loginError: '', sessionMessage: '' });
    try {
      const answer = await adminLogin(username, password, code, recoveryCode);
      if ('twoFactorRequired' in answer) {
        this.change({ twoFactorRequired: true });
        return;
      }
      const { username: name, roles, permissions, dailyRewards } = answer;
      const token = readAdminToken();
      this.change({ name, roles, permissions, dailyRewards, token, permissionsLoaded: true, twoFactorRequired: false });
    } catch (error) {
      const known = error instanceof AdminApiError;
      this.change({ loginError: known ? adminErrorText(error.message) : lookupAdminText('auth.loginFailed') });
    }
  }

  /** After a start with a stored token: what may its owner do? */
  async hydrate(): Promise<void> {
    const { token, permissionsLoaded } = this.state.peek();
    if (token === null || permissionsLoaded) return;
    this.change({ hydrateFailed: false });
    try {
      const { username: name, roles, permissions, dailyRewards } = await fetchAdminMe();
      this.change({ name, roles, permissions, dailyRewards, permissionsLoaded: true });
    } catch (error) {
      if (!this.handleAuthFailure(error)) this.change({ hydrateFailed: true });
    }
  }

  /** With a message for who hasn't asked for it: his token has ended already. */
  logout(sessionMessage = ''): void {
    if (!sessionMessage) endAdminToken();
    clearAdminCredentials();
    this.change({ ...SIGNED_OUT, sessionMessage });
  }

  /** Offered every failure first. True: the sign-in had ended, and the sign-in form says so. */
  handleAuthFailure(error: unknown): boolean {
    if (!(error instanceof AdminApiError) || error.status !== 401) return false;
    this.logout(lookupAdminText('auth.sessionExpired'));
    return true;
  }

  private change(changes: Partial<SessionState>): void {
    this.state.value = { ...this.state.peek(), ...changes };
  }
}

export const adminSession = new AdminSession();
