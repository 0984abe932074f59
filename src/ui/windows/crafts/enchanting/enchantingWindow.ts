/*
 * Lets the player pick an enchant that takes one reagent and put it on a worn or carried piece.
 * Painting asks the model for the enchants and for the targets of the chosen one, and keeps that
 * enchant and its target list as they were drawn. The target buttons carry only an index into this
 * list, so a press or a tooltip finds its piece there. The request then goes to the world, after a
 * question if an older enchant would be lost.
 */
import '../../../../game/language/en/craftWindows';
import { itemDefs } from '../../../../game/content/items/itemDefs';
import type { EnchantDef } from '../../../../game/content/professions/enchants';
import { escapeHtml, textHtml } from '../../../../game/language/format';
import { type TextKey, translate } from '../../../../game/language/translate';
import type { HudServices } from '../../../hud/services';
import { enchantName } from '../../../tooltips/craftWords';
import { stackTooltip } from '../../../tooltips/item';
import {
  formatSigned,
  itemDisplayName,
  itemNameHtml,
  tooltipLine as line,
  slotName,
} from '../../../tooltips/itemParts';
import { reagentsHtml } from '../crafting/recipeRowHtml';
import { CraftsWindow, socketHtml } from '../craftsWindow';
import {
  type EnchantTarget,
  type EnchantUse,
  enchantTargets,
  enchantUsesGrouped,
  equippedEnchantTargets,
} from './enchantingModel';

/**
 * Feeds both the effect line and the replace question, so the two word a bonus alike. A stat
 * without an entry in the bonuses counts as 0.
 */
function bonusOf({ stat, statBonus }: EnchantDef) {
  return { value: formatSigned(statBonus[stat] ?? 0), stat: translate(`itemUi.stats.${stat}`) };
}

function effectHtml(enchant: EnchantDef): string {
  return line('vi-sub', 'hudChrome.enchanting.effect', { slot: slotName(enchant.itemSlot), ...bonusOf(enchant) });
}

/**
 * Lacking reagents only add a class. The button stays pressable, so the player can still look at
 * the enchant's cost and targets.
 */
function useHtml({ enchant, affordable }: EnchantUse, chosen: boolean): string {
  return `<button type="button" class="vendor-item enchant-use${affordable ? '' : ' short'}" data-enchant="${enchant.id}"
    data-focus-key="${enchant.id}" aria-pressed="${chosen}"><span class="vi-name">${escapeHtml(enchantName(enchant))}${effectHtml(enchant)}</span></button>`;
}

/**
 * Returns plain text, which the caller has to escape. Parts that don't apply are falsy and drop
 * out before the join, so no stray separators remain.
 */
function targetNotes({ itemId, slot, replace, mixedHolding }: EnchantTarget): string {
  // A slot key that ends in a digit, such as 2, is one of several alike, and the digit goes into
  // the label. Other keys give undefined and show the bare slot name.
  const number = slot?.match(/\d$/)?.[0];
  return [
    slot && (number ? translate('hudChrome.enchanting.slotNumber', { slot: slotName(slot), number }) : slotName(slot)),
    itemDefs[itemId].heroicOf && translate('hudChrome.enchanting.heroic'),
    replace && translate('hudChrome.enchanting.replaces', { name: enchantName(replace) }),
    mixedHolding && !replace && translate('hudChrome.enchanting.plainCopy'),
  ]
    .filter(Boolean)
    .join(' · ');
}

/** Opened on a reagent: to the left the enchants that take it, to the right what the chosen one can go on. */
export class EnchantingWindow extends CraftsWindow {
  private reagentId = '';
  /**
   * May name an enchant that doesn't take the present reagent, since opening on another one leaves
   * it as it is. Painting then falls back to the first enchant listed.
   */
  private chosenId = '';
  /** As painted: a click means what the player saw. */
  private shown: { enchant: EnchantDef; targets: EnchantTarget[] } | null = null;

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    this.onPress('[data-enchant]', ({ enchant = '' }) => {
      this.chosenId = enchant;
      this.render();
    });
    this.onPress(
      '[data-target]',
      ({ target }) => this.shown && this.apply(this.shown.enchant, this.shown.targets[Number(target)]),
    );
  }

  /**
   * The reagent is set before the window is presented, because painting reads it.
   */
  open(reagentId: string): void {
    this.reagentId = reagentId;
    this.present();
    this.hud.bringWindowToFront(this.root);
  }

  /**
   * The parts of the world from which both lists are built. The chosen enchant isn't among them,
   * so the press handler renders by itself.
   */
  protected signature(): unknown {
    const { inventory, equipment, equipmentInstance } = this.hud.world();
    return [inventory, equipment, equipmentInstance];
  }

  protected paint(): void {
    const world = this.hud.world();
    const groups = enchantUsesGrouped(world.inventory, this.reagentId);
    const uses = groups.flatMap(({ rows }) => rows);
    // Undefined only when no enchant takes the reagent. The right pane then shows a hint in place
    // of targets.
    const chosen = uses.find(({ enchant }) => enchant.id === this.chosenId) ?? uses.at(0);
    const list = groups.map(
      ({ tier, rows }) => `<h3 class="section vendor-section-title">${textHtml(`hudChrome.enchanting.tier${tier}`)}</h3>
        ${rows.map((use) => useHtml(use, use === chosen)).join('')}`,
    );
    this.paintPage(
      {
        title: translate('hudChrome.enchanting.title'),
        closeLabel: 'hudChrome.enchanting.close',
        body: `<div class="enchant-panes"><div class="crafts-list" data-scroll>${list.join('')}</div>
          <div class="crafts-list" data-scroll>${chosen ? this.targetsHtml(chosen) : line('vendor-empty', 'hudChrome.enchanting.chooseEnchant')}</div></div>`,
      },
      () =>
        this.tooltips('[data-target]', ({ dataset }) => {
          const target = this.shown?.targets[Number(dataset.target)];
          return target ? stackTooltip(world, target) : '';
        }),
    );
  }

  private targetsHtml({ enchant, reagents, affordable }: EnchantUse): string {
    const world = this.hud.world();
    // Worn pieces come first because the carried rows depend on them: a plain copy in the bags is
    // marked as plain if an enchanted one of the same item is worn.
    const worn = equippedEnchantTargets(world, enchant);
    const carried = enchantTargets(world.inventory, enchant, worn);
    const targets = [...worn, ...carried];
    // Must hold the same array that the rows are numbered by. With 2 worn and 3 carried targets,
    // the first carried row has index 2.
    this.shown = { enchant, targets };
    const row = (target: EnchantTarget) => {
      const { itemId, count, instance } = target;
      // Found by object identity, so two rows with equal contents still get different numbers.
      const index = targets.indexOf(target);
      return `<button type="button" class="vendor-item" data-target="${index}" data-focus-key="target:${index}" aria-disabled="${!affordable}">
        ${socketHtml(itemId, count, instance)}<span class="vi-name">${itemNameHtml(itemId, instance)}
        <div class="vi-sub">${escapeHtml(targetNotes(target))}</div></span></button>`;
    };
    const section = (title: TextKey, rows: EnchantTarget[]) =>
      rows.length > 0 ? line('section vendor-section-title', title) + rows.map(row).join('') : '';
    return `<div class="crafts-row enchant-chosen"><h3>${escapeHtml(enchantName(enchant))}</h3>${effectHtml(enchant)}${reagentsHtml(reagents)}</div>
      ${section('hudChrome.enchanting.worn', worn)}${section('hudChrome.enchanting.carried', carried)}
      ${targets.length > 0 ? '' : line('vendor-empty', 'hudChrome.enchanting.noTargets')}`;
  }

  private apply(enchant: EnchantDef, { itemId, slot, replace }: EnchantTarget): void {
    // The world is fetched when this runs, which may be well after the press if a question came
    // first. Item, slot and enchant stay those of the press.
    const send = () => this.hud.world().enchantItem(itemId, enchant.id, { equipSlot: slot, confirmReplace: !!replace });
    if (!replace) {
      send();
      return;
    }
    const question = translate('hudChrome.enchanting.replaceBody', {
      item: itemDisplayName(itemId),
      lost: enchantName(replace),
      lostEffect: translate('itemUi.tooltip.stat', bonusOf(replace)),
      gained: enchantName(enchant),
      gainedEffect: translate('itemUi.tooltip.stat', bonusOf(enchant)),
    });
    const ok = translate('hudChrome.enchanting.replaceOk');
    // With an enchant to lose, the request leaves only through this callback.
    this.hud.confirmDialog(
      translate('hudChrome.enchanting.replaceTitle'),
      question,
      ok,
      translate('hud.chat.context.cancel'),
      send,
    );
  }
}
