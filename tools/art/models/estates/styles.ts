// The three ways of building of the far lands, and the parts that all their houses and strongholds are made of.
// They are drawn here at the size at which they mostly stand; the files are miniatures of that.

import type { Matrix4 } from 'three';
import { at } from '../solid/faces';
import { lathe, spine } from '../solid/lathe';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { lantern } from '../solid/wares';
import { archedDoor, archedWindow, casement, chimney, dormer } from '../town/fittings';
import { spire } from '../town/roofs';
import { raiseShell, TERRACE, type WallPlace } from '../town/shell';

export interface Style {
  walls: p.Paint;
  /** Of towers and curtain walls, and of their bands and copings. */
  stone: p.Paint;
  trim: p.Paint;
  roof: p.Paint;
  /** Doors, shutters and flags. */
  colour: p.Paint;
  flowers?: boolean;
}

export const GARDEN: Style = {
  walls: p.paint('cream_plaster', 0xf2e6c8, 'Plaster'),
  stone: p.paint('cream_stone', 0xe6d7b4, 'Stone'),
  trim: p.paint('cream_trim', 0xc4b28a, 'Stone'),
  roof: p.paint('garden_roof', 0x4c8a5c, 'Wood'),
  colour: p.paint('garden_green', 0x3f7a52, 'Wood'),
  flowers: true,
};
export const HARBOUR: Style = {
  walls: p.paint('whitewash', 0xf4f2ea, 'Plaster'),
  stone: p.paint('limed_stone', 0xe9e7de, 'Stone'),
  trim: p.paint('harbour_trim', 0x9ba3a8, 'Stone'),
  roof: p.paint('harbour_roof', 0x2f6ea6, 'Wood'),
  colour: p.paint('harbour_blue', 0x2f6fb8, 'Wood'),
};
/** The same houses stand in several lands, and each roofs them with what it has: see `dyesFor`. */
export const VILLAGE: Style = { ...HARBOUR, roof: p.paint('village_roof', 0xffffff, 'Roof') };
export const EMBER: Style = {
  walls: p.paint('tarred_boards', 0x4a3c38, 'Wood'),
  stone: p.paint('sooty_stone', 0x5d5352, 'Stone'),
  trim: p.paint('ember_trim', 0x3a3334, 'Stone'),
  roof: p.paint('ember_roof', 0xa33a28, 'Wood'),
  colour: p.paint('ember_red', 0xb03528, 'Wood'),
};

/** These houses are large: a cottage's shingles would be lost on them, and cost three times the triangles. */
const GRAIN = 1.6;
const WINDOW_SPACING = 2.3; // yards

export interface Hall {
  width: number;
  depth: number;
  ridge: number;
  storeys?: 1 | 2;
  dormers?: number;
  /** The front's, in yards. 0: none. */
  door?: number;
  smokes?: boolean;
}

function across(length: number): number[] {
  const count = Math.floor((length - 2.2) / WINDOW_SPACING);
  return count < 2 ? [0] : spread(-(count - 1) / 2, (count - 1) / 2, count).map((k) => k * WINDOW_SPACING * 1.1);
}

/** A house with its ridge along x and its door toward +z. */
export function hall(model: SolidModel, style: Style, plan: Hall): WallPlace {
  const { width, depth, ridge, storeys = 1, dormers = 0, door = 1.4, smokes = true } = plan;
  const { roof, walls, colour: shutters } = style;
  const eaves = storeys === 2 ? 5.8 : 3.5;
  const upperFloor = storeys === 2 ? 3.3 : undefined;
  const on = raiseShell(model, { width, depth, eaves, ridge, upperFloor, roof, walls, grain: GRAIN, sag: 0.02 });
  if (door) {
    archedDoor(model, on('front', 0, TERRACE), door, Math.min(2.7, 1.6 * door), shutters);
    lantern(model, on('front', door / 2 + 0.5, 2.3, 0.25), 0.6);
  }
  for (const side of ['front', 'right', 'back', 'left'] as const) {
    const isGable = side === 'left' || side === 'right';
    const places = across(isGable ? depth : width);
    const flowerBox = style.flowers && side === 'front';
    const beside = bothSides.map((hand) => hand * (door / 4 + width / 4));
    for (const x of side === 'front' && door ? beside : places)
      casement(model, on(side, x, 1.4), { shutters: isGable ? null : shutters, flowerBox });
    if (upperFloor) for (const x of places) casement(model, on(side, x, 4.1), { shutters: isGable ? null : shutters });
    if (isGable && ridge - eaves > 3) casement(model, on(side, 0, eaves + 0.6), { shutters: null });
  }
  for (let k = 0; k < dormers; k++) dormer(model, at((k - (dormers - 1) / 2) * 2.8, eaves + 0.35, depth / 2 - 1), roof);
  if (smokes) chimney(model, at(-width / 4, ridge - 2, -0.8), 2.5, 0.9);
  return on;
}

export function pennant(model: SolidModel, place: Matrix4, height: number, cloth: p.Paint): void {
  model.within(place, () => {
    const [top, drop, fly] = [0.97 * height, 0.3 * height, 0.55 * height];
    model.pole([0, 0, 0], [0, height, 0], 0.02 * height + 0.02, p.timber, { sides: 5 });
    model.sheet(
      spine(0, top, 0, 0, top - drop, 0, fly / 2, top - 0.95 * drop, 0.1 * drop, fly / 2, top - 0.1 * drop, 0.1 * drop),
      cloth,
    );
    model.sheet(
      spine(
        fly / 2,
        top - 0.1 * drop,
        0.1 * drop,
        fly / 2,
        top - 0.95 * drop,
        0.1 * drop,
        fly,
        top - 0.6 * drop,
        -0.1 * drop,
      ),
      cloth,
    );
  });
}

/** A round shaft, slightly battered, with bands, slits and a few stones that stand out. */
export function shaft(model: SolidModel, style: Style, radius: number, height: number, top = 0.9 * radius): void {
  const radiusAt = (y: number) => radius + ((top - radius) * y) / height;
  lathe(model, at(0, 0, 0), [radius + 0.3, 0, radius + 0.2, 1, radiusAt(1.1), 1.1], style.trim, 12);
  const rings = spread(1, height, Math.ceil(height / 2.2));
  lathe(
    model,
    at(0, 0, 0),
    rings.flatMap((y) => [radiusAt(y), y]),
    style.stone,
    12,
  );
  const onWall = (turn: number, y: number) => at(0, y, 0, turn).multiply(at(0, 0, 0.966 * radiusAt(y)));
  for (let y = 4.6; y < height - 2; y += 4.2) {
    const band = radiusAt(y) + 0.12;
    lathe(model, at(0, y - 0.7, 0), [band - 0.15, 0, band, 0.08, band, 0.3, band - 0.2, 0.4], style.trim, 12);
    for (const turn of around(3, y > 8 ? 0.5 : 0)) archedWindow(model, onWall(turn, y), 0.55, 1.4);
  }
  for (let k = 0; k < 0.6 * radius * height; k++) {
    const turn = (Math.floor(12 * model.random()) * Math.PI) / 6;
    model.box(onWall(turn, 1.2 + (height - 2) * model.random()), [0.3 * radius, 0.4, 0.14], style.trim, { vary: 0.15 });
  }
}

/** A fighting top on corbels. */
export function battlement(model: SolidModel, style: Style, y: number, radius: number): void {
  lathe(model, at(0, y - 0.9, 0), [0.78 * radius, 0, radius, 0.9, radius, 1.5, 0, 1.5], style.trim, 12);
  for (const turn of around(8))
    model.box(at(0, y + 0.55, 0, turn).multiply(at(0, 0, radius - 0.35)), [0.42 * radius, 0.9, 0.5], style.stone);
}

/** With its hood it is `height` high. */
export function turret(model: SolidModel, style: Style, place: Matrix4, radius: number, height: number): void {
  const hood = Math.min(2.1 * radius, 0.4 * height);
  model.within(place, () => {
    shaft(model, style, radius, height - hood - 0.5);
    lathe(model, at(0, height - hood - 1.1, 0), [0.88 * radius, 0, 1.08 * radius, 0.6], style.trim, 12);
    model.within(at(0, height - hood - 0.55, 0), () => spire(model, 1.15 * radius, hood, style.roof, 8));
  });
}

/** A stretch of wall along x, with merlons on both faces. */
export function curtain(model: SolidModel, style: Style, length: number, height: number, depth: number): void {
  model.box(at(0, 0, 0), [length, 1.1, depth + 0.4], style.trim);
  model.box(at(0, 0, 0), [length, height - 1.2, depth], style.stone, { bevel: 0, jitter: 0 });
  model.box(at(0, height - 1.4, 0), [length, 0.5, depth + 0.5], style.trim, { closed: true });
  for (const side of bothSides) {
    for (const x of spread(0.7 - length / 2, length / 2 - 0.7, Math.round(length / 2)))
      model.box(at(x, height - 0.9, (side * depth) / 2), [1.1, 0.9, 0.5], style.stone);
    for (let k = 0; k < 0.12 * length * height; k++) {
      const place = at(model.stray(length / 2 - 0.6), 1.2 + (height - 3.2) * model.random(), (side * depth) / 2);
      model.box(place, [0.9, 0.4, 0.14], style.trim, { vary: 0.15 });
    }
  }
}
