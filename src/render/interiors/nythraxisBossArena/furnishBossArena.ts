// Where the first king was bound. He has broken through the far wall of his own hall, as far as the chains let him.

import { Color } from 'three';
import { raidArenaHallLayout } from '../../../game/content/instances/halls';
import type { TorchStyle } from '../../../game/content/instances/variants';
import { drawAt } from '../dressings';
import type { Finish } from '../kitPlacements';
import { addMould } from '../moulds';
import { makeVaults } from '../vaults';
import type { Works } from '../works';
import { makeKingsFace } from './kingsFace';
import { makeSealFloor } from './sealFloor';
import { makeChains } from './soulChains';
import { type Banner, makeWarBanners } from './warBanners';

const KING = { x: 0, z: 136.6, size: 6 };
const HAND = { out: 29, size: 5 };
/** Heaped up between him and what is left of the wall, for nobody gets through there: how far out, how large, how askew. */
const RUBBLE: readonly (readonly [out: number, size: number, askew: number])[] = [
  [8.2, 2.1, 0.3],
  [10.6, 2.9, -0.25],
  [13.6, 3.3, 0.15],
  [16.4, 1.7, -0.2],
];
const SOUL = 0x78c0ff;
/** Colder than the walls, so that violet and gold stand out on it. */
const SLATE = new Color(0xc8ccd4);
/** In his eyes, against all the blue. */
const RAGE: TorchStyle = { flame: 0xffd890, emissive: 0xff6a20, light: 0xff8c3c };

const { zMin, zMax, pillars } = raidArenaHallLayout;
const breach = { x: 0, z: zMax, yaw: Math.PI };
const face = makeKingsFace(KING.size);
const floor = makeSealFloor(raidArenaHallLayout);
const wrist = (side: number) => ({ x: side * (HAND.out + 1), y: 10.4, z: zMax + 7 });
const chains = makeChains(
  [-1, 1].flatMap((side) => [
    // From the stones up to the pillars beside them, and from those to his wrists and his crown.
    { from: { x: side * 40, y: 2.6, z: 79 }, to: { x: side * 44.2, y: 8, z: 81.6 }, sag: 0 },
    { from: { x: side * 44, y: 7.6, z: 82 }, to: wrist(side), sag: 0.5 },
    { from: { x: side * 44, y: 7.6, z: 106 }, to: wrist(side), sag: 0.3 },
    { from: { x: side * 44, y: 9, z: 60 }, to: { x: side * 10.6, y: 17.6, z: 133 }, sag: 0.6, size: 1.25 },
  ]),
);
const banners = makeWarBanners([
  ...[6, 20, 34, 48, 62].flatMap((z) =>
    [-1, 1].map((side) => ({
      x: side * (19 + 2 * drawAt(z, side)),
      z,
      hem: 4.9 + 1.4 * drawAt(side, z),
      top: 62,
      width: 4.6,
    })),
  ),
  ...alongWalls(),
]);

/** What else would be bare, from where his hands end to the last pillars and past them. */
function alongWalls(): Banner[] {
  const places = Array.from({ length: 11 }, (_, k) => 52 + 15.5 * k);
  return places.flatMap((out, k) =>
    [-1, 1].flatMap((side) =>
      [zMax - 1.5, zMin + 1.5].map((z) => ({
        x: side * (out + 3 * drawAt(k, z + side)),
        z,
        hem: 2.2 + 2.6 * drawAt(out + side, z),
        top: 40,
        width: 6.4,
      })),
    ),
  );
}
const rows = pillars.map(({ z }) => z);
const columns = pillars.map(({ x }) => x);
/** Over the pillars alone, and over the way they have come down. */
const vaults = makeVaults(
  { pillars, wallX: Math.max(...columns), zMin: Math.min(...rows), zMax: Math.max(...rows) },
  (x, z) => {
    const out = Math.abs(x);
    return (
      out < 33 + 9 * drawAt(Math.round(x / 4), Math.round(z / 4)) ||
      (out > 52 && out < 84 && drawAt(Math.round(x / 10), Math.round(z / 10)) < 0.3)
    );
  },
  { spring: 6.6, crown: 21, size: 2 },
);

export function furnishBossArena(works: Works): void {
  const { cast, fires, wallTint } = works;
  cast.lay(floor, { tint: SLATE, shell: true, floor: 0 });
  for (const part of chains) cast.lay(part, { overhead: true, floor: 0 });
  cast.lay(banners, { overhead: true, floor: 0 });
  cast.lay(vaults, { tint: wallTint.clone().multiplyScalar(1.7), overhead: true, seenFrom: 'below' });

  const { x, z, size } = KING;
  addMould('kings_face', [face]);
  // Who stands before him has the camera in his mouth.
  const finish: Finish = { shell: true, floor: 0, seenFrom: 'front' };
  cast.add('kings_face', x, 0, z, Math.PI, 1, finish);
  cast.add('king_crown', x, 0, z, Math.PI, 1, finish);
  cast.add('king_hand_A', -HAND.out, 0, zMax, Math.PI, HAND.size, finish);
  cast.add('king_hand_B', HAND.out, 0, zMax, Math.PI, HAND.size, finish);
  cast.add('king_throne', x, 0, z + 14, Math.PI, 4, { ...finish, tint: wallTint.clone().multiplyScalar(1.8) });
  for (const side of [-1, 1]) {
    fires.flame(side * 0.71 * size, 1.58 * size, z - 1.1 * size, 1.7, RAGE);
    for (const [out, scale, askew] of RUBBLE)
      cast.add('rubble_half', side * out, 0, zMax + 0.45 * scale - 0.3, Math.PI / 2 + side * askew, scale, {
        tint: wallTint,
        seenFrom: breach,
      });
    fires.light(side * 9, 5, z - 19, SOUL, 60, 22, 0.3);
  }
}
