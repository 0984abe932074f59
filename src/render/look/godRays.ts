import {
  AdditiveBlending,
  DoubleSide,
  Float32BufferAttribute,
  Group,
  Mesh,
  MeshBasicMaterial,
  RingGeometry,
  Vector3,
} from 'three';
import type { BiomeId } from '../../game/content/zones/zoneDef';
import { disposeTree } from '../assets/materials';

import type { Frame } from '../stage';
import type { Atmosphere } from './atmosphere';

const RAYS = 5;
const godRayZoneScale: Partial<Record<BiomeId, number>> = { vale: 1, amber: 1, garden: 1, jungle: 1.4, marsh: 0.5 };
const forward = new Vector3();
const sunward = new Vector3();

/** Brightest in the middle and black at the rim. */
function softDisc(): RingGeometry {
  const disc = new RingGeometry(0, 0.5, 16, 5);
  const { position } = disc.attributes;
  const light = (vertex: number) => 0.4 * (1 - 4 * (position.getX(vertex) ** 2 + position.getY(vertex) ** 2)) ** 2;
  const colours = Array.from({ length: position.count * 3 }, (_, part) => light(Math.floor(part / 3)));
  return disc.setAttribute('color', new Float32BufferAttribute(colours, 3));
}

/** A few soft shafts that hang toward a low sun, seen only when one faces it. */
export class GodRays {
  readonly group = new Group();
  private readonly rays: Mesh<RingGeometry, MeshBasicMaterial>[];

  constructor() {
    const geometry = softDisc();
    const look = { vertexColors: true, transparent: true, blending: AdditiveBlending, depthWrite: false, fog: false };
    this.rays = Array.from(
      { length: RAYS },
      () => new Mesh(geometry, new MeshBasicMaterial({ ...look, side: DoubleSide, forceSinglePass: true })),
    );
    this.group.add(...this.rays);
  }

  sync({ eye, lookAt, time, outdoors }: Frame, { sky, light, biome, underwaterBlend }: Atmosphere): void {
    sunward.set(sky.sunDir.x, 0, sky.sunDir.z).normalize();
    const facing = Math.max(0, forward.subVectors(lookAt, eye).setY(0).normalize().dot(sunward));
    const strength =
      (godRayZoneScale[biome] ?? 0.3) * sky.sunUp * (sky.duskWarmth + 0.25) * facing ** 3 * (1 - underwaterBlend);
    this.group.visible = outdoors && strength > 0.02;
    if (!this.group.visible) return;
    for (let i = 0; i < RAYS; i++) {
      const ray = this.rays[i];
      const aside = 30 * (i - 1) + 10 * Math.sin(0.13 * time + 2.1 * i);
      const ahead = 48 + 26 * i;
      ray.position.set(
        eye.x + sunward.x * ahead + sunward.z * aside,
        eye.y + 16 + 7 * i,
        eye.z + sunward.z * ahead - sunward.x * aside,
      );
      // They fan out from the sun.
      ray.rotation.set(0, Math.atan2(sunward.x, sunward.z), Math.atan2(aside, ahead) + 0.15);
      ray.scale.set(14 + 4 * i, 110, 1);
      ray.material.color.copy(light.key);
      ray.material.opacity = strength * (0.3 - 0.05 * i);
    }
  }

  dispose(): void {
    disposeTree(this.group);
  }
}
