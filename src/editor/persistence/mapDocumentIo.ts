// Where a map is kept: in this browser, as a draft beside it, and on the server, to which a link remembers the way.

import { isRecord } from '../../game/content/shared/records';
import type { MapDocument } from '../document/mapDocument';
import { createServerMap, EditorApiError, type SavedServerMap, updateServerMap } from './editorApi';
import { LocalMapStore, parseMapDocument, readStoredRecord } from './localMapStore';

/** The server's copy, and its version when it was last saved or opened here. */
export interface ServerMapLink {
  serverId: number;
  version: number;
}

const keys = {
  links: 'qel_editor_links',
  draft: 'qel_editor_draft:',
  drafts: 'qel_editor_drafts',
  legacyDraft: 'qel_editor_draft',
};

/** Without `randomUUID`, which a page on plain HTTP doesn't have. */
export const newMapId = (): string => `map-${crypto.getRandomValues(new Uint32Array(4)).join('-')}`;

const linkFrom = (value: unknown): ServerMapLink | null =>
  isRecord(value) && typeof value.serverId === 'number' && typeof value.version === 'number'
    ? { serverId: value.serverId, version: value.version }
    : null;

export class MapDocumentIo {
  readonly store: LocalMapStore;
  private readonly links = new Map<string, ServerMapLink | null>();
  private hasMigratedDraft = false;

  constructor(private readonly storage: Storage | null) {
    this.store = new LocalMapStore(storage);
  }

  // Links.

  readStoredLinks(): Record<string, unknown> {
    return readStoredRecord(this.storage, keys.links);
  }

  readStoredLink(id: string): ServerMapLink | null {
    const links = this.readStoredLinks();
    return Object.hasOwn(links, id) ? linkFrom(links[id]) : null;
  }

  linkFor(id: string): ServerMapLink | null {
    const known = this.links.get(id);
    if (known !== undefined) return known;
    const stored = this.readStoredLink(id);
    this.links.set(id, stored);
    return stored;
  }

  setLink(id: string, link: ServerMapLink | null): void {
    this.links.set(id, link);
    const links = new Map(Object.entries(this.readStoredLinks()));
    if (link) links.set(id, link);
    else links.delete(id);
    this.writeLinks(links);
  }

  private writeLinks(links: ReadonlyMap<string, unknown>): void {
    this.attempt((storage) => storage.setItem(keys.links, JSON.stringify(Object.fromEntries(links))));
  }

  // Maps.

  saveLocal(map: MapDocument): boolean {
    // Another tab may have stored the link of a newer version. This copy wasn't made from it, and would replace it unasked.
    this.setLink(map.meta.id, this.linkFor(map.meta.id));
    return this.store.save(map);
  }

  async saveServer(map: MapDocument): Promise<ServerMapLink> {
    const { id, name } = map.meta;
    const link = this.linkFor(id);
    if (!link) return this.saveServerAsCopy(map);
    try {
      return this.keepLink(id, await updateServerMap(link.serverId, map, link.version, name));
    } catch (error) {
      if (!(error instanceof EditorApiError) || error.code !== 'not_found') throw error;
      // It was deleted there, or is another account's: without a copy of its own this one would never be kept.
      this.setLink(id, null);
      return this.saveServerAsCopy(map);
    }
  }

  async saveServerAsCopy(map: MapDocument): Promise<ServerMapLink> {
    return this.keepLink(map.meta.id, await createServerMap(map.meta.name, map));
  }

  /**
   * A map from elsewhere keeps its id only where that overwrites nobody's work: it then is another map, which knows the
   * one it came from. `serverId` is that of the server's map which is being opened to be saved there again.
   */
  adopt(map: MapDocument, serverId?: number): MapDocument {
    const { id, updatedAt } = map.meta;
    const stored = this.store.list().find((entry) => entry.id === id)?.updatedAt;
    const drafted = this.readDraftIndex().get(id);
    const newest = Math.max(stored ?? -Infinity, drafted ?? -Infinity);
    const isSameMap = serverId !== undefined && this.linkFor(id)?.serverId === serverId && newest <= updatedAt;
    if (id && (newest === -Infinity || isSameMap)) return map;
    return { ...map, meta: { ...map.meta, id: newMapId(), parentId: id } };
  }

  // Drafts.

  readDraftIndex(): Map<string, number> {
    const entries = Object.entries(readStoredRecord(this.storage, keys.drafts));
    return new Map(entries.filter((entry): entry is [string, number] => typeof entry[1] === 'number'));
  }

  /** Once there was only one. */
  migrateLegacyDraft(): void {
    if (this.hasMigratedDraft) return;
    this.hasMigratedDraft = true;
    const isDone = this.attempt((storage) => {
      const text = storage.getItem(keys.legacyDraft);
      if (text === null) return;
      const draft = parseMapDocument(text);
      if (draft) this.writeDraft(storage, draft);
      storage.removeItem(keys.legacyDraft);
    });
    if (!isDone) this.hasMigratedDraft = false;
  }

  draftSave(map: MapDocument): boolean {
    this.migrateLegacyDraft();
    return this.attempt((storage) => this.writeDraft(storage, map));
  }

  /** The newest that can be read. One from before the map was last saved would take back what was saved since. */
  draftLoad(): MapDocument | null {
    this.migrateLegacyDraft();
    const saved = this.store.readIndex();
    const newestFirst = [...this.readDraftIndex()]
      .filter(([id, draftedAt]) => draftedAt >= (saved.get(id)?.updatedAt ?? -Infinity))
      .sort(([, a], [, b]) => b - a);
    for (const key of [...newestFirst.map(([id]) => keys.draft + id), keys.legacyDraft]) {
      let text: string | null = null;
      this.attempt((storage) => {
        text = storage.getItem(key);
      });
      const draft = text === null ? null : parseMapDocument(text);
      if (draft) return draft;
    }
    return null;
  }

  draftClear(id: string): void {
    this.migrateLegacyDraft();
    this.attempt((storage) => {
      storage.removeItem(keys.draft + id);
      const index = this.readDraftIndex();
      if (index.delete(id)) storage.setItem(keys.drafts, JSON.stringify(Object.fromEntries(index)));
      if (parseMapDocument(storage.getItem(keys.legacyDraft) ?? null)?.meta.id === id)
        storage.removeItem(keys.legacyDraft);
    });
  }

  private writeDraft(storage: Storage, map: MapDocument): void {
    const { id, updatedAt } = map.meta;
    storage.setItem(keys.draft + id, JSON.stringify(map));
    storage.setItem(keys.drafts, JSON.stringify(Object.fromEntries(this.readDraftIndex().set(id, updatedAt))));
  }

  private keepLink(id: string, { id: serverId, version }: SavedServerMap): ServerMapLink {
    const link = { serverId, version };
    this.setLink(id, link);
    return link;
  }

  private attempt(run: (storage: Storage) => void): boolean {
    if (!this.storage) return false;
    try {
      run(this.storage);
      return true;
    } catch {
      return false;
    }
  }
}
