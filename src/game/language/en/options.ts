/** What the options have in common with the rest of the HUD. */
export const optionsTexts = {
  'hud.options.music': 'Music',
} as const;
