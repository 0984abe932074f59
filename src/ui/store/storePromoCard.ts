import { artAddress } from '../../game/files/artAddress';
import { makeElement } from '../kit/elements';
import { uiIconHtml } from '../kit/uiIcons';
import './storePromoCard.css';

const PICTURE = artAddress('/ui/store/season-01-armory-promo.webp');

export interface PromoLabels {
  open: string;
  close: string;
  season: string;
  title: string;
  cta: string;
}

export interface PromoOptions {
  labels: PromoLabels;
  returnFocusTo(): HTMLElement | null;
  onOpenStore(): void;
  onDismiss?(): void;
}

export interface PromoCard {
  dismiss(): void;
  relocalize(labels: PromoLabels): void;
}

/** The season's armory, advertised over the chat until it is used or closed. */
export function storePromoCard(container: HTMLElement, options: PromoOptions): PromoCard {
  const season = makeElement('span', { class: 'store-promo-card-season' });
  const title = makeElement('span', { class: 'store-promo-card-title' });
  const cta = makeElement('span', { class: 'store-promo-card-cta' });
  const openButton = makeElement(
    'button',
    { type: 'button', class: 'store-promo-card-open' },
    makeElement('img', { src: PICTURE, alt: '', draggable: 'false', decoding: 'async' }),
    makeElement('span', { class: 'store-promo-card-copy' }, season, title),
    cta,
  );
  const closeButton = makeElement('button', { type: 'button', class: 'x-btn store-promo-card-close' });
  closeButton.innerHTML = uiIconHtml('close');
  const card = makeElement('div', { class: 'store-promo-card' }, openButton, closeButton);

  const relocalize = (labels: PromoLabels): void => {
    openButton.title = openButton.ariaLabel = labels.open;
    closeButton.title = closeButton.ariaLabel = labels.close;
    season.textContent = labels.season;
    title.textContent = labels.title;
    cta.textContent = labels.cta;
  };
  const dismiss = (): void => {
    if (!card.isConnected) return;
    card.remove();
    options.onDismiss?.();
  };
  const use = (event: MouseEvent, act?: () => void): void => {
    event.preventDefault();
    event.stopPropagation();
    // Only to who came by keyboard: after a click of the mouse, Space is to jump and Enter to chat.
    if (event.detail === 0) options.returnFocusTo()?.focus();
    try {
      act?.();
    } finally {
      dismiss();
    }
  };
  openButton.addEventListener('click', (event) => use(event, options.onOpenStore));
  closeButton.addEventListener('click', (event) => use(event));
  relocalize(options.labels);
  container.append(card);
  return { dismiss, relocalize };
}
