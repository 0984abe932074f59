import '../../game/language/en/kal7/stats';
import { kal7EquipmentById } from '../../game/content/kal7/gear/equipment';
import { formatList } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import type { Kal7ProfilePayload } from '../../game/sim/kal7/payload';
import { formatFixed, formatSigned } from '../tooltips/itemParts';
import { kal7StatsOf } from './character/characterView';
import { kal7AttributeChanges, kal7EquipmentView, kal7PieceName, kal7WornPiece } from './character/equipmentView';
import { kal7PieceIconUrl } from './goodsIcons';
import type { Stature } from './growthNews';
import { kal7StatusLabel, kal7StatusValueText } from './statusText';

/** A piece that he has found, and what it would give him over the one that he wears. */
export function kal7FindWords(itemId: number, state: Kal7ProfilePayload) {
  const item = kal7EquipmentById(itemId);
  if (!item) throw new Error(`No KAL7 piece ${itemId}`);
  const piece = kal7EquipmentView(item, state.kal7EquipmentInstances?.[itemId]);
  const gains = kal7AttributeChanges(piece, kal7WornPiece(state, piece.slotId))
    .filter(({ value }) => value > 0)
    .map(({ statusId, value }) => `${kal7StatusLabel(statusId)} +${kal7StatusValueText(statusId, value)}`);
  return { name: kal7PieceName(piece), gains: [formatList(gains)], picture: kal7PieceIconUrl(item) };
}

/** Null when he hasn't become stronger. */
export function kal7PowerText(state: Kal7ProfilePayload, before: Stature): string | null {
  const power = kal7StatsOf(state, state.playerLevel).combatPower;
  const { kal7Equipment, playerLevel } = before;
  const gain = power - kal7StatsOf({ ...state, kal7Equipment }, playerLevel).combatPower;
  const label = translate('hudChrome.kal7.stats.combatPower');
  return gain > 0 ? `${label}: ${formatFixed(power)} (${formatSigned(gain)})` : null;
}
