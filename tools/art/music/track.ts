// Music as data: melodies in scale steps (see `readMelody`), a chord a bar, a form and a band.

import type { Span } from '../sounds/kit/sound';
import type { orchestra } from './orchestra';
import type { PatternName } from './patterns';

/** How leads breathe: louder toward the middle of `bars`, and on the strong beats. */
export interface Dynamics {
  base: number;
  swell: number;
  bars: number;
  accent: number;
  accentEvery: number;
  /** The accompaniment doesn't follow. */
  steady?: boolean;
}

export const SONG = { base: 0.6, swell: 0.25, bars: 8, accent: 0.08 };

export interface Phrase {
  /** A row of the track's tables, or written out; `bars` cuts both short. */
  chords: string;
  melody?: string;
  bars?: number;
  level: number;
  /** Who plays the melody (several share it in turn), `octave` higher. */
  lead?: string | string[];
  octave?: number;
  /** Who follows it, how many octaves apart. */
  doubled?: Record<string, number>;
  /** Who gets a voice of its own below it. */
  second?: string;
  /** Who accompanies, with which pattern. */
  parts: Record<string, PatternName>;
}

export interface Player {
  instrument: keyof typeof orchestra;
  /** dB against the others. */
  level: number;
  /** -1 left to 1 right. */
  place: number;
  /** dB into the hall. */
  send: number;
  /** Seconds behind the beat, and around it. */
  late?: number;
  loose?: number;
  /** Share of a note that sounds. */
  legato?: number;
  lowPass?: number;
}

export interface Track {
  name: string;
  /** MIDI notes, here and below. */
  tonic: number;
  scale: 'major' | 'minor' | 'dorian' | 'lydian' | 'mixolydian' | 'phrygian';
  beats: number;
  tempo: number;
  dynamics: Dynamics;
  rubato?: number;
  slowing?: number;
  /** Seconds of the hall's decay. */
  hall?: number;
  /** Chords lie below the melody: the upper voices in this range, the bass in the octave above its lowest. */
  chordRange: Span;
  lowestBass: number;
  chords: Record<string, string>;
  melodies: Record<string, string>;
  /** Phrases one after another, never the same three times alike. */
  form: Phrase[];
  lastStroke?: Record<string, number[]>;
  band: Record<string, Player>;
  /** For the checks: whose pitch is measured, and which pairs may not run parallel. */
  lead: string;
  lines: [string, string][];
}

/** Times are beats. */
export interface Note {
  part: string;
  start: number;
  beats: number;
  note: number;
  force: number;
  /** Of the melody, or of a voice that goes with it. */
  tune?: true;
}

/** `notes` are the chord's pitch classes, root first. */
export interface Voicing {
  bass: number;
  upper: number[];
  notes: number[];
}

export const mod = (value: number, by: number) => ((value % by) + by) % by;
