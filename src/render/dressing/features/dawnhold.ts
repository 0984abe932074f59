/*
 * Hands the plan of one castle, its colours and a generator of flower beds to the shared castle
 * builder, which gives back the feature in steps. roundBeds returns nothing of its own: it adds
 * solids to the two piles it is given, stone for the kerbs and plain for soil and plants. Its
 * yields pass control back between batches of plants.
 */
import { BufferGeometry, CylinderGeometry, IcosahedronGeometry, OctahedronGeometry } from 'three';
import { dawnholdCastle, dawnholdWardCircles } from '../../../game/content/castles/dawnhold';
import { hash01 } from '../../../game/content/shared/noise';
import type { Steps } from '../../../game/content/shared/steps';
import { pointAtBearing } from '../../../game/content/towns/plan';
import type { FeatureBuilder } from '../biomeFeatures';
import { buildCastle, type CastleLook } from '../castles/buildCastle';
import type { Pile } from '../castles/stonework';
import type { ZoneFeature } from '../zoneFeature';

const CREAM: CastleLook = {
  stone: 0xf8e2b0,
  trim: 0xd0b484,
  stain: 0xc4d0a8,
  roof: 0x3f7f58,
  cloth: 0x2f7a52,
  emblem: 0xf0d070,
};
const SOIL = 0x4a3826;
const LEAVES = [0x4f8a3a, 0x3f7432, 0x63a046];
/** From the middle of a bed outward. */
const BLOOMS = [0xffe070, 0xe8507c, 0xfff4f0, 0xa070e0];
const PLANTS_A_SQUARE_YARD = 3;
/**
 * In radians, about 137.5 degrees: turning by it from plant to plant keeps them from lining up in
 * spokes.
 */
const GOLDEN_ANGLE = 2.39996;
const PLANTS_A_STEP = 16;

/** Rings of flowers inside a kerb. */
function* roundBeds(stone: Pile, plain: Pile): Steps {
  const ground = dawnholdCastle.layout.pad.h;
  // Three works such a solid out anew each time, even for a clone.
  const [bush, flower] = [new IcosahedronGeometry(0.34), new OctahedronGeometry(0.13).scale(1, 0.6, 1)];
  // Moving a geometry changes it in place, so the plants get copies and the two shapes stay at the
  // origin.
  const another = (shape: BufferGeometry) => new BufferGeometry().copy(shape);
  for (const [index, bed] of dawnholdWardCircles.entries()) {
    // Some touch: a hair's difference in height keeps their soil from flickering.
    const disc = (radius: number, top: number) =>
      new CylinderGeometry(radius, radius, 0.4, 20).translate(bed.x, ground + top - 0.2 + 0.005 * index, bed.z);
    // The soil is 0.3 yards narrower than the stone and 0.03 higher, so the stone shows as a rim
    // round it. Both get the same lift by index, which keeps that order.
    stone.add(disc(bed.r - 0.2, 0.16), CREAM.stone);
    plain.add(disc(bed.r - 0.5, 0.19), SOIL);
    // A bed with r 3.7 is planted out to 3 yards: 3 * pi * 9 rounds to 85 plants, with three
    // flowers on each.
    const plants = Math.round(PLANTS_A_SQUARE_YARD * Math.PI * (bed.r - 0.7) ** 2);
    for (let n = 0; n < plants; n++) {
      // The root spreads the plants evenly by area; without it they would crowd the middle. Of 100
      // plants, number 24 stands at 0.495 of the radius, so a quarter of them fill the inner half.
      const out = Math.sqrt((n + 0.5) / plants);
      const { x, z } = pointAtBearing(bed, n * GOLDEN_ANGLE, out * (bed.r - 0.7));
      const height = ground + 0.3 + 0.25 * (1 - out) + 0.1 * hash01(x, z, 4410);
      // It turns about its own middle before it is moved; the other way round it would swing about
      // the world's origin.
      plain.add(
        another(bush)
          .rotateY(n)
          .translate(x, height - 0.1, z),
        LEAVES[n % LEAVES.length],
      );
      for (const turn of [0, 2.1, 4.2]) {
        const head = pointAtBearing({ x, z }, n + turn, 0.18);
        // Here out stays below 1, so a bed has three rings, and its index shifts their colours:
        // bed 0 takes entries 0, 1 and 2, bed 3 takes 3, 0 and 1.
        const bloom = BLOOMS[(Math.floor(out * 3) + index) % BLOOMS.length];
        plain.add(another(flower).translate(head.x, height + 0.2, head.z), bloom);
      }
      if (n % PLANTS_A_STEP === 0) yield;
    }
    yield;
  }
}

export const buildDawnholdFeatures = (): Steps<ZoneFeature> =>
  buildCastle('dawnhold-features', dawnholdCastle, CREAM, roundBeds);

export const dawnholdStone: FeatureBuilder = { build: buildDawnholdFeatures };
