// Sun and moon by the clock. A phase runs from 0 (midnight) over 0.25 (sunrise) and 0.5 (noon) to 0.75 (sunset).

import type { Pos } from './geometry';
import { smoothstep } from './numbers';

const DAY_LENGTH_MS = 2_400_000;
/** Mid-morning: where a new character's first session begins. */
export const FIRST_SESSION_PHASE = 0.36;
export const MOON_PHASES = 8;
const MOON_TILT = 0.2; // radians, so that the moon doesn't simply retrace the sun's path

export interface SkyState {
  phase: number;
  /** Unit vectors toward them. */
  sunDir: Pos;
  moonDir: Pos;
  sunUp: number;
  moonUp: number;
  daylight: number;
  nightAmt: number;
  starAmt: number;
  /** The warmth of a low sun. */
  duskWarmth: number;
  /** How bright lamps and windows are: they are lit while the sun still sets. */
  lampGlow: number;
}

let fixedPhase: number | null = null;
let clockOffsetMs = 0;

/** Stops the day at a phase, for tests and pictures; null lets it run again. */
export function fixDayPhase(phase: number | null): void {
  fixedPhase = phase;
}

/** Each character carries his own offset, so that reloading never makes the sun jump. */
export function setDayOffset(ms: number): void {
  clockOffsetMs = ms;
}

/** The offset that makes `clockMs` fall on the given phase. */
export function dayOffsetFor(clockMs: number, phase = FIRST_SESSION_PHASE): number {
  return fraction(phase - clockMs / DAY_LENGTH_MS) * DAY_LENGTH_MS;
}

/** Runs on while the sun is held, and is the same for all players of a realm. */
export function dayClockAt(clockMs: number): number {
  return clockMs + clockOffsetMs;
}

export function dayPhaseAt(clockMs: number): number {
  return fixedPhase ?? fraction((clockMs + clockOffsetMs) / DAY_LENGTH_MS);
}

/** 0 to 7, one step a day. */
export function moonPhaseAt(clockMs: number): number {
  return Math.floor(fraction((clockMs + clockOffsetMs) / (DAY_LENGTH_MS * MOON_PHASES)) * MOON_PHASES);
}

/** 0 at night, 1 by day. */
export function daylightLevel(phase: number): number {
  return skyAt(phase, scratch).daylight;
}

export function createSkyState(): SkyState {
  const sunDir = { x: 0, y: 1, z: 0 };
  const moonDir = { x: 0, y: -1, z: 0 };
  return {
    phase: 0.5,
    sunDir,
    moonDir,
    sunUp: 1,
    moonUp: 0,
    daylight: 1,
    nightAmt: 0,
    starAmt: 0,
    duskWarmth: 0,
    lampGlow: 0,
  };
}

/** The sun rises at -x, the compass's east, and stands to the south at noon. */
export function skyAt(phase: number, sky: SkyState = createSkyState()): SkyState {
  const angle = 2 * Math.PI * (phase - 0.25);
  const { sunDir: sun, moonDir: moon } = sky;
  const length = Math.hypot(Math.cos(angle), 0.92 * Math.sin(angle), 0.39 * Math.sin(angle));
  sun.x = -Math.cos(angle) / length;
  sun.y = (0.92 * Math.sin(angle)) / length;
  sun.z = (-0.39 * Math.sin(angle)) / length;
  moon.x = -sun.x;
  moon.y = -sun.y * Math.cos(MOON_TILT) + sun.z * Math.sin(MOON_TILT);
  moon.z = -sun.y * Math.sin(MOON_TILT) - sun.z * Math.cos(MOON_TILT);
  sky.phase = phase;
  sky.sunUp = smoothstep(-0.04, 0.18, sun.y);
  sky.moonUp = smoothstep(-0.04, 0.18, moon.y);
  sky.daylight = smoothstep(-0.16, 0.22, sun.y);
  sky.nightAmt = 1 - sky.daylight;
  sky.starAmt = smoothstep(0.35, 0.9, sky.nightAmt);
  sky.duskWarmth = (1 - smoothstep(0.06, 0.4, Math.abs(sun.y))) * smoothstep(-0.2, 0, sun.y);
  sky.lampGlow = smoothstep(0.08, 0.5, sky.nightAmt);
  return sky;
}

const scratch = createSkyState();

function fraction(value: number): number {
  return value - Math.floor(value);
}
