import { TICK_SECONDS } from '../../game/content/shared/constants';
import { clamp01 } from '../../game/content/shared/numbers';
import { formatNumber } from '../../game/language/format';
import { getLanguage, translate } from '../../game/language/translate';

/** A text made from up to three numbers and made anew only when they change, so that a quiet frame leaves no garbage. */
export function numberText(build: (a: number, b: number, c: number) => string) {
  let lastA = Number.NaN;
  let lastB = 0;
  let lastC = 0;
  let language = '';
  let text = '';
  return (a: number, b = 0, c = 0): string => {
    if (a === lastA && b === lastB && c === lastC && language === getLanguage()) return text;
    lastA = a;
    lastB = b;
    lastC = c;
    language = getLanguage();
    text = build(a, b, c);
    return text;
  };
}

const STEPS = 500;
const stepOf = (fraction: number) => Math.round(clamp01(fraction) * STEPS) || 0;
const PERCENTS = Array.from({ length: STEPS + 1 }, (_, step) => `${(step * 100) / STEPS}%`);
const SCALES = Array.from({ length: STEPS + 1 }, (_, step) => `scaleX(${step / STEPS})`);

export const cssPercent = (fraction: number): string => PERCENTS[stepOf(fraction)];
export const cssScaleX = (fraction: number): string => SCALES[stepOf(fraction)];

const ONE_DECIMAL = { minimumFractionDigits: 1, maximumFractionDigits: 1 };
export const formatTenths = (tenths: number): string => formatNumber(tenths / 10, ONE_DECIMAL);

/** "9 s", "12 m", "2 h": one unit, rounded up, to fit under an icon. */
export function shortDuration(seconds: number): string {
  if (seconds >= 3600) return translate('hud.duration.hours', { count: Math.ceil(seconds / 3600) });
  if (seconds > 60) return translate('hud.duration.minutes', { count: Math.ceil(seconds / 60) });
  return translate('hud.duration.seconds', { count: Math.ceil(seconds) });
}

/** The world counts down twenty times a second; this runs on between its ticks, so that a sweep doesn't stutter. */
export class Countdown {
  /** Seconds, as they stand in this frame. */
  remaining = 0;
  total = 0;
  private reported = 0;
  private reportedAt = 0;

  update(remaining: number, fullLength: number, now: number): void {
    if (remaining !== this.reported) {
      if (remaining > this.reported) this.total = Math.max(fullLength, remaining);
      this.reported = remaining;
      this.reportedAt = now;
    }
    this.remaining = Math.max(0, remaining - Math.min(TICK_SECONDS, (now - this.reportedAt) / 1000));
  }

  reset(): void {
    this.remaining = this.reported = this.total = 0;
  }

  /** The share that is still to run. */
  get share(): number {
    return this.total > 0 ? this.remaining / this.total : 0;
  }
}
