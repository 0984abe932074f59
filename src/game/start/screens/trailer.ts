import { byId } from '../../../ui/kit/elements';
import { isTouchFirst, mediaMatches, prefersReducedData, readDeviceProfile } from '../../settings/device';
import { SettingsStore } from '../../settings/settings';

/** Once the page has loaded, what its first panels fetch shall have the line to itself. */
const HEAD_START_MS = 1500;
const pageIsServed = new Promise<void>((resolve) => {
  const wait = () => setTimeout(resolve, HEAD_START_MS);
  if (document.readyState === 'complete') wait();
  else addEventListener('load', wait, { once: true });
});

/** A browser says at least so often how far a film is. */
const NEARLY_OVER_S = 0.4;
/** It takes so long to begin anew. */
const TURN_S = 0.07;
let turning: ReturnType<typeof setTimeout> | undefined;

/** A browser that loops by itself turns only after the last picture, which so stands still for twice its time. */
function loopInTime({ currentTarget }: Event): void {
  const video = currentTarget as HTMLVideoElement;
  const left = () => video.duration - video.currentTime;
  clearTimeout(turning);
  if (!(left() < NEARLY_OVER_S)) return;
  const turn = () => {
    if (left() < NEARLY_OVER_S) video.currentTime = 0;
  };
  turning = setTimeout(turn, (left() - TURN_S) * 1000);
}

function letGo(video: HTMLVideoElement): void {
  if (!video.hasAttribute('src')) return;
  video.removeAttribute('src');
  video.load();
}

export function stopStartTrailer(): void {
  const video = byId<HTMLVideoElement>('bg-home');
  const { classList } = byId('start-screen-backdrop');
  classList.remove('trailer-ready', 'trailer-playing');
  classList.add('backdrop-static');
  video.pause();
  letGo(video);
}

/** The film is fetched when it can first be seen, and rests while another view or a character stands before it. */
export async function syncStartTrailer(): Promise<void> {
  await pageIsServed;
  const video = byId<HTMLVideoElement>('bg-home');
  const { classList } = byId('start-screen-backdrop');
  if (classList.contains('backdrop-static')) return;
  const isOnStage = byId('start-screen').classList.contains('on-stage');
  if (isOnStage || classList.contains('trailer-off')) {
    video.pause();
    // A browser goes on fetching, and now a world is on its way.
    if (isOnStage) letGo(video);
    return;
  }
  if (!video.hasAttribute('src')) {
    video.src = video.dataset.trailerSrc ?? '';
    video.ontimeupdate = loopInTime;
  }
  video.play().then(
    () => classList.add('trailer-ready', 'trailer-playing'),
    () => classList.add('trailer-ready'),
  );
}

/**
 * Plays the film that the page names in `data-trailer-src`, where it would bother nobody; else the poster stays.
 * Who finds a picture behind the words hard to read has neither.
 */
export function playStartTrailer(highContrast: boolean): void {
  const { classList } = byId('start-screen-backdrop');
  const calm = mediaMatches('(prefers-reduced-motion: reduce)') || new SettingsStore().get('reduceMotion');
  classList.toggle('plain', highContrast);
  if (calm || highContrast || prefersReducedData() || isTouchFirst(readDeviceProfile())) {
    stopStartTrailer();
    return;
  }
  classList.remove('backdrop-static');
  void syncStartTrailer();
}
