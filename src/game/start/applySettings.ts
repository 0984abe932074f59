import type { WorldRenderer } from '../../render/worldRenderer';
import { audioEngine } from '../audio/audioEngine';
import { musicPlayer } from '../audio/music';
import { npcVoicePlayer, yellPlayer } from '../audio/npcVoicePlayer';
import { soundEffects } from '../audio/soundEffects';
import { type InputManager, LOOK_SENSITIVITY } from '../input/inputManager';
import { isTouchFirst, readDeviceProfile } from '../settings/device';
import { graphicsProfile } from '../settings/graphics';
import { browserEffectsTier, detectBrowserEngine, ReducedMotionResolver } from '../settings/motion';
import type { SettingsRecord, SettingsStore } from '../settings/settings';
import type { ThemeStore } from '../settings/theme';

// Each of these copies the whole record, so they serve the start and every later change alike.

export function applySettingsToRenderer(renderer: WorldRenderer, settings: SettingsRecord): void {
  renderer.showDevBadges = settings.showDevBadges;
  renderer.showOwnNameplate = settings.showOwnNameplate;
  renderer.showPlayerNameplates = settings.showPlayerNameplates;
  renderer.reduceMotionSetting = settings.reduceMotion;
  renderer.setBrightness(settings.brightness);
  renderer.setCameraFov(settings.cameraFov);
  // It would give back at once what the governor has taken from a slow frame.
  if (settings.renderScale !== renderer.screen.renderScale) renderer.setRenderScale(settings.renderScale);
  renderer.setWeatherEnabled(settings.weather >= 0.5);
  renderer.setWaterRipples(settings.waterRipples);
}

export function applySettingsToInput(input: InputManager, settings: SettingsRecord): void {
  input.lookSensitivity = LOOK_SENSITIVITY * settings.cameraSpeed;
  input.lookPitchSign = settings.invertLookY ? -1 : 1;
  input.touchLookSensitivity = LOOK_SENSITIVITY * settings.touchLookSpeed;
  input.touchLookPitchSign = settings.touchInvertLook ? -1 : 1;
  input.attackMoveEnabled = settings.attackMove;
  input.mouseCameraEnabled = settings.mouseCamera;
  input.lockCursorOnRotate = settings.lockCursorOnRotate;
  input.clickMoveMouseButton = settings.clickToMove > 0 ? settings.clickToMoveButton : null;
  if (!settings.attackMove && settings.clickToMove === 0) input.clickMove.clear();
}

export function applySettingsToSound(settings: SettingsRecord): void {
  audioEngine.footstepsEnabled = settings.footstepSfx;
  soundEffects.interfaceEnabled = settings.interfaceSfx;
  soundEffects.setVolume(settings.sfxVolume);
  soundEffects.setFeedbackEnabled(settings.interfaceSfx);
  musicPlayer.setVolume(settings.musicVolume);
  for (const player of [npcVoicePlayer, yellPlayer]) {
    player.setEnabled(settings.voiceEnabled);
    player.setVolume(settings.voiceVolume);
  }
}

export function applyTheme(theme: ThemeStore): void {
  for (const [name, value] of Object.entries(theme.cssVars())) document.documentElement.style.setProperty(name, value);
}

/** The setting starts as the system asks, and is the player's from then on; a system that asks later still counts. */
export function createMotionResolver(settings: SettingsStore): ReducedMotionResolver {
  return new ReducedMotionResolver((systemAsksForLess) => ({
    tier: browserEffectsTier({
      ...detectBrowserEngine(navigator.userAgent),
      override: settings.get('browserEffects'),
      mobile: isTouchFirst(readDeviceProfile()),
      renderTier: graphicsProfile().tier,
    }),
    reducedMotion: systemAsksForLess || settings.get('reduceMotion'),
  }));
}
