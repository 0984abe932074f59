import { GARDEN } from '../estates/styles';
import { at, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import * as p from '../solid/paints';
import { around, bothSides, type Profile, type SolidModel, spread } from '../solid/solidModel';
import { spire } from '../town/roofs';

/** The leaves, and the shade between them. */
const yew = [p.paint('clipped_yew', 0x3f7d3e, 'Leaves'), p.paint('yew_shade', 0x28552f, 'Leaves')] as const;
const box = [p.paint('clipped_box', 0x62a042, 'Leaves'), p.paint('box_shade', 0x3f6f33, 'Leaves')] as const;
const rose = p.paint('rose', 0xe8608a, 'Leaves');

const LEAF = 0.26; // yards

/** Turned like a vase, and thatched with leaves whose tips stand off: shears leave no smooth skin. */
function clipped(model: SolidModel, y: number, profile: Profile, [leaves, shade]: typeof yew): void {
  model.turned(at(0, y, 0), profile, shade, { sides: 9, vary: 0.06 });
  for (let part = 1; part < profile.length; part++) {
    const [[r0, y0], [r1, y1]] = [profile[part - 1], profile[part]];
    const length = Math.hypot(r1 - r0, y1 - y0);
    const [outward, upward] = [(y1 - y0) / length, (r0 - r1) / length];
    const rows = Math.max(1, Math.round(length / (0.72 * LEAF)));
    for (let row = 0; row < rows; row++) {
      const share = (row + 0.3) / rows;
      const [radius, height] = [r0 + (r1 - r0) * share, y + y0 + (y1 - y0) * share];
      for (const turn of around(Math.max(3, Math.round((2 * Math.PI * radius) / LEAF)), row % 2 ? 0.5 : 0)) {
        // None juts out over the next bend.
        const long = Math.min(LEAF * (1.2 + model.stray(0.25)), length * (1 - share) + 0.06);
        const off = 0.05 + model.stray(0.02);
        const along = (way: number, out: number, side: number): Triple => [
          side,
          ((y1 - y0) / length) * way + upward * out,
          radius + ((r1 - r0) / length) * way + outward * out,
        ];
        const leaf = [
          along(0, 0, 0),
          along(0.5 * long, off, 0.4 * LEAF),
          along(long, 1.3 * off, 0),
          along(0.5 * long, off, -0.4 * LEAF),
        ];
        model.within(at(0, height, 0, turn + model.stray(0.12)), () => model.face(leaf, leaves, 1 + model.stray(0.16)));
      }
    }
  }
}

function clippedBall(model: SolidModel, y: number, radius: number): void {
  const profile: Profile = [0, 0.75, 1, 0.75, 0].map((share, k) => [share * radius, [0, 0.35, 1, 1.65, 2][k] * radius]);
  clipped(model, y - radius, profile, box);
}

export function topiaryCone(model: SolidModel): void {
  lathe(model, at(0, 0, 0), [0.6, 0, 0.62, 0.3, 0, 0.3], GARDEN.stone, 4);
  const profile: Profile = [
    [0, 0],
    [0.85, 0.15],
    [0.5, 1.6],
    [0, 3],
  ];
  clipped(model, 0.35, profile, yew);
}

export function topiaryBalls(model: SolidModel): void {
  lathe(model, at(0, 0, 0), [0.35, 0, 0.55, 0.5, 0.08, 0.5, 0.06, 2.6], GARDEN.stone, 4);
  clippedBall(model, 1.35, 0.64);
  clippedBall(model, 2.55, 0.43);
}

/** In urns it is clipped. */
function roseBall(model: SolidModel): void {
  clippedBall(model, 0.55, 0.7);
  for (const [k, turn] of around(7).entries()) {
    const place = at(0, 0.55, 0, turn, k % 2 ? 0.55 : 1.2).multiply(at(0, 0.62, 0));
    lathe(model, place, [0.1, 0, 0.17, 0.12, 0, 0.16], k % 3 ? rose : p.linen, 4);
  }
}

export function gardenUrn(model: SolidModel): void {
  model.box(at(0, 0, 0), [0.9, 1.1, 0.9], GARDEN.stone);
  lathe(model, at(0, 1.1, 0), [0.3, 0, 0.12, 0.18, 0.45, 0.5, 0.38, 0.75, 0.55, 0.88], GARDEN.trim);
  model.within(at(0, 1.65, 0).multiply(at(0, 0, 0).makeScale(0.8, 0.7, 0.8)), () => roseBall(model));
}

export function gardenBench(model: SolidModel): void {
  for (const side of bothSides) model.box(at(0.9 * side, 0, 0), [0.3, 0.45, 0.6], GARDEN.trim);
  model.box(at(0, 0.43, 0), [2.4, 0.16, 0.7], GARDEN.stone, { closed: true });
  for (const x of spread(-1, 1, 5)) model.box(at(x, 0.58, -0.28), [0.14, 0.45, 0.12], GARDEN.stone);
  model.box(at(0, 1, -0.28), [2.4, 0.12, 0.2], GARDEN.stone, { closed: true });
}

export function gazebo(model: SolidModel): void {
  lathe(model, at(0, 0, 0), [3.7, 0, 3.7, 0.2, 3.3, 0.2, 3.3, 0.4, 0, 0.4], GARDEN.stone);
  for (const [k, turn] of around(8, 0.5).entries()) {
    model.within(at(0, 0.4, 0, turn), () => {
      lathe(model, at(0, 0, 2.9), [0.3, 0, 0.2, 0.25, 0.17, 3.3, 0.3, 3.5], p.linen, 6);
      if (k % 2) model.within(at(0, 0, 3.3), () => roseBall(model));
    });
  }
  lathe(model, at(0, 3.9, 0), [0, 0, 3.2, 0, 3.3, 0.5], GARDEN.stone);
  model.within(at(0, 4.4, 0), () => spire(model, 3.4, 2.4, GARDEN.roof, 8));
  gardenUrn(model);
}
