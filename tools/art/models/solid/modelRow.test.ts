import { getBounds, NodeIO } from '@gltf-transform/core';
import { expect, it } from 'vitest';
import { builtinWorld } from '../../../../src/game/content/builtinWorld';
import { decorModels } from '../../../../src/game/content/models/decor';
import { questPropModel } from '../../../../src/game/content/models/questObjects';
import { fnv1aHash, SeededRandom } from '../../../../src/game/content/shared/random';
import { placementShapes } from '../../../../src/game/content/towns/placements';
import { HUT_ITEM } from '../../../../src/game/sim/quests/huts';
import type { ArtRow } from '../../pipeline/artRow';
import { artOf } from '../../testArt';
import { rows as fenbridgeRows } from '../fenbridge/fenbridge';
import { rows as propRows } from '../props/props';
import { rows as farFindRows } from '../quest/farFinds';
import { rows as findRows } from '../quest/northernFinds';
import { rows as townRows } from '../town/town';
import { rows as valeRows } from '../vale/vale';
import { at } from './faces';
import { modelRow } from './modelRow';
import { iron, oak, stone } from './paints';
import type { SolidModel } from './solidModel';

const rows = [...townRows, ...propRows, ...valeRows];
/** The one is drawn as a prop, the other built by code. */
const WITHOUT_FILE = [HUT_ITEM, 'crypt_ritual_circle'];
const make = async (row: ArtRow) => row.make(new SeededRandom(fnv1aHash(row.path)));

it('has a model for all that the zones place', () => {
  const { props, groundObjects } = builtinWorld;
  const authored = [
    ...props.buildings,
    ...props.wells,
    ...props.stalls,
    ...props.fences,
    ...(props.benches ?? []),
    ...(props.walls ?? []),
  ];
  const asked = [
    ...authored.flatMap((prop) => prop.assetId ?? []),
    ...groundObjects.filter(({ itemId }) => !WITHOUT_FILE.includes(itemId)).map(({ itemId }) => questPropModel(itemId)),
  ];
  expect(
    asked.filter((path) => ![...rows, ...fenbridgeRows, ...findRows, ...farFindRows].some((row) => row.path === path)),
  ).toEqual([]);
});

it('builds every model with sound numbers, and decor to the box that its collider was measured in', async () => {
  for (const [path, made] of await artOf('town', 'props', 'vale', 'hedgewick')) {
    const root = (await new NodeIO().readBinary(await made())).getRoot();
    expect(
      root.listAccessors().every((accessor) => accessor.getArray()?.every(Number.isFinite)),
      path,
    ).toBe(true);
    const decor = Object.values(decorModels).find(({ url, flat }) => url === path && !flat);
    const { min, max } = getBounds(root.listScenes()[0]);
    for (const [axis, side] of decor?.size.entries() ?? []) expect(max[axis] - min[axis], path).toBeCloseTo(side, 2);
  }
});

it('makes walls and fences as long as they block the way where an author places one', async () => {
  const pieces = [...townRows, ...fenbridgeRows].filter(({ path }) => /(wing|fence)\.glb$/.test(path));
  expect(pieces).toHaveLength(3);
  for (const row of pieces) {
    const { min, max } = getBounds((await new NodeIO().readBinary(await make(row))).getRoot().listScenes()[0]);
    const assetId = row.path.replace('/models/props/', 'town/').replace('.glb', '');
    const placement = { assetId, x: 0, z: 0, rotY: 0, scale: 1, collide: true };
    const [hw, hd] = [0, 2].map((axis) => expect.closeTo((max[axis] - min[axis]) / 2, 2));
    expect(placementShapes(placement, 1)).toMatchObject([{ hw, hd }]);
  }
});

it('makes the same bytes every time', async () => {
  expect(await make(propRows[0])).toEqual(await make(propRows[0]));
});

it('leaves out the faces that lie inside another block, and only those', async () => {
  const studded = modelRow('/studded.glb', (model) => {
    const plain = { bevel: 0, jitter: 0 };
    model.box(at(0, 0, 0), [1, 1, 1], stone, plain);
    model.box(at(0, 0.4, 0.5), [0.2, 0.2, 0.2], stone, plain);
  });
  const [mesh] = (await new NodeIO().readBinary(await make(studded))).getRoot().listMeshes();
  // Five quads a block, but for the back of the stud.
  expect(mesh.listPrimitives()[0].getIndices()?.getCount()).toBe(9 * 6);
});

it('refuses to squash a model into a box that it was not drawn for', async () => {
  const cube = modelRow('/cube.glb', (model) => model.box(at(0, 0, 0), [1, 1, 1], stone, { jitter: 0 }), {
    size: [1, 2, 1],
  });
  await expect(make(cube)).rejects.toThrow('/cube.glb is drawn 1.00 x 1.00 x 1.00');
});

it('draws with the rest what is too small for a mesh of its own', async () => {
  const build = (model: SolidModel) => {
    model.box(at(0, 0, 0), [3, 3, 3], stone);
    model.box(at(2, 0, 0), [2, 2, 2], oak);
    model.box(at(0, 3, 0), [0.2, 0.2, 0.2], iron);
  };
  const meshesWith = async (leastMesh?: number) => {
    const root = (await new NodeIO().readBinary(await make(modelRow('/house.glb', build, { leastMesh })))).getRoot();
    return root.listMaterials().map((material) => material.getName());
  };
  expect(await meshesWith()).toEqual(['Stone', 'Wood', 'Metal']);
  expect(await meshesWith(4)).toEqual(['Stone', 'Wood']);
});
