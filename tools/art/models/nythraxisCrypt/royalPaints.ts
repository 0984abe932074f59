import * as p from '../solid/paints';

export const crownGold = p.paint('king_crown', 0xc89a4a, 'Metal');
export const rage = p.paint('rageGlow', 0xffa648, null);
export const soul = p.paint('soulGlow', 0x8fdcff, null);
