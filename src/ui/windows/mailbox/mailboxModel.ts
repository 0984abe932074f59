import '../../../game/language/en/counterWindows';
import { POST } from '../../../game/content/economy/counters';
import { type InventoryEntry, type ItemInstance, sameInstance } from '../../../game/content/items/item';
import { countInStacks } from '../../../game/content/items/stacks';
import { contentTextOptional } from '../../../game/language/contentText';
import { translate } from '../../../game/language/translate';
import { isFreeTwinOf } from '../../../game/sim/economy/counters';
import type { MailboxInfo, MailMessage, MailParcel } from '../../../game/sim/economy/views';

export type MailTab = 'inbox' | 'send';

export interface MailInboxRow extends Omit<MailMessage, 'read' | 'body'> {
  unread: boolean;
  hasAttachments: boolean;
}

export type MailboxModel =
  | { kind: 'no-data' }
  | {
      kind: 'send';
      postage: number;
      deliverySeconds: number;
      maxAttachments: number;
      attachments: readonly MailParcel[];
      canAttachMore: boolean;
    }
  | {
      kind: 'inbox';
      rows: MailInboxRow[];
      totalCount: number;
      unread: number;
      opened: (MailInboxRow & { body: string }) | null;
    };

const rowOf = ({ read, body: _, ...letter }: MailMessage): MailInboxRow => ({
  ...letter,
  unread: !read,
  hasAttachments: letter.copper > 0 || letter.items.length > 0,
});

export function mailboxModel(
  info: MailboxInfo | null,
  tab: MailTab,
  openedId: number | null,
  attachments: readonly MailParcel[],
): MailboxModel {
  if (!info) return { kind: 'no-data' };
  const { messages, totalCount, unread, postage, deliverySeconds, maxAttachments } = info;
  if (tab === 'send') {
    const canAttachMore = attachments.length < maxAttachments;
    return { kind: 'send', postage, deliverySeconds, maxAttachments, attachments, canAttachMore };
  }
  const letter = messages.find(({ id }) => id === openedId);
  const opened = letter ? { ...rowOf(letter), body: letter.body } : null;
  return { kind: 'inbox', rows: messages.map(rowOf), totalCount, unread, opened };
}

/** What the game itself has written is read in the player's own language. */
export function letterWords(letter: Pick<MailMessage, 'letterId' | 'senderName' | 'subject'> & { body?: string }) {
  const { letterId: id, senderName, subject, body = '' } = letter;
  const own = (field: string) => (id ? contentTextOptional({ kind: 'letter', id, field }) : null);
  return {
    sender: own('sender') ?? senderName,
    subject: own('subject') ?? (subject || translate('hudChrome.mailbox.noSubject')),
    body: own('body') ?? body,
  };
}

export function ownedCountFor(inventory: readonly InventoryEntry[], itemId: string): number {
  return countInStacks(inventory, itemId, ({ instance }) => !instance);
}

/** The free copies that are exactly like this one. */
export function ownedInstancedCountFor(
  inventory: readonly InventoryEntry[],
  itemId: string,
  instance: ItemInstance,
): number {
  return countInStacks(inventory, itemId, isFreeTwinOf(instance));
}

/** Each such copy is a parcel of its own, and there can't be more of them than the player has. */
export function canStageInstanceParcel(
  staged: readonly MailParcel[],
  itemId: string,
  instance: ItemInstance,
  owned: number,
  max: number = POST.parcels,
): boolean {
  const twins = staged.filter((parcel) => parcel.itemId === itemId && sameInstance(parcel.instance, instance));
  return staged.length < max && twins.length < owned;
}

/** What the world would refuse anyway; null if nothing is wrong so far. */
export function mailSendPrecheck(
  to: string,
  copper: number,
  postage: number,
  purse: number,
): 'needRecipient' | 'cantAffordPostage' | null {
  if (!to.trim()) return 'needRecipient';
  return copper + postage > purse ? 'cantAffordPostage' : null;
}
