import '../../../game/language/en/groupWindows';
import '../../../game/language/en/optionPages';
import '../../../game/language/en/desktop';
import type { TextKey } from '../../../game/language/translate';
import { PRESET_NUMBERS } from '../../../game/settings/presets';
import type { BooleanKey, NumericKey } from '../../../game/settings/settingDefs';
import type { SettingKey, SettingsRecord } from '../../../game/settings/settings';
import type { DesktopOptions, OptionsHooks } from '../../hud/services';

// Every row here changes something that can be seen or heard.

export interface ChoiceOption<Value = number> {
  value: Value;
  labelKey: TextKey;
}

export type OptionControl =
  | { control: 'slider'; key: NumericKey; labelKey: TextKey; fmt?: 'degrees' | 'whole'; commitOnChange?: boolean }
  /** A number that is 0 or 1. */
  | { control: 'toggle'; key: NumericKey; labelKey: TextKey }
  | { control: 'boolToggle'; key: BooleanKey; labelKey: TextKey; disabled?: boolean }
  | { control: 'choice'; key: NumericKey; labelKey: TextKey; options: ChoiceOption[] }
  | { control: 'note'; labelKey: TextKey }
  | { control: 'musicToggle'; labelKey: TextKey };

export interface OptionSection {
  titleKey: TextKey;
  column: 1 | 2 | 'full';
  controls: OptionControl[];
}

export const INTERFACE_TABS = ['general', 'frames', 'chat', 'combat'] as const;
export type InterfaceTab = (typeof INTERFACE_TABS)[number];

const slider = (key: NumericKey, labelKey: TextKey): OptionControl => ({ control: 'slider', key, labelKey });
const toggle = (key: NumericKey, labelKey: TextKey): OptionControl => ({ control: 'toggle', key, labelKey });
const flag = (key: BooleanKey, labelKey: TextKey, disabled = false): OptionControl => ({
  control: 'boolToggle',
  key,
  labelKey,
  disabled,
});
const choice = (key: NumericKey, labelKey: TextKey, options: ChoiceOption[]): OptionControl => ({
  control: 'choice',
  key,
  labelKey,
  options,
});
const note = (labelKey: TextKey): OptionControl => ({ control: 'note', labelKey });
const counted = (first: number, ...labels: TextKey[]): ChoiceOption[] =>
  labels.map((labelKey, i) => ({ value: first + i, labelKey }));

export function settingKeysOf(controls: readonly OptionControl[]): SettingKey[] {
  return controls.flatMap((control) => ('key' in control ? [control.key] : []));
}

/** The first of those that lie nearest: a stored value may stand between two options. */
export function nearestOption(options: readonly ChoiceOption[], value: number): number {
  return options.reduce((best, option) =>
    Math.abs(option.value - value) < Math.abs(best.value - value) ? option : best,
  ).value;
}

const DISPLAY_MODES = counted(0, 'hudChrome.options.displayModeBorderless', 'hudChrome.options.displayModeWindowed');
const GRADES = counted(
  1,
  'hud.options.graphicsPresetLow',
  'hud.options.graphicsPresetMedium',
  'hud.options.graphicsPresetHigh',
  'hud.options.graphicsPresetUltra',
  'hud.options.graphicsPresetInsane',
);
const PRESETS: ChoiceOption[] = [
  ...GRADES.slice(0, 4),
  { value: PRESET_NUMBERS.insane, labelKey: 'hud.options.graphicsPresetInsane' },
  { value: PRESET_NUMBERS.custom, labelKey: 'hud.options.graphicsPresetAdvanced' },
];
const SURFACES = counted(0, 'hud.options.off', 'hudChrome.options.levelStandard', 'hudChrome.options.levelDetailed');
const OCCLUSION = counted(0, 'hud.options.off', 'hudChrome.options.levelHalf', 'hudChrome.options.levelFull');
const FILTERS = counted(0, 'hud.options.off', 'hudChrome.options.levelStandard', 'hud.options.graphicsPresetHigh');
const PAGE_EFFECTS = counted(
  0,
  'hudChrome.options.browserEffectsAuto',
  'hudChrome.options.browserEffectsFull',
  'hudChrome.options.browserEffectsReduced',
  'hudChrome.options.browserEffectsMinimal',
);

const CONTROLS = counted(
  0,
  'hudChrome.options.interfaceModeAuto',
  'hudChrome.options.interfaceModeDesktop',
  'hudChrome.options.interfaceModeTouch',
);

/** `touch`: the controls for thumbs are on the screen. */
export function graphicsOptionsSchema(
  values: SettingsRecord,
  touch: boolean,
  { desktop, nativeShell }: Pick<OptionsHooks, 'desktop' | 'nativeShell'>,
): OptionSection[] {
  const custom = Math.round(values.graphicsPreset) === PRESET_NUMBERS.custom;
  const sections: OptionSection[] = [
    {
      titleKey: 'hudChrome.options.gfxSectionQuality',
      column: 1,
      controls: [
        choice('graphicsPreset', 'hud.options.graphicsQuality', nativeShell ? PRESETS.slice(0, 3) : PRESETS),
        ...(custom || nativeShell ? [] : [note('hudChrome.options.gfxCustomNote')]),
      ],
    },
    {
      titleKey: 'hudChrome.options.gfxSectionWorld',
      column: 1,
      controls: [
        choice('terrainDetail', 'hud.options.terrainDetail', GRADES),
        choice('foliageDensity', 'hud.options.foliageDensity', GRADES),
        choice('surfaceDetail', 'hud.options.surfaceDetail', SURFACES),
        choice('viewDistance', 'hudChrome.options.gfxViewDistance', GRADES),
        choice('waterQuality', 'hudChrome.options.gfxWaterQuality', GRADES),
        choice('characterDetail', 'hudChrome.options.gfxCharacterDetail', GRADES.slice(0, 3)),
      ],
    },
    {
      titleKey: 'hudChrome.options.gfxSectionLighting',
      column: 2,
      controls: [
        choice('effectsQuality', 'hud.options.effectsQuality', GRADES.slice(0, 4)),
        choice('shadowQuality', 'hud.options.shadowQuality', GRADES.slice(0, 4)),
        choice('ambientOcclusion', 'hudChrome.options.gfxAmbientOcclusion', OCCLUSION),
        choice('bloomQuality', 'hudChrome.options.gfxBloom', FILTERS),
        choice('antiAliasing', 'hudChrome.options.gfxAntiAliasing', FILTERS),
        choice('dynamicLights', 'hudChrome.options.gfxDynamicLights', GRADES.slice(0, 3)),
        choice('particleEffects', 'hudChrome.options.gfxParticleEffects', GRADES.slice(0, 4)),
        note('hudChrome.options.gfxEffectsNote'),
      ],
    },
    {
      titleKey: 'hudChrome.options.gfxSectionCamera',
      column: 2,
      controls: [
        slider('cameraSpeed', 'hud.options.cameraSpeed'),
        ...(touch ? [slider('touchLookSpeed', 'hud.options.touchLookSpeed')] : []),
      ],
    },
    {
      titleKey: 'hudChrome.options.gfxSectionDisplay',
      column: 'full',
      controls: [
        slider('renderScale', 'hud.options.renderQuality'),
        slider('brightness', 'hud.options.brightness'),
        { control: 'slider', key: 'cameraFov', labelKey: 'hud.options.fieldOfView', fmt: 'degrees' },
        ...(desktop?.displayMode
          ? [choice('displayMode', 'hud.options.displayMode', DISPLAY_MODES)]
          : document.fullscreenEnabled
            ? [toggle('fullscreen', 'hud.options.fullscreen')]
            : []),
        toggle('weather', 'game.settings.weather'),
        flag('waterRipples', 'hudChrome.options.waterRipples'),
        toggle('showOverflowXp', 'game.settings.showOverflowXp'),
      ],
    },
    {
      titleKey: 'hudChrome.options.gfxSectionSystem',
      column: 'full',
      controls: [
        choice('browserEffects', 'hudChrome.options.browserEffects', PAGE_EFFECTS),
        note('hudChrome.options.browserEffectsNote'),
        ...(nativeShell
          ? []
          : [
              choice('interfaceMode', 'hudChrome.options.interfaceMode', CONTROLS),
              note('hudChrome.options.interfaceModeNote'),
            ]),
      ],
    },
    ...(touch ? [TOUCH_SECTION] : []),
  ];
  return nativeShell ? sections.filter(({ titleKey }) => !DIALS.includes(titleKey)) : sections;
}

/** The sections that mix a quality of one's own. */
const DIALS: TextKey[] = ['hudChrome.options.gfxSectionWorld', 'hudChrome.options.gfxSectionLighting'];

const TOUCH_SECTION: OptionSection = {
  titleKey: 'hudChrome.options.gfxSectionTouch',
  column: 'full',
  controls: [
    slider('touchOpacity', 'hud.options.touchOpacity'),
    slider('joystickScale', 'hud.options.joystickSize'),
    slider('actionButtonScale', 'hud.options.buttonSize'),
    slider('joystickDeadzone', 'hud.options.joystickDeadzone'),
    flag('touchInvertLook', 'hud.options.invertLook'),
    flag('mobileCameraJoystick', 'hudChrome.options.mobileCameraJoystick'),
    flag('leftHandedTouch', 'hudChrome.options.mobileLeftHanded'),
    flag('touchTapMenus', 'hudChrome.options.touchTapMenus'),
    note('hudChrome.options.touchTapMenusNote'),
  ],
};

export const audioOptionsSchema: OptionControl[] = [
  slider('sfxVolume', 'hud.options.soundEffects'),
  slider('musicVolume', 'hud.options.musicVolume'),
  slider('voiceVolume', 'hud.options.voiceVolume'),
  { control: 'musicToggle', labelKey: 'hud.options.music' },
  flag('voiceEnabled', 'hud.options.npcVoices'),
  flag('footstepSfx', 'hudChrome.options.footstepSounds'),
  flag('interfaceSfx', 'hudChrome.options.interfaceSounds'),
  flag('clickFeedback', 'hudChrome.options.clickFeedback'),
];

/** For thumbs these things have a place and a size of their own, whatever is chosen, or aren't on the screen at all. */
const DESK_ONLY: readonly SettingKey[] = [
  'uiScale',
  'playerFrameScale',
  'targetFrameScale',
  'partyFrameScale',
  'partyFrameWidth',
  'partyFrameHeight',
  'partyFrameSpacing',
  'partyFrameColumns',
  'aurasOnPlayerFrame',
  'showTargetOfTarget',
  'chatOpacity',
  'compactChat',
  'showSecondaryActionBar',
  'showThirdActionBar',
  'hideUnusedActionSlots',
];

export const effectiveControls = (controls: readonly OptionControl[], touch: boolean): readonly OptionControl[] =>
  controls.filter((control) => !(touch && 'key' in control && DESK_ONLY.includes(control.key)));

export function interfaceOptionsSchema(
  values: SettingsRecord,
  desktop: DesktopOptions | null = null,
): Record<InterfaceTab, OptionControl[]> {
  return {
    general: [
      // On release: the slider would run away under the hand.
      { control: 'slider', key: 'uiScale', labelKey: 'hudChrome.options.uiScale', commitOnChange: true },
      slider('hudOpacity', 'hud.options.hudOpacity'),
      slider('tooltipScale', 'hud.options.tooltipScale'),
      flag('frostedPanels', 'hud.options.frostedPanels'),
      flag('highContrastText', 'hud.options.highContrastText'),
      flag('reduceMotion', 'hud.options.reduceMotion'),
      flag('invertLookY', 'hud.options.invertLookY'),
      flag('landingHighContrast', 'hudChrome.options.highContrastBackground'),
      flag('showDevBadges', 'hudChrome.options.showDevBadges'),
      flag('showWalletOnCharacterScreen', 'hudChrome.options.showWalletOnCharacterScreen'),
      flag('showWalletOnPlayerCard', 'hudChrome.options.showWalletOnPlayerCard'),
      flag('showPlaytime', 'hudChrome.options.showPlaytime'),
      flag('showDailyRewardsChest', 'hudChrome.options.showDailyRewardsChest'),
      flag('showItemLevel', 'hudChrome.options.showItemLevel'),
      flag('showReliquaryTracker', 'hudChrome.options.showReliquaryTracker'),
      flag('showOwnNameplate', 'hudChrome.options.showOwnNameplate'),
      flag('showPlayerNameplates', 'hudChrome.options.showPlayerNameplates'),
      ...(desktop?.gpuPreference
        ? [
            flag('forceHighPerfGpu', 'hudChrome.options.forceHighPerfGpu'),
            note('hudChrome.options.forceHighPerfGpuNote'),
          ]
        : []),
      ...(desktop?.discordPresence
        ? [flag('discordPresence', 'hudChrome.options.discordPresence'), note('hudChrome.options.discordPresenceNote')]
        : []),
    ],
    frames: [
      slider('playerFrameScale', 'hudChrome.options.playerFrameScale'),
      slider('targetFrameScale', 'hudChrome.options.targetFrameScale'),
      ...partyFrameControls,
      flag('aurasOnPlayerFrame', 'hudChrome.options.aurasOnPlayerFrame'),
      flag('showTargetOfTarget', 'hudChrome.options.showTargetOfTarget'),
      flag('showPetFrame', 'hudChrome.options.showPetFrame'),
    ],
    chat: [
      slider('chatFontScale', 'hud.options.chatFontScale'),
      slider('chatOpacity', 'hud.options.chatOpacity'),
      flag('compactChat', 'hud.options.compactChat'),
    ],
    combat: [
      flag('startAttackOnAbilityUse', 'hudChrome.options.startAttackOnAbility'),
      flag('stopAutoAttackOnTargetSwitch', 'hudChrome.options.stopAutoAttackOnTargetSwitch'),
      flag('showAttackButton', 'hudChrome.options.showAttackButton'),
      flag('walkByAutoloot', 'hudChrome.options.walkByAutoloot'),
      flag('groundReticle', 'hudChrome.options.groundReticle'),
      flag('mouseoverCast', 'hudChrome.options.mouseoverCast'),
      flag('stickyTarget', 'hudChrome.options.stickyTarget'),
      slider('fctScale', 'hud.options.fctScale'),
      flag('showSecondaryActionBar', 'hudChrome.options.showSecondaryActionBar'),
      flag('showThirdActionBar', 'hudChrome.options.showThirdActionBar', !values.showSecondaryActionBar),
      flag('hideUnusedActionSlots', 'hudChrome.options.hideUnusedActionSlots'),
      flag('lockActionBars', 'hudChrome.options.lockActionBars'),
    ],
  };
}

const numbered = (...labelKeys: TextKey[]): ChoiceOption[] => labelKeys.map((labelKey, value) => ({ value, labelKey }));

const partyFrameControls: OptionControl[] = [
  choice(
    'partyFrameStyle',
    'hudChrome.options.partyFrameStyle',
    numbered(
      'hudChrome.options.partyFrameStyleAuto',
      'hudChrome.options.partyFrameStyleClassic',
      'hudChrome.options.partyFrameStyleRaid',
    ),
  ),
  slider('partyFrameScale', 'hudChrome.options.partyFrameScale'),
  ...(['Width', 'Height', 'Spacing', 'Columns'] as const).map(
    (name): OptionControl => ({
      control: 'slider',
      key: `partyFrame${name}`,
      labelKey: `hudChrome.options.partyFrame${name}`,
      fmt: 'whole',
    }),
  ),
  choice(
    'partyFrameHealthText',
    'hudChrome.options.partyFrameHealthText',
    numbered(
      'hudChrome.options.partyFrameHealthNone',
      'hudChrome.options.partyFrameHealthPercent',
      'hudChrome.options.partyFrameHealthCurrent',
      'hudChrome.options.partyFrameHealthBoth',
    ),
  ),
  choice(
    'partyFrameSort',
    'hudChrome.options.partyFrameSort',
    numbered(
      'hudChrome.options.partyFrameSortGroup',
      'hudChrome.options.partyFrameSortRole',
      'hudChrome.options.partyFrameSortName',
    ),
  ),
  ...(['Resource', 'Absorbs', 'Auras', 'Pets', 'Self'] as const).map((name) =>
    flag(`partyFrameShow${name}`, `hudChrome.options.partyFrameShow${name}`),
  ),
];

export const controllerOptionsSchema: OptionControl[] = [
  flag('gamepadEnabled', 'hudChrome.controller.enable'),
  flag('gamepadCrossHotbar', 'hudChrome.controller.crossHotbarEnable'),
  flag('gamepadCrossHotbarExpand', 'hudChrome.controller.crossHotbarExpand'),
  flag('gamepadInvertY', 'hudChrome.controller.invertY'),
  slider('gamepadStickDeadzone', 'hudChrome.controller.deadzone'),
  { control: 'slider', key: 'gamepadCameraSpeed', labelKey: 'hudChrome.controller.cameraSpeed', fmt: 'whole' },
  slider('gamepadVibration', 'hudChrome.controller.vibration'),
];

export const crossHotbarDisplaySchema: OptionControl[] = [
  choice(
    'gamepadCrossHotbarDisplay',
    'hudChrome.controller.crossHotbarDisplay',
    counted(
      0,
      'hudChrome.controller.crossHotbarDisplayFull',
      'hudChrome.controller.crossHotbarDisplayCompact',
      'hudChrome.controller.crossHotbarDisplayMinimal',
    ),
  ),
];

export const keybindOptionsSchema: OptionControl[] = [
  flag('lockCursorOnRotate', 'hudChrome.options.lockCursorOnRotate'),
  note('hudChrome.options.keybindHelpLockCursorOnRotate'),
  toggle('clickToMove', 'hud.options.clickToMove'),
  choice('clickToMoveButton', 'hud.options.clickMoveButton', [
    { value: 0, labelKey: 'hudChrome.options.clickMoveLeft' },
    { value: 2, labelKey: 'hudChrome.options.clickMoveRight' },
  ]),
  flag('attackMove', 'hud.keybinds.actions.attackMove'),
  flag('leftHandedTouch', 'hud.options.leftHandedTouch'),
  flag('filterProfanity', 'hud.options.filterProfanity'),
];
