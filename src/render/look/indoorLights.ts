// The light of the places without a sky of their own. It doesn't follow the hour: a hall is as dark at noon as at
// midnight, and what one sees by are its fires.

import { Color, Vector3 } from 'three';
import { interiorSiteAt } from '../../game/content/instances/interiors';
import { isInJail } from '../../game/content/instances/jail';
import { isInstanceSpace, spaceAt } from '../../game/content/instances/space';
import { type InteriorVariant, isGaol, variantFor } from '../../game/content/instances/variants';
import type { Pos } from '../../game/content/shared/geometry';
import { riftLight } from './riftLight';

export interface IndoorRow {
  /** The colour that everything runs out into, and in how many yards. */
  fog: number;
  /** Overhead, where there is a sky. */
  zenith?: number;
  air: readonly [start: number, span: number, end: number];
  key: readonly [colour: number, strength: number];
  fill: readonly [above: number, below: number, strength: number];
  environment: number;
  rim: number;
  exposure: number;
  /** How far fires light their surroundings: 1 in the dark. */
  lamps: number;
  /** Under the open sky clouds pass, and the lamps' glass is dark. */
  open?: boolean;
  /** The sky itself is seen, and this is how far its sun has sunk: 1 where it sets. */
  sunset?: number;
}

const crypt: IndoorRow = {
  fog: 0x141c28,
  air: [12, 62, 150],
  key: [0xb4c4dc, 1],
  fill: [0x7890b8, 0x3c4450, 1.7],
  environment: 0.12,
  rim: 1.5,
  exposure: 1.5,
  lamps: 1,
};

const temple: IndoorRow = {
  ...crypt,
  fog: 0x0f2438,
  key: [0xa4c8f0, 1.15],
  fill: [0x6c98cc, 0x345a6a, 2.4],
};

/** Dust in candlelight. */
const reliquary: IndoorRow = { ...crypt, fog: 0x1e1b17, key: [0xece4d4, 1.05], fill: [0xa39c8e, 0x4a443c, 1.85] };

/** A green mist that begins at arm's length. */
const marsh: IndoorRow = {
  ...crypt,
  fog: 0x18302a,
  zenith: 0x30564e,
  air: [11, 100, 230],
  key: [0xa8d4c0, 1],
  fill: [0x74a494, 0x44645a, 1.9],
};

const rows = {
  crypt,
  /** Moonlight falls in, and lies in the dust. */
  hollowCrypt: {
    ...crypt,
    fog: 0x1c2a3c,
    air: [18, 95, 210],
    key: [0xa4bce4, 0.8],
    fill: [0x6884b4, 0x343c4c, 1.45],
  },
  bastion: { ...crypt, fog: 0x12302a, key: [0xc0dcd4, 1.2], fill: [0x78a49c, 0x44504a, 2] },
  temple: {
    ...temple,
    fog: 0x1d434e,
    air: [24, 155, 300],
    key: [0xd8e8e4, 1.1],
    fill: [0x7cb0bc, 0x3c5c58, 1.45],
  },
  sanctum: {
    ...crypt,
    fog: 0x1c2a2c,
    zenith: 0x080c16,
    air: [20, 110, 260],
    key: [0xb8b8d8, 1.3],
    fill: [0x80869c, 0x3c4048, 3.5],
  },
  /** Black marble, and what gold has left of its own light. */
  nythraxisCrypt: {
    ...crypt,
    fog: 0x10131f,
    air: [30, 160, 300],
    key: [0xb8b8cc, 1],
    fill: [0x747c9c, 0x3e3c46, 2.5],
  },
  /** Cold and clear: one sees from end to end of it, and what is marked on its floor. */
  nythraxis: {
    ...crypt,
    fog: 0x151a2a,
    air: [34, 170, 380],
    key: [0xd0d0dc, 1.2],
    fill: [0x848ca8, 0x464458, 2],
  },
  /** Late in the morning, for ever. */
  wildheart: {
    fog: 0xb4dcc0,
    zenith: 0x3c90bc,
    air: [46, 460, 1300],
    key: [0xffe0a4, 3.1],
    fill: [0xa4ccc4, 0x5c6038, 1.9],
    environment: 0.3,
    rim: 1,
    exposure: 0.95,
    lamps: 0.25,
    open: true,
    sunset: 0.08,
  },
  lastkeep: {
    ...crypt,
    fog: 0x1c0e0c,
    key: [0xf4c8b0, 1.2],
    fill: [0xa08880, 0x5c4a44, 2.6],
  },
  gaol: { ...crypt, fog: 0x10141c, key: [0x9cb4d4, 0.8], fill: [0x64788c, 0x343a44, 2.5] },
  jail: {
    ...crypt,
    fog: 0x16181b,
    key: [0xc8ccd0, 0.9],
    fill: [0x8a9098, 0x484848, 1.7],
  },
  dawnhold: {
    fog: 0xe4d4b4,
    air: [26, 110, 320],
    key: [0xffeccc, 1.7],
    fill: [0xe8e0d0, 0x94806c, 1.7],
    environment: 0.3,
    rim: 0.8,
    exposure: 1.15,
    lamps: 0.4,
  },
  /** Late sun through smoke. */
  arena: {
    fog: 0xd4b898,
    zenith: 0x5c7cac,
    air: [60, 420, 900],
    key: [0xffd8ac, 2.7],
    fill: [0x9cb0dc, 0x84684c, 1.7],
    environment: 0.3,
    rim: 1.1,
    exposure: 1,
    lamps: 0.45,
    open: true,
    sunset: 0.4,
  },
  /** On the bottom of a clear sea. */
  arena_drowned: {
    ...crypt,
    fog: 0x1c5078,
    zenith: 0x74c4dc,
    air: [34, 130, 420],
    key: [0xe4f4ff, 1.5],
    fill: [0x7ca8d0, 0x34485c, 1.6],
    environment: 0.2,
    exposure: 1.3,
    lamps: 0.6,
  },
  /** The last hour before sunset, whenever one fights. */
  battleground: {
    fog: 0xd8d4c0,
    zenith: 0x4c86c0,
    air: [60, 420, 1100],
    key: [0xffd8a4, 3],
    fill: [0xb4c4dc, 0x746c48, 1.8],
    environment: 0.3,
    rim: 1,
    exposure: 1.14,
    lamps: 0.35,
    open: true,
    sunset: 0.3,
  },
  devu_maze: {
    fog: 0x8c7088,
    zenith: 0x34406c,
    air: [40, 200, 500],
    key: [0xffb484, 1.5],
    fill: [0x8c90c0, 0x5c4c50, 1.7],
    environment: 0.35,
    rim: 1.1,
    exposure: 1.3,
    lamps: 0.9,
    open: true,
    sunset: 1,
  },
  delve_ossuary: reliquary,
  delve_bell: reliquary,
  delve_hall: reliquary,
  delve_finale: reliquary,
  delve_marsh: marsh,
  /** Cold light from high up, which the water throws back under the vault. */
  delve_marsh_apse: {
    ...marsh,
    fog: 0x1a3440,
    zenith: 0x3c6478,
    air: [30, 190, 400],
    key: [0xb8d8ec, 1.1],
    fill: [0x7898b0, 0x4c7080, 1.8],
  },
  /** Walled ground under the sky, such as the mazes. */
  yard: {
    ...crypt,
    fog: 0x8c98a0,
    air: [40, 160, 500],
    key: [0xffecd0, 1.8],
    fill: [0xa8b8cc, 0x6c6450, 1.6],
    open: true,
  },
} satisfies Record<InteriorVariant | 'hollowCrypt' | 'nythraxisCrypt' | 'gaol' | 'jail' | 'yard', IndoorRow>;

/** Halls that share a variant but not its light, by the dungeon. */
const ownLight: Partial<Record<string, keyof typeof rows>> = {
  hollow_crypt: 'hollowCrypt',
  nythraxis_crypt: 'nythraxisCrypt',
};

/** A place that many share, or the light of one floor of a rift. */
type IndoorPlace = keyof typeof rows | IndoorRow;

/** Null under the world's own sky. */
export function indoorPlaceAt({ x, y, z }: Pos): IndoorPlace | null {
  if (isInJail(x, z)) return 'jail';
  if (!isInstanceSpace(x) || spaceAt(x) === 'practicePitch') return null;
  const site = interiorSiteAt(x, z);
  if (!site) return spaceAt(x) === 'dungeon' || spaceAt(x) === 'delve' || spaceAt(x) === 'rift' ? 'crypt' : 'yard';
  const riftFloor = site.interior.dress?.riftFloor;
  if (riftFloor) return riftLight(riftFloor);
  const variant = variantFor(site.interior);
  return ownLight[site.interior.key] ?? (isGaol(variant, y) ? 'gaol' : variant);
}

const EASE = 1.4; // of the way, a second

/** What is shown now; it eases from one row to the next as one goes down a stair. */
export class IndoorLight {
  readonly fog = new Color();
  readonly zenith = new Color();
  readonly air = new Vector3();
  readonly key = new Color();
  readonly above = new Color();
  readonly below = new Color();
  /** Strengths of the key and the fill light; of the mirrored surroundings. */
  readonly strengths = new Vector3();
  /** Rim, exposure, lamps. */
  readonly tone = new Vector3();
  open = false;
  sunset: number | null = null;
  private readonly colour = new Color();
  private readonly vector = new Vector3();

  follow(place: IndoorPlace, dt: number, atOnce: boolean): void {
    const row: IndoorRow = typeof place === 'string' ? rows[place] : place;
    const share = atOnce ? 1 : 1 - Math.exp(-EASE * dt);
    const { colour, vector } = this;
    this.fog.lerp(colour.set(row.fog), share);
    this.zenith.lerp(colour.set(row.zenith ?? row.fog), share);
    this.air.lerp(vector.fromArray(row.air), share);
    this.key.lerp(colour.set(row.key[0]), share);
    this.above.lerp(colour.set(row.fill[0]), share);
    this.below.lerp(colour.set(row.fill[1]), share);
    this.strengths.lerp(vector.set(row.key[1], row.fill[2], row.environment), share);
    this.tone.lerp(vector.set(row.rim, row.exposure, row.lamps), share);
    this.open = row.open === true;
    this.sunset = row.sunset ?? null;
  }
}
