// Creatures as a story needs them. In the wild they walk about while a page loads: behind a tree, into a pack, or away.
import type { Id } from '../src/game/content/shared/constants';
import type { Point } from '../src/game/content/shared/geometry';
import type { Entity } from '../src/game/sim/world/entity';
import type { World } from '../src/game/sim/world/world';

/** North of Wolf Run. No creature comes within twenty yards by itself, and nothing there hides one. */
export const HEATH: Point = { x: 40, z: 115 };

export interface Company {
  templateId: string;
  /** At each stands one. */
  spots: Point[];
  /** Where that of its kind would decide the story. */
  strength?: Partial<Pick<Entity, 'level' | 'hp' | 'maxHp'>>;
}

/**
 * The nearest living creatures of a kind come to some spots, and stay there until they find an enemy. They hardly scratch:
 * a beginner loses many a fair fight, and no story is left to the dice. Also sent to the page.
 */
export function bringTo({ ctx }: Pick<World, 'ctx'>, { templateId, spots, strength }: Company): Id[] {
  const brought: Id[] = [];
  for (const { x, z } of spots) {
    const away = ({ pos }: Entity) => Math.hypot(pos.x - x, pos.z - z);
    const [creature] = [...ctx.entities.values()]
      .filter((unit) => unit.templateId === templateId && unit.hostile && !unit.dead && !unit.inCombat)
      .filter(({ id }) => !brought.includes(id))
      .sort((a, b) => away(a) - away(b));
    if (!creature) throw new Error(`There is no ${templateId} at peace`);
    const weapon = { ...creature.weapon, min: 1, max: 1 };
    Object.assign(creature, { weapon }, strength, { wanderTarget: null, wanderRadius: 0 });
    for (const place of [creature.pos, creature.prevPos, creature.spawnPos]) Object.assign(place, ctx.groundPos(x, z));
    ctx.rebucket(creature);
    brought.push(creature.id);
  }
  return brought;
}
