/*
 * Holds the body tables against the game's mobs and people: templates must find a body, variants
 * must belong to a real template, and bodies meant to be distinct must come from different files.
 * The tests build a bare entity for a template id, ask `entityBody` which key it is drawn with,
 * and compare keys or model urls. Offenders are mostly collected into a list that has to be empty,
 * so a failure names them.
 */
import { expect, test } from 'vitest';
import { dungeonMobs } from '../../../game/content/instances/dungeonMobs';
import { farMobTemplates, mobTemplates } from '../../../game/content/zones/allMobs';
import { contentModules, npcDefs } from '../../../game/content/zones/allZones';
import { mirefenMobs } from '../../../game/content/zones/mirefen/mobs';
import { mirefenNpcs } from '../../../game/content/zones/mirefen/npcs';
import { thornpeakMobs } from '../../../game/content/zones/thornpeak/mobs';
import { thornpeakNpcs } from '../../../game/content/zones/thornpeak/npcs';
import { trainingDummyTemplates } from '../../../game/content/zones/trainingDummies';
import type { Entity } from '../../../game/sim/world/entity';
import { run, testWorld } from '../../../game/sim/world/testWorld';
import { entityBody, entityVisualKey, visualDefinitionOf } from '../definitions';
import { hasVisualDefinition, visualDefinitions } from '../definitionTable';
import { beastBodies } from './beasts';
import { bipedBodies } from './bipeds';
import { classCompanionKeys } from './classCompanions';
import { delveBodies } from './delveCreatures';
import { dungeonBodies } from './dungeonCreatures';
import { farCreatureBodies } from './farCreatures';
import { folkBodies, propSetOfTitle } from './folk';
import { riftBodies } from './riftCreatures';

/**
 * Relies on the order of `contentModules`: the first three that have a zone are skipped, and a
 * land inserted before them would shift which ones count as far.
 */
const farLands = contentModules.filter(({ zone }) => zone).slice(3);
const anybody = testWorld().player;
/**
 * Borrows the player's remaining fields to get a complete entity. The family is null where no mob
 * template has the id, and the appearance is cleared so that the player's own look is not carried
 * over.
 */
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
  // A key passed as the second argument wins over the variant.
  expect(entityBody(mogger, 'form_sheep').key).toBe('form_sheep');
  const shaman = testWorld({ playerClass: 'shaman', level: 8 });
  shaman.castAbility('ghost_wolf');
  run(shaman, 2);
  expect(entityBody(shaman.player).key).toBe('form_ghost_wolf');

  const known = Object.keys(visualDefinitions);
  // `variant_mogger` yields `mogger`; a key without the prefix yields an empty list, which
  // `flatMap` drops.
  const varied = known.flatMap((key) => key.match(/^variant_(.*)/)?.[1] ?? []);
  expect(varied.filter((id) => !mobTemplates[id])).toEqual([]);
  expect(
    Object.values(classCompanionKeys)
      .flat()
      .filter((key) => !hasVisualDefinition(key)),
  ).toEqual([]);
});

test('whatever lives in the marsh or the peaks, or comes with a class, has a body made for its kind', () => {
  const made = { ...beastBodies, ...bipedBodies, ...farCreatureBodies };
  const drawn = Object.keys({ ...mirefenMobs, ...thornpeakMobs, ...trainingDummyTemplates }).map(
    (id) => entityBody(unit('mob', id)).key,
  );
  const keys = [...drawn, ...Object.values(classCompanionKeys).flat()];
  // The visions in the crypt are heroes of old, and look it.
  expect(keys.filter((key) => !made[key] && !folkBodies[key] && !key.startsWith('player_'))).toEqual([]);

  const ofTheVale = ['mob_wolf', 'mob_bear', 'mob_spider', 'mob_murloc', 'mob_gloomshade'].map((key) => made[key].url);
  // Compared by file, not key, so a new key that points at a vale beast's model is caught as well.
  expect(drawn.filter((key) => ofTheVale.includes(visualDefinitionOf(key).url))).toEqual([]);
});

test('every kind of the far lands has a body to itself', () => {
  const made = { ...beastBodies, ...farCreatureBodies };
  const kinds = Object.keys(farMobTemplates);
  const keys = kinds.map((id) => entityBody(unit('mob', id)).key);
  // A floor on the count, so that an emptied list cannot pass the checks below unnoticed.
  expect(kinds.length).toBeGreaterThan(60);
  expect(keys.filter((key) => !made[key])).toEqual([]);
  // Two kinds sharing one file would make the set smaller than the list.
  expect(new Set(keys.map((key) => made[key].url)).size).toBe(kinds.length);
});

test('every kind of the dungeons, the delves and the rifts has a body to itself', () => {
  const made = { ...dungeonBodies, ...delveBodies, ...riftBodies };
  // Taken from all rows of the three tables, whether or not a dungeon mob uses them.
  const files = Object.values(made).map(({ url }) => url);
  expect(new Set(files).size).toBe(files.length);
  // Spiders lay the same eggs below as in the marsh.
  const kinds = Object.keys(dungeonMobs).filter((id) => id !== 'spider_egg_sac');
  expect(kinds.length).toBeGreaterThan(30);
  expect(kinds.filter((id) => !made[entityBody(unit('mob', id)).key])).toEqual([]);
});

test('the sexton is a man among the living and a skeleton among the dead', () => {
  // One id, two kinds: only as a mob does it take the row from the dungeon table.
  expect([fileOf(unit('npc', 'sexton_marrow')), fileOf(unit('mob', 'sexton_marrow'))]).toEqual([
    '/models/creatures/npc_sexton_marrow.glb',
    '/models/creatures/crypt_sexton.glb',
  ]);
});

test('no rare or boss of the marsh or the peaks shares its body', () => {
  const templates = Object.values({ ...mirefenMobs, ...thornpeakMobs });
  // The list includes the template itself, so a body of its own gives a length of one.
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
    // Works both ways: the same name must mean the same file, and the same file the same name.
    // Both lists are filtered from one source, so their order agrees.
    expect(alike).toEqual(Object.values(npcDefs).filter((other) => other.name === name));
  }
  // A title without a known trade falls back to 'none'.
  expect(['Master Armorer', 'Gate Warden', 'Innkeeper’s Cook', 'Nobody'].map(propSetOfTitle)).toEqual([
    'hammer',
    'sword_shield',
    'knife',
    'none',
  ]);
});
