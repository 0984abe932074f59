// Frames on Discord's local channel: two numbers, then JSON.

export const OPCODES = { HANDSHAKE: 0, FRAME: 1, CLOSE: 2, PING: 3, PONG: 4 } as const;
export const HEADER_BYTES = 8;
/** Of an incoming payload. Discord's are far smaller; this is for whoever else may listen there. */
export const MAX_FRAME_BYTES = 64 * 1024;
export const EMPTY_FRAME_BUFFER: Buffer = Buffer.alloc(0);

export interface Frame {
  opcode: number;
  /** Null for what is no JSON. */
  payload: unknown;
}

export function encodeFrame(opcode: number, payload?: unknown): Buffer {
  const body = Buffer.from(JSON.stringify(payload ?? {}), 'utf8');
  const header = Buffer.alloc(HEADER_BYTES);
  header.writeUInt32LE(opcode, 0);
  header.writeUInt32LE(body.length, 4);
  return Buffer.concat([header, body]);
}

export function encodeHandshake(clientId: string): Buffer {
  return encodeFrame(OPCODES.HANDSHAKE, { v: 1, client_id: clientId });
}

/** Without an activity Discord shows nothing; it takes only a missing member for that. */
export function encodeSetActivity(nonce: string, pid: number, activity?: object | null): Buffer {
  return encodeFrame(OPCODES.FRAME, { cmd: 'SET_ACTIVITY', args: activity ? { pid, activity } : { pid }, nonce });
}

export function encodePong(payload: unknown): Buffer {
  return encodeFrame(OPCODES.PONG, payload);
}

function parsePayload(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}

/** The whole frames of what has come so far, and the bytes that are left. After an error no later frame can be found. */
export function decodeFrames(buffer: Buffer): {
  frames: Frame[];
  rest: Buffer;
  error: null | 'oversize' | 'bad-opcode';
} {
  const frames: Frame[] = [];
  let offset = 0;
  const result = (error: null | 'oversize' | 'bad-opcode') => ({
    frames,
    rest: offset === 0 ? buffer : buffer.subarray(offset),
    error,
  });
  while (buffer.length - offset >= HEADER_BYTES) {
    const opcode = buffer.readUInt32LE(offset);
    const length = buffer.readUInt32LE(offset + 4);
    if (length > MAX_FRAME_BYTES) return result('oversize');
    if (opcode > OPCODES.PONG) return result('bad-opcode');
    const start = offset + HEADER_BYTES;
    if (buffer.length < start + length) break;
    frames.push({ opcode, payload: parsePayload(buffer.toString('utf8', start, start + length)) });
    offset = start + length;
  }
  return result(null);
}
