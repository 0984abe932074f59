// For a character who stays out of the world until he has another name.
import '../../../language/en/onlineScreens';
import { byId } from '../../../../ui/kit/elements';
import { translate } from '../../../language/translate';
import type { Character } from '../../../session/api/records';
import { drawName } from '../../screens/drawnName';
import { api } from '../api';
import { input, MessageLine, onClick, onSubmit } from '../forms';
import { button, field, messageLine, mount, submitButton, text } from '../markup';

const DICE =
  '<button type="button" id="btn-draw-name" class="x-btn" data-icon="dice" data-i18n-aria="auth.drawName"></button>';
const MARKUP = `<dialog id="rename-character-modal" class="start-modal panel ridge front" aria-labelledby="rename-character-title">
  <form id="rename-character-form">
    ${text('h2', 'renameCharacter.title', 'id="rename-character-title" class="auth-title"')}
    <p id="rename-character-body" class="auth-hint"></p>
    ${field({ id: 'rename-character-name', kind: 'characterName', label: 'renameCharacter.name', inside: DICE })}
    ${messageLine('id="rename-character-error"')}
    <div class="auth-actions">
      ${button('deleteCharacter.cancel', 'id="btn-cancel-rename-character"')}
      ${submitButton('renameCharacter.title', 'id="btn-confirm-rename-character"', 'btn btn-primary')}
    </div>
  </form>
</dialog>`;

const line = new MessageLine('rename-character-error');
/**
 * Set at each opening and kept after closing; the submit handler and the dice button, which are
 * wired only once, learn from it whose dialog this is.
 */
let renamed: { character: Character; whenDone: () => void } | null = null;

const modal = () => byId<HTMLDialogElement>('rename-character-modal');

async function rename(): Promise<void> {
  if (!renamed) return;
  // Taken before the request, so a dialog opened for somebody else in the meantime can't change
  // whose callback runs.
  const { character, whenDone } = renamed;
  // A refused name throws here: the dialog stays open, and whenDone isn't called.
  await api.renameCharacter(character.id, input('rename-character-name').value.trim());
  modal().close();
  whenDone();
}

function wire(): void {
  mount(byId('start-screen'), MARKUP);
  onSubmit('rename-character-form', line, rename);
  onClick('btn-cancel-rename-character', () => modal().close());
  onClick('btn-draw-name', () => {
    // The drawn name only fills the field; nothing is sent until the form is submitted. Without a
    // stored gender, 'male' is passed.
    input('rename-character-name').value = drawName(renamed?.character.appearance?.gender ?? 'male');
  });
}

export function openRenameCharacterModal(character: Character, whenDone: () => void): void {
  // The module is loaded on demand, so the first opening mounts the dialog itself. Wiring it again
  // would put a second set of the same ids into the page.
  if (!document.getElementById('rename-character-modal')) wire();
  renamed = { character, whenDone };
  byId('rename-character-body').textContent = translate('renameCharacter.body', { name: character.name });
  input('rename-character-name').value = '';
  line.clear();
  modal().showModal();
  // Comes after showModal, because a field in a closed dialog isn't rendered and can't take the
  // focus.
  input('rename-character-name').focus();
}
