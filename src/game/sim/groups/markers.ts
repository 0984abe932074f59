// The signs that a group hangs over its enemies. Each party has its own set, and sees no other's.
import type { Id } from '../../content/shared/constants';
import type { Entity } from '../world/entity';
import { refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { groupMessages } from './messages';
import { type PartyRecord, partyOf } from './party';

export const MARKER_COUNT = 8;

export function canBeMarked(unit: Entity | undefined): unit is Entity {
  return unit?.kind === 'mob' && unit.hostile && unit.ownerId === null && !unit.dead;
}

export function markerOn(markers: readonly (Id | null)[] | undefined, id: Id): number | null {
  const marker = markers?.indexOf(id) ?? -1;
  return marker < 0 ? null : marker;
}

function unmark({ markers }: PartyRecord, id: Id): void {
  const marker = markerOn(markers, id);
  if (marker !== null) markers[marker] = null;
}

export function setMarker(ctx: WorldContext, pid: Id, id: Id, marker: number): boolean {
  const party = partyOf(ctx, pid);
  if (!party) return refuse(ctx, pid, groupMessages.noParty);
  if (!Number.isInteger(marker) || marker < 0 || marker >= MARKER_COUNT) return false;
  if (!canBeMarked(ctx.entities.get(id))) return refuse(ctx, pid, groupMessages.cannotMark);
  unmark(party, id);
  party.markers[marker] = id;
  return true;
}

export function clearMarker(ctx: WorldContext, pid: Id, id: Id): boolean {
  const party = partyOf(ctx, pid);
  if (!party) return refuse(ctx, pid, groupMessages.noParty);
  unmark(party, id);
  return true;
}

/** When the unit dies, goes, or is an enemy no longer. */
export function clearEntityMarker(ctx: WorldContext, id: Id): void {
  for (const party of ctx.party.parties.values()) unmark(party, id);
}
