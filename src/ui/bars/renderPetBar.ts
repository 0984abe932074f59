import type { Entity } from '../../game/sim/world/entity';

/** Door: the pet's commands come with the pets; until then their bar stays hidden. */
export function renderPetBar(_pet: Entity | undefined): void {}
