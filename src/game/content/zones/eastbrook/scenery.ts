// What no rule needs, and the vale would be empty without: fields, clutter, and signs of who lives where.

import type { DecorKey } from '../../models/decor';
import type { Point } from '../../shared/geometry';
import { hash01 } from '../../shared/noise';
import { eastbrookBuildingsById, eastbrookTownLayout as town } from '../../towns/eastbrookTownLayout';
import { rotateOffset } from '../../towns/plan';
import type { DecorProp, FenceProp } from '../assembly';

const prop = (key: DecorKey, x: number, z: number, rot = 0, scale = 1): DecorProp => ({ key, x, z, rot, scale });

/** In the frame of something else, so that it moves when that does. */
function beside(
  anchor: { position: Point; rotation: number },
  key: DecorKey,
  lateral: number,
  forward: number,
  turn = 0,
  scale = 1,
): DecorProp {
  return {
    key,
    ...rotateOffset(anchor.position, anchor.rotation, lateral, forward),
    rot: anchor.rotation + turn,
    scale,
  };
}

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
  eastbrook_weaving_workshop: weavery,
  eastbrook_toolworks: toolworks,
} = eastbrookBuildingsById;
const [worldMarket, provisions] = town.market.stalls;

const farmWheat: Field = { position: { x: 42, z: -7 }, rotation: -1.45, columns: 6, rows: 5 };
const millWheat: Field = { position: { x: -12, z: -39 }, rotation: 0.25, columns: 7, rows: 4 };
const farm = { position: { x: 48, z: -25 }, rotation: -1.25 };
const mill = { position: { x: -28, z: -48 }, rotation: 0.5 };
const copperDig = { position: { x: -88, z: -68 }, rotation: 0.8 };

// biome-ignore format: a table
export const eastbrookScenery: DecorProp[] = [
  // inside the wall
  { key: 'paving', ...town.civic.wellBeacon.position },
  beside(armoury, 'weaponRack', -4, 5), beside(armoury, 'weaponRack', 4, 5),
  beside(bank, 'planter', -2.2, 3.2), beside(chapel, 'planter', -2, 3.45), beside(chapel, 'planter', 2, 3.45),
  beside(inn, 'planter', -2.2, 3.45), beside(inn, 'stores', -4.6, 0.8, -1.5), beside(smithy, 'woodpile', 1, -3.6),
  beside(smithy, 'stores', -4.4, 1, -1.6), beside(weavery, 'washingLine', -5.6, -0.6, 0.5),
  beside(toolworks, 'stores', -3.6, 0.6, -1.5), beside(toolworks, 'cart', 5, -2.8, 0.9),
  beside(worldMarket, 'stores', 0.2, -1.9, 3), beside(provisions, 'stores', 2.4, -0.4, 0.3),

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

  // the bandits
  prop('stakes', 55.5, -64, -1.2), prop('stakes', 66.5, -57, 0.3), prop('stakes', 82, -88, -1.2),
  prop('stakes', 93, -82, 0.2), prop('warBanner', 61, -54, -0.8), prop('warBanner', 92.5, -85.5, -1),
  prop('brazier', 85.5, -92), prop('brazier', 53, -60.5), prop('weaponRack', 97.5, -89, -1.4),

  // the Copper Dig
  beside(copperDig, 'boulders', -3.4, -1.2, 1), beside(copperDig, 'boulders', 3.5, -1.4, 2.4, 1.1),
  beside(copperDig, 'boulders', 0, -3.9, 4, 1.7), beside(copperDig, 'mineCart', 2.4, 3.4, 0.5),
  beside(copperDig, 'stores', -3.6, 2.2, 0.4), beside(copperDig, 'brazier', -2, 3.2),

  // the Fallen Chapel
  prop('ruinWall', 89.5, 79.5, -1.5), prop('ruinWall', 70.5, 82, 1.9, 0.85),
  prop('headstone', 70, 88, 2.9), prop('headstone', 72.2, 89.5, 3.3, 1.2), prop('headstone', 69.5, 91, 3),
  prop('headstone', 88, 72, 3.6, 1.2), prop('headstone', 90.5, 73.5, 3.1), prop('headstone', 86, 69.5, 3.2),

  // Sableweb
  prop('webbedStump', -53, 13, 1.2), prop('webbedStump', -72, -8, 2, 1.2), prop('webbedStump', -79, 10, 0.9, 1.3),
  prop('webbedStump', -62, -15, -1.9), prop('webbedStump', -48, -2, -1.4, 0.9),
];

export const fieldFences: FenceProp[] = [...fenced(farmWheat), ...fenced(millWheat)];

/** Planted by hand, where no wild tree may grow. */
export const eastbrookTrees: (Point & { scale: number })[] = [
  { x: 13, z: 22.3, scale: 0.95 },
  { x: -0.5, z: -24.5, scale: 1.05 },
  { x: -25, z: 7.5, scale: 0.85 },
  { x: 51, z: -33.5, scale: 1.2 },
];
