// Clear water over a hall's floor. What it mirrors is worked out and not drawn.

import { Color, type Material, Mesh, PlaneGeometry, Vector3 } from 'three';
import type { HallLayout } from '../../../game/content/instances/rooms';
import { sightSubject } from '../../dressing/merging/sightHole';
import { sharedMaterial } from '../../dressing/propAssets';
import type { LightSite } from '../../look/nightLights';
import { waterUniforms } from '../../terrain/water/waterMaterial';
import { mottleTexture } from '../mottle';
import { createWater, mirrorFires } from '../water';
import { ripplesShader } from './ripples';

export interface Flood {
  place: string;
  level: number;
  colour: number;
  /** How much of its colour lies over the floor. */
  thick: number;
  /** How brightly it mirrors the fires. */
  glare: number;
  /** Three at most: x, z and how far each churns it. */
  falls: readonly Vector3[];
  /** The z from which the rows of pillars begin anew. */
  pillarsFrom: number;
  /** Defines `vec3 mirrored(vec3 from, vec3 ray)`. */
  mirrored: string;
  /** Defines `float pooled(vec2 place)`, from 0 where the floor is dry; without it all is under water. */
  pools?: string;
}

const NO_FALL = new Vector3(0, -900, 1);

const EVERYWHERE = 'float pooled(vec2 _place) { return 1.0; }';

const clear = (mirrored: string, pools: string): string => /* glsl */ `
  uniform sampler2D uNorm1, uNorm2, uMottle;
  uniform vec3 uSightSubject, uFalls[3], uBody;
  uniform float uPillars, uThick, uGlare;
  ${ripplesShader}
  void ringsAbout(vec2 from, float strength, out vec2 push) {
    float away = length(from);
    push = strength * from / (away + 0.4) * sin(7.0 * away - 6.0 * uTime) * exp(-0.55 * away);
  }
  ${mirrored}
  ${pools}
  vec4 water(vec3 toward) {
    vec2 p = vPlace.xz;
    float stands = pooled(p);
    if (stands < 0.01) discard;
    vec2 slope = texture2D(uNorm2, 0.07 * p + uTime * vec2(0.011, 0.004)).xy + texture2D(uNorm1, 0.12 * p.yx + uTime * vec2(-0.006, 0.017)).xy - 1.0;
    vec2 push;
    float foam = 0.0;
    for (int k = 0; k < 3; k++) {
      vec2 from = p - uFalls[k].xy;
      ringsAbout(from, 0.9, push);
      slope += push;
      float away = length(from), churned = 0.5 * texture2D(uMottle, 0.33 * p + 0.05 * uTime).r + 0.5 * texture2D(uMottle, 0.41 * p.yx - 0.06 * uTime).g;
      foam += smoothstep(1.0, 0.3, away / uFalls[k].z + 2.2 * (churned - 0.48));
    }
    // Who stands in it stirs it, and it licks at the pillars.
    vec2 fromHero = (cameraPosition + vSeen).xz - uSightSubject.xz;
    ringsAbout(fromHero, 0.5, push);
    slope += push;
    float lick = 0.3 * smoothstep(0.09, 0.0, abs(length(fromHero) - 0.5 - 0.05 * slope.x)) * smoothstep(-0.2, 0.5, slope.y);
    vec2 fromPillar = vec2(abs(p.x) - 14.0, abs(mod(p.y - (p.y < uPillars ? 2.5 : 12.5), 15.0) - 7.5));
    float edge = min(p.y > 2.5 && p.y < 117.5 ? max(abs(fromPillar.x), fromPillar.y) - 1.0 : 9.0, 22.3 - abs(p.x)) + 0.12 * slope.x;
    lick += 0.5 * smoothstep(0.08, 0.0, abs(edge - 0.1)) + 0.22 * smoothstep(0.05, 0.0, abs(edge - 0.34));
    vec3 up = normalize(vec3(0.13 * slope.x, 1.0, 0.13 * slope.y)), ray = reflect(toward, up);
    ray.y = abs(ray.y) + 0.004;
    float fresnel = clamp(0.035 + 1.05 * pow(clamp(1.0 + dot(toward, up), 0.0, 1.0), 4.6), 0.0, 0.86);
    vec3 shine = fresnel * mirrored(vPlace, ray) + uGlare * firesIn(ray, fresnel);
    // Clear, but for what it mirrors: a bright sky hides the floor.
    float cover = clamp(max(uThick + fresnel, max(shine.g, shine.r)), 0.0, 1.0);
    foam = min(1.0, foam + 0.6 * lick);
    return vec4(mix((uThick * uBody + shine) / cover, vec3(0.6, 0.74, 0.73), foam), stands * max(cover, 0.9 * foam));
  }`;

const clearWater = ({
  place,
  colour,
  thick,
  glare,
  falls,
  pillarsFrom,
  mirrored,
  pools = EVERYWHERE,
}: Flood): Material =>
  sharedMaterial(`water:${place}`, () =>
    createWater({
      mirrorsFires: true,
      uniforms: {
        uNorm1: waterUniforms.uNorm1,
        uNorm2: waterUniforms.uNorm2,
        uSightSubject: sightSubject,
        uMottle: { value: mottleTexture() },
        uFalls: { value: [0, 1, 2].map((k) => falls[k] ?? NO_FALL) },
        uBody: { value: new Color(colour) },
        uPillars: { value: pillarsFrom },
        uThick: { value: thick },
        uGlare: { value: glare },
      },
      shader: clear(mirrored, pools),
    }),
  );

/** Called when all fires are known. */
export function pourWater({ wallX, zMin, zMax }: HallLayout, flood: Flood, sites: readonly LightSite[]): Mesh {
  mirrorFires(sites, 50, 1.6);
  const sheet = new PlaneGeometry(2 * wallX, zMax - zMin)
    .rotateX(-Math.PI / 2)
    .translate(0, flood.level, (zMin + zMax) / 2);
  return Object.assign(new Mesh(sheet, clearWater(flood)), { renderOrder: 1 });
}
