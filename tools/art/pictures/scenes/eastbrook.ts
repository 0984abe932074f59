/*
 * Paints two outdoor scenes as Stage objects: a town square in warm low sun and a duel at night
 * before a lit mine. Both lay the ground first, then set stock models from short lists, scatter
 * trees and the like, and add figures, lamps and small effects. Many things are placed by their
 * share of the picture's width and a distance, so they keep their place in the composition. Things
 * that belong together, such as a lamp and the model it seems to come from, are tied only by
 * matching numbers.
 */
import { smoothstep } from '../../../../src/game/content/shared/numbers';
import type { SeededRandom } from '../../../../src/game/content/shared/random';
import { tone } from '../studio/mesh';
import { ball, box, sheet, tube } from '../studio/shapes';
import { Stage } from '../studio/stage';
import { LAMP_LIGHT, showFigure } from './figures';
import { birds, blended, crags, motes, mound, pave, swell, torch, tuft } from './scenery';
import { stock, variants } from './stock';

/** File, share of the picture's width, distance, turn. */
type Setting = [string, number, number, number];

async function furnish(stage: Stage, settings: Setting[]): Promise<void> {
  // Waits for one model before asking for the next, so they join the stage in the order of the
  // list. Here show takes a share of the width, where put takes yards.
  for (const [name, share, z, turn] of settings) stage.show(await stock(name), share, z, { turn });
}

/** A line of pennants that sags between two places. */
function bunting(stage: Stage, from: number[], to: number[]): void {
  const colours = [0xc23c32, 0xe8c050, 0x3c64b4, 0xf0e6d0].map((hex) => tone(hex));
  // Only the height, axis 1, sags. The term 4.4 * share * (1 - share) is 0 at both ends and 1.1 in
  // the middle.
  const along = (share: number) =>
    blended(from, to, share).map((part, axis) => part - (axis === 1 ? 4.4 * share * (1 - share) : 0));
  stage.add([tube(tone(0x3a2a20), ...[0, 0.25, 0.5, 0.75, 1].map((share) => [...along(share), 0.016]))]);
  // Hangs 25 flags at the inner marks of 26 equal parts, which leaves both ends of the line bare.
  for (let flag = 1; flag < 26; flag++) {
    // Folds a single square into a pennant: the top edge follows the line over 0.7 of a part, and
    // 1 - v shrinks the width to a point 0.52 lower.
    const placeAt = (u: number, v: number) =>
      along((flag + (u - 0.5) * 0.7 * (1 - v)) / 26).map((part, axis) => part - (axis === 1 ? 0.52 * v : 0));
    stage.add([{ ...sheet(1, 1, placeAt, colours[flag % colours.length]), leafy: true }]);
  }
}

export async function marketSquare(random: SeededRandom): Promise<Stage> {
  const stage = new Stage(
    { eye: 2.3, horizon: 0.6, focal: 1400 },
    {
      sky: { zenith: 0x4a6cb0, horizon: 0xf6c496 },
      clouds: { cover: 0.52, light: 0xffe0b8, shade: 0x9a8cb4 },
      glare: { at: [0.3, 0.42], colour: 0xffc070, strength: 0.8, shafts: 0.2 },
      sun: { from: [-0.85, 0.36, 0.12], colour: tone(0xffc080, 3.2), reach: 55 },
      ambient: { above: tone(0x9aa4e0, 0.62), below: tone(0xb08870, 0.4) },
      haze: { colour: 0xc0a4ac, distance: 260 },
    },
    random,
  );
  // The ground stays level up to 70, so buildings and paving stand flat; the hills rise only
  // between 70 and 400. The colour turns from earth to green at 45, beyond the paving.
  stage.land(
    2,
    900,
    (x, z) => smoothstep(70, 400, z) * (30 + swell(x, z, 150) * 50),
    (_x, _y, z) => tone(z > 45 ? 0x587f36 : 0x4a4038),
  );
  pave(stage, 0x9a8c80, 0.62, [20, 5, 34]);
  await furnish(stage, [
    ['eastbrook_grand_armoury', 0.62, 42, 0.25],
    ['eastbrook_inn', 0.93, 21, 0.95],
    ['eastbrook_bank', 0.03, 20, -1],
    ['eastbrook_weaving_workshop', 0.22, 31, -0.5],
    ['eastbrook_chapel', 0.39, 46, -0.2],
    ['eastbrook_toolworks', 0.82, 33, 0.5],
    ['eastbrook_civic_well_beacon', 0.65, 12.5, 0.4],
    ['eastbrook_market_stall', 0.2, 14, -0.6],
    ['eastbrook_market_stall', 0.35, 23, -0.3],
    ['streetlamp_eastbrook_civic', 0.5, 24, 0],
    ['stores', 0.06, 9.5, -0.4],
    ['planter', 0.88, 12, 0.8],
    ['crateBarrel', 0.97, 8, 0],
    ['cart', 0.78, 22, 1.2],
  ]);
  const oaks = await variants('oak');
  // One amber oak stands alone among the buildings; the same models, tinted green, fill the land
  // from 60 outward.
  stage.show(oaks[0], 0.46, 38, { leafTint: tone(0xd8a038) });
  stage.scatter(oaks, 60, [60, 220], () => ({ leafTint: tone(0x6f9a3c), scale: 1.2 }));
  bunting(stage, [-9, 6.4, 17], [10, 6.8, 19]);
  // Shares its place with the well beacon in the list above but lies 0.9 nearer the eye. Move both
  // together.
  stage.lamp([stage.across(0.65, 12.5), 2.3, 11.6], 0x58d0ff, 7, 2.2);
  // No brightness is given because a spear has no flame, so this figure brings no lamp.
  showFigure(stage, { cloak: 0x2f5c8c, head: 'helmet', holds: 'spear', shield: 0x2f5c8c }, 0.55, 21, { turn: 0.3 });
  showFigure(
    stage,
    { cloak: 0x7e2c28, head: 'hood', holds: 'staff', stride: 0.5 },
    0.43,
    13.5,
    { turn: Math.PI + 0.9 },
    1,
  );
  showFigure(stage, { cloak: 0x4c6a3c, head: 'hat', holds: 'lantern' }, 0.29, 17, { turn: 2 }, 1);
  birds(stage, 0x504668, 6, [0.33, 0.24]);
  return stage;
}

export async function mineDuel(random: SeededRandom): Promise<Stage> {
  const stage = new Stage(
    { eye: 1.7, horizon: 0.6, focal: 1500 },
    {
      sky: { zenith: 0x141c44, horizon: 0x4a68a0 },
      clouds: { cover: 0.45, light: 0x8ca4d4, shade: 0x222c58 },
      glare: { at: [0.17, 0.22], colour: 0xb4ccff, strength: 0.35, disc: 0.032, shafts: 0.06 },
      sun: { from: [-0.7, 0.6, 0.3], colour: tone(0x88a8f0, 0.9), reach: 45 },
      ambient: { above: tone(0x6078c8, 0.36), below: tone(0x403858, 0.25) },
      haze: { colour: 0x344a80, distance: 150, mist: { distance: 200, height: 2 } },
    },
    random,
  );
  // The x and z of the entrance. The mine model, its glow, lamp, torch and post are all offset
  // from here and move with it.
  const mouth = [stage.across(0.65, 17), 17];
  // Three factors multiplied: a rise with distance between 18 and 25, a fade to nothing at x = -7
  // and below, and the height itself. Beyond x = 9 the rise starts sooner, by 4 yards at x = 14,
  // so the rock wall curves toward the viewer on the right.
  const cliff = (x: number, z: number) =>
    smoothstep(18, 25, z + swell(x, z, 5) * 3 + Math.max(0, x - 9) * 0.8) *
    smoothstep(-7, 7, x) *
    (8 + crags(x, z, 11) * 7);
  // Colour follows the shape: a patch of bare earth lies around [2.5, 11], where the fight takes
  // place, and ground between 0.3 and 1.2 high turns to stone, so the cliff needs no mask of its
  // own.
  stage.land(
    2,
    900,
    (x, z) => swell(x, z, 4) * 0.2 + cliff(x, z) + smoothstep(90, 500, z) * crags(x, z, 240) * 110,
    (x, y, z) =>
      blended(
        blended(tone(0x40583c), tone(0x8c7458), mound(x + swell(x, z, 2) * 2, z, [2.5, 11], 9, 4)),
        tone(0x6c6870),
        smoothstep(0.3, 1.2, y),
      ),
  );
  stage.put(await stock('mineMouth'), mouth[0], mouth[1] + 1.2, { scale: 1.55, turn: 0.12 });
  // A glowing sheet that fills the entrance. Here mound works on x and y instead of x and z, which
  // puts the brightest part near the floor, at height 0.8.
  stage.add([
    sheet(
      8,
      8,
      (u, v) => [mouth[0] - 1.9 + u * 3.4, v * 3.6, mouth[1] - 0.25],
      (x, y) => tone(0xff9636, 1.4 + 4 * mound(x, y, [mouth[0], 0.8], 2.6)),
    ),
  ]);
  stage.lamp([mouth[0] - 0.1, 2, mouth[1] - 1.1], LAMP_LIGHT, 70, 0.5, true);
  torch(stage, [mouth[0] - 4.2, 2, 15], 9);
  stage.add([box(tone(0x4a3526), [mouth[0] - 4.2, 0, 15.1], [0.12, 1.3, 0.12])]);
  await furnish(stage, [
    ['mineCart', 0.85, 13, 0.7],
    ['stores', 0.42, 16.5, -0.3],
    ['boulders', 0.98, 15, 1],
    ['rock_3', 0.04, 6, 0],
    ['rock_2', 0.97, 5.5, 2],
  ]);
  const [pines, rocks] = await Promise.all([variants('pine'), variants('rock')]);
  const needles = tone(0x3f7050);
  // On the right, trees start only beyond 30, clear of the mine. Around share 0.17, where the
  // moon's disc hangs, they are pushed back: a mound of 0.5 asks for more than 54 yards, which
  // keeps tall trees away from it.
  stage.scatter(
    pines,
    150,
    [24, 130],
    (_x, z, share) =>
      (share < 0.42 || z > 30) &&
      z > 24 + 60 * mound(share, 0, [0.17, 0], 0.14) && { scale: random.range(1, 1.5), leafTint: needles },
  );
  stage.show(pines[0], 0.02, 19, { scale: 1.9, leafTint: needles });
  stage.scatter(rocks, 90, [5, 18], () => ({ scale: random.range(0.04, 0.16) }));
  // Large rocks along the foot of the cliff, with the shares from 0.53 to 0.77 left open for the
  // entrance.
  stage.scatter(
    rocks,
    70,
    [19, 26],
    (_x, _z, share) => share > 0.38 && Math.abs(share - 0.65) > 0.12 && { scale: random.range(0.8, 1.8) },
  );
  // Grass thins toward the same bare patch as the ground colour. A mound of 0.25 lets about half
  // of the tufts through, and from 0.5 upward none, since the draw stays below that.
  stage.scatter(
    [tuft(random, 0x30482c, 0x6c8448)],
    1500,
    [4, 20],
    (x, z) => mound(x, z, [2.5, 11], 8, 3) < random.range(0, 0.5) && { scale: random.range(0.2, 0.45) },
  );
  // The two fighters get opposite quarter turns and nearly the same distance, so they face each
  // other across the picture.
  showFigure(
    stage,
    { cloak: 0x2f4c8c, head: 'helmet', holds: 'raisedSword', shield: 0x4a5c8c, stride: 1.1 },
    0.555,
    10,
    { turn: -Math.PI / 2 },
  );
  showFigure(stage, { cloak: 0x7e2c28, head: 'hood', holds: 'raisedAxe', stride: 1 }, 0.71, 10.3, {
    turn: Math.PI / 2,
    scale: 1.1,
  });
  // A spark between the raised weapons, placed by numbers of its own. It has to be moved along
  // with the fighters.
  stage.add([ball(tone(0xffe0a0, 9), [stage.across(0.655, 10), 2.3, 10], 0.03)]);
  motes(stage, 0xffb050, 40, [0.54, 0.36, 0.78, 0.66]);
  return stage;
}
