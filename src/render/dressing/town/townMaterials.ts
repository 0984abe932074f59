import { type Material, NoBlending, Vector2 } from 'three';
import { graphicsProfile } from '../../../game/settings/graphics';
import { sharedUniforms } from '../../assets/air';
import { createWorldMaterial, type LitMaterial, type MaterialOptions } from '../../assets/materials';
import { surfaceAtlas } from '../../assets/surfaceAtlasMaterial';
import { patchShader, spliceChunks } from '../../assets/worldMaterial';

/** Per vertex: 0 for panes and lanterns, which are dark by day; 1 for paper, embers and glints; 2 for crystals. */
export const DAY_GLOW = 'aDayGlow';
/** Per vertex: 1 on what floats over the well. */
export const CIVIC_MASK = 'aCivicMask';

export interface CivicBeaconState {
  pivot: { value: Vector2 };
  reducedMotion: { value: number };
  /** Its opacity: before the player it turns see-through, as the well does. */
  shown: { value: number };
}

export function createCivicBeaconState(x: number, z: number): CivicBeaconState {
  return { pivot: { value: new Vector2(x, z) }, reducedMotion: { value: 0 }, shown: { value: 1 } };
}

/**
 * With the library's usual blending an opaque material gets a program that ignores opacity. Without any, it shares
 * its program with its see-through copy, and the first house that fades causes no stutter.
 */
export function createDressingMaterial(name: string, options: MaterialOptions = {}): LitMaterial {
  const material = dissolveAtLens(createWorldMaterial({ vertexColors: true, ...options }));
  return Object.assign(material, { name, blending: NoBlending });
}

/** For all that is merged with its neighbours and can't fade by itself: the last two yards before the lens are cut away. */
function dissolveAtLens<M extends Material>(material: M): M {
  return patchShader(material, 'dissolve-at-lens', (shader) => {
    shader.fragmentShader = spliceChunks(shader.fragmentShader, 'after', {
      clipping_planes_fragment: /* glsl */ `
        float screenDoor = fract(52.9829189 * fract(dot(gl_FragCoord.xy, vec2(0.06711056, 0.00583715))));
        if (1.0 / gl_FragCoord.w < 1.3 + 0.6 * screenDoor) discard;`,
    });
  });
}

export function createTownMaterial(name: string, atlas = surfaceAtlas): LitMaterial {
  const { map, normal: normalMap, roughness: roughnessMap } = atlas;
  const material = createDressingMaterial(name, { map, normalMap, roughnessMap, roughness: roughnessMap ? 1 : 0.86 });
  material.normalScale.setScalar(0.6);
  return material;
}

/** Brighter than white only where there is a bloom to carry the rest. */
export function glowBrightness(): number {
  return graphicsProfile().composer ? 2.6 : 1.15;
}

export function createGlowMaterial(name: string): LitMaterial {
  return applyVertexColorEmissive(
    createDressingMaterial(name, { roughness: 0.4, emissive: 0xffffff, emissiveIntensity: glowBrightness() }),
  );
}

/** Every piece glows in its own colour. By day a pane is blue-grey glass. */
export function applyVertexColorEmissive<M extends Material>(material: M): M {
  return patchShader(material, 'vertex-glow', (shader) => {
    shader.uniforms.uLampGlow = sharedUniforms.uLampGlow;
    shader.vertexShader = spliceChunks(shader.vertexShader, 'after', {
      common: `attribute float ${DAY_GLOW}; varying float vDayGlow;`,
      begin_vertex: `vDayGlow = ${DAY_GLOW};`,
    });
    shader.fragmentShader = spliceChunks(shader.fragmentShader, 'after', {
      common: 'uniform float uLampGlow; varying float vDayGlow;',
      // Its light alone would make one flat spot of a crystal: each face catches as much as its slant lets it.
      emissivemap_fragment: /* glsl */ `
        vec3 face = cross(dFdx(vViewPosition), dFdy(vViewPosition));
        float caught = saturate(0.5 + 0.6 * dot(face, vec3(-0.5, 0.7, 0.5)) * inversesqrt(max(dot(face, face), 1e-30)));
        vec3 shine = mix(vColor.rgb, vec3(1.0), caught) * (0.12 + caught * caught * caught);
        float glow = max(uLampGlow, 0.35 * min(vDayGlow, 1.0));
        totalEmissiveRadiance *= vColor.rgb * glow * mix(vec3(1.0), shine, max(0.0, vDayGlow - 1.0));
        diffuseColor.rgb = mix(vec3(0.13, 0.2, 0.29), 0.35 * vColor.rgb, max(uLampGlow, min(vDayGlow, 1.0)));`,
    });
  });
}

/** The crystal over the well turns, bobs and breathes, though it is one mesh with the town's other lights. */
export function addCivicPulse<M extends Material>(material: M, beacon: CivicBeaconState): M {
  const shared =
    'uniform float uCivicTime, uCivicShown, uEastbrookCivicReducedMotion; varying float vEastbrookCivicMask;';
  return patchShader(material, 'civic-pulse', (shader) => {
    shader.uniforms.uCivicTime = sharedUniforms.uTime;
    shader.uniforms.uCivicShown = beacon.shown;
    shader.uniforms.uEastbrookCivicPivot = beacon.pivot;
    shader.uniforms.uEastbrookCivicReducedMotion = beacon.reducedMotion;
    shader.vertexShader = spliceChunks(shader.vertexShader, 'after', {
      common: `${shared} uniform vec2 uEastbrookCivicPivot; attribute float ${CIVIC_MASK};`,
      beginnormal_vertex: /* glsl */ `
        float civicMotion = ${CIVIC_MASK} * (1.0 - uEastbrookCivicReducedMotion), civicAngle = 0.28 * uCivicTime * civicMotion;
        mat2 civicTurn = mat2(cos(civicAngle), -sin(civicAngle), sin(civicAngle), cos(civicAngle));
        objectNormal.xz = civicTurn * objectNormal.xz;`,
      begin_vertex: /* glsl */ `
        transformed.xz = uEastbrookCivicPivot + civicTurn * (transformed.xz - uEastbrookCivicPivot);
        transformed.y += 0.04 * sin(0.85 * uCivicTime) * civicMotion;
        vEastbrookCivicMask = ${CIVIC_MASK};`,
    });
    shader.fragmentShader = spliceChunks(shader.fragmentShader, 'after', {
      common: shared,
      clipping_planes_fragment: /* glsl */ `
        float civicDoor = fract(52.9829189 * fract(dot(gl_FragCoord.xy, vec2(0.06711056, 0.00583715))));
        if (vEastbrookCivicMask > 0.5 && civicDoor >= uCivicShown) discard;`,
      emissivemap_fragment: /* glsl */ `
        totalEmissiveRadiance *= 1.0 + 0.08 * sin(1.3 * uCivicTime) * vEastbrookCivicMask * (1.0 - uEastbrookCivicReducedMotion);`,
    });
  });
}
