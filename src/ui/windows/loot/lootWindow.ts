import { harvestComponents } from '../../../game/content/items/materials';
import type { Id } from '../../../game/content/shared/constants';
import { distXZ } from '../../../game/content/shared/geometry';
import { escapeHtml, splitMoney, textHtml } from '../../../game/language/format';
import { translate, translateOptional } from '../../../game/language/translate';
import { corpseHarvestTags } from '../../../game/sim/loot/corpses';
import { focusedTags } from '../../../game/sim/loot/harvest';
import { canBeHarvested, isCorpse, lootFor } from '../../../game/sim/loot/taking';
import type { CorpseLoot } from '../../../game/sim/world/entity';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import { currencyIconHtml } from '../../../icons/art';
import { unitName } from '../../frames/unitWords';
import { moneyHtml } from '../../hud/moneyHtml';
import type { HudServices } from '../../hud/services';
import { setDialogA11y } from '../../kit/focus';
import { delegate, repaint } from '../../kit/repaint';
import { stackTooltip } from '../../tooltips/item';
import { itemIconHtml, itemNameHtml, tooltipLine } from '../../tooltips/itemParts';
import { GoodsWindow, titleBarHtml } from '../goodsWindow';
import './loot.css';

const WALKED_AWAY = 7; // yards
const FROM_CLICK = { left: 115, up: 30 }; // style pixels: the first row comes to lie under the pointer

export interface CorpseView extends CorpseLoot {
  name: string;
  tags: string[]; // the parts that can still be harvested
}

/** Null when there is nothing on it for this player, or he is too far from it. */
function corpseView(world: GameWorld, id: Id | null): CorpseView | null {
  const corpse = id === null ? undefined : world.entities.get(id);
  if (!isCorpse(corpse) || distXZ(world.player.pos, corpse.pos) > WALKED_AWAY) return null;
  const { copper, items } = lootFor(
    corpse,
    world.playerId,
    world.partyInfo?.members.map(({ pid }) => pid),
  );
  const tags = canBeHarvested(corpse) ? corpseHarvestTags(corpse) : [];
  return copper > 0 || items.length + tags.length > 0 ? { name: unitName(corpse), copper, items, tags } : null;
}

function lootListHtml({ copper, items }: CorpseLoot): string {
  if (copper <= 0 && items.length === 0) return '';
  const rows = items.map(
    ({ itemId, count, instance }, row) => `<div class="loot-item" data-item="${escapeHtml(itemId)}" data-row="${row}">
      ${itemIconHtml(itemId, instance)}
      <span>${itemNameHtml(itemId, instance)} ${count > 1 ? textHtml('itemUi.bags.stackCount', { count }) : ''}</span>
    </div>`,
  );
  const { gold, silver } = splitMoney(copper);
  const coin = gold > 0 ? 'coin_gold' : silver > 0 ? 'coin_silver' : 'coin_copper';
  const coins =
    copper > 0
      ? `<div class="loot-item"><span class="item-icon loot-coins">${currencyIconHtml(coin)}</span>${moneyHtml(copper)}</div>`
      : '';
  return `${coins}${rows.join('')}
    <button type="button" class="btn btn-primary loot-take" data-focus-key="take">${textHtml('hudChrome.loot.takeLootButton')}</button>`;
}

function harvestListHtml(tags: readonly string[], ticked: ReadonlySet<string>, interactKey: string): string {
  if (tags.length === 0) return '';
  const keyCap = `<kbd>${escapeHtml(interactKey)}</kbd>`;
  const rows = tags.map((tag) => {
    const component = translateOptional(`hudChrome.corpseHarvest.component.${tag}`) ?? tag;
    return `<label class="corpse-harvest-row" data-yield="${harvestComponents[tag].itemId}">
      <input type="checkbox" class="corpse-harvest-check" value="${tag}" data-focus-key="tag:${tag}"${ticked.has(tag) ? ' checked' : ''}
        aria-label="${textHtml('hudChrome.corpseHarvest.componentAria', { component })}">${escapeHtml(component)}</label>`;
  });
  return `<div class="corpse-harvest">
      <h3 class="section corpse-harvest-title">${textHtml('hudChrome.corpseHarvest.title')}</h3>
      <p class="corpse-harvest-hint">${textHtml('hudChrome.corpseHarvest.yieldTierHint')}</p>
      <div class="corpse-harvest-list">${rows.join('')}</div>
      <button type="button" class="btn corpse-harvest-btn" data-focus-key="harvest"${ticked.size === 0 ? ' disabled' : ''}>
        ${textHtml('hudChrome.corpseHarvest.harvestButton')}</button>
      <p class="corpse-harvest-warning" role="status">${ticked.size === 0 ? textHtml('hudChrome.corpseHarvest.nothingSelectedYields') : ''}</p>
    </div>
    <p class="town-focus-hint">${textHtml('hudChrome.loot.unifiedPressHint').replace('{key}', () => keyCap)}</p>`;
}

export class LootWindow extends GoodsWindow {
  private corpseId: Id | null = null;
  private ticked = new Set<string>();

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    const finish = (command: (world: GameWorld, id: Id) => void) => {
      if (this.corpseId !== null) command(hud.world(), this.corpseId);
      this.close();
      this.acted();
    };
    delegate(this.root, 'click', '.loot-take, .loot-item', () => finish((world, id) => world.lootCorpse(id)));
    delegate(this.root, 'click', '.corpse-harvest-btn', () =>
      finish((world, id) => world.harvestCorpse(id, [...this.ticked])),
    );
    delegate(this.root, 'change', '.corpse-harvest-check', (box) => {
      const { value, checked } = box as HTMLInputElement;
      this.ticked[checked ? 'add' : 'delete'](value);
      this.render();
    });
  }

  /** At the screen point of the click; without one, in the middle. */
  openCorpse(id: Id, x = innerWidth / 2, y = innerHeight / 3): void {
    const { hud } = this;
    const world = hud.world();
    const corpse = world.entities.get(id);
    if (!corpse || !corpseView(world, id)) return;
    hud.closeTransient();
    this.corpseId = id;
    this.ticked = new Set(focusedTags(world.townFocus, corpse));
    this.show();
    hud.placePopup(this.root, x - FROM_CLICK.left * hud.uiScale(), y - FROM_CLICK.up * hud.uiScale());
  }

  override close(): void {
    super.close();
    this.corpseId = null;
  }

  override refreshIfChanged(): void {
    if (this.signature()) super.refreshIfChanged();
    else this.close();
  }

  protected signature(): CorpseView | null {
    return corpseView(this.hud.world(), this.corpseId);
  }

  protected paint(): void {
    const view = this.signature();
    if (!view) return;
    const world = this.hud.world();
    setDialogA11y(this.root, { label: view.name });
    const html = `${titleBarHtml(`<span>${escapeHtml(view.name)}</span>`, translate('itemUi.loot.close'))}
      <div class="loot-body" data-scroll>${lootListHtml(view)}${harvestListHtml(view.tags, this.ticked, this.hud.bindings.primaryLabel('interact'))}</div>`;
    repaint(this.root, html, () => {
      this.tooltips('[data-row]', ({ dataset }) => stackTooltip(world, view.items[Number(dataset.row)]));
      this.tooltips('[data-yield]', ({ dataset }) => stackTooltip(world, { itemId: dataset.yield ?? '' }));
      this.tooltips('.loot-take', () => tooltipLine('tt-desc', 'hudChrome.loot.takeLootTooltip'));
      this.tooltips('.corpse-harvest-btn', () => tooltipLine('tt-desc', 'hudChrome.corpseHarvest.harvestTooltip'));
    });
  }
}
