import '../../../../game/language/en/craftWindows';
import { soundEffects } from '../../../../game/audio/soundEffects';
import { craftProfessions, craftStationTypes } from '../../../../game/content/professions/crafts';
import type { RecipeDef } from '../../../../game/content/professions/recipe';
import { recipeById } from '../../../../game/content/professions/recipeIndex';
import { knowsRecipe, MAX_BATCH, stationTypesInRange } from '../../../../game/content/professions/workshop';
import { CAST_CRAFTING } from '../../../../game/content/shared/constants';
import { distXZ } from '../../../../game/content/shared/geometry';
import { clamp } from '../../../../game/content/shared/numbers';
import { castLabelFor } from '../../../../game/language/castLabel';
import { contentText } from '../../../../game/language/contentText';
import { textHtml } from '../../../../game/language/format';
import { translate } from '../../../../game/language/translate';
import { read, write } from '../../../../game/settings/storage';
import type { WorldEvent } from '../../../../game/sim/world/worldEvent';
import { CastBarPainter } from '../../../frames/castBarPainter';
import type { HudServices } from '../../../hud/services';
import { AriaAnnouncer } from '../../../kit/ariaAnnouncer';
import { byId, within } from '../../../kit/elements';
import { wireNumberFields } from '../../../kit/numberFields';
import { delegate } from '../../../kit/repaint';
import { focusSelectedTab, tabStripHtml, wireTabStrip } from '../../../kit/tabs';
import { npcName } from '../../../quests/questWords';
import { craftName, pictureHtml, skillIconUrl } from '../../../tooltips/craftWords';
import { itemDisplayName, tooltipLine } from '../../../tooltips/itemParts';
import { CraftsWindow } from '../craftsWindow';
import { professionIdentityState } from '../identityState';
import { craftAtHand, craftingWindowModel, type Workbench } from './craftingModel';
import { professionIdentityCard } from './identityCard';
import { type CraftOrder, recipeRowHtml } from './recipeRowHtml';
import './crafting.css';

/** The recipes that the player knows, a tab for each craft. Between two crafts of a batch only the strip is painted. */
export class CraftingWindow extends CraftsWindow {
  private selectedCraft = read('qel_crafting_tab');
  /** What it shows until a tab is chosen; it stays while the window is open. */
  private openedOn: string | undefined;
  private readonly orders = new Map<string, CraftOrder>();
  private readonly announcer = new AriaAnnouncer((text) => byId('crafting-live').replaceChildren(text));
  private strip: { painter: CastBarPainter; label: HTMLElement; text: string } | null = null;
  private expectsResult = false;

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    wireNumberFields(root);
    this.onPress('[data-craft]', ({ craft = '' }) => this.craft(craft));
    this.onPress('[data-orders]', () => hud.withWindow('commissions', (board) => board.open()));
    // A step is from what he has typed, which may be newer than the paint.
    this.onPress('.crafts-step', ({ recipe = '', quantity, step }) => {
      this.setQuantity(recipe, quantity ?? this.orderOf(recipe).quantity + Number(step));
      this.render();
    });
    // No repaint while he types: it would come between the press on Craft and its release.
    delegate(root, 'input', 'input[data-recipe]', (control) => {
      const { dataset, type, checked, value } = control as HTMLInputElement;
      if (type === 'checkbox') this.orderOf(dataset.recipe ?? '').commission = checked;
      else this.setQuantity(dataset.recipe ?? '', value);
    });
  }

  open(craftId?: string): void {
    if (craftId && this.knownRecipes().some(({ professionId }) => professionId === craftId)) this.remember(craftId);
    this.present();
    if (craftId) focusSelectedTab(this.root, 'crafting-tab', 'sel');
  }

  protected override present(): void {
    this.openedOn = craftAtHand(this.knownRecipes(), this.bench());
    super.present();
  }

  everyFrame(now: number): void {
    if (!this.isOpen) return;
    if (this.strip) {
      this.strip.painter.paint(this.hud.world().player, now);
      this.hud.writer.setText(this.strip.label, this.strip.text);
    }
    this.announcer.flush(now);
  }

  onEvent(event: WorldEvent): void {
    if ((event.type !== 'castStart' && event.type !== 'castStop') || event.entityId !== this.hud.world().playerId)
      return;
    if (event.type === 'castStop' && !event.success && this.expectsResult && this.isOpen)
      this.announcer.push(translate('hudChrome.crafting.announceCancel'), performance.now());
    this.expectsResult = event.type === 'castStart' && event.ability === CAST_CRAFTING;
  }

  protected signature(): unknown {
    const { inventory, craftingIdentity, player } = this.hud.world();
    const { craftCastRecipeId, craftCastBatchRemaining } = player;
    return [inventory, craftingIdentity, [...this.stationsInRange()], craftCastRecipeId, craftCastBatchRemaining];
  }

  protected paint(): void {
    const { player, craftingIdentity: identity } = this.hud.world();
    const known = this.knownRecipes();
    const tabs = craftProfessions.map(({ id }) => id).filter((id) => known.some((row) => row.professionId === id));
    const tab = [this.selectedCraft, this.openedOn].find((id) => id && tabs.includes(id)) ?? tabs[0];
    const recipes = known.filter(({ professionId }) => professionId === tab).sort((a, b) => a.skillReq - b.skillReq);
    const rows = craftingWindowModel(recipes, this.bench()).map((row) =>
      recipeRowHtml(row, this.orderOf(row.recipe.id), row.recipe.id === player.craftCastRecipeId),
    );
    const tabStrip = tabStripHtml({
      ariaLabel: translate('hudChrome.crafting.tabsAria'),
      stripClass: 'tab-strip crafting-tabs',
      tabClass: 'crafting-tab',
      selectedClass: 'sel',
      panelId: 'crafting-recipes',
      tabs: tabs.map((id) => ({ id, label: craftName(id), extraHtml: pictureHtml('crafts-icon', skillIconUrl(id)) })),
      selected: tab,
    });
    this.paintPage(
      {
        title: translate('hudChrome.crafting.title'),
        closeLabel: 'hudChrome.crafting.close',
        besideTitle: `<button type="button" class="btn" data-orders data-focus-key="orders">${textHtml('hudChrome.crafting.orders')}</button>`,
        body: `${tabStrip}<div class="crafting-panes">
          <div id="crafting-recipes" class="crafting-body crafts-list" role="tabpanel" data-scroll>${rows.join('')}</div>
          ${professionIdentityCard(professionIdentityState(identity))}</div>
          <div class="crafting-foot">${this.footHtml(tab)}</div>`,
      },
      () => this.wire(),
    );
  }

  private footHtml(craftId: string): string {
    const world = this.hud.world();
    if (world.player.craftCastRecipeId)
      return '<div class="bar crafting-cast" role="progressbar"><i class="fill"></i><span class="label"></span><span class="timer"></span></div>';
    const station = world.stationPlacements.find(({ type }) => type === craftStationTypes[craftId]);
    if (!station) return '';
    return textHtml('hudChrome.crafting.stationHint', {
      station: translate(`hud.core.mapStations.${station.type}`),
      master: npcName(world, station.masterNpcId),
      zone: contentText({ kind: 'zone', id: station.zoneId, field: 'name' }),
    });
  }

  private wire(): void {
    const { root, hud } = this;
    wireTabStrip(root, 'crafting-tab', (id, byKeyboard) => this.selectCraft(id, byKeyboard));
    this.tooltips('.crafting-commission', () => tooltipLine('tt-desc', 'hudChrome.crafting.commissionHint'));
    const bar = root.querySelector<HTMLElement>('.crafting-cast');
    this.strip = bar && {
      painter: new CastBarPainter(hud.writer, bar),
      label: within(bar, '.label'),
      text: this.stripText(),
    };
  }

  private stripText(): string {
    const { craftCastRecipeId, craftCastBatchRemaining, craftCastBatchTotal: total } = this.hud.world().player;
    const recipe = recipeById(craftCastRecipeId);
    const name = recipe ? itemDisplayName(recipe.resultItemId) : castLabelFor(CAST_CRAFTING);
    const current = total - craftCastBatchRemaining + 1;
    return total > 1 ? translate('hudChrome.crafting.batch', { name, current, total }) : name;
  }

  private knownRecipes(): RecipeDef[] {
    const { recipeList, craftingIdentity } = this.hud.world();
    const learnt = new Set(craftingIdentity.knownRecipes);
    return recipeList.filter((recipe) => knowsRecipe(recipe, learnt));
  }

  private bench(): Workbench {
    const { player, inventory, craftSkills, craftingIdentity: identity } = this.hud.world();
    return { name: player.name, inventory, craftSkills, identity, stations: this.stationsInRange() };
  }

  private stationsInRange() {
    const { stationPlacements, player, activeMobileStationCraft } = this.hud.world();
    const nearestFirst = stationPlacements.toSorted((a, b) => distXZ(a.pos, player.pos) - distXZ(b.pos, player.pos));
    return stationTypesInRange(nearestFirst, player.pos, activeMobileStationCraft);
  }

  private remember(craftId: string): void {
    this.selectedCraft = craftId;
    write('qel_crafting_tab', craftId);
  }

  private selectCraft(craftId: string, byKeyboard: boolean): void {
    soundEffects.click();
    this.remember(craftId);
    this.render();
    if (byKeyboard) focusSelectedTab(this.root, 'crafting-tab', 'sel');
  }

  private orderOf(recipeId: string): CraftOrder {
    const order = this.orders.get(recipeId) ?? { quantity: 1, commission: false };
    this.orders.set(recipeId, order);
    return order;
  }

  private setQuantity(recipeId: string, typed: string | number): void {
    this.orderOf(recipeId).quantity = clamp(Math.floor(Number(typed)) || 1, 1, MAX_BATCH);
  }

  /** The commission mark serves one order, whatever the world answers. */
  private craft(recipeId: string): void {
    const order = this.orderOf(recipeId);
    const sent = this.hud.world().craftItem(recipeId, order.commission, order.quantity);
    const name = itemDisplayName(recipeById(recipeId)?.resultItemId ?? '');
    if (sent) this.announcer.push(translate('hudChrome.crafting.announceStart', { name }), performance.now());
    order.commission = false;
    this.render();
    this.acted();
  }
}
