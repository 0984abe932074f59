// How many may be connected at once, and for how long without a word.
import type { Server } from 'node:http';
import type { Socket } from 'node:net';
import type { Duplex } from 'node:stream';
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
/** Nobody listens to the household of one who has been turned out. Those of it who play already play on. */
const SHUT_OUT_MS = 10_000;

/** Answers what turns somebody out. `isProxy`: one that speaks for many. */
export function boundConnections(
  server: Server,
  isProxy: (address: string) => boolean,
  most = MOST,
  stalledMs = STALLED_MS,
  shutOutMs = SHUT_OUT_MS,
): (socket: Duplex) => void {
  const open = new Map<string, Set<Duplex>>();
  const held = new Held();
  const homes = new WeakMap<Duplex, string>();
  /** With the connections that have come since. */
  const shutOut = new Map<string, Socket[]>();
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
    // A page that was only a neighbour is served late, and misses nothing. In this very turn the server would read on.
    if (shutOut.get(lane)?.push(socket)) process.nextTick(() => socket.pause());
    open.set(lane, own.add(socket));
    homes.set(socket, lane);
    held.change(crowds, 1);
    count++;
    socket.once('close', () => {
      count--;
      held.change(crowds, -1);
      own.delete(socket);
      if (own.size === 0) open.delete(lane);
    });
  });
  server.on('upgrade', (_, socket) => homes.delete(socket));
  return (socket) => {
    const lane = homes.get(socket);
    socket.destroy();
    if (!lane || shutOut.has(lane)) return;
    shutOut.set(lane, []);
    setTimeout(() => {
      const waiting = shutOut.get(lane) ?? [];
      shutOut.delete(lane);
      for (const each of waiting) each.resume();
    }, shutOutMs).unref();
    // They may all have sent the same, and each packet of it that is read holds up the others.
    for (const each of open.get(lane) ?? []) if (homes.has(each)) each.destroy();
  };
}
