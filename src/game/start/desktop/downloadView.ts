// Where to get the desktop app. Without an address for a system its link says so.
import '../../language/en/desktop';
import './downloadView.css';
import { byId, within } from '../../../ui/kit/elements';
import { applyUiIcons } from '../../../ui/kit/uiIcons';
import { translateMarked } from '../../language/page';
import type { TextKey } from '../../language/translate';
import { showTopView } from '../screens/topViews';

type System = 'mac' | 'win' | 'linux';

/** Set by whoever builds the game for players, once there is something to download. */
export const downloadAddresses: Readonly<Record<System, string>> = {
  mac: import.meta.env?.VITE_DOWNLOAD_MAC ?? '',
  win: import.meta.env?.VITE_DOWNLOAD_WIN ?? '',
  linux: import.meta.env?.VITE_DOWNLOAD_LINUX ?? '',
};

/** Phones call themselves Linux or a Mac as well, and can't use any of the three. */
export function detectSystem(userAgent: string): System | null {
  if (/Android|iPhone|iPad|iPod/.test(userAgent)) return null;
  if (/Windows/.test(userAgent)) return 'win';
  if (/Macintosh/.test(userAgent)) return 'mac';
  return /Linux|X11/.test(userAgent) ? 'linux' : null;
}

const text = (tag: string, key: TextKey, attributes = '') => `<${tag} ${attributes} data-i18n="${key}"></${tag}>`;

const linkHtml = (system: System): string => `<a class="desktop-download-link btn" data-platform="${system}">
  <i data-icon="download"></i><span>${text('b', `download.${system}`)}${text('small', 'download.unavailable')}</span>
</a>`;

const MARKUP = `<section id="download-view" class="top-view panel ridge front" hidden>
  ${text('h2', 'download.title')}
  ${text('p', 'download.body')}
  <div class="desktop-download-actions">${(['win', 'mac', 'linux'] as const).map(linkHtml).join('')}</div>
  ${text('p', 'download.linuxHint', 'class="muted" data-platform-hint="linux"')}
  ${text('p', 'download.build', 'class="muted download-build"')}
</section>`;

export function syncDownloadLinks(page: Document = document, addresses = downloadAddresses): void {
  const view = page.getElementById('download-view');
  if (!view) return;
  const detected = detectSystem(page.defaultView?.navigator.userAgent ?? '');
  const isOffered = (system?: string) => Boolean(addresses[system as System]);
  for (const link of view.querySelectorAll<HTMLElement>('.desktop-download-link')) {
    const system = link.dataset.platform as System;
    const offered = isOffered(system);
    link.classList.toggle('is-unavailable', !offered);
    link.setAttribute('aria-disabled', String(!offered));
    if (offered) link.setAttribute('href', addresses[system]);
    else link.removeAttribute('href');
    const isOwn = offered && system === detected;
    link.classList.toggle('is-detected', isOwn);
    if (isOwn) link.parentElement?.prepend(link);
  }
  for (const hint of view.querySelectorAll<HTMLElement>('[data-platform-hint]'))
    hint.hidden = hint.dataset.platformHint !== detected || !isOffered(detected ?? '');
  const build = view.querySelector<HTMLElement>('.download-build');
  if (build) build.hidden = Object.values(addresses).some(Boolean);
}

export function openDownloads(): void {
  const main = within(byId('start-screen'), 'main');
  if (!document.getElementById('download-view')) {
    main.insertAdjacentHTML('beforeend', MARKUP);
    const view = byId('download-view');
    translateMarked(view);
    applyUiIcons(view);
  }
  syncDownloadLinks();
  showTopView('#download-view');
}
