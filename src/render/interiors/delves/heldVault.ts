// The saints are gone, but not their hands: in gold, as large as pillars, they hold up what is left of the painted vault.
// In the other rooms it still rests on what each is known by, which stands on the stumps of the first pillars.

import type { HallLayout } from '../../../game/content/instances/rooms';
import type { Point } from '../../../game/content/shared/geometry';
import { drawAt } from '../dressings';
import { addPillarTorch, WALL_SCALE } from '../halls';
import type { Finish, RunOut } from '../kitPlacements';
import type { Works } from '../works';

const SIDES = [-1, 1] as const;
const GOLDLIGHT = 0xffbe6c;
export const CANDLELIGHT = 0xffb668;
const SEEN: RunOut = [12, 20];
/** Where a shard lies on the fingers. */
const PALM = 5.9;
const SIZE = 0.9;
/** Of a pillar's height. */
const STUMP = 0.26;

const leaveStump = ({ cast, wallTint }: Works, { x, z }: Point): void =>
  cast.add('pillar', x, 0, z, 0, [WALL_SCALE, STUMP, WALL_SCALE], { tint: wallTint });

function raiseHand(works: Works, pillar: Point, turn: number): void {
  const { cast, fires } = works;
  const { x, z } = pillar;
  const side = x < 0 ? -1 : 1;
  leaveStump(works, pillar);
  addPillarTorch(works, pillar);
  // Its palm is toward who comes, its thumb away from the torch.
  const yaw = Math.PI + turn;
  cast.add(side < 0 ? 'golden_hand_right' : 'golden_hand_left', x, 0, z, yaw, SIZE, { floor: 0, runOut: SEEN });
  const held: Finish = { overhead: true, runOut: SEEN };
  cast.add(
    drawAt(x, z) < 0.5 ? 'vault_shard_A' : 'vault_shard_B',
    x,
    PALM,
    z,
    yaw + 0.7 * (drawAt(z, x) - 0.5),
    1,
    held,
  );
  cast.add('vault_crumbs', x - 1.1 * side, 0, z - 2.2, 6 * drawAt(z, x), 1);
  fires.light(x - 2 * side, 4.4, z - 4.2, GOLDLIGHT, 32, 13, 0.5);
}

/** So that it is seen from afar. */
function lightWayOn({ fires }: Works, { zMax, dais }: HallLayout, colour: number): void {
  for (const side of SIDES) fires.light(dais.x + 5 * side, 3.6, zMax - 6, colour, 48, 16, 0.5);
  fires.addTorchGlow(dais.x, zMax - 3.4, colour, 0.1, 0.9);
}

export function raiseHands(works: Works, layout: HallLayout): void {
  const { cast } = works;
  const { pillars, zMax, dais } = layout;
  for (const pillar of pillars) raiseHand(works, pillar, 0.25 * (pillar.x < 0 ? 1 : -1));
  // Round the way on, before rays that are seen from afar.
  cast.add('gloria', dais.x, 3.6, zMax - 1.3, Math.PI, 1, { floor: 0, runOut: SEEN, seenFrom: 'front' });
  cast.add('golden_grasp', dais.x, 0, zMax - 1.7, Math.PI, 1, { floor: 0, runOut: SEEN });
  lightWayOn(works, layout, GOLDLIGHT);
}

const PIER = 1.15;

export interface Pier {
  kind: string;
  /** How much wider than a pillar it is where its torch hangs. */
  wider: number;
}

/** Turned toward who comes, and a little toward the aisle. */
export function raisePiers(works: Works, layout: HallLayout, { kind, wider }: Pier): void {
  for (const pillar of layout.pillars) {
    const { x, z } = pillar;
    const side = x < 0 ? -1 : 1;
    leaveStump(works, pillar);
    addPillarTorch(works, { x: x - wider * side, z });
    works.cast.add(kind, x, 0, z, Math.PI - 0.2 * side, PIER, { floor: 0, runOut: SEEN });
    works.fires.light(x - 1.6 * side, 2.6, z - 3.6, CANDLELIGHT, 26, 10, 0.6);
  }
  lightWayOn(works, layout, CANDLELIGHT);
}
