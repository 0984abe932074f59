// The three ways of training as their window shows them, by the costs and limits of the rules.
import { type Kal7ArcMap, kal7ArcMaps } from '../../../game/content/kal7/arc/arcMaps';
import { kal7HerbMaps, kal7MapHerbFamily } from '../../../game/content/kal7/arc/gathering';
import { kal7MaterialRecipes } from '../../../game/content/kal7/growth/recipes';
import {
  KAL7_MERIDIAN_ENERGY,
  KAL7_MERIDIAN_LEVELS,
  KAL7_SOLITUDE_LEVELS,
  type Kal7MeridianKind,
  kal7MeridianBranches,
  kal7MeridianMaterials,
  kal7SolitudeBranches,
  solitudeTrainingStep,
} from '../../../game/content/kal7/growth/training';
import type { Kal7MaterialKey } from '../../../game/content/kal7/materials';
import type { Kal7ProfilePayload } from '../../../game/sim/kal7/payload';

export const GROWTH_TRACKS = ['constitution', 'innerForce', 'solitude'] as const;
export type GrowthTrack = (typeof GROWTH_TRACKS)[number];

export type MaterialSource = 'herbalism' | 'hunting' | 'crafting';

export interface GrowthMaterial {
  readonly key: Kal7MaterialKey;
  readonly rarity: 'common' | 'rare' | 'epic' | 'legendary';
  readonly source: MaterialSource;
  /** Where a herb grows, the land nearest to his level first. */
  readonly zoneIds: readonly string[];
  readonly owned: number;
  readonly required: number;
  readonly enough: boolean;
}

export interface GrowthBonus {
  readonly statusId: number;
  readonly current: number;
  readonly next: number;
}

export interface GrowthBranch {
  readonly id: number;
  readonly level: number;
  readonly nextLevel?: number;
  /** Energy, or darksteel in solitude. */
  readonly cost: number;
  readonly canUpgrade: boolean;
  readonly bonuses: readonly GrowthBonus[];
  readonly materials: readonly GrowthMaterial[];
  readonly solitude?: {
    readonly unlockLevel: number;
    readonly locked: boolean;
    readonly successBps: number;
    readonly criticalFailBps: number;
  };
}

export interface GrowthView {
  readonly system: GrowthTrack;
  readonly energy: number;
  readonly darksteel: number;
  readonly tier: number;
  readonly maxLevel: number;
  readonly branches: readonly GrowthBranch[];
}

const RANK = /(Rare|Epic|Legendary)$/;
const HUNTED = /^unihorn|Shard$/;
const madeInWorkshop: ReadonlySet<string> = new Set(kal7MaterialRecipes.map(({ output }) => output));

export function materialSource(key: Kal7MaterialKey): MaterialSource {
  if (HUNTED.test(key)) return 'hunting';
  return madeInWorkshop.has(key) ? 'crafting' : 'herbalism';
}

export const materialRarity = (key: string): GrowthMaterial['rarity'] =>
  (RANK.exec(key)?.[1].toLowerCase() as GrowthMaterial['rarity'] | undefined) ?? 'common';

/** The better kinds are found beside the herbs of their family's lands. */
function herbZones(key: Kal7MaterialKey, level: number): string[] {
  const family = key.replace(RANK, '');
  const maps = RANK.test(key) ? kal7ArcMaps.filter((map) => kal7MapHerbFamily(map) === family) : kal7HerbMaps(key);
  const far = ({ levelMin }: Kal7ArcMap) => Math.abs(level - levelMin);
  return [...maps].sort((a, b) => far(a) - far(b)).map(({ mapId }) => `kal7_${mapId}`);
}

function materialLines(
  needs: readonly (readonly [key: Kal7MaterialKey, count: number])[],
  { kal7Materials: held, playerLevel }: Kal7ProfilePayload,
): GrowthMaterial[] {
  return needs.map(([key, required]) => {
    const owned = held?.[key] ?? 0;
    const source = materialSource(key);
    const zoneIds = source === 'herbalism' ? herbZones(key, playerLevel) : [];
    return { key, rarity: materialRarity(key), source, zoneIds, owned, required, enough: owned >= required };
  });
}

export function kal7MeridianTrainingView(state: Kal7ProfilePayload, kind: Kal7MeridianKind): GrowthBranch[] {
  const energy = state.kal7Currencies?.energy ?? 0;
  return kal7MeridianBranches[kind].map((branch, index) => {
    const level = state.kal7Training?.[kind]?.[index] ?? 0;
    const nextLevel = level < KAL7_MERIDIAN_LEVELS ? level + 1 : undefined;
    const materials = nextLevel ? materialLines(kal7MeridianMaterials(branch, nextLevel), state) : [];
    const later = new Map(branch.raises(state.classId, nextLevel ?? level));
    return {
      id: index + 1,
      level,
      nextLevel,
      cost: KAL7_MERIDIAN_ENERGY,
      canUpgrade: nextLevel !== undefined && energy >= KAL7_MERIDIAN_ENERGY && materials.every(({ enough }) => enough),
      bonuses: branch
        .raises(state.classId, level)
        .map(([statusId, current]) => ({ statusId, current, next: later.get(statusId) ?? current })),
      materials,
    };
  });
}

export function kal7SolitudeTrainingView(state: Kal7ProfilePayload): GrowthBranch[] {
  const darksteel = state.kal7Currencies?.darksteel ?? 0;
  return kal7SolitudeBranches.map(({ id, unlockLevel, statusId, valuePerLevel }, index) => {
    const level = state.kal7Training?.solitude?.conceptionVessel[index] ?? 0;
    const step = solitudeTrainingStep(id, level + 1);
    const needs = (step?.requirements ?? []).map(({ key, count }) => [key, count] as const);
    const materials = materialLines(needs, state);
    const locked = state.playerLevel < unlockLevel;
    const cost = step?.darksteelCost ?? 0;
    const next = Math.min(KAL7_SOLITUDE_LEVELS, level + 1);
    return {
      id,
      level,
      nextLevel: level < KAL7_SOLITUDE_LEVELS ? next : undefined,
      cost,
      canUpgrade: !locked && step !== undefined && darksteel >= cost && materials.every(({ enough }) => enough),
      bonuses: [{ statusId, current: valuePerLevel * level, next: valuePerLevel * next }],
      materials,
      solitude: {
        unlockLevel,
        locked,
        successBps: step?.successBps ?? 0,
        criticalFailBps: step?.criticalFailBps ?? 0,
      },
    };
  });
}

export function growthView(state: Kal7ProfilePayload, system: GrowthTrack): GrowthView {
  const { energy = 0, darksteel = 0 } = state.kal7Currencies ?? {};
  const isSolitude = system === 'solitude';
  return {
    system,
    energy,
    darksteel,
    tier: 1,
    maxLevel: isSolitude ? KAL7_SOLITUDE_LEVELS : KAL7_MERIDIAN_LEVELS,
    branches: isSolitude ? kal7SolitudeTrainingView(state) : kal7MeridianTrainingView(state, system),
  };
}
