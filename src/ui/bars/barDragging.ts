import type { BarAction } from '../hud/services';
import { type ActionBarState, isAssignableAction } from './actionBarState';

const DRAG_TYPE = 'application/x-ostravel-action';

interface BarDraggingDeps {
  state: ActionBarState;
  actionBarsLocked(): boolean;
  isKnown(abilityId: string): boolean;
  attackOnBar(): boolean;
  setAttackOnBar(on: boolean): void;
  onDragChange(dragging: boolean): void;
}

/** Arranging the bars by dragging: from the spellbook, from the bags, from slot to slot, and off into the world. */
export class BarDragging {
  private drag: { action: BarAction | 'attack'; fromSlot: number | null } | null = null;

  constructor(
    private readonly deps: BarDraggingDeps,
    world: HTMLElement,
  ) {
    document.addEventListener('dragend', () => this.end(), true);
    // A source that is redrawn during the drag never reports its end; a pointer that moves freely does.
    document.addEventListener('pointermove', (event) => event.buttons === 0 && this.end());
    world.addEventListener('dragover', (event) => {
      if (this.drag && this.drag.fromSlot !== null) event.preventDefault();
    });
    world.addEventListener('drop', (event) => {
      if (!this.drag || this.drag.fromSlot === null) return;
      event.preventDefault();
      deps.state.putAt(this.drag.fromSlot, null);
      this.end();
    });
  }

  begin(event: DragEvent, action: BarAction | 'attack', fromSlot: number | null = null): void {
    if (action !== 'attack' && !isAssignableAction(action)) return;
    this.drag = { action, fromSlot };
    event.dataTransfer?.setData(DRAG_TYPE, action === 'attack' ? action : action.id);
    // The browser gives a drag up when the page moves under it before it has begun.
    setTimeout(() => this.drag && this.deps.onDragChange(true));
  }

  wire(button: HTMLElement, slot: number): void {
    const { deps } = this;
    button.draggable = true;
    this.takeDrops(button, () => slot);
    button.addEventListener('dragstart', (event) => {
      const action = slot === 0 && deps.attackOnBar() ? null : deps.state.actionAt(slot);
      if (action && !deps.actionBarsLocked()) this.begin(event, action, slot);
      else event.preventDefault();
    });
  }

  /** Also for a button that stands for one slot now and for another later. */
  takeDrops(button: HTMLElement, slotOf: () => number): void {
    const { deps } = this;
    const offer = (event: DragEvent) => {
      if (!this.accepts(slotOf())) return;
      event.preventDefault();
      button.classList.add('drop-target');
      // What comes from the bags stays there.
      const staysBehind =
        this.drag?.fromSlot === null && this.drag.action !== 'attack' && this.drag.action.type === 'item';
      if (event.dataTransfer) event.dataTransfer.dropEffect = staysBehind ? 'copy' : 'move';
    };
    button.addEventListener('dragenter', offer);
    button.addEventListener('dragover', offer);
    button.addEventListener('dragleave', () => button.classList.remove('drop-target'));
    button.addEventListener('drop', (event) => {
      button.classList.remove('drop-target');
      const slot = slotOf();
      if (!this.drag || !this.accepts(slot)) return;
      event.preventDefault();
      event.stopPropagation();
      if (this.drag.action === 'attack') deps.setAttackOnBar(true);
      else deps.state.putAt(slot, this.drag.action);
      this.end();
    });
  }

  private accepts(slot: number): boolean {
    const { drag, deps } = this;
    if (!drag || deps.actionBarsLocked() || drag.fromSlot === slot) return false;
    if (drag.action === 'attack') return slot === 0;
    if (slot === 0 && deps.attackOnBar()) return false;
    return drag.action.type === 'item' || deps.isKnown(drag.action.id);
  }

  private end(): void {
    if (!this.drag) return;
    this.drag = null;
    this.deps.onDragChange(false);
  }
}
