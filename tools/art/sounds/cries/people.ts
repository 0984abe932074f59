// People's cries: recorded ones, raised to a shout.

import { lowPass } from '../kit/filters';
import type { Rng } from '../kit/rng';
import { type Curve, curve, normalize, type Sound } from '../kit/sound';
import { shouts, type VoiceKind } from '../manners';
import { recordedCry } from './recorded';
import { shout } from './shout';

export type Person = 'player' | 'player_female' | 'humanoid';

interface Throat {
  /** Hertz of a cry. */
  cry: number;
  tract: number;
  rough: number;
}

const throats: Record<Person, Throat> = {
  player: { cry: 320, tract: 0.92, rough: 0.12 },
  player_female: { cry: 410, tract: 0.92, rough: 0.08 },
  humanoid: { cry: 280, tract: 0.98, rough: 0.15 }, // bandits and soldiers: each take is another man
};

const loudness: Curve = curve([0, 0.3], [0.15, 1], [0.6, 0.9], [1, 0]);

export function person(r: Rng, who: Person, kind: VoiceKind, take: number): Sound {
  const spoken = recordedCry(`${who}_${kind}`, take);
  if (kind === 'idle') return normalize(lowPass(spoken, 5000)); // into the beard
  const { cry, tract, rough } = throats[who];
  const manner = shouts[kind];
  const base = cry * manner.share * r.around(0.12);
  const bend = r.logRange(0.8, 1.35); // some cry out at once, some swell
  const high = curve(...manner.pitch);
  return shout(r, spoken, {
    seconds: manner.seconds * r.around(0.2),
    pitch: (part) => base * high(part ** bend),
    loudness,
    tract: tract * r.around(0.04),
    rough,
  });
}

/** One of the bandits and soldiers, for as long and as high as is asked. */
export const cryOut = (r: Rng, take: number, how: { seconds: number; pitch: Curve; rough: number }) =>
  shout(r, recordedCry('humanoid_attack', take), { loudness, tract: throats.humanoid.tract, ...how });
