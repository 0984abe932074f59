import { closeSync, fsyncSync, openSync, writeFileSync } from 'node:fs';
import { basename } from 'node:path';
import { parentPort } from 'node:worker_threads';
import type { RefusalText } from '../../../src/game/session/api/refusals';
import { letGo } from '../door/largeBuffer';
import { Refusal } from '../routes/route';
import type { Content } from '../store/files';
import { type BodyKind, readers } from './readers';

export interface ReadingJob {
  kind: BodyKind;
  bytes: Uint8Array;
  /** Of the file for what is kept of it. */
  path: string;
}

export type ReadingAnswer = { result: unknown } | { refused: { status: number; message: RefusalText } };

function writeTo(path: string, content: Content): Content {
  if (!(content instanceof Uint8Array)) return content;
  const file = openSync(path, 'wx', 0o600);
  writeFileSync(file, content);
  fsyncSync(file);
  closeSync(file);
  return { file: basename(path), byteSize: content.length };
}

parentPort?.on('message', ({ kind, bytes, path }: ReadingJob) => {
  const answer = (message: ReadingAnswer) => parentPort?.postMessage(message);
  try {
    const body = Buffer.from(bytes.buffer, bytes.byteOffset, bytes.length);
    answer({ result: readers[kind](body, (content) => writeTo(path, content)) });
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    answer({ refused: { status: error.status, message: error.message as RefusalText } });
  } finally {
    letGo(bytes);
  }
});

parentPort?.postMessage('ready');
