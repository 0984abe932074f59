import {
  type KeepInterior,
  keepPlanParts,
  type PlanPart,
  type StoryId,
} from '../../../game/content/instances/keepInteriors';

const PIXELS_PER_YARD = 8;
/** Of the plan's own floor, and of the others. */
const FILLS: Record<PlanPart['part'], readonly [here: string, elsewhere: string]> = {
  room: ['#cfc3a4', '#3b352b'],
  edge: ['#7d7870', '#2c2822'],
  step: ['#8f6a3c', '#4a3f2f'],
};

/** What a castle's floor looks like where its painted picture can't be had. */
export function dungeonFloorPlanSvg(keep: KeepInterior, storyId: StoryId): string {
  const { minX, maxX, minZ, maxZ } = keep.bounds;
  const [width, height] = [(maxX - minX) * PIXELS_PER_YARD, (maxZ - minZ) * PIXELS_PER_YARD];
  const round = (yards: number) => +(yards * PIXELS_PER_YARD).toFixed(2);
  const boxes = keepPlanParts(keep, storyId).map(({ part, x, z, hw, hd, isHere }) => {
    const place = `x="${round(maxX - x - hw)}" y="${round(maxZ - z - hd)}"`;
    return `<rect ${place} width="${round(2 * hw)}" height="${round(2 * hd)}" fill="${FILLS[part][isHere ? 0 : 1]}"/>`;
  });
  const size = `width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"`;
  return [`<svg xmlns="http://www.w3.org/2000/svg" ${size}>`, ...boxes, '</svg>'].join('\n');
}
