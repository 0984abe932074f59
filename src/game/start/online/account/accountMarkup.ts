import { button, field, messageLine, submitButton, text } from '../markup';
import '../../../language/en/account';

const hint = (key: Parameters<typeof text>[1]) => text('p', key, 'class="auth-hint"');

const SETTINGS = `<section class="account-card">
  ${text('h3', 'hudChrome.account.sectionSettings', 'class="section"')}
  ${field({ id: 'account-email', kind: 'shownEmail', label: 'hudChrome.account.emailLabel' })}
  ${hint('hudChrome.account.emailHint')}
  <form id="account-password-form">
    ${text('h4', 'hudChrome.account.changePassword')}
    ${field({ id: 'account-current-pass', kind: 'password', label: 'hudChrome.account.currentPassword' })}
    ${field({ id: 'account-new-pass', kind: 'newPassword', label: 'hudChrome.account.newPassword' })}
    ${field({ id: 'account-confirm-pass', kind: 'newPassword', label: 'hudChrome.account.confirmNewPassword' })}
    ${submitButton('hudChrome.account.savePassword', '', 'btn')}
    ${messageLine('id="account-password-msg"')}
  </form>
</section>`;

const TWO_FACTOR = `<div id="account-2fa">
  ${text('h4', 'hudChrome.account.twoFactorTitle')}
  <p id="account-2fa-status" class="auth-hint"></p>
  ${button('hudChrome.account.twoFactorSetupBtn', 'id="account-2fa-setup-btn"')}
  <form id="account-2fa-begin-form" hidden>
    ${hint('hudChrome.account.twoFactorBeginHint')}
    ${field({ id: 'account-2fa-password', kind: 'password', label: 'hudChrome.account.confirmPassword' })}
    ${submitButton('hudChrome.account.twoFactorBegin')}
  </form>
  <div id="account-2fa-setup" hidden>
    ${hint('hudChrome.account.twoFactorScanHint')}
    <p class="setup-key">${text('small', 'hudChrome.account.twoFactorSecretLabel')}<code id="account-2fa-secret"></code></p>
    ${text('a', 'hudChrome.account.twoFactorOpenApp', 'id="account-2fa-link" class="link"')}
    <form id="account-2fa-confirm-form">
      ${field({ id: 'account-2fa-code', kind: 'appCode', label: 'hudChrome.account.twoFactorCodeLabel' })}
      ${submitButton('hudChrome.account.twoFactorVerifyBtn')}
    </form>
  </div>
  <div id="account-2fa-recovery" hidden>
    ${text('b', 'hudChrome.account.twoFactorRecoveryTitle')}
    ${hint('hudChrome.account.twoFactorRecoveryHint')}
    <ul id="account-2fa-codes" class="parchment"></ul>
    <div class="auth-actions">
      ${button('hudChrome.account.twoFactorDownloadCodes', 'id="account-2fa-download"')}
      ${button('hudChrome.account.twoFactorDone', 'id="account-2fa-done"', 'btn btn-primary')}
    </div>
  </div>
  <form id="account-2fa-disable-form" hidden>
    ${hint('hudChrome.account.twoFactorDisableHint')}
    ${field({ id: 'account-2fa-disable-pass', kind: 'password', label: 'hudChrome.account.confirmPassword' })}
    ${submitButton('hudChrome.account.twoFactorDisableBtn', '', 'btn')}
  </form>
  ${messageLine('id="account-2fa-msg"')}
</div>`;

const SECURITY = `<section class="account-card">
  ${text('h3', 'hudChrome.account.sectionSecurity', 'class="section"')}
  ${TWO_FACTOR}
  <form id="account-change-email-form">
    ${text('h4', 'hudChrome.account.changeEmailTitle')}
    ${hint('hudChrome.account.changeEmailHint')}
    ${field({ id: 'account-change-email-new', kind: 'email', label: 'hudChrome.account.changeEmailNew' })}
    ${field({ id: 'account-change-email-pass', kind: 'password', label: 'hudChrome.account.confirmPassword' })}
    ${submitButton('hudChrome.account.changeEmailSubmit', '', 'btn')}
    ${messageLine('id="account-change-email-msg"')}
  </form>
</section>`;

const EXPORT = `<section class="account-card">
  ${text('h3', 'hudChrome.account.exportTitle', 'class="section"')}
  ${hint('hudChrome.account.exportHint')}
  ${button('hudChrome.account.exportBtn', 'id="account-export-btn"')}
  ${messageLine('id="account-export-msg"')}
</section>`;

/** Hidden until it is known that wallets are offered here. */
const WALLET = `<section id="account-wallet-card" class="account-card account-wallet-card" hidden>
  ${text('h3', 'hudChrome.account.sectionWallet', 'class="section"')}
  ${hint('hudChrome.account.walletSummary')}
  ${button('hudChrome.account.manageWallet', 'id="account-manage-wallet"')}
</section>`;

const DANGER = `<form id="account-deactivate-form" class="account-card danger">
  ${text('h3', 'hudChrome.account.sectionDanger', 'class="section"')}
  ${hint('hudChrome.account.deactivateWarning')}
  ${field({ id: 'account-deactivate-user', kind: 'typedUsername', label: 'hudChrome.account.confirmUsername' })}
  ${field({ id: 'account-deactivate-pass', kind: 'password', label: 'hudChrome.account.confirmPassword' })}
  ${submitButton('hudChrome.account.deactivateConfirm', 'id="account-deactivate-btn" disabled', 'btn btn-danger')}
  ${messageLine('id="account-deactivate-msg"')}
</form>`;

export const ACCOUNT_MARKUP = `<section id="account-view" class="top-view page-view panel ridge front" hidden>
  ${text('h2', 'hudChrome.account.title', 'class="auth-title"')}
  ${text('p', 'hudChrome.account.loggedOutPrompt', 'id="account-logged-out" class="list-note" hidden')}
  <div id="account-sections" hidden>
    <header class="account-head">
      <p><b id="account-username"></b><span id="account-member-since"></span><span id="account-char-count"></span></p>
      <div role="group" data-i18n-aria="hudChrome.account.sectionCharacters">
        ${button('hudChrome.account.goToCharacters', 'id="account-go-characters" data-i18n-title="hudChrome.account.charactersSummary"', 'btn btn-primary')}
      </div>
      ${button('hudChrome.account.logOut', 'id="account-logout" data-i18n-title="hudChrome.account.logOutSummary"')}
    </header>
    ${SETTINGS}${SECURITY}
    <div class="account-column">${EXPORT}${WALLET}${DANGER}</div>
  </div>
</section>`;
