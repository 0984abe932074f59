// What a finished quest has paid beside experience. It all goes where no bag shows it coming.
import '../../../game/language/en/kal7/goods';
import type { Kal7ArcQuestDef } from '../../../game/content/kal7/arc/arcQuest';
import { kal7Chapters } from '../../../game/content/kal7/arc/quests/chapters';
import { scaleKal7Reward } from '../../../game/content/kal7/growth/training';
import { isKal7MaterialKey, kal7MaterialLabelKey } from '../../../game/content/kal7/materials';
import { formatList, formatMoney, formatNumber } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import { kal7CopperByFormula } from '../../../game/sim/kal7/campaign/rewards';
import { kal7StatusValues } from '../../../game/sim/kal7/combat/sides';
import type { Entity } from '../../../game/sim/world/entity';
import { kal7TicketName } from '../bags/ticketWords';

function goodsName(itemId: string): string | undefined {
  if (isKal7MaterialKey(itemId)) return translate(kal7MaterialLabelKey(itemId));
  return kal7Chapters.find(({ goods }) => goods.key === itemId)?.goods.name;
}

/** Empty for a quest that pays nothing of the kind. */
export function kal7QuestPayText(quest: Kal7ArcQuestDef, player: Entity): string {
  const { copper = quest.copper ?? 0, items = [], materials = [], tickets = [] } = quest.rewards ?? {};
  const boosts = kal7StatusValues(player);
  const coins = scaleKal7Reward(copper + kal7CopperByFormula(quest), 'reward-copper', boosts);
  const counted = (name: string, count: number): string => (count > 1 ? `${name} ×${formatNumber(count)}` : name);
  const goods = [...items, ...materials].flatMap(({ itemId, quantity }) => {
    if (itemId === 'energy' || itemId === 'darksteel') {
      const amount = scaleKal7Reward(quantity, itemId, boosts);
      return counted(translate(`hudChrome.kal7.currencies.${itemId}`), amount);
    }
    const name = goodsName(String(itemId));
    return name ? counted(name, quantity) : [];
  });
  const draws = tickets.map(({ ticketId, quantity }) => counted(kal7TicketName(ticketId), quantity));
  return formatList([...(coins > 0 ? [formatMoney(coins, 'long')] : []), ...goods, ...draws]);
}
