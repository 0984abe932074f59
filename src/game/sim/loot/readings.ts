import { NONE, type Viewer } from '../world/viewer';
import type { LootRollView } from '../world/views';

export const lootQueries = {
  activeLootRolls: (_: Viewer): readonly LootRollView[] => NONE,
  activeMasterLootRolls: (_: Viewer): readonly LootRollView[] => NONE,
  lootRollGroupStatus: (_: Viewer): readonly LootRollView[] => NONE,
};
