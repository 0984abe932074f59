// Silent: the tables are not built yet.
import type { Id } from '../content/shared/constants';
import type { WorldEventOf } from '../sim/world/worldEvent';

export function abilityFxSoundCue(_event: WorldEventOf<'spellfx'>): { key: string; anchorId: Id } | null {
  return null;
}

export function novaCue(_abilityId: string | undefined): string {
  return 'spell_nova';
}
