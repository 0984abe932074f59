/*
 * Checks that an urgent call finishes a half-done search instead of restarting it, and that the
 * result is kept.
 */
import { expect, it, vi } from 'vitest';
import { runAtOnce, type Steps } from '../../shared/steps';
import { lastSeedKept } from './spotSearch';

it('takes a search over from who has time, and never does it twice', () => {
  const look = vi.fn();
  const spots = lastSeedKept(function* (seed): Steps<number[]> {
    for (let spot = 0; spot < 3; spot++) yield look(spot);
    return [seed];
  });
  const atLeisure = spots.inSteps(7);
  atLeisure.next();
  expect(look).toHaveBeenCalledTimes(1);
  expect(spots(7)).toEqual([7]);
  expect(runAtOnce(atLeisure)).toBe(spots(7));
  // One look came before the takeover and two after, so none was repeated.
  expect(look).toHaveBeenCalledTimes(3);
  expect(spots(8)).toEqual([8]);
});
