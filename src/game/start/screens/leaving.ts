import { musicPlayer } from '../../audio/music';
import { soundEffects } from '../../audio/soundEffects';
import { panelPreview } from './panelPreview';
import { titleTheme } from './titleMusic';

/** Inside the click that enters a world, which is when a browser allows sound; never awaited, since a machine may have none. */
export function leaveStartScreens(): void {
  soundEffects.init();
  musicPlayer.init();
  titleTheme.fadeOut();
  panelPreview.close();
}
