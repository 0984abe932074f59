/*
 * Keeps the roster of the chosen realm: it fetches the characters, draws them sorted, and tracks
 * which one is selected. openRoster empties the panel and starts refreshRoster, whose answer goes
 * through renderRoster to select, and select brings rows, buttons and preview into line. The state
 * lives in the module's variables, and a request counter drops answers that have been overtaken.
 * While the redesign dialog is open it owns the preview, and entering the world is refused.
 * wireCharacterSelect has to run before all of this.
 */
import '../../../language/en/onlineScreens';
import { byId } from '../../../../ui/kit/elements';
import { tabKeyTarget } from '../../../../ui/kit/tabs';
import { markText, registerRelocalizer } from '../../../language/page';
import { translate } from '../../../language/translate';
import type { Character } from '../../../session/api/records';
import { isAuthFailure } from '../../../session/api/request';
import { preloadGame } from '../../entering';
import { type Figure, panelPreview } from '../../screens/panelPreview';
import { onPanelShown, showStartPanel } from '../../screens/panels';
import { api } from '../api';
import { enterWorldOnline } from '../enterWorldOnline';
import { MessageLine, onClick, whileBusy } from '../forms';
import { mountPanel } from '../markup';
import { fillNewsFeed } from '../news';
import { handleSessionEnded } from '../signedIn';
import { openCharacterCreation } from './characterCreation';
import { openDeleteCharacterModal } from './deleteCharacter';
import { realmClasses } from './realmClasses';
import { listNote, renderRealmList } from './realmList';
import { RerollDialog } from './rerollDialog';
import { characterRow, ROSTER_MARKUP } from './rosterMarkup';
import { currentSortMode, wireRealmMenu, wireSortMenu } from './rosterMenus';
import {
  enterButtonState,
  figureOf,
  newcomerFigure,
  type RosterCharacter,
  sortCharacters,
  withChoice,
} from './rosterModel';

/** Somebody who has just left is still in the world for a moment; the roster looks again until he has gone. */
const IN_WORLD_RECHECK_MS = 5000;

const line = new MessageLine('charselect-status');
let characters: RosterCharacter[] = [];
let selected: RosterCharacter | null = null;
/** Not before the list is there: he would flash up before the player's own. */
let newcomer: Figure | null = null;
let reroll: RerollDialog;
/** Counts the requests, so that the answer of an earlier one is dropped. */
let requests = 0;
let recheck: ReturnType<typeof setTimeout> | undefined;

const rows = (): HTMLElement[] => [...byId('char-list').querySelectorAll<HTMLElement>('.char-row')];
const buttonOf = (id: string) => byId<HTMLButtonElement>(id);

function syncEnterWorldButton(): void {
  const enter = buttonOf('btn-charselect-enter');
  const { kind, labelKey, titleKey } = enterButtonState(selected);
  enter.disabled = kind === 'disabled';
  markText(enter, labelKey);
  if (titleKey) {
    enter.dataset.i18nTitle = titleKey;
    enter.title = translate(titleKey);
  } else for (const name of ['title', 'data-i18n-title']) enter.removeAttribute(name);
}

/**
 * With nobody selected the newcomer stands on the stage without a name; with no newcomer either,
 * the stage is hidden. A change made while the panel is hidden reaches the preview later, through
 * the onPanelShown hook.
 */
function showSelected(): void {
  const stage = byId('online-preview-container');
  const figure = selected ? figureOf(selected) : newcomer;
  stage.hidden = !figure;
  byId('charselect-preview-name').textContent = selected?.name ?? '';
  if (figure && !byId('charselect-panel').hidden) panelPreview.show(stage, figure);
}

/**
 * The only place that assigns the selection, so list, buttons and preview can't disagree. Null
 * clears it.
 */
function select(character: RosterCharacter | null): void {
  // Ids are compared, not objects, because a refresh may bring a new object for the same
  // character, and the periodic recheck must not close a redesign that is under way.
  if (character?.id !== selected?.id) reroll.close(false);
  selected = character;
  for (const row of rows()) {
    // Data attributes are strings, so id 7 is compared as '7'. Without a character this becomes
    // 'undefined', which is no row's id.
    const isHis = row.dataset.id === String(character?.id);
    row.classList.toggle('sel', isHis);
    row.setAttribute('aria-selected', String(isHis));
    // Tab stops at the selected row alone; the keydown handler in wireList moves on from there.
    row.tabIndex = isHis ? 0 : -1;
    if (isHis) row.scrollIntoView({ block: 'nearest' });
  }
  for (const change of ['btn-redesign-character', 'btn-delete-character'].map(buttonOf)) {
    change.disabled = !character || character.online;
    change.title = character?.online ? translate('character.notWhileInWorld') : '';
  }
  syncEnterWorldButton();
  // An open redesign is trying a look on in the preview, and showing the stored one would wipe
  // that out.
  if (!reroll.isOpen) showSelected();
}

/**
 * Keeps the selected character by his id unless told otherwise, then falls back to the first, then
 * to nobody. The sorted array replaces the old one because wireList takes a row's index as an
 * index into it.
 */
function renderRoster(prefer = (character: Character) => character.id === selected?.id): void {
  const list = byId('char-list');
  // Asked before the rows are replaced, since a removed element loses the focus.
  const hadFocus = list.contains(document.activeElement);
  characters = sortCharacters(characters, currentSortMode());
  list.replaceChildren(...(characters.length > 0 ? characters.map(characterRow) : [listNote('character.none')]));
  buttonOf('btn-new-character').classList.toggle('btn-primary', characters.length === 0);
  select(characters.find(prefer) ?? characters.at(0) ?? null);
  if (hadFocus) focusRoster();
}

function focusRoster(): void {
  (byId('char-list').querySelector<HTMLElement>('.sel') ?? byId('btn-new-character')).focus({ preventScroll: true });
}

/**
 * Calls may overlap, and only the latest counts: if request 4 is still waiting when 5 starts, the
 * answer to 4 finds the counter at 5 and is dropped, whether it succeeded or failed. Clearing the
 * timer first leaves at most one recheck pending.
 */
export async function refreshRoster(prefer?: (character: Character) => boolean): Promise<void> {
  const request = ++requests;
  clearTimeout(recheck);
  try {
    const [listed, classes] = await Promise.all([api.listCharacters(), realmClasses()]);
    if (request !== requests) return;
    characters = listed.map((character) => withChoice(character, classes));
    newcomer = newcomerFigure(classes);
    line.clear();
    renderRoster(prefer);
  } catch (error) {
    if (request !== requests) return;
    if (isAuthFailure(error)) return handleSessionEnded();
    // Rows from an earlier answer stay when a later request fails; only a note standing in their
    // place is removed.
    if (characters.length === 0) byId('char-list').replaceChildren();
    line.fail(error);
  }
  // A failure gets here too, so one lost answer doesn't end the rechecks while somebody is still
  // listed as in the world.
  if (!characters.some(({ online }) => online)) return;
  // A hidden panel lets the chain of rechecks end; the next openRoster begins a new one.
  recheck = setTimeout(() => byId('charselect-panel').hidden || refreshRoster(), IN_WORLD_RECHECK_MS);
}

/** `prefer` picks who is selected; else it is the first. */
export function openRoster(prefer?: (character: Character) => boolean): void {
  // The realm and profile must be set in the API client by now. The old characters go before the
  // request starts, so none from another realm can be redesigned or deleted while the answer is on
  // its way.
  characters = [];
  newcomer = null;
  byId('char-list').replaceChildren(listNote('character.loading'));
  select(null);
  byId('charselect-user').textContent = api.username;
  byId('charselect-realm').textContent = api.realm;
  showStartPanel('#charselect-panel', byId('char-list'));
  void refreshRoster(prefer);
  void fillNewsFeed(byId('charselect-news-feed'));
  void import('../links/linkGroups').then(({ refreshLinkGroups }) => refreshLinkGroups());
  preloadGame(api.profile);
}

function renameSelected(character: Character): void {
  import('./renameCharacter')
    .then((dialog) => dialog.openRenameCharacterModal(character, () => void refreshRoster()))
    .catch((error) => line.fail(error));
}

/**
 * Serves the button, the double click and the Enter key. A character who must be renamed gets the
 * dialog instead; a successful rename only refreshes the roster, and the player then enters by
 * himself.
 */
function enterWithSelected(): void {
  if (!selected || reroll.isOpen) return;
  if (selected.mustRename) {
    renameSelected(selected);
    return;
  }
  // From here on the roster stays as it is: a late answer would wake the button again.
  requests++;
  clearTimeout(recheck);
  enterWorldOnline(selected, buttonOf('btn-charselect-enter')).catch((error) => line.fail(error));
}

function wireList(): void {
  const list = byId('char-list');
  // A click on anything inside a row counts as that row; beside the rows the index is -1 and
  // nothing happens.
  const indexAt = (target: EventTarget | null) => rows().findIndex((row) => row.contains(target as Node));
  // Lets the list take the focus by script without being a Tab stop. If it holds the focus while
  // loading, renderRoster counts that as focus in the list and passes it to the selected row.
  list.tabIndex = -1;
  list.addEventListener('click', ({ target }) => indexAt(target) >= 0 && select(characters[indexAt(target)]));
  // The clicks that precede a double click have already selected the row.
  list.addEventListener('dblclick', ({ target }) => indexAt(target) >= 0 && enterWithSelected());
  list.addEventListener('keydown', (event) => {
    if (event.key === 'Enter') return enterWithSelected();
    const next = tabKeyTarget(event.key, selected ? characters.indexOf(selected) : 0, characters.length, 'both');
    if (next === null || characters.length === 0) return;
    event.preventDefault();
    select(characters[next]);
    focusRoster();
  });
}

export function wireCharacterSelect(): void {
  mountPanel(ROSTER_MARKUP);
  // Comes after mountPanel, because the dialog looks up its panel and buttons as soon as it is
  // constructed.
  reroll = new RerollDialog({
    preview: (figure) => panelPreview.show(byId('online-preview-container'), figure),
    restoreStage: showSelected,
    saveAppearance: (id, look, helmHidden) => api.saveAppearance(id, look, helmHidden),
    refreshRoster,
  });
  wireList();
  wireRealmMenu();
  wireSortMenu(renderRoster);
  onClick('btn-charselect-enter', enterWithSelected);
  onClick('btn-charselect-back', () => renderRealmList());
  onClick('btn-new-character', () => whileBusy(buttonOf('btn-new-character'), line, openCharacterCreation));
  onClick('btn-redesign-character', () => selected && reroll.open(selected));
  onClick('btn-delete-character', () => selected && openDeleteCharacterModal(selected));
  // Coming back to the panel drops an unsaved redesign and draws the stage again.
  onPanelShown('#charselect-panel', () => {
    reroll.close(false);
    showSelected();
  });
  registerRelocalizer('roster', () => {
    if (!byId('charselect-panel').hidden) void refreshRoster();
  });
}
