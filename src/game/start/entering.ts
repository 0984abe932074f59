import { storedClassOf } from '../content/shared/profileClasses';
import { translate } from '../language/translate';
import { LoadProfile } from '../perf/loadProfile';
import { nextPaint } from '../settings/pageHidden';
import type { GameProfile } from '../sim/world/worldContext';
import { showBuildFailure } from './arrival/fatalOverlay';
import { loadingScreen } from './arrival/loadingScreen';
import type { ChosenLook, LocalWorldOptions } from './localWorld';
import { profileWorld } from './profile';
import { showMobilePreflight } from './screens/mobilePreflight';

/** A second click must not build a second world. */
let entering = false;

/** Rules, picture and HUD: most of the game's code, which the start screens don't wait for. */
export const loadGameCode = () => Promise.all([import('./localWorld'), import('./startWorld')]);

/** Counts the games asked for, so that only the last one's land is made ready. */
let preloads = 0;

/** While the player makes or picks his character. Entering reports a failure, should it come again. */
export function preloadGame(profile: GameProfile, { makesWorld = false } = {}): void {
  const preload = ++preloads;
  Promise.all([loadGameCode(), profileWorld(profile)])
    .then(async ([[, { preloadScenery, surveyLand }], { world }]) => {
      if (preload !== preloads) return;
      await preloadScenery(world);
      if (makesWorld && !entering) await surveyLand();
    })
    .catch(() => {});
}

/** Ends in a running world or in the fatal message, never in an endless bar. */
export async function enterWorldOffline(options: LocalWorldOptions, look: ChosenLook): Promise<void> {
  if (entering) return;
  entering = true;
  try {
    await showMobilePreflight();
    const load = new LoadProfile();
    loadingScreen.show(translate('loading.world'));
    const query = new URLSearchParams(location.search);
    const [[{ buildLocalWorld, spawnWishIn }, { startWorld }], profile] = await Promise.all([
      loadGameCode(),
      profileWorld(options.gameProfile ?? 'qel-classic', query),
    ]);
    // Time for the preload to ask for its files: while the page makes the world, it asks for nothing.
    await nextPaint().then(nextPaint);
    load.begin('sim-build');
    const world = buildLocalWorld({ ...profile, ...options, ...spawnWishIn(query) }, look);
    loadingScreen.setPercent(2);
    await startWorld(world, `offline:${storedClassOf(options)}:${options.playerName}`, load);
  } catch (error) {
    entering = false;
    showBuildFailure(error);
  }
}
