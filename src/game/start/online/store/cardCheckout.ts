// The card provider's own checkout, in a dialog over the game. Nothing that is typed into it passes through us.
import { makeElement, within } from '../../../../ui/kit/elements';
import { CARD_SCRIPT_PATH, type CardCheckout } from '../../../session/api/storeRecords';
import { apiUrl } from '../../../session/origin';
import { api } from '../api';
import './cardCheckout.css';

export interface CheckoutLabels {
  title: string;
  close: string;
  loading: string;
  failed: string;
}

interface EmbeddedCheckout {
  mount(selector: string): void;
  destroy(): void;
}
interface CardProvider {
  createEmbeddedCheckoutPage?(options: {
    fetchClientSecret(): Promise<string>;
    onComplete(): void;
  }): EmbeddedCheckout | Promise<EmbeddedCheckout>;
  initEmbeddedCheckout?(options: {
    clientSecret: string;
    onComplete(): void;
  }): EmbeddedCheckout | Promise<EmbeddedCheckout>;
}

const OVERLAY_ID = 'stripe-checkout-overlay';
const MOUNT_ID = 'stripe-checkout-mount';
const TITLE_ID = 'stripe-checkout-title';

const providerEntry = () =>
  Reflect.get(globalThis, 'Stripe') as ((publishableKey: string) => CardProvider | null) | undefined;

let scriptLoad: Promise<void> | null = null;

/** Once a page. A failure is remembered, too: a blocked script stays blocked until the page is loaded anew. */
export function loadStripeScript(): Promise<void> {
  if (providerEntry()) return Promise.resolve();
  scriptLoad ??= new Promise((resolve, reject) => {
    const src = import.meta.env?.VITE_CARD_SCRIPT || apiUrl(CARD_SCRIPT_PATH, api.base);
    const known = [...document.scripts].find((script) => script.getAttribute('src') === src);
    const script = known ?? makeElement('script', { src, async: '' });
    script.addEventListener('load', () => resolve());
    script.addEventListener('error', () => reject(new Error('stripe_load_failed')));
    if (!known) document.head.append(script);
  });
  return scriptLoad;
}

export function buildCheckoutOverlay(labels: CheckoutLabels): HTMLElement {
  document.getElementById(OVERLAY_ID)?.remove();
  const overlay = makeElement(
    'div',
    { id: OVERLAY_ID },
    makeElement(
      'div',
      { class: 'stripe-checkout-panel panel', role: 'dialog', 'aria-modal': 'true', 'aria-labelledby': TITLE_ID },
      makeElement(
        'div',
        { class: 'stripe-checkout-head' },
        makeElement('h2', { id: TITLE_ID }, labels.title),
        makeElement(
          'button',
          { type: 'button', class: 'stripe-checkout-close x-btn', 'aria-label': labels.close },
          'x',
        ),
      ),
      makeElement(
        'div',
        { id: MOUNT_ID },
        makeElement('p', { class: 'stripe-checkout-loading', role: 'status' }, labels.loading),
      ),
    ),
  );
  // Typing a name must not open the bags.
  overlay.addEventListener('keydown', (event) => event.stopPropagation());
  document.body.append(overlay);
  return overlay;
}

export async function openStripeCheckout(
  { publishableKey, clientSecret }: CardCheckout,
  labels: CheckoutLabels,
  { onComplete }: { onComplete?(): void } = {},
): Promise<void> {
  const overlay = buildCheckoutOverlay(labels);
  const opener = document.activeElement;
  let checkout: EmbeddedCheckout | null = null;
  const close = () => {
    checkout?.destroy();
    checkout = null;
    overlay.remove();
    if (opener instanceof HTMLElement && opener.isConnected) opener.focus({ preventScroll: true });
  };
  const complete = () => {
    close();
    onComplete?.();
  };
  const closeButton = within(overlay, '.stripe-checkout-close');
  closeButton.addEventListener('click', close);
  overlay.addEventListener('keydown', ({ key }) => key === 'Escape' && close());
  closeButton.focus({ preventScroll: true });
  try {
    await loadStripeScript();
    const provider = providerEntry()?.(publishableKey);
    if (!provider) throw new Error('stripe_unavailable');
    const made = await (provider.createEmbeddedCheckoutPage
      ? provider.createEmbeddedCheckoutPage({ fetchClientSecret: async () => clientSecret, onComplete: complete })
      : provider.initEmbeddedCheckout?.({ clientSecret, onComplete: complete }));
    if (!made) throw new Error('stripe_unavailable');
    // Closed while it was on its way.
    if (!overlay.isConnected) return made.destroy();
    checkout = made;
    within(overlay, `#${MOUNT_ID}`).replaceChildren();
    made.mount(`#${MOUNT_ID}`);
  } catch (error) {
    console.warn('[sorvium] Stripe checkout failed', error instanceof Error ? error.message : error);
    within(overlay, `#${MOUNT_ID}`).textContent = labels.failed;
    throw error;
  }
}
