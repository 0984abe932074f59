import { showWalletNotice } from '../../../../ui/wallets/notice';
import { developerTiers, tierAt } from '../../../content/community/tiers';
import { markText } from '../../../language/page';
import { translate } from '../../../language/translate';
import type { GithubStatus } from '../../../session/api/records';
import { findDesktopBridge } from '../../../session/origin';
import { api } from '../api';
import { codeFromPopup, openEmptyPopup, visitAddress } from './linkPopup';

let popup: Window | null = null;

function fail(): void {
  showWalletNotice(translate('hudChrome.devBadge.link.error'));
}

export async function startGithubOAuth(): Promise<void> {
  if (!api.token) return;
  popup = openEmptyPopup('qel-github', 'width=600,height=760');
  if (!popup) return fail();
  try {
    const { url } = await api.githubStart();
    popup.location.href = visitAddress(url);
    const code = await codeFromPopup(popup, 'github');
    if (code) await api.call('POST', 'github/link', { code });
  } catch (error) {
    console.warn('[github] could not start oauth', error);
    popup?.close();
    fail();
  }
  popup = null;
  await syncGithubLink();
}

export async function unlinkGithub(): Promise<void> {
  try {
    await api.call('POST', 'github/unlink', {});
  } catch (error) {
    console.warn('[github] unlink failed', error);
    fail();
  }
  await syncGithubLink();
}

async function statusNow(): Promise<GithubStatus | null> {
  if (!api.token) return null;
  try {
    return await api.githubStatus();
  } catch (error) {
    console.warn('[github] could not load status', error);
    return null;
  }
}

export async function syncGithubLink(): Promise<void> {
  const group = document.querySelector<HTMLElement>('.cs-github-group');
  if (!group) return;
  const status = await statusNow();
  group.hidden = status?.enabled !== true;
  if (!status || group.hidden) return;

  const linked = status.linked === true;
  const login = typeof status.login === 'string' ? status.login : '';
  const tier = tierAt(developerTiers, typeof status.devTier === 'number' ? status.devTier : 0);
  const part = (id: string) => group.querySelector<HTMLElement>(`#${id}`);
  const label = part('github-label');
  if (label) markText(label, linked ? 'hudChrome.devBadge.link.relink' : 'hudChrome.devBadge.link.cta');
  const line = part('github-status');
  if (line) {
    line.hidden = !linked || !login;
    line.textContent = tier
      ? `@${login} · ${translate(`hudChrome.devBadge.tiers.${tier.key}`)}`
      : translate('hudChrome.devBadge.linkedAs', { login });
  }
  const unlink = part('btn-github-unlink');
  if (unlink) unlink.hidden = !linked;
  // The app opens no windows, and the browser couldn't tell it how the visit ended.
  const button = part('btn-github-link');
  if (button) button.hidden = findDesktopBridge() !== undefined;
}
