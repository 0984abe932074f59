// Reed, and the tar that keeps the water out of it. Whatever else the harbour owns has been sold to it.

import { paint } from '../solid/paints';

export const reed = paint('bound_reed', 0xd6b058, 'Wood');
export const greenReed = paint('green_reed', 0xa9a552, 'Wood');
export const reedMat = paint('reed_mat', 0xc39a4c, 'Wood');
export const tar = paint('harbour_tar', 0x2d2a2b, 'Wood');
export const tarredPlank = paint('tarred_plank', 0x574a40, 'Wood');
export const deckPlank = paint('deck_plank', 0x9c8260, 'Wood');
export const rope = paint('hawser', 0xdcc58c, 'Wood');
export const gilt = paint('gilt', 0xf4bc34, 'Wood');
export const nightSail = paint('night_sail', 0x26305e, 'Wood');
export const workSail = paint('work_sail', 0xb4492f, 'Wood');
export const feather = paint('feather', 0xeef0ea, 'Wood');
export const slateFeather = paint('slate_feather', 0x7d93a6, 'Wood');
export const crest = paint('heron_crest', 0x2b3442, 'Wood');
export const beak = paint('heron_beak', 0xf09a2c, 'Wood');
export const netting = paint('netting', 0x5d7068, 'Wood');
export const sedge = paint('sedge', 0x86a24a, 'Leaves');
export const paleSedge = paint('pale_sedge', 0xc8b968, 'Leaves');
export const bulrush = paint('bulrush', 0x6b4228, 'Leaves');
