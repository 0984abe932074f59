// The lake, which stands upright where the walls are open and doesn't come in. It is one sheet before each opening; what
// lies behind it is worked out along the way that one looks.

import { BufferGeometry, Float32BufferAttribute, type Material, Mesh } from 'three';
import { cryptHallLayout } from '../../../game/content/instances/halls';
import { sharedMaterial } from '../../dressing/propAssets';
import { FIRST_ROW, SILT } from '../flooded/seaLight';
import { mottleTexture } from '../mottle';
import { createWater } from '../water';
import { SEA_GATE, SEA_WINDOWS } from './seaWindows';
import { watchShader, watchTexture } from './watch';

const { wallX, zMax } = cryptHallLayout;
/** Yards to where each ends, behind what frames it. */
const TOP = { window: 8, gate: 15 };

/** Behind the first row: yards from the wall, and from man to man. */
const RANKS = [
  [13.5, 2.7],
  [8.4, 3],
  [4.6, 3.4],
] as const;

const seaShader = /* glsl */ `
  uniform sampler2D uMottle;
  ${watchShader}
  const vec3 DEEP = vec3(0.004, 0.034, 0.032), SUNLIT = vec3(0.11, 0.5, 0.36), GATE = vec3(0.4, 0.95, 0.5), GROUND = vec3(0.09, 0.2, 0.13);
  void file(vec2 at, vec2 way, float ground, float depth, float row, float step, inout vec3 colour) {
    if (depth > ground) return;
    vec2 man = rank(at + way * depth - vec2(0.0, ${SILT}), row, step, 0.05 + 0.018 * depth);
    float seen = exp(-0.1 * depth);
    colour = mix(colour, mix(DEEP * 2.2, vec3(0.002, 0.013, 0.014), seen), man.x * (0.35 + 0.65 * seen));
    colour += vec3(0.55, 1.0, 0.7) * man.y * man.y * seen * 1.4;
  }
  vec4 water(vec3 toward) {
    float first = floor(vWater.z + 0.5);
    vec2 out2 = vWater.xy, along = abs(out2.yx), at = vec2(dot(vPlace.xz, along), vPlace.y);
    vec2 stir = texture2D(uMottle, vec2(0.05, 0.035) * at + vec2(0.004, -0.011) * uTime).rg - vec2(0.46);
    vec3 bent = refract(toward, normalize(vec3(-out2.x, 0.0, -out2.y) + 0.22 * vec3(stir.x * along.x, stir.y, stir.x * along.y)), 0.75);
    // For each yard further out.
    vec2 way = vec2(dot(bent.xz, along), bent.y) / max(0.2, dot(bent.xz, out2));
    float ground = way.y < -0.002 ? max(0.0, (at.y - ${SILT}) / -way.y) : 99.0;
    float high = at.y + 6.0 * way.y;
    vec3 colour = mix(DEEP, first > 4.5 ? GATE : SUNLIT, pow(clamp((high + 2.5) / 17.0, 0.0, 1.0), 1.5));
    // Light falls through it in shafts.
    vec2 shaft = at + 8.0 * way;
    float ray = texture2D(uMottle, vec2(0.034 * (shaft.x + 0.3 * shaft.y) + 0.0025 * uTime + 0.37 * first, 0.004 * shaft.y + 0.002 * uTime)).r;
    colour *= 0.5 + 1.9 * smoothstep(0.42, 0.66, ray);
    vec2 bed = vec2(at.x + way.x * min(ground, 40.0), min(ground, 40.0));
    float net = texture2D(uMottle, 0.1 * bed + 0.006 * uTime).b;
    vec3 silt = GROUND * (0.3 + 0.5 * texture2D(uMottle, 0.07 * bed).r + 0.9 * net);
    colour = mix(colour, silt, exp(-0.13 * ground));
    ${RANKS.map(([depth, step], k) => `file(at, way, ground, ${depth.toFixed(1)}, ${11 + k}.0 + first, ${step.toFixed(1)}, colour);`).join('\n    ')}
    file(at, way, ground, 1.3, first, ${FIRST_ROW.step.toFixed(1)}, colour);
    // It trembles where it stands.
    float skin = texture2D(uMottle, vec2(0.11 * at.x, 0.02 * at.y + 0.05 * uTime)).g * texture2D(uMottle, vec2(0.3 * at.x, 0.05 * at.y + 0.11 * uTime)).r;
    colour += vec3(0.12, 0.3, 0.24) * smoothstep(0.3, 0.42, skin) * (0.12 + 1.2 * exp(-1.5 * at.y));
    // It shines through the air before it.
    float far = max(0.0, length(vSeen) - uAirReach.x) / uAirReach.y;
    return vec4(colour * (1.0 + 4.0 * far), 1.0);
  }`;

const seaMaterial = (): Material =>
  sharedMaterial('water:standing', () =>
    createWater({
      corner: 'vec4',
      uniforms: { uMottle: { value: mottleTexture() }, uWatch: { value: watchTexture() } },
      shader: seaShader,
    }),
  );

/** Seen from within only. */
export function standingSea(): Mesh {
  const positions: number[] = [];
  const waters: number[] = [];
  const indices: number[] = [];
  const stand = (x0: number, z0: number, x1: number, z1: number, top: number, out: readonly number[], row: number) => {
    const first = positions.length / 3;
    positions.push(x0, 0, z0, x1, 0, z1, x1, top, z1, x0, top, z0);
    for (let corner = 0; corner < 4; corner++) waters.push(out[0], out[1], row, 0);
    indices.push(first, first + 1, first + 2, first, first + 2, first + 3);
  };
  const half = SEA_WINDOWS.length / 2;
  for (const z of SEA_WINDOWS.middles) {
    stand(-wallX, z + half, -wallX, z - half, TOP.window, [-1, 0], FIRST_ROW.left);
    stand(wallX, z - half, wallX, z + half, TOP.window, [1, 0], FIRST_ROW.right);
  }
  stand(SEA_GATE, zMax, -SEA_GATE, zMax, TOP.gate, [0, 1], FIRST_ROW.gate);
  const geometry = new BufferGeometry()
    .setAttribute('position', new Float32BufferAttribute(positions, 3))
    .setAttribute('aWater', new Float32BufferAttribute(waters, 4))
    .setIndex(indices);
  return new Mesh(geometry, seaMaterial());
}
