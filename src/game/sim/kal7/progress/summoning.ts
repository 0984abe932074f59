// Mounts and spirits are won alike: by tickets, by fusing four of a grade, and the rare ones only once they are taken.
import {
  KAL7_CONFIRMED_GRADE,
  KAL7_FUSION_CHANCE,
  KAL7_FUSION_COPIES,
  KAL7_HIGHEST_FUSED_GRADE,
  KAL7_MOST_FUSIONS,
  KAL7_PENDING_LIMITS,
  KAL7_SPIRIT_REPLICA,
} from '../../../content/kal7/collections/grades';
import { kal7Mounts } from '../../../content/kal7/collections/mounts';
import { kal7Spirits } from '../../../content/kal7/collections/spirits';
import { kal7TicketOdds } from '../../../content/kal7/collections/tickets';
import { KAL7_COUNT_CAP } from '../../../content/kal7/materials';
import type { Id } from '../../../content/shared/constants';
import { own } from '../../../content/shared/records';
import { forceDismount } from '../../riding/mounts';
import type { PlayerRecord } from '../../world/playerRecord';
import type { WorldContext } from '../../world/worldContext';
import { completeKal7TutorialStep, isFusionLesson } from '../campaign/lessons';
import { addToLedger, ledgerCount, takeKal7LedgerItems } from '../counts';
import { markKal7StateChanged } from '../playerFields';
import { reapplyKal7Stats } from '../stats/applyStats';

export type Kal7CollectionKind = 'mount' | 'spirit';

/** The two collections in one shape; each is saved under names of its own. */
interface Holding {
  owned: Record<string, number>;
  discovered: string[];
  equipped?: string;
  pending: { id: string; entry: string; grade: number }[];
  nextPendingId: number;
}

interface CollectionRules {
  readonly entries: readonly { readonly id: string; readonly grade: number }[];
  readonly system: string;
  readonly pendingLimit: number;
  readonly tickets: Readonly<Record<string, readonly number[]>>;
  readonly read: (record: PlayerRecord) => Holding;
  readonly write: (record: PlayerRecord, holding: Holding) => void;
}

type Pending = Holding['pending'];

function holding(
  state: { owned?: Record<string, number>; discovered?: string[]; nextPendingId?: number } | undefined,
  equipped: string | undefined,
  pending: Pending,
): Holding {
  return {
    owned: { ...state?.owned },
    discovered: [...(state?.discovered ?? [])],
    equipped,
    pending,
    nextPendingId: state?.nextPendingId ?? 1,
  };
}

function common({ owned, discovered, nextPendingId }: Holding) {
  return {
    ...(Object.keys(owned).length > 0 && { owned }),
    ...(discovered.length > 0 && { discovered }),
    ...(nextPendingId > 1 && { nextPendingId }),
  };
}

export const kal7CollectionRules: Readonly<Record<Kal7CollectionKind, CollectionRules>> = {
  mount: {
    entries: kal7Mounts,
    system: 'mount-summon',
    pendingLimit: KAL7_PENDING_LIMITS.mount,
    tickets: kal7TicketOdds.mount,
    read: ({ kal7Mounts: state }) =>
      holding(
        state,
        state?.equippedMountId,
        (state?.pending ?? []).map(({ id, mountId, grade }) => ({ id, entry: mountId, grade })),
      ),
    write: (record, held) => {
      record.kal7Mounts = {
        ...common(held),
        ...(held.equipped && { equippedMountId: held.equipped }),
        ...(held.pending.length > 0 && {
          pending: held.pending.map(({ id, entry, grade }) => ({ id, mountId: entry, grade })),
        }),
      };
    },
  },
  spirit: {
    entries: kal7Spirits,
    system: 'spirit-summon',
    pendingLimit: KAL7_PENDING_LIMITS.spirit,
    tickets: kal7TicketOdds.spirit,
    read: ({ kal7Spirits: state }) =>
      holding(
        state,
        state?.equippedSpiritId,
        (state?.pending ?? []).map(({ id, spiritId, grade }) => ({ id, entry: spiritId, grade })),
      ),
    write: (record, held) => {
      record.kal7Spirits = {
        ...common(held),
        ...(held.equipped && { equippedSpiritId: held.equipped }),
        ...(held.pending.length > 0 && {
          pending: held.pending.map(({ id, entry, grade }) => ({ id, spiritId: entry, grade })),
        }),
      };
    },
  },
};

export interface Kal7Summoned {
  ok: true;
  status: 'owned' | 'pending-confirmation';
  pendingId?: string;
  id: string;
  grade: number;
}

export type Kal7SummonRefusal =
  | 'unavailable'
  | 'locked'
  | 'pending-full'
  | 'pending-unknown'
  | 'invalid-grade'
  | 'insufficient-copies'
  | 'not-owned'
  | 'bags-full'
  | 'summon-blocked';
type Refused = { ok: false; reason: Kal7SummonRefusal };
const refuse = (reason: Kal7SummonRefusal): Refused => ({ ok: false, reason });

function addOwned(held: Holding, id: string): void {
  held.owned[id] = Math.min(KAL7_COUNT_CAP, (own(held.owned, id) ?? 0) + 1);
  if (!held.discovered.includes(id)) held.discovered.push(id);
}

function summon(kind: Kal7CollectionKind, held: Holding, pid: Id, id: string): Kal7Summoned {
  const entry = kal7CollectionRules[kind].entries.find((row) => row.id === id);
  if (!entry) throw new Error(`unknown KAL7 ${kind === 'mount' ? 'Mount' : 'Spirit'} ${id}`);
  const { grade } = entry;
  if (grade < KAL7_CONFIRMED_GRADE) {
    addOwned(held, id);
    return { ok: true, status: 'owned', id, grade };
  }
  const pendingId = `${kind}-pending-${pid}-${held.nextPendingId++}`;
  held.pending.push({ id: pendingId, entry: id, grade });
  return { ok: true, status: 'pending-confirmation', pendingId, id, grade };
}

function kal7RandomOfGrade(kind: Kal7CollectionKind, grade: number, draw: number): string {
  const rows = kal7CollectionRules[kind].entries.filter((row) => row.grade === grade);
  return rows[Math.min(rows.length - 1, Math.floor(draw * rows.length))].id;
}

/** Both draws lie from 0 up to 1: the first finds the grade, the second the one. */
export function kal7TicketSummon(
  kind: Kal7CollectionKind,
  ticketId: string,
  gradeDraw: number,
  entryDraw: number,
): string {
  const odds = own(kal7CollectionRules[kind].tickets, ticketId) ?? [];
  let left = gradeDraw * 1000;
  const index = odds.findIndex((share) => {
    left -= share;
    return left < 0;
  });
  return kal7RandomOfGrade(kind, index < 0 ? odds.length : index + 1, entryDraw);
}

export function kal7TicketKind(ticketId: string): Kal7CollectionKind | undefined {
  return (['mount', 'spirit'] as const).find((kind) => Object.hasOwn(kal7CollectionRules[kind].tickets, ticketId));
}

function isUnlocked(record: PlayerRecord, kind: Kal7CollectionKind): boolean {
  return record.kal7ArcRewards?.systems?.includes(kal7CollectionRules[kind].system) === true;
}

function settle(ctx: WorldContext, record: PlayerRecord, kind: Kal7CollectionKind, held: Holding): void {
  kal7CollectionRules[kind].write(record, held);
  reapplyKal7Stats(ctx, record);
  markKal7StateChanged(record);
}

export function redeemKal7Ticket(ctx: WorldContext, pid: Id, ticketId: string): Kal7Summoned | Refused {
  const record = ctx.players.get(pid);
  const kind = kal7TicketKind(ticketId);
  if (!record || !kind) return refuse('unavailable');
  if (!isUnlocked(record, kind)) return refuse('locked');
  if (ledgerCount(record, 'tickets', ticketId) < 1) return refuse('unavailable');
  const { read, pendingLimit, tickets } = kal7CollectionRules[kind];
  const held = read(record);
  if (tickets[ticketId].length >= KAL7_CONFIRMED_GRADE && held.pending.length >= pendingLimit) {
    return refuse('pending-full');
  }
  const summoned = summon(kind, held, pid, kal7TicketSummon(kind, ticketId, ctx.rng.next(), ctx.rng.next()));
  addToLedger(record, 'tickets', ticketId, -1);
  if (kind === 'mount') record.ridingTrained = true;
  settle(ctx, record, kind, held);
  return summoned;
}

export type Kal7Confirmed = { ok: true; status: 'confirmed'; id?: string; grade?: number; batchCount?: number };

export function confirmKal7Summon(
  ctx: WorldContext,
  pid: Id,
  kind: Kal7CollectionKind,
  pendingId: string,
): Kal7Confirmed | Refused {
  const record = ctx.players.get(pid);
  const held = record && kal7CollectionRules[kind].read(record);
  const waiting = held?.pending.find(({ id }) => id === pendingId);
  if (!record || !held || !waiting) return refuse('pending-unknown');
  held.pending = held.pending.filter((other) => other !== waiting);
  addOwned(held, waiting.entry);
  settle(ctx, record, kind, held);
  return { ok: true, status: 'confirmed', id: waiting.entry, grade: waiting.grade };
}

export function confirmAllKal7Summons(ctx: WorldContext, pid: Id, kind: Kal7CollectionKind): Kal7Confirmed | Refused {
  const record = ctx.players.get(pid);
  const held = record && kal7CollectionRules[kind].read(record);
  if (!record || !held || held.pending.length === 0) return refuse('pending-unknown');
  const batchCount = held.pending.length;
  for (const { entry } of held.pending) addOwned(held, entry);
  held.pending = [];
  settle(ctx, record, kind, held);
  return { ok: true, status: 'confirmed', batchCount };
}

/** In the table's order, so that nobody's favourite goes while a copy of another is left. */
function takeCopies(kind: Kal7CollectionKind, held: Holding, grade: number, count: number): void {
  const ids = kal7CollectionRules[kind].entries.filter((row) => row.grade === grade).map(({ id }) => id);
  let missing = count;
  for (const id of ids.sort((a, b) => Number(a === held.equipped) - Number(b === held.equipped))) {
    const taken = Math.min(missing, own(held.owned, id) ?? 0);
    if (taken === 0) continue;
    held.owned[id] -= taken;
    missing -= taken;
    if (held.owned[id] === 0) delete held.owned[id];
  }
}

function copiesOf(kind: Kal7CollectionKind, held: Holding, grade: number): number {
  return kal7CollectionRules[kind].entries
    .filter((row) => row.grade === grade)
    .reduce((sum, { id }) => sum + (own(held.owned, id) ?? 0), 0);
}

/** Fusing a grade this high may yield one that waits for its finder. */
const PENDING_FROM = KAL7_CONFIRMED_GRADE - 1;

export type Kal7Fused = Omit<Kal7Summoned, 'status' | 'id'> & {
  status: Kal7Summoned['status'] | 'tutorial-fusion';
  id?: string;
  outcome: 'success' | 'failure';
  batchCount?: number;
  successCount?: number;
  failureCount?: number;
};

export function combineKal7(
  ctx: WorldContext,
  pid: Id,
  kind: Kal7CollectionKind,
  grade: number,
  all = false,
): Kal7Fused | Refused {
  const who = ctx.resolve(pid);
  if (!who) return refuse('unavailable');
  const { meta: record, e: unit } = who;
  if (!Number.isInteger(grade) || grade < 1 || grade > KAL7_HIGHEST_FUSED_GRADE) return refuse('invalid-grade');
  if (!isUnlocked(record, kind)) return refuse('locked');
  if (kind === 'spirit' && isFusionLesson(record)) {
    return all ? refuse('unavailable') : fuseReplicas(ctx, record, grade);
  }
  const { read, pendingLimit } = kal7CollectionRules[kind];
  const held = read(record);
  const room = grade < PENDING_FROM ? Number.POSITIVE_INFINITY : Math.max(0, pendingLimit - held.pending.length);
  const attempts = Math.floor(copiesOf(kind, held, grade) / KAL7_FUSION_COPIES);
  if (!all && room < 1) return refuse('pending-full');
  if (attempts < 1) return refuse('insufficient-copies');
  if (all && attempts > KAL7_MOST_FUSIONS) return refuse('unavailable');
  const runs = all ? Math.min(attempts, room) : 1;
  if (runs < 1) return refuse('pending-full');

  takeCopies(kind, held, grade, runs * KAL7_FUSION_COPIES);
  if (held.equipped && !own(held.owned, held.equipped)) {
    held.equipped = undefined;
    if (kind === 'mount') forceDismount(unit);
  }
  let best: Kal7Summoned | undefined;
  let successCount = 0;
  for (let run = 0; run < runs; run++) {
    const success = ctx.rng.next() < KAL7_FUSION_CHANCE;
    successCount += Number(success);
    const id = kal7RandomOfGrade(kind, grade + Number(success), ctx.rng.next());
    const summoned = summon(kind, held, pid, id);
    if (!best || summoned.grade > best.grade) best = summoned;
  }
  settle(ctx, record, kind, held);
  if (kind === 'spirit') completeKal7TutorialStep(record, 'combine-spirit');
  return {
    ...(best as Kal7Summoned),
    outcome: successCount > 0 ? 'success' : 'failure',
    ...(all && { batchCount: runs, successCount, failureCount: runs - successCount }),
  };
}

/** A lesson's fusion uses copies that the lesson has lent, and leaves nothing. */
function fuseReplicas(ctx: WorldContext, record: PlayerRecord, grade: number): Kal7Fused | Refused {
  if (!takeKal7LedgerItems(record, KAL7_FUSION_COPIES, (key) => key === KAL7_SPIRIT_REPLICA))
    return refuse('insufficient-copies');
  const success = ctx.rng.next() < KAL7_FUSION_CHANCE;
  if (!success) addToLedger(record, 'items', KAL7_SPIRIT_REPLICA, 1);
  markKal7StateChanged(record);
  completeKal7TutorialStep(record, 'combine-spirit');
  return { ok: true, status: 'tutorial-fusion', outcome: success ? 'success' : 'failure', grade };
}

const GRANTED_TICKETS = 10;

/** What comes with the quest that opens one of the two; nothing for another system. */
export function kal7OpeningTickets(system: string): { ticketId: string; quantity: number }[] {
  const rules = Object.values(kal7CollectionRules).find((row) => row.system === system);
  return Object.keys(rules?.tickets ?? {}).map((ticketId) => ({ ticketId, quantity: GRANTED_TICKETS }));
}

/** A quest opens one of the two: with tickets, and enough copies to try a fusion. */
export function grantKal7SummonTickets(ctx: WorldContext, pid: Id, kind: Kal7CollectionKind): void {
  const record = ctx.players.get(pid);
  if (!record) return;
  const { system, entries, read } = kal7CollectionRules[kind];
  const systems = new Set(record.kal7ArcRewards?.systems).add(system);
  record.kal7ArcRewards = { ...record.kal7ArcRewards, systems: [...systems].sort() };
  for (const { ticketId, quantity } of kal7OpeningTickets(system)) addToLedger(record, 'tickets', ticketId, quantity);
  const held = read(record);
  const first = entries[0].id;
  held.owned[first] = (own(held.owned, first) ?? 0) + KAL7_FUSION_COPIES;
  if (!held.discovered.includes(first)) held.discovered.push(first);
  settle(ctx, record, kind, held);
}
