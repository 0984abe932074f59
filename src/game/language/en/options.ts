/** The game menu and its pages. */
export const optionsTexts = {
  'hudChrome.unstuck.menuButton': 'Unstuck',
  'hud.options.music': 'Music',
  'hudChrome.options.gfxCustomNote':
    'Changing a dial switches the quality preset to Advanced: a custom mix built on the High-quality base, starting from the levels shown for your current preset.',
  'hudChrome.options.gfxEffectsNote':
    'Ambient Occlusion and Bloom ride the post-processing chain: with Effects & Lighting on Low the chain is off and they have no effect. Anti-Aliasing keeps working there, on a cheaper edge filter built into the final image pass.',
  'hudChrome.options.browserEffectsNote':
    'Auto tones down heavy CSS effects (blur, glow, background motion) based on your browser and device. Lower it manually if the interface feels sluggish.',
  'hud.options.keybindHelpMouseCamera':
    'Choose a key to change it. The middle and side buttons of the mouse count as keys.',
} as const;
