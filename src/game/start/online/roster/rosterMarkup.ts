/*
 * Supplies the roster panel's markup and builds the row for each character. ROSTER_MARKUP is one
 * string that wireCharacterSelect mounts; the roster's other modules then find its elements by id,
 * so an id changed here has to change there too. characterRow is called again at every redraw and
 * leaves the marking of the selected row to characterSelect.
 */
import '../../../language/en/onlineScreens';
import { setCrestImage } from '../../../../icons/crests';
import { makeElement } from '../../../../ui/kit/elements';
import { contentText } from '../../../language/contentText';
import { type TextKey, translate } from '../../../language/translate';
import { button, messageLine, text } from '../markup';
import type { RosterCharacter } from './rosterModel';

const CREST_PIXELS = 96;

/**
 * Apart from the caption, the arguments are whole attributes, such as 'id="cs-sort-btn"', and go
 * into the tags as they are. The caption serves twice, as the visible label and as the name of the
 * listbox for screen readers. The menu starts closed, which both aria-expanded and hidden express.
 */
function menu(caption: TextKey, trigger: string, value: string, list: string): string {
  return `<div class="cs-menu">
    <button type="button" ${trigger} class="field" aria-haspopup="listbox" aria-expanded="false">
      ${text('small', caption)}<b ${value}></b><i data-icon="chevron"></i>
    </button>
    <div ${list} class="mode-list panel" role="listbox" data-i18n-aria="${caption}" hidden></div>
  </div>`;
}

/**
 * Built once, when the module loads and no user or realm is known yet, so their places are left
 * empty for openRoster to fill. The redesign panel starts hidden beside the news, and RerollDialog
 * swaps the two.
 */
export const ROSTER_MARKUP = `<section id="charselect-panel" class="start-panel stage-panel" hidden>
  <div class="cs-roster panel">
    <h2 id="charselect-title">${text('span', 'auth.characters')} <span id="charselect-user"></span></h2>
    <div class="cs-menus">
      ${menu('auth.realm', 'id="btn-change-realm"', 'id="charselect-realm"', 'id="cs-realm-menu"')}
      ${menu('character.sortBy', 'id="cs-sort-btn"', 'id="cs-sort-current"', 'id="cs-sort-menu"')}
    </div>
    <div id="char-list" role="listbox" aria-labelledby="charselect-title"></div>
    ${messageLine('id="charselect-status"')}
    <div class="cs-actions">
      ${button('auth.newCharacter', 'id="btn-new-character"')}
      ${button('character.redesign', 'id="btn-redesign-character"')}
      <button type="button" id="btn-delete-character" class="btn" data-icon="trash" data-i18n-aria="character.delete"></button>
    </div>
  </div>
  <div id="online-preview-container" class="preview"></div>
  <p id="charselect-preview-name" class="on-world"></p>
  <div id="charselect-side">
    <aside id="charselect-news" class="panel">
      ${text('h2', 'news.title')}
      <div id="charselect-news-feed" class="news-feed" tabindex="0">${text('p', 'news.loading', 'class="list-note"')}</div>
    </aside>
  </div>
  <div id="charselect-reroll" class="panel" role="dialog" aria-labelledby="charselect-reroll-title" hidden>
    <h2 id="charselect-reroll-title"></h2>
    <div id="charselect-reroll-skins" class="skin-row"></div>
    <div id="charselect-reroll-host" class="look-editor"></div>
    ${messageLine('id="charselect-reroll-error"')}
    <div class="auth-actions">
      ${button('character.redesignCancel', 'id="btn-reroll-cancel"')}
      ${button('character.redesignSave', 'id="btn-reroll-save"', 'btn btn-primary')}
    </div>
  </div>
  ${button('auth.back', 'id="btn-charselect-back"', 'btn back')}
  ${button('auth.enterWorld', 'id="btn-charselect-enter" disabled', 'btn btn-primary')}
</section>`;

/**
 * The class char-row and data-id are what characterSelect goes by to find the rows and mark the
 * selected one; without them no row could be chosen.
 */
export function characterRow(character: RosterCharacter): HTMLElement {
  const { id, name, level, skin, zoneId, zoneName, online, choice } = character;
  // The alt text is empty because the class is written out in the row, and a screen reader would
  // otherwise read it twice.
  const crest = makeElement('img', { class: 'icon', alt: '' });
  setCrestImage(crest, `class_${character.class}`, CREST_PIXELS);
  // The name key of the matched class choice comes first; without a choice the key is made from
  // the class itself, so 'mage' would give 'classes.mage'.
  const className = translate(choice?.name ?? `classes.${character.class}`);
  // The realm's own zone name wins, then the one looked up by zone id. With neither, the empty
  // string makes the row leave out the place further down.
  const place = zoneName ?? (zoneId ? contentText({ kind: 'zone', id: zoneId, field: 'name' }) : '');
  return makeElement(
    'div',
    { class: 'char-row', role: 'option', 'data-id': `${id}`, 'data-class': character.class, 'data-skin': `${skin}` },
    crest,
    makeElement('b', { class: 'char-name' }, name),
    online ? makeElement('span', { class: 'char-online' }, translate('character.inWorld')) : '',
    makeElement(
      'span',
      { class: 'char-facts' },
      makeElement('span', {}, translate('character.levelClass', { level, className })),
      place && makeElement('span', { class: 'char-place' }, place),
    ),
  );
}
