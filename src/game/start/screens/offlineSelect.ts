import { byId } from '../../../ui/kit/elements';
import { musicPlayer } from '../../audio/music';
import { soundEffects } from '../../audio/soundEffects';
import { translate } from '../../language/translate';
import { enterWorldOffline, loadGameCode } from '../entering';
import { CharacterDraft } from './characterDraft';
import { checkCharacterName } from './characterName';
import { ClassPicker } from './classPicker';
import { showStartPanel } from './panels';
import { titleTheme } from './titleMusic';

let picker: ClassPicker | null = null;

function markNameError(text: string): void {
  const field = byId('char-name');
  byId('offline-error').textContent = text;
  field.classList.toggle('user-invalid-fallback', text !== '');
  field.setAttribute('aria-invalid', String(text !== ''));
  if (text) field.focus();
}

function startOfflineFromPanel(draft: CharacterDraft): void {
  const checked = checkCharacterName(byId<HTMLInputElement>('char-name').value);
  markNameError(checked.ok ? '' : translate(checked.error));
  if (!checked.ok) return;
  byId<HTMLButtonElement>('btn-start-offline').disabled = true;
  // Inside the click, which is when a browser allows sound; never awaited, since a machine may have none.
  soundEffects.init();
  musicPlayer.init();
  titleTheme.fadeOut();
  draft.close();
  const { playerClass, skin, look, helmShown } = draft;
  void enterWorldOffline({ playerClass, playerName: checked.name }, { skin, look, helmShown });
}

function wirePanel(): ClassPicker {
  const panel = byId('offline-select');
  const draft = new CharacterDraft();
  const start = byId('btn-start-offline');
  const name = byId('char-name');
  start.addEventListener('click', () => startOfflineFromPanel(draft));
  name.addEventListener('input', () => markNameError(''));
  name.addEventListener('keydown', (event) => event.key === 'Enter' && !event.isComposing && start.click());
  panel.querySelector('.back')?.addEventListener('click', () => showStartPanel('#mode-select', byId('btn-play')));
  // While the player makes his character. Entering reports a failure, should it come again.
  loadGameCode()
    .then(([, { preloadScenery }]) => preloadScenery())
    .catch(() => {});
  return new ClassPicker(panel.querySelector('.mini-class-row') as Element, (playerClass) =>
    draft.chooseClass(playerClass),
  );
}

export function openOfflineSelect(): void {
  picker ??= wirePanel();
  picker.select('warrior');
  byId<HTMLButtonElement>('btn-start-offline').disabled = false;
  showStartPanel('#offline-select', document.querySelector<HTMLElement>('#offline-select .mini-class.sel'));
}
