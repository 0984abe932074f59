import { paint } from '../solid/paints';

export const tarred = paint('tarred_board', 0x5b585e, 'Wood');
export const tarredRoof = paint('tarred_shingle', 0x50535a, 'Wood');
export const mossyRoof = paint('mossy_shingle', 0x525c50, 'Wood');
export const blackBeam = paint('black_beam', 0x1f1d22, 'Wood');
/** Trim that was white once: it draws the black houses against a dark wood. */
export const paleTrim = paint('pale_trim', 0x8e8c7b, 'Wood');
export const tallow = paint('tallow', 0xe2d0a4, 'Plaster');
export const graveStone = paint('grave_stone', 0x97937f, 'Stone');
export const slateStone = paint('slate_stone', 0x5e5f58, 'Stone');
export const oldGraveStone = paint('old_grave_stone', 0x716f62, 'Stone');
/** Letters and crosses, worn nearly flat. */
export const carving = paint('carving', 0x5a594f, 'Stone');
export const candleLight = paint('candleGlow', 0xffa040, null);
export const candleFlame = paint('wickGlow', 0xffb83c, null);
/** For those who come to the service, and have no use for tallow. */
export const waxLight = paint('waxGlow', 0x9cf2c0, null);
export const shroudLight = paint('shroudGlow', 0x6d9080, null);
