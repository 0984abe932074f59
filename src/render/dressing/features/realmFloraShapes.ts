// The plants and rocks of the Veiled Hollow, each a few dozen flat faces. Their vertices hold light and shade; the
// colour comes with each copy.

import {
  BufferAttribute,
  BufferGeometry,
  Color,
  ConeGeometry,
  CylinderGeometry,
  DodecahedronGeometry,
  Float32BufferAttribute,
  IcosahedronGeometry,
  OctahedronGeometry,
  SphereGeometry,
} from 'three';
import { hash01 } from '../../../game/content/shared/noise';
import { FULL_TURN } from '../../../game/content/shared/numbers';
import { mergeAll } from '../merging/geometry';

export interface TreeShape {
  trunk: BufferGeometry;
  canopy: BufferGeometry;
}

/** Dark enough to stay a stem under any tint, and not to shine with the head. */
const STEM = 0x2f7068;
const { round } = Math;

const unindexed = (geometry: BufferGeometry) => (geometry.index ? geometry.toNonIndexed() : geometry.clone());

/** As one geometry with flat faces. Either all of them are painted, or none. */
function faceted(...parts: BufferGeometry[]): BufferGeometry {
  const whole = mergeAll(parts.map(unindexed)) ?? new BufferGeometry();
  whole.computeVertexNormals();
  return whole;
}

function withColours(geometry: BufferGeometry, colourOf: (vertex: number) => number[]): BufferGeometry {
  const colours = Array.from({ length: geometry.attributes.position.count }, (_, vertex) => colourOf(vertex));
  return geometry.setAttribute('color', new BufferAttribute(new Float32Array(colours.flat()), 3));
}

const painted = (geometry: BufferGeometry, hex: number) => withColours(geometry, () => new Color(hex).toArray());

/** Standing on y 0, open at both ends. */
const stalk = (top: number, foot: number, height: number, sides: number) =>
  new CylinderGeometry(top, foot, height, sides, 1, true).translate(0, height / 2, 0);
const spike = (radius: number, length: number, sides: number) => new ConeGeometry(radius, length, sides, 1, true);

/** Every face a little lighter or darker than its neighbours, and by `shift` warmer or colder. */
export function jitterFaceColors(geometry: BufferGeometry, amount: number, salt: number, shift = 0): BufferGeometry {
  const copy = unindexed(geometry);
  const { position } = copy.attributes;
  return withColours(copy, (vertex) => {
    const first = vertex - (vertex % 3);
    const [x, y, z] = [position.getX(first), position.getY(first), position.getZ(first)];
    const light = 1 - amount + 2 * amount * hash01(round(53 * x + 131 * y), round(71 * z + 17 * y), salt);
    const warmth = (hash01(round(97 * y), round(43 * x), salt + 1) - 0.5) * shift;
    return [light + warmth, light - 0.4 * Math.abs(warmth), light - warmth];
  });
}

/** Mottled in greys. */
export function noiseVertexShade(geometry: BufferGeometry, amount: number, salt: number): BufferGeometry {
  const { position } = geometry.attributes;
  return withColours(geometry.clone(), (vertex) => {
    const [x, y, z] = [position.getX(vertex), position.getY(vertex), position.getZ(vertex)];
    const noise = hash01(round(21 * x), round(23 * z + 9 * y), salt) + hash01(round(7 * x), round(11 * y), salt + 5);
    const light = 1 - amount + amount * noise;
    return [light, light, light];
  });
}

const SHARDS = [
  { width: 0.55, height: 1.8, roll: 0.14, yaw: 0.3, x: 0, z: 0 },
  { width: 0.38, height: 1.1, roll: -0.42, yaw: 1.9, x: 0.48, z: 0.12 },
  { width: 0.3, height: 0.75, roll: 0.5, yaw: 4.1, x: -0.4, z: 0.3 },
  { width: 0.22, height: 0.5, roll: -0.25, yaw: 5.2, x: 0.1, z: -0.42 },
];

export function buildCrystalClusterGeometry(): BufferGeometry {
  return faceted(
    ...SHARDS.map(({ width, height, roll, yaw, x, z }) =>
      new OctahedronGeometry(0.5)
        .scale(width, height, width)
        .rotateZ(roll)
        .rotateY(yaw)
        .translate(x, 0.22 * height, z),
    ),
  );
}

/** Petals round a heart, raised by `tilt` from the level. */
export function buildStarburstGeometry(count: number, length: number, radius: number, tilt: number): BufferGeometry {
  const petals = Array.from({ length: count }, (_, n) =>
    spike(radius, length, 3)
      .scale(1, 1, 0.35)
      .rotateX(Math.PI / 2 - tilt)
      .translate(0, 0, 0.42 * length)
      .rotateY((FULL_TURN * n) / count),
  );
  return faceted(...petals, new OctahedronGeometry(0.75 * radius).scale(1, 0.6, 1));
}

export function buildFlowerGeometry(): BufferGeometry {
  return faceted(
    painted(stalk(0.015, 0.025, 0.42, 4), STEM),
    painted(buildStarburstGeometry(5, 0.14, 0.05, 0.5).rotateZ(0.25).translate(0, 0.44, 0), 0xffffff),
    painted(spike(0.05, 0.16, 3).rotateZ(1.2).translate(0.07, 0.12, 0), STEM),
  );
}

/** A large one and its young. */
export function buildMushroomGeometry(): BufferGeometry {
  const mushroom = (size: number, lean: number) =>
    faceted(
      painted(stalk(0.05, 0.08, 0.5, 4), 0x8c8498),
      painted(new CylinderGeometry(0.16, 0.3, 0.12, 6, 1, true).translate(0, 0.5, 0), 0xd8d8d8),
      painted(spike(0.16, 0.06, 6).translate(0, 0.59, 0), 0xffffff),
    )
      .scale(size, size, size)
      .rotateZ(lean);
  return faceted(mushroom(1, 0.1), mushroom(0.55, -0.45).translate(0.16, 0, 0.1));
}

export function buildWeepingTreeGeometry(): TreeShape {
  const strands = Array.from({ length: 10 }, (_, n) =>
    spike(0.16, 2.4 + 0.5 * (n % 3), 4)
      .rotateX(Math.PI)
      .translate(0, 2.5 - 0.22 * (n % 3), 1.75)
      .rotateY((FULL_TURN * n) / 10),
  );
  const crown = new SphereGeometry(1.9, 8, 5).scale(1.15, 0.62, 1.15).translate(0, 3.5, 0);
  return {
    trunk: faceted(stalk(0.22, 0.42, 3.2, 6).translate(0, -1.6, 0).rotateZ(0.12).translate(0, 1.6, 0)),
    canopy: faceted(crown, ...strands).translate(0.35, 0, 0),
  };
}

const BRANCHES = [
  { yaw: 0.3, lean: 0.75, length: 1.5, tip: 3.3, bloom: 0.55 },
  { yaw: 2.4, lean: 0.95, length: 1.3, tip: 3, bloom: 0.65 },
  { yaw: 4.5, lean: 0.55, length: 1.2, tip: 3.4, bloom: 0.55 },
];

export function buildBlossomTreeGeometry(): TreeShape {
  const puff = (radius: number, x: number, y: number, z: number) =>
    new IcosahedronGeometry(radius).scale(1.15, 0.85, 1.15).translate(x, y, z);
  // The stem's top leans out to where the branches must meet it.
  const stem = stalk(0.13, 0.3, 2.4, 5).translate(0, -1.2, 0).rotateZ(-0.14).translate(0.05, 1.2, 0);
  const branches = BRANCHES.map(({ yaw, lean, length }) =>
    stalk(0.05, 0.11, length, 4).rotateZ(-lean).rotateY(yaw).translate(0.15, 2.25, 0),
  );
  const puffs = BRANCHES.flatMap(({ yaw, lean, length, tip, bloom }) => {
    const reach = Math.sin(lean) * length;
    const [x, y, z] = [0.05 + Math.cos(yaw) * reach, tip - 0.4, -Math.sin(yaw) * reach];
    return [
      puff(bloom, x, y, z),
      puff(0.4, 1.25 * x, y + 0.32, 1.25 * z),
      puff(0.3, 0.8 * x, y - 0.28, 0.8 * z + 0.15),
    ];
  });
  return { trunk: faceted(stem, ...branches), canopy: faceted(...puffs, puff(0.45, 0.05, 3.3, 0)) };
}

export const buildBoulderGeometry = (): BufferGeometry => faceted(new DodecahedronGeometry(0.8).scale(1, 0.75, 0.9));

/** Its root goes as far down again as a yard at scale 1, for it may stand over deep water. */
export function buildSeaRockGeometry(height: number, salt: number): BufferGeometry {
  const rock = new CylinderGeometry(0.38, 0.85, height + 1, 5, 2).translate(0, (height - 1) / 2, 0);
  const { position } = rock.attributes;
  for (let i = 0; i < position.count; i++) {
    const [x, y, z] = [position.getX(i), position.getY(i), position.getZ(i)];
    // By place, so that the corners which faces share move together.
    const stray = (n: number) => 0.3 * (hash01(round(9 * x + 40 * y), round(9 * z), salt + n) - 0.5);
    position.setXYZ(i, x + stray(0), y + stray(1), z + stray(2));
  }
  return faceted(rock);
}

/** Of half a bird that flies toward +z: x, y, z and how light it is. */
const BIRD = {
  beak: [0, 0.01, 0.62, 0.55],
  crown: [0, 0.07, 0.46, 1],
  cheek: [0.05, 0.01, 0.44, 0.9],
  back: [0, 0.09, 0.05, 1],
  flank: [0.1, 0, 0.05, 0.85],
  belly: [0, -0.09, 0.08, 0.7],
  rump: [0, 0.02, -0.3, 0.92],
  tailTip: [0.13, 0.03, -0.68, 0.72],
  tailNotch: [0, 0.02, -0.58, 0.8],
  shoulder: [0.05, 0.05, 0.24, 1],
  armpit: [0.04, 0.04, -0.1, 0.86],
  wrist: [0.52, 0.24, 0.3, 1],
  elbow: [0.5, 0.2, -0.08, 0.84],
  wingTip: [1.2, 0.2, -0.2, 0.5],
  feather: [0.82, 0.18, -0.2, 0.64],
} as const;
type Part = keyof typeof BIRD;
const BIRD_FACES: readonly (readonly [Part, Part, Part])[] = [
  ['beak', 'crown', 'cheek'],
  ['beak', 'cheek', 'belly'],
  ['crown', 'back', 'flank'],
  ['crown', 'flank', 'cheek'],
  ['cheek', 'flank', 'belly'],
  ['back', 'rump', 'flank'],
  ['flank', 'rump', 'belly'],
  ['rump', 'tailNotch', 'tailTip'],
  ['shoulder', 'wrist', 'armpit'],
  ['armpit', 'wrist', 'elbow'],
  ['wrist', 'wingTip', 'feather'],
  ['wrist', 'feather', 'elbow'],
];

/** Flying toward +z, its wings raised: a change of height beats them. */
export function buildGliderGeometry(): BufferGeometry {
  const corners = [1, -1].flatMap((side) =>
    BIRD_FACES.flatMap((face) => face.map((part) => ({ side, part: BIRD[part] }))),
  );
  const places = corners.flatMap(({ side, part: [x, y, z] }) => [side * x, y, z]);
  // Dusk shines through its flight feathers, and leaves its belly in the shade.
  const colours = corners.flatMap(({ part: [, , , light] }) => [light, light ** 1.5, light ** 1.1]);
  return new BufferGeometry()
    .setAttribute('position', new Float32BufferAttribute(places, 3))
    .setAttribute('color', new Float32BufferAttribute(colours, 3));
}
