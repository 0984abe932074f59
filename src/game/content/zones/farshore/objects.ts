/*
 * Places the bells that `q_fs_the_three_bells` sends a player to.
 */
import { points } from '../../towns/plan';
import type { GroundObjectKind } from '../assembly';

/**
 * Three positions, and the quest asks for 3; change the two together.
 */
export const farshoreGroundObjects: GroundObjectKind[] = [
  { itemId: 'gullhaven_watchbell', name: 'Coastal Watchbell', positions: points([256, 0], [318, 94], [442, 64]) },
];
