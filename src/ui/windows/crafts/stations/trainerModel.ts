import type { RecipeDef } from '../../../../game/content/professions/recipe';
import { recipeIndex } from '../../../../game/content/professions/recipeIndex';
import type { CraftSkills } from '../../../../game/content/professions/standing';
import {
  type TrainerState,
  teachingStationType,
  trainerFee,
  trainerState,
} from '../../../../game/content/professions/workshop';
import type { CraftingStation } from '../../../../game/content/zones/assembly';

const ANSWER_MS = 5000;

/** Lessons that have been asked for and not yet answered, or answered and not yet in the list of what he knows. */
export class PendingLearnTracker {
  private readonly pending = new Map<string, number>();
  private readonly confirmed = new Set<string>();

  /** False while the same lesson is already under way. */
  begin(recipeId: string, now: number): boolean {
    if (this.pendingIds(now).has(recipeId) || this.confirmed.has(recipeId)) return false;
    this.pending.set(recipeId, now);
    return true;
  }

  resolve(recipeId: string, ok: boolean): void {
    this.pending.delete(recipeId);
    if (ok) this.confirmed.add(recipeId);
  }

  pendingIds(now: number): Set<string> {
    for (const [recipeId, at] of this.pending) if (now - at >= ANSWER_MS) this.pending.delete(recipeId);
    return new Set(this.pending.keys());
  }

  confirmedIds(known: readonly string[]): Set<string> {
    for (const recipeId of known) this.confirmed.delete(recipeId);
    return new Set(this.confirmed);
  }
}

export interface TrainerRow {
  recipe: RecipeDef;
  state: TrainerState;
  pending: boolean;
  feeCopper: number;
  affordable: boolean;
}

export interface Pupil {
  stations: readonly CraftingStation[];
  knownRecipes: readonly string[];
  craftSkills: CraftSkills;
  copper: number;
  pendingRecipes: ReadonlySet<string>;
  confirmedRecipes: ReadonlySet<string>;
}

export function stationCraftRows(masterNpcId: string, pupil: Pupil): TrainerRow[] {
  const { knownRecipes, pendingRecipes, confirmedRecipes } = pupil;
  const station = pupil.stations.find((each) => each.masterNpcId === masterNpcId);
  const known = new Set([...knownRecipes, ...confirmedRecipes]);
  // Their fees have not left the purse that he sees, but are spoken for.
  const inFlight = recipeIndex.filter(
    ({ id }) => (pendingRecipes.has(id) || confirmedRecipes.has(id)) && !knownRecipes.includes(id),
  );
  const order = ({ recipe: a }: TrainerRow, { recipe: b }: TrainerRow) =>
    a.professionId.localeCompare(b.professionId, 'en') || a.skillReq - b.skillReq || a.id.localeCompare(b.id, 'en');
  return recipeIndex
    .flatMap((recipe): TrainerRow[] => {
      const state = teachingStationType(recipe) === station?.type && trainerState(recipe, known, pupil.craftSkills);
      if (!state) return [];
      const feeCopper = trainerFee(recipe);
      const owed = inFlight.reduce((sum, other) => sum + (other === recipe ? 0 : trainerFee(other)), 0);
      const pending = state === 'teachable' && pendingRecipes.has(recipe.id);
      return [{ recipe, state, pending, feeCopper, affordable: Math.max(0, pupil.copper - owed) >= feeCopper }];
    })
    .sort(order);
}
