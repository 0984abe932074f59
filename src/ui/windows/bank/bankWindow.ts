import '../../../game/language/en/counterWindows';
import { soundEffects } from '../../../game/audio/soundEffects';
import { formatMoney, textHtml } from '../../../game/language/format';
import { type TextKey, translate, type Values } from '../../../game/language/translate';
import { readRecord, writeJson } from '../../../game/settings/storage';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import type { HudServices } from '../../hud/services';
import { within } from '../../kit/elements';
import { setDialogA11y } from '../../kit/focus';
import { delegate, repaint, wireGridKeys } from '../../kit/repaint';
import { focusSelectedTab, tabStripHtml, wireTabStrip } from '../../kit/tabs';
import { hintLines, stackTooltip } from '../../tooltips/item';
import { tooltipLine } from '../../tooltips/itemParts';
import { type BagFilter, bagFilterFrom } from '../bags/bagGridModel';
import { runErrand } from '../bags/errands';
import { wireFilterBar } from '../bags/filterBar';
import { type HeldStack, holdStack } from '../bags/itemDrag';
import { showItemPrompt } from '../bags/itemPrompt';
import { isSplittable } from '../bags/stackActions';
import { CounterWindow } from '../counterWindow';
import { titleBarHtml } from '../goodsWindow';
import { GuildBankPanel } from '../guildBank/guildBankPanel';
import { bankGridHtml, personalBankHtml } from './bankMarkup';
import { bankGridModel, planDepositAll } from './bankModel';
import { onVaultPress, takeOut } from './takeOut';
import './bank.css';

const FILTER_KEY = 'qel_bank_filter';
const STATUS_MS = 5000;
const GUILD_TAB_ID = 'bank-tab-guild';

type BankTab = 'personal' | 'guild';

/** The banker's window: what the player has stored, and beside it what his guild has. */
export class BankWindow extends CounterWindow {
  protected readonly bodyClass = 'bank-open';
  private tab: BankTab = 'personal';
  /** A search is for one visit; the rest is remembered. */
  private filter = bagFilterFrom({ ...readRecord(FILTER_KEY), search: '' });
  private shown: HeldStack[] = [];
  private depositStatus = '';
  private statusTimer: ReturnType<typeof setTimeout> | undefined;
  private readonly guildPane: GuildBankPanel;

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    this.guildPane = new GuildBankPanel(hud, root, GUILD_TAB_ID, () => this.isOpen && this.render());
    wireGridKeys(root);
    wireFilterBar(root, {
      setFilter: (change) => this.setFilter(change),
      render: () => this.render(),
      fillGrid: () => this.refreshGrid(),
    });
    onVaultPress(hud, root, '[data-slot]', ({ dataset }, part) =>
      this.withdraw(this.shown[Number(dataset.slot)], part),
    );
    delegate(root, 'click', '.bank-deposit-all[aria-disabled="false"]', () => this.depositAll());
    delegate(root, 'click', '.bank-foot:not(.gbank-foot) [data-buy]', () => this.askToBuySlots());
  }

  get personalTabActive(): boolean {
    return this.isOpen && this.tab === 'personal';
  }

  /** Whether a click in the bags goes to the guild. */
  get guildTabActive(): boolean {
    return this.isOpen && this.tab === 'guild' && this.guildPane.takesGoods;
  }

  override close(): void {
    clearTimeout(this.statusTimer);
    this.depositStatus = '';
    if (this.isOpen) this.setFilter({ search: '' });
    super.close();
  }

  protected isThere({ bankInfo }: GameWorld): boolean {
    return bankInfo !== null;
  }

  protected begin(): void {
    this.tab = 'personal';
    this.guildPane.resetView();
  }

  protected signature(): unknown {
    const { bankInfo, inventory } = this.hud.world();
    return [bankInfo, inventory, this.guildPane.signature(this.tab === 'guild')];
  }

  protected paint(): void {
    const { root, hud, guildPane } = this;
    const { bankInfo, guildBankInfo, inventory } = hud.world();
    if (!guildBankInfo && this.tab === 'guild') {
      this.tab = 'personal';
      guildPane.resetView();
    }
    const title = `<span>${textHtml('hudChrome.bank.title')} <small class="panel-subtitle">${textHtml('hudChrome.bank.subtitle')}</small></span>`;
    const tabs = tabStripHtml({
      ariaLabel: translate('hudChrome.bank.tabsAria'),
      stripClass: 'tab-strip bank-tabs',
      tabClass: 'bank-tab',
      selectedClass: 'on',
      tabs: [
        { id: 'personal', label: translate('hudChrome.bank.personalTab') },
        { id: 'guild', label: translate('hudChrome.bank.guildTab'), buttonId: GUILD_TAB_ID },
      ],
      selected: this.tab,
    });
    const plan = bankInfo && planDepositAll(inventory, bankInfo);
    this.shown = bankInfo?.slots.map((_, index) => holdStack(bankInfo.slots, index)) ?? [];
    const page =
      this.tab === 'guild'
        ? guildPane.html()
        : personalBankHtml({
            info: bankInfo,
            filter: this.filter,
            // With a full bank the press tells why nothing goes.
            canDepositAll: plan !== null && (plan.sends.length > 0 || plan.full),
            status: this.depositStatus,
          });
    setDialogA11y(root, { label: translate('hudChrome.bank.title') });
    repaint(root, titleBarHtml(title, translate('hudChrome.bank.close')) + (guildBankInfo ? tabs : '') + page, () => {
      wireTabStrip(root, 'bank-tab', (id, byKeyboard) => this.selectTab(id, byKeyboard));
      if (this.tab === 'guild') guildPane.wire();
      else this.attachTooltips();
    });
  }

  private selectTab(id: string, byKeyboard: boolean): void {
    if (id !== this.tab && (id === 'personal' || id === 'guild')) {
      this.tab = id;
      soundEffects.click();
    }
    this.render();
    this.root.querySelector('[data-scroll]')?.scrollTo(0, 0);
    this.modeChanged();
    if (byKeyboard) focusSelectedTab(this.root, 'bank-tab', 'on');
  }

  private attachTooltips(): void {
    this.tooltips('.bank-deposit-all', () => tooltipLine('tt-desc', 'hudChrome.bank.depositAllTooltip'));
    this.tooltips('[data-slot]', ({ dataset }) => {
      const { seen } = this.shown[Number(dataset.slot)];
      return (
        stackTooltip(this.hud.world(), seen) +
        hintLines(
          translate('hudChrome.bank.withdrawHint'),
          isSplittable(seen) && translate('hudChrome.bank.withdrawPartialHint'),
        )
      );
    });
  }

  private setFilter(change: Partial<Record<keyof BagFilter, unknown>>): void {
    this.filter = bagFilterFrom({ ...this.filter, ...change });
    writeJson(FILTER_KEY, { ...this.filter, search: '' });
  }

  private refreshGrid(): void {
    const model = bankGridModel(this.hud.world().bankInfo, this.filter);
    if (!model) return;
    within(this.root, '.bank-grid').innerHTML = bankGridHtml(model);
    this.attachTooltips();
  }

  private withdraw(stack: HeldStack, part: boolean): void {
    const { hud } = this;
    takeOut(hud, this.root, stack, part, {
      slots: () => hud.world().bankInfo?.slots ?? [],
      take: (slotIndex, count) => hud.world().bankWithdraw(slotIndex, count),
      done: () => this.acted(),
    });
  }

  private depositAll(): void {
    const world = this.hud.world();
    const plan = () => world.bankInfo && planDepositAll(world.inventory, world.bankInfo);
    const { sends, full } = plan() ?? { sends: [], full: false };
    if (sends.length === 0) {
      if (full) this.showStatus('hudChrome.bank.depositAllNone', {});
      return;
    }
    let count = 0;
    runErrand(
      async () => {
        const answers = await Promise.all(plan()?.sends.map((index) => world.bankDeposit(index)) ?? []);
        count = answers.filter(Boolean).length;
      },
      () => {
        this.acted();
        if (count === 0 || !this.isOpen) return;
        soundEffects.coin();
        this.showStatus(`hudChrome.bank.depositAll${full ? 'Some' : 'Done'}`, { count });
      },
    );
  }

  private showStatus(key: TextKey, values: Values): void {
    const show = (text: string) => {
      this.depositStatus = text;
      if (this.isOpen) this.render();
    };
    clearTimeout(this.statusTimer);
    this.statusTimer = setTimeout(() => show(''), STATUS_MS);
    show(translate(key, values));
  }

  private askToBuySlots(): void {
    const world = this.hud.world();
    const model = bankGridModel(world.bankInfo, this.filter);
    if (!model || model.buy.price === null) return;
    const { blockSlots: count, price } = model.buy;
    showItemPrompt(this.root, {
      className: 'bank-buy-prompt',
      title: translate('hudChrome.bank.buyConfirm', { count, price: formatMoney(price) }),
      confirmText: translate('hudChrome.bank.buyConfirmAccept'),
      cancelText: translate('itemUi.vendor.sellQuantityCancel'),
      send: () => {
        world.bankBuySlots();
        soundEffects.coin();
        this.acted();
      },
    });
  }
}
