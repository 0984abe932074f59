import { createCanvas } from '@napi-rs/canvas';
import {
  Box3,
  type BufferAttribute,
  type BufferGeometry,
  Color,
  type Material,
  Matrix4,
  type Mesh,
  type MeshBasicMaterial,
  type MeshStandardMaterial,
  type Object3D,
  Vector3,
} from 'three';
import { beforeAll, expect, test, vi } from 'vitest';
import { kal7MobFallbackKeys, kal7MobNameRules } from '../../game/content/kal7/visualKeys';
import { lookNodeList, sanitizeAppearance } from '../../game/content/models/appearance';
import {
  armorSetList,
  BODY_SLOTS,
  beardList,
  browsList,
  earringsList,
  earsList,
  eyeShapeList,
  GENDERS,
  gownList,
  hairList,
  mouthList,
} from '../../game/content/models/bodyParts';
import { mobFamilyVisualKeys, mobTemplateVisualKeys } from '../../game/content/models/visualKeys';
import { weaponModelUrl } from '../../game/content/models/weaponModels';
import { normalizeArmorSet } from '../../game/content/models/worn';
import { testWorld } from '../../game/sim/world/testWorld';
import { EntityView } from '../entityView';
import { kal7CreatureBodies } from '../kal7/creatures';
import { kal7HeroBodies } from '../kal7/heroes';
import { programKeysUnder } from '../pacing/programKeys';
import { BodyEffects } from '../vfx/bodyEffects';
import type { Recipes } from '../vfx/recipes';
import { assembleCharacterModel, type ModularVariant, variantOf } from './assembly';
import { CharacterVisual, createEntityVisual } from './characterVisual';
import { addVisualDefinitions, hasVisualDefinition, MODULAR_BODY_URL, visualDefinitions } from './definitionTable';
import { bodyMeshesOf } from './farMesh';
import { loadFarMesh, loadVisualDefinition } from './loadedVisual';
import { lookMeshOf } from './lookBody';
import { storedModel } from './modelStore';
import { createMotionState } from './motion/motionState';
import { findNode, meshesOf } from './skinning';
import { tintedMaterials } from './surfaces/materials';
import { storeAllBodies } from './testBodies';
import { buildWeaponVfxPrewarmHost } from './weaponSkins/weaponSkinVfx';
import { weaponHoldersOf } from './weapons';

beforeAll(storeAllBodies);

// A page plays one game, and in the other one classes have poses of their own. All of them must stand.
const kal7Heroes = Object.entries(kal7HeroBodies()).map(([key, def]) => [`kal7_${key}`, def]);
addVisualDefinitions({ ...kal7CreatureBodies, ...Object.fromEntries(kal7Heroes) });

const IMBUE = { name: '', kind: 'imbue', value: 0, duration: 9, remaining: 9, school: 'nature', sourceId: 0 } as const;

const hero = (app: object = {}) =>
  new CharacterVisual('player_warrior_modular', 0xffffff, 0, null, null, null, {
    app: sanitizeAppearance(app),
    worn: {},
  });
const part = (visual: CharacterVisual, name: string) =>
  visual.model.getObjectByName(name) as Mesh<never, MeshStandardMaterial>;
const clipNamesIn = (value: unknown): string[] =>
  typeof value === 'string' ? [value] : Object.values(value ?? {}).flatMap(clipNamesIn);

test('every key has a body that stands on its feet, within its budget, with the clips it names', () => {
  const named = [
    ...Object.values(mobTemplateVisualKeys),
    ...Object.values(mobFamilyVisualKeys),
    ...kal7MobFallbackKeys,
    ...kal7MobNameRules.flatMap(([, keys]) => keys),
  ];
  expect(named.filter((key) => !hasVisualDefinition(key))).toEqual([]);

  const faults = Object.keys(visualDefinitions).flatMap((key) => {
    const { def, clips, yOffset } = loadVisualDefinition(key);
    const meshes = def.modular ? [] : bodyMeshesOf(assembleCharacterModel({ ...def, attach: [] }));
    const triangles = meshes.reduce((sum, { geometry }) => sum + (geometry.index?.count ?? 0) / 3, 0);
    const farTriangles = (loadFarMesh(key)?.geo.index?.count ?? 0) / 3;
    const lacking = clipNamesIn(def.clips).filter((name) => !clips.has(name));
    return [
      ...lacking.map((name) => `${key} lacks ${name}`),
      ...(triangles > 10_000 ? [`${key} has ${triangles} triangles`] : []),
      ...(farTriangles > 0.6 * triangles || farTriangles < 0.05 * triangles ? [`${key} has ${farTriangles} afar`] : []),
      ...(!def.hover && Math.abs(yOffset) > 0.02 ? [`${key} stands ${yOffset.toFixed(3)} off the ground`] : []),
    ];
  });
  expect(faults).toEqual([]);
});

test('the modular body has every node that a look can ask for', () => {
  const { scene } = storedModel(MODULAR_BODY_URL);
  const options = {
    hair: hairList,
    beard: beardList,
    brows: browsList,
    eyeShape: eyeShapeList,
    ears: earsList,
    mouth: mouthList,
    earrings: earringsList,
  };
  const ranks = Object.fromEntries(BODY_SLOTS.map((slot) => [slot, 'epic' as const]));
  const nodes = GENDERS.flatMap((gender) => [
    ...Object.entries(options).flatMap(([field, ids]) =>
      ids.flatMap((id) => lookNodeList(sanitizeAppearance({ gender, lashes: true, [field]: id }))),
    ),
    ...armorSetList.flatMap((set) =>
      lookNodeList(sanitizeAppearance({ gender }), { ...normalizeArmorSet(set), ranks }),
    ),
    ...gownList.flatMap((chest) => lookNodeList(sanitizeAppearance({ gender }), { chest })),
  ]);
  expect(nodes.filter((name) => !scene.children.some((node) => node.name === name))).toEqual([]);
});

test('a look is one mesh; looks share their variant and equal colours their material; a slider moves only its own face', () => {
  const [one, twin, dark] = [hero(), hero(), hero({ skinLight: 0.3, lipstick: 'plum', outfit: 'royal' })];
  const bodyOf = ({ model }: CharacterVisual) =>
    lookMeshOf(model) as unknown as Mesh<BufferGeometry, MeshStandardMaterial>;
  expect(bodyMeshesOf(one.model)).toEqual([bodyOf(one)]);
  expect(new Set([one, twin, dark].map(({ model }) => variantOf(model))).size).toBe(1);
  expect(bodyOf(twin).material).toBe(bodyOf(one).material);

  const { paints } = (variantOf(one.model) as ModularVariant).body;
  const red = (visual: CharacterVisual, lips: boolean) => {
    const place = paints.findIndex((paint) => paint.source.name === 'mod_skin' && paint.lips === lips);
    return bodyOf(visual).material.userData.lookPaint[place * 4];
  };
  expect(red(dark, false)).toBeLessThan(red(one, false));
  expect(red(dark, true)).toBeCloseTo(new Color(0x7a3b5e).r);

  one.applyModularSliders(sanitizeAppearance({ face: { chin: 1 } }));
  const places = (visual: CharacterVisual) => bodyOf(visual).geometry.attributes.position.array;
  const moved = places(one).filter((value, i) => value !== places(twin)[i]).length;
  expect([moved > 0, moved < places(one).length / 10]).toEqual([true, true]);
  expect(places(dark)).toEqual(places(twin));
});

test('stubble is painted after the body is shown, and lies on the face only', async () => {
  const shaven = hero({ hair: 'bald' });
  const shorn = hero({ hair: 'crop', beard: 'short', blush: 'rose' });
  const decalsOf = ({ model }: CharacterVisual) => meshesOf(model).filter(({ userData }) => userData.decal);
  expect([decalsOf(shaven).length, decalsOf(shorn).length]).toEqual([0, 0]);
  await shorn.facePainted;
  expect(decalsOf(shorn).map(({ name }) => name)).toEqual(['ModStubbleDecal', 'ModMakeupDecal']);
  for (const { geometry } of decalsOf(shorn)) {
    const { min, max } = new Box3().setFromBufferAttribute(geometry.attributes.position as BufferAttribute);
    expect([min.y > 1.4, max.y < 1.81]).toEqual([true, true]);
  }
  expect(decalsOf(hero({ hair: 'crop', beard: 'short' }))).toHaveLength(1); // painted already
});

test('a body follows weapons by itself, and says when armour or a form calls for another', () => {
  const { player } = testWorld({ playerClass: 'warrior' });
  player.modularAppearance = sanitizeAppearance();
  const visual = createEntityVisual(player) as CharacterVisual;
  const places = () =>
    weaponHoldersOf(visual.model)
      .map(({ parent }) => parent?.name)
      .sort();
  expect(visual.key).toBe('player_warrior_modular');

  player.offhandItemId = 'rusty_dagger';
  visual.syncEntity(player);
  expect(places()).toEqual(['handslotl', 'handslotr']);
  visual.update(0.1, createMotionState(), true);
  player.weaponStowed = true;
  visual.syncEntity(player);
  expect(places()).toEqual(['handslotl', 'handslotr']);
  visual.update(0.4, createMotionState(), true);
  expect([places(), visual.fits(player)]).toEqual([['stow_hipl', 'stow_hipr'], true]);

  player.equippedItems.helmet = 'any_helm';
  expect(visual.fits(player)).toBe(false);
  player.helmHidden = true;
  expect(visual.fits(player)).toBe(true);
  player.auras.push({ ...player.auras[0], kind: 'polymorph' });
  expect([visual.fits(player), createEntityVisual(player)?.key]).toEqual([false, 'form_sheep']);
});

test('200 creatures come and go without leaving a material, a claim or a skeleton behind', () => {
  const claimed = () => tintedMaterials.size - tintedMaterials.idleSize;
  const claimedBefore = claimed();
  const keys = ['mob_wolf', 'mob_boar', 'mob_bandit', 'skel_warrior'];
  const crowd = Array.from({ length: 200 }, (_, i) => new CharacterVisual(keys[i % 4], 0x101010 * (i % 4)));
  const materials = () =>
    new Set(crowd.flatMap(({ model }) => meshesOf(model).map(({ material }) => material as Material)));
  const shared = materials();
  expect(shared.size).toBe(5); // the skeleton's eyes glow

  for (const visual of crowd) visual.setGhost(true);
  const ghostly = [...materials()].map((material) => vi.spyOn(material, 'dispose'));
  for (const visual of crowd) visual.dispose();
  expect(ghostly.every(({ mock }) => mock.calls.length === 1)).toBe(true);
  expect([claimed(), materials()]).toEqual([claimedBefore, shared]);
  expect(
    crowd
      .flatMap(({ model }) => meshesOf(model))
      .some((mesh) => 'skeleton' in mesh && (mesh.skeleton as { boneTexture: unknown }).boneTexture),
  ).toBe(false);
});

test('a ghost waits for its programs, and a late answer to an older question changes nothing', () => {
  const visual = new CharacterVisual('mob_wolf', 0x808080);
  const answers: (() => void)[] = [];
  const seeThrough = () => part(visual, 'body').material.transparent;
  visual.setCompileGate((_, done) => answers.push(done));
  visual.setGhost(true);
  visual.setGhost(false);
  answers[0]();
  expect(seeThrough()).toBe(false);
  visual.setGhost(true);
  visual.setAuraGlow(0xffffff, 0.5);
  expect(seeThrough()).toBe(false);
  answers[1]();
  expect(seeThrough()).toBe(true);
  visual.setSkin(1);
  expect(seeThrough()).toBe(true);
});

test.each([
  ['plain', () => new CharacterVisual('npc_aldric', 0)],
  ['modular', hero],
])('a %s far mesh has the size of the body it stands in for', (_, make) => {
  const visual = make();
  visual.setFar(true);
  const far = visual.root.getObjectByName('character_far_mesh') as Mesh;
  const { min, max } = new Box3().setFromObject(far);
  expect([min.y, max.y]).toEqual([expect.closeTo(0, 1), expect.closeTo(1.9, 0)]);
  expect(far.material).toHaveLength(far.geometry.groups.length);
});

test('at the moment of its blow every fighter reaches beyond where it stands', () => {
  const fighters = Object.keys(visualDefinitions).filter((key) => !key.startsWith('npc_'));
  for (const { key, outline, strikeReaches } of fighters.map(loadVisualDefinition))
    for (const [clip, reach] of strikeReaches) expect.soft(reach, `${key}: ${clip}`).toBeGreaterThan(outline.front);
});

test('a weapon that glows lends its light to the world, and finds its programs made ready', async () => {
  vi.stubGlobal('document', { createElement: () => createCanvas(4, 4) });
  const visual = new CharacterVisual('player_warrior', 0xffffff, 0, 'worn_sword');
  const lit = new Set<Object3D>();
  visual.setWeaponVfxPixelScale(720);
  visual.setLights({ adopt: (light) => lit.add(light), releaseAllIn: (light) => lit.delete(light) });
  for (const { material } of meshesOf(storedModel(weaponModelUrl('cinderbrand')).scene))
    Object.assign((material as MeshStandardMaterial).map ?? {}, { image: createCanvas(4, 4) });
  visual.setWeaponSkin('cinderbrand');
  await visual.weaponLit;
  const [holder] = weaponHoldersOf(visual.model);
  const host = buildWeaponVfxPrewarmHost('cinderbrand');
  expect(programKeysUnder(host.group).sort()).toEqual(programKeysUnder(holder).sort());
  expect(lit.size).toBe(1);
  visual.setWeaponSkin(null);
  expect(lit.size).toBe(0);
  vi.unstubAllGlobals();
});

test('a weapon of stone is wrapped in it, a poisoned one in a coat that ends at the grip', () => {
  const visual = new CharacterVisual('player_warrior', 0xffffff, 0, 'worn_sword');
  const view = Object.assign(new EntityView(testWorld({ playerClass: 'shaman' }).player), { distance: 99 });
  const effects = new BodyEffects({} as Recipes, { entities: new Map() }, { at: () => 'grass' });
  const wrapped = (...ids: string[]) => {
    view.entity.auras = ids.map((id) => ({ ...IMBUE, id }));
    effects.sync(view, visual, 0);
    const meshes = meshesOf(visual.root).filter(({ userData }) => userData.weaponVfxMesh) as Mesh<
      BufferGeometry,
      MeshBasicMaterial
    >[];
    return meshes.map(({ geometry, material }) =>
      'flatShading' in material ? 'stone' : geometry.attributes.color?.itemSize === 4 ? 'poison' : 'glow',
    );
  };
  expect(wrapped('rockbiter_weapon').length).toBeGreaterThan(3);
  expect(new Set(wrapped('rockbiter_weapon'))).toEqual(new Set(['stone']));
  expect(new Set(wrapped('flametongue_weapon'))).toEqual(new Set(['glow']));
  expect(new Set(wrapped('deadly_poison'))).toEqual(new Set(['poison']));
  expect(wrapped()).toEqual([]);
});

test('for a shot a bow is turned upright, and points where its owner does', async () => {
  const visual = new CharacterVisual('player_hunter', 0xffffff);
  visual.setWeaponSkin('fletcher_s_guild_bow');
  await visual.weaponLit;
  visual.root.rotation.y = 1;
  const motion = createMotionState();
  visual.update(0, motion, true);
  visual.playAttack('auto_shot');
  for (let step = 0; step < 6; step++) visual.update(0.05, motion, true);
  visual.root.updateWorldMatrix(true, true);
  const bow = findNode(visual.model, 'grip')?.matrixWorld ?? new Matrix4();
  const [up, ahead] = [new Vector3(0, 1, 0), new Vector3(0, 0, 1)].map((axis) => axis.transformDirection(bow));
  expect(up.y).toBeGreaterThan(0.999);
  expect(ahead.dot(new Vector3(Math.sin(1), 0, Math.cos(1)))).toBeGreaterThan(0.999);
});
