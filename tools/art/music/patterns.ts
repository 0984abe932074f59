// Accompaniments: each turns a bar's chord into notes within that bar.

import { mod, type Track, type Voicing } from './track';

interface Bar extends Voicing {
  beats: number;
  index: number;
  last: boolean;
  /** The melody's room begins above this note. */
  top: number;
}
/** [start, beats, note, force] */
export type Pattern = (bar: Bar, track: Track) => number[][];
export type PatternName = keyof typeof patterns;

const ACCENTS: Record<number, number[]> = {
  3: [1, 0.5, 0.6, 0.9, 0.5, 0.6],
  4: [1, 0.5, 0.6, 0.95, 0.5, 0.6, 0.9, 0.6],
}; // 3 + 3 (+ 2)
const eighths = (bar: Bar, pattern: number[]) => pattern.slice(0, bar.beats * 2);
const midBass = ({ bass }: Bar) => (bass < 48 ? bass + 12 : bass);
const fillBar = (bar: Bar) => bar.index % 4 === 3;

/** The chord spread upward from the bass, but not into the melody's room. */
function ladder(bar: Bar) {
  const rungs = [];
  for (let note = midBass(bar); note <= bar.top; note++) if (bar.notes.includes(note % 12)) rungs.push(note);
  return rungs;
}

export const patterns = {
  brokenChord: (bar) => {
    // three shapes by turns
    const bass = midBass(bar);
    const [x, y, z] = bar.upper;
    const figure = fillBar(bar)
      ? [bass, x, y, z, z, y, x, y]
      : bar.index % 2
        ? [bass, y, x, z, x, y, z, y]
        : [bass, x, y, z, y, x, z, x];
    return eighths(bar, figure).map((note, i) => [
      i / 2,
      Math.min(bar.beats - i / 2, i ? 1.5 : 3),
      note,
      i === 0 ? 1 : i === 3 ? 0.75 : 0.55,
    ]);
  },
  waltz: (bar) => [
    // bass, then two soft chords, the strings struck one after another
    [0, 3, midBass(bar), 0.9],
    ...[1, 2].flatMap((beat) => bar.upper.map((note, i) => [beat + i * 0.022, 0.9, note, beat === 1 ? 0.5 : 0.38])),
  ],
  strum: (bar) => [
    // in four: bass on one and three, chords between them, the off-beats stroked upward
    [0, 1.5, midBass(bar), 0.9],
    [2, 1.5, bar.upper[0], 0.7],
    ...[
      [1, 0.5],
      [1.5, 0.28],
      [3, 0.46],
      [3.5, 0.3],
    ].flatMap(([beat, force]) =>
      bar.upper.map((note, i) => [beat + (beat % 1 ? 2 - i : i) * 0.025, 0.45, note, force]),
    ),
  ],
  rise: (bar) => {
    // up the ladder and back
    const rungs = ladder(bar);
    return eighths(bar, bar.beats === 3 ? [0, 1, 2, 3, 4, 3] : [0, 1, 2, 3, 4, 3, 2, 1]).map((rung, i) => [
      i / 2,
      bar.beats - i / 2,
      rungs[Math.min(rung, rungs.length - 1)],
      i ? 0.55 : 0.85,
    ]);
  },
  roll: (bar) =>
    ladder(bar)
      .slice(0, 5)
      .map((note, i) => [i * 0.09, bar.beats - i * 0.09, note, 0.65]),
  bass: (bar) => [[0, bar.last ? bar.beats - 0.5 : bar.beats, bar.bass, 0.85]],
  chord: (bar) => bar.upper.map((note) => [0, bar.beats, note, 0.7]),

  ostinato: (bar) => {
    const root = bar.bass < 40 ? bar.bass + 12 : bar.bass > 48 ? bar.bass - 12 : bar.bass;
    const fifth = bar.notes.includes((root + 7) % 12) ? root + 7 : root + 12;
    const octave = root + 12;
    return eighths(bar, [root, root, fifth, octave, root, fifth, octave, fifth]).map((note, i) => [
      i / 2,
      0.25,
      note,
      ACCENTS[bar.beats][i] * 0.85,
    ]);
  },
  highOstinato: (bar) =>
    eighths(bar, [0, 1, 0, 2, 0, 1, 2, 1]).map((voice, i) => [
      i / 2,
      0.25,
      bar.upper[voice] + 12,
      ACCENTS[bar.beats][i] * 0.7,
    ]),
  deepBass: (bar) => [[0, bar.beats, bar.bass, 0.7]],
  highChord: (bar) => bar.upper.slice(1).map((note) => [0, bar.beats, note + 12, 0.55]),
  stabs: (bar) =>
    [
      [0, 0.8],
      [1.5, 0.6],
    ].flatMap(([beat, force]) => bar.upper.map((note) => [beat, 0.4, note, force])),

  bigDrum: (bar) =>
    (fillBar(bar)
      ? [
          [0, 1],
          [1.5, 0.8],
          [2.5, 0.7],
          [3, 0.85],
          [3.5, 0.95],
        ]
      : [
          [0, 1],
          [1.5, 0.75],
          [3, 0.85],
        ]
    )
      .filter(([beat]) => beat < bar.beats)
      .map(([beat, force]) => [beat, 0.5, 0, force]),
  frameDrum: (bar) => {
    const strokes = bar.beats === 3 ? [0.9, 0, 0.45, 0.8, 0, 0.5] : [0.3, 0.35, 0.8, 0.4, 0.3, 0.45, 0.85, 0.5];
    return strokes.flatMap((force, i) => {
      const stroke = force ? [[i / 2, 0.3, 0, force * 0.8]] : [];
      return fillBar(bar) && i >= strokes.length - 2 ? [...stroke, [i / 2 + 0.25, 0.2, 0, 0.6]] : stroke;
    });
  },
  softDrum: () =>
    [
      [0, 0.6],
      [1.5, 0.3],
      [2, 0.45],
      [3.5, 0.35],
    ].map(([beat, force]) => [beat, 0.3, 0, force]),
  /** Left, right, a ruff into the next step; every fourth bar ends in a roll. */
  march: (bar) =>
    [0, 1, 1.75, 2, ...(fillBar(bar) ? [3, 3.125, 3.25, 3.375, 3.5, 3.625, 3.75] : [3, 3.5, 3.75])].map((beat) => [
      beat,
      0.2,
      0,
      beat % 2 === 0 ? 0.9 : beat % 1 === 0 ? 0.65 : 0.42,
    ]),
  /** Now and then, and never where one expects it. */
  knock: ({ index }) =>
    index % 2
      ? [
          [2.5, 0.2, 0, 0.7],
          [3, 0.2, 0, 0.5],
        ]
      : [[1.5, 0.2, 0, 0.8]],
  /** The same, on the chord's top note and high above it. */
  knockOnTop: ({ index, upper }) => [[index % 2 ? 2.5 : 1.5, 1, upper[2] + 24, 0.6]],
  /** Somebody speaks up while the melody takes a breath, at the end of every fourth bar. */
  answer: (bar) => {
    if (!fillBar(bar)) return [];
    return bar.upper.map((note, i) => [bar.beats - 2 + i / 2, i === 2 ? 1 : 0.5, note + 12, 0.6 + 0.08 * i]);
  },
  /** Once in four bars. */
  toll: (bar) => (bar.index % 4 === 0 ? [[0, 2 * bar.beats, midBass(bar), 0.6]] : []),
  crash: ({ index }) => (index === 0 ? [[0, 4, 0, 0.6]] : []),
  shaker: (bar) => Array.from({ length: bar.beats * 2 }, (_, i) => [i / 2, 0.2, 0, i % 2 ? 0.8 : 0.45]),
  /** Timpani stand on the tonic and on the fifth below it; every fourth bar ends in a roll that grows. */
  timpani: (bar: Bar, { tonic }: Pick<Track, 'tonic'>) => {
    const home = 41 + mod(tonic - 41, 12); // no kettle sounds below the C of the cellos
    const fifth = home - 5;
    if (bar.index !== 0 && !fillBar(bar)) return [];
    const roll = fillBar(bar) ? [0, 1, 2, 3].map((i) => [bar.beats - 1 + i / 4, 0.3, fifth, 0.4 + 0.15 * i]) : [];
    return [[0, 1, home, 0.8], ...roll];
  },
} satisfies Record<string, Pattern>;
