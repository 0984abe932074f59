// All that a player card shows, as plain texts and colours.

import '../../../game/language/en/communityWindows';
import { handleOf } from '../../../game/content/community/cards';
import { primaryStatKeys } from '../../../game/content/items/item';
import { itemDefs } from '../../../game/content/items/itemDefs';
import { cssColor, itemQualityColors } from '../../../game/content/shared/colors';
import { own } from '../../../game/content/shared/records';
import { titleName } from '../../../game/language/communityText';
import { type TextKey, translate } from '../../../game/language/translate';
import type { Referrals } from '../../../game/session/api/records';
import { siteOrigin } from '../../../game/settings/siteOrigin';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import { formatFixed, itemDisplayName, slotName } from '../../tooltips/itemParts';
import { classDisplayName } from '../../tooltips/phrases';
import { statValueText } from '../../tooltips/stat';
import { type StatId, statReading } from '../../tooltips/statContributions';

const GEAR_SLOTS = ['mainhand', 'offhand', 'chest', 'legs', 'feet'] as const;
const PLAIN_ITEM_COLOUR = '#cfc3a0';
const EMPTY_SLOT_COLOUR = '#7c7058';
/** Among fewer, a place says nothing. */
const FEWEST_RANKED = 5;

export interface CardPose {
  labelKey: TextKey;
  /** The first that the body has. */
  clips: readonly string[];
  fraction: number;
}

export const CARD_POSES: readonly CardPose[] = [
  { labelKey: 'playerCard.poseStanding', clips: ['Idle'], fraction: 0.25 },
  { labelKey: 'playerCard.poseReady', clips: ['Ready', 'Idle'], fraction: 0.25 },
  { labelKey: 'playerCard.poseStriking', clips: ['1H_Melee_Attack_Chop', 'Attack'], fraction: 0.22 },
  { labelKey: 'playerCard.poseCasting', clips: ['Cast', 'Idle'], fraction: 0.4 },
];

export interface CardInputs {
  characterImage: HTMLCanvasElement | HTMLImageElement | string;
  referral: Referrals | null;
  standing: { rank: number; total: number } | null;
  balance: number | null;
  showDevBadges: boolean;
}

export function topPercentOf(standing: CardInputs['standing']): number | null {
  if (!standing || standing.total < FEWEST_RANKED || standing.rank < 1) return null;
  const percent = (100 * standing.rank) / standing.total;
  return percent <= 50 ? percent : null;
}

export function buildPlayerCardData(
  world: GameWorld,
  { characterImage, referral, standing, balance, showDevBadges }: CardInputs,
) {
  const { player, cfg, realm, equipment, prestigeRank, arenaInfo } = world;
  const stat = (id: StatId) => ({
    label: translate(`itemUi.stats.${id}`),
    value: statValueText(statReading(id, player)),
  });
  const whole = (key: TextKey, value: unknown) =>
    typeof value === 'number' ? [{ label: translate(key), value: formatFixed(value) }] : [];
  const worn = (slot: (typeof GEAR_SLOTS)[number]) => {
    const item = own(itemDefs, equipment[slot] ?? '');
    if (!item) return { slot: slotName(slot), name: translate('itemUi.equipment.empty'), color: EMPTY_SLOT_COLOUR };
    return {
      slot: slotName(slot),
      name: itemDisplayName(item.id),
      color: own(itemQualityColors, item.quality ?? '') ?? PLAIN_ITEM_COLOUR,
    };
  };
  return {
    name: player.name,
    className: classDisplayName(cfg.playerClass),
    classColor: cssColor(player.color & 0xffffff),
    level: player.level,
    realm,
    characterImage,
    primaryStats: ([...primaryStatKeys, 'armor'] as const).map(stat),
    combatStats: [
      ...(['attackPower', 'dps', 'critChance', 'dodge'] as const).map(stat),
      ...whole('playerCard.arenaStat', arenaInfo && Reflect.get(arenaInfo, 'rating')),
      ...whole('game.prestige.rank', prestigeRank || null),
    ],
    gear: GEAR_SLOTS.map(worn),
    titleText: titleName(player.title) || undefined,
    topPercent: topPercentOf(standing),
    balance,
    devTier: (showDevBadges && player.devTier) || null,
    devMergedPrs: (showDevBadges && player.devMergedPrs) || null,
    referralHandle: referral?.slug ?? handleOf(player.name),
    referralCount: referral?.count ?? null,
    siteUrl: siteOrigin(),
  };
}
export type PlayerCardData = ReturnType<typeof buildPlayerCardData>;
