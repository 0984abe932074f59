// Molten rock in its beds, and the smoke over it and over the cones.

import {
  BufferGeometry,
  CircleGeometry,
  Float32BufferAttribute,
  Group,
  type Material,
  Mesh,
  MeshBasicMaterial,
} from 'three';
import { distXZ, type Pos } from '../../../game/content/shared/geometry';
import { hash01 } from '../../../game/content/shared/noise';
import { FULL_TURN } from '../../../game/content/shared/numbers';
import {
  channelBed,
  LAVA,
  type LavaChannel,
  lavaChannels,
  lavaPools,
  poolBed,
  volcanoCones,
} from '../../../game/content/terrain/forms/volcanoes';
import { terrainHeight } from '../../../game/content/terrain/lattice';
import { pointAtBearing } from '../../../game/content/towns/plan';
import { sharedUniforms } from '../../assets/air';
import { patchShader, patchZoneHaze, spliceChunks } from '../../assets/worldMaterial';
import { lightSite, registerLightAnchors } from '../../look/nightLights';
import type { FeatureBuilder } from '../biomeFeatures';
import { buildPlumes, plumeLooks } from '../flames';
import { mergeAll } from '../merging/geometry';
import { glowBrightness } from '../town/townMaterials';
import type { ZoneFeature } from '../zoneFeature';

type PlumeLook = Parameters<typeof buildPlumes>[1];
const soot = { day: 0x3a302e, night: 0x40201c, additive: false };
const POOL_SMOKE: PlumeLook = { ...soot, count: 5, rise: 9, spread: 2, size: [1.5, 5], seconds: 11, opacity: 0.3 };
const CONE_SMOKE: PlumeLook = {
  ...soot,
  count: 40,
  rise: 75,
  spread: 12,
  size: [11, 42],
  seconds: 36,
  opacity: 0.6,
  seenTo: 900,
};
const CONE_FIRE: PlumeLook = {
  count: 14,
  rise: 20,
  spread: 4,
  size: [13, 7],
  seconds: 6,
  opacity: 0.4,
  day: 0xff4a10,
  night: 0xff5a18,
  additive: true,
  seenTo: 900,
};
const LAVA_LIGHT = { radius: 24, color: 0xff5a1e, intensity: 150, flicker: 0.5 };
const VENT_SPACING = 30; // square yards of lava to one

// Plates of crust drift on it. The cracks between them glow, and here and there the plates have melted.
const crust = /* glsl */ `
uniform float uTime, uHeat;
varying vec2 vLava;
vec2 lavaChance(vec2 cell) {
  vec3 p = fract(cell.xyx * vec3(0.1031, 0.103, 0.0973));
  p += dot(p, p.yxz + 33.33);
  return fract((p.xx + p.yz) * p.zy);
}
vec3 lavaAt(vec2 place) {
  vec2 p = place * 0.42 + 0.22 * sin(place.yx * 0.7 + 0.3 * uTime) + uTime * vec2(-0.03, 0.045);
  float first = 9.0, second = 9.0, own = 0.0;
  for (int n = 0; n < 9; n++) {
    vec2 cell = floor(p) + vec2(n % 3 - 1, n / 3 - 1), chance = lavaChance(cell);
    float away = distance(p, cell + chance);
    if (away < first) { second = first; first = away; own = chance.x; }
    else second = min(second, away);
  }
  float molten = 0.5 + 0.25 * (sin(place.x * 0.23 + 0.21 * uTime) + sin(place.y * 0.31 - 0.17 * uTime));
  float heat = 1.0 - smoothstep(0.0, 0.16 + 0.75 * molten * molten + 0.2 * own, second - first);
  vec3 glow = mix(vec3(0.75, 0.045, 0.005), vec3(1.0, 0.42, 0.04), heat * heat * (0.4 + 0.6 * molten));
  return mix(vec3(0.035, 0.014, 0.012) * (0.6 + own), glow * uHeat, smoothstep(0.0, 0.7, heat));
}`;

function createLavaMaterial(): Material {
  return patchShader(patchZoneHaze(new MeshBasicMaterial({ name: 'lavaGlow' })), 'lava', (shader) => {
    shader.uniforms.uTime = sharedUniforms.uTime;
    shader.uniforms.uHeat = { value: 0.8 * glowBrightness() };
    shader.vertexShader = spliceChunks(shader.vertexShader, 'after', {
      common: 'varying vec2 vLava;',
      begin_vertex: 'vLava = position.xz;',
    });
    shader.fragmentShader = spliceChunks(shader.fragmentShader, 'after', {
      common: crust,
      color_fragment: 'diffuseColor.rgb = lavaAt(vLava);',
    });
  });
}

function disc({ x, y, z }: Pos, radius: number): BufferGeometry {
  return new CircleGeometry(radius, 24)
    .rotateX(-Math.PI / 2)
    .translate(x, y, z)
    .deleteAttribute('uv')
    .deleteAttribute('normal');
}

/** A band with a disc at every bend. Its pattern comes from the place, so where they overlap nothing shows. */
function ribbon(channel: LavaChannel): BufferGeometry[] {
  const half = channelBed(channel) + LAVA.underBanks;
  const bends = channel.path.map(({ x, z, h }) => ({ x, y: h + LAVA.depth, z }));
  const legs = bends.slice(1).map((to, leg) => {
    const from = bends[leg];
    const [asideX, asideZ] = [to.z - from.z, from.x - to.x].map((part) => (part * half) / distXZ(from, to));
    const corners = [from, to].flatMap(({ x, y, z }) => [x - asideX, y, z - asideZ, x + asideX, y, z + asideZ]);
    return new BufferGeometry()
      .setAttribute('position', new Float32BufferAttribute(corners, 3))
      .setIndex([0, 2, 1, 1, 2, 3]);
  });
  return [...legs, ...bends.map((bend) => disc(bend, half))];
}

export function buildLava(seed: number): ZoneFeature {
  const pools = lavaPools.map((pool) => ({ ...pool, y: pool.h + LAVA.depth }));
  const surface = mergeAll([
    ...pools.map((pool) => disc(pool, poolBed(pool) + LAVA.underBanks)),
    ...lavaChannels.flatMap(ribbon),
  ]);
  const vents = pools.flatMap((pool) =>
    Array.from({ length: Math.round((Math.PI * pool.r ** 2) / VENT_SPACING) }, (_, n) => ({
      ...pointAtBearing(pool, FULL_TURN * hash01(n, pool.x, 4420), pool.r * Math.sqrt(hash01(n, pool.z, 4421))),
      y: pool.y,
    })),
  );
  const mouths = volcanoCones
    .filter(({ craterR }) => craterR > 0)
    .map(({ x, z, craterD }) => ({ x, y: terrainHeight(x, z, seed) + 0.6 * craterD, z }));
  const bends = lavaChannels.flatMap(({ path }) => path.slice(1, -1).map(({ x, z, h }) => ({ x, y: h, z })));
  registerLightAnchors(
    'lava',
    [...pools, ...bends].map(({ x, y, z }) => lightSite(x, y + 6, z, LAVA_LIGHT)),
  );

  const group = Object.assign(new Group(), { name: 'lava' }).add(
    new Mesh(surface ?? undefined, createLavaMaterial()),
    buildPlumes(vents, plumeLooks.sparks),
    buildPlumes(vents, POOL_SMOKE),
    buildPlumes(mouths, CONE_FIRE),
    buildPlumes(mouths, CONE_SMOKE),
  );
  return { group };
}

export const lava: FeatureBuilder = { build: buildLava };
