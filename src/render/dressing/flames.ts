// Flames, sparks and smoke. All of it moves in the vertex shader: once built it costs the page's thread nothing.

import {
  AdditiveBlending,
  BufferGeometry,
  Color,
  Float32BufferAttribute,
  LatheGeometry,
  type Material,
  MeshBasicMaterial,
  NormalBlending,
  Points,
  ShaderMaterial,
  Vector2,
} from 'three';
import type { Pos } from '../../game/content/shared/geometry';
import { hash01 } from '../../game/content/shared/noise';
import { sharedUniforms } from '../assets/air';
import { markSharedMaterial } from '../assets/materials';
import { patchShader, patchZoneHaze, spliceChunks } from '../assets/worldMaterial';
import { mergeAll } from './merging/geometry';
import { glowBrightness } from './town/townMaterials';

/** The foot of a flame stays put and its tip licks about, each instance to a beat of its own. */
export function patchLampFlame<M extends Material>(
  material: M,
  { baseY, height, tip = 0xffcd81 }: Span & { tip?: number },
): M {
  // Spliced into both shaders, since the two declarations must agree for the value to pass from
  // one to the other.
  const varyings = 'varying vec3 vFlame;';
  return patchShader(material, 'flame', (shader) => {
    // The shared uniform object itself and not a copy of its value: whatever advances it moves
    // every flame at once.
    shader.uniforms.uFlameTime = sharedUniforms.uTime;
    // The shader divides by the height, so a flat shape is given a tiny one instead of zero.
    shader.uniforms.uFlameSpan = { value: new Vector2(baseY, Math.max(height, 0.001)) };
    shader.uniforms.uFlameTip = { value: new Color(tip) };
    // Placed after `begin_vertex`, which declares `transformed`. The sway grows with the square of
    // `up`: the foot doesn't move, and halfway up it has a quarter of the tip's reach. An
    // instance's position shifts the phase, so that neighbours don't lick in step. The guttering
    // keeps the brightness between 0.82 and 1.
    shader.vertexShader = spliceChunks(shader.vertexShader, 'after', {
      common: `${varyings} uniform float uFlameTime; uniform vec2 uFlameSpan; uniform vec3 uFlameTip;`,
      begin_vertex: /* glsl */ `{
        float t = uFlameTime, up = clamp((position.y - uFlameSpan.x) / uFlameSpan.y, 0.0, 1.0), phase = 5.0 * (position.x + position.z);
        #ifdef USE_INSTANCING
          phase += dot(instanceMatrix[3].xyz, vec3(0.71, 0.13, 0.37));
        #endif
        transformed += uFlameSpan.y * up * up * vec3(
          0.16 * (0.6 * sin(3.7 * t + phase) + 0.4 * sin(6.1 * t + 1.7 * phase)),
          0.3 * (0.5 * sin(4.3 * t + 2.1 * phase) + 0.5),
          0.16 * (0.6 * cos(3.1 * t + 1.3 * phase) + 0.4 * cos(5.3 * t + phase)));
        float guttering = 0.5 * sin(12.0 * t + phase) + 0.5 * sin(19.0 * t + 2.3 * phase);
        vFlame = mix(vec3(1.0), uFlameTip, up) * (0.91 + 0.09 * guttering);
      }`,
    });
    // It has to come before `opaque_fragment`, which writes `outgoingLight` to the picture; any
    // later and the tint would have no effect.
    shader.fragmentShader = spliceChunks(spliceChunks(shader.fragmentShader, 'after', { common: varyings }), 'before', {
      opaque_fragment: 'outgoingLight *= vFlame;',
    });
  });
}

/**
 * Radius and height for a tongue one yard high, from foot to tip. The last radius is 0, which
 * closes the top; the foot stays open.
 */
const FLAME_PROFILE = [
  [0.16, 0],
  [0.24, 0.09],
  [0.265, 0.2],
  [0.24, 0.33],
  [0.18, 0.48],
  [0.115, 0.64],
  [0.055, 0.82],
  [0, 1],
];

/** Where a tongue stands, its height, and where its tip is blown to. */
const TONGUES = [
  { x: 0, z: 0, size: 0.95, lean: [0.05, -0.04] },
  { x: 0.19, z: 0.08, size: 0.6, lean: [0.1, 0.05] },
  { x: -0.16, z: -0.13, size: 0.72, lean: [-0.09, -0.07] },
  { x: -0.13, z: 0.18, size: 0.5, lean: [-0.08, 0.1] },
  { x: 0.1, z: -0.2, size: 0.46, lean: [0.06, -0.1] },
  { x: 0.05, z: 0.24, size: 0.34, lean: [0.03, 0.1] },
];

/**
 * Turns the profile into a solid, then bends it toward `lean` and moves it to its place. Only x
 * and z change, so the heights remain true for the colours and for the shaders' spans.
 */
function tongueGeometry({ x, z, size, lean: [leanX, leanZ] }: (typeof TONGUES)[number]): BufferGeometry {
  // The tallest tongue, of size 0.95, is widest at a height of 0.19, with a radius of 0.8 * 0.265
  // * 0.95, about 0.2.
  const outline = FLAME_PROFILE.map(([r, y]) => new Vector2(0.8 * r * size, y * size));
  // Sizes 0.95 and 0.72 get nine sides, and the smaller ones seven.
  const tongue = new LatheGeometry(outline, size > 0.7 ? 9 : 7);
  const { position } = tongue.attributes;
  for (let corner = 0; corner < position.count; corner++) {
    // From 0 at the foot to 1 at the tip, squared so that the foot stands upright: halfway up, a
    // tongue has only a quarter of its lean.
    const bend = (position.getY(corner) / size) ** 2;
    position.setX(corner, position.getX(corner) + x + leanX * bend);
    position.setZ(corner, position.getZ(corner) + z + leanZ * bend);
  }
  return tongue;
}

/** Tongues that are yellow at the foot and red at the tip, or between two other colours. */
export function flameGeometry(foot = 0xffd060, end = 0xff5a18): BufferGeometry {
  const geometry = mergeAll(TONGUES.map(tongueGeometry)) ?? new BufferGeometry();
  const { position } = geometry.attributes;
  // Goes by height above the ground and not along each tongue. The end colour is reached at 0.8,
  // so the tallest tongue is wholly red above that, while the smallest, 0.34 high, gets only 0.425
  // of the way.
  const shadeAt = (corner: number) =>
    new Color(foot).lerp(new Color(end), Math.min(1, 1.25 * position.getY(corner))).toArray();
  return geometry.setAttribute(
    'color',
    new Float32BufferAttribute(Array.from({ length: position.count }, (_, corner) => shadeAt(corner)).flat(), 3),
  );
}

/**
 * Measured in the geometry's own coordinates, before any instance is placed or scaled, because the
 * shaders compare it with the raw `position`.
 */
interface Span {
  baseY: number;
  height: number;
}

/** Bright at its heart, red at its rim, and frayed where it licks up: its edges are cut by how far they turn away. */
function patchTongues<M extends Material>(material: M, { baseY, height }: Span): M {
  // The line break at the end is needed: it closes the shader comment, which would otherwise
  // swallow the uniform declared right after it.
  const varyings = 'varying vec3 vTongue; // how far it faces the lens; how far up; its beat\n';
  return patchShader(material, 'tongues', (shader) => {
    shader.uniforms.uTongueTime = sharedUniforms.uTime;
    shader.uniforms.uTongueSpan = { value: new Vector2(baseY, height) };
    // Placed after `project_vertex`, where `mvPosition` is ready. `normalMatrix` knows nothing of
    // instances, so the normal is first turned by the instance's own matrix.
    shader.vertexShader = spliceChunks(shader.vertexShader, 'after', {
      common: `${varyings} uniform vec2 uTongueSpan;`,
      project_vertex: /* glsl */ `{
        vec3 outward = normal;
        vTongue = vec3(0.0, clamp((position.y - uTongueSpan.x) / uTongueSpan.y, 0.0, 1.0), 9.0 * position.x + 7.0 * position.z);
        #ifdef USE_INSTANCING
          outward = mat3(instanceMatrix) * outward;
          vTongue.z += dot(instanceMatrix[3].xyz, vec3(0.71, 0.13, 0.37));
        #endif
        vTongue.x = abs(dot(normalize(normalMatrix * outward), normalize(mvPosition.xyz)));
      }`,
    });
    // A fragment is dropped when it turns too far from the lens for its height. At the foot
    // nothing is cut, as the limit there is 0; at the tip the limit swings between 0.24 and 0.84
    // with `lick`. What is left blends from the rim's colour to a brighter heart.
    shader.fragmentShader = spliceChunks(
      spliceChunks(shader.fragmentShader, 'after', { common: `${varyings} uniform float uTongueTime;` }),
      'before',
      {
        opaque_fragment: /* glsl */ `{
          float up = vTongue.y;
          float lick = 0.6 * sin(11.0 * up - 6.5 * uTongueTime + vTongue.z) + 0.4 * sin(23.0 * up - 9.7 * uTongueTime - 1.7 * vTongue.z);
          float inside = vTongue.x - min(1.0, 1.6 * up) * (0.34 + 0.2 * up + 0.3 * lick);
          if (inside < 0.0) discard;
          vec3 rim = vColor.rgb * mix(0.2 + 0.8 * vColor.rgb, vec3(1.0), smoothstep(0.0, 0.85, inside + 0.9 - 1.6 * up));
          outgoingLight = diffuse * mix(rim, 1.2 * vColor.rgb + 0.02, smoothstep(0.3, 1.0, inside * (1.3 - 1.1 * up)));
        }`,
      },
    );
  });
}

/** `span` is where its shape stands that isn't one yard high. */
export function createFlameMaterial(tip?: number, span: Span = { baseY: 0, height: 1 }): Material {
  // The colour is a plain grey that scales the vertex colours. The brightness is read once, when
  // the material is made.
  const material = new MeshBasicMaterial({
    name: 'flame',
    vertexColors: true,
    color: new Color().setScalar(0.85 * glowBrightness()),
  });
  // `patchTongues` sets `outgoingLight` anew and `patchLampFlame` multiplies it, so the
  // multiplying must come second in the finished shader or the tip's tint is lost. A missing `tip`
  // falls back to the default there.
  return patchLampFlame(patchTongues(patchZoneHaze(material), span), { ...span, tip });
}

/** How tall the picture is, in pixels: points are sized by it. */
export const plumePixelHeight = { value: 720 };

/**
 * One look describes every speck of a plume; the shader works out the rest from a speck's age,
 * which runs from 0 to 1.
 */
interface PlumeLook {
  count: number;
  /** Yards. */
  rise: number;
  /**
   * How wide a speck has strayed from its column by the end of its life.
   */
  spread: number;
  /**
   * Yards across, blended evenly over the life.
   */
  size: [young: number, old: number];
  /**
   * The length of one life, after which the speck starts again at its place.
   */
  seconds: number;
  /**
   * The ceiling: fading by age and distance only lowers it.
   */
  opacity: number;
  day: number;
  night: number;
  additive: boolean;
  /** Yards at which it has faded. */
  seenTo?: number;
}

/**
 * These objects are also the keys of `plumeMaterials`. Pass them as they are, for a copy with
 * equal values would get a material of its own, and that would be kept too.
 */
export const plumeLooks = {
  sparks: {
    count: 14,
    rise: 2.6,
    spread: 0.5,
    size: [0.09, 0.03],
    seconds: 2.2,
    opacity: 1,
    day: 0xff9a3a,
    night: 0xffb050,
    additive: true,
  },
  smoke: {
    count: 12,
    rise: 5.5,
    spread: 0.6,
    size: [0.6, 2.4],
    seconds: 9,
    opacity: 0.3,
    day: 0xe8e4e0,
    night: 0x4a5270,
    additive: false,
  },
  campSmoke: {
    count: 8,
    rise: 3.4,
    spread: 0.4,
    size: [0.35, 1.3],
    seconds: 3.6,
    opacity: 0.3,
    day: 0xc0bab4,
    night: 0x42485c,
    additive: false,
    seenTo: 120,
  },
} satisfies Record<string, PlumeLook>;

/** Kept: the library forgets a shader with its last material, and links it anew in the next land where smoke rises. */
const plumeMaterials = new Map<PlumeLook, ShaderMaterial>();

/** Specks that rise from each place, drift with the wind and fade, over and over. */
export function buildPlumes(places: readonly Pos[], look: PlumeLook): Points {
  // Each place gets `look.count` points, all starting at the same position. `aSpeck` tells them
  // apart: its first number staggers the ages, its second gives the direction of the drift. With
  // 12 specks and 9 seconds, smoke sends one up about every 0.75 seconds.
  const specks = places.flatMap((place) => Array.from({ length: look.count }, (_, k) => ({ place, k })));
  const geometry = new BufferGeometry()
    .setAttribute(
      'position',
      new Float32BufferAttribute(
        specks.flatMap(({ place }) => [place.x, place.y, place.z]),
        3,
      ),
    )
    .setAttribute(
      'aSpeck',
      new Float32BufferAttribute(
        specks.flatMap(({ place, k }) => [(k + hash01(k, place.x, 1)) / look.count, hash01(k, place.z, 2)]),
        2,
      ),
    );
  geometry.computeBoundingSphere();
  // The sphere is taken from the starting points, but the shader lifts the specks far above them.
  // Without the margin, 7.9 yards for `smoke`, a plume would vanish as soon as its foot left the
  // view.
  if (geometry.boundingSphere) geometry.boundingSphere.radius += look.rise + look.size[1];

  // Plumes of one look share a material, so changing it for one changes them all.
  const material = plumeMaterials.get(look) ?? markSharedMaterial(createPlumeMaterial(look));
  plumeMaterials.set(look, material);
  return Object.assign(new Points(geometry, material), { renderOrder: 4 });
}

/**
 * A speck's width in pixels is its size in yards over its distance, scaled by the lens: 0.6 yards
 * at 10 yards, 720 pixels high and with a projection scale of 1, makes 21.6. Specks also fade out
 * between 5 and 2 yards from the lens, so that none fills the screen, and from 0.6 of `uSeenTo`
 * outward.
 */
function createPlumeMaterial(look: PlumeLook): ShaderMaterial {
  // The time, night and pixel height are shared objects, so a change to them reaches plumes
  // already built. The numbers from `look` are read here once.
  return new ShaderMaterial({
    uniforms: {
      uTime: sharedUniforms.uTime,
      uNight: sharedUniforms.uNight,
      uPixelHeight: plumePixelHeight,
      uPath: { value: [look.rise, look.spread, look.seconds, look.opacity] },
      uSize: { value: look.size },
      uSeenTo: { value: look.seenTo ?? 200 },
      uDay: { value: new Color(look.day) },
      uDark: { value: new Color(look.night) },
    },
    vertexShader: /* glsl */ `
      attribute vec2 aSpeck;
      uniform float uTime, uNight, uPixelHeight, uSeenTo;
      uniform vec4 uPath;
      uniform vec2 uSize;
      uniform vec3 uDay, uDark;
      varying vec4 vSpeck;
      void main() {
        float age = fract(uTime / uPath.z + aSpeck.x), turn = 6.283 * aSpeck.y + 3.0 * age;
        vec3 place = position + uPath.x * vec3(0.3 * age * age, age, 0.12 * age * age) + uPath.y * age * vec3(cos(turn), 0.0, sin(turn));
        vec4 seen = modelViewMatrix * vec4(place, 1.0);
        gl_Position = projectionMatrix * seen;
        gl_PointSize = 0.5 * uPixelHeight * projectionMatrix[1][1] * mix(uSize.x, uSize.y, age) / max(0.1, -seen.z);
        float shown = smoothstep(0.0, 0.1, age) * (1.0 - age) * smoothstep(2.0, 5.0, -seen.z) * (1.0 - smoothstep(0.6 * uSeenTo, uSeenTo, -seen.z));
        vSpeck = vec4(mix(uDay, uDark, uNight), uPath.w * shown);
      }`,
    fragmentShader: /* glsl */ `
      varying vec4 vSpeck;
      void main() {
        gl_FragColor = vec4(vSpeck.rgb, vSpeck.a * (1.0 - smoothstep(0.2, 0.5, length(gl_PointCoord - 0.5))));
        #include <tonemapping_fragment>
        #include <colorspace_fragment>
      }`,
    transparent: true,
    depthWrite: false,
    blending: look.additive ? AdditiveBlending : NormalBlending,
  });
}
