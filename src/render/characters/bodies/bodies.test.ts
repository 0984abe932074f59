import { Box3, Group, Vector3 } from 'three';
import { beforeAll, expect, test } from 'vitest';
import { dungeonMobs } from '../../../game/content/instances/dungeonMobs';
import { farMobTemplates, mobTemplates } from '../../../game/content/zones/allMobs';
import { contentModules, npcDefs } from '../../../game/content/zones/allZones';
import { mirefenMobs } from '../../../game/content/zones/mirefen/mobs';
import { mirefenNpcs } from '../../../game/content/zones/mirefen/npcs';
import { thornpeakMobs } from '../../../game/content/zones/thornpeak/mobs';
import { thornpeakNpcs } from '../../../game/content/zones/thornpeak/npcs';
import { trainingDummyTemplates } from '../../../game/content/zones/trainingDummies';
import type { Entity } from '../../../game/sim/world/entity';
import { testWorld } from '../../../game/sim/world/testWorld';
import { CharacterVisual } from '../characterVisual';
import { entityBody, entityVisualKey, visualDefinitionOf } from '../definitions';
import { hasVisualDefinition, visualDefinitions } from '../definitionTable';
import { createMotionState } from '../motion/motionState';
import { BODY_BUILD_TIMEOUT, storeAllBodies } from '../testBodies';
import { beastBodies } from './beasts';
import { bipedBodies } from './bipeds';
import { classCompanionKeys } from './classCompanions';
import { delveBodies } from './delveCreatures';
import { dungeonBodies } from './dungeonCreatures';
import { farCreatureBodies } from './farCreatures';
import { folkBodies, propSetOfTitle } from './folk';
import { riftBodies } from './riftCreatures';

beforeAll(storeAllBodies, BODY_BUILD_TIMEOUT);

const farLands = contentModules.filter(({ zone }) => zone).slice(3);
const anybody = testWorld().player;
const unit = (kind: Entity['kind'], templateId: string): Entity => ({
  ...anybody,
  kind,
  templateId,
  mobFamily: mobTemplates[templateId]?.family ?? null,
  modularAppearance: null,
});
const fileOf = (entity: Entity) => visualDefinitionOf(entityBody(entity).key).url;

test('a variant is drawn in place of the key, which stays; and none is written for nobody', () => {
  const [mogger, gorrak] = [unit('mob', 'mogger'), unit('mob', 'gorrak')];
  expect([entityVisualKey(mogger), entityVisualKey(gorrak)]).toEqual(['mob_bruiser', 'mob_bruiser']);
  expect(fileOf(mogger)).not.toBe(fileOf(gorrak));
  expect(entityBody(mogger, 'form_sheep').key).toBe('form_sheep');

  const known = Object.keys(visualDefinitions);
  const varied = known.flatMap((key) => key.match(/^variant_(.*)/)?.[1] ?? []);
  expect(varied.filter((id) => !mobTemplates[id])).toEqual([]);
  expect(
    Object.values(classCompanionKeys)
      .flat()
      .filter((key) => !hasVisualDefinition(key)),
  ).toEqual([]);
});

test('whatever lives in the marsh or the peaks, or comes with a class, has a body made for its kind', () => {
  const made = { ...beastBodies, ...bipedBodies };
  const drawn = Object.keys({ ...mirefenMobs, ...thornpeakMobs, ...trainingDummyTemplates }).map(
    (id) => entityBody(unit('mob', id)).key,
  );
  const keys = [...drawn, ...Object.values(classCompanionKeys).flat()];
  // The visions in the crypt are heroes of old, and look it.
  expect(keys.filter((key) => !made[key] && !folkBodies[key] && !key.startsWith('player_'))).toEqual([]);

  const ofTheVale = ['mob_wolf', 'mob_bear', 'mob_spider', 'mob_murloc', 'mob_gloomshade'].map((key) => made[key].url);
  expect(drawn.filter((key) => ofTheVale.includes(visualDefinitionOf(key).url))).toEqual([]);
});

test('every kind of the far lands has a body to itself', () => {
  const made = { ...beastBodies, ...farCreatureBodies };
  const kinds = Object.keys(farMobTemplates);
  const keys = kinds.map((id) => entityBody(unit('mob', id)).key);
  expect(kinds.length).toBeGreaterThan(60);
  expect(keys.filter((key) => !made[key])).toEqual([]);
  expect(new Set(keys.map((key) => made[key].url)).size).toBe(kinds.length);
});

test('every kind of the dungeons, the delves and the rifts has a body to itself', () => {
  const made = { ...dungeonBodies, ...delveBodies, ...riftBodies };
  const files = Object.values(made).map(({ url }) => url);
  expect(new Set(files).size).toBe(files.length);
  // Spiders lay the same eggs below as in the marsh.
  const kinds = Object.keys(dungeonMobs).filter((id) => id !== 'spider_egg_sac');
  expect(kinds.length).toBeGreaterThan(30);
  expect(kinds.filter((id) => !made[entityBody(unit('mob', id)).key])).toEqual([]);
});

test('the sexton is a man among the living and a skeleton among the dead', () => {
  expect([fileOf(unit('npc', 'sexton_marrow')), fileOf(unit('mob', 'sexton_marrow'))]).toEqual([
    '/models/creatures/npc_sexton_marrow.glb',
    '/models/creatures/crypt_sexton.glb',
  ]);
});

test('a bog bloat is at its largest just before its spores burst, flat after, and whole when it comes back', () => {
  const visual = new CharacterVisual(entityBody(unit('mob', 'bog_bloat')).key, 0);
  new Group().add(visual.root);
  const heightAfter = (seconds: number, dead: boolean) => {
    for (let t = 0; t < seconds - 0.01; t += 0.05) visual.update(0.05, { ...createMotionState(), dead }, true);
    visual.root.updateMatrixWorld(true);
    return new Box3().setFromObject(visual.model, true).max.y;
  };
  const alive = heightAfter(0.5, false);
  expect(heightAfter((mobTemplates.bog_bloat.deathThroes?.delay ?? 0) - 0.1, true)).toBeGreaterThan(alive * 1.4);
  expect(heightAfter(0.4, true)).toBeLessThan(alive * 0.5);
  expect(heightAfter(1, false)).toBeCloseTo(alive, 0.7);
});

test('no rare or boss of the marsh or the peaks shares its body', () => {
  const templates = Object.values({ ...mirefenMobs, ...thornpeakMobs });
  const sharers = ({ id }: { id: string }) =>
    templates.filter((other) => fileOf(unit('mob', other.id)) === fileOf(unit('mob', id)));
  const named = templates.filter(({ rare, boss }) => rare || boss);
  expect(named.length).toBeGreaterThan(10);
  expect(named.filter((template) => sharers(template).length > 1).map(({ id }) => id)).toEqual([]);
});

test('the people beyond the vale have a trade, and one name is one body wherever it stands', () => {
  const people = [mirefenNpcs, thornpeakNpcs, ...farLands.map((land) => land.npcs ?? {})].flatMap((npcs) =>
    Object.values(npcs),
  );
  expect(people.filter(({ id }) => !visualDefinitionOf(entityVisualKey(unit('npc', id))).clips.work)).toEqual([]);
  for (const { id, name } of people) {
    const alike = Object.values(npcDefs).filter((other) => fileOf(unit('npc', other.id)) === fileOf(unit('npc', id)));
    expect(alike).toEqual(Object.values(npcDefs).filter((other) => other.name === name));
  }
  expect(['Master Armorer', 'Gate Warden', 'Innkeeper’s Cook', 'Nobody'].map(propSetOfTitle)).toEqual([
    'hammer',
    'sword_shield',
    'knife',
    'none',
  ]);
});

test('a smith hammers until spoken to, greets once, and turns without her block', () => {
  const smith = { ...unit('npc', 'forgemistress_darva'), facing: 1 };
  const visual = new CharacterVisual(entityBody(smith).key, 0);
  const view = new Group().add(visual.root);
  const after = (seconds: number) => {
    view.rotation.y = smith.facing;
    for (let t = 0; t < seconds; t += 0.1) {
      visual.syncEntity(smith);
      visual.update(0.1, createMotionState(), true);
    }
    return visual.animator.current?.getClip().name;
  };
  const blockLooks = () => visual.model.getObjectByName('workplace')?.getWorldDirection(new Vector3()).x ?? 0;
  expect(after(1)).toBe('Work');
  Object.assign(smith, { facing: 3, attention: { facing: 3, restFacing: 1, until: 10 } });
  expect([after(0.5), after(3), after(1)]).toEqual(['Greet', 'Idle', 'Idle']);
  expect(blockLooks()).toBeCloseTo(Math.sin(1));
  Object.assign(smith, { facing: 1, attention: undefined });
  expect(after(1)).toBe('Work');
});

test('the winged form unfolds when seen, sweeps its wings back to run, and tells where its hands are', () => {
  const visual = new CharacterVisual('form_metamorph', 0);
  new Group().add(visual.root);
  const sweepAfter = (seconds: number, motion = {}) => {
    for (let t = 0; t < seconds; t += 0.05) visual.update(0.05, { ...createMotionState(), ...motion }, true);
    return visual.model.getObjectByName('metamorph_wing_left_hinge')?.rotation.y ?? 0;
  };
  const [folded, standing, running] = [sweepAfter(0.05), sweepAfter(2), sweepAfter(2, { moving: true, running: true })];
  expect(standing).toBeLessThan(Math.min(folded, running) - 0.3);

  const [left, right] = [new Vector3(), new Vector3()];
  expect(visual.metamorphHandWorldPositions(left, right)).toBe(true);
  expect(left.x - right.x).toBeGreaterThan(0.5);
  visual.setActive(false);
  expect(visual.metamorphHandWorldPositions(left, right)).toBe(false);
});
