import type { SettingsRecord } from '../../game/settings/settings';

/** The smallest screen, in style pixels, on which frames, bars, chat and map still stand side by side. */
const LEAST_ROOM = { width: 980, height: 550 };

const VARIABLES = {
  hudOpacity: '--hud-opacity',
  tooltipScale: '--tooltip-scale',
  playerFrameScale: '--player-frame-scale',
  targetFrameScale: '--target-frame-scale',
  chatFontScale: '--chat-font-scale',
  chatOpacity: '--chat-opacity',
} as const;

const BODY_CLASSES = {
  compactChat: 'compact-chat',
  frostedPanels: 'frosted-panels',
  highContrastText: 'high-contrast-text',
  lockActionBars: 'bars-locked',
  showItemLevel: 'show-item-level',
} as const;

/** Hands the player's choices to the style sheets. Answers the scale in force: his own, as far as it fits. */
export function applyHudSettings(settings: SettingsRecord): number {
  const { style } = document.documentElement;
  // For thumbs everything has a place and a size of its own, in the screen's true pixels.
  const scale = document.body.classList.contains('mobile-touch')
    ? 1
    : Math.min(settings.uiScale, innerWidth / LEAST_ROOM.width, innerHeight / LEAST_ROOM.height);
  style.setProperty('--ui-scale', String(scale));
  for (const key of Object.keys(VARIABLES) as (keyof typeof VARIABLES)[]) {
    style.setProperty(VARIABLES[key], String(settings[key]));
  }
  for (const key of Object.keys(BODY_CLASSES) as (keyof typeof BODY_CLASSES)[]) {
    document.body.classList.toggle(BODY_CLASSES[key], settings[key]);
  }
  return scale;
}
