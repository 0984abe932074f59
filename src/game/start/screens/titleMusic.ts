import { byId } from '../../../ui/kit/elements';
import { musicPlayer } from '../../audio/music';
import { TitleTheme } from '../../audio/titleTheme';
import { onPageHiddenChange } from '../../settings/pageHidden';

export const titleTheme = new TitleTheme();

/** The button shows whether the theme can be heard, which in most browsers is not before the first click or key. */
export function wireTitleMusic(volume: number): void {
  const { element } = titleTheme;
  const toggle = byId('homepage-music-toggle');
  const show = () => toggle.setAttribute('aria-pressed', String(!element.paused));
  const follow = () => titleTheme.setPlaying(musicPlayer.enabled);
  element.volume = volume;
  // An iPhone heeds only this.
  element.muted = volume === 0;
  for (const change of ['play', 'pause']) element.addEventListener(change, show);
  toggle.addEventListener('click', () => {
    musicPlayer.setEnabled(element.paused);
    follow();
  });
  // After the button has had its turn, or the first click on it would start the theme and stop it again.
  for (const gesture of ['click', 'keyup']) {
    addEventListener(gesture, ({ target }) => target !== toggle && follow(), { once: true });
  }
  onPageHiddenChange((hidden) => titleTheme.setPlaying(musicPlayer.enabled && !hidden));
  follow();
  show();
}
