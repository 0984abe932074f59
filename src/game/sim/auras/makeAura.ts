import type { AuraKind } from '../../content/abilities/auraKind';
import type { School } from '../../content/shared/constants';
import type { Aura } from '../world/aura';
import type { Entity } from '../world/entity';

export function makeAura(
  source: Pick<Entity, 'id'>,
  id: string,
  name: string,
  kind: AuraKind,
  duration: number,
  value: number,
  school: School = 'physical',
  more?: Partial<Aura>,
): Aura {
  return { id, name, kind, remaining: duration, duration, value, sourceId: source.id, school, ...more };
}
