// Who waits for a ball game, and when there are enough of them.
import { isSportRole, type SportRole } from '../../../content/abilities/sport';
import { isNation } from '../../../content/contests/crests';
import { CUP_BRACKETS, CUP_TIMES, type CupBracket, cupRole } from '../../../content/contests/vcup';
import { INSTANCE_SPACE_FROM } from '../../../content/instances/space';
import { type Id, TICK_SECONDS } from '../../../content/shared/constants';
import { tradeFor } from '../../economy/trade';
import { partyOf } from '../../groups/party';
import type { Entity } from '../../world/entity';
import type { PlayerRecord } from '../../world/playerRecord';
import { logLine, refuse } from '../../world/replies';
import type { WorldContext } from '../../world/worldContext';
import { duelFor } from '../duels';
import { heldBackOf } from '../lending';
import { vcupMessages as text } from '../messages';
import { isCupBracket, type VcupQueueUnit, type VcupState } from './match';
import { fillsBothSides, packUnits } from './teams';

export const CUP_COLOR = '#d9b23a';

const isAway = ({ pos }: Entity): boolean => pos.x > INSTANCE_SPACE_FROM;

export function deserterSeconds(ctx: WorldContext, { name }: Pick<PlayerRecord, 'name'>): number {
  const { deserters } = ctx.vcup ?? {};
  return deserters?.size ? Math.max(0, (deserters.get(name.toLowerCase()) ?? 0) - ctx.time) : 0;
}

export function queuedUnitOf({ queues }: VcupState, pid: Id): { bracket: CupBracket; unit: VcupQueueUnit } | null {
  for (const bracket of CUP_BRACKETS) {
    const unit = queues[bracket].find(({ pids }) => pids.includes(pid));
    if (unit) return { bracket, unit };
  }
  return null;
}

export const queueSizeOf = ({ queues }: VcupState, bracket: CupBracket): number =>
  queues[bracket].reduce((sum, { pids }) => sum + pids.length, 0);

/** Counts from 1 the players up to and with his own unit. */
export function queuePositionOf({ queues }: VcupState, pid: Id, bracket: CupBracket): number {
  let position = 0;
  for (const { pids } of queues[bracket]) {
    position += pids.length;
    if (pids.includes(pid)) return position;
  }
  return 0;
}

interface Reason {
  own: string;
  mate: string;
}

/** Why a player can't go to the pitch now. A queue asks it of each member, practice of him alone. */
export function whyNotToThePitch(ctx: WorldContext, pid: Id): Reason | null {
  const who = ctx.resolve(pid);
  if (!who) return { own: text.mateUnavailable, mate: text.mateUnavailable };
  if (heldBackOf(ctx, pid)) return { own: text.inMatch, mate: text.mateInMatch };
  if (who.e.dead) return { own: text.dead, mate: text.mateDead };
  if (duelFor(ctx, pid)) return { own: text.duelling, mate: text.mateDuelling };
  if (tradeFor(ctx, pid)) return { own: text.trading, mate: text.mateTrading };
  if (isAway(who.e)) return { own: text.inInstance, mate: text.mateInInstance };
  return deserterSeconds(ctx, who.meta) > 0 ? { own: text.deserter, mate: text.deserter } : null;
}

export function joinVcupQueue(
  ctx: WorldContext,
  pid: Id,
  bracket: number,
  nation: string,
  role: string,
  asGuild: boolean,
): boolean {
  const { vcup } = ctx;
  const say = (template: string, values?: Record<string, string | number>) => refuse(ctx, pid, template, values);
  if (!vcup || !isCupBracket(bracket) || !ctx.resolve(pid)) return false;
  const queued = queuedUnitOf(vcup, pid);
  if (queued && queued.bracket !== bracket) return say(text.otherBracket, { n: queued.bracket, m: bracket });
  if (queued) {
    ctx.emit({ type: 'vcupQueued', bracket, position: queuePositionOf(vcup, pid, bracket), pid });
    return true;
  }
  const own = whyNotToThePitch(ctx, pid);
  if (own) return say(own.own);
  if (!isNation(nation)) return say(text.noNation);
  const party = partyOf(ctx, pid);
  const pids = party && party.members.length > 1 ? [...party.members] : [pid];
  if (party && pids.length > 1 && party.leader !== pid) return say(text.leaderQueues);
  if (pids.length > bracket) return say(text.partyTooLarge);
  for (const mate of pids) {
    const reason = mate === pid ? null : whyNotToThePitch(ctx, mate);
    const name = ctx.players.get(mate)?.name ?? '';
    if (reason) return say(reason.mate, { player: name });
    if (mate !== pid && queuedUnitOf(vcup, mate)) return say(text.mateQueued, { player: name });
  }
  const wanted = isSportRole(role) ? role : 'allrounder';
  const roles = new Map(pids.map((mate) => [mate, cupRole(mate === pid ? wanted : 'allrounder', bracket)]));
  const guildOf = (mate: Id) => (asGuild && ctx.entities.get(mate)?.guild) || null;
  const guilds = new Map(pids.flatMap((mate) => (guildOf(mate) ? [[mate, guildOf(mate) as string]] : [])));
  vcup.queues[bracket].push({ pids, nation, roles, joinedAtTick: ctx.tickCount, guilds });
  vcup.revision++;
  const position = queueSizeOf(vcup, bracket);
  for (const mate of pids) ctx.emit({ type: 'vcupQueued', bracket, position, pid: mate });
  return true;
}

function takeOut(ctx: WorldContext, vcup: VcupState, bracket: CupBracket, unit: VcupQueueUnit): void {
  vcup.queues[bracket] = vcup.queues[bracket].filter((other) => other !== unit);
  vcup.revision++;
  const template = unit.pids.length > 1 ? text.teamLeft : text.left;
  for (const pid of unit.pids) if (ctx.players.has(pid)) logLine(ctx, pid, CUP_COLOR, template);
}

/** His whole unit goes with him. */
export function leaveVcupQueue(ctx: WorldContext, pid: Id): boolean {
  const queued = ctx.vcup && queuedUnitOf(ctx.vcup, pid);
  if (!ctx.vcup || !queued) return false;
  takeOut(ctx, ctx.vcup, queued.bracket, queued.unit);
  return true;
}

/** While he waits, or for the next time. On the pitch he keeps the one that he has. */
export function setVcupRole(ctx: WorldContext, pid: Id, role: string): boolean {
  const record = ctx.players.get(pid);
  if (!ctx.vcup || !record || !isSportRole(role) || ctx.vcup.seats.has(pid)) return false;
  record.sportRole = role;
  const queued = queuedUnitOf(ctx.vcup, pid);
  queued?.unit.roles.set(pid, cupRole(role, queued.bracket));
  return true;
}

export const standingRole = ({ sportRole }: PlayerRecord): SportRole =>
  sportRole && isSportRole(sportRole) ? sportRole : 'allrounder';

function stillWaits(ctx: WorldContext, { pids }: VcupQueueUnit): boolean {
  const party = partyOf(ctx, pids[0]);
  const together = pids.length === 1 || pids.every((pid) => party?.members.includes(pid));
  return (
    together &&
    pids.every((pid) => {
      const unit = ctx.entities.get(pid);
      return unit !== undefined && !unit.dead && !isAway(unit) && !heldBackOf(ctx, pid);
    })
  );
}

export function pruneVcupQueues(ctx: WorldContext, vcup: VcupState): void {
  for (const bracket of CUP_BRACKETS)
    for (const unit of vcup.queues[bracket]) if (!stillWaits(ctx, unit)) takeOut(ctx, vcup, bracket, unit);
}

export const isAnybodyQueued = ({ queues }: VcupState): boolean =>
  CUP_BRACKETS.some((bracket) => queues[bracket].length > 0);

export interface Call {
  bracket: CupBracket;
  rated: boolean;
}

/** The bracket that can play now: one full of people first, then whoever has waited long enough for bots. */
export function nextCall({ tickCount }: WorldContext, { queues }: VcupState): Call | null {
  const waiting = CUP_BRACKETS.filter((bracket) => queues[bracket].length > 0).sort(
    (a, b) => queues[a][0].joinedAtTick - queues[b][0].joinedAtTick,
  );
  const full = waiting.find((bracket) => fillsBothSides(packUnits(queues[bracket], bracket), bracket));
  if (full) return { bracket: full, rated: true };
  const [longest] = waiting;
  const patience = CUP_TIMES.botFill / TICK_SECONDS;
  return longest && tickCount - queues[longest][0].joinedAtTick >= patience ? { bracket: longest, rated: false } : null;
}
