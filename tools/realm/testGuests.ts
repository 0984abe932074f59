// Strangers who enter a realm, each from the household that he names: the realm must take this machine for a proxy.
import { WebSocket } from 'ws';
import type { Id } from '../../src/game/content/shared/constants';
import { type DownFrame, LOGOUT } from '../../src/game/session/protocol';
import { WIRE_VERSION } from '../../src/game/session/version';
import { type CommandName, encodeCommand } from '../../src/game/sim/world/commands';
import type { WorldEvent } from '../../src/game/sim/world/worldEvent';

export interface Entrant {
  token: string;
  characterId: number;
}

export class TestGuest {
  /** Why he was sent away. */
  refusal: string | null = null;
  pid: Id = -1;
  onEvent: (event: WorldEvent) => void = () => {};

  private constructor(private readonly socket: WebSocket) {}

  /** Answers when he is in, or turned away. */
  static enter(url: string, { token, characterId }: Entrant, household: string, profile = 'qel-classic') {
    const headers = { 'X-Forwarded-For': household };
    const socket = new WebSocket(`${url.replace('http', 'ws')}/ws`, { headers });
    const guest = new TestGuest(socket);
    const hello = {
      t: 'hello',
      token,
      character: characterId,
      seed: '',
      profile,
      version: WIRE_VERSION,
      resume: false,
    };
    socket.on('open', () => socket.send(JSON.stringify(hello))).on('error', () => {});
    return new Promise<TestGuest>((resolve) => {
      socket.on('close', () => resolve(guest));
      socket.on('message', (data) => {
        const frame: DownFrame = JSON.parse(String(data));
        if (frame.t === 'bye') guest.refusal = frame.reason;
        if (frame.t === 'welcome') guest.pid = frame.pid;
        if (frame.t === 'snap') for (const event of frame.events ?? []) guest.onEvent(event as WorldEvent);
        else resolve(guest);
      });
    });
  }

  run<Name extends CommandName>(name: Name, ...args: Parameters<typeof encodeCommand<Name>>[1]): this {
    this.socket.send(JSON.stringify(encodeCommand(name, args)));
    return this;
  }

  leave(): void {
    this.socket.send(JSON.stringify({ cmd: LOGOUT }));
  }

  /** His body stays. */
  hangUp(): void {
    this.socket.terminate();
  }
}
