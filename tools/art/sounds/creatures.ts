// One function speaks for every creature: a family is a throat, a kind is a way to use it.

import { voiceFamilies } from '../../../src/game/audio/clips';
import { type Person, person } from './cries/people';
import { hit, thump } from './kit/blows';
import { bandPass, highPass, lowPass, noise } from './kit/filters';
import type { Rng } from './kit/rng';
import { room } from './kit/rooms';
import {
  type Curve,
  type CurvePoint,
  curve,
  drive,
  type Layer,
  layers,
  mix,
  normalize,
  type Recipe,
  SAMPLE_RATE,
  type Sound,
  several,
  shape,
  silence,
  tremble,
  wobble,
} from './kit/sound';
import { voice } from './kit/voice';
import { manners, shouts, type VoiceKind } from './manners';
import { bone, bubbles, crumble, embers, glide, outdoors, rush, swell, wood } from './pieces';

type Speaker = (typeof voiceFamilies)[number] | Person;

interface Throat {
  growl: number;
  cry: number;
  tract: number;
  rough: number;
  breath: number;
  jaws?: true;
  /** Has words, and so a tongue; opens the mouth wide and shouts, where a beast growls. */
  speech?: true;
}

/**
 * growl and cry in hertz, tract (1 = a man's throat), rough, breath.
 * Growls lie at 55 to 95 Hz: above 110 they turn into an accordion. Who can speak cries at two to three times the pitch
 * of his speech: lower, it is a moan.
 */
const throats: Record<Exclude<Speaker, Person | 'spider' | 'undead_skeleton'>, Throat> = {
  elemental: { growl: 58, cry: 98, tract: 1.7, rough: 1, breath: 1.6 },
  beast: { growl: 75, cry: 190, tract: 1.5, rough: 0.8, breath: 1.1 },
  beast_wolf: { growl: 88, cry: 620, tract: 1.25, rough: 0.85, breath: 1.1, jaws: true },
  boar: { growl: 82, cry: 520, tract: 1.3, rough: 0.9, breath: 1 },
  mudfin: { growl: 150, cry: 270, tract: 0.75, rough: 0.6, breath: 0.6 },
  burrower: { growl: 230, cry: 460, tract: 0.6, rough: 0.4, breath: 0.6 },
  undead: { growl: 72, cry: 115, tract: 1.1, rough: 0.6, breath: 1.6 },
  demon: { growl: 62, cry: 105, tract: 1.5, rough: 0.9, breath: 0.8 },
  troll: { growl: 90, cry: 180, tract: 1.25, rough: 1.4, breath: 1.6, speech: true },
  ogre: { growl: 75, cry: 145, tract: 1.5, rough: 1, breath: 1.2, speech: true },
  dragonkin: { growl: 55, cry: 105, tract: 1.9, rough: 0.9, breath: 1 },
  reptile: { growl: 130, cry: 230, tract: 0.8, rough: 0.6, breath: 1.6 },
};

function cryOf(r: Rng, family: keyof typeof throats, kindName: VoiceKind): Sound {
  const { growl, cry, tract, rough, breath, jaws, speech } = throats[family];
  const kind = (speech ? shouts : manners)[kindName];
  const seconds = kind.seconds * r.around(speech ? 0.25 : 0.1);
  const base = growl * (cry / growl) ** kind.share * r.around(speech ? 0.15 : 0.05);
  const bend = speech ? r.logRange(0.7, 1.5) : 1; // some cry out at once, some swell
  const over = (points: CurvePoint[]): Curve => {
    const line = curve(...points);
    return (time) => line((time / seconds) ** bend);
  };
  const pitch = over(kind.pitch);
  const loudness = over(kind.loudness);
  const shiver = wobble(r, seconds, 11);
  const harsh = rough * kind.rough;
  const throat = drive(
    normalize(
      voice(r, seconds, {
        pitch: (time) => base * pitch(time),
        loudness: (time) => loudness(time) * (1 - kind.shake + kind.shake * 1.5 * shiver(time)),
        jaw: over(kind.jaw),
        tract,
        breath,
        rough: Math.min(1, harsh),
        jitter: 0.015 + 0.07 * harsh,
        snarl: 0.05 + 0.35 * harsh,
        tongue: speech ? r.range(0.74, 1) : 1,
      }),
    ),
    1.3,
  );
  if (kindName === 'attack' && jaws) {
    return layers([0.75, throat], [0.75, bone(r), 0.17], [0.5, hit(r, 600, 0.04, { q: 0.9 }), 0.17]);
  }
  return kindName === 'death' ? layers([0.8, throat], [0.25, lastBreath(r, tract), seconds * 0.85]) : throat;
}

function lastBreath(r: Rng, tract: number) {
  const air = noise(r, 0.6, 'pink');
  const out = silence(0.6);
  for (const [overtone, gain] of [
    [1, 1],
    [3, 0.5],
    [5, 0.25],
  ])
    mix(out, bandPass(air, (515 / tract) * overtone, 3), 0, gain);
  return shape(out, curve([0, 0], [0.12, 1], [0.6, 0]));
}

const bodyFall = (r: Rng, at: number): Layer[] => [
  [0.45, thump(r, 95 * r.around(0.15), [0, 0, -4, -12], 0.17, 0.006), at],
  [0.3, thump(r, 110 * r.around(0.15), [0, 0, -4, -12], 0.14, 0.006), at + r.range(0.08, 0.14)],
  [0.1, crumble(r, (time) => Math.exp(-time / 0.08), 0.3, 6000, 1800, 0.4), at],
];

const secondsOf = (sound: Sound) => sound.length / SAMPLE_RATE;

const rattle = (r: Rng, count: number, within: number) =>
  layers(...several(count, (i) => [r.range(0.3, 1), bone(r), (within * (i + r.next() * 0.8)) / count]));

function howl(r: Rng): Sound {
  const throat = voice(r, 2, {
    pitch: curve([0, 300], [0.35, 420], [1.3, 432], [2, 330]),
    loudness: swell(2, 0.3),
    jaw: curve([0, 0.2], [0.5, 0.5], [2, 0.15]),
    tract: 1.2,
    rough: 0.05,
    breath: 0.25,
    snarl: 0.01,
    jitter: 0.012,
  });
  return room(lowPass(throat, 1800), 1.8, 0.3, { tail: 0.8, size: 1.3, before: 0.05 });
}

/** Two quick syllables. */
const yap = (r: Rng, kind: VoiceKind) =>
  layers(
    [1, cryOf(r, 'burrower', 'attack').slice(0, SAMPLE_RATE * 0.3)],
    [0.85, cryOf(r, 'burrower', kind === 'idle' ? 'attack' : 'hurt'), r.range(0.2, 0.25)],
  );

/** What a family adds to its throat, or has in place of one. */
const quirks: Record<Person | 'spider' | 'undead_skeleton', Quirk> & Partial<Record<Speaker, Quirk>> = {
  humanoid: (r, kind, take) => person(r, 'humanoid', kind, take),
  player: (r, kind, take) => person(r, 'player', kind, take),
  player_female: (r, kind, take) => person(r, 'player_female', kind, take),
  beast_wolf: (r, kind, take) => (kind === 'idle' && take === 1 ? howl(r) : cryOf(r, 'beast_wolf', kind)),
  boar: (r, kind) =>
    shape(cryOf(r, 'boar', kind), kind === 'aggro' ? tremble(14, 0.85) : kind === 'idle' ? tremble(5, 0.9) : 1),
  burrower: (r, kind) => (kind === 'aggro' || kind === 'idle' ? yap(r, kind) : cryOf(r, 'burrower', kind)),
  mudfin: (r, kind) => {
    const gargle = shape(cryOf(r, 'mudfin', kind), tremble(22, 0.85));
    return layers([1, gargle], [0.35, bubbles(r, Math.ceil(secondsOf(gargle) * 24), secondsOf(gargle), [280, 1100])]);
  },
  undead: (r, kind) => room(cryOf(r, 'undead', kind), 1.4, 0.25, { tail: 0.7, size: 1 }),
  demon: (r, kind) => {
    const roar = cryOf(r, 'demon', kind);
    return layers([1, roar], [0.35, embers(r, secondsOf(roar))]);
  },
  elemental: (r, kind) => {
    const groan = cryOf(r, 'elemental', kind);
    const seconds = secondsOf(groan);
    return outdoors(layers([0.7, groan], [0.7, rush(r, seconds, glide(seconds, 900, 350), 2, swell(seconds, 0.25))]));
  },
  spider: (r, kind) => {
    const seconds = manners[kind].seconds * r.around(0.1);
    const hiss = rush(
      r,
      seconds,
      glide(seconds, 4000 * r.around(0.1), kind === 'death' ? 1700 : 3400),
      2.2,
      swell(seconds, 0.15),
    );
    return layers(
      [kind === 'idle' ? 0.2 : 0.8, shape(hiss, tremble(kind === 'hurt' ? 45 : 28, 0.5))],
      [0.6, highPass(rattle(r, 12, seconds), 1800)],
    );
  },
  undead_skeleton: (r, kind) => {
    const seconds = manners[kind].seconds * r.around(0.1);
    const jaw = layers([1, bone(r)], [0.7, wood(r, 420)]);
    return room(
      layers(
        [0.7, rattle(r, Math.round(4 + 16 * seconds), seconds), 0.02],
        [kind === 'idle' ? 0.3 : 0.9, jaw],
        [0.22, lastBreath(r, 0.8)],
      ),
      0.5,
      0.1,
    );
  },
};

type Quirk = (r: Rng, kind: VoiceKind, take: number) => Sound;

function creature(r: Rng, speaker: Speaker, kind: VoiceKind, take: number): Sound {
  const cry = quirks[speaker]?.(r, kind, take) ?? cryOf(r, speaker as keyof typeof throats, kind);
  return kind === 'death' ? layers([0.9, cry], ...bodyFall(r, 0.95)) : cry;
}

const speaks =
  (speaker: Speaker, kind: VoiceKind): Recipe =>
  (r, take) =>
    creature(r, speaker, kind, take);

export const voiceSounds: Record<string, Recipe> = {
  ...Object.fromEntries(
    voiceFamilies.flatMap((family) =>
      (Object.keys(manners) as VoiceKind[]).map((kind) => [`mob_${family}_${kind}`, speaks(family, kind)]),
    ),
  ),
  player_hurt: speaks('player', 'hurt'),
  player_hurt_female: speaks('player_female', 'hurt'),
  player_death: speaks('player', 'death'),
  player_death_female: speaks('player_female', 'death'),
};
