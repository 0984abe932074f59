// What no rule needs, and the vale would be empty without: fields, clutter, and signs of who lives where.

import type { DecorKey } from '../../models/decor';
import type { Point } from '../../shared/geometry';
import { hash01 } from '../../shared/noise';
import { eastbrookBuildingsById, eastbrookTownLayout as town } from '../../towns/eastbrookTownLayout';
import { rotateOffset } from '../../towns/plan';
import type { DecorProp, FenceProp } from '../assembly';
import { beside, prop } from '../placing';
import { eastbrookLandmarks } from './landmarks';

interface Field {
  position: Point;
  rotation: number;
  columns: number;
  rows: number;
}

const BED_WIDTH = 2;

function sown(field: Field, crop: DecorKey, rowPitch: number): DecorProp[] {
  return Array.from({ length: field.columns * field.rows }, (_, bed) => {
    const lateral = ((bed % field.columns) - (field.columns - 1) / 2) * BED_WIDTH;
    const forward = (Math.floor(bed / field.columns) - (field.rows - 1) / 2) * rowPitch;
    return beside(field, crop, lateral, forward, hash01(lateral, forward, 4201) < 0.5 ? Math.PI : 0);
  });
}

/** Along the back of a field and down one side: whoever is chased across it still finds a way out. */
function fenced({ position, rotation, columns, rows }: Field): FenceProp[] {
  const corner = (side: number, end: number) =>
    rotateOffset(position, rotation, side * (columns + 1), end * (rows + 1));
  const run = (from: Point, to: Point) => ({ x1: from.x, z1: from.z, x2: to.x, z2: to.z });
  return [run(corner(-1, -1), corner(1, -1)), run(corner(-1, -1), corner(-1, 0.4))];
}

const {
  eastbrook_grand_armoury: armoury,
  eastbrook_bank: bank,
  eastbrook_smithy: smithy,
  eastbrook_inn: inn,
  eastbrook_chapel: chapel,
  eastbrook_toolworks: toolworks,
} = eastbrookBuildingsById;
const [worldMarket, provisions] = town.market.stalls;

const farmWheat: Field = { position: { x: 42, z: -7 }, rotation: -1.45, columns: 6, rows: 5 };
const millWheat: Field = { position: { x: -14.5, z: -38.4 }, rotation: 0.25, columns: 6, rows: 4 };
const farm = { position: { x: 48, z: -25 }, rotation: -1.25 };
const mill = { position: { x: -28, z: -48 }, rotation: 0.5 };

// biome-ignore format: a table
export const eastbrookScenery: DecorProp[] = [
  // inside the wall
  { key: 'paving', ...town.civic.wellBeacon.position },
  beside(armoury, 'weaponRack', -4, 5), beside(armoury, 'weaponRack', 4, 5),
  beside(bank, 'planter', -2.2, 3.2), beside(chapel, 'planter', -2, 3.45), beside(chapel, 'planter', 2, 3.45),
  beside(inn, 'planter', -2.2, 3.45), beside(inn, 'stores', -4.6, 0.8, -1.5), beside(smithy, 'woodpile', 1, -3.6),
  beside(smithy, 'stores', -4.4, 1, -1.6), beside(inn, 'washingLine', 0, -5, 0.1),
  beside(toolworks, 'stores', -3.6, 0.6, -1.5), beside(toolworks, 'cart', 5, -2.8, 0.9),
  beside(worldMarket, 'stores', 0.2, -1.9, 3), beside(provisions, 'stores', 2.4, -0.4, 0.3),
  prop('lowWall', -12.2, -17.8, 0.05), prop('lanternPost', -9.2, -17.2, 2.6),

  // the farm, the mill and their fields
  beside(farm, 'farmhouse', 0, 0), beside(farm, 'cart', -5.6, 2, 0.7), beside(farm, 'haystack', 6.4, -2),
  beside(farm, 'haystack', 8.6, -4.2, 1, 0.8), beside(farm, 'washingLine', -1, -5.4, 0.2),
  ...sown(farmWheat, 'wheat', 2), beside(farmWheat, 'scarecrow', 1, 1),
  ...sown({ position: { x: 38, z: -20.5 }, rotation: -1.25, columns: 3, rows: 3 }, 'cabbages', 1.5),
  beside(mill, 'windmill', 0, 0), beside(mill, 'stores', 3, 2.2, 0.5), beside(mill, 'cart', -4.2, 2.6, -0.6),
  ...sown(millWheat, 'wheat', 2),
  ...sown({ position: { x: 11, z: -37 }, rotation: -0.3, columns: 4, rows: 3 }, 'pumpkins', 1.6),
  prop('scarecrow', 16.6, -35.4, -0.4), prop('haystack', 6, 36), prop('haystack', 9, 37.6, 2, 0.8),
  prop('signpost', -4.6, 33, 1.2), prop('signpost', 33, 4, 0.3), prop('signpost', -32, 27.5, 0.8),
  prop('signpost', 28, -22.5, 0.8), prop('signpost', -23, -27.5, -0.8), prop('signpost', 21.5, 28.5, -0.7),

  ...eastbrookLandmarks,
];

export const fieldFences: FenceProp[] = [...fenced(farmWheat), ...fenced(millWheat)];

/** Planted by hand, where no wild tree may grow. */
export const eastbrookTrees: (Point & { scale: number })[] = [
  { x: 13, z: 22.3, scale: 0.95 },
  { x: -0.5, z: -24.5, scale: 1.05 },
  { x: -25, z: 7.5, scale: 0.85 },
  { x: -13.5, z: -20.5, scale: 0.9 },
  { x: 51, z: -33.5, scale: 1.2 },
];
