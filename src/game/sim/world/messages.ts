import { auraMessages } from '../auras/messages';
import { castingMessages } from '../casting/messages';
import { chatMessages, emoteMessages } from '../chat/messages';
import { readoutMessages } from '../chat/readoutMessages';
import { classMessages } from '../classes/messages';
import { itemMessages } from '../items/messages';
import { lootMessages } from '../loot/messages';
import { mobMessages } from '../mobs/messages';
import { movementMessages } from '../movement/messages';
import { professionMessages } from '../professions/messages';
import { questMessages } from '../quests/messages';
import { keyedMessages } from './keyedMessages';
import { closedMessages, worldMessages } from './worldMessages';

/** Every sentence that the world says to a player, gathered for the translator. Each folder keeps its own. */
export const messages = {
  ...keyedMessages,
  world: worldMessages,
  closed: closedMessages,
  movement: movementMessages,
  mobs: mobMessages,
  auras: auraMessages,
  casting: castingMessages,
  classes: classMessages,
  items: itemMessages,
  loot: lootMessages,
  quests: questMessages,
  professions: professionMessages,
  chat: chatMessages,
  emotes: emoteMessages,
  readouts: readoutMessages,
} as const;
