import '../../../game/language/en/counterWindows';
import { soundEffects } from '../../../game/audio/soundEffects';
import { TREASURY_LIMIT } from '../../../game/content/economy/counters';
import { isComposingKey } from '../../../game/input/keyCodes';
import { formatMoney, textHtml } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import { localizeSystemText } from '../../../game/language/worldText';
import { guildBankMessages } from '../../../game/sim/economy/messages';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import type { HudServices } from '../../hud/services';
import { makeElement, within } from '../../kit/elements';
import { wireNumberFields } from '../../kit/numberFields';
import { raisePrompt } from '../bags/itemPrompt';
import { coinFieldsHtml, coinsIn } from '../coinFields';

export type GoldMode = 'deposit' | 'withdraw';

/** Why so much can't be moved; null when it can. */
export function goldRefusal(
  mode: GoldMode,
  amount: number,
  { copper: purse, guildBankInfo }: Pick<GameWorld, 'copper' | 'guildBankInfo'>,
): string | null {
  const treasury = guildBankInfo?.treasury ?? 0;
  if (mode === 'withdraw') {
    const fits = amount <= treasury && amount <= Number.MAX_SAFE_INTEGER - purse;
    return fits ? null : translate('hudChrome.bank.guildGoldCannotMove');
  }
  if (amount > purse) return translate('itemUi.errors.notEnoughMoney');
  return amount > TREASURY_LIMIT - treasury ? localizeSystemText(guildBankMessages.treasuryFull) : null;
}

/** Asks how much, in coins, and stays up until the answer makes sense. */
export function showGoldPrompt(hud: HudServices, owner: HTMLElement, mode: GoldMode, done: () => void): void {
  const { copper, guildBankInfo } = hud.world();
  const amount = formatMoney(mode === 'deposit' ? copper : (guildBankInfo?.treasury ?? 0));
  const isDeposit = mode === 'deposit';
  const prompt = makeElement('div', { class: 'prompt panel item-prompt bank-quantity-prompt gbank-gold-prompt' });
  prompt.innerHTML = `<p class="prompt-text">${textHtml(`hudChrome.bank.guild${isDeposit ? 'Deposit' : 'Withdraw'}GoldTitle`)}</p>
    <p class="gbank-gold-available muted">${textHtml('hudChrome.bank.guildGoldAvailable', { amount })}</p>
    <div class="gbank-coin-row">${coinFieldsHtml('gold')}</div>
    <p class="gbank-gold-error" role="status" aria-live="polite"></p>
    <button type="button" class="btn btn-primary" data-ok>${textHtml(`hudChrome.bank.${mode}QuantityConfirm`)}</button>
    <button type="button" class="btn" data-cancel>${textHtml('itemUi.vendor.sellQuantityCancel')}</button>`;
  wireNumberFields(prompt);
  const dismiss = raisePrompt(owner, prompt, within(prompt, '.coininput'));
  const submit = () => {
    const typed = coinsIn(prompt);
    const refusal = typed > 0 && goldRefusal(mode, typed, hud.world());
    if (refusal) {
      // Anew each time, so that the same error is read out again.
      within(prompt, '.gbank-gold-error').replaceChildren(refusal);
      return;
    }
    dismiss();
    if (typed === 0) return;
    if (isDeposit) hud.world().guildBankDepositGold(typed);
    else hud.world().guildBankWithdrawGold(typed);
    soundEffects.coin();
    done();
  };
  within(prompt, '[data-ok]').addEventListener('click', submit);
  within(prompt, '[data-cancel]').addEventListener('click', dismiss);
  prompt.addEventListener('keydown', (event) => {
    if (event.key === 'Enter' && event.target instanceof HTMLInputElement && !isComposingKey(event)) submit();
  });
}
