// The post as plain data, and what becomes of it when a character is renamed or deleted.
import { POST } from '../../content/economy/counters';
import { cloneInventoryEntry, type InventoryEntry } from '../../content/items/item';
import { itemDefs } from '../../content/items/itemDefs';
import { isRecord } from '../../content/shared/records';
import type { WorldContext } from '../world/worldContext';
import { renameSigner, storedGoods, wholeOr0 } from './counters';
import {
  book,
  holdsGoods,
  letterChanged,
  lifetimeOf,
  type MailRecord,
  removeLetter,
  returnToSender,
} from './postOffice';
import { LETTER_KINDS } from './views';

const NEVER = -1;

/** Its times are whole seconds from the moment of saving. */
export interface SavedLetter extends Omit<MailRecord, 'deliverAt' | 'expiresAt' | 'announced'> {
  deliverIn: number;
  secondsLeft: number;
}
export interface MailBook {
  mail: SavedLetter[];
  nextMailId: number;
}

const secondsUntil = (at: number, now: number): number => Math.max(0, Math.round(at - now));

export function savedLetter(letter: MailRecord, now: number): SavedLetter {
  const { deliverAt, expiresAt, announced, items, ...kept } = letter;
  return {
    ...kept,
    items: items.map(cloneInventoryEntry),
    deliverIn: secondsUntil(deliverAt, now),
    secondsLeft: expiresAt === Infinity ? NEVER : secondsUntil(expiresAt, now),
  };
}

export function serializeMail({ postOffice, time }: WorldContext): MailBook {
  return { mail: postOffice.mail.map((letter) => savedLetter(letter, time)), nextMailId: postOffice.nextMailId };
}

const textOr = (value: unknown, otherwise: string): string => (typeof value === 'string' ? value : otherwise);
const isMailId = (value: unknown): value is number => Number.isSafeInteger(value) && (value as number) >= 1;

function readLetter(
  saved: Record<string, unknown>,
  now: number,
  noteDropped: (field: string) => void,
): Omit<MailRecord, 'id'> {
  const recipientKey = textOr(saved.recipientKey, '');
  const { senderKey, letterId, deliverIn, secondsLeft } = saved;
  const kind = LETTER_KINDS.find((known) => known === saved.kind) ?? 'system';
  const delay = Number.isFinite(deliverIn) ? Math.max(0, deliverIn as number) : 0;
  const ends = Number.isFinite(secondsLeft) && secondsLeft !== NEVER;
  return {
    recipientKey,
    recipientName: textOr(saved.recipientName, recipientKey),
    senderName: textOr(saved.senderName, '?'),
    ...(typeof senderKey === 'string' && { senderKey }),
    kind,
    ...(typeof letterId === 'string' && { letterId }),
    subject: textOr(saved.subject, ''),
    body: textOr(saved.body, ''),
    copper: wholeOr0(saved.copper),
    items: (Array.isArray(saved.items) ? saved.items : []).flatMap((entry) => storedGoods(entry, noteDropped) ?? []),
    deliverAt: now + delay,
    expiresAt: ends ? now + Math.max(0, secondsLeft as number) : Infinity,
    read: saved.read === true,
    announced: delay === 0,
    ...(saved.returned === true && { returned: true }),
    ...(saved.fromStranger === true && { fromStranger: true }),
  };
}

/** What can't be sent any more goes home at once, in a letter of its own. */
function sendSoulboundHome(ctx: WorldContext, letter: MailRecord): void {
  const isSoulbound = ({ itemId }: InventoryEntry) => itemDefs[itemId]?.soulbound === true;
  const barred = letter.kind === 'player' ? letter.items.filter(isSoulbound) : [];
  if (barred.length === 0) return;
  const { senderKey, senderName, recipientName, subject, body, items } = letter;
  letter.items = items.filter((parcel) => !barred.includes(parcel));
  if (!holdsGoods(letter)) letter.expiresAt = Math.min(letter.expiresAt, ctx.time + lifetimeOf(letter, false));
  letterChanged(ctx, letter);
  book(ctx, {
    recipientKey: senderKey ?? senderName,
    recipientName: senderName,
    senderName: recipientName,
    kind: 'system',
    subject,
    body,
    copper: 0,
    items: barred,
  });
}

/** Adds these letters to the post. Answers a line for each thing that had to be mended. */
export function loadMail(ctx: WorldContext, saved: { mail?: unknown; nextMailId?: unknown } | null): string[] {
  if (!saved) return [];
  const { postOffice, time } = ctx;
  const dropped: string[] = [];
  const entries = (Array.isArray(saved.mail) ? saved.mail : []).filter(
    (entry): entry is Record<string, unknown> => isRecord(entry) && typeof entry.recipientKey === 'string',
  );
  const taken = new Set(postOffice.mail.map(({ id }) => id));
  const ids = [postOffice.nextMailId - 1, ...taken, ...entries.map(({ id }) => id).filter(isMailId)];
  if (isMailId(saved.nextMailId)) ids.push(saved.nextMailId - 1);
  postOffice.nextMailId = 1 + ids.reduce((highest, id) => Math.max(highest, id), 0);

  let reissued = 0;
  const loaded = entries.map((entry) => {
    const sound = isMailId(entry.id) && !taken.has(entry.id);
    const id = sound ? (entry.id as number) : postOffice.nextMailId++;
    taken.add(id);
    const letter: MailRecord = { id, ...readLetter(entry, time, (field) => dropped.push(field)) };
    if (letter.kind === 'player' && holdsGoods(letter) && letter.expiresAt === Infinity)
      letter.expiresAt = time + POST.parcelLifetime;
    postOffice.mail.push(letter);
    if (sound) return letter;
    reissued++;
    letterChanged(ctx, letter);
    return letter;
  });
  postOffice.index.rebuild(postOffice.mail, time);
  for (const letter of loaded) sendSoulboundHome(ctx, letter);
  postOffice.rev++;
  const notes = dropped.length > 0 ? [`mail book: dropped ${dropped.join(', ')}`] : [];
  if (reissued > 0) notes.push(`mail book: reissued ${reissued} letter id(s) that were repeated or malformed`);
  return notes;
}

/** Gathers a character's letters under his id and his new name. True when anything has changed. */
export function rekeyMailOwner(ctx: WorldContext, characterId: number, oldName: string, newName: string): boolean {
  if (!Number.isFinite(characterId)) return false;
  const key = String(characterId);
  let changed = false;
  for (const letter of ctx.postOffice.mail) {
    let touched = false;
    const isOldSender = letter.senderKey === undefined && letter.senderName === oldName;
    if (letter.kind === 'player' && isOldSender) {
      Object.assign(letter, { senderKey: key, senderName: newName });
      touched = true;
    }
    if ([key, oldName, newName].includes(letter.recipientKey)) {
      if (letter.recipientKey !== key) {
        ctx.postOffice.index.rekey(letter, key, ctx.time);
        touched = true;
      }
      if (letter.recipientName !== newName) {
        letter.recipientName = newName;
        touched = true;
      }
      for (const { instance } of letter.items) touched = renameSigner(instance, oldName, newName) || touched;
    }
    if (touched) letterChanged(ctx, letter);
    changed ||= touched;
  }
  return changed;
}

/** Of a deleted character: what others have sent him goes home, and the rest is gone. True when anything has changed. */
export function purgeMailOwner(ctx: WorldContext, characterId: number, name: string): boolean {
  if (!Number.isFinite(characterId)) return false;
  const key = String(characterId);
  const { mail } = ctx.postOffice;
  let changed = false;
  for (let index = mail.length - 1; index >= 0; index--) {
    const letter = mail[index];
    if (letter.kind === 'player' && letter.senderKey === undefined && name !== '' && letter.senderName === name) {
      letter.senderKey = key;
      letterChanged(ctx, letter);
      changed = true;
    }
    const isHis = letter.recipientKey === key || (name !== '' && letter.recipientKey === name);
    if (!isHis) continue;
    changed = true;
    const fromAnother = letter.kind === 'player' && letter.senderKey !== key;
    if (!fromAnother || !holdsGoods(letter) || letter.returned) {
      removeLetter(ctx, letter);
      continue;
    }
    ctx.postOffice.index.rekey(letter, key, ctx.time);
    returnToSender(ctx, letter);
  }
  return changed;
}
