// Shafts of lit dust.

import { AdditiveBlending, BackSide, Color, CylinderGeometry, Mesh, ShaderMaterial } from 'three';
import type { Pos } from '../../game/content/shared/geometry';
import { airUniforms, sharedUniforms } from '../assets/air';
import { sharedMaterial } from '../dressing/propAssets';

/** Its far side only, so that what hangs in it stands dark before it. */
const createShaft = (colour: number, strength: number) =>
  new ShaderMaterial({
    uniforms: {
      uTime: sharedUniforms.uTime,
      uAirReach: airUniforms.uAirReach,
      uColour: { value: new Color(colour).multiplyScalar(strength) },
    },
    vertexShader: /* glsl */ `
      uniform vec3 uAirReach;
      varying vec3 vToward, vOut;
      varying vec2 vPlace;
      varying float vShown;
      void main() {
        vPlace = uv;
        vec4 seen = modelViewMatrix * vec4(position, 1.0);
        vToward = -seen.xyz;
        vOut = normalMatrix * normal;
        float away = length(seen.xyz);
        float above = cameraPosition.y - modelMatrix[3].y;
        vShown = smoothstep(6.0, 26.0, away) * smoothstep(13.0, 8.0, above) * exp(-0.7 * max(0.0, away - uAirReach.x) / uAirReach.y);
        gl_Position = projectionMatrix * seen;
      }`,
    fragmentShader: /* glsl */ `
      uniform float uTime;
      uniform vec3 uColour;
      varying vec3 vToward, vOut;
      varying vec2 vPlace;
      varying float vShown;
      void main() {
        float through = max(0.0, -dot(normalize(vToward), normalize(vOut)));
        float turn = 6.2831853 * vPlace.x;
        float rays = 0.6 + 0.22 * sin(5.0 * turn + 0.13 * uTime) + 0.2 * sin(13.0 * turn - 0.21 * uTime + 2.0);
        float fall = smoothstep(0.0, 0.3, vPlace.y) * smoothstep(1.0, 0.8, vPlace.y);
        gl_FragColor = vec4(uColour * through * through * rays * fall * vShown, 1.0);
        #include <tonemapping_fragment>
        #include <colorspace_fragment>
      }`,
    transparent: true,
    depthWrite: false,
    side: BackSide,
    blending: AdditiveBlending,
  });

interface Shaft {
  /** Overhead, and on the floor. */
  from: Pos;
  to: Pos;
  narrow: number;
  wide: number;
  colour: number;
  strength: number;
}

export function shaftOfLight({ from, to, narrow, wide, colour, strength }: Shaft): Mesh {
  const height = from.y - to.y;
  const geometry = new CylinderGeometry(narrow, wide, height, 36, 6, true);
  const { position } = geometry.attributes;
  for (let k = 0; k < position.count; k++) {
    const up = position.getY(k) / height + 0.5;
    position.setXYZ(
      k,
      position.getX(k) + to.x + (from.x - to.x) * up,
      to.y + height * up,
      position.getZ(k) + to.z + (from.z - to.z) * up,
    );
  }
  const material = sharedMaterial(`shaft:${colour}:${strength}`, () => createShaft(colour, strength));
  return Object.assign(new Mesh(geometry, material), { renderOrder: 4 });
}
