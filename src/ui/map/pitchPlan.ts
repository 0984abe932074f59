import { SOWFIELD } from '../../game/content/contests/sowfield';
import type { Point } from '../../game/content/shared/geometry';
import { FULL_TURN } from '../../game/content/shared/numbers';
import type { Pen } from './pen';
import { type MapView, regionView, toMap } from './projection';

const TURF = { outside: '#5c7c3a', pitch: '#74a548', line: '#f3efe0', goal: '#d9b45a' };
const CIRCLE = 5; // yards
const MARGIN = 8;

/** All of a practice pitch. */
export function pitchView(origin: Point, size: number): MapView {
  const { minX, maxX, minZ, maxZ } = SOWFIELD.pitch;
  const region = { minX: minX - MARGIN, maxX: maxX + MARGIN, minZ: minZ - MARGIN, maxZ: maxZ + MARGIN };
  const view = regionView(region, size);
  return { ...view, center: { x: view.center.x + origin.x, z: view.center.z + origin.z } };
}

/** The ground of a practice pitch, which lies `origin` away from the true one. */
export function drawPitchPlan(pen: Pen, view: MapView, origin: Point): void {
  const { pitch, centre, mouth, goals, goalDepth, goalBox } = SOWFIELD;
  const { scale, size } = view;
  const box = (x1: number, z1: number, x2: number, z2: number): [number, number, number, number] => {
    const [a, b] = [
      { x: x1, z: z1 },
      { x: x2, z: z2 },
    ].map(({ x, z }) => toMap(view, { x: x + origin.x, z: z + origin.z }));
    return [Math.min(a.mx, b.mx), Math.min(a.my, b.my), Math.abs(a.mx - b.mx), Math.abs(a.my - b.my)];
  };
  pen.fillStyle = TURF.outside;
  pen.fillRect(-size, -size, 3 * size, 3 * size);
  const { minX, maxX, minZ, maxZ } = pitch;
  pen.fillStyle = TURF.pitch;
  pen.fillRect(...box(minX, minZ, maxX, maxZ));
  pen.strokeStyle = TURF.line;
  pen.lineWidth = 1.2;
  pen.strokeRect(...box(minX, minZ, maxX, maxZ));
  pen.strokeRect(...box(centre.x, minZ, maxX, maxZ));
  const middle = toMap(view, { x: centre.x + origin.x, z: centre.z + origin.z });
  pen.beginPath();
  pen.arc(middle.mx, middle.my, CIRCLE * scale, 0, FULL_TURN);
  pen.stroke();
  for (const { x, outward } of [goals.west, goals.east]) {
    const front = x - outward * goalBox.deep;
    pen.strokeRect(...box(front, mouth.minZ - goalBox.wider, x, mouth.maxZ + goalBox.wider));
    pen.fillStyle = TURF.goal;
    pen.fillRect(...box(x, mouth.minZ, x + outward * goalDepth, mouth.maxZ));
  }
}
