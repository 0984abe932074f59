import { isWorthless } from '../../game/content/shared/formulas';
import { localizeContentName } from '../../game/language/contentNames';
import { contentText } from '../../game/language/contentText';
import type { Entity } from '../../game/sim/world/entity';
import type { GameWorld } from '../../game/sim/world/gameWorld';

/** Players and their pets carry names that somebody chose; those are never translated. */
export function unitName(unit: Entity): string {
  if (unit.kind === 'player' || unit.ownerId !== null) return unit.name;
  if (unit.kind === 'object') return localizeContentName(unit.name);
  return contentText({ kind: unit.kind, id: unit.templateId, field: 'name', source: unit.name });
}

function isTappedByOthers(mob: Entity, world: GameWorld): boolean {
  const { tappedById } = mob;
  if (tappedById === null || tappedById === world.playerId) return false;
  return !world.partyInfo?.members.some((member) => member.pid === tappedById);
}

/** What a fight with this creature promises the player, as a colour of the token sheet. */
export function threatColor(mob: Entity, world: GameWorld): string {
  const { level } = world.player;
  const above = mob.level - level;
  if (mob.dead || isWorthless(mob, level) || isTappedByOthers(mob, world)) return 'var(--level-trivial)';
  if (above >= 5) return 'var(--level-deadly)';
  if (above >= 3) return 'var(--level-hard)';
  return above >= -2 ? 'var(--level-even)' : 'var(--level-easy)';
}
