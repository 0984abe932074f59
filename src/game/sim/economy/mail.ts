// What a player does at a mailbox. Every answer is a code, which the client words.
import { POST } from '../../content/economy/counters';
import { cloneInventoryEntry, type InventoryEntry, isBound, sameInstance } from '../../content/items/item';
import { itemDefs } from '../../content/items/itemDefs';
import { countInStacks } from '../../content/items/stacks';
import type { Id } from '../../content/shared/constants';
import { own } from '../../content/shared/records';
import { admitSpeech } from '../chat/speech';
import { hasRoomFor, takeFromStacks } from '../items/bags';
import { withoutLock } from '../items/locks';
import { itemMessages } from '../items/messages';
import { bumpDeedStat } from '../quests/deeds';
import { onInventoryChangedForQuests } from '../quests/objectives';
import { hasBlocked } from '../social/shunning';
import { characterKey } from '../world/characterKey';
import type { PlayerRecord } from '../world/playerRecord';
import { refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { countFreeTwins, handOver, isFreeTwinOf, takePlain } from './counters';
import { type Addressee, keepsGoods } from './keeper';
import {
  book,
  holdsGoods,
  isAtMailbox,
  letterChanged,
  lifetimeOf,
  type MailRecord,
  mailKeys,
  removeLetter,
} from './postOffice';
import type { MailboxInfo, MailParcel } from './views';

export type MailResult =
  | 'needRecipient'
  | 'noRecipient'
  | 'tooFar'
  | 'tooManyParcels'
  | 'noMailSoulbound'
  | 'noMailQuestItems'
  | 'noMailBound'
  | 'notEnoughItems'
  | 'cantAffordPostage'
  | 'recipientBoxFull'
  | 'sent'
  | 'letterGone'
  | 'collected'
  | 'takeParcelsFirst';

function answer(ctx: WorldContext, pid: Id, code: MailResult, details?: { name?: string; value?: number }): void {
  ctx.emit({ type: 'mailResult', code, ...details, pid });
}

function refuseAs(ctx: WorldContext, pid: Id, code: MailResult, value?: number): false {
  answer(ctx, pid, code, value === undefined ? {} : { value });
  return false;
}

// Reading.

/** Those that have reached him. */
function delivered({ postOffice }: WorldContext, player: PlayerRecord): MailRecord[] {
  const { index } = postOffice;
  return mailKeys(player).flatMap((key) => index.bucketFor(key).filter((letter) => !index.undelivered.has(letter)));
}

export function mailUnreadFor(ctx: WorldContext, pid: Id): number {
  const player = ctx.players.get(pid);
  if (!keepsGoods(ctx, player)) return 0;
  return mailKeys(player).reduce((sum, key) => sum + ctx.postOffice.index.unreadFor(key), 0);
}

/** Moves when what `mailInfoFor` answers may have changed. */
export function mailRevFor(ctx: WorldContext, pid: Id): number | null {
  return isAtMailbox(ctx, pid) ? ctx.postOffice.rev : null;
}

const lastInfo = new WeakMap<PlayerRecord, { rev: number; info: MailboxInfo }>();

export function mailInfoFor(ctx: WorldContext, pid: Id): MailboxInfo | null {
  const rev = mailRevFor(ctx, pid);
  const player = ctx.players.get(pid);
  if (rev === null || !player) return null;
  const last = lastInfo.get(player);
  if (last?.rev === rev) return last.info;

  const letters = delivered(ctx, player).sort((a, b) => b.deliverAt - a.deliverAt || b.id - a.id);
  const info: MailboxInfo = {
    messages: letters.map(({ id, senderName, kind, letterId, subject, body, copper, items, read }) => ({
      id,
      senderName,
      kind,
      subject,
      body,
      copper,
      read,
      ...(letterId !== undefined && { letterId }),
      items: items.map(cloneInventoryEntry),
    })),
    totalCount: letters.length,
    unread: letters.filter(({ read }) => !read).length,
    postage: POST.postage,
    maxAttachments: POST.parcels,
    deliverySeconds: POST.deliverySeconds,
  };
  lastInfo.set(player, { rev, info });
  return info;
}

export function mailMarkRead(ctx: WorldContext, pid: Id, id: number): boolean {
  const player = ctx.players.get(pid);
  const letter = keepsGoods(ctx, player) && delivered(ctx, player).find((each) => each.id === id);
  if (!letter || letter.read) return false;
  ctx.postOffice.index.markRead(letter);
  letterChanged(ctx, letter);
  return true;
}

// Sending.

function addresseeInWorld(ctx: WorldContext, pid: Id, name: string): Addressee | null {
  const wanted = name.toLowerCase();
  for (const player of ctx.players.values()) {
    if (player.name.toLowerCase() !== wanted) continue;
    return hasBlocked(ctx, player.entityId, pid) ? null : { key: characterKey(player), name: player.name };
  }
  return null;
}

export function mailSend(
  ctx: WorldContext,
  pid: Id,
  name: string,
  subject: string,
  body: string,
  copper: number,
  parcels: readonly MailParcel[],
): boolean {
  const wanted = name.trim();
  if (!wanted) return refuseAs(ctx, pid, 'needRecipient');
  const { goodsKeeper } = ctx.cfg;
  const recipient = goodsKeeper ? goodsKeeper.addressee(pid, wanted) : addresseeInWorld(ctx, pid, wanted);
  if (!recipient) return refuseAs(ctx, pid, 'noRecipient');
  return mailSendResolved(ctx, pid, recipient, subject, body, copper, parcels);
}

/** Why these parcels can't be sent; null when they can, and undefined for what is no parcel. */
function parcelRefusal(player: PlayerRecord, parcels: readonly MailParcel[]): MailResult | null | undefined {
  for (const { itemId, count, instance } of parcels) {
    const item = own(itemDefs, itemId);
    if (!item || !(Number.isFinite(count) && Math.floor(count) >= 1)) return undefined;
    if (item.soulbound) return 'noMailSoulbound';
    if (item.kind === 'quest' || item.noMarketList) return 'noMailQuestItems';
    if (instance && Math.floor(count) !== 1) return undefined;
    if (isBound(instance)) return 'noMailBound';
  }
  return parcels.every((parcel) => holdsEnoughFor(player, parcel, parcels)) ? null : 'notEnoughItems';
}

/** Of all that the letter asks of this kind. */
function holdsEnoughFor(player: PlayerRecord, { itemId, instance }: MailParcel, all: readonly MailParcel[]): boolean {
  const alike = all.filter((each) => each.itemId === itemId && !!each.instance === !!instance);
  if (instance) {
    const twins = alike.filter((each) => sameInstance(each.instance, instance));
    return twins.length <= countFreeTwins(player, itemId, instance);
  }
  const asked = alike.reduce((sum, { count }) => sum + Math.floor(count), 0);
  return asked <= countInStacks(player.inventory, itemId, (entry) => !entry.instance);
}

/** The copies themselves, out of his bags: what the client has sent only names them. */
function takeParcel(player: PlayerRecord, { itemId, count, instance }: MailParcel): InventoryEntry[] {
  if (!instance) return takePlain(player.inventory, itemId, Math.floor(count));
  return takeFromStacks(player.inventory, itemId, 1, [isFreeTwinOf(instance)]).map((copy) => ({ ...copy, count: 1 }));
}

/** Who is silenced can still send parcels, but writes nothing to go with them. */
function admitWriting(ctx: WorldContext, pid: Id, words: string): string | null {
  return words && admitSpeech(ctx, pid, 'whisper', words);
}

export function mailSendResolved(
  ctx: WorldContext,
  pid: Id,
  recipient: Addressee,
  subject: string,
  body: string,
  copper: number,
  parcels: readonly MailParcel[],
): boolean {
  const player = ctx.players.get(pid);
  if (!player || !isAtMailbox(ctx, pid)) return refuseAs(ctx, pid, 'tooFar');
  const coins = Math.floor(copper);
  if (!Number.isFinite(coins) || coins < 0) return false;
  if (parcels.length > POST.parcels) return refuseAs(ctx, pid, 'tooManyParcels', POST.parcels);
  const refusal = parcelRefusal(player, parcels);
  if (refusal !== null) return refusal !== undefined && refuseAs(ctx, pid, refusal);
  if (player.copper < coins + POST.postage) return refuseAs(ctx, pid, 'cantAffordPostage');
  const { key, name, isStranger } = recipient;
  const stored = [...new Set([key, name])].flatMap((each) => ctx.postOffice.index.bucketFor(each));
  const strange = isStranger ? stored.filter(({ fromStranger }) => fromStranger).length : 0;
  if (stored.length >= POST.capacity || strange >= POST.strangersCapacity)
    return refuseAs(ctx, pid, 'recipientBoxFull');
  const heading = admitWriting(ctx, pid, subject.trim().slice(0, POST.subjectLength));
  const text = heading === null ? null : admitWriting(ctx, pid, body.trim().slice(0, POST.bodyLength));
  if (heading === null || text === null) return false;

  player.copper -= coins + POST.postage;
  const items = parcels.flatMap((parcel) => takeParcel(player, parcel)).map(withoutLock);
  if (items.length > 0) onInventoryChangedForQuests(ctx, player);
  const letter = {
    recipientKey: key,
    recipientName: name,
    senderKey: characterKey(player),
    senderName: player.name,
    kind: 'player',
    subject: heading,
    body: text,
    copper: coins,
    items,
    ...(isStranger && { fromStranger: true as const }),
  } as const;
  book(ctx, letter, POST.deliverySeconds);
  ctx.changedHands(pid);
  answer(ctx, pid, 'sent', { name, value: POST.postage });
  if (coins > 0 || items.length > 0) bumpDeedStat(ctx, pid, 'mailAttachmentsSent');
  return true;
}

// Taking out.

/** One of his letters, while he stands at a mailbox. If there is none, he has been told. */
function letterAtHand(ctx: WorldContext, pid: Id, id: number): { player: PlayerRecord; letter: MailRecord } | null {
  const player = ctx.players.get(pid);
  if (!player || !isAtMailbox(ctx, pid)) answer(ctx, pid, 'tooFar');
  else {
    const letter = delivered(ctx, player).find((each) => each.id === id);
    if (letter) return { player, letter };
    answer(ctx, pid, 'letterGone');
  }
  return null;
}

export function mailTake(ctx: WorldContext, pid: Id, id: number): boolean {
  const found = letterAtHand(ctx, pid, id);
  if (!found) return false;
  const { player, letter } = found;
  const { copper, items, read } = letter;
  if (copper > 0) {
    player.copper += copper;
    letter.copper = 0;
    answer(ctx, pid, 'collected', { value: copper });
  }
  letter.items = [];
  for (const parcel of items) {
    if (hasRoomFor(player, parcel)) handOver(ctx, pid, parcel);
    else letter.items.push(parcel);
  }
  ctx.postOffice.index.markRead(letter);
  const taken = copper > 0 || letter.items.length < items.length;
  if (taken && letter.items.length === 0) letter.expiresAt = ctx.time + lifetimeOf(letter, false);
  if (taken || !read) letterChanged(ctx, letter);
  if (taken) ctx.changedHands(pid);
  return letter.items.length === 0 || refuse(ctx, pid, itemMessages.bagsFull);
}

export function mailDelete(ctx: WorldContext, pid: Id, id: number): boolean {
  const found = letterAtHand(ctx, pid, id);
  if (!found) return false;
  if (holdsGoods(found.letter)) return refuseAs(ctx, pid, 'takeParcelsFirst');
  removeLetter(ctx, found.letter);
  return true;
}
