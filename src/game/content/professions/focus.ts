// Town focus: ten points over the parts of creatures, which make a corpse give more of those parts.
import { harvestComponents } from '../items/materials';
import { distXZ, type Point } from '../shared/geometry';

export type FocusAllocation = Readonly<Record<string, number>>;

export const FOCUS_BUDGET = 10; // points
export const FOCUS_TIER = { points: 5, steps: 2 };
export const FOCUS_MATERIAL = 'arcane_dust';
const POINTS_TO_DOUBLE = 10;

export interface RespecCost {
  coin: number;
  materials: number;
  durationMs: number;
}

/** For each point moved. */
const RESPEC_RATES = {
  free: { coin: 0, materials: 0, durationMs: 60_000 },
  partPaid: { coin: 5, materials: 1, durationMs: 15_000 },
  instant: { coin: 25, materials: 5, durationMs: 0 },
} satisfies Record<string, RespecCost>;
export type RespecTier = keyof typeof RESPEC_RATES;
export const RESPEC_TIERS = Object.keys(RESPEC_RATES) as RespecTier[];

export function isFocusKey(key: string): boolean {
  return key in harvestComponents;
}

export function isInTown({ hub }: { hub: Point & { radius: number } }, at: Point): boolean {
  return distXZ(hub, at) <= hub.radius;
}

export function focusSpent(allocation: FocusAllocation): number {
  return Object.values(allocation).reduce((sum, points) => sum + points, 0);
}

/** A point has moved when it is taken from a component, so the first placing is free. */
export function townFocusRespecCost(from: FocusAllocation, to: FocusAllocation, tier: RespecTier): RespecCost {
  const moved = Object.entries(from).reduce((sum, [key, points]) => sum + Math.max(0, points - (to[key] ?? 0)), 0);
  const { coin, materials, durationMs } = RESPEC_RATES[tier];
  return { coin: coin * moved, materials: materials * moved, durationMs: durationMs * moved };
}

export type FocusRefusal = 'not_in_town' | 'invalid_allocation' | 'over_budget';

export function validateTownFocusAllocation(
  current: FocusAllocation,
  proposed: FocusAllocation,
  inTown: boolean,
): { ok: boolean; allocation: FocusAllocation; reason?: FocusRefusal } {
  const refused = (reason: FocusRefusal) => ({ ok: false, allocation: current, reason });
  const entries = Object.entries(proposed);
  if (!inTown) return refused('not_in_town');
  if (entries.some(([key, points]) => !isFocusKey(key) || !Number.isInteger(points) || points < 0))
    return refused('invalid_allocation');
  if (focusSpent(proposed) > FOCUS_BUDGET) return refused('over_budget');
  return { ok: true, allocation: Object.fromEntries(entries.filter(([, points]) => points > 0)) };
}

/** Units from one corpse, on average: one for each tier of the cut, and a tenth more for each point. */
export function harvestYield(points = 0): number {
  const tier = 1 + Math.min(FOCUS_TIER.steps, Math.floor(points / FOCUS_TIER.points));
  return (tier * (POINTS_TO_DOUBLE + points)) / POINTS_TO_DOUBLE;
}
