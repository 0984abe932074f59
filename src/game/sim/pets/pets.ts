// The door to pets: nobody has one yet.
import type { Id } from '../../content/shared/constants';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';

export function petOf(_ctx: WorldContext, _pid: Id): Entity | null {
  return null;
}

/** One tick of an owned creature that is no talent guardian. */
export function updatePet(_ctx: WorldContext, _pet: Entity): void {}

export function despawnPet(ctx: WorldContext, pet: Entity): void {
  ctx.dropEntity(pet.id);
}

/** The owner leaves the world, and his pet with him. */
export function removePersistentPet(ctx: WorldContext, pet: Entity): void {
  ctx.dropEntity(pet.id);
}

/** The owner has a new level. */
export function syncPetLevel(_ctx: WorldContext, _owner: Entity): void {}

/** Answers the part of a wound that is left for the owner. */
export function shareWoundWithPet(_ctx: WorldContext, _owner: Entity, amount: number): number {
  return amount;
}
