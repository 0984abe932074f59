// The maps that this browser keeps: one entry each, and a list of them beside it.

import { isRecord } from '../../game/content/shared/records';
import type { MapDocument } from '../document/mapDocument';
import { normalizeMapDocument } from '../document/normalizeMapDocument';

export interface MapIndexEntry {
  id: string;
  name: string;
  updatedAt: number;
}

const keys = { index: 'qel_editor_maps', map: 'qel_editor_map:', legacy: 'qel_custom_maps' };

/** Every document that comes out of a store, a file or a server's answer passes through here. */
export const parseMapDocument = normalizeMapDocument;

export function readStoredRecord(storage: Storage | null, key: string): Record<string, unknown> {
  try {
    const value: unknown = JSON.parse(storage?.getItem(key) ?? 'null');
    return isRecord(value) ? value : {};
  } catch {
    return {};
  }
}

const isEntry = (value: unknown): value is MapIndexEntry =>
  isRecord(value) &&
  typeof value.id === 'string' &&
  typeof value.name === 'string' &&
  typeof value.updatedAt === 'number';

const entryOf = ({ meta: { id, name, updatedAt } }: MapDocument): MapIndexEntry => ({ id, name, updatedAt });

export class LocalMapStore {
  private isMigrated = false;
  /** When each map was stored that this page has opened or saved. */
  private readonly known = new Map<string, number | undefined>();

  constructor(private readonly storage: Storage | null) {}

  readIndex(): Map<string, MapIndexEntry> {
    const entries = Object.entries(readStoredRecord(this.storage, keys.index));
    return new Map(entries.filter((entry): entry is [string, MapIndexEntry] => isEntry(entry[1])));
  }

  writeIndex(index: ReadonlyMap<string, MapIndexEntry>): void {
    this.storage?.setItem(keys.index, JSON.stringify(Object.fromEntries(index)));
  }

  readLegacyBlob(): Map<string, unknown> {
    return new Map(Object.entries(readStoredRecord(this.storage, keys.legacy)));
  }

  /** Once all maps lay in one entry. */
  ensureMigrated(): void {
    const { storage } = this;
    if (this.isMigrated || !storage) return;
    this.isMigrated = true;
    try {
      const legacy = this.readLegacyBlob();
      if (legacy.size === 0) return;
      const index = this.readIndex();
      for (const [id, value] of legacy) {
        const map = parseMapDocument(value);
        if (!map || (index.get(id)?.updatedAt ?? -Infinity) >= map.meta.updatedAt) continue;
        storage.setItem(keys.map + id, JSON.stringify(map));
        index.set(id, { ...entryOf(map), id });
      }
      this.writeIndex(index);
      storage.removeItem(keys.legacy);
    } catch {
      this.isMigrated = false;
    }
  }

  /** Newest first. */
  list(): MapIndexEntry[] {
    this.ensureMigrated();
    const index = this.readIndex();
    for (const [id, value] of this.readLegacyBlob()) {
      const map = index.has(id) ? null : parseMapDocument(value);
      if (map) index.set(id, { ...entryOf(map), id });
    }
    return [...index.values()].sort((a, b) => b.updatedAt - a.updatedAt);
  }

  /** Also when it comes from a draft, or the server. */
  noteOpened(id: string): void {
    this.known.set(id, this.readIndex().get(id)?.updatedAt);
  }

  /** Whether another tab has saved it since this one opened or saved it. */
  hasChangedElsewhere(id: string): boolean {
    const stored = this.readIndex().get(id)?.updatedAt;
    return stored !== undefined && stored !== this.known.get(id);
  }

  save(map: MapDocument): boolean {
    this.ensureMigrated();
    if (!this.storage) return false;
    try {
      this.storage.setItem(keys.map + map.meta.id, JSON.stringify(map));
      this.writeIndex(this.readIndex().set(map.meta.id, entryOf(map)));
      this.known.set(map.meta.id, map.meta.updatedAt);
      return true;
    } catch {
      return false;
    }
  }

  load(id: string): MapDocument | null {
    this.ensureMigrated();
    try {
      const text = this.storage?.getItem(keys.map + id);
      return parseMapDocument(text ?? this.readLegacyBlob().get(id) ?? null);
    } catch {
      return null;
    }
  }

  /** Answers whether there was anything to remove. */
  remove(id: string): boolean {
    this.ensureMigrated();
    const { storage } = this;
    if (!storage) return false;
    try {
      const hadMap = Boolean(storage.getItem(keys.map + id));
      storage.removeItem(keys.map + id);
      const index = this.readIndex();
      const wasListed = index.delete(id);
      if (wasListed) this.writeIndex(index);
      const legacy = this.readLegacyBlob();
      const wasLegacy = legacy.delete(id);
      if (wasLegacy) storage.setItem(keys.legacy, JSON.stringify(Object.fromEntries(legacy)));
      return hadMap || wasListed || wasLegacy;
    } catch {
      return false;
    }
  }
}
