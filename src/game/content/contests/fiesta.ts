// The Fiesta: what a fighter may pick while he is down, and what lies on the floor.
import type { AuraKind } from '../abilities/auraKind';
import type { TalentEffect, TalentRole } from '../classes/talents';
import type { PlayerClass } from '../shared/constants';

export const AUGMENT_TIERS = ['silver', 'gold', 'prismatic'] as const;
/**
 * Derived from the tuple above, whose `as const` keeps the three words as literals. A tier added
 * there becomes allowed here and in `rows` without a second edit.
 */
export type AugmentTier = (typeof AUGMENT_TIERS)[number];

/**
 * What an augment gives beside its `TalentEffect`. One augment may use both: Bloodhunter has its
 * 18% damage in `effect` and its 12% speed here.
 */
export interface AugmentSpecial {
  /**
   * A share, not whole percents: 0.15 returns 30 health for 200 damage dealt.
   */
  lifestealPct: number;
  moveSpeedPct: number;
  /** Points more for each takedown. */
  scorePerKill: number;
}

export interface FiestaAugment {
  /**
   * Key of `fiestaAugmentsById`, so it must be unique among the rows.
   */
  id: string;
  name: string;
  tier: AugmentTier;
  /**
   * The rows set either this or `roles`, or neither; an augment given `{}` carries no restriction
   * at all.
   */
  classes?: readonly PlayerClass[];
  roles?: readonly TalentRole[];
  description: string;
  /**
   * Required even where there is nothing to say: Fleetfoot and Vampirism pass `{}` and work
   * through `special` alone.
   */
  effect: TalentEffect;
  special: Partial<AugmentSpecial>;
}

/**
 * Paladin, shaman and druid stand in this list and in `spell`, so augments of both sorts name
 * them.
 */
const physical: readonly PlayerClass[] = ['warrior', 'rogue', 'hunter', 'paladin', 'shaman', 'druid'];
const spell: readonly PlayerClass[] = ['mage', 'warlock', 'priest', 'paladin', 'shaman', 'druid'];
const forPhysical = { classes: physical };
const forSpells = { classes: spell };
/**
 * Without `as const` the array would widen to `string[]` and no longer fit `TalentRole`.
 */
const forHealers = { roles: ['healer'] as const };

/**
 * Goes by position. `id`, `name` and `description` are all strings, so the compiler won't notice
 * two of them swapped. The figures in a description are typed by hand: whoever changes 0.15 in
 * `effect` or `special` must change "15%" in the text too.
 */
type Row = [
  id: string,
  name: string,
  tier: AugmentTier,
  who: Pick<FiestaAugment, 'classes' | 'roles'>,
  description: string,
  effect: TalentEffect,
  special?: Partial<AugmentSpecial>,
];

// biome-ignore format: a table
const rows: Row[] = [
  ['aug_brutality', 'Brutality', 'silver', forPhysical, 'Your physical strikes hit 15% harder.', { global: { meleeDmgPct: 0.15 } }],
  ['aug_spellfire', 'Grimfire', 'silver', forSpells, 'Your spells deal 15% more damage.', { global: { spellDmgPct: 0.15 } }],
  ['aug_toughness', 'Toughness', 'silver', {}, 'Gain 12% maximum health.', { stats: { maxHpPct: 0.12 } }],
  ['aug_keen_eye', 'Keen Eye', 'silver', {}, 'Gain 8% critical strike chance.', { stats: { crit: 0.08 } }],
  ['aug_fleetfoot', 'Fleetfoot', 'silver', {}, 'Move 15% faster. Run them down — or run away.', {}, { moveSpeedPct: 0.15 }],
  ['aug_ironhide', 'Ironhide', 'silver', {}, 'Gain 250 armor and 5% dodge.', { stats: { armor: 250, dodge: 0.05 } }],
  ['aug_mending', 'Mending', 'silver', forHealers, 'Your healing is 20% more potent.', { global: { healPct: 0.2 } }],
  ['aug_warlords_might', "Warlord's Might", 'gold', forPhysical, '+25% physical damage and +10% crit. Become the threat.', { global: { meleeDmgPct: 0.25 }, stats: { crit: 0.1 } }],
  ['aug_arcane_surge', 'Arcane Surge', 'gold', forSpells, '+25% spell damage and +10% crit. Light them up.', { global: { spellDmgPct: 0.25 }, stats: { crit: 0.1 } }],
  ['aug_vampirism', 'Vampirism', 'gold', {}, 'Heal for 15% of all damage you deal. Sustain through chaos.', {}, { lifestealPct: 0.15 }],
  ['aug_juggernaut', 'Juggernaut', 'gold', {}, '+20% maximum health and +400 armor. Immovable.', { stats: { maxHpPct: 0.2, armor: 400 } }],
  ['aug_bloodhunter', 'Bloodhunter', 'gold', {}, '+18% damage of all kinds and +12% move speed.', { global: { meleeDmgPct: 0.18, spellDmgPct: 0.18 } }, { moveSpeedPct: 0.12 }],
  ['aug_lightwell', 'Gravelight', 'gold', forHealers, '+30% healing and +15% maximum health. Anchor your team.', { global: { healPct: 0.3 }, stats: { maxHpPct: 0.15 } }],
  ['aug_bounty_hunter', 'Bounty Hunter', 'gold', {}, 'Your kills are worth +1 bonus team point. Close the gap fast.', { stats: { crit: 0.05 } }, { scorePerKill: 1 }],
  ['aug_apex_predator', 'Apex Predator', 'prismatic', forPhysical, '+40% physical damage, +15% crit, heal for 12% of damage dealt.', { global: { meleeDmgPct: 0.4 }, stats: { crit: 0.15 } }, { lifestealPct: 0.12 }],
  ['aug_archmage', 'Archmage', 'prismatic', forSpells, '+45% spell damage, +15% crit, +15% maximum health.', { global: { spellDmgPct: 0.45 }, stats: { crit: 0.15, maxHpPct: 0.15 } }],
  ['aug_unkillable', 'Unkillable', 'prismatic', {}, '+40% maximum health, +600 armor, heal for 10% of damage dealt.', { stats: { maxHpPct: 0.4, armor: 600 } }, { lifestealPct: 0.1 }],
  ['aug_overdrive', 'Overdrive', 'prismatic', {}, '+30% all damage, +20% crit, +20% move speed. FIESTA!', { global: { meleeDmgPct: 0.3, spellDmgPct: 0.3 }, stats: { crit: 0.2 } }, { moveSpeedPct: 0.2 }],
  ['aug_avatar', 'Avatar of War', 'prismatic', forPhysical, '+25% all damage, +25% maximum health, +300 armor. Walk it down.', { global: { meleeDmgPct: 0.25, spellDmgPct: 0.25 }, stats: { maxHpPct: 0.25, armor: 300 } }],
  ['aug_ascendant', 'Ascendant', 'prismatic', forHealers, '+45% healing, +25% spell damage, +20% maximum health.', { global: { healPct: 0.45, spellDmgPct: 0.25 }, stats: { maxHpPct: 0.2 } }],
];

/**
 * Spreading `who` gives an augment `classes` or `roles` only where its row names them. `special`
 * falls back to `{}`, so readers may ask for `special.lifestealPct` without first checking
 * `special`; the single figures may still be undefined. Rows with the same `who` share one array,
 * which is why it is readonly.
 */
export const fiestaAugments: readonly FiestaAugment[] = rows.map(
  ([id, name, tier, who, description, effect, special = {}]) => ({
    id,
    name,
    tier,
    ...who,
    description,
    effect,
    special,
  }),
);
/**
 * Holds the same objects as the list, not copies. Of two rows with one id the later would win
 * silently, and an id that no row has gives undefined.
 */
export const fiestaAugmentsById = Object.fromEntries(fiestaAugments.map((augment) => [augment.id, augment]));

export interface FiestaPowerupDef {
  id: string;
  name: string;
  /**
   * The scale of `value` goes with `kind`: the table has 0.3 for `buff_dmg_done` but 1.5 for
   * `buff_speed`, so a figure can't be carried from one kind to another.
   */
  buffs: readonly { kind: AuraKind; value: number }[];
  glow: number;
  color: number;
}

/**
 * One figure for all powerups, as `FiestaPowerupDef` has no duration of its own.
 */
export const POWERUP_SECONDS = 10;

// biome-ignore format: a table
export const fiestaPowerups: readonly FiestaPowerupDef[] = [
  { id: 'pow_berserker', name: 'Berserker', buffs: [{ kind: 'buff_dmg_done', value: 0.3 }], glow: 0xff5a3c, color: 0xff5a3c },
  { id: 'pow_colossus', name: 'Colossus', buffs: [{ kind: 'buff_dr', value: 0.3 }], glow: 0x6fb4ff, color: 0x6fb4ff },
  { id: 'pow_speed_demon', name: 'Speed Demon', buffs: [{ kind: 'buff_speed', value: 1.5 }], glow: 0xffe14a, color: 0xffe14a },
  { id: 'pow_moon_boots', name: 'Moon Boots', buffs: [{ kind: 'buff_jump', value: 2 }], glow: 0xc79bff, color: 0xc79bff },
];

/** Yards, seconds, shares of the maximum health. */
export const FIESTA = {
  limit: 360,
  down: 5,
  waves: 3,
  wavePause: 50,
  ring: { radius: 26, narrowing: 20, speed: 0.5, burn: 0.05, centre: { x: 0, z: 2 } },
  powerups: { most: 3, pause: 16, forming: 5, lying: 18, reach: 2 },
} as const;
