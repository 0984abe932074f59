// Who hears what is said.

import { zoneAt } from '../../content/activeWorld';
import { LOG_COLORS } from '../../content/shared/colors';
import type { Id } from '../../content/shared/constants';
import { fillPlaceholders } from '../../content/shared/placeholders';
import { groupMemberIds } from '../groups/party';
import { placeOutside } from '../instances/outside';
import { isDeafTo } from '../social/shunning';
import type { Entity } from '../world/entity';
import { refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import type { ChatChannel, ChatLine } from '../world/worldEvent';
import { chatMessages } from './messages';

export const SAY_RANGE = 25; // yards
const YELL_RANGE = 100;
const SHOUT_RANGE = 60;

export function playersInEarshot(ctx: WorldContext, speaker: Entity, range: number): Id[] {
  const listeners: Id[] = [];
  ctx.playerGrid.forEachInRadius(speaker.pos.x, speaker.pos.z, range, (player) => listeners.push(player.id));
  return listeners;
}

function subscribers(ctx: WorldContext, channel: string): Id[] {
  return [...ctx.channelSubs].filter(([, joined]) => joined.has(channel)).map(([pid]) => pid);
}

function zoneMates(ctx: WorldContext, speaker: Entity): Id[] {
  const zoneOf = (unit: Entity) => {
    const { x, z } = placeOutside(ctx, unit);
    return zoneAt(x, z);
  };
  const here = zoneOf(speaker);
  return [...ctx.players.keys()].filter((pid) => zoneOf(ctx.entities.get(pid) ?? speaker) === here);
}

function fieldMates(ctx: WorldContext, { id }: Entity): readonly Id[] {
  return ctx.bgMatches.get(id)?.teams.find((team) => team.includes(id)) ?? [];
}

export type OpenChannel = Exclude<ChatChannel, 'whisper' | 'realm' | 'guild' | 'officer'>;

const AUDIENCES: Record<OpenChannel, (ctx: WorldContext, speaker: Entity) => readonly Id[]> = {
  say: (ctx, speaker) => playersInEarshot(ctx, speaker, SAY_RANGE),
  emote: (ctx, speaker) => playersInEarshot(ctx, speaker, SAY_RANGE),
  yell: (ctx, speaker) => playersInEarshot(ctx, speaker, YELL_RANGE),
  party: (ctx, speaker) => groupMemberIds(ctx, speaker.id),
  battleground: fieldMates,
  general: zoneMates,
  world: (ctx) => subscribers(ctx, 'world'),
  lfg: (ctx) => subscribers(ctx, 'lfg'),
};

function withFlair(ctx: WorldContext, line: ChatLine): ChatLine {
  const { discordRole: role, aiAccount: ai, streamerLinks: links } = ctx.entities.get(line.fromId) ?? {};
  // The sender's copy of a whisper shows the other's name.
  return (role || ai || links) && !line.to ? { ...line, flair: { role, ai, links } } : line;
}

/**
 * What a player says, as the others may read it. Null: nobody hears him, and he knows. `toPid`: who hears a whisper at once;
 * a letter or an answer for later has nobody.
 */
export function admitSpeech(
  { cfg }: WorldContext,
  pid: Id,
  channel: ChatChannel,
  words: string,
  toPid?: Id,
): string | null {
  return cfg.admitSpeech ? cfg.admitSpeech(pid, channel, words, toPid) : words;
}

/** For what a player calls his guild or his pet. False: others may not read it, and he knows. */
export function admitName(ctx: WorldContext, pid: Id, name: string): boolean {
  return ctx.cfg.admitName?.(name) !== false || refuse(ctx, pid, chatMessages.nameStopped);
}

export function deliver(ctx: WorldContext, listeners: readonly Id[], line: ChatLine): void {
  const cls = line.cls ?? ctx.players.get(line.fromId)?.cls;
  const chat = withFlair(ctx, cls ? { ...line, cls } : line);
  const { channel, fromId, from, words, to, topic } = chat;
  const text = fillPlaceholders(to ? chatMessages.whisperSent : chatMessages[channel], { from, words, to, topic });
  const aloud = channel === 'say' || channel === 'yell';
  for (const pid of listeners) {
    if (channel !== 'whisper' && isDeafTo(ctx, pid, fromId)) continue;
    ctx.emit({ type: 'log', text, color: LOG_COLORS[channel], chat, pid, ...(aloud && { entityId: fromId }) });
  }
}

export function speak(ctx: WorldContext, speaker: Entity, channel: OpenChannel, words: string): void {
  deliver(ctx, AUDIENCES[channel](ctx, speaker), { channel, fromId: speaker.id, from: speaker.name, words });
}

/** Nothing without words: most creatures have none. */
export function mobYell(ctx: WorldContext, mob: Entity, words: string | undefined, range = SHOUT_RANGE): void {
  if (words)
    deliver(ctx, playersInEarshot(ctx, mob, range), { channel: 'yell', fromId: mob.id, from: mob.name, words });
}
