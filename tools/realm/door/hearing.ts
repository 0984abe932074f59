// All that strangers send is read on one thread, and some of it takes long to read. So each household is heard for a piece at a
// time, and has its turn before any has a second: whatever one sends, the others hardly wait for it.
import type { Server } from 'node:http';
import type { Socket } from 'node:net';
import type { Duplex } from 'node:stream';
import { networkAddress } from '../callerAddress';
import { laneOf } from '../households';
import { Queue } from './queue';

/** Answers what is told from where a player calls. From then on he has his household's turns for players, and not his proxy's. */
export function hearByTurns(server: Server): (player: Duplex, address: string) => void {
  const waiting = new Queue<() => void>();
  const players = new WeakMap<Duplex, string>();
  let isHearing = false;

  /** One in each round of the event loop: what comes from others meanwhile is seen, and gets its turn. */
  function hearOn(): void {
    const [hear] = waiting.take(1);
    isHearing = hear !== undefined;
    hear?.();
    if (isHearing) setImmediate(hearOn);
  }

  server.on('connection', (socket: Socket) => {
    const lane = laneOf(networkAddress(socket.remoteAddress ?? '') ?? '');
    const push = socket.push.bind(socket);
    // Node calls it with what it has read, 64 kB at most, and reads no more once the answer is false.
    socket.push = (piece) => {
      if (piece === null) return push(piece);
      waiting.add(players.get(socket) ?? lane, () => push(piece));
      if (!isHearing) setImmediate(hearOn);
      isHearing = true;
      return false;
    };
    // Without a listener its parser would read past the stream.
    socket.on('data', () => {});
  });
  return (player, address) => void players.set(player, `player ${laneOf(address)}`);
}
