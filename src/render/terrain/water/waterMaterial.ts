// Calm water. It shows the painted sky and, without a second render, the hills behind it,
// found by walking along the mirrored ray over a picture of the land's heights.
import {
  Color,
  DoubleSide,
  FrontSide,
  type IUniform,
  ShaderMaterial,
  type Side,
  type Texture,
  Vector3,
  Vector4,
} from 'three';
import { type GraphicsProfile, graphicsProfile } from '../../../game/settings/graphics';
import { daylightUniforms, sharedUniforms } from '../../assets/air';
import { loadTexture } from '../../assets/loaders';
import { paintMacroNoiseTextures } from '../../assets/painted';
import { registerAssetPreload } from '../../assets/preloads';
import { skyShader, skyUniforms } from '../../look/sky';
import { surfShader } from './surf';
import type { WaterWaveSimulation } from './waterWaves';

/**
 * The fragment shader takes this number twice, as the length of its `uWaders` array and as the
 * bound of its loop, so the list of vectors in `waterUniforms` must be just as long. The loop
 * stops at the first entry whose z, the strength, is 0 or less. Entries in use therefore have to
 * stand at the front without a gap: with strengths 1, 0, 1, 0 the third would draw no rings.
 */
export const WADERS = 4;
/** By the water level: in how many steps the mirrored ray looks for hills. The more, the finer their outline. */
const MIRROR_STEPS = [0, 12, 20, 32, 48];
/**
 * The keys are names of uniforms and must exist in `waterUniforms`, because `ensureWaterNormals`
 * writes through them. Which file goes under which key matters too: the fragment shader lays
 * `uNorm1` finest, at 0.085 and 0.06 repeats a yard, `uNorm2` at 0.05 and 0.038, and `uNorm3`
 * broadest, at 0.017, where it also weighs 1.4 times as much.
 */
const NORMAL_FILES = {
  uNorm1: 'water_1_normal.jpg',
  uNorm2: 'water_2_normal.jpg',
  uNorm3: 'waternormals.jpg',
} as const;

/** Shared by all sheets. */
export const waterUniforms = {
  ...skyUniforms,
  uTime: sharedUniforms.uTime,
  uRain: sharedUniforms.uRain,
  uNorm1: { value: null as Texture | null },
  uNorm2: { value: null as Texture | null },
  uNorm3: { value: null as Texture | null },
  uSunlight: daylightUniforms.uSunlight,
  uFill: daylightUniforms.uFillSky,
  uDeep: { value: new Color() },
  uShallow: { value: new Color() },
  uMeadow: { value: new Color() },
  /** Yards of depth to which one sees the bottom. */
  uClearTo: { value: 1.1 },
  uStill: { value: 0 },
  /** The lake nearest to what the camera looks at: x, z and radius. */
  uLake: { value: new Vector3() },
  uSwellAmp: { value: 0.22 },
  /** x, z and strength of the rings around those who stand in it. */
  uWaders: { value: Array.from({ length: WADERS }, () => new Vector3()) },
};

/** Settles file by file; until a map is there, painted noise stands in. */
export async function ensureWaterNormals(profile: GraphicsProfile): Promise<void> {
  // All loads start at once and each puts its own map in place, so a slow file holds back none of
  // the others. `Object.entries` widens the keys to plain strings, hence the cast where the
  // uniform is looked up.
  const loads = Object.entries(NORMAL_FILES).map(async ([uniform, file]) => {
    // The maps have to repeat, since the shader reads them by yards and soon runs past 1: at 200
    // yards along the wind, 200 * 0.05 is already the tenth repeat of `uNorm2`.
    const texture = await loadTexture(`/textures/water/${file}`, { repeat: true });
    // Water is mostly seen at a flat angle, where plain filtering blurs a map along the line of
    // sight. It is set before the uniform gets the texture, because three.js applies such settings
    // when it uploads one, and a later change would need `needsUpdate`.
    texture.anisotropy = profile.standardMaterials ? 4 : 1;
    // Only `value` changes, while the object around it stays the same. Materials made earlier hold
    // that same object, so they swap painted noise for the real map without being rebuilt. Putting
    // a new object here would leave them with the old one.
    waterUniforms[uniform as keyof typeof NORMAL_FILES].value = texture;
  });
  // `allSettled` waits for every file even if one fails, where `Promise.all` would reject while
  // others were still on their way. The failure found is the first in the order of `NORMAL_FILES`,
  // not the first in time, and further ones go unreported.
  const failure = (await Promise.allSettled(loads)).find((outcome) => outcome.status === 'rejected');
  // By now the maps that did load are in use and stay so. The caller learns of the failure, and
  // the uniform without a file keeps its noise, or gets some from `createWaterMaterial`.
  if (failure) throw failure.reason;
}
// Wrapped in a function so that the graphics profile is read when the preload is run, not when
// this module is imported.
registerAssetPreload(() => ensureWaterNormals(graphicsProfile()));

/**
 * Goes into both stages: the vertices take the height, the fragments also the slope, so both must
 * read the field alike. The waves fade out over the outer 12 percent of the field, and beyond its
 * edge the weight is 0, so they never end in a step. At uv (0.06, 0.5) the nearest edge is 0.06
 * away, which gives half strength. The mip level is named outright because a vertex shader has no
 * derivatives to choose one by.
 */
const wakeShader = /* glsl */ `
uniform float uWaveEnabled, uWaveSize;
uniform sampler2D uWaveState;
uniform vec2 uWaveOrigin;
// Height, its speed, and slope of the waves that bodies have made here.
vec4 waveSampleAt(vec2 place) {
  if (uWaveEnabled < 0.001) return vec4(0.0);
  vec2 uv = (place - uWaveOrigin) / uWaveSize, toRim = min(uv, 1.0 - uv);
  float weight = smoothstep(0.0, 0.12, min(toRim.x, toRim.y));
  return weight > 0.0 ? textureLod(uWaveState, uv, 0.0) * weight * uWaveEnabled : vec4(0.0);
}
`;

/**
 * Up to 1 the gate scales the common swell; what exceeds 1 scales the open sea's long waves, the
 * only ones that report a slope. At gate 0 nothing moves, which the still rims of the sheets rely
 * on. A piece must not call `heave` at its own vertices: it takes the four corners' heights and
 * blends them as the sheet's two triangles do, so at (0.25, 0.25) it gets half of first and a
 * quarter each of next and below. `vPlace` leaves out the lift, so depth and foam are looked up at
 * the resting place.
 */
const vertexShader = /* glsl */ `
attribute float aSwellGate;
attribute vec4 aCell, aGates; // of a piece: two corners of the cell that it is cut from, and the gates of all four
uniform float uTime, uSwellAmp, uInPieces;
varying vec3 vPlace;
varying vec2 vHeave; // slope
${wakeShader}
#ifdef BROOK
attribute vec3 aShore; // depth; slope of the shore; how white it runs
attribute vec2 aWay;
varying vec3 vShore, vView;
varying vec2 vWay;
#endif
float heave(vec2 place, float gate, out vec2 slope) {
  vec2 warped = place + 3.0 * sin(place.yx * 0.043 + uTime * 0.11);
  float group = 0.5 + 0.5 * sin(warped.x * 0.021 + warped.y * 0.017 - uTime * 0.19);
  float chop = sin(place.x * 0.35 + uTime * 1.3) * sin(place.y * 0.28 + uTime * 0.9);
  float swell = sin(warped.x * 0.13 + warped.y * 0.07 - uTime * 0.7);
  float near = 1.0 - smoothstep(120.0, 300.0, distance(place, cameraPosition.xz));
  float height = min(gate, 1.0) * uSwellAmp * (0.5 + 0.8 * group) * (0.2 * chop * near + 0.25 * swell);
  // Long waves that only the open sea has, from two quarters. They are too low to see but for how they catch the light.
  float open = max(0.0, gate - 1.0) * uSwellAmp * (1.0 + 1.6 * group);
  vec2 onward = vec2(0.052, 0.031), across = vec2(-0.023, 0.044);
  float first = dot(warped, onward) - uTime * 0.75, second = dot(warped, across) - uTime * 0.61;
  slope = open * (0.62 * cos(first) * onward + 0.38 * cos(second) * across);
  return height + open * (0.62 * sin(first) + 0.38 * sin(second));
}
// On one of the two triangles of a cell, whose corners are first, below, next, across.
float onCell(vec4 corners, vec2 at) {
  return at.x + at.y < 1.0 ? corners.x + at.x * (corners.z - corners.x) + at.y * (corners.y - corners.x)
    : corners.w + (1.0 - at.x) * (corners.y - corners.w) + (1.0 - at.y) * (corners.z - corners.w);
}
void main() {
#ifdef BROOK
  // In a frame of its own, as far out as that may stand.
  vPlace = position;
  vShore = aShore;
  vWay = aWay;
  vHeave = vec2(0.0);
  vec4 seen = modelViewMatrix * vec4(position, 1.0);
  vView = (vec4(seen.xyz, 0.0) * viewMatrix).xyz;
  gl_Position = projectionMatrix * seen;
#else
  vec3 local = position;
  float lift;
  if (uInPieces > 0.5) {
    // Lies on the very cell that it stands in for, so that there is no seam.
    vec2 at = vec2(0.5 + position.x, 0.5 - position.y), none;
    local = vec3(mix(aCell.xy, aCell.zw, at), 0.0).xzy;
    lift = onCell(vec4(heave(aCell.xy, aGates.x, none), heave(aCell.xw, aGates.y, none), heave(aCell.zy, aGates.z, none), heave(aCell.zw, aGates.w, none)), at)
      + waveSampleAt(local.xz).x * onCell(aGates, at);
    vHeave = vec2(0.0);
  } else lift = heave(position.xz, aSwellGate, vHeave);
  vPlace = (modelMatrix * vec4(local, 1.0)).xyz;
  gl_Position = projectionMatrix * viewMatrix * vec4(vPlace + vec3(0.0, lift, 0.0), 1.0);
#endif
}`;

/**
 * A sheet first drops what lies inside `uCut`; when that is all zeros nothing is dropped, as no x
 * is both above and below 0. The three maps weigh 1, 1 and 1.4, so taking off 1.7 makes mid-grey
 * come out as no wave. `MIRROR_STEPS` is settled when the shader is compiled: 0 removes the walk,
 * the gusts, the rain rings and the breaking surf. Otherwise the first stride is 30 yards over the
 * steps, 2.5 at 12, and each one grows. Foam comes after the mirror to cover it, and opacity falls
 * to 0 with depth to hide the sheet's edge.
 */
const fragmentShader = /* glsl */ `
varying vec3 vPlace;
varying vec2 vHeave;
uniform sampler2D uLand, uNorm1, uNorm2, uNorm3;
uniform vec4 uLandRect; // corner; one over the size
uniform vec3 uDeep, uShallow, uMeadow, uSunlight, uFill, uWaders[${WADERS}];
uniform vec4 uCut; // corners of what is drawn in pieces
uniform float uTime, uClearTo, uStill, uRain, uInPieces;
#ifdef BROOK
varying vec3 vShore, vView;
varying vec2 vWay;
#endif
${wakeShader}
${skyShader}
${surfShader}

const vec2 ACROSS = vec2(-WIND.y, WIND.x);

vec2 landAt(vec2 place) { return textureLod(uLand, (place - uLandRect.xy) * uLandRect.zw, 0.0).rg; } // depth, slope
// The ground's own depth lines have a tooth in each of its cells, which foam would show.
float evenDepthAt(vec2 place) {
  vec2 aside = vec2(1.2, 0.0); // yards
  return 0.25 * (landAt(place + aside).x + landAt(place - aside).x + landAt(place + aside.yx).x + landAt(place - aside.yx).x);
}

// Rain strikes a square now here, now there, or not at all, and leaves a ring that widens.
float struckAt(vec2 place) {
  vec2 square = 1.6 * place, cell = floor(square);
  float beat = 1.4 * uTime + 9.0 * bubble(cell), age = fract(beat), chance = bubble(cell + floor(beat));
  if (chance < 0.5) return 0.0;
  vec2 spot = 0.3 + 0.4 * vec2(2.0 * chance - 1.0, bubble(cell.yx + floor(beat) + 5.0));
  return (1.0 - age) * (1.0 - smoothstep(0.0, 0.07, abs(distance(square - cell, spot) - 0.3 * age)));
}

vec3 mirrored(vec3 ray, float away) {
  vec3 colour = sky(ray, vec3(0.0));
#if MIRROR_STEPS > 0
  // How deep the ray dips under the skyline; a soft answer hides the steps of the walk.
  float along = 1.5, stride = 30.0 / float(MIRROR_STEPS), under = 0.0, met = 0.0;
  vec3 hill = vec3(0.0);
  for (int i = 0; i < MIRROR_STEPS; i++) {
    vec2 place = vPlace.xz + ray.xz * along, land = landAt(place);
    float rocky = smoothstep(0.5, 0.8, land.y), wood = airNoise(place * 0.16);
    float trees = smoothstep(2.0, 5.0, -land.x) * (1.0 - 0.7 * rocky) * 8.0 * smoothstep(0.35, 0.65, wood);
    float share = smoothstep(-0.012, 0.012, (trees - land.x) / along - ray.y) * (1.0 - under);
    hill += share * mix(mix(uMeadow, vec3(0.2, 0.19, 0.2), rocky), uMeadow * vec3(0.3, 0.42, 0.4), smoothstep(0.0, 2.0, ray.y * along + land.x));
    met += share * along;
    under += share;
    if (under > 0.98) break;
    stride *= 1.0 + 3.2 / float(MIRROR_STEPS);
    along += stride;
  }
  hill *= (uSunlight * max(0.25, uKeyDir.y) + 0.8 * uFill) * 0.25 / max(under, 1e-3);
  hill = mix(hill, airColour(ray), 1.0 - exp(-max(0.0, met + away - uAirReach.x) / uAirReach.y));
  colour = mix(colour, hill, 0.82 * under);
#else
  // Without the walk: a band of dark shore above the horizon of inland water, and a quieter sky.
  colour = mix(colour, uZenith * 0.8 + 0.2 * uFog, 0.5);
  float shore = (1.0 - smoothstep(0.08, 0.17, ray.y)) * (1.0 - smoothstep(70.0, 140.0, away));
  colour = mix(colour, uMeadow * uFill * 0.5, 0.6 * shore);
#endif
  return colour;
}

void main() {
  if (uInPieces < 0.5 && all(lessThan(uCut.xy, vPlace.xz)) && all(lessThan(vPlace.xz, uCut.zw))) discard;
#ifdef BROOK
  vec3 view = vView;
  vec2 land = vShore.xy, place = vPlace.xz - 0.55 * uTime * vWay;
#else
  vec3 view = vPlace - cameraPosition;
  vec2 land = landAt(vPlace.xz), place = vPlace.xz;
#endif
  float away = length(view);
  vec3 toward = view / away;
  float depth = max(0.0, land.x);

  // Crests stand across the wind and run before it; gusts roughen the water in patches and leave it a mirror between them.
  vec2 leeward = vec2(dot(place, WIND), dot(place, ACROSS));
  vec2 wave = texture2D(uNorm2, leeward * vec2(0.05, 0.038) - uTime * vec2(0.013, 0.0)).xy
    + texture2D(uNorm1, leeward * vec2(0.085, 0.06) - uTime * vec2(0.021, -0.004)).xy
    + texture2D(uNorm3, leeward * 0.017 - uTime * vec2(0.004, 0.001)).xy * 1.4 - 1.7;
  wave = (wave.x * WIND + wave.y * ACROSS) * (1.2 - 0.85 * uStill);
  vec2 glint = 0.6 * wave;
#if MIRROR_STEPS > 0
  wave *= 0.4 + 0.75 * smoothstep(0.25, 0.75, airNoise(leeward * vec2(0.022, 0.045) - uTime * vec2(0.05, 0.0)));
#endif
  float rings = 0.0;
  for (int i = 0; i < ${WADERS}; i++) {
    if (uWaders[i].z <= 0.0) break;
    vec2 outward = vPlace.xz - uWaders[i].xy;
    float radius = length(outward) + 0.3 * wave.x, ring = sin(radius * 7.0 - uTime * 5.0) * uWaders[i].z * (1.0 - smoothstep(0.3, 2.6, radius));
    wave += outward / (radius + 0.5) * ring;
    rings += max(0.0, ring - 0.4);
  }
  // Drawn as a painter would: pale lines along the crests, a little dark in the troughs.
  vec4 wake = waveSampleAt(vPlace.xz);
  float crest = max(0.0, wake.x) / (abs(wake.x) + 0.42 * length(wake.zw) + 0.002);
  rings += 0.7 * smoothstep(0.64, 0.8, crest + 0.12 * wave.x) * smoothstep(0.002, 0.012, wake.x) * (0.5 + 0.5 * smoothstep(-0.1, 0.15, wave.y));
  wake.zw *= 4.0 / (1.0 + 10.0 * length(wake.zw));
#if MIRROR_STEPS > 0
  if (uRain > 0.0 && away < 30.0) {
    float struck = (struckAt(vPlace.xz) + struckAt(1.3 * vPlace.zx + 4.5)) * uRain * (1.0 - smoothstep(8.0, 30.0, away));
    rings += 0.55 * struck;
    wave += 2.0 * struck;
  }
#endif
  float roughness = 0.11 * mix(1.0, 0.6, smoothstep(10.0, 90.0, away)); // stronger waves break the mirror into noise
  vec3 normal = normalize(vec3(wave.x * roughness - vHeave.x - wake.z, 1.0, wave.y * roughness - vHeave.y - wake.w));
  vec3 ambient = 0.22 * uSunlight + 0.15 * uFill;
  vec3 colour = mix(uShallow, uDeep, 0.85 * smoothstep(0.0, 1.0, 1.0 - exp(-0.7 * depth / uClearTo))) * ambient * 1.15;
  // Under a covered sky no sea is turquoise.
  colour = mix(colour, vec3(0.75, 0.95, 1.0) * dot(colour, vec3(0.3, 0.5, 0.2)), 0.7 * uRain);
  colour *= 1.0 - 0.35 * smoothstep(0.004, 0.035, -wake.x);
  float opacity = 0.8;

  if (gl_FrontFacing) {
    vec3 ray = reflect(toward, normal);
    ray.y = abs(ray.y) + 0.005;
    float mirror = clamp(0.1 + 1.1 * pow(max(0.0, 1.0 - abs(dot(toward, normal))), 4.5), 0.0, 0.8) * (1.0 - 0.62 * uStill);
    colour = mix(colour, mirrored(ray, away), mirror);
    colour += 1.2 * uSunlight * pow(max(0.0, dot(normalize(vec3(glint.x, 1.0, glint.y)), normalize(uKeyDir - toward))), 520.0);

    float foam = (0.5 - 0.35 * uStill) * rings, lively = 1.0 - 0.96 * uStill;
    float rise = clamp(land.y, 0.12, 0.9), offshore = depth / rise; // yards
    float lapping = 0.6 * wave.x + 0.15 * sin(uTime * 0.9 + 0.2 * (vPlace.x + vPlace.z));
#if MIRROR_STEPS > 0
    lively *= exp(-away / 60.0);
    if (offshore < 8.0 && lively > 0.02) {
      depth = max(0.0, mix(depth, evenDepthAt(vPlace.xz), smoothstep(0.0, 0.3, depth)));
      offshore = depth / rise;
      // The wind drives waves over open water, onto one shore more than onto the other.
      float open = openTo(vPlace.xz), surf = open * (0.4 + 0.6 * max(smoothstep(0.0, 0.8, landAt(vPlace.xz - 60.0 * WIND).x), 0.6 * smoothstep(0.0, 0.8, landAt(vPlace.xz + 60.0 * WIND).x)));
      // Where a place is counted to the next wave, the last one's foam has gone.
      float waves = wavesAt(vPlace.xz, offshore + 0.5 * wave.x), since = fract(waves);
      float whole = smoothstep(0.25, 0.6, froth(vPlace.xz * 0.16 + 31.0 * floor(waves + 0.2)));
      float thick = 0.8 * surf * max(1.0 - since / 0.75, smoothstep(0.8, 1.0, since)) * (0.35 + 0.65 * whole) * (1.0 - 0.85 * smoothstep(0.0, 1.5 + 5.5 * surf, offshore));
      since = fract(wavesAt(vPlace.xz, 0.0));
      thick = max(thick, open * washAt(behindRim(vPlace.xz, depth, rise, open * (0.1 + 0.35 * rise), since), since));
      // A lake only laps at its shore.
      thick = max(thick, 0.42 * (1.0 - open) * (1.0 - smoothstep(0.0, 0.5, offshore + lapping)));
      foam = max(foam, lively * foamAt(vPlace.xz, thick, away));
    }
#else
    // A line along the shore. From a hill it would look like a plate.
    foam += lively * exp(-away / 45.0) * 0.55 * (1.0 - smoothstep(0.18, 0.45, offshore + lapping));
#endif
    foam = min(1.0, foam);
#ifdef BROOK
    // White water is drawn out along its way, and breaks up as it runs.
    float across = dot(vPlace.xz, vec2(vWay.y, -vWay.x)), onward = dot(vPlace.xz, vWay) - vPlace.y - 2.6 * uTime;
    float strands = 0.62 * airNoise(vec2(2.3 * across, 0.34 * onward)) + 0.38 * airNoise(vec2(5.7 * across, 0.9 * onward) + 7.0);
    foam = max(foam, 0.75 * smoothstep(0.74 - 0.42 * vShore.z, 0.98 - 0.4 * vShore.z, strands) * smoothstep(0.0, 0.2, vShore.z) * smoothstep(0.0, 0.09, depth));
#endif
    colour = mix(colour, vec3(0.95, 0.98, 1.0) * ambient * 1.5, foam);
    opacity = max(max(mix(0.15, 0.95, smoothstep(0.0, 1.15 * uClearTo, depth)), mirror), foam) * smoothstep(0.0, 0.03, depth);
  } else {
    colour = uShallow * ambient * (1.3 + 1.5 * wave.x) * (0.6 + 1.2 * toward.y); // from below: a bright, moving ceiling
  }

  vec3 through, added;
  airBetween(view, through, added);
  gl_FragColor = vec4(colour * through + added, opacity);
  #include <tonemapping_fragment>
  #include <colorspace_fragment>
}`;

/** `land` holds depth and slope over the rectangle that `landRect` gives. */
export function createWaterMaterial(
  land: Texture,
  landRect: Vector4,
  quality: number,
  waves: WaterWaveSimulation['uniforms'],
): ShaderMaterial {
  // These are the shared holders, not the textures in them, so whatever is filled in below serves
  // every sheet and brook.
  const { uNorm1, uNorm2, uNorm3 } = waterUniforms;
  // Noise is painted only while a map is missing. Once all three are there, further materials skip
  // the work.
  if (!uNorm1.value || !uNorm2.value || !uNorm3.value) {
    const [broad, fine] = paintMacroNoiseTextures();
    // `??=` fills empty places only, so a file that has already arrived isn't painted over.
    // `uNorm2` and `uNorm3` may share one picture, since the shader lays them at different scales.
    uNorm1.value ??= fine;
    uNorm2.value ??= broad;
    uNorm3.value ??= broad;
  }
  // The spreads copy references, so a value written to `waterUniforms` or `waves` reaches this
  // material too, while the four listed here belong to it alone. `inPieces` passes the same `uCut`
  // on, and that is how `WakeSurface`, writing through its own material, cuts the hole in the
  // sheet. `quality` has to round to 1 through 5: 3 gives index 2 and 20 steps, 1 gives none.
  return waterMaterial(
    {
      ...waterUniforms,
      ...waves,
      uLand: { value: land },
      uLandRect: { value: landRect },
      uCut: { value: new Vector4() },
      uInPieces: { value: 0 },
    },
    { MIRROR_STEPS: MIRROR_STEPS[Math.round(quality) - 1] },
  );
}

/** Water that isn't level, in a frame of its own. Each corner knows its shore by `aShore`, and by `aWay` where it runs. */
export const createBrookMaterial = (look: Record<string, IUniform>): ShaderMaterial =>
  waterMaterial(
    {
      ...waterUniforms,
      uCut: { value: new Vector4() },
      uInPieces: { value: 0 },
      uRain: { value: 0 },
      uWaveEnabled: { value: 0 },
      uWaders: { value: waterUniforms.uWaders.value.map(() => new Vector3()) },
      ...look,
    },
    { BROOK: '', MIRROR_STEPS: 0 },
    // From behind a fall one sees through it.
    FrontSide,
  );

/** The same water, where wakes move it. */
export const inPieces = ({ uniforms, defines }: ShaderMaterial): ShaderMaterial =>
  waterMaterial({ ...uniforms, uInPieces: { value: 1 } }, defines);

/**
 * The uniforms are kept as given, not cloned, and the sharing between materials depends on it.
 * Without `forceSinglePass` three.js would draw a transparent, double-sided mesh twice, backs and
 * then fronts; here the shader itself tells them apart by `gl_FrontFacing`. Depth isn't written,
 * so that see-through water doesn't hide what is drawn after it.
 */
const waterMaterial = (
  uniforms: ShaderMaterial['uniforms'],
  defines: ShaderMaterial['defines'],
  side: Side = DoubleSide,
): ShaderMaterial =>
  new ShaderMaterial({
    name: 'water',
    uniforms,
    defines,
    vertexShader,
    fragmentShader,
    transparent: true,
    depthWrite: false,
    side,
    forceSinglePass: true,
  });
