// Who and what stands on a floor.

import type { CollisionShape, Point } from '../../shared/geometry';
import type { SeededRandom } from '../../shared/random';
import { FloorGrid, isClearOf } from './floorGrid';
import { isOnIce } from './iceSlide';
import type { RiftFloor, RiftIceZone, RiftObject, RiftSpawn } from './riftFloor';
import { type RiftShell, toTenth } from './riftLayout';
import type { RiftTheme } from './riftThemes';

/** Yards from the rim at the way in to where one arrives. */
export const ENTRY_DEPTH = 8;
/** Nobody waits nearer to an arriving party, so that it can look round. */
const QUIET = 24;
const PACK_MARGIN = 4;
const BODY = 1;

/** Finds the place nearest to a wanted one that can be stood on and walked to. */
export class Standing {
  private readonly grid: FloorGrid;

  constructor(
    zMin: number,
    zMax: number,
    private readonly colliders: readonly CollisionShape[],
    entry: Point,
    private readonly ice: RiftIceZone | null,
  ) {
    this.grid = new FloorGrid(zMin, zMax, colliders, BODY).flood(entry);
  }

  clear(wanted: Point, radius = BODY, lowestZ = -Infinity): Point {
    const allows = (x: number, z: number) =>
      z >= lowestZ &&
      isClearOf(this.colliders, x, z, radius) &&
      !(this.ice && isOnIce({ ...this.ice, hw: this.ice.hw + radius, hd: this.ice.hd + radius }, { x, z }));
    const isFine = allows(wanted.x, wanted.z) && this.grid.reaches(wanted);
    return isFine ? wanted : this.grid.nearest(wanted, allows);
  }
}

export function placeRiftSpawns(
  random: SeededRandom,
  theme: RiftTheme,
  { layout, halfWidth }: RiftShell,
  level: number,
  isBoss: boolean,
  standing: Standing,
): RiftSpawn[] {
  const { zMin, dais } = layout;
  const lowest = zMin + ENTRY_DEPTH + QUIET;
  const first = Math.max(zMin + 22, lowest + PACK_MARGIN);
  const limit = dais.z - (isBoss ? 22 : 14);
  const step = random.pick([16, 18, 20]);
  const packs = Math.max(2, Math.floor((limit - (zMin + 22)) / step));
  const spacing = Math.max(0, (limit - first) / (packs - 1));
  const spawns: RiftSpawn[] = [];
  for (let pack = 0; pack < packs; pack++) {
    const z = first + pack * spacing;
    for (let mob = isBoss ? random.int(1, 2) : random.int(2, 3); mob > 0; mob--) {
      const templateId = random.pick(theme.trash);
      const reach = Math.max(2, halfWidth(z) - 4);
      const x = toTenth(random.range(-reach, reach));
      const at = Math.max(lowest, toTenth(z + random.range(-2, PACK_MARGIN)));
      spawns.push({ templateId, ...standing.clear({ x, z: at }, BODY, lowest), level });
    }
  }
  if (!isBoss) return spawns;
  spawns.push({ templateId: theme.boss, x: 0, z: dais.z, level, boss: true });
  for (const x of [-6, 6]) {
    const at = standing.clear({ x, z: Math.max(lowest, dais.z - 6) }, BODY, lowest);
    spawns.push({ templateId: random.pick(theme.trash), ...at, level });
  }
  return spawns;
}

export function placeRiftObjects(
  random: SeededRandom,
  { layout, halfWidth }: RiftShell,
  isBoss: boolean,
  { kind, pylonCount }: RiftFloor['puzzle'],
  iceZone: RiftIceZone | null,
  standing: Standing,
): RiftObject[] {
  const { zMin, dais } = layout;
  if (isBoss) return [{ kind: 'chest', name: 'Rift Cache', x: 0, z: dais.z + Math.round(dais.r * 0.6) }];
  const objects: RiftObject[] = [{ kind: 'descent', name: 'Rift Descent', x: 0, z: dais.z + Math.round(dais.r + 2) }];

  const beside = (side: number, z: number, radius: number): Point => {
    const width = halfWidth(z);
    return standing.clear({ x: toTenth(side * Math.max(8, Math.min(width - 6, width * 0.6))), z }, radius);
  };
  if (kind === 'rune_pylons') {
    const [from, to] = [zMin + 40, Math.max(zMin + 40, dais.z - 14)];
    for (let k = 0; k < pylonCount; k++) {
      const z = pylonCount === 1 ? (from + to) / 2 : from + ((to - from) * k) / (pylonCount - 1);
      objects.push({ kind: 'rune_pylon', name: 'Rune Pylon', ...beside(k % 2 ? 1 : -1, toTenth(z), 1.7) });
    }
  } else if (kind === 'ice_slide' && iceZone) {
    objects.push({ kind: 'ice_goal', name: 'Frost Sigil', x: 0, z: Math.round(iceZone.z + iceZone.hd - 1.5) });
  } else if (kind === 'boulder_push') {
    const pairs = random.int(1, 2);
    for (let k = 0; k < pairs; k++) {
      const x = (k % 2 ? 1 : -1) * 3.5;
      const boulderZ = zMin + 34 + 16 * k;
      const padZ = Math.min(boulderZ + 10, dais.z - 6);
      if (padZ <= boulderZ + 3) continue;
      objects.push({ kind: 'boulder_pad', name: 'Socket', x, z: padZ });
      objects.push({ kind: 'boulder', name: 'Heavy Boulder', x, z: boulderZ });
    }
  } else if (kind === 'sequence') {
    for (let k = 0; k < pylonCount; k++) {
      const z = zMin + 34 + Math.floor(k / 2) * 16 + (k % 2) * 8;
      objects.push({ kind: 'seq_rune', name: 'Sequence Rune', ...beside(k % 2 ? 1 : -1, z, 1.5), slot: k });
    }
  }

  if (random.chance(0.45)) {
    const side = random.chance(0.5) ? -1 : 1;
    const z = Math.round(zMin + random.range(32, Math.max(32, dais.z - 26)));
    if (halfWidth(z) >= 13.5) {
      const at = standing.clear({ x: toTenth(side * (halfWidth(z) - 4)), z });
      objects.push({ kind: 'treasure', name: 'Hidden Cache', ...at });
    }
  }
  return objects;
}
