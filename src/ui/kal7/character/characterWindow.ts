import { soundEffects } from '../../../game/audio/soundEffects';
import { kal7PlayerAppearance } from '../../../game/content/kal7/playerLook';
import { translate } from '../../../game/language/translate';
import { fillPendingPortraits } from '../../frames/portraitChip';
import type { HudServices } from '../../hud/services';
import { within } from '../../kit/elements';
import { setDialogA11y } from '../../kit/focus';
import { delegate, repaint } from '../../kit/repaint';
import { hintLines } from '../../tooltips/item';
import { CharacterSheetWindow } from '../../windows/character/characterSheetWindow';
import { renderKal7CharacterPanel } from './characterPanel';
import { type Kal7CharacterView, kal7CharacterView, kal7VisualLoadout } from './characterView';
import { kal7EquipmentTooltipHtml } from './equipmentView';
import '../../../game/language/en/kal7/character';
import '../../../game/language/en/kal7/names';
import './character.css';

/** Stands in for the classic sheet, with the same model on its stage. */
export class Kal7CharacterWindow extends CharacterSheetWindow {
  private view: Kal7CharacterView | null = null;

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    root.classList.add('kal7-character');
    delegate(root, 'contextmenu', '[data-kal7-slot]', ({ dataset }) => this.takeOff(Number(dataset.kal7Slot)));
    delegate(root, 'click', '[data-kal7-slot]', (row, { detail, target }) => {
      if (detail === 0 && target === row) this.takeOff(Number(row.dataset.kal7Slot));
    });
  }

  protected override signature(): unknown {
    const world = this.hud.world();
    const { player, fame, pkMarked } = world;
    const state = world.kal7PlayerState();
    if (!state) return null;
    const { kal7Equipment, kal7EquipmentInstances, kal7Mounts, kal7Spirits, kal7Codex, kal7Training } = state;
    return [
      [player.level, player.helmHidden, fame, pkMarked, state.classId, state.kal7ArcRewards?.items],
      [kal7Equipment, kal7EquipmentInstances, kal7Mounts, kal7Spirits, kal7Codex, kal7Training],
    ];
  }

  protected override paint(): void {
    const world = this.hud.world();
    this.view = kal7CharacterView(world.kal7PlayerState(), world.player.level, world.pkMarked);
    setDialogA11y(this.root, { labelledBy: 'char-title' });
    repaint(this.root, renderKal7CharacterPanel(world, this.view, this.portraitChip()), () => {
      this.tooltips(
        '[data-kal7-slot]:has(button)',
        (row) => this.helmTooltip(row) || this.slotTooltipHtml(Number(row.dataset.kal7Slot)),
      );
      for (const button of this.root.querySelectorAll<HTMLElement>('.equip-unequip-btn')) {
        button.addEventListener('click', (event) => {
          event.stopPropagation();
          this.takeOff(Number(button.dataset.slot));
        });
      }
    });
    fillPendingPortraits(this.hud, this.root);
    if (this.view) this.showPreview();
  }

  protected override mountPreview(): void {
    if (!this.view) return;
    const { visualClass, equipment, worn } = kal7VisualLoadout(this.view);
    const { player } = this.hud.world();
    const held = { mainhandItemId: equipment.mainhand, offhandItemId: equipment.offhand };
    // A rank's armour has colours of its own.
    const unit = {
      ...player,
      ...held,
      modularAppearance: kal7PlayerAppearance(player)?.app ?? player.modularAppearance,
    };
    const shown = player.helmHidden ? { ...worn, head: null } : worn;
    this.preview.mount(within(this.root, '#char-model-preview'), visualClass, unit, 'sheet', shown);
  }

  private itemIn(slotId: number) {
    return this.view?.slots[slotId - 1]?.item;
  }

  private slotTooltipHtml(slotId: number): string {
    const item = this.itemIn(slotId);
    return item ? kal7EquipmentTooltipHtml(item) + hintLines(translate('hudChrome.kal7.unequipHint')) : '';
  }

  private takeOff(slotId: number): void {
    if (!this.itemIn(slotId)) return;
    this.hud.world().kal7UnequipSlot(slotId);
    soundEffects.click();
    this.acted();
  }
}
