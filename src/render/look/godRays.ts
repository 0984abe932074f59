import { AdditiveBlending, Color, DoubleSide, Group, Mesh, PlaneGeometry, ShaderMaterial, Vector3 } from 'three';
import { terrainHeight } from '../../game/content/terrain/lattice';
import { currentWaterLevel } from '../../game/content/terrain/water';
import type { BiomeId } from '../../game/content/zones/zoneDef';
import { disposeTree } from '../assets/materials';
import type { Frame } from '../stage';
import type { Atmosphere } from './atmosphere';

const RAYS = 5;
const LENGTH = 110; // yards
/** Of the length: where a hillside would cut a shaft off like a sheet, it dissolves before. */
const DISSOLVES = 0.16;
const PROBE_STEP = 0.125;
const godRayZoneScale: Partial<Record<BiomeId, number>> = { vale: 1, amber: 1, garden: 1, jungle: 1.4, marsh: 0.5 };
const forward = new Vector3();
const sunward = new Vector3();

const vertexShader = /* glsl */ `
varying vec2 vAt;
void main() {
  vAt = position.xy;
  gl_Position = projectionMatrix * modelViewMatrix * vec4(position, 1.0);
}`;

// Brightest in the middle and nothing at the rim.
const fragmentShader = /* glsl */ `
uniform vec3 uColour;
uniform float uStrength, uFoot;
varying vec2 vAt;
void main() {
  float inside = max(0.0, 1.0 - 4.0 * dot(vAt, vAt));
  gl_FragColor = vec4(uColour, uStrength * inside * inside * smoothstep(uFoot, uFoot + ${DISSOLVES}, vAt.y));
  #include <tonemapping_fragment>
  #include <colorspace_fragment>
}`;

function createRay(geometry: PlaneGeometry) {
  const uniforms = { uColour: { value: new Color() }, uStrength: { value: 0 }, uFoot: { value: -1 } };
  const material = new ShaderMaterial({
    name: 'god-ray',
    uniforms,
    vertexShader,
    fragmentShader,
    transparent: true,
    blending: AdditiveBlending,
    depthWrite: false,
    side: DoubleSide,
    forceSinglePass: true,
  });
  return { mesh: new Mesh(geometry, material), uniforms };
}

/** Where a shaft meets the ground, as a share of its length from the middle. */
function footOf({ position, rotation }: Mesh, seed: number): number {
  const aside = -Math.sin(rotation.z) * LENGTH;
  let before = 0;
  for (let at = 0.5; at >= -0.5; at -= PROBE_STEP) {
    // On lattice points a height costs one sample instead of four.
    const x = 2 * Math.round((position.x + at * aside * Math.cos(rotation.y)) / 2);
    const z = 2 * Math.round((position.z - at * aside * Math.sin(rotation.y)) / 2);
    const ground = Math.max(terrainHeight(x, z, seed), currentWaterLevel());
    const above = position.y + at * LENGTH * Math.cos(rotation.z) - ground;
    if (above < 0) return at + (PROBE_STEP * above) / (above - before);
    before = above;
  }
  return -1;
}

/** A few soft shafts that hang toward a low sun, seen only when one faces it. */
export class GodRays {
  readonly group = new Group();
  private readonly rays: ReturnType<typeof createRay>[];

  constructor() {
    const geometry = new PlaneGeometry(1, 1);
    this.rays = Array.from({ length: RAYS }, () => createRay(geometry));
    this.group.add(...this.rays.map(({ mesh }) => mesh));
  }

  sync({ eye, lookAt, time, outdoors }: Frame, { sky, light, biome, underwaterBlend, seed }: Atmosphere): void {
    sunward.set(sky.sunDir.x, 0, sky.sunDir.z).normalize();
    const facing = Math.max(0, forward.subVectors(lookAt, eye).setY(0).normalize().dot(sunward));
    const scale = godRayZoneScale[biome] ?? 0.3;
    const strength = scale * sky.sunUp * (sky.duskWarmth + 0.25) * facing ** 3 * (1 - underwaterBlend);
    this.group.visible = outdoors && strength > 0.02;
    if (!this.group.visible) return;
    for (let i = 0; i < RAYS; i++) {
      const { mesh, uniforms } = this.rays[i];
      const aside = 30 * (i - 1) + 10 * Math.sin(0.13 * time + 2.1 * i);
      const ahead = 48 + 26 * i;
      mesh.position.set(
        eye.x + sunward.x * ahead + sunward.z * aside,
        eye.y + 16 + 7 * i,
        eye.z + sunward.z * ahead - sunward.x * aside,
      );
      // They fan out from the sun.
      mesh.rotation.set(0, Math.atan2(sunward.x, sunward.z), Math.atan2(aside, ahead) + 0.15);
      mesh.scale.set(14 + 4 * i, LENGTH, 1);
      uniforms.uColour.value.copy(light.key).multiplyScalar(0.4);
      uniforms.uStrength.value = strength * (0.3 - 0.05 * i);
      uniforms.uFoot.value = footOf(mesh, seed);
    }
  }

  dispose(): void {
    disposeTree(this.group);
  }
}
