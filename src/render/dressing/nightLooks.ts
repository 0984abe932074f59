/** How each kind of light falls on the ground at night. Radii in yards. */
export const nightLooks = {
  streetlamp: { radius: 13, color: 0xffc890, intensity: 62, flicker: 0.2 },
  gateLantern: { radius: 12, color: 0xffc890, intensity: 24, flicker: 0.2 },
  lantern: { radius: 9, color: 0xffc890, intensity: 12, flicker: 0.3 },
  /** What a house's windows throw before its door. */
  windows: { radius: 8, color: 0xffb870, intensity: 5, flicker: 0.1 },
  chandelier: { radius: 15, color: 0xffbc68, intensity: 60, flicker: 0.15 },
  crystal: { radius: 7, color: 0x7fe6f2, intensity: 4 },
  mirelight: { radius: 12, color: 0xc4f090, intensity: 20, flicker: 0.15 },
  moonlight: { radius: 15, color: 0xc8d4ff, intensity: 17 },
  ritual: { radius: 10, color: 0x8d5cff, intensity: 12, flicker: 0.2 },
  fire: { radius: 12, color: 0xff9a4a, intensity: 34, flicker: 1 },
  forge: { radius: 9, color: 0xff7a2e, intensity: 7, flicker: 0.7 },
  portal: { radius: 10, color: 0xa070ff, intensity: 12, flicker: 0.4 },
};
