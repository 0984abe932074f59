// Beside the roster: the wallet, and the accounts elsewhere that are tied to this one.
import '../../../language/en/communityWindows';
import { byId } from '../../../../ui/kit/elements';
import { markText, registerRelocalizer } from '../../../language/page';
import type { TextKey } from '../../../language/translate';
import { SettingsStore } from '../../../settings/settings';
import { findNativeApp } from '../../nativeApp/nativeApp';
import { api } from '../api';
import { onClick } from '../forms';
import { mount, text } from '../markup';
import { startGithubOAuth, syncGithubLink, unlinkGithub } from './githubLink';
import {
  linkEpicAccount,
  linkSteamAccount,
  syncEpicLink,
  syncSteamLink,
  unlinkEpicAccount,
  unlinkSteamAccount,
} from './storefrontLinks';
import {
  disconnectWalletApp,
  logged,
  refreshWalletLink,
  runWalletAction,
  startWalletLink,
  startWallets,
  syncWalletButton,
  unlinkWallet,
} from './walletLink';
import './links.css';

const miniButton = (id: string, name: string, hidden = true): string =>
  text(
    'button',
    `wallet.${name}` as TextKey,
    `type="button" id="${id}" class="link wallet-mini" data-i18n-title="wallet.${name}Title"
      data-i18n-aria="wallet.${name}Aria" ${hidden ? 'hidden' : ''}`,
  );

const WALLET = `<div class="cs-wallet cs-wallet-group">
  ${text('span', 'wallet.label', 'class="cs-wallet-label"')}
  <div class="cs-wallet-main">
    <button type="button" id="btn-wallet" class="btn wallet-cta" data-icon="wallet"
      data-i18n-title="wallet.connectTitle" data-i18n-aria="wallet.connectAria">${text('span', 'wallet.connect', 'id="wallet-label"')}</button>
    <span id="wallet-status" class="wallet-status" role="status" aria-live="polite" hidden></span>
  </div>
  ${text('p', 'wallet.helpDisconnected', 'id="wallet-help" class="cs-wallet-help"')}
  <div class="cs-wallet-actions">
    ${miniButton('btn-wallet-switch', 'switch')}
    ${miniButton('btn-wallet-unlink', 'unlink')}
    ${miniButton('btn-wallet-signout', 'signOut')}
    ${miniButton('btn-wallet-hide', 'hide', false)}
  </div>
</div>
<p id="wallet-hidden-note" class="cs-wallet-hidden-note" role="status" aria-live="polite" hidden></p>`;

interface OutsideGroup {
  name: 'github' | 'steam' | 'epic';
  icon: string;
  title: TextKey;
  link: TextKey;
  unlink: TextKey;
  help: TextKey;
}

function outsideGroup({ name, icon, title, link, unlink, help }: OutsideGroup): string {
  return `<div id="cs-${name}-group" class="cs-wallet cs-${name}-group" hidden>
    ${text('span', title, 'class="cs-wallet-label"')}
    <div class="cs-wallet-main">
      <button type="button" id="btn-${name}-link" class="btn wallet-cta" data-icon="${icon}" data-i18n-title="${link}"
        data-i18n-aria="${link}" ${name === 'github' ? '' : 'hidden'}>${text('span', link, `id="${name}-label"`)}</button>
      <span id="${name}-status" class="wallet-status" role="status" aria-live="polite" hidden></span>
    </div>
    ${text('p', help, `id="${name}-help" class="cs-wallet-help"`)}
    <div class="cs-wallet-actions">
      <button type="button" id="btn-${name}-unlink" class="link wallet-mini" data-icon="unlink" data-i18n-title="${unlink}"
        data-i18n-aria="${unlink}" hidden>${text('span', unlink)}</button>
    </div>
  </div>`;
}

const MARKUP = `<section id="charselect-links" class="panel">
  ${WALLET}
  ${outsideGroup({
    name: 'github',
    icon: 'link',
    title: 'hudChrome.devBadge.link.title',
    link: 'hudChrome.devBadge.link.cta',
    unlink: 'hudChrome.devBadge.link.unlink',
    help: 'hudChrome.devBadge.link.benefits',
  })}
  ${outsideGroup({
    name: 'steam',
    icon: 'joined',
    title: 'hudChrome.steam.title',
    link: 'hudChrome.steam.link',
    unlink: 'hudChrome.steam.unlink',
    help: 'hudChrome.steam.benefits',
  })}
  ${outsideGroup({
    name: 'epic',
    icon: 'link',
    title: 'hudChrome.epic.title',
    link: 'hudChrome.epic.link',
    unlink: 'hudChrome.epic.unlink',
    help: 'hudChrome.epic.benefits',
  })}
</section>`;

function showRow(shown: boolean): void {
  const row = document.querySelector<HTMLElement>('.cs-wallet-group');
  if (!row) return;
  row.hidden = !shown;
  const note = byId('wallet-hidden-note');
  note.hidden = shown;
  markText(note, 'wallet.hiddenNote');
}

export function setWalletRowShown(shown: boolean): void {
  new SettingsStore().set('showWalletOnCharacterScreen', shown);
  showRow(shown);
}

export async function initWalletUi(): Promise<void> {
  const ready = startWallets();
  // Whoever is quicker than the wallets' code has still clicked.
  const act = (id: string, name: string, work: () => Promise<unknown>) =>
    onClick(id, () => void ready.then(() => logged(name, work())));
  onClick('btn-wallet', () => void ready.then(runWalletAction));
  act('btn-wallet-switch', 'switch', () => startWalletLink(true));
  act('btn-wallet-unlink', 'unlink', unlinkWallet);
  act('btn-wallet-signout', 'disconnect', disconnectWalletApp);
  onClick('btn-wallet-hide', () => setWalletRowShown(false));

  const offered = await ready;
  document.body.classList.toggle('seeker-wallet-enabled', offered && findNativeApp() !== undefined);
  if (!offered)
    for (const part of ['.cs-wallet', '.cs-wallet-hidden-note', '.account-wallet-card'])
      document.querySelector(part)?.remove();
  syncWalletButton();
}

const outsideGroups = { github: syncGithubLink, steam: () => syncSteamLink(api), epic: () => syncEpicLink(api) };

async function refreshAll(): Promise<void> {
  // A realm without one of these services doesn't know its routes.
  const { standIns } = await api.outsideServices();
  const known = Object.entries(outsideGroups).filter(([name]) => standIns.includes(name));
  await Promise.allSettled([refreshWalletLink(), ...known.map(([, sync]) => sync())]);
}

/** After a logout, before somebody else sits down: without a session each of them clears what it shows. */
export async function forgetLinks(): Promise<void> {
  await Promise.all([refreshWalletLink(), ...Object.values(outsideGroups).map((sync) => sync())]);
}

let started: Promise<void> | undefined;

/** Whenever the roster is shown. */
export async function refreshLinkGroups(): Promise<void> {
  if (!started) {
    mount(byId('charselect-side'), MARKUP);
    showRow(new SettingsStore().get('showWalletOnCharacterScreen'));
    onClick('btn-github-link', () => void startGithubOAuth());
    onClick('btn-github-unlink', () => void unlinkGithub());
    onClick('btn-steam-link', () => void linkSteamAccount(api));
    onClick('btn-steam-unlink', () => void unlinkSteamAccount(api));
    onClick('btn-epic-link', () => void linkEpicAccount(api));
    onClick('btn-epic-unlink', () => void unlinkEpicAccount(api));
    registerRelocalizer('links', () => {
      syncWalletButton();
      void refreshAll();
    });
    started = initWalletUi();
  }
  await started;
  await refreshAll();
}
