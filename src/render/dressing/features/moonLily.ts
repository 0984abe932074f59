// The Nightbloom's shining flower, by the thousand: two cups of painted petals on a leaning stalk with two leaves.

import { BufferGeometry, Float32BufferAttribute } from 'three';
import { FULL_TURN } from '../../../game/content/shared/numbers';
import { type Pen, rgba } from '../../assets/painted';

const { cos, sin } = Math;

export const LILY_PICTURE = 128; // pixels
const HALF = LILY_PICTURE / 2;
const PETALS = 6;
const HEAD = { x: 0.12, y: 1.02, nod: 0.5 }; // yards and radians: it looks down the way that its stalk leans
/** From its heart to its rim. */
const CUPS = [
  { radius: 0.27, depth: 0.07, turn: 0 },
  { radius: 0.18, depth: 0.15, turn: 0.5 },
];

/** From above and nearly white, for each flower brings its own colour. What lies deep is more violet. */
export function paintLily(pen: Pen): void {
  // All but clear, so that from afar the petals' edges don't blend with black.
  pen.fillStyle = rgba(255, 255, 255, 0.02);
  pen.fillRect(0, 0, LILY_PICTURE, LILY_PICTURE);
  pen.translate(HALF, HALF);
  for (let petal = 0; petal < PETALS; petal++) {
    const shape = (long: number, wide: number) => {
      pen.beginPath();
      pen.moveTo(0, 0);
      pen.bezierCurveTo(0.3 * long, -wide, 0.75 * long, -wide, long, 0);
      pen.bezierCurveTo(0.75 * long, wide, 0.3 * long, wide, 0, 0);
    };
    const blush = pen.createRadialGradient(0, 0, 0, 0, 0, HALF);
    blush.addColorStop(0, rgba(255, 250, 235));
    blush.addColorStop(0.45, rgba(236, 226, 255));
    blush.addColorStop(1, rgba(150, 128, 226));
    shape(HALF - 1, 27);
    pen.fillStyle = rgba(96, 74, 176);
    pen.fill();
    shape(HALF - 4, 23);
    pen.fillStyle = blush;
    pen.fill();
    pen.strokeStyle = rgba(255, 255, 255, 0.85);
    pen.lineWidth = 3;
    pen.beginPath();
    pen.moveTo(8, 0);
    pen.lineTo(0.78 * HALF, 0);
    pen.stroke();
    pen.rotate(FULL_TURN / PETALS);
  }
  pen.fillStyle = rgba(255, 246, 200);
  pen.beginPath();
  pen.arc(0, 0, 9, 0, FULL_TURN);
  pen.fill();
}

function geometryOf(places: number[], index: number[], more: Record<string, [values: number[], size: number]>) {
  const geometry = new BufferGeometry().setIndex(index);
  geometry.setAttribute('position', new Float32BufferAttribute(places, 3));
  for (const [name, [values, size]] of Object.entries(more))
    geometry.setAttribute(name, new Float32BufferAttribute(values, size));
  return geometry;
}

export function lilyHead(): BufferGeometry {
  const [places, uvs, index]: number[][] = [[], [], []];
  const put = (out: number, angle: number, up: number, across: number) => {
    const [x, z] = [out * cos(angle), out * sin(angle)];
    places.push(HEAD.x + x * cos(HEAD.nod) + up * sin(HEAD.nod), HEAD.y - x * sin(HEAD.nod) + up * cos(HEAD.nod), z);
    uvs.push(0.5 + across * cos(angle), 0.5 + across * sin(angle));
  };
  for (const { radius, depth, turn } of CUPS) {
    const heart = places.length / 3;
    put(0, 0, 0, 0);
    // Its corners are the petals' tips.
    for (let k = 0; k < PETALS; k++) put(radius, ((k + turn) * FULL_TURN) / PETALS, depth, 0.5);
    for (let k = 0; k < PETALS; k++) index.push(heart, heart + 1 + ((k + 1) % PETALS), heart + 1 + k);
  }
  return geometryOf(places, index, { uv: [uvs, 2] });
}

/** Dark at the foot and lighter toward the head. */
export function lilyStalk(): BufferGeometry {
  const [places, colours, index]: number[][] = [[], [], []];
  const put = (place: number[], light: number) => {
    colours.push(0.3 * light, 0.52 * light, 0.62 * light);
    return places.push(...place) / 3 - 1;
  };
  const top = put([HEAD.x, HEAD.y + 0.02, 0], 1);
  const foot = [0, 1, 2].map((k) => put([0.035 * cos(2.09 * k), 0, 0.035 * sin(2.09 * k)], 0.35));
  for (const [k, corner] of foot.entries()) index.push(corner, top, foot[(k + 1) % 3]);
  for (const side of [0.9, 3.6]) {
    const leaf = (out: number, up: number, aside: number, light: number) =>
      put([out * cos(side) - aside * sin(side), up, out * sin(side) + aside * cos(side)], light);
    const [base, left, right, tip] = [
      leaf(0.01, 0, 0, 0.3),
      leaf(0.14, 0.34, 0.055, 0.7),
      leaf(0.14, 0.34, -0.055, 0.55),
      leaf(0.36, 0.42, 0, 1.1),
    ];
    index.push(base, left, tip, base, tip, right);
  }
  const geometry = geometryOf(places, index, { color: [colours, 3] });
  geometry.computeVertexNormals();
  return geometry;
}
