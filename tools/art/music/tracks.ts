import { cupTracks } from './cupTracks';
import { dungeonTracks } from './dungeonTracks';
import { farTracks } from './farTracks';
import { northernTracks } from './northernTracks';
import { SONG, type Track } from './track';

/** Fights breathe less than songs, and are steady underneath. */
const FIGHT = { base: 0.62, swell: 0.12, bars: 4, accent: 0.15, steady: true };
const DRUMS = { bigDrum: 'bigDrum', frameDrum: 'frameDrum', shaker: 'shaker' } as const;

/** A sunny walk, at ease. */
// biome-ignore format: a score
const vale: Track = {
  name: 'vale', tonic: 67, scale: 'major', beats: 3, tempo: 84,
  dynamics: { ...SONG, accentEvery: 3 }, rubato: 0.03, slowing: 0.1, lowestBass: 40, chordRange: [50, 64],
  chords: { A: 'I V vi IV I IV V I', B: 'vi IV I V vi ii V V' },
  melodies: {
    A: "3 5:2 / 5 4 2 / 1 3:2 / 6:2 4 / 5 1':2 / 6:1.5 5:.5 4 / 2:2 7, / 1:2 r",
    ornamented: "3 5:2 / 5:.5 6:.5 5:.5 4:.5 2 / 1 3:1.5 4:.5 / 6:2 5:.5 4:.5 / 5 1':2 / 6:1.5 5:.5 4 / 3:.5 2:1.5 7, / 1:2 r",
    B: "6 1':2 / 1' 7 6 / 5 3:2 / 2:2 5 / 1' 3':2 / 2' 1' 6 / 7:1.5 6:.5 5 / 2:2 r",
    farewell: '6:1.5 5:.5 4 / 2:2 7, / 1:3 / r:3',
  },
  form: [
    { chords: 'I IV I V', level: 0.62, parts: { lute: 'brokenChord' } },
    { chords: 'A', melody: 'A', lead: 'flute', level: 0.78, parts: { lute: 'brokenChord' } },
    { chords: 'A', melody: 'ornamented', lead: 'flute', second: 'clarinet', level: 0.88, parts: { harp: 'rise', bass: 'bass', strings: 'chord' } },
    { chords: 'B', melody: 'B', lead: ['clarinet', 'oboe'], level: 0.84, parts: { plucked: 'waltz', harp: 'roll', flute: 'answer' } },
    { chords: 'A', melody: 'ornamented', lead: 'flute', second: 'clarinet', level: 1,
      parts: { lute: 'brokenChord', bass: 'bass', strings: 'chord', oboe: 'answer' } },
    { chords: 'IV V I I', melody: 'farewell', lead: 'flute', level: 0.7, parts: { harp: 'roll', strings: 'chord' } },
  ],
  band: {
    flute: { instrument: 'flute', level: -3, place: 0.05, send: -6, late: 0.008, loose: 0.006 },
    clarinet: { instrument: 'clarinet', level: -6, place: -0.3, send: -5 },
    oboe: { instrument: 'oboe', level: -6, place: 0.25, send: -5 },
    plucked: { instrument: 'pizzicato', level: -6, place: -0.1, send: -7 },
    lute: { instrument: 'lute', level: -4, place: -0.35, send: -12, legato: 1 },
    harp: { instrument: 'harp', level: -6, place: 0.45, send: -7, legato: 1 },
    bass: { instrument: 'basses', level: -5, place: 0.15, send: -10, lowPass: 2200 },
    strings: { instrument: 'strings', level: -10, place: -0.1, send: -3 },
  },
  lead: 'flute', lines: [['flute', 'bass'], ['flute', 'clarinet'], ['clarinet', 'bass']],
};

/** Low brass over driving strings. The fourth phrase does without the big drum, so that its return means something. */
// biome-ignore format: a score
const openFight: Track = {
  name: 'combat_1', tonic: 52, scale: 'minor', beats: 4, tempo: 140,
  dynamics: { ...FIGHT, accentEvery: 2 }, hall: 1.5, lowestBass: 36, chordRange: [52, 66],
  chords: { A: 'i i VI VII i iv VI v', B: 'III VII i v VI III iv V' },
  melodies: {
    A: "1:.5 1:.5 3 1:.5 1:.5 5 / 5 4:.5 3:.5 1:2 / 6,:.5 1:.5 3 6:2 / 7:1.5 4:.5 2:2 / 5:1.5 3:.5 1:2 / 4 6 1':2 / 1' 6 3:2 / 2:2 5,:1.5 r:.5",
    B: "5:3 3 / 4:2 2:2 / 3:3 1 / 2:3 r / 1':3 6 / 7:2 5:2 / 6:1.5 5:.5 4:2 / 5:3 r",
  },
  form: [
    { chords: 'i i VI VII', level: 0.8, parts: { ostinato: 'ostinato', bigDrum: 'bigDrum', timpani: 'timpani' } },
    { chords: 'A', melody: 'A', lead: 'brass', level: 0.9,
      parts: { ostinato: 'ostinato', basses: 'deepBass', bigDrum: 'bigDrum', frameDrum: 'frameDrum' } },
    { chords: 'A', melody: 'A', lead: 'brass', doubled: { horns: 1 }, level: 1,
      parts: { ostinato: 'ostinato', violins: 'highOstinato', basses: 'deepBass', ...DRUMS, timpani: 'timpani' } },
    { chords: 'B', melody: 'B', lead: 'horns', level: 0.8, parts: { ostinato: 'ostinato', shiver: 'chord', frameDrum: 'frameDrum' } },
    { chords: 'i i VI V', level: 0.68, parts: { violins: 'highOstinato', bigDrum: 'bigDrum', frameDrum: 'frameDrum' } },
    { chords: 'B', melody: 'B', lead: 'brass', doubled: { horns: 1 }, level: 0.95,
      parts: { ostinato: 'ostinato', violins: 'highOstinato', basses: 'deepBass', ...DRUMS } },
    { chords: 'A', melody: 'A', bars: 7, lead: 'brass', doubled: { horns: 1 }, level: 1,
      parts: { ostinato: 'ostinato', violins: 'highOstinato', basses: 'deepBass', strings: 'highChord', ...DRUMS, timpani: 'timpani' } },
  ],
  lastStroke: { ostinato: [40, 52, 59], horns: [52, 55, 59, 64], brass: [52], bigDrum: [0], timpani: [40], basses: [40] },
  band: {
    brass: { instrument: 'lowBrass', level: -1, place: 0.12, send: -8, loose: 0.005, legato: 0.9 },
    horns: { instrument: 'highBrass', level: -5, place: -0.3, send: -5, legato: 0.92 },
    shiver: { instrument: 'tremolo', level: -11, place: 0.1, send: -6, lowPass: 2600 },
    ostinato: { instrument: 'shortStrings', level: -4, place: -0.25, send: -12, loose: 0.005, lowPass: 2600 },
    violins: { instrument: 'shortStrings', level: -8, place: 0.35, send: -10, loose: 0.006, lowPass: 4000 },
    basses: { instrument: 'basses', level: -6, place: 0.2, send: -12, lowPass: 1500 },
    strings: { instrument: 'strings', level: -9, place: -0.1, send: -5 },
    bigDrum: { instrument: 'bigDrum', level: 0, place: 0, send: -10, loose: 0.004 },
    frameDrum: { instrument: 'frameDrum', level: -4, place: -0.2, send: -9, loose: 0.005 },
    timpani: { instrument: 'timpani', level: -8, place: 0.3, send: -6 },
    shaker: { instrument: 'shaker', level: -15, place: 0.4, send: -14 },
  },
  lead: 'brass', lines: [['brass', 'basses']],
};

/** Start screens: wide, noble, hopeful. One horn at first, at last everybody. */
// biome-ignore format: a score
const mainTheme: Track = {
  name: 'main-theme', tonic: 62, scale: 'minor', beats: 4, tempo: 72,
  dynamics: { ...SONG, accentEvery: 4 }, rubato: 0.03, slowing: 0.15, hall: 2.6, lowestBass: 36, chordRange: [47, 60],
  chords: { A: 'i VII VI VII i iv v i', B: 'III VII i v VI III iv V' },
  melodies: {
    A: "5, 1:1.5 2:.5 3 / 2:3 7, / 1 3:1.5 4:.5 3 / 4:2 2:2 / 5:1.5 4:.5 3 5 / 6:2 4 6 / 5 2 7, 2 / 1:3 r",
    B: "5:3 6 / 7:2 4:2 / 5:3 4 / 2:3 r / 1' 2' 3':2 / 7:2 5:2 / 6:1.5 5:.5 4:2 / 5:3 r",
    farewell: '1:2 3:2 / 4:2 2 7, / 1:4 / r:4',
  },
  form: [
    { chords: 'A', melody: 'A', lead: 'horn', level: 0.7, parts: { harp: 'rise' } },
    { chords: 'B', melody: 'B', lead: 'violins', second: 'cellos', level: 0.86, parts: { harp: 'rise', basses: 'bass', oboe: 'answer' } },
    { chords: 'A', melody: 'A', lead: 'horn', doubled: { violins: 1 }, level: 1,
      parts: { harp: 'roll', basses: 'bass', strings: 'chord', choir: 'chord', timpani: 'timpani', cymbal: 'crash' } },
    { chords: 'VI VII i i', melody: 'farewell', lead: 'horn', level: 0.66, parts: { harp: 'roll', choir: 'chord', basses: 'bass' } },
  ],
  band: {
    horn: { instrument: 'horn', level: -2, place: 0.08, send: -5 },
    violins: { instrument: 'violins', level: -4, place: -0.25, send: -5 },
    cellos: { instrument: 'cellos', level: -6, place: 0.2, send: -5 },
    oboe: { instrument: 'oboe', level: -8, place: -0.1, send: -3 },
    harp: { instrument: 'harp', level: -7, place: 0.45, send: -7, legato: 1 },
    basses: { instrument: 'basses', level: -7, place: 0.2, send: -10, lowPass: 1800 },
    strings: { instrument: 'strings', level: -10, place: -0.05, send: -4 },
    choir: { instrument: 'choir', level: -11, place: 0, send: -2 },
    timpani: { instrument: 'timpani', level: -11, place: 0.3, send: -6 },
    cymbal: { instrument: 'cymbal', level: -16, place: 0.2, send: -5 },
  },
  lead: 'horn', lines: [['horn', 'basses'], ['violins', 'basses'], ['violins', 'cellos']],
};

/** Market morning: a fiddle, a dulcimer, a hand drum, and the flute of the vale joins in. */
// biome-ignore format: a score
const eastbrook: Track = {
  name: 'town_eastbrook', tonic: 62, scale: 'major', beats: 4, tempo: 96,
  dynamics: { ...SONG, accentEvery: 2 }, rubato: 0.02, slowing: 0.1, hall: 1.8, lowestBass: 40, chordRange: [50, 64],
  chords: { A: 'I IV I V vi IV V I', B: 'vi IV I V vi ii V V' },
  melodies: {
    A: "1:.5 2:.5 3 5:1.5 3:.5 / 6 4 1':1.5 6:.5 / 5:1.5 4:.5 3 1 / 2:3 5, / 3:.5 4:.5 3 1:2 / 4 6:2 4 / 5 7 2' 7 / 1':3 r",
    ornamented: "1:.5 2:.5 3 5:1.5 3:.5 / 6:.5 5:.5 4 1':1.5 6:.5 / 5:1.5 4:.5 3:.5 2:.5 1 / 2:3 5, / 3:.5 4:.5 3 1:2 / 4:.5 5:.5 6:2 4 / 5:.5 6:.5 7 2':1.5 7:.5 / 1':3 r",
    B: "6:1.5 5:.5 3:2 / 4 6 1':2 / 1':.5 7:.5 6 5:2 / 2:2 5:1.5 r:.5 / 1':1.5 2':.5 3':2 / 2' 1' 6:2 / 7:1.5 6:.5 5:2 / 2:3 r",
    farewell: '6:1.5 5:.5 4:2 / 2:2 7, 2 / 1:4 / r:4',
  },
  form: [
    { chords: 'I IV I V', level: 0.62, parts: { dulcimer: 'brokenChord', frameDrum: 'softDrum' } },
    { chords: 'A', melody: 'A', lead: 'fiddle', level: 0.8, parts: { dulcimer: 'brokenChord', frameDrum: 'softDrum' } },
    { chords: 'A', melody: 'ornamented', lead: 'flute', octave: 1, second: 'fiddle', level: 0.86,
      parts: { lute: 'strum', frameDrum: 'softDrum', bass: 'bass' } },
    { chords: 'B', melody: 'B', lead: ['dulcimer', 'fiddle'], octave: 1, level: 0.82, parts: { lute: 'strum', bass: 'bass', flute: 'answer' } },
    { chords: 'A', melody: 'ornamented', lead: 'fiddle', doubled: { flute: 1 }, level: 1,
      parts: { lute: 'strum', dulcimer: 'brokenChord', frameDrum: 'softDrum', bass: 'bass', strings: 'chord' } },
    { chords: 'IV V I I', melody: 'farewell', lead: 'fiddle', level: 0.7, parts: { dulcimer: 'roll', strings: 'chord' } },
  ],
  band: {
    fiddle: { instrument: 'fiddle', level: -1, place: -0.1, send: -8 },
    flute: { instrument: 'flute', level: -3, place: 0.25, send: -6 },
    dulcimer: { instrument: 'dulcimer', level: -6, place: 0.4, send: -9, legato: 1 },
    lute: { instrument: 'lute', level: -7, place: -0.4, send: -12, legato: 1 },
    frameDrum: { instrument: 'frameDrum', level: -7, place: 0.35, send: -10 },
    bass: { instrument: 'basses', level: -7, place: 0.15, send: -10, lowPass: 2000 },
    strings: { instrument: 'strings', level: -12, place: 0, send: -3 },
  },
  lead: 'fiddle', lines: [['fiddle', 'bass'], ['flute', 'bass']],
};

/** Quick and slippery, in three: violins and cellos in octaves, horns stabbing across the beat. */
// biome-ignore format: a score
const quickFight: Track = {
  name: 'combat_2', tonic: 60, scale: 'minor', beats: 3, tempo: 168,
  dynamics: { ...FIGHT, accentEvery: 3 }, hall: 1.4, lowestBass: 36, chordRange: [52, 66],
  chords: { A: 'i VII VI VII i III iv v', B: 'III VII i v VI III iv V' },
  melodies: {
    A: '1 1:.5 2:.5 3 / 2 7,:2 / 1 3 6 / 4:2 2 / 5 3:.5 4:.5 5 / 7:2 5 / 6 4 1 / 2:2 r',
    B: "5 3:2 / 4 2:2 / 3 1:2 / 2:2 r / 1' 7 6 / 7 5:2 / 6 4:2 / 5:2 r",
  },
  form: [
    { chords: 'i VII VI VII', level: 0.62, parts: { ostinato: 'ostinato', frameDrum: 'frameDrum' } },
    { chords: 'A', melody: 'A', lead: 'cellos', level: 0.74, parts: { ostinato: 'ostinato', frameDrum: 'frameDrum' } },
    { chords: 'A', melody: 'A', lead: 'firsts', octave: 1, doubled: { cellos: -1 }, level: 1,
      parts: { ostinato: 'ostinato', basses: 'deepBass', horns: 'stabs', frameDrum: 'frameDrum', shaker: 'shaker' } },
    { chords: 'B', melody: 'B', lead: 'cellos', level: 0.68, parts: { shiver: 'highChord', plucked: 'ostinato', shaker: 'shaker' } },
    { chords: 'A', melody: 'A', lead: 'firsts', octave: 1, doubled: { cellos: -1, brass: -2 }, level: 1,
      parts: { violins: 'highOstinato', basses: 'deepBass', horns: 'stabs', bigDrum: 'bigDrum', frameDrum: 'frameDrum' } },
    { chords: 'i VII VI V', level: 0.8, parts: { ...DRUMS } },
    { chords: 'B', melody: 'B', lead: 'horns', level: 0.8, parts: { ostinato: 'ostinato', shiver: 'chord', frameDrum: 'frameDrum', timpani: 'timpani' } },
    { chords: 'B', melody: 'B', lead: 'firsts', octave: 1, doubled: { brass: -2 }, level: 0.95,
      parts: { ostinato: 'ostinato', basses: 'deepBass', horns: 'stabs', frameDrum: 'frameDrum', shaker: 'shaker' } },
    { chords: 'A', melody: 'A', lead: 'horns', level: 0.9,
      parts: { ostinato: 'ostinato', basses: 'deepBass', frameDrum: 'frameDrum', shaker: 'shaker' } },
    { chords: 'A', melody: 'A', bars: 7, lead: 'firsts', octave: 1, doubled: { cellos: -1, brass: -2 }, level: 1,
      parts: { ostinato: 'ostinato', violins: 'highOstinato', basses: 'deepBass', horns: 'stabs', ...DRUMS } },
  ],
  lastStroke: { firsts: [72], cellos: [48, 60], horns: [60, 63, 67], bigDrum: [0], frameDrum: [0], basses: [36] },
  band: {
    firsts: { instrument: 'violins', level: -4, place: 0.1, send: -9, loose: 0.005, legato: 0.88 },
    cellos: { instrument: 'cellos', level: -2, place: -0.15, send: -9, loose: 0.005, legato: 0.88 },
    ostinato: { instrument: 'shortStrings', level: -6, place: -0.3, send: -12, loose: 0.005, lowPass: 2600 },
    violins: { instrument: 'shortStrings', level: -10, place: 0.35, send: -10, loose: 0.006, lowPass: 4000 },
    brass: { instrument: 'lowBrass', level: -3, place: 0.2, send: -7, loose: 0.005, legato: 0.9 },
    horns: { instrument: 'horn', level: -4, place: 0.3, send: -6 },
    timpani: { instrument: 'timpani', level: -7, place: 0.3, send: -6 },
    basses: { instrument: 'basses', level: -7, place: 0.15, send: -12, lowPass: 1500 },
    shiver: { instrument: 'tremolo', level: -10, place: -0.1, send: -5 },
    plucked: { instrument: 'pizzicato', level: -5, place: 0.25, send: -9, loose: 0.005 },
    bigDrum: { instrument: 'bigDrum', level: 0, place: 0, send: -10, loose: 0.004 },
    frameDrum: { instrument: 'frameDrum', level: -1, place: -0.2, send: -9, loose: 0.005 },
    shaker: { instrument: 'shaker', level: -15, place: 0.4, send: -14 },
  },
  lead: 'firsts', lines: [['firsts', 'basses']],
};

export const tracks = [
  mainTheme,
  vale,
  eastbrook,
  openFight,
  quickFight,
  ...northernTracks,
  ...farTracks,
  ...dungeonTracks,
  ...cupTracks,
];
