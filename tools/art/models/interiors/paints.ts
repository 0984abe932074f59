// Warm grey-brown stone with one cold accent; each place then lays its own tint over it.

import * as p from '../solid/paints';
import type { SolidModel } from '../solid/solidModel';

export const flag = p.paint('flagstone', 0x9a9286, 'Stone');
const flags = [flag, p.paint('flagstone_worn', 0x8b8377, 'Stone'), p.paint('flagstone_pale', 0xa8a092, 'Stone')];
export const coldFlag = p.paint('flagstone_cold', 0x848a8e, 'Stone');
export const joint = p.paint('stone_joint', 0x4d4841, 'Stone');
export const ashlar = p.paint('ashlar', 0x8f877b, 'Stone');
const ashlars = [ashlar, p.paint('ashlar_dark', 0x7d766c, 'Stone'), p.paint('ashlar_pale', 0x9f978a, 'Stone')];
export const dirt = p.paint('packed_earth', 0x84705a, 'Plaster');
export const weed = p.paint('joint_weed', 0x6c8a45, 'Leaves');
export const wax = p.paint('wax', 0xe8dcc0, 'Plaster');
export const flame = p.paint('flame', 0xffc46a, null);
export const oldWood = p.paint('coffin_wood', 0x6a4d36, 'Wood');
export const darkWood = p.paint('coffin_lid', 0x553c2b, 'Wood');

export const anyFlag = (model: SolidModel): p.Paint => (model.random() < 0.09 ? coldFlag : model.pick(flags));
export const anyAshlar = (model: SolidModel): p.Paint => (model.random() < 0.1 ? coldFlag : model.pick(ashlars));
