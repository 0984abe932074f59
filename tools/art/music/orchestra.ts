// The orchestra: which presets of the sound bank play an instrument, and in what manner. `players.ts` has them play.

import type { Span } from '../sounds/kit/sound';

/** Some of an instrument's players. */
export interface Desk {
  /** By its name in the sound bank. One that ends in "Expr." can swell while it sounds. */
  preset: string;
  /** For notes too short for the slow bow. */
  quick?: string;
  /** dB against the others. */
  level?: number;
  /** The notes that they play, and how many semitones higher these sound. */
  range?: Span;
  shift?: number;
  /** The key of a drum kit that every note strikes. */
  drum?: number;
}

export interface Instrument {
  desks: Desk[];
  /** Sung notes swell and run into each other; struck ones ring on for so many seconds. */
  rings?: number;
  /** A note of the melody that is longer than so many seconds is struck on and on. */
  rolls?: number;
  /** Seconds that a stroke of the bow takes, for who knows only short ones. */
  stroke?: number;
  /** How much a long note grows, of 1. */
  swell?: number;
  /** How much stronger a note begins, of 1. */
  accent?: number;
  /** How far a long note's vibrato goes, of 127. */
  vibrato?: number;
}

const CELLOS: Span = [0, 54];
const VIOLAS: Span = [55, 61];
const VIOLINS: Span = [62, 127];

const quick = (section: string): Desk => ({ preset: `${section} Fast Expr.` });
const slow = (section: string): Desk => ({ preset: `${section} Slow Expr.`, quick: `${section} Fast Expr.` });
const trembling = (section: string): Desk => ({ preset: `${section} Trem Expr.` });

/** Each section in the register where its players would take the note. */
const allStrings = (bow: (section: string) => Desk): Desk[] => [
  { ...bow('Basses'), range: [0, 39] },
  { ...bow('Basses'), range: [40, 50], shift: -12 }, // as they read it
  { ...bow('Celli'), range: CELLOS },
  { ...bow('Violas'), range: VIOLAS },
  { ...bow('Violins'), range: VIOLINS },
];

const plucked = (level: number): Desk[] => [
  { preset: 'Celli Pizzicato', range: CELLOS, level },
  { preset: 'Violas Pizzicato', range: VIOLAS, level },
  { preset: 'Violins Pizzicato', range: VIOLINS, level },
];

const drums = (rings: number, ...kit: [drum: number, level?: number][]): Instrument => ({
  desks: kit.map(([drum, level]) => ({ preset: 'Orchestra Kit', drum, level })),
  rings,
});

export const orchestra = {
  harp: { desks: [{ preset: 'Harp' }], rings: 2.5 },
  lute: { desks: [{ preset: 'Nylon String Guitar' }, { preset: '12-String Guitar', level: -14 }], rings: 0.6 },
  /** Strings struck with little hammers. */
  dulcimer: { desks: [{ preset: 'Dulcimer' }], rings: 0.9 },
  harpsichord: { desks: [{ preset: 'Harpsichord' }], rings: 0.3 },
  strings: { desks: allStrings(slow) },
  stillStrings: { desks: allStrings(slow), swell: 0.15 },
  tremolo: { desks: allStrings(trembling) },
  pizzicato: { desks: plucked(0), rings: 0.5 },
  /** Cellos and basses in octaves, who carry the beat. */
  basses: {
    desks: [
      quick('Celli'),
      { ...quick('Basses'), range: [0, 39] },
      { ...quick('Basses'), range: [40, 60], shift: -12 },
    ],
    swell: 0.08,
  },
  /** With a tune, and their leader a little above them. */
  violins: {
    desks: [slow('Violins'), { ...slow('Violins2'), level: -2 }, { preset: 'Violin Expr.', level: -11 }],
  },
  cellos: { desks: [slow('Celli'), { preset: 'Cello Expr.', level: -14 }] },
  /** One by itself, in a large hall. */
  violin: { desks: [{ preset: 'Violin Expr.' }], vibrato: 16 },
  cello: { desks: [{ preset: 'Cello Expr.' }], vibrato: 14 },
  fiddle: {
    desks: [
      { preset: 'Cello Expr.', range: CELLOS },
      { preset: 'Fiddle Expr.', range: [55, 127] },
    ],
    accent: 0.12,
    vibrato: 12,
  },
  /** The plucked string lends the bow an edge. */
  shortStrings: { desks: [...allStrings(quick), ...plucked(-8)], stroke: 0.11 },
  choir: { desks: [{ preset: 'Choir Aahs Expr.' }, { preset: 'Voice Oohs Expr.', level: -5 }] },
  flute: { desks: [{ preset: 'Flute Expr.' }], vibrato: 14 },
  whistle: { desks: [{ preset: 'Recorder Expr.' }] },
  pipes: { desks: [{ preset: 'Pan Flute Expr.' }], accent: 0.1 },
  oboe: { desks: [{ preset: 'Oboe Expr.' }], vibrato: 8 },
  corAnglais: { desks: [{ preset: 'English Horn Expr.' }], vibrato: 10 },
  clarinet: { desks: [{ preset: 'Clarinet Expr.' }] },
  reedOrgan: { desks: [{ preset: 'Reed Organ Expr.' }] },
  horn: { desks: [{ preset: 'French Horns Expr.' }], swell: 0.2, accent: 0.1 },
  trumpet: { desks: [{ preset: 'Trumpet Expr.' }], swell: 0.2, accent: 0.15 },
  /** Horns, and trumpets where it gets too high for them. */
  highBrass: {
    desks: [
      { preset: 'French Horns Expr.', range: [0, 71] },
      { preset: 'Trumpet Expr.', range: [60, 127], level: -2 },
    ],
    swell: 0.2,
    accent: 0.15,
  },
  lowBrass: {
    desks: [{ preset: 'Trombone Expr.' }, { preset: 'Tuba Expr.', range: [0, 50], level: -4 }],
    accent: 0.2,
  },
  glassBell: { desks: [{ preset: 'Celesta' }, { preset: 'Glockenspiel', level: -16 }], rings: 2 },
  towerBell: { desks: [{ preset: 'Church Bell' }], rings: 5 },
  marimba: { desks: [{ preset: 'Marimba' }], rings: 1, rolls: 0.8 },
  timpani: { desks: [{ preset: 'Timpani' }], rings: 2 },
  bigDrum: drums(2, [87], [35, -4]), // a surdo and the concert bass drum
  frameDrum: drums(1, [64], [86, -8]), // the bank has none: a low conga and a muted surdo
  snare: drums(0.4, [38]),
  cymbal: drums(4, [57]),
  woodBlock: drums(0.4, [77]),
  shaker: drums(0.3, [82]),
} satisfies Record<string, Instrument>;
export const unpitched = new Set(['bigDrum', 'frameDrum', 'timpani', 'snare', 'cymbal', 'woodBlock', 'shaker']);
