import type { Id } from '../../content/shared/constants';
import { distXZ } from '../../content/shared/geometry';
import { questDefs } from '../../content/zones/allQuests';
import { questHasTurnInNpc } from '../../content/zones/quest';
import { itemMessages } from '../items/messages';
import type { Entity } from '../world/entity';
import { refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { questStateFor } from './availability';
import { acceptQuestCommand, QUEST_NPC_REACH, turnInQuestCommand } from './log';
import { interactNpcForQuests, isQuestInteractionEntity } from './objectives';

export function isSpiritHealer(entity: Entity): boolean {
  return entity.kind === 'npc' && entity.templateId === 'spirit_healer';
}

/** Talking without a dialogue: the first of delivering a word, handing in and taking on that applies. */
export function talkToNpc(ctx: WorldContext, pid: Id, npcId: Id): boolean {
  const who = ctx.resolve(pid);
  const npc = ctx.entities.get(npcId);
  if (!who || !npc || !isQuestInteractionEntity(npc)) return false;
  if (who.e.dead && !isSpiritHealer(npc)) return refuse(ctx, pid, itemMessages.dead);
  if (distXZ(who.e.pos, npc.pos) > QUEST_NPC_REACH) return refuse(ctx, pid, itemMessages.tooFar);
  if (ctx.rules.talk(ctx, pid, npc.templateId)) return true;
  if (interactNpcForQuests(ctx, who.meta, npc)) return true;

  const quests = npc.questIds.flatMap((questId) => questDefs[questId] ?? []);
  const finished = quests.find(
    (quest) => questHasTurnInNpc(quest, npc.templateId) && questStateFor(ctx, pid, quest.id) === 'ready',
  );
  if (finished) return turnInQuestCommand(ctx, pid, finished.id);
  const offered = quests.find(
    (quest) =>
      quest.giverNpcId === npc.templateId &&
      !quest.completionEffect &&
      questStateFor(ctx, pid, quest.id) === 'available',
  );
  return !!offered && acceptQuestCommand(ctx, pid, offered.id);
}
