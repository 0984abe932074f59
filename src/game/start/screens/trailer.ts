import { byId } from '../../../ui/kit/elements';
import { isTouchFirst, mediaMatches, prefersReducedData, readDeviceProfile } from '../../settings/device';
import { SettingsStore } from '../../settings/settings';

export function stopStartTrailer(): void {
  const video = byId<HTMLVideoElement>('bg-home');
  byId('start-screen-backdrop').className = 'backdrop-static';
  if (!video.hasAttribute('src')) return;
  video.pause();
  video.removeAttribute('src');
  video.load();
}

/** Plays the film that the page names in `data-trailer-src`, where it would bother nobody; else the poster stays. */
export function playStartTrailer(highContrast: boolean): void {
  const video = byId<HTMLVideoElement>('bg-home');
  const { classList } = byId('start-screen-backdrop');
  const calm = mediaMatches('(prefers-reduced-motion: reduce)') || new SettingsStore().get('reduceMotion');
  const source = video.dataset.trailerSrc;
  if (!source || calm || highContrast || prefersReducedData() || isTouchFirst(readDeviceProfile())) {
    stopStartTrailer();
    return;
  }
  classList.remove('backdrop-static');
  video.src ||= source;
  video.play().then(
    () => classList.add('trailer-ready', 'trailer-playing'),
    () => classList.add('trailer-ready'),
  );
}
