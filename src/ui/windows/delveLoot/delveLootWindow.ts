import '../../../game/language/en/delveWindows';
import { soundEffects } from '../../../game/audio/soundEffects';
import { CHEST_REACH } from '../../../game/content/instances/delves/rewards';
import { distXZ } from '../../../game/content/shared/geometry';
import { isTyping } from '../../../game/input/keyOwner';
import { escapeHtml, textHtml } from '../../../game/language/format';
import { translate, translateOptional } from '../../../game/language/translate';
import type { WorldEvent, WorldEventOf } from '../../../game/sim/world/worldEvent';
import { unitName } from '../../frames/unitWords';
import type { HudServices } from '../../hud/services';
import { hasLeftChest } from '../../instances/chestReach';
import { setDialogA11y } from '../../kit/focus';
import { delegate, repaint } from '../../kit/repaint';
import { stackTooltip } from '../../tooltips/item';
import { itemIconHtml, itemNameHtml } from '../../tooltips/itemParts';
import { titleBarHtml } from '../goodsWindow';
import { PlainWindow } from '../plainWindow';
import './delveLoot.css';

/** What a rift has hidden is in his bags already. */
const isLeftInside = ({ delveId, items }: WorldEventOf<'delveChestLoot'>): boolean =>
  items.length > 0 && delveId !== 'rift';

/** What lay in a delve's chest or reliquary, to be taken by whom it opened to. */
export class DelveLootWindow extends PlainWindow {
  private loot: WorldEventOf<'delveChestLoot'> | null = null;

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    delegate(root, 'click', '.delve-take, .delve-find', () => !hud.consumePeek() && this.take());
  }

  onEvent(event: WorldEvent): void {
    // The one key takes out what lies there, too.
    if (event.type === 'loot' && this.isOpen && this.offers(event.itemId)) this.close();
    if (event.type !== 'delveChestLoot') return;
    this.loot = event;
    if (this.isOpen) this.begin();
    else this.open();
  }

  refreshIfChanged(): void {
    if (this.isOpen && hasLeftChest(this.hud.world(), this.loot?.chestId)) this.close();
  }

  render(): void {
    const { loot } = this;
    if (!loot) return;
    const chest = this.chest();
    const title = chest ? unitName(chest) : translate('delveUi.loot.title');
    const rows = loot.items.map(
      (
        { itemId, count },
        row,
      ) => `<li class="delve-find" data-row="${row}">${itemIconHtml(itemId)}<span>${itemNameHtml(itemId)}
        ${count > 1 ? textHtml('itemUi.bags.stackCount', { count }) : ''}</span></li>`,
    );
    const quality = translateOptional(`delveUi.loot.quality.${loot.lootTier}`) ?? '';
    setDialogA11y(this.root, { label: title });
    repaint(
      this.root,
      `${titleBarHtml(`<span>${escapeHtml(title)}</span>`, translate('delveUi.loot.close'))}
      <div class="delve-finds">
        <p class="delve-worth ${escapeHtml(loot.lootTier)}">${escapeHtml(quality)}${loot.bountiful ? ` · ${textHtml('delveUi.loot.bountiful')}` : ''}</p>
        ${rows.length > 0 ? `<ul data-scroll>${rows.join('')}</ul>` : `<p>${textHtml('delveUi.loot.empty')}</p>`}
        <button type="button" class="btn btn-primary delve-take" data-focus-key="take">${textHtml(isLeftInside(loot) ? 'delveUi.loot.take' : 'delveUi.loot.close')}</button>
      </div>`,
      () => {
        const world = this.hud.world();
        for (const row of this.root.querySelectorAll<HTMLElement>('[data-row]'))
          this.hud.attachTooltip(row, () => stackTooltip(world, loot.items[Number(row.dataset.row)]));
      },
    );
  }

  protected begin(): void {
    if (!this.loot) {
      this.close();
      return;
    }
    this.render();
    if (!isTyping()) this.hud.focus.focusFirst(this.root, '.delve-take');
  }

  private take(): void {
    const { loot, hud } = this;
    const chest = this.chest();
    soundEffects.click();
    if (loot && isLeftInside(loot)) {
      const world = hud.world();
      world.collectDelveChestLoot(loot.chestId);
      // He has been told to come closer, and then presses again.
      if (chest && distXZ(world.player.pos, chest.pos) > CHEST_REACH) return;
    }
    this.close();
    hud.windows.bags.refreshIfChanged();
  }

  private offers(itemId?: string): boolean {
    return this.loot !== null && isLeftInside(this.loot) && this.loot.items.some((item) => item.itemId === itemId);
  }

  private chest() {
    return this.loot ? this.hud.world().entities.get(this.loot.chestId) : undefined;
  }
}
