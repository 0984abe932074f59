import '../../../game/language/en/counterWindows';
import { soundEffects } from '../../../game/audio/soundEffects';
import { isBarredFromGuildBank } from '../../../game/content/economy/counters';
import { formatMoney } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import type { HudServices } from '../../hud/services';
import { delegate } from '../../kit/repaint';
import { focusSelectedTab, tabStripHtml, wireTabStrip } from '../../kit/tabs';
import { hintLines, stackTooltip } from '../../tooltips/item';
import { type HeldStack, holdStack } from '../bags/itemDrag';
import { showItemPrompt } from '../bags/itemPrompt';
import { isSplittable } from '../bags/stackActions';
import { onVaultPress, takeOut } from '../bank/takeOut';
import { showGoldPrompt } from './goldPrompt';
import { type GuildBankLogState, guildBankLogState } from './guildBankLog';
import { guildContentsHtml, guildLogHtml } from './guildBankMarkup';
import { type GuildBankModel, guildBankModel } from './guildBankModel';
import './guildBank.css';

type View = 'contents' | 'log';

/** The guild's part of the bank window: its treasury, its goods and who has moved them. */
export class GuildBankPanel {
  private view: View = 'contents';
  /** Null until it has been painted once. */
  private wasReadOnly: boolean | null = null;
  private log: GuildBankLogState = { kind: 'loading' };
  /** The state of the bank for which the log was last asked. */
  private askedFor: unknown = null;
  private shown: HeldStack[] = [];

  constructor(
    private readonly hud: HudServices,
    /** The bank's window. */
    private readonly root: HTMLElement,
    private readonly tabId: string,
    private readonly requestRender: () => void,
  ) {
    onVaultPress(hud, root, '[data-guild-slot]', ({ dataset }, part) =>
      this.withdraw(this.shown[Number(dataset.guildSlot)], part),
    );
    delegate(root, 'click', '[data-gold]', ({ dataset }) =>
      showGoldPrompt(hud, root, dataset.gold === 'deposit' ? 'deposit' : 'withdraw', requestRender),
    );
    delegate(root, 'click', '.gbank-pane [data-buy]', () => this.askToBuy());
  }

  get takesGoods(): boolean {
    const model = this.model();
    return this.view === 'contents' && model?.kind === 'guild' && !model.readOnly;
  }

  resetView(): void {
    this.view = 'contents';
    this.wasReadOnly = null;
    this.askedFor = null;
    this.log = { kind: 'loading' };
  }

  /** Of the guild's bank, the log included while it is read. */
  signature(isShown: boolean): unknown {
    const { guildBankInfo, copper } = this.hud.world();
    const ownPurse = guildBankInfo?.purchasedSlots === 0 && guildBankInfo.canEdit && copper;
    if (isShown) this.readAndRequestLog();
    return [guildBankInfo, ownPurse, isShown && this.view === 'log' && this.log];
  }

  html(): string {
    const model = this.model();
    if (!model) return '';
    const strip = tabStripHtml({
      ariaLabel: translate('hudChrome.bank.guildViewsAria'),
      stripClass: 'gbank-view-tabs',
      tabClass: 'chip gbank-view-tab',
      selectedClass: 'on',
      focusKey: 'gbank:view',
      tabs: [
        { id: 'contents', label: translate('hudChrome.bank.guildContentsTab') },
        { id: 'log', label: translate('hudChrome.bank.guildLogTab') },
      ],
      selected: this.view,
    });
    const announced = model.readOnly && this.wasReadOnly === false;
    this.wasReadOnly = model.readOnly;
    const { guildBankInfo } = this.hud.world();
    this.shown = guildBankInfo?.slots.map((_, index) => holdStack(guildBankInfo.slots, index)) ?? [];
    return `<div id="bank-panel-guild" class="gbank-pane" role="tabpanel" aria-labelledby="${this.tabId}">${strip}
      ${this.view === 'log' ? guildLogHtml(this.log) : guildContentsHtml(model, announced)}</div>`;
  }

  wire(): void {
    const { root, hud } = this;
    root.querySelector(`#${this.tabId}`)?.setAttribute('aria-controls', 'bank-panel-guild');
    wireTabStrip(root, 'gbank-view-tab', (id, byKeyboard) => this.selectView(id, byKeyboard));
    const model = this.model();
    if (model?.kind !== 'guild') return;
    for (const cell of root.querySelectorAll<HTMLElement>('[data-guild-slot]')) {
      const { entry, dormant } = model.slots[Number(cell.dataset.guildSlot)];
      const hints = dormant
        ? [translate('hudChrome.bank.guildDormantHint')]
        : [
            !model.readOnly && translate('hudChrome.bank.withdrawHint'),
            !model.readOnly && isSplittable(entry) && translate('hudChrome.bank.withdrawPartialHint'),
          ];
      hud.attachTooltip(cell, () => stackTooltip(hud.world(), entry) + hintLines(...hints));
    }
  }

  private model(): GuildBankModel | null {
    const { guildBankInfo, copper } = this.hud.world();
    return guildBankInfo && guildBankModel(guildBankInfo, copper);
  }

  private selectView(id: string, byKeyboard: boolean): void {
    if (id !== this.view && (id === 'contents' || id === 'log')) {
      this.view = id;
      soundEffects.click();
      if (this.log.kind === 'refused') {
        this.log = { kind: 'loading' };
        this.askedFor = null;
      }
      this.readAndRequestLog();
    }
    this.requestRender();
    this.root.querySelector('[data-scroll]')?.scrollTo(0, 0);
    this.hud.windows.bags.refreshIfChanged();
    if (byKeyboard) focusSelectedTab(this.root, 'gbank-view-tab', 'on');
  }

  /** Asked once for each state of the bank, while it is read. What was there stands until the answer comes. */
  private readAndRequestLog(): void {
    const { guildBankInfo } = this.hud.world();
    if (this.view !== 'log' || !guildBankInfo || this.askedFor === guildBankInfo) return;
    this.askedFor = guildBankInfo;
    const take = (answer: readonly unknown[] | null) => {
      if (this.askedFor !== guildBankInfo) return;
      this.log = guildBankLogState(answer);
      this.requestRender();
      // A live region is read out when its text changes, not when it comes with one.
      setTimeout(() => {
        const notice = this.root.querySelector('.gbank-log-refused');
        notice?.replaceChildren(notice.textContent);
      });
    };
    this.hud
      .world()
      .guildBankLog()
      .then(take, () => take(null));
  }

  private withdraw(stack: HeldStack, part: boolean): void {
    const { hud } = this;
    const model = this.model();
    if (model?.kind !== 'guild' || model.readOnly || isBarredFromGuildBank(stack.seen)) return;
    takeOut(hud, this.root, stack, part, {
      slots: () => hud.world().guildBankInfo?.slots ?? [],
      take: (slotIndex, count) => hud.world().guildBankWithdraw(slotIndex, count, stack.seen),
      done: () => this.afterMove(),
    });
  }

  private afterMove(): void {
    this.requestRender();
    this.hud.windows.bags.refreshIfChanged();
  }

  private askToBuy(): void {
    const model = this.model();
    if (!model?.buy || model.buy.price === null) return;
    const opens = model.kind === 'unopened';
    const price = formatMoney(model.buy.price);
    showItemPrompt(this.root, {
      className: `bank-buy-prompt gbank-buy-prompt${opens ? ' gbank-open-prompt' : ''}`,
      title: opens
        ? translate('hudChrome.bank.guildOpenConfirm', { price })
        : translate('hudChrome.bank.guildBuyConfirm', { count: model.blockSlots, price }),
      confirmText: translate(opens ? 'hudChrome.bank.guildOpenAccept' : 'hudChrome.bank.buyConfirmAccept'),
      cancelText: translate('itemUi.vendor.sellQuantityCancel'),
      send: () => {
        const now = this.model();
        if (now?.kind !== model.kind || now.buy?.price !== model.buy?.price) {
          // Another officer was quicker, and the next step costs something else, or comes out of another purse.
          this.requestRender();
          this.askToBuy();
          return;
        }
        this.hud.world().guildBankBuySlots();
        soundEffects.coin();
        this.afterMove();
      },
    });
  }
}
