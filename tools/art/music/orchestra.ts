// The orchestra: which presets of the sound bank play an instrument, and in what manner. `players.ts` has them play.

import type { Span } from '../sounds/kit/sound';

interface Voice {
  /** By its name in the sound bank. One that ends in "Expr." can swell while it sounds. */
  preset: string;
  /** Seconds until a note speaks: so much earlier it begins. */
  speaks?: number;
}

/** Some of an instrument's players. */
export interface Desk extends Voice {
  /** For notes too short for the slow bow. */
  quick?: Voice;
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
  /** Seconds that a stroke of the bow takes, for who knows only short ones. */
  stroke?: number;
  /** How much a long note grows, of 1. */
  swell?: number;
  /** How far a long note's vibrato goes, of 127. */
  vibrato?: number;
}

const CELLOS: Span = [0, 54];
const VIOLAS: Span = [55, 61];
const VIOLINS: Span = [62, 127];

const quick = (section: string): Voice => ({ preset: `${section} Fast Expr.`, speaks: 0.08 });
const slow = (section: string): Desk => ({ preset: `${section} Slow Expr.`, speaks: 0.13, quick: quick(section) });

/** Each section in the register where its players would take the note. */
const allStrings = (bow: (section: string) => Desk): Desk[] => [
  { ...bow('Basses'), range: [0, 39] },
  { ...bow('Basses'), range: [40, 50], shift: -12 }, // as they read it
  { ...bow('Celli'), range: CELLOS },
  { ...bow('Violas'), range: VIOLAS },
  { ...bow('Violins'), range: VIOLINS },
  { ...bow('Violins2'), range: VIOLINS, level: -3 },
];

const drums = (rings: number, ...kit: [drum: number, level?: number][]): Instrument => ({
  desks: kit.map(([drum, level]) => ({ preset: 'Orchestra Kit', drum, level })),
  rings,
});

export const orchestra = {
  harp: { desks: [{ preset: 'Harp' }], rings: 2.5 },
  lute: { desks: [{ preset: 'Nylon String Guitar' }, { preset: '12-String Guitar', level: -14 }], rings: 0.6 },
  strings: { desks: allStrings(slow) },
  stillStrings: { desks: allStrings(slow), swell: 0.15 },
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
    desks: [slow('Violins'), { ...slow('Violins2'), level: -2 }, { preset: 'Violin Expr.', speaks: 0.07, level: -11 }],
  },
  cellos: { desks: [slow('Celli'), { preset: 'Cello Expr.', speaks: 0.07, level: -14 }] },
  fiddle: {
    desks: [
      { preset: 'Cello Expr.', range: CELLOS, speaks: 0.07 },
      { preset: 'Fiddle Expr.', range: [55, 127], speaks: 0.06 },
    ],
    vibrato: 12,
  },
  /** The plucked string lends the bow an edge. */
  shortStrings: {
    desks: [
      ...allStrings(quick),
      { preset: 'Celli Pizzicato', range: CELLOS, level: -8 },
      { preset: 'Violas Pizzicato', range: VIOLAS, level: -8 },
      { preset: 'Violins Pizzicato', range: VIOLINS, level: -8 },
    ],
    stroke: 0.15,
  },
  choir: {
    desks: [
      { preset: 'Choir Aahs Expr.', speaks: 0.06 },
      { preset: 'Voice Oohs Expr.', speaks: 0.02, level: -5 },
    ],
  },
  flute: { desks: [{ preset: 'Flute Expr.', speaks: 0.05 }], vibrato: 14 },
  whistle: { desks: [{ preset: 'Recorder Expr.', speaks: 0.02 }] },
  oboe: { desks: [{ preset: 'Oboe Expr.', speaks: 0.03 }] },
  clarinet: { desks: [{ preset: 'Clarinet Expr.', speaks: 0.02 }] },
  reedOrgan: { desks: [{ preset: 'Reed Organ Expr.', speaks: 0.03 }] },
  horn: { desks: [{ preset: 'French Horns Expr.', speaks: 0.05 }], swell: 0.2 },
  trumpet: { desks: [{ preset: 'Trumpet Expr.' }], swell: 0.2 },
  lowBrass: {
    desks: [
      { preset: 'Trombone Expr.', speaks: 0.03 },
      { preset: 'Tuba Expr.', range: [0, 50], speaks: 0.03, level: -4 },
    ],
  },
  glassBell: { desks: [{ preset: 'Celesta' }, { preset: 'Glockenspiel', level: -16 }], rings: 2 },
  marimba: { desks: [{ preset: 'Marimba' }], rings: 1 },
  timpani: { desks: [{ preset: 'Timpani' }], rings: 2 },
  bigDrum: drums(2, [87], [35, -4]), // a surdo and the concert bass drum
  frameDrum: drums(1, [64], [86, -8]), // the bank has none: a low conga and a muted surdo
  snare: drums(0.4, [38]),
  woodBlock: drums(0.4, [77]),
  shaker: drums(0.3, [82]),
} satisfies Record<string, Instrument>;
export const unpitched = new Set(['bigDrum', 'frameDrum', 'timpani', 'snare', 'woodBlock', 'shaker']);
