import { soundEffects } from '../../../game/audio/soundEffects';
import { deedTable } from '../../../game/content/deeds/deedTable';
import { contentText } from '../../../game/language/contentText';
import { formatNumber } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import { chatLink } from '../../chat/chatLinks';
import { summarizeDeedUnlocks } from '../../windows/deeds/deedsBook';
import type { Reactions } from './reaction';

const CELEBRATION = 'var(--color-gold-300)';

export const deedReactions = {
  /** A batch is told of as one, by its last. */
  deedUnlocked(event, { hud, batch, banners, announce }) {
    const unlocks = batch.filter((other) => other.type === 'deedUnlocked');
    if (event !== unlocks.at(-1)) return;
    const { logIds, bannerId, titleHintIds, borderHintIds, playSound, retroCount } = summarizeDeedUnlocks(
      unlocks,
      deedTable,
    );
    for (const id of logIds)
      hud.log(translate('hudChrome.deeds.unlockedLine', { deed: chatLink('deed', id) }), CELEBRATION);
    for (const _ of titleHintIds) hud.log(translate('hudChrome.deeds.titleHint'), CELEBRATION);
    for (const _ of borderHintIds) hud.log(translate('hudChrome.deeds.borderHint'), CELEBRATION);
    if (retroCount > 0)
      hud.log(translate('hudChrome.deeds.retroLine', { count: formatNumber(retroCount) }), CELEBRATION);
    if (bannerId) {
      const name = contentText({ kind: 'deed', id: bannerId, field: 'name' });
      banners.show(name, {
        bannerClass: 'deed',
        variant: 'deed',
        subtext: [translate('hudChrome.deeds.unlockedBanner')],
      });
      announce(translate('hudChrome.deeds.unlockedLine', { deed: name }));
    }
    if (playSound) soundEffects.achievement();
    hud.loadedWindow('deeds')?.noteUnlocks(logIds);
  },
} satisfies Partial<Reactions>;
