import { escapeHtml, textHtml } from '../../../game/language/format';
import { uiIconHtml } from '../../kit/uiIcons';

/** What a character wears, on both sides of his picture. */
export function paperdollHtml(slots: Record<'left' | 'right', readonly string[]>): string {
  const column = (side: 'left' | 'right') => `<div class="equip-col-${side}">${slots[side].join('')}</div>`;
  return `<div class="paperdoll">
    ${column('left')}
    <div id="char-model-preview" role="img" aria-label="${textHtml('hudChrome.character.modelPreview')}"></div>
    ${column('right')}
  </div>`;
}

interface EquipSlotParts {
  id: string;
  attributes: string;
  iconHtml: string;
  label: string;
  buttonsHtml: string;
  /** Empty for a slot that nothing is worn in. */
  nameHtml: string;
}

export function equipSlotHtml({ id, attributes, iconHtml, label, buttonsHtml, nameHtml }: EquipSlotParts): string {
  return `<div id="${id}" class="equip-slot" tabindex="-1" ${attributes}>
    ${iconHtml}
    <span class="equip-head"><small>${escapeHtml(label)}</small>${buttonsHtml}</span>
    ${nameHtml || `<span class="equip-none">${textHtml('itemUi.equipment.empty')}</span>`}
  </div>`;
}

export function takeOffButtonHtml(attributes: string, label: string): string {
  return `<button type="button" class="sheet-icon-btn equip-unequip-btn" ${attributes}
    aria-label="${escapeHtml(label)}">${uiIconHtml('close')}</button>`;
}
