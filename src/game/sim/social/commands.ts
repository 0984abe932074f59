// Friends and guilds outlast a world, so a `World` refuses these for good. A realm takes them by name, once decoded.
import { key, nullable, number, text } from '../world/checks';
import { closed } from '../world/command';

const NAME = ['name', text] as const;

export const socialCommands = {
  friendAdd: closed('online', [NAME]),
  friendRemove: closed('online', [NAME]),
  friendAccept: closed('online', [NAME]),
  friendDecline: closed('online', [NAME]),
  ignoreAdd: closed('online', [NAME]),
  ignoreRemove: closed('online', [NAME]),
  blockAdd: closed('online', [NAME]),
  blockRemove: closed('online', [NAME]),

  guildCreate: closed('online', [NAME]),
  guildInvite: closed('online', [NAME]),
  guildAccept: closed('online', []),
  guildDecline: closed('online', []),
  guildKick: closed('online', [NAME]),
  guildPromote: closed('online', [NAME]),
  guildDemote: closed('online', [NAME]),
  guildTransfer: closed('online', [NAME]),
  guildLeave: closed('online', []),
  guildDisband: closed('online', []),
  guildSetMotd: closed('online', [['text', text]]),
  guildEventCreate: closed('online', [
    ['day', key],
    ['hour', nullable(number)],
    ['title', text],
    ['note', text],
  ]),
  guildEventRemove: closed('online', [['id', number]]),
};
