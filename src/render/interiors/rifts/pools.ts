// What burns, freezes or swallows whoever stands in it. All pools of a floor are one mesh; each has its rim of stones.

import { BufferGeometry, Color, Float32BufferAttribute, Mesh, ShaderMaterial } from 'three';
import type { RiftPool } from '../../../game/content/instances/rifts/riftFloor';
import { airUniforms, sharedUniforms } from '../../assets/air';
import { sharedMaterial } from '../../dressing/propAssets';
import { drawAt } from '../dressings';
import type { RiftWorks } from './furniture';
import { cellShader } from './glslCells';
import type { PoolLook } from './riftLooks';

const SEGMENTS = 36;
const LEVEL = 0.09; // yards over the flags
const RIM_STEP = 1.25;

const poolMaterial = (look: PoolLook) =>
  sharedMaterial(
    `rift-pool:${look.bright}`,
    () =>
      new ShaderMaterial({
        uniforms: {
          uTime: sharedUniforms.uTime,
          uFog: airUniforms.uFog,
          uAirReach: airUniforms.uAirReach,
          uDeep: { value: new Color(look.deep) },
          uBright: { value: new Color(look.bright) },
          uCrust: { value: new Color(look.crust) },
          uCrusted: { value: look.crusted },
          uFlow: { value: look.flow },
        },
        vertexShader: /* glsl */ `
          attribute vec3 aRim; // across, along, and whether it is deep
          varying vec3 vRim, vSeen;
          varying vec2 vPlace;
          void main() {
            vRim = aRim;
            vPlace = position.xz;
            vec4 seen = modelViewMatrix * vec4(position, 1.0);
            vSeen = (vec4(seen.xyz, 0.0) * viewMatrix).xyz;
            gl_Position = projectionMatrix * seen;
          }`,
        fragmentShader: /* glsl */ `
          uniform float uTime, uCrusted, uFlow;
          uniform vec3 uFog, uAirReach, uDeep, uBright, uCrust;
          varying vec3 vRim, vSeen;
          varying vec2 vPlace;
          ${cellShader}
          void main() {
            float out2 = length(vRim.xy), angle = atan(vRim.y, vRim.x);
            out2 += 0.03 * sin(5.0 * angle + uTime * uFlow) + 0.025 * sin(9.0 * angle - 1.3 * uTime * uFlow);
            if (out2 > 1.0) discard;
            // The plates float, and one sees past them into the depth.
            vec2 drift = 0.35 * vec2(sin(0.4 * uTime * uFlow), cos(0.31 * uTime * uFlow)), slant = vSeen.xz / max(0.35, -vSeen.y);
            vec2 top = cellsAt(0.75 * vPlace + drift, 0.5 * uTime * uFlow);
            vec2 under = cellsAt(0.5 * (vPlace + 0.5 * slant) - drift, 0.8 * uTime * uFlow + 2.0);
            float heat = smoothstep(0.5, 0.0, under.y) * 0.75 + 0.35 * smoothstep(0.9, 0.1, under.x);
            vec3 colour = mix(uDeep, uBright, clamp(heat * mix(1.0, 0.62, vRim.z), 0.0, 1.0));
            float gap = mix(0.9, 0.05, uCrusted), plate = smoothstep(gap, gap + 0.12, top.y) * step(0.01, uCrusted);
            float glowing = exp(-5.0 * max(0.0, top.y - gap));
            colour = mix(colour, uCrust * (0.6 + 0.5 * top.x) + uBright * 0.22 * glowing, plate);
            colour += uBright * (0.75 * smoothstep(0.8, 0.99, out2) + 0.12 * (0.5 + 0.5 * sin(1.7 * uTime + 2.0 * vPlace.x)));
            colour *= 1.25;
            float air = 1.0 - exp(-1.35 * max(0.0, length(vSeen) - uAirReach.x) / uAirReach.y);
            gl_FragColor = vec4(mix(colour, uFog, air), 1.0);
            #include <tonemapping_fragment>
            #include <colorspace_fragment>
          }`,
        polygonOffset: true,
        polygonOffsetFactor: -2,
      }),
  );

export function placeRiftPools(works: RiftWorks, pools: readonly RiftPool[]): void {
  if (pools.length === 0) return;
  const { look, fires, cast, own, group, floorAt } = works;
  const places: number[] = [];
  const rims: number[] = [];
  const corners: number[] = [];
  for (const { x, z, r, rx = r, rz = r, tier } of pools) {
    const y = floorAt(x, z);
    const deep = tier === 'deep' ? 1 : 0;
    const middle = places.length / 3;
    places.push(x, y + LEVEL, z);
    rims.push(0, 0, deep);
    for (let k = 0; k < SEGMENTS; k++) {
      const [u, v] = [Math.sin((2 * Math.PI * k) / SEGMENTS), Math.cos((2 * Math.PI * k) / SEGMENTS)];
      places.push(x + 1.06 * rx * u, y + LEVEL, z + 1.06 * rz * v);
      rims.push(1.06 * u, 1.06 * v, deep);
      corners.push(middle, middle + 1 + k, middle + 1 + ((k + 1) % SEGMENTS));
    }
    const stones = Math.round((Math.PI * (rx + rz)) / RIM_STEP);
    for (let k = 0; k < stones; k++) {
      const angle = (2 * Math.PI * (k + 0.3 * drawAt(k, x))) / stones;
      const [px, pz] = [x + (rx + 0.1) * Math.sin(angle), z + (rz + 0.1) * Math.cos(angle)];
      cast.add(own('rim'), px, y, pz, angle, 0.8 + 0.35 * drawAt(px, pz), { floor: y });
    }
    fires.addTorchGlow(x, z, look.pool.bright, y + 0.14, Math.max(rx, rz) * 0.42);
    fires.light(x, y + 1.6, z, look.pool.bright, look.pool.glow, 1.6 * Math.max(rx, rz) + 4, 0.5);
  }
  const geometry = new BufferGeometry()
    .setAttribute('position', new Float32BufferAttribute(places, 3))
    .setAttribute('aRim', new Float32BufferAttribute(rims, 3))
    .setIndex(corners);
  group.add(new Mesh(geometry, poolMaterial(look.pool)));
}
