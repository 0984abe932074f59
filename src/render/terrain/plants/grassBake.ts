// Where the blades end the ground goes on as grass: a tile of tufts, seen from straight above, drawn once for a renderer.
import {
  BufferGeometry,
  Color,
  DoubleSide,
  Float32BufferAttribute,
  InstancedMesh,
  LinearFilter,
  LinearMipmapLinearFilter,
  Matrix4,
  MeshBasicMaterial,
  NoToneMapping,
  OrthographicCamera,
  Quaternion,
  RepeatWrapping,
  Scene,
  type Texture,
  Vector3,
  type WebGLRenderer,
  WebGLRenderTarget,
} from 'three';
import { hash01 } from '../../../game/content/shared/noise';
import { FULL_TURN } from '../../../game/content/shared/numbers';
import { SeededRandom } from '../../../game/content/shared/random';
import { paintMottleTexture } from '../../assets/painted';

/** Yards a side. */
export const GRASS_TILE = 8;
const TEXELS = 512;
const BLADES = 5;
/** Up a blade: half its width, height and light. It narrows, and brightens toward the tip. */
const PROFILE = [
  { width: 1, up: 0, light: 0.62 },
  { width: 0.62, up: 0.45, light: 0.86 },
  { width: 0.34, up: 0.76, light: 1.04 },
];
const TIP_LIGHT = 1.18;
const ROWS = 17;
const PITCH = 0.46; // yards
const EARTH = 0.42;
const SPREAD = 0.24;

export interface GrassBake {
  texture: Texture;
  /** Linear. */
  mean: Color;
  /** Soft blots, by which the meadow changes its hue. */
  blots: Texture;
  dispose(): void;
}

/** The order of the draws is what makes a seed's tuft. */
export function buildGrassTuftGeometry(random: () => number): BufferGeometry {
  const positions: number[] = [];
  const colours: number[] = [];
  const indices: number[] = [];
  for (let blade = 0; blade < BLADES; blade++) {
    const angle = (blade / BLADES) * FULL_TURN + (random() - 0.5) * 2.4;
    const [toX, toZ] = [Math.cos(angle), Math.sin(angle)];
    const [footX, footZ] = [(random() - 0.5) * 0.4, (random() - 0.5) * 0.4];
    const lean = random() * 0.38;
    const curl = 0.1 + random() * 0.45;
    const height = 0.55 + random() * 0.55;
    const halfWidth = 0.042 + random() * 0.022;
    const vertex = (aside: number, up: number, light: number): void => {
      const bend = (lean * up + curl * up * up) * height;
      positions.push(footX - toZ * aside + toX * bend, height * up, footZ + toX * aside + toZ * bend);
      colours.push(light, light, light);
    };
    const first = blade * (2 * PROFILE.length + 1);
    for (const { width, up, light } of PROFILE) for (const side of [-1, 1]) vertex(side * width * halfWidth, up, light);
    vertex(0, 1, TIP_LIGHT);
    for (const [a, b, c] of [
      [0, 1, 2],
      [1, 3, 2],
      [2, 3, 4],
      [3, 5, 4],
      [4, 5, 6],
    ])
      indices.push(first + a, first + b, first + c);
  }
  return new BufferGeometry()
    .setAttribute('position', new Float32BufferAttribute(positions, 3))
    .setAttribute('color', new Float32BufferAttribute(colours, 3))
    .setIndex(indices);
}

const UP = new Vector3(0, 1, 0);

/** Every tuft also stands at its eight copies around the tile, so that the edges meet. */
function sowTile(tuft: BufferGeometry, material: MeshBasicMaterial): InstancedMesh {
  const mesh = new InstancedMesh(tuft, material, ROWS * ROWS * 9);
  const [matrix, place, turn, size, colour] = [
    new Matrix4(),
    new Vector3(),
    new Quaternion(),
    new Vector3(),
    new Color(),
  ];
  let index = 0;
  for (let cell = 0; cell < ROWS * ROWS; cell++) {
    const [column, row] = [cell % ROWS, Math.floor(cell / ROWS)];
    const chance = (salt: number) => hash01(column, row, salt);
    const x = (column + 0.5 + (chance(11) - 0.5) * 1.3) * PITCH;
    const z = (row + 0.5 + (chance(12) - 0.5) * 1.3) * PITCH;
    const large = chance(14) < 0.1 ? 1.5 + 3 * chance(14) : 1;
    const scale = (0.22 + 0.34 * chance(13)) * 0.83 * large;
    size.set(scale, 1.125 * scale * (0.82 + 0.36 * chance(16)), scale);
    turn.setFromAxisAngle(UP, 12.9 * chance(11));
    colour.setScalar(1 + (chance(15) - 0.5) * 2 * SPREAD);
    for (const dz of [-GRASS_TILE, 0, GRASS_TILE]) {
      for (const dx of [-GRASS_TILE, 0, GRASS_TILE]) {
        mesh.setMatrixAt(index, matrix.compose(place.set(x + dx, 0, z + dz), turn, size));
        mesh.setColorAt(index++, colour);
      }
    }
  }
  return Object.assign(mesh, { frustumCulled: false });
}

/** Null where nothing can be read back, as with some add-ons against tracking: without its mean it would blacken all. */
export function bakeGrassTexture(webgl: WebGLRenderer, seed: number): GrassBake | null {
  const random = new SeededRandom(seed ^ 27418);
  const tuft = buildGrassTuftGeometry(() => random.next());
  const material = new MeshBasicMaterial({ vertexColors: true, side: DoubleSide });
  const tufts = sowTile(tuft, material);
  const scene = new Scene();
  scene.background = new Color().setScalar(EARTH);
  scene.add(tufts);
  const camera = new OrthographicCamera(0, GRASS_TILE, 0, -GRASS_TILE, 0.1, 20);
  camera.position.y = 10;
  camera.up.set(0, 0, -1);
  camera.lookAt(0, 0, 0);
  const target = new WebGLRenderTarget(TEXELS, TEXELS, {
    generateMipmaps: true,
    minFilter: LinearMipmapLinearFilter,
    magFilter: LinearFilter,
    wrapS: RepeatWrapping,
    wrapT: RepeatWrapping,
    anisotropy: Math.min(8, webgl.capabilities.getMaxAnisotropy()),
  });

  const before = { target: webgl.getRenderTarget(), toneMapping: webgl.toneMapping };
  const pixels = new Uint8Array(TEXELS * TEXELS * 4);
  webgl.toneMapping = NoToneMapping;
  try {
    webgl.setRenderTarget(target);
    webgl.render(scene, camera);
    webgl.readRenderTargetPixels(target, 0, 0, TEXELS, TEXELS, pixels);
  } finally {
    webgl.setRenderTarget(before.target);
    webgl.toneMapping = before.toneMapping;
    for (const part of [tuft, material, tufts]) part.dispose();
  }
  const sums = [0, 0, 0];
  for (let at = 0; at < pixels.length; at += 4) for (let part = 0; part < 3; part++) sums[part] += pixels[at + part];
  const [r, g, b] = sums.map((sum) => sum / (TEXELS * TEXELS * 255));
  if (Math.min(r, g, b) === 0) {
    target.dispose();
    return null;
  }
  const blots = paintMottleTexture();
  const dispose = (): void => {
    target.dispose();
    blots.dispose();
  };
  return { texture: target.texture, mean: new Color(r, g, b), blots, dispose };
}
