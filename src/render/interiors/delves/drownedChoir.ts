// What rises over the blackwater: walls, the windows high in them, and a vault that has come down in places. Cold light
// falls through all that is broken.

import { Color } from 'three';
import type { LitanyRoomLayout } from '../../../game/content/instances/delves/litanyRooms';
import { FULL_TURN } from '../../../game/content/shared/numbers';
import { type LightSite, lightSite } from '../../look/nightLights';
import { drawAt } from '../dressings';
import { lightBeams, type Strip } from '../flooded/falls';
import { CELL, WALL_SCALE, wallPiecesOf } from '../halls';
import type { Finish } from '../kitPlacements';
import type { Mould } from '../moulds';
import { MASONRY, Stonework, type Triple } from '../stonework';
import { STOREY } from '../storeys';
import { makeVaults, vaultOver } from '../vaults';
import type { Works } from '../works';
import type { Hole } from './brokenVault';
import { type ChoirPlan, type ChoirWindow, MOONLIGHT, type Roof, roofAt } from './choirPlan';

const night = new Color(0x7fb0c8);
/** Of a window as it is drawn. */
const DRAWN = { width: 2.6, height: 4.8 };
/** Yards from the middle of a wall to the face of what stands out from it. */
const OUT = 1.5;
/** Light comes in over one wall and falls so far: of the way to the middle, and yards along the room. */
const SLANT = { across: 0.45, along: 3 };

/** Over the deepest water, to one side of the way, so that nothing stands before the organ. */
function holesOf({ hazards }: LitanyRoomLayout): Hole[] {
  const deep = hazards.filter(({ tier }) => tier !== 'shallow').sort((a, b) => b.r - a.r);
  return deep.slice(0, 2).map(({ x, z, r }) => ({ x: Math.abs(x) < 5 ? -0.62 * r : x, z, r: 4 }));
}

export function* raiseChoir(works: Works, room: LitanyRoomLayout, plan: ChoirPlan): Generator<void> {
  const { cast, wallTint, group } = works;
  const holes = holesOf(room);
  raiseWalls(works, room, plan);
  yield;
  for (const [k, roof] of plan.roofs.entries()) {
    const isFallen = (x: number, z: number) =>
      holes.some(
        (hole) => Math.hypot(x - hole.x, z - hole.z) < hole.r * (0.8 + 0.4 * drawAt(Math.round(x), Math.round(z))),
      );
    const tint = wallTint.clone().multiplyScalar(roof.pale);
    cast.lay(makeVaults(roof, isFallen, roof), { tint, overhead: true, seenFrom: 'below' });
    if (k > 0) cast.lay(stepBetween(plan.roofs[k - 1], roof), { tint: wallTint, overhead: true });
    yield;
  }
  for (const hole of holes) openSky(works, hole, roofAt(plan, hole.z).crown + 4);
  for (const window of plan.windows) placeWindow(works, window);
  // Not where one comes in: one would see nothing else.
  const lit = plan.windows.filter((window) => isMoonward(window) && window.z > room.zMin + 15);
  group.add(lightBeams([...holes.map((hole) => shaftUnder(hole, roofAt(plan, hole.z))), ...lit.flatMap(shaftsFrom)]));
}

/** On from the first storey, up to where the vault covers them. */
function raiseWalls({ cast, wallTint }: Works, room: LitanyRoomLayout, plan: ChoirPlan): void {
  const finish: Finish = { tint: wallTint, floor: 0, shell: true, seenFrom: 'front' };
  for (const { x, z, yaw, length } of wallPiecesOf(room.walkable[0].points)) {
    const height = roofAt(plan, z).crown + 0.5 - STOREY;
    cast.add('wall_upper', x, STOREY, z, yaw, [length / CELL, height / CELL, WALL_SCALE], finish);
  }
}

function openSky({ cast }: Works, { x, z, r }: Hole, y: number): void {
  const sky = Array.from({ length: 8 }, (_, k): Triple => {
    const turn = (k / 8) * FULL_TURN;
    return [x + (r + 6) * Math.cos(turn), y, z + (r + 6) * Math.sin(turn)];
  });
  cast.face(sky, night, 'glow');
}

const shaftUnder = ({ x, z, r }: Hole, { crown }: Roof): Strip => ({
  from: [x + 3, crown + 2, z - 4],
  to: [x - 1, 0, z + 1],
  width: [1.4 * r, 2.1 * r],
  strength: 0.42,
});

const isMoonward = ({ yaw }: ChoirWindow): boolean => Math.sin(yaw) < -0.7;

const heartOf = ({ x, z, yaw, sill, point }: ChoirWindow): Triple => [
  x + 2 * Math.sin(yaw),
  sill + 0.6 * (point - sill),
  z + 2 * Math.cos(yaw),
];

/** From each of its two lights, the more of it the more is broken. */
function shaftsFrom(window: ChoirWindow): Strip[] {
  const { width } = window;
  const [x, y, z] = heartOf(window);
  const broken = drawAt(window.z, 3.3);
  return [-1, 1].map((side) => ({
    from: [x, y + 0.8 * side, z + 0.22 * side * width],
    to: [(1 - SLANT.across) * x + 1.5 * side, -0.2, z + SLANT.along],
    width: [0.34 * width, (0.5 + 0.3 * broken) * width],
    strength: 0.06 + 0.26 * broken + 0.05 * side,
  }));
}

function placeWindow({ cast, fires }: Works, window: ChoirWindow): void {
  const { x, z, yaw, width, sill, point } = window;
  const [sin, cos] = [Math.sin(yaw), Math.cos(yaw)];
  const size = [width / DRAWN.width, (point - sill) / DRAWN.height, 2] as const;
  cast.add('choir_window', x + OUT * sin, sill, z + OUT * cos, yaw, size, { floor: 0, shell: true, seenFrom: 'front' });
  fires.light(x + 4 * sin, sill + 2, z + 4 * cos, MOONLIGHT, 32, 13, 0);
  if (isMoonward(window)) fires.addTorchGlow((1 - SLANT.across) * x, z + SLANT.along, MOONLIGHT, 0.02, 0.5);
}

/** What the water mirrors of their light: the foot of each shaft. */
export const shaftLights = ({ windows }: ChoirPlan): LightSite[] =>
  windows
    .filter(isMoonward)
    .map(({ x, z }) =>
      lightSite((1 - SLANT.across) * x, 3.4, z + SLANT.along, { color: MOONLIGHT, intensity: 70, radius: 20 }),
    );

const STEPS = 22;
const ARCH = { deep: 1.3, half: 0.8 };

/** An arch under the end of the lower vault, and the wall from there up to the higher one. */
function stepBetween(low: Roof, high: Roof): Mould {
  const stone = new Stonework();
  const { wallX, zMax } = low;
  const [under, over] = [vaultOver(low, low), vaultOver(high, high)];
  const { deep, half } = ARCH;
  const inner = (x: number, out: number): Triple => [0.955 * x, under(x, zMax) - deep, zMax + out];
  const outer = (x: number, out: number): Triple => [x, under(x, zMax) + 0.2, zMax + out];
  const top = (x: number): Triple => [x, over(x, zMax) + 0.3, zMax + half];
  // Closer together where it is steep.
  const at = (k: number) => wallX * Math.sin((k / STEPS - 0.5) * Math.PI);
  for (let k = 0; k < STEPS; k++) {
    const [a, b] = [at(k), at(k + 1)];
    const tone = 0.9 + 0.3 * drawAt(k, 5);
    stone.face([inner(b, -half), inner(a, -half), outer(a, -half), outer(b, -half)], MASONRY, 1.2 * tone);
    stone.face([inner(a, -half), inner(b, -half), inner(b, half), inner(a, half)], MASONRY, tone);
    stone.face([inner(a, half), inner(b, half), outer(b, half), outer(a, half)], MASONRY, 1.2 * tone);
    stone.face([outer(a, half), outer(b, half), top(b), top(a)], MASONRY, 0.8 * tone);
  }
  return stone.mould();
}
