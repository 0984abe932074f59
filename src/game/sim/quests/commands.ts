import { key, number, optional } from '../world/checks';
import { command } from '../world/command';
import { abandonQuest, acceptLinkedQuest, acceptQuestCommand, turnInQuestCommand } from './log';
import { talkToNpc } from './talkToNpc';

const QUEST = ['quest', key] as const;

export const questCommands = {
  // The first greeting delivers the word; a second would hand in or take on quests unread.
  talkToNpc: command([['id', number]], talkToNpc, { once: true }),
  acceptQuest: command([QUEST, ['selection', optional(key)]], acceptQuestCommand, { once: true }),
  acceptLinkedQuest: command([QUEST, ['from', number]], acceptLinkedQuest, { once: true }),
  turnInQuest: command([QUEST], turnInQuestCommand, { once: true }),
  abandonQuest: command([QUEST], abandonQuest),
};
