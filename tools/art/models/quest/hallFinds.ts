// What lies about in halls under the earth and in the two castles, for who looks closely.

import { questPropModel } from '../../../../src/game/content/models/questObjects';
import type { ArtRow } from '../../pipeline/artRow';
import { bough } from '../solid/boughs';
import { at, type Triple } from '../solid/faces';
import { looseStones } from '../solid/growth';
import { lathe, petal, shard, spine } from '../solid/lathe';
import { modelRow } from '../solid/modelRow';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';

type Builder = (model: SolidModel) => void;

const ruby = p.paint('rubyGlow', 0xff4256, null);
const velvet = p.paint('velvet', 0x5b3a78, 'Cloth');
/**
 * The index makes each paint's name unique, and posy goes round the list by its length, so a
 * further colour needs no other change.
 */
const petals = [0xf29ab8, 0xfff3d8, 0xb49be8, 0xf6c552].map((hex, k) => p.paint(`petal_${k}`, hex, 'Leaves'));

/**
 * The shape of the stone and the marks on it both read these sizes, so the marks stay on the
 * surface when the depth changes.
 */
const KEYSTONE = { radius: 0.5, depth: 0.2 };

/** One comes to them from the side that they turn their backs to as often as not. */
function onBothFaces(model: SolidModel, draw: () => void): void {
  for (const turn of [0, Math.PI]) model.within(at(0, 0, 0, turn).multiply(at(0, 0, KEYSTONE.depth / 2)), draw);
}

/** Half of a round stone, its break along the x axis and its face to +z. */
function halfStone(model: SolidModel): void {
  const { radius, depth } = KEYSTONE;
  // The rim runs from 0.5, 0 over the top to -0.5, 0, and the break leads back from there. This
  // one direction round the outline is what the order of corners below relies on.
  const rim = spread(0, Math.PI, 9).map((turn) => [radius * Math.cos(turn), radius * Math.sin(turn)]);
  // The break is rough: the two halves have lain apart for an age.
  const outline = [...rim, [-0.24, -0.05], [0, 0.03], [0.2, -0.06]];
  const faceAt = (z: number): Triple[] => outline.map(([x, y]): Triple => [x, y, z]);
  const [front, back] = [faceAt(depth / 2), faceAt(-depth / 2)];
  // Both faces are fans about this point, which must lie inside the outline, above the break.
  const middle = (z: number): Triple => [0, 0.2, z];
  for (const k of outline.keys()) {
    const next = (k + 1) % outline.length;
    model.face([front[k], front[next], middle(depth / 2)], p.stone);
    // The back takes its corners in the opposite order, so that it faces away from the front.
    model.face([back[next], back[k], middle(-depth / 2)], p.stone);
    model.face([front[next], front[k], back[k], back[next]], p.greyStone, 0.9);
  }
  onBothFaces(model, () => {
    // Stopping 0.25 short at both ends keeps the gold about 0.1 clear of the break. The roll by
    // the same turn lays each piece along the rim.
    for (const turn of spread(0.25, Math.PI - 0.25, 6))
      model.box(at(0.41 * Math.cos(turn), 0.41 * Math.sin(turn), 0, 0, 0, turn), [0.05, 0.1, 0.05], p.gold, {
        closed: true,
      });
  });
}

/** Leans on rubble; `turned` with its break upward. */
function keystone(sign: Builder, turned = false): Builder {
  return (model) => {
    looseStones(model, [0.42, 0.26], 7, 0.16, [p.darkStone, p.greyStone]);
    // Turned over, the round rim reaches 0.5 down instead of the break's 0.06, hence the greater
    // lift: both stones start 0.04 above the ground before they tilt.
    model.within(at(0, turned ? 0.54 : 0.1, 0, 0, -0.24), () => {
      model.within(at(0, 0, 0, 0, 0, turned ? Math.PI : 0), () => halfStone(model));
      // The sign stands outside the half turn and so stays upright on either stone. The candle is
      // 0.36 high, so from -0.36 it just reaches the break.
      model.within(at(0, turned ? -0.36 : 0.04, 0), () => onBothFaces(model, () => sign(model)));
    });
  };
}

const swordCrest = keystone((model) => {
  shard(model, at(0, 0.36, 0.03, 0, 0, Math.PI), 0.36, 0.045, p.glint);
  model.box(at(0, 0.25, 0.03), [0.24, 0.04, 0.05], p.gold, { closed: true });
});

const candleCrest = keystone((model) => {
  model.box(at(0, 0, 0.02), [0.2, 0.04, 0.06], p.gold, { closed: true });
  model.box(at(0, 0.04, 0.02), [0.08, 0.16, 0.05], p.bone, { closed: true });
  shard(model, at(0, 0.2, 0.04), 0.16, 0.045, p.glint);
}, true);

function signet(model: SolidModel): void {
  lathe(model, at(0, 0, 0), [0.3, 0, 0.42, 0.08, 0.34, 0.17, 0, 0.13], velvet, 10);
  for (const turn of around(4)) shard(model, at(0.4 * Math.sin(turn), 0.06, 0.4 * Math.cos(turn)), 0.1, 0.04, p.gold);
  // The ring's lowest point is at 0.11 and the cushion's middle at 0.13, so it is sunk a little
  // and does not float.
  model.hoop(at(0, 0.36, 0), 0.25, 0.05, 0.11, p.gold, 14);
  lathe(model, at(0, 0.57, 0), [0.09, 0, 0.17, 0.07, 0.14, 0.11, 0, 0.11], p.gold, 8);
  lathe(model, at(0, 0.66, 0), [0.11, 0, 0.1, 0.05, 0, 0.1], ruby, 8);
}

function posy(model: SolidModel): void {
  const knot: Triple = [0, 0.3, 0];
  // The added ninth flower stands in the middle. The others lean out by 0.2, 0.25 or 0.3 and sit
  // lower the further out they are: number 1, at 0.25, has its head at 0.645, the middle one at
  // 0.72.
  for (const [k, turn] of [...around(8), 0].entries()) {
    const out = k === 8 ? 0 : 0.2 + 0.05 * (k % 3);
    const [x, z] = [out * Math.sin(turn), out * Math.cos(turn)];
    const head: Triple = [x, 0.72 - 0.5 * out + 0.05 * (k % 2), z];
    // The foot lies across the knot from the head, so all the stems cross where the ribbon binds
    // them.
    bough(model, [[-0.4 * x, 0, -0.4 * z], knot, head], 0.018, p.leaf, { tip: 1, sides: 4 });
    const colour = petals[k % petals.length];
    model.within(at(...head, turn, 1.1 * out), () => {
      for (const ray of around(6)) petal(model, at(0, 0, 0, ray), 0.14, 1.15, colour);
      model.lump(at(0, 0.03, 0), [0.035, 0.035, 0.035], p.glint, { rough: 0 });
    });
  }
  for (const turn of around(7)) petal(model, at(0, 0.36, 0, turn + 0.3), 0.3, 0.95, p.paleLeaf);
  model.hoop(at(0, 0.3, 0, 0, Math.PI / 2), 0.07, 0.03, 0.07, p.redCloth, 8);
  for (const side of bothSides)
    model.sheet(spine(0, 0.3, 0.07, 0.14 * side, 0.1, 0.15, 0.2 * side, 0.13, 0.13), p.redCloth);
}

const builders: Record<string, Builder> = {
  captains_crest: swordCrest,
  priests_sigil: candleCrest,
  last_keep_signet: signet,
  dawnhold_posy: posy,
};

/**
 * There is one row to an item here, so map is enough. The wave comes after the spread and so
 * replaces one that modelRow may have set.
 */
export const rows: ArtRow[] = Object.entries(builders).map(([itemId, build]) => ({
  ...modelRow(questPropModel(itemId), build),
  wave: 2,
}));
