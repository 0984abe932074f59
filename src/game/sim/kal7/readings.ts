import type { Kal7 } from '../../content/shared/later';
import { NONE, type Viewer } from '../world/viewer';

export const kal7Queries = {
  kal7PlayerState: (_: Viewer): Kal7 | null => null,
  kal7ActionAbilities: (_: Viewer): readonly Kal7[] => NONE,
  kal7QuestTrackerEntries: (_: Viewer): readonly Kal7[] => NONE,
  kal7AutoBattleActive: (_: Viewer) => false,
  kal7AutoPotionThresholds: (_: Viewer) => ({ health: 0, mana: 0 }),
  kal7AutoQuestActive: (_: Viewer) => false,
  kal7QuestStatusText: (_: Viewer) => '',
};
