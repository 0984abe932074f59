// The lawn round a practice pitch. It rolls up into wooded hills before one could see where it ends.

import { BufferAttribute, BufferGeometry, Color, Float32BufferAttribute, Group, type InstancedMesh, Mesh } from 'three';
import { SOWFIELD } from '../../game/content/contests/sowfield';
import { fractalNoise, hash01 } from '../../game/content/shared/noise';
import { FULL_TURN, smoothstep } from '../../game/content/shared/numbers';
import { createWorldMaterial } from '../assets/materials';
import { canvasTexture, paintCanvas, rgba } from '../assets/painted';
import { instancePlacements, type PropPlacement } from '../dressing/zoneFeature';
import { convertFoliageMaterial } from '../terrain/plants/foliageMaterial';
import { foliageModels, loadFoliageModels } from '../terrain/plants/foliageModels';

const RINGS = [0, 20, 40, 56, 72, 90, 112, 140, 180, 240, 330, 460]; // yards
const SECTORS = 48;
const FLAT_TO = 62; // yards
const HILLS = { height: 26, fullAt: 330 };
const TILE = 7; // yards
const [LAWN, MEADOW, WOODS] = [0x5f9440, 0x7c9c48, 0x5c7c3c].map((hex) => new Color(hex));

/** Nothing of it is farther along z than half the way to the next pitch. */
const REACH_Z = 200;

function heightAt(x: number, z: number): number {
  const away = Math.hypot(x, 1.25 * z);
  const rolling = 0.55 + 0.9 * fractalNoise(0.011 * x + 7, 0.011 * z, 91, 2);
  return HILLS.height * rolling * smoothstep(FLAT_TO, HILLS.fullAt, away) ** 1.3;
}

function paintTurf() {
  const canvas = paintCanvas(256, 256, (pen, random) => {
    pen.fillStyle = rgba(206, 210, 200);
    pen.fillRect(0, 0, 256, 256);
    for (let blade = 0; blade < 5200; blade++) {
      const light = random.int(150, 255);
      pen.strokeStyle = rgba(light - 8, light, light - 26, 0.4);
      pen.lineWidth = random.range(0.8, 1.8);
      const [x, y] = [random.range(0, 256), random.range(0, 256)];
      pen.beginPath();
      pen.moveTo(x, y);
      pen.lineTo(x + random.range(-3, 3), y - random.range(3, 8));
      pen.stroke();
    }
  });
  const texture = canvasTexture(canvas, { repeat: true });
  texture.anisotropy = 4;
  return texture;
}

function groundGeometry(): BufferGeometry {
  const [places, colours, uvs, corners]: number[][] = [[], [], [], []];
  const { x: cx, z: cz } = SOWFIELD.centre;
  const shade = new Color();
  for (const [ring, radius] of RINGS.entries()) {
    for (let sector = 0; sector < SECTORS; sector++) {
      const angle = (FULL_TURN * sector) / SECTORS;
      const [x, z] = [radius * Math.cos(angle), Math.max(-REACH_Z, Math.min(REACH_Z, radius * Math.sin(angle)))];
      const height = heightAt(x, z);
      places.push(cx + x, height, cz + z);
      uvs.push(x / TILE, z / TILE);
      shade
        .copy(LAWN)
        .lerp(MEADOW, smoothstep(40, 90, radius))
        .lerp(WOODS, smoothstep(110, 260, radius));
      shade.multiplyScalar(0.9 + 0.2 * fractalNoise(0.03 * x, 0.03 * z, 92, 2));
      colours.push(shade.r, shade.g, shade.b);
      if (ring === 0) continue;
      const [here, next] = [ring * SECTORS + sector, ring * SECTORS + ((sector + 1) % SECTORS)];
      corners.push(here, here - SECTORS, next, next, here - SECTORS, next - SECTORS);
    }
  }
  const geometry = new BufferGeometry()
    .setAttribute('position', new Float32BufferAttribute(places, 3))
    .setAttribute('color', new BufferAttribute(new Float32Array(colours), 3))
    .setAttribute('uv', new Float32BufferAttribute(uvs, 2))
    .setIndex(corners);
  geometry.computeVertexNormals();
  return geometry;
}

/** One tree for each place, thicker toward the hills. */
function woods(): PropPlacement[] {
  const { x: cx, z: cz } = SOWFIELD.centre;
  const trees: PropPlacement[] = [];
  for (let k = 0; k < 230; k++) {
    const roll = (salt: number) => hash01(k, 3 * k + 1, salt);
    const away = 66 + 150 * roll(1) ** 0.8;
    const angle = FULL_TURN * roll(2);
    const [x, z] = [1.12 * away * Math.cos(angle), Math.max(-REACH_Z, 0.92 * away * Math.sin(angle))];
    const leaves = new Color(0x8ba944).lerp(new Color(0x5c8a4a), roll(3)).multiplyScalar(0.85 + 0.3 * roll(4));
    trees.push({
      x: cx + x,
      y: heightAt(x, z) - 0.2,
      z: cz + z,
      rot: FULL_TURN * roll(5),
      s: 1 + 0.8 * roll(6),
      tint: leaves.getHex(),
    });
  }
  return trees;
}

const KINDS = ['oak_1', 'oak_2', 'pine_1'];

function plant(name: string, trees: readonly PropPlacement[]): InstancedMesh[] {
  const model = foliageModels.get(name);
  const parts = model ? (model.far.length > 0 ? model.far : model.near) : [];
  return parts.flatMap((part) => {
    const look = part.picture ? trees : trees.map((tree) => ({ ...tree, tint: 0xffffff }));
    const mesh = instancePlacements(part.geometry.clone(), convertFoliageMaterial(part, 0.1, false), look, true);
    if (mesh) mesh.castShadow = false;
    return mesh ?? [];
  });
}

export async function buildPracticeMeadow(): Promise<Group> {
  await loadFoliageModels().catch(() => {}); // whatever is missing doesn't grow
  const ground = new Mesh(
    groundGeometry(),
    createWorldMaterial({ map: paintTurf(), vertexColors: true, roughness: 0.95 }),
  );
  ground.receiveShadow = true;
  const trees = woods();
  const group = Object.assign(new Group(), { name: 'practice-meadow' });
  group.add(ground);
  for (const [k, kind] of KINDS.entries())
    for (const mesh of plant(
      kind,
      trees.filter((_, n) => n % KINDS.length === k),
    ))
      group.add(mesh);
  return group;
}
