/*
 * Has the player type a character's name before that character is deleted from the realm. Opening
 * stores the character and empties the field; each input then compares the typed name with his and
 * unlocks the button on a match. Submitting sends the id with the typed name, closes the dialog
 * and refreshes the roster. wireDeleteCharacter has to mount the dialog before it can be opened.
 */
import '../../../language/en/onlineScreens';
import { byId } from '../../../../ui/kit/elements';
import { translate } from '../../../language/translate';
import type { Character } from '../../../session/api/records';
import { api } from '../api';
import { input, MessageLine, onClick, onSubmit } from '../forms';
import { button, field, messageLine, mount, submitButton, text } from '../markup';
import { refreshRoster } from './characterSelect';

const MARKUP = `<dialog id="delete-character-modal" class="start-modal panel ridge front" aria-labelledby="delete-character-title">
  <form id="delete-character-form">
    ${text('h2', 'deleteCharacter.title', 'id="delete-character-title" class="auth-title"')}
    <p id="delete-character-body" class="auth-hint"></p>
    <span id="delete-character-name" hidden></span>
    ${field({ id: 'delete-character-confirm', kind: 'characterName', label: 'deleteCharacter.confirmLabel' })}
    ${messageLine('id="delete-character-error"')}
    <div class="auth-actions">
      ${button('deleteCharacter.cancel', 'id="btn-cancel-delete-character"')}
      ${submitButton('deleteCharacter.confirm', 'id="btn-confirm-delete-character" disabled', 'btn btn-danger')}
    </div>
  </form>
</dialog>`;

const line = new MessageLine('delete-character-error');
let doomed: Character | null = null;

const modal = () => byId<HTMLDialogElement>('delete-character-modal');
/**
 * NFC joins a letter and a separate accent into one character, so an e followed by a combining
 * acute matches a name stored with é.
 */
const typedName = (): string => input('delete-character-confirm').value.trim().normalize('NFC');

function syncConfirmButton(): void {
  // Case doesn't matter here, yet the name is sent as typed: for Anna, 'anna' unlocks the button
  // and 'anna' goes to the realm.
  const matches = typedName().toLowerCase() === doomed?.name.toLowerCase();
  byId<HTMLButtonElement>('btn-confirm-delete-character').disabled = !matches;
}

async function deleteDoomed(): Promise<void> {
  if (!doomed) return;
  // If the realm refuses, the lines below don't run, and the dialog stays open with the name still
  // in it.
  await api.deleteCharacter(doomed.id, typedName());
  modal().close();
  await refreshRoster();
}

export function openDeleteCharacterModal(character: Character): void {
  doomed = character;
  byId('delete-character-name').textContent = character.name;
  byId('delete-character-body').textContent = translate('deleteCharacter.body', { name: character.name });
  input('delete-character-confirm').value = '';
  // Setting the value from code fires no input event, so the button would keep its state from the
  // last character.
  syncConfirmButton();
  line.clear();
  modal().showModal();
  input('delete-character-confirm').focus();
}

export function wireDeleteCharacter(): void {
  mount(byId('start-screen'), MARKUP);
  input('delete-character-confirm').addEventListener('input', syncConfirmButton);
  onSubmit('delete-character-form', line, deleteDoomed, syncConfirmButton);
  onClick('btn-cancel-delete-character', () => modal().close());
}
