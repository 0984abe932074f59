import { soundEffects } from '../../../game/audio/soundEffects';
import { deedTable } from '../../../game/content/deeds/deedTable';
import { pagesHolding, relicPagesById } from '../../../game/content/deeds/relics';
import { own } from '../../../game/content/shared/records';
import { contentText } from '../../../game/language/contentText';
import { formatNumber } from '../../../game/language/format';
import { type TextKey, translate } from '../../../game/language/translate';
import { chatLink } from '../../chat/chatLinks';
import { summarizeDeedUnlocks } from '../../windows/deeds/deedsBook';
import { relicName } from '../../windows/reliquary/relicWords';
import { summarizeReliquaryUnlocks } from '../../windows/reliquary/reliquaryModel';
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
  reliquaryUnlock(event, { hud, batch, banners }) {
    const unlocks = batch.filter((other) => other.type === 'reliquaryUnlock');
    if (event !== unlocks.at(-1)) return;
    const { logs, curatorRank, illuminatedPageId, playSound } = summarizeReliquaryUnlocks(unlocks);
    for (const id of logs) {
      const kind = (['item', 'mark', 'title', 'mount'] as const).find((each) => pagesHolding(each, id).length > 0);
      if (kind === 'item')
        hud.log(translate('hudChrome.reliquary.unlockToast', { name: chatLink('item', id) }), CELEBRATION);
      else if (kind)
        hud.log(translate('hudChrome.reliquary.unlockToast', { name: relicName({ kind, id }) }), CELEBRATION);
    }
    const page = illuminatedPageId && own(relicPagesById, illuminatedPageId);
    const rank = curatorRank && translate(`hudChrome.reliquary.rank.${curatorRank}` as TextKey);
    if (page) hud.log(translate('hudChrome.reliquary.illuminateToast', { name: page.name }), CELEBRATION);
    if (rank) hud.log(translate('hudChrome.reliquary.rankUpToast', { name: rank }), CELEBRATION);
    const title = rank || (page && translate('hudChrome.reliquary.illuminateBanner', { name: page.name }));
    if (title)
      banners.show(title, { bannerClass: 'deed', variant: 'deed', subtext: [translate('hudChrome.reliquary.title')] });
    if (playSound) soundEffects.achievement();
  },
} satisfies Partial<Reactions>;
