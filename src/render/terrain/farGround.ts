import { Group, type Material, type Mesh } from 'three';
import type { Point } from '../../game/content/shared/geometry';
import { buildFarTile, type FarTerrainSettings } from '../../game/content/terrain/farTile';
import type { Bounds } from '../../game/content/zones/zoneDef';
import { runInSlices, yieldToMain } from '../pacing/gpuWorkQueue';
import { cooperativeIdleWait } from '../pacing/idle';
import { createChunkMesh } from './chunkMesh';
import { ROOT_SIZE, rootSquares } from './ground';
import type { FarSprites } from './impostors/farSprites';

/** Yards. What lies beyond can come up in the haze. */
const NEEDED_AT_ONCE = 1700;

/** Coarse tiles on the near ground's grid, shown wherever that has nothing: they keep mountains on the horizon. */
export class FarTerrainView {
  readonly group = new Group();
  /** Completes when the horizon around the start stands; false when the view was disposed of first. */
  readonly ready: Promise<boolean>;
  private readonly tiles = rootSquares().map((square) => ({ ...square, mesh: null as Mesh | null, begun: 0 }));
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
    const queue = settings.enabled
      ? this.tiles.toSorted((a, b) => away(a, start.x, start.z) - away(b, start.x, start.z))
      : [];
    const inSight = queue.filter((tile) => away(tile, start.x, start.z) < NEEDED_AT_ONCE);
    this.ready = this.build(inSight, eager ? yieldToMain : cooperativeIdleWait);
    void this.ready.then(() => this.build(queue.slice(inSight.length), cooperativeIdleWait));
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
      const buffers = await runInSlices(buildFarTile({ x0, z0, size }, this.settings.spacing, this.seed));
      if (this.disposed) return false;
      // After an edit it is built anew, and this one is of no use.
      if (build !== tile.begun) continue;
      tile.mesh?.geometry.dispose();
      tile.mesh?.removeFromParent();
      tile.mesh = createChunkMesh(buffers, this.material);
      this.group.add(tile.mesh);
      void this.sprites?.populate(tile, this.tiles.indexOf(tile), buffers);
    }
    return !this.disposed;
  }
}

const away = (tile: { x0: number; z0: number }, x: number, z: number): number =>
  Math.hypot(tile.x0 + ROOT_SIZE / 2 - x, tile.z0 + ROOT_SIZE / 2 - z);
