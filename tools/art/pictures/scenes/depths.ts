/*
 * Builds three underground scenes as Stage objects: a crypt hall in a deserted and a peopled
 * version, and a cave of glowing crystals. Both crypt scenes come from one shared hall, which they
 * call with their own eye height and strength of green light before adding what sets them apart.
 * Small builders return models in their own coordinates, and the scene functions place, turn and
 * scale them. One random source runs through the stage and its parts, so a draw added or moved
 * early on changes everything drawn after it.
 */
import { Vector3 } from 'three';
import { smoothstep } from '../../../../src/game/content/shared/numbers';
import type { SeededRandom } from '../../../../src/game/content/shared/random';
import { type Mesh, type Model, tone } from '../studio/mesh';
import { ball, box, sheet, tube, turned } from '../studio/shapes';
import { Stage } from '../studio/stage';
import { type Figure, showFigure } from './figures';
import { blended, crags, motes, pave, swell, torch } from './scenery';
import { stock, variants } from './stock';

const NAVE = 3; // yards right of the eye
/**
 * Pillars stand this far to either side of the nave's middle. The first arch wedge reaches the
 * same 4.4 through its own numbers, 6 - 1.6, so a change here must be carried over there by hand.
 */
const HALF_NAVE = 4.4; // yards
/**
 * Arches, paving and the end wall follow this value. The steps, gate, glow and lamp at the far end
 * have distances of their own.
 */
const HALL_END = 31; // yards
const WITCH_LIGHT = 0x50ffb8;

/** Two pillars and the pointed arch between them, stone by stone. */
function arch(random: SeededRandom): Model {
  // A function and not a value, so that every stone draws its own brightness.
  const stone = () => tone(0x8c8890, random.range(0.6, 1.1));
  return [-1, 1].flatMap((side) => {
    const x = side * HALF_NAVE;
    // Six drums of 0.7 fill the height from the base at 0.5 to 4.7, where the capital sits. Each
    // profile pair is a radius and a height, and the narrower first and last pairs leave a groove
    // between drums.
    const drums = Array.from({ length: 6 }, (_, drum) =>
      turned(stone(), [x, 0.5 + drum * 0.7, 0], 8, [0.46, 0], [0.54, 0.05], [0.54, 0.65], [0.46, 0.7]),
    );
    const wedges = Array.from({ length: 11 }, (_, wedge) => {
      // The half arch is an arc whose centre lies 1.6 beyond the middle on the other side, which
      // is what makes the arch pointed. The last wedge has angle 1.22, so it ends about 0.46 from
      // the middle and 9.8 up, close to its twin.
      const angle = wedge * 0.122;
      return box(
        stone(),
        [side * (6 * Math.cos(angle) - 1.6), 5.1 + 5 * Math.sin(angle), 0],
        [0.95, 0.66, 1],
        side * (angle + 0.06),
      );
    });
    return [box(stone(), [x, 0, 0], [1.5, 0.5, 1.5]), ...drums, box(stone(), [x, 4.7, 0], [1.4, 0.4, 1.4]), ...wedges];
  });
}

function masonry(random: SeededRandom, length: number): Model {
  const blocks: Mesh[] = [];
  for (let course = 0; course < 15; course++) {
    // Odd courses start 0.8 later, half of the 1.6 pitch, so upright joints never line up with
    // those of the course below. Blocks of 1.54 by 0.79 on a pitch of 1.6 by 0.85 leave joints of
    // 0.06.
    for (let x = -length / 2 + (course % 2) * 0.8; x < length / 2; x += 1.6) {
      blocks.push(
        box(tone(0x74727c, random.range(0.5, 1.1)), [x, course * 0.85, random.range(0, 0.08)], [1.54, 0.79, 0.5]),
      );
    }
  }
  // The dark slab closes the joints from behind; without it they would be slits through the wall.
  return [...blocks, box(tone(0x18181c), [0, 0, -0.2], [length, 30, 0.2])];
}

/**
 * The lid ends at 1.1 and carries a lying figure: a tube for the body, a small box at the feet and
 * a ball for the head at the -z end.
 */
const tomb = (): Model => [
  box(tone(0x77747c), [0, 0, 0], [1.3, 0.9, 2.6]),
  box(tone(0x96929a), [0, 0.9, 0], [1.55, 0.2, 2.85]),
  tube(tone(0x96929a), [0, 1.14, 1, 0.11], [0, 1.12, 0.1, 0.2], [0, 1.14, -0.5, 0.24], [0, 1.18, -0.88, 0.09]),
  box(tone(0x96929a), [0, 1.1, 1.05], [0.3, 0.32, 0.12]),
  ball(tone(0x96929a), [0, 1.24, -1], 0.15),
];

/**
 * The factor witchery scales the glare, the glowing sheet and its lamp together. The lamp, for
 * instance, gets 55 * 0.6 = 33 in the empty crypt and 55 * 1.8 = 99 with the party.
 */
async function cryptHall(random: SeededRandom, eye: number, witchery: number): Promise<Stage> {
  const stage = new Stage(
    { eye, horizon: 0.58, focal: 1250 },
    {
      sky: { zenith: 0x06080e, horizon: 0x06080e },
      glare: { at: [0.563, 0.48], colour: 0x40c8a8, strength: 0.22 * witchery },
      ambient: { above: tone(0x5080b8, 0.4), below: tone(0x303858, 0.14) },
      haze: { colour: 0x14283a, distance: 50, mist: { distance: 45, height: 0.7 } },
    },
    random,
  );
  stage.land(1.5, 40, () => 0, tone(0x1c1c22));
  pave(stage, 0x7c7880, 1.05, [14, 3, HALL_END]);
  // Gives four arches, at 12.5, 17.5, 22.5 and 27.5; the next would stand beyond the end of the
  // hall.
  for (let z = 12.5; z < HALL_END; z += 5) stage.put(arch(random), NAVE, z);
  stage.put(masonry(random, 24), NAVE, HALL_END + 1);
  for (const side of [-1, 1]) stage.put(masonry(random, 30), NAVE + side * 10, 18, { turn: (side * Math.PI) / 2 });
  // The ceiling hangs at 11.5, above the arch tops and below the last course of the walls, so no
  // gap shows between wall and roof.
  stage.add([box(tone(0x34343c), [NAVE, 11.5, 21], [24, 0.2, 26])]);
  // A step is 0.6 shallower than the one below and its centre lies 0.3 farther back, so all the
  // back edges stay at 32 while the fronts recede from 26 by 0.6 each. Four rises of 0.25 end at
  // 1, the height at which the gate and the glow begin.
  for (let step = 0; step < 4; step++)
    stage.add([box(tone(0x8c8890), [NAVE, step * 0.25, 29 + step * 0.3], [8 - step * 0.6, 0.25, 6 - step * 0.6])]);
  stage.put(await stock('gate_dungeon'), NAVE, 29.5, { y: 1, scale: 1.3 });
  const shine = (x: number, y: number) => {
    const out = Math.hypot(x - NAVE, (y - 3.2) * 0.7);
    // Three spiral arms around a centre at height 3.2. The factor before atan2 must be a whole
    // number, or a seam would show where the angle jumps by a full turn.
    const whirl = Math.sin(3 * Math.atan2(y - 3.2, x - NAVE) + out * 5);
    return tone(WITCH_LIGHT, (1 + witchery) * Math.exp(-out * 0.9) * (1.1 + 0.5 * whirl));
  };
  // The root keeps the sheet nearly 3.4 wide for most of its height and closes it at the top: 99%
  // of the width at v = 0.5, 68% at 0.9, nothing at 1. It hangs 0.2 behind the gate.
  stage.add([
    {
      ...sheet(40, 60, (u, v) => [NAVE + (u - 0.5) * 3.4 * Math.sqrt(1 - v ** 6), 1 + v * 5.2, 29.7], shine),
      shines: true,
    },
  ]);
  stage.lamp([NAVE, 3.4, 27], WITCH_LIGHT, 55 * witchery, 0.3, true);
  for (const side of [-1, 1]) torch(stage, [NAVE + side * (HALF_NAVE - 0.75), 3.2, 11.8], 13);
  for (const z of [6.5, 10.5, 15, 20]) stage.put(tomb(), NAVE - 7.8, z, { turn: Math.PI / 2 });
  // The callback returns false to reject a spot or a pose to accept it. Nothing lands within 2.4
  // of the nave's middle, and a rejected spot draws no scale.
  stage.scatter(
    await variants('rock'),
    60,
    [4, 26],
    (x) => Math.abs(x - NAVE) > 2.4 && { scale: random.range(0.06, 0.24) },
  );
  motes(stage, 0x70e8c0, 34, [0.45, 0.3, 0.7, 0.62]);
  return stage;
}

export async function emptyCrypt(random: SeededRandom): Promise<Stage> {
  const stage = await cryptHall(random, 2.3, 0.6);
  stage.put(tomb(), NAVE + 0.4, 15.5, { turn: 1.2, scale: 1.15 });
  return stage;
}

export async function partyInCrypt(random: SeededRandom): Promise<Stage> {
  const stage = await cryptHall(random, 1.5, 1.8);
  const party: [Figure, number, number][] = [
    [{ cloak: 0x3c5a38, head: 'hood', holds: 'spear' }, 0.385, 8.8],
    [{ cloak: 0x4c3c8c, head: 'hat', holds: 'staff', wind: -0.15 }, 0.48, 7.2],
    [{ cloak: 0x8c2c28, head: 'helmet', holds: 'sword', shield: 0x8c2c28, stride: 0.45 }, 0.585, 8.8],
    [{ cloak: 0xb8ac94, head: 'hood', holds: 'lantern' }, 0.69, 8],
    [{ cloak: 0x30303c, head: 'hood', holds: 'sword', stride: 0.5, wind: 0.25 }, 0.78, 6.6],
  ];
  // Turns the figures toward one point at share 0.57: the leftmost gets about +0.26 on top of the
  // half turn, the rightmost about -0.29.
  for (const [figure, share, z] of party)
    showFigure(stage, figure, share, z, { turn: Math.PI + (0.57 - share) * 1.4, y: 0.05 }, 1.5);
  return stage;
}

/** Each face has a brightness of its own, as if it caught the light inside. */
function crystal(random: SeededRandom, hex: number): Model {
  // Built one unit high, so the scale given later is the crystal's height. Black is only a
  // placeholder, as the colours are replaced below.
  const mesh = turned([0, 0, 0], [0, 0, 0], 6, [0.1, -0.1], [0.15, 0.78], [0, 1]);
  // Counts on the mesh holding six corners of three numbers per face, in a row and unshared: 18
  // numbers make a face, and corner / 6 finds its brightness. Height then brightens it further, by
  // a factor from 0.18 at the foot to 2.05 at the tip.
  const faces = Array.from({ length: mesh.positions.length / 18 }, () => random.range(0.25, 1));
  const colours = Array.from({ length: mesh.positions.length / 3 }, (_, corner) =>
    tone(hex, faces[Math.floor(corner / 6)] * (0.35 + 1.7 * mesh.positions[corner * 3 + 1])),
  );
  return [{ ...mesh, colours: colours.flat(), shines: true }];
}

export async function crystalDelve(random: SeededRandom): Promise<Stage> {
  const stage = new Stage(
    { eye: 2.6, horizon: 0.56, focal: 1300 },
    {
      sky: { zenith: 0x182858, horizon: 0x3070a8 },
      glare: { at: [0.52, 0.5], colour: 0x40b8ff, strength: 0.4 },
      ambient: { above: tone(0x6060c0, 0.15), below: tone(0x4060a8, 0.2) },
      haze: { colour: 0x141c48, distance: 56, mist: { distance: 90, height: 1 } },
      water: { level: 0, colour: 0x0c1434, ripple: 8 },
    },
    random,
  );
  const [violet, cyan] = [0xb868ff, 0x48dcff];
  const rock = (x: number, y: number, z: number) =>
    blended(tone(0x504868), tone(0x8880a0), 0.5 + swell(x + z, y * 3, 3));
  // Ground and vault both follow this winding line, so the channel stays under the middle of the
  // roof.
  const middle = (z: number) => Math.sin(z / 11) * 2.2;
  // Within 1.5 of the middle the ground is -0.6 plus at most what crags adds, so it dips under the
  // water at level 0 wherever crags gives less than about 0.86. Farther out it climbs by 2.2.
  const floor = (x: number, z: number) =>
    -0.6 + smoothstep(1.5, 9, Math.abs(x - middle(z))) * 2.2 + crags(x, z, 4) * 0.7;
  stage.land(2, 90, floor, rock);
  // Going through u swings half a circle from one wall over the roof to the other, and v runs from
  // 4 to 90 away. The power 1.7 packs rows near the eye, since v = 0.5 is only about 30 away, and
  // the radius shrinks with distance.
  const vault = (u: number, v: number) => {
    const z = 4 + 86 * v ** 1.7;
    const radius = (11.5 - z * 0.085) * (1.12 - crags(u * 34, z, 8) * 0.38);
    return [middle(z) + Math.cos(u * Math.PI) * radius * 1.25, Math.sin(u * Math.PI) * radius * 0.9, z];
  };
  stage.add([sheet(260, 240, vault, rock)]);
  for (let spike = 0; spike < 90; spike++) {
    // Keeping u between 0.2 and 0.8 leaves the low walls free of spikes. They start 0.6 above the
    // vault's surface, so their roots are buried in the rock.
    const [x, y, z] = vault(random.range(0.2, 0.8), random.range(0.15, 0.75));
    const length = random.range(0.8, 3);
    stage.add([
      tube(rock, [x, y + 0.6, z, length * 0.28], [x, y - length * 0.4, z, length * 0.1], [x, y - length, z, 0.01]),
    ]);
  }
  // Three crystals per colour are built once and shared by all clusters; turn and scale hide the
  // repetition.
  const kinds = new Map([violet, cyan].map((hex) => [hex, [1, 2, 3].map(() => crystal(random, hex))]));
  /** Share of the picture, distance, height, colour. */
  const clusters = [
    [0.73, 17, 6.2, violet],
    [0.86, 12, 2.6, cyan],
    [0.1, 9, 2.4, violet],
    [0.41, 27, 3.8, cyan],
    [0.61, 36, 3.6, cyan],
    [0.97, 7, 1.5, violet],
    [0.5, 55, 4.5, violet],
    [0.33, 13, 1.1, cyan],
  ];
  for (const [share, z, height, hex] of clusters) {
    const x = stage.across(share, z);
    for (let shard = 0; shard < 11; shard++) {
      // Shard 0 is the cluster's main crystal, with full height and a fixed slight lean. The
      // others reach 0.3 to 0.75 of it, and the same number sets both their offset and their lean,
      // so the cluster fans out.
      const aside = shard ? random.range(-1, 1) : 0.15;
      const pose = {
        scale: height * (shard ? random.range(0.3, 0.75) : 1),
        lean: -aside * 0.85,
        turn: random.range(0, 6),
      };
      stage.put(
        kinds.get(hex)?.[shard % 3] ?? [],
        x + aside * height * 0.2,
        z + random.range(-0.2, 0.2) * height,
        pose,
      );
    }
    // Light grows faster than height: about 38 for the cluster of 6.2, but 2 for that of 1.1. The
    // lamp sits in front of the crystals, on the eye's side, so it lights the faces that are seen.
    stage.lamp(new Vector3(x, floor(x, z) + height * 0.55, z - height * 0.3), hex, 1.7 * height ** 1.7, 0.4);
  }
  const wood = tone(0x8a6238);
  const rail = (x: number) => tube(wood, [x, 0.5, 14, 0.06], [x - 1.3, 10, 15.5, 0.06]);
  // Rungs follow the slope of the rails, which shift by -1.3 and 1.5 over a rise of 9.5; a rung's
  // rise of 0.55 therefore moves it by -0.075 and 0.087. Change the rails and these numbers must
  // change too.
  const rungs = Array.from({ length: 17 }, (_, rung) => [-5.3 - rung * 0.075, 1.1 + rung * 0.55, 14.1 + rung * 0.087]);
  stage.add([
    rail(-5.25),
    rail(-4.35),
    ...rungs.map(([x, y, z]) => tube(wood, [x - 0.12, y, z, 0.04], [x + 1.02, y, z, 0.04])),
  ]);
  showFigure(stage, { cloak: 0x7e3c28, head: 'helmet', holds: 'lantern' }, 0.3, 12, { turn: -1.9 }, 9);
  motes(stage, 0x90d8ff, 60, [0.3, 0.2, 0.9, 0.7]);
  return stage;
}
