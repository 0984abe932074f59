// Icons are painted ahead by the worker, so that no window has to paint its own when it opens.

import { abilityDefs } from '../game/content/abilities/abilityDefs';
import { itemDefs } from '../game/content/items/itemDefs';
import { needsDefaultIconWarm, needsProceduralIconWarm, storeIconDataUrl } from './images';
import { DEFAULT_ICON_SIZE, type IconKind, iconSeedText } from './recipe';
import { auraIconRecipes } from './tables/auraIconRecipes';
import { readBlobAsDataUrl, requestIcon } from './workerClient';

/** `procedural` asks for the drawn icon even of an id that has a file. */
export type WarmMode = 'default' | 'procedural';

export interface WarmEntry {
  kind: IconKind;
  id: string;
  size?: number;
  mode?: WarmMode;
}

const SLICE_BUDGET_MS = 4;
const IDLE_RESERVE_MS = 3;
const IDLE_TIMEOUT_MS = 2000;
const NO_IDLE_DELAY_MS = 32;

const needsWarm = { default: needsDefaultIconWarm, procedural: needsProceduralIconWarm };
const inFlight = new Map<string, Promise<void>>();

const warmKey = ({ kind, id, size = DEFAULT_ICON_SIZE, mode = 'default' }: WarmEntry): string =>
  `${mode}|${iconSeedText(kind, id, size)}`;

/** Settles when the icon is cached; null when there is nothing to do. */
export function warmIcon(
  kind: IconKind,
  id: string,
  size = DEFAULT_ICON_SIZE,
  mode: WarmMode = 'default',
  operations = { requestIcon, toDataUrl: readBlobAsDataUrl },
): Promise<void> | null {
  if (!needsWarm[mode](kind, id, size)) return null;
  const key = warmKey({ kind, id, size, mode });
  const running = inFlight.get(key);
  if (running) return running;
  const warm = operations
    .requestIcon(kind, id, size)
    ?.then(operations.toDataUrl)
    .then((url) => storeIconDataUrl(kind, id, size, url))
    .finally(() => inFlight.delete(key));
  if (warm) inFlight.set(key, warm);
  return warm ?? null;
}

export const entriesOf = (kind: IconKind, ids: Iterable<string>, mode?: WarmMode): WarmEntry[] =>
  Array.from(ids, (id) => ({ kind, id, mode }));

/** What every player sees at once. */
const priorityEntries = [...entriesOf('ability', ['attack']), ...entriesOf('item', ['backpack', 'slot_empty'])];

/** The caller's entries, those that everybody needs, then all the rest; each once. */
export function dedupeWarmList(first: readonly WarmEntry[] = []): { entries: WarmEntry[]; priorityCount: number } {
  const byKey = new Map<string, WarmEntry>();
  const add = (entries: readonly WarmEntry[]): void => {
    for (const entry of entries) if (!byKey.has(warmKey(entry))) byKey.set(warmKey(entry), entry);
  };
  add(first);
  add(priorityEntries);
  const priorityCount = byKey.size;
  add(entriesOf('item', Object.keys(itemDefs)));
  add(entriesOf('ability', Object.keys(abilityDefs)));
  add(entriesOf('aura', auraIconRecipes.keys(), 'procedural'));
  return { entries: [...byKey.values()], priorityCount };
}

interface WarmQueueOptions {
  warm?(kind: IconKind, id: string, size: number, mode: WarmMode): Promise<void> | null;
  now?(): number;
  /** So many entries at the head don't wait for idle time. */
  eagerCount?: number;
}

/** Warms one icon at a time. Answers the function that cancels it. */
export function runWarmQueue(
  entries: readonly WarmEntry[],
  { warm = warmIcon, now = () => performance.now(), eagerCount = 0 }: WarmQueueOptions = {},
): () => void {
  const eagerEnd = Math.floor(eagerCount);
  let next = 0;
  let cancelled = false;

  function schedule(): void {
    if (cancelled || next >= entries.length) return;
    if (next < eagerEnd) setTimeout(runSlice, 0);
    else if (typeof requestIdleCallback === 'undefined') setTimeout(runSlice, NO_IDLE_DELAY_MS);
    else requestIdleCallback(runSlice, { timeout: IDLE_TIMEOUT_MS });
  }

  function start({ kind, id, size = DEFAULT_ICON_SIZE, mode = 'default' }: WarmEntry): Promise<void> | null {
    try {
      return warm(kind, id, size, mode);
    } catch {
      return null; // It will be painted when it is asked for.
    }
  }

  function runSlice(deadline?: IdleDeadline): void {
    if (cancelled) return;
    const end = next < eagerEnd ? Math.min(eagerEnd, entries.length) : entries.length;
    const startedAt = now();
    // A page that is never idle gets here by the time-out, with no time left: it too must get on.
    const idleIsOver = () => deadline && !deadline.didTimeout && deadline.timeRemaining() <= IDLE_RESERVE_MS;
    while (next < end && now() - startedAt < SLICE_BUDGET_MS && !idleIsOver()) {
      const painting = start(entries[next++]);
      if (!painting) continue;
      painting.then(schedule, schedule);
      return;
    }
    schedule();
  }

  schedule();
  return () => {
    cancelled = true;
  };
}
