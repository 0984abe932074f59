// What a player of the second game profile asks of his world. In every other world it answers that there is nothing.
import type { KnownAbility } from '../../content/abilities/ability';
import type { Id } from '../../content/shared/constants';
import type { Kal7TrackerEntry } from '../kal7/campaign/tracker';
import type { Kal7ProfilePayload } from '../kal7/payload';
import { NONE, type Viewer } from '../world/viewer';

const NO_SKILLS: ReadonlyMap<string, number> = new Map();

function asked<Answer>(name: string, otherwise: Answer): (viewer: Viewer) => Answer {
  return (viewer) => {
    const query = viewer.ctx.rules.queries[name];
    return query ? (query(viewer) as Answer) : otherwise;
  };
}

export const kal7Queries = {
  kal7PlayerState: asked<Kal7ProfilePayload | null>('kal7PlayerState', null),
  /** What he can put on a bar. */
  kal7ActionAbilities: asked<readonly KnownAbility[]>('kal7ActionAbilities', NONE),
  kal7QuestTrackerEntries: asked<readonly Kal7TrackerEntry[]>('kal7QuestTrackerEntries', NONE),
  /** Players whom he may fight out in the land. */
  kal7OpenWorldFoes: asked<readonly Id[]>('kal7OpenWorldFoes', NONE),
  /** What strengthens him just now: by the skill's ability, the seconds left. */
  kal7RunningSkills: asked<ReadonlyMap<string, number>>('kal7RunningSkills', NO_SKILLS),
  kal7AutoBattleActive: asked('kal7AutoBattleActive', false),
  kal7AutoPotionThresholds: asked('kal7AutoPotionThresholds', { health: 0, mana: 0 }),
  kal7AutoQuestActive: asked('kal7AutoQuestActive', false),
  kal7QuestStatusText: asked('kal7QuestStatusText', ''),
};
