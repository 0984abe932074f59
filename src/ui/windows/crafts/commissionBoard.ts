import '../../../game/language/en/craftWindows';
import { itemDefs } from '../../../game/content/items/itemDefs';
import { craftProfessions } from '../../../game/content/professions/crafts';
import type { RecipeDef } from '../../../game/content/professions/recipe';
import { isCommissionEligible } from '../../../game/content/professions/workshop';
import { own } from '../../../game/content/shared/records';
import { escapeHtml, textHtml } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import type { CommissionOrderView, CommissionScope } from '../../../game/sim/professions/commissions';
import type { HudServices } from '../../hud/services';
import { within } from '../../kit/elements';
import { delegate } from '../../kit/repaint';
import { craftName } from '../../tooltips/craftWords';
import { itemDisplayName, tooltipLine as line } from '../../tooltips/itemParts';
import { CraftsWindow, socketHtml } from './craftsWindow';

const ACTIONS = {
  cancel: ({ mine, status }) => mine && status === 'open',
  accept: ({ mine, status }) => !mine && status === 'open',
  deliver: ({ mineToCraft, status }) => mineToCraft && status === 'accepted',
} satisfies Record<string, (order: CommissionOrderView) => boolean>;
type Action = keyof typeof ACTIONS;
const ACTION_NAMES = Object.keys(ACTIONS) as Action[];

const STATUS_WORDS = { open: 'Open', accepted: 'Accepted', delivered: 'Delivered', cancelled: 'Cancelled' } as const;
const SECTIONS = [
  ['Mine', 'mine', ({ mine }: CommissionOrderView) => mine],
  ['ToCraft', 'toCraft', ({ mineToCraft }: CommissionOrderView) => mineToCraft],
  ['Board', 'board', ({ mine, mineToCraft }: CommissionOrderView) => !mine && !mineToCraft],
] as const;

export function commissionActions(order: CommissionOrderView): Action[] {
  return ACTION_NAMES.filter((action) => ACTIONS[action](order));
}

function orderHtml(order: CommissionOrderView): string {
  const { id, itemId, requesterName: requester, crafterName: crafter = '', acceptedByName: name } = order;
  const title = textHtml(`hudChrome.commissionBoard.${crafter ? 'rowTargeted' : 'rowFor'}`, {
    item: itemDisplayName(itemId),
    requester,
    crafter,
  });
  const status = textHtml(`hudChrome.commissionBoard.status${own(STATUS_WORDS, order.status) ?? 'Expired'}`);
  const buttons = commissionActions(order).map(
    (action) => `<button type="button" class="btn commission-order-btn" data-${action}="${id}"
      data-focus-key="${action}:${id}">${textHtml(`hudChrome.commissionBoard.${action}Button`)}</button>`,
  );
  // Not on the row itself: the buttons in it have hints of their own.
  const item = `data-item="${escapeHtml(itemId)}"`;
  return `<div class="vendor-item commission-order-row"><span ${item}>${socketHtml(itemId)}</span>
    <span class="vi-name" ${item}>${title}
      <div class="vi-sub">${status}${name ? ` · ${textHtml('hudChrome.commissionBoard.acceptedBy', { name })}` : ''}</div></span>
    ${buttons.length > 0 ? `<span class="commission-order-actions">${buttons.join('')}</span>` : ''}</div>`;
}

function sectionsHtml(orders: readonly CommissionOrderView[]): string {
  const sections = SECTIONS.map(([title, empty, holds]) => {
    const rows = orders.filter(holds).map(orderHtml).join('');
    return `<h3 class="section vendor-section-title">${textHtml(`hudChrome.commissionBoard.section${title}`)}</h3>
      ${rows || line('vendor-empty', `hudChrome.commissionBoard.${empty}Empty`)}`;
  });
  return `<div class="commission-board-sections">${sections.join('')}</div>`;
}

/** Orders between players: those he has placed, those he is to craft, and those open to anybody. */
export class CommissionBoard extends CraftsWindow {
  /** Kept, so that somebody else's order doesn't wipe what he is filling in. */
  private readonly form = { recipeId: '', scope: 'open' as CommissionScope, crafter: '' };

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    for (const action of ACTION_NAMES) {
      this.onPress(`[data-${action}]`, (data) => {
        hud.world()[`${action}CommissionOrder`](Number(data[action]));
        this.acted();
      });
    }
    delegate(root, 'input', '.commission-board-form', () => this.readForm());
    this.onPress('#cob-submit', () => {
      const { recipeId, scope, crafter } = this.readForm();
      if (recipeId)
        hud.world().openCommissionOrder(recipeId, scope, (scope === 'crafter' && crafter.trim()) || undefined);
    });
  }

  open(): void {
    this.present();
    this.hud.bringWindowToFront(this.root);
  }

  protected signature(): unknown {
    return this.hud.world().commissionOrders;
  }

  protected paint(): void {
    const { commissionOrders, recipeList } = this.hud.world();
    const recipes = recipeList.filter(({ resultItemId }) => isCommissionEligible(itemDefs[resultItemId]));
    this.paintPage(
      {
        title: translate('hudChrome.commissionBoard.title'),
        closeLabel: 'hudChrome.commissionBoard.close',
        body: `<div class="crafts-list" data-scroll>${line('vi-sub commission-board-intro', 'hudChrome.commissionBoard.intro')}
          <div class="crafts-row commission-board-form">${line('section commission-form-title', 'hudChrome.commissionBoard.formTitle')}
            ${recipes.length > 0 ? this.fieldsHtml(recipes) : line('vendor-empty', 'hudChrome.commissionBoard.recipeEmpty')}</div>
          ${sectionsHtml(commissionOrders)}</div>`,
      },
      () => this.tooltips('[data-deliver]', () => line('tt-desc', 'hudChrome.commissionBoard.deliverHint')),
    );
  }

  private fieldsHtml(recipes: readonly RecipeDef[]): string {
    const { recipeId, scope, crafter } = this.form;
    const option = ({ id, resultItemId }: RecipeDef) =>
      `<option value="${id}"${id === recipeId ? ' selected' : ''}>${escapeHtml(itemDisplayName(resultItemId))}</option>`;
    const groups = craftProfessions.map(({ id }) => {
      const options = recipes.filter(({ professionId }) => professionId === id).map(option);
      return options.length > 0 ? `<optgroup label="${escapeHtml(craftName(id))}">${options.join('')}</optgroup>` : '';
    });
    const radio = (value: CommissionScope, word: 'Open' | 'Crafter') => `<label class="crafts-check"><input type="radio"
      name="cob-scope" value="${value}" data-focus-key="scope:${value}"${value === scope ? ' checked' : ''}>${textHtml(`hudChrome.commissionBoard.scope${word}`)}</label>`;
    return `<label class="crafts-field"><span>${textHtml('hudChrome.commissionBoard.recipeLabel')}</span>
        <select id="cob-recipe" class="field hud-select" data-focus-key="recipe">${groups.join('')}</select></label>
      <div class="crafts-field" role="radiogroup" aria-labelledby="cob-scope-label">
        <span id="cob-scope-label">${textHtml('hudChrome.commissionBoard.scopeLabel')}</span>${radio('open', 'Open')}${radio('crafter', 'Crafter')}</div>
      <label id="cob-crafter-field" class="crafts-field"${scope === 'crafter' ? '' : ' hidden'}>
        <span>${textHtml('hudChrome.commissionBoard.crafterNameLabel')}</span>
        <input id="cob-crafter-name" class="field" maxlength="32" autocomplete="off" data-focus-key="crafter" value="${escapeHtml(crafter)}"
          placeholder="${textHtml('hudChrome.commissionBoard.crafterNamePlaceholder')}"></label>
      <button type="button" id="cob-submit" class="btn btn-primary commission-submit-btn" data-focus-key="submit">${textHtml('hudChrome.commissionBoard.openSubmit')}</button>`;
  }

  private readForm() {
    const { root, form } = this;
    form.recipeId = within<HTMLSelectElement>(root, '#cob-recipe').value;
    form.scope = within<HTMLInputElement>(root, '[value="crafter"]').checked ? 'crafter' : 'open';
    form.crafter = within<HTMLInputElement>(root, '#cob-crafter-name').value;
    within(root, '#cob-crafter-field').hidden = form.scope !== 'crafter';
    return form;
  }
}
