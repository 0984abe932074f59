import {
  type CanvasTexture,
  Color,
  DoubleSide,
  Float32BufferAttribute,
  InstancedBufferGeometry,
  type Material,
  Vector2,
} from 'three';
import { FULL_TURN } from '../../../game/content/shared/numbers';
import type { SeededRandom } from '../../../game/content/shared/random';
import { sharedUniforms, windShader } from '../../assets/air';
import { canvasTexture, type Pen, paintCanvas, rgba } from '../../assets/painted';
import { patchShader, spliceChunks } from '../../assets/worldMaterial';
import { createLandMaterial } from '../landMaterial';
import { fullAlphaShader, LEAF_CUTOFF } from './foliageMaterial';
import { GARDEN_FLOWERS } from './gardenPlanting';

const CARD = 256; // pixels
const BLADE_GLOW = 0.16; // against a low sun the meadow lights up

/** Two crossed, curved cards, 1 yard wide and 0.52 high. Normals point up, so a tuft is as bright as its ground. */
export function tuftGeometry(): InstancedBufferGeometry {
  const positions: number[] = [];
  const uvs: number[] = [];
  const indices: number[] = [];
  for (const card of [0, 1]) {
    const [c, s] = [Math.cos(card * 1.25 + 0.2), Math.sin(card * 1.25 + 0.2)];
    for (const up of [0, 0.5, 1]) {
      const bend = 0.22 * up * up;
      for (const side of [-1, 1]) {
        positions.push(c * side * 0.5 - s * bend, up * 0.52, s * side * 0.5 + c * bend);
        uvs.push((side + 1) / 2, up);
      }
    }
    for (const row of [card * 6, card * 6 + 2]) indices.push(row, row + 1, row + 3, row, row + 3, row + 2);
  }
  const geometry = new InstancedBufferGeometry();
  geometry.setAttribute('position', new Float32BufferAttribute(positions, 3));
  geometry.setAttribute(
    'normal',
    new Float32BufferAttribute(
      positions.map((_, part) => (part % 3 === 1 ? 1 : 0)),
      3,
    ),
  );
  geometry.setAttribute('uv', new Float32BufferAttribute(uvs, 2));
  return geometry.setIndex(indices);
}

/** 17 blades fanning out, the tall ones behind. With a foot each: where the meadow ends, a straight seam would show. */
function paintBlades(pen: Pen, random: SeededRandom): void {
  const blades = Array.from({ length: 17 }, (_, i) => ({
    x: 40 + (176 * (i + 0.5 + random.range(-0.45, 0.45))) / 17,
    height: random.range(0.45, 1) * (1 - 0.45 * Math.abs((i - 8) / 9)),
    lean: ((i - 8) / 8) * 0.4 + random.range(-0.2, 0.2),
    chance: random.next(),
  }));
  for (const { x, height, lean, chance } of blades.sort((a, b) => b.height - a.height)) {
    const foot = [x - lean * 24, CARD + 1 - 26 * chance] as const;
    const [top, width, value] = [CARD - height * 244, 6 + 5 * chance, 0.82 + 0.18 * chance];
    const gradient = pen.createLinearGradient(0, CARD, 0, top);
    gradient.addColorStop(0, rgba(165 * value, 0, 0));
    gradient.addColorStop(1, rgba(255 * value, 0, 0));
    pen.fillStyle = gradient;
    pen.beginPath();
    pen.moveTo(...foot);
    pen.quadraticCurveTo(x - width * 1.5 + lean * 10, CARD - height * 90, x + lean * 70, top);
    pen.quadraticCurveTo(x + width * 1.7 + lean * 10, CARD - height * 80, ...foot);
    pen.fill();
  }
}

/** One plant on a square card: a rosette of leaves, and three stems of different length that part from its foot. */
function paintFlowers(pen: Pen): void {
  const foot = 1.5 * CARD;
  const oval = (x: number, y: number, long: number, wide: number, turn: number, colour: string): void => {
    pen.fillStyle = colour;
    pen.beginPath();
    pen.ellipse(x + long * Math.cos(turn), y + long * Math.sin(turn), long, wide, turn, 0, FULL_TURN);
    pen.fill();
  };
  const heads = [
    { x: foot - 58, y: 104, size: 15 },
    { x: foot + 8, y: 44, size: 18 },
    { x: foot + 66, y: 132, size: 12 },
  ];
  for (const { x, y } of heads) {
    pen.strokeStyle = rgba(20, 0, 0);
    pen.lineWidth = 9;
    pen.beginPath();
    pen.moveTo(foot, CARD);
    pen.quadraticCurveTo(foot + 0.2 * (x - foot), (y + CARD) / 2, x, y);
    pen.stroke();
    oval(foot + 0.35 * (x - foot), (y + CARD) / 2, 24, 9, x > foot ? -0.5 : 3.7, rgba(70, 0, 0));
  }
  for (const [k, turn] of [-0.3, -2.85, -0.75, -2.4, -1.2, -1.95].entries())
    oval(foot, CARD - 6, 50 - 3 * k, 14, turn, rgba(30 + 26 * k, 0, 0));
  for (const { x, y, size } of heads) {
    for (let petal = 0; petal < 6; petal++)
      oval(x, y, size, 0.55 * size, (petal / 6) * FULL_TURN + x, rgba(255, 255, 0));
    oval(x - 0.55 * size, y, 0.55 * size, 0.55 * size, 0, rgba(255, 255, 255));
  }
}

/** Blades on the left, flowers on the right. Not colours: red is light, green marks petals, blue their heart. */
export function paintTuftCards(): CanvasTexture {
  const canvas = paintCanvas(
    2 * CARD,
    CARD,
    (pen, random) => {
      paintBlades(pen, random);
      paintFlowers(pen);
    },
    9,
  );
  return Object.assign(canvasTexture(canvas, { linear: true }), { premultiplyAlpha: true });
}

/** The share of a chunk's tufts that is drawn at a distance, which is given as a share of the grass's reach. */
export const THINNING = { from: 0.35, least: 0.3 };

export const tuftUniforms = { uPlayerPos: { value: new Vector2() }, uFadeFar: { value: 60 } };

const WILD_PETALS = [
  'vec3(1.0, 0.92, 0.74)',
  'vec3(0.95, 0.68, 0.1)',
  'vec3(0.58, 0.38, 0.82)',
  'vec3(1.0, 0.36, 0.26)',
];
export const WILD_COLOURS = WILD_PETALS.length;
const petalOf = (hex: number): string => `vec3(${new Color(hex).toArray().map((part) => part.toFixed(3))})`;
const PETALS = ['vec3(0.0)', ...WILD_PETALS, ...GARDEN_FLOWERS.map(petalOf)];

const vertexDeclarations = /* glsl */ `
attribute vec4 aPlace; // foot; size
attribute vec4 aLook;  // the ground's colour; its place in the order in which tufts drop out
attribute vec3 aShape; // turn, stretch, 0 for grass or the number of a flower's colour
uniform vec2 uPlayerPos;
uniform float uTime, uFadeFar, uWindStrength, uGale;
varying vec3 vGround, vPetal, vCard;
varying float vFromAbove;
const vec3 PETALS[${PETALS.length}] = vec3[](${PETALS.join(', ')});
${windShader}`;

// Tufts shrink away instead of vanishing, and those that stay grow to cover for them.
const vertexPlacement = /* glsl */ `
vec2 fromPlayer = aPlace.xz - uPlayerPos;
float out1 = length(fromPlayer) / uFadeFar, thinned = smoothstep(${THINNING.from}, 1.0, out1);
float size = aPlace.w * (1.0 + 0.4 * thinned) * saturate((mix(1.0, ${THINNING.least}, thinned) - aLook.w) * 12.0)
  * (1.0 - smoothstep(0.7, 1.0, out1)) * smoothstep(0.45, 1.35, distance((modelMatrix * vec4(aPlace.xyz, 1.0)).xyz, cameraPosition));
float c = cos(aShape.x), s = sin(aShape.x);
transformed = vec3(c * position.x + s * position.z, position.y * aShape.y, c * position.z - s * position.x) * size;
if (aShape.z > 0.5) {
  // A flower is one card that faces the camera: seen from above, upright cards would show their blossoms edge on.
  vec3 card = vec3(uv.x - 0.5, 0.52 * aShape.y * uv.y, 0.0) * size * step(float(gl_VertexID), 5.5);
  card.x = card.x * sign(s) + 0.3 * c * card.y; // no two lean alike
  transformed = card * mat3(viewMatrix);
}
vec2 lean = vec2(1.0, 0.6) * windSway(aPlace.xz, dot(aPlace.xz, vec2(0.31, 0.27))) * uWindStrength;
lean += vec2(-1.0, 0.35) * uGale * (1.0 + 2.0 * lean.x);
lean += fromPlayer * 1.3 * (1.0 - smoothstep(0.2, 1.1, length(fromPlayer))); // the player's feet part it
transformed.xz += lean * uv.y * transformed.y;
transformed += aPlace.xyz;
vGround = aLook.rgb;
vFromAbove = smoothstep(0.35, 0.95, normalize(cameraPosition - (modelMatrix * vec4(aPlace.xyz, 1.0)).xyz).y);
vPetal = PETALS[int(aShape.z + 0.5)];
vCard = vec3(0.5 * (uv.x + min(aShape.z, 1.0)), 0.98 * uv.y, uv.y);`;

// Foot in the shade, tip in the light: a tuft grows out of the meadow instead of standing on it. From above one sees little
// but feet, and they would lie on the meadow like dark blots.
const fragmentColour = /* glsl */ `
vec4 card = texture2D(uCards, vCard.xy);
card.rgb /= max(card.a, 0.01);
vec3 foot = mix(vec3(0.46, 0.55, 0.62), vec3(0.84, 0.88, 0.88), vFromAbove);
diffuseColor = vec4((vGround + 0.012) * mix(foot, vec3(1.24, 1.15, 0.95) * (0.5 + 0.62 * card.r), vCard.z), card.a);
// A flower's leaves are darker than the grass, or they would be lost in it and leave the blossoms hovering.
if (vCard.x > 0.5) diffuseColor.rgb = vec3(0.035, 0.1, 0.03) + vec3(0.1, 0.2, 0.04) * card.r;
diffuseColor.rgb = mix(diffuseColor.rgb, mix(0.8 * vPetal, vec3(0.9, 0.55, 0.07), card.b), card.g);
${fullAlphaShader('(vCard.xy * vec2(2.0, 1.0))')}`;

/** The uniforms' player stands in the frame of the tufts. */
export function createTuftMaterial(cards: CanvasTexture, wind: boolean, uniforms = tuftUniforms): Material {
  const material = createLandMaterial({ alphaTest: LEAF_CUTOFF, side: DoubleSide }, BLADE_GLOW);
  return patchShader(material, 'tufts', (shader) => {
    Object.assign(shader.uniforms, uniforms, {
      uTime: sharedUniforms.uTime,
      uGale: sharedUniforms.uGale,
      uCards: { value: cards },
      uWindStrength: { value: wind ? 0.2 : 0 },
    });

    shader.vertexShader = spliceChunks(shader.vertexShader, 'after', {
      common: vertexDeclarations,
      begin_vertex: vertexPlacement,
    });
    shader.fragmentShader = spliceChunks(shader.fragmentShader, 'after', {
      common: 'uniform sampler2D uCards; varying vec3 vGround, vPetal, vCard; varying float vFromAbove;',
      color_fragment: fragmentColour,
    });
  });
}
