// What the moon, through a broken vault, lays on the floor, with the shadow of all that hangs in its way.

import { CustomBlending, DstColorFactor, Mesh, OneFactor, PlaneGeometry, ShaderMaterial } from 'three';
import { airUniforms } from '../../assets/air';
import { sharedMaterial } from '../../dressing/propAssets';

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
