import '../../game/language/en/kal7/goods';
import '../../game/language/en/kal7/names';
import type { ItemQuality } from '../../game/content/items/item';
import { kal7MaterialLabelKey } from '../../game/content/kal7/materials';
import { formatList, formatNumber } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import { kal7StatusValues } from '../../game/sim/kal7/combat/sides';
import { kal7GatherYield } from '../../game/sim/kal7/gathering';
import type { Entity } from '../../game/sim/world/entity';
import type { WorldEvent, WorldEventOf } from '../../game/sim/world/worldEvent';
import type { HudOverlay, HudServices } from '../hud/services';

type Find = Pick<WorldEventOf<'gatherResult'>, 'nodeId' | 'rarity' | 'qty'>;

/** What a vein or a herb has given beside what lies in the bags; empty for one that gives no more. */
export function kal7GatherText({ nodeId, rarity, qty }: Find, player: Entity): string {
  const { materials, darksteel } = kal7GatherYield(nodeId, rarity as ItemQuality, qty, kal7StatusValues(player));
  const rows = materials.map(([key, count]) => [translate(kal7MaterialLabelKey(key)), count] as const);
  if (darksteel > 0) rows.push([translate('hudChrome.kal7.currencies.darksteel'), darksteel]);
  return formatList(rows.map(([name, count]) => (count > 1 ? `${name} ×${formatNumber(count)}` : name)));
}

export class GatherNews implements HudOverlay {
  constructor(private readonly hud: HudServices) {}

  onEvent(event: WorldEvent): void {
    const item = event.type === 'gatherResult' && kal7GatherText(event, this.hud.world().player);
    if (item) this.hud.log(translate('hud.loot.received', { item }), 'var(--chat-loot)');
  }
}
