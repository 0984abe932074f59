// The heart behind the dais. It has gone hard as a cooled stream does, and holds in what has come back to it.

import { BufferGeometry, Float32BufferAttribute, Mesh, ShaderMaterial, Uint32BufferAttribute } from 'three';
import type { HallLayout } from '../../../game/content/instances/rooms';
import { airUniforms, sharedUniforms } from '../../assets/air';
import { sightSubject } from '../../dressing/merging/sightHole';
import { sharedMaterial } from '../../dressing/propAssets';
import { inTheWay } from '../givingWay';
import { UNDIMMED } from '../kitPlacements';
import { mouldsOf } from '../moulds';
import { cellShader } from '../rifts/glslCells';
import type { Works } from '../works';
import { beatShader, noiseShader } from './seam';

/** Yards that the seam has run when it comes here. */
const END = 176;
const HEIGHT = 7.4;

const createHeart = () =>
  new ShaderMaterial({
    uniforms: {
      uTime: sharedUniforms.uTime,
      uFog: airUniforms.uFog,
      uAirReach: airUniforms.uAirReach,
      uSightSubject: sightSubject,
    },
    vertexShader: /* glsl */ `
      uniform float uTime;
      uniform vec3 uAirReach;
      varying vec3 vPlace, vFacing, vSight;
      varying float vClear;
      ${beatShader}
      void main() {
        vPlace = position;
        vFacing = mat3(modelMatrix) * normal;
        vec4 seen = modelViewMatrix * vec4(position + 0.2 * beatAt(${END}.0) * normal, 1.0);
        vSight = (vec4(seen.xyz, 0.0) * viewMatrix).xyz;
        vClear = exp(-0.5 * max(0.0, length(seen.xyz) - uAirReach.x) / uAirReach.y);
        gl_Position = projectionMatrix * seen;
      }`,
    fragmentShader: /* glsl */ `
      uniform float uTime;
      uniform vec3 uFog;
      varying vec3 vPlace, vFacing, vSight;
      varying float vClear;
      ${noiseShader}
      ${cellShader}
      ${beatShader}
      ${inTheWay}
      void main() {
        if (inTheWay(cameraPosition + vSight, 1.0) > screenDoor()) discard;
        float pulse = beatAt(${END}.0);
        vec2 p = 0.56 * vec2(2.3 * atan(vPlace.x, vPlace.z), vPlace.y);
        p += 0.5 * vec2(noise(1.7 * p), noise(1.7 * p + 40.0)) + 0.14 * noise(6.0 * p);
        // Its crust has broken into plates.
        float gap = cellsAt(p, 0.0).y, open = (0.25 + 0.9 * smoothstep(0.3, 0.75, noise(1.3 * p + 9.0))) * (0.7 + 0.5 * pulse);
        float crack = 1.0 - smoothstep(0.01, 0.03 + 0.08 * open, gap), warm = open * (1.0 - smoothstep(0.0, 0.42, gap));
        vec3 facing = normalize(vFacing);
        float rim = pow(clamp(1.0 + dot(facing, normalize(vSight)), 0.0, 1.0), 3.0);
        vec3 crust = vec3(0.085, 0.07, 0.066) * (0.5 + 0.6 * noise(1.1 * p + 19.0)) * (0.6 + 0.4 * facing.y) * (0.6 + 0.8 * noise(7.0 * p));
        vec3 colour = crust + vec3(0.05, 0.26, 0.03) * rim + vec3(0.05, 0.3, 0.02) * warm * (0.35 + 0.4 * pulse)
          + mix(vec3(0.2, 0.95, 0.08), vec3(0.5, 1.15, 0.2), pulse) * crack * (0.75 + 0.25 * pulse);
        gl_FragColor = vec4(mix(uFog, colour, vClear), 1.0);
        #include <tonemapping_fragment>
        #include <colorspace_fragment>
      }`,
  });

export function beatingHeart({ cast, fires, torch }: Works, { zMax }: HallLayout): Mesh {
  const [{ positions, normals, indices }] = mouldsOf('wyrm_heart') ?? [
    { positions: new Float32Array(), normals: new Float32Array(), indices: [] },
  ];
  const geometry = new BufferGeometry()
    .setAttribute('position', new Float32BufferAttribute(positions.slice(), 3))
    .setAttribute('normal', new Float32BufferAttribute(normals.slice(), 3))
    .setIndex(new Uint32BufferAttribute(Array.from(indices), 1));
  const heart = new Mesh(geometry, sharedMaterial('heart', createHeart));
  heart.position.set(0, 0, zMax - 1.2);
  heart.rotation.y = Math.PI;
  cast.add('wyrm_cage', 0, 0, zMax - 2, Math.PI, 1, { overhead: true, runOut: UNDIMMED });
  // Inside it, so that of the flame only the halo is seen.
  fires.flame(0, HEIGHT - 1.5, zMax - 2.6, 3, torch);
  fires.light(0, HEIGHT - 0.4, zMax - 9, torch.light, 120, 22, 0.3);
  return heart;
}
