// Two stones, laid in diamonds for people who came on their knees. The roof has come down on them since: tiles have
// cracked, sunk and gone, and dust lies in drifts that keep the shape of feet.

import { Color } from 'three';
import type { HallLayout } from '../../../game/content/instances/rooms';
import { fractalNoise, valueNoise } from '../../../game/content/shared/noise';
import { smoothstep } from '../../../game/content/shared/numbers';
import { drawAt } from '../dressings';
import { Stonework, type Triple } from '../stonework';
import type { Works } from '../works';

const SALT = 7331;
/** Yards from a tile's middle to its corner. */
const HALF = 1.3;
const JOINT = 0.05;
/** Rows of tiles that are laid at once. */
const BAND = 8;
const STRIDE = 1.5;

/** The light and the dark stone of a room: close, since people fight on it. */
export type Tiles = readonly [light: number, dark: number];

const dust = new Color(0x83786a);
const mortar = new Color(0x463d33);
const trodden = new Color(0x675c4d);

const SOLE = [
  [-0.1, -0.02],
  [-0.15, 0.2],
  [-0.08, 0.4],
  [0.08, 0.4],
  [0.15, 0.2],
  [0.1, -0.02],
];
const HEEL = [
  [-0.1, -0.3],
  [-0.1, -0.1],
  [0.1, -0.1],
  [0.1, -0.3],
];

class TiledFloor {
  private readonly tiles: readonly Color[];

  /** `shift`: by how many yards the pattern of its decay lies elsewhere. */
  constructor(
    private readonly layout: HallLayout,
    tiles: Tiles,
    private readonly shift: number,
  ) {
    this.tiles = tiles.map((hex) => new Color(hex));
  }

  /** 0 to 1. */
  private dustAt(x: number, z: number): number {
    const lies = fractalNoise(0.085 * x + 30, 0.07 * (z + this.shift), SALT + 1, 3) + 0.011 * Math.abs(x);
    return smoothstep(0.4, 0.64, lies) * 0.94;
  }

  band(fromRow: number): Stonework {
    const { wallX, zMin } = this.layout;
    const work = new Stonework();
    const columns = Math.ceil(wallX / HALF);
    // Tiles meet at their corners, so each spot is asked for once.
    const dustOf = Array.from({ length: BAND + 2 }, (_, row) =>
      Array.from({ length: 2 * columns + 3 }, (_, column) =>
        this.dustAt((column - columns - 1) * HALF, zMin + (fromRow + row - 1) * HALF),
      ),
    );
    const dusted = (colour: Color, column: number, row: number) =>
      colour.clone().lerp(dust, dustOf[row + 1][column + columns + 1]);
    this.bed(work, fromRow);
    for (let row = 0; row < BAND; row++)
      for (let column = -columns; column <= columns; column++)
        if ((column + row + fromRow) % 2 === 0) this.tile(work, column, row, fromRow, dusted);
    return work;
  }

  /** What shows where tiles are gone. */
  private bed(work: Stonework, fromRow: number): void {
    const { wallX, zMin } = this.layout;
    const [z0, z1] = [zMin + (fromRow - 1) * HALF, zMin + (fromRow + BAND - 1) * HALF];
    for (let x = -wallX; x < wallX; x += 5) {
      const corners: Triple[] = [
        [x, -0.05, z1],
        [x + 5, -0.05, z1],
        [x + 5, -0.05, z0],
        [x, -0.05, z0],
      ];
      work.face(
        corners,
        corners.map(([cx, , cz]) => mortar.clone().lerp(dust, 0.9 * this.dustAt(cx, cz))),
      );
    }
  }

  private tile(
    work: Stonework,
    column: number,
    row: number,
    fromRow: number,
    dusted: (colour: Color, column: number, row: number) => Color,
  ): void {
    const [x, z] = [column * HALF, this.layout.zMin + (fromRow + row) * HALF];
    const place = z + this.shift;
    const draw = drawAt(1.7 * x, place);
    if (draw < 0.09) return;
    const body = this.tiles[Math.abs(column % 2)]
      .clone()
      .multiplyScalar((0.78 + 0.34 * drawAt(place, x)) * (0.86 + 0.28 * valueNoise(0.2 * x, 0.2 * place, SALT + 4)));
    const out = HALF - JOINT;
    const sunk = draw > 0.86 ? 0.05 * drawAt(x, 3 * place) : 0;
    const tilt = draw > 0.8 ? 0.035 : 0.008;
    const ways = [
      [0, 1],
      [1, 0],
      [0, -1],
      [-1, 0],
    ];
    const corners = ways.map(
      ([u, v], k): Triple => [x + u * out, 0.01 - sunk + tilt * (drawAt(x + k, place) - 0.5), z + v * out],
    );
    const colours = ways.map(([u, v]) => dusted(body, column + u, Math.min(BAND, row + v)));
    if (draw < 0.8) {
      work.face(corners, colours);
      return;
    }
    // Cracked from corner to corner, and the halves have parted.
    const first = draw < 0.9 ? 0 : 1;
    for (const k of [first, first + 2]) {
      const half = [k, (k + 1) % 4, (k + 2) % 4];
      const [u, v] = ways[half[1]];
      work.face(
        half.map((corner): Triple => {
          const [cx, cy, cz] = corners[corner];
          return [cx + JOINT * u, cy, cz + JOINT * v];
        }),
        half.map((corner) => colours[corner]),
        k === first ? 0.94 : 1.04,
      );
    }
  }

  /** Those who came before kept to one way. */
  footprints(): Stonework {
    const { zMin, dais } = this.layout;
    const work = new Stonework();
    const trailAt = (z: number) => 5 * (valueNoise(0.045 * (z + this.shift), 3, SALT) - 0.5) + 1.1 * Math.sin(0.16 * z);
    let side = 1;
    for (let z = zMin + 5; z < dais.z - dais.r; z += STRIDE, side = -side) {
      const x = trailAt(z);
      if (this.dustAt(x, z) < 0.08) continue;
      const heading = Math.atan2(trailAt(z + 1) - x, 1);
      const [sin, cos] = [Math.sin(heading), Math.cos(heading)];
      for (const outline of [SOLE, HEEL])
        work.face(
          outline.map(([across, along]): Triple => {
            const u = across + 0.3 * side;
            return [x + u * cos + along * sin, 0.04, z - u * sin + along * cos];
          }),
          trodden,
        );
    }
    return work;
  }
}

/** Band by band, for a room is built while its neighbour is fought over. */
export function* layTiledFloor({ cast }: Works, layout: HallLayout, tiles: Tiles, shift: number): Generator<void> {
  const { wallX, zMin, zMax } = layout;
  const floor = new TiledFloor(layout, tiles, shift);
  const finish = { shell: true, floor: 0, within: { halfX: wallX, zMin, zMax } };
  for (let row = 0; (row - 1) * HALF < zMax - zMin; row += BAND) {
    cast.lay(floor.band(row).mould(), finish);
    yield;
  }
  cast.lay(floor.footprints().mould(), finish);
}
