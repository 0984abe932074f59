// Looks for players who may be machines, by what the realm sees anyway. It only lists them: what is done about it is for
// a person to decide.
import {
  type AntibotField,
  type AntibotValue,
  type CalibrationHistogram,
  isValidAntibotValue,
} from '../../../src/admin/records';
import type { DetectionVersions } from '../store/detectionVersions';
import type { Presence } from '../wire/presence';

const MINUTE_MS = 60_000;
/** Below this the gaps between commands say nothing. */
const LEAST_GAPS = 20;
const MOST_COMMANDS = 4096;
/** Whoever has sent no command for so long has made a pause. */
const PAUSE_MS = 3 * MINUTE_MS;

const SIGNALS = {
  commandsPerMinute: {
    label: 'Commands a minute',
    threshold: 180,
    most: 7200,
    bounds: [5, 10, 20, 40, 60, 90, 120, 180, 240, 480],
  },
  evenness: {
    label: 'Evenness of the gaps between commands (%)',
    threshold: 92,
    most: 100,
    bounds: [10, 20, 30, 40, 50, 60, 70, 80, 90, 95],
  },
  minutesWithoutPause: {
    label: 'Minutes of play without a pause',
    threshold: 600,
    most: 100_000,
    bounds: [5, 15, 30, 60, 120, 180, 240, 360, 480, 720],
  },
  refusedPerMinute: {
    label: 'Refused commands a minute',
    threshold: 60,
    most: 7200,
    bounds: [0, 1, 2, 5, 10, 20, 30, 60, 120],
  },
} as const;
export type Signal = keyof typeof SIGNALS;
const signalIds = Object.keys(SIGNALS) as Signal[];

/** What a threshold counts for. */
const SENSITIVITY = { low: 1.25, normal: 1, high: 0.8 };

export const antibotFields: readonly AntibotField[] = [
  { id: 'enabled', label: 'Look for suspicious players', group: 'General', type: 'boolean', default: true },
  {
    id: 'sensitivity',
    label: 'Sensitivity',
    group: 'General',
    type: 'select',
    options: [
      { value: 'low', label: 'Low: a quarter above each threshold' },
      { value: 'normal', label: 'Normal: from each threshold on' },
      { value: 'high', label: 'High: from a fifth below each threshold' },
    ],
    default: 'normal',
  },
  {
    id: 'windowMinutes',
    label: 'Minutes looked back',
    group: 'General',
    type: 'number',
    min: 1,
    max: 30,
    step: 1,
    default: 5,
  },
  {
    id: 'exempt',
    label: 'Exempted characters',
    group: 'General',
    type: 'string',
    help: 'Names, with commas between them.',
    default: '',
  },
  {
    id: 'signals',
    label: 'Signals that count',
    group: 'Signals',
    type: 'multi_select',
    options: signalIds.map((id) => ({ value: id, label: SIGNALS[id].label })),
    default: [...signalIds],
  },
  ...signalIds.map(
    (id): AntibotField => ({
      id: `threshold.${id}`,
      label: SIGNALS[id].label,
      group: 'Thresholds',
      type: 'number',
      min: 0,
      max: SIGNALS[id].most,
      default: SIGNALS[id].threshold,
    }),
  ),
];

interface Track {
  accountId: number;
  name: string;
  /** The latest commands, by their times. */
  times: number[];
  refusals: number[];
  playingSince: number;
}

export interface Suspect {
  accountId: number;
  characterId: number;
  name: string;
  signals: { id: Signal; label: string; value: number; threshold: number; passed: boolean }[];
}

function evennessOf(times: readonly number[]): number {
  const gaps = times.slice(1).map((at, index) => at - times[index]);
  if (gaps.length < LEAST_GAPS) return 0;
  const mean = gaps.reduce((sum, gap) => sum + gap, 0) / gaps.length;
  const variance = gaps.reduce((sum, gap) => sum + (gap - mean) ** 2, 0) / gaps.length;
  return mean > 0 ? 100 * Math.max(0, 1 - Math.sqrt(variance) / mean) : 0;
}

export class Detective {
  /** By character. */
  private readonly tracks = new Map<number, Track>();
  private readonly histograms = new Map(signalIds.map((id) => [id, emptyHistogram(id)]));
  private settings!: Record<string, AntibotValue>;

  constructor(
    private readonly versions: DetectionVersions,
    private readonly now: () => number,
  ) {
    this.readSettings();
  }

  /** What isn't set, or isn't valid any more, is as it was at first. */
  readSettings(): void {
    const overrides = this.versions.current();
    this.settings = Object.fromEntries(
      antibotFields.map((field) => {
        const value = overrides[field.id];
        return [field.id, isValidAntibotValue(field, value) ? (value as AntibotValue) : field.default];
      }),
    );
  }

  get values(): Record<string, AntibotValue> {
    return this.settings;
  }

  hear({ characterId, accountId, viewer }: Presence, ok: boolean): void {
    const now = this.now();
    let track = this.tracks.get(characterId);
    if (!track) {
      track = { accountId, name: viewer.record.name, times: [], refusals: [], playingSince: now };
      this.tracks.set(characterId, track);
    }
    if (now - (track.times.at(-1) ?? now) >= PAUSE_MS) track.playingSince = now;
    track.times.push(now);
    if (!ok) track.refusals.push(now);
    if (track.times.length > MOST_COMMANDS) track.times.splice(0, MOST_COMMANDS / 2);
    if (track.refusals.length > MOST_COMMANDS) track.refusals.splice(0, MOST_COMMANDS / 2);
  }

  /** Once a minute: one sample for each who plays. */
  beat(): void {
    for (const [characterId, track] of this.tracks) {
      if (this.now() - (track.times.at(-1) ?? 0) >= PAUSE_MS) {
        this.tracks.delete(characterId);
        continue;
      }
      const measured = this.measure(track);
      for (const id of signalIds) addSample(this.histograms.get(id) as CalibrationHistogram, measured[id]);
    }
  }

  suspects(): Suspect[] {
    const { enabled, signals, sensitivity, exempt } = this.settings;
    if (!enabled) return [];
    const exempted = String(exempt)
      .split(',')
      .map((name) => name.trim().toLowerCase());
    const factor = SENSITIVITY[sensitivity as keyof typeof SENSITIVITY];
    const found = Array.from(this.tracks, ([characterId, track]): Suspect => {
      const measured = this.measure(track);
      return {
        characterId,
        accountId: track.accountId,
        name: track.name,
        signals: signalIds.map((id) => {
          const threshold = Number(this.settings[`threshold.${id}`]);
          const passed = (signals as string[]).includes(id) && measured[id] > 0 && measured[id] >= threshold * factor;
          return { id, label: SIGNALS[id].label, value: Math.round(measured[id] * 10) / 10, threshold, passed };
        }),
      };
    });
    const count = (suspect: Suspect) => suspect.signals.filter(({ passed }) => passed).length;
    return found
      .filter((suspect) => count(suspect) > 0 && !exempted.includes(suspect.name.toLowerCase()))
      .sort((a, b) => count(b) - count(a) || a.name.localeCompare(b.name));
  }

  get calibration(): CalibrationHistogram[] {
    return [...this.histograms.values()];
  }

  private measure({ times, refusals, playingSince }: Track): Record<Signal, number> {
    const minutes = Number(this.settings.windowMinutes);
    const since = this.now() - minutes * MINUTE_MS;
    const recent = times.filter((at) => at > since);
    // Who has just begun is counted by the time that he has been at it.
    const span = Math.max(1, Math.min(minutes, (this.now() - playingSince) / MINUTE_MS));
    return {
      commandsPerMinute: recent.length / span,
      evenness: evennessOf(recent),
      minutesWithoutPause: ((times.at(-1) ?? playingSince) - playingSince) / MINUTE_MS,
      refusedPerMinute: refusals.filter((at) => at > since).length / span,
    };
  }
}

function emptyHistogram(id: Signal): CalibrationHistogram {
  const buckets = SIGNALS[id].bounds.map((le) => ({ le, count: 0 }));
  return { id, count: 0, sum: 0, min: null, max: null, buckets, overflowCount: 0 };
}

function addSample(histogram: CalibrationHistogram, value: number): void {
  histogram.count++;
  histogram.sum += value;
  histogram.min = Math.min(histogram.min ?? value, value);
  histogram.max = Math.max(histogram.max ?? value, value);
  const bucket = histogram.buckets.find(({ le }) => value <= le);
  if (bucket) bucket.count++;
  else histogram.overflowCount++;
}
