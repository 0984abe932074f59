// How many may be connected at once, and for how long without a word.
import type { Server } from 'node:http';
import type { Socket } from 'node:net';
import { networkAddress } from './callerAddress';
import { crowdsOf, Held, laneOf } from './households';

/**
 * Twenty players in a household need some 140: each browser keeps six open, and one for the game. When their line is cut, they
 * come back with as many while the dead ones still count. When there are too many in all, whoever comes takes the place of one
 * from the household that has most.
 */
const MOST = { household: 300, all: 2000 };
/** While what he has asked for waits to be read. The game's sockets have rules of their own. */
const STALLED_MS = 60_000;

/** `isProxy`: one that speaks for many. */
export function boundConnections(
  server: Server,
  isProxy: (address: string) => boolean,
  most = MOST,
  stalledMs = STALLED_MS,
): void {
  const open = new Map<string, Set<Socket>>();
  const held = new Held();
  let count = 0;
  server.setTimeout(stalledMs, (socket: Socket) => {
    if (socket.writableLength > 0) socket.destroy();
  });
  server.on('connection', (socket: Socket) => {
    const address = networkAddress(socket.remoteAddress ?? '') ?? '';
    if (isProxy(address)) return;
    const lane = laneOf(address);
    const crowds = crowdsOf(address);
    const own = open.get(lane) ?? new Set();
    if (held.by(crowds) >= most.household) return void socket.destroy();
    if (count >= most.all) {
      const greediest = [...open.values()].reduce((a, b) => (b.size > a.size ? b : a), own);
      if (greediest === own) return void socket.destroy();
      [...greediest].at(-1)?.destroy();
    }
    open.set(lane, own.add(socket));
    held.change(crowds, 1);
    count++;
    socket.once('close', () => {
      count--;
      held.change(crowds, -1);
      own.delete(socket);
      if (own.size === 0) open.delete(lane);
    });
  });
}
