// What falls where. Weather belongs to the land and not to the camera: from the vale one sees it rain on the marsh.
import { DataTexture, RGFormat, Vector4 } from 'three';
import { activeWorld, zonesOf } from '../../game/content/activeWorld';
import { dayClockAt } from '../../game/content/shared/dayCycle';
import { hash01 } from '../../game/content/shared/noise';
import { lerp, smoothstep } from '../../game/content/shared/numbers';
import { biomeAt, biomeLooks } from '../../game/content/terrain/biomes';
import type { Weather } from '../../game/content/terrain/biomeTables';
import { terrainBounds } from '../../game/content/terrain/chunk';
import { zoneAtOrNear } from '../../game/content/zones/zoneDef';

/** As the shader draws them; a speck shines by itself. */
export const SHAPES = ['flake', 'streak', 'leaf', 'petal', 'scrap', 'speck'] as const;

interface WeatherLook {
  color: number;
  shape: (typeof SHAPES)[number];
  /** Yards. */
  size: number;
  /** As a share of its length. */
  breadth: number;
  /** Yards. Closer to the lens it looks no larger than from here. */
  nearest: number;
  opacity: number;
  /** The share of all possible drops that falls. */
  share: number;
  /** Yards a second: the slowest, and how much faster the fastest is. */
  fall: number;
  fallVar: number;
  sway: number;
  /** How far the wind drives it, for each yard that it falls. */
  drift?: number;
  /** What one hears of it. */
  sound: 'rain' | 'snow' | null;
  /** How thick it hangs in the distance. */
  veil?: number;
}

// biome-ignore format: a table
export const WEATHERS = {
  snow: { sound: 'snow', shape: 'flake', color: 0xf4f8ff, size: 0.2, breadth: 1, nearest: 9, opacity: 0.95, share: 1, fall: 2.2, fallVar: 1.2, sway: 0.8, veil: 0.5 },
  rain: { sound: 'rain', shape: 'streak', color: 0xc6d4e2, size: 1, breadth: 0.014, nearest: 5, opacity: 0.42, share: 0.6, fall: 22, fallVar: 5, sway: 0, drift: 0.24, veil: 1 },
  leaves: { sound: null, shape: 'leaf', color: 0xd9702a, size: 0.26, breadth: 0.5, nearest: 6, opacity: 0.95, share: 0.6, fall: 1.1, fallVar: 0.6, sway: 1.4 },
  petals: { sound: null, shape: 'petal', color: 0xf4a6c4, size: 0.2, breadth: 0.7, nearest: 6, opacity: 0.95, share: 0.65, fall: 0.9, fallVar: 0.5, sway: 1.3, drift: 0.5 },
  ash: { sound: null, shape: 'scrap', color: 0xa8a29c, size: 0.14, breadth: 1, nearest: 8, opacity: 0.75, share: 1, fall: 0.7, fallVar: 0.6, sway: 0.8, drift: 0.8 },
  motes: { sound: null, shape: 'speck', color: 0xcfe6ff, size: 0.26, breadth: 1, nearest: 7, opacity: 1, share: 0.45, fall: -0.15, fallVar: 0.2, sway: 0.3 },
} satisfies Record<Weather, WeatherLook>;
export const weatherStyles = Object.keys(WEATHERS) as Weather[];

/** Zones beyond so many share their strengths. */
export const STRENGTHS = 16;
const CELL = 12; // yards
const SPELL_MS = 360_000; // the weather keeps its strength for so long …
const TURN_SHARE = 0.15; // … and takes the last part of that to turn

/** 0.35 to 1, by the day's clock. */
export function weatherStrength(zoneIndex: number, clockMs: number): number {
  const spells = dayClockAt(clockMs) / SPELL_MS;
  const spell = Math.floor(spells);
  const strengthOf = (which: number) => 0.35 + 0.65 * hash01(which % 100_000, zoneIndex, 7001);
  return lerp(strengthOf(spell), strengthOf(spell + 1), smoothstep(1 - TURN_SHARE, 1, spells - spell));
}

/** The active world's weather in squares, for shaders and for whoever asks whether any is near. */
export class WeatherPlan {
  /** Red: the style's number in `weatherStyles`, from 1 on; 0 for fair weather. Green: its zone's strength. */
  readonly texture: DataTexture;
  /** Its corner, and one over its size. */
  readonly rectangle: Vector4;
  private readonly cells: Uint8Array;
  private readonly columns: number;
  private readonly rows: number;

  constructor() {
    const { minX, maxX, minZ, maxZ } = terrainBounds();
    this.columns = Math.ceil((maxX - minX) / CELL);
    this.rows = Math.ceil((maxZ - minZ) / CELL);
    this.rectangle = new Vector4(minX, minZ, 1 / (this.columns * CELL), 1 / (this.rows * CELL));
    this.cells = new Uint8Array(this.columns * this.rows * 2);
    const zones = zonesOf(activeWorld());
    for (let cell = 0; cell < this.columns * this.rows; cell++) {
      const x = minX + ((cell % this.columns) + 0.5) * CELL;
      const z = minZ + (Math.floor(cell / this.columns) + 0.5) * CELL;
      const style = biomeLooks[biomeAt(x, z)].weather;
      if (!style) continue;
      this.cells[2 * cell] = 1 + weatherStyles.indexOf(style);
      this.cells[2 * cell + 1] = zones.indexOf(zoneAtOrNear(zones, x, z)) % STRENGTHS;
    }
    this.texture = new DataTexture(this.cells, this.columns, this.rows, RGFormat);
    this.texture.unpackAlignment = 1;
    this.texture.needsUpdate = true;
  }

  styleAt(x: number, z: number): Weather | null {
    const number = this.cells[2 * (this.rowOf(z) * this.columns + this.columnOf(x))];
    return number > 0 ? weatherStyles[number - 1] : null;
  }

  /** Whether anything falls inside a square around a point; with `onlyVeils`, anything that is seen from afar. */
  anyWithin(x: number, z: number, half: number, onlyVeils = false): boolean {
    const lastRow = this.rowOf(z + half);
    const lastColumn = this.columnOf(x + half);
    for (let row = this.rowOf(z - half); row <= lastRow; row++) {
      for (let column = this.columnOf(x - half); column <= lastColumn; column++) {
        const number = this.cells[2 * (row * this.columns + column)];
        if (number > 0 && (!onlyVeils || 'veil' in WEATHERS[weatherStyles[number - 1]])) return true;
      }
    }
    return false;
  }

  /** The weather at the world's edge goes on beyond it. */
  private columnOf(x: number): number {
    return Math.min(this.columns - 1, Math.max(0, Math.floor((x - this.rectangle.x) / CELL)));
  }
  private rowOf(z: number): number {
    return Math.min(this.rows - 1, Math.max(0, Math.floor((z - this.rectangle.y) / CELL)));
  }
}
