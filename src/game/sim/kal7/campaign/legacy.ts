// The clue quest of a land without the campaign, by hand or by himself.
import { kal7LegacyQuest } from '../../../content/kal7/arc/legacyQuest';
import type { Id } from '../../../content/shared/constants';
import { distXZ } from '../../../content/shared/geometry';
import { fillPlaceholders } from '../../../content/shared/placeholders';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import { markKal7StateChanged } from '../playerFields';
import { grantKal7Xp } from '../progress/knownAbilities';
import { kal7Messages } from '../progress/messages';
import { findKal7QuestNpc } from './autoQuest';
import { kal7CampaignMapIds } from './maps';
import { TALK_REACH } from './narrative';

export const CLUE_RADIUS = 5; // yards

/** Whatever can be done for that quest where he stands. Answers what came of it. */
export function kal7LegacyQuestAction(ctx: WorldContext, pid: Id): string {
  const who = ctx.resolve(pid);
  if (!who) return kal7Messages.cannotNow;
  const { meta: record, e: unit } = who;
  const { id, name, sites, giverTemplateId, copperReward, xpReward } = kal7LegacyQuest;
  const state = record.kal7Quests?.[id];
  const keep = (next: NonNullable<typeof state>): void => {
    record.kal7Quests = { ...record.kal7Quests, [id]: next };
    markKal7StateChanged(record);
  };
  if (state?.state === 'active') {
    const found = sites.findIndex(
      (site, index) => !state.inspected.includes(index) && distXZ(site, unit.pos) <= CLUE_RADIUS,
    );
    if (found >= 0) {
      const inspected = [...state.inspected, found].sort((a, b) => a - b);
      const all = inspected.length === sites.length;
      keep({ state: all ? 'ready' : 'active', inspected });
      record.counters.questProgress = (record.counters.questProgress ?? 0) + 1;
      const template = all ? kal7Messages.allCluesFound : kal7Messages.clueFound;
      return fillPlaceholders(template, { name, n: inspected.length, m: sites.length });
    }
  }
  const giver = findKal7QuestNpc(ctx, giverTemplateId, unit);
  if (!giver || distXZ(giver.pos, unit.pos) > TALK_REACH) return kal7Messages.nothingHere;
  if (!state) {
    keep({ state: 'active', inspected: [] });
    return fillPlaceholders(kal7Messages.questAccepted, { name });
  }
  if (state.state === 'active')
    return fillPlaceholders(kal7Messages.cluesLeft, { n: sites.length - state.inspected.length });
  if (state.state === 'done') return kal7Messages.questDone;
  keep({ ...state, state: 'done' });
  record.counters.questsCompleted = (record.counters.questsCompleted ?? 0) + 1;
  record.copper += copperReward;
  grantKal7Xp(ctx, record, xpReward);
  return fillPlaceholders(kal7Messages.questComplete, { name });
}

/** By hand: at a clue, or before the giver. False where the campaign has taken this quest's place. */
export function playKal7LegacyQuest(ctx: WorldContext, { id, pos }: Entity): boolean {
  if (kal7CampaignMapIds(ctx).length > 0) return false;
  const state = ctx.players.get(id)?.kal7Quests?.[kal7LegacyQuest.id];
  const isAtClue = kal7LegacyQuest.sites.some((site) => distXZ(site, pos) <= CLUE_RADIUS);
  const giver = findKal7QuestNpc(ctx, kal7LegacyQuest.giverTemplateId);
  const isAtGiver = giver !== undefined && distXZ(giver.pos, pos) <= TALK_REACH;
  if (!isAtGiver && !(isAtClue && state?.state === 'active')) return false;
  ctx.notice(id, kal7LegacyQuestAction(ctx, id));
  return true;
}
