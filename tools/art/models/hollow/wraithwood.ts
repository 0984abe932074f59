import { bough, streamer } from '../solid/boughs';
import { at, type Triple } from '../solid/faces';
import { looseStones } from '../solid/growth';
import { lathe, petal, shard, spine } from '../solid/lathe';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { skull } from '../solid/wares';

const blackWood = p.paint('black_wood', 0x4a443e, 'Bark');
const lichen = p.paint('lichen', 0x8fa088, 'Leaves');
const corpseLight = p.paint('corpseGlow', 0x9cf2c0, null);

export function crow(model: SolidModel, [x, y, z]: Triple, turn: number): void {
  model.within(at(x, y, z, turn), () => {
    lathe(model, at(0, 0.1, -0.45, 0, 1.1), [0, 0, 0.2, 0.5, 0.12, 0.8, 0, 0.85], p.gloom, 5);
    model.lump(at(0, 0.58, 0.3), [0.14, 0.14, 0.15], p.gloom);
    lathe(model, at(0, 0.57, 0.4, 0, 1.6), [0.05, 0, 0, 0.24], p.saffron, 3);
  });
}

/** Two dead trees with a beam between them, and never without its watchers. */
export function crowgate(model: SolidModel): void {
  for (const side of bothSides) {
    bough(model, spine(5 * side, 0, 0, 4.6 * side, 3.5, 0.2, 4.9 * side, 7, 0, 5.8 * side, 10, 0), 0.75, blackWood, {
      tip: 0.15,
      sides: 6,
    });
    bough(model, spine(4.8 * side, 5.6, 0, 3.4 * side, 8.4, 0.3, 2.2 * side, 9.6, 0), 0.3, blackWood);
    model.within(at(5 * side, 0, 0), () => looseStones(model, [1, 1], 5, 0.6, [p.darkStone]));
    model.beam([2.6 * side, 6.6, 0], [2.6 * side, 5.4, 0], 0.05, p.iron);
    shard(model, at(2.6 * side, 4.55, 0), 0.8, 0.22, corpseLight);
    for (const turn of around(2)) model.hoop(at(2.6 * side, 4.95, 0, turn / 2), 0.48, 0.05, 0.05, p.iron, 6);
  }
  model.pole([-5.8, 6.8, 0], [5.8, 6.6, 0], 0.32, blackWood);
  for (const turn of [0, Math.PI]) skull(model, at(0, 6.2, 0, turn).multiply(at(0, 0, 0.35)), 0.8);
  for (const x of spread(-3.8, 3.8, 7)) {
    crow(model, [x + model.stray(0.3), 6.95, 0], model.stray(3));
    streamer(model, [x + 0.5, 6.5, 0], 1 + model.random(), 0.5, lichen);
  }
}

export function gallows(model: SolidModel): void {
  looseStones(model, [0.6, 0.6], 6, 0.4, [p.darkStone]);
  model.beam([0, 0, 0], [0.1, 5, 0], 0.3, blackWood);
  model.beam([-0.3, 4.8, 0], [2, 4.9, 0], 0.26, blackWood);
  model.beam([0.1, 3.7, 0], [1.1, 4.8, 0], 0.16, blackWood);
  model.beam([1.8, 4.8, 0], [1.8, 3.9, 0], 0.05, p.iron);
  for (const turn of around(6))
    model.within(at(1.8, 2.3, 0, turn), () =>
      bough(model, spine(0, 0, 0.4, 0, 1.2, 0.42, 0, 1.6, 0), 0.03, p.iron, { tip: 1, sides: 3 }),
    );
  lathe(model, at(1.8, 2.25, 0), [0, 0, 0.45, 0, 0, 0.08], p.iron, 6);
  skull(model, at(1.8, 2.33, 0), 0.36);
  crow(model, [1, 5, 0], 0.5);
}

export function bramble(model: SolidModel): void {
  for (const turn of around(4))
    model.within(at(0, 0, 0, turn + model.stray(0.4)), () => {
      bough(model, spine(0, 0, 0, 0.1, 1.1, 0.5, 0.3, 0.5, 1.3), 0.05, blackWood, { sides: 3 });
      petal(model, at(0.1, 0.9, 0.45), 0.6, 1.1, lichen);
    });
}

export function corpseCandles(model: SolidModel): void {
  lathe(model, at(0, 0, 0), [0.5, 0, 0.36, 0.3, 0.33, 0.75, 0, 0.6], blackWood, 5);
  for (const [k, turn] of around(4).entries())
    lathe(model, at(0, 0.2 + 0.16 * k, 0, turn).multiply(at(0, 0, 0.4)), [0, 0, 0.2, 0.04, 0, 0.14], corpseLight, 4);
}
