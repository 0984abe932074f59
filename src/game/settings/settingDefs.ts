import { clamp } from '../content/shared/numbers';
import { mediaMatches } from './device';

export interface SettingDef {
  def: number;
  min: number;
  max: number;
  step: number;
}

export const SETTING_DEFS = {
  // Graphics: the preset, then the thirteen levels it governs, whose defaults are those of High.
  graphicsPreset: { def: 2, min: 1, max: 6, step: 1 },
  terrainDetail: { def: 3, min: 1, max: 5, step: 1 },
  foliageDensity: { def: 3, min: 1, max: 5, step: 1 },
  viewDistance: { def: 3, min: 1, max: 5, step: 1 },
  waterQuality: { def: 3, min: 1, max: 5, step: 1 },
  surfaceDetail: { def: 2, min: 0, max: 2, step: 1 },
  characterDetail: { def: 3, min: 1, max: 3, step: 1 },
  dynamicLights: { def: 3, min: 1, max: 3, step: 1 },
  effectsQuality: { def: 3, min: 1, max: 4, step: 1 },
  shadowQuality: { def: 3, min: 1, max: 4, step: 1 },
  particleEffects: { def: 3, min: 1, max: 4, step: 1 },
  ambientOcclusion: { def: 1, min: 0, max: 2, step: 1 },
  bloomQuality: { def: 1, min: 0, max: 2, step: 1 },
  antiAliasing: { def: 2, min: 0, max: 2, step: 1 },
  // Display
  renderScale: { def: 1, min: 0.5, max: 1, step: 0.05 },
  brightness: { def: 1, min: 0.6, max: 1.4, step: 0.05 },
  cameraFov: { def: 60, min: 50, max: 90, step: 1 },
  weather: { def: 1, min: 0, max: 1, step: 1 },
  fullscreen: { def: 0, min: 0, max: 1, step: 1 },
  showOverflowXp: { def: 0, min: 0, max: 1, step: 1 },
  clickToMove: { def: 0, min: 0, max: 1, step: 1 },
  displayMode: { def: 0, min: 0, max: 1, step: 1 },
  browserEffects: { def: 0, min: 0, max: 3, step: 1 },
  interfaceMode: { def: 0, min: 0, max: 2, step: 1 },
  // Mouse and touch
  clickToMoveButton: { def: 0, min: 0, max: 2, step: 2 },
  cameraSpeed: { def: 1, min: 0.25, max: 3, step: 0.05 },
  touchLookSpeed: { def: 1, min: 0.25, max: 3, step: 0.05 },
  touchOpacity: { def: 0.9, min: 0.3, max: 1, step: 0.05 },
  joystickScale: { def: 1, min: 0.7, max: 1.5, step: 0.05 },
  actionButtonScale: { def: 1, min: 0.7, max: 1.5, step: 0.05 },
  joystickDeadzone: { def: 0.12, min: 0.05, max: 0.4, step: 0.01 },
  // Sound
  sfxVolume: { def: 0.8, min: 0, max: 1, step: 0.05 },
  musicVolume: { def: 0.5, min: 0, max: 1, step: 0.05 },
  voiceVolume: { def: 0.9, min: 0, max: 1, step: 0.05 },
  // Controller
  gamepadStickDeadzone: { def: 0.15, min: 0.05, max: 0.5, step: 0.01 },
  gamepadCameraSpeed: { def: 2.4, min: 0.5, max: 6, step: 0.1 },
  gamepadVibration: { def: 0.6, min: 0, max: 1, step: 0.05 },
  gamepadCrossHotbarDisplay: { def: 0, min: 0, max: 2, step: 1 },
  // Interface
  uiScale: { def: 1, min: 0.7, max: 1.6, step: 0.05 },
  hudOpacity: { def: 1, min: 0.4, max: 1, step: 0.05 },
  tooltipScale: { def: 1, min: 0.8, max: 1.5, step: 0.05 },
  playerFrameScale: { def: 1, min: 0.7, max: 1.5, step: 0.05 },
  targetFrameScale: { def: 1, min: 0.7, max: 1.5, step: 0.05 },
  partyFrameScale: { def: 1, min: 0.7, max: 1.5, step: 0.05 },
  partyFrameWidth: { def: 200, min: 120, max: 300, step: 5 },
  partyFrameHeight: { def: 44, min: 28, max: 80, step: 2 },
  partyFrameSpacing: { def: 4, min: 0, max: 20, step: 1 },
  partyFrameColumns: { def: 1, min: 1, max: 8, step: 1 },
  partyFrameStyle: { def: 0, min: 0, max: 2, step: 1 },
  partyFrameHealthText: { def: 1, min: 0, max: 3, step: 1 },
  partyFrameSort: { def: 0, min: 0, max: 2, step: 1 },
  chatFontScale: { def: 1, min: 0.8, max: 1.6, step: 0.05 },
  chatOpacity: { def: 0.6, min: 0, max: 1, step: 0.05 },
  fctScale: { def: 1, min: 0.6, max: 2, step: 0.1 },
} satisfies Record<string, SettingDef>;

export type NumericKey = keyof typeof SETTING_DEFS;

type SwitchDefault = boolean | ((record: Record<NumericKey, number>) => boolean);

/** The switches and how they start; some ask the device or follow a number. */
const SWITCH_DEFAULTS = {
  mouseCamera: true,
  waterRipples: true,
  mobileCameraJoystick: false,
  voiceEnabled: true,
  footstepSfx: true,
  interfaceSfx: true,
  clickFeedback: true,
  gamepadEnabled: true,
  frostedPanels: (record) => record.browserEffects <= 1,
  showDevBadges: true,
  showWalletOnCharacterScreen: true,
  showWalletOnPlayerCard: true,
  showPlaytime: true,
  showDailyRewardsChest: true,
  showItemLevel: true,
  showReliquaryTracker: true,
  showPlayerNameplates: true,
  forceHighPerfGpu: true,
  discordPresence: true,
  partyFrameShowResource: true,
  partyFrameShowAbsorbs: true,
  partyFrameShowAuras: true,
  partyFrameShowPets: true,
  showTargetOfTarget: true,
  showPetFrame: true,
  startAttackOnAbilityUse: true,
  stopAutoAttackOnTargetSwitch: true,
  showAttackButton: true,
  groundReticle: true,
  mouseoverCast: true,
  stickyTarget: true,
  lockCursorOnRotate: true,
  filterProfanity: true,
  showSecondaryActionBar: () => !mediaMatches('(pointer: coarse)'),
  hideUnusedActionSlots: true,
  touchTapMenus: false,
  touchInvertLook: false,
  leftHandedTouch: false,
  gamepadCrossHotbar: true,
  gamepadCrossHotbarExpand: false,
  gamepadInvertY: false,
  invertLookY: false,
  landingHighContrast: false,
  reliquaryTrackerCollapsed: false,
  deedTrackerCollapsed: false,
  showOwnNameplate: false,
  partyFrameShowSelf: false,
  aurasOnPlayerFrame: false,
  compactChat: false,
  walkByAutoloot: false,
  showThirdActionBar: false,
  lockActionBars: false,
  attackMove: false,
  reduceMotion: () => mediaMatches('(prefers-reduced-motion: reduce)'),
  highContrastText: () => mediaMatches('(prefers-contrast: more)'),
} satisfies Record<string, SwitchDefault>;

export type BooleanKey = keyof typeof SWITCH_DEFAULTS;

export const NUMERIC_KEYS = Object.keys(SETTING_DEFS) as NumericKey[];
export const BOOLEAN_KEYS = Object.keys(SWITCH_DEFAULTS) as BooleanKey[];

export const isNumericKey = (key: string): key is NumericKey => Object.hasOwn(SETTING_DEFS, key);
export const isBooleanKey = (key: string): key is BooleanKey => Object.hasOwn(SWITCH_DEFAULTS, key);

export function clampSetting(key: NumericKey, value: number): number {
  const { min, max } = SETTING_DEFS[key];
  return clamp(value, min, max);
}

export function switchDefault(key: BooleanKey, record: Record<NumericKey, number>): boolean {
  const rule: SwitchDefault = SWITCH_DEFAULTS[key];
  return typeof rule === 'function' ? rule(record) : rule;
}
