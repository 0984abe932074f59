// For what no table knows, a recipe is guessed from its name. Words match anywhere, also inside longer ones.

import { abilityDefs } from '../game/content/abilities/abilityDefs';
import type { ItemDef, ItemKind, ItemQuality, ItemSlot } from '../game/content/items/item';
import { itemDefs } from '../game/content/items/itemDefs';
import type { EffectName } from './glyphs/iconEffects';
import type { GlyphName } from './glyphs/iconGlyphs';
import type { BackgroundName, PaletteName } from './palettes';
import { type IconRecipe, makeIconRecipe } from './recipe';
import { readRecipeRows } from './tables/recipeRows';

/** The first row that matches wins. */
type WordRules<Answer> = readonly (readonly [RegExp, Answer])[];
/**
 * The patterns are case-sensitive, so callers have to pass a lower-cased name. None of them
 * carries the g flag, so test() keeps no position between calls and the rows can be reused.
 * Without a match the result is undefined, and each caller adds its own default with ??.
 */
const byWords = <Answer>(rules: WordRules<Answer>, name: string): Answer | undefined =>
  rules.find(([words]) => words.test(name))?.[1];

/**
 * The first name is the background and the second the palette, in the order that makeIconRecipe
 * takes them.
 */
const schoolIconStyle: Record<string, [BackgroundName, PaletteName]> = {
  physical: ['steel', 'steel'],
  fire: ['fire', 'ember'],
  frost: ['frost', 'ice'],
  arcane: ['arcane', 'arcanePink'],
  shadow: ['shadow', 'shadowPurple'],
  holy: ['holy', 'holyGold'],
  nature: ['nature', 'leafGreen'],
};

/**
 * The order of the rows decides when a name holds several words. "frostbolt" stops at the bolt row
 * and never reaches the snowflake, while "frost shock" becomes a snowflake because frost stands
 * above shock. Moving a row, or adding a short word high up, can therefore change the icons of
 * abilities that matched further down.
 */
const abilityGlyphs: WordRules<GlyphName> = [
  [/shield|armor|protection|barrier|skin|block/, 'shield'],
  [/renew|rejuv|regrowth|heart/, 'heart'],
  [/heal|mend|touch|prayer/, 'cross'],
  [/bolt|missile/, 'bolt'],
  [/shot|arrow|aim/, 'arrow'],
  [/flame|fire|immolat|burn|scorch|pyro/, 'flame'],
  [/frost|ice|chill|freez|blizzard/, 'snowflake'],
  [/lightning|thunder|storm|shock|adrenaline|haste/, 'lightning'],
  [/curse|pain|corrupt|death|plague|agony|fear|terror|horror|scream/, 'skull'],
  [/root|entangl|vine|grasp/, 'tendrils'],
  [/sting|bite|fang|venom|serpent/, 'fang'],
  [/claw|rend|rake|slash|swipe|lacerat|eviscerat/, 'claw_slash'],
  [/sprint|dash|charge|travel|stampede/, 'boot'],
  [/stab|ambush|dagger|rupture|kidney/, 'dagger'],
  [/hammer|mace|judg/, 'mace'],
  [/strike|slam|blade|sword|cleave|execute|mortal|whirlwind/, 'sword'],
  [/shout|roar|rally|might/, 'fist'],
  [/moon|star/, 'moon'],
  [/light|holy|bless|seal|smite|nova|blast/, 'sunburst'],
  [/mind|eye|gaze|intellect|focus/, 'eye'],
  [/mark|paw|bear|cat|wild|aspect|beast/, 'paw'],
  [/wing|hawk|swoop|eagle/, 'wing'],
  [/leaf|wrath|thorn|nature|bloom/, 'leaf'],
  [/drain|tap|siphon|leech|wave/, 'droplet'],
  [/word|rune|sigil|totem/, 'sigil_rune'],
];

/**
 * The name must be in lower case already, but the effects text may have any case. That text counts
 * only when no word matches: "heal" anywhere in it, in a key as well as in a value, gives the
 * cross, and otherwise the rune stands in.
 */
export function abilityGlyphFor(name: string, effectsText: string): GlyphName {
  return byWords(abilityGlyphs, name) ?? (/heal/i.test(effectsText) ? 'cross' : 'sigil_rune');
}

export function abilityIconRecipe(id: string): IconRecipe | undefined {
  const ability = abilityDefs[id];
  if (!ability) return undefined;
  // A school without a row here is drawn in the physical style, so an ability that exists still
  // gets a recipe.
  const [background, palette] = schoolIconStyle[ability.school] ?? schoolIconStyle.physical;
  const glyph = abilityGlyphFor(ability.name.toLowerCase(), JSON.stringify(ability.effects ?? []));
  // Abilities aimed at friends and those that need no target get a glow; one that requires a
  // target of another type gets no effect.
  const kindly = ability.targetType === 'friendly' || !ability.requiresTarget;
  return makeIconRecipe(background, palette, [glyph], kindly ? ['glow'] : []);
}

/**
 * A quality that is not listed has no effects; itemIconRecipe turns the gap into an empty list.
 */
const qualityIconEffects: Partial<Record<ItemQuality, EffectName[]>> = { epic: ['glow', 'sparkle'], rare: ['glow'] };

const weaponGlyphs: WordRules<GlyphName> = [
  [/dagger|dirk|knife|shiv|kris/, 'dagger'],
  [/staff|rod|cane|branch|spire/, 'staff'],
  [/mace|hammer|club|maul|morningstar|cudgel/, 'mace'],
  [/axe|hatchet|cleaver/, 'axe'],
  [/bow/, 'bow'],
  [/wand/, 'bolt'],
];
/**
 * Cloth is tried first, so a "chain mantle" counts as cloth. A name that fits neither row becomes
 * leather in the armor rule. The answer serves as both background and palette, so it must be a
 * valid name for each.
 */
const armorMaterials: WordRules<'cloth' | 'steel'> = [
  [/robe|vestment|garb|quilted|woven|silk|linen|mantle/, 'cloth'],
  [/chain|plate|mail|steel|iron|bronze/, 'steel'],
];
/**
 * A slot that is missing here is no error: the armor rule then looks for a glyph in the item's
 * name.
 */
const slotGlyphs: Partial<Record<ItemSlot, GlyphName>> = {
  feet: 'boot',
  legs: 'trousers',
  helmet: 'helm',
  waist: 'belt',
  shoulder: 'pauldron',
  gloves: 'gauntlet',
};
const brewColours: WordRules<PaletteName> = [
  [/healing/, 'ember'],
  [/mana/, 'sky'],
];
/**
 * Earlier rows win here too. A "heartstone" is a gem, because stone is tried before heart, and
 * "silk cloth" shows a pelt, because cloth is tried before silk.
 */
const materialGlyphs: WordRules<[GlyphName, PaletteName]> = [
  [/skull|head/, ['skull', 'bone']],
  [/bone/, ['bone', 'bone']],
  [/pelt|hide|fur|scrap|bandana|cloth/, ['pelt', 'earthBrown']],
  [/fang|tooth|tusk|claw|talon/, ['fang', 'bone']],
  [/silk|web/, ['web', 'silverWhite']],
  [/crate|supply|cargo|box|cask|barrel/, ['crate', 'earthBrown']],
  [/candle|wax|tallow/, ['candle', 'gold']],
  [/sigil|rune|talisman|idol|totem|amulet|charm/, ['sigil_rune', 'arcanePink']],
  [/essence|ghost|spirit|soul|ember/, ['flame', 'silverWhite']],
  [/gem|jewel|crystal|shard|stone|ore/, ['gem', 'arcanePink']],
  [/letter|scroll|note|missive|ledger|map|journal|report|orders|plans/, ['scroll', 'leather']],
  [/heart/, ['heart', 'blood']],
  [/eye/, ['eye', 'sky']],
  [/coin|gold|payment/, ['coin', 'gold']],
  [/vial|blood|sample|venom|extract/, ['potion', 'venom']],
  [/scale|slime/, ['droplet', 'venom']],
  [/feather|wing/, ['wing', 'sky']],
  [/key/, ['sigil_rune', 'gold']],
];

/**
 * Always gives a pair, falling back to the leather scroll, so callers can take it apart without a
 * check.
 */
export const materialGlyphFor = (name: string): [GlyphName, PaletteName] =>
  byWords(materialGlyphs, name) ?? ['scroll', 'leather'];

const chestGlyphs: [RegExp, GlyphName][] = [
  [/shield|bulwark|aegis/, 'shield'],
  [/robe|vestment|raiment|shroud/, 'robe'],
  [/hauberk|chain|mail/, 'hauberk'],
  [/jerkin|hide|harness/, 'jerkin'],
  [/tunic|shirt/, 'tunic'],
];

/**
 * Each rule gets the lower-cased name, the effects that the quality earns, and the whole item for
 * rules that need more than its name. A rule may ignore the effects.
 */
type ItemRule = (name: string, byQuality: EffectName[], item: ItemDef) => IconRecipe;

const brew = (name: string, fx: EffectName[]) =>
  makeIconRecipe('arcane', byWords(brewColours, name) ?? 'venom', ['potion'], fx);

/**
 * A kind without an entry goes to anyOtherItem, so a new kind gets an icon even before it has a
 * rule of its own.
 */
const itemRules: Partial<Record<ItemKind, ItemRule>> = {
  // The flag on the weapon data outranks the name: a weapon marked as a dagger shows one even if
  // it is called a sword. Names that match nothing give a sword.
  weapon: (name, fx, { weapon }) =>
    makeIconRecipe('steel', 'steel', [weapon?.dagger ? 'dagger' : (byWords(weaponGlyphs, name) ?? 'sword')], fx),
  armor(name, fx, { slot }) {
    const material = byWords(armorMaterials, name) ?? 'leather';
    // The slot decides first, then the name, then the chestplate. Boots of linen in the feet slot
    // are a cloth boot, while an "iron shield" in a slot without a glyph falls through to the name
    // and becomes a steel shield.
    const glyph = (slot && slotGlyphs[slot]) ?? byWords(chestGlyphs, name) ?? 'chestplate';
    return makeIconRecipe(material, material, [glyph], fx);
  },
  // Food and drink leave out the quality effects, so a rare loaf looks like a common one.
  food: (name) =>
    /bread|loaf|bun|cake|biscuit|pie/.test(name)
      ? makeIconRecipe('food', 'gold', ['bread'])
      : makeIconRecipe('food', 'ember', ['meat']),
  drink: (name) =>
    makeIconRecipe('drink', 'sky', [/potion|elixir|draught|brew|water/.test(name) ? 'potion' : 'waterskin']),
  potion: brew,
  // The sparkle replaces the quality effects and is not added to them: an epic elixir loses its
  // glow, and a common one sparkles as well.
  elixir: (name) => brew(name, ['sparkle']),
  tool: (name, fx) => makeIconRecipe('wood', 'earthBrown', [/pole|rod/.test(name) ? 'fishing_rod' : 'mace'], fx),
  bag(name, fx) {
    const material = /linen|silk|woven|cloth|wool/.test(name) ? 'cloth' : 'leather';
    return makeIconRecipe(material, material, ['sack'], fx);
  },
};

/**
 * Fish are looked for before the material table, so a fish word wins over any material word in the
 * same name. Of the other items, only the quest kind lies on parchment.
 */
const anyOtherItem: ItemRule = (name, fx, { kind }) => {
  if (/trout|perch|pike|eel|carp|koi|fish/.test(name)) return makeIconRecipe('drink', 'sky', ['fish'], fx);
  const [glyph, palette] = materialGlyphFor(name);
  return makeIconRecipe(kind === 'quest' ? 'parchment' : 'junk', palette, [glyph], fx);
};

/**
 * Gives undefined for an unknown id and for an entry whose name is no string. A missing quality
 * counts as common, which has no effects. The name is lower-cased here once for all the rules.
 */
export function itemIconRecipe(id: string): IconRecipe | undefined {
  const item = itemDefs[id];
  if (typeof item?.name !== 'string') return undefined;
  const rule = itemRules[item.kind] ?? anyOtherItem;
  return rule(item.name.toLowerCase(), qualityIconEffects[item.quality ?? 'common'] ?? [], item);
}

/**
 * The first column is the key that auraGroupRecipe looks up, so it must agree with the answers in
 * auraGroups. The utility row is also needed, as the default for kinds that match no word.
 */
export const auraGroupRecipes = readRecipeRows(`
  penalty   shadow/bone          skull                    drips
  healing   nature/leafGreen     heart                    sparkle
  control   shadow/shadowPurple  eye                      glow
  defense   steel/steel          shield                   glow
  movement  storm/sky            boot                     motion
  magic     arcane/arcanePink    gem                      glow
  nature    nature/leafGreen     paw+leaf@topRight
  offense   fury/gold            sword+sunburst@topRight  glow
  utility   parchment/gold       sunburst
`);

/**
 * Kinds often hold words of two groups, and the upper row wins: "spell_haste" is movement, not
 * magic. Short pieces such as int, spi and ap fit inside many words, so they see only what the
 * rows above them let through.
 */
const auraGroups: WordRules<string> = [
  [/sickness|fatigue|mortal|corrode|wither|siphon|vulnerability|critvuln/, 'penalty'],
  [/heal|hot|sanguine|victory|temporal_echo/, 'healing'],
  [/stun|incap|silence|blind|disarm|lockout|hex|tongues|fear/, 'control'],
  [/armor|shield|absorb|defensive|guardian|stasis|buff_dr/, 'defense'],
  [/speed|haste|dodge|travel|jump/, 'movement'],
  [/spell|int|spi|mana|arcane|cast|charge|overload|power_echo/, 'magic'],
  [/pet|form|feral|bear|cat|thorns|energy|resource_sap/, 'nature'],
  [/ap|crit|dmg|rage|attack|combat|enrage|blood|reckless|avatar|scale|execute/, 'offense'],
];

export const AURA_KIND_PREFIX = 'aura_';

/** For an aura that is known only by its kind: `aura_stun`. */
export function auraGroupRecipe(id: string): IconRecipe | undefined {
  // Without the prefix the id is not an aura kind and the answer is undefined. With it, even an
  // unknown kind gets the utility recipe: "aura_stun" is cut to "stun", which leads to control.
  if (!id.startsWith(AURA_KIND_PREFIX)) return undefined;
  return auraGroupRecipes.get(byWords(auraGroups, id.slice(AURA_KIND_PREFIX.length)) ?? 'utility');
}
