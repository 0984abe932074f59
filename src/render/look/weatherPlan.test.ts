import { describe, expect, it } from 'vitest';
import { WeatherPlan, weatherStrength } from './weatherPlan';

describe('the weather', () => {
  const plan = new WeatherPlan();

  it('belongs to the land: rain ends at the marsh’s border, and can be seen from outside', () => {
    expect([plan.styleAt(0, 150), plan.styleAt(0, 250), plan.styleAt(0, 700)]).toEqual([null, 'rain', 'snow']);
    expect(plan.anyWithin(0, 0, 70)).toBe(false);
    expect(plan.anyWithin(0, 130, 70)).toBe(true);
    // Leaves are no cloud that one sees from the next land.
    expect(plan.anyWithin(-360, 2200, 30)).toBe(true);
    expect(plan.anyWithin(-360, 2200, 30, true)).toBe(false);
  });

  it('turns slowly, and in every land for itself', () => {
    const seconds = Array.from({ length: 3600 }, (_, second) => weatherStrength(1, second * 1000));
    for (const [second, strength] of seconds.entries()) {
      expect(strength).toBeGreaterThanOrEqual(0.35);
      expect(strength).toBeLessThanOrEqual(1);
      if (second > 0) expect(Math.abs(strength - seconds[second - 1])).toBeLessThan(0.03);
    }
    expect(weatherStrength(9, 0)).not.toBe(weatherStrength(1, 0));
  });
});
