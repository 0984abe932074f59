import * as v from 'valibot';
import { normalizeMapDocument } from '../../../src/editor/document/normalizeMapDocument';
import { isRecord } from '../../../src/game/content/shared/records';
import { text } from '../routes/route';
import type { Content } from '../store/files';

export const LARGEST_MAP_BYTES = 5 * 1024 * 1024;

/** A document as it is kept, or the code of why it isn't. */
export type MapText = { json: Content; name: string } | 'invalid_map_doc' | 'map_too_large';

/** What is kept is what the editor itself would open. */
function readDoc(doc: unknown): MapText {
  const map = isRecord(doc) ? normalizeMapDocument(doc) : null;
  if (!map) return 'invalid_map_doc';
  const json = Buffer.from(JSON.stringify(map));
  return json.length > LARGEST_MAP_BYTES ? 'map_too_large' : { json, name: map.meta.name };
}

export const newMap = { name: v.optional(text, ''), doc: v.pipe(v.unknown(), v.transform(readDoc)) };
export const savedMap = { ...newMap, version: v.number() };
