import type { Mesh } from 'three';
import { expect, test } from 'vitest';
import { installWorld } from '../../game/content/activeWorld';
import { kal7ArcQuests } from '../../game/content/kal7/arc/arcQuests';
import { profileWorldContent } from '../../game/content/kal7/arc/campaignWorld';
import { kal7QelComparisonWorld } from '../../game/content/kal7/arc/comparison/comparisonWorld';
import { kal7TravelPortals } from '../../game/content/kal7/arc/portals';
import { kal7Classes } from '../../game/content/kal7/classes';
import { kal7Mounts } from '../../game/content/kal7/collections/mounts';
import { kal7MobTemplate } from '../../game/content/kal7/mobTemplates';
import { kal7PlayerAppearance } from '../../game/content/kal7/playerLook';
import { kal7SkillAbilityCatalog } from '../../game/content/kal7/skills/skillAbilities';
import { kal7ClassSkills } from '../../game/content/kal7/skills/skills';
import { kal7ArmorMask } from '../../game/content/kal7/visuals';
import { sanitizeAppearance } from '../../game/content/models/appearance';
import { DEFAULT_SEED } from '../../game/content/shared/constants';
import { kal7StageEncounterTemplate } from '../../game/sim/kal7/campaign/encounters';
import type { Entity } from '../../game/sim/world/entity';
import { addMob, testWorld } from '../../game/sim/world/testWorld';
import { resolveIconRecipe } from '../../icons/resolveIconRecipe';
import { entityBody } from '../characters/definitions';
import { hasVisualDefinition, visualDefinitions } from '../characters/definitionTable';
import type { ZoneFeature } from '../dressing/zoneFeature';
import { prewarmEntity } from '../pacing/prewarm/prewarmEntity';
import { audience } from '../vfx/shows/testTheatre';
import { lookupSpellVisualSpec } from '../vfx/visuals/visualDefs';
import { kal7CreatureKey } from './creatures';
import { installKal7Picture, kal7Picture } from './kal7Picture';
import { kal7PersonKey } from './people';
import { kal7PortalsOf } from './portals';
import { kal7VisualSpec, kal7VisualVariation } from './spells';

installKal7Picture();

test('everybody on the twenty maps has a body, and every mount', () => {
  expect(kal7Mounts.filter(({ visualKey }) => !hasVisualDefinition(visualKey))).toEqual([]);
  const { camps, npcs } = profileWorldContent();
  const creatures = camps.map(({ mobId }) => kal7CreatureKey(mobId, kal7MobTemplate(mobId)?.name ?? ''));
  const people = Object.values(npcs).map(({ id, name }) => kal7PersonKey(id, name));
  expect([...creatures, ...people].filter((key) => !key || !hasVisualDefinition(key))).toEqual([]);
  // What is made ready ahead of them is the body that they will have.
  const readied = camps.map(({ mobId }) => entityBody(prewarmEntity('mob', mobId, { x: 0, y: 0, z: 0 })).key);
  expect(readied).toEqual(creatures);

  expect(kal7CreatureKey('kal7_m04-ruinas-da-encosta_dire_wolf', 'Lobo Sinistro')).toBe('greyjaw');
  expect(kal7CreatureKey('kal7_encounter_m18-q06_5_0_x', 'Dragão da Neve Eterna')).toBe('kal7_snow_dragon');
  expect(kal7CreatureKey('kal7_encounter_m10-q08_0_0_x', 'Zumbi de Lama')).toBe('kal7_mud_zombie');
  expect(kal7CreatureKey('kal7_escort_m12-q02_1_1_112', 'Carroça do Hospital')).toBe('kal7_cart');
  expect(kal7CreatureKey('kal7_escort_m08-q02_1_1_75', 'Carreteiro Amaro')).toBe('kal7_sledge');
  expect(kal7CreatureKey('kal7_encounter_m02-q06_2_0_x', 'Sapo Ladrão')).toBe('variant_bogtoad');
  expect(kal7CreatureKey('kal7_encounter_m14-q05_1_0_x', 'Saqueador Mensageiro')).toBe('kal7_jackal');
  expect(kal7CreatureKey('forest_wolf', 'Wolf')).toBeNull();
});

test('each of the great foes has a body that no other has, as high as a house’s eaves', () => {
  const names = [
    ['Raiz-Velha, a Árvore que Anda', 'Ancient Briar Colossus', 'Golem de Costelas', 'Colosso dos Ossos Amados'],
    ['Colosso de Vidro', 'Colosso do Fogo Velho', 'Golem Colosso da Forja', 'Gigante da Geada Surda'],
    ['Dragão da Neve Eterna'],
  ].flat();
  const asked = kal7ArcQuests.flatMap(({ questId, stages }) =>
    stages.flatMap((stage, index) =>
      stage.kind === 'guardian-resolution' && names.includes(String(stage.target))
        ? (kal7StageEncounterTemplate(questId, index, 0, String(stage.target), 'guardian') ?? [])
        : [],
    ),
  );
  const seen = asked.map(({ id, name, scale }) => {
    const { url, height } = visualDefinitions[kal7CreatureKey(id, name) ?? ''];
    return [url, height * scale];
  });
  expect(seen.map(([, high]) => high)).toEqual(names.map(() => 4.5));
  const users = Object.values(visualDefinitions).filter(({ url }) => seen.some(([own]) => own === url));
  expect(users).toHaveLength(names.length);
});

test('a character is dressed by class, pieces and rank', () => {
  const unit = { kind: 'player', kal7VisualClassId: '4', helmHidden: false } as Entity;
  expect(kal7PlayerAppearance({ ...unit, kal7VisualArmorMask: kal7ArmorMask(4, []) })?.worn).toEqual({
    chest: 'rogue',
    arms: 'rogue',
    legs: 'rogue',
    back: 'rogue',
  });
  const dressed = { ...unit, kal7VisualArmorMask: kal7ArmorMask(4, [1, 5, 6, 7, 8], 6) };
  expect(kal7PlayerAppearance(dressed)).toMatchObject({
    app: { outfit: 'ashen' },
    worn: { head: 'rogue', hands: 'rogue', feet: 'rogue' },
  });
  const chosen = { ...dressed, modularAppearance: sanitizeAppearance({ outfit: 'green' }) };
  expect(kal7PlayerAppearance(chosen)?.app.outfit).toBe('green');
  expect(kal7PlayerAppearance({ ...dressed, helmHidden: true })?.worn.head).toBeUndefined();
  expect(kal7PlayerAppearance({ ...unit, kal7VisualClassId: undefined })).toBeNull();
  expect(kal7PlayerAppearance({ ...dressed, kind: 'mob' })).toBeNull();
});

test('each skill is known by its icon and by its form', () => {
  expect([kal7VisualVariation('abc'), kal7VisualVariation('')]).toEqual([4, 0]);
  const profile = { archetype: 'nova', palette: 'fire', tint: 0xff4f18, accent: 0, rim: 0 } as const;
  const n = kal7VisualVariation('kal7_ultimate_2');
  expect(kal7VisualSpec('kal7_ultimate_2', profile)).toMatchObject({
    finisher: true,
    screenFx: true,
    power: 1.65 + 0.055 * n,
    radius: 4.5 + 0.45 * n,
  });

  const icons = kal7SkillAbilityCatalog.map(({ id }) => JSON.stringify(resolveIconRecipe('ability', id)));
  expect(new Set(icons).size).toBe(65);
  for (const { classId, ultimateDisplayName } of kal7Classes) {
    const names = [...kal7ClassSkills(classId).map(({ displayName }) => displayName), ultimateDisplayName];
    const forms = names.map((name) => {
      const { figure, strike, bolt, motifs } = lookupSpellVisualSpec(name) ?? {};
      return JSON.stringify([figure, strike?.arc, bolt?.style, motifs]);
    });
    expect(new Set(forms).size, `class ${classId}`).toBe(13);
  }
  // What a skill leaves on a body is drawn as the skill is.
  expect(lookupSpellVisualSpec('kal7_2111_freeze')?.figure).toEqual(['cage', 'shard']);
});

test('every skill and ultimate is seen to land when its first impact is due, draws no broken number, and ends', async () => {
  const world = testWorld({ playerClass: 'warrior', level: 8 });
  const foe = Object.assign(addMob(world, 'forest_wolf', { x: 0, z: 6 }, 1), { hp: 9e4, maxHp: 9e4 });
  const { fx, director, frame, impacts } = await audience(world, []);
  const { player } = world;
  const batches = fx.group.children.map(
    (batch) => Object.values((batch as Mesh).geometry.attributes).at(-1)?.array ?? [],
  );
  const delay = 0.5;
  for (const { id } of kal7SkillAbilityCatalog) {
    player.kal7VisualClassId = id.at(id.lastIndexOf('_') + 1);
    const both = { sourceId: player.id, targetId: foe.id };
    const from = fx.time;
    if (id.includes('ultimate'))
      kal7Picture.beginAttack(director, {
        type: 'kal7AttackStart',
        ...both,
        action: 'ultimate',
        pose: 'weapon',
        durationMs: 1000 * (3 * delay + 0.2),
      });
    else
      director.handleSpellfx({
        type: 'spellfx',
        ...both,
        school: 'physical',
        fx: 'selfCast',
        skill: id,
        impactDelayMs: 1000 * delay,
      });
    for (let k = 0; k < 24; k++) frame(0.05);
    const landed = impacts.find(({ abilityId, time }) => abilityId === id && time > from);
    expect(Math.abs((landed?.time ?? Infinity) - from - delay), id).toBeLessThan(0.2);
    expect(
      batches.some((numbers) => numbers.some(Number.isNaN)),
      id,
    ).toBe(false);
    for (let k = 0; k < 14; k++) frame(0.5);
    expect(
      fx.sequencer.slots.some(({ active }) => active),
      id,
    ).toBe(false);
  }
});

test.each([
  ['on maps of its own', profileWorldContent, 38],
  ['in the classic land', kal7QelComparisonWorld, 28],
])('a gate stands wherever a portal of the campaign is, %s', (_where, build, count) => {
  const world = build();
  installWorld(world);
  const built = world.zones.map((zone) => kal7PortalsOf(zone)?.build(DEFAULT_SEED) as ZoneFeature | undefined);
  const gates = built.flatMap((feature) => feature?.group.children ?? []);
  const ends = kal7TravelPortals(world).flatMap(({ id, a, b }) => (id.startsWith('kal7_') ? [a, b] : []));
  installWorld(null);
  const places = (points: readonly { x: number; z: number }[]) => points.map(({ x, z }) => `${x} ${z}`).sort();
  expect(places(gates.map(({ position }) => position))).toEqual(places(ends));
  expect(ends).toHaveLength(count);
});
