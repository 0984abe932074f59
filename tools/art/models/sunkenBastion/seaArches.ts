// What frames the lake where the bastion is open to it: the arches of its casemates, and its gate. Each stands on the
// walls' own plane and looks to +z; stones reach as far out as those of the walls beside it.

import { at, type Triple } from '../solid/faces';
import * as p from '../solid/paints';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';
import { shield } from '../solid/wares';

const ashlars = [
  p.paint('bastion_ashlar', 0x9a978a, 'Stone'),
  p.paint('bastion_ashlar_dark', 0x7f8078, 'Stone'),
  p.paint('bastion_ashlar_pale', 0xaeaa98, 'Stone'),
];
const dressed = p.paint('bastion_dressed', 0xc2bca4, 'Stone');
const kelp = p.paint('bastion_kelp', 0x3f5a38, 'Leaves');
const rust = p.paint('portcullis_iron', 0x6a4a36, 'Metal');
const oak = p.paint('portcullis_oak', 0x4c3c2e, 'Wood');
const silt = p.paint('bastion_silt', 0x6e6448, 'Plaster');

/** Yards. The opening is an ellipse over two upright sides. */
interface Arch {
  /** To the ends of the masonry, and to its top. */
  half: number;
  height: number;
  /** Of the opening. */
  inner: number;
  spring: number;
  crown: number;
  course: number;
}

const CASEMATE: Arch = { half: 7.77, height: 8, inner: 6.9, spring: 3.4, crown: 7.1, course: 0.78 };
const GATE: Arch = { half: 16, height: 17, inner: 10.6, spring: 6, crown: 11.6, course: 1.2 };
const FACE = 0.74;

const openAt = ({ inner, spring, crown }: Arch, y: number, more = 0): number => {
  const rise = Math.max(0, y - spring) / (crown + more - spring);
  return rise >= 1 ? 0 : (inner + more) * Math.sqrt(1 - rise * rise);
};

/** One block, with only the sides that are seen. */
function block(model: SolidModel, x0: number, x1: number, y0: number, y1: number, out: number, paint: p.Paint): void {
  if (x1 - x0 < 0.12) return;
  const [edge, tone] = [Math.min(0.05, (x1 - x0) / 4), 1 + model.stray(0.14)];
  const front: Triple[] = [
    [x0 + edge, y0 + edge, out],
    [x1 - edge, y0 + edge, out],
    [x1 - edge, y1 - edge, out],
    [x0 + edge, y1 - edge, out],
  ];
  const back: Triple[] = [
    [x0, y0, out - 0.12],
    [x1, y0, out - 0.12],
    [x1, y1, out - 0.12],
    [x0, y1, out - 0.12],
  ];
  model.face(front, paint, tone);
  for (const [k, shade] of [0.6, 0.85, 1.15, 0.85].entries()) {
    const next = (k + 1) % 4;
    model.face([back[k], back[next], front[next], front[k]], paint, tone * shade);
  }
}

/** Courses round the opening, and its ring of dressed stones. What `isLost` names has fallen. */
function raiseArch(model: SolidModel, arch: Arch, isLost = (_x: number, _y: number) => false): void {
  const { half, height, inner, spring, crown, course } = arch;
  const ring = 1.05 * course;
  for (let y = 0, row = 0; y < height - 0.05; y += course, row++) {
    const top = Math.min(height, y + course);
    const from = openAt(arch, (y + top) / 2, 0.6 * ring);
    for (const side of bothSides)
      for (let x = from; x < half - 0.02; ) {
        const long = course * (1.5 + 0.9 * model.random()) * (row % 2 && x === from ? 0.6 : 1);
        const end = half - x < 1.4 * long ? half : x + long;
        const [x0, x1] = side > 0 ? [x, end] : [-end, -x];
        if (!isLost((x0 + x1) / 2, y))
          block(model, x0, x1, y, top, FACE + 0.05 + 0.1 * model.random(), model.pick(ashlars));
        x = end;
      }
  }
  // Upright sides, then wedges.
  for (const side of bothSides)
    for (let y = 0; y < spring - 0.1; y += course) {
      const deep = 1.3 + (Math.round(y / course) % 2 ? 0.18 : 0);
      model.box(
        at(side * (inner + 0.36 * ring), y, 0.98 - deep / 2),
        [0.8 * ring, Math.min(course, spring - y), deep],
        dressed,
        {
          bevel: 0.06,
          vary: 0.16,
        },
      );
    }
  const count = Math.round((1.45 * (inner + crown - spring)) / course);
  const edge = (share: number, out: number): Triple => {
    const turn = Math.PI * share;
    return [-(inner + out) * Math.cos(turn), spring + (crown - spring + out) * Math.sin(turn), 0];
  };
  for (let k = 0; k < count; k++) {
    const [from, to] = [k / count + 0.002, (k + 1) / count - 0.002];
    const [middle] = [edge((from + to) / 2, 0)];
    if (isLost(middle[0], middle[1])) continue;
    const out = 1 + (k === (count - 1) / 2 ? 0.22 : 0.09 * (k % 2));
    const corners = [edge(from, 0), edge(from, ring), edge(to, ring), edge(to, 0)];
    const front = corners.map(([x, y]): Triple => [x, y, out]);
    const back = corners.map(([x, y]): Triple => [x, y, -0.3]);
    const tone = 1 + model.stray(0.14);
    model.face([...front].reverse(), dressed, tone);
    for (let side = 0; side < 4; side++) {
      const next = (side + 1) % 4;
      model.face(
        [back[side], front[side], front[next], back[next]].reverse(),
        dressed,
        tone * (side === 3 ? 0.6 : 0.9),
      );
    }
  }
}

function hangKelp(model: SolidModel, arch: Arch, count: number, longest: number): void {
  for (let k = 0; k < count; k++) {
    const x = arch.inner * (2 * model.random() - 1) * 0.96;
    const y = arch.spring + (arch.crown - arch.spring) * Math.sqrt(Math.max(0, 1 - (x / arch.inner) ** 2)) + 0.1;
    const long = longest * (0.35 + 0.65 * model.random());
    const [z, wide] = [0.5 + 0.4 * model.random(), 0.1 + 0.08 * model.random()];
    for (const [from, to] of [
      [0, 0.5],
      [0.5, 1],
    ]) {
      const swing = (share: number) => 0.16 * Math.sin(5 * share + k);
      const size = (share: number) => wide * (1 - 0.75 * share);
      model.blade(
        [
          [x + swing(to) - size(to), y - long * to, z],
          [x + swing(to) + size(to), y - long * to, z],
          [x + swing(from) + size(from), y - long * from, z],
          [x + swing(from) - size(from), y - long * from, z],
        ],
        kelp,
        0.8 + 0.4 * model.random(),
      );
    }
  }
}

/** What the lake has pushed in under it. */
function sill(model: SolidModel, half: number): void {
  for (const x of spread(-half, half, Math.round(half * 1.3)))
    model.lump(
      at(x + model.stray(0.3), 0, 0.3 + model.stray(0.25), model.stray(0.3)),
      [1.15 + model.stray(0.35), 0.42 + model.stray(0.16), 0.75 + model.stray(0.2)],
      silt,
      { rough: 0.08, vary: 0.04 },
    );
}

export function seaArch(model: SolidModel): void {
  raiseArch(model, CASEMATE);
  hangKelp(model, CASEMATE, 16, 1.7);
  sill(model, CASEMATE.inner);
}

/** A ship has come through it. */
export function burstArch(model: SolidModel): void {
  const ragged = (x: number, y: number) => Math.abs(x + 0.4) < 5.2 + 1.3 * Math.sin(3 * y) && y > 2.5;
  raiseArch(model, CASEMATE, ragged);
  sill(model, CASEMATE.inner);
  for (let k = 0; k < 9; k++) {
    const size = 0.35 + 0.5 * model.random();
    model.box(
      at(model.stray(6), 0, 0.7 + 0.4 * model.random(), 3 * model.random(), model.stray(0.3)),
      [1.5 * size, size, size],
      model.pick(ashlars),
      { vary: 0.2 },
    );
  }
}

/** Its portcullis was drawn up, and nobody has let it down since. */
export function seaGate(model: SolidModel): void {
  raiseArch(model, GATE);
  hangKelp(model, GATE, 22, 3);
  sill(model, GATE.inner);
  const [low, high, out] = [7.1, 12.6, 0.25];
  for (const [k, x] of spread(-10, 10, 15).entries()) {
    const foot = low + 0.5 * (k % 2) * model.random();
    model.beam([x, foot, out], [x, high, out], 0.34, oak);
    model.turned(
      at(x, foot + 0.05, out, 0, Math.PI),
      [
        [0.24, 0],
        [0.2, 0.3],
        [0, 1.15],
      ],
      rust,
      { sides: 4 },
    );
  }
  for (const y of [7.9, 9.6, 11.3]) model.beam([-10.4, y, out + 0.2], [10.4, y, out + 0.2], 0.3, rust);
  for (const side of bothSides) {
    // Towers on either side, which bear the arms of the order.
    for (let y = 0, row = 0; y < 16; y += 1.5, row++)
      model.box(
        at(side * 13.9, y, 0.6),
        [4 - 0.03 * y + (row % 2 ? 0.1 : 0), 1.5, 1.5 - 0.02 * y],
        model.pick(ashlars),
        { bevel: 0.09, vary: 0.16 },
      );
    model.box(at(side * 13.9, 3, 0.75), [4.5, 0.4, 1.6], dressed, { bevel: 0.08 });
    model.box(at(side * 13.9, 8.6, 0.75), [4.4, 0.4, 1.5], dressed, { bevel: 0.08 });
    shield(model, at(side * 13.9, 5.9, 1.42), 1.5);
    model.pole([side * 9.6, 11.4, 0.7], [side * 9.6, 15.5, 0.7], 0.13, rust);
  }
}
