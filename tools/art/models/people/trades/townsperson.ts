// Somebody with a trade. He walks and falls like everybody, but his work and his greeting are fitted to his own arms.
import type { ArtRow } from '../../../pipeline/artRow';
import type { Figure } from '../../kit/body';
import { figureRows } from '../../kit/figureRows';
import type { GlbClip } from '../../kit/glb';
import { curve, type Vec } from '../../kit/maths';
import { clip, type Rig } from '../../kit/rig';
import { figureOf, fixed, type Person, paletteOf, partsOf, withHinges } from '../person';
import { keyed, poseOf } from '../posing';
import { humanRig } from '../rig';
import { type Grip, gripAt } from './reaching';
import { greetings, type Routine, trades } from './tradeActs';
import { WORKPLACE } from './workplaces';

export interface Townsperson extends Person {
  trade: keyof typeof trades;
  greeting: keyof typeof greetings;
}

const KEYS_A_SECOND = 12;
const QUICK_KEYS_A_SECOND = 20; // for a routine with a blow in it
const HANDS = [
  ['left', 'l'],
  ['right', 'r'],
] as const;

function gripTrack({ seconds, beats }: Routine, hand: 'left' | 'right'): ((t: number) => Grip) | null {
  const grips = beats.flatMap(([at, moment]) => (moment[hand] ? [{ at: at / seconds, grip: moment[hand] }] : []));
  if (!grips.length) return null;
  if ((grips.at(-1)?.at ?? 0) < 1) grips.push({ ...grips[0], at: 1 });
  const curves = grips[0].grip.map((_, i) => curve(...grips.map(({ at, grip }) => [at, grip[i]])));
  return (t) => curves.map((value) => value(t));
}

/** `clear` moves the hands out of the way of a body that is deeper or shorter than the common one. */
function routineClip(rig: Rig, { seconds, beats: unsorted }: Routine, clear: Vec): GlbClip {
  const beats = unsorted.toSorted(([a], [b]) => a - b);
  const stanceAt = keyed(seconds, beats);
  const tracks = HANDS.map(([hand]) => gripTrack({ seconds, beats }, hand));
  const rate = beats.length > 3 * seconds ? QUICK_KEYS_A_SECOND : KEYS_A_SECOND;
  return clip(rig, seconds, Math.round(seconds * rate), (t) => {
    const pose = poseOf(rig, stanceAt(t));
    for (const [i, [, side]] of HANDS.entries()) {
      const grip = tracks[i]?.(t);
      if (grip)
        gripAt(
          rig,
          pose,
          side,
          grip.map((v, axis) => v + (clear[axis] ?? 0)),
        );
    }
    return pose;
  });
}

export function townsperson(person: Townsperson): Figure {
  const figure = figureOf(partsOf(person), paletteOf(person), person.build);
  const { belly = 0, chest = 1 } = person.build ?? {};
  const trade: Routine = trades[person.trade];
  const clear = [0, figure.rig.place.neck[1] - humanRig.place.neck[1], 0.6 * belly + 0.1 * (chest - 1)];
  const clips = {
    Work: routineClip(figure.rig, trade, clear),
    Greet: routineClip(figure.rig, greetings[person.greeting], clear),
  };
  if (!trade.workplace) return { ...figure, clips };
  const furniture = fixed(trade.workplace().flat(), WORKPLACE, [0, 0, clear[2]]);
  return withHinges({ ...figure, clips }, { [WORKPLACE]: ['root', [0, 0, 0]] }, furniture);
}

export const folkRows = (folk: Record<string, Townsperson>, wave = 1): ArtRow[] =>
  figureRows(Object.fromEntries(Object.entries(folk).map(([file, person]) => [file, () => townsperson(person)])), wave);
