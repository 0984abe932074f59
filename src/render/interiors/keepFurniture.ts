// Sets up what the rooms of the two castles are lived in with, and lights its candles.

import { Color } from 'three';
import { keepCloth, keepFurniture } from '../../game/content/instances/keepFurniture';
import { type RoomsLayout, roomLiftAt } from '../../game/content/instances/rooms';
import { torchStyles } from './dressings';
import { shaftOfLight } from './shaftOfLight';
import type { Works } from './works';

/** What burns: the height of its light, and how strong it is. */
const CANDLES: Record<string, readonly [y: number, intensity: number]> = {
  candle_triple: [1.5, 12],
  shrine_candles: [1.9, 12],
  skull_candle: [1.4, 8],
  table_medium_decorated_a: [1.9, 9],
  plaque_candles: [1.6, 8],
};

/** As high as a wall, they give way with it before who looks in from behind. */
const AGAINST_WALLS = /^(tall_shelves|wall_ivy)/;

/** Whatever colour the castle's fires have, one reads by this. */
const READING_LIGHT = 0xffc98c;
const SUNLIGHT = 0xfff0cc;
/** As the sun of a morning falls, from under the roof: yards. */
const SUNBEAM = { height: 11, slant: 4.5, narrow: 1.5, wide: 2.3 };

function letInDaylight({ fires, group }: Works, x: number, floor: number, z: number): void {
  const { height, slant, narrow, wide } = SUNBEAM;
  const from = { x: x - slant, y: floor + height, z: z - 0.4 * slant };
  group.add(shaftOfLight({ from, to: { x, y: floor, z }, narrow, wide, colour: SUNLIGHT, strength: 0.5 }));
  fires.light(x, floor + 4, z, SUNLIGHT, 70, 12, 0);
  fires.addTorchGlow(x, z, SUNLIGHT, floor + 0.06, 0.6);
}

export const placeInfernalProps = (works: Works, layout: RoomsLayout): void => place(works, layout, 'lastkeep');
export const placeCryptRoadProps = (works: Works, layout: RoomsLayout): void => place(works, layout, 'dawnhold');

function place(works: Works, { rooms, doors = [] }: RoomsLayout, variant: keyof typeof keepFurniture): void {
  const { cast, fires } = works;
  const cloth = keepCloth[variant];
  for (const [kind, x, z, yaw, scale = 1, up = 0] of keepFurniture[variant]) {
    const floor = roomLiftAt(rooms, doors, x, z);
    const torch = variant === 'lastkeep' && floor < 1.6 ? torchStyles.crypt : works.torch;
    if (kind === 'torch') {
      cast.add('torch_mounted', x, floor + 2.1, z, yaw, 1.3);
      const [fx, fz] = [x + 0.6 * Math.sin(yaw), z + 0.6 * Math.cos(yaw)];
      fires.flame(fx, floor + 2.95, fz, 0.62, torch);
      fires.light(fx + 0.6 * Math.sin(yaw), floor + 3.6, fz + 0.6 * Math.cos(yaw), torch.light, 34, 11);
      continue;
    }
    if (kind === 'daylight') {
      letInDaylight(works, x, floor, z);
      continue;
    }
    const tint = cloth[kind] === undefined ? undefined : new Color(cloth[kind]);
    // A banner is drawn before the middle of its wall; here it is placed on the wall's face.
    const back = kind.startsWith('banner') ? 0.55 * scale - 0.08 : 0;
    const [px, pz] = [x - back * Math.sin(yaw), z - back * Math.cos(yaw)];
    const seenFrom = AGAINST_WALLS.test(kind) ? 'front' : undefined;
    cast.add(kind, px, floor + up + (kind === 'rug' ? 0.012 : 0), pz, yaw, scale, { tint, seenFrom });
    const candle = CANDLES[kind];
    if (kind === 'reading_lamp') fires.light(x, floor + 2.4, z, READING_LIGHT, 40, 12, 0.2);
    if (candle) fires.light(x, floor + candle[0] * Math.min(scale, 1.4), z, torch.light, candle[1], 7, 0.7);
  }
}
