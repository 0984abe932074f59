// Where the people of the garden, the harbour and the ash live and work.

import { fourCorners } from '../solid/block';
import { at } from '../solid/faces';
import { coals } from '../solid/fires';
import { lathe, spine } from '../solid/lathe';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { banner, barrel, crate, sack, shield, wheel, woodpile } from '../solid/wares';
import { archedDoor, archedWindow, chimney, ivy } from '../town/fittings';
import { wallsOf } from '../town/masonry';
import { gableRoof, spire } from '../town/roofs';
import { raiseShell, TERRACE } from '../town/shell';
import { hullRibs } from './boats';
import { hall, pennant, type Style, shaft, turret } from './styles';

type Builder = (model: SolidModel) => void;
const gableToFront = at(0, 0, 0, -Math.PI / 2);

/** A roof on four posts. */
function shed(model: SolidModel, style: Style, width: number, depth: number, ridge: number): void {
  const eaves = Math.min(ridge - 1.2, Math.max(2.8, 0.6 * ridge));
  for (const [x, z] of fourCorners) {
    const [px, pz] = [x * (width / 2 - 0.4), z * (depth / 2 - 0.5)];
    model.beam([px, 0, pz], [px, eaves + 0.3, pz], 0.3);
    model.beam([px, eaves - 0.9, pz], [px - 0.9 * x, eaves + 0.1, pz], 0.18);
  }
  gableRoof(model, { length: width, run: depth / 2, eaves, ridge, paint: style.roof, shingle: 1.5, sag: 0.02 });
}

export const cottage =
  (style: Style, ridge: number): Builder =>
  (model) => {
    const storeys = ridge > 9 ? 2 : 1;
    const on = hall(model, style, { width: 7.8, depth: 6.2, ridge, storeys, dormers: 3 - storeys });
    barrel(model, on('right', -1.5, TERRACE, 0.2), 0.8);
    if (style.flowers) ivy(model, on('left', 1.2, TERRACE, 0.1), 1.6, 3);
  };

/** Narrow and tall, with a low wing. */
export const wingedHouse =
  (style: Style, ridge: number): Builder =>
  (model) => {
    model.within(at(-1.4, 0, 0).multiply(gableToFront), () => {
      const on = hall(model, style, { width: 6.8, depth: 5.6, ridge, storeys: 2, door: 0 });
      woodpile(model, on('back', 0, TERRACE, 0.2), 6, 3);
    });
    model.within(at(2, 0, 0.2), () =>
      hall(model, style, { width: 4.4, depth: 5.4, ridge: 5.6, door: 1.2, smokes: false }),
    );
  };

export const tavern =
  (style: Style, ridge: number): Builder =>
  (model) => {
    const on = hall(model, style, { width: 9.2, depth: 7.2, ridge, storeys: 2, dormers: 2, door: 1.8 });
    // The sign of the house is a cask as tall as a man.
    barrel(model, on('front', 0, 4.5, 0).multiply(at(0, 0, 0, 0, Math.PI / 2)), 1.1);
    for (const z of [-1.7, -0.8]) barrel(model, on('right', z, TERRACE, 0.2));
    for (const x of [-3.6, 3.6]) banner(model, on('front', x, 5.5, 0.2), 0.8, 2, style.colour);
  };

export const market =
  (style: Style): Builder =>
  (model) => {
    model.box(at(0, 0, 0), [7.2, 0.25, 5.4], style.trim);
    shed(model, style, 7.4, 5.6, 5.4);
    model.within(at(0, 5.2, 0), () => spire(model, 0.6, 1.1, style.roof));
    const goods = [p.pumpkin, p.paleLeaf, p.blossom, p.saffron];
    for (const side of bothSides) {
      model.box(at(0, 0.25, 1.7 * side), [5, 0.85, 1], p.oak);
      for (const [k, x] of spread(-2.1, 2.1, 8).entries()) {
        model.lump(at(x, 1.25, 1.7 * side), [0.26, 0.2, 0.34], goods[k % 4]);
        const cloth = spine(
          x - 0.3,
          3.2,
          2.75 * side,
          x + 0.3,
          3.2,
          2.75 * side,
          x + 0.3,
          2.7,
          2.8 * side,
          x - 0.3,
          2.7,
          2.8 * side,
        );
        model.sheet(cloth, k % 2 ? p.linen : style.colour);
      }
      crate(model, at(3 * side, 0.25, 0.4 * side, 0.4));
      sack(model, at(2.9 * side, 0.25, -0.7 * side));
    }
  };

/** A house, and beside it a roof to work under. */
export const workshop =
  (style: Style, ridge: number, forge: boolean): Builder =>
  (model) => {
    model.within(at(-1.7, 0, 0), () => hall(model, style, { width: 6, depth: 6.4, ridge, dormers: 1, smokes: !forge }));
    model.within(at(2.9, 0, 0), () => {
      shed(model, style, 3.8, 5.4, 4.6);
      model.box(at(0.2, 0, -1.2), [2.2, 1, 1.5], forge ? p.greyStone : p.oak);
      barrel(model, at(1, 0, 1.6));
      if (!forge) {
        wheel(model, at(-0.4, 0.8, 1.2, 0.5, -0.2), 0.8);
        woodpile(model, at(0.2, 1, -1.2), 5, 2, 1.2);
        return;
      }
      coals(model, at(0.2, 0.98, -0.85), [0.8, 0.34], p.darkStone);
      chimney(model, at(0.2, 1, -1.7), ridge - 0.4, 1.2);
      lathe(model, at(-0.4, 0, 1), [0.4, 0, 0.35, 0.5, 0, 0.5], p.bark);
      model.box(at(-0.4, 0.5, 1), [0.5, 0.4, 0.25], p.iron, { taper: 1.7, closed: true });
    });
  };

export const church =
  (style: Style): Builder =>
  (model) => {
    model.within(at(0, 0, -0.9).multiply(gableToFront), () => {
      const on = raiseShell(model, { ...style, width: 7.4, depth: 6.6, eaves: 5.2, ridge: 9.6, grain: 1.6, sag: 0.01 });
      for (const side of ['front', 'back'] as const)
        for (const along of [-1.9, 0, 1.9]) archedWindow(model, on(side, along, 1.7), 0.8, 2.6);
      archedWindow(model, on('left', 0, 2), 1.3, 3);
    });
    turret(model, style, at(0, 0, 2.7), 1.8, 15.2);
    archedDoor(model, at(0, 0.1, 4.65), 1.3, 2.6, style.colour, p.gold);
  };

export const townhall =
  (style: Style): Builder =>
  (model) => {
    const on = hall(model, style, { width: 10.4, depth: 7.6, ridge: 9.8, storeys: 2, dormers: 3, door: 2 });
    for (const x of [-1.4, 1.4]) banner(model, on('front', x, 5.6, 0.2), 0.9, 2.2, style.colour);
    model.box(at(0, 8.4, 0), [2.4, 3.6, 2.4], style.walls);
    const clock = wallsOf(2.4, 2.4);
    for (const side of ['front', 'right', 'back', 'left'] as const) {
      model.disc(clock(side, 0, 10.9), 0.8, 0.08, p.gold);
      model.within(clock(side, 0, 10.9, 0.1), () => {
        model.beam([0, 0, 0], [0, 0.62, 0], 0.09, p.iron);
        model.beam([0, 0, 0], [0.4, -0.2, 0], 0.09, p.iron);
      });
    }
    model.within(at(0, 12, 0), () => spire(model, 1.6, 2.6, style.roof));
  };

/** A hull in frame on its slip, beside the shipwright's house and under his crane. */
export const shipyard =
  (style: Style): Builder =>
  (model) => {
    model.within(at(-2.7, 0, 0).multiply(gableToFront), () =>
      hall(model, style, { width: 7.6, depth: 5.2, ridge: 8.8, storeys: 2, door: 0 }),
    );
    archedDoor(model, at(-2.7, TERRACE, 3.3), 1.5, 2.4, style.colour);
    for (const z of spread(-3.2, 3.2, 5)) model.beam([0.4, 0.15, z], [5, 0.15, z], 0.3, p.driftwood);
    model.within(at(2.7, 0.4, 0), () => hullRibs(model));
    model.pole([4.9, 0, -3.3], [4.9, 10, -3.3], 0.22, p.oak, { taper: 0.7 });
    model.beam([4.9, 6.4, -3.3], [2.7, 9, 0.5], 0.24, p.oak);
    model.beam([4.9, 9.8, -3.3], [2.7, 9, 0.5], 0.06, p.sacking);
    model.beam([2.7, 9, 0.5], [2.7, 5.4, 0.5], 0.06, p.sacking);
    model.beam([1.4, 5.3, 0.2], [4, 5.4, 0.8], 0.3, p.paleWood);
  };

export const stables =
  (style: Style): Builder =>
  (model) => {
    const on = hall(model, style, { width: 9, depth: 6.2, ridge: 7.2, dormers: 1, door: 2.6, smokes: false });
    model.lump(on('right', 0, 0.6, 0.1), [1.2, 0.7, 0.4], p.straw);
    model.hoop(on('front', 0, 3.2, 0.15), 0.25, 0.07, 0.06, p.gold, 7);
    model.box(at(0, 6.8, 0), [1, 0.9, 1], style.walls);
    model.within(at(0, 7.6, 0), () => spire(model, 0.8, 1, style.roof));
  };

/** Its sails are a model of their own, which turns. */
export const windmill =
  (style: Style): Builder =>
  (model) => {
    shaft(model, style, 3.3, 8.8, 2.1);
    archedDoor(model, at(0, 0.1, 3.45), 1.4, 2.5, style.colour);
    model.within(at(0, 8.6, 0), () => spire(model, 2.6, 2.8, style.roof, 8));
    model.pole([0, 8.4, 1], [0, 8.4, 3.7], 0.25, p.timber);
    for (const turn of [0.7, 0.95, -0.8]) sack(model, at(0, 0, 0, turn).multiply(at(0, 0, 3.7)));
  };

export function sails(model: SolidModel): void {
  model.disc(at(0, 5, -0.15), 0.45, 0.35, p.timber, 8);
  for (const turn of around(4)) {
    model.within(at(0, 5, 0, 0, 0, turn), () => {
      model.beam([0, 0, 0], [0, 5, 0], 0.18, p.oak);
      for (const y of spread(1.2, 4.9, 5)) model.beam([-0.1, y, 0.05], [1.3, y, 0.05], 0.08);
      model.sheet(spine(0.1, 1.2, -0.03, 1.25, 1.2, -0.03, 1.25, 4.9, -0.03, 0.1, 4.9, -0.03), p.awning);
    });
  }
}

export const barracks =
  (style: Style): Builder =>
  (model) => {
    model.within(at(-0.5, 0, 0.3), () => {
      const on = hall(model, style, { width: 8, depth: 6.2, ridge: 9.4, storeys: 2, door: 1.8 });
      for (const x of [-2.9, 2.9]) shield(model, on('front', x, 4.6, 0.14), 0.5, style.colour);
      banner(model, on('front', 0, 5.7, 0.2), 1.1, 2.2, style.colour);
    });
    turret(model, style, at(2.9, 0, -1.7), 1.6, 11.6);
    pennant(model, at(2.9, 11, -1.7), 1.6, style.colour);
  };
