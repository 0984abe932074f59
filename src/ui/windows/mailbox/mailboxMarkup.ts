import '../../../game/language/en/counterWindows';
import { POST } from '../../../game/content/economy/counters';
import type { InventoryEntry } from '../../../game/content/items/item';
import { itemDefs } from '../../../game/content/items/itemDefs';
import { escapeHtml, formatMoney, textHtml } from '../../../game/language/format';
import type { LetterKind, MailParcel } from '../../../game/sim/economy/views';
import { moneyHtml } from '../../hud/moneyHtml';
import { type UiIconName, uiIconHtml } from '../../kit/uiIcons';
import { itemDisplayName, itemIconHtml, itemNameHtml, stackCountHtml } from '../../tooltips/itemParts';
import { coinFieldsHtml } from '../coinFields';
import { letterWords, type MailboxModel, type MailInboxRow, ownedCountFor } from './mailboxModel';

/** What is pressed into the wax: a player's star, a neighbour's leaf, the post's own horn. */
const SEALS: Record<LetterKind, UiIconName> = { player: 'character', npc: 'talents', system: 'mail' };

const sealHtml = (kind: LetterKind) =>
  `<span class="mail-seal" data-kind="${kind}" aria-hidden="true">${uiIconHtml(SEALS[kind])}</span>`;

function rowHtml(row: MailInboxRow): string {
  const { sender, subject } = letterWords(row);
  const { id, unread, hasAttachments, copper, items } = row;
  const parcels = items
    .slice(0, POST.parcels)
    .map(
      ({ itemId, instance, count }) =>
        `<span class="mail-row-item">${itemIconHtml(itemId, instance)}${stackCountHtml(count)}</span>`,
    );
  const badge = hasAttachments
    ? `<span class="mail-row-parcel" role="img" aria-label="${textHtml('hudChrome.mailbox.attachmentsBadge')}">
        ${copper > 0 ? moneyHtml(copper) : ''}${parcels.join('')}</span>`
    : '';
  return `<button type="button" class="mail-row${unread ? ' unread' : ''}" data-cell data-first data-letter="${id}" data-focus-key="letter:${id}"
    aria-label="${textHtml(unread ? 'hudChrome.mailbox.openUnreadAria' : 'hudChrome.mailbox.openAria', { subject, name: sender })}">
    ${sealHtml(row.kind)}<span class="mail-row-words"><span class="mail-row-subject">${escapeHtml(subject)}</span>
    <span class="mail-row-sender">${escapeHtml(sender)}</span></span>${badge}</button>`;
}

function attachmentHtml({ itemId, count, instance }: InventoryEntry, index: number): string {
  const name = itemDefs[itemId] ? itemNameHtml(itemId, instance) : escapeHtml(itemId);
  return `<li class="mail-attachment-item" data-parcel="${index}"><span class="mail-socket">${itemIconHtml(itemId, instance)}</span>
    <span>${name}${count > 1 ? ` x${count}` : ''}</span></li>`;
}

function letterHtml(letter: NonNullable<Extract<MailboxModel, { kind: 'inbox' }>['opened']>): string {
  const { sender, subject, body } = letterWords(letter);
  const { copper, items, hasAttachments, kind } = letter;
  const paragraphs = body
    .split(/\n{2,}/)
    .map((paragraph) => `<p>${escapeHtml(paragraph).replaceAll('\n', '<br>')}</p>`)
    .join('');
  const action = hasAttachments
    ? `<button type="button" class="btn btn-primary mail-action-btn" data-take data-focus-key="take">${textHtml('hudChrome.mailbox.take')}</button>`
    : `<button type="button" class="btn mail-action-btn danger" data-delete data-focus-key="delete"
        aria-label="${textHtml('hudChrome.mailbox.deleteAria', { subject })}">${uiIconHtml('trash')}${textHtml('hudChrome.mailbox.delete')}</button>`;
  const coins = copper > 0 ? `<li class="mail-attachment-coin">${moneyHtml(copper)}</li>` : '';
  return `<article class="mail-letter parchment" data-scroll tabindex="0"><h2 class="mail-letter-subject">${escapeHtml(subject)}</h2>
      <div class="mail-letter-body">${paragraphs}</div>
      <footer class="mail-letter-sender">${escapeHtml(sender)}${sealHtml(kind)}</footer></article>
    <div class="mail-actions">
      <button type="button" class="btn mail-back" data-back data-focus-key="back">${uiIconHtml('prev')}${textHtml('hudChrome.mailbox.back')}</button>
      <ul class="mail-attachments">${coins}${items.map(attachmentHtml).join('')}</ul>${action}</div>`;
}

export function inboxHtml(model: Extract<MailboxModel, { kind: 'inbox' }>): string {
  const { rows, opened, totalCount: total } = model;
  if (opened) return letterHtml(opened);
  if (rows.length === 0)
    return `<p class="goods-empty mail-empty">${uiIconHtml('mail')}${textHtml('hudChrome.mailbox.empty')}</p>`;
  const more =
    total > rows.length
      ? `<p class="mail-note">${textHtml('hudChrome.mailbox.truncated', { shown: rows.length, total })}</p>`
      : '';
  return `<div class="mail-list" data-scroll>${rows.map(rowHtml).join('')}${more}</div>`;
}

/** The copies without marks are one parcel of as many as he likes; each marked copy is one by itself. */
export const chipKey = ({ itemId, instance }: MailParcel, index: number) => (instance ? `${itemId}#i${index}` : itemId);

function chipHtml(parcel: MailParcel, index: number, owned: number): string {
  const { itemId, count, instance } = parcel;
  const item = itemDisplayName(itemId);
  const key = escapeHtml(chipKey(parcel, index));
  const step = (way: 'minus' | 'plus', sign: string, disabled: boolean) =>
    `<button type="button" class="mail-parcel-step" data-step="${way === 'plus' ? 1 : -1}" data-focus-key="${key}:${way}"${disabled ? ' disabled' : ''}
      aria-label="${textHtml(`hudChrome.mailbox.parcelQty${way === 'plus' ? 'Increase' : 'Decrease'}Aria`, { item })}">${sign}</button>`;
  const quantity =
    !instance && owned > 1
      ? `<span class="mail-parcel-qty">${step('minus', '−', count <= 1)}
        <input type="number" class="field mail-parcel-qty-input" min="1" max="${owned}" inputmode="numeric" value="${count}" aria-live="polite"
          data-focus-key="${key}:qty" aria-label="${textHtml('hudChrome.mailbox.parcelQtyAria', { item })}">${step('plus', '+', count >= owned)}</span>`
      : '';
  return `<div class="mail-parcel-chip" data-parcel="${index}"><span class="mail-parcel-name" tabindex="0" data-focus-key="${key}:name">
      <span class="mail-socket">${itemIconHtml(itemId, instance)}</span>${itemNameHtml(itemId, instance)}</span>${quantity}
    <button type="button" class="x-btn mail-parcel-remove-btn" data-remove data-focus-key="${key}:remove"
      aria-label="${textHtml('hudChrome.mailbox.removeParcelAria', { item })}">${uiIconHtml('close')}</button></div>`;
}

export function parcelsHtml(parcels: readonly MailParcel[], inventory: readonly InventoryEntry[], max: number): string {
  const chips = parcels.map((parcel, index) =>
    itemDefs[parcel.itemId] ? chipHtml(parcel, index, ownedCountFor(inventory, parcel.itemId)) : '',
  );
  const free = Array.from({ length: Math.max(0, max - parcels.length) }, (_, index) =>
    index === 0
      ? `<div class="mail-parcel-chip free"><span class="mail-socket"></span><span class="mail-parcel-hint">${textHtml('hudChrome.mailbox.parcelsHint')}</span></div>`
      : '<div class="mail-parcel-chip free"><span class="mail-socket"></span></div>',
  );
  return chips.join('') + free.join('');
}

export interface LetterDraft {
  to: string;
  subject: string;
  body: string;
  copper: number;
}

export function sendFormHtml(
  { postage, deliverySeconds: seconds }: Extract<MailboxModel, { kind: 'send' }>,
  draft: LetterDraft,
): string {
  const label = (key: 'to' | 'subject' | 'body') => textHtml(`hudChrome.mailbox.${key}Label`);
  return `<div class="mail-form" data-scroll>
    <div class="mail-sheet parchment">
      <div class="mail-line mail-to-line"><label for="mail-to">${label('to')}</label>
        <input id="mail-to" data-first data-draft="to" data-suggest data-field="to" data-focus-key="mail-to" maxlength="32" autocomplete="off"
          role="combobox" aria-autocomplete="list" aria-expanded="false" aria-controls="mail-to-suggest"
          placeholder="${textHtml('hudChrome.mailbox.toPlaceholder')}" value="${escapeHtml(draft.to)}">
        <div id="mail-to-suggest" class="soc-suggest panel" role="listbox" aria-label="${label('to')}" hidden></div></div>
      <div class="mail-line"><label for="mail-subject">${label('subject')}</label>
        <input id="mail-subject" data-draft="subject" data-focus-key="mail-subject" maxlength="${POST.subjectLength}" autocomplete="off" value="${escapeHtml(draft.subject)}"></div>
      <textarea id="mail-body" data-draft="body" data-focus-key="mail-body" maxlength="${POST.bodyLength}" rows="5"
        aria-label="${label('body')}" placeholder="${label('body')}">${escapeHtml(draft.body)}</textarea>
    </div>
    <div id="mail-parcels" role="group" aria-label="${textHtml('hudChrome.mailbox.parcelsLabel')}"></div></div>
  <div class="mail-send-foot">
    <div class="mail-coins" role="group" aria-label="${textHtml('hudChrome.mailbox.coinLabel')}"><span>${textHtml('hudChrome.mailbox.coinLabel')}</span>${coinFieldsHtml('mail', draft.copper)}</div>
    <button type="button" class="btn btn-primary mail-send-btn" data-focus-key="send">${textHtml('hudChrome.mailbox.sendButton')}</button>
    <p class="mail-note">${textHtml('hudChrome.mailbox.postageNote', { amount: formatMoney(postage), seconds })}</p></div>`;
}
