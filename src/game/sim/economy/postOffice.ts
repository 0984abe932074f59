// The letters of a world, the ways in which one is booked and leaves again, and those that the game itself writes.
import { POST } from '../../content/economy/counters';
import { type LetterTemplate, postLetters, questLetters } from '../../content/economy/gameLetters';
import { cloneInventoryEntry, type InventoryEntry } from '../../content/items/item';
import type { Id } from '../../content/shared/constants';
import { own } from '../../content/shared/records';
import { characterKey } from '../world/characterKey';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';
import { counterNear } from './counters';
import { type Addressee, keepsGoods } from './keeper';
import { MailIndex } from './mailIndex';
import type { LetterKind } from './views';

export interface MailRecord {
  id: number;
  recipientKey: string;
  recipientName: string;
  senderName: string;
  /** Only a player's letter has one. */
  senderKey?: string;
  kind: LetterKind;
  /** Names the texts of a letter that the game has written. */
  letterId?: string;
  subject: string;
  body: string;
  /** This and the parcels are what is still to be taken. */
  copper: number;
  items: InventoryEntry[];
  /** World times. Infinity: never. */
  deliverAt: number;
  expiresAt: number;
  read: boolean;
  announced: boolean;
  /** The recipient didn't know its sender. */
  fromStranger?: true;
  /** It has gone back to its sender, which happens once. */
  returned?: true;
}

export interface PostOffice {
  /** In the order of booking. */
  mail: MailRecord[];
  nextMailId: number;
  readonly mailboxIds: Id[];
  readonly index: MailIndex;
  /** Rises with every change. */
  rev: number;
}

export function createPostOffice(): PostOffice {
  return { mail: [], nextMailId: 1, mailboxIds: [], index: new MailIndex(), rev: 0 };
}

/** Letters bear a character's key; older ones may bear his name. */
export function mailKeys(player: PlayerRecord): string[] {
  const key = characterKey(player);
  return key === player.name ? [key] : [key, player.name];
}

export function isAtMailbox(ctx: WorldContext, pid: Id): boolean {
  return keepsGoods(ctx, ctx.players.get(pid)) && counterNear(ctx, pid, ctx.postOffice.mailboxIds) !== undefined;
}

export function holdsGoods({ copper, items }: MailRecord): boolean {
  return copper > 0 || items.length > 0;
}

export function letterChanged({ postOffice, cfg }: WorldContext, { id }: MailRecord, gone = false): void {
  postOffice.rev++;
  cfg.goodsKeeper?.changed('letters', id, gone);
}

export function lifetimeOf({ kind }: MailRecord, holdsAnything: boolean): number {
  if (!holdsAnything) return POST.emptyLifetime;
  return kind === 'player' ? POST.parcelLifetime : Infinity;
}

type NewLetter = Omit<MailRecord, 'id' | 'deliverAt' | 'expiresAt' | 'read' | 'announced'>;

/** The post takes the parcels over. */
export function book(ctx: WorldContext, letter: NewLetter, delaySeconds = 0): MailRecord {
  const { postOffice, time } = ctx;
  const booked: MailRecord = {
    ...letter,
    id: postOffice.nextMailId++,
    deliverAt: time + Math.max(0, delaySeconds),
    expiresAt: Infinity,
    read: false,
    announced: false,
  };
  booked.expiresAt = time + lifetimeOf(booked, holdsGoods(booked));
  postOffice.mail.push(booked);
  postOffice.index.track(booked, time);
  letterChanged(ctx, booked);
  return booked;
}

export function removeLetter(ctx: WorldContext, letter: MailRecord): void {
  const { mail, index } = ctx.postOffice;
  index.untrack(letter);
  mail.splice(mail.indexOf(letter), 1);
  letterChanged(ctx, letter, true);
}

export function returnToSender(ctx: WorldContext, letter: MailRecord): void {
  const { postOffice, time } = ctx;
  postOffice.index.untrack(letter);
  const { recipientKey, recipientName, senderKey, senderName } = letter;
  delete letter.fromStranger;
  Object.assign(letter, {
    recipientKey: senderKey ?? senderName,
    recipientName: senderName,
    senderKey: recipientKey,
    senderName: recipientName,
    returned: true,
    read: false,
    announced: false,
    deliverAt: time + POST.deliverySeconds,
    expiresAt: time + POST.parcelLifetime,
  } satisfies Partial<MailRecord>);
  postOffice.index.track(letter, time);
  letterChanged(ctx, letter);
}

// The game's own letters. No full box stops them.

export function sendLetter(
  ctx: WorldContext,
  { key, name }: Addressee,
  template: LetterTemplate,
  kind: Exclude<LetterKind, 'player'>,
  parcels: readonly InventoryEntry[] = template.items ?? [],
): void {
  const { senderName, letterId, subject, body, copper = 0, delaySeconds } = template;
  const items = parcels.map(cloneInventoryEntry);
  const letter = { recipientKey: key, recipientName: name, senderName, kind, letterId, subject, body, copper, items };
  book(ctx, letter, delaySeconds);
}

function write(
  ctx: WorldContext,
  pid: Id,
  template: LetterTemplate,
  kind: Exclude<LetterKind, 'player'>,
  parcels?: readonly InventoryEntry[],
): void {
  const player = ctx.players.get(pid);
  if (!keepsGoods(ctx, player)) return;
  sendLetter(ctx, { key: characterKey(player), name: player.name }, template, kind, parcels);
  // What he has done for it must be kept with it, or a letter would come twice.
  ctx.changedHands(pid);
}

/** To a character who enters the world for the first time. */
export function sendWelcome(ctx: WorldContext, pid: Id): void {
  write(ctx, pid, postLetters.welcome, 'system');
}

/** Only some quests have a letter. */
export function queueQuestLetter(ctx: WorldContext, pid: Id, questId: string): void {
  const letter = own(questLetters, questId);
  if (letter) write(ctx, pid, letter, 'npc');
}

/** What a hero has earned who wasn't there at the end. */
export function mailHeroicMarks(ctx: WorldContext, pid: Id, itemId: string, count: number): void {
  if (count > 0) write(ctx, pid, postLetters.heroic_marks, 'system', [{ itemId, count }]);
}

/** Loot that its owner has left lying in a place that is about to close behind him. */
export function mailLeftLoot(ctx: WorldContext, pid: Id, goods: readonly InventoryEntry[]): void {
  if (goods.length > 0) write(ctx, pid, postLetters.left_loot, 'system', goods);
}
