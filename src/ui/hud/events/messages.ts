import { soundEffects } from '../../../game/audio/soundEffects';
import { own } from '../../../game/content/shared/records';
import { contentText } from '../../../game/language/contentText';
import { formatNumber } from '../../../game/language/format';
import { translate, translateOptional } from '../../../game/language/translate';
import { localizeLootText, localizeSimMoney, localizeSystemText } from '../../../game/language/worldText';
import { warmIcon } from '../../../icons/warming';
import { chatLink, itemColor } from '../../chat/chatLinks';
import { isIgnoredLocally } from '../../community/localIgnores';
import { gatherDeniedText, professionName } from '../../tooltips/gatherNode';
import type { EventStage, Reactions } from './reaction';

const LOOT = 'var(--chat-loot)';
const UNSTUCK = 'unstuck';
const HONOR_GAINED = /^You gain (\d+) honor\.$/;
/** Reasons that share the text of another. */
const UNSTUCK_REASONS = {
  ghost: 'dead',
  jailed: 'unavailable',
  spectating: 'unavailable',
  competitive: 'unavailable',
  trading: 'unavailable',
  invalid_area: 'unavailable',
};

const itemName = (id: string) => contentText({ kind: 'item', id, field: 'name' });

function floatItem({ world, float }: EventStage, itemId: string, count: number): void {
  // He will look for it in his bags next.
  warmIcon('item', itemId)?.catch(() => {});
  const name = itemName(itemId);
  float(world.playerId, { kind: 'loot', text: count > 1 ? `${name} ×${count}` : name, color: itemColor(itemId) });
}

function logItem(stage: EventStage, itemId: string, count: number): void {
  const item = chatLink('item', itemId);
  stage.hud.log(translate(count > 1 ? 'hud.loot.receivedMany' : 'hud.loot.received', { item, count }), LOOT);
}

/** For what the world hands over without a loot line of its own. */
export function receive(stage: EventStage, itemId: string, count: number): void {
  logItem(stage, itemId, count);
  floatItem(stage, itemId, count);
}

/**
 * These are followed by their plain announcement; the line with the link has said it already. A game that tells of its
 * quests in its own way announces nothing.
 */
const TOLD_WITH_A_LINK: ReadonlySet<string> = new Set(['learnAbility', 'questAccepted', 'questDone']);

export const messageReactions = {
  log(event, { hud, world, batch, chatLog, banners, float }) {
    const { text, color, entityId, telegraph, chat } = event;
    const isAnnouncement = !chat && !hud.profile.celebratesQuests;
    if (isAnnouncement && TOLD_WITH_A_LINK.has(batch[batch.indexOf(event) - 1]?.type)) return;
    if (chat && chat.channel !== 'whisper' && !world.socialInfo && isIgnoredLocally(chat.from)) return;
    if (chat) {
      chatLog.chatLogFrom(chat, color);
      if (entityId !== undefined) hud.picture.showChatBubble(entityId, chatLog.spoken(chat), chat.channel === 'yell');
      if (chat.channel === 'whisper' && chat.fromId !== world.playerId) soundEffects.whisper();
    } else {
      hud.log(localizeSystemText(text), color);
      const honor = HONOR_GAINED.exec(text)?.[1];
      if (honor) {
        const gain = translate('hud.fct.honor', { amount: formatNumber(Number(honor)) });
        float(world.playerId, { kind: 'honor', text: gain });
      }
    }
    if (!telegraph) return;
    banners.show(localizeSystemText(text));
    soundEffects.play('ui_ready_check');
  },
  error: ({ text }, { hud }) => hud.showError(localizeSystemText(text)),
  loot({ text, itemId, count = 1, silent, callerLogs }, stage) {
    if (silent) return;
    if (itemId) {
      soundEffects.lootItem();
      if (!callerLogs) logItem(stage, itemId, count);
      return floatItem(stage, itemId, count);
    }
    const line = localizeLootText(text);
    if (!callerLogs) stage.hud.log(line, LOOT);
    const coins = localizeSimMoney(/(?:\d+g )?(?:\d+s )?\d+[gsc]\b/.exec(text)?.[0] ?? '');
    if (!coins) return;
    soundEffects.coin();
    stage.float(stage.world.playerId, { kind: 'loot', text: coins, color: 'var(--coin-gold)' });
  },
  vendor: () => soundEffects.coin(),
  noticeboard({ contractQuestId }, { hud }) {
    if (!contractQuestId) hud.log(translate('hud.noticeboard.empty'));
  },
  loadoutGearResult(result, { hud }) {
    const counts = (['equipped', 'alreadyWorn', 'notHeld', 'copyGone', 'takenByOtherSlot'] as const)
      .filter((kind) => result[kind] > 0)
      .map((kind) => translate(`hud.loadoutGear.${kind}`, { count: result[kind] }));
    if (counts.length > 0) hud.log(translate('hud.loadoutGear.line', { counts: counts.join(', ') }));
  },
  gatherResult({ nodeType, professionId, itemId, qty, rarity, rareEvent, effectDepleted }, stage) {
    soundEffects.gather(nodeType);
    receive(stage, itemId, qty);
    if (effectDepleted)
      stage.hud.log(
        translate('hudChrome.professions.depletedLine', { profession: professionName(professionId) ?? '' }),
      );
    if (!rareEvent) return;
    soundEffects.gatherRareTier(rarity);
    stage.banners.show(translate('hud.gather.rareFind'), { subtext: [itemName(itemId)] });
  },
  gatherDenied: (denial, { hud }) => hud.showError(gatherDeniedText(denial)),
  gatherDowngrade: (_, { hud }) => hud.showError(translate('hud.gather.downgraded')),
  gatherToolNoNode: ({ professionId }, { hud }) =>
    hud.showError(translate('hud.gather.noNode', { profession: professionName(professionId) ?? professionId })),
  harvestResult({ yields }, stage) {
    soundEffects.lootItem();
    for (const { itemId, qty } of yields) receive(stage, itemId, qty);
  },
  unstuck({ phase, reason, seconds = 1 }, { hud, banners }) {
    if (phase === 'started' || phase === 'countdown') {
      if (phase === 'started') hud.log(translate('hudChrome.unstuck.started', { seconds }));
      return banners.show(translate('hudChrome.unstuck.countdown', { seconds }), { source: UNSTUCK });
    }
    if (phase !== 'blocked') banners.withdraw(UNSTUCK);
    const why = own(UNSTUCK_REASONS, reason ?? '') ?? reason;
    const text =
      translateOptional(`hudChrome.unstuck.${phase}.${why}`, { seconds }) ?? translate(`hudChrome.unstuck.${phase}`);
    if (phase !== 'completed') return hud.showError(text);
    banners.show(text);
    hud.log(text);
  },
} satisfies Partial<Reactions>;
