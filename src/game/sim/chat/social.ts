// The commands that concern other players.

import { LOG_COLORS } from '../../content/shared/colors';
import type { Id } from '../../content/shared/constants';
import { fillPlaceholders } from '../../content/shared/placeholders';
import { isHiddenFrom } from '../combat/relations';
import { groupMemberIds, partyOf } from '../groups/party';
import { movementMessages } from '../movement/messages';
import { stopFollow } from '../movement/steering';
import { hasBlocked } from '../social/shunning';
import { targetEntity } from '../world/choices/targeting';
import type { PlayerRecord } from '../world/playerRecord';
import { logLine, refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import type { ChatLine } from '../world/worldEvent';
import type { Asker } from './chat';
import { chatMessages } from './messages';
import { admitSpeech, deliver, playersInEarshot, SAY_RANGE } from './speech';

const JOINABLE_CHANNELS = ['world', 'lfg'];
const HELD_WHISPERS = 20;
const SIGHT_RANGE = 120; // yards
const LARGEST_ROLL = 1_000_000;

/** The player whose name the text begins with, and the rest of it. The longest name wins, then exact capitals. */
function addressee(
  { ctx, pid }: Asker,
  text: string,
  among = [...ctx.players.values()],
): { player: PlayerRecord; rest: string } | null {
  const named = among.filter(({ name }) => `${text} `.toLowerCase().startsWith(`${name} `.toLowerCase()));
  const longest = Math.max(...named.map(({ name }) => name.length));
  const best = named.filter(({ name }) => name.length === longest);
  const player = best.find(({ name }) => text.startsWith(name)) ?? (best.length === 1 ? best[0] : undefined);
  if (player) return { player, rest: text.slice(longest).trim() };
  refuse(ctx, pid, best.length > 1 ? chatMessages.severalPlayers : chatMessages.noSuchPlayer, {
    player: text.split(' ')[0],
  });
  return null;
}

/** The named player, or without a name the targeted one. */
export function meantPlayer(
  asker: Asker,
  text: string,
  nobody: string,
  among?: PlayerRecord[],
): PlayerRecord | undefined {
  if (text) return addressee(asker, text, among)?.player;
  const targeted = asker.ctx.players.get(asker.unit.targetId ?? 0);
  if (!targeted) asker.ctx.error(asker.pid, nobody);
  return targeted;
}

export function whisper(asker: Asker, text: string): void {
  const found = text ? addressee(asker, text) : { player: undefined, rest: '' };
  if (!found) return;
  if (found.player && found.rest) sendWhisper(asker, found.player, found.rest);
  else asker.ctx.error(asker.pid, chatMessages.whisperUsage);
}

export function reply(asker: Asker, words: string): void {
  const { ctx, pid, record } = asker;
  const name = record.lastWhisperer;
  const player = [...ctx.players.values()].find((each) => each.name === name);
  if (player && words) sendWhisper(asker, player, words);
  else if (player) ctx.error(pid, chatMessages.nothingToSay);
  else refuse(ctx, pid, name ? chatMessages.noSuchPlayer : chatMessages.nobodyWhispered, { player: name });
}

function receiveWhisper(ctx: WorldContext, to: PlayerRecord, line: ChatLine): void {
  if (hasBlocked(ctx, to.entityId, line.fromId)) return;
  deliver(ctx, [to.entityId], line);
  to.lastWhisperer = line.from;
}

function handOverHeldWhispers({ ctx, record }: Asker): void {
  for (const line of record.away?.held.splice(0) ?? []) receiveWhisper(ctx, record, line);
}

function sendWhisper(asker: Asker, to: PlayerRecord, typed: string): void {
  const { ctx, pid, record } = asker;
  // Only his body is here, and it reads nothing.
  if (to.connectionLost) return void refuse(ctx, pid, chatMessages.noSuchPlayer, { player: to.name });
  const words = admitSpeech(ctx, pid, 'whisper', typed, to.entityId);
  if (words === null) return;
  comeBack(asker);
  // A held one may be read when its sender has gone.
  const line = { channel: 'whisper', fromId: pid, from: record.name, cls: record.cls, words } as const;
  deliver(ctx, [pid], { ...line, to: to.name, cls: to.cls });
  // Held, a blocked player's whispers would push out those of others.
  if (to.away?.kind === 'dnd' && !hasBlocked(ctx, to.entityId, pid))
    to.away.held = [...to.away.held, line].slice(-HELD_WHISPERS);
  else receiveWhisper(ctx, to, line);
  if (!to.away) return;
  const answer = to.away.kind === 'afk' ? chatMessages.isAfk : chatMessages.isDnd;
  logLine(ctx, pid, LOG_COLORS.system, answer, { player: to.name, words: to.away.reply });
}

export function changeChannel({ ctx, pid }: Asker, word: 'join' | 'leave', text: string): unknown {
  const channel = text.toLowerCase();
  const channels = JOINABLE_CHANNELS.join(', ');
  if (!channel) return refuse(ctx, pid, chatMessages.channelUsage, { text: word, channels });
  if (channel === 'general') return refuse(ctx, pid, chatMessages.generalAlwaysOn);
  if (!JOINABLE_CHANNELS.includes(channel)) return refuse(ctx, pid, chatMessages.noSuchChannel, { text, channels });
  const joined = ctx.channelSubs.get(pid) ?? new Set<string>();
  const joins = word === 'join';
  if (joined.has(channel) === joins) {
    return refuse(ctx, pid, joins ? chatMessages.alreadyJoined : chatMessages.notJoined, { channel });
  }
  if (joins) joined.add(channel);
  else joined.delete(channel);
  if (joined.size > 0) ctx.channelSubs.set(pid, joined);
  else ctx.channelSubs.delete(pid);
  return ctx.notice(pid, fillPlaceholders(joins ? chatMessages.joined : chatMessages.left, { channel }));
}

export function roll({ ctx, pid, unit }: Asker, text: string): void {
  const [, low = '1', high] = /^(?:(\d+)[ -]+)?(\d+)$/.exec(text || '100') ?? [];
  const min = Number(low);
  const max = Number(high);
  if (!(min <= max && max <= LARGEST_ROLL)) {
    ctx.error(pid, chatMessages.rollUsage);
    return;
  }
  const isAmongFriends = partyOf(ctx, pid) !== null;
  if (!isAmongFriends && admitSpeech(ctx, pid, 'emote', '') === null) return;
  const values = { player: unit.name, roll: ctx.rng.int(min, max), min, max };
  const witnesses: readonly Id[] = isAmongFriends ? groupMemberIds(ctx, pid) : playersInEarshot(ctx, unit, SAY_RANGE);
  for (const witness of witnesses) {
    if (!hasBlocked(ctx, witness, pid)) logLine(ctx, witness, LOG_COLORS.system, chatMessages.rolled, values);
  }
}

export function inspect(asker: Asker, text: string): void {
  const { ctx, pid } = asker;
  const other = ctx.resolve(meantPlayer(asker, text, chatMessages.inspectWhom)?.entityId ?? 0);
  if (!other) return;
  const { name, level, hp, maxHp } = other.e;
  const values = { player: name, level, hp, maxHp, className: ctx.rules.className(other.meta.cls) };
  logLine(ctx, pid, LOG_COLORS.system, chatMessages.inspected, values);
}

export function assist(asker: Asker, text: string): void {
  const { ctx, pid, unit } = asker;
  const inSight = playersInEarshot(ctx, unit, SIGHT_RANGE).filter(
    (id) => !isHiddenFrom(ctx, unit, ctx.entities.get(id) ?? unit),
  );
  const among = [...new Set([...groupMemberIds(ctx, pid), ...inSight])].flatMap((id) => ctx.players.get(id) ?? []);
  const leader = ctx.entities.get(meantPlayer(asker, text, chatMessages.assistWhom, among)?.entityId ?? 0);
  if (!leader) return;
  if (leader.id === pid) refuse(ctx, pid, chatMessages.assistSelf);
  else if (leader.targetId === null) refuse(ctx, pid, chatMessages.assistNoTarget, { player: leader.name });
  else targetEntity(ctx, pid, leader.targetId);
}

export function follow(asker: Asker, text: string): void {
  const { ctx, pid, unit } = asker;
  const leader = meantPlayer(asker, text, movementMessages.followNobody);
  if (!leader) return;
  const isHidden = isHiddenFrom(ctx, unit, ctx.entities.get(leader.entityId) ?? unit);
  if (leader.entityId === pid || isHidden) refuse(ctx, pid, movementMessages.followNobody);
  else if (unit.inCombat) refuse(ctx, pid, chatMessages.followInCombat);
  else {
    unit.followTargetId = leader.entityId;
    ctx.notice(pid, fillPlaceholders(chatMessages.following, { player: leader.name }));
  }
}

export function unfollow({ ctx, pid, unit }: Asker): void {
  if (unit.followTargetId === null) ctx.error(pid, chatMessages.notFollowing);
  else stopFollow(ctx, unit);
}

/** The same word again, without a message, brings him back. */
export function stepAway(asker: Asker, kind: 'afk' | 'dnd', typed: string): void {
  const { ctx, pid, record, unit } = asker;
  const reply = typed && admitSpeech(ctx, pid, 'whisper', typed);
  if (reply === null) return;
  if (record.away?.kind === kind && !reply) {
    comeBack(asker);
    return;
  }
  if (kind !== 'dnd') handOverHeldWhispers(asker);
  record.away = { kind, reply, held: record.away?.held ?? [] };
  unit.afk = kind === 'afk';
  ctx.notice(pid, chatMessages[kind]);
}

export function comeBack(asker: Asker): void {
  const { ctx, pid, record, unit } = asker;
  if (record.away) ctx.notice(pid, chatMessages.back);
  handOverHeldWhispers(asker);
  record.away = undefined;
  unit.afk = false;
}
