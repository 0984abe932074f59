// The well that a warlock raises: a ring of dark stone round a green basin, with soul stones circling over it.
import {
  AdditiveBlending,
  BoxGeometry,
  type BufferGeometry,
  Color,
  ConeGeometry,
  CylinderGeometry,
  Float32BufferAttribute,
  Group,
  Mesh,
  MeshBasicMaterial,
  OctahedronGeometry,
  PointLight,
  TorusGeometry,
} from 'three';
import { mergeGeometries } from 'three/addons/utils/BufferGeometryUtils.js';
import { FULL_TURN } from '../../../game/content/shared/numbers';
import { cachedStandardMaterial } from '../../assets/materials';

const HEIGHT = 2.3; // yards
const BLOCKS = 12;
const PILLARS = 4;
const STONES = 3;
const STONE = { dark: 0x171624, middle: 0x29263a, pale: 0x443d59 };
const FLAT = Math.PI / 2;

interface SoulwellParts {
  soulwellEnergy: Mesh;
  soulwellStones: Group;
  soulwellLight: PointLight;
}

/** Colours are in the vertices, so that all stone is one draw call and all light another. */
function tinted(shape: BufferGeometry, hex: number, strength = 1): BufferGeometry {
  const facets = shape.index ? shape.toNonIndexed() : shape;
  facets.computeVertexNormals();
  const colour = new Color(hex).multiplyScalar(strength).toArray();
  const colours = Array.from({ length: facets.attributes.position.count }, () => colour).flat();
  return facets.setAttribute('color', new Float32BufferAttribute(colours, 3));
}

const around = (count: number, make: (index: number) => BufferGeometry[]) =>
  Array.from({ length: count }, (_, index) =>
    make(index).map((shape) => shape.rotateY((index * FULL_TURN) / count)),
  ).flat();

function masonry(): BufferGeometry {
  return mergeGeometries([
    tinted(new CylinderGeometry(1.32, 1.45, 0.24, 12).translate(0, 0.12, 0), STONE.dark),
    tinted(new TorusGeometry(1.04, 0.19, 6, 16).rotateX(FLAT).translate(0, 0.43, 0), STONE.middle),
    ...around(BLOCKS, (block) => [
      tinted(new BoxGeometry(0.48, 0.3, 0.34).rotateZ(block % 2 ? -0.035 : 0.035).translate(0, 0.58, 1.02), STONE.pale),
    ]),
    ...around(PILLARS, () => [
      tinted(new CylinderGeometry(0.19, 0.3, 1.42, 5).rotateZ(-0.08).translate(0, 1.02, 1.14), STONE.middle),
      tinted(new ConeGeometry(0.25, 0.72, 5).rotateX(-0.23).translate(0, 1.96, 1.06), STONE.pale),
    ]),
  ]);
}

function basinAndGems(): BufferGeometry {
  return mergeGeometries([
    tinted(new CylinderGeometry(0.83, 0.88, 0.08, 20).translate(0, 0.61, 0), 0x55ff31, 0.72),
    ...around(PILLARS, () => [tinted(new OctahedronGeometry(0.13).translate(0, 1.08, 0.94), 0x47ff20, 2.1)]),
  ]);
}

function energyRings(): BufferGeometry {
  const ring = (radius: number, colour: number, strength: number) =>
    tinted(new TorusGeometry(radius, 0.035, 6, 24).rotateX(FLAT), colour, strength);
  return mergeGeometries([ring(0.69, 0x68ff3d, 0.25), ring(0.47, 0x68ff3d, 0.38), ring(0.25, 0xc65cff, 0.56)]);
}

export function buildSoulwell(id: number): { group: Group; height: number } {
  const glow = new MeshBasicMaterial({ vertexColors: true });
  const shimmer = new MeshBasicMaterial({
    vertexColors: true,
    transparent: true,
    blending: AdditiveBlending,
    depthWrite: false,
  });
  const stone = new Mesh(masonry(), cachedStandardMaterial({ vertexColors: true }));
  stone.castShadow = stone.receiveShadow = true;
  const light = new PointLight(0x65ff35, 4.2, 8, 2);
  light.position.y = 1.05;
  // The scene's few lights take its place in turn, and it pulses instead of flickering.
  light.userData.budgetDynamic = true;
  const parts: SoulwellParts = {
    soulwellEnergy: new Mesh(energyRings(), shimmer),
    soulwellStones: new Group(),
    soulwellLight: light,
  };
  const soulStone = tinted(new OctahedronGeometry(0.2), 0xb34cff, 1.6);
  for (let index = 0; index < STONES; index++) {
    const angle = (index * FULL_TURN) / STONES;
    const mesh = new Mesh(soulStone, glow);
    mesh.position.set(0.57 * Math.sin(angle), 1.38 + 0.08 * (index % 2), 0.57 * Math.cos(angle));
    mesh.rotation.set(0.25 + 0.2 * index, angle, -0.18);
    parts.soulwellStones.add(mesh);
  }
  const group = new Group().add(stone, new Mesh(basinAndGems(), glow), ...Object.values(parts));
  group.name = `soulwell_${id}`;
  group.userData = parts;
  return { group, height: HEIGHT };
}

export function animateSoulwell(group: Group, time: number, phase: number): void {
  const { soulwellEnergy: energy, soulwellStones: stones, soulwellLight: light } = group.userData as SoulwellParts;
  energy.rotation.y = 0.72 * time + 0.17 * phase;
  energy.position.y = 0.65 + 0.035 * Math.sin(2.1 * time + phase);
  stones.rotation.y = -0.52 * time + 0.11 * phase;
  stones.position.y = 0.07 * Math.sin(1.7 * time + 0.4 * phase);
  light.intensity = 3.7 + 0.65 * Math.sin(2.4 * time + phase);
  for (let index = 0; index < STONES; index++) stones.children[index].rotation.y = time * (0.8 + 0.13 * index);
}
