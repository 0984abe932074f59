import '../../game/language/en/classPieces';
import { translate } from '../../game/language/translate';
import type { Entity } from '../../game/sim/world/entity';
import type { HudServices } from '../hud/services';
import { append, byId } from '../kit/elements';
import type { ClassPiece } from './classHud';
import { PetButtonPainter } from './petButton';
import {
  commandButtons,
  hasPetFood,
  type PetBarState,
  type PetButton,
  stanceButtons,
  wholeSeconds,
  whoObeys,
  whyNotFed,
} from './petButtons';
import './petBar.css';

class ButtonGroup {
  private readonly root;
  private painters: PetButtonPainter[] = [];

  constructor(
    private readonly hud: HudServices,
    bar: HTMLElement,
  ) {
    this.root = append(bar, 'div', 'petbar-group');
  }

  /** The buttons before the first difference stay, with their focus and their tooltip. */
  show(models: readonly PetButton[]): void {
    const differs = this.painters.findIndex(({ button }, index) => button.dataset.focusKey !== models[index]?.focusKey);
    for (const { button } of differs < 0 ? [] : this.painters.splice(differs)) {
      if (button.matches(':hover, :focus')) this.hud.hideTooltip();
      if (button === document.activeElement) this.focusFirst();
      button.remove();
    }
    for (const [index, model] of models.entries()) {
      this.painters[index] ??= new PetButtonPainter(this.hud, this.root, model);
      this.painters[index].paint(model);
    }
  }

  private focusFirst(): void {
    const first = this.painters.at(0)?.button;
    if (!first) return;
    first.dataset.suppressFocusTooltip = 'true';
    first.focus();
  }
}

/** The orders that a living pet takes. */
export class PetBar implements ClassPiece, PetBarState {
  petModeMenuOpen = false;
  private readonly bar = byId('petbar');
  private readonly commands;
  private readonly stances;
  /** All that the buttons were last made from. */
  private readonly seen: unknown[] = [];
  private compared = 0;
  private isStale = false;

  constructor(private readonly hud: HudServices) {
    this.commands = new ButtonGroup(hud, this.bar);
    this.stances = new ButtonGroup(hud, this.bar);
    this.bar.addEventListener('click', () => this.everyTenth());
  }

  get pendingPetFeed(): boolean {
    return this.hud.windows.bags.pendingPetFeed;
  }

  toggleFeeding(): void {
    const { hud } = this;
    if (!this.pendingPetFeed && !hasPetFood(hud.world())) hud.showError(translate('hud.pet.noPetFood'));
    else hud.windows.bags.offerFood(!this.pendingPetFeed);
  }

  everyTenth(): void {
    this.renderPetBar(whoObeys(this.hud.world()));
  }

  relocalize(): void {
    this.isStale = true;
  }

  private renderPetBar(pet: Entity | undefined): void {
    const { hud } = this;
    const present = pet !== undefined;
    hud.writer.toggleClass(document.body, 'mobile-pet-active', present);
    hud.writer.setDisplay(this.bar, present ? 'flex' : 'none');
    if (!present && this.pendingPetFeed) hud.windows.bags.offerFood(false);
    if (!present || !this.hasChanged(pet)) return;
    this.commands.show(commandButtons(hud.world(), pet, this));
    this.stances.show(stanceButtons(hud.world(), pet, this));
  }

  private hasChanged(pet: Entity): boolean {
    const world = this.hud.world();
    this.compared = 0;
    this.compare(pet.id);
    this.compare(pet.petMode);
    this.compare(wholeSeconds(pet.petTauntTimer));
    this.compare(wholeSeconds(pet.petSkillTimer));
    this.compare(pet.petAutoTaunt);
    this.compare(pet.petAutoWaterJet);
    this.compare(pet.petAutoSkill);
    this.compare(world.petSpecialCommandsSupported);
    this.compare(whyNotFed(world, pet));
    this.compare(this.pendingPetFeed);
    this.compare(this.petModeMenuOpen);
    const { isStale } = this;
    this.isStale = false;
    return isStale;
  }

  private compare(value: unknown): void {
    this.isStale ||= this.seen[this.compared] !== value;
    this.seen[this.compared++] = value;
  }
}
