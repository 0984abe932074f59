// The line that a player types: words for a channel, or a slash command.

import { LOG_COLORS } from '../../content/shared/colors';
import { type Id, isDungeonDifficulty } from '../../content/shared/constants';
import { fillPlaceholders } from '../../content/shared/placeholders';
import { own } from '../../content/shared/records';
import { hasLostControl } from '../auras/control';
import { runDevCommand } from '../dev/devCommands';
import { groupMessages } from '../groups/messages';
import { partyOf } from '../groups/party';
import { startReadyCheck } from '../groups/readyCheck';
import { resetDungeonInstances, setDungeonDifficulty } from '../instances/difficulty';
import { itemMessages } from '../items/messages';
import { standUp } from '../items/using';
import { isSwimming } from '../movement/swimming';
import { leaveBattleground } from '../pvp/battleground/result';
import { battlegroundMessages } from '../pvp/messages';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import { LOG_GREY, logLine, refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { closedMessages } from '../world/worldMessages';
import { announce } from './announcements';
import { characterReadouts } from './characterReadouts';
import { fightReadouts } from './fightReadouts';
import { invite, listParty } from './groupTalk';
import { chatMessages, emoteMessages } from './messages';
import { assist, changeChannel, comeBack, follow, inspect, reply, roll, stepAway, unfollow, whisper } from './social';
import { admitSpeech, type OpenChannel, speak } from './speech';
import { requestUnstuck } from './unstuck';

export interface Asker {
  ctx: WorldContext;
  pid: Id;
  unit: Entity;
  record: PlayerRecord;
}
export type Readouts = Record<string, (asker: Asker) => string>;
type Command = (asker: Asker, text: string) => unknown;

/** What the field takes, behind the longest command that the page itself puts there. */
const LONGEST_LINE = 255 + '/general '.length;
const BURST_LINES = 10;
const LINES_PER_SECOND = 2;
const EMOTE_SECONDS = 3;

const on =
  (channel: OpenChannel): Command =>
  (asker, words) =>
    say(asker, channel, words);
const closed =
  (text: string): Command =>
  ({ ctx, pid }) =>
    ctx.error(pid, text);

const COMMANDS: Record<string, Command> = {
  say: on('say'),
  yell: on('yell'),
  me: on('emote'),
  party: (asker, words) => (words ? say(asker, 'party', words) : listParty(asker)),
  general: on('general'),
  world: on('world'),
  lfg: on('lfg'),
  bg: on('battleground'),
  desert: ({ ctx, pid }) => leaveBattleground(ctx, pid),
  guild: closed(chatMessages.notInGuild),
  whisper,
  reply,
  join: (asker, text) => changeChannel(asker, 'join', text),
  leave: (asker, text) => changeChannel(asker, 'leave', text),
  afk: (asker, text) => stepAway(asker, 'afk', text),
  dnd: (asker, text) => stepAway(asker, 'dnd', text),
  roll,
  inspect,
  assist,
  follow,
  unfollow,
  sit,
  dungeon,
  help,
  unstuck: ({ ctx, pid }) => requestUnstuck(ctx, pid),
  invite,
  ready: ({ ctx, pid }) => startReadyCheck(ctx, pid),
};
const ONLINE_ONLY = ['who', 'ignore', 'unignore', 'ignorelist', 'block', 'unblock', 'blocklist'];
const ALIASES: Record<string, string> = {
  s: 'say',
  y: 'yell',
  p: 'party',
  g: 'general',
  1: 'general',
  gu: 'guild',
  o: 'guild',
  officer: 'guild',
  w: 'whisper',
  t: 'whisper',
  tell: 'whisper',
  r: 'reply',
  commands: 'help',
  '?': 'help',
  quests: 'quest',
};

export function chat(ctx: WorldContext, pid: Id, typed: string): void {
  const who = ctx.resolve(pid);
  const line = typed.slice(0, LONGEST_LINE).replace(/\s+/g, ' ').trim();
  if (!who) return;
  const asker = { ctx, pid, unit: who.e, record: who.meta };
  const [, word, text] = /^\/(\S*) ?(.*)$/.exec(line) ?? [];
  if (!takeToken(ctx, pid)) ctx.error(pid, chatMessages.tooFast);
  else if (line.startsWith('!')) announce(asker, line.slice(1));
  else if (word === undefined) say(asker, 'say', line);
  else if (!ctx.cfg.onChatCommand?.(pid, word.toLowerCase(), text))
    runCommand(asker, own(ALIASES, word.toLowerCase()) ?? word.toLowerCase(), text);
}

function takeToken(ctx: WorldContext, pid: Id): boolean {
  const last = ctx.chatTokens.get(pid) ?? { tokens: BURST_LINES, at: ctx.time };
  const tokens = Math.min(BURST_LINES, last.tokens + (ctx.time - last.at) * LINES_PER_SECOND);
  if (tokens >= 1) ctx.chatTokens.set(pid, { tokens: tokens - 1, at: ctx.time });
  return tokens >= 1;
}

function runCommand(asker: Asker, word: string, text: string): void {
  const { ctx, pid } = asker;
  const command = own(COMMANDS, word);
  const readout = own(characterReadouts, word) ?? own(fightReadouts, word);
  const gesture = own(emoteMessages, word);
  if (word === 'dev' && runDevCommand(asker, text)) return;
  if (command) command(asker, text);
  else if (readout) logLine(ctx, pid, LOG_COLORS.system, readout(asker));
  else if (gesture) emote(asker, word, gesture, text);
  else if (ONLINE_ONLY.includes(word)) ctx.error(pid, closedMessages.online);
  else ctx.notice(pid, fillPlaceholders(chatMessages.unknownCommand, { text: word }));
}

function say(asker: Asker, channel: OpenChannel, words: string): unknown {
  const { ctx, pid, unit } = asker;
  if (channel === 'party' && !partyOf(ctx, pid)) return refuse(ctx, pid, groupMessages.noParty);
  if (channel === 'battleground' && !ctx.bgMatches.has(pid))
    return refuse(ctx, pid, battlegroundMessages.errNotInBattleground);
  if ((channel === 'world' || channel === 'lfg') && !ctx.channelSubs.get(pid)?.has(channel)) {
    return refuse(ctx, pid, chatMessages.joinFirst, { channel });
  }
  if (!words) return refuse(ctx, pid, chatMessages.nothingToSay);
  const heard = admitSpeech(ctx, pid, channel, words);
  if (heard === null) return false;
  comeBack(asker);
  return speak(ctx, unit, channel, heard);
}

function emote(asker: Asker, id: string, lines: { alone: string; toward: string }, name: string): unknown {
  const { ctx, pid, unit } = asker;
  if (unit.dead) return refuse(ctx, pid, itemMessages.dead);
  const target = unit.targetId === pid ? undefined : ctx.entities.get(unit.targetId ?? 0);
  const to = name || target?.name;
  unit.overheadEmoteId = id;
  unit.overheadEmoteUntil = ctx.time + EMOTE_SECONDS;
  unit.overheadEmoteSeq++;
  return say(asker, 'emote', to ? fillPlaceholders(lines.toward, { to }) : lines.alone);
}

function sit({ ctx, pid, unit }: Asker): void {
  const unsteady = !unit.onGround || unit.mountKey !== '' || isSwimming(ctx.cfg.seed, unit) || hasLostControl(unit);
  if (unit.sitting) {
    standUp(unit);
    logLine(ctx, pid, LOG_GREY, itemMessages.standUp);
  } else if (unit.dead || unit.inCombat || unit.castingAbility || unsteady) ctx.error(pid, chatMessages.cannotSit);
  else unit.sitting = true;
}

function dungeon({ ctx, pid }: Asker, text: string): void {
  const word = text.toLowerCase();
  if (isDungeonDifficulty(word)) setDungeonDifficulty(ctx, pid, word);
  else if (word === 'reset') resetDungeonInstances(ctx, pid);
  else ctx.error(pid, chatMessages.dungeonUsage);
}

function help({ ctx, pid }: Asker): void {
  for (const [key, line] of Object.entries(chatMessages))
    if (key.startsWith('help')) logLine(ctx, pid, LOG_COLORS.system, line);
}
