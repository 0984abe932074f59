// What a client may say, besides commands. Nothing of a frame is looked at before it has passed its check.
import { emptyMoveInput, type MoveInput } from '../../../src/game/content/shared/moveInput';
import { type HelloFrame, MOVE_FLAGS, moveFlags } from '../../../src/game/session/protocol';
import { flag, INVALID, key, number, oneOf, optional, shape } from '../../../src/game/sim/world/checks';

const helloShape = shape({
  t: oneOf(['hello']),
  token: key,
  character: number,
  seed: key,
  profile: key,
  version: key,
  resume: flag,
});

const bit = oneOf([0, 1]);
const inputShape = shape({
  seq: number,
  mi: shape({ f: bit, b: bit, tl: bit, tr: bit, sl: bit, sr: bit, j: bit, dv: bit, sf: bit, ss: optional(number) }),
  facing: optional(number),
});

export function decodeHello(frame: unknown): HelloFrame | null {
  const hello = helloShape(frame);
  return hello !== INVALID && Number.isSafeInteger(hello.character) ? hello : null;
}

export interface HeldInput {
  seq: number;
  keys: MoveInput;
  facing: number | null;
}

export function decodeInput(frame: unknown): HeldInput | null {
  const input = inputShape(frame);
  if (input === INVALID) return null;
  const keys = emptyMoveInput();
  keys.swimSteer = input.mi.ss;
  for (const name of moveFlags) keys[MOVE_FLAGS[name]] = input.mi[name] === 1;
  return { seq: input.seq, keys, facing: input.facing ?? null };
}
