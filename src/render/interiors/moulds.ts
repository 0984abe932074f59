// The pieces that halls and rooms are put together from. The files come with the first interior and stay for the next.

import { type Material, MeshStandardMaterial, type Object3D } from 'three';
import { mergeGeometries } from 'three/addons/utils/BufferGeometryUtils.js';
import { loadGltf, releaseGltf } from '../assets/loaders';
import { bakeTemplatePieces, groupedBy, isGlowing } from '../dressing/zoneFeature';

/** Relief is laid over stone only; what glows is drawn without light. */
export type Stuff = 'stone' | 'plain' | 'glow';

export interface Mould {
  stuff: Stuff;
  /** A flame takes the colour of the place's fires, embers keep theirs. */
  burns: boolean;
  positions: Float32Array;
  normals: Float32Array;
  /** Linear, three a corner. */
  colours: Float32Array;
  indices: ArrayLike<number>;
}

const PACKS = {
  kit: '/models/dungeon/kit.glb',
  keep: '/models/dungeon/keep_pieces.glb',
  marsh: '/models/dungeon/marsh.glb',
  reliquary: '/models/dungeon/reliquary.glb',
  drownedLitany: '/models/dungeon/drowned_litany.glb',
  wildheart: '/models/dungeon/wildheart.glb',
  gravewyrmSanctum: '/models/dungeon/gravewyrm_sanctum.glb',
  drownedTemple: '/models/dungeon/drowned_temple.glb',
  sunkenBastion: '/models/dungeon/sunken_bastion.glb',
  hollowCrypt: '/models/dungeon/hollow_crypt.glb',
  nythraxisCrypt: '/models/dungeon/nythraxis_crypt.glb',
  nythraxisBossArena: '/models/dungeon/nythraxis_boss_arena.glb',
  drownedCourt: '/models/dungeon/drowned_court.glb',
  devuMaze: '/models/dungeon/devu_maze.glb',
  riftWorks: '/models/rift/works.glb',
  frost: '/models/rift/frost.glb',
  ember: '/models/rift/ember.glb',
  venom: '/models/rift/venom.glb',
  bone: '/models/rift/bone.glb',
  brute: '/models/rift/brute.glb',
  void: '/models/rift/void.glb',
  storm: '/models/rift/storm.glb',
  tide: '/models/rift/tide.glb',
};
export type Pack = keyof typeof PACKS;

const moulds = new Map<string, Mould[]>();
const loads = new Map<Pack, Promise<void>>();

export function mouldsOf(kind: string): readonly Mould[] | undefined {
  return moulds.get(kind);
}

/** A piece made from others, for who wants it in a colour that no tint gives. */
export function addMould(kind: string, pieces: Mould[]): void {
  moulds.set(kind, pieces);
}

export function loadPack(pack: Pack): Promise<void> {
  let load = loads.get(pack);
  if (!load) {
    load = readPack(PACKS[pack]).catch((error: unknown) => {
      loads.delete(pack);
      throw error;
    });
    loads.set(pack, load);
  }
  return load;
}

/** What every hall is built from. */
export const ensureDungeonKit = (): Promise<void> => loadPack('kit');

async function readPack(url: string): Promise<void> {
  const { scene } = await loadGltf(url);
  scene.updateMatrixWorld(true);
  for (const kind of scene.children) moulds.set(kind.name, mergeKitModules(kind.name, kind));
  releaseGltf(url);
}

function stuffOf({ name }: Material, glows: boolean): Stuff {
  if (glows) return 'glow';
  return /stone|rock|plaster/i.test(name) ? 'stone' : 'plain';
}

/** All of a piece that is poured alike becomes one mould. */
export function mergeKitModules(name: string, model: Object3D): Mould[] {
  const alike = groupedBy(bakeTemplatePieces(model), ({ geometry, material }) => {
    const glows = isGlowing(material);
    // What glows says its colour in the material.
    if (glows && material instanceof MeshStandardMaterial && material.emissive.getHex() > 0) {
      const colours = geometry.attributes.color.array;
      for (let i = 0; i < colours.length; i += 3) material.emissive.toArray(colours, i);
    }
    return `${stuffOf(material, glows)} ${material.name === 'flame'}`;
  });
  if (alike.size === 0) throw new Error(`dungeon module has no meshes: ${name}`);
  return [...alike].map(([key, pieces]) => {
    const geometry = mergeGeometries(pieces.map((piece) => piece.geometry));
    if (!geometry) throw new Error(`dungeon module merge failed: ${name}`);
    const [stuff, burns] = key.split(' ');
    const { position, normal, color } = geometry.attributes;
    return {
      stuff: stuff as Stuff,
      burns: burns === 'true',
      positions: position.array as Float32Array,
      normals: normal.array as Float32Array,
      colours: color.array as Float32Array,
      indices: geometry.index?.array ?? [],
    };
  });
}
