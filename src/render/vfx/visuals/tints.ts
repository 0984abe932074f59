// Colours that run through a class's abilities, whatever their school.

export const STEEL = 0x8fc4ff;
export const DUSK = 0x8a5cff;
export const FEL = { tint: 0x38e018, accent: 0xb4ff3a };
export const BONE = { tint: 0x2fd8b0, accent: 0xd0ffe8 };
export const SAND = { tint: 0xffa83c, accent: 0x7fe6ff };
export const SILVER = { tint: 0x7fb8ff, accent: 0xe0f0ff };
export const PEARL = { tint: 0xffe6a8, accent: 0xffffff };
