import { DataUtils, type Material } from 'three';
import type { Dye, DyeRule } from '../../../game/content/models/outfits';
import { patchShader, spliceChunks } from '../../assets/worldMaterial';

const MAX_RULES = 24; // six pieces of four
const HUE_MODES = { keep: 0, abs: 1, rel: 2 };
const MODES = 4;

/** On the joint mesh of a look a rule holds for one dye only, whose number is the place of its first rule, from 1. */
export type NumberedDyeRule = DyeRule & { dye?: number };

/**
 * Two vectors of half floats a rule, padded to the most rules the shader takes: with four of floats, lit figures had more
 * than the 224 that many phones take, and weren't drawn there.
 */
export function packDyeRules({ rules }: Dye) {
  const column = (pick: (rule: NumberedDyeRule) => readonly number[]) => {
    const value = new Uint32Array(MAX_RULES * 4);
    new Uint16Array(value.buffer).set(rules.slice(0, MAX_RULES).flatMap(pick).map(DataUtils.toHalfFloat));
    return { value };
  };
  return {
    uDyeA: column(({ ref, band, hueMode, dye = 0, hue, sat }) => [
      ref,
      band,
      HUE_MODES[hueMode] + MODES * dye,
      hue,
      ...sat,
    ]),
    uDyeB: column(({ val, satMul, satAdd, valMul, valAdd }) => [...val, satMul, satAdd, valMul, valAdd]),
    uDyeCount: { value: Math.min(MAX_RULES, rules.length) },
  };
}

const DECLARATIONS = /* glsl */ `
  uniform uvec4 uDyeA[${MAX_RULES}], uDyeB[${MAX_RULES}];
  uniform int uDyeCount;
  vec4 dyeNumbers(uvec2 pairs) { return vec4(unpackHalf2x16(pairs.x), unpackHalf2x16(pairs.y)); }
  vec3 qelRgb2Hsv(vec3 c) {
    vec4 p = c.g < c.b ? vec4(c.bg, -1.0, 2.0 / 3.0) : vec4(c.gb, 0.0, -1.0 / 3.0);
    vec4 q = c.r < p.x ? vec4(p.xyw, c.r) : vec4(c.r, p.yzx);
    float span = q.x - min(q.w, q.y);
    return vec3(abs(q.z + (q.w - q.y) / (6.0 * span + 1e-6)), span / (q.x + 1e-6), q.x);
  }
  vec3 qelHsv2Rgb(vec3 c) {
    return c.z * mix(vec3(1.0), saturate(abs(fract(c.x + vec3(3.0, 2.0, 1.0) / 3.0) * 6.0 - 3.0) - 1.0), c.y);
  }
  vec3 qelLin2Srgb(vec3 c) { return pow(max(c, 0.0), vec3(1.0 / 2.2)); }
  vec3 qelSrgb2Lin(vec3 c) { return pow(max(c, 0.0), vec3(2.2)); }
  float dyeWindow(vec4 w, float x) { return smoothstep(w.x, w.y, x) * (1.0 - smoothstep(w.z, w.w, x)); }`;

// In sRGB, because the rules' thresholds are those of the painted sheets.
const DYEING = /* glsl */ `
  vec3 dyed = qelLin2Srgb(diffuseColor.rgb);
  vec3 undyed = qelRgb2Hsv(dyed) * vec3(360.0, 1.0, 1.0);
  int firstRule = 0;
  #ifdef LOOK_PAINTS
    firstRule = max(int(0.5 - vPaint.a) - 1, 0);
  #endif
  for (int i = firstRule; i < uDyeCount; i++) {
    vec4 band = dyeNumbers(uDyeA[i].xy), change = dyeNumbers(uDyeB[i].zw);
    #ifdef LOOK_PAINTS
      if (abs(floor(band.z / ${MODES}.0) + vPaint.a) > 0.5) break;
    #endif
    float hueMode = mod(band.z, ${MODES}.0);
    float away = mod(undyed.x - band.x + 540.0, 360.0) - 180.0;
    float weight = (1.0 - smoothstep(0.7 * band.y, band.y, abs(away))) * dyeWindow(dyeNumbers(uDyeA[i].zw), undyed.y) * dyeWindow(dyeNumbers(uDyeB[i].xy), undyed.z);
    float hue = hueMode < 0.5 ? undyed.x : hueMode < 1.5 ? band.w : band.w + away;
    dyed = mix(dyed, qelHsv2Rgb(vec3(mod(hue, 360.0) / 360.0, saturate(undyed.yz * change.xz + change.yw))), weight);
  }
  diffuseColor.rgb = qelSrgb2Lin(dyed);`;

/** The rules live in uniforms: one program serves every outfit. They are also noted on the material, for its copies. */
export function applyArmorDye(material: Material, dye: Dye): void {
  material.userData.armorDye = structuredClone(dye);
  patchShader(material, 'qel_armor_dye', (shader) => {
    Object.assign(shader.uniforms, packDyeRules(dye));
    shader.fragmentShader = spliceChunks(shader.fragmentShader, 'after', {
      common: DECLARATIONS,
      map_fragment: DYEING,
    });
  });
}
