// Rock that lies in beds, and what grows on old things.

import type { Matrix4 } from 'three';
import { at, between, type Triple } from './faces';
import * as p from './paints';
import { around, type SolidModel } from './solidModel';

export const moss = p.paint('moss', 0x5b7439, 'Leaves');
const beds = [0xb0a08a, 0x8a7666, 0xbba585, 0x8c857c].map((hex, k) => p.paint(`bed_${k}`, hex, 'Rock'));

/** Long blades in a fan. */
export function tussock(model: SolidModel, place: Matrix4, height: number, paint = p.leaf, blades = 7): void {
  for (const turn of around(blades)) {
    const [length, width] = [height * (0.7 + 0.4 * model.random()), 0.045 + 0.02 * height];
    model.within(place.clone().multiply(at(0, 0, 0, turn + model.stray(0.4), 0.15 + 0.5 * model.random())), () =>
      model.blade(
        [
          [-width, 0, 0.03],
          [width, 0, 0.03],
          [0, length, 0.2 * length],
        ],
        paint,
        0.85 + model.stray(0.15),
      ),
    );
  }
}

/**
 * A stack of beds on one broken outline, so that its joints run from foot to top. Each bed overhangs or steps back;
 * those that step back leave a ledge, on which grass may grow.
 */
export function beddedRock(
  model: SolidModel,
  place: Matrix4,
  [halfWidth, height, halfDepth]: Triple,
  { bed = 1, narrowing = 0.3, turf = true } = {},
): void {
  // Corners stand out and in by turns, which breaks the face into buttresses and gullies.
  const outline = around(halfWidth > 1.5 ? 12 : 8).map((angle, k) => ({
    angle: angle + model.stray(0.17),
    reach: (k % 2 ? 0.88 : 1.05) + model.stray(0.1),
    sag: model.stray(0.3 * bed),
  }));
  const dip = 0.1 + model.stray(0.08);
  model.within(place, () => {
    for (let foot = 0, layer = 0; foot < height; layer++) {
      const thick = bed * (layer % 2 ? 0.3 + 0.3 * model.random() : 0.8 + 1.1 * model.random());
      const top = foot + thick > height - 0.3 * bed ? height : foot + thick;
      const size = (1 - (narrowing * foot) / height) * (layer % 2 ? 0.92 : 1);
      const strays = outline.map(() => 1 + model.stray(0.13));
      const ring = (y: number, scale: number, rough: number) =>
        outline.map(({ angle, reach, sag }, k): Triple => {
          const out = size * scale * reach * (strays[k] + model.stray(rough));
          const x = halfWidth * out * Math.sin(angle);
          return [x, y > 0 ? y + sag + dip * x : 0, halfDepth * out * Math.cos(angle)];
        });
      const [low, high, crown] = [
        ring(foot - 0.08, 1.03, 0.05),
        ring(top - 0.16 * bed, 0.97, 0.03),
        ring(top, 0.87, 0),
      ];
      const paint = beds[layer % beds.length];
      const middle: Triple = [0, top + 0.2 * bed, 0];
      for (const k of outline.keys()) {
        const next = (k + 1) % outline.length;
        const grassy = turf && model.random() < (top === height ? 0.8 : 0.14);
        model.face([low[k], low[next], high[next]], paint, 0.85 + model.stray(0.15));
        model.face([low[k], high[next], high[k]], paint, 0.85 + model.stray(0.15));
        model.face([high[k], high[next], crown[next], crown[k]], paint);
        model.face([crown[k], crown[next], middle], grassy ? moss : paint, 0.95 + model.stray(0.05));
        if (layer > 0) model.face([low[next], low[k], [0, foot, 0]], paint, 0.6);
        if (grassy) tussock(model, at(...between(crown[k], crown[next], model.random())), 0.55 * bed);
      }
      foot = top;
    }
  });
}

/** Loose stones over an oval, the large ones in its middle. */
export function looseStones(
  model: SolidModel,
  [halfWidth, halfDepth]: [number, number],
  count: number,
  largest: number,
  paints: readonly p.Paint[] = beds,
): void {
  for (const angle of around(count)) {
    const out = Math.sqrt(model.random());
    const size = largest * (1 - 0.6 * out) * (0.7 + 0.3 * model.random());
    const place = at(
      halfWidth * out * Math.sin(angle),
      0.3 * size,
      halfDepth * out * Math.cos(angle),
      6 * model.random(),
    );
    model.lump(place, [size, 0.65 * size, 0.8 * size], model.pick(paints));
  }
}
