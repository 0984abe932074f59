// What a body can bear again only after a long rest. Neither death, another build nor leaving the world shortens it.
import type { Entity } from '../world/entity';
import { findAura } from './find';
import type { AuraSpec } from './states';

const lasting = { undispellable: true, ofBuild: false } as const;

export const EXHAUSTIONS = {
  cauterize_fatigue: {
    ...lasting,
    id: 'cauterize_fatigue',
    name: 'Cauterize Fatigue',
    kind: 'cauterize_fatigue',
    duration: 300,
    school: 'fire',
  },
  sated: { ...lasting, id: 'sated', name: 'Sated', kind: 'sated', duration: 600 },
} as const satisfies Record<string, AuraSpec>;

export type ExhaustionId = keyof typeof EXHAUSTIONS;
export const EXHAUSTION_IDS = Object.keys(EXHAUSTIONS) as ExhaustionId[];

export interface Exhaustion {
  id: ExhaustionId;
  remaining: number;
}

export function exhaustionsOf(unit: Entity): Exhaustion[] {
  return EXHAUSTION_IDS.flatMap((id) => {
    const aura = findAura(unit, id);
    return aura ? { id, remaining: aura.remaining } : [];
  });
}
