import { byId, within } from '../../../ui/kit/elements';
import { translate } from '../../language/translate';
import type { GameProfile } from '../../sim/world/worldContext';
import { enterWorldOffline, preloadGame } from '../entering';
import { profileWorld, rememberedProfile, rememberProfile } from '../profile';
import { CharacterDraft, type DraftedCharacter } from './characterDraft';
import { classCatalogOf } from './classCatalog';
import { classicClasses } from './classicClasses';
import { buildGameChoice, markGame } from './gameChoice';
import { leaveStartScreens } from './leaving';
import { showStartPanel } from './panels';

let draft: CharacterDraft | null = null;
/** Counts the choices of a game, so that only the last one's classes are shown. */
let choices = 0;

function startOfflineFromPanel({ name, playerClass, profileClass, profile, ...look }: DraftedCharacter): void {
  byId<HTMLButtonElement>('btn-start-offline').disabled = true;
  leaveStartScreens();
  const playerClassKal7 = profileClass === playerClass ? undefined : profileClass;
  void enterWorldOffline({ playerClass, playerClassKal7, playerName: name, gameProfile: profile }, look);
}

/** Another game that can't be had is said so, and leaves the classic one ready to play. */
async function offerClassesOf(profile: GameProfile, made: CharacterDraft): Promise<void> {
  const choice = ++choices;
  const enter = byId<HTMLButtonElement>('btn-start-offline');
  const games = within(byId('offline-select'), '.game-choice');
  markGame(games, profile);
  enter.disabled = profile !== made.profile;
  if (!enter.disabled) return;
  // Its rules come along, so that nobody makes a character in vain.
  const classes = await Promise.all([classCatalogOf(profile), profileWorld(profile)]).then(
    ([catalog]) => catalog,
    (error) => void console.warn('The other game could not be loaded', error),
  );
  if (choice !== choices) return;
  made.offer(classes ?? classicClasses, classes ? '' : translate('auth.game.notLoaded'));
  if (!classes) markGame(games, 'qel-classic');
  enter.disabled = false;
}

export function openOfflineSelect(): void {
  const panel = document.getElementById('offline-select');
  if (!panel) return;
  if (!draft) {
    const made = new CharacterDraft('#offline-select', startOfflineFromPanel);
    const choose = (profile: GameProfile) => {
      rememberProfile(profile);
      void offerClassesOf(profile, made);
    };
    within(panel, '.mini-class-row').before(buildGameChoice(choose));
    within(panel, '.back').addEventListener('click', () => showStartPanel('#mode-select', byId('btn-play')));
    preloadGame();
    draft = made;
  }
  draft.open(classicClasses);
  void offerClassesOf(rememberedProfile(), draft);
}
