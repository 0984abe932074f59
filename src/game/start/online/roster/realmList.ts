/*
 * Lists the realms, shows how busy each one is, and points the API client at the one chosen.
 * openRealms either goes straight to the realm of the resume marker or hands its list to
 * renderRealmList, which has fillRealmList draw the rows. A row starts with a placeholder badge,
 * which fillStatus overwrites when that realm answers. Choosing ends in chooseRealm, which sets up
 * the client before it opens the roster, since the roster reads from the client at once.
 */
import '../../../language/en/onlineScreens';
import { byId, makeElement, within } from '../../../../ui/kit/elements';
import { own } from '../../../content/shared/records';
import { formatNumber } from '../../../language/format';
import { registerRelocalizer } from '../../../language/page';
import { type TextKey, translate, translatePlural } from '../../../language/translate';
import type { Realm, RealmList, RealmStatus } from '../../../session/api/records';
import type { GameProfile } from '../../../sim/world/worldContext';
import { readResumeMarker } from '../../arrival/resumeMarker';
import { showStartPanel } from '../../screens/panels';
import { api } from '../api';
import { onClick } from '../forms';
import { button, mountPanel, text } from '../markup';
import { openRoster } from './characterSelect';

const REALM_TYPES: Record<string, TextKey> = {
  Normal: 'realmTypes.normal',
  PvP: 'realmTypes.pvp',
  RP: 'realmTypes.rp',
  'RP-PvP': 'realmTypes.rpPvp',
};
const GAMES = {
  'qel-classic': 'auth.game.classic',
  'kal7-gameplay-port': 'auth.game.kal7',
} as const satisfies Record<GameProfile, TextKey>;
/** Players from which a realm counts as such. */
const CROWD = { high: 80, medium: 15 };

const MARKUP = `<section id="realm-panel" class="start-panel auth-panel panel" hidden>
  ${text('h2', 'auth.realmList', 'class="auth-title"')}
  <div id="realm-list">${text('p', 'auth.loadingRealms', 'class="list-note"')}</div>
  <div class="auth-actions">${button('auth.back', 'id="btn-realm-back"')}</div>
</section>`;

export interface RealmPopulation {
  labelKey: TextKey;
  tipKey: TextKey;
  cls: 'offline' | 'full' | 'high' | 'med' | 'low';
}

/**
 * The order of the tests decides: offline beats any count, and full beats the fixed thresholds.
 * With a cap of 50, 50 players make the realm full though 80 is far off. A cap of 0 never counts
 * as full, so there 90 players are high, 15 medium and 14 low.
 */
export function realmPopulation(online: boolean, players: number, cap: number): RealmPopulation {
  if (!online) return { labelKey: 'realm.offline', tipKey: 'realm.popTipOffline', cls: 'offline' };
  if (cap > 0 && players >= cap) return { labelKey: 'realm.full', tipKey: 'realm.popTipFull', cls: 'full' };
  if (players >= CROWD.high) return { labelKey: 'realm.high', tipKey: 'realm.popTipHigh', cls: 'high' };
  if (players >= CROWD.medium) return { labelKey: 'realm.medium', tipKey: 'realm.popTipMedium', cls: 'med' };
  return { labelKey: 'realm.low', tipKey: 'realm.popTipLow', cls: 'low' };
}

export const listNote = (key: TextKey): HTMLElement => makeElement('p', { class: 'list-note' }, translate(key));
export const populationBadge = (): HTMLElement => makeElement('span', { class: 'realm-pop offline' }, '-');

/** Asks a realm how it is, and writes the answer into its row's badge. */
export async function fillStatus(row: HTMLElement, realm: Realm): Promise<RealmStatus> {
  const status = await api.realmStatus(realm.url, realm.profile);
  const { labelKey, tipKey, cls } = realmPopulation(status.online, status.players, status.cap);
  const badge = within(row, '.realm-pop');
  // The whole class is assigned, which also removes the placeholder's 'offline' or the level of an
  // earlier answer.
  badge.className = `realm-pop ${cls}`;
  badge.textContent = translate(labelKey);
  badge.title = translate(tipKey);
  badge.setAttribute('aria-label', badge.title);
  row.classList.toggle('offline', !status.online);
  return status;
}

/**
 * Without a characterId no id matches, and the roster selects its first character.
 */
export function chooseRealm({ name, url, profile }: Realm, characterId?: number): void {
  api.realm = name;
  api.base = url;
  api.profile = profile;
  openRoster(({ id }) => id === characterId);
}

function realmRow(realm: Realm, characters: number): HTMLElement {
  // A type that isn't in the table is shown just as the realm sent it.
  const typeKey = own(REALM_TYPES, realm.type);
  const row = makeElement(
    'button',
    { type: 'button', class: 'realm-row', 'data-name': realm.name, 'data-url': realm.url },
    makeElement(
      'span',
      { class: 'realm-head' },
      makeElement('b', { class: 'realm-name' }, realm.name),
      makeElement('span', { class: 'realm-recommended', hidden: '' }, translate('realm.recommended')),
    ),
    populationBadge(),
    makeElement(
      'span',
      { class: 'realm-facts' },
      makeElement('span', { class: 'realm-sub' }, translate('realm.checkingStatus')),
      characters > 0 ? makeElement('span', {}, translatePlural('characterCount', characters)) : '',
    ),
    makeElement(
      'span',
      { class: 'realm-type' },
      `${translate(GAMES[realm.profile])} · ${typeKey ? translate(typeKey) : realm.type}`,
    ),
  );
  row.addEventListener('click', () => chooseRealm(realm));
  return row;
}

export async function fillRealmList({ realms, characters }: RealmList): Promise<void> {
  const rows = realms.map((realm) => realmRow(realm, own(characters, realm.name) ?? 0));
  byId('realm-list').replaceChildren(...(rows.length > 0 ? rows : [listNote('realm.noRealms')]));
  // Shared by all the answers, in whatever order they come. Infinity lets the first online realm
  // in; after that only a smaller count replaces it, so of two realms with 12 players the one that
  // answered first stays.
  const quietest = { row: null as HTMLElement | null, players: Infinity };
  // The realms are asked side by side, and each row is filled as its own answer arrives; a slow
  // realm holds back only the recommendation.
  const answers = rows.map(async (row, index) => {
    const { online, players } = await fillStatus(row, realms[index]);
    const count = formatNumber(players);
    within(row, '.realm-sub').textContent = online ? translate('realm.onlineNow', { count }) : translate('realm.down');
    if (online && players < quietest.players) Object.assign(quietest, { row, players });
  });
  await Promise.all(answers);
  // With no realm online the row is still null, and none is recommended.
  if (quietest.row) within(quietest.row, '.realm-recommended').hidden = false;
}

/**
 * Without a list, the panel appears at once with a loading note while the realms are fetched. With
 * one, it appears after the rows are in place, so that one of them can be handed to
 * showStartPanel.
 */
export async function renderRealmList(given?: RealmList): Promise<void> {
  const list = byId('realm-list');
  if (!given) {
    list.replaceChildren(listNote('realm.loading'));
    showStartPanel('#realm-panel', byId('btn-realm-back'));
  }
  // Deliberately not awaited yet: fillRealmList puts its rows into the page before it first waits,
  // so they can be queried below while the statuses are still coming in.
  const filled = fillRealmList(given ?? (await api.realms()));
  if (given) {
    const rows = [...list.querySelectorAll('button')];
    // A realm where the player has characters comes first, then the top row, and the back button
    // when there are no realms.
    const home = rows.find(({ dataset }) => own(given.characters, dataset.name ?? ''));
    showStartPanel('#realm-panel', home ?? rows[0] ?? byId('btn-realm-back'));
  }
  await filled;
}

/** Whoever was in the world a moment ago finds his realm chosen and his character selected. */
export async function openRealms(): Promise<void> {
  const list = await api.realms();
  const marker = readResumeMarker();
  // With no marker the name sought is undefined, which matches no realm, so the list is shown.
  const resumed = list.realms.find(({ name }) => name === marker?.realm);
  if (resumed) chooseRealm(resumed, marker?.characterId);
  else void renderRealmList(list);
}

export function wireRealmList(): void {
  mountPanel(MARKUP);
  onClick('btn-realm-back', () => showStartPanel('#mode-select', byId('btn-play')));
  // The rows carry text that is already translated, so a visible list is fetched and built again
  // in the new language.
  registerRelocalizer('realm-list', () => {
    if (!byId('realm-panel').hidden) void api.realms().then(fillRealmList);
  });
}
