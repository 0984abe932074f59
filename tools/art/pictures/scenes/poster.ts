// Eastbrook Vale at sunrise. The right half stays calm: the start screen's panel stands there.

import { Matrix4, Vector3 } from 'three';
import { FULL_TURN, lerp, smoothstep } from '../../../../src/game/content/shared/numbers';
import type { SeededRandom } from '../../../../src/game/content/shared/random';
import { type Triple, tone } from '../studio/mesh';
import { Stage } from '../studio/stage';
import { LAMP_LIGHT, showFigure } from './figures';
import { birds, blended, crags, mound, swell, tuft } from './scenery';
import { stock, variants } from './stock';

const TOWN = [-9, 132];
const WALL_RADIUS = 25; // yards
const LAKE = [44, 112];
const SAILS_HUB = 4.8; // yards above their model's foot
const KNOLL = [-5, 9];
/** File, yards right of and beyond the town's middle, turn, and the chimney's top where a fire is lit. */
const HOUSES: [string, number, number, number, Triple?][] = [
  ['eastbrook_grand_armoury', -2, 12, -0.5, [4.3, 12.7, -1]],
  ['eastbrook_chapel', 12, 8, -0.8],
  ['eastbrook_inn', -13, 2, -0.3, [-1.8, 8.5, -0.6]],
  ['eastbrook_toolworks', 15, -5, -0.9],
  ['eastbrook_weaving_workshop', -15, -11, 0.4],
  ['eastbrook_toolworks', -6, -13, -0.6],
  ['eastbrook_weaving_workshop', 8, -15, -0.4],
  ['eastbrook_inn', 4, -2, -1.1, [-1.8, 8.5, -0.6]],
  ['eastbrook_chapel', -15, 13, 0.5],
];
const LEAVES = [0x6f9a3c, 0x8aa83e, 0x558a44, 0x6f9a3c, 0xdc8a34, 0x7c9c38, 0xd0ac3c].map((hex) => tone(hex));
const NEEDLES = tone(0x3f7050);
const FIELD = [10, 86];

const roadX = (z: number): number => TOWN[0] + 2 + 9 * Math.sin((z - 107) / 13) * smoothstep(112, 90, z);
const fromRoad = (x: number, z: number): number => (z > TOWN[1] ? 99 : Math.abs(x - roadX(z)));

function heightAt(x: number, z: number): number {
  const hills =
    3.4 + swell(x, z, 60) * 6 + swell(x, z, 14) * 1.3 + smoothstep(170, 520, z) * (14 + swell(x, z, 170) * 42);
  // The mountains part where the sun comes up.
  const pass = 0.2 + 0.8 * smoothstep(0.02, 0.42, Math.abs(x / z - 0.06));
  const mountains = z > 700 ? smoothstep(700, 2400, z) * crags(x, z, 900) * 520 * pass : 0;
  const valley =
    lerp(hills + mountains, 4.5, mound(x, z, TOWN, 44, 26)) - 9 * mound(x + swell(x, z, 21) * 14, z, LAKE, 42, 10);
  return lerp(valley, 20.6 + swell(x, z, 3) * 0.35, mound(x, z, KNOLL, 24, 2.5));
}

async function raiseTown(stage: Stage): Promise<void> {
  for (const [name, right, beyond, turn, chimney] of HOUSES) {
    const house = stage.put(await stock(name), TOWN[0] + right, TOWN[1] + beyond, { turn, scale: 1.25 });
    if (chimney) stage.fires.push(new Vector3(...chimney).applyMatrix4(house));
  }
  const wings = 26;
  for (let wing = 1; wing < wings; wing++) {
    const angle = (wing / wings) * FULL_TURN + 0.08;
    const [x, z] = [TOWN[0] + Math.sin(angle) * WALL_RADIUS, TOWN[1] - Math.cos(angle) * WALL_RADIUS];
    stage.put(await stock('eastbrook_wall_wing'), x, z, { turn: -angle, scale: 1.04 });
  }
  for (const side of [-1, 5]) stage.put(await stock('eastbrook_gate_post'), TOWN[0] + side, TOWN[1] - WALL_RADIUS);
  stage.lamp([TOWN[0] + 2, 8, TOWN[1] - WALL_RADIUS - 2], LAMP_LIGHT, 22, 2);
  stage.lamp([TOWN[0] - 3, 9, TOWN[1] - 5], LAMP_LIGHT, 70, 1);
  const mill = stage.show(await stock('windmill'), 0.245, 175, { turn: -0.4, scale: 1.5 }).elements;
  const sails = stage.put(await stock('windmillSails'), mill[12] + 1.6, mill[14] - 4, {
    turn: -0.4,
    scale: 1.4,
    y: mill[13] + 11.5,
    lean: 0.5,
  });
  const [ahead, hub] = [new Matrix4().makeRotationZ(stage.moment * FULL_TURN), new Vector3(0, SAILS_HUB, 0)];
  sails.multiply(ahead.setPosition(hub.clone().sub(hub.clone().applyMatrix4(ahead))));
}

/** A fenced field of wheat beside the road. */
async function sowField(stage: Stage): Promise<void> {
  const [wheat, fence, haystack] = await Promise.all(['wheat', 'fence', 'haystack'].map(stock));
  const placeOf = (along: number, row: number) =>
    [FIELD[0] + along * 0.94 + row * 0.34, FIELD[1] - along * 0.34 + row * 0.94] as const;
  for (let row = -6; row <= 6; row += 2.4)
    for (let along = -8; along <= 8; along += 1.8)
      stage.put(wheat, ...placeOf(along, row), { scale: [1, 0.75, 0.8], turn: 0.35 });
  for (let along = -8; along <= 8; along += 4)
    stage.put(fence, ...placeOf(along, -8.5), { turn: 0.35, scale: [1, 1.3, 1] });
  for (const [along, row] of [
    [12, -3],
    [14.5, 1],
  ])
    stage.put(haystack, ...placeOf(along, row));
}

export async function poster(random: SeededRandom, hasTraveller = true, moment = 0): Promise<Stage> {
  const stage = new Stage(
    { eye: 24, horizon: 0.42, focal: 1650 },
    {
      sky: { zenith: 0x6a74b4, horizon: 0xf2a98c },
      clouds: { cover: 0.51, light: 0xffc6a0, shade: 0x9a80ac, size: 0.7 },
      glare: { at: [0.55, 0.325], colour: 0xffbe6e, strength: 0.95, disc: 0.026, shafts: 0.22 },
      sun: { from: [0.72, 0.3, 0.62], colour: tone(0xffbc78, 5), reach: 330 },
      ambient: { above: tone(0xa2a8e8, 0.8), below: tone(0xb08878, 0.45) },
      haze: { colour: 0xa48cb0, distance: 1500, mist: { distance: 1500, height: 7 } },
      water: { level: 0, colour: 0x2c3c6c, ripple: 9 },
    },
    random,
    moment,
  );
  const [meadow, straw, moss, road, stone] = [0x587f36, 0x96964a, 0x35592f, 0xc4a070, 0x655f78].map((hex) => tone(hex));
  stage.land(3, 3600, heightAt, (x, y, z) => {
    const grass = blended(
      blended(meadow, straw, smoothstep(0, 0.35, swell(x, z, 26))),
      moss,
      smoothstep(-0.05, 0.4, swell(x, z, 9, 5)) * 0.8,
    );
    const bare = Math.max(
      smoothstep(2.3, 1.4, fromRoad(x, z)) * smoothstep(30, 40, z),
      smoothstep(0.6, 0.1, y),
      mound(x, z, TOWN, 23, 18),
    );
    return blended(blended(blended(grass, moss, smoothstep(30, 16, z)), road, bare), stone, smoothstep(50, 130, y));
  });
  await raiseTown(stage);
  await sowField(stage);

  const [oaks, pines, rocks] = await Promise.all([variants('oak'), variants('pine'), variants('rock')]);
  const isFree = (x: number, z: number) =>
    heightAt(x, z) > 0.7 &&
    fromRoad(x, z) > 5 &&
    !mound(x, z, FIELD, 12) &&
    Math.hypot(x - TOWN[0], z - TOWN[1]) > WALL_RADIUS + 5;
  const hidesTown = (z: number, share: number) => z < TOWN[1] && share > 0.16 && share < (z > 62 ? 0.9 : 0.6);
  const tree = (x: number, z: number, share: number) =>
    isFree(x, z) &&
    !hidesTown(z, share) &&
    swell(x, z, 48) > random.range(-0.2, 0.25) && {
      scale: random.range(0.7, 1.2),
      leafTint: LEAVES[random.int(0, LEAVES.length - 1)],
    };
  stage.scatter(oaks, 330, [48, 210], tree);
  stage.scatter(oaks, 1100, [190, 620], tree);
  stage.scatter(
    pines,
    700,
    [70, 760],
    (x, z, share) =>
      tree(x + 7, z, share) && isFree(x, z) && { scale: [1.1, random.range(1.2, 1.7), 1.1], leafTint: NEEDLES },
  );
  stage.scatter(
    [await stock('bush_1'), await stock('bush_flowers_1'), rocks[0]],
    150,
    [48, 150],
    (x, z) => isFree(x, z) && { scale: random.range(0.3, 0.8), leafTint: LEAVES[2] },
  );
  for (const [share, z, tint] of [
    [0.27, 96, 4],
    [0.585, 104, 6],
    [0.61, 116, 0],
    [0.33, 70, 1],
  ])
    stage.show(oaks[tint % 3], share, z, { scale: 0.8, leafTint: LEAVES[tint] });

  const blades = [tuft(random, 0x35552a, 0x7f9840), tuft(random, 0x35552a, 0x9c9c4a)];
  stage.scatter(
    blades,
    4200,
    [6, 16],
    (x, z) => heightAt(x, z) > 15 && { scale: random.range(0.1, 0.22) + 0.2 * Math.max(0, swell(x, z, 1)) },
  );
  stage.show(rocks[2], 0.09, 10.5, { scale: 0.6 });
  stage.show(rocks[1], 0.33, 10.6, { scale: 0.45, turn: 1 });
  stage.show(oaks[1], -0.075, 15, { scale: 1.3, turn: 0.8, leafTint: tone(0x3f6430) });
  if (hasTraveller) {
    showFigure(
      stage,
      { cloak: 0x7e2c28, head: 'hood', holds: 'staff', wind: 0.42, pack: true },
      0.205,
      11,
      { turn: Math.PI + 0.3, scale: 1.08 },
      1.2,
    );
  }
  birds(stage, 0x4a3858, 9, [0.4, 0.22]);
  return stage;
}
