import type { ChartPoint } from '../kit/charts';
import type { CalibrationHistogram } from '../records';

/** Estimated within the bucket that holds it. Null without samples. */
export function histogramPercentile(
  { count, min, max, buckets, overflowCount }: CalibrationHistogram,
  quantile: number,
): number | null {
  if (count <= 0 || min === null || max === null) return null;
  const target = quantile * count;
  let passed = 0;
  let lower = min;
  for (const bucket of buckets) {
    const upper = Math.min(Math.max(bucket.le, lower), max);
    if (bucket.count > 0) {
      if (passed + bucket.count >= target)
        return lower + ((upper - lower) * Math.max(0, target - passed)) / bucket.count;
      passed += bucket.count;
    }
    lower = Math.max(lower, Math.min(bucket.le, max));
  }
  if (overflowCount <= 0) return max;
  return lower + ((Math.max(max, lower) - lower) * Math.max(0, target - passed)) / overflowCount;
}

/** The empty buckets at either end say nothing. */
export function histogramBars({ buckets, overflowCount }: CalibrationHistogram): ChartPoint[] {
  const isFull = ({ count }: { count: number }) => count > 0;
  const first = buckets.findIndex(isFull);
  const bars = first < 0 ? [] : buckets.slice(first, buckets.findLastIndex(isFull) + 1);
  return [
    ...bars.map(({ le, count }) => ({ label: `<=${le}`, value: count })),
    ...(overflowCount > 0 ? [{ label: `>${buckets.at(-1)?.le ?? 0}`, value: overflowCount }] : []),
  ];
}
