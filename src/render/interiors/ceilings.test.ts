import { type BufferGeometry, Mesh } from 'three';
import { expect, it, vi } from 'vitest';
import { reliquaryModuleLayouts } from '../../game/content/instances/delves/delveRooms';
import { delveInterior } from '../../game/content/instances/delves/delveSpace';
import { dungeonDefs } from '../../game/content/instances/dungeonDefs';
import { dungeonInterior, extentOf, type Interior } from '../../game/content/instances/interiors';
import { jailSite } from '../../game/content/instances/jail';
import { dawnholdInteriorLayout, lastKeepInteriorLayout } from '../../game/content/instances/keeps';
import { doorHeight, roomLiftAt } from '../../game/content/instances/rooms';
import { buildInterior } from './buildInterior';

// Vaults and boards are made in place: no piece of a kit closes a hall.
vi.mock('./moulds', () => ({
  mouldsOf: () => [],
  addMould: () => {},
  loadPack: async () => {},
  ensureDungeonKit: async () => {},
}));

/** Under the sky; under the wings of a wyrm; and so wide that nobody sees from wall to wall. */
const OPEN = /wildheart|sanctum|trial|boss_arena/;
const STEP = 4; // yards

/** The share of all points within on which no sky would fall. */
function coveredShare(geometries: readonly BufferGeometry[], { layout }: Interior): number {
  const { minX, maxX, minZ, maxZ } = extentOf(layout);
  const inside = (x: number, z: number) =>
    layout.rooms?.some(({ x0, x1, z0, z1 }) => x > x0 && x < x1 && z > z0 && z < z1) ?? true;
  const open = new Set<string>();
  for (let x = Math.ceil(minX / STEP) + 1; x < maxX / STEP - 1; x++)
    for (let z = Math.ceil(minZ / STEP) + 1; z < maxZ / STEP - 1; z++)
      if (inside(x * STEP + 0.1, z * STEP + 0.2)) open.add(`${x} ${z}`);
  const all = open.size;
  for (const { attributes, index } of geometries) {
    const at = attributes.position;
    for (let k = 0; index && k < index.count; k += 3) {
      const [a, b, c] = [0, 1, 2].map((corner) => {
        const vertex = index.getX(k + corner);
        return { x: at.getX(vertex), y: at.getY(vertex), z: at.getZ(vertex) };
      });
      if (Math.min(a.y, b.y, c.y) < 4) continue;
      const side = (p: typeof a, q: typeof a, x: number, z: number) =>
        (q.x - p.x) * (z - p.z) - (q.z - p.z) * (x - p.x);
      for (let i = Math.ceil((Math.min(a.x, b.x, c.x) - 0.1) / STEP); i * STEP + 0.1 <= Math.max(a.x, b.x, c.x); i++)
        for (
          let j = Math.ceil((Math.min(a.z, b.z, c.z) - 0.2) / STEP);
          j * STEP + 0.2 <= Math.max(a.z, b.z, c.z);
          j++
        ) {
          const [x, z] = [i * STEP + 0.1, j * STEP + 0.2];
          // Seen from below, its corners run round the point.
          if ([side(a, b, x, z), side(b, c, x, z), side(c, a, x, z)].every((turn) => turn >= 0))
            open.delete(`${i} ${j}`);
        }
    }
  }
  return 1 - open.size / all;
}

it('has something overhead wherever one can look up in a hall, a castle or a delve', async () => {
  const halls: Interior[] = [
    jailSite.interior,
    ...Object.values(dungeonDefs).map(dungeonInterior),
    ...Object.keys(reliquaryModuleLayouts).map(delveInterior),
  ];
  const shares: Record<string, number> = {};
  for (const hall of halls) {
    if (OPEN.test(hall.key)) continue;
    const { group } = await buildInterior(hall, true);
    const geometries: BufferGeometry[] = [];
    group.traverse((object) => {
      if (object instanceof Mesh) geometries.push(object.geometry);
    });
    shares[hall.key] = coveredShare(geometries, hall);
  }
  expect(Object.entries(shares).filter(([, share]) => share < 0.9)).toEqual([]);
});

it('lets nothing hang from a castle’s ceilings into its doorways', async () => {
  const faults: string[] = [];
  const castles = { the_last_keep: lastKeepInteriorLayout, dawnhold_castle: dawnholdInteriorLayout };
  for (const [id, { rooms, doors }] of Object.entries(castles)) {
    const openings = doors.map((door) => {
      const floor = roomLiftAt(rooms, doors, door.x, door.z);
      return { ...door, from: floor + 2.5, to: floor + doorHeight(door) - 0.1 };
    });
    const { group } = await buildInterior(dungeonInterior(dungeonDefs[id]), true);
    group.traverse((object) => {
      if (!(object instanceof Mesh)) return;
      const { position } = object.geometry.attributes;
      for (let k = 0; k < position.count; k++) {
        const [x, y, z] = [position.getX(k), position.getY(k), position.getZ(k)];
        for (const { from, to, ...door } of openings)
          if (y > from && y < to && Math.abs(x - door.x) < door.hw - 0.1 && Math.abs(z - door.z) < door.hd - 0.1)
            faults.push(`${id}: in the doorway at ${door.x} ${door.z}`);
      }
    });
  }
  expect([...new Set(faults)]).toEqual([]);
});
