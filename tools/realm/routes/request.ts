// What of a request is looked at before any route: who sends it from where, and its body, as long as that is of a size.
import type { Context } from 'hono';
import * as v from 'valibot';
import { refusals } from '../../../src/game/session/api/refusals';
import type { Body } from '../door/words';
import type { Download } from '../download';
import { Refusal, rateLimited } from './route';
import { parseShallowJson } from './shallowJson';

/** Whoever has sent a request, and waits at the door. */
export interface Caller {
  /** From where he calls, as `callerAddress` has it. */
  address: string;
  readBody(mostBytes: number): Promise<Body>;
  /** Has the door answer with a file. */
  sendFile(download: Download): Response;
}

export type Exchange = Context<{ Bindings: Caller }>;

export const MAX_BODY_BYTES = 16 * 1024;

export const tokenIn = ({ req }: Exchange): string | undefined =>
  /^Bearer (\S+)$/.exec(req.header('Authorization') ?? '')?.[1];

export async function readBytes({ env }: Exchange, maxBytes: number): Promise<Buffer> {
  const body = await env.readBody(maxBytes);
  if (body === 'noRoom') throw rateLimited(1000);
  if (body === 'tooLarge') throw new Refusal(413, refusals.requestTooLarge);
  if (body === 'brokenOff') throw new Refusal(400, refusals.invalidRequest);
  return Buffer.from(body.buffer, body.byteOffset, body.length);
}

export function parseBody(bytes: Buffer, schema: v.GenericSchema): unknown {
  let json: unknown;
  try {
    json = parseShallowJson(bytes);
  } catch {
    // Refused below, like any other wrong shape.
  }
  const checked = v.safeParse(schema, json, { abortEarly: true });
  if (!checked.success || Array.isArray(json)) throw new Refusal(400, refusals.invalidRequest);
  return checked.output;
}
