/*
 * Runs the panel in which a player makes a new character on the chosen realm. The first opening
 * mounts the markup and builds one CharacterDraft, which later openings use again with the realm's
 * current classes. The draft hands its finished choice to createCharacterFromPanel, which sends it
 * to the realm and goes back to the roster with the new character selected.
 */
import '../../../language/en/onlineScreens';
import { byId } from '../../../../ui/kit/elements';
import { CharacterDraft, type DraftedCharacter } from '../../screens/characterDraft';
import { showStartPanel } from '../../screens/panels';
import { api } from '../api';
import { input, MessageLine, onClick, whileBusy } from '../forms';
import { button, LONGEST, mountPanel, text } from '../markup';
import { openRoster } from './characterSelect';
import { realmClasses } from './realmClasses';

const MARKUP = `<section id="charcreate-panel" class="start-panel stage-panel make-character" hidden>
  ${text('h2', 'auth.createCharacter')}
  <div class="mini-class-row" role="group" data-i18n-aria="auth.class"></div>
  <aside id="charcreate-class-details" class="class-details"></aside>
  <div id="charcreate-preview-container" class="preview"></div>
  <div id="online-skin-row" class="skin-row"></div>
  <div id="charcreate-appearance" class="look-editor"></div>
  <div class="name-field">
    ${text('label', 'auth.name', 'for="new-char-name"')}
    <input id="new-char-name" class="field" maxlength="${LONGEST.characterName}" autocomplete="off" spellcheck="false"
      aria-describedby="charselect-error">
  </div>
  <p id="charselect-error" class="field-error" role="alert"></p>
  ${button('auth.create', 'id="btn-create-char"', 'btn btn-primary')}
  ${button('auth.back', 'id="btn-charcreate-back"', 'btn back')}
</section>`;

const line = new MessageLine('charselect-error');
let draft: CharacterDraft | null = null;

function createCharacterFromPanel({ name, profileClass, skin, look, helmShown }: DraftedCharacter): Promise<void> {
  return whileBusy(byId<HTMLButtonElement>('btn-create-char'), line, async () => {
    // The draft tells whether the helm is shown, the realm wants to know whether it is hidden:
    // helmShown true goes out as false.
    const { id } = await api.createCharacter(name, profileClass, skin, look, !helmShown);
    // Reached only when the realm has accepted him, so a refused name stays in the field to be
    // altered.
    input('new-char-name').value = '';
    openRoster((character) => character.id === id);
  });
}

export async function openCharacterCreation(): Promise<void> {
  const classes = await realmClasses();
  // The draft also tells whether the panel is mounted, so markup and listener are added once.
  if (!draft) {
    mountPanel(MARKUP);
    draft = new CharacterDraft('#charcreate-panel', createCharacterFromPanel);
    onClick('btn-charcreate-back', () => showStartPanel('#charselect-panel', byId('btn-new-character')));
  }
  draft.open(classes);
}
