// Where raw materials come from: the nodes of each zone and the parts of creatures.
import { type InventoryEntry, type ItemDef, type ItemQuality, qualityOf } from './item';
import { itemDefs } from './itemDefs';

export type NodeKind = 'ore' | 'wood' | 'herb';
export type LandProfession = 'mining' | 'logging' | 'herbalism';

export const GATHER_REACH = 5; // yards
export const PROFICIENCY_CAP = 100;
export const nodeKinds: Record<NodeKind, { professionId: LandProfession; respawnSeconds: number; rareFind: string }> = {
  ore: { professionId: 'mining', respawnSeconds: 300, rareFind: 'pristine_vein' },
  wood: { professionId: 'logging', respawnSeconds: 240, rareFind: 'ancient_heartwood' },
  herb: { professionId: 'herbalism', respawnSeconds: 180, rareFind: 'moonlit_bloom' },
};
export const gatherQuantityByRarity: Record<ItemQuality, number> = {
  poor: 1,
  common: 1,
  uncommon: 2,
  rare: 2,
  epic: 3,
  legendary: 4,
};

const MATERIALS_BY_TIER: readonly Record<NodeKind, string>[] = [
  { ore: 'copper_ore', wood: 'ironbark_log', herb: 'silverleaf_herb' },
  { ore: 'iron_ore', wood: 'ashwood_log', herb: 'goldleaf_herb' },
  { ore: 'thorium_ore', wood: 'elderwood_log', herb: 'sunpetal_herb' },
];
export const nodeMaterials: readonly string[] = MATERIALS_BY_TIER.flatMap((tier) => Object.values(tier));
/** Every other zone yields the highest tier. */
const MATERIAL_TIER_BY_ZONE: Record<string, number> = { eastbrook_vale: 1, mirefen_marsh: 2, farshore_isle: 2 };

/** The better grade of a material, which stands in for it wherever it is asked for. */
export function fineGradeOf(itemId: string): string | undefined {
  return itemDefs[`fine_${itemId}`]?.id;
}

/** A tool above the material's own tier brings up its fine grade. */
export function nodeYieldItem(
  node: { type: NodeKind; zoneId: string; materialTier?: number },
  toolTier: number,
): string {
  const tier = node.materialTier ?? MATERIAL_TIER_BY_ZONE[node.zoneId] ?? MATERIALS_BY_TIER.length;
  const plain = MATERIALS_BY_TIER[tier - 1][node.type];
  return toolTier > tier ? (fineGradeOf(plain) ?? plain) : plain;
}

const WIELD_PROFICIENCY = [0, 0, 25, 50, 75, 90]; // by tool tier

export function wieldProficiencyFor(toolTier: number): number {
  return WIELD_PROFICIENCY[toolTier] ?? PROFICIENCY_CAP;
}

/** The simple pole counts as a fishing tool of the first tier. */
export function gatherToolOf(item: ItemDef | undefined): { professionId: string; tier: number } | null {
  if (item?.use?.type === 'gatherTool') return item.use;
  return item?.use?.type === 'fishing' ? { professionId: 'fishing', tier: 1 } : null;
}

/** Whether he can wield it or not. */
export function bestHeldTool(
  inventory: readonly InventoryEntry[],
  professionId: string,
): { tier: number; quality: ItemQuality } | null {
  let best: { tier: number; quality: ItemQuality } | null = null;
  for (const { itemId } of inventory) {
    const tool = gatherToolOf(itemDefs[itemId]);
    if (tool?.professionId === professionId && tool.tier > (best?.tier ?? 0))
      best = { tier: tool.tier, quality: qualityOf(itemDefs[itemId]) };
  }
  return best;
}

export interface ToolCheck {
  tier: number; // of the best tool that the player holds and can wield; 0 for none
  enough: boolean;
  wieldProficiency?: number; // what a held tool that would be enough still asks for
}

export function checkTool(
  inventory: readonly InventoryEntry[],
  professionId: string,
  proficiency: number,
  requiredTier: number,
): ToolCheck {
  const held = inventory.flatMap(({ itemId }) => {
    const tool = gatherToolOf(itemDefs[itemId]);
    return tool?.professionId === professionId ? [tool.tier] : [];
  });
  const tier = Math.max(0, ...held.filter((each) => wieldProficiencyFor(each) <= proficiency));
  if (tier > 0 && tier >= requiredTier) return { tier, enough: true };
  const tooGood = held.filter((each) => each >= requiredTier);
  return {
    tier,
    enough: false,
    ...(tooGood.length > 0 && { wieldProficiency: wieldProficiencyFor(Math.min(...tooGood)) }),
  };
}

export interface HarvestComponent {
  itemId: string;
  specimenId?: string; // found beside the material on a lucky cut
  requiredTier: number; // of any gathering tool, for the lucky cut only
}
export const harvestComponents: Readonly<Record<string, HarvestComponent>> = Object.assign(Object.create(null), {
  hide: { itemId: 'rough_hide', specimenId: 'pristine_hide', requiredTier: 1 },
  meat: { itemId: 'game_meat', specimenId: 'prime_cut', requiredTier: 1 },
  claw: { itemId: 'sharp_claw', specimenId: 'pristine_claw', requiredTier: 1 },
  silk: { itemId: 'spider_silk', specimenId: 'pristine_silk', requiredTier: 1 },
  venomSac: { itemId: 'venom_gland', specimenId: 'pristine_venom_gland', requiredTier: 1 },
  fang: { itemId: 'wolf_fang', requiredTier: 0 },
  tusk: { itemId: 'curved_tusk', requiredTier: 0 },
  horn: { itemId: 'stag_antler', requiredTier: 0 },
  cloth: { itemId: 'homespun_cloth', requiredTier: 0 },
  gills: { itemId: 'mudfin_scale', requiredTier: 0 },
} satisfies Record<string, HarvestComponent>);

const harvested = new Set(Object.values(harvestComponents).flatMap(({ itemId, specimenId }) => [itemId, specimenId]));
export const isHarvested = (itemId: string): boolean => harvested.has(itemId);

export function harvestableTags(tags: readonly string[] | undefined): string[] {
  return tags?.filter((tag) => tag in harvestComponents) ?? [];
}
