// How the trees and rocks that the rules know of look. All chance comes from the place, so everyone sees the same wood.
import { Color } from 'three';
import { resourceNodesOf } from '../../../game/content/professions/worldNodes';
import { fractalNoise, hash01 } from '../../../game/content/shared/noise';
import { clamp01 } from '../../../game/content/shared/numbers';
import { biomeLooks } from '../../../game/content/terrain/biomes';
import { type ScatterItem, scatterInBounds } from '../../../game/content/terrain/growth/scatter';
import { terrainHeight } from '../../../game/content/terrain/lattice';
import type { TreeSpecies } from '../../../game/content/zones/place';
import type { BiomeId, Bounds } from '../../../game/content/zones/zoneDef';
import { Plant, type Rise } from './plant';

type Species = [model: TreeSpecies['model'], leaves: number, oddOneOut?: number];
const VALE_TREES: Record<'tree' | 'tree2', Species> = { tree: ['oak', 0x8ba944, 0xc4a847], tree2: ['pine', 0x739a66] };
const TREES: Partial<Record<BiomeId, typeof VALE_TREES>> = {
  marsh: { tree: ['dead', 0xffffff], tree2: ['twisted', 0x5c6b4c] },
  peaks: { tree: ['pine', 0x3f6258], tree2: ['pine', 0x55756c] },
  beach: { tree: ['twisted', 0x9cae84], tree2: ['dead', 0xffffff] },
  desert: { tree: ['dead', 0xffffff], tree2: ['twisted', 0x9c9c58] },
  volcano: { tree: ['dead', 0xffffff], tree2: ['dead', 0xffffff] },
  cave: { tree: ['dead', 0xffffff], tree2: ['twisted', 0x55654e] },
  dusk: { tree: ['twisted', 0xa77fa6], tree2: ['oak', 0x639078] },
  ember: { tree: ['pine', 0x5c9450], tree2: ['dead', 0xffffff] },
  frost: { tree: ['pine', 0xc4dce4], tree2: ['dead', 0xffffff] },
  amber: { tree: ['oak', 0xd8a43e], tree2: ['oak', 0xcf7a36, 0xb5482f] },
  fen: { tree: ['oak', 0x7fa35a], tree2: ['twisted', 0x8fae66] },
  night: { tree: ['twisted', 0x7f86c4], tree2: ['oak', 0x57848c] },
  haunt: { tree: ['twisted', 0x56625a], tree2: ['dead', 0xffffff] },
  jungle: { tree: ['twisted', 0x62a848], tree2: ['oak', 0x559e44] },
  garden: { tree: ['oak', 0x84b84e, 0xf0b8cc], tree2: ['pine', 0x66995c] },
  gale: { tree: ['twisted', 0x8aa058], tree2: ['pine', 0x6c8c64] },
};
/** On bark and rock: soaked in the marsh, cold in the mountains. */
export const SOLID_TINTS: Partial<Record<BiomeId, number>> = {
  marsh: 0xaab4a8,
  peaks: 0xccdcec,
  dusk: 0xd0c0e8,
  ember: 0x8c7470,
  frost: 0xd0e4ff,
  night: 0xb8c0f0,
  haunt: 0x78847c,
};
/** Where rocks are of another stone, and its tint. */
const CINDERS: Partial<Record<BiomeId, number>> = { ember: 0x6a5c60, volcano: 0x6a5c60 };
const ODD_SHARE = 0.12; // one oak in eight is early in autumn

const leaves = new Color();
const solid = new Color();
const scratch = new Color();
const hsl = { h: 0, s: 0, l: 0 };

/** Every tree differs a little; whole groves lean toward yellow or blue. */
function varyLeaves(hex: number, x: number, z: number): void {
  const { h, s, l } = leaves.setHex(hex).getHSL(hsl);
  const grove = fractalNoise(x * 0.02, z * 0.02, 77, 2) - 0.5;
  const vary = (salt: number, span: number) => (hash01(x, z, salt) - 0.5) * span;
  leaves.setHSL(h + vary(1, 0.05) - grove * 0.07, clamp01(s * (1 + vary(2, 0.25))), l * (1 + vary(3, 0.28)));
}

/** Where wood is gathered stands a young tree with copper leaves. The node's own model is the work at its foot. */
const IRONBARK: TreeSpecies = { model: 'oak', leaves: 0xc98a3c, bark: 1.25 };

export function ironbarksIn({ minX, maxX, minZ, maxZ }: Bounds): ScatterItem[] {
  return resourceNodesOf()
    .filter(({ type, pos: { x, z } }) => type === 'wood' && x >= minX && x < maxX && z >= minZ && z < maxZ)
    .map(({ pos }) => ({ ...pos, kind: 'tree', scale: 0.62, variant: 0, biome: 'vale', species: IRONBARK }));
}

/** Of what an author has planted: as its kind looks in that land, else as in the vale, else like the grass there. */
export function plantedLeaves(model: string, biome: BiomeId): number {
  const own = Object.values(TREES[biome] ?? VALE_TREES).find(([kind]) => kind === model);
  const usual = Object.values(VALE_TREES).find(([kind]) => kind === model);
  return (own ?? usual)?.[1] ?? biomeLooks[biome].grass;
}

export function growPlant(
  { kind, x, z, scale, variant, biome, species }: ScatterItem,
  ground: number,
  lean: boolean,
  rise?: Rise,
): Plant {
  const look = { turn: variant * 2.1 + hash01(x, z, 11) * 2 * Math.PI, stretch: 1, leaves, solid };
  solid.setScalar(0.9 + 0.2 * hash01(x, z, 4));
  solid.multiply(scratch.setHex(SOLID_TINTS[biome] ?? 0xffffff));
  if (kind === 'rock') {
    const cinder = CINDERS[biome];
    if (cinder) solid.setHex(cinder).multiplyScalar(0.8 + 0.4 * hash01(x, z, 4));
    const model = `${cinder ? 'cinder' : 'rock'}_${variant + 1}`;
    return new Plant(model, 'rock', x, ground - 0.1 * scale, z, scale, { ...look, rise });
  }

  const [model, usual, odd]: Species = species
    ? [species.model, species.leaves ?? 0xffffff]
    : (TREES[biome] ?? VALE_TREES)[kind];
  solid.multiplyScalar(species?.bark ?? 1);
  varyLeaves(odd && hash01(x, z, 71) < ODD_SHARE ? odd : usual, x, z);
  look.stretch = 1 + (hash01(x, z, 31) - 0.5) * 0.18;
  const reach = hash01(x, z, 91) < (lean ? 0.42 : 0.5) ? 'core' : 'fill';
  return new Plant(`${model}_${variant + 1}`, reach, x, ground - 0.15 * scale, z, scale, look);
}

/** Its foot is flat: upright on a slope it would hang in the air by half. */
function riseUnder({ x, z, scale }: ScatterItem, seed: number): Rise {
  const height = (dx: number, dz: number) => terrainHeight(x + dx * scale, z + dz * scale, seed);
  return [(height(1, 0) - height(-1, 0)) / (2 * scale), (height(0, 1) - height(0, -1)) / (2 * scale)];
}

export function buildTreeInstances(seed: number, area: Bounds, lean: boolean): Plant[] {
  return [...scatterInBounds(seed, area), ...ironbarksIn(area)].map((item) =>
    growPlant(
      item,
      terrainHeight(item.x, item.z, seed),
      lean,
      item.kind === 'rock' ? riseUnder(item, seed) : undefined,
    ),
  );
}
