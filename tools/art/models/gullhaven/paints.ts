// What the sea left, as it comes: painted below the waterline, tarred above it, and limewashed once ashore. Nearly all
// of it is wood, and what little isn't is drawn with it.

import { paint } from '../solid/paints';

export const limewash = paint('limewash', 0xe6e0cf, 'Wood');
export const redLead = paint('red_lead', 0x9c4430, 'Wood');
export const paleLead = paint('pale_lead', 0xb5684c, 'Wood');
export const barnacles = paint('barnacles', 0xb9b09c, 'Rock');
export const tarBlue = paint('tar_blue', 0x38495a, 'Wood');
export const boatBlue = paint('boat_blue', 0x4c86a0, 'Wood');
export const shipOak = paint('ship_oak', 0x5c4636, 'Wood');
export const silvered = paint('silvered_plank', 0x9a8d7b, 'Wood');
export const sawn = paint('sawn_plank', 0xc7ab7c, 'Wood');
export const ochre = paint('ship_ochre', 0xcf9a34, 'Wood');
export const ironwork = paint('ironwork', 0x37373a, 'Metal');
export const hookSteel = paint('hook_steel', 0xa9b0b4, 'Metal');
export const hemp = paint('hemp', 0xb79f6c, 'Cloth');
export const bellBronze = paint('bell_bronze', 0xc08a38, 'Metal');
export const plumage = paint('plumage', 0xf6f4ee, 'Cloth');
export const wingGrey = paint('wing_grey', 0x8d979f, 'Cloth');
export const beak = paint('beak', 0xe0982c, 'Wood');
export const oilskin = paint('oilskin', 0xd2a63a, 'Cloth');
export const seaCoat = paint('sea_coat', 0x34465e, 'Cloth');
export const sailcloth = paint('sailcloth', 0xe2d8c0, 'Cloth');
export const kelp = paint('kelp', 0x5d5a35, 'Leaves');
