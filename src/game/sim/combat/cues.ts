import type { School } from '../../content/shared/constants';
import type { Point } from '../../content/shared/geometry';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import type { WorldEventFields } from '../world/worldEvent';

type Unit = Pick<Entity, 'id'>;

/** Something to see between two units; it changes nothing in the world. */
export function cue(
  ctx: WorldContext,
  source: Unit,
  target: Unit,
  school: School,
  fx: string,
  more?: Partial<WorldEventFields['spellfx']>,
): void {
  ctx.emit({ type: 'spellfx', sourceId: source.id, targetId: target.id, school, fx, ...more });
}

export function cueAt(
  ctx: WorldContext,
  { x, z }: Point,
  school: School,
  fx: string,
  more?: Partial<WorldEventFields['spellfxAt']>,
): void {
  ctx.emit({ type: 'spellfxAt', x, z, school, fx, ...more });
}
