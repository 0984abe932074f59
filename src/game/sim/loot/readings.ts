import type { Id } from '../../content/shared/constants';
import { NONE, type Viewer } from '../world/viewer';
import type { WorldContext } from '../world/worldContext';
import {
  awaitsChoiceOf,
  candidateName,
  followsRoll,
  type LootChoice,
  type PendingLootRoll,
  rollHeading,
} from './rolls';

export interface LootRollView extends ReturnType<typeof rollHeading> {
  /** The candidates. The numbers that they have rolled stay hidden until the end. */
  entries: { pid: Id; name: string; choice: LootChoice | null }[];
}

function rollViews(ctx: WorldContext, wanted: (roll: PendingLootRoll) => boolean): readonly LootRollView[] {
  let views: LootRollView[] | undefined;
  for (const roll of ctx.pendingLootRolls.values()) {
    if (!wanted(roll)) continue;
    const entries = roll.candidates.map((pid) => ({
      pid,
      name: candidateName(ctx, pid),
      choice: roll.choices.get(pid)?.choice ?? null,
    }));
    views ??= [];
    views.push({ ...rollHeading(roll), entries });
  }
  return views ?? NONE;
}

export const lootQueries = {
  /** Those that wait for his need, greed or pass. */
  activeLootRolls: ({ ctx, pid }: Viewer) => rollViews(ctx, (roll) => awaitsChoiceOf(roll, pid)),
  /** Those that wait for him as master looter. */
  activeMasterLootRolls: ({ ctx, pid }: Viewer) => rollViews(ctx, (roll) => roll.masterLooter === pid),
  /** Every need-or-greed roll of his group, whether he has a say or not. */
  lootRollGroupStatus: ({ ctx, pid }: Viewer) =>
    rollViews(ctx, (roll) => roll.masterLooter === undefined && followsRoll(roll, pid)),
};
