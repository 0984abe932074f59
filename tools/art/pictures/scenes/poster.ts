// A huge sun rises behind Eastbrook. The right half stays calm: the start screen's title and buttons stand there.

import { Matrix4, Vector3 } from 'three';
import { FULL_TURN, lerp, smoothstep } from '../../../../src/game/content/shared/numbers';
import type { SeededRandom } from '../../../../src/game/content/shared/random';
import { type Mesh, type Model, type Triple, tone } from '../studio/mesh';
import { ball, box, sheet, tube, turned } from '../studio/shapes';
import { Stage } from '../studio/stage';
import { LAMP_LIGHT, LAMP_PANE, showFigure } from './figures';
import { birds, blended, crags, mound, swell, tuft } from './scenery';
import { stock, variants } from './stock';

const TOWN = [-32, 150];
const WALL_RADIUS = 25; // yards
const SAILS_HUB = 4.8; // yards above their model's foot
/**
 * heightAt levels the ground here to 13.4, two yards under the stage's eye of 15.4.
 */
const KNOLL = [-9, 9];
/** File, yards right of and beyond the town's middle, turn, and the chimney's top where a fire is lit. */
const HOUSES: [string, number, number, number, Triple?][] = [
  ['eastbrook_grand_armoury', -1, 5, -0.25, [4.3, 12.7, -1]],
  ['eastbrook_chapel', 13, 4, -0.9],
  ['eastbrook_inn', -12, 2, 0.3, [-1.8, 8.5, -0.6]],
  ['eastbrook_toolworks', 18, -6, -0.9],
  ['eastbrook_weaving_workshop', -18, -8, 0.4],
  ['eastbrook_toolworks', -8, -15, -0.3],
  ['eastbrook_weaving_workshop', 9, -17, -0.4],
  ['eastbrook_inn', 4, -10, -0.2, [-1.8, 8.5, -0.6]],
  ['eastbrook_chapel', -6, -8, 0.5],
];
/** Yards right of and beyond the town's middle, radius and height. */
const SPIRES = [
  [-7, 7, 2, 26],
  [8, 9, 2.4, 19],
  [-14, 9, 1.8, 15],
  [17, 8, 1.7, 13],
  [-3, -25, 1.5, 9],
  [7, -25, 1.5, 9],
];
const GATE = TOWN[1] - WALL_RADIUS;
const MILL = [-66, 205];
const LEAVES = [0x6f9a3c, 0x8aa83e, 0x558a44, 0x6f9a3c, 0xdc8a34, 0x7c9c38, 0xd0ac3c].map((hex) => tone(hex));
const NEEDLES = tone(0x3f7050);

/**
 * The shaft starts 6 yards below its foot, so that no gap shows where the rock falls away under
 * it.
 */
const spire = (radius: number, height: number): Model => [
  turned(
    tone(0xb0a090),
    [0, 0, 0],
    9,
    [radius, -6],
    [radius * 0.9, height - 3],
    [radius * 1.15, height - 1.5],
    [radius * 1.15, height],
  ),
  turned(tone(0x34508c), [0, height, 0], 9, [radius * 1.45, 0], [radius * 0.5, radius * 2.4], [0, radius * 5.2]),
  box(tone(0xffb860, 3), [0, height - 4.5, radius * 0.95], [0.6, 1.3, 0.3]),
];

/** The way over the lake winds from the gate to the viewer. */
const wayX = (z: number): number => TOWN[0] + 2 + 17 * Math.sin(((GATE - z) / 84) * Math.PI) ** 2 + (GATE - z) * 0.2;
const wayY = (z: number): number => 1.3 + 7 * smoothstep(GATE - 20, GATE, z);

function causeway(): Model {
  const stone = (x: number, _y: number, z: number): Triple =>
    blended(tone(0xa8907c), tone(0xdcc0a0), 0.5 + 2 * swell(x, z, 2.2));
  const placeOf = (along: number) => lerp(GATE + 1, 30, along);
  // One band along the whole way: u runs from the gate towards the viewer, v from one edge to the
  // other. `from` and `to` are offsets aside and up from the middle of the road.
  const strip = (from: Triple, to: Triple): Mesh =>
    sheet(
      90,
      1,
      (u, v) => [wayX(placeOf(u)) + lerp(from[0], to[0], v), wayY(placeOf(u)) + lerp(from[1], to[1], v), placeOf(u)],
      stone,
    );
  // The outer face, top and inner face of a parapet. The outer face reaches 8 yards down, to -6.7
  // over the lake, which is below the deepest bed of -5.
  const side = (aside: number) => [
    strip([aside, -8], [aside, 0.8]),
    strip([aside, 0.8], [aside * 0.86, 0.8]),
    strip([aside * 0.86, 0.8], [aside * 0.86, 0]),
  ];
  return [strip([-2.6, 0], [2.6, 0]), ...side(-2.7), ...side(2.7)];
}

/** Light falls out of it onto the way. */
const gatehouse = (): Model => {
  const [stone, light] = [tone(0xb0a090), tone(0xffb860, 2.2)];
  return [
    box(stone, [0, -2, 0], [8, 9.2, 3]),
    ...[-3.4, -1.15, 1.15, 3.4].map((x) => box(stone, [x, 7, 0], [1.2, 1, 3])),
    box(light, [0, 0, 1.5], [3, 3, 0.2]),
    turned(light, [0, 3, 1.5], 24, [1.5, 0], [1.3, 0.75], [0.75, 1.3], [0, 1.5]),
  ];
};

/** The town climbs its rock in steps. */
const rock = (x: number, z: number): number =>
  (8 + 4 * crags(x, z, 9)) * mound(x, z, TOWN, 32, 27) +
  7 * mound(x, z, TOWN, 19, 15) +
  7 * mound(x, z, [TOWN[0], TOWN[1] + 3], 10, 7);

/**
 * x / z is the direction from the eye, the same for all points on one line of sight. Terms that
 * use it keep to one part of the picture at every distance.
 */
function heightAt(x: number, z: number): number {
  const shore = 3 + swell(x, z, 40) * 5 + smoothstep(200, 620, z) * (12 + swell(x, z, 170) * 40);
  // The mountains part where the sun comes up.
  const pass = 0.12 + 0.88 * smoothstep(0.05, 0.5, Math.abs(x / z + 0.21));
  // The smoothstep is 0 up to z 700 anyway; the test spares the near ground the work of crags.
  const mountains = z > 700 ? smoothstep(700, 2400, z) * crags(x, z, 900) * 560 * pass : 0;
  const slope = 44 * smoothstep(0.06, 0.66, x / z + swell(x, z, 60) * 0.1) * smoothstep(90, 230, z);
  // 14 yards deep up to about z 180 and gone by 215. Towards the right up to 85.5 is added to z,
  // which draws the shore nearer: at x / z of 0.5 the lake ends near 215 - 85.5 = 129.5.
  const lake = 14 * smoothstep(215, 180, z + 85.5 * smoothstep(0.1, 0.5, x / z) + swell(x, z, 40) * 30);
  const hill = 14 * mound(x, z, MILL, 42, 5);
  // The bed is held at -5 before the rock and the mill's hill are added, so both keep their full
  // height above it.
  const land = Math.max(shore + mountains + slope - lake, -5) + rock(x, z) + hill;
  // The knoll comes last because it replaces the land instead of adding to it: wholly within 2.5
  // yards, not at all from 22.
  return lerp(land, 13.4 + swell(x, z, 3) * 0.35, mound(x, z, KNOLL, 22, 2.5));
}

/** Lanterns stand at either side of it in turn. */
function lightWay(stage: Stage): void {
  stage.add(causeway());
  // Each lantern stands at 0.88 of the last one's distance: 112, 98.6, 86.7 and so on. The steps
  // shorten towards the viewer and end before 44 yards.
  for (let z = GATE - 13, side = -2.5; z > 44; z *= 0.88, side = -side) {
    const [x, y] = [wayX(z) + side, wayY(z)];
    stage.add([
      tube(tone(0x2c2430), [x, y, z, 0.12], [x, y + 3, z, 0.08]),
      ball(LAMP_PANE, [x, y + 3.2, z], 0.27, 1.3),
    ]);
    stage.lamp([x, y + 3.2, z - 0.3], LAMP_LIGHT, 16, 0.3);
  }
}

async function raiseTown(stage: Stage): Promise<void> {
  for (const [name, right, beyond, turn, chimney] of HOUSES) {
    const house = stage.put(await stock(name), TOWN[0] + right, TOWN[1] + beyond, { turn, scale: 1.25 });
    // The chimney's top is given in the house's own measure; the matrix from put brings in its
    // scale, turn and place.
    if (chimney) stage.fires.push(new Vector3(...chimney).applyMatrix4(house));
  }
  for (const [right, beyond, radius, height] of SPIRES)
    stage.put(spire(radius, height), TOWN[0] + right, TOWN[1] + beyond);
  const wings = 26;
  // Wings 0 and 25 are left out for the gate. Wing 0 would stand at angle 0.08, sin(0.08) * 25 = 2
  // yards right of the middle, just where wayX(GATE) puts the gatehouse.
  for (let wing = 1; wing < wings - 1; wing++) {
    const angle = (wing / wings) * FULL_TURN + 0.08;
    const [x, z] = [TOWN[0] + Math.sin(angle) * WALL_RADIUS, TOWN[1] - Math.cos(angle) * WALL_RADIUS];
    stage.put(await stock('eastbrook_wall_wing'), x, z, { turn: -angle, scale: 1.04 });
  }
  stage.put(gatehouse(), wayX(GATE), GATE, { y: wayY(GATE) });
  stage.lamp([wayX(GATE), wayY(GATE) + 2, GATE - 3], LAMP_LIGHT, 30, 0.5);
  stage.lamp([TOWN[0] + 1, 27, TOWN[1] - 24], LAMP_LIGHT, 260, 0);
  const mill = stage.put(await stock('windmill'), MILL[0], MILL[1], { turn: -0.1, scale: 1.5 }).elements;
  const sails = stage.put(await stock('windmillSails'), mill[12] + 1.6, mill[14] - 4, {
    turn: -0.1,
    scale: 1.4,
    y: mill[13] + 11.5,
    lean: 0.5,
  });
  // One whole turn while moment goes from 0 to 1, so that the film's end meets its start.
  const [ahead, hub] = [new Matrix4().makeRotationZ(stage.moment * FULL_TURN), new Vector3(0, SAILS_HUB, 0)];
  // Turns the sails about their hub, not their foot, by shifting back what the turn moved the hub
  // by. After a quarter turn the hub (0, 4.8, 0) lies at (-4.8, 0, 0), so the shift is (4.8, 4.8,
  // 0). The matrix from put is changed in place.
  sails.multiply(ahead.setPosition(hub.clone().sub(hub.clone().applyMatrix4(ahead))));
}

/**
 * Random numbers are drawn in the order of the calls below, so moving one call changes what comes
 * after it. `moment` alters no draw here, which keeps a film's trees in place. The traveller comes
 * after trees and grass, so leaving it out does not move them.
 */
export async function poster(random: SeededRandom, hasTraveller = true, moment = 0): Promise<Stage> {
  const stage = new Stage(
    { eye: 15.4, horizon: 0.53, focal: 1650 },
    {
      sky: { zenith: 0x264187, horizon: 0xf89c80 },
      clouds: { cover: 0.37, light: 0xffb48c, shade: 0x68489c, size: 0.7 },
      glare: { at: [0.315, 0.4], colour: 0xff9862, strength: 1.15, disc: 0.23, rising: true, shafts: 0.1 },
      sun: { from: [-0.26, 0.2, 0.9], colour: tone(0xffa860, 4.5), reach: 330 },
      ambient: { above: tone(0x8088d8, 0.55), below: tone(0x806080, 0.35) },
      haze: { colour: 0x74609c, distance: 2100, mist: { distance: 1000, height: 3 } },
      water: { level: 0, colour: 0x1c2c5c, ripple: 14 },
    },
    random,
    moment,
  );
  const [meadow, straw, moss, stone] = [0x587f36, 0x96964a, 0x35592f, 0x8a7c90].map((hex) => tone(hex));
  stage.land(3, 3600, heightAt, (x, y, z, upness) => {
    const grass = blended(
      blended(meadow, straw, smoothstep(0, 0.35, swell(x, z, 26))),
      moss,
      Math.max(smoothstep(-0.05, 0.4, swell(x, z, 9, 5)) * 0.8, smoothstep(0.08, 0.2, x / z)),
    );
    // Stone shows high up, on steep ground around the town and along the waterline; the strongest
    // of the three counts.
    const bare = Math.max(
      smoothstep(50, 130, y),
      smoothstep(0.8, 0.6, upness) * mound(x, z, TOWN, 40, 33),
      smoothstep(0.7, 0.1, y),
    );
    return blended(blended(grass, moss, smoothstep(30, 16, z)), stone, bare);
  });
  await raiseTown(stage);
  lightWay(stage);

  const [oaks, pines, rocks] = await Promise.all([variants('oak'), variants('pine'), variants('rock')]);
  const isFree = (x: number, z: number) =>
    heightAt(x, z) > 0.7 && Math.hypot(x - TOWN[0], z - TOWN[1]) > WALL_RADIUS + 4;
  // Gives false for no tree, or else the tree's settings. Nearer than the town's middle, trees
  // keep to the right of 0.56 of the picture, which leaves the lake and the way in view.
  const tree = (x: number, z: number, share: number) =>
    isFree(x, z) &&
    (z > TOWN[1] || share > 0.56) &&
    swell(x, z, 48) > random.range(-0.2, 0.25) && {
      scale: random.range(0.7, 1.2),
      leafTint: LEAVES[random.int(0, LEAVES.length - 1)],
    };
  stage.scatter(oaks, 900, [190, 620], tree);
  // The oaks' rule is asked 7 yards aside, so pines gather in much the same woods but not on the
  // same spots. Its settings are dropped, and the pine's own place is tested as well.
  stage.scatter(
    pines,
    2200,
    [60, 760],
    (x, z, share) =>
      tree(x + 7, z, share) && isFree(x, z) && { scale: [1.1, random.range(1.2, 1.7), 1.1], leafTint: NEEDLES },
  );

  const blades = [tuft(random, 0x35552a, 0x7f9840), tuft(random, 0x35552a, 0x9c9c4a)];
  stage.scatter(
    blades,
    4200,
    [6, 16],
    (x, z) => heightAt(x, z) > 10 && { scale: random.range(0.1, 0.22) + 0.2 * Math.max(0, swell(x, z, 1)) },
  );
  stage.show(rocks[2], 0.03, 10.5, { scale: 0.6 });
  stage.show(rocks[1], 0.25, 10.6, { scale: 0.45, turn: 1 });
  if (hasTraveller) {
    showFigure(
      stage,
      { cloak: 0x9e2c28, head: 'hood', holds: 'staff', wind: 0.42 },
      0.135,
      10,
      { turn: Math.PI + 0.3, scale: 1.08 },
      1.2,
    );
    stage.lamp([stage.across(0.135, 10) + 1.3, 15, 11.6], 0xff8c48, 9, 0);
  }
  birds(stage, 0x3a2848, 6, [0.4, 0.2]);
  return stage;
}
