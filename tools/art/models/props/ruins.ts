// Old stones, and what lies under them.

import { DUNGEON_GATE } from '../../../../src/game/content/models/sizes';
import { at, type Triple } from '../solid/faces';
import { moss } from '../solid/growth';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { skull } from '../solid/wares';
import { archStones, ivy } from '../town/fittings';

function drums(model: SolidModel, count: number, height: number): number {
  model.box(at(0, 0, 0), [1.1, 0.34, 1.1], p.greyStone, { bevel: 0.07, jitter: 0.04 });
  for (let k = 0; k < count; k++) {
    const radius = 0.45 - 0.015 * k;
    const place = at(model.stray(0.025), 0.32 + k * height, model.stray(0.025), model.random());
    model.turned(
      place,
      [
        [radius - 0.04, 0],
        [radius, 0.05],
        [radius, height - 0.05],
        [radius - 0.04, height],
        [0, height],
      ],
      k % 2 ? p.stone : p.warmStone,
      { sides: 12, vary: 0.14 },
    );
  }
  for (const turn of [0, 1.2])
    ivy(model, at(0, 0.25, 0, turn).multiply(at(0, 0, 0.29)), 0.5, count * height * (0.8 - 0.25 * turn));
  return 0.32 + count * height;
}

export function ruinColumn(model: SolidModel): void {
  const top = drums(model, 4, 0.75);
  model.turned(
    at(0, top, 0),
    [
      [0.4, 0],
      [0.53, 0.2],
    ],
    p.stone,
    { sides: 12 },
  );
  model.box(at(0, top + 0.18, 0), [1.08, 0.3, 1.08], p.warmStone, { jitter: 0.08, closed: true });
}

export function ruinColumnBroken(model: SolidModel): void {
  const top = drums(model, 2, 0.58);
  model.turned(
    at(0, top - 0.05, 0, 0, 0.2, 0.2),
    [
      [0.41, 0],
      [0.4, 0.25],
      [0.2, 0.32],
      [0, 0.4],
    ],
    p.stone,
    { sides: 9, rough: 0.2 },
  );
}

/** What is left of a chapel wall: a window with nothing in it, and the courses stepping down on both sides. */
export function ruinWall(model: SolidModel): void {
  const heightAt = (x: number) => 4.6 - (x > 0 ? 1.3 : 1.7) * Math.abs(x);
  for (let row = 0; row < 9; row++) {
    const y = row * 0.5;
    for (const x of spread(-2.1, 2.1, 6).map((place) => place + (row % 2 ? 0.15 : -0.15))) {
      const inWindow = Math.abs(x) < 0.8 && y > 0.9 && y < 3.2;
      if (!inWindow && y < heightAt(x))
        model.box(at(x, y, model.stray(0.03)), [0.84, 0.51, 0.62], model.anyStone(0.45), {
          jitter: 0.04,
          vary: 0.14,
          closed: y > 3,
        });
    }
  }
  model.within(at(0, 1, -0.03), () => archStones(model, 1.15, 2.25, 0.4, 0.75));
  ivy(model, at(1.5, 0, 0.22), 1.4, 2.4);
}

export function headstone(model: SolidModel): void {
  model.within(at(0, 0, -0.02, 0, 0.04, 0.05), () => {
    model.box(at(0, 0, 0), [0.6, 0.6, 0.14], p.stone);
    model.disc(at(0, 0.6, -0.07), 0.31, 0.14, p.stone);
    model.hoop(at(0, 0.64, 0.07), 0.12, 0.035, 0.015, p.darkStone, 7);
    for (const y of [0.42, 0.33, 0.24]) model.box(at(0, y, 0.07), [0.32 + model.stray(0.07), 0.03, 0.015], p.darkStone);
  });
  model.lump(at(-0.2, 0.04, 0.01), [0.17, 0.16, 0.1], p.leaf);
}

export function graveCross(model: SolidModel): void {
  model.box(at(0, 0, 0), [0.62, 0.26, 0.4], p.darkStone);
  model.within(at(0, 0.2, 0, 0, 0.05, -0.07), () => {
    model.box(at(0, 0, 0), [0.22, 1.2, 0.16], p.greyStone, { taper: 0.8 });
    model.box(at(0, 0.74, 0), [0.76, 0.18, 0.15], p.greyStone, { closed: true });
    model.hoop(at(0, 0.83, 0), 0.29, 0.07, 0.1, p.stone);
  });
  model.lump(at(0.18, 0.26, 0.05), [0.16, 0.06, 0.16], moss);
}

export function graveObelisk(model: SolidModel): void {
  model.box(at(0, 0, 0), [0.72, 0.22, 0.72], p.greyStone);
  model.box(at(0, 0.2, 0), [0.52, 0.4, 0.52], p.warmStone);
  model.box(at(0, 0.58, 0), [0.38, 1, 0.38], p.stone, { taper: 0.62 });
  model.box(at(0, 1.57, 0), [0.24, 0.22, 0.24], p.stone, { taper: 0.05 });
  model.hoop(at(0, 0.95, 0.19), 0.15, 0.07, 0.06, p.leaf, 7);
}

/** The grave itself, before its stone: earth inside a kerb, and what somebody has left on it. */
export function graveBed(model: SolidModel): void {
  model.lump(at(0, 0, 0), [0.46, 0.24, 0.82], p.soil, { rough: 0.08 });
  for (const side of bothSides)
    for (const z of spread(-0.6, 0.6, 4))
      model.box(at(side * 0.46, 0, z, model.stray(0.15)), [0.13, 0.17, 0.36], model.anyStone(0.6));
  for (const z of [-0.3, -0.15, -0.22])
    model.lump(at(model.stray(0.12), 0.25, z), [0.07, 0.05, 0.07], model.pick([p.linen, p.lilac]));
}

export function delveMarker(model: SolidModel): void {
  model.box(at(0, 0, 0, 0, 0, 0.02), [0.98, 2.2, 0.58], p.rock, { bevel: 0.14, jitter: 0.05, taper: 0.68 });
  const coil = spread(0.6, 13, 22).map((angle): Triple => {
    const y = 1.3 + 0.024 * angle * Math.sin(angle);
    return [0.021 * angle * Math.cos(angle), y, 0.3 - 0.043 * y];
  });
  for (let k = 1; k < coil.length; k++) model.beam(coil[k - 1], coil[k], 0.04, p.crystal);
  model.lump(at(0.25, 0.1, 0.1), [0.25, 0.25, 0.2], p.leaf);
}

/** Two leaning stones and a cracked keystone with an eye. */
export function dungeonGate(model: SolidModel): void {
  const jamb = (DUNGEON_GATE.width + DUNGEON_GATE.opening) / 4;
  for (const side of bothSides) {
    model.box(at(side * jamb, 0, 0), [0.8, 0.6, 0.7], p.darkStone, { bevel: 0.08 });
    for (let k = 0; k < 4; k++) {
      model.box(
        at(side * (jamb - 0.012 * k * k), 0.55 + k * 0.85, 0, 0, 0, side * 0.03 * k),
        [0.74, 0.88, 0.6],
        k % 2 ? p.greyStone : p.darkStone,
        { bevel: 0.09, jitter: 0.04, vary: 0.14 },
      );
    }
    model.box(at(side * 1.05, 3.95, 0, 0, 0, -side * 0.28), [1.6, 0.68, 0.62], p.greyStone, {
      bevel: 0.09,
      jitter: 0.04,
      closed: true,
    });
    model.box(at(side * 0.24, 4.15, 0, 0, 0, -side * 0.07), [0.44, 0.9, 0.68], p.darkStone, {
      bevel: 0.05,
      closed: true,
    });
    model.within(at(0, 0, 0, side > 0 ? 0 : Math.PI), () => {
      model.face(
        [
          [-0.34, 4.62, 0.35],
          [0, 4.46, 0.35],
          [0.34, 4.62, 0.35],
          [0, 4.78, 0.35],
        ],
        p.witchlight,
      );
      model.disc(at(0, 4.62, 0.35), 0.09, 0.01, p.gloom, 6);
      for (const x of [-jamb + 0.05, jamb - 0.05]) {
        for (const y of [1.2, 2, 2.8])
          model.beam([x - 0.08, y, 0.3], [x + model.stray(0.12), y + 0.34, 0.3], 0.045, p.witchlight);
      }
      skull(model, at(jamb, 0.58, 0.2), 0.24);
    });
  }
}

/** The stump of something that spiders have had to themselves for years. */
export function webbedStump(model: SolidModel): void {
  model.turned(
    at(0, 0, 0),
    [
      [0.7, 0],
      [0.42, 0.4],
      [0.34, 1.8],
      [0.2, 3.2],
      [0, 3.5],
    ],
    p.bark,
    { sides: 7, rough: 0.12, vary: 0.12 },
  );
  const bough: Triple = [2.1, 3.3, 0];
  model.pole([0, 2.2, 0], bough, 0.16, p.bark, { taper: 0.3 });
  model.pole([0, 1.7, 0], [-0.9, 2.7, 0.3], 0.13, p.bark, { taper: 0.3 });
  const hub: Triple = [1.15, 1.5, 0];
  const anchors: Triple[] = [
    [0.3, 0.4, 0],
    [1.2, 0, 0],
    [2.3, 0, 0],
    [2.2, 1.7, 0],
    bough,
    [1.1, 2.75, 0],
    [0.3, 2.2, 0],
    [0.35, 1.3, 0],
  ];
  const toward = (anchor: Triple, share: number) =>
    hub.map((part, axis) => part + (anchor[axis] - part) * share) as Triple;
  for (const [k, anchor] of anchors.entries()) {
    model.beam(hub, anchor, 0.03, p.linen);
    for (const share of [0.25, 0.48, 0.72])
      model.beam(toward(anchor, share), toward(anchors[(k + 1) % anchors.length], share), 0.022, p.linen);
  }
  for (const angle of around(3, 0.4))
    model.lump(at(0.62 * Math.sin(angle), 0.24, 0.62 * Math.cos(angle)), [0.24, 0.32, 0.24], p.bone, { rough: 0.05 });
}
