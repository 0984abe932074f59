import '../../../game/language/en/contestWindows';
import { soundEffects } from '../../../game/audio/soundEffects';
import { textHtml } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import type { HudServices } from '../../hud/services';
import { byId, makeElement } from '../../kit/elements';
import { delegate, repaint } from '../../kit/repaint';
import { uiIconHtml } from '../../kit/uiIcons';
import { battlegroundOfferModel } from './fieldModels';
import './battleground.css';

/** The announcement may come before the offer itself. */
const POLLS = 20;

export class BattlegroundOfferPopup {
  private readonly root = makeElement('div', {
    id: 'bg-proposal-popup',
    class: 'panel ridge',
    role: 'alert',
    'aria-live': 'assertive',
  });
  private polls = 0;
  private lastSig = '';

  constructor(private readonly hud: HudServices) {
    delegate(this.root, 'click', '[data-bgp]', ({ dataset }) => {
      hud.world().bgRespond(dataset.bgp === 'accept');
      soundEffects.click();
    });
  }

  get isOpen(): boolean {
    return this.polls > 0 || this.root.isConnected;
  }

  show(): void {
    if (!this.isOpen) soundEffects.duelChallenge();
    this.polls = POLLS;
    this.lastSig = '';
    this.render();
  }

  render(): void {
    const view = battlegroundOfferModel(this.hud.world().bgInfo);
    if (!view) {
      if (this.polls === 0 || --this.polls === 0) this.close();
      return;
    }
    this.polls = 0;
    if (!this.root.isConnected) byId('prompt-stack').append(this.root);
    if (view.sig !== this.lastSig) {
      this.lastSig = view.sig;
      const { kind, accepted, size, full, myResponse } = view;
      const answer = (what: 'accept' | 'decline', icon: 'check' | 'close', look: string) =>
        `<button type="button" class="btn${look}" data-bgp="${what}" data-focus-key="${what}">${uiIconHtml(icon)}${textHtml(`hudChrome.bgOffer.${what}`)}</button>`;
      const tally = textHtml('hudChrome.bgOffer.accepted', { accepted, size });
      repaint(
        this.root,
        `<div class="bgp-head">${uiIconHtml('arena')}<b>${textHtml(kind === 'backfill' ? 'hudChrome.bgOffer.backfillTitle' : 'hudChrome.bgOffer.title')}</b></div>
        ${kind === 'backfill' ? `<p>${textHtml('hudChrome.bgOffer.backfillBody')}</p>` : ''}
        <div class="bgp-tally${full ? ' full' : ''}" aria-label="${tally}">${tally}</div>
        <div class="muted" role="timer" data-bgp-clock></div>
        ${
          myResponse === 'pending'
            ? `<div class="bgp-answers">${answer('accept', 'check', ' btn-primary')}${answer('decline', 'close', '')}</div>`
            : `<div class="muted">${textHtml('hudChrome.bgOffer.acceptedWait')}</div>`
        }`,
      );
    }
    const clock = this.root.querySelector('[data-bgp-clock]');
    const left = translate('hudChrome.bgOffer.remaining', { seconds: view.remaining });
    if (clock && clock.textContent !== left) clock.textContent = left;
  }

  close(): void {
    this.polls = 0;
    this.lastSig = '';
    this.root.remove();
  }

  relocalize(): void {
    this.lastSig = '';
    if (this.root.isConnected) this.render();
  }
}
