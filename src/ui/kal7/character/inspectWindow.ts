import { kal7EquipmentById } from '../../../game/content/kal7/gear/equipment';
import { escapeHtml, textHtml } from '../../../game/language/format';
import type { Entity } from '../../../game/sim/world/entity';
import { InspectWindow } from '../../windows/inspect/inspectWindow';
import {
  KAL7_PAPERDOLL,
  type Kal7EquipmentView,
  kal7EquipmentTooltipHtml,
  kal7EquipmentView,
  kal7PieceIconHtml,
  kal7PieceNameHtml,
  kal7SlotLabel,
} from './equipmentView';

function wornBy({ kal7Worn = [] }: Entity): ReadonlyMap<number, Kal7EquipmentView> {
  const views = kal7Worn.flatMap((instance) => {
    const item = kal7EquipmentById(instance.itemId);
    return item ? kal7EquipmentView(item, instance) : [];
  });
  return new Map(views.map((view) => [view.slotId, view]));
}

/** Another character in the gear of his own game. */
export class Kal7InspectWindow extends InspectWindow {
  protected override gearHtml(unit: Entity, side: 'left' | 'right'): string {
    const worn = wornBy(unit);
    const slotHtml = (slotId: number): string => {
      const view = worn.get(slotId);
      return `<div class="equip-slot"${view ? ` tabindex="0" data-kal7-worn="${slotId}"` : ''}>
        ${view ? kal7PieceIconHtml(view) : '<span class="icon"></span>'}
        <span class="equip-head"><small>${escapeHtml(kal7SlotLabel(slotId))}</small></span>
        ${view ? kal7PieceNameHtml(view) : `<span class="equip-none">${textHtml('itemUi.equipment.empty')}</span>`}
      </div>`;
    };
    return KAL7_PAPERDOLL[side].map(slotHtml).join('');
  }

  protected override describeGear(unit: Entity): void {
    const worn = wornBy(unit);
    for (const row of this.root.querySelectorAll<HTMLElement>('[data-kal7-worn]')) {
      const view = worn.get(Number(row.dataset.kal7Worn));
      if (view) this.hud.attachTooltip(row, () => kal7EquipmentTooltipHtml(view));
    }
  }
}
