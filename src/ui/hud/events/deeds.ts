import { soundEffects } from '../../../game/audio/soundEffects';
import { deedTable } from '../../../game/content/deeds/deedTable';
import { relicNamed, relicPagesById, TOP_CURATOR_RANK } from '../../../game/content/deeds/relics';
import { weaponSkinsById } from '../../../game/content/items/weaponSkins';
import { own } from '../../../game/content/shared/records';
import { titleName } from '../../../game/language/communityText';
import { contentText } from '../../../game/language/contentText';
import { formatNumber } from '../../../game/language/format';
import { type TextKey, translate, translatePlural } from '../../../game/language/translate';
import { chatLink, WHOLE_RELIQUARY } from '../../chat/chatLinks';
import { summarizeDeedUnlocks } from '../../windows/deeds/deedsBook';
import { pageName, relicName } from '../../windows/reliquary/relicWords';
import { summarizeReliquaryUnlocks } from '../../windows/reliquary/reliquaryUnlocks';
import type { EventStage, Reactions } from './reaction';

const CELEBRATION = 'var(--color-gold-300)';
const deedName = (id: string) => contentText({ kind: 'deed', id, field: 'name' });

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
    for (const id of titleHintIds)
      hud.log(translate('hudChrome.deeds.unlockedTitleHint', { title: titleName(id) }), CELEBRATION);
    for (const id of borderHintIds)
      hud.log(translate('hudChrome.deeds.unlockedBorderHint', { name: deedName(id) }), CELEBRATION);
    if (retroCount > 0) {
      const summary = translatePlural('deedsRetroSummary', retroCount, { count: formatNumber(retroCount) });
      hud.log(summary, CELEBRATION);
      announce(summary);
    }
    if (bannerId) {
      const name = deedName(bannerId);
      banners.show(name, {
        bannerClass: 'deed',
        variant: 'deed',
        subtext: [translate('hudChrome.deeds.unlockedBanner')],
      });
      announce(translate('hudChrome.deeds.unlockedLine', { deed: name }));
    }
    if (playSound) soundEffects.achievement();
    hud.overlays.deedTracker.sessionUnlocks.push(...logIds);
    hud.loadedWindow('deeds')?.render();
  },
  reliquaryUnlock(event, stage) {
    const unlocks = stage.batch.filter((other) => other.type === 'reliquaryUnlock');
    if (event !== unlocks.at(-1)) return;
    // The names of weapon skins come with the store, which may never have been open here.
    const tell = () => tellOfFinds(unlocks, stage);
    if (unlocks.some(({ itemId }) => own(weaponSkinsById, itemId ?? '')))
      void import('../../../game/language/en/armory').then(tell, tell);
    else tell();
  },
} satisfies Partial<Reactions>;

function tellOfFinds(
  unlocks: Parameters<typeof summarizeReliquaryUnlocks>[0],
  { hud, banners, announce }: EventStage,
): void {
  const { logs, banner, curatorRank, illuminatedPageId, playSound, retroCount } = summarizeReliquaryUnlocks(unlocks);
  const tell = (key: TextKey, values: Record<string, string>) => hud.log(translate(key, values), CELEBRATION);
  for (const id of logs) tell('hudChrome.reliquary.unlockToast', { name: chatLink('relic', id) });
  const page = illuminatedPageId ? own(relicPagesById, illuminatedPageId) : null;
  if (page) tell('hudChrome.reliquary.illuminateToast', { name: chatLink('page', page.id) });
  if (curatorRank) {
    const name = translate(`hudChrome.reliquary.rank.${curatorRank}` as TextKey);
    tell('hudChrome.reliquary.rankUpToast', { reliquary: chatLink('relic', WHOLE_RELIQUARY), name });
    if (curatorRank === TOP_CURATOR_RANK)
      tell('hudChrome.reliquary.borderWearableNote', { name: deedName('col_curator') });
  }
  if (retroCount > 0) {
    const summary = translatePlural('reliquaryRetroSummary', retroCount, { count: formatNumber(retroCount) });
    hud.log(summary, CELEBRATION);
    announce(summary);
  }
  if (banner) {
    const title = bannerText(banner);
    banners.show(title, { bannerClass: 'deed', variant: 'deed', subtext: [translate('hudChrome.reliquary.title')] });
    announce(title);
  }
  if (playSound) soundEffects.achievement();
  const reliquary = hud.loadedWindow('reliquary');
  if (!reliquary?.isOpen || logs.length === 0) return;
  reliquary.flashRelics(logs);
  if (page) reliquary.celebrateIllumination(page.id);
  reliquary.refreshIfChanged();
}

function bannerText(banner: NonNullable<ReturnType<typeof summarizeReliquaryUnlocks>['banner']>): string {
  if (banner.kind === 'rankUp') return translate(`hudChrome.reliquary.rank.${banner.rank}` as TextKey);
  if (banner.kind === 'illuminate')
    return translate('hudChrome.reliquary.illuminateBanner', { name: pageName(relicPagesById[banner.pageId]) });
  const relic = relicNamed(banner.id);
  return relic ? relicName(relic) : '';
}
