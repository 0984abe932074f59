// The server's side of the editor. Its answers carry a code in `error`, for which the page has a sentence.

import { isRecord } from '../../game/content/shared/records';
import type { TextKey } from '../../game/language/translate';
import { apiUrl } from '../../game/session/origin';
import { readRecord } from '../../game/settings/storage';
import type { MapDocument } from '../document/mapDocument';

export interface SavedServerMap {
  id: number;
  version: number;
}

export interface ServerMap extends SavedServerMap {
  name: string;
  doc: unknown;
}

export interface ServerMapSummary {
  id: number;
  name: string;
  updatedAt: string | number;
  status?: string;
}

export interface ServerMapPage {
  rows: ServerMapSummary[];
  total: number;
  limit: number;
}

export interface UploadedAsset {
  id: number;
  sha256: string;
  name?: string;
  byteSize: number;
}

export class EditorApiError extends Error {
  constructor(
    readonly code: string | null,
    readonly status: number,
    readonly serverVersion?: number,
  ) {
    super(`Editor request failed: ${code ?? status}`);
  }
}

const TIME_LIMIT_MS = 20_000;
/** What is sent may take longer, even on a slow line. */
const SLOWEST_BYTES_PER_MS = 50;

function timeLimitFor(body: RequestInit['body']): number {
  const bytes = body instanceof Blob ? body.size : typeof body === 'string' ? body.length : 0;
  return TIME_LIMIT_MS + bytes / SLOWEST_BYTES_PER_MS;
}

/** The game's own sign-in. */
export function readEditorSession(): { token: string } | null {
  const token = readRecord('qel_session')?.token;
  return typeof token === 'string' && token ? { token } : null;
}

export const isSignedIn = (): boolean => readEditorSession() !== null;

export async function editorApiFetch(path: string, options: RequestInit = {}): Promise<Record<string, unknown>> {
  const headers = new Headers(options.headers);
  const session = readEditorSession();
  if (session) headers.set('Authorization', `Bearer ${session.token}`);
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), timeLimitFor(options.body));
  let response: Response;
  try {
    response = await fetch(apiUrl(`/api/${path}`), { ...options, headers, signal: limit.signal });
  } catch {
    throw new EditorApiError(limit.signal.aborted ? 'timeout' : null, 0);
  } finally {
    clearTimeout(timer);
  }
  const answer: unknown = await response.json().catch(() => null);
  const body = isRecord(answer) ? answer : {};
  if (response.ok) return body;
  throw new EditorApiError(
    typeof body.error === 'string' ? body.error : null,
    response.status,
    typeof body.version === 'number' ? body.version : undefined,
  );
}

const send = (method: string, path: string, body?: object) =>
  editorApiFetch(path, {
    method,
    ...(body && { body: JSON.stringify(body), headers: { 'Content-Type': 'application/json' } }),
  });

const serverPayload = (name: string, doc: MapDocument) => ({ name, doc });
export const createServerMap = async (name: string, doc: MapDocument) =>
  (await send('POST', 'maps', serverPayload(name, doc))) as unknown as SavedServerMap;
export const updateServerMap = async (id: number, doc: MapDocument, version: number, name: string) =>
  (await send('PUT', `maps/${id}`, { ...serverPayload(name, doc), version })) as unknown as SavedServerMap;
export const fetchServerMap = async (id: number) => (await send('GET', `maps/${id}`)) as unknown as ServerMap;
export const listMyServerMaps = async () => listIn<ServerMapSummary>(await send('GET', 'maps'), 'maps');
export const forkServerMap = async (id: number) => (await send('POST', `maps/${id}/fork`, {})) as unknown as ServerMap;
export const deleteServerMap = (id: number) => send('DELETE', `maps/${id}`);
export const setServerMapPublished = (id: number, publish: boolean) => send('POST', `maps/${id}/publish`, { publish });

export async function listPublicServerMaps(page: number): Promise<ServerMapPage> {
  const answer = await send('GET', `maps/public?page=${page}`);
  return { rows: listIn(answer, 'rows'), total: Number(answer.total) || 0, limit: Number(answer.limit) || 0 };
}

export const listUploadedAssets = async () => listIn<UploadedAsset>(await send('GET', 'editor/assets'), 'assets');
export const deleteUploadedAsset = (id: number) => send('DELETE', `editor/assets/${id}`);

export async function uploadEditorAsset(
  file: Blob,
  name: string,
): Promise<{ asset: UploadedAsset; existing: boolean }> {
  const answer = await editorApiFetch(`editor/assets?name=${encodeURIComponent(name)}`, {
    method: 'POST',
    body: file,
    headers: { 'Content-Type': 'model/gltf-binary' },
  });
  return answer as unknown as { asset: UploadedAsset; existing: boolean };
}

const listIn = <Row>(answer: Record<string, unknown>, field: string): Row[] =>
  Array.isArray(answer[field]) ? (answer[field] as Row[]) : [];

const sentences = {
  timeout: 'editor.serverError.timeout',
  unauthorized: 'editor.serverError.unauthorized',
  not_found: 'editor.serverError.not_found',
  version_conflict: 'editor.serverError.version_conflict',
  invalid_map_doc: 'editor.serverError.invalid_map_doc',
  map_too_large: 'editor.serverError.map_too_large',
  too_many_maps: 'editor.serverError.too_many_maps',
  invalid_asset: 'editor.serverError.invalid_asset',
  asset_too_large: 'editor.serverError.asset_too_large',
  too_many_assets: 'editor.serverError.too_many_assets',
  asset_space_full: 'editor.serverError.asset_space_full',
  no_room: 'editor.serverError.no_room',
  rate_limited: 'editor.serverError.rate_limited',
} as const satisfies Record<string, TextKey>;

const byStatus: Partial<Record<number, TextKey>> = {
  401: sentences.unauthorized,
  413: sentences.map_too_large,
  429: sentences.rate_limited,
  507: sentences.no_room,
};

export function editorErrorKey(code?: string | null, status?: number): TextKey {
  if (code && Object.hasOwn(sentences, code)) return sentences[code as keyof typeof sentences];
  return (status && byStatus[status]) || 'editor.serverError.unknown';
}

export const errorKeyOf = (error: unknown): TextKey =>
  error instanceof EditorApiError ? editorErrorKey(error.code, error.status) : editorErrorKey();
