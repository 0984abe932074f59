import '../../../game/language/en/kal7/goods';
import '../../../game/language/en/kal7/names';
import { soundEffects } from '../../../game/audio/soundEffects';
import { KAL7_GRADE_KEYS } from '../../../game/content/kal7/collections/grades';
import { escapeHtml, formatNumber, textHtml } from '../../../game/language/format';
import { type TextKey, translate } from '../../../game/language/translate';
import type { Kal7ProfilePayload } from '../../../game/sim/kal7/payload';
import type { HudServices } from '../../hud/services';
import { delegate } from '../../kit/repaint';
import { uiIconHtml } from '../../kit/uiIcons';
import { BagsWindow } from '../../windows/bags/bagsWindow';
import {
  kal7EquipmentTooltipHtml,
  kal7PieceIconHtml,
  kal7PieceName,
  kal7WornPiece,
  kal7WornPieceHtml,
} from '../character/equipmentView';
import { type Kal7InventoryView, kal7InventoryView } from '../character/inventoryView';
import { isBetterKal7Piece, lookAtKal7Pieces, unseenBetterKal7Pieces } from '../character/ownedGear';
import { type Kal7GoodsKey, kal7GoodsIconHtml } from '../goodsIcons';
import { kal7MountName, kal7SpiritName } from '../sanctuaries/collectibleNames';
import { kal7MountPortraitUrl, kal7SpiritPortraitUrl } from '../sanctuaries/collectibleVisuals';
import {
  kal7SpiritDetailsHtml,
  mountSanctuary,
  percentOf,
  type Sanctuary,
  spiritSanctuary,
} from '../sanctuaries/sanctuary';
import '../sanctuaries/sanctuaries.css';
import { tooltipBlock } from '../tooltips/tooltipBlock';
import { kal7TicketDescription, kal7TicketName } from './ticketWords';
import './bags.css';

/** One thing in the bags: what it looks like, what it says, and what a click does. */
interface Cell {
  id: string;
  icon: string;
  label: string;
  count?: number;
  active?: boolean;
  /** Better than what he wears. */
  better?: boolean;
  tooltip: string;
  use?: () => unknown;
}

type Ritual = Pick<Sanctuary, 'kind' | 'texts' | 'combine'>;

/** With what only this game has: gear, tickets, companions, currencies and materials. */
export class Kal7BagsWindow extends BagsWindow {
  private cells = new Map<string, Cell>();

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    delegate(root, 'click', '[data-kal7-cell]', ({ dataset }) => {
      // Nothing here can be locked or split.
      if (hud.consumePeek() || this.asksNext) return;
      const cell = this.cells.get(dataset.kal7Cell ?? '');
      if (!cell?.use) return;
      soundEffects.click();
      cell.use();
      hud.hideTooltip();
      this.acted();
    });
  }

  override open(): void {
    const [unseen] = unseenBetterKal7Pieces(this.hud.world());
    super.open();
    // His other things may fill the whole scroller.
    if (unseen) this.root.querySelector(`[data-kal7-cell="gear:${unseen}"]`)?.scrollIntoView({ block: 'nearest' });
    lookAtKal7Pieces(this.hud.world());
  }

  override render(): void {
    super.render();
    if (this.isOpen) lookAtKal7Pieces(this.hud.world());
  }

  protected override signature(): unknown {
    const state = this.hud.world().kal7PlayerState();
    return [
      super.signature(),
      state && [
        [state.kal7Equipment, state.kal7EquipmentInstances, state.kal7Materials, state.kal7Currencies],
        [state.kal7ArcRewards, state.kal7Mounts, state.kal7Spirits, state.playerLevel],
      ],
    ];
  }

  /** Nothing here is sold for another coin. */
  protected override chipsHtml(): string {
    return '';
  }

  /** All in one scroller: two would leave either a slit on a low screen. */
  protected override contentHtml(): string {
    return `<div class="kal7-bag-goods" data-scroll>
      <h3 class="section">${textHtml('hudChrome.kal7.inventoryRuntimeItems')}</h3>
      <div class="bag-grid"></div>${this.goodsHtml()}</div>`;
  }

  private goodsHtml(): string {
    const state = this.hud.world().kal7PlayerState();
    this.cells = new Map();
    if (!state) return `<p class="kal7-bag-waiting">${textHtml('hudChrome.kal7.awaitingState')}</p>`;
    const view = kal7InventoryView(state, this.hud.world().inventory);
    return `${this.sectionHtml('hudChrome.kal7.inventoryEquipment', this.gearCells(view, state))}
      ${view.equipment.length === 0 ? `<p class="muted">${textHtml('hudChrome.kal7.noUnequippedEquipment')}</p>` : ''}
      ${this.sectionHtml('hudChrome.kal7.inventoryCollectionTickets', this.ticketCells(view))}
      ${this.sectionHtml('hudChrome.kal7.inventoryPendingMounts', this.pendingCells(view, 'mount'))}
      ${this.sectionHtml('hudChrome.kal7.inventoryPendingSpirits', this.pendingCells(view, 'spirit'))}
      ${this.sectionHtml('hudChrome.kal7.inventoryMounts', this.mountCells(view))}
      ${this.sectionHtml('hudChrome.kal7.inventoryMountCombination', this.fusionCells(mountSanctuary, view.mountCombinations))}
      ${this.sectionHtml('hudChrome.kal7.inventorySpirits', this.spiritCells(view))}
      ${this.sectionHtml('hudChrome.kal7.inventorySpiritCombination', this.fusionCells(spiritSanctuary, view.spiritCombinations))}
      ${this.sectionHtml('hudChrome.kal7.inventoryCurrencies', currencyCells(view))}
      ${this.sectionHtml('hudChrome.kal7.inventoryMaterials', materialCells(view))}`;
  }

  protected override wireMore(): void {
    this.tooltips('[data-kal7-cell]', ({ dataset }) => this.cells.get(dataset.kal7Cell ?? '')?.tooltip ?? '');
  }

  private sectionHtml(title: TextKey, cells: readonly Cell[]): string {
    if (cells.length === 0 && title !== 'hudChrome.kal7.inventoryEquipment') return '';
    for (const cell of cells) this.cells.set(cell.id, cell);
    return `<h3 class="section">${textHtml(title)}</h3><div class="kal7-bag-cells">${cells.map(cellHtml).join('')}</div>`;
  }

  private gearCells({ equipment }: Kal7InventoryView, state: Kal7ProfilePayload): Cell[] {
    return equipment.map((piece) => {
      const name = kal7PieceName(piece);
      const worn = kal7WornPiece(state, piece.slotId);
      return {
        id: `gear:${piece.itemId}`,
        better: isBetterKal7Piece(piece.item, state),
        icon: kal7PieceIconHtml(piece),
        label: translate('hudChrome.kal7.equipAria', { item: name }),
        tooltip:
          kal7EquipmentTooltipHtml(piece) +
          hint('hudChrome.kal7.equipHint') +
          (worn ? kal7WornPieceHtml(piece, worn) : ''),
        use: () => this.hud.world().kal7EquipItem(piece.itemId),
      };
    });
  }

  private ticketCells({ mountTickets, spiritTickets }: Kal7InventoryView): Cell[] {
    const { hud } = this;
    const taught = hud.world().kal7PlayerState()?.kal7ArcRewards?.systems;
    const cellsOf = (rows: Kal7InventoryView['mountTickets'], system: string, title: TextKey) =>
      rows.map(({ ticketId, count }): Cell => {
        const name = kal7TicketName(ticketId);
        const label = translate(title, { ticket: name });
        // The noticeboard may have paid it before the campaign has come to its ritual.
        const refusal = taught?.includes(system) ? null : translate('hudChrome.kal7.spiritCodex.locked');
        return {
          id: `ticket:${ticketId}`,
          icon: kal7GoodsIconHtml(ticketId as Kal7GoodsKey),
          label,
          count,
          tooltip: tooltipBlock(name, kal7TicketDescription(ticketId), refusal ?? label),
          use: () => (refusal ? hud.showError(refusal) : hud.world().kal7RedeemTicket(ticketId)),
        };
      });
    return [
      ...cellsOf(mountTickets, 'mount-summon', 'hudChrome.kal7.redeemMountTicket'),
      ...cellsOf(spiritTickets, 'spirit-summon', 'hudChrome.kal7.redeemSpiritTicket'),
    ];
  }

  private pendingCells(view: Kal7InventoryView, kind: 'mount' | 'spirit'): Cell[] {
    const isMount = kind === 'mount';
    return (isMount ? view.pendingMounts : view.pendingSpirits).map(({ id, pendingId }) => {
      const name = isMount ? kal7MountName(id) : kal7SpiritName(id);
      const confirm = isMount ? 'hudChrome.kal7.mountConfirm' : 'hudChrome.kal7.spiritConfirm';
      return {
        id: `pending:${pendingId}`,
        icon: portraitIcon(isMount ? kal7MountPortraitUrl(id) : kal7SpiritPortraitUrl(id)),
        label: translate(`${confirm}Aria` as const, { mount: name, spirit: name }),
        tooltip: tooltipBlock(name, translate(`${confirm}Hint` as const)),
        use: () =>
          isMount ? this.hud.world().kal7ConfirmMount(pendingId) : this.hud.world().kal7ConfirmSpirit(pendingId),
      };
    });
  }

  private mountCells({ mounts }: Kal7InventoryView): Cell[] {
    return mounts.map(({ id, count, equipped, def }) => ({
      id: `mount:${id}`,
      icon: portraitIcon(kal7MountPortraitUrl(id)),
      label: kal7MountName(id),
      count,
      active: equipped,
      tooltip: tooltipBlock(
        kal7MountName(id),
        ...(equipped ? [translate('hudChrome.kal7.mountEquipped')] : []),
        translate('hudChrome.kal7.mountOwned', { count: formatNumber(count) }),
        translate('hudChrome.kal7.mountMoveSpeed', { amount: percentOf(def.stats.moveSpeedBps) }),
        translate('hudChrome.kal7.mountBasicAttackSpeed', { amount: percentOf(def.stats.basicAttackSpeedBps) }),
        translate('hudChrome.kal7.mountDefenses', {
          physical: formatNumber(def.stats.physicalDefense),
          magic: formatNumber(def.stats.magicDefense),
        }),
        translate(equipped ? 'hudChrome.kal7.mountUnequipHint' : 'hudChrome.kal7.mountEquipHint'),
        translate('hudChrome.kal7.mountEffectShell'),
      ),
      use: () => this.hud.world().kal7EquipMount(equipped ? null : id),
    }));
  }

  private spiritCells({ spirits }: Kal7InventoryView): Cell[] {
    return spirits.map(({ id, count, equipped, def: { stats }, skill }) => ({
      id: `spirit:${id}`,
      icon: portraitIcon(kal7SpiritPortraitUrl(id)),
      label: kal7SpiritName(id),
      count,
      active: equipped,
      tooltip:
        tooltipBlock(
          kal7SpiritName(id),
          ...(equipped ? [translate('hudChrome.kal7.spiritEquipped')] : []),
          translate('hudChrome.kal7.spiritOwned', { count: formatNumber(count) }),
        ) +
        (skill ? kal7SpiritDetailsHtml({ stats, skill }) : '') +
        hint(equipped ? 'hudChrome.kal7.spiritUnequipHint' : 'hudChrome.kal7.spiritEquipHint') +
        hint('hudChrome.kal7.spiritEffectShell'),
      use: () => this.hud.world().kal7EquipSpirit(equipped ? null : id),
    }));
  }

  private fusionCells(sanctuary: Ritual, rows: Kal7InventoryView['mountCombinations']): Cell[] {
    const { kind, texts } = sanctuary;
    return rows.map(({ grade, owned, attempts }) => ({
      id: `fuse:${kind}:${grade}`,
      icon: `<span class="kal7-fusion grade-${KAL7_GRADE_KEYS[grade - 1]}">${uiIconHtml('enchant-rune')}</span>`,
      label: translate(texts.combineAria, { grade }),
      count: attempts,
      tooltip: tooltipBlock(
        translate(texts.grade, { grade }),
        translate('hudChrome.kal7.spiritCodex.fusionInventory', { owned, attempts }),
        translate(texts.combineHint),
      ),
      use: () => sanctuary.combine(this.hud.world(), grade),
    }));
  }
}

const hint = (key: TextKey): string => `<div class="tt-sub">${textHtml(key)}</div>`;

const portraitIcon = (url: string | null): string =>
  `<img class="item-icon" src="${escapeHtml(url ?? '')}" alt="" draggable="false">`;

function currencyCells({ currencies }: Kal7InventoryView): Cell[] {
  return currencies.map(({ key, count }) => {
    const label = translate(`hudChrome.kal7.currencies.${key}`);
    const balance = translate('hudChrome.kal7.currencyCount', { count: formatNumber(count) });
    return { id: `money:${key}`, icon: kal7GoodsIconHtml(key), label, count, tooltip: tooltipBlock(label, balance) };
  });
}

function materialCells({ materials }: Kal7InventoryView): Cell[] {
  return materials.map(({ key, count }) => {
    const label = translate(`hudChrome.kal7.materials.${key}`);
    const owned = translate('hudChrome.kal7.materialCount', { count: formatNumber(count) });
    return { id: `material:${key}`, icon: kal7GoodsIconHtml(key), label, count, tooltip: tooltipBlock(label, owned) };
  });
}

const COMPACT: Intl.NumberFormatOptions = { notation: 'compact', maximumFractionDigits: 1 };

function cellHtml({ id, icon, label, count = 0, active = false, better = false, use }: Cell): string {
  const tag = use ? 'button type="button"' : 'div role="img"';
  const number = count > 1 ? `<span class="item-count">${escapeHtml(formatNumber(count, COMPACT))}</span>` : '';
  const once = /^(fuse|gear|mount|spirit):/.test(id) ? ' data-once' : '';
  return `<${tag} class="bag-item kal7-cell${active ? ' active' : ''}${better ? ' better' : ''}" data-kal7-cell="${escapeHtml(id)}"
    data-focus-key="${escapeHtml(id)}" aria-label="${escapeHtml(label)}"${use ? ` aria-pressed="${active}"` : ''}${once}>${icon}${number}</${
      use ? 'button' : 'div'
    }>`;
}
