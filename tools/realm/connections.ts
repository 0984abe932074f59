// How many may be connected at once, and for how long without a word.
import type { Server } from 'node:http';
import type { Socket } from 'node:net';
import type { Duplex } from 'node:stream';
import { householdOf, networkAddress } from './callerAddress';

/**
 * Five players in a household need some forty: each browser keeps six open, and one for the game. When there are too many in
 * all, whoever comes takes the place of one from the household that has most.
 */
const MOST = { household: 80, all: 2000 };
/** While what he has asked for waits to be read. The game's sockets have rules of their own. */
const STALLED_MS = 60_000;
/** For the household of somebody who has been turned out. Those of it who play already play on. */
const SHUT_OUT_MS = 10_000;

/** Answers what turns somebody out. `isProxy`: one that speaks for many. */
export function boundConnections(
  server: Server,
  isProxy: (address: string) => boolean,
  most = MOST,
  stalledMs = STALLED_MS,
): (socket: Duplex) => void {
  const open = new Map<string, Set<Duplex>>();
  const homes = new WeakMap<Duplex, string>();
  const shutOut = new Set<string>();
  let count = 0;
  server.setTimeout(stalledMs, (socket: Socket) => {
    if (socket.writableLength > 0) socket.destroy();
  });
  server.on('connection', (socket: Socket) => {
    const address = networkAddress(socket.remoteAddress ?? '') ?? '';
    if (isProxy(address)) return;
    const household = householdOf(address);
    const own = open.get(household) ?? new Set();
    if (own.size >= most.household || shutOut.has(household)) return void socket.destroy();
    if (count >= most.all) {
      const greediest = [...open.values()].reduce((a, b) => (b.size > a.size ? b : a), own);
      if (greediest === own) return void socket.destroy();
      [...greediest].at(-1)?.destroy();
    }
    open.set(household, own.add(socket));
    homes.set(socket, household);
    count++;
    socket.once('close', () => {
      count--;
      own.delete(socket);
      if (own.size === 0) open.delete(household);
    });
  });
  server.on('upgrade', (_, socket) => homes.delete(socket));
  return (socket) => {
    const household = homes.get(socket);
    socket.destroy();
    if (!household || shutOut.has(household)) return;
    shutOut.add(household);
    setTimeout(() => shutOut.delete(household), SHUT_OUT_MS).unref();
    // They may all have sent the same, and each packet of it that is read holds up the others.
    for (const each of open.get(household) ?? []) if (homes.has(each)) each.destroy();
  };
}
