import { Group, type Material, type Mesh } from 'three';
import type { Point } from '../../game/content/shared/geometry';
import { buildFarTile, type FarTerrainSettings, rimSquares } from '../../game/content/terrain/farTile';
import { ROOT_SIZE, rootSquares, type Square } from '../../game/content/terrain/squares';
import type { Bounds } from '../../game/content/zones/zoneDef';
import { runInSlices, yieldToMain } from '../pacing/gpuWorkQueue';
import { cooperativeIdleWait } from '../pacing/idle';
import { createChunkMesh } from './chunkMesh';
import type { FarSprites } from './impostors/farSprites';

/** Yards. What lies beyond can come up in the haze. */
const NEEDED_AT_ONCE = 1700;

/**
 * Coarse tiles on the near ground's grid, shown wherever that has nothing: they keep mountains on the horizon. Around a
 * map without a coast larger ones go on.
 */
export class FarTerrainView {
  readonly group = new Group();
  /** Completes when the horizon around the start stands; false when the view was disposed of first. */
  readonly ready: Promise<boolean>;
  /** Those of the near ground's squares come first, in their order. */
  private readonly tiles;
  private disposed = false;

  constructor(
    private readonly seed: number,
    private readonly settings: FarTerrainSettings,
    private readonly material: Material,
    start: Point,
    eager: boolean,
    private readonly sprites: FarSprites | null,
  ) {
    this.group.name = 'far-terrain';
    this.group.matrixAutoUpdate = false;
    const squares = settings.enabled ? [...rootSquares(), ...rimSquares(settings.envelopeFar)] : [];
    this.tiles = squares.map((square) => ({ ...square, mesh: null as Mesh | null, begun: 0 }));
    const queue = this.tiles.toSorted((a, b) => away(a, start.x, start.z) - away(b, start.x, start.z));
    const isNeeded = (tile: Square) => tile.size === ROOT_SIZE && away(tile, start.x, start.z) < NEEDED_AT_ONCE;
    this.ready = this.build(queue.filter(isNeeded), eager ? yieldToMain : cooperativeIdleWait);
    const rest = queue.filter((tile) => !isNeeded(tile));
    void this.ready.then(() => this.build(rest, cooperativeIdleWait));
  }

  update(x: number, z: number, covered: readonly boolean[]): void {
    for (let index = 0; index < this.tiles.length; index++) {
      const tile = this.tiles[index];
      if (tile.mesh) tile.mesh.visible = !covered[index] && away(tile, x, z) < this.settings.envelopeFar;
    }
  }

  /** After an edit, when there is time. */
  rebuildRegion({ minX, maxX, minZ, maxZ }: Bounds): void {
    const touched = this.tiles.filter(
      ({ x0, z0, size, begun }) => begun > 0 && x0 < maxX && x0 + size > minX && z0 < maxZ && z0 + size > minZ,
    );
    void this.build(touched, cooperativeIdleWait);
  }

  dispose(): void {
    this.disposed = true;
    for (const { mesh } of this.tiles) mesh?.geometry.dispose();
    this.group.removeFromParent();
  }

  private async build(tiles: FarTerrainView['tiles'], pause: () => Promise<unknown>): Promise<boolean> {
    for (const tile of tiles) {
      await pause();
      if (this.disposed) return false;
      const { x0, z0, size } = tile;
      const build = ++tile.begun;
      const spacing = (this.settings.spacing * size) / ROOT_SIZE;
      const buffers = await runInSlices(buildFarTile({ x0, z0, size }, spacing, this.seed));
      if (this.disposed) return false;
      // After an edit it is built anew, and this one is of no use.
      if (build !== tile.begun) continue;
      tile.mesh?.geometry.dispose();
      tile.mesh?.removeFromParent();
      tile.mesh = createChunkMesh(buffers, this.material);
      this.group.add(tile.mesh);
      // Nothing grows so far out.
      if (size === ROOT_SIZE) void this.sprites?.populate(tile, this.tiles.indexOf(tile), buffers);
    }
    return !this.disposed;
  }
}

/** From its middle; a larger tile counts as one of the usual size in its nearest corner. */
const away = ({ x0, z0, size }: Square, x: number, z: number): number =>
  Math.hypot(x0 + size / 2 - x, z0 + size / 2 - z) - (size - ROOT_SIZE) * Math.SQRT1_2;
