import { type Material, Mesh, PlaneGeometry } from 'three';
import type { HallLayout } from '../../../game/content/instances/rooms';
import { createWorldMaterial } from '../../assets/materials';
import { sharedMaterial } from '../../dressing/propAssets';
import { paintFloor } from '../paintedFloor';
import { dayUniforms, ripplesShader } from './ripples';

const floorMaterial = (place: string, paint: string): Material =>
  sharedMaterial(`interior:floor:${place}`, (name) =>
    paintFloor(Object.assign(createWorldMaterial({ roughness: 0.95 }), { name }), place, {
      shader: `${ripplesShader}${paint}`,
      uniforms: dayUniforms,
      light: /* glsl */ `
        float day = daylight(vHall, vec3(0.0, 1.0, 0.0)), thrown = ripples(vHall.xz);
        reflectedLight.directDiffuse += diffuseColor.rgb
          * (1.25 * day * DAYLIGHT + vec3(0.85, 1.0, 0.92) * thrown * (0.17 + 0.8 * day)
          + 4.6 * (0.7 + 0.8 * thrown) * seaLight(vHall, vec3(0.0, 1.0, 0.0)));`,
    }),
  );

const BED = -0.05; // yards, so that flags of the kit stand out from it

/** Under water. `paint` defines `vec3 floorColour(vec3 place, vec3 stone)` in the hall's own frame. */
export function layFloodedFloor({ wallX, zMin, zMax }: HallLayout, place: string, paint: string): Mesh {
  const [width, length] = [2 * wallX, zMax - zMin];
  const sheet = new PlaneGeometry(width, length, 12, 38).rotateX(-Math.PI / 2).translate(0, BED, (zMin + zMax) / 2);
  const floor = new Mesh(sheet, floorMaterial(place, paint));
  floor.receiveShadow = true;
  return floor;
}
