import { key, number, optional } from '../world/checks';
import { command } from '../world/command';
import { abandonQuest, acceptLinkedQuest, acceptQuestCommand, turnInQuestCommand } from './log';
import { talkToNpc } from './talkToNpc';

const QUEST = ['quest', key] as const;

export const questCommands = {
  talkToNpc: command([['id', number]], talkToNpc),
  acceptQuest: command([QUEST, ['selection', optional(key)]], acceptQuestCommand, { once: true }),
  acceptLinkedQuest: command([QUEST, ['from', number]], acceptLinkedQuest, { once: true }),
  turnInQuest: command([QUEST], turnInQuestCommand, { once: true }),
  abandonQuest: command([QUEST], abandonQuest),
};
