// The clients of the realm's bench, in a process of their own. They send their keys twenty times a second, and the
// commands that the bench thinks up for them. The first is a whole session; the others only count what they get.
import { WebSocket } from 'ws';
import type { PlayerClass } from '../../src/game/content/shared/constants';
import { emptyMoveInput, type MoveInput } from '../../src/game/content/shared/moveInput';
import { GameSession } from '../../src/game/session/gameSession';
import { InputSender } from '../../src/game/session/inputSender';
import { NetPipelineStats } from '../../src/game/session/netPipelineStats';
import { LOGOUT } from '../../src/game/session/protocol';
import { WIRE_VERSION } from '../../src/game/session/version';
import type { CommandFrame } from '../../src/game/sim/world/commands';

export interface Login {
  token: string;
  characterId: number;
  cls: PlayerClass;
}

export type Order = { client: number } & ({ frame: CommandFrame } | { keys: MoveInput; facing: number | null });

export type ToClients = { enter: Login[]; url: string } | { orders: Order[] } | { leave: true } | { report: true };

/** Since the report before. */
export interface ClientsReport {
  bytes: number;
  parseAndApplyP95: number;
  /** The longest that one of them heard nothing for, or no answer to what he had said. */
  silence: number;
}

interface Client {
  input: InputSender;
  cmd(frame: CommandFrame): void;
}

const ASK_EVERY_MS = 1000;

let clients: Client[] = [];
let session: GameSession | undefined;
let beats: (() => void)[] = [];
let bytes = 0;
let silence = 0;
let households = 0;

/** Each plays from a home of his own. Only a realm that takes this machine for a proxy listens to that. */
class PlayersSocket extends WebSocket {
  constructor(url: string) {
    super(url, { headers: { 'X-Forwarded-For': `10.1.0.${++households}` } });
  }
}

Object.assign(globalThis, { WebSocket: PlayersSocket });

function bareClient(url: string, { token, characterId: character }: Login): Client {
  const socket = new PlayersSocket(`${url.replace('http', 'ws')}/ws`);
  const input = new InputSender(new NetPipelineStats());
  const hello = {
    t: 'hello',
    token,
    character,
    seed: '',
    profile: 'qel-classic',
    version: WIRE_VERSION,
    resume: false,
  };
  // The worlds answer it themselves, when they have heard all that he said before.
  let askedAt = 0;
  let isAnswered = true;
  const ask = () => {
    const now = performance.now();
    if (!isAnswered) silence = Math.max(silence, now - askedAt);
    if (!isAnswered || now - askedAt < ASK_EVERY_MS) return;
    askedAt = now;
    isAnswered = false;
    socket.ping();
  };
  socket.on('pong', () => {
    silence = Math.max(silence, performance.now() - askedAt);
    isAnswered = true;
  });
  socket.on('open', () => {
    socket.send(JSON.stringify(hello));
    beats.push(() => input.send(socket as never, performance.now(), 'periodic'), ask);
  });
  let heardAt = Number.POSITIVE_INFINITY;
  socket.on('message', (data: Buffer) => {
    const now = performance.now();
    silence = Math.max(silence, now - heardAt);
    heardAt = now;
    bytes += data.length;
  });
  socket.on('error', () => {});
  return { input, cmd: (frame) => socket.readyState === WebSocket.OPEN && socket.send(JSON.stringify(frame)) };
}

process.on('message', (message: ToClients) => {
  if ('enter' in message) {
    const [{ token, characterId, cls }, ...others] = message.enter;
    session = new GameSession(token, characterId, cls, message.url);
    clients = [session, ...others.map((login) => bareClient(message.url, login))];
  } else if ('orders' in message) {
    session?.drainEvents();
    for (const order of message.orders) {
      const client = clients[order.client];
      if ('frame' in order) client.cmd(order.frame);
      else {
        Object.assign(client.input.moveInput, emptyMoveInput(), order.keys);
        client.input.mouselookFacing = order.facing;
      }
    }
  } else if ('leave' in message) {
    beats = [];
    for (const client of clients) client.cmd({ cmd: LOGOUT });
    session?.close();
  } else {
    const { parseMs, applyMs } = session?.netPipeline().summary() ?? {};
    const report: ClientsReport = {
      bytes: bytes / (clients.length - 1),
      parseAndApplyP95: (parseMs?.p95 ?? NaN) + (applyMs?.p95 ?? NaN),
      silence,
    };
    bytes = silence = 0;
    process.send?.(report);
  }
});

setInterval(() => {
  for (const beat of beats) beat();
}, 50);
process.on('disconnect', () => process.exit());
