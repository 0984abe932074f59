// The sheet that one slides over. It mirrors the sky of the rift, and the lanes are scored into it.

import { Mesh, PlaneGeometry, ShaderMaterial, Vector4 } from 'three';
import type { RiftIceZone } from '../../../game/content/instances/rifts/riftFloor';
import { airUniforms } from '../../assets/air';
import { sharedMaterial } from '../../dressing/propAssets';
import { spaceShader, spaceUniforms } from '../../look/spaceBackdrop';
import type { RiftWorks } from './furniture';
import { cellShader } from './glslCells';

const LEVEL = 0.1; // yards over the flags

/** Its middle and half extents. One is shown at a time. */
const sheet = { value: new Vector4() };
const lane = { value: 3 };

const iceMaterial = () =>
  sharedMaterial(
    'rift-ice',
    () =>
      new ShaderMaterial({
        uniforms: {
          ...spaceUniforms,
          uFog: airUniforms.uFog,
          uAirReach: airUniforms.uAirReach,
          uSheet: sheet,
          uLane: lane,
        },
        vertexShader: /* glsl */ `
          varying vec3 vSeen;
          varying vec2 vPlace;
          void main() {
            vPlace = position.xz;
            vec4 seen = modelViewMatrix * vec4(position, 1.0);
            vSeen = (vec4(seen.xyz, 0.0) * viewMatrix).xyz;
            gl_Position = projectionMatrix * seen;
          }`,
        fragmentShader: /* glsl */ `
          uniform vec3 uFog, uAirReach;
          uniform vec4 uSheet;
          uniform float uLane;
          varying vec3 vSeen;
          varying vec2 vPlace;
          ${cellShader}
          ${spaceShader}
          void main() {
            vec2 p = vPlace - uSheet.xy, room = uSheet.zw - abs(p);
            vec2 broad = cellsAt(0.23 * vPlace, 1.0), fine = cellsAt(0.8 * vPlace + 7.0, 2.0);
            // It ends where it froze, not where it was drawn.
            float edge = min(room.x, room.y) + 0.7 - 0.5 * fine.x;
            if (edge < 0.0) discard;
            vec3 toward = normalize(vSeen);
            vec3 up = normalize(vec3(0.03 * sin(3.0 * vPlace.x + 4.0 * fine.x), 1.0, 0.03 * sin(2.6 * vPlace.y)));
            float fresnel = 0.1 + 0.9 * pow(clamp(1.0 + toward.y, 0.0, 1.0), 3.0);
            vec3 colour = mix(vec3(0.10, 0.30, 0.46), vec3(0.34, 0.62, 0.80), 0.5 * broad.x + 0.4 * fine.x);
            colour += vec3(0.5, 0.7, 0.85) * (0.55 * smoothstep(0.05, 0.0, broad.y) + 0.18 * smoothstep(0.05, 0.0, fine.y));
            colour = mix(colour, 0.35 * colour + 2.2 * spaceAt(reflect(toward, up)), 0.75 * fresnel);
            vec2 lanes = abs(fract((p + uSheet.zw) / uLane + 0.5) - 0.5) * uLane;
            float scored = smoothstep(0.07, 0.03, min(lanes.x, lanes.y)) * step(0.0, min(room.x, room.y));
            colour = mix(colour, vec3(0.85, 0.95, 1.0), 0.34 * scored);
            colour = mix(vec3(0.82, 0.9, 0.98), colour, smoothstep(0.0, 0.5, edge));
            float air = 1.0 - exp(-1.35 * max(0.0, length(vSeen) - uAirReach.x) / uAirReach.y);
            gl_FragColor = vec4(mix(colour, uFog, air), 1.0);
            #include <tonemapping_fragment>
            #include <colorspace_fragment>
          }`,
        polygonOffset: true,
        polygonOffsetFactor: -2,
      }),
  );

export function placeRiftIce({ group, fires, floorAt }: RiftWorks, { x, z, hw, hd, cell }: RiftIceZone): void {
  sheet.value.set(x, z, hw, hd);
  lane.value = cell;
  const margin = 0.8;
  const plane = new PlaneGeometry(2 * (hw + margin), 2 * (hd + margin)).rotateX(-Math.PI / 2);
  group.add(new Mesh(plane.translate(x, floorAt(x, z) + LEVEL, z), iceMaterial()));
  for (const side of [-1, 1]) fires.light(x + side * hw * 0.6, 3, z, 0xa8dcff, 24, hd, 0);
}
