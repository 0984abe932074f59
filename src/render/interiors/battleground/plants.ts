// What grows on the field, and the woods about it.

import type { Object3D } from 'three';
import { bgFieldHeightLocal } from '../../../game/content/contests/field/ground';
import { fieldGrowth } from '../../../game/content/contests/field/growth';
import { BG_FIELD_HALF_X, BG_FIELD_HALF_Z } from '../../../game/content/contests/field/places';
import { decorModels } from '../../../game/content/models/decor';
import { hash01 } from '../../../game/content/shared/noise';
import { FULL_TURN, lerp } from '../../../game/content/shared/numbers';
import { tryBuilding } from '../../dressing/dressingModels';
import { instancePlants } from '../../dressing/plantTemplates';
import { propBatch } from '../../dressing/propAssets';
import type { PropPlacement } from '../../dressing/zoneFeature';
import { rimHeight, WOODS } from './paintedGround';

const foliage = (name: string) => `/models/foliage/${name}.glb`;
const THORNS = [1, 2, 3].map((k) => foliage(`twisted_${k}`));
const DEADWOOD = [1, 2, 3].map((k) => foliage(`dead_${k}`));
const ROCKS = [1, 2, 3].map((k) => foliage(`rock_${k}`));
const WOODLAND = [foliage('oak_1'), foliage('pine_2'), foliage('oak_3'), foliage('pine_1')];
const BUSH = foliage('bush_1');
const SHRUBS = [decorModels.bramble.url, decorModels.gorse.url];

export const FIELD_PLANTS = [...THORNS, ...DEADWOOD, ...ROCKS, ...WOODLAND, BUSH, ...SHRUBS];

/** A model that never came costs only itself. */
export const propsOf = (url: string, placements: readonly PropPlacement[]): Object3D[] =>
  tryBuilding(() => propBatch(url, placements)) ?? [];

/** Hawthorn: some are in flower. */
const THORN_LEAVES = [0x7d9450, 0x6c8848, 0x8a9c58, 0xe4d8cc];
const OAK_LEAVES = [0x7f9a46, 0x6f8c40, 0x93a24c, 0xb09a48];
const PINE_NEEDLES = [0x5e7f58, 0x54745a, 0x688a5c];
const ROCK = 0xb4ae9e;

const SEED = 8812;
const draw = (x: number, z: number, salt: number) => hash01(x, z, SEED + salt);
const pick = <Choice>(choices: readonly Choice[], share: number) => choices[Math.floor(share * choices.length)];

function standing(): Object3D[] {
  const groups = new Map<string, PropPlacement[]>([...THORNS, ...DEADWOOD, ...ROCKS].map((url) => [url, []]));
  for (const { kind, x, z, rot, scale, variant } of fieldGrowth()) {
    const y = bgFieldHeightLocal(x, z) - (kind === 'boulder' ? 0.1 * scale : 0.12);
    const [urls, tint] =
      kind === 'thorn' ? [THORNS, pick(THORN_LEAVES, draw(x, z, 1))] : kind === 'deadwood' ? [DEADWOOD] : [ROCKS, ROCK];
    groups.get(urls[variant])?.push({ x, y, z, rot, s: scale, tint });
  }
  return [...groups].flatMap(([url, placements]) =>
    instancePlants(url, placements, { wind: !ROCKS.includes(url), bark: ROCKS.includes(url) ? ROCK : 0x9c8c7c }),
  );
}

/** Its shadows would fall where nobody walks. */
const unshaded = (mesh: Object3D): Object3D => Object.assign(mesh, { castShadow: false });

const INNER_X = BG_FIELD_HALF_X - 1;
const INNER_Z = BG_FIELD_HALF_Z - 1;

/** Along the edge of the field, `out` yards beyond it. */
function* edge(step: number, out: number): Generator<{ x: number; z: number }> {
  const [halfX, halfZ] = [INNER_X + out, INNER_Z + out];
  for (let x = -halfX; x < halfX; x += step) for (const side of [-1, 1]) yield { x: x * side, z: halfZ * side };
  for (let z = -halfZ; z < halfZ; z += step) for (const side of [-1, 1]) yield { x: halfX * side, z: -z * side };
}

/** Nobody gets through here, and one sees why. */
function thicket(lowGfx: boolean): Object3D[] {
  const bushes: PropPlacement[] = [];
  const shrubs: PropPlacement[][] = SHRUBS.map(() => []);
  const place = (x: number, z: number, s: number, tint?: number): PropPlacement => ({
    x,
    y: rimHeight(x, z) - 0.15,
    z,
    rot: draw(x, z, 12) * FULL_TURN,
    s,
    tint,
  });
  for (const [row, out] of [0.9, 3.4].entries()) {
    for (const { x, z } of edge((lowGfx ? 3 : 2.4) + 0.8 * row, out)) {
      const at = { x: x + 1.3 * (draw(x, z, 10) - 0.5), z: z + 1.3 * (draw(x, z, 11) - 0.5) };
      const kind = draw(x, z, 13);
      if (row === 0 && kind < 0.4) shrubs[kind < 0.28 ? 0 : 1].push(place(at.x, at.z, lerp(1, 1.5, draw(x, z, 14))));
      else
        bushes.push(place(at.x, at.z, lerp(1.5, 2.5, draw(x, z, 14)), pick(THORN_LEAVES.slice(0, 3), draw(x, z, 15))));
    }
  }
  return [...instancePlants(BUSH, bushes, { wind: true }), ...SHRUBS.flatMap((url, k) => propsOf(url, shrubs[k]))];
}

/** Half of them lie behind the camera, so north and south are drawn apart. Behind the third row one sees only crowns. */
function woods(lowGfx: boolean): Object3D[] {
  const halves = [-1, 1].map(() => WOODLAND.map((): PropPlacement[] => []));
  const rows = lowGfx ? [8, 24] : [7, 17, 31, 52];
  for (const [row, out] of rows.entries()) {
    for (const { x, z } of edge((lowGfx ? 14 : 10.5) + 2.5 * row, out)) {
      const at = { x: x + 6 * (draw(x, z, 20) - 0.5), z: z + 6 * (draw(x, z, 21) - 0.5) };
      if (Math.abs(at.x) > BG_FIELD_HALF_X + WOODS - 3 || Math.abs(at.z) > BG_FIELD_HALF_Z + WOODS - 3) continue;
      const species = Math.floor(draw(x, z, 22) * WOODLAND.length);
      const leaves = WOODLAND[species].includes('oak') ? OAK_LEAVES : PINE_NEEDLES;
      halves[z < 0 ? 0 : 1][species].push({
        ...at,
        y: rimHeight(at.x, at.z) - 0.4,
        rot: draw(x, z, 23) * FULL_TURN,
        s: lerp(1.25, 1.9, draw(x, z, 24)) + 0.14 * row,
        tint: pick(leaves, draw(x, z, 25)),
      });
    }
  }
  return halves.flatMap((groups) => WOODLAND.flatMap((url, k) => instancePlants(url, groups[k], { wind: true })));
}

export const buildPlants = (lowGfx: boolean): Object3D[] => [
  ...standing(),
  ...thicket(lowGfx).map(unshaded),
  ...woods(lowGfx).map(unshaded),
];
