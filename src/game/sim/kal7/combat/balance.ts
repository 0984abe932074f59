// The constants of a KAL7 fight. Shares and chances are basis points.

export interface Kal7RatingCurve {
  readonly baseK: number;
  readonly kPerLevel: number;
  readonly capBps: number;
}

const curve = (baseK: number, kPerLevel: number, capBps: number): Kal7RatingCurve => ({ baseK, kPerLevel, capBps });

/** No rule reads `penetration`, `controlSuccess`, `controlResistance` and `tenacity`, nor the weight of tenacity below. */
export const KAL7_RATING_CURVES = {
  precision: curve(120, 8, 7500),
  criticalChance: curve(140, 10, 6000),
  criticalEvasion: curve(140, 10, 7500),
  criticalDamage: curve(160, 12, 10000),
  criticalProtection: curve(160, 12, 7500),
  damageReduction: curve(180, 12, 8000),
  penetration: curve(160, 10, 8000),
  controlSuccess: curve(150, 10, 4000),
  controlResistance: curve(150, 10, 7500),
  controlDuration: curve(180, 12, 5000),
  tenacity: curve(180, 12, 7500),
} as const;

export const KAL7_LEVEL_BOUNDS = { minimum: 1, maximum: 1000 } as const;
export const KAL7_RATING_BOUNDS = { minimum: 0, maximum: 1_000_000_000 } as const;

export const KAL7_HIT_RULES = {
  legacyNeutralHitBps: 10000,
  contestedBaseHitBps: 9500,
  minimumHitBps: 5000,
  maximumHitBps: 9950,
} as const;

export const KAL7_CRITICAL_RULES = {
  baseMultiplierBps: 15000,
  minimumMultiplierBps: 10000,
  maximumMultiplierPveBps: 25000,
  maximumMultiplierPvpBps: 17500,
} as const;

export const KAL7_DAMAGE_RULES = {
  minimumOffensiveAddendBps: -8000,
  maximumOffensiveAddendPveBps: 15000,
  maximumOffensiveAddendPvpBps: 10000,
  maximumReductionPveBps: 7000,
  maximumReductionPvpBps: 6000,
  minimumFinalMultiplierBps: 2500,
} as const;

export const KAL7_PENETRATION_CAPS = { maximumPveBps: 5000, maximumPvpBps: 3500 } as const;

export const KAL7_CONTROL_RULES = {
  tenacityChanceWeightBps: 5000,
  maximumChancePveBps: 10000,
  maximumChancePvpBps: 9500,
  maximumDurationMultiplierPveBps: 15000,
  maximumDurationMultiplierPvpBps: 12500,
  minimumDurationMultiplierBps: 3500,
} as const;

export const KAL7_CONTEXT_CAPS = {
  pve: { attackSpeedBps: 10000, cooldownReductionBps: 4000, healthDrainBps: 2000, manaDrainBps: 1500 },
  pvp: { attackSpeedBps: 6000, cooldownReductionBps: 3000, healthDrainBps: 800, manaDrainBps: 600 },
} as const;

export type Kal7Context = keyof typeof KAL7_CONTEXT_CAPS;

/** A rating's worth: the first points count most, and a higher level needs more of them. */
export function kal7RatingBps(rating: number, level: number, { baseK, kPerLevel, capBps }: Kal7RatingCurve): number {
  const points = Math.min(Math.max(rating, 0), KAL7_RATING_BOUNDS.maximum);
  return Math.min(capBps, Math.floor((10000 * points) / (points + baseK + kPerLevel * (level - 1))));
}
