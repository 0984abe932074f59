import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';

export interface DeedStatsView {
  readonly counters: Readonly<Record<string, number>>;
  readonly itemsDiscovered: ReadonlySet<string>;
  readonly visited: ReadonlySet<string>;
  readonly dungeonClears: ReadonlyMap<string, number>;
}

/** Every blow counts for something, and all of this would travel anew each time. What is found is told at once. */
const FRESH_SECONDS = 10;
const shown = new WeakMap<PlayerRecord, { until: number; view: DeedStatsView }>();

export function deedStatsFor({ time }: WorldContext, record: PlayerRecord): DeedStatsView {
  const last = shown.get(record);
  const { counters, itemsDiscovered, visited, dungeonClears } = record.deedStats;
  const hasFound = last?.view.itemsDiscovered.size !== itemsDiscovered.size || last.view.visited.size !== visited.size;
  if (last && last.until > time && !hasFound) return last.view;
  const view = {
    counters: { ...counters },
    itemsDiscovered: new Set(itemsDiscovered),
    visited: new Set(visited),
    dungeonClears: new Map(dungeonClears),
  };
  shown.set(record, { until: time + FRESH_SECONDS, view });
  return view;
}
