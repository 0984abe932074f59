import type { SeededRandom } from '../shared/random';

export interface Cell {
  cx: number;
  cz: number;
}

/** Which walls of a grid of cells are open. */
export class Passages {
  /** `[cx][cz]`: between that cell and the next along x. */
  readonly vOpen: boolean[][];
  /** Likewise along z. */
  readonly hOpen: boolean[][];

  constructor(
    readonly cols: number,
    readonly rows: number,
  ) {
    this.vOpen = Array.from({ length: cols - 1 }, () => new Array(rows).fill(false));
    this.hOpen = Array.from({ length: cols }, () => new Array(rows - 1).fill(false));
  }

  /** Row by row. */
  cells(): Cell[] {
    const { cols, rows } = this;
    return Array.from({ length: cols * rows }, (_, n) => ({ cx: n % cols, cz: Math.floor(n / cols) }));
  }

  /** Those inside the grid, in the order of the steps. */
  neighbours({ cx, cz }: Cell, steps: readonly (readonly [number, number])[]): Cell[] {
    return steps
      .map(([dx, dz]) => ({ cx: cx + dx, cz: cz + dz }))
      .filter((next) => next.cx >= 0 && next.cx < this.cols && next.cz >= 0 && next.cz < this.rows);
  }

  isOpen(a: Cell, b: Cell): boolean {
    return (a.cz === b.cz ? this.vOpen : this.hOpen)[Math.min(a.cx, b.cx)][Math.min(a.cz, b.cz)];
  }

  open(a: Cell, b: Cell): void {
    (a.cz === b.cz ? this.vOpen : this.hOpen)[Math.min(a.cx, b.cx)][Math.min(a.cz, b.cz)] = true;
  }

  /** Wanders from the first cell and steps back where it is stuck, until it has been in all but those `spared`. */
  carve(random: SeededRandom, spared: readonly Cell[] = []): void {
    const keyOf = ({ cx, cz }: Cell) => cz * this.cols + cx;
    const trail: Cell[] = [{ cx: 0, cz: 0 }];
    const visited = new Set([...trail, ...spared].map(keyOf));
    for (let here = trail.at(-1); here; here = trail.at(-1)) {
      const unvisited = this.neighbours(here, ROUND_ABOUT).filter((cell) => !visited.has(keyOf(cell)));
      if (unvisited.length === 0) {
        trail.pop();
        continue;
      }
      const next = unvisited[random.int(0, unvisited.length - 1)];
      this.open(here, next);
      visited.add(keyOf(next));
      trail.push(next);
    }
  }
}

// biome-ignore format: four steps
export const ROUND_ABOUT = [[0, -1], [1, 0], [0, 1], [-1, 0]] as const;
