import { soundEffects } from '../../../game/audio/soundEffects';
import { translate } from '../../../game/language/translate';
import { wordParts, wordPop } from '../../contests/fiestaWords';
import type { Reactions } from './reaction';

/** Of a long countdown only these are called out. */
const LAST_SECONDS = 5;
const CONTEST_COLOR = 'var(--chat-system)';

export const contestReactions = {
  // The question itself stands for as long as the world waits for its answer.
  duelRequest: () => {},
  duelCountdown({ seconds }, { hud }) {
    soundEffects.duelCountdownTick();
    hud.showBanner(String(seconds));
  },
  duelStart(_, { hud }) {
    soundEffects.duelStart();
    hud.showBanner(translate('hudChrome.duel.fight'));
  },
  duelEnd({ winnerName, loserName }, { hud, world }) {
    const names = { winner: winnerName, loser: loserName };
    hud.log(translate('hudChrome.duel.result', names), CONTEST_COLOR);
    const { name } = world.player;
    if (name !== winnerName && name !== loserName) return;
    soundEffects.duelEnd();
    hud.showBanner(translate(name === winnerName ? 'hudChrome.duel.won' : 'hudChrome.duel.lost'));
  },
  arenaUnqueued: () => {},
  arenaCountdown({ seconds }, { hud }) {
    hud.loadedWindow('arena')?.close();
    if (seconds > LAST_SECONDS) return;
    soundEffects.duelCountdownTick();
    hud.showBanner(String(seconds));
  },
  arenaStart(_, { hud }) {
    soundEffects.duelStart();
    hud.showBanner(translate('hudChrome.duel.fight'));
  },
  arenaEnd({ won, draw, format, ratingBefore: before, ratingAfter: after }, { hud }) {
    if (won) soundEffects.achievement();
    else soundEffects.arenaLoss();
    const rated = format === '1v1' || format === '2v2';
    const subtext = rated ? [translate('hudChrome.contest.rating', { before, after })] : undefined;
    hud.showBanner(translate(`hudChrome.contest.${draw ? 'draw' : won ? 'won' : 'lost'}`), subtext);
  },
  fiestaWave({ wave, totalWaves: total }, { hud }) {
    soundEffects.fiestaWave();
    hud.showBanner(translate('fiesta.wave', { wave, total }), [translate('fiesta.word.ringclose')]);
  },
  fiestaWord({ flavor, n }) {
    const word = wordParts(flavor, n);
    soundEffects.fiestaWord(word.tier);
    wordPop(word);
  },
  // The score, the cards and the pickups are read from the match itself.
  fiestaScore: () => {},
  augmentChosen: () => {},
  fiestaPowerup: () => {},
} satisfies Partial<Reactions>;
