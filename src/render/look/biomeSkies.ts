// Each land's own sky and light. The hour gives the colours of the vale; a land is the difference of its row from the
// vale's, so that it keeps its sunrise and its night.

import { Color } from 'three';
import { lerp } from '../../game/content/shared/numbers';
import type { BiomeId } from '../../game/content/zones/zoneDef';
import type { Daylight } from './daylight';
import type { BiomeBlend } from './skyBlend';

/** sRGB. */
interface BiomeSky {
  /** At noon. */
  colours: [zenith: number, middle: number, horizon: number, clouds: number];
  /** Its sun is held, and the colours stand as they are at every hour. */
  timeless?: boolean;
  /** What sun and sky light lean toward. */
  light?: [key: number, fill: number];
  /** Factors on the light from all sides, and on all light at night: where it is always dark one must still see. */
  fill?: number;
  moon?: number;
  /** The air at night, where it isn't the usual blue. */
  nightAir?: number;
}

const vale: BiomeSky = { colours: [0x3f78be, 0x86b6e2, 0xdceaf0, 0xfff8ea] };
const amber: BiomeSky = { colours: [0x7a86a8, 0xe0b27c, 0xf7dda4, 0xffe9c0], light: [0xffd890, 0xe8cca8] };
const ember: BiomeSky = {
  colours: [0x3a2a2e, 0x9a4030, 0xe87a42, 0xd8804e],
  light: [0xffd4b4, 0xd0b8b8],
  fill: 1.5,
  nightAir: 0x4a1c16,
};
const haunt: BiomeSky = {
  colours: [0x2e3a38, 0x5a6a5c, 0x94a07c, 0x8c967e],
  light: [0xd0e0c8, 0xb0c8b4],
  fill: 1.35,
  moon: 1.8,
  nightAir: 0x2a3c38,
};

// biome-ignore format: a table
const biomeSkies: Record<BiomeId, BiomeSky> = {
  vale,
  marsh:   { colours: [0x6e8790, 0x9cafa6, 0xc9cfb8, 0xdde0cf] },
  peaks:   { colours: [0x2f5f9e, 0x7ca4ce, 0xd5e3ee, 0xffffff] },
  beach:   { colours: [0x3a8cc8, 0x9cd0e4, 0xf4f4e4, 0xffffff], light: [0xfff8e8, 0xc8e0f0] },
  desert:  amber,
  volcano: ember,
  cave:    { ...haunt, timeless: true, moon: 1 },
  dusk:    { colours: [0x3e3a6a, 0x94688e, 0xe8a0a0, 0xf0b8d8], timeless: true, light: [0xffd0d0, 0xb4b0e0], fill: 2 },
  ember,
  frost:   { colours: [0x6f9ac8, 0xb4d0e6, 0xeef5fa, 0xffffff], light: [0xf4f4ff, 0x9cbcf4], fill: 0.9 },
  amber,
  fen:     { colours: [0x4e9fa4, 0x93ccb8, 0xe4f0c8, 0xfaffe0], light: [0xfff8d0, 0xc0e4d8] },
  night:   { colours: [0x141a3e, 0x2e3a72, 0x54569e, 0xffffff], timeless: true, light: [0xd0d4f8, 0x989cc8], moon: 1.9 },
  haunt,
  jungle:  { colours: [0x1e86c0, 0x5cc4d8, 0xdcf4e0, 0xfffbe6], light: [0xfff4d8, 0xb8e4e8] },
  garden:  { colours: [0x5a8fd0, 0xa3c6ec, 0xfbe4e8, 0xfff4f0] },
  gale:    { colours: [0x4a7fa6, 0x92b4c6, 0xdde5e4, 0xffffff], light: [0xf4f4ec, 0xb8ccdc] },
};

/** How far the lights lean toward a land's own. */
const LEANING = 0.75;
const WHITE = new Color(1, 1, 1);

/** Linear. `middle` and `clouds` are factors on what the sky's shader makes of the other two. */
export class SkyColours {
  readonly fog = new Color();
  readonly zenith = new Color();
  readonly middle = new Color();
  readonly clouds = new Color();
}

const over = (a: Color, b: Color) => new Color(a.r / b.r, a.g / b.g, a.b / b.b);

function gradientOf({ colours }: BiomeSky): SkyColours {
  const [zenith, middle, horizon, clouds] = colours.map((hex) => new Color(hex));
  const fog = horizon.lerp(middle, 0.4);
  return { fog, zenith, middle: over(middle, fog.clone().lerp(zenith, 0.55)), clouds };
}

function prepare(sky: BiomeSky) {
  const [own, usual] = [gradientOf(sky), gradientOf(vale)];
  const parts = Object.entries(own).map(([part, colour]) => [part, over(colour, usual[part as keyof SkyColours])]);
  return {
    colours: sky.timeless ? own : (Object.fromEntries(parts) as SkyColours),
    timeless: sky.timeless ?? false,
    light: sky.light?.map((hex) => new Color(hex)),
    fill: sky.fill ?? 1,
    moon: sky.moon ?? 1,
    nightAir: sky.nightAir === undefined ? undefined : new Color(sky.nightAir),
  };
}

const prepared = Object.fromEntries(Object.entries(biomeSkies).map(([biome, sky]) => [biome, prepare(sky)])) as Record<
  BiomeId,
  ReturnType<typeof prepare>
>;
/** What the vale's own haze does to the hour's horizon. */
const VALE_AIR = new Color(0xb1d0e9).lerp(WHITE, 0.55);
const other = new SkyColours();
const hourFog = new Color();

function skyOf(biome: BiomeId, hour: Daylight, night: number, out: SkyColours): void {
  const { colours, timeless, nightAir } = prepared[biome];
  out.fog.copy(colours.fog);
  out.zenith.copy(colours.zenith);
  out.middle.copy(colours.middle);
  out.clouds.copy(colours.clouds);
  if (timeless) return;
  hourFog.copy(hour.horizon).multiply(VALE_AIR);
  out.fog.multiply(hourFog).lerp(nightAir ?? hourFog, night);
  out.zenith.multiply(hour.zenith).lerp(hour.zenith, night);
  out.middle.lerp(WHITE, night);
  out.clouds.lerp(WHITE, night);
}

/** `night` is 0 by day and 1 at night. */
export function skyColoursAt({ from, to, t }: BiomeBlend, hour: Daylight, night: number, out: SkyColours): void {
  skyOf(from, hour, night, out);
  skyOf(to, hour, night, other);
  out.fog.lerp(other.fog, t);
  out.zenith.lerp(other.zenith, t);
  out.middle.lerp(other.middle, t);
  out.clouds.lerp(other.clouds, t);
}

function lean(biome: BiomeId, share: number, light: Daylight, night: number, dusk: number): void {
  const { timeless, light: own, fill, moon } = prepared[biome];
  const strength = lerp(1, lerp(1, moon, night), share);
  light.sunIntensity *= strength;
  light.hemiIntensity *= strength * lerp(1, fill, share);
  if (!own) return;
  // Sunset and moon keep their own colours.
  const leaning = LEANING * share * (timeless ? 1 : (1 - night) * (1 - dusk));
  light.key.lerp(own[0], leaning);
  light.fillSky.lerp(own[1], leaning);
}

export function tintDaylight({ from, to, t }: BiomeBlend, light: Daylight, night: number, dusk: number): void {
  lean(from, from === to ? 1 : 1 - t, light, night, dusk);
  if (from !== to) lean(to, t, light, night, dusk);
}
