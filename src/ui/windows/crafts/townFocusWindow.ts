import '../../../game/language/en/craftWindows';
import { harvestComponents } from '../../../game/content/items/materials';
import {
  FOCUS_BUDGET,
  FOCUS_MATERIAL,
  FOCUS_TIER,
  type FocusAllocation,
  focusSpent,
  harvestYield,
  RESPEC_TIERS,
  type RespecCost,
  type RespecTier,
  townFocusRespecCost,
} from '../../../game/content/professions/focus';
import { escapeHtml, formatMoney, formatNumber, textHtml } from '../../../game/language/format';
import { translate, translateOptional } from '../../../game/language/translate';
import type { HudServices } from '../../hud/services';
import { delegate } from '../../kit/repaint';
import { standsInTown } from '../../map/townFocusButton';
import { itemDisplayName, itemIconHtml, tooltipLine as line } from '../../tooltips/itemParts';
import { CraftsWindow } from './craftsWindow';

export function stepTownFocus(allocation: FocusAllocation, component: string, step: number): FocusAllocation {
  const stepped = { ...allocation, [component]: (allocation[component] ?? 0) + step };
  return stepped[component] < 0 || focusSpent(stepped) > FOCUS_BUDGET ? allocation : stepped;
}

const STEPS = {
  dec: { step: -1, sign: '−', label: 'hudChrome.townFocus.decreaseAria' },
  inc: { step: 1, sign: '+', label: 'hudChrome.townFocus.increaseAria' },
} as const;

function rowHtml(component: string, points: number, remaining: number): string {
  const name = translateOptional(`hudChrome.corpseHarvest.component.${component}`) ?? component;
  const { itemId } = harvestComponents[component];
  const button = (way: keyof typeof STEPS, enabled: boolean) => {
    const { step, sign, label } = STEPS[way];
    return `<button type="button" class="btn crafts-step tf-step" data-component="${component}" data-step="${step}"
      data-focus-key="${component}:${way}" aria-label="${textHtml(label, { component: name })}"
      ${enabled ? '' : 'disabled'}>${sign}</button>`;
  };
  return `<div class="crafts-row town-focus-row${points > 0 ? ' focused' : ''}"><span data-item="${itemId}">${itemIconHtml(itemId)}</span>
    <span class="tf-name">${escapeHtml(name)}</span>
    <span class="tf-yield" data-units="${harvestYield(points)}">${textHtml('hudChrome.townFocus.yield', { units: formatNumber(harvestYield(points)) })}</span>
    ${button('dec', points > 0)}<b class="tf-points">${formatNumber(points)}</b>${button('inc', remaining > 0)}</div>`;
}

function costHtml({ coin, materials: count, durationMs }: RespecCost): string {
  const slow = durationMs > 0;
  const kind = coin > 0 ? (slow ? 'Both' : 'Price') : slow ? 'Time' : 'Nothing';
  const values = {
    coin: formatMoney(coin, 'long'),
    count,
    material: itemDisplayName(FOCUS_MATERIAL),
    seconds: durationMs / 1000,
  };
  return line('town-focus-cost', `hudChrome.townFocus.cost${kind}`, values);
}

/** The world is told nothing until Save. */
export class TownFocusWindow extends CraftsWindow {
  private draft: FocusAllocation | null = null;
  private tier: RespecTier = 'free';

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    this.onPress('[data-step]', ({ component = '', step }) => {
      this.draft = stepTownFocus(this.allocation(), component, Number(step));
      this.render();
    });
    delegate(root, 'change', 'select', (select) => {
      this.tier = RESPEC_TIERS[(select as HTMLSelectElement).selectedIndex];
      this.render();
    });
    this.onPress('.town-focus-save', () => {
      hud.world().setTownFocus({ ...this.allocation() }, this.tier);
      this.close();
    });
  }

  override close(): void {
    this.draft = null;
    super.close();
  }

  protected signature(): unknown {
    const { townFocus, player } = this.hud.world();
    return [townFocus, standsInTown(player)];
  }

  protected paint(): void {
    const { townFocus, player } = this.hud.world();
    const allocation = this.allocation();
    const remaining = FOCUS_BUDGET - focusSpent(allocation);
    const disabled = standsInTown(player) ? '' : ' disabled';
    const rows = Object.keys(harvestComponents).map((key) => rowHtml(key, allocation[key] ?? 0, remaining));
    const tiers = RESPEC_TIERS.map(
      (tier) =>
        `<option value="${tier}"${tier === this.tier ? ' selected' : ''}>${textHtml(`hudChrome.townFocus.respecTier.${tier}`)}</option>`,
    );
    this.paintPage(
      {
        title: translate('hudChrome.townFocus.title'),
        closeLabel: 'itemUi.vendor.close',
        body: `<div class="crafts-list" data-scroll><div>
          ${line('town-focus-hint', 'hudChrome.townFocus.hint')}
          ${line('town-focus-hint', 'hudChrome.townFocus.tierHint', FOCUS_TIER)}
          ${line('town-focus-hint', 'hudChrome.townFocus.townOnlyHint')}</div>
          ${disabled && line('town-focus-not-in-town', 'hudChrome.townFocus.notInTownHint')}
          ${line('section town-focus-budget', 'hudChrome.townFocus.budgetLabel', { remaining, budget: FOCUS_BUDGET })}
          <div class="town-focus-rows">${rows.join('')}</div>
          <label class="crafts-field town-focus-tier-row"><span class="town-focus-tier-label">${textHtml('hudChrome.townFocus.respecTierLabel')}</span>
            <select id="town-focus-tier-select" class="field town-focus-tier-select" data-focus-key="tier"${disabled}>${tiers.join('')}</select></label>
          </div><div class="crafts-purse">${costHtml(townFocusRespecCost(townFocus, allocation, this.tier))}
          <button type="button" class="btn btn-primary town-focus-save" data-focus-key="save"${disabled}>${textHtml('hudChrome.townFocus.saveButton')}</button></div>`,
      },
      () =>
        this.tooltips('[data-units]', ({ dataset }) =>
          line('tt-desc', 'hudChrome.townFocus.yieldHint', { units: formatNumber(Number(dataset.units)) }),
        ),
    );
  }

  private allocation(): FocusAllocation {
    return this.draft ?? this.hud.world().townFocus;
  }
}
