// Plays a track: notes to parts, parts to a mix in stereo. People are never exactly on the beat, nor equally loud.

import { highPass, lowPass } from '../sounds/kit/filters';
import { weighted } from '../sounds/kit/finish';
import { Rng } from '../sounds/kit/rng';
import { hall } from '../sounds/kit/rooms';
import { mix, SAMPLE_RATE, type Sound, shape, silence, TAU } from '../sounds/kit/sound';
import { type PlayedNote, playPart, SLOWEST } from './players';
import { arrange } from './score';
import type { Note, Track } from './track';

type Stereo = [left: Sound, right: Sound];

export interface Performance {
  sides: Stereo;
  /** As loud as they are in the mix. */
  parts: Record<string, Sound>;
  notes: Note[];
  secondsAt(beat: number): number;
}

const LEVEL = 0.1; // -20 dBFS over the whole track
const LEAD_IN = SLOWEST; // seconds, for the slowest to be heard on the first beat
const RINGING = 6; // seconds that the last note may take to die away, hall and all
const FADE = 0.1; // seconds, of what is left by then
const EDGE = 0.7; // what is left of all above 1.8 kHz
const decibels = (value: number) => 10 ** (value / 20);

/** Seconds at a beat: a little quicker in the middle of a phrase, slower into its last bar and at the very end. */
function tempoMap(track: Track, end: number) {
  const { rubato = 0, slowing = 0, beats } = track;
  const phrase = 8 * beats;
  const last = end - 2 * beats;
  const stretch = (beat: number) => {
    const place = (beat % phrase) / phrase;
    const intoLastBar = Math.max(0, place - 7 / 8) * 8;
    return (
      1 -
      rubato * 0.35 * Math.sin(Math.PI * place) +
      rubato * intoLastBar +
      (beat < end ? (slowing * Math.max(0, beat - last)) / beats : 0)
    );
  };
  const seconds = [LEAD_IN];
  for (let quarter = 0; quarter < (end + 8 * beats) * 4; quarter++)
    seconds.push(seconds[quarter] + ((0.25 * 60) / track.tempo) * stretch(quarter / 4));
  return (beat: number) => {
    const i = Math.floor(beat * 4);
    return seconds[i] + (seconds[i + 1] - seconds[i]) * (beat * 4 - i);
  };
}

function playParts(track: Track, notes: Note[], secondsAt: (beat: number) => number, total: number) {
  const r = new Rng(track.name);
  const played: Record<string, PlayedNote[]> = {};
  for (const { part, start, beats, note, force, tune } of notes) {
    const { legato = 1, late = 0, loose = 0.008 } = track.band[part];
    const at = secondsAt(start);
    const seconds = Math.max(0.08, (secondsAt(start + beats) - at) * legato);
    played[part] ??= [];
    played[part].push({ at: Math.max(0, at + late + r.normal() * loose), seconds, note, force, tune });
  }
  const parts: Record<string, Sound> = {};
  for (const part in played)
    parts[part] = playPart(track.band[part].instrument, played[part], new Rng(track.name + part), total);
  return parts;
}

const powerOf = (sound: Sound): number => {
  let power = 0;
  for (let i = 0; i < sound.length; i++) power += sound[i] * sound[i];
  return power;
};

/** Level of a part over the time it plays, as the ear weighs it; so a rare part isn't turned up. */
function playingLevel(sound: Sound) {
  let playing = 0;
  for (let i = 0; i < sound.length; i += 441) if (Math.abs(sound[i]) > 1e-3) playing++;
  const power = powerOf(weighted(sound)) / sound.length;
  return Math.sqrt(power / Math.max(1e-9, (playing * 441) / sound.length));
}

/** The instruments were recorded close by. On its way to a listener their sound loses some of its edge. */
function fromTheSeats(sound: Sound): Sound {
  const follow = 1 - Math.exp((-TAU * 1800) / SAMPLE_RATE);
  let body = 0;
  for (let i = 0; i < sound.length; i++) {
    body += (sound[i] - body) * follow;
    sound[i] = body + (sound[i] - body) * EDGE;
  }
  return sound;
}

function mixParts(track: Track, parts: Record<string, Sound>, total: number): Sound[] {
  const [left, right, hallLeft, hallRight] = Array.from({ length: 4 }, () => silence(total));
  for (const [name, raw] of Object.entries(parts)) {
    const { level, place, send, lowPass: cut } = track.band[name];
    const sound = cut ? lowPass(raw, cut) : raw;
    shape(sound, (decibels(level) * LEVEL) / playingLevel(sound));
    parts[name] = sound;
    const angle = ((place + 1) * Math.PI) / 4;
    const toLeft = Math.cos(angle) * Math.SQRT2;
    const toRight = Math.sin(angle) * Math.SQRT2;
    const toHall = decibels(send);
    for (let i = 0; i < sound.length; i++) {
      const onLeft = sound[i] * toLeft;
      const onRight = sound[i] * toRight;
      left[i] += onLeft;
      right[i] += onRight;
      hallLeft[i] += onLeft * toHall;
      hallRight[i] += onRight * toHall;
    }
  }
  const echo = hall(hallLeft, hallRight, { decay: track.hall ?? 2.2, damping: 0.3 }); // one hall for all
  return [left, right].map((side, i) => {
    mix(side, echo[i], 0, 0.26);
    return fromTheSeats(highPass(side, 30));
  });
}

const levelOf = ([left, right]: Sound[]) => Math.sqrt((powerOf(left) + powerOf(right)) / left.length / 2);

/**
 * A browser leaves a short gap where a stream begins again. So a piece ends when its last sound has died away, and on a bar
 * line, for the next round to come in time.
 */
function endOnBarLine(sides: Sound[], { beats }: Track, secondsAt: (beat: number) => number): Sound[] {
  const inaudible = levelOf(sides) * decibels(-38);
  const last = Math.max(...sides.map((side) => side.findLastIndex((value) => Math.abs(value) > inaudible)));
  let barLine = 0;
  while (secondsAt(barLine) - LEAD_IN < last / SAMPLE_RATE) barLine += beats;
  const length = Math.round((secondsAt(barLine) - LEAD_IN) * SAMPLE_RATE);
  return sides.map((side) => {
    const round = side.slice(0, length);
    shape(round.subarray(-FADE * SAMPLE_RATE), (time) => 1 - time / FADE);
    return round;
  });
}

/** Gentle compressor, 2 : 1 from -18 dBFS, then the level; the rare peak above is bent softly. */
function master([left, right]: Sound[]): Stereo {
  const threshold = decibels(-18);
  const rise = 1 - Math.exp(-1 / (0.01 * SAMPLE_RATE));
  const fall = 1 - Math.exp(-1 / (0.2 * SAMPLE_RATE));
  const before = LEVEL / levelOf([left, right]);
  let follower = 0;
  for (let i = 0; i < left.length; i++) {
    const now = Math.max(Math.abs(left[i]), Math.abs(right[i])) * before * 0.7;
    follower += (now - follower) * (now > follower ? rise : fall);
    const gain = follower > threshold ? Math.sqrt(threshold / follower) : 1;
    left[i] *= gain;
    right[i] *= gain;
  }
  const after = LEVEL / levelOf([left, right]);
  const bend = (value: number) => {
    const size = Math.abs(value * after);
    return size < 0.6 ? value * after : Math.sign(value) * (0.6 + 0.2 * Math.tanh((size - 0.6) / 0.2));
  };
  return [left.map(bend), right.map(bend)];
}

export function perform(track: Track): Performance {
  const notes = arrange(track);
  const end = Math.max(...notes.map(({ start, beats }) => start + beats));
  const secondsAt = tempoMap(track, end);
  const total = secondsAt(end) + RINGING;
  const parts = playParts(track, notes, secondsAt, total);
  const sides = endOnBarLine(mixParts(track, parts, total), track, secondsAt);
  return { sides: master(sides), parts, notes, secondsAt };
}
