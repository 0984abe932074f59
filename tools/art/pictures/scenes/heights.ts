/*
 * Builds three wide landscapes as Stage objects: mountains in a storm, standing stones beneath an
 * eclipse, and a volcano's crater with flowing lava. In all three, a height function is the base
 * of the scene: it shapes the ground, and two of the scenes ask it again to decide where plants
 * may grow. Shared centres and curves tie buildings, water, lava and lamps to that ground.
 * Lightning and the bare tree are drawn by functions that call themselves with thinner branches
 * until a limit ends them.
 */
import { FULL_TURN, smoothstep } from '../../../../src/game/content/shared/numbers';
import type { SeededRandom } from '../../../../src/game/content/shared/random';
import type { Pen } from '../brush';
import { type Model, type Triple, tone } from '../studio/mesh';
import { box, sheet, tube, turned } from '../studio/shapes';
import { HEIGHT, Stage, WIDTH } from '../studio/stage';
import { drake, LAMP_LIGHT, LAMP_PANE, showFigure } from './figures';
import { birds, blended, crags, motes, mound, rain, swell, tuft } from './scenery';
import { variants } from './stock';

/** A cone that stands on a place, 1 at its tip. */
const peak = (x: number, z: number, [atX, atZ]: Triple, radius: number): number =>
  Math.max(0, 1 - Math.hypot(x - atX, z - atZ) / radius);

function fortress(): Model {
  const [wall, roof] = [tone(0x8c8c9c), tone(0x303c60)];
  // Position x and z, radius and height of each tower.
  const towers = [
    [0, 0, 4, 24],
    [-10, 3, 2.6, 14],
    [10, 2, 2.8, 17],
    [5, -3, 2, 27],
  ];
  // Walls and towers reach 12 and 14 below their own zero, so their feet are sunk in the uneven
  // rock and do not hang over it. The roofs are 1.4 times the tower's radius, which leaves an
  // overhang.
  return [
    box(wall, [0, -12, 2], [21, 20, 8]),
    ...towers.flatMap(([x, z, radius, height]) => [
      turned(wall, [x, 0, z], 8, [radius * 1.15, -14], [radius, height - 2], [radius * 1.2, height]),
      turned(roof, [x, height, z], 8, [radius * 1.4, 0], [0, radius * 2.8]),
      box(LAMP_PANE, [x, height - 5, z + radius], [1, 2, 0.6]),
    ]),
    box(LAMP_PANE, [-2, 0, 6], [2.4, 3.6, 0.4]),
  ];
}

function lightning(pen: Pen, random: SeededRandom, [x, y]: Triple, [toX, toY]: Triple, width: number): void {
  // One bend for about every 17 units of length, so long and short bolts look equally jagged.
  const steps = Math.ceil(Math.hypot(toX - x, toY - y) / 17);
  const forks: Triple[] = [];
  let drift = 0;
  pen.beginPath();
  for (let step = 0; step <= steps; step++) {
    const share = step / steps;
    // Keeps 85% of the last drift, so the bolt wanders instead of trembling, yet can never stray
    // more than 15 / 0.15 = 100 aside.
    drift = drift * 0.85 + random.range(-15, 15);
    // The sine fades the drift out at both ends, so the bolt starts and lands where it was told
    // to.
    const at = [x + (toX - x) * share + drift * Math.sin(share * Math.PI) ** 0.4, y + (toY - y) * share];
    pen.lineTo(at[0], at[1]);
    // Every fifth bend in the upper 70% may fork. The first width of 4.6 gives forks of 1.66,
    // which fork again to 0.6; that is below 1.5 and ends it.
    if (width > 1.5 && share < 0.7 && step % 5 === 4) forks.push(at);
  }
  pen.lineWidth = width;
  pen.stroke();
  // The same path is stroked twice to strengthen its glow.
  pen.stroke();
  // Forks wait until the bolt is stroked, because each of them begins a new path and would discard
  // this one. They go left and right in turn, and their reach shrinks with the width.
  for (const [k, at] of forks.entries())
    lightning(
      pen,
      random,
      at,
      [at[0] + (k % 2 ? 1 : -1) * random.range(8, 30) * width, at[1] + random.range(18, 36) * width],
      width * 0.36,
    );
}

export async function stormPeaks(random: SeededRandom): Promise<Stage> {
  const stage = new Stage(
    { eye: 100, horizon: 0.66, focal: 1500 },
    {
      sky: { zenith: 0x10142c, horizon: 0x3c4878 },
      clouds: { cover: 0.85, light: 0x5c68a4, shade: 0x141830, size: 1.2 },
      glare: { at: [0.31, 0.16], colour: 0xb0b8ff, strength: 0.8 },
      sun: { from: [-0.75, 0.55, 0.1], colour: tone(0xb8c4ff, 1.25), reach: 1500 },
      ambient: { above: tone(0x5868b0, 0.3), below: tone(0x202848, 0.2) },
      haze: { colour: 0x343e6c, distance: 1900, mist: { distance: 330, height: 26 } },
    },
    random,
  );
  // Foot of the fortress. The rock beneath it, the building and its lamp all use this point.
  const seat = [stage.across(0.68, 300), 300];
  // Position x and z, radius and height of each summit.
  const summits = [
    [-250, 1000, 330, 340],
    [210, 900, 330, 430],
    [520, 1000, 380, 370],
    [-560, 950, 320, 300],
    [-20, 1500, 480, 380],
    [-215, 420, 150, 165],
  ];
  // Takes the highest of four shapes and not their sum, so the spur and the ledge keep their own
  // height where a mountain overlaps them.
  const heightAt = (x: number, z: number): number => {
    const massif = Math.max(...summits.map(([atX, atZ, radius, height]) => peak(x, z, [atX, atZ], radius) * height));
    const rough = crags(x, z, 130);
    // The peak would rise to a point, so the minimum cuts it off near 108, which gives the
    // fortress a broad top to stand on.
    const spur = Math.min(108 + swell(x, z, 8) * 8, peak(x, z, seat, 105) * 135 * (0.75 + crags(x, z, 34) * 0.55));
    // A ledge close to the viewer, roughly 90 high and so a little below the eye at 100.
    const ledge = mound(x, z, [-16, 22], 42, 4) * (90 + crags(x, z, 14) * 4);
    return Math.max(
      mound(x, z, seat, 30, 12) * 108,
      massif * (0.78 + rough * 0.36) + rough * 50 * smoothstep(150, 500, z),
      spur,
      ledge,
    );
  };
  // Snow needs both: ground that is flat enough and a height above 90, in full from 170.
  // Multiplying the two keeps steep faces and low valleys bare.
  stage.land(10, 2400, heightAt, (x, y, z, upness) =>
    blended(
      tone(0x4c4c60),
      tone(0xe0e8f8),
      smoothstep(0.52, 0.66, upness + swell(x, z, 30) * 0.3) * smoothstep(90, 170, y),
    ),
  );
  stage.put(fortress(), seat[0], seat[1], { y: 114, turn: 0.3 });
  stage.lamp([seat[0] + 2, 118, seat[1] - 14], LAMP_LIGHT, 420, 2);
  const pines = await variants('pine');
  // Trees keep to heights between 14 and 88, out of the valley floor and below the snow.
  stage.scatter(
    pines,
    1100,
    [120, 520],
    (x, z) => heightAt(x, z) > 14 && heightAt(x, z) < 88 && { scale: random.range(1, 1.7), leafTint: tone(0x345850) },
  );
  for (const [share, z, scale] of [
    [0.02, 24, 1.9],
    [0.1, 28, 1.3],
    [0.17, 25, 0.8],
  ])
    stage.show(pines[z % 3], share, z, { scale, lean: -0.06, leafTint: tone(0x284440) });
  // Drawn with the pen in picture coordinates and not as part of the scene. The bolt's random
  // draws happen when this touch is run, not while the stage is being built.
  stage.touches.push((pen) => {
    Object.assign(pen, {
      strokeStyle: '#f4f4ff',
      shadowColor: '#98a0ff',
      shadowBlur: 26,
      lineJoin: 'round',
      lineCap: 'round',
    });
    lightning(pen, random, [0.3 * WIDTH, 0.1 * HEIGHT], [0.385 * WIDTH, 0.6 * HEIGHT], 4.6);
  });
  rain(stage, 500, 0.35);
  return stage;
}

/** A bare limb with all that branches from it. */
function bough(random: SeededRandom, [x, y, z]: Triple, angle: number, length: number, radius: number): Model {
  // The angle is measured from upright, and a positive one leans toward -x.
  const end = [x - Math.sin(angle) * length, y + Math.cos(angle) * length, z + random.range(-0.3, 0.3) * length];
  const crook = [(x + end[0]) / 2 + random.range(-0.14, 0.14) * length, (y + end[1]) / 2, (z + end[2]) / 2];
  const limb = tube(tone(0x382c30), [x, y, z, radius], [...crook, radius * 0.76], [...end, radius * 0.66]);
  // The limit that ends the recursion. From 0.36, six steps of 0.64 lead to 0.0247, so a tree
  // started at that radius has seven generations and 127 limbs.
  if (radius < 0.025) return [limb];
  // Keeping 85% of the angle bends new limbs back toward upright before the side is added. Their
  // radius of 0.64 nearly matches the 0.66 at the parent's end, so the joint looks smooth.
  const fork = (side: number) =>
    bough(
      random,
      end,
      angle * 0.85 + side * random.range(0.25, 0.75),
      length * random.range(0.62, 0.84),
      radius * 0.64,
    );
  return [limb, ...fork(-1), ...fork(1)];
}

export async function eclipse(random: SeededRandom): Promise<Stage> {
  const stage = new Stage(
    { eye: 3.2, horizon: 0.66, focal: 1500 },
    {
      sky: { zenith: 0x140f2c, horizon: 0x8c405c },
      clouds: { cover: 0.44, light: 0xc8706c, shade: 0x2c1c40 },
      glare: { at: [0.67, 0.3], colour: 0xffb880, strength: 0.42, disc: 0.085, eclipsed: true, shafts: 0.04 },
      sun: { from: [0.45, 0.35, 0.8], colour: tone(0xffa070, 1.5), reach: 70 },
      ambient: { above: tone(0x8060b0, 0.36), below: tone(0x402838, 0.25) },
      haze: { colour: 0xc06c58, distance: 1300, mist: { distance: 700, height: 3 } },
      water: { level: 0, colour: 0x241430, ripple: 5 },
    },
    random,
  );
  const ring = [stage.across(0.31, 36), 36];
  // Here the parts are added up: a low swell, a rise under the stone ring, a hollow that brings
  // the ground below the water level of 0, and distant hills. Because x is scaled by 0.8, the
  // hollow is centred at x = 5 and is wider than it is deep.
  const heightAt = (x: number, z: number) =>
    0.55 +
    swell(x, z, 13) * 1.5 +
    mound(x, z, ring, 22, 6) * 2.6 -
    mound(x * 0.8, z, [4, 24], 12, 2) * 1.6 +
    smoothstep(80, 700, z) * (22 + swell(x, z, 260) * 90);
  stage.land(3, 1600, heightAt, (x, _y, z) => blended(tone(0x5c5038), tone(0x74406c), 0.5 + swell(x, z, 7) * 1.4));
  const rocks = await variants('rock');
  // Nine stones on a slightly flattened ring. They start 0.5 below ground so that leaning opens no
  // gap, and the index used as a turn shows a different side of each.
  for (let stone = 0; stone < 9; stone++) {
    const angle = (stone / 9) * FULL_TURN + 0.2;
    const height = random.range(3.2, 5.4);
    const menhir = turned(
      tone(0x746c7c),
      [0, 0, 0],
      5,
      [0.8, -0.5],
      [0.92, height * 0.4],
      [0.62, height * 0.9],
      [0, height],
    );
    stage.put([menhir], ring[0] + Math.cos(angle) * 6.5, ring[1] + Math.sin(angle) * 6, {
      turn: stone,
      lean: random.range(-0.13, 0.13),
    });
  }
  // The root lies 0.3 below ground, which hides the open end of the trunk.
  stage.show(bough(random, [0, -0.3, 0], -0.12, 2.5, 0.36), 0.93, 19);
  stage.scatter(rocks, 50, [8, 90], () => ({ scale: random.range(0.15, 0.6) }));
  const heather = [
    tuft(random, 0x342c30, 0xa05898),
    tuft(random, 0x3c3428, 0xa48858),
    tuft(random, 0x342c30, 0x80488c),
  ];
  // Three tufts serve for all 6000 plants. Asking the height again keeps them out of the water,
  // and only their height varies.
  stage.scatter(
    heather,
    6000,
    [6, 46],
    (x, z) => heightAt(x, z) > 0.03 && { scale: [0.8, random.range(0.25, 0.6), 0.8] },
  );
  showFigure(
    stage,
    { cloak: 0x4c3448, head: 'hood', holds: 'staff', wind: 0.5 },
    0.295,
    33,
    { turn: Math.PI + 0.3, scale: 1.25 },
    5,
  );
  birds(stage, 0x140c20, 11, [0.52, 0.42], 13);
  return stage;
}

export async function caldera(random: SeededRandom): Promise<Stage> {
  const stage = new Stage(
    { eye: 46, horizon: 0.52, focal: 1400 },
    {
      sky: { zenith: 0x1c1018, horizon: 0x9c3820 },
      clouds: { cover: 0.75, light: 0xc85428, shade: 0x28141c, size: 1.2 },
      glare: { at: [0.4, 0.42], colour: 0xff8c30, strength: 1.1, shafts: 0.15 },
      sun: { from: [-0.2, 0.3, 0.9], colour: tone(0xff7038, 1.3), reach: 600 },
      ambient: { above: tone(0x8c70a0, 0.42), below: tone(0xff5020, 0.4) },
      haze: { colour: 0x582028, distance: 1300 },
    },
    random,
  );
  // The x of the lava stream at a distance. Its bends fade out between 200 and 460, where it meets
  // the lake. Ground, glow and lamps all rely on this one curve.
  const course = (z: number) => -28 + 44 * Math.sin(z / 46 + 5.4) * smoothstep(460, 200, z) + (460 - z) * 0.1;
  // Fully molten within 5 of the stream and cold from 17, with the swell moving the banks to and
  // fro; the lake is joined on by taking the larger value.
  const molten = (x: number, z: number) =>
    Math.max(smoothstep(17, 5, Math.abs(x - course(z) + swell(x, z, 19) * 14)), mound(x, z, [-40, 420], 130, 70));
  const heightAt = (x: number, z: number): number => {
    const fromMiddle = Math.hypot(x + 20, (z - 330) * 0.85);
    // A ring wall that climbs between 130 and 330 from the middle and falls away from 340 to 620.
    // The third factor removes its near side, which would otherwise block the view.
    const rim =
      smoothstep(130, 330, fromMiddle) *
      smoothstep(620, 340, fromMiddle) *
      smoothstep(90, 300, z) *
      (60 + crags(x, z, 120) * 120);
    const ledge =
      Math.max(mound(x, z, [-15, 27], 24, 3) * 37.5, mound(x, z, [38, 46], 30, 3) * 30) *
      (0.95 + crags(x, z, 12) * 0.14);
    // Where all is molten the first term drops to 0, so the lava sheet at 2.4 lies above the
    // ground. The rim is lowered around x / z = -0.14; that ratio stays the same along a line of
    // sight, so it opens a notch as seen from the eye.
    return (
      (2 + crags(x, z, 22) * (3 + 13 * smoothstep(15, 70, Math.abs(x - course(z))))) * (1 - molten(x, z)) +
      rim * (1 - 0.65 * mound(x / z, 0, [-0.14, 0], 0.25)) +
      ledge
    );
  };
  stage.land(10, 1200, heightAt, (x, y, z) => blended(tone(0x38303c), tone(0x645050), 0.5 + swell(x + z, y * 4, 17)));
  const lava = (x: number, _y: number, z: number) =>
    blended(
      tone(0xe02c08, 0.5),
      tone(0xff8c20, 3.4),
      smoothstep(0.35, 0.95, crags(x, z, 13) * 0.7 + molten(x, z) * 0.3),
    );
  // Distance grows by a constant ratio, from 70 to 595, which spends more rows on the near lava.
  // The sheet also widens with distance to keep filling the view.
  stage.add([{ ...sheet(300, 260, (u, v) => [(u - 0.56) * (150 + v * 260), 2.4, 70 * 8.5 ** v], lava), shines: true }]);
  // Six lamps from 100 to about 371, spaced by ratio and set 13 high along the stream, so that it
  // lights its own banks.
  for (let z = 100; z < 380; z *= 1.3) stage.lamp([course(z), 13, z], 0xff5818, 2600, 0);
  // At 61 the creature flies above the eye's height of 46, so it is seen from slightly below.
  stage.put(drake(tone(0x301c20), tone(0x6c2418)), stage.across(0.6, 95), 95, {
    y: 61,
    scale: 2.3,
    lean: -0.12,
    turn: -0.25,
  });
  showFigure(
    stage,
    { cloak: 0x7e2c28, head: 'hood', holds: 'staff', wind: 0.5 },
    0.12,
    27,
    { turn: Math.PI + 0.1, scale: 1.8 },
    22,
  );
  motes(stage, 0xff8030, 130, [0.1, 0.25, 0.95, 0.95]);
  return stage;
}
