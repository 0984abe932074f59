import { read } from '../../settings/storage';
import { type ServerUnavailableCopy, serverUnavailableCopy } from './copy';

const CHECK_EVERY_MS = 15_000;

const [code, copy] = serverUnavailableCopy(
  new URLSearchParams(location.search).get('lang'),
  read('locale'),
  navigator.language,
);
document.documentElement.lang = code.replace('_', '-');
for (const element of document.querySelectorAll<HTMLElement>('[data-i18n]')) {
  element.textContent = copy[element.dataset.i18n as keyof ServerUnavailableCopy];
}
document.querySelector('[data-i18n-alt]')?.setAttribute('alt', copy.logoAlt);

setInterval(async () => {
  const answer = await fetch('/', { method: 'HEAD', cache: 'no-store' }).catch(() => null);
  if (!answer?.ok) return;
  // A proxy shows this page in the place of any other, under that one's address.
  if (location.pathname.startsWith('/server-unavailable')) location.replace(`/${location.search}`);
  else location.reload();
}, CHECK_EVERY_MS);
