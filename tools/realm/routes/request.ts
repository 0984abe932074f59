// What of a request is looked at before any route: who sends it from where, and its body, as long as that is of a size.
import type { HttpBindings } from '@hono/node-server';
import type { Context } from 'hono';
import * as v from 'valibot';
import { refusals } from '../../../src/game/session/api/refusals';
import type { Holding } from '../bodies/bodyDesk';
import { Refusal } from './route';
import { parseShallowJson } from './shallowJson';

export type Exchange = Context<{ Bindings: HttpBindings }>;

export const MAX_BODY_BYTES = 16 * 1024;

export const tokenIn = ({ req }: Exchange): string | undefined =>
  /^Bearer (\S+)$/.exec(req.header('Authorization') ?? '')?.[1];

export async function readBytes({ env }: Exchange, maxBytes: number, holding?: Holding): Promise<Buffer> {
  const chunks: Buffer[] = [];
  let bytes = 0;
  try {
    // The connection must outlive a body that is given up, or the refusal couldn't be sent.
    for await (const chunk of env.incoming.iterator({ destroyOnReturn: false })) {
      bytes += chunk.length;
      if (bytes > maxBytes) break;
      holding?.add(chunk.length);
      chunks.push(chunk);
    }
  } catch (error) {
    if (error instanceof Refusal) throw error;
    // Broken off.
    throw new Refusal(400, refusals.invalidRequest);
  }
  if (bytes > maxBytes) throw new Refusal(413, refusals.requestTooLarge);
  return Buffer.concat(chunks);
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
