/*
 * Shows the address of the realm's token in the start settings, shortened, on a button that copies
 * the whole of it. The full address is kept in the button's data-ca and read from there at each
 * click, so it must be set there for the copy to work. Success shows for 1800 ms.
 */
import { byId } from '../../../../ui/kit/elements';
import { api } from '../api';
import { mount, text } from '../markup';
import '../../../language/en/wallets';
import './links.css';

const COPIED_MS = 1800;

const MARKUP = `<span id="token-ca">
  ${text('span', 'wallet.contract.label')}
  <button type="button" id="btn-copy-ca" class="link" data-i18n-title="wallet.contract.copy"
    data-i18n-aria="wallet.contract.copy"></button>
  ${text('span', 'wallet.contract.copied', 'class="copied" role="status"')}
</span>`;

/** Pages that aren't secure, as in a LAN, have no clipboard of the modern kind. */
function copyByHand(text: string): boolean {
  const field = document.createElement('textarea');
  field.value = text;
  field.readOnly = true;
  field.className = 'visually-hidden';
  document.body.append(field);
  // The copy command takes the current selection, so the field must be in the document and
  // selected first.
  field.select();
  const copied = document.execCommand('copy');
  field.remove();
  return copied;
}

export function wireTokenContractCopy(): void {
  const button = document.getElementById('btn-copy-ca');
  const feedback = document.getElementById('token-ca');
  if (!button || !feedback) return;
  let timer: ReturnType<typeof setTimeout> | undefined;
  button.addEventListener('click', async () => {
    const address = button.dataset.ca;
    if (!address) return;
    // A missing clipboard is turned into a rejection, so that it takes the same way to copyByHand
    // as a refused one.
    const copied = await (navigator.clipboard?.writeText(address) ?? Promise.reject(new Error('no clipboard'))).then(
      () => true,
      () => copyByHand(address),
    );
    if (!copied) return;
    feedback.classList.add('is-copied');
    // A second click within the time starts it afresh; otherwise the first timer would cut the new
    // message short.
    clearTimeout(timer);
    timer = setTimeout(() => feedback.classList.remove('is-copied'), COPIED_MS);
  });
}

/** Only a realm that knows a chain has a token to name. */
export async function offerTokenContract(): Promise<void> {
  const { tokenMint } = await api.outsideServices();
  if (!tokenMint) return;
  mount(byId('start-settings'), MARKUP);
  const button = byId('btn-copy-ca');
  button.dataset.ca = tokenMint;
  button.textContent = `${tokenMint.slice(0, 6)}…${tokenMint.slice(-6)}`;
  wireTokenContractCopy();
}
