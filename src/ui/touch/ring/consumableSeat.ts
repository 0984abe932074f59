import '../../../game/language/en/touchControls';
import { soundEffects } from '../../../game/audio/soundEffects';
import type { InventoryEntry, ItemDef, ItemKind } from '../../../game/content/items/item';
import { itemDefs } from '../../../game/content/items/itemDefs';
import { countInStacks } from '../../../game/content/items/stacks';
import { own } from '../../../game/content/shared/records';
import { haptics } from '../../../game/input/touch/haptics';
import { translate } from '../../../game/language/translate';
import { ActionBarPainter } from '../../bars/actionBarPainter';
import { clockSlot, describeSlot, SlotView } from '../../bars/actionBarSlotViews';
import type { HudController } from '../../hud/hudController';
import { byId } from '../../kit/elements';
import { Countdown } from '../../kit/frameText';
import { askBeforeToolUse } from '../../tooltips/charmPrompt';
import { hintLines } from '../../tooltips/item';
import { itemDisplayName } from '../../tooltips/itemParts';
import { StripGesture } from '../strips/stripGesture';
import { StripPainter } from '../strips/stripPainter';

const CONSUMABLE_KINDS: readonly ItemKind[] = ['potion', 'food', 'drink', 'elixir'];
const SEATS = 6;

/** What can be eaten, drunk or quaffed, the most urgent kind first. Writes into `out`. */
export function listSeatConsumables(
  inventory: readonly InventoryEntry[],
  lookup: (itemId: string) => ItemDef | undefined,
  out: string[],
  max = SEATS,
): string[] {
  out.length = 0;
  for (const kind of CONSUMABLE_KINDS) {
    const ids = new Set(inventory.map(({ itemId }) => itemId).filter((id) => lookup(id)?.kind === kind));
    out.push(...[...ids].sort());
  }
  out.length = Math.min(out.length, max);
  return out;
}

/** The ring's place for food and potions: a tap uses the first, a slide picks another. */
export class ConsumableSeat {
  readonly gesture: StripGesture;
  private readonly seat = byId('mobile-consumable-seat');
  private readonly items = [...document.querySelectorAll<HTMLElement>('.mobile-consumable-item')];
  private readonly ids: string[] = [];
  private readonly slots;
  private readonly strip;
  private readonly noGlobalCooldown = new Countdown();

  constructor(private readonly hud: HudController) {
    this.slots = [this.seat, ...this.items].map((button) => ({
      view: new SlotView(),
      painter: new ActionBarPainter(hud.writer, byId('mobile-action-ring'), button),
    }));
    this.strip = new StripPainter(hud.writer, 'consumable', this.items);
    this.gesture = new StripGesture({
      anchor: this.seat,
      items: this.items,
      cancel: byId('mobile-consumable-cancel'),
      anchorRole: 'action',
      tapMenus: () => hud.settings.get('touchTapMenus'),
      count: () => this.ids.length,
      direction: () => (document.body.classList.contains('left-handed') ? 'right' : 'left'),
      choose: (index) => this.use(index),
      onDefault: () => this.use(0),
      onCancel: () => hud.hideTooltip(),
      repaint: () => this.paintStrip(),
    });
    for (const [index, item] of this.items.entries()) hud.attachTooltip(item, () => this.tooltipOf(this.ids[index]));
  }

  everyFrame(now: number): void {
    const { player } = this.hud.world();
    for (const [index, { view, painter }] of this.slots.entries()) {
      if (index > 0 && !this.gesture.isOpen) return;
      clockSlot(view, player, this.noGlobalCooldown, now);
      painter.paintClock(view);
    }
  }

  /** The list never changes under a finger that is choosing from it. */
  everyTenth(): void {
    const world = this.hud.world();
    if (!this.gesture.isArmed) {
      listSeatConsumables(world.inventory, (id) => own(itemDefs, id), this.ids);
    }
    for (const [index, { view, painter }] of this.slots.entries()) {
      const id = this.ids[Math.max(0, index - 1)];
      describeSlot(view, index, id ? { type: 'item', id } : null, world);
      painter.paint(view);
    }
    if (this.ids.length === 0)
      this.hud.writer.setAttr(this.seat, 'aria-label', translate('hudChrome.mobile.consumableSeat'));
  }

  relocalize(): void {
    for (const { view } of this.slots) view.ariaLabel = '';
  }

  private paintStrip(): void {
    this.strip.paint(this.gesture.openState, (index) => itemDisplayName(this.ids[index] ?? ''));
  }

  private tooltipOf(id: string | undefined): string {
    if (!id) return '';
    const count = countInStacks(this.hud.world().inventory, id);
    return this.hud.itemTooltip(id) + hintLines(translate('hudChrome.mobile.consumableCount', { count }));
  }

  private use(index: number): void {
    const { hud } = this;
    // The lift after a long look at a thing doesn't eat it.
    if (hud.consumePeek()) return;
    const id = this.ids[index];
    haptics.pulse(10);
    this.seat.blur();
    if (!id || hud.world().tradeInfo) return;
    soundEffects.click();
    if (askBeforeToolUse(hud, hud.world(), id)) return;
    hud.world().useItem(id);
    this.slots[0].painter.flash();
  }
}
