import { expect, test } from 'vitest';
import { profileWorldContent } from '../../game/content/kal7/arc/campaignWorld';
import { kal7Classes } from '../../game/content/kal7/classes';
import { kal7MobTemplate } from '../../game/content/kal7/mobTemplates';
import { kal7SkillAbilityCatalog } from '../../game/content/kal7/skills/skillAbilities';
import { kal7ClassSkills } from '../../game/content/kal7/skills/skills';
import { kal7ArmorMask } from '../../game/content/kal7/visuals';
import type { Entity } from '../../game/sim/world/entity';
import { resolveIconRecipe } from '../../icons/resolveIconRecipe';
import { hasVisualDefinition } from '../characters/definitionTable';
import { lookupSpellVisualSpec } from '../vfx/visuals/visualDefs';
import { kal7CreatureKey } from './creatures';
import { installKal7Picture } from './kal7Picture';
import { kal7PersonKey } from './people';
import { kal7PlayerAppearance } from './playerLook';
import { kal7VisualSpec, kal7VisualVariation } from './spells';

installKal7Picture();

test('everybody on the twenty maps has a body', () => {
  const { camps, npcs } = profileWorldContent();
  const creatures = camps.map(({ mobId }) => kal7CreatureKey(mobId, kal7MobTemplate(mobId)?.name ?? ''));
  const people = Object.values(npcs).map(({ id, name }) => kal7PersonKey(id, name));
  expect([...creatures, ...people].filter((key) => !key || !hasVisualDefinition(key))).toEqual([]);

  expect(kal7CreatureKey('kal7_m04-ruinas-da-encosta_dire_wolf', 'Lobo Sinistro')).toBe('greyjaw');
  expect(kal7CreatureKey('kal7_encounter_m18-q06_5_0_x', 'Dragão da Neve Eterna')).toBe('variant_rift_boss_storm');
  expect(kal7CreatureKey('kal7_encounter_m10-q08_0_0_x', 'Zumbi de Lama')).toBe('kal7_mud_zombie');
  expect(kal7CreatureKey('forest_wolf', 'Wolf')).toBeNull();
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
