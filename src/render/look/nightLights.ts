// Lamps and fires light the ground through uniform arrays instead of real lights:
// forty of them cost no program and next to nothing by day.
import { Color, Vector3 } from 'three';

export interface LightSite {
  x: number;
  y: number;
  z: number;
  radius: number;
  /** Linear. */
  r: number;
  g: number;
  b: number;
  /** Divided by the squared distance: a street lamp has 20. */
  intensity: number;
  /** 1 is an open fire, 0.2 a lamp. */
  flicker?: number;
  /** It shows who stands there, and leaves little on the ground: a pool round everybody would look like a stage. */
  forFigures?: boolean;
}

const MAX_SITES = 26;
const MAX_ENTITY_LIGHTS = 14;
const MAX_LIGHTS = MAX_SITES + MAX_ENTITY_LIGHTS;
/** The farthest lights of a full selection are dimmed, so that none pops when it drops out. */
const LAST_PLACES_FADE = [0.75, 0.5, 0.25];

export const nightLightUniforms = {
  /** x, y, z, radius²; the last is below 0 where the light is for figures. */
  uNightLightPosR: { value: new Float32Array(MAX_LIGHTS * 4) },
  /** Colour times strength; how near to the anchor the light reaches. */
  uNightLightColor: { value: new Float32Array(MAX_LIGHTS * 4) },
  /** The anchor's x and z; the squared distance beyond which nothing is lit. */
  uNightLightBound: { value: new Vector3() },
  uNightLightCount: { value: 0 },
};

export const nightLightShaderChunk = /* glsl */ `
uniform vec4 uNightLightPosR[${MAX_LIGHTS}], uNightLightColor[${MAX_LIGHTS}];
uniform vec3 uNightLightBound;
uniform int uNightLightCount;

#ifdef IS_FIGURE
const float FIGURE_LIGHT = 1.0;
#else
const float FIGURE_LIGHT = 0.12;
#endif

vec3 nightLightAt(vec3 place, vec3 facing) { // both in the world's space
  vec3 light = vec3(0.0);
  vec2 fromAnchor = place.xz - uNightLightBound.xy;
  if (dot(fromAnchor, fromAnchor) >= uNightLightBound.z) return light;
  float anchorDistance = length(fromAnchor);
  for (int lamp = 0; lamp < uNightLightCount; lamp++) {
    if (uNightLightColor[lamp].w >= anchorDistance) break; // sorted: no later light reaches here
    vec3 toLamp = uNightLightPosR[lamp].xyz - place;
    float d2 = dot(toLamp, toLamp), away = d2 / uNightLightPosR[lamp].w, reach = max(0.0, 1.0 - away * away);
    // a strong lamp's light stops growing farther out than a weak one's: else it would burn out its own post
    float core = max(1.5, dot(uNightLightColor[lamp].rgb, vec3(0.125)));
    float share = uNightLightPosR[lamp].w < 0.0 ? FIGURE_LIGHT : 1.0;
    light += share * uNightLightColor[lamp].rgb * reach * reach / max(d2, core)
      * max(0.0, dot(facing, toLamp * inversesqrt(max(d2, 1e-8))));
  }
  return light;
}`;

const siteLists = new Map<string, readonly LightSite[]>();
let allSites: LightSite[] = [];

/** A feature's lights under its name (`streetlamps`, `camp-braziers`); the same name replaces the list. */
export function registerLightAnchors(name: string, sites: readonly LightSite[]): void {
  siteLists.set(name, sites);
  allSites = [...siteLists.values()].flat();
}

export function clearLightAnchors(): void {
  siteLists.clear();
  allSites = [];
}

export const registeredLightSites = (): readonly LightSite[] => allSites;

/** A site from an sRGB colour. */
export function lightSite(
  x: number,
  y: number,
  z: number,
  look: { radius: number; color: number; intensity: number; flicker?: number },
): LightSite {
  const { r, g, b } = new Color(look.color);
  return { x, y, z, r, g, b, radius: look.radius, intensity: look.intensity, flicker: look.flicker };
}

export function flickerFactor(time: number, x: number, z: number, amount: number): number {
  const phase = x * 1.7 + z * 2.3;
  return 1 + amount * (0.08 * Math.sin(9.1 * time + phase) + 0.05 * Math.sin(23.7 * time + 2.3 * phase));
}

interface Chosen {
  site: LightSite;
  distance: number;
  strength: number;
}
const NO_SITE: LightSite = { x: 0, y: 0, z: 0, radius: 0, r: 0, g: 0, b: 0, intensity: 0 };
const chosen: Chosen[] = Array.from({ length: MAX_LIGHTS }, () => ({ site: NO_SITE, distance: 0, strength: 0 }));
const nearBound = (light: Chosen): number => light.distance - light.site.radius;

/** Keeps the `max` nearest of a list in `chosen`, from slot `first` on, and answers the next free slot. */
function nearestLightSites(
  sites: readonly LightSite[],
  count: number,
  first: number,
  max: number,
  x: number,
  z: number,
  strength: number,
): number {
  if (strength <= 0.001) return first;
  let end = first;
  for (let i = 0; i < count; i++) {
    const site = sites[i];
    const distance = Math.sqrt((site.x - x) ** 2 + (site.z - z) ** 2);
    if (end - first < max) end++;
    else if (distance >= chosen[end - 1].distance) continue;
    const entry = chosen[end - 1];
    let slot = end - 1;
    for (; slot > first && chosen[slot - 1].distance > distance; slot--) chosen[slot] = chosen[slot - 1];
    chosen[slot] = entry;
    entry.site = site;
    entry.distance = distance;
  }
  const fadeFrom = first + max - LAST_PLACES_FADE.length;
  for (let slot = first; slot < end; slot++) {
    chosen[slot].strength = chosen[slot].site.intensity * strength * (LAST_PLACES_FADE[slot - fadeFrom] ?? 1);
  }
  return end;
}

export interface NightLightQuery {
  sites: readonly LightSite[];
  entityLights: readonly LightSite[];
  entityLightCount: number;
  x: number;
  z: number;
  siteStrength: number;
  entityStrength: number;
  time: number;
}

/** Writes the lights nearest to a point into the uniforms and answers how many. */
export function selectNightLights(query: NightLightQuery): number {
  const { sites, x, z } = query;
  const fixed = nearestLightSites(sites, sites.length, 0, MAX_SITES, x, z, query.siteStrength);
  const { entityLights, entityLightCount, entityStrength } = query;
  const count = nearestLightSites(entityLights, entityLightCount, fixed, MAX_ENTITY_LIGHTS, x, z, entityStrength);
  for (let i = 1; i < count; i++) {
    const light = chosen[i];
    let slot = i;
    for (; slot > 0 && nearBound(chosen[slot - 1]) > nearBound(light); slot--) chosen[slot] = chosen[slot - 1];
    chosen[slot] = light;
  }

  const places = nightLightUniforms.uNightLightPosR.value;
  const colours = nightLightUniforms.uNightLightColor.value;
  let farBound = 0;
  for (let i = 0; i < count; i++) {
    const { site, distance } = chosen[i];
    const strength = chosen[i].strength * flickerFactor(query.time, site.x, site.z, site.flicker ?? 0);
    places[i * 4] = site.x;
    places[i * 4 + 1] = site.y;
    places[i * 4 + 2] = site.z;
    places[i * 4 + 3] = site.forFigures ? -(site.radius ** 2) : site.radius ** 2;
    colours[i * 4] = site.r * strength;
    colours[i * 4 + 1] = site.g * strength;
    colours[i * 4 + 2] = site.b * strength;
    colours[i * 4 + 3] = distance - site.radius;
    farBound = Math.max(farBound, distance + site.radius);
  }
  nightLightUniforms.uNightLightBound.value.set(x, z, farBound ** 2);
  nightLightUniforms.uNightLightCount.value = count;
  return count;
}
