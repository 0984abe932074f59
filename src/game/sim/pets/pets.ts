// Who belongs to whom. A pet is a mob with an owner; he has one of his own (`petId`), which is saved with him, and
// any number of passing summons beside it. `summonedIds` lists them all, so that nothing here searches the world.
import type { Id } from '../../content/shared/constants';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';

/** His own pet, dead or alive. */
export function petOf(ctx: WorldContext, pid: Id): Entity | null {
  const petId = ctx.entities.get(pid)?.petId ?? null;
  return petId === null ? null : (ctx.entities.get(petId) ?? null);
}

export function livingPetOf(ctx: WorldContext, pid: Id): Entity | null {
  const pet = petOf(ctx, pid);
  return pet?.dead ? null : pet;
}

/** His pet and his passing summons, the dead too, oldest first. Talent guardians aren't among them. */
export function companionsOf(ctx: WorldContext, owner: Entity): Entity[] {
  return owner.summonedIds.flatMap((id) => ctx.entities.get(id) ?? []);
}

/** All who would hear an order. */
export function livePetsOf(ctx: WorldContext, owner: Entity): Entity[] {
  return companionsOf(ctx, owner).filter((pet) => !pet.dead);
}

export function ownerOf(ctx: WorldContext, pet: Entity): Entity | null {
  const owner = pet.ownerId === null ? undefined : ctx.entities.get(pet.ownerId);
  return owner?.kind === 'player' ? owner : null;
}
