// The colour of each land on a map: red, green and blue from 0 to 255.
import { hasCustomTopology } from '../../activeWorld';
import { clamp01, lerp } from '../../shared/numbers';
import type { BiomeId } from '../../zones/zoneDef';
import { blendBiomes } from '../biomes';

export type MapColour = [red: number, green: number, blue: number];

const GRASSLAND: MapColour = [58, 105, 48];
const PLAIN: Partial<Record<BiomeId, MapColour>> = {
  marsh: [64, 86, 48],
  peaks: [92, 100, 82],
  dusk: [96, 84, 104],
  amber: [168, 130, 58],
  night: [118, 106, 168],
  haunt: [48, 56, 44],
  garden: [82, 148, 72],
  gale: [96, 138, 92],
  desert: [196, 166, 98],
  volcano: [88, 74, 64],
  cave: [84, 88, 80],
  ember: [138, 108, 72],
  frost: [214, 224, 236],
};

const share = (value: number) => clamp01(value);

function set(out: MapColour, red: number, green: number, blue: number): void {
  out[0] = red;
  out[1] = green;
  out[2] = blue;
}

/** In the built-in world, which these were drawn for. */
const BY_PLACE: Partial<Record<BiomeId, (x: number, z: number, out: MapColour) => void>> = {
  // Green in the south, then dry, then scorched, but for one green valley between the volcanoes.
  ember(x, z, out) {
    const dry = share((z - 1925) / 145);
    const valley = (1 - share((Math.abs(x - 404) - 26) / 26)) * share((z - 2310) / 80);
    const scorched = share((z - 2260) / 100) * (1 - valley);
    set(
      out,
      (74 + 76 * dry) * (1 - 0.35 * scorched) - 60 * valley,
      (110 + 10 * dry) * (1 - 0.45 * scorched),
      (52 + 32 * dry) * (1 - 0.4 * scorched) - 25 * valley,
    );
  },
  // Snow, which thaws where the two passes lead out.
  frost(x, z, out) {
    const snow = 1 - (1 - share((Math.abs(z - 1890) - 26) / 26)) * share((Math.abs(x) - 95) / 85);
    set(out, 74 + 140 * snow, 110 + 114 * snow, 52 + 184 * snow);
  },
};

export function mixInto(out: MapColour, other: Readonly<MapColour>, amount: number): void {
  set(out, lerp(out[0], other[0], amount), lerp(out[1], other[1], amount), lerp(out[2], other[2], amount));
}

export function biomeColor(biome: BiomeId, x: number, z: number, out: MapColour): void {
  const byPlace = hasCustomTopology() ? undefined : BY_PLACE[biome];
  if (byPlace) byPlace(x, z, out);
  else mixInto(out, PLAIN[biome] ?? GRASSLAND, 1);
}

const blend = { x: 0, z: 0, sum: [0, 0, 0] as MapColour, part: [0, 0, 0] as MapColour };
function addBiome(biome: BiomeId, amount: number): void {
  biomeColor(biome, blend.x, blend.z, blend.part);
  mixInto(blend.sum, blend.part, amount);
}

/** The lands run into each other just as the ground itself does. */
export function biomeBandColor(x: number, z: number, out: MapColour): void {
  blend.x = x;
  blend.z = z;
  blend.sum = out;
  blendBiomes(x, z, addBiome);
}
