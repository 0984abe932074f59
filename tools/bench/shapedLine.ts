// A line before the game's page, as slow as a player's. It lies outside the browser, so that workers and music wait for
// it too, and only what really travels is counted.
import { once } from 'node:events';
import { Agent, createServer, type IncomingMessage, request, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout as sleep } from 'node:timers/promises';

export interface LineSpeed {
  megabits: number;
  /** Milliseconds from a question to the first of its answer. */
  delay: number;
}

/** What a page has asked for, and when each part of the answer came. Times are the wall's. */
export interface Journey {
  path: string;
  askedAt: number;
  parts: { at: number; bytes: number }[];
}

export class ShapedLine {
  readonly journeys: Journey[] = [];
  url = '';
  private freeAt = 0;
  private readonly agent = new Agent({ keepAlive: true });
  private readonly server = createServer((question, answer) => {
    this.carry(question, answer).catch(() => answer.destroy());
  });

  constructor(
    private readonly target: string,
    private readonly speed: LineSpeed,
  ) {}

  async open(): Promise<this> {
    this.server.listen(0, '127.0.0.1');
    await once(this.server, 'listening');
    this.url = `http://localhost:${(this.server.address() as AddressInfo).port}/`;
    return this;
  }

  close(): void {
    this.agent.destroy();
    this.server.closeAllConnections();
    this.server.close();
  }

  private async carry(question: IncomingMessage, answer: ServerResponse): Promise<void> {
    const journey: Journey = { path: question.url ?? '/', askedAt: Date.now(), parts: [] };
    this.journeys.push(journey);
    await sleep(this.speed.delay);
    const { method, headers } = question;
    const onward = request(new URL(journey.path, this.target), { method, headers, agent: this.agent });
    // A page that has heard enough of a piece of music hangs up.
    answer.once('close', () => onward.destroy());
    question.pipe(onward);
    const [reply]: IncomingMessage[] = await once(onward, 'response');
    await this.takeTime(reply.rawHeaders.join().length, journey);
    answer.writeHead(reply.statusCode ?? 502, reply.rawHeaders);
    for await (const part of reply) {
      await this.takeTime(part.length, journey);
      if (!answer.write(part)) await once(answer, 'drain');
    }
    answer.end();
  }

  /** One part after another, whoever asked for it. */
  private async takeTime(bytes: number, { parts }: Journey): Promise<void> {
    const now = performance.now();
    this.freeAt = Math.max(now, this.freeAt) + bytes / (this.speed.megabits * 125);
    await sleep(this.freeAt - now);
    parts.push({ at: Date.now(), bytes });
  }
}
