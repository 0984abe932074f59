// The stone of the peaks: slabs that stand on end, with snow wherever it can lie.

import type { Matrix4 } from 'three';
import { at, between, type Triple } from '../solid/faces';
import { looseStones } from '../solid/growth';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import * as wares from '../solid/wares';

export const slates = [0x717c88, 0x5a6470, 0x88929c].map((hex, k) => p.paint(`slate_${k}`, hex, 'Rock'));
export const snow = p.paint('snow', 0xeef3fa, 'Leaves');
const blasted = [0x434656, 0x353644].map((hex, k) => p.paint(`blasted_${k}`, hex, 'Rock'));
const stormGlow = p.paint('stormGlow', 0x8fc4ff, null);
/** No crystal, whose facets would break it up. */
const lightning = p.paint('lightningGlow', 0x8fc4ff, null);

/** A column of few sides that steps back as it rises and is broken off aslant. Steps and top take the `cap`. */
function slab(
  model: SolidModel,
  place: Matrix4,
  [halfWidth, height, halfDepth]: Triple,
  paints = slates,
  cap = snow,
): void {
  const outline = around(6).map((angle) => ({ angle: angle + model.stray(0.3), reach: 1 + model.stray(0.16) }));
  const ring = (y: number, size: number, slant: number) =>
    outline.map(({ angle, reach }): Triple => {
      const [x, z] = [Math.sin(angle), Math.cos(angle)].map((part) => part * reach * (size + model.stray(0.05)));
      return [halfWidth * x, y > 0 ? y + slant * halfWidth * x + model.stray(0.035 * height) : 0, halfDepth * z];
    });
  const rings = [
    ring(0, 1.05, 0),
    ring(0.42 * height, 0.95, 0.25),
    ring(0.47 * height, 0.78, 0.25),
    ring(0.86 * height, 0.58, 0.5),
    ring(0.97 * height, 0.22, 0.5),
  ];
  model.within(place, () => {
    for (const k of outline.keys()) {
      const next = (k + 1) % outline.length;
      for (let storey = 1; storey < rings.length; storey++) {
        const [low, high] = [rings[storey - 1], rings[storey]];
        const paint = storey === 4 || (storey === 2 && k % 3 > 0) ? cap : model.pick(paints);
        model.face([low[k], low[next], high[next]], paint, 0.92 + model.stray(0.08));
        model.face([low[k], high[next], high[k]], paint, 0.92 + model.stray(0.08));
      }
      model.face([rings[4][k], rings[4][next], [0, height, 0]], cap);
    }
  });
}

export function tor(model: SolidModel): void {
  slab(model, at(0.5, 0, -0.3, 0, 0, 0.1), [2.2, 9, 1.8]);
  slab(model, at(-1.7, 0, 0.2, 0.4, 0, 0.16), [1.7, 6, 1.6]);
  slab(model, at(2.3, 0, 0.7, -0.3, 0, 0.06), [1.4, 4.2, 1.4]);
  slab(model, at(-0.1, 0, 1.6, 1, 0.1, 0.1), [1.3, 2.4, 1]);
}

/** Along x: a bed that was tipped up, like a row of teeth. */
export function rockTeeth(model: SolidModel): void {
  for (const [k, x] of spread(-1.9, 2.3, 4).entries())
    slab(model, at(x, -0.2, model.stray(0.3), model.stray(0.3), 0, 0.3), [0.95, [1.8, 3.6, 2.9, 2][k], 1]);
}

function shard(model: SolidModel, place: Matrix4, length: number, paint = stormGlow): void {
  model.turned(
    place,
    [
      [0.1 * length, 0],
      [0.15 * length, 0.7 * length],
      [0, length],
    ],
    paint,
    { sides: 5, vary: 0.35 },
  );
}

/** Split to the foot by lightning, which is still in the cleft and holds the splinters aloft. */
export function stormCrag(model: SolidModel): void {
  for (const side of bothSides) {
    slab(model, at(side * 1.55, 0, 0, side > 0 ? 0 : Math.PI, 0, -0.13), [1.6, 10.5 + side, 2.1], blasted, slates[0]);
    slab(model, at(side * 3.1, 0, side * 0.8, side, 0, side * -0.2), [1.1, 3.8, 1.2], blasted, slates[0]);
    const bolt = spread(0.3, 7.5, 8).map(
      (y, k): Triple => [(k % 2 ? 1 : -1) * (0.15 + 0.09 * y), y, side * (1.1 - 0.12 * y)],
    );
    for (let k = 1; k < bolt.length; k++) model.beam(bolt[k - 1], bolt[k], 0.2 - 0.015 * k, lightning);
    for (const lean of [-0.5, 0.1, 0.6])
      shard(model, at(lean, 0, side * 1.6, 0, side * 0.45, -lean), 1.9 - Math.abs(lean));
  }
  for (const [x, y, size] of [
    [0, 8.6, 0.7],
    [-0.5, 10.4, 0.44],
    [0.4, 11.6, 0.3],
  ])
    model.lump(at(x, y, 0, y), [size, 1.5 * size, size], blasted[0], { rough: 0.3 });
}

export function stormShards(model: SolidModel): void {
  looseStones(model, [0.8, 0.8], 5, 0.44, blasted);
  for (const [k, turn] of around(4).entries()) shard(model, at(0, 0, 0, turn, 0.2 + 0.2 * k), 1.5 - 0.25 * k);
}

/** What gives the mere its name. */
export function mereCrystals(model: SolidModel): void {
  looseStones(model, [1.1, 1.1], 6, 0.44, slates);
  for (const [k, turn] of around(6).entries())
    shard(model, at(0, 0, 0, turn, 0.1 + 0.15 * k), 3.2 - 0.42 * k, p.crystal);
}

export function cairn(model: SolidModel): void {
  for (let k = 0; k < 5; k++) {
    const size = 0.72 - 0.12 * k;
    model.lump(
      at(model.stray(0.06), 0.2 + 0.36 * k, model.stray(0.06), k),
      [size, 0.26, 0.9 * size],
      k === 4 ? snow : model.pick(slates),
    );
  }
}

/** A pillar of dry stone under an iron basket. */
export function beacon(model: SolidModel): void {
  for (let k = 0; k < 7; k++) {
    const radius = 1.35 - 0.08 * k;
    model.turned(
      at(0, 0.6 * k, 0, k),
      [
        [radius - 0.1, 0],
        [radius, 0.1],
        [radius - 0.04, 0.55],
        [0, 0.62],
      ],
      model.pick(slates),
      { sides: 7, rough: 0.06, vary: 0.15 },
    );
  }
  model.turned(
    at(0, 4.2, 0),
    [
      [0.5, 0],
      [1, 0.4],
      [0, 0.4],
    ],
    p.iron,
  );
  model.lump(at(0, 4.62, 0), [0.75, 0.22, 0.75], p.ember);
  for (const angle of around(8))
    model.beam(
      [0.9 * Math.sin(angle), 4.5, 0.9 * Math.cos(angle)],
      [1.2 * Math.sin(angle), 5.4, 1.2 * Math.cos(angle)],
      0.08,
      p.iron,
    );
  wares.banner(model, at(0, 3.7, 1.2), 0.9, 2);
}

/** An overhang, and the dark under it. */
export function catDen(model: SolidModel): void {
  slab(model, at(0, 0, -1.4), [3.2, 5.2, 1.7]);
  for (const side of bothSides) slab(model, at(side * 2.9, 0, 0.7, 0, 0, side * 0.5), [1.2, 4.6, 1.7]);
  model.lump(at(0, 0.8, 0.3), [1.9, 2, 0.9], p.gloom, { rough: 0.03, vary: 0 });
}

/** A hole with a kobold's idea of a doorway, and more candles than it needs. */
export function burrow(model: SolidModel): void {
  model.lump(at(0, 0.4, -0.3), [2.4, 1.9, 2], slates[1], { rough: 0.14, vary: 0.14 });
  model.lump(at(0, 2.05, -0.4), [1.2, 0.3, 1], snow);
  model.lump(at(0, 0.55, 1.3), [0.8, 1, 0.6], p.gloom, { rough: 0.02, vary: 0 });
  const [left, right]: Triple[] = [
    [-1.15, 1.5, 1.75],
    [1.15, 1.72, 1.75],
  ];
  model.beam(left, right, 0.22, p.oak);
  for (const top of [between(left, right, 0.12), between(left, right, 0.88)])
    model.beam([top[0] * 1.15, 0, 1.85], top, 0.2, p.oak);
  for (const share of spread(0.08, 0.92, 5)) {
    const [x, y, z] = between(left, right, share);
    const top = y + 0.3 + 0.2 * model.random();
    model.pole([x, y, z], [x, top, z], 0.06, p.linen, { sides: 4 });
    model.lump(at(x, top + 0.09, z), [0.06, 0.11, 0.06], p.glint, { rough: 0 });
  }
}

/** A wheel over a shaft. */
export function headframe(model: SolidModel): void {
  model.turned(
    at(0, 0, 0),
    [
      [1.5, 0],
      [1.4, 0.55],
      [1.1, 0.55],
    ],
    slates[0],
    { rough: 0.05 },
  );
  model.turned(
    at(0, 0.45, 0),
    [
      [1.15, 0],
      [0, 0],
    ],
    p.gloom,
  );
  for (const side of bothSides) {
    for (const lean of bothSides) model.beam([lean * 1.7, 0, side * 1.2], [0, 5, side * 0.25], 0.22, p.oak);
    model.beam([-1, 2.2, side * 0.85], [1, 2.3, side * 0.85], 0.16);
  }
  wares.wheel(model, at(0, 5, 0), 1.05);
  model.beam([0.3, 4.1, 0], [0.3, 1.8, 0], 0.05, p.sacking);
  wares.barrel(model, at(0.3, 1.1, 0), 0.75);
}
