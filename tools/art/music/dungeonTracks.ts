// Under the ground: long notes, few of them, and the hall they ring in is half of the music. The last is no place but a fight.
import { SONG, type Track } from './track';

/** Stone, dust, one far bell. The second step lies half a tone above the first, and leans on it like a lid. */
// biome-ignore format: a score
const hollowCrypt: Track = {
  name: 'dungeon_hollow_crypt', tonic: 62, scale: 'phrygian', beats: 4, tempo: 50,
  dynamics: { ...SONG, accentEvery: 4 }, rubato: 0.03, slowing: 0.1, hall: 4, lowestBass: 36, chordRange: [48, 61],
  chords: { A: 'i II i vii i II vii i', B: 'VI vii II i' },
  melodies: {
    A: '1:4 / 2:3 4 / 3:2 1:2 / 7,:3 r / 1:2 3:2 / 4:3 2 / 2:2 7,:2 / 1:3 r',
    B: "6:2 1':2 / 7:3 r / 6 4 2:2 / 1:3 r",
    farewell: '3:4 / 2:3 r / 7,:4 / 1:3 r',
  },
  form: [
    { chords: 'i i II i', level: 0.6, parts: { dust: 'deepBass', farBell: 'toll' } },
    { chords: 'A', melody: 'A', lead: 'cellos', level: 0.8, parts: { dust: 'deepBass', choir: 'chord' } },
    { chords: 'B', melody: 'B', lead: 'horn', second: 'cellos', level: 1, parts: { dust: 'deepBass', choir: 'chord', farBell: 'toll' } },
    { chords: 'i II vii i', melody: 'farewell', lead: 'horn', level: 0.62, parts: { dust: 'deepBass', choir: 'chord' } },
  ],
  band: {
    cellos: { instrument: 'cellos', level: -3, place: -0.15, send: -3 },
    horn: { instrument: 'horn', level: -5, place: 0.3, send: 1, late: 0.01 },
    choir: { instrument: 'choir', level: -11, place: 0, send: 2 },
    dust: { instrument: 'stillStrings', level: -8, place: 0.1, send: -6, legato: 1, lowPass: 1100 },
    farBell: { instrument: 'towerBell', level: -14, place: 0.5, send: 2 },
  },
  lead: 'cellos', lines: [['cellos', 'dust']],
};

/** Drowned halls: single drops of the harp, and a flute that has forgotten what it was calling. */
// biome-ignore format: a score
const sunkenBastion: Track = {
  name: 'dungeon_sunken_bastion', tonic: 66, scale: 'minor', beats: 4, tempo: 52,
  dynamics: { ...SONG, accentEvery: 4 }, rubato: 0.04, slowing: 0.1, hall: 3.8, lowestBass: 37, chordRange: [49, 62],
  chords: { A: 'i VI iv v i VI iv i', B: 'III VII iv v' },
  melodies: {
    A: '5:3 3 / 6:2 3:2 / 4:3 1 / 2:3 r / 5:3 3 / 6:2 3:2 / 4:2 6,:2 / 1:3 r',
    B: "5:2 7:2 / 4:3 r / 1':2 6:2 / 5:3 r",
    farewell: '5:3 3 / 6,:2 3:2 / 2:3 r / 1:3 r',
  },
  form: [
    { chords: 'i VI i VI', level: 0.62, parts: { drops: 'knockOnTop', deep: 'deepBass', choir: 'chord' } },
    { chords: 'A', melody: 'A', lead: 'flute', level: 0.8, parts: { harp: 'roll', deep: 'deepBass' } },
    { chords: 'B', melody: 'B', lead: 'horn', octave: -1, level: 1, parts: { flute: 'answer', harp: 'rise', deep: 'deepBass', choir: 'chord' } },
    { chords: 'i VI v i', melody: 'farewell', lead: 'flute', level: 0.62, parts: { drops: 'knockOnTop', deep: 'deepBass', choir: 'chord' } },
  ],
  band: {
    flute: { instrument: 'flute', level: -3, place: -0.15, send: 0 },
    horn: { instrument: 'horn', level: -4, place: 0.3, send: 0 },
    harp: { instrument: 'harp', level: -7, place: 0.4, send: -1, legato: 1 },
    drops: { instrument: 'harp', level: -10, place: -0.5, send: 3, legato: 1 },
    choir: { instrument: 'choir', level: -11, place: 0, send: 2 },
    deep: { instrument: 'stillStrings', level: -9, place: 0.1, send: -6, legato: 1, lowPass: 1200 },
  },
  lead: 'flute', lines: [['flute', 'deep']],
};

/** Vast, and something in it is asleep: brass far below, men's voices, a drum as slow as breath. */
// biome-ignore format: a score
const gravewyrmSanctum: Track = {
  name: 'dungeon_gravewyrm_sanctum', tonic: 60, scale: 'minor', beats: 4, tempo: 58,
  dynamics: { ...SONG, accentEvery: 4 }, rubato: 0.02, slowing: 0.12, hall: 3.8, lowestBass: 36, chordRange: [48, 60],
  chords: { A: 'i VI iv v i VI iv i', B: 'VI III iv i VI VII v v' },
  melodies: {
    A: '1:2 3:2 / 1:3 6, / 4:2 6:2 / 5:3 r / 1:2 3:2 / 6:2 3:2 / 4:2 6,:2 / 1:3 r',
    B: "3:2 1':2 / 7:3 5 / 6:2 4:2 / 5:3 r / 1':2 3':2 / 2':3 7 / 5:2 7:2 / 2:3 r",
    farewell: '1:2 3:2 / 1:3 6, / 5,:4 / 1:3 r',
  },
  form: [
    { chords: 'i VI i VI', level: 0.6, parts: { deep: 'deepBass', breath: 'timpani' } },
    { chords: 'A', melody: 'A', lead: 'brass', level: 0.78, parts: { deep: 'deepBass', choir: 'chord', breath: 'timpani' } },
    { chords: 'B', melody: 'B', lead: 'horns', doubled: { brass: -1 }, level: 1, parts: { deep: 'deepBass', choir: 'chord', shiver: 'highChord', breath: 'timpani' } },
    { chords: 'i VI v i', melody: 'farewell', lead: 'brass', level: 0.64, parts: { deep: 'deepBass', choir: 'chord' } },
  ],
  band: {
    brass: { instrument: 'lowBrass', level: -3, place: 0.1, send: -2, legato: 0.98 },
    horns: { instrument: 'horn', level: -4, place: -0.25, send: -1, legato: 0.98 },
    choir: { instrument: 'choir', level: -8, place: 0, send: 1 },
    shiver: { instrument: 'tremolo', level: -15, place: 0.35, send: 1 },
    deep: { instrument: 'stillStrings', level: -8, place: 0.1, send: -6, legato: 1, lowPass: 1100 },
    breath: { instrument: 'timpani', level: -8, place: -0.1, send: -1 },
  },
  lead: 'brass', lines: [['brass', 'deep'], ['horns', 'deep']],
};

/** Everybody plays, and the voices with them. It never lets up for longer than four bars. */
// biome-ignore format: a score
const bossFight: Track = {
  name: 'dungeon-boss-fight', tonic: 50, scale: 'minor', beats: 4, tempo: 150,
  dynamics: { base: 0.62, swell: 0.12, bars: 4, accent: 0.15, steady: true, accentEvery: 2 },
  hall: 1.8, lowestBass: 36, chordRange: [52, 66],
  chords: { A: 'i VI iv v i VI iv V', B: 'III VII i v VI III iv V' },
  melodies: {
    A: "1:.5 1:.5 1 5 3 / 6:1.5 5:.5 3:2 / 4:.5 4:.5 6 1':2 / 7:2 5:2 / 1:.5 1:.5 1 5 3 / 6:1.5 5:.5 3:2 / 4 6 1':2 / 2':2 5:1.5 r:.5",
    B: "5:1.5 6:.5 7:2 / 4:2 2:2 / 3:1.5 4:.5 5:2 / 2:3 r / 1':2 6:2 / 7:1.5 5:.5 3':2 / 1':1.5 6:.5 4:2 / 5:3 r",
  },
  form: [
    { chords: 'i i VI V', level: 0.8, parts: { ostinato: 'ostinato', bigDrum: 'bigDrum', timpani: 'timpani' } },
    { chords: 'A', melody: 'A', lead: 'brass', level: 0.9,
      parts: { ostinato: 'ostinato', basses: 'deepBass', bigDrum: 'bigDrum', frameDrum: 'frameDrum' } },
    { chords: 'A', melody: 'A', lead: 'brass', doubled: { horns: 1 }, level: 1,
      parts: { ostinato: 'ostinato', violins: 'highOstinato', basses: 'deepBass', choir: 'stabs', bigDrum: 'bigDrum', frameDrum: 'frameDrum', timpani: 'timpani' } },
    { chords: 'B', melody: 'B', lead: 'horns', octave: 1, level: 0.84,
      parts: { shiver: 'chord', basses: 'deepBass', choir: 'chord', frameDrum: 'frameDrum' } },
    { chords: 'i i VI V', level: 0.7, parts: { violins: 'highOstinato', bigDrum: 'bigDrum', choir: 'stabs' } },
    { chords: 'B', melody: 'B', lead: 'brass', doubled: { horns: 1 }, level: 0.96,
      parts: { ostinato: 'ostinato', violins: 'highOstinato', basses: 'deepBass', choir: 'chord', bigDrum: 'bigDrum', frameDrum: 'frameDrum' } },
    { chords: 'A', melody: 'A', lead: 'horns', octave: 1, level: 0.92,
      parts: { ostinato: 'ostinato', basses: 'deepBass', bigDrum: 'bigDrum', frameDrum: 'frameDrum' } },
    { chords: 'A', melody: 'A', bars: 7, lead: 'brass', doubled: { horns: 1 }, level: 1,
      parts: { ostinato: 'ostinato', violins: 'highOstinato', basses: 'deepBass', choir: 'stabs', bigDrum: 'bigDrum', frameDrum: 'frameDrum', timpani: 'timpani', cymbal: 'crash' } },
  ],
  lastStroke: { ostinato: [38, 50, 57], horns: [50, 53, 57, 62], brass: [57], bigDrum: [0], timpani: [38], basses: [38], choir: [62, 65, 69] },
  band: {
    brass: { instrument: 'lowBrass', level: -1, place: 0.12, send: -7, loose: 0.005, legato: 0.9 },
    horns: { instrument: 'highBrass', level: -4, place: -0.3, send: -5, legato: 0.92 },
    shiver: { instrument: 'tremolo', level: -11, place: 0.1, send: -6, lowPass: 2600 },
    ostinato: { instrument: 'shortStrings', level: -5, place: -0.25, send: -12, loose: 0.005, lowPass: 2600 },
    violins: { instrument: 'shortStrings', level: -10, place: 0.35, send: -10, loose: 0.006, lowPass: 4000 },
    basses: { instrument: 'basses', level: -6, place: 0.2, send: -12, lowPass: 1500 },
    choir: { instrument: 'choir', level: -8, place: 0, send: -3 },
    bigDrum: { instrument: 'bigDrum', level: 1, place: 0, send: -8, loose: 0.004 },
    frameDrum: { instrument: 'frameDrum', level: -4, place: -0.2, send: -9, loose: 0.005 },
    timpani: { instrument: 'timpani', level: -7, place: 0.3, send: -6 },
    cymbal: { instrument: 'cymbal', level: -14, place: 0.2, send: -6 },
  },
  lead: 'brass', lines: [['brass', 'basses']],
};

export const dungeonTracks = [hollowCrypt, sunkenBastion, gravewyrmSanctum, bossFight];
