/*
 * Places the objects that two of the Evergarden's quests ask the player to interact with.
 */
import { points } from '../../towns/plan';
import type { GroundObjectKind } from '../assembly';

/**
 * Each kind has exactly as many positions as its quest counts, four statues and three carts, so
 * removing one would leave fewer objects than the objective asks for. The `itemId` must equal the
 * id passed to `interact` in `quests.ts`.
 */
export const evergardenGroundObjects: GroundObjectKind[] = [
  {
    itemId: 'evergarden_statue_rubbing',
    name: 'Weathered Garden Statue',
    positions: points([277, 912], [452, 930], [274, 1012], [426, 1118]),
  },
  { itemId: 'hedgewick_tool_cart', name: 'Spilled Tool Cart', positions: points([262, 996], [276, 1008], [460, 948]) },
];
