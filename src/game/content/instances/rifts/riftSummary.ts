// A rift told in a few lines, and the manifest that follows from it.

import { fillPlaceholders } from '../../shared/placeholders';
import { buildRiftFloor } from './buildRiftFloor';
import { type RiftMonsterEntry, riftCatalogue, riftMonsterOf } from './riftCatalogue';
import type { RiftPuzzleKind, RiftThemeId } from './riftFloor';
import { type RiftManifest, type RiftSpecialEvent, validateRiftManifest } from './riftManifest';
import { isAuthoredRift, riftPlan } from './riftPlan';
import { riftTales } from './riftTales';
import { riftThemes } from './riftThemes';

interface FloorSummary {
  floorIndex: number;
  name: string;
  /** Null on the floors of the authored rift. */
  themeId: RiftThemeId | null;
  themeName: string;
  isBoss: boolean;
  puzzle: RiftPuzzleKind;
  hazards: number;
  rollers: number;
  monsterIds: string[];
}

export interface RiftSummary {
  seed: number;
  baseLevel: number;
  name: string;
  floorCount: number;
  authored: boolean;
  floors: FloorSummary[];
  monsterIndex: Pick<
    RiftMonsterEntry,
    'id' | 'name' | 'family' | 'role' | 'rarity' | 'themes' | 'abilities' | 'lore'
  >[];
}

export function summarizeRift(seed: number, baseLevel: number): RiftSummary {
  const { name, floorCount } = riftPlan(seed, baseLevel);
  const floors = Array.from({ length: floorCount }, (_, floorIndex): FloorSummary => {
    const floor = buildRiftFloor(seed, baseLevel, floorIndex);
    return {
      floorIndex,
      name: floor.name,
      themeId: riftThemes.find((theme) => theme.name === floor.themeName)?.id ?? null,
      themeName: floor.themeName,
      isBoss: floor.isBoss,
      puzzle: floor.puzzle.kind,
      hazards: floor.hazards.length,
      rollers: floor.rollers.length,
      monsterIds: [...new Set(floor.spawns.map(({ templateId }) => templateId))],
    };
  });
  const met = new Set(floors.flatMap(({ monsterIds }) => monsterIds));
  const fits = ({ themes }: RiftMonsterEntry) => themes.some((id) => floors.some(({ themeId }) => themeId === id));
  const monsterIndex = Object.values(riftCatalogue())
    .filter((entry) => met.has(entry.id) || fits(entry))
    .map(({ id, name: called, family, role, rarity, themes, abilities, lore }) => ({
      id,
      name: called,
      family,
      role,
      rarity,
      themes,
      abilities,
      lore,
    }));
  return { seed: seed >>> 0, baseLevel, name, floorCount, authored: isAuthoredRift(seed), floors, monsterIndex };
}

function specialEventOf({ puzzle, hazards, rollers }: FloorSummary): RiftSpecialEvent {
  if (rollers > 0) return 'boulder_run';
  if (hazards > 0) return 'molten_floor';
  return puzzle === 'none' ? 'ambush' : 'sealed_way';
}

/** Null where the last floor has no boss of a theme: the authored rift keeps its own story. */
export function heuristicRiftManifest(summary: RiftSummary): RiftManifest | null {
  const { seed, name, floorCount, floors } = summary;
  const last = floors[floors.length - 1];
  const boss = last.monsterIds.map(riftMonsterOf).find((monster) => monster?.role === 'boss');
  if (!boss) return null;
  const themeNames = [...new Set(floors.map(({ themeName }) => themeName))];
  const manifest = {
    schemaVersion: 1,
    title: name,
    synopsis: fillPlaceholders(riftTales.descent, { count: floorCount, boss: boss.name }),
    lore: [
      `The breach has drawn creatures from ${themeNames.join(', ')} into one unstable domain.`,
      `${boss.name} anchors the fracture and must fall before it can be sealed.`,
    ],
    floors: floors.map((floor) => {
      const own = floor.monsterIds.map(riftMonsterOf);
      const kin = Object.values(riftCatalogue()).filter(({ themes }) => themes.some((id) => id === floor.themeId));
      const ids = [...own, ...kin].flatMap((monster) => (monster && monster.role !== 'boss' ? monster.id : []));
      const hasHazards = floor.hazards + floor.rollers > 0;
      return {
        floorIndex: floor.floorIndex,
        themeId: floor.themeId,
        pacing: floor.isBoss ? 'climax' : floor.floorIndex === 0 ? 'breather' : 'pressure',
        specialEvent: specialEventOf(floor),
        monsterIds: [...new Set(ids)].slice(0, 4),
        environmentalDetails: [
          fillPlaceholders(riftTales.scars, { theme: floor.themeName }),
          hasHazards
            ? 'Traversal hazards foreshadow the guardian ahead.'
            : 'A quieter approach gives the party room to read the next encounter.',
        ],
      };
    }),
    boss: {
      templateId: boss.id,
      name: boss.name,
      concept: fillPlaceholders(riftTales.concept, {
        boss: boss.name,
        family: boss.family,
        abilities: boss.abilities.join(', ') || 'melee',
      }),
    },
    rewards: { lootMultiplier: 1, craftingMaterialBias: 0.25 },
    assetRequests: [
      {
        requestId: `boss-${seed.toString(36)}`,
        kind: 'boss_model',
        prompt: `${boss.name}, ${last.themeName} Rift guardian; preserve readable combat silhouette.`,
        required: false,
      },
    ],
  };
  return validateRiftManifest(manifest, floorCount).value;
}
