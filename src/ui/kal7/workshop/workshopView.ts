// What the workshop offers: pieces to strengthen, layers to roll, goods to make, and the order of the story.

import type { Kal7StageKind } from '../../../game/content/kal7/arc/arcQuest';
import type { Kal7Layer } from '../../../game/content/kal7/gear/affixes';
import {
  KAL7_BREAKING_LEVEL,
  KAL7_CERTAIN,
  kal7EnhanceChance,
  kal7EnhanceGuaranteeId,
} from '../../../game/content/kal7/gear/enhancing';
import {
  KAL7_GEAR_RANKS,
  type Kal7AttributePair,
  type Kal7EquipmentDef,
  kal7EquipmentById,
  kal7RankItems,
} from '../../../game/content/kal7/gear/equipment';
import { kal7EquipmentRecipe, kal7MaterialRecipes } from '../../../game/content/kal7/growth/recipes';
import type { Kal7MaterialKey, Kal7Materials } from '../../../game/content/kal7/materials';
import type { Kal7EquipmentInstance, Kal7PendingRoll } from '../../../game/content/kal7/playerState';
import { type Kal7WorkshopOrder, kal7ReceiptIngredients } from '../../../game/sim/kal7/campaign/receipts';
import type { Kal7ProfilePayload } from '../../../game/sim/kal7/payload';
import { type Kal7EquipmentView, kal7EquipmentView, kal7WornPiece } from '../character/equipmentView';
import { ownedKal7Pieces } from '../character/ownedGear';
import { kal7QuestTitle, kal7StepText } from '../quests/questTexts';

export const CRAFTING_CATEGORIES = ['equipment', 'metals', 'tomes', 'consumables', 'enhancement'] as const;
export type CraftingCategory = (typeof CRAFTING_CATEGORIES)[number];
export const EQUIPMENT_CATEGORIES = ['weapons', 'armor', 'legwear', 'shields', 'accessories'] as const;
export type EquipmentCategory = (typeof EQUIPMENT_CATEGORIES)[number];

export interface RisingAttribute {
  readonly statusId: number;
  readonly current: number;
  readonly next: number;
  readonly delta: number;
}

export interface Kal7WorkshopItem {
  readonly item: Kal7EquipmentView;
  readonly enhancementAttributes: readonly RisingAttribute[];
  readonly equipped: boolean;
  readonly maxEnhancement: number;
  readonly nextEnhancement?: number;
  /** Of 100,000. */
  readonly successBps: number;
  readonly destroysOnFailure: boolean;
  readonly wardAvailable: boolean;
  readonly enchantable: boolean;
  readonly blessable: boolean;
  readonly enchantment: readonly Kal7AttributePair[];
  readonly blessing: readonly Kal7AttributePair[];
  readonly pending?: Kal7PendingRoll;
}

export interface MaterialNeed {
  readonly key: Kal7MaterialKey;
  readonly needed: number;
  readonly held: number;
}

export interface Kal7RecipeRow {
  readonly recipeId: string;
  readonly category: CraftingCategory;
  readonly output: Kal7MaterialKey;
  readonly outputCount: number;
  readonly materials: readonly MaterialNeed[];
  readonly copperCost: number;
  readonly affordable: boolean;
}

export interface Kal7EquipmentRecipeRow {
  readonly recipeId: string;
  readonly category: EquipmentCategory;
  readonly item: Kal7EquipmentView;
  readonly previousItem?: Kal7EquipmentView;
  /** He wears that one. */
  readonly meltsWorn: boolean;
  readonly gains: readonly RisingAttribute[];
  /** A roll on the previous piece, which must be settled before it is melted. */
  readonly pendingLayer?: Kal7Layer;
  readonly metal: MaterialNeed;
  readonly darksteelCost: number;
  readonly darksteelHeld: number;
  readonly affordable: boolean;
}

export interface Kal7CampaignOrder {
  readonly questId: string;
  readonly kind: Kal7StageKind;
  readonly target: string;
  readonly title: string;
  readonly text: string;
  readonly current: number;
  readonly goal: number;
  readonly materialHeld: number;
  readonly materialNeeded: number;
  readonly affordable: boolean;
}

export interface Kal7WorkshopView {
  readonly items: readonly Kal7WorkshopItem[];
  readonly recipes: readonly Kal7RecipeRow[];
  readonly equipmentRecipes: readonly Kal7EquipmentRecipeRow[];
  readonly wallet: Kal7Materials;
  readonly campaignProfession?: Kal7CampaignOrder;
}

const METALS: ReadonlySet<string> = new Set([
  'metalUncommon',
  'metalRare',
  'metalEpic',
  'metalLegendary',
  'metalMythic',
]);

export function materialRecipeCategory(output: Kal7MaterialKey): CraftingCategory {
  if (METALS.has(output)) return 'metals';
  if (output.startsWith('knowledgeTome')) return 'tomes';
  return output.includes('Pill') ? 'consumables' : 'enhancement';
}

const categoryBySlot: Readonly<Record<number, EquipmentCategory>> = {
  1: 'weapons',
  2: 'accessories',
  3: 'accessories',
  4: 'shields',
  8: 'legwear',
};

function risingAttributes(before: Kal7EquipmentView | undefined, after: Kal7EquipmentView): RisingAttribute[] {
  return after.runtimeAttributes.flatMap(({ statusId, value: next }) => {
    const current = before?.runtimeAttributes.find((row) => row.statusId === statusId)?.value ?? 0;
    return next > current ? [{ statusId, current, next, delta: next - current }] : [];
  });
}

function workshopItem(
  state: Kal7ProfilePayload,
  item: Kal7EquipmentDef,
  instance: Kal7EquipmentInstance,
  statusValues: Readonly<Record<number, number>>,
): Kal7WorkshopItem {
  const view = kal7EquipmentView(item, instance);
  const nextEnhancement = view.enhancement < item.maxEnhancementLevel ? view.enhancement + 1 : undefined;
  const isGuaranteed =
    nextEnhancement !== undefined &&
    (state.kal7ArcRewards?.guarantees?.[kal7EnhanceGuaranteeId(nextEnhancement)] ?? 0) > 0;
  const chance = nextEnhancement ? kal7EnhanceChance(item, nextEnhancement, statusValues) : 0;
  return {
    item: view,
    enhancementAttributes: nextEnhancement
      ? risingAttributes(view, kal7EquipmentView(item, { ...instance, enhancement: nextEnhancement }))
      : [],
    equipped: state.kal7Equipment?.[item.equipSlot] === item.itemId,
    maxEnhancement: item.maxEnhancementLevel,
    nextEnhancement,
    successBps: isGuaranteed ? KAL7_CERTAIN : chance,
    destroysOnFailure: (nextEnhancement ?? 0) >= KAL7_BREAKING_LEVEL,
    wardAvailable: (state.kal7Materials?.solarWard ?? 0) > 0,
    enchantable: item.enchantable,
    blessable: item.blessable,
    enchantment: instance.affixes?.enchantment ?? [],
    blessing: instance.affixes?.blessing ?? [],
    pending: instance.pendingRoll,
  };
}

/** The piece above the best that he has of each slot: what lies below it he no longer needs. */
function nextPieces(classId: number, owned: ReadonlySet<number>): Kal7EquipmentDef[] {
  const ranks = KAL7_GEAR_RANKS.map((rank) => kal7RankItems(classId, rank));
  return ranks[0].flatMap((_, slot) => {
    const best = ranks.findLastIndex((items) => owned.has(items[slot].itemId));
    return ranks[best + 1]?.[slot] ?? [];
  });
}

function equipmentRecipes(state: Kal7ProfilePayload, owned: ReadonlySet<number>): Kal7EquipmentRecipeRow[] {
  const darksteelHeld = state.kal7Currencies?.darksteel ?? 0;
  return nextPieces(state.classId, owned).flatMap((item) => {
    const recipe = kal7EquipmentRecipe(item.itemId);
    if (!recipe) return [];
    const { recipeId, previousItemId, metal: key, metalCount: needed, darksteelCost } = recipe;
    const previous = kal7EquipmentById(previousItemId ?? 0);
    const instance = previous && state.kal7EquipmentInstances?.[previous.itemId];
    const metal = { key, needed, held: state.kal7Materials?.[key] ?? 0 };
    const hasPrevious = previousItemId === undefined || owned.has(previousItemId);
    const previousItem = previous && kal7EquipmentView(previous, instance);
    // A slot's first piece melts none. Put on in the place of what he began in, it takes over what that has reached.
    const replaced = previousItem ?? kal7WornPiece(state, item.equipSlot);
    const reached = state.kal7EquipmentInstances?.[replaced?.itemId ?? 0];
    return {
      recipeId,
      category: categoryBySlot[item.equipSlot] ?? 'armor',
      item: kal7EquipmentView(item, instance),
      previousItem,
      meltsWorn: previous !== undefined && state.kal7Equipment?.[item.equipSlot] === previous.itemId,
      gains: risingAttributes(replaced, kal7EquipmentView(item, reached)),
      pendingLayer: instance?.pendingRoll?.layer,
      metal,
      darksteelCost,
      darksteelHeld,
      affordable: metal.held >= needed && darksteelHeld >= darksteelCost && hasPrevious && !instance?.pendingRoll,
    };
  });
}

function materialRecipes(materials: Kal7Materials, copper: number): Kal7RecipeRow[] {
  return kal7MaterialRecipes.map(({ recipeId, output, outputCount, materials: needs, copperCost }) => {
    const rows = (Object.entries(needs) as [Kal7MaterialKey, number][]).map(([key, needed]) => ({
      key,
      needed,
      held: materials[key] ?? 0,
    }));
    return {
      recipeId,
      category: materialRecipeCategory(output),
      output,
      outputCount,
      materials: rows,
      copperCost,
      affordable: copper >= copperCost && rows.every(({ held, needed }) => held >= needed),
    };
  });
}

function campaignOrder(
  { state, stage, target }: Kal7WorkshopOrder,
  { kal7ArcRewards }: Kal7ProfilePayload,
): Kal7CampaignOrder {
  const [materialNeeded, fits] = kal7ReceiptIngredients(stage.kind, target);
  const goods = Object.entries(kal7ArcRewards?.items ?? {});
  const materialHeld = goods.reduce((sum, [key, count]) => sum + (fits(key) ? count : 0), 0);
  return {
    questId: state.questId,
    kind: stage.kind,
    target,
    title: kal7QuestTitle(state.questId),
    text: kal7StepText(state) ?? '',
    current: state.stageProgress,
    goal: stage.goal ?? 1,
    materialHeld,
    materialNeeded,
    affordable: materialHeld >= materialNeeded,
  };
}

export function kal7WorkshopView(
  state: Kal7ProfilePayload,
  copper: number,
  statusValues: Readonly<Record<number, number>>,
  order: Kal7WorkshopOrder | undefined,
): Kal7WorkshopView {
  const owned = ownedKal7Pieces(state);
  return {
    items: owned.flatMap((item) => {
      const instance = state.kal7EquipmentInstances?.[item.itemId];
      return instance ? workshopItem(state, item, instance, statusValues) : [];
    }),
    recipes: materialRecipes(state.kal7Materials ?? {}, copper),
    equipmentRecipes: equipmentRecipes(state, new Set(owned.map(({ itemId }) => itemId))),
    wallet: state.kal7Materials ?? {},
    campaignProfession: order && campaignOrder(order, state),
  };
}
