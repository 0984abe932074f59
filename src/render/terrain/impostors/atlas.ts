// Where each model's pictures lie in the one texture that all far trees and houses are drawn from.
import { FAR_PICTURE_SIDES } from '../../../game/content/models/farPictures';

export type ImpostorKind = 'tree' | 'rock' | 'dress' | 'building';

/** `views` are the sides that a model is painted from; `cellPx` is each picture's width and height. */
export const IMPOSTOR_KINDS: Record<ImpostorKind, { rowBudget: number; views: number; cellPx: number }> = {
  tree: { rowBudget: 16, views: 8, cellPx: 96 },
  rock: { rowBudget: 4, views: 8, cellPx: 48 },
  dress: { rowBudget: 4, views: 8, cellPx: 48 },
  building: { rowBudget: 200, views: FAR_PICTURE_SIDES, cellPx: 48 },
};
/** Pixels a side. */
export const IMPOSTOR_ATLAS_BUDGET = 2048;

export interface ImpostorSpec {
  id: string;
  views: number;
  cellPx: number;
}

export interface AtlasRect {
  u0: number;
  v0: number;
  u1: number;
  v1: number;
}

export const impostorSpec = (kind: ImpostorKind, key: string, cellPx = IMPOSTOR_KINDS[kind].cellPx): ImpostorSpec => ({
  id: `${kind}:${key}`,
  views: IMPOSTOR_KINDS[kind].views,
  cellPx,
});

export function checkRowBudgets(specs: readonly ImpostorSpec[]): void {
  for (const [kind, { rowBudget }] of Object.entries(IMPOSTOR_KINDS)) {
    if (specs.filter(({ id }) => id.startsWith(`${kind}:`)).length <= rowBudget) continue;
    throw new Error(
      `impostor ${kind} rows exceed IMPOSTOR_ROW_BUDGET (${rowBudget}); raise the budget and re-verify the atlas fits IMPOSTOR_ATLAS_BUDGET`,
    );
  }
}

/** Each strip goes into the first room that it fits, and leaves two: one beside it, no higher, and all that is below. */
function packInto(size: number, specs: readonly ImpostorSpec[], order: readonly number[]): AtlasRect[] | null {
  const origin: AtlasRect[] = [];
  const rooms = [{ x: 0, top: 0, width: size, height: size }];
  for (const index of order) {
    const { views, cellPx } = specs[index];
    const strip = views * cellPx;
    const found = rooms.findIndex(({ width, height }) => width >= strip && height >= cellPx);
    if (found < 0) return null;
    const { x, top, width, height } = rooms[found];
    origin[index] = { u0: x / size, v0: top / size, u1: (x + cellPx) / size, v1: (top + cellPx) / size };
    const beside = { x: x + strip, top, width: width - strip, height: cellPx };
    rooms.splice(found, 1, beside, { x, top: top + cellPx, width, height: height - cellPx });
  }
  return origin;
}

/** The first view's rectangle of each; the others follow to its right. The smallest square that holds them all. */
export function packImpostorAtlas(
  specs: readonly ImpostorSpec[],
  limit: number,
): { origin: AtlasRect[]; size: number } {
  const order = specs.map((_, index) => index).sort((a, b) => specs[b].cellPx - specs[a].cellPx || a - b);
  for (let size = 256; size <= limit; size *= 2) {
    const origin = packInto(size, specs, order);
    if (origin) return { origin, size };
  }
  throw new Error(`impostor atlas cannot fit ${specs.length} archetypes inside ${limit}px`);
}
