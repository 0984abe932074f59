import { isWorthless } from '../../game/content/shared/formulas';
import { contentText } from '../../game/language/contentText';
import { localizeSimLabel } from '../../game/language/worldText';
import type { Entity } from '../../game/sim/world/entity';
import type { GameWorld } from '../../game/sim/world/gameWorld';

/** Names that somebody chose are never translated: a player's, and that of a pet once he has given it one. */
export function unitName(unit: Entity): string {
  const { kind, ownerId, name, template } = unit;
  if (kind === 'player' || (ownerId !== null && template && name !== template.name)) return name;
  if (kind === 'object') return localizeSimLabel(name);
  return contentText({ kind, id: unit.templateId, field: 'name', source: name });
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
