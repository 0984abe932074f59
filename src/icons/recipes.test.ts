import { describe, expect, test } from 'vitest';
import { abilityDefs } from '../game/content/abilities/abilityDefs';
import { talentDefs } from '../game/content/classes/talentDefs';
import { fiestaPowerups } from '../game/content/contests/fiesta';
import { deedCrestId } from '../game/content/deeds/deed';
import { deedTable } from '../game/content/deeds/deedTable';
import { itemDefs } from '../game/content/items/itemDefs';
import { auraIconUrl, crestIconUrl, currencyIconHtml, itemIconUrl, skillIconUrl } from './art';
import { auraIconKey } from './auraIconKey';
import { abilityGlyphFor, auraGroupRecipes, itemIconRecipe } from './derivedRecipes';
import { petAbilityHudInfo } from './petAbility';
import { addAbilityIconRecipes, fallbackIconRecipe, resolveIconRecipe } from './resolveIconRecipe';
import { abilityIconRecipes } from './tables/abilityIconRecipes';
import { crestIconRecipes } from './tables/crestIconRecipes';
import { itemIconRecipes } from './tables/itemIconRecipes';
import { kal7SkillIconRecipes } from './tables/kal7SkillIconRecipes';
import { type RecipeTable, readRecipeRows } from './tables/recipeRows';

/** Ids whose icons differ from an earlier one's in their effects at most. */
function twins(table: RecipeTable, ids: string[]): string[] {
  const firstWith = new Map<string, string>();
  return ids.flatMap((id) => {
    const look = JSON.stringify({ ...table.get(id), fx: [] });
    const first = firstWith.get(look);
    firstWith.set(look, id);
    return first ? [`${first} = ${id}`] : [];
  });
}

describe('the tables', () => {
  const abilities = Object.values(abilityDefs);
  /** A heroic piece looks like the one that it was made from. */
  const ownLook = Object.values(itemDefs).flatMap(({ id, heroicOf }) => (heroicOf ? [] : id));

  test('every ability, talent and item has a recipe made for it', () => {
    const talents = Object.values(talentDefs).flatMap(({ rows }) =>
      rows.flatMap(({ options }) => options.flatMap(({ icon }) => icon ?? [])),
    );
    const skills = ['attack', ...abilities.map(({ id }) => id), ...talents];
    expect(skills.filter((id) => !abilityIconRecipes.has(id))).toEqual([]);
    expect(ownLook.filter((id) => !itemIconRecipes.has(id))).toEqual([]);
  });

  test('no two items, and no two abilities of a class, look alike', () => {
    const spellbooks = Object.keys(talentDefs).map((cls) => [
      'attack',
      ...abilities.filter((ability) => ability.class === cls).map(({ id }) => id),
    ]);
    expect([
      ...spellbooks.flatMap((ids) => twins(abilityIconRecipes, ids)),
      ...twins(itemIconRecipes, ownLook),
    ]).toEqual([]);
  });

  test('a row is read with its places and measures; a slip of the pen is refused', () => {
    const table = readRecipeRows('breath fire/ember flame(,,1.15)+claw_slash:bone@bottomRight(,,0.75) arcs glow');
    expect(table.get('breath')).toEqual({
      bg: 'fire',
      pal: 'ember',
      prims: [
        { p: 'flame', s: 1.15 },
        { p: 'claw_slash', pal: 'bone', x: 13, y: 13, s: 0.75 },
      ],
      fx: ['arcs', 'glow'],
    });
    expect(() => readRecipeRows('breath fire/ember flam')).toThrow('flam');
  });
});

describe('without a row', () => {
  test.each([
    ['lightning nova', '[]', 'lightning'],
    ['holy light', '[{"type":"heal"}]', 'sunburst'],
    ['sacrifice', '[]', 'snowflake'],
    ['balm', '[{"type":"aoeHeal"}]', 'cross'],
    ['balm', '[]', 'sigil_rune'],
  ])('the ability %s with %s shows %s', (name, effects, glyph) => {
    expect(abilityGlyphFor(name, effects)).toBe(glyph);
  });

  test.each([
    ['widowfang_dirk', { bg: 'steel', prims: [{ p: 'dagger' }], fx: ['glow'] }],
    ['goldweave_robe', { bg: 'cloth', prims: [{ p: 'robe' }], fx: [] }],
    ['elixir_of_the_boar', { pal: 'venom', fx: ['sparkle'] }],
    ['raw_bog_eel', { bg: 'drink', prims: [{ p: 'fish' }] }],
    ['restless_skull', { bg: 'parchment', pal: 'bone', prims: [{ p: 'skull' }] }],
  ])('the item %s is guessed from its name', (id, recipe) => {
    expect(itemIconRecipe(id)).toMatchObject(recipe);
  });

  test('no deed that has a crest of its own, and no aura that a class or a gem gives, is left to a guess', () => {
    const crests = Object.values(deedTable).map(deedCrestId);
    expect(crests.filter((id) => !crestIconRecipes.has(id))).toEqual([]);
    const given = `pyre_guardian demonic_sentence shrapnel_wound hunter_ferocity hunter_frenzy hunter_unleash_ready
      hunter_fang_chorus`.split(/\s+/);
    expect(given.filter((id) => auraIconKey(id, '') !== id)).toEqual([]);
    for (const { id, buffs } of fiestaPowerups)
      for (const { kind } of buffs) expect(auraIconKey(`powerup_${id}_${kind}`, kind)).toBe(id);
  });

  test('an aura borrows from its ability, then from its kind; what nobody knows gets the rune', () => {
    const iconOf = (id: string, kind: string) => resolveIconRecipe('aura', auraIconKey(id, kind));
    expect(iconOf('hamstring_slow', 'slow')).toBe(abilityIconRecipes.get('hamstring'));
    expect(iconOf('nameless', 'enrage_heal')).toBe(auraGroupRecipes.get('healing'));
    expect(auraIconKey('bleed_ridge_stalker', 'dot')).toBe('mob_bleed');
    addAbilityIconRecipes(kal7SkillIconRecipes);
    expect(auraIconKey('kal7_1401_stun', 'stun')).toBe('kal7_skill_1401');
    for (const kind of ['ability', 'item', 'aura', 'crest', 'other'])
      expect(resolveIconRecipe(kind, 'constructor')).toBe(fallbackIconRecipe);
    expect(resolveIconRecipe('crest', 'fireball')).toBe(fallbackIconRecipe);
  });
});

test.each([
  [crestIconUrl, 'class_mage', '/ui/classes/mage.webp'],
  [crestIconUrl, 'family_ogre', '/ui/crests/families/ogre.webp'],
  [crestIconUrl, 'class_ogre', null],
  [crestIconUrl, 'talent_crit', null],
  [skillIconUrl, 'wlk_r14_ruin', '/ui/skills/warlock/wlk_r14_ruin.webp'],
  [skillIconUrl, 'fireball', null],
  [auraIconUrl, 'mob_bleed', '/ui/auras/mob_bleed.webp'],
  [auraIconUrl, 'pow_colossus', '/ui/fiesta/powerups/pow_colossus.webp'],
  [auraIconUrl, 'pet_feed', '/ui/skills/pet/pet_feed.webp'],
  [itemIconUrl, 'worn_sword', '/ui/items/worn_sword.webp'],
  [itemIconUrl, 'baked_bread', null],
  [currencyIconHtml, 'shells', ''],
])('address %#', (lookUp, id, url) => {
  expect(lookUp(id)).toBe(url);
});

test("a pet's button prefers the chain, rounds the cooldown up, and takes only true for autocast", () => {
  const petRanged = {
    ability: 'emberkin_felbolt',
    name: '',
    range: 30,
    school: 'fire',
    active: { cooldown: 8 },
  } as const;
  const petChainPull = { ability: 'chain', name: '', cooldown: 9, maxRange: 20, pullRange: 3, triggerRange: 8 };
  expect(petAbilityHudInfo({ petRanged, petChainPull }, 2.1, 1)).toMatchObject({
    iconId: 'chain',
    cooldown: 3,
    autocast: false,
  });
  expect(petAbilityHudInfo({ petRanged }, -4, true)).toMatchObject({
    titleKey: 'hud.pet.felboltTitle',
    cooldown: 0,
    autocast: true,
  });
  expect(petAbilityHudInfo({}, 0, true)).toBeNull();
});
