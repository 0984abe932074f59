import { byId, within } from '../../../ui/kit/elements';
import { enterWorldOffline, preloadGame } from '../entering';
import { CharacterDraft, type DraftedCharacter } from './characterDraft';
import { leaveStartScreens } from './leaving';
import { showStartPanel } from './panels';

let draft: CharacterDraft | null = null;

function startOfflineFromPanel({ name, playerClass, ...look }: DraftedCharacter): void {
  byId<HTMLButtonElement>('btn-start-offline').disabled = true;
  leaveStartScreens();
  void enterWorldOffline({ playerClass, playerName: name }, look);
}

export function openOfflineSelect(): void {
  const panel = document.getElementById('offline-select');
  if (!panel) return;
  if (!draft) {
    draft = new CharacterDraft('#offline-select', startOfflineFromPanel);
    within(panel, '.back').addEventListener('click', () => showStartPanel('#mode-select', byId('btn-play')));
    preloadGame();
  }
  byId<HTMLButtonElement>('btn-start-offline').disabled = false;
  draft.open();
}
