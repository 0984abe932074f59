import '../../../game/language/en/kal7/shared';
import { soundEffects } from '../../../game/audio/soundEffects';
import { kal7EquipmentById } from '../../../game/content/kal7/gear/equipment';
import { escapeHtml, textHtml } from '../../../game/language/format';
import { type TextKey, translate } from '../../../game/language/translate';
import { type Kal7WorkshopOrder, kal7WorkshopOrder } from '../../../game/sim/kal7/campaign/receipts';
import type { HudServices } from '../../hud/services';
import { AriaAnnouncer } from '../../kit/ariaAnnouncer';
import { byId } from '../../kit/elements';
import { focusByKey, keyboardFocusIn } from '../../kit/repaint';
import { tabStripHtml, wireTabStrip } from '../../kit/tabs';
import { type UiIconName, uiIconHtml } from '../../kit/uiIcons';
import { formatFixed } from '../../tooltips/itemParts';
import { CraftsWindow } from '../../windows/crafts/craftsWindow';
import { kal7StatsOf } from '../character/characterView';
import { kal7EquipmentTooltipHtml, kal7EquipmentView } from '../character/equipmentView';
import { kal7GoodsIconHtml } from '../goodsIcons';
import { kal7WorkshopPage } from '../quests/questWindows';
import {
  campaignOrderHtml,
  equipmentRecipeHtml,
  type ForgeQuestion,
  materialName,
  materialRecipeHtml,
  questionBeforeEnhancing,
  questionBeforeForging,
  renderKal7EnhanceCard,
  renderKal7LayerRollCard,
  word,
  wordHtml,
} from './workshopCards';
import {
  CRAFTING_CATEGORIES,
  type CraftingCategory,
  EQUIPMENT_CATEGORIES,
  type EquipmentCategory,
  type Kal7WorkshopView,
  kal7WorkshopView,
} from './workshopView';
import '../../../game/language/en/kal7/names';
import '../../../game/language/en/kal7/workshop';
import './workshop.css';

/** A request may also be lost, or refused without a trace. */
const LONGEST_ANSWER_MS = 2000;

const primaryTabs = {
  refinement: 'anvil',
  enchantment: 'enchant-rune',
  blessing: 'crown',
  crafting: 'professions',
} satisfies Record<string, UiIconName>;
type PrimaryTab = keyof typeof primaryTabs;

const wallets = {
  refinement: ['solarScroll', 'solarWard'],
  enchantment: ['lunarSeal'],
  blessing: ['dawnTear'],
  crafting: ['darksteel'],
} as const;

const categoryKey = (strip: 'crafting' | 'equipment', id: string): TextKey =>
  `hudChrome.kal7.progression.${strip}Category${id[0].toUpperCase()}${id.slice(1)}` as TextKey;

/** Stands in for the window of the classic crafts: all that makes KAL7's gear better, or new. */
export class Kal7WorkshopWindow extends CraftsWindow {
  private tab: PrimaryTab = 'refinement';
  private category: CraftingCategory = 'equipment';
  private gear: EquipmentCategory = 'weapons';
  private lastBlow = { materials: '', at: 0 };
  private readonly announcer = new AriaAnnouncer((text) => byId('crafting-live').replaceChildren(text));

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    root.classList.add('kal7-workshop');
    const world = () => hud.world();
    const requests: Record<string, (data: DOMStringMap) => void> = {
      enhance: ({ item }) => {
        this.lastBlow = { materials: this.materials(), at: performance.now() };
        world().kal7EnhanceItem(Number(item));
      },
      roll: ({ item, layer = '' }) => world().kal7RollItemLayer(Number(item), layer),
      resolve: ({ item, layer = '', roll = '', accept }) =>
        world().kal7ResolveItemLayer(Number(item), layer, roll, accept === 'true'),
      make: ({ recipe = '' }) => world().kal7CraftMaterial(recipe),
      order: () => world().kal7CampaignProfession(),
    };
    this.onPress('[data-forge]', (data) => {
      if (data.forge === 'enhance' && this.awaitsAnswer()) return;
      const send = () => {
        requests[data.forge ?? '']?.(data);
        this.announcer.push(word('requestSent'), performance.now());
        this.acted();
        this.refreshIfChanged();
      };
      const question = this.questionBefore(data);
      if (!question) return send();
      const { title, body, verb } = question;
      this.hud.confirmDialog(title, body, verb, translate('hud.chat.context.cancel'), send);
    });
  }

  private materials(): string {
    return JSON.stringify(this.hud.world().kal7PlayerState()?.kal7Materials);
  }

  /** Until then the piece is shown as it was, and its next step would be taken without the question that it may need. */
  private awaitsAnswer(): boolean {
    // Every blow costs a scroll.
    return performance.now() - this.lastBlow.at < LONGEST_ANSWER_MS && this.materials() === this.lastBlow.materials;
  }

  /** What one click could cost him is asked first. */
  private questionBefore({ forge, recipe, item }: DOMStringMap): ForgeQuestion | null {
    const view = this.view();
    const forged = forge === 'make' && view?.equipmentRecipes.find(({ recipeId }) => recipeId === recipe);
    if (forged) return questionBeforeForging(forged, this.hud.world().player.level);
    const enhanced = forge === 'enhance' && view?.items.find((row) => row.item.itemId === Number(item));
    return enhanced ? questionBeforeEnhancing(enhanced) : null;
  }

  private view(): Kal7WorkshopView | null {
    const world = this.hud.world();
    const state = world.kal7PlayerState();
    if (!state) return null;
    const { statusValues } = kal7StatsOf(state, world.player.level, world.pkMarked);
    return kal7WorkshopView(state, world.copper, statusValues, this.order());
  }

  private order(): Kal7WorkshopOrder | undefined {
    const world = this.hud.world();
    const projections = world.cfg.world?.kal7ArcMapProjections;
    return kal7WorkshopOrder(world.kal7PlayerState()?.kal7ArcQuests, world.player.pos, projections);
  }

  open(): void {
    this.present();
  }

  /** At the page that a quest needs, if one does. */
  protected override present(): void {
    const page = kal7WorkshopPage(this.hud.world().kal7PlayerState()?.kal7ArcQuests);
    if (page === 'orders' || page === 'scrolls') this.tab = 'crafting';
    else if (page) this.tab = page;
    if (page === 'scrolls') this.category = 'enhancement';
    super.present();
  }

  everyFrame(now: number): void {
    this.announcer.flush(now);
  }

  protected signature(): unknown {
    const world = this.hud.world();
    const state = world.kal7PlayerState();
    if (!state) return null;
    const { kal7Equipment, kal7EquipmentInstances, kal7Materials, kal7Currencies, kal7ArcRewards, kal7ArcQuests } =
      state;
    const { items, guarantees } = kal7ArcRewards ?? {};
    return [
      [kal7Equipment, kal7EquipmentInstances, kal7Materials, kal7Currencies?.darksteel, items, guarantees],
      [world.copper, world.player.level, this.tab === 'crafting' && [kal7ArcQuests, this.order()?.state.questId]],
    ];
  }

  protected paint(): void {
    const view = this.view();
    const body = view
      ? this.bodyHtml(view, this.hud.world().kal7PlayerState()?.kal7Currencies?.darksteel ?? 0)
      : `<p class="goods-empty">${textHtml('hudChrome.kal7.awaitingState')}</p>`;
    const isSteeredByKeys = keyboardFocusIn(this.root) !== null;
    this.paintPage({ title: word('title'), closeLabel: 'hud.options.returnToGame', body }, () => this.wire());
    // The button that was pressed may have nothing left to do.
    if (isSteeredByKeys && !this.root.contains(document.activeElement)) focusByKey(this.root, `forge:${this.tab}`);
  }

  private bodyHtml(view: Kal7WorkshopView, darksteel: number): string {
    const tabs = Object.entries(primaryTabs).map(([id, icon]) => ({
      id,
      label: word(id as PrimaryTab),
      extraHtml: uiIconHtml(icon),
    }));
    const strip = tabStripHtml({
      ariaLabel: word('title'),
      stripClass: 'tab-strip crafting-primary-tabs',
      tabClass: 'kal7-forge-tab',
      selectedClass: 'sel',
      panelId: 'kal7-forge-panel',
      tabs,
      selected: this.tab,
      focusKey: 'forge',
    });
    const purse = wallets[this.tab].map((key) => {
      const count = key === 'darksteel' ? darksteel : (view.wallet[key] ?? 0);
      const name = key === 'darksteel' ? translate('hudChrome.kal7.currencies.darksteel') : materialName(key);
      return `<span title="${escapeHtml(name)}">${kal7GoodsIconHtml(key)}<b>${formatFixed(count)}</b></span>`;
    });
    return `<div class="kal7-forge-head">${strip}<div class="kal7-purse">${purse.join('')}</div></div>
      <div id="kal7-forge-panel" class="kal7-forge-body" role="tabpanel" data-scroll>${this.panelHtml(view)}</div>`;
  }

  private panelHtml(view: Kal7WorkshopView): string {
    if (this.tab === 'crafting') return this.craftingHtml(view);
    const { items, wallet } = view;
    const layer = this.tab;
    const cards = items.map((row) =>
      layer === 'refinement' ? renderKal7EnhanceCard(row, wallet) : renderKal7LayerRollCard(row, layer, wallet),
    );
    const title = `<h3 class="section">${wordHtml('ownedEquipment')}</h3>`;
    return cards.length > 0
      ? `${title}<div class="kal7-forge-cards">${cards.join('')}</div>`
      : `${title}<p class="goods-empty">${wordHtml('noEquipment')}</p>`;
  }

  private craftingHtml({ recipes, equipmentRecipes, campaignProfession }: Kal7WorkshopView): string {
    const { copper, player } = this.hud.world();
    const isGear = this.category === 'equipment';
    const strip = (kind: 'crafting' | 'equipment', stripClass: string, ids: readonly string[], selected: string) =>
      tabStripHtml({
        ariaLabel: word(`${kind}CategoryAria`),
        stripClass: `kal7-chips ${stripClass}`,
        tabClass: `chip kal7-${kind}-chip`,
        selectedClass: 'sel',
        panelId: 'kal7-forge-recipes',
        tabs: ids.map((id) => ({ id, label: translate(categoryKey(kind, id)) })),
        selected,
        focusKey: kind,
      });
    const rows = isGear
      ? equipmentRecipes
          .filter(({ category }) => category === this.gear)
          .map((row) => equipmentRecipeHtml(row, player.level))
      : recipes.filter(({ category }) => category === this.category).map((row) => materialRecipeHtml(row, copper));
    const list = rows.length > 0 ? rows.join('') : `<p class="goods-empty">${wordHtml('noCategoryRecipes')}</p>`;
    return `${campaignProfession ? campaignOrderHtml(campaignProfession) : ''}
      <h3 class="section">${wordHtml('materialRecipes')}</h3>
      ${strip('crafting', 'crafting-category-tabs', CRAFTING_CATEGORIES, this.category)}
      ${isGear ? strip('equipment', 'crafting-equipment-category-tabs', EQUIPMENT_CATEGORIES, this.gear) : ''}
      <div id="kal7-forge-recipes" class="kal7-recipes" role="tabpanel">${list}</div>`;
  }

  private wire(): void {
    const strip = (tabClass: string, focusKey: string, choose: (id: string) => void) =>
      wireTabStrip(
        this.root,
        tabClass,
        (id, byKeyboard) => {
          soundEffects.click();
          choose(id);
          this.render();
          if (byKeyboard) focusByKey(this.root, `${focusKey}:${id}`);
        },
        'both',
      );
    strip('kal7-forge-tab', 'forge', (id) => {
      this.tab = id as PrimaryTab;
    });
    strip('kal7-crafting-chip', 'crafting', (id) => {
      this.category = id as CraftingCategory;
    });
    strip('kal7-equipment-chip', 'equipment', (id) => {
      this.gear = id as EquipmentCategory;
    });
    this.tooltips('[data-piece]', ({ dataset }) => this.pieceTooltipHtml(Number(dataset.piece)));
  }

  private pieceTooltipHtml(itemId: number): string {
    const item = kal7EquipmentById(itemId);
    const instance = this.hud.world().kal7PlayerState()?.kal7EquipmentInstances?.[itemId];
    return item ? kal7EquipmentTooltipHtml(kal7EquipmentView(item, instance)) : '';
  }
}
