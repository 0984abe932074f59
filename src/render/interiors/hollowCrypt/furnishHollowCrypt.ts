// The burial hall under the fallen chapel. Its yew has broken through the vault, and holds the chapel's bell.

import { Color, Group } from 'three';
import { cryptHallLayout } from '../../../game/content/instances/halls';
import { DAIS, type HallLayout } from '../../../game/content/instances/rooms';
import type { TorchStyle } from '../../../game/content/instances/variants';
import { FULL_TURN } from '../../../game/content/shared/numbers';
import { sharedUniforms } from '../../assets/air';
import { buildMotes } from '../delves/motes';
import { drawAt, pick, type Shares, wallKind } from '../dressings';
import { hasBanner, sideWallPieces } from '../halls';
import { KitPlacements } from '../kitPlacements';
import { shaftOfLight } from '../shaftOfLight';
import { makeVaults } from '../vaults';
import type { Works } from '../works';
import { type Hollow, makeGraveFloor } from './graveFloor';
import { moonPool } from './moonPool';

/** Somebody has called them. */
const OPEN_GRAVES: readonly (Hollow & { yaw: number })[] = [
  { x: 8.4, z: 6.5, r: 2.7, yaw: 0.12 },
  { x: -8, z: 12.5, r: 2.7, yaw: 3.3 },
  { x: 9, z: 30, r: 2.7, yaw: -0.2 },
  { x: -8.6, z: 45, r: 2.7, yaw: 0.3 },
  { x: 8.2, z: 61, r: 2.7, yaw: 2.9 },
  { x: -8.2, z: 75, r: 2.7, yaw: 0.1 },
];
const BELL = { x: -1.4, z: 27.5 };
const POOL = { near: -3, far: 26, half: 8.8 };
/** Over the way, but for where the bell hangs. */
const CANDLE_RINGS = [-1, 47.5, 58.5, 77.5];
const ABBOTS = { x: 0, z: 58.5 };
const MOONLIGHT = 0x9cc0ff;
const MARBLE = new Color(0xfff0dc).multiplyScalar(1.5);
const CANDLELIGHT = 0xffb060;
/** What the dead answer to. */
const CALLING: TorchStyle = { flame: 0xe4d0ff, emissive: 0x8040f0, light: 0xa478ff };

const { pillars } = cryptHallLayout;
/** Where they leave the walls. */
const ribs = [...new Set(pillars.map(({ z }) => z))];
// Both are made as this module comes, while the pieces of the kit are still on their way.
const floor = makeGraveFloor(cryptHallLayout, OPEN_GRAVES, { x: BELL.x, z: 17, r: 17 }, ABBOTS);
const vaults = makeVaults(
  cryptHallLayout,
  (x, z) => Math.hypot(x - BELL.x, z - BELL.z) < 5.4 * (0.85 + 0.3 * drawAt(Math.round(x), Math.round(z))),
);

export function furnishHollowCrypt(works: Works, layout: HallLayout): void {
  const { cast, fires, floorTint, wallTint, group } = works;
  const { wallX, zMin, zMax } = layout;
  cast.lay(floor, { tint: floorTint, shell: true, floor: 0, within: { halfX: wallX, zMin, zMax } });
  cast.lay(vaults, { tint: wallTint, overhead: true, seenFrom: 'below' });

  // Not so high that its crown would be out of the picture for who comes in.
  cast.add('yew_bell', BELL.x, 0.4, BELL.z, 0, [0.94, 0.85, 0.94], { overhead: 'whole' });
  works.aloft = { footprint: { x: BELL.x, z: BELL.z, rot: 0, hw: 4.8, hd: 4.8, hangsFrom: 2.7 }, topY: 15 };
  for (const [k, pillar] of pillars.filter(({ z }) => z > 20 && z < 45).entries())
    cast.add(k % 2 ? 'yew_pillar_A' : 'yew_pillar_B', pillar.x, 0, pillar.z, 1.9 * k);
  group.add(
    shaftOfLight({
      from: { x: BELL.x, y: 15.5, z: BELL.z + 8 },
      to: { x: BELL.x, y: 0, z: BELL.z - 13 },
      narrow: 5,
      wide: 7,
      colour: MOONLIGHT,
      strength: 0.88,
    }),
    ...moonPool(BELL.x, POOL.near, POOL.far, POOL.half),
    buildMotes({ minX: BELL.x - 7, maxX: BELL.x + 7, minZ: 3, maxZ: 32 }, 'moonDust'),
  );
  // What the candles about it leave on its bronze.
  fires.light(BELL.x, 6.6, BELL.z - 8.5, CANDLELIGHT, 34, 8.5, 0.4);
  fires.light(BELL.x, 12.5, BELL.z + 5, MOONLIGHT, 260, 24, 0);

  for (const grave of OPEN_GRAVES) placeOpenGrave(works, grave);
  for (const z of CANDLE_RINGS) {
    cast.add('candle_ring', 0, 6.5, z, z, 1, { overhead: true });
    fires.light(0, 5.6, z, CANDLELIGHT, z < 0 ? 40 : 62, 15, 0.5);
  }
  placeNiches(works, layout);
  placeMourners(works, layout);
  raiseCoffins(works, layout);
}

const NICHES: Shares = [
  ['niche_shroud', 34],
  ['niche_skulls', 24],
  ['niche_sealed', 22],
  ['niche_open', 20],
];

const ROWS = [0.9, 2.95, 5, 7.05];
/** Yards from the middle of a piece of wall, where nothing else is in the way. */
const COLUMNS: Record<string, readonly number[]> = {
  wall: [-2.7, 0, 2.7],
  wall_pillar: [-2.7, 2.7],
  wall_cracked: [-2.7],
};

/** Row over row, between windows, banners and ribs; and some were never dug. */
function placeNiches(works: Works, layout: HallLayout): void {
  const { cast, dressing, wallTint } = works;
  for (const side of [-1, 1])
    for (const [count, piece] of sideWallPieces(layout, side).entries()) {
      const kind = wallKind(dressing, drawAt(side * 13.7, piece.z));
      const hung = hasBanner(works, count, kind);
      for (const y of ROWS)
        for (const out of COLUMNS[kind] ?? []) {
          if (hung && out === 0) continue;
          const z = piece.z - side * out;
          const draw = drawAt(side * 3 + y, z);
          if (draw < 0.15 || (y > 4 && ribs.some((rib) => Math.abs(rib - z) < 1.9))) continue;
          const niche = pick(NICHES, (draw - 0.15) / 0.85);
          cast.add(niche, piece.x, y, z, piece.yaw, 1, { tint: wallTint, shell: true, floor: 0, seenFrom: 'front' });
        }
    }
}

/** Across and along a grave, from its middle. */
const GRAVE_CANDLES: readonly (readonly [out: number, along: number])[] = [
  [-1.5, 1.5],
  [-1.6, -0.9],
  [0.4, 2.5],
];

function placeOpenGrave({ cast, fires, wallTint }: Works, { x, z, yaw }: Hollow & { yaw: number }): void {
  cast.add('open_grave', x, 0, z, yaw, 1, { tint: wallTint, shell: true });
  for (const [out, along] of GRAVE_CANDLES)
    cast.add(
      'candle_triple',
      x + out * Math.cos(yaw) + along * Math.sin(yaw),
      0,
      z - out * Math.sin(yaw) + along * Math.cos(yaw),
      7 * out,
      1.4,
    );
  fires.light(x, 1.3, z, CANDLELIGHT, 11, 7.5, 0.8);
  fires.addTorchGlow(x, z, CANDLELIGHT, 0.08, 0.5);
}

/** Along the far wall. */
const MOURNERS: readonly (readonly [x: number, size: number])[] = [
  [-16, 1.05],
  [-8, 1.15],
  [0, 1.4],
  [8, 1.15],
  [16, 1.05],
];

/** Over the dais, each with the caller's light in its hands. */
function placeMourners({ cast, fires }: Works, { zMax, dais }: HallLayout): void {
  for (const side of [-1, 1]) fires.light(dais.x + 6 * side, 3.4, zMax - 6.5, CALLING.light, 75, 16, 0.6);
  for (const [x, size] of MOURNERS) {
    const y = 2.5;
    cast.add('mourner', x, y, zMax, Math.PI, size, { tint: MARBLE, overhead: true, seenFrom: 'front' });
    const [flameY, flameZ] = [y + 3.42 * size, zMax - 2.23 * size];
    fires.flame(x, flameY, flameZ, 0.5 * size, CALLING);
  }
}

/** They turn slowly over the dais, out of reach. */
function raiseCoffins(works: Works, { dais }: HallLayout): void {
  const { fires, group } = works;
  const flying = new KitPlacements(new Color(CALLING.flame), [20, 30], () => 1);
  const ring = new Group();
  // All in one block of the cast, and so one mesh of a kind.
  const aside = 30;
  for (let k = 0; k < 7; k++) {
    const turn = (k / 7) * FULL_TURN;
    const [x, z] = [aside + 7 * Math.sin(turn), aside + 7 * Math.cos(turn)];
    const kind = ['risen_coffin_A', 'risen_coffin_B', 'risen_coffin_C'][k % 3];
    flying.add(kind, x, 5.1 + 0.9 * drawAt(k, 3), z, turn + 1.2 + drawAt(k, 1), 1.05, { overhead: true });
  }
  const coffins = flying.build();
  coffins.position.set(-aside, 0, -aside);
  ring.add(coffins);
  ring.position.set(dais.x, 0, dais.z);
  const { x, z } = dais;
  const pull = { from: { x, y: 15, z }, to: { x, y: DAIS.height, z }, narrow: 7.5, wide: 5 };
  group.add(ring, shaftOfLight({ ...pull, colour: CALLING.light, strength: 0.3 }));
  works.update = () => {
    const time = sharedUniforms.uVeilTime.value;
    ring.rotation.y = 0.035 * time;
    ring.position.y = 0.16 * Math.sin(0.5 * time);
    ring.updateMatrix();
    ring.updateMatrixWorld(true);
  };
  fires.light(dais.x, 3.6, dais.z, CALLING.light, 38, 14, 0.5);
  fires.addTorchGlow(dais.x, dais.z, CALLING.light, DAIS.height + 0.09, 0.9);
}
