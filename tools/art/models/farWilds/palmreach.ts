import { hull } from '../estates/boats';
import { bough, streamer, tatters } from '../solid/boughs';
import { at, type Triple } from '../solid/faces';
import { looseStones, moss } from '../solid/growth';
import { lathe, petal, spine } from '../solid/lathe';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { barrel, crate } from '../solid/wares';

const greens = [0x3f9a44, 0x58b048, 0x2f7f45].map((hex, k) => p.paint(`frond_${k}`, hex, 'Leaves'));
const palmBark = p.paint('palm_bark', 0xa08560, 'Bark');
const idolStone = p.paint('idol_stone', 0x7f9a88, 'Stone');
const jade = p.paint('jadeGlow', 0x60f0c0, null);

/** Arches out toward +z, and is folded down along its rib. */
function frond(model: SolidModel, length: number, rise: number, width: number, paint: p.Paint): void {
  const rib = [0, 0.3, 0.65, 1].map((out): Triple => [0, length * (rise * out - 0.75 * out * out), length * out]);
  const halves = [0.1, 1, 0.85, 0].map((share) => share * width);
  for (const side of bothSides) {
    const edge = rib.map(([, y, z], k): Triple => [side * halves[k], y - 0.5 * halves[k], z]);
    for (let k = 1; k < rib.length; k++)
      model.blade([rib[k - 1], rib[k], ...(k < 3 ? [edge[k]] : []), edge[k - 1]], paint, 0.75 + 0.08 * k + 0.06 * side);
  }
}

export function palm(model: SolidModel): void {
  const rings = [0, 0.08, 0.35, 0.68, 1];
  for (let k = 1; k < rings.length; k++) {
    const [from, to] = [rings[k - 1], rings[k]].map((up): Triple => [Math.sin(3.14 * up) * 0.5, 7.5 * up, 0]);
    model.pole(from, to, k === 1 ? 0.42 : 0.32 - 0.035 * k, palmBark, { taper: k === 1 ? 0.6 : 0.87, sides: 5 });
  }
  for (const [k, turn] of around(9).entries())
    model.within(at(0, 7.5, 0, turn), () => frond(model, k % 2 ? 3.6 : 3, k % 2 ? 0.45 : 0.95, 0.6, greens[k % 3]));
  lathe(model, at(0, 6.95, 0), [0, 0, 0.42, 0.25, 0, 0.6], p.leather, 4);
}

/** On her side in the sand, with her mainmast down to a stump. */
export function pearlwake(model: SolidModel): void {
  model.within(at(0, 0, 0, 0, -0.1, 0.42), () => {
    hull(model, { length: 20, beam: 7.5, depth: 4.6 }, [p.timber, p.driftwood, p.oak, p.driftwood, p.teal], 0.8);
    model.box(at(0, 3.8, -7), [4.8, 2.6, 4], p.oak);
    for (const x of [-1.4, 0, 1.4]) model.box(at(x, 4.9, -9.03), [0.8, 0.9, 0.08], p.gloom);
    model.pole([0, 3.6, 3], [0, 13, 3], 0.3, p.driftwood, { taper: 0.6 });
    model.pole([0, 3.6, -2.5], [0, 7, -2.5], 0.34, p.driftwood, { ends: p.paleWood });
    model.pole([-3.4, 11.2, 3.3], [3.4, 11.6, 3.3], 0.14, p.timber);
    tatters(model, at(0, 11.3, 3.5), 6.2, 5.4, p.linen);
    model.pole([0, 5.4, 9], [0, 7, 12.5], 0.2, p.oak);
    model.lump(at(0, 5.6, 10), [0.6, 0.6, 0.6], p.linen, { rough: 0 });
    for (const side of bothSides) for (const z of [-3, 1, 4]) streamer(model, [3.6 * side, 4.6, z], 2.2, 0.8, moss);
  });
  model.pole([-3, 0.6, -2], [-7.5, 0.1, -6], 0.3, p.driftwood, { taper: 0.6 });
  crate(model, at(-5.4, 0, 1, 0.5, 0.2), 1.1);
  barrel(model, at(-5.6, 0.4, 3.4, 0, 1.5));
}

/** A head as large as a house, sunk to its chin, and one hand that still reaches out of the ground. */
export function sunkenIdol(model: SolidModel): void {
  looseStones(model, [4, 3], 12, 1, [idolStone]);
  model.within(at(0, -0.4, 0, 0, -0.08, 0.12), () => {
    model.box(at(0, 0, 0), [6.2, 7.4, 5], idolStone, { bevel: 0.6, taper: 0.92 });
    model.box(at(0, 7.2, 0), [7, 1.2, 5.6], idolStone, { bevel: 0.2, closed: true });
    model.box(at(0, 5.4, 2.4), [5.4, 0.7, 0.9], idolStone, { closed: true });
    model.box(at(0, 2.7, 2.6), [1.7, 2.8, 1.4], idolStone, { taper: 0.5, closed: true });
    model.box(at(0, 1.1, 2.45), [3.2, 0.9, 0.2], p.gloom);
    for (const x of spread(-1.2, 1.2, 4)) model.box(at(x, 1.55, 2.55), [0.5, 0.45, 0.2], p.bone, { closed: true });
    for (const ray of spread(-1, 1, 5))
      model.box(at(2.6 * ray, 8.3, 1.6, 0, 0, -0.35 * ray), [1.1, 2.6 - Math.abs(ray), 0.6], p.gold, { taper: 0.25 });
    for (const side of bothSides) {
      model.disc(at(1.55 * side, 4.6, 2.35), 0.72, 0.2, jade, 6);
      model.hoop(at(3.3 * side, 3.2, 0.6, Math.PI / 2), 1.1, 0.4, 0.4, p.gold, 8);
      streamer(model, [2.8 * side, 7.3, 2.8], 4.2, 1, greens[0]);
    }
  });
  for (const [k, x] of spread(5.6, 7.7, 4).entries())
    bough(model, spine(x, 0, 2, x, 2 + 0.4 * (k % 3), 2.1, x, 3 + 0.4 * (k % 3), 3), 0.36, idolStone, { tip: 0.8 });
  for (const turn of around(4)) petal(model, at(-3, 0, 2.6, turn), 1.8, 0.7, greens[1]);
}
