// The look that an ability has until someone designs one: its school's colours, in the form of what it does.
import type { AbilityDef } from '../../../game/content/abilities/ability';
import { type AbilityEffectKind, findEffect } from '../../../game/content/abilities/effect';
import { MELEE_RANGE } from '../../../game/content/shared/constants';
import type { Motif } from '../motifs';
import { type Palette, schoolPalette } from './palettes';
import type { Archetype, SpellVisualSpec } from './spellVisual';

/** A blessing of a whole group would fill the view: beyond the drawn yards only a line runs out to its true edge. */
const BLESSING = { from: 20, drawn: 10 }; // yards
const HEAVY_CAST = 3; // seconds
const HEAVY_COOLDOWN = 20; // seconds
const GREAT_COOLDOWN = 90; // seconds

export const drawnArea = (radius: number): Pick<SpellVisualSpec, 'radius' | 'reach'> =>
  radius < BLESSING.from ? { radius } : { radius: BLESSING.drawn, reach: radius };

const EFFECTS_OF: Partial<Record<Archetype, AbilityEffectKind[]>> = {
  strike: ['weaponStrike', 'weaponDamage', 'finisherDamage', 'sunder'],
  bolt: ['directDamage', 'chainDamage', 'drainTick'],
  heal: [
    'heal',
    'hot',
    'chainHeal',
    'aoeHeal',
    'selfHealPctMax',
    'selfHotPctMax',
    'resurrectAlly',
    'massResurrectGroup',
  ],
  nova: ['aoeDamage', 'aoeRoot', 'aoeFear', 'aoeSlow', 'aoeKnockback', 'groundAoE'],
  shout: ['aoeTaunt', 'aoeAttackPower', 'aoeAllyHaste', 'aoeAllyAttackPower'],
  dot: ['dot'],
  dash: ['charge', 'feralCharge', 'blinkForward', 'hunterTrailbreak'],
  summon: ['summonDemon', 'summonPet', 'summonUndead', 'summonSoulwell', 'armyOfDead'],
};

function archetypeOf(def: AbilityDef): Archetype {
  if (def.castFx === 'shout') return 'shout';
  if (def.targetMode === 'position') return 'burst';
  const first = def.effects[0]?.type;
  const [found] = Object.entries(EFFECTS_OF).find(([, kinds]) => kinds.includes(first)) ?? [];
  const hostile = def.requiresTarget && def.targetType !== 'friendly';
  const byWeapon = hostile && def.range <= MELEE_RANGE && def.school === 'physical';
  if (byWeapon && (!found || found === 'bolt' || found === 'dot')) return 'strike';
  return (found as Archetype | undefined) ?? (hostile ? 'cc' : 'buff');
}

/** The gesture of a school when it strikes. */
const SIGNATURES: Partial<Record<Palette, Motif>> = {
  fire: 'flames',
  frost: 'icicles',
  holy: 'sunbeam',
  shadow: 'wisps',
  nature: 'gust',
  arcane: 'implosion',
};

const FORMS: Record<Archetype, (def: AbilityDef, signature: Motif[]) => Partial<SpellVisualSpec>> = {
  bolt: (_, motifs) => ({ motifs }),
  strike: (def) => ({
    windupStyle: 'weapon',
    strike: {
      swings: def.effects.filter(({ type }) => type === 'weaponStrike').length,
      bleed: !!findEffect(def.effects, 'dot'),
    },
    impact: { flipbook: false, ring: 0, vRing: 0 },
  }),
  dash: () => ({ self: true, motifs: ['dust'], motifEvery: 0.09, linger: 0.7 }),
  nova: (def, motifs) =>
    def.school === 'physical' ? { motifs: ['bladestorm'], spin: true, impact: { flipbook: false } } : { motifs },
  burst: (_, motifs) => ({ motifs, windupStyle: 'vortex', zone: 'rain', linger: 1.5 }),
  cc: () => ({ motifs: ['chains'], windupStyle: 'compression' }),
  heal: () => ({ motifs: ['fountain'], windupStyle: 'ascend', emblem: 'cross' }),
  buff: () => ({ motifs: ['helix'], windupStyle: 'runes', emblem: 'chevron' }),
  shout: () => ({ windupStyle: 'stance', radius: 6, impact: { flipbook: false } }),
  dot: (_, motifs) => ({ motifs, linger: 1, impact: { ring: 0, vRing: 0 } }),
  summon: () => ({ motifs: ['pillars'], windupStyle: 'runes', decal: 'rune' }),
};

export function deriveSpec(def: AbilityDef, designed: Partial<SpellVisualSpec> = {}): SpellVisualSpec {
  const { archetype = archetypeOf(def), palette = schoolPalette(def.school) } = designed;
  const signature = SIGNATURES[palette];
  const form = FORMS[archetype](def, signature ? [signature] : []);
  const area = def.effects.find((effect) => 'radius' in effect);
  const heavy = def.castTime > HEAVY_CAST || def.cooldown >= HEAVY_COOLDOWN || def.projectileFx === 'heavyBolt';
  return {
    archetype,
    palette,
    filler: !heavy && !def.spendsCombo,
    great: def.cooldown >= GREAT_COOLDOWN && !designed.buff?.style,
    ...form,
    // A figure speaks for itself.
    ...(designed.figure && archetype !== 'dash' && { emblem: undefined, motifs: [] }),
    ...(area?.radius && drawnArea(area.radius)),
    ...(def.scalesWith === 'ranged' && { windupStyle: 'weapon', bolt: { style: 'arrow' } }),
    ...(def.projectileFx === 'lightning' && { palette: 'storm', bolt: { style: 'comet', jagged: true } }),
    ...designed,
    impact: { ...form.impact, ...designed.impact },
  };
}
