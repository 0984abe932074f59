import type { Deed } from './deed';
import { collectionDeeds, combatDeeds, dungeonDeeds, hiddenDeeds, pvpDeeds } from './fights';
import { chronicleDeeds, explorationDeeds } from './places';
import { progressionDeeds } from './progression';

const inOrder = [
  ...progressionDeeds,
  ...explorationDeeds,
  ...chronicleDeeds,
  ...combatDeeds,
  ...dungeonDeeds,
  ...pvpDeeds,
  ...collectionDeeds,
  ...hiddenDeeds,
];

export const deedTable: Readonly<Record<string, Deed>> = Object.assign(
  Object.create(null),
  Object.fromEntries(inOrder.map((deed) => [deed.id, deed])),
);
/** In the book's order. */
export const deedIds: readonly string[] = inOrder.map(({ id }) => id);
