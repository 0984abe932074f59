// What a quest pays beside experience. It all goes where no bag shows it coming.
import '../../../game/language/en/kal7/goods';
import {
  KAL7_COPPER,
  type Kal7ArcQuestDef,
  type Kal7ItemGrant,
  type Kal7TicketGrant,
} from '../../../game/content/kal7/arc/arcQuest';
import { kal7Chapters } from '../../../game/content/kal7/arc/quests/chapters';
import { scaleKal7Reward } from '../../../game/content/kal7/growth/training';
import { isKal7MaterialKey, kal7MaterialLabelKey } from '../../../game/content/kal7/materials';
import { localizeContentName } from '../../../game/language/contentNames';
import { formatList, formatMoney, formatNumber } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import { kal7CopperByFormula, SUN_STONE_ITEM } from '../../../game/sim/kal7/campaign/rewards';
import { kal7StatusValues } from '../../../game/sim/kal7/combat/sides';
import { kal7OpeningTickets } from '../../../game/sim/kal7/progress/summoning';
import type { Entity } from '../../../game/sim/world/entity';
import { kal7TicketName } from '../bags/ticketWords';

function goodsName(itemId: string): string | undefined {
  if (itemId === SUN_STONE_ITEM) return translate(kal7MaterialLabelKey('sunStone'));
  if (isKal7MaterialKey(itemId)) return translate(kal7MaterialLabelKey(itemId));
  const name = kal7Chapters.find(({ goods }) => goods.key === itemId)?.goods.name;
  return name && localizeContentName(name);
}

interface Pay {
  readonly copper: number;
  readonly goods: readonly Kal7ItemGrant[];
  readonly tickets?: readonly Kal7TicketGrant[];
}

/** By the event that brings it. What goes into the bags is told by the world. */
const payAt = {
  questAccepted({ onAcceptGrants }: Kal7ArcQuestDef): Pay {
    const { currencies = [], items = [] } = onAcceptGrants ?? {};
    const coins = currencies.filter(({ moneyId }) => moneyId === KAL7_COPPER);
    return { copper: coins.reduce((sum, { quantity }) => sum + quantity, 0), goods: items };
  },
  questDone(quest: Kal7ArcQuestDef): Pay {
    const {
      copper = quest.copper ?? 0,
      items = [],
      materials = [],
      tickets = [],
      systemUnlocks = [],
    } = quest.rewards ?? {};
    return {
      copper: copper + kal7CopperByFormula(quest),
      goods: [...items, ...materials],
      tickets: [...tickets, ...systemUnlocks.flatMap(kal7OpeningTickets)],
    };
  },
};
export type PayDay = keyof typeof payAt;

/** Empty when there was nothing of the kind. */
export function kal7QuestPayText(day: PayDay, quest: Kal7ArcQuestDef, player: Entity): string {
  const { copper, goods, tickets = [] } = payAt[day](quest);
  const boosts = kal7StatusValues(player);
  const coins = scaleKal7Reward(copper, 'reward-copper', boosts);
  const counted = (name: string, count: number): string => (count > 1 ? `${name} ×${formatNumber(count)}` : name);
  const things = goods.flatMap(({ itemId, quantity }) => {
    if (itemId === 'energy' || itemId === 'darksteel') {
      const amount = scaleKal7Reward(quantity, itemId, boosts);
      return counted(translate(`hudChrome.kal7.currencies.${itemId}`), amount);
    }
    const name = goodsName(String(itemId));
    return name ? counted(name, quantity) : [];
  });
  const draws = tickets.map(({ ticketId, quantity }) => counted(kal7TicketName(ticketId), quantity));
  return formatList([...(coins > 0 ? [formatMoney(coins, 'long')] : []), ...things, ...draws]);
}
