import '../../../game/language/en/kal7/tools';
import { own } from '../../../game/content/shared/records';
import { formatNumber } from '../../../game/language/format';
import { kal7PotionProfiles } from '../../../game/sim/kal7/potions';
import { wordItemUse } from '../../tooltips/item';
import { tooltipLine } from '../../tooltips/itemParts';

wordItemUse(({ id, potionHp, potionMana }) => {
  const profile = own(kal7PotionProfiles, id);
  if (!profile) return null;
  const { restoreBps, requiredLevel: level } = profile;
  const share = { percent: formatNumber(restoreBps / 10000, { style: 'percent' }) };
  return [
    potionHp ? tooltipLine('tt-green', 'hudChrome.kal7.potion.health', share) : '',
    potionMana ? tooltipLine('tt-green', 'hudChrome.kal7.potion.mana', share) : '',
    level > 1 ? tooltipLine('tt-sub', 'hudChrome.kal7.potion.level', { level }) : '',
  ].join('');
});
