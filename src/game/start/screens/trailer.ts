import { byId } from '../../../ui/kit/elements';
import { isTouchFirst, mediaMatches, prefersReducedData, readDeviceProfile } from '../../settings/device';
import { SettingsStore } from '../../settings/settings';

export function stopStartTrailer(): void {
  const video = byId<HTMLVideoElement>('bg-home');
  const { classList } = byId('start-screen-backdrop');
  classList.remove('trailer-ready', 'trailer-playing');
  classList.add('backdrop-static');
  if (!video.hasAttribute('src')) return;
  video.pause();
  video.removeAttribute('src');
  video.load();
}

/**
 * Plays the film that the page names in `data-trailer-src`, where it would bother nobody; else the poster stays.
 * Who finds a picture behind the words hard to read has neither.
 */
export function playStartTrailer(highContrast: boolean): void {
  const video = byId<HTMLVideoElement>('bg-home');
  const { classList } = byId('start-screen-backdrop');
  const calm = mediaMatches('(prefers-reduced-motion: reduce)') || new SettingsStore().get('reduceMotion');
  const source = video.dataset.trailerSrc;
  classList.toggle('plain', highContrast);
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
