import '../../../game/language/en/counterWindows';
import { soundEffects } from '../../../game/audio/soundEffects';
import { POST } from '../../../game/content/economy/counters';
import type { ItemInstance } from '../../../game/content/items/item';
import { clamp } from '../../../game/content/shared/numbers';
import { formatNumber, textHtml } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import type { MailParcel } from '../../../game/sim/economy/views';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import type { WorldEvent } from '../../../game/sim/world/worldEvent';
import type { HudServices } from '../../hud/services';
import { within } from '../../kit/elements';
import { setDialogA11y } from '../../kit/focus';
import { wireNumberFields } from '../../kit/numberFields';
import { delegate, focusByKey, keyboardFocusIn, repaint, wireGridKeys } from '../../kit/repaint';
import { focusSelectedTab, tabStripHtml, wireTabStrip } from '../../kit/tabs';
import { stackTooltip } from '../../tooltips/item';
import { coinsIn } from '../coinFields';
import { CounterWindow } from '../counterWindow';
import { titleBarHtml } from '../goodsWindow';
import { NameSuggestions } from '../social/nameSuggestions';
import { inboxHtml, type LetterDraft, parcelsHtml, sendFormHtml } from './mailboxMarkup';
import {
  canStageInstanceParcel,
  type MailTab,
  mailboxModel,
  mailSendPrecheck,
  ownedCountFor,
  ownedInstancedCountFor,
} from './mailboxModel';
import { mailResultText } from './mailResults';
import './mailbox.css';

const emptyDraft = (): LetterDraft => ({ to: '', subject: '', body: '', copper: 0 });

/** The post: letters that have come, and one that is being written. */
export class MailboxWindow extends CounterWindow {
  protected readonly bodyClass = 'mailbox-open';
  private tab: MailTab = 'inbox';
  private openedId: number | null = null;
  private attachments: MailParcel[] = [];
  /** Outlives the window: he may have to run for his life in the middle of a sentence. */
  private draft = emptyDraft();
  private readonly suggestions: NameSuggestions;

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    wireGridKeys(root);
    wireNumberFields(root);
    this.suggestions = new NameSuggestions(hud, root, (_, name) => {
      this.draft.to = name;
      within<HTMLInputElement>(root, '#mail-to').value = name;
      this.suggestions.hide();
    });
    const press = (selector: string, act: (control: HTMLElement) => void) =>
      delegate(root, 'click', selector, (control) => hud.consumePeek() || act(control));
    press('[data-letter]', ({ dataset }) => this.openLetter(Number(dataset.letter)));
    press('[data-back]', () => this.turnTo(null));
    press('[data-take]', () => this.takeParcels());
    press('[data-delete]', () => this.deleteLetter());
    press('.mail-send-btn', () => this.send());
    this.wireForm();
  }

  /** Whether a click in the bags makes a parcel. */
  get isSendTab(): boolean {
    return this.isOpen && this.tab === 'send';
  }

  override close(): void {
    if (this.isOpen) this.suggestions.hide();
    this.attachments = [];
    super.close();
  }

  override refreshIfChanged(): void {
    // A letter that is being written is left alone; only its parcels follow the bags.
    if (this.isSendTab && this.isThere(this.hud.world())) this.followBags();
    else super.refreshIfChanged();
  }

  onEvent(event: WorldEvent): void {
    if (event.type !== 'mailResult' || event.code !== 'sent') return;
    this.draft = { ...emptyDraft(), to: this.draft.to };
    this.attachments = [];
    if (this.isSendTab) this.render();
    this.modeChanged();
  }

  stageParcel(itemId: string, instance?: ItemInstance): void {
    const { hud, attachments } = this;
    const { mailInfo, inventory } = hud.world();
    const max = mailInfo?.maxAttachments ?? POST.parcels;
    if (!this.isSendTab) return;
    if (attachments.length >= max) {
      hud.showError(mailResultText({ code: 'tooManyParcels', value: max }));
      return;
    }
    if (instance) {
      const owned = ownedInstancedCountFor(inventory, itemId, instance);
      if (!canStageInstanceParcel(attachments, itemId, instance, owned, max)) return;
      attachments.push({ itemId, count: 1, instance });
    } else {
      const owned = ownedCountFor(inventory, itemId);
      if (owned < 1 || attachments.some((parcel) => parcel.itemId === itemId && !parcel.instance)) return;
      attachments.push({ itemId, count: owned });
    }
    this.parcelsChanged();
    // On a phone the letter fills the window, and what the bags tell lies over it: he would think that nothing had happened.
    hud.hideTooltip();
    within(this.root, '#mail-parcels').children[attachments.length - 1]?.scrollIntoView({ block: 'nearest' });
  }

  protected isThere({ mailInfo }: GameWorld): boolean {
    return mailInfo !== null;
  }

  protected begin(): void {
    this.tab = 'inbox';
    this.openedId = null;
    this.attachments = [];
  }

  protected signature(): unknown {
    return [this.tab, this.openedId, this.hud.world().mailInfo];
  }

  protected paint(): void {
    const { root, hud, tab } = this;
    const { mailInfo, inventory } = hud.world();
    const model = mailboxModel(mailInfo, tab, this.openedId, this.attachments);
    const unread = mailInfo?.unread ?? 0;
    const tabs = tabStripHtml({
      ariaLabel: translate('hudChrome.mailbox.title'),
      stripClass: 'tab-strip mail-tabs',
      tabClass: 'mail-tab',
      selectedClass: 'sel',
      panelId: 'mailbox-body',
      tabs: [
        {
          id: 'inbox',
          label:
            unread > 0
              ? translate('hudChrome.mailbox.tabInboxWithCount', { count: formatNumber(unread) })
              : translate('hudChrome.mailbox.tabInbox'),
        },
        { id: 'send', label: translate('hudChrome.mailbox.tabSend') },
      ],
      selected: tab,
    });
    const title = `<span>${textHtml('hudChrome.mailbox.title')} <small class="panel-subtitle">${textHtml('hudChrome.mailbox.subtitle')}</small></span>`;
    const body =
      model.kind === 'no-data'
        ? `<p class="goods-empty mail-empty">${textHtml('hudChrome.mailbox.result.tooFar')}</p>`
        : model.kind === 'send'
          ? sendFormHtml(model, this.draft)
          : inboxHtml(model);
    setDialogA11y(root, { label: translate('hudChrome.mailbox.title') });
    repaint(
      root,
      `${titleBarHtml(title, translate('hudChrome.mailbox.close'))}${tabs}<div id="mailbox-body" role="tabpanel">${body}</div>`,
      () => {
        wireTabStrip(root, 'mail-tab', (id, byKeyboard) => this.selectTab(id, byKeyboard));
        if (model.kind === 'send') this.renderParcels(inventory);
        if (model.kind !== 'inbox' || !model.opened) return;
        const { items } = model.opened;
        this.tooltips('[data-parcel]', ({ dataset }) => stackTooltip(hud.world(), items[Number(dataset.parcel)]));
      },
    );
  }

  private selectTab(id: string, byKeyboard: boolean): void {
    if (id !== this.tab && (id === 'inbox' || id === 'send')) {
      this.tab = id;
      this.openedId = null;
      soundEffects.click();
      this.suggestions.hide();
      this.render();
      this.modeChanged();
    }
    if (byKeyboard) focusSelectedTab(this.root, 'mail-tab', 'sel');
  }

  // Reading.

  private openLetter(id: number): void {
    const world = this.hud.world();
    if (world.mailInfo?.messages.some((letter) => letter.id === id && !letter.read)) world.mailMarkRead(id);
    this.turnTo(id);
  }

  /** Null: back to the list. */
  private turnTo(id: number | null): void {
    const byKeys = keyboardFocusIn(this.root) !== null;
    const from = this.openedId;
    this.openedId = id;
    soundEffects.click();
    this.hud.hideTooltip();
    this.render();
    within(this.root, '[data-scroll], .mail-empty').scrollTop = 0;
    if (byKeys) focusByKey(this.root, id === null ? `letter:${from}` : 'take', 'back', 'close');
  }

  private takeParcels(): void {
    if (this.openedId === null) return;
    this.hud.world().mailTake(this.openedId);
    soundEffects.coin();
    this.acted();
  }

  private deleteLetter(): void {
    const id = this.openedId;
    if (id === null) return;
    this.hud.world().mailDelete(id);
    this.turnTo(null);
  }

  // Writing.

  private wireForm(): void {
    const { root } = this;
    delegate(root, 'input', '[data-draft]', (field) => {
      const { value, dataset } = field as HTMLInputElement;
      this.draft[dataset.draft as 'to' | 'subject' | 'body'] = value;
    });
    delegate(root, 'input', '.coininput', () => {
      this.draft.copper = coinsIn(root);
    });
    const parcelOf = (control: HTMLElement) =>
      Number(control.closest<HTMLElement>('[data-parcel]')?.dataset.parcel ?? -1);
    delegate(root, 'click', '[data-remove]', (control) => {
      this.attachments.splice(parcelOf(control), 1);
      this.parcelsChanged();
    });
    delegate(root, 'click', '[data-step]', (control) => {
      const index = parcelOf(control);
      this.setParcelQty(index, this.attachments[index].count + Number(control.dataset.step));
    });
    delegate(root, 'change', '.mail-parcel-qty-input', (field) =>
      this.setParcelQty(parcelOf(field), Math.floor(Number((field as HTMLInputElement).value))),
    );
    delegate(root, 'keydown', '.mail-parcel-qty-input', (field, { key }) => key === 'Enter' && field.blur());
  }

  private setParcelQty(index: number, count: number): void {
    const parcel = this.attachments[index];
    const owned = ownedCountFor(this.hud.world().inventory, parcel.itemId);
    if (Number.isFinite(count)) parcel.count = clamp(count, 1, Math.max(1, owned));
    this.parcelsChanged();
  }

  private parcelsChanged(): void {
    soundEffects.click();
    this.renderParcels(this.hud.world().inventory);
  }

  private followBags(): void {
    const { inventory } = this.hud.world();
    const held = (parcel: MailParcel) =>
      parcel.instance
        ? Math.min(1, ownedInstancedCountFor(inventory, parcel.itemId, parcel.instance))
        : ownedCountFor(inventory, parcel.itemId);
    const kept = this.attachments.filter((parcel) => held(parcel) > 0);
    const changed = kept.length < this.attachments.length || kept.some((parcel) => parcel.count > held(parcel));
    if (!changed) return;
    for (const parcel of kept) parcel.count = Math.min(parcel.count, held(parcel));
    this.attachments = kept;
    this.renderParcels(inventory);
  }

  private renderParcels(inventory: GameWorld['inventory']): void {
    const { hud, root, attachments } = this;
    const max = hud.world().mailInfo?.maxAttachments ?? POST.parcels;
    const area = within(root, '#mail-parcels');
    const focused = keyboardFocusIn(area)?.dataset.focusKey;
    area.innerHTML = parcelsHtml(attachments, inventory, max);
    for (const name of area.querySelectorAll<HTMLElement>('.mail-parcel-name')) {
      const index = Number(name.closest<HTMLElement>('[data-parcel]')?.dataset.parcel);
      hud.attachTooltip(name, () => stackTooltip(hud.world(), attachments[index]));
    }
    const chip = focused?.slice(0, focused.lastIndexOf(':'));
    if (focused) focusByKey(root, focused, `${chip}:qty`, `${chip}:minus`, `${chip}:plus`, `${chip}:remove`, 'send');
  }

  private send(): void {
    const { hud, draft } = this;
    const world = hud.world();
    const refusal = mailSendPrecheck(draft.to, draft.copper, world.mailInfo?.postage ?? 0, world.copper);
    if (refusal) {
      hud.showError(mailResultText({ code: refusal }));
      return;
    }
    world.mailSend(draft.to, draft.subject, draft.body, draft.copper, this.attachments);
    soundEffects.click();
    this.acted();
  }
}
