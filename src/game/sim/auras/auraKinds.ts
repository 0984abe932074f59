import { type AuraKind, auraTraits } from '../../content/abilities/auraKind';
import type { Id } from '../../content/shared/constants';
import type { Aura } from '../world/aura';

/** A paladin's, which his whole group bears for as long as he does. Only he can end them. */
export const RADIATED_AURAS: readonly string[] = ['devotion_ward', 'retribution_aura'];

export const isControlKind = (kind: AuraKind): boolean => auraTraits[kind].control === true;
export const isStance = (kind: AuraKind): boolean => auraTraits[kind].oneOf === 'stance';
export const isForm = (kind: AuraKind): boolean => auraTraits[kind].oneOf === 'form';
export const isBeastShape = (kind: AuraKind): boolean => auraTraits[kind].handless === true;
export const affectsStats = (kind: AuraKind): boolean => auraTraits[kind].inStats === true;

export function standsBesideOthers({ kind, ofEachSource }: Aura): boolean {
  return ofEachSource === true || auraTraits[kind].ofEachSource === true;
}

export function isHarmfulAura({ kind, value }: Pick<Aura, 'kind' | 'value'>): boolean {
  const { harms } = auraTraits[kind];
  return harms === 'below0' ? value < 0 : harms;
}

/** Lockouts look harmless, but taking one off would make its talent ready again. */
export function canCancelAura(aura: Aura, bearerId: Id): boolean {
  if (isHarmfulAura(aura) || aura.undispellable || aura.kind === 'internal_cd') return false;
  return aura.sourceId === bearerId || !RADIATED_AURAS.includes(aura.id);
}

export function isDispellable(aura: Aura): boolean {
  if (aura.school === 'physical' || aura.undispellable || aura.permanent || aura.unbreakableControl) return false;
  return aura.kind !== 'internal_cd' && aura.kind !== 'tally' && !isForm(aura.kind);
}

export function hindersMovement(aura: Aura): boolean {
  return (aura.kind === 'root' || aura.kind === 'slow') && !aura.unbreakableControl;
}
