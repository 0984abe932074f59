// The slash commands that only a realm can answer.
import { leadsOrOfficiates } from '../../../src/game/content/community/guilds';
import { LOG_COLORS } from '../../../src/game/content/shared/colors';
import { chatMessages } from '../../../src/game/sim/chat/messages';
import { comeBack } from '../../../src/game/sim/chat/social';
import { admitSpeech, deliver } from '../../../src/game/sim/chat/speech';
import { hasBlocked } from '../../../src/game/sim/social/shunning';
import { refuse } from '../../../src/game/sim/world/replies';
import { listShunned, type ShunList, shun, stopShunning } from './friends';
import { isMember } from './guilds';
import type { Hall } from './hall';
import { type Resident, whereaboutsOf } from './resident';

const MOST_WHO_LINES = 50;

type ChatCommand = (hall: Hall, asker: Resident, text: string) => unknown;

function who(hall: Hall, asker: Resident, text: string): void {
  const { ctx } = hall;
  const sought = text.toLowerCase();
  const found = [...hall.residents.values()]
    .filter(({ pid }) => !hasBlocked(ctx, pid, asker.pid) && !hasBlocked(ctx, asker.pid, pid))
    .map((resident) => {
      const { level, zone, status } = whereaboutsOf(resident, null);
      const { name, cls } = resident.record;
      return { player: name, level, className: ctx.rules.className(cls), zone, status: status ?? '' };
    })
    .filter(({ player, className, zone }) => [player, className, zone].some((it) => it.toLowerCase().includes(sought)))
    .sort((a, b) => a.player.localeCompare(b.player));
  for (const line of found.slice(0, MOST_WHO_LINES)) {
    hall.say(asker, line.status === 'online' ? 'whoLine' : 'whoLineBusy', line, LOG_COLORS.system);
  }
  const total = { count: found.length, shown: MOST_WHO_LINES };
  hall.say(asker, found.length > MOST_WHO_LINES ? 'whoCut' : 'whoTotal', total, LOG_COLORS.system);
}

function on(channel: 'guild' | 'officer'): ChatCommand {
  const mayRead = ({ rank }: Resident) => channel === 'guild' || leadsOrOfficiates(rank);
  return (hall, asker, typed) => {
    if (!isMember(hall, asker)) return false;
    if (!mayRead(asker)) return hall.refuse(asker, 'officersOnly');
    if (!typed) return refuse(hall.ctx, asker.pid, chatMessages.nothingToSay);
    const words = admitSpeech(hall.ctx, asker.pid, channel, typed);
    if (words === null) return false;
    comeBack(asker);
    const readers = hall.inGuild(asker.guildId).filter(mayRead);
    const line = { channel, fromId: asker.pid, from: asker.record.name, words };
    return deliver(
      hall.ctx,
      readers.map(({ pid }) => pid),
      line,
    );
  };
}

function shunningCommands(word: string, list: ShunList): Record<string, ChatCommand> {
  const withName =
    (typed: string, rule: typeof shun): ChatCommand =>
    (hall, asker, name) =>
      name ? rule(hall, asker, list, name) : hall.refuse(asker, 'nameUsage', { text: typed });
  return {
    [word]: withName(word, shun),
    [`un${word}`]: withName(`un${word}`, stopShunning),
    [`${word}list`]: (hall, asker) => listShunned(hall, asker, list),
  };
}

export const chatCommands: Record<string, ChatCommand> = {
  who,
  g: on('guild'),
  gu: on('guild'),
  guild: on('guild'),
  o: on('officer'),
  officer: on('officer'),
  ...shunningCommands('ignore', 'ignored'),
  ...shunningCommands('block', 'blocked'),
};
