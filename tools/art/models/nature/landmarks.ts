// Growths that are landmarks: the great trees, the hedges of the maze, and spires of ice. All are pale, for the game
// gives them their colours.
import { Color, Vector3 } from 'three';
import { HEDGE_MAZE } from '../../../../src/game/content/mazes/hedgeMaze';
import { FULL_TURN, lerp, smoothstep } from '../../../../src/game/content/shared/numbers';
import { type Dice, dice } from '../../pictures/brush';
import type { ArtRow } from '../../pipeline/artRow';
import { leafCluster } from '../foliage/leafPictures';
import { type Piece, writePlant } from '../foliage/plantFile';
import { crown, limb, PlantMesh, type Puff } from '../foliage/plantMesh';

const PALE_BARK = new Color(0xb8a48c).toArray();

/** A ring [x, y, z, radius] so far out along a bearing. */
const out = (bearing: number, reach: number, y: number, radius: number) => [
  Math.cos(bearing) * reach,
  y,
  Math.sin(bearing) * reach,
  radius,
];

/** 2.2 high on a trunk of radius 0.4: strands wound round each other, which part below into roots and above into boughs. */
function greatTree(hangingRoots: boolean): Piece[] {
  const random = dice(hangingRoots ? 42 : 41);
  const [bark, leaves] = [new PlantMesh(), new PlantMesh()];
  limb(
    bark,
    [out(0, 0, -0.15, 0.33), out(0, 0, 0.35, 0.27), out(0, 0, 0.9, 0.21), out(1, 0.04, 1.7, 0.07)],
    10,
    PALE_BARK,
  );
  const puffs: Puff[] = [{ x: 0, y: 1.9, z: 0, radius: 0.48 }];
  const STRANDS = 9;
  for (let strand = 0; strand < STRANDS; strand++) {
    const foot = (FULL_TURN * (strand + 0.4 * random())) / STRANDS;
    const low = strand % 3 !== 0;
    const [reach, height] = low ? [0.95 + 0.2 * random(), 1.32 + 0.16 * random()] : [0.5, 1.75];
    const shade = PALE_BARK.map((part) => part * (0.85 + 0.3 * ((strand * 0.37) % 1)));
    // biome-ignore format: from the root's tip to the bough's
    limb(bark, [
      out(foot - 0.15, 0.43, -0.1, 0.06), out(foot - 0.08, 0.36, 0.02, 0.08), out(foot, 0.3, 0.17, 0.095),
      out(foot + 0.2, 0.23, 0.42, 0.1), out(foot + 0.45, 0.19, 0.7, 0.1), out(foot + 0.65, 0.28, 0.93, 0.09),
      out(foot + 0.7, 0.6 * reach, lerp(0.93, height, 0.55), 0.065), out(foot + 0.8, reach, height, 0.025),
    ], 7, shade);
    const [x, , z] = out(foot + 0.8, reach, 0, 0);
    puffs.push({ x, y: height + 0.05, z, radius: 0.36 + 0.1 * random() });
    if (!low) continue;
    const [innerX, , innerZ] = out(foot + 1.15, 0.68, 0, 0);
    puffs.push({ x: innerX, y: height + 0.24, z: innerZ, radius: 0.38 });
    // They end above head height, since nobody bumps into them.
    for (let root = 0; hangingRoots && root < 9; root++) {
      const [bearing, far] = [foot + 0.5 + 0.6 * random(), lerp(0.45, reach + 0.15, random())];
      const end = 0.36 + 0.4 * random();
      limb(
        bark,
        [out(bearing, far, end, 0.004), out(bearing + 0.02, far, 0.9, 0.011), out(bearing, far, height, 0.016)],
        4,
        shade,
      );
    }
  }
  crown(leaves, puffs, [0, 1.45, 0], random, { flat: 0.62, card: 1.15, cards: 64, core: 0.9, lowest: -1 });
  return [
    { material: 'Bark', mesh: bark },
    { material: 'Leaves', mesh: leaves, picture: leafCluster },
  ];
}

const { cell: LENGTH, thickness, height, archWidth } = HEDGE_MAZE;
/** It is planted a little deep. */
const TOP = height + 0.2;
const LEAF_CARD = 1.35; // yards

function hedgeLight({ y }: Vector3, facingUp: boolean, strength: number): number[] {
  const light = strength * (facingUp ? 1.05 : 0.6 + 0.4 * smoothstep(0, TOP, y));
  return [light * (facingUp ? 1.08 : 0.95), light, light * (facingUp ? 0.85 : 1.05)];
}

/** One clipped face from a corner along two edges: a dark sheet under a close coat of leaves. */
function clippedFace(mesh: PlantMesh, corner: Vector3, along: Vector3, up: Vector3, random: Dice): void {
  const normal = new Vector3().crossVectors(along, up).normalize();
  const facingUp = normal.y > 0.5;
  const shaded = normal
    .clone()
    .setY(normal.y + 0.35)
    .toArray();
  const at = (u: number, v: number) => corner.clone().addScaledVector(along, u).addScaledVector(up, v);
  // biome-ignore format: corners
  const CORNERS = [[0, 0], [1, 0], [1, 1], [0, 1]];
  const quad = (place: (u: number, v: number) => Vector3, uv: (u: number, v: number) => number[], strength: number) => {
    const [a, b, c, d] = CORNERS.map(([u, v]) =>
      mesh.vertex(place(u, v).toArray(), shaded, hedgeLight(place(u, v), facingUp, strength), uv(u, v)),
    );
    mesh.indices.push(a, b, c, a, c, d);
  };
  // The picture's opaque middle.
  quad(
    (u, v) => at(u, v).addScaledVector(normal, -0.12),
    (u, v) => [0.45 + 0.1 * u, 0.45 + 0.1 * v],
    0.75,
  );
  const [columns, rows] = [along, up].map((edge) => Math.ceil(edge.length() / (0.62 * LEAF_CARD)));
  for (let n = 0; n < columns * rows; n++) {
    const [u, v] = [
      ((n % columns) + 0.2 + 0.6 * random()) / columns,
      (Math.floor(n / columns) + 0.2 + 0.6 * random()) / rows,
    ];
    const middle = at(u, v).addScaledVector(normal, 0.1 * Math.sin(Math.PI * v) - 0.02);
    const facing = normal
      .clone()
      .add(new Vector3(random(), random(), random()).subScalar(0.5).multiplyScalar(0.36))
      .normalize();
    const across = new Vector3(random(), random(), random()).subScalar(0.5).cross(facing).setLength(LEAF_CARD);
    const upward = new Vector3().crossVectors(facing, across);
    const place = (s: number, t: number) =>
      middle
        .clone()
        .addScaledVector(across, s - 0.5)
        .addScaledVector(upward, t - 0.5);
    quad(place, (s, t) => [s, 1 - t], 0.88 + 0.24 * random());
  }
}

function clippedBlock(mesh: PlantMesh, x0: number, x1: number, y0: number, y1: number, random: Dice): void {
  const half = thickness / 2;
  const [long, high, deep] = [new Vector3(x1 - x0, 0, 0), new Vector3(0, y1 - y0, 0), new Vector3(0, 0, thickness)];
  const back = (edge: Vector3) => edge.clone().negate();
  clippedFace(mesh, new Vector3(x0, y0, half), long, high, random);
  clippedFace(mesh, new Vector3(x1, y0, -half), back(long), high, random);
  clippedFace(mesh, new Vector3(x0, y0, -half), deep, high, random);
  clippedFace(mesh, new Vector3(x1, y0, half), back(deep), high, random);
  clippedFace(mesh, new Vector3(x0, y1, half), long, back(deep), random);
  if (y0 > 0) clippedFace(mesh, new Vector3(x0, y0, -half), long, deep, random);
}

function hedge(blocks: [x0: number, x1: number, y0: number, y1: number][]): Piece[] {
  const [mesh, random] = [new PlantMesh(), dice(43)];
  for (const block of blocks) clippedBlock(mesh, ...block, random);
  return [{ material: 'Leaves', mesh, picture: leafCluster }];
}

/** Five high: one leaning shard, and small ones round its foot. Blue below, where the ice is thick. */
function iceSpire(): Piece[] {
  const [mesh, random] = [new PlantMesh(), dice(44)];
  const [deep, tip] = [new Color(0x4f9fdc), new Color(0xf0fbff)];
  const shard = (foot: Vector3, top: Vector3, radius: number) => {
    const SIDES = 5;
    const turn = FULL_TURN * random();
    // biome-ignore format: share of the length, and of the radius
    const rings = [[0, 1], [0.62, 0.72], [1, 0]].map(([t, width]) =>
      Array.from({ length: SIDES }, (_, side) => {
        const [x, , z] = out(turn + (FULL_TURN * side) / SIDES, radius * width * (0.8 + 0.4 * random()), 0, 0);
        return foot.clone().lerp(top, t + (t % 1 ? 0.2 * (random() - 0.5) : 0)).add(new Vector3(x, 0, z));
      }),
    );
    const facet = (...corners: Vector3[]) => {
      const normal = corners[1].clone().sub(corners[0]).cross(corners[2].clone().sub(corners[0])).toArray();
      const glint = 0.25 * random();
      const shade = ({ y }: Vector3) =>
        deep
          .clone()
          .lerp(tip, Math.min(1, (0.8 * y) / top.y + glint))
          .toArray();
      mesh.indices.push(...corners.map((corner) => mesh.vertex(corner.toArray(), normal, shade(corner))));
    };
    for (let side = 0; side < SIDES; side++) {
      const [[a, b], [d, c], [point]] = rings.map((ring) => [ring[side], ring[(side + 1) % SIDES]]);
      facet(a, d, c);
      facet(a, c, b);
      facet(d, point, c);
    }
  };
  shard(new Vector3(), new Vector3(0.45, 5, 0.1), 0.72);
  for (let n = 0; n < 5; n++) {
    const [bearing, tall] = [1.26 * n + random(), 1.2 + 1.5 * random()];
    const place = (reach: number, y: number) => new Vector3().fromArray(out(bearing, reach, y, 0));
    shard(place(0.55, 0), place(0.75 + 0.25 * tall, tall), 0.26 + 0.07 * tall);
  }
  return [{ material: 'Ice', mesh }];
}

const [END, JAMB] = [LENGTH / 2, archWidth / 2];
const models: Record<string, () => Piece[]> = {
  great_tree: () => greatTree(false),
  great_banyan: () => greatTree(true),
  hedge_wall: () => hedge([[-END, END, 0, TOP]]),
  hedge_arch: () =>
    hedge([
      [-END, -JAMB, 0, TOP],
      [JAMB, END, 0, TOP],
      [-JAMB - 0.9, JAMB + 0.9, 3.7, TOP + 0.5],
    ]),
  ice_spire: iceSpire,
};

export const rows: ArtRow[] = Object.entries(models).map(([name, pieces]) => ({
  path: `/models/nature/${name}.glb`,
  wave: 2,
  make: () => writePlant(pieces()),
}));
