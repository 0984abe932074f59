import { soundEffects } from '../../../game/audio/soundEffects';
import { own } from '../../../game/content/shared/records';
import { translate } from '../../../game/language/translate';
import { chatLink } from '../../chat/chatLinks';
import { receive } from './messages';
import type { EventStage, Reactions } from './reaction';

/** Why a service refused → its text; any other reason means that the item is gone. */
const REFUSALS = {
  disenchant: {
    throttled: 'disenchantBusy',
    busy: 'disenchantBusy',
    not_disenchantable: 'notDisenchantable',
    no_bag_space: 'disenchantNoSpace',
  },
  salvage: {
    throttled: 'salvageBusy',
    busy: 'salvageBusy',
    not_salvageable: 'notSalvageable',
    no_bag_space: 'salvageNoSpace',
    locked: 'salvageLocked',
  },
  enchant: {
    throttled: 'enchantBusy',
    busy: 'enchantBusy',
    wrong_slot: 'enchantWrongSlot',
    unknown_enchant: 'enchantUnknown',
    insufficient_materials: 'enchantInsufficient',
    no_bag_space: 'enchantNoSpace',
    already_enchanted: 'alreadyEnchanted',
    same_enchant: 'sameEnchant',
  },
} as const;
type Service = keyof typeof REFUSALS;
type Refusal = { [Name in Service]: (typeof REFUSALS)[Name][keyof (typeof REFUSALS)[Name]] }[Service];

interface ServiceResult {
  ok: boolean;
  itemId: string;
  reason?: string;
  materialItemId?: string;
  count?: number;
  secondaryItemId?: string;
  secondaryCount?: number;
}

/** What it gave: nothing that one keeps, one piece, or several. */
const DONE = {
  disenchant: { none: 'disenchantedLine', one: 'disenchantedYield', more: 'disenchantedYieldQty' },
  salvage: { none: 'salvagedLine', one: 'salvagedYield', more: 'salvagedYieldQty' },
} as const;

function resultKey(service: Service, { ok, reason = '', materialItemId, count = 1 }: ServiceResult) {
  if (!ok) return own<Refusal>(REFUSALS[service], reason) ?? 'notHeld';
  if (service === 'enchant') return 'enchantAppliedLine';
  return DONE[service][!materialItemId ? 'none' : count > 1 ? 'more' : 'one'];
}

const tell = (service: Service) => (result: ServiceResult, stage: EventStage) => {
  const { hud } = stage;
  const text = translate(`hudChrome.enchanting.${resultKey(service, result)}`, {
    item: chatLink('item', result.itemId),
    material: chatLink('item', result.materialItemId ?? ''),
    count: result.count ?? 1,
  });
  if (!result.ok) return hud.showError(text);
  soundEffects[service]();
  hud.log(text, 'var(--chat-loot)');
  if (result.secondaryItemId) receive(stage, result.secondaryItemId, result.secondaryCount ?? 1);
};

export const noticeReactions = {
  disenchantResult: tell('disenchant'),
  salvageResult: tell('salvage'),
  enchantResult: tell('enchant'),
} satisfies Partial<Reactions>;
