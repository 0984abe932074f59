// What materials are made of. All can be had by play: what isn't gathered, won or given as a reward is made here.
import { type Kal7EquipmentDef, kal7Equipment, kal7EquipmentById } from '../gear/equipment';
import { kal7EquipmentRank } from '../gear/ranks';
import { type Kal7MaterialFamily, type Kal7MaterialKey, type Kal7Materials, kal7RankedMaterial } from '../materials';

export interface Kal7MaterialRecipe {
  readonly recipeId: string;
  readonly output: Kal7MaterialKey;
  readonly outputCount: number;
  readonly materials: Kal7Materials;
  readonly copperCost: number;
}

function recipe(output: Kal7MaterialKey, copperCost: number, materials: Kal7Materials): Kal7MaterialRecipe {
  return { recipeId: `material-${output}`, output, outputCount: 1, materials, copperCost };
}

/** Five of one make one of the next. */
function upward(chain: readonly Kal7MaterialKey[], firstCost: number): Kal7MaterialRecipe[] {
  return chain.slice(1).map((output, index) => recipe(output, firstCost * 4 ** index, { [chain[index]]: 5 }));
}

const pillHerbs: readonly (readonly [pill: Kal7MaterialFamily & Kal7MaterialKey, herb: Kal7MaterialKey])[] = [
  ['greaterYangPill', 'reishi'],
  ['greaterYinPill', 'flowerOil'],
  ['lesserYangPill', 'herbLeaf'],
  ['lesserYinPill', 'herbRoot'],
];

/** A pill's better kinds are steeped in noirsoul of their rank. */
function pillRecipes([pill, herb]: (typeof pillHerbs)[number]): Kal7MaterialRecipe[] {
  const ranked = (['rare', 'epic', 'legendary'] as const).map((rank, index) =>
    recipe(kal7RankedMaterial(pill, rank), 1000 * 5 ** index, {
      [pill]: 1 + index,
      [kal7RankedMaterial('noirsoulHerb', rank)]: 1,
    }),
  );
  return [recipe(pill, 500, { [herb]: 4, centuryFruit: 1 }), ...ranked];
}

export const kal7MaterialRecipes: readonly Kal7MaterialRecipe[] = [
  recipe('solarScroll', 5000, { sunStone: 1 }),
  recipe('sunStone', 2000, { solarShard: 5 }),
  recipe('moonStone', 2000, { lunarShard: 5 }),
  recipe('lunarSeal', 5000, { moonStone: 1 }),
  recipe('dawnTear', 5000, { etherealShard: 5, moonStone: 1 }),
  recipe('solarWard', 20_000, { boundlessShard: 5, sunStone: 2 }),
  recipe('knowledgeTomeCommon', 500, { knowledgeFragment: 5 }),
  ...upward(['knowledgeTomeCommon', 'knowledgeTomeRare', 'knowledgeTomeEpic', 'knowledgeTomeLegendary'], 1000),
  ...upward(['metalCommon', 'metalUncommon', 'metalRare', 'metalEpic', 'metalLegendary', 'metalMythic'], 200),
  ...pillHerbs.flatMap(pillRecipes),
];

export function kal7MaterialRecipe(recipeId: string): Kal7MaterialRecipe | undefined {
  return kal7MaterialRecipes.find((row) => row.recipeId === recipeId);
}

export interface Kal7EquipmentRecipe {
  readonly recipeId: string;
  readonly itemId: number;
  /** Melted into the new piece. */
  readonly previousItemId?: number;
  readonly metal: Kal7MaterialKey;
  readonly metalCount: number;
  readonly darksteelCost: number;
}

function equipmentRecipe(item: Kal7EquipmentDef): Kal7EquipmentRecipe {
  const rank = kal7EquipmentRank(item.catalogRank);
  if (!rank) throw new Error(`Missing KAL7 equipment crafting rank for ${item.itemId}`);
  const previous = rank.previousItemsByClass[item.classId].find((row) => row.equipSlot === item.equipSlot);
  return {
    recipeId: `equipment-${item.itemId}`,
    itemId: item.itemId,
    ...(previous && { previousItemId: previous.itemId }),
    metal: rank.metal,
    metalCount: rank.metalCount,
    darksteelCost: rank.darksteelCost,
  };
}

const equipmentRecipes: ReadonlyMap<string, Kal7EquipmentRecipe> = new Map(
  kal7Equipment.filter((item) => !item.starter).map((item) => [`equipment-${item.itemId}`, equipmentRecipe(item)]),
);

export function kal7EquipmentRecipe(itemId: number): Kal7EquipmentRecipe | undefined {
  return kal7EquipmentById(itemId) && equipmentRecipes.get(`equipment-${itemId}`);
}

export function kal7EquipmentRecipeById(recipeId: string): Kal7EquipmentRecipe | undefined {
  return equipmentRecipes.get(recipeId);
}
