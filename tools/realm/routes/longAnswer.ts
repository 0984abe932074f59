import { ReadableStream } from 'node:stream/web';
import { setImmediate } from 'node:timers/promises';

/** A field that is read when its turn comes. A generator's entries make a list. */
type Fields = Record<string, () => unknown>;

const isGenerator = (value: unknown): value is Generator =>
  typeof value === 'object' && value !== null && 'next' in value;

function* piecesOf(fields: Fields): Generator<string> {
  let before = '{';
  for (const [name, read] of Object.entries(fields)) {
    const value = read();
    yield `${before}${JSON.stringify(name)}:`;
    before = ',';
    if (isGenerator(value)) {
      let mark = '[';
      for (const entry of value) {
        yield mark + JSON.stringify(entry);
        mark = ',';
      }
      yield mark === '[' ? '[]' : ']';
    } else yield JSON.stringify(value ?? null);
  }
  yield '}';
}

/** A record that may be long, read and sent bit by bit: the worlds tick in between. */
export function inPieces(fields: Fields): Response {
  async function* bytes() {
    for (const piece of piecesOf(fields)) {
      yield Buffer.from(piece);
      await setImmediate();
    }
  }
  return new Response(ReadableStream.from(bytes()) as BodyInit, {
    headers: { 'Content-Type': 'application/json', 'Cache-Control': 'no-store', 'Transfer-Encoding': 'chunked' },
  });
}
