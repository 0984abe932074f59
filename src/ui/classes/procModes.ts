import type { GameWorld } from '../../game/sim/world/gameWorld';

export type ProcMode = 'fire' | 'chrono' | 'frost' | 'necromancy' | 'destruction';

const MODE_BY_SPEC: Record<string, ProcMode | undefined> = {
  fire: 'fire',
  arcane: 'chrono',
  frost: 'frost',
  demonology: 'necromancy',
  destruction: 'destruction',
};

export function procModeOf({ talentSpec }: Pick<GameWorld, 'talentSpec'>): ProcMode | null {
  return MODE_BY_SPEC[talentSpec ?? ''] ?? null;
}
