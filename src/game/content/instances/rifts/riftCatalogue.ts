// What is known of each creature of the rifts, for whoever writes a manifest, and for checking it.

import { own } from '../../shared/records';
import type { MobTemplate } from '../../zones/mob';
import type { BiomeId } from '../../zones/zoneDef';
import type { RiftThemeId } from './riftFloor';
import { allRiftMobs } from './riftMobs';
import { riftThemes } from './riftThemes';

export interface RiftMonsterEntry {
  id: string;
  templateId: string;
  name: string;
  family: string;
  role: 'boss' | 'miniboss' | 'elite' | 'add';
  rarity: 'legendary' | 'rare' | 'uncommon' | 'common';
  themes: RiftThemeId[];
  biomes: BiomeId[];
  abilities: string[];
  lore: string;
  stats: {
    hpBase: number;
    hpPerLevel: number;
    damageBase: number;
    damagePerLevel: number;
    armorPerLevel: number;
    attackSpeed: number;
    moveSpeed: number;
  };
}

/**
 * Two themes may share a biome, as frost and brute share peaks, so an entry that merges several
 * themes has to drop repeats.
 */
const biomesOf: Record<RiftThemeId, readonly BiomeId[]> = {
  frost: ['frost', 'peaks'],
  ember: ['ember', 'volcano'],
  venom: ['jungle', 'marsh'],
  bone: ['haunt'],
  brute: ['peaks', 'desert'],
  void: ['night', 'dusk'],
  storm: ['gale'],
  tide: ['fen', 'beach'],
};

const rarityOf = { boss: 'legendary', miniboss: 'rare', elite: 'uncommon', add: 'common' } as const;

/**
 * The order of the tests decides: a boss that is also ccImmune stays a boss, and an elite that is
 * ccImmune counts as a miniboss.
 */
function roleOf({ boss, ccImmune, elite }: MobTemplate): RiftMonsterEntry['role'] {
  if (boss) return 'boss';
  if (ccImmune) return 'miniboss';
  return elite ? 'elite' : 'add';
}

/**
 * Abilities aren't listed anywhere by hand: whatever field of a template holds an object with a
 * string `name` passes for one, so a new block of that form shows up in the catalogue by itself.
 */
const isNamed = (block: unknown): block is { name: string } =>
  typeof block === 'object' && block !== null && 'name' in block && typeof block.name === 'string';

/**
 * Each theme's boss must have a row in `allRiftMobs`, since its `summonAdds` is read without a
 * check. A creature that no theme uses still gets an entry, with empty `themes` and `biomes`.
 */
export function riftMonsterEntry(template: MobTemplate): RiftMonsterEntry {
  const { id, name, family, hpBase, hpPerLevel, armorPerLevel, attackSpeed, moveSpeed } = template;
  const role = roleOf(template);
  // Whoever its lord calls belongs to a theme as well.
  const themes = riftThemes.filter(
    ({ trash, boss }) => trash.includes(id) || boss === id || allRiftMobs[boss].summonAdds?.mobId === id,
  );
  // A creature of both frost and brute gets the biomes frost, peaks and desert: the Set keeps the
  // first peaks and drops the second.
  return {
    id,
    templateId: id,
    name,
    family,
    role,
    rarity: rarityOf[role],
    themes: themes.map((theme) => theme.id),
    biomes: [...new Set(themes.flatMap((theme) => biomesOf[theme.id]))],
    abilities: Object.values(template).flatMap((block) => (isNamed(block) ? block.name : [])),
    lore: `${name} is a ${role} shaped by unstable Rift energy, drawn from the ${family} lineage.`,
    stats: {
      hpBase,
      hpPerLevel,
      damageBase: template.dmgBase,
      damagePerLevel: template.dmgPerLevel,
      armorPerLevel,
      attackSpeed,
      moveSpeed,
    },
  };
}

let catalogue: Record<string, RiftMonsterEntry> | undefined;

/**
 * Built at the first call and then shared by all callers, so a template changed later doesn't show
 * in it.
 */
export function riftCatalogue(): Readonly<Record<string, RiftMonsterEntry>> {
  catalogue ??= Object.fromEntries(Object.entries(allRiftMobs).map(([id, row]) => [id, riftMonsterEntry(row)]));
  return catalogue;
}

export const riftMonsterOf = (id: string): RiftMonsterEntry | undefined => own(riftCatalogue(), id);
