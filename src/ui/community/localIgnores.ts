// Who is ignored in a world without a realm. On a realm the list is the realm's, and the lines never arrive.
import { readJson, writeJson } from '../../game/settings/storage';

const KEY = 'qel_ignored_names';

function localIgnoredNames(): Set<unknown> {
  const stored = readJson(KEY);
  return new Set(Array.isArray(stored) ? stored : []);
}

export const isIgnoredLocally = (name: string): boolean => localIgnoredNames().has(name.toLowerCase());

export function toggleLocalIgnore(name: string): void {
  const names = localIgnoredNames();
  if (!names.delete(name.toLowerCase())) names.add(name.toLowerCase());
  writeJson(KEY, [...names]);
}
