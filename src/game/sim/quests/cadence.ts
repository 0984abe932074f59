// Repeatable quests that wait between hand-ins: quest id → the tick from which it is offered again.
type Cadences = ReadonlyMap<string, number>;

function readyAt(now: number, cadence: number): number {
  return now + Math.max(0, Math.floor(cadence));
}

export function setCadence(cadences: Map<string, number>, questId: string, now: number, cadence: number): void {
  cadences.set(questId, readyAt(now, cadence));
}

export function isCadenceBlocked(cadences: Cadences, questId: string, now: number): boolean {
  return now < (cadences.get(questId) ?? now);
}

export function keysStillCooling(cadences: Cadences, now: number): string[] {
  return [...cadences.keys()].filter((questId) => isCadenceBlocked(cadences, questId, now)).sort();
}

export function saveCadenceMap(cadences: Cadences, now: number): Record<string, number> | undefined {
  const cooling = [...cadences].filter(([, tick]) => tick > now);
  return cooling.length > 0 ? Object.fromEntries(cooling) : undefined;
}

/** Ticks start anew with each world, so no saved wait may be longer than a whole cadence. */
export function restoreCadenceMap(
  saved: Record<string, unknown> | undefined,
  now: number,
  cadence: number,
): Map<string, number> {
  const restored = new Map<string, number>();
  for (const [questId, tick] of Object.entries(saved ?? {})) {
    if (typeof tick !== 'number' || !Number.isFinite(tick)) continue;
    const capped = Math.min(tick, readyAt(now, cadence));
    if (capped > now) restored.set(questId, capped);
  }
  return restored;
}
