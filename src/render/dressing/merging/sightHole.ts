// A wall or a hedge is too long to fade as a whole. Where it comes between the camera and the player, it gets a hole.

import { type Material, Vector3 } from 'three';
import type { Pos } from '../../../game/content/shared/geometry';
import { patchShader, spliceChunks } from '../../assets/worldMaterial';

/** The player's chest. Written once a frame. */
export const sightSubject = { value: new Vector3() };

const RADIUS = 1.9; // yards
/** It fades between these: in shares of the radius from the line of sight, in yards before the player, and above his chest. */
const EDGES = { aside: [0.6, 1], before: [0.6, 1.2], above: [-0.7, -0.3] } as const;

const middleOf = ([from, to]: readonly [number, number]): number => (from + to) / 2;
const inShader = ([from, to]: readonly [number, number]): string => `${from.toFixed(2)}, ${to.toFixed(2)}`;

/** Whether more of a thing is gone than left at a point, as the shader below has it. */
export function isInSightHole(x: number, y: number, z: number, eye: Pos, subject: Pos): boolean {
  const [dx, dy, dz] = [subject.x - eye.x, subject.y - eye.y, subject.z - eye.z];
  const reach = Math.hypot(dx, dy, dz);
  const along = ((x - eye.x) * dx + (y - eye.y) * dy + (z - eye.z) * dz) / (reach || 1);
  if (reach - along < middleOf(EDGES.before) || y - subject.y < middleOf(EDGES.above)) return false;
  const share = along / reach;
  const aside = Math.hypot(x - eye.x - dx * share, y - eye.y - dy * share, z - eye.z - dz * share);
  return aside < middleOf(EDGES.aside) * RADIUS;
}

/** For materials that stand in the world's air. Beyond `radius` yards from the line of sight they are whole. */
export function patchSightHole<M extends Material>(material: M, radius = RADIUS): M {
  return patchShader(material, 'sight-hole', (shader) => {
    shader.uniforms.uSightSubject = sightSubject;
    shader.uniforms.uSightRadius = { value: radius };
    shader.fragmentShader = spliceChunks(shader.fragmentShader, 'after', {
      common: 'uniform vec3 uSightSubject; uniform float uSightRadius;',
      clipping_planes_fragment: /* glsl */ `
        #ifdef USE_FOG
        {
          vec3 sight = uSightSubject - cameraPosition, here = vWorldPlace - cameraPosition;
          float reach = max(length(sight), 0.001), along = dot(here, sight) / reach;
          float aside = distance(here, sight * along / reach) / uSightRadius;
          float open = (1.0 - smoothstep(${inShader(EDGES.aside)}, aside))
            * smoothstep(${inShader(EDGES.before)}, reach - along)
            * smoothstep(${inShader(EDGES.above)}, vWorldPlace.y - uSightSubject.y);
          if (open > fract(52.9829189 * fract(dot(gl_FragCoord.xy, vec2(0.06711056, 0.00583715))))) discard;
        }
        #endif`,
    });
  });
}
