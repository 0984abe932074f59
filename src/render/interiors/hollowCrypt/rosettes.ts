// Graves that lie like the spokes of a wheel: twelve abbots about the one who had the bell cast, and others with their feet
// to the dais.

import { Color } from 'three';
import type { Point } from '../../../game/content/shared/geometry';
import { valueNoise } from '../../../game/content/shared/noise';
import { FULL_TURN } from '../../../game/content/shared/numbers';
import { drawAt } from '../dressings';
import type { Stonework, Triple } from '../stonework';

/** Over the stones round about, and no higher than a foot sinks in unseen. */
const TOP = 0.05;
const GROOVE = 0.05;

const dark = new Color(0x5a5b5e);
const pale = new Color(0x958c7e);
const brass = new Color(0x9a7c4a);
const earth = new Color(0x5a4d40);

/** A lid's half widths from the foot outward, and how far out they are. */
type Lid = readonly (readonly [radius: number, half: number])[];

class Rosette {
  constructor(
    private readonly work: Stonework,
    private readonly centre: Point,
  ) {}

  at(radius: number, turn: number, y = TOP): Triple {
    const { x, z } = this.centre;
    return [x + radius * Math.sin(turn), y, z + radius * Math.cos(turn)];
  }

  private worn(colour: Color, [x, , z]: Triple, tone: number): Color {
    return colour.clone().multiplyScalar(tone * (0.72 + 0.5 * valueNoise(0.55 * x, 0.55 * z, 58)));
  }

  /** Light in its middle, where dirt doesn't keep. */
  slab(outline: readonly Triple[], middle: Triple, colour: Color, tone: number): void {
    const colours = outline.map((corner) => this.worn(colour, corner, 0.82 * tone));
    this.work.fan(outline, middle, [...colours, this.worn(colour, middle, 1.08 * tone)]);
  }

  /** Of stones between two radii, from one turn to another. */
  band(from: number, to: number, count: number, first = 0, last = FULL_TURN, colour = dark): void {
    const step = (last - first) / count;
    const [g0, g1] = [GROOVE / from, GROOVE / to];
    for (let k = 0; k < count; k++) {
      const [a0, a1] = [first + k * step, first + (k + 1) * step];
      const corners = [this.at(to, a0 + g1), this.at(to, a1 - g1), this.at(from, a1 - g0), this.at(from, a0 + g0)];
      this.slab(corners, this.at((from + to) / 2, (a0 + a1) / 2), colour, 0.95 + 0.2 * drawAt(k, to));
    }
  }

  /** What the stones are bedded in. */
  bed(from: number, to: number, first: number, last: number): void {
    const steps = Math.ceil((last - first) / 0.18);
    for (let k = 0; k < steps; k++) {
      const [a0, a1] = [k, k + 1].map((part) => first + ((last - first) * part) / steps);
      const y = TOP - 0.022;
      this.work.face([this.at(to, a0, y), this.at(to, a1, y), this.at(from, a1, y), this.at(from, a0, y)], earth, 0.5);
    }
  }

  /** With a cross of brass; without its lid, only the earth. */
  grave(lid: Lid, turn: number, isOpen = false): void {
    const [sin, cos] = [Math.sin(turn), Math.cos(turn)];
    const { x, z } = this.centre;
    const on = (r: number, s: number, y = TOP): Triple => [x + r * sin + s * cos, y, z + r * cos - s * sin];
    const outline = [...lid.map(([r, half]) => on(r, -half)), ...lid.map(([r, half]) => on(r, half)).reverse()];
    if (isOpen) {
      this.work.face(outline, earth, 0.62);
      return;
    }
    const [[foot], [shoulder, broad], [head]] = lid;
    this.slab(outline, on(shoulder - 0.6, 0), pale, 0.9 + 0.16 * drawAt(turn, foot));
    for (const [r0, r1, s] of [
      [foot + 0.5, head - 0.45, 0.065],
      [shoulder - 0.3, shoulder - 0.16, 0.53 * broad],
    ]) {
      const y = TOP + 0.012;
      this.work.face([on(r1, -s, y), on(r1, s, y), on(r0, s, y), on(r0, -s, y)], brass, 0.62);
    }
  }

  /** Fills the gap between two lids, from its point outward. */
  wedge(turn: number, half: number, point: number, shoulder: number, outer: number): void {
    const outline = [
      this.at(outer, turn - 0.55 * half),
      this.at(outer, turn + 0.55 * half),
      this.at(shoulder, turn + 0.16 * half),
      this.at(point, turn),
      this.at(shoulder, turn - 0.16 * half),
    ];
    this.slab(outline, this.at((shoulder + outer) / 2, turn), dark, 0.8 + 0.2 * drawAt(turn, 3));
  }
}

const ABBOTS = 12;
const GONE = 7;
const ABBOTS_LID: Lid = [
  [2.25, 0.38],
  [4.85, 0.98],
  [5.8, 0.62],
];
export const ABBOTS_RADIUS = 6.7;

export function layAbbots(work: Stonework, centre: Point): void {
  const ring = new Rosette(work, centre);
  ring.bed(0.01, ABBOTS_RADIUS, 0, FULL_TURN);
  ring.band(6.05, ABBOTS_RADIUS, 30);
  ring.band(1.45, 2.05, 10);
  for (let k = 0; k < ABBOTS; k++) {
    const turn = (k / ABBOTS) * FULL_TURN;
    ring.grave(ABBOTS_LID, turn, k === GONE);
    ring.wedge(turn + Math.PI / ABBOTS, Math.PI / ABBOTS, 2.6, 4.9, 6);
  }
  // The bell, in brass.
  const heart = Array.from({ length: 16 }, (_, k) => ring.at(1.4, (k / 16) * FULL_TURN));
  ring.slab(heart, ring.at(0, 0), pale, 0.95);
  const half: [number, number][] = [
    [0.9, -0.72],
    [0.6, -0.3],
    [0.5, 0.38],
    [0.2, 0.8],
  ];
  const bell = [...half, ...half.map(([u, v]): [number, number] => [-u, v]).reverse()];
  work.face(
    bell.map(([u, v]): Triple => [centre.x - u, TOP + 0.012, centre.z + v]),
    brass,
    0.75,
  );
}

/** Where they lie before the dais: between these distances from its edge, and so far to each side. */
export const FAN = { near: 1, far: 5.6, turn: 0.87 };

/** With their feet to the dais, toward the hall. */
export function layFan(work: Stonework, { x, z, r }: Point & { r: number }): void {
  const fan = new Rosette(work, { x, z });
  const [inner, outer] = [r + FAN.near, r + FAN.far];
  const [first, last] = [Math.PI - FAN.turn, Math.PI + FAN.turn];
  fan.bed(inner, outer, first, last);
  fan.band(inner, inner + 0.5, 12, first, last);
  fan.band(outer - 0.6, outer, 13, first, last);
  const lid: Lid = [
    [inner + 0.65, 0.52],
    [outer - 1.7, 0.95],
    [outer - 0.75, 0.6],
  ];
  const count = 10;
  const step = (last - first) / count;
  for (let k = 0; k < count; k++) {
    fan.grave(lid, first + (k + 0.5) * step, k === 2 || k === 8);
    if (k > 0) fan.wedge(first + k * step, step / 2, inner + 1, outer - 1.65, outer - 0.65);
  }
}
