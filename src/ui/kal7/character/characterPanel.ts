import '../../../game/language/en/kal7/shared';
import { escapeHtml, textHtml } from '../../../game/language/format';
import { type TextKey, translate, type Values } from '../../../game/language/translate';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import { uiIconHtml } from '../../kit/uiIcons';
import { formatFixed } from '../../tooltips/itemParts';
import { equipSlotHtml, paperdollHtml, takeOffButtonHtml } from '../../windows/character/paperdoll';
import { helmButtonHtml } from '../../windows/character/sheetMarkup';
import { titleBarHtml } from '../../windows/goodsWindow';
import { kal7MountName, kal7SpiritName } from '../sanctuaries/collectibleNames';
import type { Kal7CharacterView, Kal7SlotView } from './characterView';
import { KAL7_PAPERDOLL, kal7PieceIconHtml, kal7PieceName, kal7PieceNameHtml, kal7SlotLabel } from './equipmentView';
import { kal7StatTableHtml } from './statTable';

const HELMET_SLOT = 6;

export function kal7EquipSlotElement({ slotId, item }: Kal7SlotView, helmHidden: boolean): string {
  const act = `kal7-unequip-${slotId}`;
  const takeOff = (worn: NonNullable<typeof item>) =>
    takeOffButtonHtml(
      `data-act="${act}" data-focus-key="${act}" data-slot="${slotId}"`,
      translate('hudChrome.kal7.unequipAria', { item: kal7PieceName(worn) }),
    );
  return equipSlotHtml({
    id: `kal7-equip-slot-${slotId}`,
    attributes: `data-kal7-slot="${slotId}"`,
    iconHtml: item ? kal7PieceIconHtml(item) : `<span class="icon kal7-slot-lock">${uiIconHtml('lock')}</span>`,
    label: kal7SlotLabel(slotId),
    buttonsHtml: (slotId === HELMET_SLOT ? helmButtonHtml(helmHidden) : '') + (item ? takeOff(item) : ''),
    nameHtml: item ? kal7PieceNameHtml(item) : '',
  });
}

const lineHtml = (className: string, key: TextKey, values?: Values): string =>
  `<span class="${className}">${textHtml(key, values)}</span>`;

function companionsHtml({ mount, spirit }: Kal7CharacterView): string {
  const mountLine = mount
    ? lineHtml('kal7-companion', 'hudChrome.kal7.equippedMountLine', {
        mount: kal7MountName(mount.id),
        grade: mount.grade,
      })
    : lineHtml('kal7-companion muted', 'hudChrome.kal7.noEquippedMount');
  const spiritLine = spirit
    ? lineHtml('kal7-companion', 'hudChrome.kal7.equippedSpiritLine', {
        spirit: kal7SpiritName(spirit.id),
        grade: spirit.grade,
      })
    : lineHtml('kal7-companion muted', 'hudChrome.kal7.noEquippedSpirit');
  return mountLine + spiritLine;
}

function headingHtml({ player, fame, pkMarked }: GameWorld, view: Kal7CharacterView, portraitHtml: string): string {
  const levelClass = textHtml('itemUi.equipment.levelClass', {
    level: player.level,
    className: translate(`classes.${view.classKey}` as TextKey),
  });
  const standing = translate(pkMarked ? 'hudChrome.kal7.pkStatusMarked' : 'hudChrome.kal7.pkStatusSafe');
  const power = formatFixed(view.stats.combatPower);
  return `<span class="char-heading">${portraitHtml}
    <span class="kal7-who"><span id="char-title">${escapeHtml(player.name)} <small>${levelClass}</small></span>
      <span class="kal7-fame${pkMarked ? ' is-pk' : ''}">${textHtml('hudChrome.kal7.fameLine', { value: formatFixed(fame) })} · ${escapeHtml(standing)}</span></span>
    <span class="kal7-power">${textHtml('hudChrome.kal7.combatPowerLine', { value: power })}</span></span>`;
}

export function renderKal7CharacterPanel(
  world: GameWorld,
  view: Kal7CharacterView | null,
  portraitHtml: string,
): string {
  const close = translate('hud.options.returnToGame');
  if (!view) {
    const title = `<span id="char-title">${textHtml('hudChrome.kal7.characterTitle')}</span>`;
    return `${titleBarHtml(title, close)}<p class="goods-empty empty-state">${textHtml('hudChrome.kal7.awaitingState')}</p>`;
  }
  const slots = (side: 'left' | 'right') =>
    KAL7_PAPERDOLL[side].map((slotId) => kal7EquipSlotElement(view.slots[slotId - 1], world.player.helmHidden));
  return `${titleBarHtml(headingHtml(world, view, portraitHtml), close)}
    <div class="kal7-companions">${companionsHtml(view)}</div>
    <div class="char-body" data-scroll>
      ${paperdollHtml({ left: slots('left'), right: slots('right') })}
      ${kal7StatTableHtml(view)}
    </div>`;
}
