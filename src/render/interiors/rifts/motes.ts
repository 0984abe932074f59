// Snow, sparks, spores and dust, in a box that goes where the camera goes while they stay where they are. One draw call,
// and all of it moves in the vertex shader.

import {
  AdditiveBlending,
  BufferGeometry,
  Color,
  Float32BufferAttribute,
  NormalBlending,
  Points,
  ShaderMaterial,
} from 'three';
import { hash01 } from '../../../game/content/shared/noise';
import { airUniforms, sharedUniforms } from '../../assets/air';
import { plumePixelHeight } from '../../dressing/flames';
import { sharedMaterial } from '../../dressing/propAssets';
import type { MotesLook } from './riftLooks';

const BOX = { width: 30, height: 13 } as const; // yards

const SHAPES: Record<MotesLook['shape'], string> = {
  flake: 'float shown = smoothstep(1.0, 0.35, length(p));',
  dot: 'float shown = pow(max(0.0, 1.0 - length(p)), 2.0);',
  spark: 'float shown = pow(max(0.0, 1.0 - length(p * vec2(2.4, 1.0))), 1.5);',
  shard: 'float shown = step(abs(p.x) * 1.9 + abs(p.y), 1.0) * (0.55 + 0.45 * step(p.x, 0.0));',
};

const moteMaterial = ({ shape, colour, rise, sway, size, shines }: MotesLook) =>
  sharedMaterial(
    `rift-motes:${shape}:${colour}`,
    () =>
      new ShaderMaterial({
        uniforms: {
          uTime: sharedUniforms.uTime,
          uPixelHeight: plumePixelHeight,
          uAirReach: airUniforms.uAirReach,
          uColour: { value: new Color(colour) },
          uRise: { value: rise },
          uSway: { value: sway },
          uSize: { value: size },
        },
        vertexShader: /* glsl */ `
          uniform float uTime, uPixelHeight, uRise, uSway, uSize;
          uniform vec3 uAirReach;
          varying float vShown;
          void main() {
            vec3 box = vec3(${BOX.width.toFixed(1)}, ${BOX.height.toFixed(1)}, ${BOX.width.toFixed(1)});
            float own = fract(position.x * 17.3 + position.z * 5.1), t = uTime * (0.7 + 0.6 * own);
            vec3 eye = cameraPosition - modelMatrix[3].xyz;
            vec3 at = position * box + vec3(uSway * sin(0.7 * t + 9.0 * own), uRise * t, uSway * cos(0.53 * t + 14.0 * own));
            vec3 away = mod(at - eye, box) - 0.5 * box;
            vec4 seen = viewMatrix * vec4(away, 0.0);
            gl_Position = projectionMatrix * vec4(seen.xyz, 1.0);
            float far = max(0.3, -seen.z);
            gl_PointSize = clamp(uPixelHeight * projectionMatrix[1][1] * uSize * (0.6 + 0.8 * own) / far, 1.0, 14.0);
            // Gone before the box ends, and above the walls.
            vec3 rim = smoothstep(0.5, 0.36, abs(away) / box);
            vShown = rim.x * rim.y * rim.z * smoothstep(1.5, 5.0, far) * (0.6 + 0.4 * sin(2.3 * t + 20.0 * own));
            vShown *= exp(-0.8 * max(0.0, far - uAirReach.x) / uAirReach.y);
          }`,
        fragmentShader: /* glsl */ `
          uniform vec3 uColour;
          varying float vShown;
          void main() {
            vec2 p = 2.0 * gl_PointCoord - 1.0;
            ${SHAPES[shape]}
            gl_FragColor = vec4(uColour, shown * vShown);
            #include <tonemapping_fragment>
            #include <colorspace_fragment>
          }`,
        transparent: true,
        depthWrite: false,
        blending: shines ? AdditiveBlending : NormalBlending,
      }),
  );

export function motesOf(look: MotesLook, lowGfx: boolean): Points {
  const count = lowGfx ? Math.round(look.count / 3) : look.count;
  const places = Array.from({ length: 3 * count }, (_, k) => hash01(k, 7 * k, 311));
  const geometry = new BufferGeometry().setAttribute('position', new Float32BufferAttribute(places, 3));
  const motes = new Points(geometry, moteMaterial(look));
  motes.frustumCulled = false;
  motes.renderOrder = 4;
  return motes;
}
