/*
 * Turns the state of the triggers and the pressed buttons into actions of a hotbar with two sets,
 * and lets the player rearrange it. A trigger picks a half, a button then picks a cell index, and
 * actionAt turns that index into an action, from the store or, on the pitch, from the HUD's bars.
 * The action is cast at once, or its slot is charged until the same button is lifted. Changes of
 * half, set or edit mode are pushed to the view, which asks back for actions by index. After a
 * change of pad or settings, syncPadMode brings everything in line.
 */
import { storedClassOf } from '../../game/content/shared/profileClasses';
import type { PadHotbar } from '../../game/input/gamepad/gamepadInput';
import { BUTTON } from '../../game/input/gamepad/padButtons';
import type { PadFamily } from '../../game/input/gamepad/padFamily';
import { contentText } from '../../game/language/contentText';
import { translate } from '../../game/language/translate';
import { BAR_LENGTH } from '../bars/barStorage';
import type { HudController } from '../hud/hudController';
import type { BarAction, HudOverlay } from '../hud/services';
import { type CellPoint, cellUnder, crossHotbarCells, isHotbarButton, type Layer } from './crossHotbarCells';
import { CrossHotbarStore } from './crossHotbarStore';
import { CrossHotbarView } from './crossHotbarView';
import './gamepad.css';

/**
 * On the pitch slot 0 is the seat action and slot n is actions[n - 1]. This number therefore reads
 * actions[BAR_LENGTH], one past the end of a full bar, and the cell comes out empty.
 */
const NO_SLOT = BAR_LENGTH + 1;
const PITCH_SLOTS: Record<CellPoint, number> = { down: 0, left: 1, up: 2, right: 3 };

interface Carried {
  action: BarAction;
  /** Null for one that comes from the spellbook. */
  from: { set: number; position: number } | null;
}

interface CrossHotbarDeps {
  hud: HudController;
  family(): PadFamily;
  isPadConnected(): boolean;
  /** Turns on the nearest enemy where the action needs one. */
  autoTarget(action: BarAction): void;
  /** Puts the pad's focus on a cell, or takes it off. */
  showFocus(cell: HTMLElement | null): void;
}

const nameOf = ({ type: kind, id }: BarAction) =>
  id === 'attack' ? translate('abilityUi.actionBar.attackName') : contentText({ kind, id, field: 'name' });

/** The ability on whose row in the spellbook the focus is. */
function pickedFromBook(): string | null {
  // Only a draggable row counts. Focus anywhere else gives null, and a confirm press is then taken
  // as meant for a cell.
  const row = document.activeElement?.closest<HTMLElement>('.spell-row[draggable=true]');
  return row?.dataset.abilityId ?? null;
}

/** The bar under the triggers: which half is held, what its cells do, and moving them about. */
export class CrossHotbar implements PadHotbar, HudOverlay {
  isEditing = false;
  readonly store: CrossHotbarStore;
  private readonly view: CrossHotbarView;
  private set = 0;
  private held: Layer | null = null;
  private expanded = false;
  private carried: Carried | null = null;
  /** The button under which a spell or a shot is being charged. */
  private charging: { button: number; slot: number } | null = null;
  /** The empty cell for which the spellbook was opened. */
  private askedFor = 0;

  constructor(private readonly deps: CrossHotbarDeps) {
    const { hud } = deps;
    const world = hud.world();
    // Class and name together make the key, so two characters of one name but different classes
    // keep separate layouts.
    this.store = new CrossHotbarStore(`${storedClassOf(world.cfg)}:${world.player.name}`);
    this.view = new CrossHotbarView(
      hud,
      (index) => this.actionAt(index),
      (index) => (this.isEditing ? this.carry(index) : this.use(index)),
    );
    this.relocalize();
    this.syncPadMode();
  }

  get isOn(): boolean {
    return this.deps.hud.settings.get('gamepadCrossHotbar') && this.deps.isPadConnected();
  }

  get isHeld(): boolean {
    return this.held !== null;
  }

  owns(button: number): boolean {
    return isHotbarButton(button);
  }

  /** Brings bar and page in line with pad and settings. */
  syncPadMode(): void {
    const { hud } = this.deps;
    const on = this.isOn;
    document.body.classList.toggle('pad-mode', on);
    document.body.dataset.crossHotbar = String(hud.settings.get('gamepadCrossHotbarDisplay'));
    // During a match the bars hold other moves, which must not be seeded into the lasting layout.
    // The other branch also ends a running charge, an edit and a held half.
    if (on && !hud.actionBars.isOnPitch) this.seed();
    else this.release();
    this.show();
    // Comes after show, because it measures the bar and finds no height while that is hidden.
    this.view.updateCrossHotbarLift();
  }

  /**
   * With both triggers down the half that was held first stays, and left wins if both come at
   * once. Left, then right too, keeps 'left' and, where the setting allows it, shows the other set
   * there; letting go of left then gives the right half of the usual set.
   */
  hold(left: boolean, right: boolean): void {
    const { held, expanded } = this;
    const expandable = this.deps.hud.settings.get('gamepadCrossHotbarExpand');
    if (!this.isOn || (!left && !right)) this.held = null;
    else if (left !== right) this.held = left ? 'left' : 'right';
    else this.held ??= 'left';
    this.expanded = expandable && left && right;
    if (held !== this.held || expanded !== this.expanded) this.show();
  }

  /**
   * Tells whether the press was used up. Without a held trigger the index is -1, and an empty cell
   * ends in use, which returns false, so both leave the button to the caller.
   */
  press(button: number): boolean {
    const index = this.held === null ? -1 : cellUnder(this.held, button);
    if (index < 0) return false;
    const action = this.actionAt(index);
    // Charging works by slot of the ordinary bars, so the action is looked up there first; without
    // a slot it is simply cast.
    const slot = action && this.deps.hud.actionBars.use.slotHolding(action, BAR_LENGTH);
    if (slot === null || !this.charge(button, slot)) return this.use(index);
    this.view.flash(index);
    return true;
  }

  charge(button: number, slot: number): boolean {
    const { hud } = this.deps;
    if (!hud.actionBars.use.isCharged(slot)) return false;
    // While one charge runs, a press on another charged slot is swallowed: it starts nothing and
    // doesn't change which button ends the first.
    if (this.charging) return true;
    this.charging = { button, slot };
    hud.pressSlot(slot);
    return true;
  }

  lift(button: number): void {
    // The charge ends with the button that began it, even if the trigger was let go or the set
    // changed meanwhile.
    if (this.charging?.button !== button) return;
    this.deps.hud.releaseSlot(this.charging.slot);
    this.charging = null;
  }

  toggleEdit(): void {
    this.isEditing = !this.isEditing;
    // The hand is emptied before announce, or the view would go on marking a carried cell.
    if (!this.isEditing) this.putBack();
    this.announce();
    this.view.updateCrossHotbarLift();
    this.deps.showFocus(this.isEditing ? this.view.buttons[0] : null);
  }

  /** `isConfirm` for the button that the player confirms with. */
  editPress(button: number, isConfirm: boolean): boolean {
    if (!this.isEditing || !(isConfirm || button === BUTTON.B)) return false;
    if (isConfirm) {
      // With an empty hand, a focused spellbook row comes before the cells. Its ability is taken
      // up and the focus returns to the cell that asked for it, so that a second confirm sets it
      // down.
      const picked = this.carried ? null : pickedFromBook();
      if (picked) {
        this.carried = { action: { type: 'ability', id: picked }, from: null };
        this.deps.hud.loadedWindow('spellbook')?.close();
        this.deps.showFocus(this.view.buttons[this.askedFor]);
        this.announce();
        return true;
      }
    } else if (this.carried) {
      this.putBack();
      this.announce();
      return true;
    }
    // Null means that the focus is on none of the cells, and the press is not used up. On a cell,
    // confirm picks up or sets down, while B with an empty hand clears it.
    const position = this.view.focusedCell();
    if (position === null) return false;
    if (isConfirm) this.carry(position);
    else {
      this.store.bind(this.shownSet, position, null);
      this.announce();
    }
    return true;
  }

  /** Which buttons use an action in the shown set, the trigger first. */
  buttonsFor(wanted: BarAction): number[] {
    const holds = (index: number) => {
      const action = this.actionAt(index);
      return action?.type === wanted.type && action.id === wanted.id;
    };
    // The left half is searched first, so an action that lies in both is reported under the left
    // trigger.
    const cell = this.isOn ? crossHotbarCells.find(({ index }) => holds(index)) : undefined;
    return cell ? [cell.layer === 'left' ? BUTTON.LT : BUTTON.RT, cell.button] : [];
  }

  cycleSet(): void {
    if (!this.isOn) return;
    this.set = 1 - this.set;
    this.show();
  }

  release(): void {
    // A charge can outlast the held half, so it is ended before the early return below.
    if (this.charging) this.lift(this.charging.button);
    if (this.isEditing) this.toggleEdit();
    if (this.held === null) return;
    this.held = null;
    this.expanded = false;
    this.show();
  }

  reset(): void {
    this.store.reset();
    this.syncPadMode();
  }

  everyFrame(now: number): void {
    this.view.everyFrame(now);
  }

  everySecond(): void {
    if (!this.isOn) return;
    this.view.liftMovedFrame();
    // What he has learnt is only put away for a match.
    if (this.deps.hud.actionBars.isOnPitch) return;
    // Settles first whether abilities are lent, so that syncKnown adds a lent one without saving
    // it.
    this.seed();
    this.store.syncKnown(this.knownIds());
  }

  layOut(): void {
    this.syncPadMode();
  }

  relocalize(): void {
    this.view.relocalize();
  }

  dismiss(): boolean {
    if (!this.isEditing) return false;
    this.toggleEdit();
    return true;
  }

  private actionAt(index: number): BarAction | null {
    // On the pitch the left face button is slot 1 and so actions[0], while a d-pad cell gets
    // NO_SLOT and null. Elsewhere the slot is null and the shown set decides.
    const slot = this.pitchSlotOf(index);
    if (slot === null) return this.store.setActions(this.shownSet)[index] ?? null;
    const { seatAction, actions } = this.deps.hud.actionBars;
    return slot === 0 ? seatAction : (actions[slot - 1] ?? null);
  }

  /** On the pitch the few moves there are lie under the right thumb, whichever trigger is held. */
  private pitchSlotOf(index: number): number | null {
    if (!this.deps.hud.actionBars.isOnPitch) return null;
    const { cluster, point } = crossHotbarCells[index];
    return cluster === 'face' ? PITCH_SLOTS[point] : NO_SLOT;
  }

  private get shownSet(): number {
    return this.expanded ? 1 - this.set : this.set;
  }

  private show(): void {
    const { held: layer, expanded, deps } = this;
    const expandable = deps.hud.settings.get('gamepadCrossHotbarExpand');
    this.view.setHold(this.isOn ? { layer, expanded, expandable, family: deps.family() } : null);
    // The mark on a carried cell depends on the shown set, which may just have changed.
    if (this.isEditing) this.announce();
  }

  private use(index: number): boolean {
    const { hud, autoTarget } = this.deps;
    const action = this.actionAt(index);
    if (!action) return false;
    autoTarget(action);
    hud.castCrossHotbarAction(action);
    this.view.flash(index);
    return true;
  }

  /** Picks a cell's action up, or sets down what is in the hand: the two change places. */
  private carry(position: number): void {
    const { shownSet: set, store, carried } = this;
    const there = store.setActions(set)[position];
    if (!carried && !there) {
      // Kept for editPress, which brings the focus back here once an ability is picked.
      this.askedFor = position;
      this.deps.hud.withWindow('spellbook', (book) => {
        book.open();
        // The focus goes on in the book, and not among the cells beside it.
        this.deps.showFocus(null);
      });
      return;
    }
    if (!carried && there) this.carried = { action: there, from: { set, position } };
    else if (carried) {
      // Between cells the contents trade places, and setting down on the same cell changes
      // nothing. An ability from the spellbook has no cell to trade, so it overwrites what lay
      // here.
      if (carried.from) store.swap(carried.from.set, carried.from.position, set, position);
      else store.bind(set, position, carried.action);
      this.carried = null;
    }
    this.announce();
  }

  /** A carried action has never left its cell. */
  private putBack(): void {
    this.carried = null;
  }

  private announce(): void {
    const { carried, view } = this;
    // The mark shows only in the set that the action was taken from; one from the spellbook has
    // none.
    const cell = carried?.from?.set === this.shownSet ? carried.from.position : null;
    view.setEditing(this.isEditing, view.focusedCell(), carried && { name: nameOf(carried.action), cell });
  }

  private seed(): void {
    const { actionBars } = this.deps.hud;
    // Has to come before the check, since the end of a loan reloads the layout and can change
    // whether it is seeded.
    this.store.lend(actionBars.isLevelLent);
    if (this.store.isSeeded) return;
    const bar = [actionBars.seatAction, ...actionBars.actions];
    const extra = this.knownIds().map((id): BarAction => ({ type: 'ability', id }));
    this.store.seedOnce(bar, extra);
  }

  private knownIds(): string[] {
    return this.deps.hud
      .world()
      .known.filter(({ def }) => !def.passive)
      .map(({ def }) => def.id);
  }
}
