// What plants are made of. Units are yards, and every plant stands on the origin.
// Leaves carry painted light in their vertex colours: bright above, blue instead of black below.
import { Color, IcosahedronGeometry, Vector3 } from 'three';
import { clamp } from '../../../../src/game/content/shared/formulas';
import { clamp01, FULL_TURN, smoothstep } from '../../../../src/game/content/shared/numbers';
import type { Dice } from '../../pictures/brush';

export const GOLDEN_ANGLE = 2.399963;
const BARK = new Color(0x8a7359).toArray();

export class PlantMesh {
  readonly positions: number[] = [];
  readonly normals: number[] = [];
  /** Linear, with an alpha of 1. */
  readonly colours: number[] = [];
  readonly uvs: number[] = [];
  readonly indices: number[] = [];

  vertex(position: number[], normal: number[], colour: number[], uv = [0, 0]): number {
    const length = Math.hypot(...normal);
    this.positions.push(...position);
    this.normals.push(...normal.map((part) => part / length));
    this.colours.push(...colour, 1);
    this.uvs.push(...uv);
    return this.positions.length / 3 - 1;
  }
}

export interface Puff {
  x: number;
  y: number;
  z: number;
  radius: number;
}
export interface Coat {
  /** Height of a puff over its width. */
  flat: number;
  /** Size and number of the cards on a puff. */
  card: number;
  cards: number;
  /** Size of the solid core; 0 for none. */
  core: number;
  lowest?: number;
}

/** A trunk or limb through rings [x, y, z, radius]; the foot swells into five roots. */
export function limb(mesh: PlantMesh, rings: number[][], sides: number, colour = BARK): void {
  const corners = rings.map(([x, y, z, radius], ring) =>
    Array.from({ length: sides + 1 }, (_, side) => {
      const angle = (side / sides) * FULL_TURN;
      const [c, s] = [Math.cos(angle), Math.sin(angle)];
      const r = ring === 0 ? radius * (1 + 0.28 * Math.cos(angle * 5 + 1)) : radius;
      const shaded = colour.map((part) => part * (0.72 + 0.28 * smoothstep(-0.3, 1.2, y)));
      return mesh.vertex([x + c * r, y, z + s * r], [c, 0.12, s], shaded);
    }),
  );
  for (let ring = 0; ring + 1 < corners.length; ring++) {
    for (let side = 0; side < sides; side++) {
      const [a, b] = [corners[ring][side], corners[ring][side + 1]];
      const [d, c] = [corners[ring + 1][side], corners[ring + 1][side + 1]];
      mesh.indices.push(a, d, c, a, c, b);
    }
  }
}

/**
 * Leaves as puffs {x, y, z, radius}, flattened like stacked clouds: a dark core under a coat of tilted cards.
 * Normals come half from the puff, half from the whole crown, so that puffs show and the tree is one volume.
 */
export function crown(mesh: PlantMesh, puffs: Puff[], middle: number[], random: Dice, coat: Coat): void {
  const { flat, card, cards, core, lowest = -0.6 } = coat;
  const top = Math.max(...puffs.map((puff) => puff.y + puff.radius * flat));
  const bottom = Math.min(...puffs.map((puff) => puff.y - puff.radius * flat));
  const light = (y: number, puff: Puff, strength: number) => {
    const inCrown = clamp01((y - bottom) / (top - bottom));
    const inPuff = clamp01(((y - puff.y) / (puff.radius * flat)) * 0.5 + 0.5);
    const s = (0.36 + 0.36 * inCrown + 0.46 * inPuff) * strength;
    const cool = 1 - clamp01(s);
    const hot = clamp(s - 0.8, 0, 0.4);
    return [
      s * (1.02 - 0.18 * cool + 0.35 * hot),
      s * (1 - 0.02 * cool + 0.1 * hot),
      s * (1 + 0.12 * cool - 0.25 * hot),
    ];
  };
  const ball = new IcosahedronGeometry(1, 0).attributes.position;
  const randomVector = () => new Vector3(random() - 0.5, random() - 0.5, random() - 0.5);

  for (const puff of puffs) {
    const { x, y, z, radius } = puff;
    for (let i = 0; core > 0 && i < ball.count; i++) {
      const [a, b, c] = [ball.getX(i), ball.getY(i), ball.getZ(i)];
      const height = y + b * radius * core * flat;
      const uv = [0.5 + (a + c * 0.5) * 0.22, 0.5 + b * 0.24]; // the picture's opaque middle
      mesh.indices.push(
        mesh.vertex(
          [x + a * radius * core, height, z + c * radius * core],
          [a, b + 0.2, c],
          light(height, puff, 0.8),
          uv,
        ),
      );
    }
    for (let k = 0; k < cards; k++) {
      const up = 1 - (2 * (k + 0.5)) / cards;
      const angle = k * GOLDEN_ANGLE + random() * 0.5;
      if (up < lowest) continue;
      const out = Math.sqrt(1 - up * up);
      const direction = new Vector3(out * Math.cos(angle), up, out * Math.sin(angle));
      const place = new Vector3(
        x + direction.x * radius * 0.86,
        y + up * radius * 0.86 * flat,
        z + direction.z * radius * 0.86,
      );
      const hidden = puffs.some(
        (other) =>
          other !== puff &&
          Math.hypot(place.x - other.x, (place.y - other.y) / flat, place.z - other.z) < other.radius * 0.62,
      );
      if (hidden) continue;
      const facing = direction.addScaledVector(randomVector(), 0.9).normalize();
      const across = randomVector().cross(facing).normalize();
      const along = new Vector3().crossVectors(facing, across);
      const half = ((card * (0.8 + 0.4 * random())) / 2) * (radius / 1.4);
      const [i, j, l, m] = [
        [-1, -1],
        [1, -1],
        [1, 1],
        [-1, 1],
      ].map(([u, v]) => {
        const corner = place
          .clone()
          .addScaledVector(across, u * half)
          .addScaledVector(along, v * half);
        const fromPuff = new Vector3(corner.x - x, (corner.y - y) / flat, corner.z - z).normalize();
        const fromCrown = new Vector3(
          corner.x - middle[0],
          (corner.y - middle[1]) * 0.75 + 0.55,
          corner.z - middle[2],
        ).normalize();
        const normal = fromPuff.lerp(fromCrown, 0.55).normalize();
        return mesh.vertex(corner.toArray(), normal.toArray(), light(corner.y, puff, 1), [(u + 1) / 2, (1 - v) / 2]);
      });
      mesh.indices.push(i, j, l, i, l, m);
    }
  }
}
