import { readRecipeRows } from './recipeRows';
import { armorRows, weaponRows } from './rows/gear';
import { goodsRows } from './rows/goods';

export const itemIconRecipes = readRecipeRows(weaponRows, armorRows, goodsRows);
