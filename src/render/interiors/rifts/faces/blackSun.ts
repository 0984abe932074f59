// Beyond the far wall hangs what has torn the place, and light bends about it.

import { CustomBlending, Mesh, OneFactor, OneMinusSrcAlphaFactor, PlaneGeometry, ShaderMaterial } from 'three';
import { sharedUniforms } from '../../../assets/air';
import { sharedMaterial } from '../../../dressing/propAssets';

/** Yards: its disc with all the light about it, how high its middle is, and how far behind the wall. */
const SIZE = { across: 112, up: 8, behind: 34 };

const sunMaterial = () =>
  sharedMaterial(
    'rift-black-sun',
    () =>
      new ShaderMaterial({
        uniforms: { uTime: sharedUniforms.uTime },
        vertexShader: /* glsl */ `
          varying vec2 vOut;
          void main() {
            vOut = 2.0 * uv - 1.0;
            gl_Position = projectionMatrix * modelViewMatrix * vec4(position, 1.0);
          }`,
        fragmentShader: /* glsl */ `
          uniform float uTime;
          varying vec2 vOut;
          void main() {
            float away = length(vOut), turn = atan(vOut.y, vOut.x);
            float hole = smoothstep(0.31, 0.3, away);
            // A ring of light, and the disc of what falls in, seen from its edge.
            float ring = exp(-46.0 * abs(away - 0.325)) * 1.6 + 0.34 * exp(-8.0 * max(0.0, away - 0.33));
            float streaks = 0.75 + 0.25 * sin(7.0 * turn - 0.5 * uTime + 9.0 * away) * sin(3.0 * turn + 0.3 * uTime);
            float disc = exp(-abs(vOut.y + 0.05 * vOut.x) * 34.0) * smoothstep(1.0, 0.3, abs(vOut.x));
            vec3 light = vec3(0.78, 0.45, 1.0) * ring * streaks + vec3(1.0, 0.82, 1.0) * disc * 1.5;
            light *= smoothstep(1.0, 0.6, away) * (1.0 - hole * (1.0 - min(1.0, disc)));
            gl_FragColor = vec4(light, max(hole, 0.0));
            #include <tonemapping_fragment>
            #include <colorspace_fragment>
          }`,
        transparent: true,
        depthWrite: false,
        blending: CustomBlending,
        blendSrc: OneFactor,
        blendDst: OneMinusSrcAlphaFactor,
      }),
  );

export function blackSun(zMax: number): Mesh {
  const sheet = new PlaneGeometry(SIZE.across, SIZE.across).rotateY(Math.PI);
  sheet.translate(0, SIZE.up, zMax + SIZE.behind);
  return Object.assign(new Mesh(sheet, sunMaterial()), { renderOrder: 4, frustumCulled: false });
}
