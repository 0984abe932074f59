// The far lands. Each has a lead of its own, so that a traveller hears the border before he sees it.
import { SONG, type Track } from './track';

/** Green light on water: the raised fourth never quite comes to rest. */
// biome-ignore format: a score
const fen: Track = {
  name: 'fen', tonic: 65, scale: 'lydian', beats: 3, tempo: 72,
  dynamics: { ...SONG, accentEvery: 3 }, rubato: 0.04, slowing: 0.12, hall: 2.4, lowestBass: 38, chordRange: [48, 61],
  chords: { A: 'I II I vi I II V I', B: 'vi iii II V vi iii II V' },
  melodies: {
    A: '3 5:2 / 4:2 6 / 5:2 3 / 1:2 r / 3 5:2 / 4 5 6 / 5 3 2 / 1:2 r',
    ornamented: '3:.5 4:.5 5:2 / 4:1.5 5:.5 6 / 5:1.5 4:.5 3 / 1:2 r / 3:.5 4:.5 5:2 / 6 5 4 / 5:1.5 3:.5 2 / 1:2 r',
    B: "6 1':2 / 7:2 5 / 6 5 4 / 5:2 r / 1' 2' 3' / 7 1' 7 / 6:1.5 5:.5 4 / 2:2 r",
    farewell: '3 5:2 / 4:2 6 / 5:2 2 / 1:2 r',
  },
  form: [
    { chords: 'I II I II', level: 0.64, parts: { ripples: 'rise', basses: 'bass' } },
    { chords: 'A', melody: 'A', lead: 'harp', octave: 1, level: 0.8, parts: { ripples: 'roll', strings: 'chord', basses: 'bass' } },
    { chords: 'B', melody: 'B', lead: 'oboe', level: 0.92, parts: { ripples: 'rise', strings: 'chord', basses: 'bass' } },
    { chords: 'A', melody: 'ornamented', lead: 'harp', octave: 1, doubled: { oboe: -1 }, level: 1, parts: { ripples: 'brokenChord', strings: 'chord', basses: 'bass' } },
    { chords: 'I II V I', melody: 'farewell', lead: 'oboe', level: 0.66, parts: { ripples: 'roll', strings: 'chord', basses: 'bass' } },
  ],
  band: {
    harp: { instrument: 'harp', level: -1, place: 0.1, send: -4, legato: 1 },
    oboe: { instrument: 'oboe', level: -5, place: -0.2, send: -4 },
    ripples: { instrument: 'harp', level: -13, place: -0.45, send: -5, legato: 1 },
    strings: { instrument: 'strings', level: -12, place: 0.3, send: -2 },
    basses: { instrument: 'basses', level: -10, place: 0.15, send: -9, lowPass: 1600 },
  },
  lead: 'oboe', lines: [['harp', 'basses'], ['oboe', 'basses']],
};

/** Glowing and still: glass bells over strings that hardly move, and once a flute among them. */
// biome-ignore format: a score
const night: Track = {
  name: 'night', tonic: 71, scale: 'minor', beats: 3, tempo: 58,
  dynamics: { ...SONG, accentEvery: 3 }, rubato: 0.04, slowing: 0.12, hall: 3.4, lowestBass: 36, chordRange: [52, 66],
  chords: { A: 'i VI III VII i VI v i', B: 'iv i VII III VI iv v v' },
  melodies: {
    A: "5 1':2 / 1' 6:2 / 5 7:2 / 2':2 r / 5 1':2 / 1' 7 6 / 7 5:2 / 1':2 r",
    B: "4 6:2 / 5 3:2 / 4 7 2' / 3':2 r / 3' 4' 3' / 1' 6:2 / 7 6 5 / 2:2 r",
    farewell: "5 1':2 / 1' 6:2 / 5 2:2 / 1:2 r",
  },
  form: [
    { chords: 'i VI i VI', level: 0.62, parts: { harp: 'roll', choir: 'chord' } },
    { chords: 'A', melody: 'A', lead: 'bells', level: 0.78, parts: { harp: 'roll', air: 'chord' } },
    { chords: 'B', melody: 'B', lead: 'flute', level: 1, parts: { harp: 'rise', air: 'chord', basses: 'bass' } },
    { chords: 'A', melody: 'A', lead: 'bells', second: 'farBells', level: 0.82, parts: { harp: 'roll', air: 'chord', choir: 'chord', basses: 'bass' } },
    { chords: 'i VI v i', melody: 'farewell', lead: 'bells', level: 0.64, parts: { harp: 'roll', choir: 'chord', basses: 'bass' } },
  ],
  band: {
    bells: { instrument: 'glassBell', level: -1, place: 0.1, send: 0 },
    farBells: { instrument: 'glassBell', level: -8, place: -0.5, send: 2, late: 0.015 },
    flute: { instrument: 'flute', level: -4, place: 0.3, send: -2 },
    choir: { instrument: 'choir', level: -13, place: 0, send: 0 },
    air: { instrument: 'stillStrings', level: -9, place: 0.2, send: -1 },
    harp: { instrument: 'harp', level: -10, place: -0.35, send: -4, legato: 1 },
    basses: { instrument: 'basses', level: -10, place: 0.15, send: -8, lowPass: 1400 },
  },
  lead: 'bells', lines: [['bells', 'basses'], ['bells', 'farBells']],
};

/** Empty and clear: a single violin far above everything, and much air below it. */
// biome-ignore format: a score
const frost: Track = {
  name: 'frost', tonic: 76, scale: 'minor', beats: 4, tempo: 56,
  dynamics: { ...SONG, accentEvery: 4 }, rubato: 0.03, slowing: 0.1, hall: 3.6, lowestBass: 35, chordRange: [52, 64],
  chords: { A: 'i v VI iv i v iv i', B: 'III VII VI III VI iv v v' },
  melodies: {
    A: '1:4 / 2:2 5:2 / 3:3 1 / 4:3 r / 1:3 3 / 5:2 2:2 / 4:2 6,:2 / 1:3 r',
    B: "5:2 3:2 / 4:3 2 / 3 4 6:2 / 5:3 r / 6:2 1':2 / 6 5 4:2 / 5:2 7,:2 / 2:3 r",
    farewell: '1:4 / 2:2 5:2 / 4:2 6,:2 / 1:3 r',
  },
  form: [
    { chords: 'i i VI v', level: 0.64, parts: { ice: 'highChord', drone: 'deepBass', flakes: 'knockOnTop' } },
    { chords: 'A', melody: 'A', lead: 'violin', level: 0.8, parts: { ice: 'chord', drone: 'deepBass' } },
    { chords: 'B', melody: 'B', lead: 'bells', doubled: { horn: -1 }, level: 1, parts: { ice: 'chord', drone: 'deepBass' } },
    { chords: 'i v iv i', melody: 'farewell', lead: 'violin', level: 0.66, parts: { ice: 'chord', drone: 'deepBass', flakes: 'knockOnTop' } },
  ],
  band: {
    violin: { instrument: 'violin', level: -4, place: 0.1, send: 0 },
    bells: { instrument: 'glassBell', level: -4, place: -0.1, send: 1 },
    flakes: { instrument: 'glassBell', level: -17, place: 0.6, send: 3 },
    horn: { instrument: 'horn', level: -11, place: 0.35, send: 2, late: 0.01 },
    ice: { instrument: 'stillStrings', level: -11, place: 0.15, send: 0, legato: 1 },
    drone: { instrument: 'stillStrings', level: -9, place: -0.1, send: -8, legato: 1, lowPass: 1200 },
  },
  lead: 'violin', lines: [['violin', 'drone'], ['bells', 'drone']],
};

/** Wind and gulls: a quick tune that whistle and fiddle toss to each other on the quay. */
// biome-ignore format: a score
const gale: Track = {
  name: 'gale', tonic: 74, scale: 'mixolydian', beats: 3, tempo: 126,
  dynamics: { ...SONG, accentEvery: 3 }, rubato: 0.01, slowing: 0.1, hall: 1.7, lowestBass: 38, chordRange: [52, 65],
  chords: { A: 'I VII I IV I VII v I', B: 'IV I VII v IV vi VII VII', vamp: 'I I VII VII I I VII VII' },
  melodies: {
    A: "1 3 5 / 4:1.5 2:.5 7, / 3 5 1' / 6:2 r / 1 3 5 / 4:1.5 2:.5 7, / 2 3 2 / 1:2 r",
    ornamented: "1:.5 2:.5 3:.5 4:.5 5 / 4:.5 3:.5 2 7, / 3:.5 4:.5 5 1' / 6:2 r / 5:.5 4:.5 3 5 / 4:.5 3:.5 2 7, / 2:.5 3:.5 2 7, / 1:2 r",
    B: "6 4 6 / 5:1.5 3:.5 1 / 4 5 7 / 5:2 r / 6 7 1' / 1':1.5 7:.5 6 / 7 6 4 / 2:2 r",
    high: "6 4 6 / 5:1.5 3:.5 1 / 4 5 7 / 5:2 r / 6 1' 2' / 3':1.5 1':.5 6 / 7 6 4 / 2:2 r",
  },
  form: [
    { chords: 'vamp', level: 0.62, parts: { lute: 'waltz', drum: 'frameDrum' } },
    { chords: 'A', melody: 'A', lead: 'whistle', level: 0.78, parts: { lute: 'waltz', bass: 'bass' } },
    { chords: 'A', melody: 'ornamented', lead: ['fiddle', 'whistle'], level: 0.85, parts: { lute: 'waltz', bass: 'bass', drum: 'frameDrum' } },
    { chords: 'B', melody: 'B', lead: 'fiddle', level: 0.8, parts: { bellows: 'chord', bass: 'bass', whistle: 'answer' } },
    { chords: 'A', melody: 'A', lead: 'whistle', second: 'fiddle', level: 0.9, parts: { lute: 'waltz', bass: 'bass', drum: 'frameDrum' } },
    { chords: 'B', melody: 'high', lead: 'whistle', second: 'fiddle', level: 1, parts: { lute: 'brokenChord', bass: 'bass', bellows: 'chord', wind: 'chord', drum: 'frameDrum' } },
    { chords: 'A', melody: 'ornamented', lead: 'whistle', level: 0.88, parts: { lute: 'waltz', bass: 'bass', drum: 'frameDrum' } },
    { chords: 'A', melody: 'A', lead: 'fiddle', level: 0.68, parts: { lute: 'roll', wind: 'chord' } },
  ],
  band: {
    whistle: { instrument: 'whistle', level: -2, place: 0.15, send: -7, legato: 0.9 },
    fiddle: { instrument: 'fiddle', level: -4, place: -0.3, send: -7 },
    lute: { instrument: 'lute', level: -7, place: 0.4, send: -10, legato: 1 },
    bellows: { instrument: 'reedOrgan', level: -13, place: 0.25, send: -5 },
    wind: { instrument: 'strings', level: -13, place: 0, send: -2 },
    bass: { instrument: 'basses', level: -9, place: 0.05, send: -11, lowPass: 1800 },
    drum: { instrument: 'frameDrum', level: -7, place: -0.4, send: -11 },
  },
  lead: 'whistle', lines: [['whistle', 'bass'], ['whistle', 'fiddle']],
};

/** A courtly waltz, for a garden whose court has gone. */
// biome-ignore format: a score
const garden: Track = {
  name: 'garden', tonic: 65, scale: 'major', beats: 3, tempo: 92,
  dynamics: { ...SONG, accentEvery: 3 }, rubato: 0.05, slowing: 0.14, hall: 2.1, lowestBass: 36, chordRange: [48, 62],
  chords: { A: 'I vi ii V I IV V I', B: 'IV I ii vi IV ii V V' },
  melodies: {
    A: "3:2 5 / 1':2 6 / 4 6 2' / 7:2 r / 3:2 5 / 1':2 6 / 5 4 2 / 1:2 r",
    ornamented: "3:1.5 4:.5 5 / 1':1.5 7:.5 6 / 4:.5 5:.5 6 2' / 7:2 r / 3:1.5 4:.5 5 / 1':1.5 7:.5 6 / 5:.5 6:.5 5 7 / 1':2 r",
    B: "6 7 1' / 5:2 3 / 4 5 6 / 3:2 r / 6 1' 4' / 2':1.5 1':.5 6 / 7 6 5 / 2:2 r",
    farewell: "3:2 5 / 1':2 6 / 5:2 2 / 1:2 r",
  },
  form: [
    { chords: 'I vi ii V', level: 0.8, parts: { keys: 'waltz' } },
    { chords: 'A', melody: 'A', lead: 'violins', level: 0.8, parts: { keys: 'waltz', basses: 'bass' } },
    { chords: 'A', melody: 'ornamented', lead: 'flute', level: 0.86, parts: { plucked: 'waltz', strings: 'chord', basses: 'bass' } },
    { chords: 'B', melody: 'B', lead: 'violins', second: 'violas', level: 0.9, parts: { harp: 'rise', basses: 'bass', flute: 'answer' } },
    { chords: 'A', melody: 'A', lead: 'flute', octave: 1, doubled: { violins: -1 }, level: 1, parts: { keys: 'waltz', plucked: 'waltz', strings: 'chord', basses: 'bass' } },
    { chords: 'I IV V I', melody: 'farewell', lead: 'flute', level: 0.66, parts: { harp: 'roll', basses: 'bass' } },
  ],
  band: {
    violins: { instrument: 'violins', level: -3, place: -0.2, send: -5 },
    violas: { instrument: 'strings', level: -8, place: 0.3, send: -5 },
    flute: { instrument: 'flute', level: -4, place: 0.15, send: -5, late: 0.008 },
    keys: { instrument: 'harpsichord', level: -8, place: 0.35, send: -8, legato: 1 },
    plucked: { instrument: 'pizzicato', level: -7, place: 0.1, send: -7 },
    harp: { instrument: 'harp', level: -6, place: -0.4, send: -7, legato: 1 },
    strings: { instrument: 'strings', level: -13, place: 0, send: -3 },
    basses: { instrument: 'basses', level: -9, place: 0.2, send: -10, lowPass: 1800 },
  },
  lead: 'flute', lines: [['violins', 'basses'], ['violins', 'violas']],
};

/** Warm and on its feet: wood and skins, and a pipe from somewhere among the leaves. */
// biome-ignore format: a score
const jungle: Track = {
  name: 'jungle', tonic: 67, scale: 'dorian', beats: 4, tempo: 104,
  dynamics: { ...SONG, accentEvery: 2 }, slowing: 0.08, hall: 1.5, lowestBass: 38, chordRange: [50, 63],
  chords: { A: 'i i IV i i VII IV i', B: 'III VII IV i III IV v v' },
  melodies: {
    A: "1:.5 3:.5 5 3:1.5 1:.5 / 5:.5 4:.5 3 1:2 / 4 6 1':2 / 5:3 r / 1:.5 3:.5 5 3:1.5 1:.5 / 4:.5 5:.5 4 2:2 / 4:1.5 3:.5 4 6, / 1:3 r",
    B: "7:1.5 5:.5 3:2 / 4:1.5 5:.5 7:2 / 6:.5 7:.5 1' 6:2 / 5:3 r / 7 1' 3':2 / 1':1.5 7:.5 6:2 / 5:.5 6:.5 7 5:2 / 2:3 r",
    farewell: "1:.5 3:.5 5 3:1.5 1:.5 / 5:.5 4:.5 3 1:2 / 4:1.5 3:.5 4 6, / 1:3 r",
  },
  form: [
    { chords: 'i i IV i', level: 0.62, parts: { drums: 'softDrum', shaker: 'shaker', lowMarimba: 'ostinato' } },
    { chords: 'A', melody: 'A', lead: 'marimba', level: 0.8, parts: { drums: 'softDrum', shaker: 'shaker', lowMarimba: 'ostinato' } },
    { chords: 'A', melody: 'A', lead: 'pipe', second: 'marimba', level: 0.86, parts: { drums: 'frameDrum', shaker: 'shaker', lowMarimba: 'ostinato', haze: 'chord', block: 'knock' } },
    { chords: 'B', melody: 'B', lead: 'pipe', level: 1, parts: { drums: 'frameDrum', marimba: 'brokenChord', haze: 'chord', bass: 'bass' } },
    { chords: 'A', melody: 'A', lead: 'marimba', octave: 1, level: 0.9, parts: { drums: 'frameDrum', shaker: 'shaker', lowMarimba: 'ostinato', haze: 'chord', block: 'knock' } },
    { chords: 'i i IV i', melody: 'farewell', lead: 'marimba', level: 0.66, parts: { shaker: 'shaker', haze: 'chord', bass: 'bass' } },
  ],
  band: {
    marimba: { instrument: 'marimba', level: -3, place: -0.15, send: -8 },
    lowMarimba: { instrument: 'marimba', level: -7, place: 0.25, send: -11 },
    pipe: { instrument: 'pipes', level: -5, place: 0.3, send: -3, legato: 0.85, late: 0.01 },
    haze: { instrument: 'strings', level: -14, place: 0, send: -2 },
    bass: { instrument: 'basses', level: -9, place: 0.1, send: -11, lowPass: 1400 },
    drums: { instrument: 'frameDrum', level: -10, place: -0.35, send: -11 },
    shaker: { instrument: 'shaker', level: -20, place: 0.5, send: -9 },
    block: { instrument: 'woodBlock', level: -17, place: -0.6, send: -2 },
  },
  lead: 'pipe', lines: [['pipe', 'marimba'], ['pipe', 'bass']],
};

/** Late autumn: a lute on a porch, and two friends who join it for a while. */
// biome-ignore format: a score
const amber: Track = {
  name: 'amber', tonic: 69, scale: 'major', beats: 4, tempo: 70,
  dynamics: { ...SONG, accentEvery: 2 }, rubato: 0.05, slowing: 0.14, hall: 2, lowestBass: 38, chordRange: [49, 62],
  chords: { A: 'I iii IV I I vi V I', B: 'vi iii IV ii vi IV V V' },
  melodies: {
    A: "5:1.5 3:.5 1:2 / 3:2 5:2 / 6:3 1' / 5:3 r / 5:1.5 3:.5 1:2 / 3 5 6:2 / 5:1.5 4:.5 2:2 / 1:3 r",
    ornamented: "5:.5 4:.5 3:.5 2:.5 1:2 / 3 4 5:2 / 6:2 6:.5 7:.5 1' / 5:3 r / 5:.5 4:.5 3:.5 2:.5 1:2 / 3 5 6:2 / 5:1.5 4:.5 2:2 / 1:3 r",
    B: "3:1.5 2:.5 1:2 / 7,:2 3:2 / 4 5 6:2 / 4:3 r / 6 1' 3':2 / 1':1.5 7:.5 6:2 / 7 6 5:2 / 2:3 r",
  },
  form: [
    { chords: 'I iii IV V', level: 0.62, parts: { strummed: 'brokenChord' } },
    { chords: 'A', melody: 'A', lead: 'lute', level: 0.8, parts: { strummed: 'roll', cello: 'bass' } },
    { chords: 'B', melody: 'B', lead: 'clarinet', level: 1, parts: { strummed: 'brokenChord', cello: 'bass', glow: 'chord' } },
    { chords: 'A', melody: 'ornamented', lead: 'lute', second: 'clarinet', level: 0.84, parts: { strummed: 'roll', cello: 'bass', glow: 'chord' } },
  ],
  band: {
    lute: { instrument: 'lute', level: -3, place: -0.1, send: -8, legato: 1 },
    strummed: { instrument: 'lute', level: -8, place: 0.4, send: -8, legato: 1 },
    clarinet: { instrument: 'clarinet', level: -5, place: -0.35, send: -5, late: 0.01 },
    cello: { instrument: 'cello', level: -7, place: 0.2, send: -8, legato: 1 },
    glow: { instrument: 'strings', level: -14, place: 0, send: -2 },
  },
  lead: 'lute', lines: [['lute', 'cello'], ['lute', 'clarinet']],
};

/** Homesick: a reed organ in a boat shed, with the swell in its three beats. */
// biome-ignore format: a score
const farshore: Track = {
  name: 'farshore', tonic: 63, scale: 'major', beats: 3, tempo: 100,
  dynamics: { ...SONG, accentEvery: 3 }, rubato: 0.05, slowing: 0.14, hall: 2, lowestBass: 36, chordRange: [48, 61],
  chords: { A: 'I V IV I I vi V I', B: 'vi iii IV I vi IV V V' },
  melodies: {
    A: "1 3 5 / 5:2 2 / 4 6 1' / 5:2 r / 1 3 5 / 6:2 3 / 5 4 2 / 1:2 r",
    ornamented: "1:.5 2:.5 3 5 / 5:1.5 3:.5 2 / 4:.5 5:.5 6 1' / 5:2 r / 3:.5 4:.5 5 1' / 6:2 3 / 5 4 2 / 1:2 r",
    B: "6:2 1' / 7:2 5 / 6 5 4 / 5:2 r / 1' 2' 3' / 1':2 6 / 7 6 5 / 2:2 r",
    farewell: '1 3 5 / 5:2 2 / 4 3 4 / 1:2 r',
  },
  form: [
    { chords: 'I V IV I', level: 0.62, parts: { lute: 'waltz', bellows: 'chord' } },
    { chords: 'A', melody: 'A', lead: 'organ', level: 0.78, parts: { lute: 'waltz', bass: 'bass' } },
    { chords: 'A', melody: 'ornamented', lead: 'fiddle', level: 0.84, parts: { lute: 'waltz', bellows: 'chord', bass: 'bass' } },
    { chords: 'B', melody: 'B', lead: 'organ', second: 'fiddle', level: 1, parts: { lute: 'brokenChord', bass: 'bass' } },
    { chords: 'A', melody: 'A', lead: 'lute', octave: 1, level: 0.74, parts: { bellows: 'chord', bass: 'bass' } },
    { chords: 'A', melody: 'ornamented', lead: 'organ', second: 'fiddle', level: 0.9, parts: { lute: 'waltz', bass: 'bass' } },
    { chords: 'I V IV I', melody: 'farewell', lead: 'organ', level: 0.64, parts: { lute: 'roll', bass: 'bass' } },
  ],
  band: {
    organ: { instrument: 'reedOrgan', level: -3, place: 0.1, send: -6 },
    bellows: { instrument: 'reedOrgan', level: -13, place: 0.25, send: -5 },
    fiddle: { instrument: 'fiddle', level: -6, place: -0.3, send: -5 },
    lute: { instrument: 'lute', level: -4, place: -0.1, send: -9, legato: 1 },
    bass: { instrument: 'basses', level: -9, place: 0.15, send: -10, lowPass: 1600 },
  },
  lead: 'organ', lines: [['organ', 'bass'], ['organ', 'fiddle']],
};

export const farTracks = [fen, night, frost, gale, garden, jungle, amber, farshore];
