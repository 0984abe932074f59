// The light of a rift's floor. Its stone is that of any hall, so the air and the light that fills it carry the theme.

import { Color } from 'three';
import type { RiftFloor } from '../../game/content/instances/rifts/riftFloor';
import type { IndoorRow } from './indoorLights';

type ThemeId = RiftFloor['themeId'];

/** From above, from the floor, and how strong; then the light that comes in over the walls. */
type Fill = readonly [above: number, below: number, strength: number, key: number, keyStrength: number];

// biome-ignore format: a table
const fills: Record<ThemeId, Fill> = {
  frost: [0x86b4e8, 0x5c7ca4, 2.5, 0xc8e4ff, 1.5],
  ember: [0xb0705c, 0x8c3a1c, 2.2, 0xffc09a, 1.2],
  venom: [0x86a860, 0x44602c, 2.1, 0xd4f0a0, 1.2],
  bone: [0xb0a48c, 0x6c6048, 2.1, 0xfff0d0, 1.4],
  brute: [0xa88868, 0x6c4a30, 2.1, 0xffd8a8, 1.3],
  void: [0x8878b4, 0x40345c, 2.1, 0xe4dcff, 2],
  storm: [0x6c90c4, 0x3c5c80, 2.3, 0xc0e8ff, 1.4],
  tide: [0x58a8ac, 0x2c6c70, 2.2, 0xb0fff0, 1.1],
  infernal: [0xb8a49c, 0x8c6454, 2.7, 0xffe0cc, 1.6],
};

/** The theme's fog is nearly black: that much of it is seen. */
const FOG_BRIGHTNESS = 2.1;

const lights = new WeakMap<RiftFloor, IndoorRow>();

export function riftLight(floor: RiftFloor): IndoorRow {
  let light = lights.get(floor);
  if (!light) {
    const { themeId, style } = floor;
    const [above, below, strength, key, keyStrength] = fills[themeId];
    const { near, far } = style.fog;
    light = {
      fog: new Color(style.fog.color).multiplyScalar(FOG_BRIGHTNESS).getHex(),
      air: [0.8 * near, far - near, 2 * far],
      key: [key, keyStrength],
      fill: [above, below, strength],
      environment: 0.12,
      rim: 1.5,
      exposure: 1.5,
      lamps: 1,
    };
    lights.set(floor, light);
  }
  return light;
}
