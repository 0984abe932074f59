import type { WorldContext } from './worldContext';

/** For what a rule remembers of a world and no save keeps: a map for each, empty at first. */
export function mapPerWorld<Key, Value>(): (ctx: WorldContext) => Map<Key, Value> {
  const maps = new WeakMap<WorldContext, Map<Key, Value>>();
  return (ctx) => {
    const map = maps.get(ctx) ?? new Map<Key, Value>();
    maps.set(ctx, map);
    return map;
  };
}
