// The map editor's maps and models. Here a refusal is a code, for which the editor has a sentence.
import { createHash } from 'node:crypto';
import * as v from 'valibot';
import { normalizeMapDocument } from '../../../src/editor/document/normalizeMapDocument';
import { isRecord } from '../../../src/game/content/shared/records';
import { isSoundModel } from '../maps/checkModel';
import type { MapRow, StoredMap } from '../store/maps';
import { type Call, openRoute, route, type SignedInCall, text } from './route';

const LIMITS = { maps: 50, assets: 100, assetBytes: 100 * 1024 * 1024 };
const LARGEST_MAP_BYTES = 5 * 1024 * 1024;
const LARGEST_MODEL_BYTES = 8 * 1024 * 1024;
/** What is large takes a while to read, and the worlds wait for it. */
const A_MINUTE = { saves: 10, uploads: 20, readings: 60 };
const SAVING = { maxBodyBytes: LARGEST_MAP_BYTES + 4096, ownLimit: A_MINUTE.saves };
const PAGE_ROWS = 20;
const LONGEST_NAME = 60;

const codedRefusal = (status: number, error: string, more: object = {}): Response =>
  Response.json({ error, ...more }, { status });
const notFound = (): Response => codedRefusal(404, 'not_found');

const summaryOf = ({ id, name, updatedAt, isPublic }: MapRow) => ({
  id,
  name,
  updatedAt: new Date(updatedAt).toISOString(),
  status: isPublic ? 'public' : 'private',
});

/** The document goes out as the text that it is kept as: reading a large one anew for each caller would hold up the worlds. */
function wholeOf({ id, name, version, doc }: StoredMap): Response {
  const heading = JSON.stringify({ id, name, version }).slice(0, -1);
  return new Response(`${heading},"doc":${doc}}`, {
    headers: { 'Content-Type': 'application/json', 'Cache-Control': 'no-store' },
  });
}

const nameIn = (given: string, fallback: string): string => given.trim().slice(0, LONGEST_NAME) || fallback;

const mapFields = { name: v.optional(text, ''), doc: v.unknown() };

/** What is kept is what the editor itself would open. */
function readDoc(doc: unknown): { json: string; name: string } | Response {
  const map = isRecord(doc) ? normalizeMapDocument(doc) : null;
  if (!map) return codedRefusal(400, 'invalid_map_doc');
  const json = JSON.stringify(map);
  return Buffer.byteLength(json) > LARGEST_MAP_BYTES
    ? codedRefusal(413, 'map_too_large')
    : { json, name: map.meta.name };
}

const idIn = ({ params }: Pick<Call, 'params'>): number => (/^\d{1,15}$/.test(params.id) ? Number(params.id) : 0);

function ownMap(call: SignedInCall): StoredMap | undefined {
  const map = call.store.maps.readable(idIn(call), call.account.id);
  return map?.accountId === call.account.id ? map : undefined;
}

const hasRoom = ({ store, account }: SignedInCall): boolean => store.maps.ofAccount(account.id).length < LIMITS.maps;

export const mapRoutes = [
  route('GET maps', null, ({ store, account }) => ({ maps: store.maps.ofAccount(account.id).map(summaryOf) })),

  route(
    'POST maps',
    mapFields,
    (call) => {
      const { store, account, body } = call;
      const read = readDoc(body.doc);
      if (read instanceof Response) return read;
      if (!hasRoom(call)) return codedRefusal(409, 'too_many_maps');
      return { id: store.maps.create(account.id, nameIn(body.name, read.name), read.json), version: 1 };
    },
    SAVING,
  ),

  openRoute('GET maps/public', null, ({ store, query }) => {
    const page = Math.min(1e6, Math.max(1, Math.floor(Number(query.page)) || 1));
    const { rows, total } = store.maps.public(page, PAGE_ROWS);
    return { rows: rows.map(summaryOf), total, limit: PAGE_ROWS };
  }),

  openRoute(
    'GET maps/:id',
    null,
    (call) => {
      const map = call.store.maps.readable(idIn(call), call.account?.id);
      return map ? wholeOf(map) : notFound();
    },
    { ownLimit: A_MINUTE.readings },
  ),

  route(
    'PUT maps/:id',
    { ...mapFields, version: v.number() },
    (call) => {
      const map = ownMap(call);
      if (!map) return notFound();
      const { store, body } = call;
      const read = readDoc(body.doc);
      if (read instanceof Response) return read;
      if (!store.maps.update(map, nameIn(body.name, read.name), read.json, body.version))
        return codedRefusal(409, 'version_conflict', { version: map.version });
      return { id: map.id, version: body.version + 1 };
    },
    SAVING,
  ),

  route('DELETE maps/:id', null, (call) => {
    const map = ownMap(call);
    if (!map) return notFound();
    call.store.maps.delete(map.id);
  }),

  route('POST maps/:id/publish', { publish: v.boolean() }, (call) => {
    const map = ownMap(call);
    if (!map) return notFound();
    call.store.maps.publish(map.id, call.body.publish);
  }),

  route(
    'POST maps/:id/fork',
    null,
    (call) => {
      const { store, account } = call;
      const map = store.maps.readable(idIn(call), account.id);
      if (!map) return notFound();
      if (!hasRoom(call)) return codedRefusal(409, 'too_many_maps');
      const copy = store.maps.readable(store.maps.create(account.id, map.name, map.doc), account.id);
      return copy ? wholeOf(copy) : notFound();
    },
    { ownLimit: A_MINUTE.saves },
  ),

  route('GET editor/assets', null, ({ store, account }) => ({ assets: store.maps.assetsOf(account.id) })),

  route(
    'POST editor/assets',
    null,
    (call) => {
      const { store, account, bytes, query } = call;
      if (!bytes || !isSoundModel(bytes)) return codedRefusal(400, 'invalid_asset');
      if (call.uploads.take(`asset:${account.id}`) > 0) return codedRefusal(429, 'rate_limited');
      const held = store.maps.assetsOf(account.id);
      const used = held.reduce((sum, { byteSize }) => sum + byteSize, 0);
      const hash = createHash('sha256').update(bytes).digest('hex');
      // One that he has already takes no more room.
      if (!held.some(({ sha256 }) => sha256 === hash)) {
        if (held.length >= LIMITS.assets) return codedRefusal(409, 'too_many_assets');
        if (used + bytes.length > LIMITS.assetBytes) return codedRefusal(409, 'asset_space_full');
      }
      return store.maps.holdAsset(account.id, nameIn(query.name ?? '', ''), bytes);
    },
    { takesBytes: true, maxBodyBytes: LARGEST_MODEL_BYTES, ownLimit: A_MINUTE.uploads },
  ),

  route('DELETE editor/assets/:id', null, (call) => {
    if (!call.store.maps.dropAsset(call.account.id, idIn(call))) return notFound();
  }),

  openRoute('GET editor/assets/:sha256', null, ({ store, params }) => {
    const bytes = store.maps.assetFile(params.sha256);
    if (!bytes) return notFound();
    const headers = {
      'Content-Type': 'model/gltf-binary',
      'X-Content-Type-Options': 'nosniff',
      'Cache-Control': 'public, max-age=31536000, immutable',
    };
    return new Response(bytes, { headers });
  }),
];
