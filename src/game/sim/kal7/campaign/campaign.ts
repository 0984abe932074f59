// The story's side of a KAL7 world: its stage of the tick, and what the shared rules hand over to it.
import { kal7PortalDestination, kal7TravelPortals } from '../../../content/kal7/arc/portals';
import type { Id } from '../../../content/shared/constants';
import { distXZ } from '../../../content/shared/geometry';
import { itemMessages } from '../../items/messages';
import { portalReach } from '../../movement/entrances';
import { landAtPortal } from '../../movement/portals';
import type { Entity } from '../../world/entity';
import type { PlayerRecord } from '../../world/playerRecord';
import type { WorldContext } from '../../world/worldContext';
import { isKal7LedByFights, isKal7LedByStory } from '../autoplay/targetCombat';
import { kal7Messages } from '../progress/messages';
import { updateAutoQuest } from './autoQuest';
import { recordKal7ArcKill, updateKal7StageEncounters } from './encounters';
import { startKal7Escort, updateKal7Escorts } from './escorts';
import { CLUE_RADIUS, playKal7LegacyQuest } from './legacy';
import { completeKal7TutorialStep } from './lessons';
import { isKal7MapUnlocked } from './maps';
import { dropKal7Wallet, startKal7EnergyGather, startKal7QuestPickup, syncKal7StageObjects } from './pickups';
import { updateKal7StageLocations } from './places';
import { updateKal7Campaign } from './trials';

export function tickKal7Story(ctx: WorldContext): void {
  updateKal7StageLocations(ctx);
  syncKal7StageObjects(ctx);
  updateKal7StageEncounters(ctx);
  updateKal7Campaign(ctx);
  updateKal7Escorts(ctx);
  updateAutoQuest(ctx);
}

export function noteKal7Kill(ctx: WorldContext, record: PlayerRecord, mob: Entity): void {
  recordKal7ArcKill(ctx, record, mob, (current) => dropKal7Wallet(ctx, current, mob));
}

/** The interact key, before anything else looks at it. */
export function kal7Interact(ctx: WorldContext, pid: Id): boolean {
  const unit = ctx.entities.get(pid);
  return (
    !!unit &&
    !unit.dead &&
    (startKal7Escort(ctx, unit) ||
      startKal7QuestPickup(ctx, pid) ||
      startKal7EnergyGather(ctx, pid) ||
      playKal7LegacyQuest(ctx, unit))
  );
}

/** One that he has clicked on. */
export function takeKal7Object(ctx: WorldContext, pid: Id, object: Entity): boolean {
  const { templateId, objectItemId } = object;
  if (/^kal7_(objective|wallet)_/.test(templateId)) {
    startKal7QuestPickup(ctx, pid, object.id);
    return true;
  }
  if (objectItemId === 'kal7_object_clue_magnifier') {
    const unit = ctx.entities.get(pid);
    if (unit && distXZ(unit.pos, object.pos) > CLUE_RADIUS) ctx.error(pid, itemMessages.tooFar);
    else if (unit) playKal7LegacyQuest(ctx, unit);
    return true;
  }
  if (objectItemId !== 'kal7_object_energy_crystal') return false;
  startKal7EnergyGather(ctx, pid, object.id);
  return true;
}

/** A map that the story hasn't opened yet keeps its portal shut. */
export function usesKal7Portal(ctx: WorldContext, player: Entity, record: PlayerRecord): boolean {
  for (const portal of kal7TravelPortals(ctx.worldContent)) {
    const reach = portalReach(portal.radius);
    const forward = distXZ(portal.a, player.pos) < reach;
    if (!forward && distXZ(portal.b, player.pos) >= reach) continue;
    if (isKal7LedByFights(player, record)) record.kal7PassedPortal = portal.id;
    // The story steps out for nobody.
    if (record.kal7PassedPortal === portal.id && !isKal7LedByStory(record)) return true;
    const destination = kal7PortalDestination(portal.id, forward ? 'a-to-b' : 'b-to-a');
    if (destination && !isKal7MapUnlocked(destination, record.kal7ArcQuests)) {
      if (record.kal7ShutPortal !== portal.id) ctx.error(player.id, kal7Messages.wayShut);
      record.kal7ShutPortal = portal.id;
      return true;
    }
    landAtPortal(ctx, player, forward ? portal.b : portal.a, forward ? portal.enterText : portal.leaveText);
    completeKal7TutorialStep(record, 'portal-travel');
    return true;
  }
  record.kal7ShutPortal = undefined;
  record.kal7PassedPortal = undefined;
  return true;
}
