import { paint } from '../solid/paints';

export const bogWood = paint('bog_wood', 0x45403a, 'Bark');
export const beardMoss = paint('beard_moss', 0x8c9a78, 'Leaves');
export const weed = paint('weed', 0x44553a, 'Leaves');
export const turf = paint('turf', 0x535e3c, 'Leaves');
export const peat = paint('peat', 0x3a342a, 'Plaster');
export const reeds = [0x9a9860, 0x717f4c, 0xb5a67c].map((hex, k) => paint(`reed_${k}`, hex, 'Leaves'));
export const mireGlow = paint('mireGlow', 0xa8f080, null);
