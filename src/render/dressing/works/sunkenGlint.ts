// What lies at the bottom of a pond can't be seen from the bank, so a glint dances on the water above it.

import { Mesh, OctahedronGeometry } from 'three';
import { currentWaterLevel } from '../../../game/content/terrain/water';
import { cachedStandardMaterial, markSharedGeometry } from '../../assets/materials';

const ABOVE_WATER = 0.45; // yards
const spark = markSharedGeometry(new OctahedronGeometry(0.16).scale(1, 2.2, 1));

export function buildSunkenGlint(): Mesh {
  const material = cachedStandardMaterial({
    color: 0xffe9a8,
    roughness: 0.3,
    emissive: 0xffc85a,
    emissiveIntensity: 3,
  });
  return Object.assign(new Mesh(spark, material), { visible: false });
}

/** `y` is the height at which the thing stands, `top` that of its lid. */
export function placeSunkenGlint(glint: Mesh, y: number, top: number, time: number): void {
  glint.visible = top < currentWaterLevel();
  if (!glint.visible) return;
  glint.position.y = currentWaterLevel() + ABOVE_WATER - y;
  glint.rotation.y = 1.5 * time;
  glint.scale.setScalar(1 + 0.3 * Math.sin(4 * time));
}
