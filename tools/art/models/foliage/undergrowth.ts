import { Color, IcosahedronGeometry, Triangle, Vector3 } from 'three';
import { FULL_TURN, smoothstep } from '../../../../src/game/content/shared/numbers';
import { dice } from '../../pictures/brush';
import { crown, limb, PlantMesh } from './plantMesh';

const BUSH_PUFFS = [
  [-0.75, 0.55, 0, 0.85],
  [0.7, 0.6, 0.25, 0.9],
  [0.05, 0.95, -0.25, 0.95],
  [0.1, 0.5, 0.75, 0.7],
].map(([x, y, z, radius]) => ({ x, y, z, radius }));

export function bush(): PlantMesh {
  const leaves = new PlantMesh();
  crown(leaves, BUSH_PUFFS, [0, 0.4, 0], dice(1), { flat: 0.85, card: 1.9, cards: 11, core: 0.8, lowest: -0.35 });
  return leaves;
}

/** A second, thin coat just outside the bush's leaves. */
export function bushBlossoms(): PlantMesh {
  const flowers = new PlantMesh();
  const puffs = BUSH_PUFFS.map((puff) => ({ ...puff, radius: puff.radius * 1.2 }));
  crown(flowers, puffs, [0, 0.4, 0], dice(2), { flat: 0.85, card: 1.5, cards: 8, core: 0, lowest: -0.1 });
  return flowers;
}

/** Nine curved fronds. */
export function fern(seed: number): PlantMesh {
  const random = dice(seed);
  const leaves = new PlantMesh();
  for (let frond = 0; frond < 9; frond++) {
    const angle = (frond / 9) * FULL_TURN + random() * 0.4;
    const [c, s] = [Math.cos(angle), Math.sin(angle)];
    const length = 0.75 + 0.25 * random();
    let before: number[] | undefined;
    for (let k = 0; k < 4; k++) {
      const t = k / 3;
      const out = length * t;
      const height = 0.62 * Math.sin(t * 2.3) * (0.8 + 0.3 * random()) + 0.02;
      const width = 0.17 * (k === 3 ? 0.1 : 1.15 - 0.3 * t);
      const pair = [-1, 1].map((side) =>
        leaves.vertex(
          [c * out - s * side * width, height, s * out + c * side * width],
          [c * 0.3, 0.9, s * 0.3],
          [0.4 + 0.6 * t, 0.42 + 0.58 * t, 0.42 + 0.45 * t],
          [(side + 1) / 2, t],
        ),
      );
      if (before) leaves.indices.push(before[0], pair[0], pair[1], before[0], pair[1], before[1]);
      before = pair;
    }
  }
  return leaves;
}

/** Three caps of different ages. */
export function mushrooms(): PlantMesh {
  const mesh = new PlantMesh();
  const [stem, cap] = [0xe8dcc0, 0xb5533c].map((hex) => new Color(hex).toArray());
  for (const [x, z, size] of [
    [-0.25, 0, 1],
    [0.5, 0.2, 0.62],
    [0.2, -0.42, 0.42],
  ]) {
    const rings = (rows: number[][]) => rows.map(([y, radius]) => [x + y * size * 0.12, y * size, z, radius * size]);
    limb(
      mesh,
      rings([
        [-0.1, 0.15],
        [0.62, 0.1],
      ]),
      5,
      stem,
    );
    limb(
      mesh,
      rings([
        [0.6, 0.08],
        [0.55, 0.5],
        [0.78, 0.36],
        [0.9, 0.01],
      ]),
      7,
      cap,
    );
  }
  return mesh;
}

/** Where each stone of a variant lies: x, y, z, size, lean. A slab, a split boulder, a stacked pair. */
const ROCK_STONES = [
  [[0, 0, 0, 1.08, 0.3]],
  [
    [-0.42, 0, 0, 0.78, -0.25],
    [0.56, 0, 0.1, 0.66, 0.3],
  ],
  [
    [0, 0, 0, 1.05, 0.1],
    [0.15, 0.85, 0.05, 0.55, -0.2],
  ],
];

export function rock(variant: number): PlantMesh {
  const mesh = new PlantMesh();
  const stones = ROCK_STONES[variant - 1];
  for (const [i, stone] of stones.entries()) addStone(mesh, variant + 7 * i, stone, stones.length > 1 ? 2 : 3);
  return mesh;
}

/** A ball cut by eleven planes: broad facets, mossy on top, cool and dark at the foot. */
function addStone(mesh: PlantMesh, seed: number, [x, y, z, size, lean]: number[], detail: number): void {
  const random = dice(seed);
  const planes = Array.from({ length: 11 }, (_, i) => {
    const up = 1 - (2 * (i + 0.5)) / 11;
    const angle = i * 2.4 + random() * 0.8;
    const out = Math.sqrt(1 - up * up);
    return {
      normal: new Vector3(out * Math.cos(angle), up * 0.9 + 0.1, out * Math.sin(angle)).normalize(),
      distance: 0.62 + 0.25 * random(),
    };
  });
  const ball = new IcosahedronGeometry(1, detail).attributes.position;
  const carve = (index: number): Vector3 => {
    const point = new Vector3().fromBufferAttribute(ball, index);
    for (let pass = 0; pass < 2; pass++) {
      for (const { normal, distance } of planes)
        point.addScaledVector(normal, -Math.max(0, point.dot(normal) - distance));
    }
    point.set(point.x * 1.25 + point.y * lean, Math.max(-0.25, point.y * 0.86 + 0.38), point.z * 1.05);
    return point.multiplyScalar(size).add(new Vector3(x, y, z));
  };
  const [stone, moss, foot] = [0xa09b90, 0x879455, 0x5a5866].map((hex) => new Color(hex));
  for (let i = 0; i < ball.count; i += 3) {
    const face = new Triangle(carve(i), carve(i + 1), carve(i + 2));
    if (face.getArea() < 0.00005) continue; // cut away to nothing
    const facet = face.getNormal(new Vector3());
    for (const corner of [face.a, face.b, face.c]) {
      const round = new Vector3(corner.x - x, corner.y - y - 0.38 * size, corner.z - z).normalize();
      const colour = stone.clone().lerp(moss, 0.55 * smoothstep(0.55, 0.95, round.y));
      colour.lerp(foot, 0.7 * smoothstep(0.5, -0.1, corner.y - y));
      mesh.indices.push(mesh.vertex(corner.toArray(), round.lerp(facet, 0.7).toArray(), colour.toArray()));
    }
  }
}
