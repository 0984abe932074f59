import '../../../game/language/en/kal7/tools';
import { own } from '../../../game/content/shared/records';
import { formatNumber } from '../../../game/language/format';
import type { TextKey } from '../../../game/language/translate';
import { KAL7_POTION_COOLDOWN, kal7PotionProfiles } from '../../../game/sim/kal7/potions';
import { wordItemUse } from '../../tooltips/item';
import { tooltipLine } from '../../tooltips/itemParts';

wordItemUse(({ id, kind, potionHp, potionMana }) => {
  if (kind !== 'potion' || !(potionHp || potionMana)) return null;
  const profile = own(kal7PotionProfiles, id);
  const percent = profile && formatNumber(profile.restoreBps / 10000, { style: 'percent' });
  const line = (share: TextKey, whole: TextKey, amount: number) =>
    percent ? tooltipLine('tt-green', share, { percent }) : tooltipLine('tt-green', whole, { amount });
  const level = profile?.requiredLevel ?? 1;
  return [
    potionHp ? line('hudChrome.kal7.potion.health', 'itemUi.tooltip.useHealingPotion', potionHp) : '',
    potionMana ? line('hudChrome.kal7.potion.mana', 'itemUi.tooltip.useManaPotion', potionMana) : '',
    level > 1 ? tooltipLine('tt-sub', 'hudChrome.kal7.potion.level', { level }) : '',
    tooltipLine('tt-sub', 'hudChrome.kal7.potion.cooldown', { seconds: KAL7_POTION_COOLDOWN }),
  ].join('');
});
