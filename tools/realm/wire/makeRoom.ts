// On a full realm a newcomer takes the place of somebody who has gone and left his body behind.
import { SOCKETS_OF_A_HOUSEHOLD } from '../door/guests';
import { crowdsOf, Held } from '../households';

/** Most who were cut off are back by then. */
const RETURN_MS = 20_000;

export interface Body {
  /** From where he was played. */
  readonly address: string;
  /** Null while a client holds him. */
  readonly leftAtMs: number | null;
}

/**
 * Of the household that has left most of them, the one that was left first. Friends whose line was cut find theirs again; but
 * a household that has left more than it may play at once only keeps others out.
 */
export function whoMakesRoom<Each extends Body>(bodies: Iterable<Each>, nowMs: number): Each | undefined {
  const left = [...bodies].flatMap((body) => {
    const { address, leftAtMs } = body;
    return leftAtMs === null ? [] : { body, leftAtMs, crowds: crowdsOf(address) };
  });
  const held = new Held();
  for (const { crowds } of left) held.change(crowds, 1);
  const counted = left.map(({ crowds, ...each }) => ({ ...each, count: held.by(crowds) }));
  const [first] = counted
    .filter(({ leftAtMs, count }) => count > SOCKETS_OF_A_HOUSEHOLD || nowMs - leftAtMs >= RETURN_MS)
    .sort((a, b) => b.count - a.count || a.leftAtMs - b.leftAtMs);
  return first?.body;
}
