// The pages of a sanctuary as markup. Each control says what it does by `data-do` and what it does it to by `data-id`.
import { KAL7_FUSION_COPIES, KAL7_GRADE_KEYS } from '../../../game/content/kal7/collections/grades';
import { kal7TicketOdds } from '../../../game/content/kal7/collections/tickets';
import type { Kal7StatKey } from '../../../game/content/kal7/statuses';
import { own } from '../../../game/content/shared/records';
import { escapeHtml, textHtml } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import { uiIconHtml } from '../../kit/uiIcons';
import { kal7StatLabel, type Sanctuary, whole } from './sanctuary';
import type {
  SanctuaryCombination,
  SanctuaryConfirmation,
  SanctuaryEntry,
  SanctuaryTicket,
  SanctuaryView,
} from './sanctuaryView';

export const SANCTUARY_TABS = ['collection', 'summon', 'fusion', 'confirmations'] as const;
export type SanctuaryTab = (typeof SANCTUARY_TABS)[number];

const SUMMON_COUNTS = [1, 10, 100];

interface ButtonSpec {
  does: string;
  id?: string | number;
  focusKey: string;
  text: string;
  aria?: string;
  enabled?: boolean;
  primary?: boolean;
  describedBy?: string;
}

function buttonHtml({ does, id = '', focusKey, text, aria, enabled = true, primary, describedBy }: ButtonSpec): string {
  const named = aria ? ` aria-label="${escapeHtml(aria)}"` : '';
  const described = describedBy ? ` aria-describedby="${describedBy}"` : '';
  return `<button type="button" class="btn${primary ? ' btn-primary' : ''}" data-do="${does}" data-id="${escapeHtml(String(id))}"
    data-focus-key="${escapeHtml(focusKey)}"${named}${described}${enabled ? '' : ' disabled'}>${escapeHtml(text)}</button>`;
}

const gradeText = ({ texts }: Sanctuary, grade: number): string => translate(texts.grade, { grade: whole(grade) });
const statusText = ({ status }: SanctuaryEntry): string => translate(`hudChrome.kal7.spiritCodex.${status}`);
const gemsHtml = (grade: number): string =>
  `<span class="sanctuary-gems" aria-hidden="true">${KAL7_GRADE_KEYS.map((_, index) => `<i${index < grade ? ' class="lit"' : ''}></i>`).join('')}</span>`;
const ritualHtml = ({ icon }: Sanctuary): string => `<span class="sanctuary-ritual">${uiIconHtml(icon)}</span>`;

function portraitHtml(sanctuary: Sanctuary, { id }: SanctuaryEntry): string {
  const url = sanctuary.portraitUrl(id);
  return url
    ? `<img src="${escapeHtml(url)}" alt="" loading="lazy" draggable="false">`
    : `<span class="sanctuary-faceless">${uiIconHtml(sanctuary.icon)}</span>`;
}

function actionButtonHtml(sanctuary: Sanctuary, entry: SanctuaryEntry): string {
  const { texts, kind } = sanctuary;
  const acts = {
    pending: { does: 'confirm', id: entry.pendingId, text: translate(texts.confirm) },
    equipped: { does: 'unequip', text: translate(texts.unequip) },
    owned: { does: 'equip', id: entry.id, text: translate(texts.equip) },
  };
  const act = own<(typeof acts)[keyof typeof acts]>(acts, entry.status);
  const focusKey = `action:${entry.id}`;
  const button = act
    ? buttonHtml({ ...act, focusKey, primary: entry.status !== 'equipped' })
    : buttonHtml({ does: '', focusKey, text: translate('hudChrome.kal7.spiritCodex.notOwned'), enabled: false });
  return `<div class="sanctuary-act" data-${kind}-action>${button}</div>`;
}

/** A fight throws him off, and this is where he looks for the way up again. */
const ridingKeyHtml = (key: string): string =>
  `<p class="sanctuary-key"><kbd>${escapeHtml(key)}</kbd>${textHtml('hud.keybinds.actions.mount')}</p>`;

/** `ridingKey` is empty for whatever nobody rides. */
export function stageHtml<Entry extends SanctuaryEntry>(
  sanctuary: Sanctuary<Entry>,
  entry: Entry,
  ridingKey: string,
): string {
  const name = escapeHtml(sanctuary.name(entry.id));
  return `<section class="sanctuary-stage grade-${entry.gradeKey} is-${entry.status}">
    <div class="sanctuary-model" role="img" aria-label="${name}"></div>
    <div class="sanctuary-plate"><h3>${name}</h3>
      <p class="sanctuary-identity">${gemsHtml(entry.grade)}<span>${escapeHtml(gradeText(sanctuary, entry.grade))}</span>
        <span class="sanctuary-status">${escapeHtml(statusText(entry))}</span></p></div>
    <div class="sanctuary-details" data-scroll>${sanctuary.statsHtml(entry)}</div>
    ${ridingKey && entry.status === 'equipped' ? ridingKeyHtml(ridingKey) : ''}${actionButtonHtml(sanctuary, entry)}</section>`;
}

function albumHtml({ album }: SanctuaryView): string {
  const stats = (Object.keys(album.maximum) as Kal7StatKey[]).map((stat) => {
    const current = album.current[stat] ?? 0;
    const maximum = album.maximum[stat] ?? 0;
    const progress = { current: whole(current), maximum: whole(maximum) };
    return `<li style="--filled: ${(100 * current) / maximum}%"><span>${escapeHtml(kal7StatLabel(stat))}</span>
      <b>${textHtml('hudChrome.kal7.spiritCodex.albumStatProgress', progress)}</b></li>`;
  });
  const counts = { discovered: whole(album.discovered), total: whole(album.total) };
  return `<div class="sanctuary-album"><h4>${textHtml('hudChrome.kal7.spiritCodex.albumTitle')}</h4>
    <p class="muted">${textHtml('hudChrome.kal7.spiritCodex.albumProgress', counts)}</p><ul>${stats.join('')}</ul></div>`;
}

function cardHtml(sanctuary: Sanctuary, entry: SanctuaryEntry, isSelected: boolean): string {
  const { kind } = sanctuary;
  const copies = entry.count > 1 ? ` · ${whole(entry.count)}` : '';
  return `<button type="button" class="sanctuary-card grade-${entry.gradeKey} is-${entry.status}${isSelected ? ' sel' : ''}"
    aria-pressed="${isSelected}" data-cell data-do="select" data-id="${escapeHtml(entry.id)}" data-${kind}-id="${escapeHtml(entry.id)}"
    data-focus-key="${kind}:${escapeHtml(entry.id)}"><span class="sanctuary-portrait">${portraitHtml(sanctuary, entry)}</span>
    <strong>${escapeHtml(sanctuary.name(entry.id))}</strong><span class="sanctuary-state">${escapeHtml(statusText(entry) + copies)}</span></button>`;
}

function headingHtml(title: string, aside: string): string {
  return `<header class="sanctuary-heading"><h3 class="section">${escapeHtml(title)}</h3>${aside}</header>`;
}
const hintHtml = (text: string): string => `<p class="muted">${escapeHtml(text)}</p>`;

function collectionHtml(sanctuary: Sanctuary, view: SanctuaryView): string {
  const progress = translate('hudChrome.kal7.spiritCodex.collectionProgress', {
    discovered: whole(view.album.discovered),
    total: whole(view.album.total),
  });
  const cards = view.entries.map((entry) => cardHtml(sanctuary, entry, entry === view.selected));
  return `${headingHtml(translate('hudChrome.kal7.spiritCodex.collection'), hintHtml(progress))}
    ${albumHtml(view)}<div class="sanctuary-cards">${cards.join('')}</div>`;
}

/** The chances that the description states, as a strip in the colours of the grades. */
function oddsHtml({ kind }: Sanctuary, ticketId: string): string {
  const shares = (own(kal7TicketOdds[kind], ticketId) ?? []).map((share, index) =>
    share > 0 ? `<i class="grade-${KAL7_GRADE_KEYS[index]}" style="flex-grow: ${share}"></i>` : '',
  );
  return `<span class="sanctuary-odds" aria-hidden="true">${shares.join('')}</span>`;
}

function ticketHtml(sanctuary: Sanctuary, ticket: SanctuaryTicket, locked: boolean): string {
  const { ticketId, count, pendingCapacity } = ticket;
  const texts = own(sanctuary.tickets, ticketId);
  if (!texts) return '';
  const label = translate(texts[0]);
  const buttons = SUMMON_COUNTS.map((times) => {
    const text = translate('hudChrome.kal7.spiritCodex.summonCount', { count: whole(times) });
    const enabled = !locked && count >= times && (pendingCapacity ?? times) >= times;
    const focusKey = `ticket:${ticketId}:${times}`;
    const id = `${ticketId}:${times}`;
    return buttonHtml({ does: 'summon', id, focusKey, text, aria: `${label}: ${text}`, enabled, primary: true });
  });
  const capacity =
    pendingCapacity === undefined
      ? ''
      : hintHtml(translate('hudChrome.kal7.spiritCodex.pendingCapacity', { count: whole(pendingCapacity) }));
  return `<article class="sanctuary-row">${ritualHtml(sanctuary)}<div class="sanctuary-words">
    <h4>${escapeHtml(label)} · ${whole(count)}</h4>${oddsHtml(sanctuary, ticketId)}<p>${textHtml(texts[1])}</p>${capacity}</div>
    <div class="sanctuary-buttons">${buttons.join('')}</div></article>`;
}

const lockedHtml = (locked: boolean): string =>
  locked ? `<p class="sanctuary-locked">${textHtml('hudChrome.kal7.spiritCodex.locked')}</p>` : '';

function summonHtml(sanctuary: Sanctuary, { tickets, locked }: SanctuaryView): string {
  const { texts } = sanctuary;
  const rows = tickets.map((ticket) => ticketHtml(sanctuary, ticket, locked)).join('');
  return `${headingHtml(translate('hudChrome.kal7.spiritCodex.summon'), hintHtml(translate(texts.summonHint)))}
    ${lockedHtml(locked)}${rows || `<p class="sanctuary-empty">${ritualHtml(sanctuary)}${textHtml(texts.noTickets)}</p>`}`;
}

function fusionRowHtml(sanctuary: Sanctuary, row: SanctuaryCombination, view: SanctuaryView): string {
  const { grade, owned, attempts, combineAllAttempts, canCombine, reservesSlot } = row;
  const { texts, kind } = sanctuary;
  const noteId = reservesSlot ? `kal7-${kind}-fusion-capacity-${grade}` : undefined;
  const inventory = translate('hudChrome.kal7.spiritCodex.fusionInventory', {
    owned: whole(owned),
    attempts: whole(attempts),
  });
  const capacity = textHtml('hudChrome.kal7.spiritCodex.fusionPendingCapacity', { count: whole(view.pendingCapacity) });
  const sockets = Array.from(
    { length: KAL7_FUSION_COPIES },
    (_, index) => `<i${index < owned ? ' class="lit"' : ''}></i>`,
  );
  const named = { grade: whole(grade), count: whole(combineAllAttempts) };
  const one = buttonHtml({
    does: 'combine',
    id: grade,
    focusKey: `combine:${grade}`,
    text: translate('hudChrome.kal7.spiritCodex.combine'),
    aria: translate(texts.combineAria, named),
    enabled: canCombine && !view.locked,
    primary: true,
    describedBy: noteId,
  });
  const all = buttonHtml({
    does: 'combine-all',
    id: grade,
    focusKey: `combine-all:${grade}`,
    text: translate('hudChrome.kal7.spiritCodex.combineAll', named),
    aria: translate(texts.combineAllAria, named),
    enabled: combineAllAttempts > 0 && !view.locked,
    describedBy: noteId,
  });
  return `<article class="sanctuary-row grade-${KAL7_GRADE_KEYS[grade - 1]}"><span class="sanctuary-ritual">${uiIconHtml('enchant-rune')}</span>
    <div class="sanctuary-words"><h4>${escapeHtml(gradeText(sanctuary, grade))}</h4>
      <p><span class="sanctuary-sockets" aria-hidden="true">${sockets.join('')}<b class="grade-${KAL7_GRADE_KEYS[grade]}"></b></span>${escapeHtml(inventory)}</p>
      ${noteId ? `<p class="muted" id="${noteId}">${capacity}</p>` : ''}</div>
    <div class="sanctuary-buttons">${one}${all}</div></article>`;
}

function fusionHtml(sanctuary: Sanctuary, view: SanctuaryView): string {
  const rows = view.combinations.map((row) => fusionRowHtml(sanctuary, row, view));
  return `${headingHtml(translate('hudChrome.kal7.spiritCodex.fusion'), '')}${hintHtml(translate(sanctuary.texts.combineHint))}
    ${lockedHtml(view.locked)}${rows.join('')}`;
}

function confirmationHtml(sanctuary: Sanctuary, row: SanctuaryConfirmation): string {
  const { pendingId, id, grade, gradeKey, albumAward } = row;
  const { texts, kind } = sanctuary;
  const name = sanctuary.name(id);
  const note = albumAward
    ? translate('hudChrome.kal7.spiritCodex.albumNewBonus', {
        amount: whole(albumAward.amount),
        stat: kal7StatLabel(albumAward.stat),
      })
    : translate('hudChrome.kal7.spiritCodex.albumDuplicate');
  const text = translate(texts.confirm);
  const button = { does: 'confirm', id: pendingId, focusKey: `confirm:${pendingId}`, text, aria: `${text}: ${name}` };
  return `<article class="sanctuary-row grade-${gradeKey}" data-confirm-${kind}-id="${escapeHtml(pendingId)}">${ritualHtml(sanctuary)}
    <div class="sanctuary-words"><h4>${escapeHtml(name)}</h4><p>${escapeHtml(`${gradeText(sanctuary, grade)} · ${note}`)}</p></div>
    <div class="sanctuary-buttons">${buttonHtml({ ...button, primary: true })}</div></article>`;
}

function confirmationsHtml(sanctuary: Sanctuary, { confirmations }: SanctuaryView): string {
  const count = whole(confirmations.length);
  const all = buttonHtml({
    does: 'confirm-all',
    focusKey: 'confirm-all',
    text: translate('hudChrome.kal7.spiritCodex.confirmAll', { count }),
    enabled: confirmations.length > 0,
  });
  const rows = confirmations.map((row) => confirmationHtml(sanctuary, row)).join('');
  const none = `<p class="sanctuary-empty">${ritualHtml(sanctuary)}${textHtml('hudChrome.kal7.spiritCodex.noConfirmations')}</p>`;
  return `${headingHtml(translate('hudChrome.kal7.spiritCodex.confirmations', { count }), `<span data-confirm-all-${sanctuary.kind}s>${all}</span>`)}${rows || none}`;
}

const pages: Readonly<Record<SanctuaryTab, (sanctuary: Sanctuary, view: SanctuaryView) => string>> = {
  collection: collectionHtml,
  summon: summonHtml,
  fusion: fusionHtml,
  confirmations: confirmationsHtml,
};

export function pageHtml(tab: SanctuaryTab, sanctuary: Sanctuary, view: SanctuaryView): string {
  return pages[tab](sanctuary, view);
}
