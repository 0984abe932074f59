// What was built in the basin, and what shuts it in.

import type { TorchStyle } from '../../../game/content/instances/variants';
import { type WildheartProp, wildheartFloor } from '../../../game/content/instances/wildheartField';
import { drawAt } from '../dressings';
import type { Fires } from '../fires';
import type { KitPlacements } from '../kitPlacements';
import { RUNNEL, runnelX, SPOUT } from './fieldWater';

const FULL_TURN = 2 * Math.PI;
/** Yards at scale 1, as they are modelled. */
const RIB = { height: 17, radius: 2.6 };
const CANOPY = { height: 24, radius: 12 };
/** Half the width of the great pyramid's foot, how far up and back that lies, and how large it stands there. */
const GREAT_PYRAMID = { half: 72, y: 4, z: 252, size: 5 };
const WATERLIGHT = 0x7ff0d0;

/** Trees and ferns grow with the other plants. */
export function buildWildheartLandmark(cast: KitPlacements, { kind, x, z, rot, scale }: WildheartProp): void {
  if (kind === 'wildheart_jungle_canopy_tree' || kind === 'wildheart_giant_fern') return;
  const sunk = kind === 'wildheart_limestone_cliff' ? 1.5 : 0.05;
  cast.add(kind, x, wildheartFloor(x, z) - sunk, z, rot, scale);
}

/**
 * The end of the valley is a pyramid, of which the one that the priest guards is only the threshold. It closes the view
 * from everywhere, and from the jaws of the jaguars at its foot comes the river.
 */
export function buildWildheartHead(cast: KitPlacements, fires: Fires): void {
  const { y, z, size } = GREAT_PYRAMID;
  // For a camera that has its back to them they aren't there.
  cast.add('great_pyramid', 0, y, z, Math.PI, size, { seenFrom: 'front' });
  for (const side of [-1, 1]) {
    const x = side * SPOUT.x;
    const floor = wildheartFloor(x, 240);
    cast.add('jaguar_spout', x, floor, SPOUT.z, Math.PI, 2, { seenFrom: 'front' });
    fires.light(x, floor + 5, 238, WATERLIGHT, 46, 20, 0);
    edgeRunnel(cast, side);
  }
}

/** Here and there a kerb is missing. */
function edgeRunnel(cast: KitPlacements, side: number): void {
  const { from, to, half } = RUNNEL;
  for (let z = from - 5; z > to + 3; ) {
    const bend = runnelX(side, z - 1) - runnelX(side, z + 1);
    const along = Math.hypot(bend, 2) / 2;
    for (const edge of [-1, 1]) {
      if (drawAt(z, 3 * edge + side) < 0.12) continue;
      const out = (edge * (half + 0.2)) / along;
      const [px, pz] = [runnelX(side, z) + out, z + (out * bend) / 2];
      cast.add('runnel_kerb', px, wildheartFloor(px, pz) - 0.13, pz, Math.atan2(2, bend));
    }
    z -= 2.95 / along;
  }
}

export function buildWildheartArenaRing(cast: KitPlacements): void {
  for (let k = 0; k < 28; k++) {
    const turn = (k / 28) * FULL_TURN;
    const [x, z] = [19.5 * Math.sin(turn), 213 + 19.5 * Math.cos(turn)];
    cast.add('ring_slab', x, wildheartFloor(x, z) - 0.14, z, turn);
  }
}

export function addFieldTorch(
  cast: KitPlacements,
  fires: Fires,
  style: TorchStyle,
  x: number,
  z: number,
  raise: number,
  glowScale: number,
): void {
  const y = wildheartFloor(x, z);
  const size = raise / 1.6;
  cast.add('bone_brazier', x, y, z, x, size);
  fires.flame(x, y + raise, z, 1.1 * size, style);
  fires.light(x, y + raise + 1.2, z, style.light, 60, 25);
  fires.addTorchGlow(x, z, style.light, y + 0.08, glowScale);
}

/** Ribs of rock all round. The cheap graphics do without those that fill the gaps. */
export function buildWildheartRimRibs(cast: KitPlacements, lowGfx: boolean): void {
  const rib = (x: number, z: number, height: number, radius: number, seed: number) =>
    cast.add('rim_rib', x, wildheartFloor(x, z) - 0.05 * height, z, drawAt(seed, 11) * Math.PI, [
      radius / RIB.radius,
      height / RIB.height,
      radius / RIB.radius,
    ]);
  for (const side of [-1, 1]) {
    const q = (a: number, b: number) => drawAt(a, b * side);
    for (let n = 0; n < 20; n++) {
      rib(side * (86 + 4 * q(n, 1)), 14 * n - 28, 12 + 16 * q(n, 7), 3 + 3.5 * q(n, 9), 17 * n + side);
      if (!lowGfx)
        rib(side * (87.5 + 3.5 * q(n, 21)), 14 * n - 21, 10 + 14 * q(n, 23), 2.6 + 3 * q(n, 27), 19 * n + side + 700);
    }
    rib(88 * side, 242, 24 + 6 * drawAt(side, 71), 4.4, 3 * side + 600);
    rib(90 * side, 247.5, 20 + 6 * drawAt(side, 73), 3.6, 5 * side + 610);
    rib(88 * side, -26, 22 + 6 * drawAt(side, 75), 4.2, 7 * side + 620);
    rib(90 * side, -30, 19 + 5 * drawAt(side, 77), 3.4, 9 * side + 630);
  }
  for (let k = 0; k < 13; k++) {
    const far = 14 * k - 84 + 4 * (drawAt(k, 51) - 0.5);
    const higher = 15 * Math.max(0, (Math.abs(far) - 52) / 32);
    // Where the jaguars were carved, little is left of the rock.
    const left = Math.abs(Math.abs(far) - SPOUT.x) < 13 ? 0.3 : 1;
    rib(
      far,
      245.5 + 2 * (drawAt(k, 57) - 0.5),
      left * (9 + 9 * drawAt(k, 53)) + higher,
      2.6 + 1.6 * drawAt(k, 55),
      k + 400,
    );
    const near = 14 * k - 84 + 4 * (drawAt(k, 61) - 0.5);
    rib(near, 1.6 * (drawAt(k, 67) - 0.5) - 28, 16 + 10 * drawAt(k, 63), 2.8 + 1.6 * drawAt(k, 65), k + 500);
  }
}

/** The forest behind them, higher than they are. */
export function buildWildheartCanopyRidge(cast: KitPlacements, lowGfx: boolean): void {
  const crown = (x: number, z: number, y: number, height: number, radius: number, turn: number) =>
    cast.add('canopy_mass', x, y, z, turn * Math.PI, [
      radius / CANOPY.radius,
      height / CANOPY.height,
      radius / CANOPY.radius,
    ]);
  for (let t = 0; t < 15; t++) {
    const x = 12 * t - 84;
    const behind = Math.abs(x) < GREAT_PYRAMID.half ? 66 : 0;
    crown(x, 272 + 12 * drawAt(t, 84) + behind, 2, 34 + 36 * drawAt(t, 81), 10 + 8 * drawAt(t, 82), drawAt(t, 83));
  }
  for (let t = 0; t < 9; t++) {
    const x = 21 * t - 84 + 6 * (drawAt(t, 91) - 0.5);
    crown(x, -55 - 10 * drawAt(t, 95), -4, 30 + 30 * drawAt(t, 92), 12 + 8 * drawAt(t, 93), drawAt(t, 94));
  }
  // From the mounds one sees over the ribs of both sides.
  for (let z = -20; z <= 250; z += lowGfx ? 40 : 30)
    for (const side of [-1, 1])
      crown(side * (104 + 6 * drawAt(z, side)), z, 6, 30 + 10 * drawAt(z, 3 * side), 15, drawAt(z, 83));
}
