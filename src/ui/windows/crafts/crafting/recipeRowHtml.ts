import '../../../../game/language/en/craftWindows';
import { pairIdOf, SKILL_PER_TIER } from '../../../../game/content/professions/standing';
import { craftFee } from '../../../../game/content/professions/workshop';
import { escapeHtml, formatList, formatMoney, textHtml } from '../../../../game/language/format';
import { translate } from '../../../../game/language/translate';
import { craftName, pairTitle } from '../../../tooltips/craftWords';
import { itemDisplayName, itemIconHtml } from '../../../tooltips/itemParts';
import { socketHtml } from '../craftsWindow';
import type { ReagentRow, RecipeRow } from './craftingModel';

/** What the player has set for a recipe's next order. */
export interface CraftOrder {
  quantity: number;
  commission: boolean;
}

export function reagentsHtml(reagents: readonly ReagentRow[]): string {
  const chips = reagents.map(({ itemId, have, required, satisfied, fineSubstituted: count }) => {
    const fine = count > 0 ? ` <i>${textHtml('hudChrome.crafting.fineShare', { count })}</i>` : '';
    return `<li class="crafting-reagent${satisfied ? '' : ' short'}" data-item="${itemId}">${itemIconHtml(itemId)}
      <b>${textHtml('hudChrome.crafting.reagent', { have, required })}</b>
      <span>${escapeHtml(itemDisplayName(itemId))}${fine}</span></li>`;
  });
  return `<ul class="crafting-reagents">${chips.join('')}</ul>`;
}

function conditionsHtml({ station, comboRequirement: combo }: RecipeRow): string {
  const line = (met: boolean | null, html: string) => `<span class="${met === false ? 'unmet' : 'met'}">${html}</span>`;
  const stationName = station && translate(`hud.core.mapStations.${station.type}`);
  return [
    stationName && line(station.inRange, textHtml('hudChrome.crafting.stationNeeded', { station: stationName })),
    combo &&
      line(
        combo.met,
        textHtml(`hudChrome.crafting.combo.${combo.reason ?? 'met'}`, {
          pair: pairTitle(pairIdOf(combo.craftA, combo.craftB) ?? ''),
          crafts: formatList(combo.unmetCrafts.map(craftName)),
          skill: combo.minTier * SKILL_PER_TIER,
        }),
      ),
  ]
    .filter(Boolean)
    .join('');
}

function controlsHtml({ recipe, craftable, commissionEligible, batchLimit }: RecipeRow, order: CraftOrder): string {
  const { id } = recipe;
  const name = itemDisplayName(recipe.resultItemId);
  const button = (key: string, change: string, html: string, label = html) =>
    `<button type="button" class="btn crafts-step" data-recipe="${id}" ${change}
      data-focus-key="${key}:${id}" aria-label="${label}">${html}</button>`;
  const quantity = `${button('fewer', 'data-step="-1"', '−', textHtml('hudChrome.crafting.fewerAria', { name }))}
    <input class="field crafting-qty" inputmode="numeric" maxlength="2" value="${order.quantity}" data-recipe="${id}"
      data-focus-key="qty:${id}" aria-label="${textHtml('hudChrome.crafting.quantityAria', { name })}">
    ${button('more', 'data-step="1"', '+', textHtml('hudChrome.crafting.moreAria', { name }))}
    ${batchLimit > 1 ? button('all', `data-quantity="${batchLimit}"`, textHtml('hudChrome.crafting.all', { count: batchLimit })) : ''}`;
  const commission = `<label class="crafts-check crafting-commission"><input type="checkbox" data-recipe="${id}"
    data-focus-key="commission:${id}"${order.commission ? ' checked' : ''}>${textHtml('hudChrome.crafting.commission')}</label>`;
  return `<div class="crafting-controls">${commissionEligible ? commission : ''}${quantity}
    <button type="button" class="btn${craftable ? ' btn-primary' : ''}" data-craft="${id}" data-focus-key="craft:${id}"
      aria-label="${textHtml('hudChrome.crafting.craftAria', { name })}"${craftable ? '' : ' disabled'}>${textHtml('hudChrome.crafting.craftButton')}</button></div>`;
}

export function recipeRowHtml(row: RecipeRow, order: CraftOrder, running: boolean): string {
  const { recipe, difficulty, durationSec: seconds } = row;
  const { resultItemId: itemId } = recipe;
  return `<article class="crafts-row crafting-recipe difficulty-${difficulty}${running ? ' running' : ''}">
    <span data-item="${itemId}">${socketHtml(itemId, recipe.resultCount)}</span>
    <header><h3>${escapeHtml(itemDisplayName(itemId))}</h3>
      <span class="crafting-gain">${textHtml(`hudChrome.crafting.difficulty.${difficulty}`)}</span>
      <span>${textHtml('hudChrome.crafting.terms', { seconds, fee: formatMoney(craftFee(recipe)) })}</span></header>
    ${reagentsHtml(row.reagents)}
    <footer><div class="crafting-conditions">${conditionsHtml(row)}</div>${controlsHtml(row, order)}</footer>
  </article>`;
}
