// Maps and models over the realm's routes.
import { afterAll, beforeAll, expect, it } from 'vitest';
import { type TestRealm, testRealm } from '../testRealm';
import { isSoundModel } from './checkModel';
import { modelFile } from './testBodies';

let realm: TestRealm;
beforeAll(async () => {
  realm = await testRealm();
});
afterAll(() => realm.stop());

async function call(token: string, method: string, path: string, body?: object | Buffer) {
  const isFile = Buffer.isBuffer(body);
  const response = await fetch(`${realm.running.url}/api/${path}`, {
    method,
    headers: {
      ...(token && { Authorization: `Bearer ${token}` }),
      'Content-Type': isFile ? 'model/gltf-binary' : 'application/json',
    },
    body: isFile ? new Uint8Array(body) : body && JSON.stringify(body),
  });
  const answer = response.headers.get('Content-Type')?.includes('json') ? await response.json() : null;
  return { status: response.status, ...answer };
}

const doc = (extra: object = {}) => ({
  meta: { id: 'map-1', name: 'Hills' },
  content: { zones: [{ zMin: 0, zMax: 90, hub: { x: 0, z: 0 } }] },
  ...extra,
});

it('keeps a map for its author, and shows others only what he has published', async () => {
  const { token: ada } = realm.addCharacter('Ada');
  const { token: bo } = realm.addCharacter('Bo');
  expect(await call('', 'GET', 'maps')).toMatchObject({ status: 401 });
  expect(await call(ada, 'POST', 'maps', { doc: { content: {} } })).toEqual({ status: 400, error: 'invalid_map_doc' });
  const made = await call(ada, 'POST', 'maps', { name: 'Hills', doc: doc({ waterLevel: 99, junk: 1 }) });
  expect(made).toMatchObject({ version: 1 });
  const at = `maps/${made.id}`;
  const stored = await call(ada, 'GET', at);
  expect(stored.doc).toMatchObject({ version: 2, waterLevel: 40 });
  expect(stored.doc).not.toHaveProperty('junk');

  for (const [method, path, body] of [
    ['GET', at],
    ['PUT', at, { doc: doc(), version: 1 }],
    ['DELETE', at],
    ['POST', `${at}/publish`, { publish: true }],
    ['POST', `${at}/fork`],
  ] as const)
    expect(await call(bo, method, path, body), path).toMatchObject({ status: 404, error: 'not_found' });

  expect(await call(ada, 'PUT', at, { doc: doc(), version: 1 })).toMatchObject({ version: 2 });
  expect(await call(ada, 'PUT', at, { doc: doc(), version: 1 })).toMatchObject({
    status: 409,
    error: 'version_conflict',
    version: 2,
  });

  await call(ada, 'POST', `${at}/publish`, { publish: true });
  expect(await call('', 'GET', 'maps/public?page=1')).toMatchObject({ rows: [{ name: 'Hills' }], total: 1, limit: 20 });
  const copy = await call(bo, 'POST', `${at}/fork`);
  await call(bo, 'PUT', `maps/${copy.id}`, { name: 'Mine', doc: doc(), version: 1 });
  expect(await call(ada, 'GET', at)).toMatchObject({ name: 'Hills', version: 2 });
});

/** One triangle, as small as a model can be. */
function model(change: (json: Record<string, unknown[]>) => void = () => {}, size = 36): Buffer {
  const json = {
    asset: { version: '2.0' },
    buffers: [{ byteLength: size }],
    bufferViews: [{ buffer: 0, byteLength: size }],
    accessors: [{ bufferView: 0, componentType: 5126, count: 3, type: 'VEC3' }],
    meshes: [{ primitives: [{ attributes: { POSITION: 0 } }] }],
    nodes: [{ mesh: 0 }, { children: [0] }],
    images: [],
  };
  change(json as never);
  return modelFile(json, size);
}

/** Every channel turns the same million bytes. */
const turning = (channels: number): Buffer =>
  model((json) => {
    json.accessors.push({ bufferView: 0, componentType: 5120, normalized: true, count: 250_000, type: 'VEC4' });
    const channel = { sampler: 0, target: { node: 0, path: 'rotation' } };
    json.animations = [{ samplers: [{ input: 0, output: 1 }], channels: Array(channels).fill(channel) }];
  }, 1e6);
const strip = (corners: number): Buffer =>
  model((json) => {
    json.accessors.push({ bufferView: 0, componentType: 5121, count: corners, type: 'SCALAR' });
    json.meshes = [{ primitives: [{ attributes: { POSITION: 0 }, indices: 1, mode: 5 }] }];
  }, 1e6);

it('reads no more than ten maps a minute of one author', async () => {
  const [cy, di] = ['Cy', 'Di'].map((name) => realm.addCharacter(name).token);
  const save = async (token: string) => (await call(token, 'POST', 'maps', { doc: {} })).status;
  const statuses = [];
  for (let n = 0; n < 11; n++) statuses.push(await save(cy));
  expect([statuses.indexOf(429), await save(di)]).toEqual([10, 400]);
});

it('takes a model once, and none that could harm who sees it', async () => {
  const { token: ada } = realm.addCharacter('Mila');
  const { token: bo } = realm.addCharacter('Nils');
  const upload = (token: string, file: Buffer) => call(token, 'POST', 'editor/assets?name=Tower', file);
  const { asset } = await upload(ada, model());
  expect(asset).toMatchObject({ name: 'Tower', byteSize: model().length });
  expect([turning(3), strip(200_002)].map(isSoundModel)).toEqual([true, true]);
  expect(await upload(ada, model())).toMatchObject({ existing: true, asset: { id: asset.id } });
  const other = await upload(bo, model());

  const bad: [string, Buffer][] = [
    ['no model', Buffer.from('<html>')],
    ['cut off', model().subarray(0, 60)],
    ['an address', model((json) => Object.assign(json.buffers[0] as object, { uri: 'https://elsewhere/x.bin' }))],
    ['a picture elsewhere', model((json) => json.images.push({ uri: '//elsewhere/x.png' }))],
    ['data out of nothing', model((json) => Object.assign(json.accessors[0] as object, { bufferView: undefined }))],
    ['more than it has', model((json) => Object.assign(json.accessors[0] as object, { count: 3e7 }))],
    ['a ring of nodes', model((json) => Object.assign(json.nodes[0] as object, { children: [1] }))],
    ['a crowd', model((json) => Object.assign(json, { nodes: Array.from({ length: 20_001 }, () => ({ mesh: 0 })) }))],
    ['too long a strip', strip(200_003)],
    ['one movement many times', turning(60)],
    [
      'one view many times',
      model((json) => Object.assign(json, { bufferViews: Array(99).fill(json.bufferViews[0]) }), 1e6),
    ],
    ['a decoder', model((json) => Object.assign(json, { extensionsRequired: ['KHR_draco_mesh_compression'] }))],
  ];
  for (const [what, file] of bad)
    expect(await upload(ada, file), what).toMatchObject({ status: 400, error: 'invalid_asset' });

  // As the desktop app does, which is another origin.
  const headers = { Origin: realm.running.url };
  const file = () => fetch(`${realm.running.url}/api/editor/assets/${asset.sha256}`, { headers });
  expect(await call(bo, 'DELETE', `editor/assets/${asset.id}`)).toMatchObject({ error: 'not_found' });
  await call(ada, 'DELETE', `editor/assets/${asset.id}`);
  const whole = await file();
  expect(whole.headers.get('Content-Type')).toBe('model/gltf-binary');
  expect(whole.headers.get('Cache-Control')).toContain('immutable');
  expect(Buffer.from(await whole.arrayBuffer()).equals(model())).toBe(true);
  await call(bo, 'DELETE', `editor/assets/${other.asset.id}`);
  expect((await file()).status).toBe(404);
});
