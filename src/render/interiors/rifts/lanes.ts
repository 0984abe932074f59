// Marks on the floor that say what will happen there: where boulders roll, which way one can be pushed, and what the
// pylons feed.

import { Color } from 'three';
import type { RiftFloor } from '../../../game/content/instances/rifts/riftFloor';
import type { Point } from '../../../game/content/shared/geometry';
import type { RiftWorks } from './furniture';

const KERB = 2; // yards
const LEVEL = 0.045;
const worn = new Color(0x2c2622);
const scraped = new Color(0x6a6258);

/** A flat strip from one point to another, as wide as `half` on either side. */
function strip(
  { cast, floorAt }: RiftWorks,
  from: Point,
  to: Point,
  half: number,
  colour: Color,
  shines = false,
  up = LEVEL,
): void {
  const length = Math.hypot(to.x - from.x, to.z - from.z);
  const [nx, nz] = [((to.z - from.z) / length) * half, (-(to.x - from.x) / length) * half];
  const pieces = Math.max(1, Math.ceil(length / 3));
  const at = (share: number, side: number) => {
    const [x, z] = [from.x + (to.x - from.x) * share, from.z + (to.z - from.z) * share];
    return [x + side * nx, floorAt(x, z) + up, z + side * nz] as const;
  };
  for (let k = 0; k < pieces; k++) {
    const [a, b] = [k / pieces, (k + 1) / pieces];
    const corners = [at(a, 1), at(a, -1), at(b, -1), at(b, 1)];
    if (shines) cast.glowStrip(corners, colour);
    else cast.face(corners, colour);
  }
}

/** Toward `way` along z. */
function chevron(works: RiftWorks, { x, z }: Point, way: number, size: number, colour: Color): void {
  for (const side of [-1, 1])
    strip(
      works,
      { x: x + side * size, z: z - way * size * 0.7 },
      { x, z },
      0.09 * size + 0.04,
      colour,
      true,
      LEVEL + 0.02,
    );
}

function placeRollerLanes(works: RiftWorks, { rollers }: RiftFloor): void {
  const { cast, floorAt } = works;
  const warning = new Color(0xff5a20).multiplyScalar(0.6);
  for (const { x, z0, z1, r } of rollers) {
    const half = r + 0.15;
    strip(works, { x, z: z0 }, { x, z: z1 }, half, worn);
    for (const off of [-0.55, 0.1, 0.62])
      strip(works, { x: x + off * r, z: z0 }, { x: x + off * r, z: z1 }, 0.07, scraped, false, LEVEL + 0.012);
    for (let z = z0; z < z1; z += KERB)
      for (const side of [-1, 1]) cast.add('rift_kerb', x + side * (half + 0.2), floorAt(x, z), z + KERB / 2, 0, 1);
    for (let z = z0 + 3; z < z1 - 2; z += 6) chevron(works, { x, z }, 1, 0.7, warning);
    for (const z of [z0 + 0.5, z1 - 0.5]) cast.add('rift_lane_mouth', x, floorAt(x, z), z, 0, 1);
  }
}

/** Each boulder has its socket straight ahead of it. */
function placeBoulderTracks(works: RiftWorks, { objects }: RiftFloor): void {
  const glow = new Color(works.torch.light).multiplyScalar(0.5);
  const sockets = objects.filter(({ kind }) => kind === 'boulder_pad');
  for (const boulder of objects) {
    if (boulder.kind !== 'boulder') continue;
    const socket = sockets.find(({ x }) => Math.abs(x - boulder.x) < 0.6);
    if (!socket) continue;
    const way = Math.sign(socket.z - boulder.z);
    strip(works, boulder, socket, 1.1, worn);
    for (const side of [-1.1, 1.1])
      strip(
        works,
        { x: boulder.x + side, z: boulder.z },
        { x: boulder.x + side, z: socket.z - 1.4 * way },
        0.07,
        scraped,
        false,
        LEVEL + 0.012,
      );
    for (let z = boulder.z + 2.4 * way; way * (socket.z - z) > 2.4; z += 2.2 * way)
      chevron(works, { x: boulder.x, z }, way, 0.5, glow);
  }
}

/** A vein in the floor leads from every pylon to the middle, and on to the way down. */
function placeVeins(works: RiftWorks, { objects, layout }: RiftFloor): void {
  const pylons = objects.filter(({ kind }) => kind === 'rune_pylon');
  if (pylons.length === 0) return;
  const dull = new Color(works.torch.emissive).multiplyScalar(0.3);
  const first = Math.min(...pylons.map(({ z }) => z));
  strip(works, { x: 0, z: first }, { x: 0, z: layout.dais.z - layout.dais.r - 1.4 }, 0.09, dull, true);
  for (const { x, z } of pylons) strip(works, { x: 0, z }, { x: x - Math.sign(x) * 1.2, z }, 0.07, dull, true);
}

export function placeRiftMarks(works: RiftWorks, floor: RiftFloor): void {
  placeRollerLanes(works, floor);
  placeBoulderTracks(works, floor);
  placeVeins(works, floor);
}
