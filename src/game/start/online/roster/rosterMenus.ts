import '../../../language/en/onlineScreens';
import { byId, makeElement } from '../../../../ui/kit/elements';
import { markText } from '../../../language/page';
import { translate } from '../../../language/translate';
import type { Realm } from '../../../session/api/records';
import { read, write } from '../../../settings/storage';
import { ListMenu } from '../../screens/listMenu';
import { api } from '../api';
import { chooseRealm, fillStatus, listNote, populationBadge } from './realmList';
import { type CharacterSortMode, SORT_MODES } from './rosterModel';

let sortMode = SORT_MODES.find((mode) => mode === read('qel_character_sort')) ?? 'recent';

export const currentSortMode = (): CharacterSortMode => sortMode;

function option(selected: boolean, data: Record<string, string>, ...content: (Node | string)[]): HTMLElement {
  const marks = { class: `realm-row cs-realm-row${selected ? ' sel' : ''}`, 'aria-selected': String(selected) };
  return makeElement('div', { role: 'option', tabindex: '-1', ...marks, ...data }, ...content);
}

function renderSortMenu(): void {
  const options = SORT_MODES.map((mode) =>
    option(mode === sortMode, { 'data-mode': mode }, translate(`character.sort.${mode}`)),
  );
  for (const each of options) each.classList.add('cs-sort-row');
  byId('cs-sort-menu').replaceChildren(...options);
}

export function wireSortMenu(onSort: () => void): void {
  const showMode = () => markText(byId('cs-sort-current'), `character.sort.${sortMode}`);
  showMode();
  new ListMenu({
    trigger: byId('cs-sort-btn'),
    list: byId('cs-sort-menu'),
    onOpen: renderSortMenu,
    onChoose({ dataset }) {
      sortMode = dataset.mode as CharacterSortMode;
      write('qel_character_sort', sortMode);
      showMode();
      onSort();
    },
  });
}

export function wireRealmMenu(): void {
  const list = byId('cs-realm-menu');
  let realms: Realm[] = [];

  async function renderRealmMenu(): Promise<void> {
    list.replaceChildren(listNote('realm.loading'));
    ({ realms } = await api.realms());
    if (!menu.isOpen) return;
    const options = realms.map(({ name, url }) =>
      option(name === api.realm, { 'data-name': name, 'data-url': url }, makeElement('b', {}, name), populationBadge()),
    );
    list.replaceChildren(...(options.length > 0 ? options : [listNote('realm.noRealms')]));
    menu.activateSelected();
    await Promise.all(options.map((row, index) => fillStatus(row, realms[index])));
  }

  const menu = new ListMenu({
    trigger: byId('btn-change-realm'),
    list,
    onOpen: renderRealmMenu,
    onChoose({ dataset }) {
      const realm = realms.find(({ name }) => name === dataset.name);
      if (realm) chooseRealm(realm);
    },
  });
}
