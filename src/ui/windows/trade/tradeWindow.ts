import '../../../game/language/en/counterWindows';
import { soundEffects } from '../../../game/audio/soundEffects';
import { TRADE } from '../../../game/content/economy/counters';
import type { InventoryEntry } from '../../../game/content/items/item';
import { itemDefs } from '../../../game/content/items/itemDefs';
import { countInStacks } from '../../../game/content/items/stacks';
import { escapeHtml } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import type { TradeLine, TradeView } from '../../../game/sim/economy/views';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import type { HudServices } from '../../hud/services';
import { within } from '../../kit/elements';
import { setDialogA11y } from '../../kit/focus';
import { wireNumberFields } from '../../kit/numberFields';
import { delegate, focusByKey, keyboardFocusIn, repaint } from '../../kit/repaint';
import { stackTooltip } from '../../tooltips/item';
import { coinFieldsHtml, coinsIn } from '../coinFields';
import { CounterWindow } from '../counterWindow';
import { titleBarHtml } from '../goodsWindow';
import { offerHtml, standingHtml, theirCoinsHtml, tradeFrameHtml } from './tradeMarkup';
import './trade.css';

/** A pause after which what has been typed is meant. */
const TYPING_MS = 450;
/** An answer from the realm may be older than what was offered since. */
const ECHO_MS = 1200;

interface Offer {
  items: TradeLine[];
  copper: number;
}

/** Two players, face to face. Both see the very copies that would change hands. */
export class TradeWindow extends CounterWindow {
  protected readonly bodyClass = 'trade-open';
  private lastOffer: Offer = { items: [], copper: 0 };
  private offeredAt = 0;
  private typing: ReturnType<typeof setTimeout> | undefined;
  /** Of the offers as painted: he accepts what he sees, and not what has come since. */
  private seenRevision = 0;
  private bagsWereOpen = false;

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    wireNumberFields(root);
    const lineOf = (control: HTMLElement) => Number(control.closest<HTMLElement>('[data-line]')?.dataset.line);
    delegate(root, 'click', '[data-side="mine"] [data-line]', (line, { target }) => {
      if (hud.consumePeek() || !(target instanceof Element)) return;
      const step = target.closest<HTMLElement>('[data-step]');
      if (step) this.changeCount(lineOf(step), Number(step.dataset.step));
      else if (!target.closest('.trade-count')) this.takeBack(lineOf(line));
    });
    delegate(root, 'click', '[data-accept]', () => this.accept());
    delegate(root, 'input', '.coininput', () => {
      clearTimeout(this.typing);
      this.typing = setTimeout(() => this.offerCoins(), TYPING_MS);
    });
  }

  override open(): void {
    if (!this.isOpen) this.bagsWereOpen = this.hud.windows.bags.isOpen;
    super.open();
  }

  /** The other one may end it at any time, and what came up with it goes with it. */
  override close(): void {
    clearTimeout(this.typing);
    if (!this.isOpen) return;
    super.close();
    if (!this.bagsWereOpen) this.hud.windows.bags.close();
    if (this.hud.world().tradeInfo) this.hud.world().tradeCancel();
  }

  /** A stack from the bags joins what he offers of its kind. */
  addItem({ itemId, count }: InventoryEntry): void {
    const { hud } = this;
    if (itemDefs[itemId]?.kind === 'quest') {
      hud.showError(translate('hudChrome.trade.notTradeable'));
      return;
    }
    const offer = this.currentOffer();
    const line = offer.items.find((each) => each.itemId === itemId);
    if (line) line.count = Math.min(line.count + count, countInStacks(hud.world().inventory, itemId));
    else if (offer.items.length < TRADE.lines) offer.items.push({ itemId, count });
    else {
      hud.showError(translate('hudChrome.trade.full', { count: TRADE.lines }));
      return;
    }
    this.sendOffer(offer);
  }

  protected isThere({ tradeInfo }: GameWorld): boolean {
    return tradeInfo !== null;
  }

  protected begin(): void {
    this.offeredAt = 0;
    this.root.replaceChildren();
  }

  protected signature(): unknown {
    return this.hud.world().tradeInfo;
  }

  override relocalize(): void {
    this.root.replaceChildren();
    super.relocalize();
  }

  protected paint(): void {
    const info = this.hud.world().tradeInfo;
    if (!info) return;
    const focused = keyboardFocusIn(this.root)?.dataset.focusKey;
    if (!this.root.querySelector('.trade-sides')) this.paintFrame(info);
    this.seenRevision = info.revision;
    for (const which of ['mine', 'theirs'] as const) this.paintSide(info, which);

    const { mine, theirs, otherName: name } = info;
    within<HTMLButtonElement>(this.root, '[data-accept]').disabled = mine.accepted;
    const isLost = !this.root.querySelector(':focus:not(:disabled)');
    if (focused && isLost) focusByKey(this.root, mine.accepted ? 'cancel' : focused, 'accept');
    const note = mine.accepted ? 'waiting' : theirs.accepted ? 'yourTurn' : 'lookFirst';
    within(this.root, '.trade-note').textContent = translate(`hudChrome.trade.${note}`, { name });
  }

  private paintFrame(info: TradeView): void {
    const title = translate('hudChrome.trade.title', { name: info.otherName });
    const bar = titleBarHtml(`<span>${escapeHtml(title)}</span>`, translate('hudChrome.trade.cancel'));
    setDialogA11y(this.root, { label: title });
    this.root.innerHTML =
      bar + tradeFrameHtml(info, this.hud.world().player.name, coinFieldsHtml('trade', info.mine.copper));
  }

  private paintSide(info: TradeView, which: 'mine' | 'theirs'): void {
    const { hud } = this;
    const offer = info[which];
    const side = within(this.root, `[data-side="${which}"]`);
    side.classList.toggle('accepted', offer.accepted);
    within(side, '.trade-standing').innerHTML = standingHtml(offer);
    if (which === 'theirs') within(side, '.trade-coins').innerHTML = theirCoinsHtml(offer);
    const lines = within(side, '.trade-lines');
    const html = offerHtml(offer, which === 'mine');
    if (lines.dataset.painted === html) return;
    lines.dataset.painted = html;
    repaint(lines, html, () => {
      for (const cell of lines.querySelectorAll<HTMLElement>('[data-goods]')) {
        const [line, index] = (cell.dataset.goods ?? '').split(':').map(Number);
        hud.attachTooltip(cell, () => stackTooltip(hud.world(), offer.lines[line].goods[index]));
      }
    });
  }

  /** As the world has it, once its answer to the last change has had time to come. */
  private currentOffer(): Offer {
    const mine = this.hud.world().tradeInfo?.mine;
    if (!mine || performance.now() - this.offeredAt < ECHO_MS) return this.lastOffer;
    return { items: mine.lines.map(({ itemId, count }) => ({ itemId, count })), copper: mine.copper };
  }

  private changeCount(index: number, by: number): void {
    const offer = this.currentOffer();
    const line = offer.items[index];
    if (!line) return;
    const held = countInStacks(this.hud.world().inventory, line.itemId);
    line.count = Math.max(1, Math.min(held, line.count + by));
    this.sendOffer(offer);
  }

  private takeBack(index: number): void {
    const offer = this.currentOffer();
    offer.items.splice(index, 1);
    this.sendOffer(offer);
  }

  /** False if he hasn't as many as he has typed: with a nought too many he would else offer all that he has. */
  private offerCoins(): boolean {
    clearTimeout(this.typing);
    const { hud, root } = this;
    const fields = within(root, '.trade-coins');
    const copper = coinsIn(fields);
    const offer = this.currentOffer();
    if (copper > hud.world().copper) {
      fields.innerHTML = coinFieldsHtml('trade', offer.copper);
      hud.showError(translate('itemUi.errors.notEnoughMoney'));
      return false;
    }
    if (copper !== offer.copper) {
      // His own coins are no news to him: only what the other has changed since keeps him from accepting.
      this.seenRevision++;
      this.sendOffer({ ...offer, copper });
    }
    return true;
  }

  private sendOffer(offer: Offer): void {
    this.lastOffer = offer;
    this.offeredAt = performance.now();
    this.hud.world().setTradeOffer(offer.items, offer.copper);
    soundEffects.click();
    this.acted();
  }

  private accept(): void {
    if (!this.offerCoins()) return;
    this.hud.world().commitTrade(this.seenRevision);
    soundEffects.click();
    this.acted();
  }
}
