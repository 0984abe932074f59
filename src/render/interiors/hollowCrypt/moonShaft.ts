// Shafts of lit dust; and what the moon, through a broken vault, lays on the floor with the shadow of all that hangs in its
// way.

import {
  AdditiveBlending,
  BackSide,
  Color,
  CustomBlending,
  CylinderGeometry,
  DstColorFactor,
  Mesh,
  OneFactor,
  PlaneGeometry,
  ShaderMaterial,
} from 'three';
import type { Pos } from '../../../game/content/shared/geometry';
import { airUniforms, sharedUniforms } from '../../assets/air';
import { sharedMaterial } from '../../dressing/propAssets';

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
  return Object.assign(
    new Mesh(
      geometry,
      sharedMaterial(`shaft:${colour}`, () => createShaft(colour, strength)),
    ),
    { renderOrder: 4 },
  );
}

/** Makes what it lies on lighter, so that stones and joints stay what they are. */
const createPool = () =>
  new ShaderMaterial({
    uniforms: { uAirReach: airUniforms.uAirReach },
    vertexShader: /* glsl */ `
      uniform vec3 uAirReach;
      varying vec2 vPlace;
      varying float vShown;
      void main() {
        vPlace = uv;
        vec4 seen = modelViewMatrix * vec4(position, 1.0);
        vShown = exp(-0.9 * max(0.0, length(seen.xyz) - uAirReach.x) / uAirReach.y);
        gl_Position = projectionMatrix * seen;
      }`,
    // Lengthwise the light runs from the foot of the shaft, where y is 1, to its far end.
    fragmentShader: /* glsl */ `
      varying vec2 vPlace;
      varying float vShown;
      float wobble(float at, float seed) {
        return sin(3.1 * at + seed) + 0.6 * sin(7.3 * at + 2.1 * seed) + 0.35 * sin(15.7 * at + 3.7 * seed);
      }
      float strand(vec2 p, float from, float lean, float width, float seed) {
        float middle = from + lean * p.y + 0.035 * wobble(3.0 * p.y, seed);
        return smoothstep(width, 0.35 * width, abs(p.x - middle));
      }
      void main() {
        vec2 p = vec2(2.0 * vPlace.x - 1.0, vPlace.y);
        float turn = atan(p.x, 2.0 * p.y - 1.0), out_ = length(vec2(p.x, 2.0 * p.y - 1.0)) + 0.05 * wobble(2.0 * turn, 1.0);
        float lit = smoothstep(0.98, 0.7, out_);
        // The bell lies upside down in it, and over it the roots that hold it.
        float along = (0.86 - p.y) / 0.46;
        float half_ = 0.31 * mix(0.56, 1.0, pow(clamp(1.0 - along, 0.0, 1.0), 2.2));
        half_ *= sqrt(clamp((1.0 - along) * 7.0, 0.0, 1.0));
        float bell = smoothstep(0.035, -0.035, abs(p.x + 0.02 - 0.1 * along) - half_) * smoothstep(-0.05, 0.03, along);
        float roots = max(max(strand(p, 0.02, 0.16, 0.05, 1.0), strand(p, -0.3, 0.5, 0.035, 2.0)),
          max(strand(p, 0.36, -0.5, 0.04, 4.0), max(strand(p, -0.62, 0.25, 0.02, 5.0), strand(p, 0.66, -0.12, 0.022, 7.0))));
        lit *= 1.0 - 0.9 * max(bell, 0.8 * roots * smoothstep(0.5, 0.38, p.y));
        gl_FragColor = vec4(vec3(0.56, 0.76, 0.95) * lit * vShown, 1.0);
      }`,
    transparent: true,
    depthWrite: false,
    polygonOffset: true,
    polygonOffsetFactor: -2,
    blending: CustomBlending,
    blendSrc: DstColorFactor,
    blendDst: OneFactor,
  });

/** Twice over, for one layer can only double what is there. */
export function moonPool(x: number, near: number, far: number, half: number): Mesh[] {
  const geometry = new PlaneGeometry(2 * half, far - near).rotateX(-Math.PI / 2).rotateY(Math.PI);
  geometry.translate(x, 0.05, (near + far) / 2);
  const material = sharedMaterial('moon-pool', createPool);
  return [0, 1].map(() => Object.assign(new Mesh(geometry, material), { renderOrder: 1 }));
}
