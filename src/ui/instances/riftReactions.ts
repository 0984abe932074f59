import { soundEffects } from '../../game/audio/soundEffects';
import { localizeContentName } from '../../game/language/contentNames';
import { translate } from '../../game/language/translate';
import type { Reactions } from '../hud/events/reaction';

/** The world's own lines tell everybody else who has won. */
export const riftReactions = {
  riftState({ active, name, floorIndex, floorCount }, { hud }) {
    if (!active) return;
    hud.showBanner(localizeContentName(name), [
      translate('hudChrome.riftTracker.floor', { current: floorIndex + 1, total: floorCount }),
    ]);
  },
  riftRaceResult({ outcome, tier, winnerNames }, { hud }) {
    const names = winnerNames.join(', ');
    if (outcome === 'won') hud.showBanner(translate('rifts.race.won'), [translate('rifts.race.rank', { tier })]);
    else hud.showBanner(translate('rifts.race.lost'), names ? [translate('rifts.race.lostTo', { names })] : []);
    if (outcome === 'won') soundEffects.play('ui_achievement');
    else soundEffects.error();
  },
  riftRaceWorld: () => {},
} satisfies Partial<Reactions>;
