// What stands about in yards and on quays.

import { tusk } from '../solid/boughs';
import { at } from '../solid/faces';
import { lathe, spine } from '../solid/lathe';
import * as p from '../solid/paints';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';
import { barrel, crate, sack, shield, wheel, woodpile } from '../solid/wares';
import { openBoat } from './boats';
import { EMBER, GARDEN, HARBOUR, pennant } from './styles';

const fish = p.paint('fish', 0xa9c2cc, 'Metal');

export function hexCannonballs(model: SolidModel): void {
  model.box(at(0, 0, 0), [1.7, 0.15, 1.7], p.timber);
  for (const layer of [0, 1, 2]) {
    const places = layer === 2 ? [0] : spread(0.25 * layer - 0.5, 0.5 - 0.25 * layer, 3 - layer);
    for (const x of places)
      for (const z of places) model.lump(at(x, 0.4 + 0.36 * layer, z), [0.28, 0.28, 0.28], p.iron, { rough: 0 });
  }
}

export function hexWeaponRack(model: SolidModel): void {
  for (const side of bothSides) for (const z of [-0.4, 0.4]) model.beam([side, 0, z], [side, 1.5, 0], 0.13);
  model.beam([-1.1, 1.35, 0], [1.1, 1.35, 0], 0.12, p.oak);
  for (const x of spread(-0.7, 0.7, 4)) {
    model.pole([x, 0, 0.35], [x, 1.9, -0.02], 0.035, p.paleWood);
    lathe(model, at(x, 1.88, -0.02, 0, -0.18), [0.03, 0, 0.1, 0.12, 0, 0.42], p.steel, 4);
  }
  shield(model, at(0.4, 0.42, 0.42, 0, -0.2), 0.4, p.redCloth);
}

export function hexLumber(model: SolidModel): void {
  woodpile(model, at(0, 0, 0), 7, 5, 2);
}

export function hexWheelbarrow(model: SolidModel): void {
  model.box(at(0, 0.35, 0), [0.55, 0.35, 0.8], p.oak, { taper: 1.3, closed: true });
  model.lump(at(0, 0.7, 0), [0.3, 0.16, 0.42], p.soil);
  wheel(model, at(0, 0.25, 0.65, Math.PI / 2), 0.25);
  for (const side of bothSides) {
    model.beam([0.07 * side, 0.25, 0.65], [0.3 * side, 0.6, -1], 0.06);
    model.beam([0.22 * side, 0.45, -0.35], [0.25 * side, 0, -0.4], 0.06);
  }
}

export function hexAnchor(model: SolidModel): void {
  model.box(at(0, 0, 0), [1, 0.25, 0.8], p.greyStone);
  model.pole([0, 0.2, 0], [0, 2, 0], 0.09, p.iron);
  model.hoop(at(0, 2.15, 0), 0.22, 0.07, 0.07, p.iron);
  model.beam([-0.55, 1.75, 0], [0.55, 1.75, 0], 0.14, p.oak);
  for (const turn of [0, Math.PI]) tusk(model, at(0, 0.3, 0, turn, 0, -1.5), 1.2, 0.14, { paint: p.iron });
}

export function hexBoatrack(model: SolidModel): void {
  for (const z of [-0.8, 0.8]) for (const side of bothSides) model.beam([0.7 * side, 0, z], [-0.4 * side, 1, z], 0.12);
  model.within(at(0, 1.55, 0, 0, 0, Math.PI), () =>
    openBoat({ length: 3.2, beam: 1.4, depth: 0.55 }, HARBOUR.colour)(model),
  );
}

export const hexCrateBig = (model: SolidModel) => crate(model, at(0, 0, 0), 1.3);

export function hexCrateOpen(model: SolidModel): void {
  crate(model, at(0, 0, 0), 1);
  for (const x of spread(-0.3, 0.3, 5))
    model.lump(at(x, 1.04, model.stray(0.1), model.stray(0.4)), [0.09, 0.08, 0.34], fish);
}

export function hexSack(model: SolidModel): void {
  sack(model, at(-0.25, 0, 0), 1);
  sack(model, at(0.35, 0, 0.15, 1, 0, -0.2), 0.8);
}

export function hexHaybale(model: SolidModel): void {
  model.pole([-0.7, 0.6, 0], [0.7, 0.6, 0], 0.62, p.straw, { sides: 10, ends: p.thatch });
  for (const x of [-0.35, 0.35]) model.hoop(at(x, 0.6, 0, Math.PI / 2), 0.635, 0.04, 0.07, p.leather);
}

export function hexTrough(model: SolidModel): void {
  for (const side of bothSides) {
    model.box(at(0, 0.2, 0.38 * side), [2.2, 0.7, 0.12], p.oak);
    model.box(at(1.05 * side, 0, 0), [0.14, 1, 0.95], p.timber);
  }
  model.box(at(0, 0.2, 0), [2, 0.55, 0.7], p.water, { closed: true });
}

export const hexBarrel = (model: SolidModel) => barrel(model, at(0, 0, 0), 1.2);

export function hexTarget(model: SolidModel): void {
  for (const foot of spine(-0.6, 0, 0.3, 0.6, 0, 0.3, 0, 0, -0.7)) model.beam(foot, [0, 1.9, -0.1], 0.1);
  for (const [k, paint] of [p.straw, p.redCloth, p.linen, p.redCloth].entries())
    model.disc(at(0, 1.2, 0.12, 0, -0.2), 0.72 - 0.19 * k, 0.16 + 0.015 * k, paint, 12);
  model.pole([0.15, 1.3, 0.25], [0.25, 1.45, 0.75], 0.02, p.paleWood);
}

export const hexFlag = (model: SolidModel) => pennant(model, at(0, 0, 0), 3, GARDEN.colour);
export const hexFlagRed = (model: SolidModel) => pennant(model, at(0, 0, 0), 3, EMBER.colour);
