// The largest that a realm takes, and what costs most to read.

export const emptyRecords = (bytes: number): string => `[${'{},'.repeat(bytes / 3 - 1)}{}]`;

/** One that the editor would open. */
export const largestMap = (): string =>
  JSON.stringify({
    name: 'Endless',
    doc: {
      content: { zones: [{ zMin: 0, zMax: 90, hub: { x: 0, z: 0 }, welcome: 'x'.repeat(3e6) }] },
      biomePaint: { cell: 1, cols: 1000, rows: 1000, ids: Array(1e6).fill(1) },
    },
  });

/** A model's file: its description, and so many bytes of data. */
export function modelFile(json: object, size: number): Buffer {
  const text = Buffer.from(JSON.stringify(json));
  const padded = Buffer.concat([text, Buffer.alloc((4 - (text.length % 4)) % 4, 0x20)]);
  const words = (...values: number[]) => Buffer.from(Uint32Array.from(values).buffer);
  return Buffer.concat([
    words(0x46546c67, 2, 28 + padded.length + size, padded.length, 0x4e4f534a),
    padded,
    words(size, 0x004e4942),
    Buffer.alloc(size, 1),
  ]);
}

/** `used`: how many of its bytes it says that it uses, which makes one unlike another. */
export const largestModel = (used = 8): Buffer =>
  modelFile({ asset: { version: '2.0' }, buffers: [{ byteLength: used }] }, 8 * 1024 * 1024 - 200);
