// Those whom the marsh has kept: swollen, grey-green, and hung with weed.

import { hunched, type Kin, kinOf, type Monster, monster, torso } from '../creatures/biped';
import type { Figure } from '../kit/body';
import { bead, hoop, joinShapes, placed } from '../kit/grids';
import { eitherSide, REST, turn } from '../kit/maths';
import { glow } from '../kit/paint';
import { cord, horn, made, onBoth, rod, spike } from '../kit/sketch';
import { armingShirt, bareChest, belt, cape, cuts, mantle, skirt, waistcoat } from '../people/garments';
import { halfHelm } from '../people/hats';
import { headParts } from '../people/head';
import { atop, atopBoth } from '../people/headwear';
import { bareArms, boots, clawedFeet, hands, trousers } from '../people/limbs';
import { held } from '../people/person';
import { breastplate, greaves, pauldron } from '../people/plates';
import { barnacles, ringOf, weed } from './trappings';

/**
 * Joins a common drowned body, with its colours, sagging bearing, weed and bare arms, to whatever
 * the caller adds, and passes the result to monster(). The two figures below are such additions:
 * one gives parts alone, the other also brings its own colours, build and bearing. The common body
 * leaves trunk clothes and legs to the caller, so each addition must dress them.
 */
export function drowned(kin: Kin): Figure {
  // The eyes are layered by depth: the dark socket reaches about z 0.102 and the glowing bead
  // 0.108, so the light just shows. Left is positive x, which is why the forearm weed flips its
  // sign for the second side, from 0.38 to -0.38.
  const kind: Monster = {
    skin: 0x8aa8a0,
    colors: {
      skin: { colors: [0x8aa8b0, 0xb8d0d0, 0xc8d4dc, 0xb0a8c8], dark: 0.42 },
      weed: 0x4a6e3c,
      cloth: 0x9aa4a4,
      trousers: 0x566470,
      hex: glow(0xa8f0e0),
    },
    build: { belly: 0.09, waist: 1.15, arms: 1.1, armGirth: 0.95, hands: 1.25, head: 1.12 },
    // One shoulder hangs, and the arms grope ahead.
    bearing: {
      move: [0, -0.05, -0.02],
      spine: [10, 0, 5],
      chest: [12, 0, 7],
      head: [-12, 0, -22],
      armL: [-62, 0, 0],
      armR: [-40, 0, 2],
      handR: [0, -40, 0, -0.8],
      footR: [0.02, 0, -0.06, 0, -30],
    },
    parts: [
      headParts({ cheeks: 1.15, jaw: 1.1, nose: 0.6 }, 560),
      atopBoth('dark', placed(bead([0, 0, 0], [0.031, 0.02, 0.016]), [0.041, 1.654, 0.086], turn(0, 14, 18))),
      atopBoth('hex', bead([0.041, 1.653, 0.099], 0.009, 6)),
      atop('dark', placed(bead([0, 0, 0], [0.034, 0.016, 0.016]), [0.003, 1.563, 0.09], turn(0, 0, 14))),
      atop('weed', bead([0, 1.73, -0.02], [0.108, 0.07, 0.124], 9)),
      weed('head', [0.34, 0.45], ...ringOf(9, [0.115, 1.76, 0.135], 8, 322)),
      mantle('weed', 1.05, 0.035),
      weed('chest', [0.55, 0.35], ...ringOf(7, [0.2, 1.38, 0.165], 20, 380)),
      ...(['l', 'r'] as const).map((side, i) =>
        weed(`forearm.${side}`, [0.34, 0], [(i ? -1 : 1) * 0.38, 1.06, -0.04], [(i ? -1 : 1) * 0.42, 0.98, -0.03]),
      ),
      bareArms(),
      hands(),
    ],
  };
  // The joining has to come before monster(), which needs the whole description at once. The
  // common kind goes first and the caller's additions second.
  return monster(kinOf(kind, kin));
}

/**
 * Gives no colours, build or bearing, so the lopsided stance written in drowned() is the one it
 * stands in.
 */
export const drownedDead = () =>
  drowned({
    parts: [
      bareChest(torso),
      waistcoat(torso, 'cloth'),
      barnacles('clavicle.l', [0.17, 1.44, 0], 0.04),
      skirt({ ...cuts.knee, torn: 0.5 }, 'cloth', null),
      belt('leather', 0.014, null),
      trousers(),
      clawedFeet('skin', 0.02),
    ],
  });

/** Coral has made him a crown, and he swings the anchor that held him down. */
export function drownedWarlord(): Figure {
  // Modelled about one unit tall with its root at the origin, then scaled and moved, so `size` is
  // roughly the height. For the crown, 1.76 + 1 * 0.26 puts the tip of the main branch at 2.02.
  // The side branches start close to the main stem; move that stem and they must follow.
  const coral = (x: number, y: number, size: number) =>
    placed(
      joinShapes(
        horn(0.1, [0, 0, 0], [0.25, 0.5, 0], [0.2, 1, 0.1]),
        horn(0.07, [0.2, 0.4, 0], [0.55, 0.55, -0.1], [0.7, 0.9, 0]),
        horn(0.06, [0.1, 0.25, 0], [-0.15, 0.5, 0.15], [-0.15, 0.75, 0.2]),
      ),
      [x, y, 0],
      REST,
      size,
    );
  // The anchor is carried upside down: its ring is at -0.2, below the grip, and its arms spread at
  // the top. eitherSide gives k as 1 and -1 to make the two arms. Each spike begins at y 0.64, a
  // little above the end of its cord at 0.6, so that the two overlap and no gap shows at the bend.
  return drowned({
    colors: { steel: { colors: [0x9cc4b8], dark: 0.36, light: 1.4 }, coral: 0xe07060, cloth: 0x1c2c34 },
    build: { chest: 1.45, waist: 1.35, belly: 0.03, armGirth: 1.45, legGirth: 1.3, trunk: 1.1, hands: 1.4 },
    bearing: hunched(16, 8),
    parts: [
      halfHelm(null),
      atopBoth('coral', coral(0.06, 1.76, 0.26)),
      onBoth('coral', 'clavicle.l', coral(0.23, 1.48, 0.18)),
      armingShirt(torso),
      breastplate(torso, 'steel', 'rust'),
      pauldron(1.25, true, 'steel', 'rust'),
      cape(1.15, 'weed', null, 0.5),
      skirt({ ...cuts.knee, torn: 0.35 }, 'cloth', null),
      belt('leather', 0.035, 'rust'),
      trousers(),
      boots(),
      greaves(),
      held(
        made(
          'rust',
          rod([0, -0.16, 0], [0, 0.8, 0], 0.026, 0.036),
          rod([-0.14, 0.14, 0], [0.14, 0.14, 0], 0.02),
          placed(hoop(0.05, 0.01, 0.012, 8), [0, -0.2, 0], turn(0, 0, 90)),
          ...eitherSide((k) => [
            cord(0.032, [0, 0.82, 0], [0, 0.76, k * 0.17], [0, 0.6, k * 0.27]),
            spike([0, 0.64, k * 0.26], [0, 0.44, k * 0.3], 0.07),
          ]),
        ),
      ),
    ],
  });
}
