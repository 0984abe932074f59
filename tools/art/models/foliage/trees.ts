/*
 * Grows four kinds of tree as lists of vertices in yards: limbs through rings make the bark, and
 * puffs or skirts of cards make the leaves. Each tree takes its chances from one dice made from
 * its seed, so an added draw shifts all that come after it. What `far` changes in number is drawn
 * late, so that a near and a far tree of one seed share their trunk. Trunks start 0.3 below the
 * ground.
 */
import { Color } from 'three';
import { FULL_TURN } from '../../../../src/game/content/shared/numbers';
import { dice } from '../../pictures/brush';
import { crown, limb, PlantMesh, type Puff } from './plantMesh';

export interface Tree {
  bark: PlantMesh;
  leaves?: PlantMesh;
}

/** `far`: half the triangles, for trees beyond 85 yards. */
export function oak(seed: number, far: boolean): Tree {
  const random = dice(seed);
  const [bark, leaves] = [new PlantMesh(), new PlantMesh()];
  const leanX = (random() - 0.5) * 1.6;
  const leanZ = (random() - 0.5) * 1.2;
  const trunk = [
    [0, 0.62],
    [0.08, 0.4],
    [0.3, 0.3],
    [0.62, 0.25],
    [1, 0.2],
  ].map(([t, radius]) => [leanX * t * t + 0.25 * Math.sin(t * 3 + seed), t ? 3.6 * t : -0.3, leanZ * t * t, radius]);
  // The far trunk keeps its foot and its top ring, because the puffs are placed around `trunk[4]`
  // in both trees.
  limb(bark, far ? [trunk[0], trunk[2], trunk[4]] : trunk, far ? 4 : 7);

  const [topX, , topZ] = trunk[4];
  const puffs = Array.from({ length: 6 }, (_, i) => {
    const angle = (i / 6) * FULL_TURN + random() * 0.7;
    const distance = 1.55 + 0.35 * random();
    const low = i % 2 === 1;
    const y = (low ? 3.75 : 4.7) + random() * 0.5;
    return {
      x: topX + Math.cos(angle) * distance,
      y,
      z: topZ + Math.sin(angle) * distance,
      radius: (low ? 1.35 : 1.25) + 0.3 * random(),
    };
  });
  puffs.push({ x: topX * 1.15, y: 5.9 + 0.3 * random(), z: topZ * 1.15, radius: 1.5 });
  if (!far) {
    // Even puffs are the high ones, at 4.7 or more; the low ones get no bough.
    for (const { x, y, z } of [puffs[0], puffs[2], puffs[4]]) {
      limb(
        bark,
        [
          [topX * 0.7, 2.5, topZ * 0.7, 0.17],
          [(topX * 0.7 + x) / 2, 3.2, (topZ * 0.7 + z) / 2, 0.13],
          [x, y, z, 0.07],
        ],
        4,
      );
    }
  }
  // Fewer cards are made larger to keep the crown full. `crown` spreads them from top to bottom
  // and drops those below -0.6: of five, at 0.8, 0.4, 0, -0.4 and -0.8, four stay; of sixteen,
  // thirteen. Cards inside a neighbouring puff go too.
  const coat = far ? { card: 3, cards: 5, core: 0.95 } : { card: 2.05, cards: 16, core: 0.86 };
  crown(leaves, puffs, [topX, 4.7, topZ], random, { flat: 0.76, ...coat });
  return { bark, leaves };
}

/** Seven skirts; each is a dark cone under drooping branches that reach over the next skirt. */
export function pine(seed: number, far: boolean): Tree {
  const random = dice(seed);
  const [bark, leaves] = [new PlantMesh(), new PlantMesh()];
  const bend = (random() - 0.5) * 0.9; // the wind bends the tip
  limb(
    bark,
    [
      [0, -0.3, 0, 0.62],
      [0, 0.5, 0, 0.36],
      [bend * 0.2, 3, 0, 0.24],
      [bend * 0.7, 6, 0, 0.1],
    ],
    far ? 3 : 6,
  );

  const SKIRTS = 7;
  const CONE_SIDES = 6;
  for (let skirt = 0; skirt < SKIRTS; skirt++) {
    const t = skirt / (SKIRTS - 1);
    const y = 1.35 + t * 4.75;
    const radius = 2.0 * (1 - t * 0.8) + 0.1;
    const x = bend * t * t;
    const drop = 1.75 * (1 - t * 0.3);

    const dark = 0.46 + 0.5 * t;
    const tip = leaves.vertex([x, y + drop * 0.95, 0], [0, 1, 0], [dark * 0.9, dark * 0.9, dark * 0.9], [0.5, 0.6]);
    const rim = Array.from({ length: CONE_SIDES + 1 }, (_, i) => {
      const angle = (i / CONE_SIDES) * FULL_TURN + skirt;
      const [c, s] = [Math.cos(angle), Math.sin(angle)];
      return leaves.vertex(
        [x + c * radius * 0.72, y - 0.02, s * radius * 0.72],
        [c * 0.8, 0.5, s * 0.8],
        [dark * 0.45, dark * 0.48, dark * 0.56],
        [0.36 + 0.28 * (i % 2), 0.38],
      );
    });
    // In this order the faces look outward. The rim's last corner repeats the place of its first,
    // so `i + 1` needs no wrapping.
    for (let i = 0; i < CONE_SIDES; i++) leaves.indices.push(tip, rim[i + 1], rim[i]);

    // From the lowest skirt to the top, 10 branches shrink to 6, or 5 to 4 when far, where each is
    // half as wide again.
    const branches = Math.round(far ? 5 - t : 10 - 4 * t);
    for (let i = 0; i < branches; i++) {
      const angle = ((i + 0.5 * (skirt % 2) + (random() - 0.5) * 0.5) / branches) * FULL_TURN;
      const [c, s] = [Math.cos(angle), Math.sin(angle)];
      const width = (0.5 * radius + 0.22) * (far ? 1.5 : 1);
      const length = radius * (0.95 + 0.28 * random());
      // With a `fall` of 1 a branch starts 0.9 above `y`, passes 0.2 above it and ends 0.32 below.
      const fall = drop * (0.52 + 0.16 * random());
      // three pairs of corners along the branch: share of the length, height, width
      const pairs = [
        [0.08, fall * 0.9, 0.55],
        [0.58, fall * 0.3 - 0.1, 1],
        [1, -fall * 0.22 - 0.1, 0.8],
      ].map(([out, height, broad]) =>
        [-1, 1].map((side) => {
          // Dark at the trunk, bright at the tip: about 0.44 to 0.77 on the lowest skirt. The top
          // one reaches 1.17, which `PlantMesh` doesn't clip.
          const light = (0.66 + 0.34 * t) * (0.62 + 0.55 * out);
          return leaves.vertex(
            [x + c * length * out - s * side * width * broad, y + height, s * length * out + c * side * width * broad],
            [c * 0.75 - s * side * 0.35, 0.62, s * 0.75 + c * side * 0.35],
            [light * 0.97, light, light * 1.02],
            [(side + 1) / 2, out * 0.98],
          );
        }),
      );
      for (let j = 0; j < 2; j++) {
        const [[a, b], [d, e]] = [pairs[j], pairs[j + 1]];
        leaves.indices.push(a, d, e, a, e, b);
      }
    }
  }
  return { bark, leaves };
}

/** A corkscrew trunk under a few hanging puffs. */
export function twisted(seed: number, far: boolean): Tree {
  const random = dice(seed + 10);
  const [bark, leaves] = [new PlantMesh(), new PlantMesh()];
  const trunk = [0, 0.1, 0.28, 0.46, 0.64, 0.82, 1].map((t) => {
    // Zero at the foot, so the trunk stands on the origin, and widest halfway up. From 0.8 on it
    // holds at about 0.38, so the tip stays off the axis.
    const swing = 0.65 * Math.sin(Math.PI * Math.min(t, 0.8));
    return [
      swing * Math.cos(t * 7 + seed * 2),
      t ? 5.6 * t : -0.3,
      swing * Math.sin(t * 7 + seed * 2),
      t ? 0.42 - 0.28 * t : 0.64,
    ];
  });
  limb(bark, trunk, far ? 3 : 6);
  const puffs: Puff[] = [{ x: trunk[6][0], y: 6.1, z: trunk[6][2], radius: 1.3 }];
  for (let i = 0; i < 3; i++) {
    const angle = (i / 3) * FULL_TURN + random();
    const [x, y, z] = trunk[3 + (i % 3)];
    const puff = {
      x: x + Math.cos(angle) * 1.6,
      y: y + 0.7,
      z: z + Math.sin(angle) * 1.6,
      radius: 0.9 + 0.2 * random(),
    };
    // The bough ends 0.6 above the puff's middle, still inside it: half its height is at least 0.9
    // * 1.1 = 0.99.
    if (!far)
      limb(
        bark,
        [
          [x, y, z, 0.14],
          [puff.x, puff.y + 0.6, puff.z, 0.06],
        ],
        4,
      );
    puffs.push(puff);
  }
  crown(leaves, puffs, [0, 4.8, 0], random, { flat: 1.1, card: far ? 3 : 2.1, cards: far ? 5 : 15, core: 0.85 });
  return { bark, leaves };
}

/** Bare limbs that fork twice. */
export function dead(seed: number, far: boolean): Tree {
  const random = dice(seed + 20);
  const bark = new PlantMesh();
  const grey = new Color(0x7a7068).toArray();
  // Each call adds one limb, then two shorter ones from its end until `forks` is 0: 2 forks make 1
  // + 2 + 4 = 7 limbs, 1 fork makes 3. The elbow has gone 0.75 of the way out but only 0.45 of the
  // way up, so limbs bend upward.
  const grow = ([x, y, z, radius]: number[], heading: number, length: number, forks: number): void => {
    const out = length * (0.3 + 0.2 * random());
    const end = [x + Math.cos(heading) * out, y + length, z + Math.sin(heading) * out, forks ? radius * 0.6 : 0.04];
    const elbow = [x + (end[0] - x) * 0.75, y + length * 0.45, z + (end[2] - z) * 0.75, radius * 0.8];
    limb(bark, [[x, y, z, radius], elbow, end], far ? 3 : 5, grey);
    for (const side of forks ? [-1, 1] : []) grow(end, heading + side * (0.7 + random()), length * 0.7, forks - 1);
  };
  const fork = [random() - 0.5, 3, random() - 0.5, 0.28];
  limb(bark, [[0, -0.3, 0, 0.64], [0, 0.4, 0, 0.4], fork], far ? 4 : 7, grey);
  // Limbs start 0.2 below the trunk's end, so the joint is hidden in the wood. A near limb uses up
  // more draws than a far one, so from the second on their headings differ.
  for (let i = 0; i < 3; i++) grow([fork[0], 2.8, fork[2], 0.2], i * 2.1 + random(), 1.7 + 0.5 * random(), far ? 1 : 2);
  return { bark };
}
