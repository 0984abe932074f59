import '../../../game/language/en/kal7/goods';
import '../../../game/language/en/kal7/names';
import { kal7GatherReward } from '../../../game/content/kal7/arc/gathering';
import { escapeHtml } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import { wordNodeYield } from '../../tooltips/gatherNode';
import { materialRarity } from '../training/growthView';

wordNodeYield((nodeId) => {
  const reward = kal7GatherReward(nodeId);
  if (!reward) return '';
  const material = translate(`hudChrome.kal7.materials.${reward.material}`);
  const text =
    reward.kind === 'ore'
      ? [material, ...(reward.darksteel ? [translate('hudChrome.kal7.currencies.darksteel')] : [])].join(' + ')
      : `${translate('hudChrome.kal7.training.title')}: ${material} (${translate(`itemUi.quality.${materialRarity(reward.material)}`)})`;
  return `<div class="tt-green">${escapeHtml(text)}</div>`;
});
