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

/** Null where it depends on whom the ability is meant for. */
// biome-ignore format: kinds of one form share a line
const ARCHETYPES: Record<AbilityEffectKind, Archetype | null> = {
  weaponStrike: 'strike', weaponDamage: 'strike', finisherDamage: 'strike', sunder: 'strike',
  directDamage: 'bolt', chainDamage: 'bolt', drainTick: 'bolt',
  heal: 'heal', aoeHeal: 'heal', chainHeal: 'heal', hot: 'heal', selfHealPctMax: 'heal', selfHotPctMax: 'heal',
  resurrectAlly: 'heal', massResurrectGroup: 'heal',
  aoeDamage: 'nova', groundAoE: 'nova', aoeRoot: 'nova', aoeSlow: 'nova', aoeFear: 'nova', aoeKnockback: 'nova',
  aoeTaunt: 'shout', aoeAttackPower: 'shout', aoeAllyHaste: 'shout', aoeAllyAttackPower: 'shout',
  dot: 'dot',
  charge: 'dash', feralCharge: 'dash', blinkForward: 'dash', hunterTrailbreak: 'dash',
  summonSoulwell: 'summon', summonPet: 'summon', summonDemon: 'summon', summonUndead: 'summon', armyOfDead: 'summon',
  extendDot: null, consumeDot: null, empoweredCone: null, stun: null, incapacitate: null, polymorph: null,
  root: null, silence: null, slow: null, interrupt: null, finisherStun: null, taunt: null, threatPulse: null,
  repositionToAim: null, pullTarget: null, breakControl: null, breakRoots: null, cleanseMovement: null,
  selfBuff: null, buffTarget: null, applyDebuff: null, debuffTargetSource: null, imbue: null, finisherHaste: null,
  enrageChance: null, faerieFire: null, aoeAttackSpeed: null, aoeAllyDamage: null, aoeAllyMaxHp: null,
  aoeAllySureCrit: null, partyMeleeBuff: null, greaterInvisibility: null, consumeAura: null, dispel: null,
  cleanseSelf: null, absorb: null, aoeAllyAbsorb: null, selfAbsorbPctMax: null, absorbSpentResource: null,
  gainResource: null, lifeTap: null, selfDamagePctCurrent: null, selfDamagePctMax: null, clearCooldowns: null,
  frozenOrb: null, valkyrsCalling: null, sunGodVerdict: null, hunterShrapnel: null, frostjawTrap: null,
  hunterPackRally: null, veilboundMarch: null, rewind: null, temporalEcho: null, massTemporalEcho: null,
  temporalHourglass: null, paladinAegis: null, beaconOfLight: null, grantDevotion: null, gainSoulFragments: null,
  divineAscension: null, perfectMoment: null, destructionConflagrate: null, afflictionPossession: null,
  necromancyOssuaryMark: null, druidMarrowbreakGuard: null, druidOverbloom: null, hunterBloodhook: null,
  warlockUmbralAnchor: null, ruinousBrand: null, duskfireClaim: null, afflictionEvilEye: null,
  afflictionAccomplice: null, afflictionSentence: null, afflictionNeedle: null, afflictionCruelPact: null,
  afflictionViolence: null, afflictionCoven: null, afflictionVicarious: null, afflictionLitany: null,
  afflictionJudgment: null, tamePet: null, dismissPet: null, petBuff: null, petHeal: null, packCommand: null,
  unleashBeast: null, hunterStampede: null, commandUndead: null, reapingCommand: null, sacrificeUndead: null,
  empowerUndeadArmy: null, summonPyreColossus: null, ballKick: null, ballShoot: null, ballPass: null,
  sportDash: null, sportShove: null,
};

function archetypeOf(def: AbilityDef): Archetype {
  if (def.castFx === 'shout') return 'shout';
  if (def.targetMode === 'position') return 'burst';
  const [first] = def.effects;
  const found = first && ARCHETYPES[first.type];
  const hostile = def.requiresTarget && def.targetType !== 'friendly';
  const byWeapon = hostile && def.range <= MELEE_RANGE && def.school === 'physical';
  if (byWeapon && (!found || found === 'bolt' || found === 'dot')) return 'strike';
  return found ?? (hostile ? 'cc' : 'buff');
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
