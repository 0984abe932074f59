// How large a realm has become: its memory, the rows of its tables, and what its world holds in lists.
import type { World } from '../../../src/game/sim/world/world';
import { megabytesInUse } from '../../bench/worldTicks';
import { routes } from '../../story/adventurer';
import type { TestRealm } from '../testRealm';

export interface Survey {
  megabytes: number;
  /** By the name of a table or of the world's list. */
  counts: Map<string, number>;
}

/** A row a minute, kept for a season. */
const HISTORY = 'population';
/** Lists stand in the context and in the records that it holds. */
const DEPTH = 2;

function countLists({ ctx }: World, counts: Map<string, number>): void {
  const look = (name: string, value: unknown, depth: number) => {
    if (Array.isArray(value)) counts.set(name, value.length);
    else if (value instanceof Map || value instanceof Set) counts.set(name, value.size);
    else if (typeof value === 'object' && value?.constructor === Object && depth > 0)
      for (const [key, each] of Object.entries(value)) look(`${name}.${key}`, each, depth - 1);
  };
  for (const [key, value] of Object.entries(ctx))
    if (key !== 'cfg' && key !== 'worldContent') look(`ctx.${key}`, value, DEPTH);
}

export function survey({ live, store }: TestRealm): Survey {
  const counts = new Map<string, number>();
  for (const { name } of store.db.all<{ name: string }>("SELECT name FROM sqlite_master WHERE type = 'table'"))
    counts.set(name, store.db.count(`SELECT COUNT(*) AS count FROM "${name}"`));
  countLists(live.world, counts);
  // What its players know of the land isn't the realm's.
  routes.forget();
  return { megabytes: megabytesInUse(), counts };
}

/** What has grown by more than `slack` entries and by half, in words. */
export function growthSince({ counts: before }: Survey, { counts: now }: Survey, slack: number): string[] {
  return [...now].flatMap(([name, count]) => {
    const was = before.get(name) ?? 0;
    return name !== HISTORY && count > was + slack && count > 1.5 * was ? [`${name}: ${was} to ${count}`] : [];
  });
}
