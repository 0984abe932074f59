import { expect, test } from 'vitest';
import { Countdown } from './frameText';

test('a countdown fed by ticks falls in every frame, and starts over when it is wound up again', () => {
  const countdown = new Countdown();
  let last = Number.POSITIVE_INFINITY;
  for (let now = 0; now < 1400; now += 16) {
    countdown.update(1.5 - Math.floor(now / 50) * 0.05, 0, now);
    expect(countdown.share).toBeLessThan(last);
    last = countdown.share;
  }
  countdown.update(5.95, 6, 2000);
  expect(countdown.share).toBeCloseTo(5.95 / 6);
});
