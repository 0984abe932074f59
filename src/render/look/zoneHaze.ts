// Every land's air on one small map of the world, so that a marsh lies in its mist and a burning land in its glow also
// for those who see them from afar. Shaders mix it in with what is between it and the eye (`assets/air`).
import {
  Color,
  DataTexture,
  LinearFilter,
  LinearMipmapLinearFilter,
  SRGBColorSpace,
  type Texture,
  type Vector3,
  Vector4,
} from 'three';
import { activeWorld } from '../../game/content/activeWorld';
import type { Point } from '../../game/content/shared/geometry';
import { clamp, clamp01, lerp } from '../../game/content/shared/numbers';
import { biomeAt, biomeLooks } from '../../game/content/terrain/biomes';
import { terrainBounds } from '../../game/content/terrain/chunk';
import { isSurroundedBySea } from '../../game/content/terrain/farTile';
import { type BiomeId, biomeList } from '../../game/content/zones/zoneDef';
import { isRenderFeatureOff } from '../../game/settings/renderFeatures';
import { airUniforms, NO_HAZE } from '../assets/air';
import { SkyColours, skyColoursAt } from './biomeSkies';
import { Daylight, daylightAt } from './daylight';
import { drain, OVERCAST } from './overcast';
import { WEATHERS } from './weatherPlan';

export interface HazeRecord {
  /** sRGB. */
  color?: number;
  /** Factor on its brightness. */
  light?: number;
  /** How far one sees, in yards. */
  far?: number;
  precip?: 'rain' | 'snow' | null;
}

export interface HazeLayout {
  cols: number;
  rows: number;
  /** Yards a texel. */
  cell: number;
  originX: number;
  originZ: number;
  sizeX: number;
  sizeZ: number;
}

const CELL = 20; // yards
const MARGIN = 160; // of the sea around, which has the air of its coast
const CLEAR = 900; // yards of sight at which nothing is added
const SNOW = { whitening: 0.25, density: 0.3 };
const RAIN_DENSITY = 0.55;
const KERNEL = [1 / 16, 4 / 16, 6 / 16, 4 / 16, 1 / 16];
const BLURS = 3;
/** A land without a coast ends in haze, over so many yards. */
const RIM = { width: 70, density: 0.7 };
const NOON = 0.9; // height of the sun

function hazeTexel({ color = 0xffffff, light = 1, far = 700, precip }: HazeRecord): Vector4 {
  const { r, g, b } = new Color(color).multiplyScalar(light);
  const density = clamp01((CLEAR - far) / CLEAR);
  if (precip !== 'snow') return new Vector4(r, g, b, precip === 'rain' ? Math.max(density, RAIN_DENSITY) : density);
  const whiter = (part: number) => lerp(part, 1, SNOW.whitening);
  return new Vector4(whiter(r), whiter(g), whiter(b), Math.max(density, SNOW.density));
}

/** Along one axis; what lies beyond the edge is like the edge. */
function blur(from: Float32Array, to: Float32Array, { cols, rows }: HazeLayout, alongX: boolean): void {
  const [length, stride] = alongX ? [cols, 4] : [rows, 4 * cols];
  for (let index = 0; index < from.length; index++) {
    const texel = index >> 2;
    const at = alongX ? texel % cols : Math.floor(texel / cols);
    to[index] = 0;
    for (const [tap, weight] of KERNEL.entries())
      to[index] += weight * from[index + (clamp(at + tap - 2, 0, length - 1) - at) * stride];
  }
}

/** Colour (sRGB) and density of the air, a texel a cell. */
export function buildZoneHazeField(
  records: Partial<Record<BiomeId, HazeRecord>>,
  biomeOf: (x: number, z: number) => BiomeId,
  layout: HazeLayout,
  /** What the world's edge adds to the density. */
  rimAt: (x: number, z: number) => number = () => 0,
): { layout: HazeLayout; rgba: Uint8Array<ArrayBuffer> } {
  const { cols, rows, cell, originX, originZ } = layout;
  const texels = new Map<BiomeId, Vector4>();
  let field = new Float32Array(4 * cols * rows);
  let other = new Float32Array(field.length);
  for (let texel = 0; texel < cols * rows; texel++) {
    const x = originX + ((texel % cols) + 0.5) * cell;
    const z = originZ + (Math.floor(texel / cols) + 0.5) * cell;
    const biome = biomeOf(x, z);
    const value = texels.get(biome) ?? hazeTexel(records[biome] ?? {});
    texels.set(biome, value);
    value.toArray(field, 4 * texel);
    field[4 * texel + 3] += rimAt(x, z);
  }
  for (let pass = 0; pass < 2 * BLURS; pass++) {
    blur(field, other, layout, pass % 2 === 0);
    [field, other] = [other, field];
  }
  const rgba = new Uint8Array(field.length);
  const colour = new Color();
  for (let at = 0; at < field.length; at += 4) {
    colour.fromArray(field, at).convertLinearToSRGB().toArray(field, at);
    for (let part = 0; part < 4; part++) rgba[at + part] = Math.round(255 * clamp01(field[at + part]));
  }
  return { layout, rgba };
}

const noon = new Daylight();
daylightAt(NOON, noon);

/** What the air of each land looks like from within at noon. */
function noonAir(): Record<BiomeId, HazeRecord> {
  const colours = new SkyColours();
  const record = (biome: BiomeId): HazeRecord => {
    const { light, far, overcast = 0, weather } = biomeLooks[biome];
    skyColoursAt({ from: biome, to: biome, t: 0 }, noon, 0, colours);
    drain(colours.fog, OVERCAST.horizon, overcast);
    return { color: colours.fog.getHex(), light, far, precip: weather && WEATHERS[weather].sound };
  };
  return Object.fromEntries(biomeList.map((biome) => [biome, record(biome)])) as Record<BiomeId, HazeRecord>;
}

function worldLayout(): HazeLayout {
  const { minX, maxX, minZ, maxZ } = terrainBounds();
  const [cols, rows] = [maxX - minX, maxZ - minZ].map((size) => Math.ceil((size + 2 * MARGIN) / CELL));
  const [originX, originZ] = [minX - MARGIN, minZ - MARGIN];
  return { cols, rows, cell: CELL, originX, originZ, sizeX: cols * CELL, sizeZ: rows * CELL };
}

function rimDensity(x: number, z: number): number {
  const { minX, maxX, minZ, maxZ } = terrainBounds();
  const inside = Math.min(x - minX, maxX - x, z - minZ, maxZ - z);
  return RIM.density * clamp01((RIM.width - inside) / (RIM.width - 6));
}

/** The field of the active world, for one renderer. */
export class ZoneHaze {
  private readonly isOff = isRenderFeatureOff('zonehaze');
  private world: unknown = null;
  private field: ReturnType<typeof buildZoneHazeField> | null = null;
  private texture: Texture | null = null;

  /** `share` is how much of the land around one sees at all. */
  sync(eye: Vector3, { horizon }: Daylight, share: number): void {
    if (this.isOff) return;
    if (this.world !== activeWorld()) this.installZoneHazeField();
    this.densityAndColourAt(eye, airUniforms.uHazeHere.value);
    const { r, g, b } = noon.horizon;
    airUniforms.uHazeGrade.value.setRGB(horizon.r / r, horizon.g / g, horizon.b / b).multiplyScalar(share);
  }

  /** Somebody has painted another biome. */
  forget(): void {
    this.world = null;
  }

  dispose(): void {
    this.texture?.dispose();
    airUniforms.uHaze.value = NO_HAZE;
    airUniforms.uHazeGrade.value.setScalar(0);
  }

  private installZoneHazeField(): void {
    this.world = activeWorld();
    this.texture?.dispose();
    this.field = buildZoneHazeField(noonAir(), biomeAt, worldLayout(), isSurroundedBySea() ? undefined : rimDensity);
    const { rgba, layout } = this.field;
    const texture = new DataTexture(rgba, layout.cols, layout.rows);
    Object.assign(texture, { name: 'biomeHazeField', colorSpace: SRGBColorSpace, needsUpdate: true });
    texture.magFilter = LinearFilter;
    texture.minFilter = LinearMipmapLinearFilter;
    texture.generateMipmaps = true; // from far off the lands are seen through all that lies before them
    airUniforms.uHaze.value = this.texture = texture;
    airUniforms.uHazeRect.value.set(layout.originX, layout.originZ, 1 / layout.sizeX, 1 / layout.sizeZ);
  }

  /** As the card reads the texture, between four texels. */
  private densityAndColourAt({ x, z }: Point, out: Vector4): void {
    if (!this.field) return;
    const { layout, rgba } = this.field;
    const u = clamp((x - layout.originX) / layout.cell - 0.5, 0, layout.cols - 1);
    const v = clamp((z - layout.originZ) / layout.cell - 0.5, 0, layout.rows - 1);
    out.set(0, 0, 0, 0);
    for (let corner = 0; corner < 4; corner++) {
      const column = Math.min(layout.cols - 1, Math.floor(u) + (corner & 1));
      const row = Math.min(layout.rows - 1, Math.floor(v) + (corner >> 1));
      const weight = Math.abs(1 - (corner & 1) - (u % 1)) * Math.abs(1 - (corner >> 1) - (v % 1));
      const at = 4 * (row * layout.cols + column);
      texel.setRGB(rgba[at] / 255, rgba[at + 1] / 255, rgba[at + 2] / 255, SRGBColorSpace);
      out.x += weight * texel.r;
      out.y += weight * texel.g;
      out.z += weight * texel.b;
      out.w += (weight * rgba[at + 3]) / 255;
    }
  }
}

const texel = new Color();
