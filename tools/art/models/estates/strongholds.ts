// Castles, towers and tents.

import { fourCorners } from '../solid/block';
import { at } from '../solid/faces';
import { lathe, spine } from '../solid/lathe';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { banner, shield, wheel } from '../solid/wares';
import { archedDoor, archedWindow } from '../town/fittings';
import { wallsOf } from '../town/masonry';
import { spire } from '../town/roofs';
import { battlement, curtain, pennant, type Style, shaft, turret } from './styles';

type Builder = (model: SolidModel) => void;

/** A square ward with a turret at each corner, and a keep that rises out of it in two stages. */
export const castle =
  (style: Style, height: number): Builder =>
  (model) => {
    const [half, wall] = [4.4, 0.32 * height];
    for (const turn of around(4))
      model.within(at(0, 0, 0, turn).multiply(at(0, 0, half)), () => curtain(model, style, 2 * half, wall, 1.2));
    for (const [x, z] of fourCorners)
      turret(model, style, at(x * half, 0, z * half), 1.55, (z > 0 ? 0.52 : 0.6) * height);
    shaft(model, style, 3.7, 0.6 * height);
    battlement(model, style, 0.6 * height, 4);
    turret(model, style, at(0, 0.6 * height, 0), 2.3, 0.35 * height);
    pennant(model, at(0, 0.92 * height, 0), 0.08 * height, style.colour);
    const on = wallsOf(2 * half + 1.2, 2 * half + 1.2);
    archedDoor(model, on('front', 0, 0.1, 0.22), 2.4, 3.8, style.colour, p.gold);
    for (const side of ['front', 'right', 'back', 'left'] as const) {
      for (const x of [-2, 2]) banner(model, on(side, x, wall - 1.6, 0.15), 1, 3, style.colour, p.gold);
      archedWindow(model, on(side, 0, wall - 3.8), 0.9, 1.8);
    }
  };

export const tower =
  (style: Style): Builder =>
  (model) => {
    shaft(model, style, 3.4, 10.2);
    battlement(model, style, 10.2, 3.9);
    turret(model, style, at(0, 10.2, 0), 2.1, 6.6);
    archedDoor(model, at(0, 0.1, 3.55), 1.4, 2.5, style.colour);
  };

export const catapultTower =
  (style: Style): Builder =>
  (model) => {
    shaft(model, style, 3.3, 7.6);
    battlement(model, style, 7.6, 3.8);
    archedDoor(model, at(0, 0.1, 3.45), 1.4, 2.5, style.colour);
    for (const side of bothSides) {
      model.beam([0.8 * side, 8.6, -1.8], [0.8 * side, 8.6, 1.8], 0.3, p.oak);
      model.beam([0.8 * side, 8.6, 0.9], [0.8 * side, 10.4, 0.3], 0.26, p.oak);
      wheel(model, at(1.05 * side, 8.8, -1, Math.PI / 2), 0.55);
    }
    model.beam([-0.9, 10.4, 0.3], [0.9, 10.4, 0.3], 0.3);
    model.beam([0, 8.7, 1], [0, 11.4, -1.5], 0.24, p.paleWood);
    model.lump(at(0, 11.5, -1.5), [0.5, 0.45, 0.5], p.greyStone);
  };

/** The stump of a tower, to look out from. */
export const towerBase =
  (style: Style): Builder =>
  (model) => {
    shaft(model, style, 2.4, 6.5);
    battlement(model, style, 6.5, 2.7);
    archedDoor(model, at(0, 0.1, 2.55), 1.2, 2.3, style.colour);
    banner(model, at(0, 5.6, 2.4), 1, 2, style.colour);
  };

/** A hut on braced legs. */
export const watchtower =
  (style: Style, height: number): Builder =>
  (model) => {
    const floor = height - 4.6;
    for (const turn of around(4)) {
      model.within(at(0, 0, 0, turn), () => {
        model.box(at(1.9, 0, 1.9), [0.8, 0.5, 0.8], style.trim);
        model.beam([1.9, 0, 1.9], [1.5, height - 2.2, 1.5], 0.36);
        for (const side of bothSides) model.beam([1.85 * side, 0.6, 1.85], [-1.6 * side, floor, 1.6], 0.18);
        for (const x of spread(-1.6, 1.6, 6))
          model.box(at(x, floor, 1.9), [0.62, 1.2, 0.12], style.walls, { vary: 0.15, closed: true });
        shield(model, at(0, floor + 0.6, 2), 0.42, style.colour);
      });
    }
    model.box(at(0, floor - 0.2, 0), [4.1, 0.25, 4.1], p.oak, { closed: true });
    for (const y of spread(0.4, floor - 0.4, Math.round(2 * floor)))
      model.beam([-0.35, y, 2.1], [0.35, y, 2.1], 0.09, p.paleWood);
    for (const x of [-0.35, 0.35]) model.beam([x, 0, 2.1], [x, floor, 2.1], 0.1, p.paleWood);
    model.within(at(0, height - 2.4, 0), () => spire(model, 2.3, 1.9, style.roof));
  };

export const wall =
  (style: Style): Builder =>
  (model) => {
    curtain(model, style, 12.25, 8, 2.4);
    for (const turn of [0, Math.PI])
      model.within(at(0, 0, 0, turn), () => {
        for (const x of [-3.6, 3.6]) model.box(at(x, 0, 1.3), [1, 5.4, 0.9], style.trim, { taper: 0.6 });
        banner(model, at(0, 6.3, 1.35), 1.3, 3.2, style.colour, p.gold);
      });
  };

export const pavilion =
  (style: Style): Builder =>
  (model) => {
    for (const [k, turn] of around(12).entries()) {
      const cloth = k % 2 ? p.awning : p.paint('tent_colour', style.colour.hex, 'Cloth');
      model.within(at(0, 0, 0, turn), () => {
        model.face(spine(-0.88, 0, 3.3, 0.88, 0, 3.3, 0.8, 1.9, 3, -0.8, 1.9, 3), k === 0 ? p.gloom : cloth);
        model.sheet(spine(-0.88, 1.85, 3.3, 0.88, 1.85, 3.3, 0.36, 2.75, 1.35, -0.36, 2.75, 1.35), cloth);
        model.face(spine(-0.36, 2.75, 1.35, 0.36, 2.75, 1.35, 0, 3.7, 0), cloth);
        model.sheet(spine(-0.88, 1.85, 3.3, 0, 1.5, 3.32, 0.88, 1.85, 3.3), p.saffron);
        if (k % 2) model.beam([0, 1.85, 3.3], [0, 0, 3.9], 0.05, p.sacking);
      });
    }
    lathe(model, at(0, 3.5, 0), [0.06, 0, 0.06, 0.3, 0.16, 0.42, 0, 0.7], p.gold, 5);
  };
