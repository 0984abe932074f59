// From a track, which is a page of data, to the notes of every part.

import { type Pattern, patterns } from './patterns';
import { type Dynamics, mod, type Note, type Track, type Voicing } from './track';

interface MelodyNote {
  start: number;
  beats: number;
  step: number;
}

const SCALES = {
  major: [0, 2, 4, 5, 7, 9, 11],
  minor: [0, 2, 3, 5, 7, 8, 10],
  dorian: [0, 2, 3, 5, 7, 9, 10],
  lydian: [0, 2, 4, 6, 7, 9, 11],
  mixolydian: [0, 2, 4, 5, 7, 9, 10],
  phrygian: [0, 1, 3, 5, 7, 8, 10],
};
const NUMERALS = ['I', 'II', 'III', 'IV', 'V', 'VI', 'VII'];

/** The MIDI note of a scale step; 0 is the tonic, 7 its octave. */
const noteOf = (track: Track, step: number) =>
  track.tonic + SCALES[track.scale][mod(step, 7)] + 12 * Math.floor(step / 7);

/**
 * A melody in scale steps: `5:2` = fifth step for two beats (one if absent), `'` octave up, `,` octave down, `r` rest,
 * `/` between bars. A bar that doesn't fill up is refused: everything after it would be shifted.
 */
export function readMelody(track: Track, text: string) {
  const melody: MelodyNote[] = [];
  text.split('/').forEach((bar, index) => {
    let start = index * track.beats;
    for (const word of bar.trim().split(/\s+/)) {
      const [, step, octave, beats = '1'] = word.match(/^([1-7r])([',]*)(?::([\d.]+))?$/) ?? [];
      if (!step) throw new Error(`${track.name}, bar ${index + 1}: "${word}" is no note`);
      const octaves = octave.split('').reduce((sum, mark) => sum + (mark === "'" ? 1 : -1), 0);
      if (step !== 'r') melody.push({ start, beats: +beats, step: +step - 1 + 7 * octaves });
      start += +beats;
    }
    if (Math.abs(start - (index + 1) * track.beats) > 1e-6)
      throw new Error(`${track.name}, bar ${index + 1} doesn't fill up`);
  });
  return melody;
}

/** The three notes of a chord as pitch classes, root first. V in minor has the raised seventh: it wants home. */
function chordNotes(track: Track, chord: string) {
  const root = NUMERALS.indexOf(chord.toUpperCase());
  return [0, 2, 4].map((third) =>
    mod(noteOf(track, root + third) + (chord === 'V' && track.scale === 'minor' && third === 2 ? 1 : 0), 12),
  );
}

/** Two lines that keep a fifth or an octave while both move sound like one: the old rule against parallels. */
const runsParallel = (low0: number, high0: number, low1: number, high1: number) => {
  const gap = mod(high1 - low1, 12);
  return high0 !== high1 && gap === mod(high0 - low0, 12) && (gap === 0 || gap === 7);
};

const distance = (a: number[], b: number[]) => a.reduce((sum, note, i) => sum + Math.abs(note - b[i]), 0);

/**
 * Bass and three upper voices for each chord. Every voice goes to the nearest note; the bass leaves the root where it
 * would run parallel with the melody. `melody` = the note on beat one of each bar, if any.
 */
export function voiceChords(track: Track, chords: string[], melody: number[]): Voicing[] {
  const [low, high] = track.chordRange;
  const lowest = track.lowestBass;
  let before: Voicing | null = null;
  return chords.map((chord, bar) => {
    const notes = chordNotes(track, chord);
    const nearest = (pitchClass: number) => {
      const bass = lowest + mod(pitchClass - lowest, 12);
      return before && bass <= lowest + 2 && Math.abs(bass + 12 - before.bass) < Math.abs(bass - before.bass)
        ? bass + 12
        : bass;
    };
    const parallel =
      before &&
      melody[bar - 1] !== undefined &&
      melody[bar] !== undefined &&
      runsParallel(before.bass, melody[bar - 1], notes[0], melody[bar]);
    const turned = bar % 4 === 3 && bar !== chords.length - 1 && !/^v/i.test(chord); // a lighter step before the next four bars
    const bass = nearest(notes[parallel || turned ? 1 : 0]);

    let upper: number[] = [];
    let least = Infinity;
    for (let a = low; a <= high; a++)
      for (let b = a + 3; b <= high; b++)
        for (let c = b + 3; c <= high; c++) {
          const voices = [a, b, c];
          if (new Set(voices.map((note) => note % 12)).size < 3 || voices.some((note) => !notes.includes(note % 12)))
            continue;
          let cost = before ? distance(voices, before.upper) : Math.abs(b - (low + high) / 2);
          if (before && before.bass !== bass) {
            for (let i = 0; i < 3; i++) if (runsParallel(before.bass, before.upper[i], bass, voices[i])) cost += 20;
          }
          if (cost < least) {
            least = cost;
            upper = voices;
          }
        }
    before = { bass, upper, notes };
    return before;
  });
}

/** A second voice a third to a sixth below the melody, near its own last note, with chord notes on strong beats. */
export function secondVoice(track: Track, melody: MelodyNote[], chords: Voicing[]) {
  let above = 0;
  let last: number | null = null;
  let barBefore: { bass: number; note: number } | null = null;
  return melody.map(({ start, beats, step }) => {
    const lead = noteOf(track, step);
    const { notes, bass } = chords[Math.floor(start / track.beats)];
    const onBarLine = start % track.beats === 0;
    const strong = onBarLine || beats >= 2;
    let best = lead;
    let least = Infinity;
    for (let below = 2; below <= 5; below++) {
      const note = noteOf(track, step - below);
      let cost = below - 2 + (below === 4 ? 3 : 0) + (below === 3 && strong ? 1.5 : 0); // thirds and sixths before the rest
      if (strong && !notes.includes(note % 12)) cost += 9;
      if (last !== null) {
        cost += Math.abs(note - last) * 0.3;
        if (lead !== above && lead - note === 7 && above - last === 7) cost += 20;
      }
      if (onBarLine && barBefore && runsParallel(barBefore.bass, barBefore.note, bass, note)) cost += 6;
      if (cost < least) {
        least = cost;
        best = note;
      }
    }
    above = lead;
    last = best;
    if (onBarLine) barBefore = { bass, note: best };
    return { start, beats, note: best };
  });
}

/** Louder toward the middle of a phrase, and on the strong beats. */
const breath = (beat: number, track: Track, { base, swell, bars }: Dynamics) =>
  base + swell * Math.sin(Math.PI * ((beat / (bars * track.beats)) % 1));

export function arrange(track: Track): Note[] {
  const notes: Note[] = [];
  const add = (part: string, start: number, beats: number, note: number, force: number, tune?: true) =>
    notes.push({ part, start, beats, note, force: Math.min(1, force), tune });
  const { dynamics } = track;
  let begin = 0;
  for (const phrase of track.form) {
    const chordNames = (track.chords[phrase.chords] ?? phrase.chords).split(' ').slice(0, phrase.bars);
    const bars = chordNames.length;
    const { level } = phrase;
    const melody = (phrase.melody ? readMelody(track, track.melodies[phrase.melody] ?? phrase.melody) : []).filter(
      ({ start }) => start < bars * track.beats,
    );
    const strong: number[] = []; // the melody on beat one of each bar
    for (const { start, step } of melody)
      if (start % track.beats === 0) strong[start / track.beats] = noteOf(track, step);
    const chords = voiceChords(track, chordNames, strong);

    // several leads share the phrase in equal parts
    const octave = 12 * (phrase.octave ?? 0);
    const leads = [phrase.lead ?? []].flat();
    const leadAt = (start: number) => leads[Math.floor((start / track.beats / bars) * leads.length)];
    for (const { start, beats, step } of melody) {
      const accent = start % dynamics.accentEvery === 0 ? dynamics.accent : 0;
      const note = noteOf(track, step) + octave;
      add(leadAt(start), begin + start, beats, note, (breath(start, track, dynamics) + accent) * level, true);
      for (const [part, octaves] of Object.entries(phrase.doubled ?? {}))
        add(part, begin + start, beats, note + 12 * octaves, 0.65 * level, true);
    }
    if (phrase.second) {
      for (const { start, beats, note } of secondVoice(track, melody, chords)) {
        add(phrase.second, begin + start, beats, note + octave, breath(start, track, dynamics) * 0.8 * level, true);
      }
    }
    chords.forEach((chord, index) => {
      const start = index * track.beats;
      const force = dynamics.steady ? level : breath(start, track, dynamics) * level;
      const bar = { ...chord, index, beats: track.beats, last: index === bars - 1, top: track.chordRange[1] + 1 };
      for (const [part, name] of Object.entries(phrase.parts)) {
        for (const [beat, beats, note, share] of (patterns[name] as Pattern)(bar, track))
          add(part, begin + start + beat, beats, note, share * force);
      }
    });
    begin += bars * track.beats;
  }
  for (const [part, stroke] of Object.entries(track.lastStroke ?? {}))
    for (const note of stroke) add(part, begin, 1, note, 0.95);
  return notes;
}
