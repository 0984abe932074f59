import { soundEffects } from '../../../game/audio/soundEffects';
import { recipeById } from '../../../game/content/professions/recipeIndex';
import { isMasteredPair, pairMasters } from '../../../game/content/professions/standing';
import { type TextKey, translate } from '../../../game/language/translate';
import { chatLink } from '../../chat/chatLinks';
import { npcName } from '../../quests/questWords';
import { masterworkSealUrl, pairCrestUrl, pairTitle } from '../../tooltips/craftWords';
import { professionName } from '../../tooltips/gatherNode';
import { itemDisplayName } from '../../tooltips/itemParts';
import { receive } from './messages';
import type { EventStage, Reactions } from './reaction';

const CELEBRATION = 'var(--chat-celebration)';
const LOOT = 'var(--chat-loot)';
const NUDGE = '#c8b888';
const BITE_BANNER_MS = 1000;

function reelIn({ banners }: EventStage): void {
  // It may still be waiting behind a celebration.
  banners.withdraw('bite');
  soundEffects.fishReel();
}

function lostFish(key: TextKey) {
  return (_event: unknown, stage: EventStage) => {
    reelIn(stage);
    stage.hud.log(translate(key), 'var(--text-quiet)');
    // What was said first is why: full bags, for one.
    if (!stage.batch.some(({ type }) => type === 'error')) stage.errorLine.showProgress(translate(key));
  };
}

export const craftReactions = {
  craftResult({ ok, recipeId, reason = 'unknown_recipe', itemId = '', count = 1 }, { hud }) {
    if (!ok) return hud.showError(translate(`hudChrome.crafting.refused.${reason}`));
    soundEffects.craftSuccess(recipeById(recipeId)?.professionId ?? '');
    const key = count > 1 ? 'craftedLineQty' : 'craftedLine';
    hud.log(translate(`hudChrome.crafting.${key}`, { item: chatLink('item', itemId), count }), LOOT);
  },
  masterwork({ itemId }, { chatLog, banners, announce }) {
    const toast = (name: string) => translate('hudChrome.crafting.masterworkToast', { name });
    const text = toast(itemDisplayName(itemId));
    chatLog.appendLog(toast(chatLink('item', itemId)), CELEBRATION, false, masterworkSealUrl());
    banners.show(text, { bannerClass: 'deed', decorativeIconUrl: masterworkSealUrl() });
    announce(text);
    soundEffects.masterwork();
  },
  trainResult({ ok, recipeId, reason }, { hud }) {
    if (!ok)
      return hud.showError(
        translate(reason ? `hudChrome.training.refused.${reason}` : 'hudChrome.crafting.refused.unknown_recipe'),
      );
    soundEffects.achievement();
    const item = chatLink('item', recipeById(recipeId)?.resultItemId ?? '');
    hud.log(translate('hudChrome.training.learnedLine', { item }), CELEBRATION);
  },
  toolEffectResult({ action, ok, reason = 'invalid_request', professionId, ...charm }, { hud }) {
    const values = {
      profession: professionName(professionId) ?? professionId,
      effect: itemDisplayName(charm.effectId ?? ''),
      material: itemDisplayName(charm.materialItemId ?? ''),
      count: charm.count ?? 0,
    };
    if (!ok) return hud.showError(translate(`hudChrome.professions.refused.${reason}`, values));
    soundEffects.enchant();
    hud.log(translate(`hudChrome.professions.${action === 'slot' ? 'slottedLine' : 'rechargedLine'}`, values), LOOT);
  },

  profTrendNudge({ pairId }, { hud, world }) {
    const master = isMasteredPair(pairId) ? npcName(world, pairMasters[pairId]) : '';
    const key = master ? 'trendNudge' : 'trendNudgeNoMaster';
    hud.log(translate(`hudChrome.crafting.${key}`, { archetype: pairTitle(pairId), master }), NUDGE);
  },
  // It calls for its own window.
  profTierTutorial() {},
  attuned({ pairId }, { banners, hud, announce }) {
    const text = translate('hudChrome.crafting.attunedBanner', { title: pairTitle(pairId) });
    banners.show(text, { bannerClass: 'deed', decorativeIconUrl: pairCrestUrl(pairId) });
    hud.log(text, CELEBRATION);
    announce(text);
    soundEffects.achievement();
  },
  attunedZone({ celebrantName: name, pairId }, { hud }) {
    hud.log(translate('hudChrome.crafting.attunedZoneLine', { name, archetype: pairTitle(pairId) }), 'var(--q-epic)');
  },

  fishingBite(_, { hud, banners, castBar, announce }) {
    const prompt = translate('hudChrome.fishing.reelPrompt', { key: hud.bindings.primaryLabel('interact') });
    soundEffects.fishBite();
    banners.show(translate('hudChrome.fishing.bite'), { durationMs: BITE_BANNER_MS, source: 'bite' });
    castBar.urge(prompt);
    announce(prompt);
  },
  fishingEarlyReel: lostFish('hudChrome.fishing.earlyReel'),
  fishingEmptyHook: lostFish('hudChrome.fishing.emptyHook'),
  fishingGotAway: lostFish('hudChrome.fishing.gotAway'),
  fishingResult({ itemId, quality }, stage) {
    reelIn(stage);
    receive(stage, itemId, 1);
    if (quality !== 'poor' && quality !== 'common')
      stage.banners.show(translate('hudChrome.fishing.rareCatch'), { subtext: [itemDisplayName(itemId)] });
    else stage.errorLine.showProgress(itemDisplayName(itemId));
  },
} satisfies Partial<Reactions>;
