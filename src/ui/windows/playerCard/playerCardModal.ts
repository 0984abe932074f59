import '../../../game/language/en/communityWindows';
import '../../../game/language/en/optionPages';
import '../../../game/language/en/refusals';
import { soundEffects } from '../../../game/audio/soundEffects';
import { textHtml } from '../../../game/language/format';
import { type TextKey, translate } from '../../../game/language/translate';
import { refusals } from '../../../game/session/api/refusals';
import type { HudServices, HudWindow } from '../../hud/services';
import { within } from '../../kit/elements';
import type { FocusHandle } from '../../kit/focus';
import { delegate } from '../../kit/repaint';
import { titleBarHtml } from '../goodsWindow';
import { cardActions, type DrawnCard } from './cardActions';
import { buildPlayerCardData, CARD_POSES, type CardInputs } from './cardData';
import { cardPngBlob, drawPlayerCard } from './drawPlayerCard';
import './playerCard.css';

/** Pixels: twice its size on the card. */
const CLOSEUP = { width: 1000, height: 1200 };

function modalHtml(hasPublisher: boolean): string {
  const pose = ({ labelKey }: (typeof CARD_POSES)[number], index: number) =>
    `<button type="button" class="chip pc-pose" data-pose="${index}">${textHtml(labelKey)}</button>`;
  const actions = Object.entries(cardActions)
    .filter(([, action]) => action.isOffered(hasPublisher))
    .map(
      ([name, { label }], index) =>
        `<button type="button" class="btn${index ? '' : ' btn-primary cd-ok'}" data-card-action="${name}" disabled>${textHtml(label)}</button>`,
    );
  return `<div class="pc-modal panel ridge front" role="dialog" aria-modal="true" aria-labelledby="player-card-title">
    ${titleBarHtml(`<span id="player-card-title">${textHtml('playerCard.title')}</span>`, translate('playerCard.close'))}
    <div class="pc-preview pc-loading">${textHtml('playerCard.loading')}</div>
    <div class="pc-controls">
      <div class="pc-poses" role="group" aria-label="${textHtml('playerCard.poseGroup')}">${CARD_POSES.map(pose).join('')}</div>
      <button type="button" class="chip pc-wallet-toggle" data-wallet-card-toggle>${textHtml('hudChrome.playerCard.showWalletBadge')}:
        <span class="pc-toggle-state"></span></button>
      <div class="pc-actions">${actions.join('')}</div>
    </div>
    <div class="pc-foot">
      <label class="pc-link" hidden>${textHtml('playerCard.referralLinkLabel')}
        <input class="field pc-link-input" readonly aria-label="${textHtml('playerCard.referralLinkAria')}"></label>
      <div class="pc-status muted" aria-live="polite"></div>
    </div>
  </div>`;
}

export class PlayerCardModal implements HudWindow {
  private trap: FocusHandle | null = null;
  private pose = 0;
  /** Null until the realm has answered. */
  private fromRealm: Pick<CardInputs, 'referral' | 'standing'> | null = null;
  private card: (DrawnCard & { published?: string }) | null = null;
  private seenBalance: number | undefined;
  /** Rises with every composing and closing: what was begun before is dropped. */
  private composeCount = 0;

  constructor(
    private readonly hud: HudServices,
    readonly root: HTMLElement,
  ) {
    // The backdrop, and no window to drag about.
    root.className = 'modal-backdrop';
    root.hidden = true;
    const onClick = (selector: string, act: (control: HTMLElement) => unknown) =>
      delegate(root, 'click', selector, (control) => {
        soundEffects.click();
        act(control);
      });
    onClick('[data-close]', () => this.close());
    onClick('.pc-pose:not(.sel)', ({ dataset }) => {
      this.pose = Number(dataset.pose);
      this.refresh();
    });
    onClick('[data-wallet-card-toggle]', () => {
      hud.settings.set('showWalletOnPlayerCard', this.balance === null);
      this.forgetLink();
      this.refresh();
    });
    onClick('[data-card-action]', (button) => this.act(button as HTMLButtonElement));
    root.addEventListener('click', ({ target }) => target === root && this.close());
  }

  get isOpen(): boolean {
    return this.trap !== null;
  }

  async open(): Promise<void> {
    const { hud, root, service } = this;
    this.close(false);
    const trap = hud.focus.open({ root: () => root });
    this.trap = trap;
    this.pose = 0;
    root.innerHTML = modalHtml(Boolean(service));
    root.hidden = false;
    document.addEventListener('keydown', this.onKeyDown, true);
    hud.closeTransient();
    trap.focusFirst('[data-close]');
    this.refresh();
    void service?.refreshBalance().catch(() => {});

    const [referral = null, standing = null] = await Promise.all([
      service?.referral().catch(() => null),
      service?.standing().catch(() => null),
    ]);
    if (trap !== this.trap) return;
    this.fromRealm = { referral, standing };
    await this.compose(this.fromRealm);
  }

  close(restoreFocus = true): void {
    this.composeCount++;
    this.trap?.release(restoreFocus);
    this.trap = this.card = this.fromRealm = null;
    this.root.hidden = true;
    this.root.replaceChildren();
    document.removeEventListener('keydown', this.onKeyDown, true);
  }

  /** The wallet's balance is read anew for every opening, and comes when the card is already drawn. */
  refreshIfChanged(): void {
    if (this.hud.world().player.holderBalance !== this.seenBalance) this.refresh();
  }

  refresh(): void {
    if (!this.isOpen) return;
    this.seenBalance = this.hud.world().player.holderBalance;
    for (const [index, button] of this.root.querySelectorAll('.pc-pose').entries()) {
      button.classList.toggle('sel', index === this.pose);
      button.ariaPressed = String(index === this.pose);
    }
    const on = this.balance !== null;
    const toggle = within<HTMLButtonElement>(this.root, '.pc-wallet-toggle');
    toggle.disabled = this.hud.world().player.holderBalance === undefined;
    toggle.classList.toggle('off', !on);
    toggle.ariaPressed = String(on);
    within(toggle, '.pc-toggle-state').textContent = translate(on ? 'hud.options.on' : 'hud.options.off');
    if (this.fromRealm) void this.compose(this.fromRealm);
  }

  /** Wherever the focus is: a button that has disabled itself has lost it. */
  private readonly onKeyDown = (event: KeyboardEvent): void => {
    if (event.key !== 'Escape') return;
    event.stopPropagation();
    this.close();
  };

  private get service() {
    return this.hud.optionsHooks?.community;
  }

  /** Null without a wallet, and while he doesn't show it. */
  private get balance(): number | null {
    return (this.hud.settings.get('showWalletOnPlayerCard') && this.hud.world().player.holderBalance) || null;
  }

  private async compose(fromRealm: Pick<CardInputs, 'referral' | 'standing'>): Promise<void> {
    const { hud, root } = this;
    const count = ++this.composeCount;
    const card = await this.draw(fromRealm).catch((error) => console.warn('The player card could not be drawn', error));
    if (count !== this.composeCount) return;
    const preview = within(root, '.pc-preview');
    preview.classList.remove('pc-loading');
    preview.replaceChildren(card?.canvas ?? translate('playerCard.renderFailed'));
    if (!card) return this.setStatus('playerCard.renderFailedStatus');
    card.canvas.className = 'pc-card-canvas';
    if (!this.card)
      for (const button of root.querySelectorAll<HTMLButtonElement>('[data-card-action]')) button.disabled = false;
    this.card = card;
    this.forgetLink();
    if (!hud.optionsHooks?.community) this.setStatus('playerCard.needsRealm');
  }

  private async draw(fromRealm: Pick<CardInputs, 'referral' | 'standing'>): Promise<DrawnCard> {
    const { hud, balance } = this;
    const { clips, fraction } = CARD_POSES[this.pose];
    const characterImage = await hud.windows.char.captureCloseup({
      poseClips: clips,
      poseFraction: fraction,
      ...CLOSEUP,
    });
    const showDevBadges = hud.settings.get('showDevBadges');
    const data = buildPlayerCardData(hud.world(), { ...fromRealm, characterImage, balance, showDevBadges });
    return { data, canvas: await drawPlayerCard(data) };
  }

  private async act(button: HTMLButtonElement): Promise<void> {
    const { card, root } = this;
    if (!card) return;
    const linkField = within<HTMLInputElement>(root, '.pc-link-input');
    const publish = async () => {
      if (!this.service) throw new Error('player-card: there is no realm to publish on');
      if (!card.published) {
        this.setStatus('playerCard.statusPublishing');
        try {
          card.published = await this.service.publishCard(await cardPngBlob(card.canvas));
        } catch (error) {
          // Sharing by the device goes on without a link, and says nothing of it.
          this.setStatus();
          throw error;
        }
      }
      if (card === this.card) {
        linkField.value = card.published;
        within(root, '.pc-link').hidden = false;
        this.setStatus('playerCard.statusPublished');
      }
      return card.published;
    };
    button.disabled = true;
    const running = cardActions[button.dataset.cardAction ?? ''].run({ ...card, linkField, publish });
    const status = await running.catch(
      ({ message }: Error): TextKey =>
        message === refusals.noRoom ? 'errors.api.noRoom' : 'playerCard.statusGenericError',
    );
    button.disabled = false;
    if (document.activeElement === document.body) button.focus();
    if (status && card === this.card) this.setStatus(status);
  }

  private forgetLink(): void {
    delete this.card?.published;
    within(this.root, '.pc-link').hidden = true;
    this.setStatus();
  }

  private setStatus(key?: TextKey): void {
    within(this.root, '.pc-status').textContent = key ? translate(key) : '';
  }
}
