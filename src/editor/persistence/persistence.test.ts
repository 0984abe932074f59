import { beforeEach, expect, it, vi } from 'vitest';
import type { MapDocument } from '../document/mapDocument';
import { normalizeMapDocument } from '../document/normalizeMapDocument';
import { LocalMapStore } from './localMapStore';
import { MapDocumentIo, newMapId } from './mapDocumentIo';

class Shelf implements Storage {
  readonly entries = new Map<string, string>();
  isFull = false;
  [name: string]: unknown;
  get length() {
    return this.entries.size;
  }
  key = (index: number) => [...this.entries.keys()][index] ?? null;
  getItem = (key: string) => this.entries.get(key) ?? null;
  setItem = (key: string, value: string) => {
    if (this.isFull) throw new Error('Full');
    this.entries.set(key, value);
  };
  removeItem = (key: string) => void this.entries.delete(key);
  clear = () => this.entries.clear();
}

const map = (id: string, updatedAt: number) =>
  normalizeMapDocument({
    meta: { id, name: `Map ${id}`, updatedAt },
    content: { zones: [{ zMin: 0, zMax: 9, hub: { x: 0, z: 0 } }] },
  }) as MapDocument;

let shelf: Shelf;
beforeEach(() => {
  shelf = new Shelf();
});

it('names a new map on a page over plain HTTP, too', () => {
  // All that such a page has of it.
  vi.stubGlobal('crypto', { getRandomValues: crypto.getRandomValues.bind(crypto) });
  expect(newMapId()).not.toBe(newMapId());
  vi.unstubAllGlobals();
});

it('keeps maps, and says when it could not', () => {
  const store = new LocalMapStore(shelf);
  expect([store.save(map('a', 1)), store.save(map('__proto__', 2))]).toEqual([true, true]);
  expect(store.list().map(({ id }) => id)).toEqual(['__proto__', 'a']);
  expect(store.load('a')).toEqual(map('a', 1));
  shelf.isFull = true;
  expect(store.save(map('b', 3))).toBe(false);
  shelf.isFull = false;
  expect([store.remove('a'), store.remove('a')]).toEqual([true, false]);
  expect(new LocalMapStore(null).save(map('a', 1))).toBe(false);
});

it('takes over what an older editor has kept, unless newer work is there', () => {
  shelf.setItem('qel_custom_maps', JSON.stringify({ a: map('a', 5), b: map('b', 5), broken: 7 }));
  shelf.setItem('qel_editor_maps', JSON.stringify({ a: { id: 'a', name: 'Newer', updatedAt: 9 }, bad: 3 }));
  const store = new LocalMapStore(shelf);
  expect(store.list()).toMatchObject([
    { id: 'a', name: 'Newer' },
    { id: 'b', name: 'Map b' },
  ]);
  expect(shelf.getItem('qel_custom_maps')).toBeNull();
  shelf.setItem('qel_editor_draft', JSON.stringify(map('old', 1)));
  const io = new MapDocumentIo(shelf);
  expect(io.draftLoad()).toEqual(map('old', 1));
  expect(shelf.getItem('qel_editor_draft')).toBeNull();
});

it('offers the newest draft that can be read, and none that is older than what was saved', () => {
  const io = new MapDocumentIo(shelf);
  io.draftSave(map('a', 1));
  io.draftSave(map('b', 2));
  expect(io.draftLoad()?.meta.id).toBe('b');
  shelf.setItem('qel_editor_draft:b', '{');
  expect(io.draftLoad()?.meta.id).toBe('a');
  io.saveLocal(map('a', 1));
  expect(io.draftLoad()?.meta.id).toBe('a');
  io.saveLocal(map('a', 2));
  expect(io.draftLoad()).toBeNull();
  io.store.remove('a');
  io.draftClear('a');
  expect(io.draftLoad()).toBeNull();
});

it('knows which version the copy in this browser was made from, whatever another tab has saved', () => {
  const [one, other] = [new MapDocumentIo(shelf), new MapDocumentIo(shelf)];
  one.setLink('a', { serverId: 3, version: 1 });
  expect(other.linkFor('a')?.version).toBe(1);
  one.setLink('a', { serverId: 3, version: 2 });
  other.saveLocal(map('a', 5));
  expect(new MapDocumentIo(shelf).linkFor('a')?.version).toBe(1);
});

it('keeps a map anew on the server that no longer has it', async () => {
  const asked: string[] = [];
  vi.stubGlobal('fetch', async (_: string, { method = '' }: RequestInit) => {
    asked.push(method);
    return method === 'PUT'
      ? Response.json({ error: 'not_found' }, { status: 404 })
      : Response.json({ id: 8, version: 1 });
  });
  const io = new MapDocumentIo(shelf);
  io.setLink('a', { serverId: 3, version: 4 });
  await io.saveServer(map('a', 5));
  expect([asked, io.linkFor('a')]).toEqual([['PUT', 'POST'], { serverId: 8, version: 1 }]);
  vi.unstubAllGlobals();
});

it('gives a map from elsewhere an id of its own where it would overwrite work', () => {
  const io = new MapDocumentIo(shelf);
  expect(io.adopt(map('a', 5)).meta.id).toBe('a');
  io.saveLocal(map('a', 5));
  io.setLink('a', { serverId: 3, version: 1 });
  expect(io.adopt(map('a', 5)).meta).toMatchObject({ id: expect.stringMatching(/^map-/), parentId: 'a' });
  expect(io.adopt(map('a', 5), 3).meta.id).toBe('a');
  expect(io.adopt(map('a', 4), 3).meta.parentId).toBe('a');
  expect(io.adopt(map('a', 5), 4).meta.parentId).toBe('a');
  expect(new MapDocumentIo(shelf).linkFor('a')).toEqual({ serverId: 3, version: 1 });
});
