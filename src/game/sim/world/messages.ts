import { interactableTexts } from '../../content/items/tables/interactableTexts';
import { auraMessages } from '../auras/messages';
import { castingMessages } from '../casting/messages';
import { announcementLabels, chatMessages, emoteMessages } from '../chat/messages';
import { readoutEntries, readoutMessages } from '../chat/readoutMessages';
import { classMessages } from '../classes/messages';
import { devMessages } from '../dev/messages';
import { bankMessages, guildBankMessages, marketMessages, tradeMessages } from '../economy/messages';
import { finderMessages } from '../finder/messages';
import { groupMessages } from '../groups/messages';
import { delveMessages, lockMessages } from '../instances/delves/messages';
import { instanceMessages } from '../instances/messages';
import { relicMessages, visionLines } from '../instances/raid/messages';
import { riftMessages } from '../instances/rifts/messages';
import { itemMessages, unbindMessages } from '../items/messages';
import { lootMessages } from '../loot/messages';
import { mobMessages } from '../mobs/messages';
import { movementMessages } from '../movement/messages';
import { petMessages } from '../pets/messages';
import { commissionMessages, professionMessages } from '../professions/messages';
import {
  arenaMessages,
  battlegroundMessages,
  cardMessages,
  duelMessages,
  honorMessages,
  vcupMessages,
} from '../pvp/messages';
import { questMessages } from '../quests/messages';
import { ridingMessages } from '../riding/messages';
import { socialMessages } from '../social/messages';
import { keyedMessages } from './keyedMessages';
import { closedMessages, worldMessages } from './worldMessages';

/** Every sentence that the world says to a player, gathered for the translator. Each folder keeps its own. */
export const messages = {
  ...keyedMessages,
  world: worldMessages,
  closed: closedMessages,
  movement: movementMessages,
  riding: ridingMessages,
  mobs: mobMessages,
  auras: auraMessages,
  casting: castingMessages,
  classes: classMessages,
  pets: petMessages,
  items: itemMessages,
  unbind: unbindMessages,
  loot: lootMessages,
  instances: instanceMessages,
  delves: delveMessages,
  rifts: riftMessages,
  relics: relicMessages,
  visions: visionLines,
  interactables: interactableTexts,
  locks: lockMessages,
  market: marketMessages,
  trade: tradeMessages,
  bank: bankMessages,
  guildBank: guildBankMessages,
  finder: finderMessages,
  dev: devMessages,
  groups: groupMessages,
  duels: duelMessages,
  arena: arenaMessages,
  battleground: battlegroundMessages,
  honor: honorMessages,
  vcup: vcupMessages,
  cards: cardMessages,
  quests: questMessages,
  professions: professionMessages,
  commissions: commissionMessages,
  chat: chatMessages,
  social: socialMessages,
  emotes: emoteMessages,
  announcements: announcementLabels,
  readouts: readoutMessages,
  readoutEntries,
} as const;
