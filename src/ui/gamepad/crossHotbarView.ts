/*
 * Builds the bar's elements once and keeps them in step with the held half, the edit mode and the
 * world. setHold and setEditing take over state and switch classes, while everyFrame paints the
 * actions that it fetches by cell index. Actions are described again only when the world's time
 * has moved or describedAt was set back to -1; the cooldown clocks run on every frame. Two further
 * methods measure the page, so that the unit frames stand clear of the bar.
 */
import '../../game/language/en/optionPages';
import { BUTTON } from '../../game/input/gamepad/padButtons';
import type { PadFamily } from '../../game/input/gamepad/padFamily';
import { translate } from '../../game/language/translate';
import { ActionBarPainter } from '../bars/actionBarPainter';
import { clockSlot, describeSlot, SlotView } from '../bars/actionBarSlotViews';
import type { HudController } from '../hud/hudController';
import type { BarAction } from '../hud/services';
import { append, byId, makeElement, within } from '../kit/elements';
import { Countdown } from '../kit/frameText';
import { type CrossHotbarCell, crossHotbarCells, type Layer } from './crossHotbarCells';
import { padButtonLabel, padGlyphHtml } from './padGlyphs';

/** Null hides the bar. At rest no layer is held. */
export interface CrossHotbarHold {
  layer: Layer | null;
  expanded: boolean;
  family: PadFamily;
  /** Both triggers together reach the other set. */
  expandable: boolean;
}

/** An action that is being moved. Its cell is null where it comes from elsewhere. */
interface CarriedAction {
  name: string;
  cell: number | null;
}

interface Cell extends CrossHotbarCell {
  view: SlotView;
  painter: ActionBarPainter;
  glyph: HTMLElement;
}

/** Style pixels above the page's lower edge at which the unit frames stand over a bar that is low enough. */
const FRAMES_AT = 88;
const LIFT_GAP = 8;

/** Two halves, one for each trigger, of buttons that look and behave like those of the bars. */
export class CrossHotbarView {
  readonly root = makeElement('div', { id: 'cross-hotbar', role: 'group' });
  private readonly layers = new Map<Layer, HTMLElement>();
  private readonly cells: Cell[];
  private readonly hint = makeElement('div', { class: 'xhb-hint', role: 'status' });
  private readonly globalCooldown = new Countdown();
  private hold: CrossHotbarHold | null = null;
  /**
   * The family whose glyphs are painted now, so that setHold rebuilds them only for another kind
   * of pad.
   */
  private family: PadFamily | null = null;
  private editing = false;
  private carried: CarriedAction | null = null;
  private describedAt = -1;

  constructor(
    private readonly hud: HudController,
    private readonly actionAt: (index: number) => BarAction | null,
    onCell: (index: number) => void,
  ) {
    // Cells of one half and cluster share a box, which the first of them creates. The order of
    // crossHotbarCells thus becomes the order on the page.
    const clusters = new Map<string, HTMLElement>();
    this.cells = crossHotbarCells.map((cell) => {
      const layer = this.layerBox(cell.layer);
      const name = `${cell.layer}-${cell.cluster}`;
      const cluster = clusters.get(name) ?? append(layer, 'div', `xhb-cluster xhb-${cell.cluster}`);
      clusters.set(name, cluster);
      const painter = new ActionBarPainter(hud.writer, cluster);
      const { button } = painter;
      button.classList.add('xhb-cell');
      button.dataset.point = cell.point;
      button.dataset.cell = String(cell.index);
      // Keeps the cells out of the tab order until setEditing lets them in.
      button.tabIndex = -1;
      button.addEventListener('click', () => onCell(cell.index));
      return { ...cell, view: new SlotView(), painter, glyph: append(button, 'span', 'xhb-glyph') };
    });
    this.root.append(this.hint);
    byId('bottom-center').append(this.root);
    this.setHold(null);
  }

  get buttons(): HTMLElement[] {
    return this.cells.map(({ painter }) => painter.button);
  }

  focusedCell(): number | null {
    // Compares with null and not with falsehood, since the first cell has index 0.
    return this.cells.find(({ painter }) => painter.button === document.activeElement)?.index ?? null;
  }

  setHold(hold: CrossHotbarHold | null): void {
    this.hold = hold;
    // Another half or set may show other actions at the same world time, so the next frame has to
    // describe them anew.
    this.describedAt = -1;
    this.hud.writer.setDisplay(this.root, hold ? 'flex' : 'none');
    if (!hold) return;
    this.root.classList.toggle('expanded', hold.expanded);
    for (const [layer, box] of this.layers) box.classList.toggle('active', hold.layer === layer);
    if (hold.family !== this.family) this.paintGlyphs(hold.family);
    this.paintTriggers(hold);
    this.showHint();
  }

  setEditing(editing: boolean, focused: number | null, carried: CarriedAction | null): void {
    this.editing = editing;
    this.carried = carried;
    this.root.classList.toggle('editing', editing);
    for (const { index, painter } of this.cells) {
      painter.button.classList.toggle('xhb-focus', editing && index === focused);
      // Without a carried action, or with one from the spellbook, the cell is undefined or null
      // and matches no index.
      painter.button.classList.toggle('xhb-carried', index === carried?.cell);
      painter.button.tabIndex = editing ? 0 : -1;
    }
    this.showHint();
  }

  everyFrame(now: number): void {
    const { hold, hud } = this;
    if (!hold) return;
    const world = hud.world();
    // Describing a slot is the dearer part and is left out while the world's time stands still
    // between two frames.
    const changed = world.time !== this.describedAt;
    this.describedAt = world.time;
    // Updated once before the loop, because the clocks of all cells read this one countdown.
    this.globalCooldown.update(world.player.gcdRemaining, 0, now);
    for (const { index, view, painter } of this.cells) {
      if (changed) {
        const action = this.actionAt(index);
        describeSlot(view, index, action?.id === 'attack' ? 'attack' : action, world);
        painter.paint(view);
      }
      clockSlot(view, world.player, this.globalCooldown, now);
      painter.paintClock(view);
    }
  }

  /** Lets the unit frames stand just above the bar, as tall as it is now. It reads the page's layout. */
  updateCrossHotbarLift(): void {
    const { root } = this;
    // A hidden bar has no height; the last lift then stays as it was.
    if (root.offsetHeight === 0) return;
    // Signs that stand above the root have a negative top, and the least one counts. With none
    // above it the root's own edge, 0, is used.
    const highest = Math.min(0, ...this.signs.map((sign) => topWithin(sign, root)));
    const top = -root.offsetTop - highest;
    // With the root at -100 and a sign at -20, top is 120, and 120 + 8 - 88 gives a lift of 40. Up
    // to a top of 80 the lift is 0.
    document.body.style.setProperty('--xhb-lift', `${Math.max(0, Math.round(top + LIFT_GAP - FRAMES_AT))}px`);
    this.liftMovedFrame();
  }

  /** A player frame that was put just above the bars for keys would lie under this one, which is taller. */
  liftMovedFrame(): void {
    const frame = byId('player-frame');
    // A held half stands a little higher, for which the frame needn't jump.
    if (this.root.offsetHeight === 0 || this.hold?.layer || !frame.classList.contains('detached')) return;
    const scale = this.hud.uiScale();
    // The vertical shift in force, negative when the frame is raised. Where no translate is set
    // there is no second part, and the NaN becomes 0.
    const lifted = Number.parseFloat(getComputedStyle(frame).translate.split(' ')[1]) || 0;
    const place = frame.getBoundingClientRect();
    // Only parts that overlap the frame sideways can lie under it. If there are none, the minimum
    // below is Infinity and the lift comes out as 0.
    const beneath = [...this.layers.values(), ...this.signs]
      .map((part) => part.getBoundingClientRect())
      .filter(({ left, right }) => left < place.right && right > place.left);
    const top = Math.min(...beneath.map((part) => part.top)) - LIFT_GAP * scale;
    // The rectangles are in screen pixels, hence the division by the scale. Taking off the present
    // shift gives the whole lift and not a further one: a frame raised by 30 that just touches the
    // limit gets 0 + 30 again, so repeated calls don't make it creep.
    const lift = Math.max(0, Math.round((place.bottom - top) / scale - lifted));
    frame.style.setProperty('--pad-lift', `${lift}px`);
  }

  /** What stands over the two halves, as far as it shows. */
  private get signs(): HTMLElement[] {
    const all = [this.hint, ...this.root.querySelectorAll<HTMLElement>('.xhb-trigger')];
    // A sign without height would otherwise count with a place where nothing is seen.
    return all.filter((sign) => sign.offsetHeight > 0);
  }

  relocalize(): void {
    this.root.setAttribute('aria-label', translate('hudChrome.controller.crossHotbar'));
    for (const { view } of this.cells) view.ariaLabel = '';
    // Makes the next frame describe the cells again, now in the new language.
    this.describedAt = -1;
    this.showHint();
  }

  flash(index: number): void {
    this.cells[index]?.painter.flash();
  }

  private layerBox(layer: Layer): HTMLElement {
    const known = this.layers.get(layer);
    if (known) return known;
    // Made when the first cell of a half asks for it, with the trigger sign ahead of the clusters.
    const box = append(this.root, 'div', `xhb-layer xhb-${layer}`);
    append(box, 'span', 'xhb-trigger');
    this.layers.set(layer, box);
    return box;
  }

  private paintGlyphs(family: PadFamily): void {
    this.family = family;
    for (const { glyph, button } of this.cells) glyph.innerHTML = padGlyphHtml(family, button);
  }

  /** Over each half what reaches it: both triggers, where the held one shows the other set. */
  private paintTriggers({ layer: held, expanded, family }: CrossHotbarHold): void {
    for (const [layer, box] of this.layers) {
      const own = layer === 'left' ? BUTTON.LT : BUTTON.RT;
      // With left held and both triggers down, the left half shows LT and RT together, and the
      // right half still only RT.
      const triggers = expanded && layer === held ? [BUTTON.LT, BUTTON.RT] : [own];
      within(box, '.xhb-trigger').innerHTML = triggers.map((button) => padGlyphHtml(family, button)).join('');
    }
  }

  private showHint(): void {
    const { hold, carried } = this;
    if (!hold) return;
    const label = (button: number) => padButtonLabel(hold.family, button);
    let text: string;
    // Editing comes before the held half, so its hint stays while a trigger is down. A held half
    // names the two triggers if they can reach the other set, and at rest the hint tells which
    // chord starts arranging.
    if (this.editing) {
      text = carried
        ? translate('hudChrome.controller.crossHotbarCarrying', { action: carried.name })
        : translate('hudChrome.controller.crossHotbarEditHint');
    } else if (hold.layer) {
      const both = { trigger: label(BUTTON.LT), button: label(BUTTON.RT) };
      text = hold.expandable ? translate('hudChrome.controller.crossHotbarPosition', both) : '';
    } else {
      text = translate('hudChrome.controller.crossHotbarArrangeChord', {
        bumper: label(BUTTON.LB),
        button: label(BUTTON.Y),
      });
    }
    this.hint.textContent = text;
  }
}

/**
 * Adds up offsets from one offsetParent to the next. The ancestor has to be one of these, and so
 * positioned by the style sheet, or the sum runs on to the top of the page.
 */
function topWithin(element: HTMLElement, ancestor: HTMLElement): number {
  let top = 0;
  for (let at: Element | null = element; at instanceof HTMLElement && at !== ancestor; at = at.offsetParent)
    top += at.offsetTop;
  return top;
}
