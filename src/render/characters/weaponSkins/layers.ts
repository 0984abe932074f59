// What a weapon skin wears over its metal. Every particle is moved by the graphics card, from what it was given once.
import {
  AdditiveBlending,
  type Box3,
  BufferAttribute,
  BufferGeometry,
  CatmullRomCurve3,
  Color,
  CustomBlending,
  DoubleSide,
  Group,
  type IUniform,
  type Material,
  Mesh,
  type Object3D,
  OneFactor,
  Points,
  ShaderMaterial,
  Sprite,
  SpriteMaterial,
  type Texture,
  Vector3,
} from 'three';
import { lerp } from '../../../game/content/shared/numbers';
import { meshesOf } from '../skinning';
import { softDot } from './softDot';
import { star4 } from './sprites';

type Span = readonly [low: number, high: number];
type Triple = readonly [number, number, number];

/** A point of the weapon, in shares of its own box: `yF` from the grip's end to the tip. */
export interface Anchor {
  xF?: number;
  yF?: number;
  zF?: number;
}

export interface LayerRecords {
  motes: {
    at: Anchor;
    count: number;
    heroCount?: number;
    radius: Span;
    speed: Span;
    tilt: number;
    size: Span;
    heroSize?: number;
    bob?: number;
    colorA: number;
    colorB: number;
    opacity?: number;
  };
  drift: {
    line: readonly [Anchor, Anchor];
    count: number;
    spread: Triple;
    vel: Triple;
    life: Span;
    size: Span;
    swirl?: number;
    grow?: number;
    colorA: number;
    colorB: number;
    opacity?: number;
  };
  twinkles: { surface: { count: number; yMinF?: number }; size: Span; rate: Span; color: number; star?: boolean };
  aurora: {
    helix?: { from: Anchor; to: Anchor; turns: number; radius: number; phase?: number };
    arc?: { center: Anchor; radius: number; fromDeg: number; toDeg: number };
    width: number;
    amp?: number;
    speed?: number;
    opacity?: number;
  };
  coreSprite: { at: Anchor; color: number; size: number; opacity?: number; flare?: number; hz?: number };
}
export type FxRecord = { [Kind in keyof LayerRecords]: { kind: Kind } & LayerRecords[Kind] }[keyof LayerRecords];

export interface FxLayer {
  kind: string;
  node: Object3D | null;
  mats: Material[];
  update?(elapsed: number): void;
  dispose?(): void;
}

const drawn = ([low, high]: Span): number => lerp(low, high, Math.random());
const sway = (reach: number): number => (Math.random() * 2 - 1) * reach;

export const anchorOf = ({ min, max }: Box3, { xF = 0.5, yF = 0.5, zF = 0.5 }: Anchor = {}): Vector3 =>
  new Vector3(lerp(min.x, max.x, xF), lerp(min.y, max.y, yF), lerp(min.z, max.z, zF));

const AHEAD_LEAST = '0.15';
/** Until the renderer says how tall its picture is. */
const FIRST_SCALE = 600;
const premultiplied = {
  transparent: true,
  depthWrite: false,
  blending: CustomBlending,
  blendSrc: OneFactor,
  blendDst: OneFactor,
} as const;

interface Cloud {
  map: Texture;
  opacity: number;
  uniforms?: Record<string, IUniform>;
  /** Sets `place` (vec3), `size` and `shade` (vec4: colour and strength) from `uTime` and what each particle was given. */
  motion: string;
}

/** `motion` knows what a particle is given by the same names. */
type Particle = { position: readonly number[] } & Record<string, number | readonly number[]>;

const TYPES = ['', 'float', 'vec2', 'vec3'];

function cloud({ map, opacity, uniforms, motion }: Cloud, particles: readonly Particle[]): Points {
  const geometry = new BufferGeometry();
  const given: string[] = [];
  for (const name of Object.keys(particles[0])) {
    const values = particles.flatMap((particle) => particle[name]);
    const width = values.length / particles.length;
    geometry.setAttribute(name, new BufferAttribute(new Float32Array(values), width));
    // The renderer names places by itself.
    if (name !== 'position') given.push(`attribute ${TYPES[width]} ${name};`);
  }
  const material = new ShaderMaterial({
    ...premultiplied,
    uniforms: {
      uTime: { value: 0 },
      uScale: { value: FIRST_SCALE },
      uMap: { value: map },
      uOpacity: { value: opacity },
      uColorA: { value: new Color() },
      uColorB: { value: new Color() },
      ...uniforms,
    },
    vertexShader: `${given.join('\n')}
      uniform float uTime; uniform float uScale; uniform vec3 uColorA; uniform vec3 uColorB; uniform vec2 uShape;
      varying vec4 vShade;
      void main() {
        vec3 place = position; float size = 0.0; vec4 shade = vec4(1.0);
        ${motion}
        vShade = shade;
        vec4 seen = modelViewMatrix * vec4(place, 1.0);
        gl_Position = projectionMatrix * seen;
        gl_PointSize = size * uScale / max(${AHEAD_LEAST}, -seen.z);
      }`,
    fragmentShader: `uniform sampler2D uMap; uniform float uOpacity; varying vec4 vShade;
      void main() {
        float strength = texture2D(uMap, gl_PointCoord).a * vShade.a * uOpacity;
        gl_FragColor = vec4(vShade.rgb * strength, strength);
      }`,
  });
  const points = new Points(geometry, material);
  points.frustumCulled = false;
  return points;
}

const colors = (a: number, b: number) => ({ uColorA: { value: new Color(a) }, uColorB: { value: new Color(b) } });
const pointLayer = (kind: string, points: Points): FxLayer => ({
  kind,
  node: points,
  mats: [points.material as Material],
});

function motes(box: Box3, record: LayerRecords['motes']): FxLayer {
  const { at, count, heroCount = 0, radius, speed, tilt, size, heroSize = size[1], bob = 0.03 } = record;
  const centre = anchorOf(box, at).toArray();
  const pace: Span = [Math.abs(speed[0]), Math.abs(speed[1])];
  const particles = Array.from({ length: count + heroCount }, (_, index) => {
    const isHero = index < heroCount;
    return {
      position: centre,
      reach: drawn(radius) * (isHero ? 1.06 : 1),
      start: Math.random() * 2 * Math.PI,
      turning: drawn(pace) * Math.sign(speed[0] || 1) * (isHero ? 0.8 : 1),
      tilts: [sway(tilt), sway(tilt)],
      breadth: isHero ? heroSize : drawn(size),
      tint: isHero ? 0.15 : Math.random(),
      seed: Math.random(),
      rise: bob * drawn([0.5, 1.5]),
      depth: drawn([0.82, 1]),
    };
  });
  const motion = `float angle = start + uTime * turning;
    vec3 at = vec3(cos(angle) * reach, 0.0, sin(angle) * reach * depth);
    at.yz = mat2(cos(tilts.x), sin(tilts.x), -sin(tilts.x), cos(tilts.x)) * at.yz;
    at.xy = mat2(cos(tilts.y), sin(tilts.y), -sin(tilts.y), cos(tilts.y)) * at.xy;
    at.y += sin(0.9 * uTime + 6.2832 * seed) * rise;
    place += at; size = breadth;
    float twinkle = 0.7 + 0.3 * sin(uTime * (1.5 + 2.5 * seed) + 40.0 * seed);
    shade = vec4(mix(uColorA, uColorB, tint) * twinkle, 1.0);`;
  const look = { map: star4(), opacity: record.opacity ?? 1, uniforms: colors(record.colorA, record.colorB) };
  return pointLayer('motes', cloud({ ...look, motion }, particles));
}

function drift(box: Box3, record: LayerRecords['drift']): FxLayer {
  const { line, count, spread, vel, life, size, swirl = 0.05, grow = 0 } = record;
  const [from, to] = line.map((anchor) => anchorOf(box, anchor));
  const particles = Array.from({ length: count }, () => {
    const start = from.clone().lerp(to, Math.random()).toArray();
    return {
      position: start.map((value, axis) => value + sway(spread[axis])),
      velocity: vel.map((value) => value * drawn([0.7, 1.3])),
      lifetime: drawn(life),
      start: Math.random(),
      seed: Math.random(),
      breadth: drawn(size),
      swirl: swirl * drawn([0.5, 1.5]),
    };
  });
  const motion = `float cycle = fract(uTime / lifetime + start);
    float aside = swirl * cycle;
    place += velocity * cycle * lifetime;
    place.x += sin(0.7 * uTime + 6.2832 * seed + 4.0 * cycle) * aside;
    place.z += cos(0.6 * uTime + 4.71 * seed + 3.5 * cycle) * aside;
    size = breadth * (1.0 + uShape.x * cycle);
    float fade = smoothstep(0.0, 0.22, cycle) * (1.0 - smoothstep(0.55, 1.0, cycle));
    shade = vec4(mix(uColorA, uColorB, seed), fade);`;
  const uniforms = { ...colors(record.colorA, record.colorB), uShape: { value: [grow, 0] } };
  return pointLayer('drift', cloud({ map: softDot(), opacity: record.opacity ?? 0.5, uniforms, motion }, particles));
}

/** Evenly over the metal, by area. */
function surfacePoints(root: Object3D, count: number, floor: number): Vector3[] {
  root.updateWorldMatrix(true, true);
  const toRoot = root.matrixWorld.clone().invert();
  const triangles: { corners: Vector3[]; sum: number }[] = [];
  let total = 0;
  for (const mesh of meshesOf(root)) {
    const position = mesh.geometry.getAttribute('position');
    if (!position || mesh.userData.__vfx) continue;
    const { index } = mesh.geometry;
    const local = toRoot.clone().multiply(mesh.matrixWorld);
    for (let at = 0; at + 2 < (index ?? position).count; at += 3) {
      const corners = [0, 1, 2].map((corner) =>
        new Vector3().fromBufferAttribute(position, index ? index.getX(at + corner) : at + corner).applyMatrix4(local),
      );
      const [a, b, c] = corners;
      const area = b.clone().sub(a).cross(c.clone().sub(a)).length();
      if (area === 0 || Math.max(a.y, b.y, c.y) < floor) continue;
      total += area;
      triangles.push({ corners, sum: total });
    }
  }
  if (triangles.length === 0) return [];
  return Array.from({ length: count }, () => {
    const wanted = Math.random() * total;
    let [low, high] = [0, triangles.length - 1];
    while (low < high) {
      const middle = (low + high) >> 1;
      if (triangles[middle].sum < wanted) low = middle + 1;
      else high = middle;
    }
    const [a, b, c] = triangles[low].corners;
    let [u, v] = [Math.random(), Math.random()];
    if (u + v > 1) [u, v] = [1 - u, 1 - v];
    return a.clone().addScaledVector(b.clone().sub(a), u).addScaledVector(c.clone().sub(a), v);
  }).filter(({ y }) => y >= floor);
}

function twinkles(
  box: Box3,
  { surface, size, rate, color, star }: LayerRecords['twinkles'],
  root: Object3D,
): FxLayer | null {
  const floor = lerp(box.min.y, box.max.y, surface.yMinF ?? 0);
  const places = surfacePoints(root, surface.count, floor);
  if (places.length === 0) return null;
  const particles = places.map((place) => ({
    position: place.toArray(),
    phase: Math.random(),
    breadth: drawn(size),
    hurry: drawn(rate),
  }));
  // Rounding may put the wave below 0, whose power is no number.
  const motion = `float wave = clamp(0.5 + 0.5 * sin(6.2832 * (uTime * hurry + phase)), 0.0, 1.0);
    float shine = pow(wave, 9.0);
    size = breadth * (0.55 + 0.45 * shine);
    shade = vec4(uColorA, shine);`;
  const look = { map: star ? star4() : softDot(), opacity: 1, uniforms: colors(color, color) };
  return pointLayer('twinkles', cloud({ ...look, motion }, particles));
}

const PATH_POINTS = 13;
const RIBBON_SEGMENTS = 72;

function auroraPath(box: Box3, { helix, arc }: LayerRecords['aurora']): Vector3[] {
  const shares = Array.from({ length: PATH_POINTS }, (_, index) => index / (PATH_POINTS - 1));
  if (helix) {
    const [from, to] = [anchorOf(box, helix.from), anchorOf(box, helix.to)];
    return shares.map((share) => {
      const angle = (helix.phase ?? 0) + share * helix.turns * 2 * Math.PI;
      const { x, y, z } = from.clone().lerp(to, share);
      return new Vector3(x + Math.cos(angle) * helix.radius, y, z + Math.sin(angle) * helix.radius);
    });
  }
  if (!arc) return [];
  const centre = anchorOf(box, arc.center);
  return shares.map((share) => {
    const angle = (lerp(arc.fromDeg, arc.toDeg, share) * Math.PI) / 180;
    return new Vector3(centre.x + Math.sin(angle) * arc.radius, centre.y + Math.cos(angle) * arc.radius, centre.z);
  });
}

const AURORA = { uGold: new Color(0xffc860), uViolet: new Color(0x9a5cff), uTeal: new Color(0x4fe0c8) };

function aurora(box: Box3, record: LayerRecords['aurora']): FxLayer | null {
  const path = auroraPath(box, record);
  if (path.length < 2) return null;
  const curve = new CatmullRomCurve3(path);
  const { normals, binormals } = curve.computeFrenetFrames(RIBBON_SEGMENTS);
  const [place, along, corner, index]: number[][] = [[], [], [], []];
  for (let step = 0; step <= RIBBON_SEGMENTS; step++) {
    for (const side of [0, 1]) {
      const at = curve.getPointAt(step / RIBBON_SEGMENTS).addScaledVector(binormals[step], (side - 0.5) * record.width);
      place.push(...at.toArray());
      along.push(...normals[step].toArray());
      corner.push(step / RIBBON_SEGMENTS, side);
    }
    const first = step * 2;
    if (step < RIBBON_SEGMENTS) index.push(first, first + 1, first + 2, first + 1, first + 3, first + 2);
  }
  const geometry = new BufferGeometry().setIndex(index);
  geometry.setAttribute('position', new BufferAttribute(new Float32Array(place), 3));
  geometry.setAttribute('normal', new BufferAttribute(new Float32Array(along), 3));
  geometry.setAttribute('uv', new BufferAttribute(new Float32Array(corner), 2));
  const { amp = 0.04, speed = 0.5, opacity = 0.5 } = record;
  const material = new ShaderMaterial({
    ...premultiplied,
    side: DoubleSide,
    uniforms: {
      uTime: { value: 0 },
      uOpacity: { value: opacity },
      uWave: { value: [amp, speed] },
      ...Object.fromEntries(Object.entries(AURORA).map(([name, value]) => [name, { value }])),
    },
    vertexShader: `uniform float uTime; uniform vec2 uWave; varying vec2 vAt;
      void main() {
        vAt = uv;
        vec3 place = position + normal * uWave.x * sin(9.0 * uv.x + 4.0 * uWave.y * uTime);
        gl_Position = projectionMatrix * modelViewMatrix * vec4(place, 1.0);
      }`,
    fragmentShader: `uniform float uTime; uniform float uOpacity; uniform vec3 uGold; uniform vec3 uViolet; uniform vec3 uTeal;
      varying vec2 vAt;
      void main() {
        float turn = 1.0 - abs(2.0 * fract(1.4 * vAt.x - 0.1 * uTime) - 1.0);
        vec3 color = turn < 0.5 ? mix(uGold, uViolet, 2.0 * turn) : mix(uViolet, uTeal, 2.0 * turn - 1.0);
        float ends = pow(max(0.0, sin(3.14159 * vAt.x)), 0.75);
        float edge = pow(max(0.0, 1.0 - abs(2.0 * vAt.y - 1.0)), 1.6);
        float strength = ends * edge * (0.72 + 0.28 * sin(1.1 * uTime + 8.0 * vAt.x)) * uOpacity;
        gl_FragColor = vec4(color * strength, strength);
      }`,
  });
  const ribbon = new Mesh(geometry, material);
  ribbon.frustumCulled = false;
  return { kind: 'aurora', node: ribbon, mats: [material] };
}

function coreSprite(box: Box3, record: LayerRecords['coreSprite']): FxLayer {
  const { at, color, size, opacity = 0.8, flare = 0.5, hz = 0.7 } = record;
  const look = { color, transparent: true, depthWrite: false, blending: AdditiveBlending };
  const core = new Sprite(new SpriteMaterial({ ...look, map: softDot(), opacity }));
  const star = new Sprite(new SpriteMaterial({ ...look, map: star4(), opacity: opacity * 0.85 }));
  const group = new Group().add(core, star);
  group.position.copy(anchorOf(box, at));
  return {
    kind: 'coreSprite',
    node: group,
    mats: [core.material, star.material],
    update(elapsed) {
      const beat = 0.86 + 0.14 * Math.sin(2 * Math.PI * hz * elapsed);
      core.scale.setScalar(size * beat);
      star.scale.setScalar(size * (1 + flare) * (2 - beat));
      star.material.rotation = 0.22 * elapsed;
    },
  };
}

const builders: {
  [Kind in keyof LayerRecords]: (box: Box3, record: LayerRecords[Kind], root: Object3D) => FxLayer | null;
} = {
  motes,
  drift,
  twinkles,
  aurora,
  coreSprite,
};

export const buildLayer = (box: Box3, record: FxRecord, root: Object3D): FxLayer | null =>
  (builders[record.kind] as (box: Box3, record: FxRecord, root: Object3D) => FxLayer | null)(box, record, root);
