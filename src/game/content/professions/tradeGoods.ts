// What the crafts have a use for, as against trash and trophies.
import type { ItemDef } from '../items/item';
import { fineGradeOf, harvestComponents, nodeMaterials } from '../items/materials';
import { salvageMaterialByQuality } from './breaking';
import { enchantDefs } from './enchants';
import { recipeIndex } from './recipeIndex';

const fromTheLand = nodeMaterials.flatMap((itemId) => [itemId, fineGradeOf(itemId)]);
const fromCorpses = Object.values(harvestComponents).flatMap(({ itemId, specimenId }) => [itemId, specimenId]);
const reagents = [...recipeIndex, ...enchantDefs.values()].flatMap((row) => row.reagents.map(({ itemId }) => itemId));
const tradeGoods = new Set([...fromTheLand, ...fromCorpses, ...Object.values(salvageMaterialByQuality), ...reagents]);

export function isGatheringMaterial({ id, kind }: ItemDef): boolean {
  return kind === 'junk' && tradeGoods.has(id);
}
