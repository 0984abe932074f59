// The marsh, the peaks, and their two towns.
import { SONG, type Track } from './track';

/** Damp, wary and old: a cor anglais over low strings, and something that knocks far off. */
// biome-ignore format: a score
const marsh: Track = {
  name: 'marsh', tonic: 64, scale: 'dorian', beats: 4, tempo: 66,
  dynamics: { ...SONG, accentEvery: 4 }, rubato: 0.04, slowing: 0.12, hall: 2.8, lowestBass: 38, chordRange: [47, 60],
  chords: { A: 'i IV i VII i IV v i', B: 'III VII IV i III IV v v' },
  melodies: {
    A: '1:3 2 / 4:2 6:2 / 5:3 3 / 2:3 r / 1:3 2 / 4 5 6:2 / 5:2 2:2 / 1:3 r',
    B: "5:2 7:1.5 6:.5 / 7:2 4:2 / 6:1.5 7:.5 1':2 / 5:3 r / 7 1' 3':2 / 1' 7 6:2 / 5:1.5 4:.5 2:2 / 5:3 r",
    farewell: '1:3 2 / 4:2 6:2 / 4:2 2:2 / 1:3 r',
  },
  form: [
    { chords: 'i IV i VII', level: 0.66, parts: { cello: 'bass', harp: 'roll', block: 'knock' } },
    { chords: 'A', melody: 'A', lead: 'reed', level: 0.82, parts: { cello: 'bass', harp: 'roll', mist: 'chord', block: 'knock' } },
    { chords: 'B', melody: 'B', lead: 'flute', second: 'reed', level: 0.94, parts: { cello: 'bass', harp: 'rise', shiver: 'chord' } },
    { chords: 'i IV VII i', melody: 'farewell', lead: 'reed', level: 0.68, parts: { cello: 'bass', harp: 'roll', block: 'knock' } },
  ],
  band: {
    reed: { instrument: 'corAnglais', level: -3, place: 0.05, send: -4, late: 0.012 },
    flute: { instrument: 'flute', level: -4, place: -0.3, send: -3 },
    cello: { instrument: 'cellos', level: -7, place: 0.2, send: -8, legato: 1 },
    harp: { instrument: 'harp', level: -6, place: -0.4, send: -5, legato: 1 },
    mist: { instrument: 'stillStrings', level: -13, place: 0, send: -1 },
    shiver: { instrument: 'tremolo', level: -13, place: 0.1, send: -1 },
    block: { instrument: 'woodBlock', level: -19, place: 0.6, send: 3 },
  },
  lead: 'reed', lines: [['reed', 'cello'], ['flute', 'reed']],
};

/** High, cold and grand: two horns call across a valley, and the mountain answers with a roll. */
// biome-ignore format: a score
const peaks: Track = {
  name: 'peaks', tonic: 60, scale: 'mixolydian', beats: 4, tempo: 60,
  dynamics: { ...SONG, accentEvery: 4 }, rubato: 0.03, slowing: 0.12, hall: 3, lowestBass: 36, chordRange: [45, 58],
  chords: { A: 'I VII IV I I VII IV I', B: 'vi ii VII IV vi IV v v' },
  melodies: {
    A: "1:2 5:2 / 4:3 2 / 6:2 1':2 / 5:3 r / 1:2 5:1.5 3:.5 / 4:2 2:2 / 6 5 4:2 / 1:3 r",
    B: "3:1.5 5:.5 6:2 / 4:3 6 / 7:2 2':2 / 1':3 r / 1' 2' 3':2 / 1':2 6:2 / 7:1.5 6:.5 5:2 / 2:3 r",
    farewell: "1:2 5:2 / 4:3 2 / 6:2 4:2 / 1:3 r",
  },
  form: [
    { chords: 'I I VII I', level: 0.7, parts: { air: 'highChord', basses: 'bass', timpani: 'timpani' } },
    { chords: 'A', melody: 'A', lead: 'horn', second: 'farHorn', level: 0.8, parts: { air: 'highChord', basses: 'bass' } },
    { chords: 'B', melody: 'B', lead: 'violins', second: 'horn', level: 1,
      parts: { strings: 'chord', basses: 'bass', harp: 'rise', timpani: 'timpani' } },
    { chords: 'I VII IV I', melody: 'farewell', lead: 'horn', second: 'farHorn', level: 0.68, parts: { air: 'highChord', basses: 'bass' } },
  ],
  band: {
    horn: { instrument: 'horn', level: -2, place: 0.15, send: -3 },
    farHorn: { instrument: 'horn', level: -8, place: -0.5, send: 1, late: 0.01 },
    violins: { instrument: 'violins', level: -3, place: -0.25, send: -4 },
    air: { instrument: 'strings', level: -11, place: 0.3, send: -1 },
    strings: { instrument: 'strings', level: -9, place: -0.05, send: -4 },
    basses: { instrument: 'basses', level: -8, place: 0.2, send: -9, lowPass: 1800 },
    harp: { instrument: 'harp', level: -9, place: 0.45, send: -5, legato: 1 },
    timpani: { instrument: 'timpani', level: -10, place: -0.3, send: -3 },
  },
  lead: 'horn', lines: [['horn', 'basses'], ['horn', 'farHorn']],
};

/** Planks, lanterns and rain: a dulcimer under the inn's eaves, and the reed of the marsh comes in out of the wet. */
// biome-ignore format: a score
const fenbridge: Track = {
  name: 'town_fenbridge', tonic: 67, scale: 'dorian', beats: 4, tempo: 88,
  dynamics: { ...SONG, accentEvery: 2 }, rubato: 0.02, slowing: 0.12, hall: 1.6, lowestBass: 38, chordRange: [50, 63],
  chords: { A: 'i IV i v i IV VII i', B: 'III VII ii v III IV v v' },
  melodies: {
    A: '1 3:.5 4:.5 5:2 / 6 4 1:2 / 3:1.5 2:.5 1:2 / 2:3 r / 1 3:.5 4:.5 5:2 / 6 5 4:2 / 4:1.5 3:.5 2:2 / 1:3 r',
    ornamented: "1:.5 2:.5 3:.5 4:.5 5:2 / 6:.5 5:.5 4 1:2 / 3:1.5 2:.5 1 3 / 2:3 r / 3 4 5:1.5 7:.5 / 6:.5 7:.5 1' 6:2 / 4:1.5 3:.5 2:2 / 1:3 r",
    B: "5:1.5 4:.5 3 5 / 7:2 4:2 / 6 5 4 6 / 5:3 r / 7 1' 3':1.5 2':.5 / 1' 7 6:2 / 7:1.5 6:.5 5:2 / 2:3 r",
  },
  form: [
    { chords: 'i IV i v', level: 0.62, parts: { harp: 'brokenChord', frameDrum: 'softDrum' } },
    { chords: 'A', melody: 'A', lead: 'dulcimer', octave: 1, level: 0.8, parts: { harp: 'roll', frameDrum: 'softDrum', bass: 'bass', strings: 'chord' } },
    { chords: 'A', melody: 'ornamented', lead: ['reed', 'dulcimer'], level: 0.9, parts: { harp: 'brokenChord', frameDrum: 'softDrum', bass: 'bass', strings: 'chord' } },
    { chords: 'B', melody: 'B', lead: 'violins', second: 'reed', level: 1, parts: { lute: 'strum', bass: 'bass', frameDrum: 'softDrum' } },
    { chords: 'A', melody: 'A', lead: 'reed', second: 'dulcimer', level: 0.72, parts: { harp: 'roll', bass: 'bass', strings: 'chord' } },
  ],
  band: {
    dulcimer: { instrument: 'dulcimer', level: -3, place: -0.15, send: -8, legato: 1 },
    reed: { instrument: 'corAnglais', level: -5, place: 0.25, send: -6, late: 0.008 },
    violins: { instrument: 'violins', level: -5, place: -0.25, send: -5 },
    lute: { instrument: 'lute', level: -8, place: 0.3, send: -10, legato: 1 },
    harp: { instrument: 'harp', level: -8, place: 0.4, send: -8, legato: 1 },
    frameDrum: { instrument: 'frameDrum', level: -13, place: -0.35, send: -10 },
    bass: { instrument: 'basses', level: -8, place: 0.1, send: -10, lowPass: 1800 },
    strings: { instrument: 'strings', level: -12, place: 0, send: -3 },
  },
  lead: 'dulcimer', lines: [['dulcimer', 'bass'], ['reed', 'bass']],
};

/** The changing of the watch: a slow march for horns and one drummer. */
// biome-ignore format: a score
const highwatch: Track = {
  name: 'town_highwatch', tonic: 58, scale: 'major', beats: 4, tempo: 80,
  dynamics: { ...SONG, accentEvery: 2 }, rubato: 0.01, slowing: 0.12, hall: 2.2, lowestBass: 34, chordRange: [46, 58],
  chords: { A: 'I IV V V I IV V I', B: 'vi iii IV I vi ii V V' },
  melodies: {
    A: '5, 1:1.5 2:.5 3 / 4:2 6:2 / 5:1.5 4:.5 2:2 / 5:3 r / 5, 1:1.5 2:.5 3 / 4:2 6:2 / 5:1.5 4:.5 2:2 / 1:3 r',
    B: "6:1.5 5:.5 3:2 / 5:3 3 / 4 5 6 1' / 5:3 r / 1':1.5 2':.5 3':2 / 2' 1' 6:2 / 7:1.5 6:.5 5:2 / 2:3 r",
    farewell: '4:2 6:2 / 5:1.5 4:.5 2:2 / 1:4 / r:4',
  },
  form: [
    { chords: 'I I IV V', level: 0.64, parts: { snare: 'march', basses: 'bass', strings: 'chord' } },
    { chords: 'A', melody: 'A', lead: 'horn', level: 0.8, parts: { snare: 'march', basses: 'bass', trumpet: 'answer' } },
    { chords: 'B', melody: 'B', lead: 'violins', octave: 1, second: 'oboes', level: 0.88, parts: { strings: 'chord', basses: 'bass' } },
    { chords: 'A', melody: 'A', lead: 'horn', doubled: { trumpet: 1 }, level: 1,
      parts: { snare: 'march', strings: 'chord', violins: 'answer', basses: 'bass', timpani: 'timpani', cymbal: 'crash' } },
    { chords: 'IV V I I', melody: 'farewell', lead: 'horn', level: 0.66, parts: { strings: 'chord', basses: 'bass' } },
  ],
  band: {
    horn: { instrument: 'horn', level: -2, place: 0.1, send: -6, legato: 0.92 },
    trumpet: { instrument: 'trumpet', level: -9, place: -0.15, send: -2, legato: 0.92 },
    oboes: { instrument: 'oboe', level: -7, place: -0.35, send: -4, legato: 0.92 },
    violins: { instrument: 'violins', level: -5, place: -0.2, send: -5 },
    strings: { instrument: 'strings', level: -10, place: 0, send: -4 },
    basses: { instrument: 'basses', level: -8, place: 0.2, send: -10, lowPass: 1800 },
    snare: { instrument: 'snare', level: -14, place: 0.35, send: -7, loose: 0.004 },
    timpani: { instrument: 'timpani', level: -12, place: -0.3, send: -6 },
    cymbal: { instrument: 'cymbal', level: -17, place: 0.2, send: -5 },
  },
  lead: 'horn', lines: [['horn', 'basses'], ['violins', 'basses']],
};

export const northernTracks = [marsh, peaks, fenbridge, highwatch];
