import { byId, makeElement } from '../../../ui/kit/elements';
import { isSupportedLanguage, languageLabels } from '../../language/languages';
import { registerRelocalizer, switchLanguage } from '../../language/page';
import { getLanguage, translate } from '../../language/translate';
import type { GraphicsTier } from '../../settings/presets';
import { openWiki } from '../../settings/siteOrigin';
import { read } from '../../settings/storage';
import { showBuildFailure } from '../arrival/fatalOverlay';
import type { OnlineScreens } from '../online/onlineScreens';
import { hasPlaytest } from '../playtest/playtestRecord';
import { bindMobileMenuItem, showSignedIn, wireHeaderMenu } from './header';
import { type PlayMode, wireModeMenu } from './modeMenu';
import type { TopView } from './topViews';

declare global {
  interface Window {
    resetLinkToken?: string;
  }
}

/** The classes and their abilities come with the second panel, so that the first stands at once. */
const loadOfflineSelect = () => import('./offlineSelect');

const countCharacters = async () => (await import('../online/charactersCreated')).showCharactersCreated();
let onlineScreens: Promise<OnlineScreens> | undefined;

/** Whoever plays offline never fetches them. */
export function withOnlineScreens(use: (screens: OnlineScreens) => unknown): void {
  onlineScreens ??= import('../online/onlineScreens').then(({ wireOnlineScreens }) => wireOnlineScreens());
  onlineScreens.then(use).catch(showBuildFailure);
}

const FLOWS: Record<PlayMode, () => void> = {
  offline() {
    loadOfflineSelect().then(({ openOfflineSelect }) => openOfflineSelect(), showBuildFailure);
  },
  online: () => withOnlineScreens((screens) => screens.play()),
};

function wireHeader(): void {
  const bind = (id: string, view: TopView, use?: (screens: OnlineScreens) => unknown) =>
    bindMobileMenuItem(document.getElementById(id), view, use && (() => withOnlineScreens(use)));
  wireHeaderMenu();
  bind('nav-btn-play', '#hero-view');
  bind('nav-btn-highscores', '#highscores-view', (screens) => screens.openHighScores());
  bind('nav-btn-news', '#news-view', (screens) => screens.openNews());
  bindMobileMenuItem(document.getElementById('nav-btn-wiki'), '#hero-view', openWiki);
  bindMobileMenuItem(document.getElementById('nav-btn-download'), '#download-view', () => {
    import('../desktop/downloadView').then(({ openDownloads }) => openDownloads(), showBuildFailure);
  });
  bind('nav-btn-login', '#hero-view', (screens) => screens.play());
  bind('nav-btn-account', '#account-view', (screens) => screens.openAccountPage());
  bind('nav-btn-logout', '#hero-view', (screens) => screens.logOut());
  showSignedIn(read('qel_session') !== null);
}

/** The page's first script has taken the token out of the address, before anything could pass it on. */
function followResetLink(): void {
  const token = window.resetLinkToken;
  delete window.resetLinkToken;
  if (token && /^[0-9a-f]{64}$/i.test(token)) withOnlineScreens((screens) => screens.openPasswordReset(token));
}

/** He comes back from Discord with a code, or had a choice to make when he left. */
function resumeDiscordSignIn(): void {
  const address = new URL(location.href);
  const code = address.searchParams.get('discord_code');
  if (code === null && read('qel_discord_choice') === null) return;
  address.searchParams.delete('discord_code');
  history.replaceState(null, '', address);
  withOnlineScreens((screens) => screens.resumeDiscordSignIn(code));
}

function wireLanguageMenu(): void {
  const menu = byId<HTMLSelectElement>('lang-select');
  const status = byId('lang-select-status');
  menu.append(...Object.entries(languageLabels).map(([value, label]) => makeElement('option', { value }, label)));
  menu.value = getLanguage();
  let switching = false;
  menu.addEventListener('change', async () => {
    if (switching) return;
    switching = true;
    // Arrow keys change the choice faster than a language loads; the last choice wins.
    while (isSupportedLanguage(menu.value) && menu.value !== getLanguage()) {
      const switched = await switchLanguage(menu.value, (text) => status.replaceChildren(text));
      if (!switched) menu.value = getLanguage();
    }
    switching = false;
  });
}

/** Tells the player that the graphics were lowered because the last entry took the page down. */
export function showEntryGuardBanner(preset: GraphicsTier): void {
  const banner = byId('entry-guard-banner');
  const write = (): void => {
    const text = translate('entryGuard.body', { preset: translate(`entryGuard.preset.${preset}`) });
    banner.querySelector('.body')?.replaceChildren(text);
  };
  write();
  registerRelocalizer('entry-guard', write);
  banner.hidden = false;
  byId('entry-guard-dismiss').addEventListener('click', () => banner.remove());
}

export function wireStartScreen(): void {
  const isLanding = document.body.dataset.page !== 'play';
  if (!isLanding) for (const part of document.querySelectorAll('.landing-only')) part.remove();
  let mode: PlayMode = 'offline';
  wireModeMenu((chosen) => {
    mode = chosen;
    // A realm tells them.
    byId('nav-item-news').hidden = mode === 'offline';
    // While the player reads the first panel. Play reports a failure, should it come again.
    if (mode === 'offline') loadOfflineSelect().catch(() => {});
    // A map that is tried out tells the realm nothing.
    else if (!hasPlaytest()) countCharacters().catch(() => {});
  });
  const play = byId<HTMLButtonElement>('btn-play');
  play.addEventListener('click', () => FLOWS[mode]());
  play.disabled = false;
  play.focus({ preventScroll: true });
  byId('btn-online').addEventListener('click', FLOWS.online);
  byId('btn-offline').addEventListener('click', FLOWS.offline);
  wireHeader();
  wireLanguageMenu();
  if (isLanding) {
    followResetLink();
    resumeDiscordSignIn();
  }
  if (document.body.dataset.page === 'desktop-login') FLOWS.online();
  // The desktop app sends its players here to read what an update brings.
  if (new URLSearchParams(location.search).get('view') === 'news') withOnlineScreens((screens) => screens.openNews());
}
