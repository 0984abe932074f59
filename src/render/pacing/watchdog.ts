// Whatever had to be shown, or given up, because something never settled. The newest are kept for the report.
export interface RendererWatchdogRecord {
  kind: 'attach-watchdog' | 'reveal-watchdog' | 'reveal-soft-deadline' | 'submit-stop' | 'gate-timeout';
  key: string;
  ageMs: number;
  atMs: number;
  readyRoots: number;
  totalRoots: number;
  units: number;
}

const KEPT_RECORDS = 160;

const ring: RendererWatchdogRecord[] = [];
const counts: Partial<Record<RendererWatchdogRecord['kind'], number>> = {};
let total = 0;

const whole = (value: number | undefined): number =>
  value !== undefined && Number.isFinite(value) ? Math.max(0, Math.round(value)) : 0;

export function recordRendererWatchdog(
  entry: Pick<RendererWatchdogRecord, 'kind' | 'key' | 'ageMs'> & Partial<RendererWatchdogRecord>,
): void {
  const { kind, key, ageMs, readyRoots, totalRoots, units } = entry;
  ring[total++ % KEPT_RECORDS] = {
    kind,
    key,
    ageMs: whole(ageMs),
    atMs: whole(performance.now()),
    readyRoots: whole(readyRoots),
    totalRoots: whole(totalRoots),
    units: whole(units),
  };
  counts[kind] = (counts[kind] ?? 0) + 1;
}

/** Oldest first. */
export function watchdogSnapshot() {
  const first = total > KEPT_RECORDS ? total % KEPT_RECORDS : 0;
  return { records: [...ring.slice(first), ...ring.slice(0, first)], counts: { ...counts }, total };
}
