// What the door's thread and the worlds' say to each other.
import type { AddressInfo } from 'node:net';
import type { Download } from '../download';

/** In place of a frame, either way. */
export const sign = {
  /** The socket is closed, or is to be cut at once. */
  gone: 0,
  /** He has had his last word, and is given a moment to read it. */
  farewell: 1,
  /** A ping, and its answer. */
  ping: 2,
} as const;
type Sign = (typeof sign)[keyof typeof sign];

/** With his first one comes from where a guest calls. */
export type Word = [guest: number, said: string | Sign, address?: string];

export interface Asked {
  method: string;
  url: string;
  headers: [string, string][];
  address: string;
}

/** A body as it came, or why there is none. */
export type Body = Uint8Array | 'tooLarge' | 'noRoom' | 'brokenOff';

export type Answer =
  { status: number; headers: [string, string][]; body: ArrayBuffer | ReadableStream | null } | { download: Download };

export type FromDoor =
  | { words: Word[] }
  | { id: number; asked: Asked }
  | { id: number; body: Body }
  | { isOpenAt: AddressInfo }
  | { error: Error };

/** Of the parcels whose words the door has sent on. The worlds look at it within a tick, when no message would reach them. */
export type Counter = Int32Array<SharedArrayBuffer>;

export type ToDoor =
  | { words: Word[] }
  /** All of the last parcel. */
  | { haveHeard: true }
  /** The next one may come in. */
  | { id: number; isBegun: true }
  | { id: number; mostBytes: number }
  | { id: number; answer: Answer }
  | { isClosing: true };
