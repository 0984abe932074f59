// How each kind of large body is read. What is kept of it goes through `put`, which on the reading thread writes a file: so the
// megabytes never come back to the worlds' thread.
import { createHash } from 'node:crypto';
import * as v from 'valibot';
import { isSoundModel } from '../maps/checkModel';
import { parseBody } from '../routes/request';
import type { Content } from '../store/files';
import { bugReport } from './bugReportBody';
import { type MapText, newMap, savedMap } from './mapBodies';
import { perfReport } from './perfReportBody';

export type Put = (content: Content) => Content;

function json<Fields extends v.ObjectEntries>(fields: Fields) {
  const shape = v.object(fields);
  return (bytes: Buffer) => parseBody(bytes, shape) as v.InferOutput<typeof shape>;
}

/** What of a body is kept in a file. */
function putDoc<Body extends { doc: MapText }>(body: Body, put: Put): Body {
  if (typeof body.doc !== 'string') body.doc.json = put(body.doc.json);
  return body;
}

const [readNewMap, readSavedMap, readBugReport] = [json(newMap), json(savedMap), json(bugReport)];

export const readers = {
  newMap: (bytes: Buffer, put: Put) => putDoc(readNewMap(bytes), put),
  savedMap: (bytes: Buffer, put: Put) => putDoc(readSavedMap(bytes), put),
  perfReport: json(perfReport),
  bugReport(bytes: Buffer, put: Put) {
    const body = readBugReport(bytes);
    if (body.screenshot) body.screenshot.bytes = put(body.screenshot.bytes);
    return body;
  },
  /** Null for a model that may not be shown to others. */
  model: (bytes: Buffer, put: Put) =>
    isSoundModel(bytes) ? { sha256: createHash('sha256').update(bytes).digest('hex'), content: put(bytes) } : null,
};

export type BodyKind = keyof typeof readers;

/** All of them goes into the database, and nothing into a file. */
export const FILELESS: ReadonlySet<BodyKind> = new Set(['perfReport']);
