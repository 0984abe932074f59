/*
 * Sets up three wet scenes: a stag in a wooded glade, a column on a boardwalk and a skiff in the
 * rain. Each makes its stage, lays the land and then sets things on it. Height functions decide
 * where the water at level 0 shows, and the scatter rules ask them again to keep plants out of it
 * or near it. The two marsh scenes share their ground, reeds and trees, and each passes a test for
 * the part to keep open. Random draws follow the order of calls, so reordering them changes the
 * picture.
 */
import { smoothstep } from '../../../../src/game/content/shared/numbers';
import type { SeededRandom } from '../../../../src/game/content/shared/random';
import { tone } from '../studio/mesh';
import { ball, box, sheet, tube } from '../studio/shapes';
import { Stage } from '../studio/stage';
import { type Figure, LAMP_LIGHT, LAMP_PANE, showFigure, stag } from './figures';
import { birds, blended, motes, mound, rain, swell, tuft } from './scenery';
import { stock, variants } from './stock';

const TIMBER = tone(0x5c4632);

export async function paleStag(random: SeededRandom): Promise<Stage> {
  const stage = new Stage(
    { eye: 1.9, horizon: 0.64, focal: 1500 },
    {
      sky: { zenith: 0x78b8b0, horizon: 0x68a8a4 },
      glare: { at: [0.4, 0.04], colour: 0xe8ffd0, strength: 0.55, shafts: 0.34 },
      sun: { from: [-0.45, 0.8, 0.35], colour: tone(0xe8ffd0, 1.7), reach: 40 },
      ambient: { above: tone(0x60a8b0, 0.36), below: tone(0x284848, 0.25) },
      haze: { colour: 0x2c6068, distance: 70, mist: { distance: 110, height: 1.5 } },
      water: { level: 0, colour: 0x0c2a30, ripple: 6 },
    },
    random,
  );
  const perch = [stage.across(0.66, 14), 14];
  // Swells aside, the ground rises to either side, by 1 yard at x 14 and 2.5 at x 28, and flattens
  // out from z 20 to 80. The last term digs a pool: 0.35 - 1.2 = -0.85 at its middle, under the
  // water. The 0.8 widens it to 7.5 yards each way.
  const heightAt = (x: number, z: number) =>
    0.35 +
    swell(x, z, 6) * 0.7 +
    (Math.abs(x) / 14) ** 1.3 * smoothstep(80, 20, z) -
    1.2 * mound(x * 0.8, z, [0, 9], 6, 1.5);
  stage.land(2, 220, heightAt, (x, _y, z) => blended(tone(0x2c5434), tone(0x6c9440), 0.45 + swell(x, z, 2)));
  const [oaks, twisted, rocks] = await Promise.all([variants('oak'), variants('twisted'), variants('rock')]);
  const moss = [0.55, 0.75, 0.6];
  stage.put(rocks[1], perch[0], perch[1], { scale: [2.3, 2.2, 2.6], y: -0.15, tint: moss });
  for (const [aside, scale] of [
    [-2, 0.7],
    [1.7, 0.95],
    [-0.4, 0.6],
  ])
    stage.put(rocks[2], perch[0] + aside, perch[1] - 1.6, { scale, turn: aside * 2, tint: moss });
  stage.put(stag(tone(0xe8f4f0, 0.94), tone(0xe0fff4, 2.4)), perch[0], perch[1], { y: 1.5, scale: 1.3, turn: 0.25 });
  stage.lamp([perch[0] - 1.4, 4.6, perch[1] - 1.6], 0xc0fff0, 9, 0);
  stage.lamp([perch[0] - 0.8, 4.4, perch[1] + 1.5], 0xa0ffe8, 12, 0.5);
  const leafTint = tone(0x4c8450);
  // Up to z 70 the trees leave 0.22 to 0.62 of the picture free, for a view into the glade; beyond
  // that they close it.
  stage.scatter(
    [...oaks, ...twisted],
    85,
    [24, 110],
    (_x, z, share) =>
      (z > 70 || Math.abs(share - 0.42) > 0.2) && {
        scale: [2, random.range(2.6, 3.6), 2],
        leafTint,
        tint: [0.5, 0.55, 0.6],
      },
  );
  // z is the distance, the turn in radians and the choice of tree (11 % 3 = 2), so it has to be a
  // whole number.
  for (const [share, z] of [
    [0.04, 9],
    [1, 11],
    [0.22, 18],
  ])
    stage.show(twisted[z % 3], share, z, { scale: [1.6, 1.7, 1.6], leafTint, turn: z, tint: [0.3, 0.35, 0.4] });
  const dry = (x: number, z: number) => heightAt(x, z) > 0.02;
  stage.scatter(
    [await stock('fern_1')],
    260,
    [4.5, 30],
    (x, z) => dry(x, z) && { scale: random.range(0.6, 1.2), leafTint: tone(0x5c9c50) },
  );
  stage.scatter(
    [tuft(random, 0x2c5434, 0x84ac54)],
    1500,
    [4, 24],
    (x, z) => dry(x, z) && { scale: random.range(0.2, 0.5) },
  );
  motes(stage, 0xd0ffb0, 70, [0.2, 0.3, 0.9, 0.8]);
  return stage;
}

/** Open water between banks of reed, with crooked trees. `isOpen` keeps a part of it clear. */
async function marsh(stage: Stage, isOpen: (share: number, z: number) => boolean): Promise<void> {
  const { random } = stage;
  // across(1.5, z) lies one picture's width from the middle, so this turns yards back into the
  // share that isOpen expects.
  const shareOf = (x: number, z: number) => 0.5 + x / stage.across(1.5, z);
  // Near ground sways by about 0.4 around -0.06, so pools and banks take turns. An open part is
  // sunk by 1, more than those swells lift it. From z 70 on the land rises and closes the view.
  const heightAt = (x: number, z: number) =>
    swell(x, z, 9) * 0.8 -
    0.06 +
    smoothstep(70, 260, z) * (1 + swell(x, z, 90) * 9) -
    (isOpen(shareOf(x, z), z) ? 1 : 0);
  stage.land(2, 600, heightAt, tone(0x3c4c2c));
  const reeds = [tuft(random, 0x2c3c24, 0x7c8848, 0.014), tuft(random, 0x2c3c24, 0x948850, 0.014)];
  const cattail = [
    tube(tone(0x48562c), [0, 0, 0, 0.006], [0.02, 0.6, 0, 0.005], [0.07, 1.2, 0, 0.003]),
    tube(tone(0x4a3020), [0.048, 0.96, 0, 0.017], [0.062, 1.11, 0, 0.017]),
  ];
  // With y at 0 the reeds start at the water's surface, not on the bed, so they may also stand
  // where the ground is just below it.
  stage.scatter(
    [...reeds, ...reeds, cattail],
    5200,
    [4.5, 62],
    (x, z) => heightAt(x, z) > -0.04 && { scale: random.range(0.8, 1.5), y: 0 },
  );
  // These clumps frame both edges of the picture. They do not ask for the ground's height, so they
  // stand in open water too.
  for (const share of [-0.02, 0.03, 0.08, 0.13, 0.9, 0.95, 1]) {
    for (let clump = 0; clump < 7; clump++)
      stage.show([...reeds, cattail][clump % 3], share + random.range(-0.04, 0.04), random.range(4.5, 7), {
        y: 0,
        scale: random.range(1.1, 2),
        turn: clump,
      });
  }
  const trees = [...(await variants('twisted')), ...(await variants('dead'))];
  stage.scatter(
    trees,
    230,
    [38, 220],
    (x, z) => heightAt(x, z) > 0.08 && { scale: random.range(0.9, 1.7), leafTint: tone(0x546c3c) },
  );
  stage.scatter(
    [await stock('lilies')],
    90,
    [6, 20],
    (x, z) => swell(x, z, 3) > 0.12 && { y: 0.02, scale: random.range(0.5, 1) },
  );
}

export async function fenMarch(random: SeededRandom): Promise<Stage> {
  const stage = new Stage(
    { eye: 2, horizon: 0.56, focal: 1500 },
    {
      sky: { zenith: 0x28406c, horizon: 0xb0a484 },
      clouds: { cover: 0.55, light: 0xe8b888, shade: 0x48547c },
      glare: { at: [0.68, 0.47], colour: 0xffb860, strength: 0.8, shafts: 0.1 },
      ambient: { above: tone(0x7890c0, 0.42), below: tone(0x384040, 0.25) },
      haze: { colour: 0x607880, distance: 150, mist: { distance: 170, height: 1.6 } },
      water: { level: 0, colour: 0x14242c, ripple: 10 },
    },
    random,
  );
  await marsh(stage, (share, z) => z < 30 || (z < 150 && Math.abs(share - 0.68) < 0.09));
  // A point on the deck for `along` from 0 to 1: from x -11, z 11.5 to x 16, z 30.5, arched from
  // 0.9 to 1.8 in the middle. Planks, posts and marchers all take their places from it.
  const deckAt = (along: number) => [-11 + along * 27, 0.9 + Math.sin(along * Math.PI) * 0.9, 11.5 + along * 19];
  const heading = -Math.atan2(27, 19);
  const plank = [box(TIMBER, [0, -0.14, 0], [2.2, 0.14, 0.36])];
  // The deck is about 33 yards long, so 84 steps lay a plank every 0.39 yards; at 0.36 deep, that
  // leaves narrow gaps.
  for (let along = 0; along <= 1; along += 1 / 84) {
    const [x, y, z] = deckAt(along);
    stage.put(plank, x, z, { y, turn: heading + random.range(-0.04, 0.04) });
  }
  for (const side of [-1, 1]) {
    // (0.58, -0.82) is one yard at right angles to the deck's run of (27, 19). If the run changes,
    // this pair and `heading` must follow.
    const posts = Array.from({ length: 13 }, (_, post) => deckAt(post / 12)).map(([x, y, z]) => [
      x + side * 0.58,
      y,
      z - side * 0.82,
    ]);
    for (const [x, y, z] of posts)
      stage.add([tube(TIMBER, [x, -0.2, z, 0.12], [x + random.range(-0.1, 0.1), y + random.range(0.9, 1.2), z, 0.08])]);
    for (const lift of [-0.2, 0.75])
      stage.add([tube(TIMBER, ...posts.map(([x, y, z]) => [x, y + lift, z, lift < 0 ? 0.1 : 0.035]))]);
  }
  const column: Figure[] = [
    { cloak: 0x7e2c28, head: 'hood', holds: 'staff', stride: 0.6 },
    { cloak: 0x38486c, head: 'helmet', holds: 'spear', stride: 0.7, shield: 0x38486c },
    { cloak: 0x6c6040, head: 'hood', holds: 'lantern', stride: 0.55 },
  ];
  // 0.06 of the deck is about 2 yards; the random 0.008 is too small for two marchers to change
  // places.
  for (let place = 0; place < 8; place++) {
    const [x, y, z] = deckAt(0.2 + place * 0.06 + random.range(-0.008, 0.008));
    showFigure(stage, column[place % 3], 0.5 + x / stage.across(1.5, z), z, { y, turn: -heading }, 5);
  }
  stage.show(await stock('dockHut'), 0.88, 33, { y: 0.6, scale: 1.4, turn: 0.1 });
  birds(stage, 0x283048, 7, [0.72, 0.28]);
  motes(stage, 0xe0f080, 36, [0.05, 0.5, 0.95, 0.8]);
  return stage;
}

export async function rainSkiff(random: SeededRandom): Promise<Stage> {
  const stage = new Stage(
    { eye: 1.7, horizon: 0.52, focal: 1500 },
    {
      sky: { zenith: 0x243848, horizon: 0x6c8c94 },
      clouds: { cover: 0.8, light: 0x7c9ca8, shade: 0x2c4050, size: 1.3 },
      glare: { at: [0.34, 0.3], colour: 0xc0e0e0, strength: 0.3, shafts: 0.08 },
      ambient: { above: tone(0x88b0c0, 0.45), below: tone(0x304040, 0.25) },
      haze: { colour: 0x54747c, distance: 75, mist: { distance: 140, height: 1.5 } },
      water: { level: 0, colour: 0x142830, ripple: 16 },
    },
    random,
  );
  // Beyond z 15 the open channel drifts left with distance, its middle going from 0.575 of the
  // picture to 0.41 at z 70.
  await marsh(stage, (share, z) => z < 15 || (z < 70 && Math.abs(share - 0.62 + z * 0.003) < 0.14));
  const hull = sheet(
    30,
    10,
    (u, v) => {
      // `along` runs from end to end, `round` from one rim under the keel to the other. `beam` is
      // 1 in the middle and 0 at the ends, where the sides meet. In the middle the rim is at 0.38
      // and the keel at 0.38 - 0.65 = -0.27, under water; at the ends the rim rises to 0.93.
      const [along, round] = [u * 2 - 1, (v - 0.5) * Math.PI];
      const beam = 1 - along * along;
      return [
        along * 2.5,
        0.38 + 0.55 * along ** 4 - Math.cos(round) * (0.25 + 0.4 * beam),
        Math.sin(round) * 0.65 * beam,
      ];
    },
    (_x, y) => tone(0x7c5838, 0.7 + 0.3 * Math.sin(y * 40)),
  );
  const [x, z] = [stage.across(0.65, 12.5), 12.5];
  stage.put(
    [
      hull,
      tube(TIMBER, [2, 0.4, 0, 0.04], [2.15, 1.5, 0, 0.035], [2.45, 2, 0, 0.03], [2.8, 1.95, 0, 0.02]),
      ball(LAMP_PANE, [2.75, 1.72, 0], 0.11, 1.4),
    ],
    x,
    z,
    { y: 0 },
  );
  stage.put(await stock('crateBarrel'), x - 0.5, z, { y: 0.1, scale: 0.7 });
  // The lantern hangs at +2.75 in the model but is lit at x - 2.75, as a model put without a turn
  // has its x reversed.
  stage.lamp([x - 2.75, 1.72, z - 0.3], LAMP_LIGHT, 16, 2.4);
  showFigure(stage, { cloak: 0x6c6848, head: 'hat', holds: 'pole', stride: 0.6 }, 0.72, z, {
    y: 0.12,
    turn: Math.PI / 2,
  });
  stage.touches.push((pen) => {
    for (let ring = 0; ring < 150; ring++) {
      // `down` sets both a ring's place and its size, so rings grow towards the viewer. Their end
      // angle of 7 is more than a full turn, which closes them.
      const down = random.range(0.08, 1);
      const radius = down * random.range(8, 36);
      pen.strokeStyle = `rgba(170,200,210,${random.range(0.05, 0.2)})`;
      pen.beginPath();
      pen.ellipse(random.range(330, 1650), 700 + down * 380, radius, radius * 0.22, 0, 0, 7);
      pen.stroke();
    }
  });
  rain(stage, 1100, -0.16);
  return stage;
}
