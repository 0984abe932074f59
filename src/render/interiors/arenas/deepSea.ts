// What lies about the drowned court: the sea seen from its bottom, and what swims there.

import {
  AdditiveBlending,
  BufferAttribute,
  BufferGeometry,
  CircleGeometry,
  DoubleSide,
  type Material,
  Mesh,
  ShaderMaterial,
} from 'three';
import { airUniforms, sharedUniforms } from '../../assets/air';
import { createWorldMaterial } from '../../assets/materials';
import { sharedMaterial } from '../../dressing/propAssets';
import { mottleTexture } from '../mottle';
import { type Mould, mouldsOf } from '../moulds';

const SURFACE = 17; // yards above the court
/** The round that it swims: clear of the walls' corners, fins and all. */
const ROUND = { radius: 60, height: 8.6, pace: 0.062, size: 1.12 };

/** Waves from below: a net of light that never lies still. */
const surfaceMaterial = (): Material =>
  new ShaderMaterial({
    uniforms: { uTime: sharedUniforms.uTime, uMottle: { value: mottleTexture() } },
    vertexShader: /* glsl */ `
      varying vec3 vPlace, vSeen;
      void main() {
        vPlace = position;
        vec4 seen = modelViewMatrix * vec4(position, 1.0);
        vSeen = seen.xyz;
        gl_Position = projectionMatrix * seen;
      }`,
    fragmentShader: /* glsl */ `
      uniform float uTime;
      uniform sampler2D uMottle;
      varying vec3 vPlace, vSeen;
      void main() {
        vec2 p = vPlace.xz, sway = vec2(sin(0.09 * p.y + 0.5 * uTime), cos(0.1 * p.x + 0.4 * uTime));
        float first = texture2D(uMottle, 0.019 * (p + 1.6 * sway) + 0.005 * uTime).b;
        float second = texture2D(uMottle, 0.026 * (p.yx - 1.4 * sway) - 0.004 * uTime).b;
        float net = min(first, second) + 0.3 * first * second, away = length(vSeen);
        gl_FragColor = vec4(vec3(0.5, 0.95, 0.88) * (0.1 + 1.5 * net) * exp(-0.009 * away), 1.0);
        #include <tonemapping_fragment>
        #include <colorspace_fragment>
      }`,
    transparent: true,
    depthWrite: false,
    side: DoubleSide,
    blending: AdditiveBlending,
  });

export function seaAbout(): Mesh[] {
  const surface = new CircleGeometry(420, 24).rotateX(Math.PI / 2).translate(0, SURFACE, 0);
  const ground = new CircleGeometry(260, 40).rotateX(-Math.PI / 2).translate(0, -0.3, 0);
  return [
    Object.assign(new Mesh(surface, sharedMaterial('court:surface', surfaceMaterial)), { renderOrder: 3 }),
    new Mesh(
      ground,
      sharedMaterial('court:seabed', () => createWorldMaterial({ color: 0x5a7468, roughness: 1 })),
    ),
  ];
}

/** It swims by its own shader: bent along its round, with a wave that runs to its tail. */
const swimmerMaterial = (): Material =>
  new ShaderMaterial({
    uniforms: { uTime: sharedUniforms.uTime, uFog: airUniforms.uFog, uAirReach: airUniforms.uAirReach },
    vertexShader: /* glsl */ `
      attribute vec3 color;
      attribute float aGlow;
      uniform float uTime;
      varying vec3 vColour, vSeen;
      varying float vGlow;
      void main() {
        vec3 at = ${ROUND.size.toFixed(2)} * position;
        at.x += 2.1 * smoothstep(8.0, -20.0, position.z) * sin(0.17 * position.z + 0.9 * uTime);
        float turn = ${ROUND.pace} * uTime + at.z / ${ROUND.radius.toFixed(1)};
        vec2 out2 = vec2(sin(turn), cos(turn));
        float height = ${ROUND.height.toFixed(1)} + 1.6 * sin(0.21 * uTime);
        // It leans into the curve, so that one sees its back.
        vec3 place = vec3(out2 * (${ROUND.radius.toFixed(1)} - at.x + 0.16 * at.y), height + at.y + 0.16 * at.x).xzy;
        place.z += 2.0;
        vec3 facing = vec3(normal.z * out2.y - normal.x * out2.x, normal.y, -normal.z * out2.x - normal.x * out2.y);
        vColour = color * mix(vec3(0.09, 0.13, 0.17), vec3(0.8, 1.05, 1.1), pow(max(0.0, 0.5 + 0.5 * facing.y), 1.4));
        vGlow = aGlow;
        vec4 seen = modelViewMatrix * vec4(place, 1.0);
        vSeen = seen.xyz;
        gl_Position = projectionMatrix * seen;
      }`,
    fragmentShader: /* glsl */ `
      uniform vec3 uFog, uAirReach;
      varying vec3 vColour, vSeen;
      varying float vGlow;
      void main() {
        float away = length(vSeen), air = 1.0 - exp(-0.9 * max(0.0, away - uAirReach.x) / uAirReach.y);
        // Before a lens that has gone through the wall it gives way.
        if (smoothstep(12.0, 24.0, away) < fract(52.9829189 * fract(dot(gl_FragCoord.xy, vec2(0.06711056, 0.00583715))))) discard;
        gl_FragColor = vec4(mix(mix(vColour, vec3(0.55, 1.5, 1.25), vGlow), uFog, 0.62 * air * (1.0 - 0.6 * vGlow)), 1.0);
        #include <tonemapping_fragment>
        #include <colorspace_fragment>
      }`,
  });

const joined = (parts: readonly Mould[], list: (part: Mould) => ArrayLike<number>): Float32Array =>
  Float32Array.from(parts.flatMap((part) => Array.from(list(part))));

export function leviathan(): Mesh {
  const parts = mouldsOf('leviathan') ?? [];
  let corners = 0;
  const indices = parts.flatMap(({ positions, indices }) => {
    const first = corners;
    corners += positions.length / 3;
    return Array.from(indices, (corner) => first + corner);
  });
  const geometry = new BufferGeometry()
    .setAttribute(
      'position',
      new BufferAttribute(
        joined(parts, ({ positions }) => positions),
        3,
      ),
    )
    .setAttribute(
      'normal',
      new BufferAttribute(
        joined(parts, ({ normals }) => normals),
        3,
      ),
    )
    .setAttribute(
      'color',
      new BufferAttribute(
        joined(parts, ({ colours }) => colours),
        3,
      ),
    )
    .setAttribute(
      'aGlow',
      new BufferAttribute(
        joined(parts, ({ stuff, positions }) => new Array(positions.length / 3).fill(stuff === 'glow' ? 1 : 0)),
        1,
      ),
    )
    .setIndex(indices);
  return Object.assign(new Mesh(geometry, sharedMaterial('court:leviathan', swimmerMaterial)), {
    frustumCulled: false,
  });
}
