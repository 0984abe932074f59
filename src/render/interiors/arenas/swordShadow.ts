// The sword's shadow, over sand and stone alike. Whoever fights in the middle fights under it.

import { type Material, Mesh, PlaneGeometry, ShaderMaterial } from 'three';
import { sharedUniforms } from '../../assets/air';
import { sharedMaterial } from '../../dressing/propAssets';
import { SWORD } from './hungSword';

/** As broad again as the sword: the sun is low, and one sees it from aside. */
const BROAD = 1.9;
const HALF = { x: 17, z: 2.9 * BROAD };
const glsl = (value: number): string => value.toFixed(2);

const shadowMaterial = (): Material =>
  new ShaderMaterial({
    uniforms: { uTime: sharedUniforms.uTime },
    vertexShader: /* glsl */ `
      varying vec2 vPlace;
      void main() {
        vPlace = (uv - 0.5) * vec2(${glsl(2 * HALF.x)}, ${glsl(2 * HALF.z)});
        gl_Position = projectionMatrix * modelViewMatrix * vec4(position, 1.0);
      }`,
    fragmentShader: /* glsl */ `
      uniform float uTime;
      varying vec2 vPlace;
      void main() {
        // The chains give a little.
        vec2 p = vPlace / vec2(1.0, ${glsl(BROAD)}) - vec2(0.14 * sin(0.6 * uTime), 0.03 * sin(0.43 * uTime));
        float left = (${glsl(SWORD.to)} - p.x) / 4.2, blade = 0.95 * (left < 1.0 ? pow(max(0.0, left), 0.8) : 1.0);
        float half2 = p.x < ${glsl(SWORD.from + 1.1)} ? 0.85 : p.x < ${glsl(SWORD.guard - 0.2)} ? 0.5 : p.x < ${glsl(SWORD.guard + 1)} ? 2.5 : blade;
        float ends = smoothstep(${glsl(SWORD.from - 0.5)}, ${glsl(SWORD.from - 0.1)}, p.x) * smoothstep(${glsl(SWORD.to + 0.1)}, ${glsl(SWORD.to - 0.4)}, p.x);
        gl_FragColor = vec4(0.05, 0.035, 0.075, 0.72 * ends * smoothstep(0.16, -0.16, abs(p.y) - half2));
      }`,
    transparent: true,
    depthWrite: false,
    polygonOffset: true,
    polygonOffsetFactor: -2,
  });

export function swordShadow(x: number, z: number): Mesh {
  const sheet = new PlaneGeometry(2 * HALF.x, 2 * HALF.z).rotateX(-Math.PI / 2).translate(x, 0.07, z);
  return Object.assign(new Mesh(sheet, sharedMaterial('coliseum:shadow', shadowMaterial)), {
    // It takes the fires' glow from the floor, too.
    renderOrder: 2,
  });
}
