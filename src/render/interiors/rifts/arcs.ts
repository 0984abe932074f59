// Lightning between the heads of two pillars: it is there for a blink, and each time it has found another way.

import {
  AdditiveBlending,
  BufferGeometry,
  Color,
  DoubleSide,
  Float32BufferAttribute,
  Mesh,
  ShaderMaterial,
} from 'three';
import type { Point } from '../../../game/content/shared/geometry';
import { sharedUniforms } from '../../assets/air';
import { sharedMaterial } from '../../dressing/propAssets';
import type { FloorAt } from './ground';

const STEPS = 14;
const HEAD = 7.3; // yards

const arcMaterial = (colour: number) =>
  sharedMaterial(
    `rift-arcs:${colour}`,
    () =>
      new ShaderMaterial({
        uniforms: { uTime: sharedUniforms.uTime, uColour: { value: new Color(colour) } },
        vertexShader: /* glsl */ `
          attribute vec3 aStep; // how far along, which edge, which arc
          uniform float uTime;
          varying float vShown, vEdge;
          float chance(float seed) { return fract(sin(seed * 127.1) * 4375.85); }
          void main() {
            float beat = floor(9.0 * uTime + 3.7 * aStep.z), held = floor(1.3 * uTime + aStep.z);
            float slack = sin(3.14159 * aStep.x);
            vec3 at = position;
            at.y += slack * (1.5 * (chance(beat + 31.0 * aStep.x) - 0.5) - 0.5);
            at.z += slack * 1.9 * (chance(beat * 1.7 + 57.0 * aStep.x) - 0.5);
            vec4 seen = modelViewMatrix * vec4(at, 1.0);
            seen.y += 0.07 * aStep.y;
            gl_Position = projectionMatrix * seen;
            vShown = step(0.8, chance(held * 3.1 + aStep.z)) * (0.5 + 0.5 * chance(beat));
            vEdge = aStep.y;
          }`,
        fragmentShader: /* glsl */ `
          uniform vec3 uColour;
          varying float vShown, vEdge;
          void main() {
            if (vShown < 0.01) discard;
            float heart = 1.0 - abs(vEdge);
            gl_FragColor = vec4((uColour * heart + vec3(0.7) * heart * heart * heart) * 1.8 * vShown, 1.0);
            #include <tonemapping_fragment>
            #include <colorspace_fragment>
          }`,
        transparent: true,
        depthWrite: false,
        blending: AdditiveBlending,
        side: DoubleSide,
        forceSinglePass: true,
      }),
  );

/** Null where no two pillars face each other. */
export function arcsBetween(pillars: readonly Point[], colour: number, floorAt: FloorAt): Mesh | null {
  const places: number[] = [];
  const steps: number[] = [];
  const corners: number[] = [];
  for (const left of pillars) {
    const right = pillars.find(({ x, z }) => z === left.z && x > 0);
    if (left.x >= 0 || !right) continue;
    const y = floorAt(left.x, left.z) + HEAD;
    for (let step = 0; step <= STEPS; step++) {
      const share = step / STEPS;
      const first = places.length / 3;
      for (const edge of [-1, 1]) {
        places.push(left.x + (right.x - left.x) * share, y, left.z);
        steps.push(share, edge, left.z);
      }
      if (step < STEPS) corners.push(first, first + 1, first + 2, first + 1, first + 3, first + 2);
    }
  }
  if (places.length === 0) return null;
  const geometry = new BufferGeometry()
    .setAttribute('position', new Float32BufferAttribute(places, 3))
    .setAttribute('aStep', new Float32BufferAttribute(steps, 3))
    .setIndex(corners);
  return Object.assign(new Mesh(geometry, arcMaterial(colour)), { frustumCulled: false, renderOrder: 4 });
}
