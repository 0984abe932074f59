/*
 * Builds a single lookup of icon recipes by id from several lists of rows, all parsed together as
 * the module loads.
 */
import { readRecipeRows } from './recipeRows';
import { delveAndRiftRows } from './rows/delvesAndRifts';
import { dungeonRows } from './rows/dungeons';
import { farZoneRows } from './rows/farZones';
import { armorRows, weaponRows } from './rows/gear';
import { goodsRows } from './rows/goods';
import { mirefenRows } from './rows/mirefen';
import { thornpeakRows } from './rows/thornpeak';
import { warfareRows } from './rows/warfare';

/**
 * An id found in two lists throws here, so no row silently replaces another.
 */
export const itemIconRecipes = readRecipeRows(
  weaponRows,
  armorRows,
  goodsRows,
  mirefenRows,
  thornpeakRows,
  farZoneRows,
  dungeonRows,
  delveAndRiftRows,
  warfareRows,
);
