// What the overlay can show: a row each, in the order in which they stand.
import { formatNumber } from '../../game/language/format';
import { type TextKey, translate } from '../../game/language/translate';
import type { PerfOverlaySample } from './sample';
import '../../game/language/en/perf';

export type PerfOverlayValue =
  | { kind: 'fps' | 'int' | 'compact' | 'percent'; v: number }
  | { kind: 'ms'; v: number; digits: number }
  | { kind: 'hz'; v: number; digits?: number }
  | { kind: 'memPair'; usedMb: number; limitMb?: number }
  | { kind: 'text'; text: string };

export const METRIC_GROUPS = ['frame', 'network', 'renderer', 'system', 'input'] as const;
export type MetricGroup = (typeof METRIC_GROUPS)[number];
export type Severity = 'neutral' | 'warn' | 'bad';

export interface PerfMetricDef {
  key: string;
  labelKey: TextKey;
  group: MetricGroup;
  defaultOn: boolean;
  /** Null hides the row. */
  read(sample: PerfOverlaySample): PerfOverlayValue | null;
  severity(sample: PerfOverlaySample): Severity;
}

type NumberField = {
  [Field in keyof PerfOverlaySample]: PerfOverlaySample[Field] extends number | null ? Field : never;
}[keyof PerfOverlaySample];

/** From the first limit on it is worth a look, from the second on it is felt. */
type Limits = readonly [warn: number, bad: number];

const above =
  (field: NumberField, [warn, bad]: Limits) =>
  (sample: PerfOverlaySample): Severity => {
    const value = sample[field] ?? 0;
    return value >= bad ? 'bad' : value >= warn ? 'warn' : 'neutral';
  };
const below =
  (field: NumberField, [warn, bad]: Limits) =>
  (sample: PerfOverlaySample): Severity => {
    const value = sample[field] ?? Infinity;
    return value < bad ? 'bad' : value < warn ? 'warn' : 'neutral';
  };
const calm = (): Severity => 'neutral';

/** A number of the sample, in one of the ways to write it. */
const number =
  (field: NumberField, kind: 'fps' | 'int' | 'compact' | 'percent' | 'ms' | 'hz', digits = 0) =>
  (sample: PerfOverlaySample): PerfOverlayValue | null => {
    const v = sample[field];
    if (v === null) return null;
    return kind === 'ms' || kind === 'hz' ? { kind, v, digits } : { kind, v };
  };
const words =
  (field: 'connectionType' | 'gpu') =>
  (sample: PerfOverlaySample): PerfOverlayValue | null => {
    const text = sample[field];
    return text === null ? null : { kind: 'text', text };
  };

function metric(
  group: MetricGroup,
  key: string,
  label: TextKey extends infer Key ? (Key extends `hudChrome.perf.metric.${infer Name}` ? Name : never) : never,
  defaultOn: boolean,
  read: PerfMetricDef['read'],
  severity: PerfMetricDef['severity'] = calm,
): PerfMetricDef {
  return { key, labelKey: `hudChrome.perf.metric.${label}`, group, defaultOn, read, severity };
}

/** The card's own name, without the translation layer's wrapping. */
const plainGpu = (sample: PerfOverlaySample): PerfOverlayValue | null => {
  const value = words('gpu')(sample);
  if (value?.kind !== 'text') return value;
  const [, card = value.text] = /^ANGLE \([^,]*, ([^,]+)/.exec(value.text) ?? [];
  const [text] = card.replace(/^(Vulkan [\d.]+ \(|ANGLE Metal Renderer: )/, '').split(/ \(| Direct3D|\//);
  return { kind: 'text', text };
};

export const perfOverlayMetrics: readonly PerfMetricDef[] = [
  metric('frame', 'fps', 'fps', true, number('fps', 'fps'), below('fps', [50, 30])),
  metric('frame', 'frameTime', 'frameTime', true, number('frameTimeMs', 'ms', 1), above('frameTimeMs', [20, 33])),
  metric('frame', 'fps1Low', 'low1', true, number('fps1Low', 'fps'), below('fps1Low', [40, 20])),
  metric('frame', 'fps01Low', 'low01', false, number('fps01Low', 'fps'), below('fps01Low', [30, 15])),
  metric('frame', 'hitches', 'hitches', false, number('hitches', 'int'), above('hitches', [1, 5])),
  metric('network', 'ping', 'ping', true, number('pingMs', 'ms'), above('pingMs', [120, 250])),
  metric('network', 'jitter', 'jitter', false, number('jitterMs', 'ms'), above('jitterMs', [20, 50])),
  metric('network', 'predLead', 'lead', false, number('predLeadMs', 'ms'), above('predLeadMs', [150, 300])),
  metric('network', 'snapshotHz', 'snapshots', false, number('snapshotHz', 'hz', 1), below('snapshotHz', [17, 12])),
  metric(
    'network',
    'serverTickHz',
    'serverTick',
    false,
    number('serverTickHz', 'hz', 1),
    below('serverTickHz', [19, 15]),
  ),
  metric('network', 'connectionType', 'connection', false, words('connectionType')),
  metric('renderer', 'drawCalls', 'drawCalls', false, number('drawCalls', 'int'), above('drawCalls', [1200, 2000])),
  metric('renderer', 'triangles', 'triangles', false, number('triangles', 'compact')),
  metric('renderer', 'geometries', 'geometries', false, number('geometries', 'int')),
  metric('renderer', 'textures', 'textures', false, number('textures', 'int')),
  metric('renderer', 'programs', 'programs', false, number('programs', 'int')),
  metric(
    'renderer',
    'renderScale',
    'renderScale',
    false,
    number('renderScale', 'percent'),
    below('renderScale', [0.9, 0.7]),
  ),
  metric('system', 'gpu', 'gpu', false, plainGpu),
  metric(
    'system',
    'memory',
    'memory',
    false,
    ({ memoryUsedMb: usedMb, memoryLimitMb }) =>
      usedMb === null ? null : { kind: 'memPair', usedMb, ...(memoryLimitMb && { limitMb: memoryLimitMb }) },
    ({ memoryUsedMb, memoryLimitMb }) => {
      const share = memoryUsedMb && memoryLimitMb ? memoryUsedMb / memoryLimitMb : 0;
      return share >= 0.9 ? 'bad' : share >= 0.75 ? 'warn' : 'neutral';
    },
  ),
  metric('system', 'entities', 'entities', false, number('entities', 'int')),
  metric('input', 'apm', 'apm', false, number('apm', 'int')),
];

export function perfOverlayMetricGroups() {
  return METRIC_GROUPS.map((group) => ({
    group,
    labelKey: `hudChrome.perf.groups.${group}` as const,
    chips: perfOverlayMetrics.filter((row) => row.group === group).map(({ key, labelKey }) => ({ key, labelKey })),
  })).filter(({ chips }) => chips.length > 0);
}

const metricMap = (isOn: (row: PerfMetricDef) => boolean): Record<string, boolean> =>
  Object.fromEntries(perfOverlayMetrics.map((row) => [row.key, isOn(row)]));

export const perfOverlayMetricDefaults = () => metricMap(({ defaultOn }) => defaultOn);

export function perfOverlayMetricPreset(name: string): Record<string, boolean> {
  if (name === 'everything') return metricMap(() => true);
  if (name === 'minimal') return metricMap(({ key }) => key === 'fps');
  return perfOverlayMetricDefaults();
}

const WHOLE: Intl.NumberFormatOptions = { maximumFractionDigits: 0 };
const exactly = (digits: number): Intl.NumberFormatOptions => ({
  minimumFractionDigits: digits,
  maximumFractionDigits: digits,
});

export function formatPerfValue(value: PerfOverlayValue): string {
  switch (value.kind) {
    case 'fps':
    case 'int':
      return formatNumber(Math.round(value.v), WHOLE);
    case 'compact':
      return formatNumber(value.v, { notation: 'compact', maximumFractionDigits: 1 });
    case 'percent':
      return formatNumber(value.v, { style: 'percent', maximumFractionDigits: 0 });
    case 'ms':
      return translate('hudChrome.perf.units.ms', { value: formatNumber(value.v, exactly(value.digits)) });
    case 'hz':
      return translate('hudChrome.perf.units.hz', { value: formatNumber(value.v, exactly(value.digits ?? 0)) });
    case 'memPair': {
      const used = formatNumber(value.usedMb, WHOLE);
      if (value.limitMb === undefined) return translate('hudChrome.perf.units.mb', { value: used });
      return translate('hudChrome.perf.units.memPair', { used, limit: formatNumber(value.limitMb, WHOLE) });
    }
    case 'text':
      return value.text;
  }
}
