// From where somebody calls. Requests and sockets, counts and blocks: all go by this one answer.
import type { IncomingMessage } from 'node:http';
import { isIP, isIPv6 } from 'node:net';

/** In the one form in which addresses are kept and compared. Undefined for what is none. */
export function networkAddress(typed: string): string | undefined {
  const address = typed.trim().replace(/%.*$/, '');
  if (!isIPv6(address)) return isIP(address) ? address : undefined;
  const long = new URL(`http://[${address}]`).hostname.slice(1, -1);
  // A short one in the dress of a long one.
  const [, ...halves] = /^::ffff:([\da-f]+):([\da-f]+)$/.exec(long) ?? [];
  return halves.flatMap((half) => [Number.parseInt(half, 16) >> 8, Number.parseInt(half, 16) & 255]).join('.') || long;
}

/** `proxies`: those whose word on it is taken. */
export function callerAddress({ socket, headers }: IncomingMessage, proxies: readonly string[]): string {
  const peer = networkAddress(socket.remoteAddress ?? '') ?? '';
  if (!proxies.includes(peer)) return peer;
  // A proxy adds at the end who has called it. What stands before that came with the request, and may be invented.
  const last = String(headers['x-forwarded-for'] ?? '')
    .split(',')
    .at(-1);
  return networkAddress(last ?? '') ?? peer;
}
