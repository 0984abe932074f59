import { soundEffects } from '../../../game/audio/soundEffects';
import { houseStock } from '../../../game/content/economy/houseStock';
import { isWearable } from '../../../game/content/items/item';
import { itemDefs } from '../../../game/content/items/itemDefs';
import { mechChromas } from '../../../game/content/items/skins';
import { equipRefusal, wornItem } from '../../../game/content/items/wearing';
import type { EquipSlot } from '../../../game/content/shared/constants';
import { canPrestige, MAX_LEVEL } from '../../../game/content/shared/formulas';
import { escapeHtml, textHtml } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import { fillPendingPortraits, portraitChipHtml } from '../../frames/portraitChip';
import { moneyHtml } from '../../hud/moneyHtml';
import type { CloseupOrder, HudServices } from '../../hud/services';
import { within } from '../../kit/elements';
import { setDialogA11y } from '../../kit/focus';
import { delegate, focusByKey, repaint } from '../../kit/repaint';
import { hintLines, itemTooltip } from '../../tooltips/item';
import { tooltipLine, wearerOf } from '../../tooltips/itemParts';
import { statTooltipMarkup } from '../../tooltips/stat';
import { type StatId, statContributions } from '../../tooltips/statContributions';
import { ITEM_DRAG_TYPE, itemDrag, wireDropTargets } from '../bags/itemDrag';
import { withStack } from '../bags/stackActions';
import { GoodsWindow } from '../goodsWindow';
import { chromaName, preloadMechAssets } from '../skinEvent/mechSuit';
import { SharedPreview } from './sharedPreview';
import { characterSheetHtml, helmToggleKey, playtimeToggleKey, prestigeShortfallText, xpText } from './sheetMarkup';
import './character.css';

const SLOT = '[data-equip-slot]';
const slotOf = (control: HTMLElement) => control.closest<HTMLElement>(SLOT)?.dataset.equipSlot as EquipSlot;

export class CharacterSheetWindow extends GoodsWindow {
  readonly preview: SharedPreview;
  private readonly acts: Record<string, () => void> = {
    'toggle-helm': () => this.hud.world().setHelmHidden(!this.hud.world().player.helmHidden),
    'toggle-playtime': () => this.hud.settings.set('showPlaytime', !this.showsPlaytime),
    'share-card': () => this.hud.withWindow('playerCard', (modal) => modal.open()),
    prestige: () => this.openPrestigeDialog(),
    'unequip-chroma': () => {
      const { player } = this.hud.world();
      this.hud.world().unequipMechChroma(mechChromas[player.skin].id);
    },
    'open-deeds': () => this.hud.withWindow('deeds', (book) => book.open()),
    'open-reliquary': () => this.hud.withWindow('reliquary', (reliquary) => reliquary.open()),
  };

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    this.preview = new SharedPreview(hud);
    delegate(this.root, 'click', '[data-act]', ({ dataset }) => {
      soundEffects.click();
      this.acts[dataset.act ?? '']();
      this.acted();
    });
    delegate(this.root, 'click', '[data-chroma]', ({ dataset }) => {
      soundEffects.click();
      this.hud.world().changeSkin(Number(dataset.chroma), 'mech');
      this.acted();
    });
    delegate(this.root, 'contextmenu', `${SLOT}[draggable="true"]`, (row) => this.unequip(slotOf(row)));
    delegate(this.root, 'click', '.equip-unequip-btn', (button, { detail }) => {
      const slot = slotOf(button);
      this.unequip(slot);
      if (detail === 0) focusByKey(this.root, `slot:${slot}`);
    });
    // A pad's press: a mouse only picks the row up.
    delegate(this.root, 'click', `${SLOT}[draggable="true"]`, (row, { detail, target }) => {
      if (detail !== 0 || target !== row) return;
      const slot = slotOf(row);
      this.unequip(slot);
      focusByKey(this.root, `slot:${slot}`);
    });
    this.wireDragging();
  }

  toggle(): void {
    if (this.isOpen) this.close();
    else {
      this.hud.closeOtherWindows(this.root);
      // There is one model for both.
      this.hud.loadedWindow('inspect')?.close();
      this.preview.endLoan();
      this.show();
      // So that a click on a chroma shows the suit at once.
      if (this.hud.world().accountCosmetics.mechChromaIds.length > 0) void preloadMechAssets(this.hud);
    }
  }

  override refreshIfChanged(): void {
    super.refreshIfChanged();
    // In an inn he rests by the second, which is no reason to paint all of it anew.
    const experience = this.isOpen && this.root.querySelector('.char-xp');
    if (experience) this.hud.writer.setText(experience, xpText(this.hud.world()));
  }

  /** Lights up the slots that would take the item being dragged. */
  markDropTargets(itemId: string | null): void {
    for (const row of this.root.querySelectorAll<HTMLElement>(SLOT)) {
      row.classList.toggle('drop-target', itemId !== null && this.accepts(itemId, slotOf(row)));
    }
  }

  /** Dresses the model in the closed window, so that the first opening doesn't stall the game. */
  async prewarmPreview(): Promise<void> {
    if (this.preview.isMounted) return;
    this.render();
    this.mountPreview();
    await this.preview.prewarm();
  }

  /** Of the player himself, whoever the model has shown last. */
  captureCloseup(order: CloseupOrder): Promise<HTMLCanvasElement> {
    this.mountPreview();
    return this.preview.captureCloseup(order);
  }

  /** Around a rebuild of the graphics: the old context goes, and the window that shows a figure gets a new one. */
  resetPreview(): void {
    this.preview.reset();
    this.preview.restore();
  }

  /** After something else has shown itself on the model's stage. */
  restorePreview(): void {
    if (this.isOpen && !this.preview.isLent) this.mountPreview();
  }

  private get showsPlaytime(): boolean {
    return this.hud.settings.get('showPlaytime');
  }

  protected signature(): unknown {
    const world = this.hud.world();
    const { level, stats, attackPower, spellPower, critChance, dodgeChance, weapon, helmHidden, equippedInstances } =
      world.player;
    return [
      [level, stats, attackPower, spellPower, critChance, dodgeChance, weapon, helmHidden, equippedInstances],
      [
        world.equipment,
        world.talentSpec,
        world.honor,
        world.lifetimeXp,
        world.prestigeRank,
        [...world.gatheringProficiency],
      ],
      [world.archetypeTitle, world.hobbyCraft],
      [world.player.skin, world.player.skinCatalog, world.accountCosmetics.mechChromaIds],
      [world.activeTitle, world.activeBorder, world.deedsEarned.size, world.player.relicsOwned],
      this.showsPlaytime && Math.floor(world.playtimeSeconds / 60),
    ];
  }

  protected paint(): void {
    const world = this.hud.world();
    const { player, cfg } = world;
    setDialogA11y(this.root, { labelledBy: 'char-title' });
    repaint(this.root, characterSheetHtml(world, this.portraitChip(), this.showsPlaytime), () => {
      this.tooltips('[data-stat]', ({ dataset }) =>
        statTooltipMarkup(statContributions(dataset.stat as StatId, cfg.playerClass, player)),
      );
      this.tooltips(SLOT, (row) => this.slotTooltip(row));
      const chromaTooltip = (skin: number, word: 'unlocked' | 'unequip') =>
        `<b>${escapeHtml(chromaName(skin))}</b>${tooltipLine('tt-sub', `skinEvent.${word}`)}`;
      this.tooltips('[data-chroma]', ({ dataset }) => chromaTooltip(Number(dataset.chroma), 'unlocked'));
      this.tooltips('[data-act="unequip-chroma"]', () => chromaTooltip(player.skin, 'unequip'));
      this.tooltips('[data-act="toggle-playtime"]', () =>
        tooltipLine('tt-desc', playtimeToggleKey(!this.showsPlaytime)),
      );
    });
    fillPendingPortraits(this.hud, this.root);
    this.showPreview();
  }

  /** The first mount makes a 3D context; the window doesn't wait for that to open. */
  protected showPreview(): void {
    if (this.preview.isMounted && this.isOpen) this.restorePreview();
    else requestAnimationFrame(() => setTimeout(() => this.restorePreview()));
  }

  protected mountPreview(): void {
    const { player, cfg } = this.hud.world();
    this.preview.mount(within(this.root, '#char-model-preview'), cfg.playerClass, player, 'sheet');
  }

  protected portraitChip(): string {
    const { hud, root } = this;
    const { player, cfg } = hud.world();
    const { name, skin } = player;
    return portraitChipHtml(hud, { cls: cfg.playerClass, name, skin, unit: player, within: root });
  }

  /** Empty unless the pointer or the focus is on the eye in the helmet's slot. */
  protected helmTooltip(row: HTMLElement): string {
    const isMeant = row.querySelector('[data-act="toggle-helm"]:is(:hover, :focus-visible)') !== null;
    return isMeant ? tooltipLine('tt-desc', helmToggleKey(this.hud.world().player.helmHidden)) : '';
  }

  private slotTooltip(row: HTMLElement): string {
    const world = this.hud.world();
    const slot = slotOf(row);
    const item = wornItem(world.equipment, slot);
    const ofHelm = this.helmTooltip(row);
    if (ofHelm) return ofHelm;
    if (!item) return this.offerTooltip(slot);
    return (
      itemTooltip(world, item, world.player.equippedInstances[slot], false) +
      hintLines(translate('hudChrome.paperdoll.unequipHint'))
    );
  }

  /** Hardly a quest rewards with a helmet or a belt, and the house always has one. */
  private offerTooltip(slot: EquipSlot): string {
    const offers = houseStock.filter(({ itemId }) => itemDefs[itemId].kind === 'armor' && this.accepts(itemId, slot));
    if (offers.length === 0) return '';
    const price = Math.min(...offers.map((offer) => offer.price));
    return `<div class="tt-two"><span>${textHtml('itemUi.equipment.onMarket')}</span><span>${moneyHtml(price)}</span></div>`;
  }

  private accepts(itemId: string, slot: EquipSlot): boolean {
    const item = itemDefs[itemId];
    return isWearable(item) && equipRefusal(wearerOf(this.hud.world()), item, slot) === null;
  }

  private unequip(slot: EquipSlot): void {
    this.hud.world().unequipItem(slot);
    this.acted();
  }

  private wireDragging(): void {
    const { hud, root } = this;
    delegate(root, 'dragstart', `${SLOT}[draggable="true"]`, (row, { dataTransfer }) => {
      itemDrag.current = { from: 'body', slot: slotOf(row) };
      if (dataTransfer) dataTransfer.effectAllowed = 'move';
      dataTransfer?.setData(ITEM_DRAG_TYPE, slotOf(row));
      hud.hideTooltip();
    });
    wireDropTargets(
      root,
      SLOT,
      (row, dragged) => dragged.from === 'bags' && this.accepts(dragged.stack.seen.itemId, slotOf(row)),
      (row, dragged) => {
        if (dragged.from !== 'bags') return;
        this.markDropTargets(null);
        soundEffects.click();
        withStack(hud, dragged.stack, (ref) =>
          hud.world().equipItemToSlot(dragged.stack.seen.itemId, slotOf(row), ref),
        );
        this.acted();
      },
    );
  }

  private openPrestigeDialog(): void {
    const world = this.hud.world();
    const { level } = world.player;
    if (!canPrestige(level, world.lifetimeXp, world.prestigeRank)) {
      this.hud.showError(level < MAX_LEVEL ? translate('game.prestige.needCap') : prestigeShortfallText(world));
      return;
    }
    const [title, body, ok, cancel] = (['title', 'body', 'confirm', 'cancel'] as const).map((part) =>
      translate(`game.prestige.${part}`),
    );
    this.hud.confirmDialog(title, body, ok, cancel, () => {
      world.prestige();
      soundEffects.click();
    });
  }
}
