import { BufferAttribute, BufferGeometry, Color, type Material, Mesh, PlaneGeometry, type Texture } from 'three';
import {
  wildheartFloor,
  wildheartTrailDistance,
  wildheartTrailX,
  wildheartWaterMask,
} from '../../../game/content/instances/wildheartField';
import { lerp, smoothstep } from '../../../game/content/shared/numbers';
import { createWorldMaterial } from '../../assets/materials';
import { canvasTexture, paintCanvas, rgba } from '../../assets/painted';
import { sharedMaterial } from '../../dressing/propAssets';
import { drawAt } from '../dressings';

export const FIELD = { width: 184, length: 280, middle: 109 };
const GROUND = [0x7c9450, 0x5c8a44, 0xa08a5c, 0x4c6e4c, 0xc0b488, 0x8f9a58].map((hex) => new Color(hex));

let soilPicture: Texture | undefined;

/** Painted once, and kept. */
function wildheartSoilTexture(): Texture {
  soilPicture ??= paintSoil();
  return soilPicture;
}

const wildheartGroundMaterial = (): Material =>
  sharedMaterial('wildheart-ground', () =>
    createWorldMaterial({ vertexColors: true, map: wildheartSoilTexture(), roughness: 0.97 }),
  );

function paintSoil(): Texture {
  const canvas = paintCanvas(
    256,
    256,
    (pen, random) => {
      pen.fillStyle = '#e2e2da';
      pen.fillRect(0, 0, 256, 256);
      for (let k = 0; k < 2600; k++) {
        const value = random.int(150, 255);
        pen.fillStyle = rgba(value, value, value - 14, random.range(0.1, 0.34));
        const size = random.range(0.8, 5);
        pen.fillRect(random.range(0, 256), random.range(0, 256), size, size * random.range(0.4, 1.2));
      }
    },
    7125,
    'Wildheart soil texture canvas unavailable',
  );
  const texture = canvasTexture(canvas, { repeat: true });
  texture.repeat.set(46, 70);
  texture.anisotropy = 4;
  return texture;
}

export function buildWildheartSoil(lowGfx: boolean): Mesh {
  const { width, length, middle } = FIELD;
  const [columns, rows] = lowGfx ? [92, 140] : [138, 210];
  const geometry = new PlaneGeometry(width, length, columns, rows).rotateX(-Math.PI / 2).translate(0, 0, middle);
  const { position } = geometry.attributes;
  const colours = new Float32Array(3 * position.count);
  const colour = new Color();
  const [meadow, patch, earth, wet, high, dry] = GROUND;
  for (let i = 0; i < position.count; i++) {
    const [x, z] = [position.getX(i), position.getZ(i)];
    const y = wildheartFloor(x, z);
    position.setY(i, y);
    const worn =
      1 - smoothstep(1.6, 4.6, wildheartTrailDistance(x, z) + 1.6 * drawAt(Math.floor(x / 2), Math.floor(z / 2)));
    const water = wildheartWaterMask(x, z);
    const steep = Math.abs(wildheartFloor(x + 1, z) - wildheartFloor(x - 1, z)) / 2;
    colour
      .copy(meadow)
      .lerp(patch, 0.7 * smoothstep(0.25, 0.8, 0.5 + 0.5 * Math.sin(0.13 * x + 0.7) * Math.sin(0.11 * z)))
      .lerp(dry, 0.35 * drawAt(Math.floor(x / 5), Math.floor(z / 5)))
      .lerp(high, 0.75 * smoothstep(0.35, 0.8, steep))
      .lerp(earth, 0.8 * worn * (1 - water))
      .lerp(wet, 0.75 * water)
      .multiplyScalar(lerp(0.9, 1.08, drawAt(x, z)));
    // The plaza is paved by what has fallen from the pyramid.
    if (z > 190 && Math.abs(x) < 40)
      colour.lerp(high, 0.45 * smoothstep(190, 204, z) * smoothstep(40, 30, Math.abs(x)));
    colour.toArray(colours, 3 * i);
  }
  geometry.setAttribute('color', new BufferAttribute(colours, 3)).computeVertexNormals();
  const soil = new Mesh(geometry, wildheartGroundMaterial());
  soil.receiveShadow = true;
  return soil;
}

const TRAIL = { from: 38, length: 163, sections: 70, half: 2.7 };
const [EARTH, TRODDEN] = [new Color(0x9d8959), new Color(0x74683f)];

const wildheartTrailOverlayMaterial = (): Material =>
  sharedMaterial('wildheart-trail', () => {
    const material = createWorldMaterial({ vertexColors: true, flatShading: true, roughness: 0.94 });
    return Object.assign(material, {
      transparent: true,
      opacity: 0.28,
      depthWrite: false,
      polygonOffset: true,
      polygonOffsetFactor: -1,
    });
  });

/** Earth that feet have bared, over the soil. */
export function buildWildheartTrail(side: number): Mesh {
  const { from, length, sections, half } = TRAIL;
  const positions = new Float32Array(6 * (sections + 1));
  const colours = new Float32Array(8 * (sections + 1));
  const indices: number[] = [];
  const colour = new Color();
  for (let k = 0; k <= sections; k++) {
    const z = from + (length * k) / sections;
    // Gone before the arena, where both would meet.
    const worn = smoothstep(38, 52, z) * (1 - smoothstep(158, 184, z));
    const bend = wildheartTrailX(side, z + 0.7) - wildheartTrailX(side, z - 0.7);
    const reach = (half + 0.65 * drawAt(k, side)) / Math.hypot(bend, 1.4);
    for (const edge of [-1, 1]) {
      const [px, pz] = [wildheartTrailX(side, z) + 1.4 * edge * reach, z - bend * edge * reach];
      const corner = 2 * k + (edge > 0 ? 1 : 0);
      positions.set([px, wildheartFloor(px, pz) + 0.055, pz], 3 * corner);
      colour.copy(k % 8 ? TRODDEN : EARTH).multiplyScalar(0.88 + 0.18 * drawAt(k, edge + 3 * side));
      colours.set([...colour.toArray(), worn], 4 * corner);
    }
    if (k < sections) indices.push(...[0, 2, 1, 1, 2, 3].map((corner) => 2 * k + corner));
  }
  const geometry = new BufferGeometry()
    .setAttribute('position', new BufferAttribute(positions, 3))
    .setAttribute('color', new BufferAttribute(colours, 4))
    .setIndex(indices);
  geometry.computeVertexNormals();
  const trail = new Mesh(geometry, wildheartTrailOverlayMaterial());
  trail.receiveShadow = true;
  return trail;
}
