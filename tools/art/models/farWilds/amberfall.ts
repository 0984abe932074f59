import { hull, openBoat } from '../estates/boats';
import type { LeafyBuilder } from '../foliage/leafage';
import { bough, tatters } from '../solid/boughs';
import { at } from '../solid/faces';
import { coals } from '../solid/fires';
import { looseStones } from '../solid/growth';
import { lathe, shard, spine } from '../solid/lathe';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { barrel, pot } from '../solid/wares';

const basalt = p.paint('monolith', 0x4a4340, 'Rock');
const honey = p.paint('honeyGlow', 0xffb02e, null);
const snuffed = p.paint('snuffed_lamp', 0x6b5c44, 'Wood');

/** Pruned low and round, with a spile in its trunk and a pail under that. */
export const orchardTree: LeafyBuilder = (leafage, model) => {
  lathe(model, at(0, 0, 0), [0.5, 0, 0.32, 0.4, 0.27, 1.9, 0.3, 2.5], p.bark, 7);
  const puffs = around(6).map((turn, k) => ({
    x: 1.18 * Math.sin(turn),
    y: 3 + 0.3 * (k % 2),
    z: 1.18 * Math.cos(turn),
    radius: 0.92,
  }));
  puffs.push({ x: 0.1, y: 3.95, z: 0, radius: 1.15 });
  leafage.bush(puffs, { flat: 0.74, card: 1.5, cards: 20, core: 0.84 }, [0xb85a24, 0xffc84a]);
  for (const { x, y, z } of puffs.slice(0, 6))
    bough(model, spine(0, 1.8, 0, 0.5 * x, 2.3, 0.5 * z, x, y, z), 0.13, p.bark, { sides: 4 });
  for (const turn of around(5))
    lathe(model, at(1.5 * Math.sin(turn), 2.35, 1.5 * Math.cos(turn)), [0, 0, 0.14, 0.13, 0, 0.28], honey, 4);
  model.pole([0, 1.25, 0.2], [0, 1.2, 0.6], 0.05, p.copper, { sides: 4 });
  lathe(model, at(0, 0.6, 0.55), [0, 0, 0.17, 0, 0.22, 0.4], p.paleWood, 6);
  lathe(model, at(0, 0.98, 0.55), [0.21, 0, 0, 0.02], honey, 6);
};

export function floatingLantern(model: SolidModel): void {
  lathe(model, at(0, 0, 0), [0.36, 0, 0.42, 0.08, 0, 0.08], p.oak, 4);
  lathe(model, at(0, 0.08, 0), [0.18, 0, 0.28, 0.3, 0.16, 0.6, 0, 0.6], honey, 6);
}

export function lanternFerry(model: SolidModel): void {
  openBoat({ length: 6, beam: 2.3, depth: 0.9 }, p.redRoof)(model);
  for (const end of bothSides) {
    bough(model, spine(0, 0.9, 2.6 * end, 0, 2.6, 3 * end, 0, 3.1, 3.6 * end), 0.08, p.timber, { tip: 0.5, sides: 4 });
    lathe(model, at(0, 2.25, 3.6 * end), [0, 0, 0.2, 0, 0.36, 0.4, 0.12, 0.82], honey, 6);
    for (const side of bothSides) model.beam([0.95 * side, 0.8, 1.1 * end], [0.95 * side, 2.3, 1.1 * end], 0.08);
    model.sheet(spine(0, 2.9, -1.4, 0, 2.9, 1.4, 1.25 * end, 2.2, 1.4, 1.25 * end, 2.2, -1.4), p.saffron);
  }
}

/** Aground and heeled over, her stern in the mud: half her planks are gone, her awning hangs in rags, her lamp is out. */
export function wreckedFerry(model: SolidModel): void {
  const strakes = [p.oak, p.driftwood, p.oak, p.driftwood, p.redRoof];
  const whole = [0, 1, 1, 2, 1, 2, 4, 5, 5]; // strakes, from the stern on
  model.within(at(0, 0, 0, 0, -0.36, 0.6), () => {
    hull(model, { length: 6, beam: 2.5, depth: 1.2 }, strakes, 0.25, (row, place, side) => {
      return row >= whole[place] + (side < 0 ? 1 : 0);
    });
    bough(model, spine(0, 1.3, 2.7, 0, 2.5, 3), 0.1, p.timber, { tip: 0.8, sides: 4 });
    bough(model, spine(0, 2.5, 3, -0.5, 1.7, 3.6), 0.08, p.timber, { tip: 0.5, sides: 4 });
    lathe(model, at(-0.95, 1, 3.6, 0, 0, -0.62), [0, 0, 0.2, 0, 0.36, 0.4, 0.12, 0.82, 0, 0.82], snuffed, 6);
    for (const side of bothSides) model.beam([1.05 * side, 1, 1.1], [0.95 * side, 2.6, 1.1], 0.1);
    model.beam([1.05, 0.8, -0.9], [1.1, 2.3, -1.2], 0.1);
    model.beam([-1.35, 2.5, 1.1], [1.35, 2.65, 1.1], 0.09);
    tatters(model, at(0, 2.6, 1.1), 2.4, 1.5, p.saffron);
  });
  for (const [x, z, turn] of spine(-2, 1.9, 0.5, 2, 0.4, 1.2, 1.6, -1.4, 0.3))
    model.box(at(x, 0.05, z, turn, 0.1), [0.28, 0.07, 1.5], p.driftwood, { closed: true });
  // What has sunk into the ground would lie on it, pressed flat.
  for (const [paint, faces] of model.parts)
    model.parts.set(
      paint,
      faces.without((corners) => corners.every(({ y }) => y === 0)),
    );
}

/** Amber has run out of its cuts, and down the side that it leans to. */
export function leaningMonolith(model: SolidModel): void {
  looseStones(model, [3, 2.2], 12, 1.1, [basalt]);
  model.within(at(-1.5, -0.5, 0, 0, 0, -0.3), () => {
    model.box(at(0, 0, 0), [3.8, 15, 2.2], basalt, { taper: 0.7, jitter: 0.04, bevel: 0.3 });
    for (const turn of [0, Math.PI]) {
      model.within(at(0, 0, 1.12, 0, -0.022).premultiply(at(0, 0, 0, turn)), () => {
        model.hoop(at(0, 12, 0), 0.8, 0.16, 0.12, honey);
        model.beam([0, 2, 0], [0, 11.2, 0], 0.16, honey);
        for (const [k, y] of spread(3.5, 10, 6).entries())
          model.beam([0, y, 0], [k % 2 ? 0.9 : -0.9, y + 0.8, 0], 0.13, honey);
      });
    }
  });
  for (const [k, x] of [1.6, 2.4, 3.1].entries())
    shard(model, at(x, -0.1, model.stray(0.8), 0, 0, -0.2 * k), 2 - 0.5 * k, 0.4, honey);
}

export function sapKettle(model: SolidModel): void {
  looseStones(model, [0.9, 0.9], 8, 0.4);
  pot(model, at(0, 0.35, 0), 1.3);
  lathe(model, at(0, 1.5, 0), [0.5, 0, 0, 0.04], honey);
  coals(model, at(0, 0.06, 0), [0.5, 0.5], basalt);
  for (const turn of around(3))
    model.lump(at(0.36 * Math.sin(turn), 0.17, 0.36 * Math.cos(turn)), [0.3, 0.42, 0.3], basalt);
  for (const z of [-0.5, 0.5]) barrel(model, at(1.7, 0, z));
}
