// A blow of a four-legged beast, written as an animator does: what each part of it does at which moment.
import { curve, minus, plus, rotate, turn, turnBy, type Vec } from '../../kit/maths';
import { type Motion, solve } from '../../kit/rig';
import { type Beast, uneven } from '../quadruped';
import type { Stand } from '../quadrupedClips';

/** [share of the clip, value]. Each part begins and ends as the beast's guard has it. */
type Keys = readonly Vec[];
export const at = (...keys: Vec[]): Keys => keys;

/** In the guard. Degrees but for `z` and `y`, which are metres of a wolf. */
const GUARD = {
  z: -0.03,
  y: -0.06,
  pitch: 5,
  /** The hips, to the left; then how far the back turns on from there, and how far it bends. */
  yaw: 0,
  roll: 0,
  twist: 0,
  arch: 3,
  neck: 14,
  neckAside: 0,
  head: -20,
  headAside: 0,
  headRoll: 0,
  jaw: 13,
  ears: -34,
  /** Against the back, which carries it along. */
  tail: 14,
  curl: 4,
  lash: 0,
  /** The whole beast, about the middle between its feet. */
  heading: 0,
};

/** `free` is the share by which a paw goes where its shoulder or hip goes; the rest is added. `fold` bends the wrist. */
const PAW = { z: 0, y: 0, wide: 1, fold: 0, free: 0 };

export interface Blow {
  seconds: number;
  body: Partial<Record<keyof typeof GUARD, Keys>>;
  fore?: Partial<Record<keyof typeof PAW, Keys>>;
  /** In place of `fore`, if the paws part ways. */
  right?: Blow['fore'];
  hind?: Blow['fore'];
}

export type Blows = readonly [Blow, Blow];

function tracks<Part extends string>(rest: Record<Part, number>, keys: Partial<Record<Part, Keys>> = {}) {
  const names = Object.keys(rest) as Part[];
  return Object.fromEntries(
    names.map((name) => [name, curve([0, rest[name]], ...(keys[name] ?? []), [1, rest[name]])]),
  ) as Record<Part, ReturnType<typeof curve>>;
}

const LATE = 0.02; // paws don't land as one

export function striking({ rig, frame, paws }: Beast, stand: Stand, { body, fore, right, hind }: Blow): Motion {
  const c = tracks(GUARD, body);
  const behind = tracks(PAW, hind);
  const ahead = { '.l': tracks(PAW, fore), '.r': tracks(PAW, right ?? fore) };
  const middle = [0, 0, (paws.fore + paws.hind) / 2];
  return (t) => {
    const pitch = c.pitch(t);
    const turns = {
      hips: turn(pitch, c.yaw(t), c.roll(t)),
      spine: turn(c.arch(t) * 0.5, c.twist(t) * 0.5),
      chest: turn(c.arch(t) * 0.5, c.twist(t) * 0.5),
      neck: turn(c.neck(t), c.neckAside(t)),
      head: turn(c.head(t), c.headAside(t), c.headRoll(t)),
      jaw: turn(c.jaw(t)),
      'ear.l': turn(c.ears(t)),
      'ear.r': turn(c.ears(t)),
      tail_1: turn(c.tail(t) - pitch, c.lash(t)),
      tail_2: turn(c.curl(t), c.lash(t - 0.03)),
      tail_3: turn(c.curl(t - 0.03), c.lash(t - 0.06)),
    };
    const move = [0, c.y(t), c.z(t)];
    const { places } = solve(rig, { move: move.map((v) => v * frame.legs), turns });
    const pose = stand({ move, turns }, (leg, side) => {
      const paw = leg === 'hind' ? behind : ahead[side as '.l' | '.r'];
      const late = t - (side === '.l' ? 0 : LATE);
      const root = `${leg}_upper${side}`;
      const [, up, far] = minus(places[root], rig.place[root]).map((v) => v / frame.legs);
      const free = paw.free(late);
      return {
        z: paw.z(late) + far * free + uneven(leg, side),
        y: Math.max(0, paw.y(late) + up * free),
        pitch: paw.fold(late),
        narrow: paw.wide(late),
      };
    });
    const heading = turn(0, c.heading(t));
    const hips = minus(plus(rig.place.hips, pose.move), middle);
    return {
      ...pose,
      move: minus(plus(rotate(heading, hips), middle), rig.place.hips),
      turns: { ...pose.turns, hips: turnBy(heading, pose.turns.hips) },
    };
  };
}
