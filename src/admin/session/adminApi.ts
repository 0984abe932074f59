// The console's one way to the realm, and where it keeps the operator's token.

import { dropKept, keep, readKept } from './kept';

const TOKEN_KEY = 'quillmarch_admin_token';
const NAME_KEY = 'quillmarch_admin_user';

export const readAdminToken = (): string | null => readKept(TOKEN_KEY);
export const readAdminUserName = (): string => readKept(NAME_KEY) ?? '';

export function clearAdminCredentials(): void {
  dropKept(TOKEN_KEY);
  dropKept(NAME_KEY);
}

export class AdminApiError extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}

export async function unwrapAdminResponse<Data>(answer: Response): Promise<Data> {
  let parsed: { success?: unknown; data?: Data; error?: string } | null;
  try {
    parsed = await answer.json();
  } catch {
    throw new AdminApiError(answer.status, `unexpected response (${answer.status})`);
  }
  if (!answer.ok || !parsed || parsed.success !== true || parsed.data === null)
    throw new AdminApiError(answer.status, parsed?.error ?? `request failed (${answer.status})`);
  return parsed.data as Data;
}

function authorized(): Record<string, string> {
  const token = readAdminToken();
  if (!token) throw new AdminApiError(401, 'not signed in');
  return { Authorization: `Bearer ${token}` };
}

export async function adminGet<Data>(path: string): Promise<Data> {
  return unwrapAdminResponse(await fetch(path, { headers: authorized() }));
}

export async function adminPost<Data>(path: string, body: object): Promise<Data> {
  const headers = { 'Content-Type': 'application/json', ...authorized() };
  return unwrapAdminResponse(await fetch(path, { method: 'POST', headers, body: JSON.stringify(body) }));
}

/** Whatever becomes of it, the page has forgotten the token. */
export function endAdminToken(): void {
  if (readAdminToken()) adminPost('/admin/api/logout', {}).catch(() => {});
}

/** A picture can't be asked for with a token by its address alone. Whoever shows it lets the object address go. */
export async function adminPicture(path: string): Promise<string> {
  const answer = await fetch(path, { headers: authorized() });
  return answer.ok ? URL.createObjectURL(await answer.blob()) : unwrapAdminResponse(answer);
}

export interface AdminRights {
  username: string;
  roles: string[];
  permissions: string[];
  /** Whether this realm hands them out. */
  dailyRewards: boolean;
}

export const fetchAdminMe = (): Promise<AdminRights> => adminGet('/admin/api/me');

export async function adminLogin(
  username: string,
  password: string,
  code = '',
  recoveryCode = '',
): Promise<AdminRights | { twoFactorRequired: true }> {
  const answer = await fetch('/admin/api/login', {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ username, password, code, recoveryCode }),
  });
  const payload = await unwrapAdminResponse<Partial<AdminRights> & { token?: string; twoFactorRequired?: boolean }>(
    answer,
  );
  if (payload.twoFactorRequired && !payload.token) return { twoFactorRequired: true };
  if (!payload.token) throw new Error('login response missing token');
  keep(TOKEN_KEY, payload.token);
  keep(NAME_KEY, payload.username ?? '');
  const { username: name = '', roles = [], permissions = [], dailyRewards = false } = payload;
  return { username: name, roles, permissions, dailyRewards };
}
