// Three rules make the ground paint instead of wallpaper: strokes keep their size on the screen, materials meet in a
// ragged narrow edge, and colour comes half from the land and half from the material.
import {
  Color,
  DataArrayTexture,
  LinearFilter,
  LinearMipmapLinearFilter,
  LinearMipmapNearestFilter,
  type Material,
  MeshStandardMaterial,
  RepeatWrapping,
  SRGBColorSpace,
  type Texture,
  type Vector3,
} from 'three';
import { currentWaterLevel } from '../../game/content/terrain/water';
import type { GraphicsProfile } from '../../game/settings/graphics';
import { daylightUniforms, sharedUniforms } from '../assets/air';
import { loadTexture } from '../assets/loaders';
import { createWorldMaterial } from '../assets/materials';
import { flatTexture, paintGritTexture } from '../assets/painted';
import { applyWorldMaterialPatch, patchShader, spliceChunks } from '../assets/worldMaterial';
import { groundPatternShader } from './groundPatterns';
import { createLandMaterial } from './landMaterial';
import { GRASS_TILE, type GrassBake } from './plants/grassBake';
import { surfShader } from './water/surf';
import { waterUniforms } from './water/waterMaterial';

/** By key: C for colours, N for the surface's bumps. */
const TEXTURE_SET = {
  grassC: 'Grass001_Color.jpg',
  grassN: 'Grass001_NormalGL.jpg',
  dirtC: 'Ground023_Color.jpg',
  dirtN: 'Ground023_NormalGL.jpg',
  rockC: 'Rock026_Color.jpg',
  rockN: 'Rock026_NormalGL.jpg',
  sandC: 'Ground080_Color.jpg',
  sandN: 'Ground080_NormalGL.jpg',
  mudC: 'Ground071_Color.jpg',
  snowC: 'Snow010A_Color.jpg',
  groundAO: 'GroundAO_Packed.png',
};
/** All that the cheap ground needs. */
const PLAIN_SET = { strokes: 'GroundStrokes.jpg' };
/**
 * Keys of both sets in one type, because the one table of loaded pictures serves the full ground
 * and the cheap one.
 */
type TextureKey = keyof typeof TEXTURE_SET | keyof typeof PLAIN_SET;

/** In the order of the array's layers. Each is painted to exactly this mean. */
const LAYERS = [
  { name: 'QEL_L_GRASS', key: 'grassC', mean: 0x5f7f38 },
  { name: 'QEL_L_DIRT', key: 'dirtC', mean: 0x8a6b47 },
  { name: 'QEL_L_ROCK', key: 'rockC', mean: 0x85827b },
  { name: 'QEL_L_SAND', key: 'sandC', mean: 0xcdb383 },
  { name: 'QEL_L_MUD', key: 'mudC', mean: 0x5a4a35 },
  { name: 'QEL_L_SNOW', key: 'snowC', mean: 0xe3eaf0 },
] as const;
/**
 * Pixels along each side of a layer. An array texture has one size for all its layers, so every
 * tile is scaled to this on the way in.
 */
const LAYER_SIDE = 1024;
/** Of a surface without bumps. */
const LEVEL = 0x8080ff;

/**
 * Filled by the loader and read when a material is created or the tile array is painted. A key
 * that is absent means a flat or painted substitute, not an error, so loading should be over
 * before a material is made.
 */
const loaded: Partial<Record<TextureKey, Texture>> = {};

/** Settles file by file: whatever arrives is used, and only then the first failure is thrown. */
export async function loadTerrainTextureSet(profile: GraphicsProfile): Promise<void> {
  // The same profile flag must decide which material is created afterwards: the cheap set brings
  // only strokes, and the full material would find none of its own pictures.
  const set = Object.entries(profile.terrainSplat ? TEXTURE_SET : PLAIN_SET);
  const loads = set.map(async ([key, file]) => {
    const texture = await loadTexture(`/textures/terrain/${file}`, { repeat: true });
    // These settings count for the bump and relief pictures. The colour tiles are redrawn into the
    // array, which has filters of its own.
    if (profile.terrainSplat) texture.anisotropy = 4;
    else texture.minFilter = LinearMipmapNearestFilter;
    // Stored as soon as it arrives, so a file that fails beside it takes nothing away.
    loaded[key as TextureKey] = texture;
  });
  // The search runs in the order of the table, not of time: if the second and fifth files fail,
  // the second is reported even if the fifth failed sooner.
  const failure = (await Promise.allSettled(loads)).find((outcome) => outcome.status === 'rejected');
  if (failure) throw failure.reason;
}

/** A missing tile is its plain mean, and so leaves the land's colour alone. */
function paintLayers(): Uint8Array {
  const canvas = Object.assign(document.createElement('canvas'), { width: LAYER_SIDE, height: LAYER_SIDE });
  // The canvas is read back once per layer, and the hint keeps such reads cheap. A browser may
  // also refuse the context, which leaves the pen null.
  const pen = canvas.getContext('2d', { willReadFrequently: true });
  const layerBytes = LAYER_SIDE ** 2 * 4;
  // If there is no pen, this even grey is what all layers keep.
  const data = new Uint8Array(layerBytes * LAYERS.length).fill(96);
  // Turns the picture upside down: y becomes 1024 - y, so its bottom row comes first in the bytes.
  // Raw bytes are uploaded in the order they stand, and the first row is where v is 0.
  pen?.setTransform(1, 0, 0, -1, 0, LAYER_SIDE);
  for (const [layer, { key, mean }] of LAYERS.entries()) {
    if (!pen) break;
    const image = loaded[key]?.image as CanvasImageSource | undefined;
    // The hexadecimal text has no leading zeros, so a mean must be at least 0x100000 to give six
    // digits. 0x5f7f38 becomes #5f7f38.
    pen.fillStyle = `#${mean.toString(16)}`;
    if (image) pen.drawImage(image, 0, 0, LAYER_SIDE, LAYER_SIDE);
    else pen.fillRect(0, 0, LAYER_SIDE, LAYER_SIDE);
    // A layer takes 1024 * 1024 * 4 = 4,194,304 bytes, so layer 2, the rock, starts at byte
    // 8,388,608.
    data.set(pen.getImageData(0, 0, LAYER_SIDE, LAYER_SIDE).data, layer * layerBytes);
  }
  return data;
}

/** All six colour tiles behind one sampler. They take 25 MB, and so are put together only while the card is given them. */
function buildTerrainAlbedoArray(): DataArrayTexture {
  const texture = new DataArrayTexture(null, LAYER_SIDE, LAYER_SIDE, LAYERS.length);
  // Each read of the data paints all layers again, and nothing here keeps the result. The tiles
  // that count are therefore those loaded at the time of the upload, not of this call. Code that
  // looks into the data pixel by pixel would repaint everything for every pixel.
  Object.defineProperty(texture.image, 'data', { get: paintLayers });
  // The card turns the tiles into linear light as it reads them. The means they are divided by are
  // linear too, else the quotient would not be 1 on average.
  texture.colorSpace = SRGBColorSpace;
  texture.wrapS = texture.wrapT = RepeatWrapping;
  texture.magFilter = LinearFilter;
  texture.minFilter = LinearMipmapLinearFilter;
  texture.anisotropy = 8;
  // A data texture makes no mipmaps unless told to, and is not uploaded at all before it is marked
  // for an update.
  texture.generateMipmaps = texture.needsUpdate = true;
  return texture;
}

/**
 * Color converts the hexadecimal sRGB value to linear light. The fixed decimals keep a point in
 * every number, as GLSL wants for floats, and the array joins itself with commas: 0xffffff gives
 * vec3(1.00000,1.00000,1.00000).
 */
const glsl = (hex: number): string => `vec3(${new Color(hex).toArray().map((part) => part.toFixed(5))})`;
/**
 * Taken by position, so a change in the order of LAYERS must be made here as well.
 */
const [grassMean, dirtMean, rockMean, sandMean, mudMean, snowMean] = LAYERS.map(({ mean }) => glsl(mean));

/**
 * Both shader stages get this same text, since their varyings must match. vSplat holds the weights
 * of grass, dirt, rock and sand. In vExtra, x above 0 turns dirt to mud, y is snow, z holds back
 * the material's own colour, and w lays flagstones above 0 and litter below.
 */
const VARYINGS = 'varying vec4 vSplat, vExtra; varying vec3 vWPos, vWNorm; varying vec2 vWheels;';
/**
 * chooseBand must run before any tile is read. At 48 yards the level is 1.58, so band is 0.5, and
 * nextBand gives about 0.75 of the weight to tiles twice as large again. In sharesOf the strongest
 * material always keeps 0.22 before the division, so the sum is never zero: weights of 0.5 and 0.5
 * with reliefs of 0.7 and 0.5 become 0.6 and 0.5, then 0.22 and 0.12, and end as 0.65 and 0.35.
 * paintLand also leaves ledge, wetness, rise and runUp behind for the code after it; the last two
 * are set only less than 0.8 yards above the water.
 */
const common = /* glsl */ `${VARYINGS}
uniform float uWaterLevel, uStill, uRain, uTime;
const vec3 SOAKED = vec3(0.6, 0.52, 0.43);
float band, nextBand, ledge;
float wetness, rise, runUp; // of a shore: its slope, and how high waves run up
${groundPatternShader}
${surfShader}
// With every doubling of the distance beyond 16 yards a tile is laid twice as large.
void chooseBand(float away) {
  float level = max(0.0, log2(away / 16.0));
  band = exp2(-floor(level));
  nextBand = smoothstep(0.25, 0.75, fract(level));
}
// The higher material wins, inside a narrow band.
vec4 sharesOf(vec4 relief) {
  vec4 share = vSplat + 0.5 * (relief - 0.5) * step(0.004, vSplat);
  share = max(share - max(max(share.x, share.y), max(share.z, share.w)) + 0.22, 0.0);
  return share / dot(share, vec4(1.0));
}
// Strokes are tiles divided by their own mean: they add drawing, not colour.
vec3 paintLand(vec4 share, vec3 grass, vec3 dirt, vec3 rock, vec3 sand, float ragged) {
  vec3 land = vColor.rgb;
  float own = 0.55 * (1.0 - vExtra.y) * (1.0 - 0.9 * vExtra.z), pixel = length(fwidth(vWPos.xz));
  float steep = share.z * (1.0 - smoothstep(0.72, 0.9, vWNorm.y));
  ledge = 0.0;
  if (steep > 0.0) {
    vec2 strata = strataAt(vWPos);
    ledge = strata.y * steep * (1.0 - smoothstep(0.5, 1.6, pixel));
    rock *= mix(vec3(1.0), strata.x * mix(vec3(0.95, 0.98, 1.05), vec3(1.08, 1.0, 0.88), saturate(strata.x - 0.4)), steep);
    // Moss grows on a ledge, but neither on ice nor in a desert.
    float mossy = (1.0 - smoothstep(1.9, 2.5, land.b / max(land.r, 0.001))) * (1.0 - smoothstep(1.35, 1.55, land.r / max(land.g, 0.001)));
    rock *= ledge > 0.0 ? mix(vec3(1.0), mix(vec3(1.15, 1.13, 1.1), vec3(1.05, 1.15, 0.72), mossy), ledge) : mix(vec3(1.0), vec3(0.3, 0.33, 0.42), -ledge);
  }
  vec3 colour = share.x * land * grass * vec3(0.74, 0.78, 0.84)
    + share.y * mix(land, mix(${glsl(0x96744c)}, ${mudMean}, max(vExtra.x, 0.0)), own) * dirt
    + share.z * mix(land, ${glsl(0x827c74)}, own) * rock
    + share.w * mix(land, ${glsl(0xbfa97a)}, own) * sand;
  if (vWheels.y > 0.01) colour = rollWheels(colour, vWPos.xz, vWheels.x, vWheels.y * share.y * saturate(1.0 - vExtra.w), pixel);
  if (vExtra.w > 0.01) colour = layFlagstones(colour, vWPos.xz, vExtra.w, 0.5 * pixel, dirt.g);
  else if (vExtra.w < -0.01) colour = strewLitter(colour, vWPos.xz, -vExtra.w, vExtra.x < 0.5 * vExtra.w, pixel);
  // Rain darkens what is pale. Mud looks wet already.
  float soaked = 0.8 * uRain * (share.y + share.w) * smoothstep(0.08, 0.3, colour.g);
  colour *= mix(vec3(1.0), SOAKED, soaked);
  float above = vWPos.y - uWaterLevel;
  wetness = 0.0;
  if (above < 0.8) {
    rise = clamp(length(vWNorm.xz) / vWNorm.y, 0.12, 0.9);
    runUp = (1.0 - uStill) * openTo(vWPos.xz) * smoothstep(0.2, 0.7, vSplat.w + vSplat.y) * (0.1 + 0.35 * rise);
    float washed = 0.14 + 1.4 * runUp + 0.12 * drift(vWPos.xz * 0.4) + 0.12 * (ragged - 0.5);
    wetness = 1.0 - smoothstep(0.6 * washed, washed, above);
    colour *= mix(vec3(1.0), SOAKED, wetness * (1.0 - soaked));
    // Water takes the red out of what lies under it.
    if (above < 0.0) colour *= (1.0 + 0.25 * saturate(-4.0 * above)) * exp(above * vec3(1.3, 0.22, 0.16));
  }
  return colour;
}`;

/**
 * The layer numbers come from the order of LAYERS, so shader and array cannot drift apart. With
 * band 0.5 and a repeat of 5, the first read lays a tile over 10 yards and the second over 20; the
 * gradients are scaled by the same factor as the place, or the wrong mipmap would be chosen. BUMP
 * takes no band, so bumps keep their size on the land at any distance.
 */
const splatDeclarations = /* glsl */ `
${LAYERS.map(({ name }, layer) => `#define ${name} ${layer}.0`).join('\n')}
uniform sampler2DArray uAlb;
uniform sampler2D uGrassN, uDirtN, uRockN, uSandN, uGroundAO;
uniform vec3 uFillSky;
// Own gradients: the jump between bands would draw lines, and layers are read inside branches.
vec3 layerAt(float layer, vec2 p, vec2 dx, vec2 dy, float repeat) {
  float a = band / repeat, b = 0.5 * a;
  return mix(textureGrad(uAlb, vec3(p * a, layer), dx * a, dy * a).rgb,
    textureGrad(uAlb, vec3(p * b + 0.37, layer), dx * b, dy * b).rgb, nextBand);
}
vec3 reliefAt(vec2 p, vec2 dx, vec2 dy, float repeat) {
  float a = band / repeat, b = 0.5 * a;
  return mix(textureGrad(uGroundAO, p * a, dx * a, dy * a).rgb, textureGrad(uGroundAO, p * b + 0.37, dx * b, dy * b).rgb, nextBand);
}
// Ripples gather the light into a net that drifts over the bed.
float lightNet(vec2 p) {
  p = p * 0.9 + uTime * vec2(0.07, 0.05);
  float line = 1.0 - abs(2.0 * drift(p + 1.1 * vec2(drift(p + 0.3 * uTime), drift(p + 19.0 - 0.25 * uTime))) - 1.0);
  return line * line * line * line * line * line;
}
#define FROM_ABOVE vWPos.xz, dx.xz, dy.xz
#define BUMP(map, plane, repeat) (textureGrad(map, vWPos.plane / repeat, dx.plane / repeat, dy.plane / repeat).xy * 2.0 - 1.0)`;

/** Yards at which the drawn tufts begin to be laid larger, so that they keep their size on the screen. */
const BAKE_GROWS_FROM = 32;
/**
 * With a ring of 20 yards the plain strokes stand alone up to 10, are half gone at 15 and give way
 * to tufts at 20; a ring of 0 means tufts everywhere. Up to 32 yards band is 1 and both reads have
 * the same scale. From there to 64 band is 0.5, and only the second read is laid twice as large.
 * The warp moves a place by at most 1.5 yards along each axis, which bends the rows of repeated
 * tiles.
 */
const bakeDeclarations = /* glsl */ `
uniform sampler2D uGrassBake, uMacro;
uniform vec3 uCarpetRing, uGrassBakeMean; // the player's place, and how far thick blades cover the ground
// Tufts seen from above, where blades no longer hide the ground. Near the player the plain strokes show between them.
vec3 tuftsOver(vec3 plain, vec2 p, vec2 dx, vec2 dy) {
  float carpet = uCarpetRing.z > 0.0 ? smoothstep(0.5 * uCarpetRing.z, uCarpetRing.z, distance(p, uCarpetRing.xy)) : 1.0;
  float drifts = textureLod(uMacro, p * 0.0047 + 0.53, 0.0).r - 0.5;
  vec2 warped = p + 3.0 * (vec2(textureLod(uMacro, p * 0.011 + 0.07, 0.0).r, textureLod(uMacro, p * 0.011 + 0.63, 0.0).r) - 0.5);
  float a = min(1.0, band * ${(BAKE_GROWS_FROM / 16).toFixed(1)}) / ${GRASS_TILE.toFixed(1)}, b = min(1.0 / ${GRASS_TILE.toFixed(1)}, band * ${(BAKE_GROWS_FROM / 32).toFixed(1)} / ${GRASS_TILE.toFixed(1)});
  vec3 tufts = mix(textureGrad(uGrassBake, warped * a, dx * a, dy * a).rgb,
    textureGrad(uGrassBake, warped * b, dx * b, dy * b).rgb, nextBand) / uGrassBakeMean;
  return mix(plain, mix(vec3(1.0), plain, 0.6) * (1.0 + 1.3 * (tufts - 1.0)), carpet) * (1.0 + drifts * vec3(0.22, 0.08, -0.1));
}`;

/**
 * Derivatives are taken before the first branch, because inside one they are undefined. Where one
 * material has 0.9 or more, the relief reads are skipped, and 0.5 leaves the weights as they are.
 * A material without a share is not read and stays at 1, which is neutral in every product. The
 * order matters: paintLand sets the wetness, snow then covers colour, bumps and wetness, and foam
 * goes on top. With neutral strokes, snow of 0.5 covers about 0.9 of the ground.
 */
const splatColour = /* glsl */ `
float away = length(vViewPosition);
chooseBand(away);
vec3 dx = dFdx(vWPos), dy = dFdy(vWPos);
vec4 relief = vec4(0.5);
if (max(max(vSplat.x, vSplat.y), max(vSplat.z, vSplat.w)) < 0.9) {
  relief.xz = reliefAt(FROM_ABOVE, 5.0).rb;
  relief.y = reliefAt(FROM_ABOVE, 6.0).g;
}
vec4 share = sharesOf(relief);
vec3 grass = vec3(1.0), dirt = grass, rock = grass, sand = grass;
vec2 bump = vec2(0.0);
if (share.x > 0.0) {
  grass = layerAt(QEL_L_GRASS, FROM_ABOVE, 5.0) / ${grassMean};
#ifdef GRASS_BAKE
  grass = tuftsOver(grass, FROM_ABOVE);
#endif
  bump += 0.8 * share.x * BUMP(uGrassN, xz, 5.0);
}
if (share.y > 0.0) {
  dirt = layerAt(QEL_L_DIRT, FROM_ABOVE, 6.0) / ${dirtMean};
  if (vExtra.x > 0.0) dirt = mix(dirt, layerAt(QEL_L_MUD, FROM_ABOVE, 6.0) / ${mudMean}, vExtra.x);
  bump += share.y * BUMP(uDirtN, xz, 6.0);
}
if (share.z > 0.0) {
  vec3 sides = pow(abs(normalize(vWNorm)), vec3(4.0)); // laid on from three sides, else cliffs smear
  vec3 bent = vWPos + vec3(0.0, 3.0 * drift(vWPos.xz * 0.06), 0.0); // so that no bed comes round at the same height
  rock = (layerAt(QEL_L_ROCK, bent.zy, dx.zy, dy.zy, 13.0) * sides.x + layerAt(QEL_L_ROCK, FROM_ABOVE, 9.0) * sides.y
    + layerAt(QEL_L_ROCK, bent.xy, dx.xy, dy.xy, 13.0) * sides.z) / (sides.x + sides.y + sides.z) / ${rockMean};
  bump += 0.6 * share.z * (sides.x > sides.z ? BUMP(uRockN, zy, 9.0) : BUMP(uRockN, xy, 9.0));
}
if (share.w > 0.0) {
  sand = layerAt(QEL_L_SAND, FROM_ABOVE, 7.0) / ${sandMean};
  bump += 0.5 * share.w * BUMP(uSandN, xz, 7.0);
}
diffuseColor.rgb = paintLand(share, grass, dirt, rock, sand, relief.y);
float sunk = uWaterLevel - vWPos.y;
if (sunk > 0.0 && sunk < 3.0 && away < 60.0)
  diffuseColor.rgb *= 1.0 + 1.1 * (1.0 - uRain) * lightNet(vWPos.xz) * smoothstep(0.0, 0.35, sunk) * (1.0 - smoothstep(1.5, 3.0, sunk)) * (1.0 - smoothstep(20.0, 60.0, away));
if (vExtra.y > 0.0) {
  float snow = smoothstep(0.3, 0.55, vExtra.y + 0.25 * (grass.g * rock.g - 1.0));
  diffuseColor.rgb = mix(diffuseColor.rgb, vColor.rgb * layerAt(QEL_L_SNOW, FROM_ABOVE, 8.0) / ${snowMean}, snow);
  bump *= 1.0 - snow;
  wetness *= 1.0 - snow;
}
float gloss = 0.0;
// A little below the water line too, where the water is too thin to carry it.
if (wetness * runUp > 0.01 && sunk < 0.1) {
  float since = fract(wavesAt(vWPos.xz, 0.0)), behind = behindRim(vWPos.xz, sunk, rise, runUp, since);
  float foam = (1.0 - uStill) * foamAt(vWPos.xz, washAt(behind, since), away);
  gloss = smoothstep(-0.1, 0.0, behind) * (1.0 - foam) * step(sunk, 0.0);
  diffuseColor.rgb = mix(diffuseColor.rgb, vec3(0.85, 0.88, 0.9), 0.95 * foam);
}
bump *= 1.0 - 0.8 * wetness;`;

/**
 * Runs in the same main function as the colour code and uses its away, bump and gloss. Bumps fade
 * with distance and have 37 percent of their strength left at 60 yards. The zero in the fourth
 * place lets the view matrix turn the normal without moving it. The mirrored sky grows with the
 * cube of the glance: 0.5 gives only an eighth.
 */
const splatNormal = /* glsl */ `
vec3 bumped = normalize(vWNorm + vec3(bump.x, 0.0, -bump.y) * 0.9 * exp(-away / 60.0) + vec3(0.0, 0.6 * ledge, 0.0));
normal = normalize((viewMatrix * vec4(bumped, 0.0)).xyz);
// What has just been washed over mirrors the sky.
float glance = 1.0 - saturate(dot(normalize(vViewPosition), normal));
totalEmissiveRadiance += 0.14 * gloss * glance * glance * glance * uFillSky;`;

// One small picture holds the light and dark of grass, earth and rock: two reads a pixel.
const cheapColour = /* glsl */ `
chooseBand(1.0 / gl_FragCoord.w);
// On a cliff the tile is stood upright; a crack in the rock hides where that begins.
vec2 p = vSplat.z > 0.5 && vWNorm.y < 0.88 ? vec2(abs(vWNorm.x) > abs(vWNorm.z) ? vWPos.z : vWPos.x, vWPos.y) / 13.0 : vWPos.xz / 6.0;
vec2 dx = dFdx(p) * band * 0.6, dy = dFdy(p) * band * 0.6;
vec3 strokes = mix(textureGrad(uStrokes, p * band, dx, dy).rgb,
  textureGrad(uStrokes, p * band * 0.5 + 0.37, dx * 0.5, dy * 0.5).rgb, nextBand) * 2.0;
strokes = mix(strokes, vec3(1.0), 0.8 * vExtra.y);
vec4 share = sharesOf(vec4(strokes * 0.9 - 0.4, 0.5));
diffuseColor.rgb = paintLand(share, strokes.r * mix(vec3(1.0), vec3(strokes.r, 1.0, 1.0), 0.35), vec3(strokes.g), vec3(0.42 + 0.68 * strokes.b),
  vec3(0.5 + 0.5 * strokes.g), 0.5 * strokes.r);
// Stands in for the sheen of the sky, without which greens turn acid.
diffuseColor.rgb = diffuseColor.rgb * 0.88 + vec3(0.013, 0.015, 0.018);`;

/** The space that ground is laid out in. */
interface GroundFrame {
  /**
   * A function and not a number, because it is asked again whenever the uniform is read.
   */
  waterLevel(): number;
  /** Where the player stands in it, and how far thick blades cover the ground about him. */
  carpetRing: Vector3;
}

/**
 * Recognised by identity, not by content: only this very object gets waves and rain. The ring is
 * the shared vector itself, so it has to be changed in place to be seen here.
 */
const THE_WORLD: GroundFrame = { waterLevel: currentWaterLevel, carpetRing: sharedUniforms.uCarpetRing.value };
/**
 * Fully still: the shader multiplies run-up and foam by 1 - uStill, which is 0 here.
 */
const NO_WAVES = { value: 1 };
const NO_RAIN = { value: 0 };
/**
 * Set by whichever of the two terrain materials was created last. Before that, ground elsewhere is
 * plain vertex colour. Materials that were already handed out do not change.
 */
let layIn: ((frame: GroundFrame) => Material) | undefined;

/** More of the land's ground, in a frame of its own. It shares the land's pictures, which take much of the card's memory. */
export const createGroundElsewhere = (frame: GroundFrame): Material =>
  layIn?.(frame) ?? createWorldMaterial({ vertexColors: true, roughness: 1 });

/**
 * Joins what both kinds of ground have in common to the code of one of them. Each call ties a
 * material to one frame, so a material cannot serve two frames at once.
 */
function patchGround<M extends Material>(
  material: M,
  name: string,
  uniforms: Record<string, unknown>,
  frame: GroundFrame,
  code: { declarations: string; colour: string; normal?: string },
): M {
  return patchShader(material, name, (shader) => {
    // Every shader gets its own wrapper around the same value, so textures are shared between
    // frames and not uploaded once for each.
    for (const [uniform, value] of Object.entries(uniforms)) shader.uniforms[uniform] = { value };
    shader.uniforms.uCarpetRing = { value: frame.carpetRing };
    // The shared uniform object itself is handed over. A number in a new wrapper would stay at
    // what it was when the shader was built.
    shader.uniforms.uTime = sharedUniforms.uTime;
    shader.uniforms.uLake = waterUniforms.uLake;
    shader.uniforms.uStill = frame === THE_WORLD ? waterUniforms.uStill : NO_WAVES;
    shader.uniforms.uRain = frame === THE_WORLD ? sharedUniforms.uRain : NO_RAIN;
    // The getter fetches the level on each read, so the shoreline follows the water without anyone
    // telling the material.
    shader.uniforms.uWaterLevel = {
      get value() {
        return frame.waterLevel();
      },
    };
    // The wheel strength is stored with 2 added: 2.6 arrives as 0.6, and whatever is 2 or less
    // arrives as 0.
    shader.vertexShader = spliceChunks(shader.vertexShader, 'after', {
      common: `attribute vec4 aSplat, aExtra; attribute vec2 aWheels; ${VARYINGS}`,
      // Chunks are never moved, so their own space is the world's.
      // Ground without wheel tracks reads what another program has left there, which is never above 1.
      project_vertex:
        'vSplat = aSplat; vExtra = aExtra; vWPos = position; vWNorm = normal; vWheels = vec2(aWheels.x, max(0.0, aWheels.y - 2.0));',
    });
    // The functions go in behind the chunk that declares vColor, which paintLand reads. The common
    // part comes first because the declarations use its band. The colour code follows the vertex
    // colour and overwrites the product, so the land's colour is not applied twice.
    shader.fragmentShader = spliceChunks(shader.fragmentShader, 'after', {
      color_pars_fragment: `${common}\n${code.declarations}`,
      color_fragment: code.colour,
      normal_fragment_maps: code.normal ?? '',
    });
  });
}

/** Without a bake the grass is the same near and far. */
export function createTerrainSplatMaterial(bake: GrassBake | null): Material {
  // Built once and kept by layIn, so that all frames share one tile array. A picture that did not
  // load is replaced by an even one, which costs only bumps or ragged edges.
  const uniforms: Record<string, unknown> = {
    uFillSky: daylightUniforms.uFillSky.value,
    uAlb: buildTerrainAlbedoArray(),
    uGroundAO: loaded.groundAO ?? flatTexture(0x808080),
    uGrassN: loaded.grassN ?? flatTexture(LEVEL),
    uDirtN: loaded.dirtN ?? flatTexture(LEVEL),
    uRockN: loaded.rockN ?? flatTexture(LEVEL),
    uSandN: loaded.sandN ?? flatTexture(LEVEL),
  };
  // Must go by the same condition as GRASS_BAKE below, or the shader would read tufts from
  // uniforms that were never set.
  if (bake) Object.assign(uniforms, { uGrassBake: bake.texture, uMacro: bake.blots, uGrassBakeMean: bake.mean });
  layIn = (frame) => {
    const material = applyWorldMaterialPatch(
      new MeshStandardMaterial({ vertexColors: true, roughness: 1, metalness: 0 }),
    );
    // The two variants have different shader code and so carry different names. The define
    // switches on the call of tuftsOver, which exists only when the bake declarations are added.
    return patchGround(material, bake ? 'splat-ground-baked' : 'splat-ground', uniforms, frame, {
      declarations: bake ? `#define GRASS_BAKE\n${splatDeclarations}${bakeDeclarations}` : splatDeclarations,
      colour: splatColour,
      normal: splatNormal,
    });
  };
  return layIn(THE_WORLD);
}

/**
 * Needs one picture, with the strokes of grass in red, dirt in green and rock in blue. They are
 * doubled on reading, so a middle value of 0.5 becomes 1 and changes nothing; the relief made from
 * it is 1 * 0.9 - 0.4 = 0.5, which is neutral too. Sand borrows the green strokes at half
 * strength.
 */
export function createCheapTerrainMaterial(): Material {
  const uniforms = { uStrokes: loaded.strokes ?? paintGritTexture() };
  const declarations = 'uniform sampler2D uStrokes;';
  // No normal code is given, so the patch adds nothing there and the ground has no bumps.
  layIn = (frame) =>
    patchGround(createLandMaterial({ vertexColors: true }), 'cheap-ground', uniforms, frame, {
      declarations,
      colour: cheapColour,
    });
  // The world's own ground is laid by the same function as any other frame, so the two cannot come
  // to look different by accident.
  return layIn(THE_WORLD);
}
