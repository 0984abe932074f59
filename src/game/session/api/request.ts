// One call of a route, and the error that it fails with.
import { isRecord } from '../../content/shared/records';
import type { GameProfile } from '../../sim/world/worldContext';
import { PROFILE_HEADER } from './records';

export type Answer = Record<string, unknown>;

export class ApiError extends Error {
  /** Such as `rate_limit.exceeded`. */
  readonly code?: string;
  readonly params?: Answer;

  constructor(
    readonly status: number,
    { error, code, params }: Answer,
    what = 'request',
  ) {
    super(typeof error === 'string' && error ? error : `${what} failed (${status})`);
    if (typeof code === 'string') this.code = code;
    if (isRecord(params)) this.params = params;
  }
}

/** The session is over: the token is unknown, used up or withdrawn. */
export function isAuthFailure(error: unknown): boolean {
  return error instanceof ApiError && error.status === 401;
}

export function bearer(token: string): Record<string, string> {
  return token ? { Authorization: `Bearer ${token}` } : {};
}

/** Undefined for a body that is no JSON record. */
export async function answerOf(response: Response): Promise<Answer | undefined> {
  const body: unknown = await response.json().catch(() => undefined);
  return isRecord(body) ? body : undefined;
}

/** A realm other than the classic one is named by its game. */
export const forProfile = (profile: GameProfile): Record<string, string> =>
  profile === 'qel-classic' ? {} : { [PROFILE_HEADER]: profile };

export interface RequestOptions {
  token?: string;
  profile?: GameProfile;
  body?: object;
  signal?: AbortSignal;
}

export async function request<Result = Answer>(
  method: string,
  url: string,
  { token = '', profile = 'qel-classic', body, signal }: RequestOptions = {},
): Promise<Result> {
  const headers = { ...bearer(token), ...forProfile(profile), ...(body && { 'Content-Type': 'application/json' }) };
  const response = await fetch(url, { method, headers, body: body && JSON.stringify(body), signal });
  const answer = await answerOf(response);
  // A host without a realm may answer every address with its start page, and call that a success.
  if (!response.ok || !answer) throw new ApiError(response.status, answer ?? {});
  return answer as Result;
}
