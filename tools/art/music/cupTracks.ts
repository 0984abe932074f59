// The village ground. One score for both pieces, bar by bar, so that the game can pass from one to the other at any beat.
import type { Phrase, Track } from './track';

const chords = { A: 'I IV V I I IV V I', B: 'vi IV I V vi IV V I' };

/** Everybody who is there plays on while they wait: clapping hands, a drum, fiddles, a lute that goes round and round. */
const vamp = {
  lute: 'strum',
  bass: 'bass',
  drum: 'frameDrum',
  hands: 'shaker',
  ground: 'deepBass',
  fiddles: 'chord',
} as const;

// biome-ignore format: a score
const form: Phrase[] = [
  { chords: 'A', level: 0.72, parts: { ...vamp } },
  { chords: 'A', melody: 'A', lead: 'whistle', octave: 1, level: 0.84, parts: { ...vamp, snare: 'march' } },
  { chords: 'A', melody: 'ornamented', lead: 'whistle', octave: 1, doubled: { brass: -1 }, level: 0.94, parts: { ...vamp, snare: 'march' } },
  { chords: 'B', melody: 'B', lead: 'brass', level: 0.9, parts: { ...vamp, snare: 'march' } },
  { chords: 'B', melody: 'B', lead: 'whistle', octave: 1, doubled: { brass: -1 }, level: 1, parts: { ...vamp, snare: 'march' } },
  { chords: 'A', melody: 'ornamented', lead: 'whistle', octave: 1, level: 0.9, parts: { ...vamp, snare: 'march' } },
];

// biome-ignore format: a score
const match: Track = {
  name: 'sowfield-match', tonic: 67, scale: 'major', beats: 4, tempo: 120,
  dynamics: { base: 0.68, swell: 0.14, bars: 8, accent: 0.12, accentEvery: 2 },
  hall: 1.2, lowestBass: 38, chordRange: [50, 64],
  chords,
  melodies: {
    A: "1 3 5 3 / 4 6 1':2 / 7 5 2:2 / 1:3 r / 1 3 5 3 / 4 6 1':2 / 7 5 2:2 / 1:3 r",
    ornamented: "1:.5 2:.5 3 5 3 / 4:.5 5:.5 6 1':2 / 7:.5 6:.5 5 2:2 / 1:3 r / 1:.5 2:.5 3 5:.5 4:.5 3 / 4 6 1':1.5 6:.5 / 7 5 2:1.5 7,:.5 / 1:3 r",
    B: "6:1.5 5:.5 3:2 / 4 6 1':2 / 5:1.5 4:.5 3:2 / 2:3 r / 1':1.5 7:.5 6:2 / 6 4 1:2 / 2 5 7:2 / 1':3 r",
  },
  form,
  band: {
    whistle: { instrument: 'whistle', level: -3, place: -0.1, send: -5 },
    brass: { instrument: 'trumpet', level: -6, place: 0.3, send: -4 },
    lute: { instrument: 'lute', level: -6, place: -0.35, send: -8, legato: 1 },
    bass: { instrument: 'basses', level: -9, place: 0.15, send: -12, lowPass: 1400 },
    fiddles: { instrument: 'fiddle', level: -9, place: 0.3, send: -6 },
    ground: { instrument: 'stillStrings', level: -16, place: 0, send: -6, legato: 1, lowPass: 900 },
    drum: { instrument: 'frameDrum', level: -6, place: 0.1, send: -9, loose: 0.006 },
    hands: { instrument: 'shaker', level: -13, place: 0.45, send: -10 },
    snare: { instrument: 'snare', level: -13, place: -0.25, send: -10, loose: 0.005 },
  },
  lead: 'whistle', lines: [['whistle', 'bass']],
};

/** The fiddles only pluck until the ball rolls. */
const waiting: Track = {
  ...match,
  name: 'sowfield-waiting',
  form: form.map((phrase) => ({
    chords: phrase.chords,
    level: 0.78 * phrase.level,
    parts: { ...vamp, fiddles: 'strum', whistle: 'answer' },
  })),
  band: { ...match.band, fiddles: { instrument: 'pizzicato', level: -11, place: 0.3, send: -7 } },
  lead: 'lute',
  lines: [],
};

export const cupTracks = [waiting, match];
