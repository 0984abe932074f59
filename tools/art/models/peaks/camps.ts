// What ogres and cultists pitch in the mountains, what an old battle has left there, and the sign of the stables.

import { bough, hornedSkull, tatters, tusk } from '../solid/boughs';
import { at, between, type Triple } from '../solid/faces';
import { coals } from '../solid/fires';
import { looseStones } from '../solid/growth';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import * as wares from '../solid/wares';
import { slates, snow } from './rocks';

const trunk = p.paint('pine_trunk', 0x5c4636, 'Bark');
const hides = [0x8a6a48, 0x6a5240, 0xa8906a].map((hex, k) => p.paint(`hide_${k}`, hex, 'Cloth'));
const warPaint = p.paint('war_paint', 0xb5432a, 'Cloth');
const ashRed = p.paint('ash_red', 0x8a2f2a, 'Cloth');
const soot = p.paint('soot', 0x2e2628, 'Cloth');
const rust = p.paint('rust', 0x7d5238, 'Metal');
const faded = p.paint('faded_blue', 0x5a6f94, 'Cloth');

function stake(model: SolidModel, foot: Triple, top: Triple, radius: number): void {
  const neck = between(foot, top, 0.78);
  model.pole(foot, neck, radius, trunk, { taper: 0.85, sides: 5 });
  model.pole(neck, top, 0.85 * radius, model.random() < 0.3 ? warPaint : p.paleWood, { taper: 0.04, sides: 5 });
}

/** Whole pines along x, leaning out over whoever comes. Its front looks into the camp. */
export function ogreStakes(model: SolidModel): void {
  for (const [k, x] of spread(-2.1, 2.1, 6).entries())
    stake(
      model,
      [x, 0, 0.4],
      [x + model.stray(0.4), (k % 2 ? 3.6 : 4.7) + model.stray(0.3), -0.7 + model.stray(0.3)],
      0.36,
    );
  for (const x of [-1.4, 0.2, 1.6]) stake(model, [x, 0, 0.5], [x + model.stray(0.4), 1.9, -1.5], 0.18);
  model.pole([-2.5, 1.5, 0.5], [2.5, 1.8, 0.45], 0.16, trunk, { sides: 5 });
  looseStones(model, [2.2, 0.8], 4, 0.44, slates);
}

export function ogreGate(model: SolidModel): void {
  for (const side of bothSides) {
    stake(model, [side * 4.2, 0, 0], [side * 3.9, 8.4, 0], 0.6);
    tusk(model, at(side * 4.9, 0, 0.5, side > 0 ? 0 : Math.PI, 0, -0.3), 6.6, 0.42);
    tatters(model, at(side * 2.5, 5.7, 0.3), 1.3, 2, warPaint);
    model.turned(
      at(side * 4, 5.4, 0),
      [
        [0.62, 0],
        [0.62, 0.9],
      ],
      p.sacking,
    );
  }
  model.pole([-5, 5.8, 0], [5, 6, 0], 0.38, trunk, { ends: p.paleWood });
  hornedSkull(model, at(0, 5.7, 0.6, 0, 0.5), 2.5);
}

/** Hides over a stack of young trees. */
export function ogreHut(model: SolidModel): void {
  const angles = around(9, 0.5);
  const rib = (angle: number, share: number): Triple => {
    const reach = 3.2 * (1 - share) + 0.7 * Math.sin(Math.PI * Math.min(1, share));
    return [reach * Math.sin(angle), 4.8 * share, reach * Math.cos(angle)];
  };
  for (const [k, angle] of angles.entries()) {
    const next = angles[(k + 1) % angles.length];
    bough(
      model,
      [0, 0.33, 0.66, 1.25].map((share) => rib(angle, share)),
      0.15,
      trunk,
      { tip: 0.4, sides: 4 },
    );
    for (const [low, high] of [
      [0, 0.33],
      [0.33, 0.66],
      [0.66, 0.95],
    ]) {
      const isDoor = k === angles.length - 1 && low < 0.6;
      model.face(
        [rib(angle, low), rib(next, low), rib(next, high), rib(angle, high)],
        isDoor ? p.gloom : model.pick([...hides, ...hides, warPaint]),
      );
    }
    model.lump(at(...rib(angle, 0.03)), [0.44, 0.35, 0.44], model.pick(slates));
  }
  for (const side of bothSides) tusk(model, at(side * 1.5, 0, 3.1, side > 0 ? 0 : Math.PI, 0, -0.2), 3.2, 0.2);
}

/** Large enough for a ram, or for whoever came to complain of the loss. */
export function cauldron(model: SolidModel): void {
  model.turned(
    at(0, 0.4, 0),
    [
      [0, 0],
      [0.8, 0.1],
      [1.15, 0.7],
      [0.95, 1.3],
      [1.1, 1.4],
      [0.9, 1.4],
      [0.9, 1.2],
    ],
    p.iron,
    { sides: 10 },
  );
  model.turned(
    at(0, 1.65, 0),
    [
      [0.95, 0],
      [0, 0],
    ],
    p.thatch,
    { sides: 10 },
  );
  coals(model, at(0, 0.05, 0), [0.9, 0.9], soot);
  // What it stands on: large as it may be, one sees under it.
  for (const angle of around(4, 0.5))
    model.lump(at(0.66 * Math.sin(angle), 0.25, 0.66 * Math.cos(angle)), [0.42, 0.56, 0.42], model.pick(slates));
  model.pole([0.2, 1.5, 0], [0.9, 2.2, 0.3], 0.08, p.bone, { sides: 4 });
  for (const angle of around(7))
    model.lump(at(1.15 * Math.sin(angle), 0.2, 1.15 * Math.cos(angle)), [0.36, 0.4, 0.36], model.pick(slates));
}

/** Its roof is ribbed and scalloped like a wing. */
export function wyrmPavilion(model: SolidModel): void {
  const angles = around(8, 0.5);
  const on = (angle: number, reach: number, y: number): Triple => [reach * Math.sin(angle), y, reach * Math.cos(angle)];
  for (const [k, angle] of angles.entries()) {
    const [next, middle] = [angle + Math.PI / 4, angle + Math.PI / 8];
    model.face(
      [on(angle, 2.7, 0), on(next, 2.7, 0), on(next, 2.5, 2.7), on(angle, 2.5, 2.7)],
      k === 7 ? p.gloom : k % 2 ? ashRed : soot,
    );
    for (const edge of [angle, next])
      model.sheet([on(edge, 3.3, 2.3), on(middle, 2.5, 2.65), on(edge, 1.1, 3.9)], ashRed, edge === angle ? 1 : 0.8);
    model.sheet([on(angle, 1.1, 3.9), on(middle, 2.5, 2.65), on(next, 1.1, 3.9)], ashRed, 0.9);
    model.face([on(angle, 1.1, 3.9), on(next, 1.1, 3.9), [0, 5.8, 0]], soot);
    bough(model, [on(angle, 1.1, 3.95), on(angle, 3.3, 2.35), on(angle, 3.7, 2.9)], 0.08, p.gold, {
      tip: 0.2,
      sides: 3,
    });
  }
  hornedSkull(model, at(0, 5.4, 0), 1, p.gold, p.ember);
}

export function wyrmBanner(model: SolidModel): void {
  model.pole([0, 0, 0], [0, 4.8, 0], 0.08, p.iron, { sides: 5 });
  hornedSkull(model, at(0, 4.6, 0, 0, 0.3), 0.7, p.gold, p.ember);
  for (const side of bothSides) {
    const wrist: Triple = [side * 0.75, 4.7, 0];
    const fingers: Triple[] = [
      [side * 1.35, 3.3, 0],
      [side * 0.8, 2.5, 0],
      [0, 1.9, 0],
      [0, 4.1, 0],
    ];
    for (const [k, tip] of fingers.entries()) {
      model.beam(wrist, tip, 0.045, p.iron);
      if (k > 0) model.sheet([wrist, fingers[k - 1], tip], ashRed, 1 - 0.1 * k);
    }
  }
}

function spear(model: SolidModel, foot: Triple, length: number): void {
  model.within(at(...foot, 6 * model.random(), 0.2 + 0.4 * model.random()), () => {
    model.beam([0, 0, 0], [0, length, 0], 0.06, p.driftwood);
    model.box(at(0, length, 0), [0.16, 0.42, 0.04], rust, { taper: 0.05 });
  });
}

/** Blades and spears that stand where they were dropped or driven in. */
export function brokenArms(model: SolidModel): void {
  for (const [k, angle] of around(6).entries()) {
    const out = k % 2 ? 1.7 : 0.9;
    const foot: Triple = [out * Math.sin(angle), 0, out * Math.cos(angle)];
    if (k % 2 === 0) spear(model, foot, 1.2 + 0.15 * k);
    else
      model.within(at(...foot, angle, model.stray(0.4)), () => {
        model.box(at(0, 0, 0), [0.13, 1, 0.04], k === 3 ? rust : p.steel, { taper: 1.3 });
        model.box(at(0, 1, 0), [0.52, 0.08, 0.08], rust, { closed: true });
        model.box(at(0, 1.05, 0), [0.07, 0.32, 0.07], p.leather);
      });
  }
  model.box(at(0.2, 0.85, 0.1, 0.5, Math.PI + 0.5), [0.7, 1, 0.08], faded, { taper: 0.35, closed: true });
  model.turned(
    at(-0.7, 0, 1, 0, 0.3),
    [
      [0.27, 0],
      [0.22, 0.24],
      [0, 0.42],
    ],
    rust,
    { sides: 6 },
  );
}

export function fallenStandard(model: SolidModel): void {
  looseStones(model, [0.5, 0.5], 5, 0.4, [...slates, snow]);
  wares.shield(model, at(0, 0.45, 0.4, 0, -0.4), 0.5, faded);
  model.within(at(0, 0, 0, 0, 0, 0.14), () => {
    model.pole([0, 0, 0], [0, 4.6, 0], 0.07, p.driftwood, { sides: 5 });
    model.beam([-0.1, 4.3, 0], [1.7, 4.2, 0], 0.07, p.driftwood);
    tatters(model, at(0.85, 4.22, 0), 1.5, 2.2, faded);
  });
}

/** Down on one side, its arm snapped. */
export function wreckedCatapult(model: SolidModel): void {
  model.within(at(0, 0.5, 0, 0, 0, 0.2), () => {
    for (const side of bothSides) {
      model.beam([side, 0, -2.2], [side, 0, 2.2], 0.32, p.driftwood);
      for (const z of [-1.2, 1.4]) model.beam([side, 0, z], [side, 2.3, 0.3], 0.24, p.driftwood);
    }
    for (const z of [-1.5, 1.5]) wares.wheel(model, at(1.3, 0, z, Math.PI / 2), 0.75, p.driftwood);
    model.beam([-1.2, 2.3, 0.3], [1.2, 2.3, 0.3], 0.3, p.timber);
    model.lump(at(0, 2.5, 0.3), [1, 0.1, 0.2], snow);
    model.beam([0, 0.1, 1.2], [0, 3.9, -0.6], 0.26, p.timber);
  });
  model.beam([-0.7, 4.1, -0.6], [-0.9, 1.6, -1.9], 0.22, p.timber);
  model.turned(
    at(-0.95, 1.1, -2, 0, 0.9),
    [
      [0, 0],
      [0.45, 0.15],
      [0.6, 0.5],
      [0, 0.2],
    ],
    rust,
  );
}

/** A horseshoe over a finger that points toward +x. */
export function stablesSign(model: SolidModel): void {
  model.beam([0, 0, 0], [0, 3, 0], 0.2, p.oak);
  model.box(at(0.1, 1.95, 0), [1.6, 0.5, 0.26], p.plaster, { closed: true });
  model.box(at(0.9, 2.2, 0, 0, 0, -Math.PI / 2), [0.8, 0.55, 0.26], p.redRoof, { taper: 0.05, closed: true });
  model.box(at(-1.05, 1.95, 0), [0.7, 0.5, 0.26], p.redRoof, { closed: true });
  const shoe = spread(-2.5, 2.5, 8).map((angle): Triple => [0.45 * Math.sin(angle), 3.5 - 0.55 * Math.cos(angle), 0]);
  for (let k = 1; k < shoe.length; k++) model.beam(between(shoe[k - 1], shoe[k], -0.15), shoe[k], 0.17, p.gold);
  looseStones(model, [0.4, 0.4], 5, 0.3, slates);
}
