import { soundEffects } from '../../../game/audio/soundEffects';
import { own } from '../../../game/content/shared/records';
import { questDefs } from '../../../game/content/zones/allQuests';
import { contentText } from '../../../game/language/contentText';
import { formatMoney, formatNumber } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import type { WorldEventOf } from '../../../game/sim/world/worldEvent';
import { chatLink } from '../../chat/chatLinks';
import { questTitle } from '../../quests/questWords';
import { abilityDisplayName } from '../../tooltips/phrases';
import type { EventStage, Reactions } from './reaction';

const CELEBRATION = 'var(--chat-celebration)';
const LEARNT_ON_BANNER = 3;

function learntLine({ abilityId, rank }: WorldEventOf<'learnAbility'>, name = abilityDisplayName(abilityId)): string {
  return translate(rank > 1 ? 'hud.progress.newRank' : 'hud.progress.newAbility', { name, rank });
}

function celebrateLevel(level: number, { batch, banners, hud, announce }: EventStage): void {
  const title = translate('hud.progress.level', { level });
  hud.log(translate('hud.progress.levelReached', { level }), CELEBRATION);
  // Several levels at once are one celebration, that of the highest.
  if (batch.some((event) => event.type === 'levelup' && event.level > level)) return;
  const learnt = batch.filter((event) => event.type === 'learnAbility').sort((a, b) => a.rank - b.rank);
  banners.show(title, {
    bannerClass: 'levelup',
    subtext: learnt.slice(0, LEARNT_ON_BANNER).map((event) => learntLine(event)),
  });
  soundEffects.levelUp();
  announce(title);
}

export const progressReactions = {
  xp({ amount, rested }, { world, float, chatLog }) {
    const text = translate('hud.fct.xp', { amount: formatNumber(amount) });
    float(world.playerId, { kind: 'xp', text });
    if (rested)
      float(world.playerId, { kind: 'rested-xp', text: translate('hud.fct.rested', { amount: formatNumber(rested) }) });
    chatLog.appendCombat(text, 'var(--fct-xp)');
  },
  levelup: ({ level }, stage) => celebrateLevel(level, stage),
  virtualLevelUp: ({ level }, stage) => celebrateLevel(level, stage),
  prestige({ rank }, { banners, hud }) {
    const title = translate('hud.progress.prestige', { rank });
    banners.show(title, { bannerClass: 'levelup' });
    hud.log(title, CELEBRATION);
    soundEffects.achievement();
  },
  learnAbility(event, { hud, bars }) {
    hud.log(learntLine(event, chatLink('ability', event.abilityId)), CELEBRATION);
    bars.sync();
    if (event.rank === 1) bars.pointOut(event.abilityId);
  },
  questAccepted({ questId }, { banners, hud }) {
    soundEffects.play('quest_accept');
    banners.show(questTitle(questId), { subtext: [translate('hud.quest.accepted')] });
    hud.log(translate('hud.quest.acceptedLine', { title: chatLink('quest', questId) }));
  },
  questProgress(event, { world, batch, errorLine, banners }) {
    const { questId, objectiveIndex, current, required } = event;
    const label = contentText({ kind: 'questObjective', questId, objectiveIndex });
    errorLine.showProgress(translate('hud.quest.progress', { label, current, total: required }));
    const isLastWord = batch.findLast((other) => other.type === 'questProgress' && other.questId === questId) === event;
    if (isLastWord && world.questLog.get(questId)?.state === 'ready') {
      soundEffects.playFeedback('quest_ready');
      banners.show(translate('hud.quest.ready'), { subtext: [questTitle(questId)] });
    } else if (current >= required) soundEffects.questDone();
  },
  questDone({ questId }, { banners, hud, announce }) {
    const { xpReward = 0, copperReward = 0 } = own(questDefs, questId) ?? {};
    const rewards = [
      xpReward > 0 && translate('hud.fct.xp', { amount: formatNumber(xpReward) }),
      copperReward > 0 && formatMoney(copperReward, 'long'),
    ].filter(Boolean);
    soundEffects.play('quest_complete');
    if (!hud.profile.celebratesQuests) {
      banners.show(questTitle(questId), { bannerClass: 'deed', variant: 'deed', subtext: [rewards.join('  ·  ')] });
    }
    hud.log(translate('hud.quest.completedLine', { title: chatLink('quest', questId) }), CELEBRATION);
    announce(translate('hud.quest.completedLine', { title: questTitle(questId) }));
  },
} satisfies Partial<Reactions>;
