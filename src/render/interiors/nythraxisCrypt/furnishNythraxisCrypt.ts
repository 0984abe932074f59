// Where all the kings after the first were laid, and lost their heads. Their crowns have stayed.

import { Color } from 'three';
import { cryptHallLayout } from '../../../game/content/instances/halls';
import type { HallLayout } from '../../../game/content/instances/rooms';
import { sharedUniforms } from '../../assets/air';
import { drawAt } from '../dressings';
import { KitPlacements } from '../kitPlacements';
import { shaftOfLight } from '../shaftOfLight';
import { raiseChamber } from '../storeys';
import { makeVaults } from '../vaults';
import type { Works } from '../works';
import { LAST_CHAMBER, SIDE_CHAMBERS } from './chambers';
import { marbleFloor, wayAt } from './marbleFloor';

const SOUL = 0x9cd0ff;
const PALE = new Color(1.5, 1.6, 1.8);
/** Yards from the wall to the back of a king's chamber. */
const DEPTH = 3.4;
const PLINTH = 1.1; // yards
/** He stands behind the last door, larger than all of them. */
const FIRST = { depth: 9, size: 3.1 };
const CROWNS = { first: 13, step: 8.5, count: 9, height: 4.8, aside: 4.4, size: 1.3 };
const GOLDEN = 0xffc878;

// Made as this module comes, while the pieces of the kit are still on their way.
const vaults = makeVaults(cryptHallLayout);

export function furnishNythraxisCrypt(works: Works, layout: HallLayout): void {
  const { cast, fires, wallTint, group } = works;
  const { wallX, zMax } = layout;
  group.add(marbleFloor(layout, 11));
  cast.lay(vaults, { tint: wallTint, overhead: true, seenFrom: 'below' });

  for (const side of [-1, 1])
    for (const { z, length } of SIDE_CHAMBERS) {
      const [front, back] = [side * (wallX - 1), side * (wallX + DEPTH)];
      const [near, far] = [z - (side * length) / 2, z + (side * length) / 2];
      const yaw = -side * (Math.PI / 2);
      const outline = [
        { x: front, z: near },
        { x: back, z: near },
        { x: back, z: far },
        { x: front, z: far },
      ];
      const seenFrom = raiseChamber(works, outline, yaw, PLINTH);
      cast.add('headless_king', side * (wallX + 2.4), PLINTH, z, yaw, 1.25, { floor: 0, seenFrom });
      fires.light(side * (wallX - 2.6), 6.4, z, SOUL, 30, 9, 0.3);
    }

  const { depth, size } = FIRST;
  const half = LAST_CHAMBER;
  const outline = [
    { x: half, z: zMax - 1 },
    { x: half, z: zMax + depth },
    { x: -half, z: zMax + depth },
    { x: -half, z: zMax - 1 },
  ];
  const seenFrom = raiseChamber(works, outline, Math.PI, PLINTH);
  const finish = { tint: PALE, shell: true, floor: 0, seenFrom };
  cast.add('headless_king', 0, -3.4, zMax + depth + 0.5, Math.PI, size, finish);
  const middle = zMax + depth - 4;
  const fall = { from: { x: 0, y: 17, z: middle }, to: { x: 0, y: 0, z: middle - 1 }, narrow: 4.5, wide: 7.5 };
  group.add(shaftOfLight({ ...fall, colour: SOUL, strength: 0.7 }));
  for (const side of [-1, 1]) fires.light(5 * side, 9, zMax - 1, SOUL, 120, 18, 0.3);
  raiseCrowns(works);
}

/** They go before whoever comes, to the door, and rise and sink as if something breathed. */
function raiseCrowns(works: Works): void {
  const { fires, group } = works;
  const { first, step, count, height, aside, size } = CROWNS;
  const flying = new KitPlacements(new Color(GOLDEN), [20, 30], () => 1);
  for (let k = 0; k < count; k++) {
    const z = first + k * step;
    const [x, y] = [wayAt(z) + (k % 2 ? aside : -aside), height + 0.9 * drawAt(z, k)];
    flying.add('lost_crown', x, y, z, 2 * k, size, { overhead: true, floor: 0 });
    fires.light(x, y - 0.6, z, GOLDEN, 46, 12, 0.2);
    fires.addTorchGlow(x, z, GOLDEN, 0.07, 0.8);
  }
  const crowns = flying.build();
  group.add(crowns);
  works.update = () => {
    crowns.position.y = 0.14 * Math.sin(0.6 * sharedUniforms.uVeilTime.value);
    crowns.updateMatrix();
    crowns.updateMatrixWorld(true);
  };
}
