// One client's line to the worlds. The limits that keep a socket from harming the others are the door's.
import { isRecord } from '../../../src/game/content/shared/records';
import { byeReasons, type DownFrame } from '../../../src/game/session/protocol';

export interface Line {
  say(text: string): void;
  /** Once he has read what he was told. */
  close(): void;
  cut(): void;
}

export interface LinkListener {
  /** A record of which nothing else is known yet. */
  hear(frame: Record<string, unknown>): void;
  /** Once, however it ended. */
  lose(): void;
}

export class Link {
  /** Until he has been let in, whoever waits for his greeting. */
  listener: LinkListener | null = null;
  open = true;

  constructor(
    private readonly line: Line,
    readonly address: string,
  ) {}

  hear(text: string): void {
    if (!this.open) return;
    let frame: unknown;
    try {
      frame = JSON.parse(text);
    } catch {}
    if (isRecord(frame)) this.listener?.hear(frame);
    else this.bye(byeReasons.rejected);
  }

  send(frame: DownFrame): void {
    this.sendText(JSON.stringify(frame));
  }

  sendText(text: string): void {
    if (this.open) this.line.say(text);
  }

  /** Final: the client won't try again. */
  bye(reason: string): void {
    this.send({ t: 'bye', reason });
    this.close();
  }

  close(): void {
    if (!this.open) return;
    this.end();
    this.line.close();
  }

  /** Without a word, so that the client comes back. */
  cut(): void {
    this.end();
    this.line.cut();
  }

  /** His socket has closed, or is about to. */
  end(): void {
    if (!this.open) return;
    this.open = false;
    this.listener?.lose();
  }
}
