// How many may be connected at once, and for how long without a word.
import type { Server } from 'node:http';
import type { Socket } from 'node:net';
import type { Duplex } from 'node:stream';
import { networkAddress } from './callerAddress';
import { type Crowd, crowdsOf, Held, laneOf } from './households';

/**
 * Twenty players in a household need some 140: each browser keeps six open, and one for the game. When their line is cut, they
 * come back with as many while the dead ones still count. When there are too many in all, whoever comes takes the place of one
 * from the household that has most.
 */
const MOST = { household: 300, all: 2000 };
/** While what he has asked for waits to be read. The game's sockets have rules of their own. */
const STALLED_MS = 60_000;
/**
 * Nobody listens to the household of one who has been turned out, nor to a whole network of whose households ten have been. Those
 * who play already play on.
 */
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
  /** Of all but the players' sockets. */
  const homes = new WeakMap<Duplex, readonly Crowd[]>();
  const turnedOut = new Held();
  const isShutOut = (socket: Duplex) => turnedOut.by(homes.get(socket) ?? []) >= 1;
  /** Connections of those who are shut out. */
  const waiting = new Set<Duplex>();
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
    homes.set(socket, crowds);
    if (isShutOut(socket)) {
      // A page that was only a neighbour is served late, and misses nothing. In this very turn the server would read on.
      process.nextTick(() => socket.pause());
      waiting.add(socket);
    }
    held.change(crowds, 1);
    count++;
    socket.once('close', () => {
      count--;
      held.change(crowds, -1);
      own.delete(socket);
      waiting.delete(socket);
      if (own.size === 0) open.delete(lane);
    });
  });
  server.on('upgrade', (_, socket) => homes.delete(socket));
  return (socket) => {
    const crowds = homes.get(socket);
    const isNews = crowds && !isShutOut(socket);
    socket.destroy();
    if (!isNews) return;
    turnedOut.change(crowds, 1);
    setTimeout(() => {
      turnedOut.change(crowds, -1);
      for (const each of waiting) if (!isShutOut(each) && waiting.delete(each)) each.resume();
    }, shutOutMs).unref();
    // They may all have sent the same, and each packet of it that is read holds up the others.
    for (const own of open.values()) for (const each of own) if (isShutOut(each) && !waiting.has(each)) each.destroy();
  };
}
