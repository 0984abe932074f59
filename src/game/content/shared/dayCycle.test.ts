import { afterEach, expect, it } from 'vitest';
import { dayOffsetFor, dayPhaseAt, FIRST_SESSION_PHASE, setDayOffset, skyAt } from './dayCycle';

afterEach(() => setDayOffset(0));

it('raises the sun in the east, and lights the lamps while it sets', () => {
  expect(skyAt(0.25).sunDir.x).toBeCloseTo(-1);
  expect(skyAt(0.5)).toMatchObject({ daylight: 1, lampGlow: 0, moonUp: 0 });
  expect(skyAt(0.75).lampGlow).toBe(1);
  expect(skyAt(0)).toMatchObject({ daylight: 0, starAmt: 1, moonUp: 1 });
});

it('lets a new character begin in the morning at any time of the clock', () => {
  const now = 1_798_000_123_456;
  setDayOffset(dayOffsetFor(now));
  expect(dayPhaseAt(now)).toBeCloseTo(FIRST_SESSION_PHASE, 6);
});
