import { AdditiveBlending, DoubleSide, Group, Mesh, MeshBasicMaterial, PlaneGeometry, Vector3 } from 'three';
import type { BiomeId } from '../../game/content/zones/zoneDef';
import { disposeTree } from '../assets/materials';
import { canvasTexture, fillRadial, paintCanvas } from '../assets/painted';
import type { Frame } from '../stage';
import type { Atmosphere } from './atmosphere';

const RAYS = 5;
const STRENGTH: Partial<Record<BiomeId, number>> = { vale: 1, amber: 1, garden: 1, jungle: 1.4, marsh: 0.5 };
const forward = new Vector3();
const sunward = new Vector3();

/** A few soft shafts that hang toward a low sun, seen only when one faces it. */
export class GodRays {
  readonly group = new Group();
  private readonly texture = canvasTexture(
    paintCanvas(64, 64, (pen) =>
      fillRadial(pen, 32, 32, 32, [
        [0, '#666'],
        [0.5, '#333'],
        [1, '#000'],
      ]),
    ),
  );
  private readonly rays: Mesh<PlaneGeometry, MeshBasicMaterial>[];

  constructor() {
    const geometry = new PlaneGeometry(1, 1);
    const look = { map: this.texture, transparent: true, blending: AdditiveBlending, depthWrite: false, fog: false };
    this.rays = Array.from(
      { length: RAYS },
      () => new Mesh(geometry, new MeshBasicMaterial({ ...look, side: DoubleSide, forceSinglePass: true })),
    );
    this.group.add(...this.rays);
  }

  sync({ eye, lookAt, time, outdoors }: Frame, { sky, light, biome, underwater }: Atmosphere): void {
    sunward.set(sky.sun.x, 0, sky.sun.z).normalize();
    const facing = Math.max(0, forward.subVectors(lookAt, eye).setY(0).normalize().dot(sunward));
    const strength = (STRENGTH[biome] ?? 0.3) * sky.sunUp * (sky.duskWarmth + 0.25) * facing ** 3 * (1 - underwater);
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
      ray.material.opacity = strength * (0.3 - 0.05 * i) * 3;
    }
  }

  dispose(): void {
    disposeTree(this.group);
    this.texture.dispose();
  }
}
