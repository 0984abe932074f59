// Runes and flags of the battleground as one sees them lie, stand and be carried.

import {
  AdditiveBlending,
  BufferGeometry,
  CircleGeometry,
  Color,
  CylinderGeometry,
  DoubleSide,
  ExtrudeGeometry,
  Float32BufferAttribute,
  Group,
  Mesh,
  MeshBasicMaterial,
  type Object3D,
  OctahedronGeometry,
  PointLight,
  Points,
  ShaderMaterial,
  Shape,
  Vector2,
} from 'three';
import {
  bgRuneTypes,
  fieldTeams,
  RUNE_TEMPLATE,
  RUNE_TYPES,
  type RuneType,
} from '../../game/content/contests/battleground';
import { FULL_TURN } from '../../game/content/shared/numbers';
import { graphicsProfile } from '../../game/settings/graphics';
import type { Entity } from '../../game/sim/world/entity';
import { sharedUniforms } from '../assets/air';
import { createWorldMaterial, markSharedGeometry } from '../assets/materials';
import { type Banner, buildBanners } from '../dressing/castles/banners';
import { Pile } from '../dressing/castles/stonework';
import { awaitsDressingModel, dressingModel } from '../dressing/dressingModels';
import { createFlameMaterial, flameGeometry, plumePixelHeight } from '../dressing/flames';
import { mergeAll } from '../dressing/merging/geometry';
import { patchSightHole } from '../dressing/merging/sightHole';
import { cachedForProfile, propMaterial, sharedMaterial } from '../dressing/propAssets';
import { bakeTemplatePieces } from '../dressing/zoneFeature';
import type { ObjectBody } from '../objectBodies';

const modelOf = (type: RuneType): string => `/models/runes/${type}.glb`;
export const RUNE_MODELS = RUNE_TYPES.map(modelOf);

// Yards.
const RUNE = { base: 0.95, gem: 1.25, gemSize: 1.15, height: 2.4, light: 1.5, reach: 9 };
const LIGHT = 7;
const GEM = { spin: 1.1, bob: 0.11, pace: 1.9 };

/** Motes rise in a spiral, glow like embers or turn in a shell. All of it moves in the vertex shader. */
const motes: Record<
  RuneType,
  { count: number; rise: number; radius: number; size: number; cycle: number; path: string }
> = {
  sprint: {
    count: 46,
    rise: 2.3,
    radius: 1,
    size: 0.16,
    cycle: 2.6,
    path: /* glsl */ `
        float life = fract(s.z + uTime * (0.7 + 0.6 * s.w) / uCycle), angle = TAU * (s.x + 3.4 * life);
        float r = uRadius * (0.4 + 0.6 * s.y) * (1.0 - 0.6 * life);
        place = vec3(cos(angle) * r, life * uRise, sin(angle) * r);
        alpha = smoothstep(0.0, 0.14, life) * (1.0 - smoothstep(0.55, 1.0, life));
        size *= 0.55 + 0.45 * (1.0 - life);`,
  },
  damage: {
    count: 40,
    rise: 2.1,
    radius: 0.7,
    size: 0.2,
    cycle: 1.9,
    path: /* glsl */ `
        float life = fract(s.z + uTime * (0.6 + 0.8 * s.w) / uCycle), climb = sqrt(life);
        float angle = TAU * s.x + 0.5 * sin(0.6 * uTime + TAU * s.z);
        float r = uRadius * (0.25 + 0.75 * s.y) * (0.6 + 0.9 * climb);
        place = vec3(cos(angle) * r, climb * uRise, sin(angle) * r);
        alpha = smoothstep(0.0, 0.1, life) * (1.0 - smoothstep(0.35, 1.0, life))
          * (0.55 + 0.45 * sin(uTime * (11.0 + 9.0 * s.w) + TAU * s.z));
        size *= 0.4 + 0.6 * (1.0 - climb);`,
  },
  defense: {
    count: 60,
    rise: 2.2,
    radius: 1.15,
    size: 0.13,
    cycle: 7,
    path: /* glsl */ `
        float angle = TAU * s.x + uTime * (0.5 + 0.8 * s.w) * TAU / uCycle, band = 0.15 + 0.85 * s.y;
        float r = uRadius * sqrt(max(0.0, 1.0 - 0.55 * band * band));
        place = vec3(cos(angle) * r, uRise * band, sin(angle) * r);
        alpha = 0.45 + 0.55 * pow(max(0.5 + 0.5 * sin(2.0 * angle + 1.3 * uTime), 0.0), 2.0);`,
  },
};

function moteMaterial(type: RuneType): ShaderMaterial {
  const { rise, radius, size, cycle, path } = motes[type];
  return new ShaderMaterial({
    name: `rune-motes-${type}`,
    uniforms: {
      uTime: sharedUniforms.uTime,
      uPixelHeight: plumePixelHeight,
      uRise: { value: rise },
      uRadius: { value: radius },
      uSize: { value: size },
      uCycle: { value: cycle },
      uColour: { value: new Color(bgRuneTypes[type].color) },
    },
    vertexShader: /* glsl */ `
      const float TAU = 6.2831853;
      attribute vec4 aSeed;
      uniform float uTime, uRise, uRadius, uSize, uCycle, uPixelHeight;
      varying float vAlpha;
      void main() {
        vec4 s = aSeed;
        vec3 place = vec3(0.0);
        float alpha = 1.0, size = uSize;
        ${path}
        vec4 seen = modelViewMatrix * vec4(place, 1.0);
        gl_Position = projectionMatrix * seen;
        gl_PointSize = uPixelHeight * projectionMatrix[1][1] * size / max(0.5, -seen.z);
        vAlpha = alpha;
      }`,
    fragmentShader: /* glsl */ `
      uniform vec3 uColour;
      varying float vAlpha;
      void main() {
        float out1 = 2.0 * length(gl_PointCoord - 0.5), glow = max(0.0, 1.0 - out1);
        gl_FragColor = vec4((uColour * 1.4 * glow + vec3(0.9) * pow(glow, 4.0)) * vAlpha, 1.0);
        #include <tonemapping_fragment>
        #include <colorspace_fragment>
      }`,
    transparent: true,
    depthWrite: false,
    blending: AdditiveBlending,
  });
}

const moteClouds = new Map<RuneType, BufferGeometry>();

function moteCloud(type: RuneType): Points {
  let geometry = moteClouds.get(type);
  if (!geometry) {
    const { count, rise, radius } = motes[type];
    // Steps of a sequence that covers the range evenly, whatever the count.
    const seeds = Array.from({ length: count }, (_, k) =>
      [0.7548777, 0.5698403, 0.381966, 0.8566749].map((step) => (0.5 + k * step) % 1),
    ).flat();
    geometry = new BufferGeometry()
      .setAttribute('position', new Float32BufferAttribute(new Float32Array(3 * count), 3))
      .setAttribute('aSeed', new Float32BufferAttribute(seeds, 4));
    geometry.computeBoundingSphere();
    if (geometry.boundingSphere) geometry.boundingSphere.radius = rise + radius;
    moteClouds.set(type, markSharedGeometry(geometry));
  }
  return Object.assign(
    new Points(
      geometry,
      sharedMaterial(`rune:motes:${type}`, () => moteMaterial(type)),
    ),
    { renderOrder: 4 },
  );
}

/** Half of a blade's outline, from its tip to its grip. */
const BLADE = [
  [0, 0.85],
  [0.13, 0.55],
  [0.13, -0.15],
  [0.34, -0.15],
  [0.34, -0.28],
  [0.09, -0.28],
  [0.09, -0.62],
];
const BLADE_DEPTH = 0.12;

function swordGlyphGeometry(): BufferGeometry {
  const left = BLADE.slice(1).map(([x, y]) => new Vector2(-x, y));
  const outline = new Shape([...BLADE.map(([x, y]) => new Vector2(x, y)), ...left.reverse()]);
  return new ExtrudeGeometry(outline, { depth: BLADE_DEPTH, bevelEnabled: false }).translate(0, 0, -BLADE_DEPTH / 2);
}

/** Where a glyph's file couldn't be had: a rune that lies ready must not look taken. */
function plainGlyph(type: RuneType): BufferGeometry {
  const shape = type === 'damage' ? swordGlyphGeometry() : new OctahedronGeometry(0.5);
  const white = new Float32Array(3 * shape.attributes.position.count).fill(1);
  return shape.setAttribute('color', new Float32BufferAttribute(white, 3));
}

/** The glyph, in the colour of its rune and a little of its own light. */
function runeGem(type: RuneType): Mesh {
  const geometry = cachedForProfile(`rune:shape:${type}`, () => {
    const model = dressingModel(modelOf(type));
    const merged = (model && mergeAll(bakeTemplatePieces(model).map((piece) => piece.geometry))) ?? plainGlyph(type);
    merged.computeBoundingBox();
    const { min, max } = merged.boundingBox ?? { min: { y: 0 }, max: { y: 0 } };
    return markSharedGeometry(merged.translate(0, -(min.y + max.y) / 2, 0));
  });
  const { color } = bgRuneTypes[type];
  const material = sharedMaterial(`rune:gem:${type}`, () =>
    createWorldMaterial({ color, vertexColors: true, roughness: 0.35, emissive: color, emissiveIntensity: 0.55 }),
  );
  return new Mesh(geometry, material);
}

const halo = markSharedGeometry(new CircleGeometry(1.5, 32).rotateX(-Math.PI / 2));

function haloMaterial(type: RuneType): ShaderMaterial {
  return new ShaderMaterial({
    uniforms: { uTime: sharedUniforms.uTime, uColour: { value: new Color(bgRuneTypes[type].color) } },
    vertexShader: /* glsl */ `
      varying vec2 vPlace;
      void main() {
        vPlace = position.xz;
        gl_Position = projectionMatrix * modelViewMatrix * vec4(position, 1.0);
      }`,
    fragmentShader: /* glsl */ `
      uniform float uTime;
      uniform vec3 uColour;
      varying vec2 vPlace;
      void main() {
        float r = length(vPlace), turn = atan(vPlace.y, vPlace.x) + 0.5 * uTime;
        float ring = smoothstep(0.05, 0.0, abs(r - 1.18)) * step(0.3, fract(turn * 12.0 / 6.2831853));
        float pool = pow(max(0.0, 1.0 - r / 1.5), 2.0) * (0.5 + 0.12 * sin(2.6 * uTime));
        gl_FragColor = vec4(uColour * (0.9 * ring + pool), 1.0);
        #include <tonemapping_fragment>
        #include <colorspace_fragment>
      }`,
    transparent: true,
    depthWrite: false,
    blending: AdditiveBlending,
    polygonOffset: true,
    polygonOffsetFactor: -2,
  });
}

const TONGUES = 7;
const PLATES = 3;

/** Flames lick about the blade. */
function flameRing(color: number): Mesh {
  const geometry = cachedForProfile('rune:shape:flames', () => {
    const tongues = Array.from({ length: TONGUES }, (_, k) =>
      flameGeometry(0xffe0a0, color)
        .scale(0.42, 0.62, 0.42)
        .translate(0, 0.28, 0.78)
        .rotateY((k / TONGUES) * FULL_TURN),
    );
    return markSharedGeometry(mergeAll(tongues) ?? new BufferGeometry());
  });
  return new Mesh(
    geometry,
    sharedMaterial('rune:flames', () => createFlameMaterial(color)),
  );
}

/** Plates of light stand guard about the shield. */
function plateRing(color: number): Mesh {
  const geometry = cachedForProfile('rune:shape:plates', () => {
    const arc = (0.62 * FULL_TURN) / PLATES;
    const plates = Array.from({ length: PLATES }, (_, k) =>
      new CylinderGeometry(0.98, 0.86, 0.62, 7, 1, true, (k / PLATES) * FULL_TURN, arc).translate(0, 1.2, 0),
    );
    return markSharedGeometry(mergeAll(plates) ?? new BufferGeometry());
  });
  const material = sharedMaterial(
    'rune:plates',
    (name) =>
      new MeshBasicMaterial({
        name,
        color,
        transparent: true,
        opacity: 0.34,
        blending: AdditiveBlending,
        depthWrite: false,
        side: DoubleSide,
        forceSinglePass: true,
      }),
  );
  return Object.assign(new Mesh(geometry, material), { renderOrder: 4 });
}

/** What each has beside its glyph and motes, and how its light beats. */
const characters: Record<RuneType, { around?: (color: number) => Mesh; turn: number; pulse(time: number): number }> = {
  sprint: { turn: 0, pulse: (time) => 0.9 + 0.18 * Math.sin(6.5 * time) },
  damage: {
    around: flameRing,
    turn: 0,
    pulse: (time) => 1 + 0.16 * Math.sin(11 * time) + 0.12 * Math.sin(17.3 * time),
  },
  defense: { around: plateRing, turn: 0.7, pulse: (time) => 1 + 0.3 * Math.sin(1.4 * time) },
};

const plainProp = (): ReturnType<typeof propMaterial> => propMaterial(new MeshBasicMaterial({ name: 'Stone' }), true);

function runeBase(): Mesh[] {
  const pile = cachedForProfile('rune:base', () => {
    const stones = new Pile();
    stones.add(new CylinderGeometry(RUNE.base, RUNE.base * 1.12, 0.3, 9).translate(0, 0, 0), 0x8c877c);
    stones.add(new CylinderGeometry(RUNE.base * 0.72, RUNE.base * 0.8, 0.2, 9).translate(0, 0.2, 0), 0xa8a292);
    const [{ geometry }] = stones.toMeshes(plainProp());
    return markSharedGeometry(geometry);
  });
  return [Object.assign(new Mesh(pile, plainProp()), { castShadow: true, receiveShadow: true })];
}

export interface RuneMarker {
  kind: 'rune';
  gem: Object3D;
  gemBaseY: number;
}
export interface FlagMarker {
  kind: 'flag';
  team: 0 | 1;
  color: number;
  /** Tilts and moves onto the carrier's back. */
  lean: Group;
}

function runeBody(color: number): ObjectBody | null {
  const type = RUNE_TYPES.find((name) => bgRuneTypes[name].color === color);
  if (type && awaitsDressingModel(modelOf(type))) return null;
  const root = new Group();
  root.add(...runeBase());
  if (!type) return { root, height: RUNE.height };
  const gem = runeGem(type);
  gem.scale.setScalar(RUNE.gemSize);
  const glow = new Mesh(
    halo,
    sharedMaterial(`rune:halo:${type}`, () => haloMaterial(type)),
  );
  glow.position.y = 0.34;
  root.add(gem, moteCloud(type), Object.assign(glow, { renderOrder: 3 }));
  const { around, turn, pulse } = characters[type];
  const rich = graphicsProfile().standardMaterials;
  const guard = rich && around ? around(color) : null;
  const light = rich ? new PointLight(color, LIGHT, RUNE.reach, 2) : null;
  if (guard) root.add(guard);
  if (light) {
    light.position.y = RUNE.light;
    light.userData.budgetDynamic = true; // it has a beat of its own
    root.add(light);
  }
  const marker: RuneMarker = { kind: 'rune', gem, gemBaseY: RUNE.gem };
  root.userData.bg = marker;
  return {
    root,
    height: RUNE.height,
    sync(_, { time, reducedMotion }) {
      const now = reducedMotion ? 0 : time;
      gem.rotation.y = GEM.spin * now;
      gem.position.y = marker.gemBaseY + GEM.bob * Math.sin(GEM.pace * now);
      if (guard) guard.rotation.y = turn * now;
      if (light) light.intensity = LIGHT * pulse(now);
    },
  };
}

const POLE = 3.5; // yards
const WOOD = 0x6a4c32;
const GOLD = 0xe0b04c;
const EMBLEM = 0xf4d888;
const CARRIERS_VIEW = 3.2; // yards

function flagBody(color: number): ObjectBody {
  const team = color === fieldTeams[1].color ? 1 : 0;
  const staff = new Pile();
  staff.add(new CylinderGeometry(0.05, 0.065, POLE, 7).translate(0, POLE / 2, 0), WOOD);
  staff.add(new CylinderGeometry(0.035, 0.035, 1.7, 6).rotateZ(Math.PI / 2).translate(0, POLE - 0.32, 0.05), WOOD);
  staff.add(new OctahedronGeometry(0.15).scale(0.7, 1.5, 0.7).translate(0, POLE + 0.16, 0), GOLD);
  for (const x of [-0.85, 0.85]) staff.add(new OctahedronGeometry(0.08).translate(x, POLE - 0.32, 0.05), GOLD);
  const cloth: Banner = { x: 0, y: POLE - 0.34, z: 0.06, width: 1.45, height: 2, flying: false, alongX: true };
  const banner = buildBanners([cloth], color, EMBLEM);
  // It hangs between its carrier and his camera.
  for (const material of [banner.material].flat()) patchSightHole(material, CARRIERS_VIEW);
  const lean = new Group().add(...staff.toMeshes(plainProp()), banner);
  const root = new Group().add(lean);
  const marker: FlagMarker = { kind: 'flag', team, color, lean };
  root.userData.bg = marker;
  return { root, height: POLE + 0.4 };
}

export function buildBattlegroundMarker({ templateId, color }: Entity): ObjectBody | null {
  const hex = color ?? 0xffffff;
  return templateId === RUNE_TEMPLATE ? runeBody(hex) : flagBody(hex);
}
