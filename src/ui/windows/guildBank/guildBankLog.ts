// The movements in a guild's bank, as the realm has sent them: read with care, then put into words.
import { isRecord, own } from '../../../game/content/shared/records';

/** What the realm calls a movement → what it is to the reader. */
const KINDS = {
  deposit: 'depositItem',
  withdraw: 'withdrawItem',
  admin_purge: 'adminPurge',
  deposit_gold: 'depositMoney',
  withdraw_gold: 'withdrawMoney',
  buy_slots: 'buySlots',
  open_bank: 'openBank',
  charter_fee: 'charterFee',
} as const;
type LogOp = keyof typeof KINDS;
export type LogKind = (typeof KINDS)[LogOp];

const ITEM_KINDS: readonly LogKind[] = ['depositItem', 'withdrawItem', 'adminPurge'];
const LONGEST_NAME = 32;

export interface GuildBankLogRecord {
  id: number;
  /** Milliseconds since the epoch. */
  at: number;
  actor: string | null;
  op: LogOp;
  itemId: string | null;
  count: number | null;
  copper: number | null;
}

export interface GuildBankLogRow {
  id: number;
  at: number;
  kind: LogKind;
  /** Null for one who is no longer known, and for a moderator. */
  actor: string | null;
  itemId: string | null;
  count: number;
  copper: number;
}

const amount = (value: unknown) => (Number.isSafeInteger(value) && (value as number) > 0 ? (value as number) : null);
const words = (value: unknown) => (typeof value === 'string' && value !== '' ? value : null);

export function decodeGuildBankLogRecord(value: unknown): GuildBankLogRecord | null {
  if (!isRecord(value)) return null;
  const { at, op } = value;
  const id = amount(value.id);
  if (id === null || typeof at !== 'number' || !Number.isFinite(at)) return null;
  if (typeof op !== 'string' || !Object.hasOwn(KINDS, op)) return null;
  const actor = words(value.actor);
  return {
    id,
    at: Math.floor(at),
    actor: actor && actor.length <= LONGEST_NAME ? actor : null,
    op: op as LogOp,
    itemId: words(value.itemId),
    count: amount(value.count),
    copper: amount(value.copper),
  };
}

/** Null for a movement that moved nothing. */
export function normalizeGuildBankLog({ id, at, actor, op, ...moved }: GuildBankLogRecord): GuildBankLogRow | null {
  const kind = own(KINDS, op) as LogKind | undefined;
  if (!kind || !Number.isFinite(at)) return null;
  const ofItem = ITEM_KINDS.includes(kind);
  const count = ofItem ? Math.max(0, Math.trunc(moved.count ?? 0)) : 0;
  const copper = ofItem ? 0 : Math.max(0, Math.trunc(moved.copper ?? 0));
  if (ofItem ? !moved.itemId || count === 0 : copper === 0) return null;
  return {
    id,
    at,
    kind,
    actor: kind === 'adminPurge' ? null : actor,
    itemId: ofItem ? moved.itemId : null,
    count,
    copper,
  };
}

export type GuildBankLogState = { kind: 'loading' | 'refused' | 'empty' } | { kind: 'rows'; rows: GuildBankLogRow[] };

export function guildBankLogState(answer: readonly unknown[] | null): GuildBankLogState {
  if (!answer) return { kind: 'refused' };
  const rows = answer.flatMap((value) => {
    const entry = decodeGuildBankLogRecord(value);
    return (entry && normalizeGuildBankLog(entry)) ?? [];
  });
  return rows.length > 0 ? { kind: 'rows', rows } : { kind: 'empty' };
}
