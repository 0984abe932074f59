import { bank } from '../highwatch/snowfall';
import { bough, tusk } from '../solid/boughs';
import { at } from '../solid/faces';
import { tussock } from '../solid/growth';
import { lathe, shard, spine } from '../solid/lathe';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { crate, sack } from '../solid/wares';

const basalt = p.paint('basalt', 0x4a4044, 'Rock');
const bloodglass = p.paint('bloodglassGlow', 0xe02a38, null);
const darkGlass = p.paint('dark_glass', 0x7a1624, 'Metal');
const snow = p.paint('snow', 0xf2f6fb, 'Plaster');
const ice = p.paint('ice', 0x9fd6f0, 'Metal');
const aurora = p.paint('auroraGlow', 0x70f0c0, null);

/** One yard across: its spot gives it its size. */
export function basaltColumns(model: SolidModel): void {
  for (let k = 0; k < 9; k++) {
    const [out, height] = [0.125 * Math.sqrt(k), 0.62 - 0.06 * k + model.stray(0.03)];
    const place = at(out * Math.sin(2.4 * k), 0, out * Math.cos(2.4 * k), k);
    lathe(model, place, [0.125, 0, 0.115, height, 0, height + 0.01], basalt, 6);
  }
}

/** Likewise. */
export function bloodglassShards(model: SolidModel): void {
  shard(model, at(0, -0.1, 0, 0, 0.1), 0.95, 0.13, bloodglass);
  for (const [k, turn] of around(6).entries())
    shard(
      model,
      at(0, -0.05, 0, turn).multiply(at(0, 0, 0.14, 0, 0.45 + 0.2 * (k % 2))),
      0.62 - 0.12 * (k % 2),
      0.085,
      k % 3 ? darkGlass : bloodglass,
    );
}

export function ashThorn(model: SolidModel): void {
  const charred = p.paint('charred', 0x3a2c26, 'Bark');
  tussock(model, at(0, 0, 0), 0.7, p.straw, 6);
  for (const turn of around(3))
    model.within(at(0, 0, 0, turn), () =>
      bough(model, spine(0, 0, 0, 0.1, 0.7, 0.3, -0.1, 1.3, 0.6), 0.06, charred, { sides: 3 }),
    );
}

/** What is left of one who came to lay here, long ago. */
export function drakeSkeleton(model: SolidModel): void {
  const back = spine(0, 0.3, -10, 1, 1.6, -6, 0, 4.4, -2, 0, 4.8, 2, 0, 3, 5.4, 0, 1.4, 7.4);
  bough(model, back.toReversed(), 0.55, p.bone, { tip: 0.2 });
  for (const [k, z] of spread(-3, 3.4, 6).entries()) {
    for (const turn of [0, Math.PI])
      tusk(model, at(0, 0, z, turn).multiply(at(2.7, 0, 0, 0, 0, -0.25)), 5.8, 0.24, { sweep: 1.75 });
    shard(model, at(0, 4.6, z), 1.3 + 0.3 * (k % 2), 0.2, p.bone);
  }
  model.box(at(0, 1.1, 7, 0, 1.75), [1.9, 3.6, 1.5], p.bone, { taper: 0.5, bevel: 0.25, closed: true });
  for (const side of bothSides) {
    bough(model, spine(0.7 * side, 1.7, 7.4, 1.5 * side, 2.8, 6.2, 1.6 * side, 4, 5.6), 0.3, p.bone);
    model.lump(at(0.78 * side, 1.3, 8.1), [0.2, 0.3, 0.4], p.gloom);
  }
}

export function snowDrift(model: SolidModel): void {
  bank(model, at(0, 0, -0.15), 3.2, [1.2, 0.8], 0.55);
  for (const x of [-0.5, 0.2, 0.7]) model.blade(spine(x, 0.3, 0, x + 0.05, 0.3, 0, x + 0.25, 1.1, 0.1), p.straw);
}

export function iceCrystals(model: SolidModel): void {
  shard(model, at(0, -0.2, 0), 1.7, 0.22, p.crystal);
  for (const turn of around(4)) shard(model, at(0, -0.1, 0, turn, 0.6), 1.15, 0.17, ice);
}

export function frozenReeds(model: SolidModel): void {
  const rime = p.paint('rime', 0xd5e6ee, 'Leaves');
  tussock(model, at(0, 0, 0), 1.8, rime, 8);
  for (const turn of around(3)) {
    const stalk = at(0, 0, 0, turn, 0.16);
    shard(model, stalk, 1.7, 0.035, rime);
    shard(model, stalk.clone().multiply(at(0, 1.5, 0)), 0.6, 0.08, ice);
  }
}

/** A stream that the cold caught as it fell. */
export function frozenFall(model: SolidModel): void {
  for (const [x, height, z] of spine(-3, 6.5, 0, 0, 9, -0.6, 3, 7.4, 0)) {
    model.box(at(x, 0, z, model.stray(0.2)), [3.8, height, 3.6], p.greyStone, {
      taper: 0.75,
      jitter: 0.06,
      bevel: 0.3,
    });
    model.lump(at(x, height, z), [1.8, 0.45, 1.7], snow);
    for (const aside of [-0.9, 0, 0.9]) {
      const fall = x === 0 ? height : height * (0.4 + 0.3 * model.random());
      lathe(model, at(x + aside, height, z + 1.7, 0, 3.08), [0, -0.2, 0.6, 0.3, x === 0 ? 0.7 : 0, fall], ice, 5);
    }
  }
}

/** A needle that keeps a little of the sky's light. */
export function auroraStone(model: SolidModel): void {
  model.lump(at(0, 0, 0), [1.1, 0.4, 1], snow);
  for (const [k, y] of [0, 1.5, 2.8].entries()) {
    const radius = 0.8 - 0.15 * k;
    lathe(model, at(0, y, 0, k), [radius, 0, radius - 0.08, 1.3 - 0.1 * k, 0, 1.35 - 0.1 * k], p.darkStone, 5);
    lathe(model, at(0, y + 1.15 - 0.1 * k, 0), [radius - 0.25, 0, radius - 0.25, 0.4], aurora, 5);
  }
  shard(model, at(0, 4, 0), 1.6, 0.3, aurora);
}

export function sledge(model: SolidModel): void {
  for (const side of bothSides) {
    bough(
      model,
      spine(0.5 * side, 0.06, -1.3, 0.5 * side, 0.06, 1, 0.5 * side, 0.35, 1.5, 0.5 * side, 0.8, 1.5),
      0.07,
      p.timber,
      { tip: 0.8, sides: 4 },
    );
    for (const z of [-0.9, 0.7]) model.beam([0.5 * side, 0, z], [0.5 * side, 0.4, z], 0.08);
  }
  model.box(at(0, 0.38, -0.1), [1.2, 0.08, 2.2], p.oak, { closed: true });
  crate(model, at(0, 0.46, -0.6), 0.8);
  sack(model, at(0, 0.46, 0.4));
  model.lump(at(0, 1.28, -0.6), [0.44, 0.1, 0.44], snow);
}
