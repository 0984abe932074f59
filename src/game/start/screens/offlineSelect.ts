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

/**
 * Another game that can't be had is said so, and leaves the classic one ready to play. Until its classes are there nobody
 * can set out: a quick hand would enter the game that stood there before.
 */
async function offerClassesOf(profile: GameProfile, made: CharacterDraft): Promise<void> {
  const choice = ++choices;
  const games = within(byId('offline-select'), '.game-choice');
  const start = byId<HTMLButtonElement>('btn-start-offline');
  markGame(games, profile);
  start.disabled = made.profile !== profile;
  preloadGame(profile, { makesWorld: true });
  try {
    const classes = await classCatalogOf(profile);
    if (choice === choices && made.profile !== profile) made.offer(classes);
    if (choice === choices) start.disabled = false;
    // Its rules come while a character is made.
    await profileWorld(profile);
  } catch (error) {
    console.warn('The other game could not be loaded', error);
    if (choice !== choices) return;
    markGame(games, 'qel-classic');
    made.offer(classicClasses, translate('auth.game.notLoaded'));
    start.disabled = false;
  }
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
    draft = made;
  }
  void openWithClasses(draft, rememberedProfile());
}

/** Never with another game's: a quick hand would enter the wrong one. */
async function openWithClasses(made: CharacterDraft, profile: GameProfile): Promise<void> {
  made.open(profile === 'qel-classic' ? classicClasses : await classCatalogOf(profile).catch(() => classicClasses));
  byId<HTMLButtonElement>('btn-start-offline').disabled = false;
  await offerClassesOf(profile, made);
}
