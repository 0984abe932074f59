import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';

export interface DeedStatsView {
  readonly counters: Readonly<Record<string, number>>;
  readonly itemsDiscovered: ReadonlySet<string>;
  readonly visited: ReadonlySet<string>;
  readonly dungeonClears: ReadonlyMap<string, number>;
}

/** Every blow counts for something, and all of this would travel anew each time. */
const FRESH_SECONDS = 10;
const shown = new WeakMap<PlayerRecord, { until: number; view: DeedStatsView }>();

export function deedStatsFor({ time }: WorldContext, record: PlayerRecord): DeedStatsView {
  const last = shown.get(record);
  if (last && last.until > time) return last.view;
  const { counters, itemsDiscovered, visited, dungeonClears } = record.deedStats;
  const view = {
    counters: { ...counters },
    itemsDiscovered: new Set(itemsDiscovered),
    visited: new Set(visited),
    dungeonClears: new Map(dungeonClears),
  };
  shown.set(record, { until: time + FRESH_SECONDS, view });
  return view;
}
