// The map editor's maps and models. Here a refusal is a code, for which the editor has a sentence.
import * as v from 'valibot';
import { maxNameLength } from '../../../src/editor/document/mapDocument';
import { LARGEST_MAP_BYTES, type MapText, newMap, savedMap } from '../bodies/mapBodies';
import { Download } from '../download';
import type { MapRow, StoredMap } from '../store/maps';
import { type Call, openRoute, route, type SignedInCall } from './route';

const LIMITS = { maps: 50, assets: 100, assetBytes: 100 * 1024 * 1024 };
const LARGEST_MODEL_BYTES = 8 * 1024 * 1024;
const A_MINUTE = { saves: 10, uploads: 20, readings: 60 };
const SAVING = { maxBodyBytes: LARGEST_MAP_BYTES + 4096, ownLimit: A_MINUTE.saves };
const PAGE_ROWS = 20;

const codedRefusal = (status: number, error: string, more: object = {}): Response =>
  Response.json({ error, ...more }, { status });
const notFound = (): Response => codedRefusal(404, 'not_found');

const summaryOf = ({ id, name, updatedAt, isPublic }: MapRow) => ({
  id,
  name,
  updatedAt: new Date(updatedAt).toISOString(),
  status: isPublic ? 'public' : 'private',
});

/** The document goes out as the text that it is kept as. */
function wholeOf({ store }: Call, { id, name, version, file }: StoredMap): Download {
  const heading = JSON.stringify({ id, name, version }).slice(0, -1);
  const headers = { 'Content-Type': 'application/json', 'Cache-Control': 'no-store' };
  return new Download(store.files.pathOf(file), headers, undefined, [`${heading},"doc":`, '}']);
}

const nameIn = (given: string, fallback: string): string => given.trim().slice(0, maxNameLength) || fallback;

const refusalOf = (doc: Extract<MapText, string>): Response => codedRefusal(doc === 'map_too_large' ? 413 : 400, doc);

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
    newMap,
    (call) => {
      const { store, account, body } = call;
      const { doc } = body;
      if (typeof doc === 'string') return refusalOf(doc);
      if (!hasRoom(call)) return codedRefusal(409, 'too_many_maps');
      return store.files.keep(doc.json, (stored) => {
        if (!hasRoom(call)) return codedRefusal(409, 'too_many_maps');
        return { id: store.maps.create(account.id, nameIn(body.name, doc.name), stored), version: 1 };
      });
    },
    { ...SAVING, reader: 'newMap' },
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
      return map ? wholeOf(call, map) : notFound();
    },
    { ownLimit: A_MINUTE.readings },
  ),

  route(
    'PUT maps/:id',
    savedMap,
    (call) => {
      const { store, body } = call;
      const { doc, version } = body;
      const refusal = () => {
        const map = ownMap(call);
        if (!map) return notFound();
        return map.version === version ? null : codedRefusal(409, 'version_conflict', { version: map.version });
      };
      if (!ownMap(call)) return notFound();
      if (typeof doc === 'string') return refusalOf(doc);
      return (
        refusal() ??
        store.files.keep(doc.json, (stored) => {
          // Another page may have saved it while this was written.
          const late = refusal();
          if (late) return late;
          const id = idIn(call);
          store.maps.update({ id, accountId: call.account.id }, nameIn(body.name, doc.name), stored);
          return { id, version: version + 1 };
        })
      );
    },
    { ...SAVING, reader: 'savedMap' },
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
      return store.files.copy(map, (stored) => {
        if (!hasRoom(call)) return codedRefusal(409, 'too_many_maps');
        const id = store.maps.create(account.id, map.name, stored);
        return wholeOf(call, store.maps.readable(id, account.id) as StoredMap);
      });
    },
    { ownLimit: A_MINUTE.saves },
  ),

  route('GET editor/assets', null, ({ store, account }) => ({ assets: store.maps.assetsOf(account.id) })),

  route(
    'POST editor/assets',
    null,
    async (call) => {
      const { store, account, bytes, query, bodies } = call;
      const model = bytes && (await bodies.read('model', bytes, call.address, call.holding));
      if (!model) return codedRefusal(400, 'invalid_asset');
      return store.files.keep(model.content, (stored) => {
        const held = store.maps.assetsOf(account.id);
        const used = held.reduce((sum, { byteSize }) => sum + byteSize, 0);
        // One that he has already takes no more room.
        if (!held.some(({ sha256 }) => sha256 === model.sha256)) {
          if (held.length >= LIMITS.assets) return codedRefusal(409, 'too_many_assets');
          if (used + stored.byteSize > LIMITS.assetBytes) return codedRefusal(409, 'asset_space_full');
        }
        return store.maps.holdAsset(account.id, nameIn(query.name ?? '', ''), model.sha256, stored);
      });
    },
    { takesBytes: true, maxBodyBytes: LARGEST_MODEL_BYTES, ownLimit: A_MINUTE.uploads },
  ),

  route('DELETE editor/assets/:id', null, (call) => {
    if (!call.store.maps.dropAsset(call.account.id, idIn(call))) return notFound();
  }),

  openRoute(
    'GET editor/assets/:sha256',
    null,
    ({ store, params }) => {
      const file = store.maps.assetFile(params.sha256);
      if (!file) return notFound();
      const headers = {
        'Content-Type': 'model/gltf-binary',
        'X-Content-Type-Options': 'nosniff',
        'Cache-Control': 'public, max-age=31536000, immutable',
      };
      return new Download(store.files.pathOf(file), headers, `"${params.sha256}"`);
    },
    // Five in a household may open a map that has all that one may have.
    { ownLimit: 6 * LIMITS.assets },
  ),
];
