// The desktop shell's part in a running world.
import type { DesktopOptions } from '../../../ui/hud/services';
import type { DesktopBridge } from '../../session/desktopBridge';
import type { RunningWorld } from '../runningWorld';
import { createDesktopOptions } from './desktopOptions';
import { createInvitationWatch } from './notices';
import { startPresenceFeed, updateRichPresence } from './richPresence';

const BEAT_MS = 1000;
/** Below it a stick may just not rest in the middle. */
const STICK_REST = 0.25;

const isInUse = ({ buttons, axes }: Gamepad): boolean =>
  buttons.some(({ pressed }) => pressed) || axes.some((axis) => Math.abs(axis) > STICK_REST);

/** Between two beats a button may have been pressed and let go. A pad's own clock won't tell: any trembling stick moves it. */
export function createPadWatch(game: Pick<RunningWorld, 'gamepad'>) {
  let counted = 0;
  return (): boolean => {
    const { pad, presses } = game.gamepad ?? {};
    if (!pad || presses === undefined) return false;
    const used = isInUse(pad) || presses !== counted;
    counted = presses;
    return used;
  };
}

export function joinWorld(bridge: DesktopBridge, game: RunningWorld): DesktopOptions {
  const { setDiscordActivity, notifyGamepadActivity } = bridge;
  const { world, settings, hud } = game;
  if (setDiscordActivity)
    startPresenceFeed({
      sink: setDiscordActivity,
      isEnabled: () => settings.get('discordPresence'),
      sessionStartSec: Math.floor(Date.now() / 1000),
    });
  const padIsUsed = createPadWatch(game);
  const noteInvitation = createInvitationWatch(bridge);
  setInterval(() => {
    updateRichPresence(world);
    noteInvitation(world);
    if (padIsUsed()) notifyGamepadActivity?.();
  }, BEAT_MS);
  return createDesktopOptions(bridge, settings, () => {
    const menu = hud.loadedWindow('options');
    if (menu?.isOpen) menu.render();
  });
}
