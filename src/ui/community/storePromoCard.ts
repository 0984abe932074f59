import { translate } from '../../game/language/translate';
import { makeElement } from '../kit/elements';
import { uiIconHtml } from '../kit/uiIcons';

const PICTURE = '/ui/store/season-01-armory-promo.webp';

/** The season's armory, advertised over the chat until it is used or closed. */
export class StorePromoCard {
  private readonly season = makeElement('span', { class: 'store-promo-card-season' });
  private readonly title = makeElement('span', { class: 'store-promo-card-title' });
  private readonly cta = makeElement('span', { class: 'store-promo-card-cta' });
  private readonly openButton = makeElement(
    'button',
    { type: 'button', class: 'store-promo-card-open' },
    makeElement('img', { src: PICTURE, alt: '', draggable: 'false', decoding: 'async' }),
    makeElement('span', { class: 'store-promo-card-copy' }, this.season, this.title),
    this.cta,
  );
  private readonly closeButton = makeElement('button', { type: 'button', class: 'x-btn store-promo-card-close' });
  private readonly root = makeElement('div', { class: 'store-promo-card' }, this.openButton, this.closeButton);

  constructor(
    parent: HTMLElement,
    openStore: () => void,
    private readonly onDismiss: () => void,
  ) {
    this.closeButton.innerHTML = uiIconHtml('close');
    this.openButton.addEventListener('click', (event) => this.use(event, openStore));
    this.closeButton.addEventListener('click', (event) => this.use(event));
    this.relocalize();
    parent.append(this.root);
  }

  dismiss(): void {
    if (!this.root.isConnected) return;
    this.root.remove();
    this.onDismiss();
  }

  relocalize(): void {
    this.season.textContent = translate('hudChrome.qelStore.seasonOne');
    this.title.textContent = translate('hudChrome.qelStore.armoryTitle');
    this.cta.textContent = this.openButton.title = this.openButton.ariaLabel = translate('hudChrome.qelStore.title');
    this.closeButton.title = this.closeButton.ariaLabel = translate('hudChrome.qelStore.close');
  }

  private use(event: Event, act?: () => void): void {
    event.preventDefault();
    event.stopPropagation();
    if (!this.root.isConnected) return;
    document.querySelector<HTMLElement>('#daily-rewards-button')?.focus();
    try {
      act?.();
    } finally {
      this.dismiss();
    }
  }
}
