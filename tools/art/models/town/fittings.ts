// What is set into a wall or a roof. Each stands on the place it is given and looks along its +z.

import type { Matrix4 } from 'three';
import { at, type Triple } from '../solid/faces';
import * as p from '../solid/paints';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';
import { flowers } from '../solid/wares';
import { gableRoof } from './roofs';

interface WindowKind {
  size?: number;
  shutters?: p.Paint | null;
  flowerBox?: boolean;
}

/** `place` is the middle of the sill. */
export function casement(
  model: SolidModel,
  place: Matrix4,
  { size = 1, shutters = p.townBlue, flowerBox = false }: WindowKind = {},
): void {
  const [width, height] = [0.74 * size, 0.92 * size];
  model.within(place, () => {
    model.box(at(0, 0, 0.02), [width, height, 0.1], p.pane, { vary: 0 });
    model.box(at(0, 0, 0.05), [0.06, height, 0.1], p.timber);
    model.box(at(0, height * 0.52, 0.05), [width, 0.06, 0.1], p.timber);
    for (const side of bothSides) {
      model.box(at(side * (width / 2 + 0.04), 0, 0.05), [0.11, height, 0.16], p.oak);
      if (shutters)
        model.box(
          at(side * width * 0.86, 0.02, 0.07, side * -0.12, 0, model.stray(0.03)),
          [width * 0.48, height * 0.96, 0.07],
          shutters,
          { vary: 0.15, closed: true },
        );
    }
    model.box(at(0, height, 0.06), [width + 0.36, 0.13, 0.2], p.oak, { closed: true });
    model.box(at(0, -0.14, 0.1), [width + 0.3, 0.14, 0.26], p.oak, { closed: true });
    if (flowerBox) flowers(model, at(0, -0.02, 0.16), width + 0.16);
  });
}

/** Glass under a ring of stones; the upper half of a circle on top of straight sides. */
export function archedWindow(model: SolidModel, place: Matrix4, width: number, height: number, bars = p.iron): void {
  model.within(place, () => {
    archFill(model, width, height, 0.07, p.pane);
    archStones(model, width, height, 0.18, 0.2);
    model.box(at(0, 0, 0.06), [0.05, height, 0.08], bars);
    for (const y of [0.33, 0.66]) model.box(at(0, height * y, 0.06), [width, 0.05, 0.08], bars);
    model.box(at(0, -0.16, 0.06), [width + 0.5, 0.16, 0.3], p.warmStone, { closed: true });
  });
}

export function archFill(model: SolidModel, width: number, height: number, z: number, paint: p.Paint): void {
  const radius = width / 2;
  const curve = spread(0, Math.PI, 7).map(
    (angle): Triple => [radius * Math.cos(angle), height - radius + radius * Math.sin(angle), z],
  );
  model.face([[-radius, 0, z], [radius, 0, z], ...curve], paint);
}

export function archStones(
  model: SolidModel,
  width: number,
  height: number,
  thickness: number,
  depth: number,
  paint = p.warmStone,
): void {
  const radius = width / 2;
  const spring = height - radius;
  const courses = Math.ceil(spring / 0.7);
  for (const side of bothSides) {
    for (let k = 0; k < courses; k++) {
      model.box(
        at(side * (radius + thickness / 2), (k * spring) / courses, 0.03),
        [thickness * (k % 2 ? 1 : 1.2), spring / courses - 0.015, depth],
        paint,
        { vary: 0.14 },
      );
    }
  }
  const count = width > 1 ? 7 : 5;
  for (let k = 0; k < count; k++) {
    const isKey = 2 * k + 1 === count;
    const place = at(0, spring, 0.03, 0, 0, Math.PI * ((k + 0.5) / count - 0.5)).multiply(at(0, radius * 0.97, 0));
    model.box(
      place,
      [(Math.PI * radius) / count + 0.03, thickness * (isKey ? 1.35 : 1), depth * (isKey ? 1.2 : 1)],
      paint,
      { vary: 0.14, taper: 1 + thickness / width, closed: true },
    );
  }
}

export function plankDoor(model: SolidModel, place: Matrix4, paint = p.townBlue): void {
  model.within(place, () => {
    for (const x of spread(-0.39, 0.39, 4)) model.box(at(x, 0, 0.04), [0.245, 1.98, 0.1], paint, { vary: 0.18 });
    for (const y of [0.4, 1.5]) model.box(at(-0.12, y, 0.1), [0.72, 0.09, 0.05], p.iron);
    model.hoop(at(0.3, 0.98, 0.11), 0.09, 0.03, 0.04, p.gold, 6);
    for (const side of bothSides) model.beam([side * 0.63, 0, 0.05], [side * 0.61, 2.05, 0.05], 0.22, p.oak, 0.24);
    model.beam([-0.88, 2.08, 0.07], [0.88, 2.13, 0.07], 0.24, p.oak);
  });
}

/** Two leaves under a stone arch. */
export function archedDoor(
  model: SolidModel,
  place: Matrix4,
  width: number,
  height: number,
  paint: p.Paint,
  bands = p.iron,
): void {
  model.within(place, () => {
    archFill(model, width, height, 0.06, p.timber);
    const planks = Math.round(width / 0.27);
    const plank = width / planks;
    for (const x of spread((plank - width) / 2, (width - plank) / 2, planks)) {
      const top = height - width / 2 + Math.sqrt((width / 2) ** 2 - x * x);
      model.box(at(x, 0, 0.07), [plank - 0.025, top, 0.08], paint, { vary: 0.15 });
    }
    for (const side of bothSides) {
      for (const y of [0.2, 0.62])
        model.box(at(side * width * 0.28, height * y, 0.12), [width * 0.42, 0.11, 0.05], bands);
      model.hoop(at(side * 0.17, 1.05, 0.13), 0.11, 0.035, 0.04, bands, 6);
    }
    archStones(model, width, height, 0.32, 0.4);
  });
}

/** Stone on stone from `place` up, drifting by `lean` yards along x. */
export function chimney(model: SolidModel, place: Matrix4, height: number, width = 0.8, lean = 0.06): void {
  const courses = Math.round(height / 0.55);
  const rise = (height - 0.3) / courses;
  model.within(place, () => {
    for (let k = 0; k < courses; k++) {
      const up = k / courses;
      const side = width * (1.08 - 0.16 * up);
      model.box(at(lean * up * up, k * rise, 0, model.stray(0.05)), [side, rise + 0.02, side], model.anyStone(0.4), {
        jitter: 0.03,
        vary: 0.14,
      });
    }
    model.box(at(lean, height - 0.3, 0), [width * 1.2, 0.27, width * 1.2], p.greyStone, { closed: true });
    model.box(at(lean, height - 0.05, 0), [width * 0.65, 0.05, width * 0.65], p.gloom);
    model.socket('Socket_Smoke', [lean, height, 0]);
  });
}

/** A window with a roof of its own, reaching back into the slope behind it. */
export function dormer(model: SolidModel, place: Matrix4, roof: p.Paint): void {
  model.within(place, () => {
    model.box(at(0, 0, -0.7), [1.1, 1.05, 1.4], p.plaster, { bevel: 0 });
    model.face(
      [
        [-0.55, 1.05, 0],
        [0.55, 1.05, 0],
        [0, 1.55, 0],
      ],
      p.plaster,
    );
    casement(model, at(0, 0.3, 0), { size: 0.72, shutters: null });
    model.within(at(0, 0, -0.72, Math.PI / 2), () =>
      gableRoof(model, { length: 1.85, run: 0.8, eaves: 0.92, ridge: 1.65, paint: roof, sag: 0, shingle: 0.6 }),
    );
  });
}

/** From its stalk, which is up, round its three lobes. */
const IVY_LEAF: readonly (readonly [x: number, y: number])[] = [
  [0, 0.6],
  [-0.9, 0.3],
  [-0.32, 0],
  [0, -1],
  [0.32, 0],
  [0.9, 0.3],
];

/** Climbs a wall from `place` on a few stems. At their foot its leaves hang thick and dark, and the youngest are pale. */
export function ivy(model: SolidModel, place: Matrix4, width: number, height: number): void {
  const leaf = (x: number, y: number, up: number) => {
    const deep = model.random() * (1 - 0.5 * up);
    const size = (0.19 + 0.05 * model.random()) * (1 - 0.35 * up) * Math.min(1, 0.4 + 0.6 * width);
    const paint = model.random() < 0.08 + 0.35 * up - 0.3 * deep ? p.paleLeaf : p.leaf;
    model.within(at(x, y, 0.24 - 0.14 * deep, model.stray(0.5), -0.35, model.stray(0.6)), () =>
      model.face(
        IVY_LEAF.map(([across, along]) => [size * across, size * along, 0]),
        paint,
        1 - 0.5 * deep + model.stray(0.06),
      ),
    );
  };
  model.within(place, () => {
    for (const foot of spread(-0.36 * width, 0.36 * width, Math.max(2, Math.round(2.4 * width)))) {
      const reach = height * (1 - (0.25 + 0.4 * model.random()) * Math.abs((2 * foot) / width));
      const [lean, sway] = [model.stray(0.2 * width), 6 * model.random()];
      const stem = (up: number): Triple => [foot + lean * up + 0.1 * Math.sin(5 * up + sway), reach * up, 0.13];
      const [low, high] = [stem(0.35), stem(0.95)];
      model.face([low, [low[0] + 0.05, low[1], low[2]], high], p.leaf, 0.4);
      for (let k = 0; k < 17 * reach; k++) {
        const up = (k + model.random()) / (17 * reach);
        const [x, y] = stem(up ** 1.2);
        leaf(x + model.stray(Math.min(0.36, 0.3 * width) * (1.15 - up)), y, up);
      }
    }
  });
}
