// What floats. The bow is toward +z.

import { bough } from '../solid/boughs';
import { at, type Triple } from '../solid/faces';
import { lathe, spine } from '../solid/lathe';
import * as p from '../solid/paints';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';
import { barrel, lantern } from '../solid/wares';
import { HARBOUR, pennant } from './styles';

interface Lines {
  length: number;
  beam: number;
  depth: number;
}

/** A point of the hull: `along` from -1 at the transom to 1 at the stem, `up` from the keel to the rail. */
function hullPoint({ length, beam, depth }: Lines, along: number, up: number, side: number): Triple {
  const fullness = along > 0 ? 1 - along ** 2.4 : 1 - 0.4 * along ** 2;
  const sheer = 1 + 0.3 * along ** 2;
  return [side * (beam / 2) * fullness * up ** 0.45, depth * up * sheer, (length / 2) * along * (0.8 + 0.2 * up)];
}

/**
 * Planks from the keel up, seen from both sides, and a floor at the height of `deck`. Where some are `torn` off, by strake
 * and by place from the transom, the ribs are bare.
 */
export function hull(
  model: SolidModel,
  lines: Lines,
  strakes: p.Paint[],
  deck: number,
  torn: (row: number, place: number, side: number) => boolean = () => false,
): void {
  const stations = spread(-1, 1, 9);
  const ups = spread(0, 1, strakes.length + 1);
  for (const side of bothSides) {
    const point = (along: number, up: number) => hullPoint(lines, along, up, side);
    for (const [row, paint] of strakes.entries()) {
      const [low, high] = [ups[row], ups[row + 1]];
      for (let k = 1; k < stations.length; k++) {
        const [aft, fore] = [stations[k - 1], stations[k]];
        if (torn(row, k, side)) continue;
        model.sheet(
          [point(aft, low), point(fore, low), point(fore, high), point(aft, high)],
          paint,
          1 + model.stray(0.06),
        );
      }
      if (side > 0 && !torn(row, 1, side))
        model.sheet(
          [point(-1, low), point(-1, high), hullPoint(lines, -1, high, -1), hullPoint(lines, -1, low, -1)],
          paint,
        );
    }
    for (let k = 1; k < stations.length; k++) {
      const bare = ups.filter((_, row) => torn(Math.min(row, strakes.length - 1), k, side));
      const rib = bare.map((up) => point(stations[k - 1], up));
      if (rib.length > 0) bough(model, rib, 0.1, p.paleWood, { tip: 0.8, sides: 4 });
    }
    bough(
      model,
      stations.filter((_, k) => !torn(strakes.length - 1, k + 1, side)).map((along) => point(along, 1)),
      0.035 * lines.beam,
      p.timber,
      { tip: 1, sides: 4 },
    );
  }
  for (let k = 1; k < stations.length; k++) {
    const edge = (station: number, side: number) => hullPoint(lines, stations[station], deck, side);
    model.sheet([edge(k - 1, -1), edge(k, -1), edge(k, 1), edge(k - 1, 1)], p.paleWood, 0.95 + model.stray(0.08));
  }
}

export function hullRibs(model: SolidModel): void {
  const lines = { length: 7.4, beam: 3.6, depth: 2.6 };
  bough(model, spine(0, 3, -3.7, 0, 0, -3, 0, 0, 3, 0, 3.6, 3.7), 0.17, p.oak, { tip: 1, sides: 4 });
  for (const side of bothSides) {
    for (const along of spread(-0.8, 0.75, 7))
      bough(
        model,
        [0, 0.12, 0.45, 1].map((up) => hullPoint(lines, along, up, side)),
        0.11,
        p.paleWood,
        { tip: 0.8, sides: 4 },
      );
    for (const up of [0.15, 0.3])
      bough(
        model,
        spread(-0.9, 1, 6).map((along) => hullPoint(lines, along, up, side)),
        0.16,
        p.oak,
        { tip: 1, sides: 4 },
      );
  }
}

export function ship(model: SolidModel): void {
  const { colour, walls } = HARBOUR;
  hull(model, { length: 7.6, beam: 3.2, depth: 1.8 }, [p.timber, p.oak, p.oak, walls, colour], 0.8);
  model.box(at(0, 1.5, -2.6), [2, 1.2, 1.7], walls);
  model.box(at(0, 2.7, -2.6), [2.3, 0.16, 2], colour, { closed: true });
  for (const x of [-0.5, 0.5]) model.box(at(x, 2, -3.47), [0.45, 0.45, 0.06], p.pane);
  lantern(model, at(0, 2.86, -3.3), 0.7);
  barrel(model, at(0.6, 1.5, 1.6), 0.7);
  model.pole([0, 1.4, 0.2], [0, 8.3, 0.2], 0.13, p.oak, { taper: 0.6 });
  model.pole([0, 2, 3], [0, 2.9, 4.6], 0.09, p.oak);
  lathe(model, at(0, 7.2, 0.2), [0.1, 0, 0.4, 0.1, 0.45, 0.5], p.oak, 6);
  model.pole([-1.9, 6.9, 0.35], [1.9, 6.9, 0.35], 0.07, p.timber);
  const cloth = (x: number, down: number): Triple => [
    x,
    6.9 - 3.6 * down,
    0.4 + 0.9 * Math.sin(2.4 * down) * (1 - 0.1 * x * x),
  ];
  for (const [k, x] of spread(-1.8, 1.08, 5).entries()) {
    for (const down of [0, 1 / 3, 2 / 3]) {
      const corners = [cloth(x, down), cloth(x, down + 1 / 3), cloth(x + 0.72, down + 1 / 3), cloth(x + 0.72, down)];
      model.sheet(corners, k % 2 ? p.paint('sail_blue', colour.hex, 'Cloth') : p.linen);
    }
  }
  model.sheet(spine(0, 6.4, 1.5, 0.25, 3.1, 2, 0, 3, 4.4), p.linen);
  for (const foot of spine(1.5, 1.9, -0.8, -1.5, 1.9, -0.8, 0, 2.9, 4.5, 0, 2.8, -2.4))
    model.beam(foot, [0, 7.2, 0.2], 0.04, p.sacking);
  pennant(model, at(0, 7.6, 0.2, Math.PI / 2), 1.4, colour);
}

export const openBoat =
  (lines: Lines, rail: p.Paint) =>
  (model: SolidModel): void => {
    hull(model, lines, [p.oak, p.oak, rail], 0.45);
    for (const along of [-0.45, 0.2])
      model.beam(hullPoint(lines, along, 0.8, -1), hullPoint(lines, along, 0.8, 1), 0.06, p.paleWood, 0.26);
    for (const side of bothSides) {
      const blade = hullPoint(lines, -0.85, 1.02, 0.5 * side);
      model.pole(hullPoint(lines, 0.5, 0.9, 0.4 * side), blade, 0.03, p.paleWood, { taper: 2.4, sides: 4 });
    }
  };
