// The castles and the hedge maze from above.
import { type CastlePlan, castlePlanOf } from '../../../game/content/castles/castlePlans';
import { castles } from '../../../game/content/castles/castles';
import { hedgeFootprints } from '../../../game/content/mazes/hedgeMaze';
import { type MapPalette, mapPalette } from '../palette';
import type { Pen } from '../pen';
import { type MapView, rectOf } from '../projection';

/** Pixels: from afar a wall must not vanish. */
const LEAST_SIZE = 1.5;
const COLOURS = { court: 'castleCourt', wall: 'castleWall', tower: 'castleTower' } satisfies Record<
  string,
  keyof MapPalette
>;
const plans = castles.map(castlePlanOf);

function drawCastlePlan(pen: Pen, view: MapView, { parts }: CastlePlan): void {
  for (const { part, rect } of parts) {
    const { cx, cz, hw, hd } = rect;
    const { mx, my, w, h } = rectOf(view, { minX: cx - hw, maxX: cx + hw, minZ: cz - hd, maxZ: cz + hd });
    const box = [mx, my, Math.max(LEAST_SIZE, w), Math.max(LEAST_SIZE, h)] as const;
    pen.fillStyle = mapPalette()[COLOURS[part]];
    pen.fillRect(...box);
    if (part !== 'court') pen.strokeRect(...box);
  }
}

export function drawLandmarkPlans(pen: Pen, view: MapView): void {
  const { buildingOutline, tree } = mapPalette();
  pen.save();
  pen.strokeStyle = buildingOutline;
  pen.lineWidth = Math.min(1, 0.3 * view.scale + 0.2);
  for (const plan of plans) drawCastlePlan(pen, view, plan);
  pen.fillStyle = tree;
  pen.beginPath();
  for (const hedge of hedgeFootprints) {
    const { mx, my, w, h } = rectOf(view, hedge);
    pen.rect(mx, my, w, h);
  }
  pen.fill();
  pen.restore();
}
