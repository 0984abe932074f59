// Thornhollow Fields, on the very ground that feet stand on.

import { Color, Group } from 'three';
import { bgFieldHeightLocal } from '../../../game/content/contests/field/ground';
import { bgFieldLights } from '../../../game/content/contests/field/lights';
import { paintField } from '../../../game/content/contests/field/paint';
import { bgFieldYards } from '../../../game/content/contests/field/places';
import { type FieldPost, fieldPosts } from '../../../game/content/contests/field/stones';
import type { TorchStyle } from '../../../game/content/instances/variants';
import { decorModels } from '../../../game/content/models/decor';
import { RUNE_MODELS } from '../../contests/fieldMarkerBodies';
import { buildBanners } from '../../dressing/castles/banners';
import { createStoneMaterial } from '../../dressing/castles/stonework';
import { loadDressingModels } from '../../dressing/dressingModels';
import { patchSightHole } from '../../dressing/merging/sightHole';
import { createDressingMaterial } from '../../dressing/town/townMaterials';
import { yieldToMain } from '../../pacing/gpuWorkQueue';
import type { BuiltInterior } from '../buildInterior';
import { drawAt } from '../dressings';
import { Fires } from '../fires';
import { KitPlacements } from '../kitPlacements';
import { ensureDungeonKit, loadPack } from '../moulds';
import { buildDecals } from './decals';
import { FieldMasonry } from './masonry';
import { buildFieldTufts } from './meadow';
import { buildBattlegroundTerrain, loadGroundPaints } from './paintedGround';
import { buildPlants, FIELD_PLANTS, propsOf } from './plants';

const LANTERN: TorchStyle = { flame: 0xffd88a, emissive: 0xff8a2c, light: 0xffb04a };
const GHOSTLIGHT: TorchStyle = { flame: 0xd8fff0, emissive: 0x4fc8a8, light: 0x9fd8c8 };
const TEAM_FIRES: readonly [TorchStyle, TorchStyle] = [
  { flame: 0xffc08a, emissive: 0xff3a1c, light: 0xff6a4a },
  { flame: 0xc8e4ff, emissive: 0x2a78ff, light: 0x5aa0ff },
];
const CLOTH = [0xa8322c, 0x2c5ca8];
const EMBLEM = 0xe8c468;
const BANNER_HOLE = 3; // yards
/** Moss at the foot of the stones. */
const STAIN = 0xa8b088;

const { headstone, graveCross, weaponRack, fallenStandard, brokenArms } = decorModels;
const SMALL = [headstone.url, graveCross.url, weaponRack.url, fallenStandard.url, brokenArms.url];

const loadFieldPlants = (): Promise<void> => loadDressingModels([...FIELD_PLANTS, ...SMALL]);

const ROWS_AT_ONCE = 24;

/** While one waits in the queue, a little at a time: what would else keep one waiting before the gates. */
export async function prepareField(): Promise<void> {
  await Promise.all([
    ensureDungeonKit(),
    loadPack('reliquary'),
    loadFieldPlants(),
    loadGroundPaints(),
    loadDressingModels(RUNE_MODELS),
  ]);
  while (!paintField(ROWS_AT_ONCE)) await yieldToMain();
}

/** A file that fails costs only what is made from it: nobody shall fight over a void. */
const orWithout = (name: string, load: Promise<unknown>): Promise<unknown> =>
  load.catch((error: unknown) => console.warn(`battleground: placement asset failed '${name}'`, error));

export async function buildBattlegroundField(lowGfx: boolean): Promise<BuiltInterior> {
  const [ground, decals] = await Promise.all([
    buildBattlegroundTerrain(),
    buildDecals(),
    orWithout('kit', ensureDungeonKit()),
    orWithout('reliquary', loadPack('reliquary')),
    loadFieldPlants(),
  ]);
  const masonry = new FieldMasonry();
  const cast = new KitPlacements(new Color(LANTERN.flame), [900, 901], () => 1);
  const fires = new Fires(lowGfx);
  for (const post of fieldPosts) furnish(post, cast, fires);
  for (const { x, y, z, color, intensity, range } of bgFieldLights) fires.light(x, y, z, color, intensity, range);
  hangLanterns(cast, fires);

  const meadow = buildFieldTufts(lowGfx);
  const stone = createStoneMaterial(0, STAIN, 1.9);
  const fittings = patchSightHole(createDressingMaterial('field-fittings'));
  const banners = ([0, 1] as const).map((side) => buildBanners(masonry.banners[side], CLOTH[side], EMBLEM));
  // The great one hangs before the camera of whoever guards the flag.
  for (const cloth of banners.flatMap(({ material }) => material)) patchSightHole(cloth, BANNER_HOLE);
  const group = new Group();
  group.name = 'interior:thornhollow_fields';
  group.add(
    ...ground,
    ...decals,
    ...masonry.stones.flatMap((pile) => pile.toMeshes(stone)),
    ...masonry.fittings.flatMap((pile) => pile.toMeshes(fittings)),
    ...banners,
    cast.build(),
    fires.build(),
    ...buildPlants(lowGfx),
    ...meadow.strips,
    ...litter(),
  );
  return { group, lights: fires.sites, hearths: fires.hearths, update: meadow.update };
}

function furnish({ kind, x, z, rot, r }: FieldPost, cast: KitPlacements, fires: Fires): void {
  const y = bgFieldHeightLocal(x, z);
  if (kind === 'brazier') {
    cast.add('infernal_brazier', x, y, z, rot, 0.8);
    fires.flame(x, y + 1.15, z, 1, TEAM_FIRES[z < 0 ? 0 : 1]);
  } else if (kind === 'lantern') {
    cast.add('post_lantern', x, y, z, rot, 1.3);
    fires.flame(x, y + 2.48, z, 0.4, LANTERN);
  } else if (kind === 'crates') {
    cast.add('crates_stacked', x, y, z, rot, 1.1 * r);
    cast.add('barrel_large', x + 0.9 * r, y, z + 0.7 * r, rot, 0.9);
  } else if (kind === 'statue') {
    cast.add('saint', x, y, z, 0.4, 1.75);
    cast.add('saint_head', x + 1.9, y, z - 1.5, 1.1, 0.9);
  }
}

/** Under the arches of the long wall, and on the stumps beside its western gap. */
function hangLanterns(cast: KitPlacements, fires: Fires): void {
  for (const side of [-1, 1]) {
    const turn = side < 0 ? 0 : Math.PI;
    const arch = { x: -13 * side, z: 56 * side };
    for (const flank of [-1, 1]) {
      const [x, z] = [arch.x + flank * 3.85, arch.z + 0.9 * side];
      cast.add('torch_mounted', x + 0.3 * flank, 3, z, turn + Math.PI, 1.3);
      fires.flame(x + 0.3 * flank, 3.95, z + 0.58 * side, 0.7, LANTERN);
    }
    for (const flank of [-1, 1]) {
      const [x, z] = [26 * side + flank * 4.4, 56 * side - 0.72 * side];
      cast.add('torch_mounted', x, 1.9, z, turn, 1.3);
      fires.flame(x, 2.85, z - 0.58 * side, 0.7, LANTERN);
    }
    const yard = bgFieldYards[side < 0 ? 0 : 1];
    for (const along of [-0.5, 0.5]) {
      const [x, z] = [yard.x + along * yard.hw, yard.z - 0.85 * yard.hd * side * -1];
      cast.add('shrine_candles', x, bgFieldHeightLocal(x, z), z, turn, 1.2);
      fires.flame(x, bgFieldHeightLocal(x, z) + 1.5, z, 0.45, GHOSTLIGHT);
    }
  }
}

/** Graves, racks along the keeps' walls, and what earlier fights have left. */
function litter() {
  const place = (x: number, z: number, rot: number, s = 1) => ({ x, y: bgFieldHeightLocal(x, z) - 0.03, z, rot, s });
  const graves = fieldPosts.filter(({ kind }) => kind === 'headstone');
  const crosses = graves.filter(({ x, z }) => drawAt(x, z) < 0.4);
  const both = (rows: [x: number, z: number, rot: number, s?: number][]) =>
    rows.flatMap(([x, z, rot, s]) => [place(x, z, rot, s), place(-x, -z, rot + Math.PI, s)]);
  const onGrave = ({ x, z, rot }: FieldPost) => place(x, z, rot + 0.2 * (drawAt(z, x) - 0.5), 1.25);
  return [
    ...propsOf(headstone.url, graves.filter((grave) => !crosses.includes(grave)).map(onGrave)),
    ...propsOf(graveCross.url, crosses.map(onGrave)),
    ...propsOf(
      weaponRack.url,
      both([
        [-15.4, -122, Math.PI / 2],
        [-15.4, -126, Math.PI / 2],
        [15.4, -120, -Math.PI / 2],
      ]),
    ),
    ...propsOf(
      fallenStandard.url,
      both([
        [-8, -27, 0.6],
        [19, -41, 2.2],
      ]),
    ),
    ...propsOf(
      brokenArms.url,
      both([
        [9, -22, 0.3],
        [-20, -48, 1.4],
        [4, -66, 2.6],
      ]),
    ),
  ];
}
