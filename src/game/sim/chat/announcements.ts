// A line that begins with "!" and one of six words is said to the whole realm.
import { own } from '../../content/shared/records';
import { refuse } from '../world/replies';
import { closedMessages } from '../world/worldMessages';
import type { Asker } from './chat';
import { announcementLabels, chatMessages } from './messages';
import { comeBack } from './social';
import { admitSpeech, deliver } from './speech';

export type AnnouncementId = keyof typeof announcementLabels;

export const ANNOUNCEMENT_IDS = Object.keys(announcementLabels) as AnnouncementId[];

/** `line` is what follows the "!". */
export function announce(asker: Asker, line: string): unknown {
  const { ctx, pid, record } = asker;
  const [word, ...rest] = line.split(' ');
  const command = word.toLowerCase();
  const topic = own(announcementLabels, command);
  const typed = rest.join(' ');
  // Only a realm's characters have such an id.
  if (record.characterId === undefined) return refuse(ctx, pid, closedMessages.online);
  if (!topic) return refuse(ctx, pid, chatMessages.unknownAnnouncement, { text: word });
  if (!typed) return refuse(ctx, pid, chatMessages.announcementUsage, { text: command });
  const words = admitSpeech(ctx, pid, 'realm', typed);
  if (words === null) return false;
  comeBack(asker);
  ctx.cfg.onAnnouncement?.({ topic, from: record.name, words });
  return deliver(ctx, [...ctx.players.keys()], { channel: 'realm', fromId: pid, from: record.name, words, topic });
}
