// What the quests of the far lands ask for. Something on each shines, so that it is seen in grass, snow and shallows.

import type { ArtRow } from '../../pipeline/artRow';
import { bough, streamer, tatters } from '../solid/boughs';
import { at } from '../solid/faces';
import { looseStones, moss, tussock } from '../solid/growth';
import { lathe, petal, shard, spine } from '../solid/lathe';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { crate, lantern, pot, skull, wheel } from '../solid/wares';
import { type QuestBuilder as Builder, questRows } from './questRows';

const charred = p.paint('charred', 0x2b2320, 'Wood');
const bronze = p.paint('bronze', 0xa8803f, 'Metal');
const duskStone = p.paint('dusk_stone', 0x8d84a0, 'Stone');
const silk = p.paint('silk', 0xe4e6dc, 'Cloth');
const weed = p.paint('weed', 0x3f6a45, 'Leaves');
/**
 * Both glows are shared: honey lights the sap bucket and the ferry lantern, and starlight lights
 * the sealstone, nightbloom, star chart and cargo crate, so a new colour here changes each of
 * those.
 */
const honey = p.paint('honeyGlow', 0xffb02e, null);
const starlight = p.paint('starGlow', 0xcfd8ff, null);
/**
 * The width follows the size, so that a flame keeps its shape: the 0.22 that graveCandle passes
 * gives a width of 0.066.
 */
const wick = (model: SolidModel, x: number, y: number, z: number, size = 0.16) =>
  shard(model, at(x, y, z), size, 0.3 * size, p.glint);

/** Draws on the front and on the back, so that it is found from either side. */
function onBothFaces(model: SolidModel, depth: number, draw: () => void): void {
  // The turn comes first in the product, so the step of depth runs along the turned z axis: a
  // depth of 0.1 draws at z 0.1 and again at -0.1, facing outward both times. The other way round,
  // both drawings would land at 0.1. Inside draw, z 0 is therefore the surface, and whatever it
  // calls, model.stray included, is called once for each face.
  for (const turn of [0, Math.PI]) model.within(at(0, 0, 0, turn).multiply(at(0, 0, depth)), draw);
}

/**
 * A hoop stands upright unless it is tilted; the quarter turn lays it flat, so that it winds about
 * the y axis at height y.
 */
function coil(model: SolidModel, y: number, radius: number): void {
  model.hoop(at(0, y, 0, 0, Math.PI / 2), radius, 0.08, 0.08, p.sacking, 9);
}

function sealstone(model: SolidModel, used: boolean): void {
  model.lump(at(0, 0.05, 0), [0.45, 0.18, 0.36], moss);
  // A disc grows from its own z towards +z, so this one, 0.2 deep from -0.1, has its faces at -0.1
  // and 0.1, where onBothFaces draws.
  model.disc(at(0, 0.5, -0.1), 0.45, 0.2, duskStone, 9);
  onBothFaces(model, 0.1, () => {
    model.hoop(at(0, 0.5, 0), 0.33, 0.05, 0.04, p.witchlight, 9);
    model.disc(at(0, 0.5, 0), 0.27, 0.02, p.gloom, 9);
    if (!used) return;
    model.disc(at(0, 0.5, 0), 0.1, 0.06, starlight, 9);
    // The rays start at the centre and are 0.26 long, which keeps them inside the dark disc of
    // 0.27. The bright disc, 0.06 deep, stands out past them and covers the place where they
    // cross.
    for (const ray of around(7))
      model.box(at(0, 0.5, 0, 0, 0, ray), [0.06, 0.26, 0.05], p.witchlight, { closed: true });
  });
}

/** The Hollow's three are one order of stone, with a sign each, and have stood their years differently. */
function monument(lean: number, height: number, sign: (model: SolidModel) => void): Builder {
  // The base and its moss stay level, while all that is drawn in the leaning frame tips together.
  // That frame starts at 0.15 in a base 0.25 high, so the middle of the slab's foot is sunk by
  // 0.1.
  return (model, used) => {
    model.box(at(0, 0, 0), [1.3, 0.25, 0.9], duskStone, { jitter: 0.05 });
    model.lump(at(0.45, 0.25, 0.25), [0.3, 0.1, 0.22], moss);
    model.within(at(0, 0.15, 0, 0, 0, lean), () => {
      model.box(at(0, 0, 0), [0.85, height, 0.36], duskStone, { jitter: 0.04 });
      model.box(at(0, height, 0), [1, 0.22, 0.46], p.greyStone, { taper: 0.5, closed: true });
      // The slab is 0.36 deep, so its faces lie at 0.18, and 0.19 lifts the marks just clear of
      // them. A sign is drawn about its own origin, 0.45 below the slab's top, and is drawn once
      // for each face.
      onBothFaces(model, 0.19, () => {
        model.within(at(0, height - 0.45, 0), () => sign(model));
        // The lines of writing fill the space beneath the sign: a height of 1.4 puts them at 0.25,
        // 0.375 and 0.5. A slab must be higher than 1.15, or the upper end of the range falls
        // below the lower. These lines alone show whether the stone has been used.
        for (const y of spread(0.25, height - 0.9, 3))
          model.box(at(0, y, 0), [0.45 + model.stray(0.1), 0.04, 0.03], used ? p.witchlight : p.gloom);
      });
    });
  };
}

function scorchedCrate(model: SolidModel): void {
  crate(model, at(0, 0, 0, 0.3), 0.68);
  model.lump(at(0.16, 0.6, 0.14), [0.3, 0.16, 0.3], charred);
  for (const turn of around(3))
    model.within(at(0, 0, 0, turn), () => model.beam([0.5, 0.03, -0.2], [0.3, 0.5, 0.25], 0.12, charred, 0.04));
  // The embers ring the point 0.16, 0.14, which is also the middle of the charred heap above, so
  // the two have to be moved together.
  for (const turn of around(5))
    model.lump(at(0.16 + 0.2 * Math.sin(turn), 0.7, 0.14 + 0.2 * Math.cos(turn)), [0.06, 0.05, 0.06], p.ember);
}

/** Its cloth is bound up until somebody plants it. */
function warningBanner(model: SolidModel, used: boolean): void {
  looseStones(model, [0.3, 0.3], 6, 0.24, [p.darkStone]);
  model.pole([0, 0, 0], [0, 2, 0], 0.05, charred);
  shard(model, at(0, 1.95, 0), 0.28, 0.07, p.ember);
  if (!used) {
    // The list holds radius and height in turn, with heights counted from 0.75. The last pair,
    // 0.05 and 1.1, ends the bundle at 1.85, the height of the cross beam from which the open
    // cloth hangs.
    lathe(model, at(0, 0.75, 0), [0.06, 0, 0.13, 0.12, 0.1, 0.55, 0.14, 0.95, 0.05, 1.1], p.redCloth, 7);
    for (const y of [0.95, 1.3, 1.65]) model.hoop(at(0, y, 0, 0, Math.PI / 2), 0.125, 0.03, 0.05, p.saffron, 7);
    return;
  }
  model.beam([-0.45, 1.85, 0.05], [0.45, 1.85, 0.05], 0.06, charred);
  tatters(model, at(0, 1.83, 0.08), 0.8, 1.2, p.redCloth);
  // The cloth hangs at z 0.08, and one saffron point lies on either side of it, at 0.14 and at 0,
  // so that neither side of the banner is bare.
  for (const z of [0.14, 0]) model.sheet(spine(-0.22, 1.65, z, 0, 1.15, z, 0.22, 1.65, z), p.saffron);
}

function emberCache(model: SolidModel): void {
  looseStones(model, [0.38, 0.38], 7, 0.2, [p.greyStone]);
  lathe(model, at(0, 0, 0), [0.2, 0, 0.34, 0.22, 0.3, 0.45, 0.33, 0.5], p.iron);
  for (const turn of around(5))
    model.lump(at(0.15 * Math.sin(turn), 0.5, 0.15 * Math.cos(turn)), [0.12, 0.1, 0.12], p.ember);
  // Left upright, the hoop serves as a handle: its top rises to 0.85, and most of its lower half
  // is hidden in the pot.
  model.hoop(at(0, 0.5, 0), 0.35, 0.04, 0.04, p.copper);
}

function sprungTrap(model: SolidModel): void {
  model.box(at(0, 0, 0), [0.95, 0.06, 0.14], p.iron);
  for (const side of bothSides) {
    model.within(at(0, 0.05, 0.05 * side, 0, 0.12 * side), () => {
      // The half circle goes from hinge to hinge as a flat list of numbers, which spine groups
      // into points. A turn of 0 gives 0, 0.4, 0, the top of the jaw, and the ends come down to
      // about 0 at x -0.34 and 0.34.
      const jaw = spread(-1.57, 1.57, 7).flatMap((turn) => [0.34 * Math.sin(turn), 0.4 * Math.cos(turn), 0]);
      bough(model, spine(...jaw), 0.035, p.steel, { tip: 1, sides: 4 });
      // Cutting off the first and last of the seven points leaves five teeth to a jaw and keeps
      // the hinges bare. The roll changes sign with the side, so the teeth of the two jaws point
      // opposite ways.
      for (const [x, y] of spine(...jaw).slice(1, -1)) shard(model, at(x, y, 0, 0, -1.4 * side), 0.16, 0.03, p.glint);
    });
  }
  streamer(model, [0.05, 0.42, 0], 0.3, 0.2, p.linen);
  model.pole([0.5, 0, 0.2], [0.55, 0.45, 0.22], 0.04, p.timber);
}

function sapBucket(model: SolidModel): void {
  lathe(model, at(0, 0, 0), [0.24, 0, 0.32, 0.52, 0.28, 0.52], p.oak, 9);
  // The bucket widens from 0.24 to 0.32 over a height of 0.52, which is 0.154 for each unit of
  // height. The bands follow that slope 0.012 further out: at 0.1 the wall is at 0.255 and the
  // band at 0.267. A change to the bucket's profile needs the same change here.
  for (const y of [0.1, 0.4]) lathe(model, at(0, y, 0), [0.252 + 0.154 * y, 0, 0.26 + 0.154 * y, 0.05], p.copper, 9);
  lathe(model, at(0, 0.48, 0), [0.29, 0, 0, 0.03], honey, 9);
  // Half a turn points the shard downward, so the drip runs from the rim at 0.52 to 0.22.
  shard(model, at(0.3, 0.52, 0.05, 0, Math.PI), 0.3, 0.05, honey);
  model.hoop(at(0, 0.52, 0, 0.5), 0.33, 0.03, 0.03, p.iron);
}

function ferryLantern(model: SolidModel): void {
  for (const x of spread(-0.24, 0.24, 4))
    model.pole([x, 0.07, -0.34], [x, 0.07, 0.34], 0.08, p.oak, { ends: p.paleWood });
  lathe(model, at(0, 0.15, 0), [0.16, 0, 0.28, 0.25, 0.16, 0.55], honey, 6);
  // The roof starts at 0.66 while the glass ends at 0.7, and the overlap leaves no gap between
  // them. The profile sets out from the axis, which closes the roof underneath.
  lathe(model, at(0, 0.66, 0), [0, 0, 0.34, 0, 0, 0.2], p.redRoof, 6);
}

function mooringLine(model: SolidModel): void {
  model.pole([-0.22, 0, 0], [-0.26, 0.85, 0], 0.1, p.driftwood, { ends: p.paleWood });
  model.within(at(-0.24, 0, 0), () => [0.5, 0.59].map((y) => coil(model, y, 0.18)));
  // The turns are 0.08 thick and 0.08 apart, so each rests on the one below, and they narrow as
  // they rise: 0.304, 0.272 and 0.24.
  model.within(at(0.2, 0, 0.1), () => [0.04, 0.12, 0.2].map((y) => coil(model, y, 0.32 - 0.4 * y)));
  bough(model, spine(-0.1, 0.52, 0.05, 0.05, 0.28, 0.12, 0.2, 0.24, 0.3), 0.04, p.sacking, { tip: 1 });
  // The four prongs spring from the last point of the rope above, 0.2, 0.24, 0.3, and must move
  // with it.
  for (const turn of around(4)) shard(model, at(0.2, 0.24, 0.3, turn, 0.7), 0.2, 0.025, p.glint);
}

function tollChest(model: SolidModel): void {
  model.within(at(0, -0.03, 0, 0, 0, 0.12), () => {
    model.box(at(0, 0, 0), [0.85, 0.4, 0.55], p.timber);
    // The lid is a whole round pole laid along the top edge of the box; its radius of 0.27 stays
    // within the half depth of 0.275, so the lower half disappears inside.
    model.pole([-0.42, 0.4, 0], [0.42, 0.4, 0], 0.27, p.oak, { sides: 8 });
    for (const side of bothSides) model.hoop(at(0.27 * side, 0.38, 0, Math.PI / 2), 0.31, 0.05, 0.08, p.gold, 8);
    onBothFaces(model, 0.28, () => model.disc(at(0, 0.34, 0), 0.09, 0.04, p.glint, 6));
  });
  // The weed is drawn outside the rolled frame, so it hangs straight down although the chest lies
  // askew.
  for (const x of [-0.3, 0.15]) streamer(model, [x, 0.6, 0.22], 0.5, 0.18, weed);
}

function nightbloom(model: SolidModel): void {
  const stem = p.paint('moon_stem', 0x3f5a8c, 'Leaves');
  tussock(model, at(0, 0, 0), 0.45, stem);
  bough(model, spine(0, 0, 0, 0.06, 0.3, 0, 0, 0.58, 0), 0.035, stem, { tip: 0.8 });
  // The petals start at 0.56, a little below the stem's end at 0.58, and the bright lump at 0.64
  // sits over the place where they meet.
  for (const turn of around(7)) petal(model, at(0, 0.56, 0, turn), 0.42, 1, starlight);
  model.lump(at(0, 0.64, 0), [0.09, 0.09, 0.09], p.glint);
}

function starChart(model: SolidModel, used: boolean): void {
  model.lump(at(0, 0, 0), [0.42, 0.2, 0.3], p.darkStone);
  model.box(at(0, 0, 0), [0.7, 0.9, 0.2], p.paint('night_stone', 0x3b4070, 'Stone'), { jitter: 0.04 });
  const stars = spine(-0.22, 0.3, 0, -0.12, 0.55, 0, 0.1, 0.48, 0, 0.22, 0.72, 0, -0.05, 0.78, 0);
  onBothFaces(model, 0.1, () => {
    // The order of the stars is the order of the lines. Each star is joined to the one before it,
    // so the first has no line of its own and five stars give four. The back is a turned copy, not
    // a mirrored one, so the figure reads the same from there.
    for (const [k, star] of stars.entries()) {
      model.disc(at(...star), 0.055, 0.03, starlight, 5);
      if (used && k > 0) model.beam(stars[k - 1], star, 0.03, starlight);
    }
  });
}

function graveOffering(model: SolidModel): void {
  pot(model, at(-0.15, 0.18, 0, 0.4, 0, -1.2), 0.5, bronze);
  // Coins would stand on edge without the tilt; -1.2 lays them nearly flat with their faces
  // upward.
  for (const turn of around(7))
    model.disc(at(0.28 + 0.16 * Math.sin(turn), 0.04, 0.25 * Math.cos(turn), turn, -1.2), 0.06, 0.02, p.glint, 6);
  model.hoop(at(-0.2, 0.05, 0.3, 0, 1.3), 0.16, 0.04, 0.04, p.gold, 8);
}

function graveCandle(model: SolidModel, used: boolean): void {
  model.box(at(0, 0, 0), [0.6, 0.14, 0.5], p.darkStone, { jitter: 0.05 });
  // Here spine only groups numbers: the middle one of each three is the height of a candle, not a
  // position.
  for (const [x, height, z] of spine(0, 0.55, 0, 0.17, 0.3, 0.1, -0.16, 0.2, 0.12)) {
    // The last pair dips 0.02 below the edge to hollow the top. The candle of 0.55 has its edge at
    // 0.68 and its hollow at 0.66, and the wick or flame starts between them at 0.67.
    lathe(model, at(x, 0.13, z), [0.12, 0, 0.07, 0.05, 0.07, height, 0, height - 0.02], p.bone, 6);
    if (used) wick(model, x, height + 0.12, z, 0.22);
    else model.beam([x, height + 0.12, z], [x + 0.01, height + 0.2, z], 0.02, p.gloom);
  }
}

function silkboundRemains(model: SolidModel): void {
  // The bundle is built standing and then rolled by 1.42, nearly a quarter turn, so heights in
  // here are lengths along the body. It runs from x 0.75 to about -0.53, close to the skull.
  model.within(at(0.75, 0.24, 0, 0, 0, 1.42), () => {
    lathe(model, at(0, 0, 0), [0, 0, 0.14, 0.1, 0.2, 0.55, 0.3, 1.05, 0.16, 1.3], silk);
    // The wrappings widen with the body and stay outside it: at 0.3 the hoop is 0.212 and the silk
    // about 0.167.
    for (const y of spread(0.3, 1.1, 5))
      model.hoop(at(0, y, 0, 0, 1.57 + model.stray(0.3)), 0.17 + 0.14 * y, 0.04, 0.05, p.linen, 8);
  });
  skull(model, at(-0.62, 0.3, 0, 0, 0, 0.5), 0.32);
  // Each pair is where a strand meets the ground. The strand starts above half that x, so the one
  // to -0.5, 0.5 leaves the body at -0.25, 0.45, 0.
  for (const [x, , z] of spine(-0.5, 0, 0.5, 0.4, 0, 0.45, 0, 0, -0.5))
    model.beam([0.5 * x, 0.45, 0], [x, 0, z], 0.025, silk);
  model.hoop(at(-0.2, 0.58, 0.1), 0.1, 0.04, 0.04, p.glint, 6);
}

function cargoCrate(model: SolidModel): void {
  model.within(at(0, -0.08, 0, 0.4, 0.16), () => {
    crate(model, at(0, 0, 0), 0.7);
    // The band is 0.74 wide on a crate of 0.7, so it stands out 0.02 at either side.
    model.box(at(0, 0.01, 0), [0.74, 0.72, 0.12], p.teal);
    for (const turn of around(4))
      model.lump(at(0.2 * Math.sin(turn), 0.75, 0.2 * Math.cos(turn)), [0.07, 0.07, 0.07], starlight);
  });
}

function offeringBowl(model: SolidModel, used: boolean): void {
  const jade = p.paint('jade', 0x5f9a80, 'Stone');
  lathe(model, at(0, 0, 0), [0.3, 0, 0.14, 0.14, 0.16, 0.3, 0.45, 0.52, 0.38, 0.52], jade);
  if (!used) {
    // The soil stands at 0.51 along the rim and sinks to 0.42 in the middle, where the glint lies.
    lathe(model, at(0, 0.42, 0), [0.39, 0.09, 0.24, 0, 0, 0], p.soil);
    shard(model, at(0.1, 0.42, 0), 0.1, 0.05, p.glint);
    return;
  }
  // At this height the bowl's wall is about 0.41 from the axis, so water of 0.39 stays inside it.
  lathe(model, at(0, 0.49, 0), [0.39, 0, 0, 0.01], p.crystal);
  for (const turn of around(5)) petal(model, at(0.1, 0.5, 0, turn), 0.22, 1.1, p.blossom);
}

/** Who has been there leaves a sheet of paper tied over the inscription. */
function statueRubbing(model: SolidModel, used: boolean): void {
  model.box(at(0, 0, 0), [1, 0.2, 1], p.plaster);
  model.box(at(0, 0.2, 0), [0.72, 1.05, 0.72], p.plaster);
  model.box(at(0, 1.25, 0), [0.92, 0.12, 0.92], p.plaster, { closed: true });
  lathe(model, at(0, 1.37, 0), [0.2, 0, 0.08, 0.1, 0.3, 0.35, 0.2, 0.55, 0.3, 0.63, 0, 0.6], p.stone);
  onBothFaces(model, 0.37, () => {
    if (used) model.box(at(0, 0.42, 0), [0.52, 0.65, 0.02], p.linen);
    // The paper reaches 0.01 out from its middle and the writing 0.025, so the same lines show on
    // bare stone and on paper. At z 0 they would still pass through the sheet, but stand only as
    // far out as its face.
    for (const y of spread(0.55, 0.92, 4))
      model.box(at(0, y, 0.015), [0.36 + model.stray(0.05), 0.04, 0.02], used ? p.gloom : p.glint);
  });
}

function toolCart(model: SolidModel): void {
  model.box(at(0, 0.35, 0), [0.7, 0.35, 0.95], p.greenRoof, { taper: 1.15, closed: true });
  for (const side of bothSides) {
    // The axle's height equals the wheel's radius, 0.32, so the wheel just touches the ground.
    wheel(model, at(0.44 * side, 0.32, 0.1, Math.PI / 2), 0.32);
    model.beam([0.3 * side, 0.45, -0.4], [0.3 * side, 0.1, -1], 0.05, p.oak);
    // Each blade starts at one side of the middle and ends at the other, so the two cross at a
    // height of 0.8 like open shears.
    model.beam([0.05 * side, 0.7, 0.1], [-0.2 * side, 1.2, 0.25], 0.07, p.glint, 0.02);
  }
  model.beam([0.2, 0.6, 0], [0.3, 1.3, -0.4], 0.04, p.paleWood);
  model.box(at(0.3, 1.28, -0.4), [0.36, 0.1, 0.04], p.steel, { closed: true });
  model.lump(at(-0.1, 0.72, -0.2), [0.26, 0.14, 0.24], p.leaf);
}

function stormLantern(model: SolidModel, used: boolean): void {
  looseStones(model, [0.25, 0.25], 6, 0.22, [p.greyStone]);
  lantern(model, at(0, 0.12, 0), 1.1, used ? p.glint : p.gloom);
  model.hoop(at(0, 0.98, 0), 0.1, 0.03, 0.03, p.copper, 8);
}

function flotsamCrate(model: SolidModel): void {
  crate(model, at(0, -0.06, 0, 0.2, 0, 0.3), 0.62);
  model.beam([-0.5, 0.04, 0.3], [0.45, 0.1, 0.45], 0.16, p.driftwood, 0.05);
  // The ring is centred on x -0.12 because the crate's roll of 0.3 carries its top that way, by
  // about 0.18 at a height of 0.62.
  for (const turn of around(4))
    streamer(model, [0.28 * Math.sin(turn) - 0.12, 0.58, 0.3 * Math.cos(turn)], 0.45, 0.2, weed);
  lathe(model, at(0.4, 0.06, 0, 0, 0, -0.5), [0.08, 0, 0.08, 0.25, 0.03, 0.32, 0.03, 0.45, 0, 0.45], p.crystal, 6);
}

/** Whoever rings it hitches the rope to the post and hoists a pennant, so that the next watch knows. */
function watchbell(model: SolidModel, used: boolean): void {
  for (const side of bothSides) {
    model.pole([0.55 * side, 0, 0], [0.48 * side, 1.6, 0], 0.07, p.driftwood);
    model.lump(at(0.55 * side, 0.05, 0), [0.2, 0.16, 0.2], p.greyStone);
    // The tilt comes before the shift, so each half slides down its own slope. With a depth of
    // 0.42 and a shift of 0.18, it passes the ridge by 0.03, and the halves overlap there.
    model.box(at(0, 1.8, 0, 0, 0.6 * side).multiply(at(0, -0.04, 0.18 * side)), [1.35, 0.05, 0.42], p.thatch, {
      closed: true,
    });
  }
  model.beam([-0.6, 1.5, 0], [0.6, 1.5, 0], 0.1, p.oak);
  // The profile begins on the axis at 0.2 and goes down to the lip, which makes the mouth hollow.
  // The crown ends at 1.48, inside the beam that carries it.
  lathe(model, at(0, 0.9, 0), [0, 0.2, 0.33, 0, 0.22, 0.16, 0.17, 0.45, 0, 0.58], p.gold, 10);
  if (!used) {
    lathe(model, at(0, 0.93, 0), [0.325, 0, 0.28, 0.07], p.glint, 10);
    model.beam([0, 1, 0], [0.03, 0.35, 0.03], 0.035, p.sacking);
    return;
  }
  bough(model, spine(0, 0.95, 0, 0.28, 0.7, 0.05, 0.5, 0.95, 0.05), 0.02, p.sacking, { tip: 1, sides: 4 });
  model.hoop(at(0.52, 0.95, 0, 0, Math.PI / 2), 0.09, 0.05, 0.07, p.sacking, 7);
  model.sheet(spine(-0.5, 1.5, 0.26, -0.5, 1.05, 0.26, 0.05, 1.3, 0.3), p.saffron);
}

/**
 * Each key is the item id that goes to questRows. A builder that takes no second argument fits the
 * type as well, and its model then looks the same whether used or not.
 */
const builders: Record<string, Builder> = {
  hollow_sealstone: sealstone,
  monument_overlook: monument(0, 1.7, (model) => {
    model.hoop(at(0, 0, 0), 0.26, 0.05, 0.04, p.witchlight, 4);
    model.disc(at(0, 0, 0), 0.07, 0.03, p.witchlight, 6);
  }),
  monument_court: monument(0.3, 1.4, (model) => {
    for (const x of [-0.18, 0, 0.18]) model.beam([0.7 * x, -0.15, 0], [1.3 * x, 0.2, 0], 0.05, p.witchlight);
    model.beam([-0.2, -0.15, 0], [0.2, -0.15, 0], 0.06, p.witchlight);
  }),
  monument_north: monument(-0.12, 1.6, (model) => {
    for (const ray of around(6)) model.box(at(0, 0, 0, 0, 0, ray), [0.08, 0.28, 0.04], p.witchlight, { taper: 0.2 });
    // The sign is drawn for both faces, so this moss hangs on the front and on the back.
    streamer(model, [0.3, 0.5, 0.05], 0.9, 0.25, moss);
  }),
  scorched_supply_crate: scorchedCrate,
  wyrmwatch_warning_banner: warningBanner,
  hearth_ember_cache: emberCache,
  sprung_trap: sprungTrap,
  amberfall_sap_bucket: sapBucket,
  mere_ferry_lantern: ferryLantern,
  fenway_mooring_line: mooringLine,
  bridgemere_toll_chest: tollChest,
  gloamfield_nightbloom: nightbloom,
  vigil_star_chart: starChart,
  barrow_grave_offering: graveOffering,
  gallowmere_grave_candle: graveCandle,
  silkbound_remains: silkboundRemains,
  pearlwake_cargo_crate: cargoCrate,
  sunken_offering_bowl: offeringBowl,
  evergarden_statue_rubbing: statueRubbing,
  hedgewick_tool_cart: toolCart,
  shear_storm_lantern: stormLantern,
  wreckfield_flotsam_crate: flotsamCrate,
  gullhaven_watchbell: watchbell,
};

/**
 * questRows gives a list for each id, and flatMap joins them into one in the order of the table.
 */
export const rows: ArtRow[] = Object.entries(builders).flatMap(([itemId, build]) => questRows(itemId, build));
